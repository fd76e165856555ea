namespace ROzuredura;

/// <summary>Rewarded videos. It keeps its connections through a restart.</summary>
public sealed partial class JAds : JCoreSingleton<JAds>
{
    [Template("JAds_Prefab")]
    private static Node Template() => new("JAds") { new JAds() };

    protected override bool DontClearOnReset => true;

    protected override void OnCreated() { }

    /// <summary>Neither network serves this client a video.</summary>
    public static bool OrbelAds_IsAdsVideoLoaded => false;

    public static bool Admob_IsAdsVideoLoaded => false;
}
