namespace ROzuredura;

/// <summary>Schedules what the device tells the player while the game is away.</summary>
public sealed partial class JLocalNotification : JCoreSingleton<JLocalNotification>
{
    [Template("JLocalNotification_Prefab")]
    private static Node Template() => new("JLocalNotification") { new JLocalNotification() };

    protected override void OnCreated() { }

    public static void Refresh_LocalNotification() { }

    public static void ClearAll_LocalNotification() { }
}
