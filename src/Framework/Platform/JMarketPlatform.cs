namespace ROzuredura;

/// <summary>Who the player is to the platform, and which store the game came from. The sign-in outlives restarts.</summary>
public sealed partial class JMarketPlatform : JCoreSingleton<JMarketPlatform>
{
    private static readonly HostStatic<Shared> _shared = new(static () => new Shared());

    public LogInAuthStatus logInAuthStatus;
    public AuthPlatformType authPlatformType;
    public MarketPlatformType marketPlatformType;
    public string dozaServerZoneType = "";
    public long dozaPlayerId;
    public string dozaPlayerToken = "", dozaDid = "", dozaProviderId = "", dozaGooglePlayerIdAuthCode = "";
    public string countryCode = "";

    public enum LogInAuthStatus { None, Waiting, Success, Fail }

    [Template("JMarketPlatform_Prefab")]
    private static Node Template() => new("JMarketPlatform") { new JMarketPlatform() };

    public static AuthV4.PlayerInfo? dozaPlayerInfo { get => _shared.Value.DozaPlayerInfo; set => _shared.Value.DozaPlayerInfo = value; }

    /// <summary>The player is signed in; a restart need not do it again.</summary>
    public static bool isDozaInitDone { get => _shared.Value.IsDozaInitDone; set => _shared.Value.IsDozaInitDone = value; }

    /// <summary>What the game server said last.</summary>
    public static string marketUrl { get => _shared.Value.MarketUrl; set => _shared.Value.MarketUrl = value; }

    public static string newestClientVersion { get => _shared.Value.NewestClientVersion; set => _shared.Value.NewestClientVersion = value; }

    /// <summary>A page of the web, for the address comes from a server. The game's own server on this computer has no shop window.</summary>
    public static bool HasMarket =>
        Uri.TryCreate(marketUrl, UriKind.Absolute, out Uri? page) && page is { IsLoopback: false, Scheme: "http" or "https" };

    /// <summary>This device has no such id.</summary>
    public static bool AdvertisingIdEnabled => false;

    public static string AdvertisingId => "";

    public static bool IsGoogleLogIned => dozaPlayerInfo?.providerInfoData.ContainsKey(AuthV4.ProviderType.GOOGLE) == true;

    public static bool IsGameCenterLogIned => dozaPlayerInfo?.providerInfoData.ContainsKey(AuthV4.ProviderType.APPLE) == true;

    /// <summary>By this the game server knows the devices of testers.</summary>
    public string TestString => EnvelopeCode.Get_TestString(dozaPlayerId);

    protected override void OnCreated()
    {
        authPlatformType = Stage.Current.App.IsEditor ? AuthPlatformType.Editor : AuthPlatformType.Market;
        marketPlatformType = MarketPlatformType.Google;
        JPlayerDataManager.OnPlayerDataInitialized += Contract_Event;
        if (JKernel.DebugMode) Add_ToConsole();
    }

    protected override void WhenDestroyed()
    {
        base.WhenDestroyed();
        JPlayerDataManager.OnPlayerDataInitialized -= Contract_Event;
        ActionItem_Campaign_Success.OnSuccess -= OnCampaignSuccess;
    }

    /// <summary>The next start signs in as somebody new.</summary>
    public static void DeleteDozaID() => Stage.Current.Store.Delete(EncodeUtil.Hash("dozaPlayerId"));

    /// <param name="p_OnClosed">Called however the window closes: the game may be waiting behind it.</param>
    public static void Show_UpdatePopup(bool p_ShowCloseButton, Action? p_OnClosed = null) => JPop.PopWindow(
        JTableManager.Get_String(Str_System_NewVersionMsgTitle),
        JTableManager.Get_StringFormat(Str_System_NewVersionMsg, ROzureduraConfig.Instance.clientVersion, newestClientVersion)
            + $"\n<color=#810000>{JTableManager.Get_String(Str_System_SeverCheckMsg_0_Rich)}</color>",
        JTableManager.Get_String(Str_System_GoToStoreButton), () =>
        {
            Go_Market();
            p_OnClosed?.Invoke();
        }, p_ShowCloseButton, p_OnClosed, p_CanNotBeClosedByOtherPopWindow: p_OnClosed != null, p_OverPopLoading: true);

    public static void Go_Market()
    {
        if (HasMarket) Stage.Current.App.OpenUrl(marketUrl);
        else RulesLog.Warning($"Not a store's page: {marketUrl}");
    }

    /// <summary>The stores of this client have no such pages.</summary>
    public static void Social_ShowLeaderboardUI() { }

    public static void Social_ShowAchievementsUI() { }

    private sealed class Shared
    {
        public AuthV4.PlayerInfo? DozaPlayerInfo;
        public bool IsDozaInitDone;
        public string MarketUrl = "", NewestClientVersion = "";
    }
}

public enum MarketPlatformType { Google, Apple }
