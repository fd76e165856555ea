namespace ROzuredura;

/// <summary>Who the player is to the store.</summary>
public sealed partial class JMarketPlatform : JCoreSingleton<JMarketPlatform>
{
    public string countryCode = "";

    [Template("JMarketPlatform_Prefab")]
    private static Node Template() => new("JMarketPlatform") { new JMarketPlatform() };

    protected override void OnCreated() { }

    /// <summary>The stores of this client have no such pages.</summary>
    public static void Social_ShowLeaderboardUI() { }

    public static void Social_ShowAchievementsUI() { }
}
