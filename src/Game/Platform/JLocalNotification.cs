namespace ROzuredura;

/// <summary>Schedules what the device tells the player while the game is away.</summary>
public sealed partial class JLocalNotification : JCoreSingleton<JLocalNotification>
{
    [Template("JLocalNotification_Prefab")]
    private static Node Template() => new("JLocalNotification") { new JLocalNotification() };

    protected override void OnCreated() { }

    /// <summary>The rewards that a notification may announce.</summary>
    public static void Set_OnTimeReward(List<OnTimeRewardInfo> p_List) { }

    public static void Get_PushFromDoza() { }

    public static void Refresh_LocalNotification() { }

    public static void ClearAll_LocalNotification() { }
}
