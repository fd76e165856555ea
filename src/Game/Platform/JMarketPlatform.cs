/*
 * Holds the player's store identity, the chosen login and market types, and the version and
 * address data needed to send a player to the store. The singleton's fields belong to the one
 * signed-in player, while the newest version, market address and advertising id are static and can
 * be read without the instance. Show_UpdatePopup and Go_Market read those static values, so the
 * version and address must be set before either is called.
 */
namespace ROzuredura;

public enum MarketPlatformType { Google, Apple }

/// <summary>Who the player is to the store, and which store that is.</summary>
public sealed partial class JMarketPlatform : JCoreSingleton<JMarketPlatform>
{
    public enum LogInAuthStatus { None, Waiting, Success, Fail }

    private static readonly HostStatic<string> _newestClientVersion = new(static () => ""), _marketUrl = new(static () => ""), _advertisingId = new(static () => "");

    public LogInAuthStatus logInAuthStatus;
    public AuthPlatformType authPlatformType;
    public MarketPlatformType marketPlatformType;
    public string dozaServerZoneType = "";
    public long dozaPlayerId;
    public string dozaPlayerToken = "", dozaDid = "", dozaProviderId = "", dozaGooglePlayerIdAuthCode = "";
    public string countryCode = "";

    /// <summary>As the game server last said.</summary>
    public static string newestClientVersion { get => _newestClientVersion.Value; set => _newestClientVersion.Value = value; }

    public static string marketUrl { get => _marketUrl.Value; set => _marketUrl.Value = value; }

    /// <summary>A desktop has none.</summary>
    public static string AdvertisingId => _advertisingId.Value;

    public static bool AdvertisingIdEnabled => AdvertisingId.Length > 0;

    /// <summary>By this the game server knows a tester's device.</summary>
    public string TestString => EnvelopeCode.Get_TestString(dozaPlayerId);

    [Template("JMarketPlatform_Prefab")]
    private static Node Template() => new("JMarketPlatform") { new JMarketPlatform() };

    protected override void OnCreated()
    {
        // The editor gets its own login type because this is set on creation, before later code
        // reads or replaces the field.
        authPlatformType = Stage.Current.App.IsEditor ? AuthPlatformType.Editor : AuthPlatformType.Market;
    }

    /// <summary>
    /// The message takes this client's own version first and the newest one second. Both are read
    /// when the popup is built, whereas marketUrl is read only when the store button runs
    /// Go_Market.
    /// </summary>
    public static void Show_UpdatePopup(bool p_ShowCloseButton, Action? p_OnClosed = null) => JPop.PopWindow(
        JTableManager.Get_String("Str_System_NewVersionMsgTitle"),
        $"{JTableManager.Get_StringFormat("Str_System_NewVersionMsg", ROzureduraConfig.Instance.clientVersion, newestClientVersion)}\n<color=#810000>{JTableManager.Get_String("Str_System_SeverCheckMsg_0_Rich")}</color>",
        JTableManager.Get_String("Str_System_GoToStoreButton"), Go_Market, p_ShowCloseButton, p_OnClosed, p_OverPopLoading: true);

    public static void Go_Market() => Stage.Current.App.OpenUrl(marketUrl);

    /// <summary>The stores of this client have no such pages.</summary>
    public static void Social_ShowLeaderboardUI() { }

    public static void Social_ShowAchievementsUI() { }
}
