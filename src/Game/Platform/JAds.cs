namespace ROzuredura;

/// <summary>Rewarded videos. It keeps its connections through a restart.</summary>
public sealed partial class JAds : JCoreSingleton<JAds>
{
    [Template("JAds_Prefab")]
    private static Node Template() => new("JAds") { new JAds() };

    protected override bool DontClearOnReset => true;

    protected override void OnCreated() { }
}
