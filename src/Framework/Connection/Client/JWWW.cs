/*
 * Holds the state of the session with the game server: the identity, the session keys, the serial
 * numbers and the last response. OnCreated prepares it in a fixed order, with the stored identity
 * loaded before saved actions are dropped. Fill_CommonRequest copies much of this state into the
 * envelope of a request. Save_Identity writes the identity to the store, encoded and under hashed
 * names, where Load_Identity finds it at the next start.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>
/// The client of the game server. Every call passes through here: who is asking, what waits its turn, and what holds the game until it
/// is answered.
/// </summary>
public sealed partial class JWWW : JCoreSingleton<JWWW>
{
    internal const string JWWWLogPrefix = "<b><color=#0099ff>JWWW </color></b>";

    /// <summary>Known to the server: -1 before there is an account.</summary>
    public long Uid { get; internal set; } = -1;

    internal string UidPasswordHash { get; set; } = "";
    public long SavedDozaPlayerId_InPlayerPrefs { get; private set; }
    public bool IsSavedUid_InPlayerPrefs_OnGameInit { get; private set; }
    public bool IsSavedDozaPlayerId_InPlayerPrefs_OnGameInit { get; private set; }

    /// <summary>
    /// Drawn in OnCreated, from 1 to 999999, and copied into the envelopes.
    /// </summary>
    internal int ClientSessionKey { get; private set; }
    /// <summary>
    /// Starts as the hash from the settings. Fill_CommonRequest copies it into the envelope and
    /// Build encodes the request body with it, so a change between the two steps would leave the
    /// body encoded with another value than the envelope names.
    /// </summary>
    internal string ServerClientSessionKeyHash { get; set; } = "";
    /// <summary>
    /// The number for the next envelope. Fill_CommonRequest takes it and counts up.
    /// </summary>
    internal int RequestSerialNumber { get; set; }

    /// <summary>Whose envelope is kept on the device.</summary>
    internal int SavedSerialNumber { get; set; }

    /// <summary>The region that the player plays on.</summary>
    public string PhysicalServerCode { get; set; } = "";

    /// <summary>
    /// Until this is true, Get_ServerBase ignores the address in GetServerInfoResponse and uses the
    /// configured list.
    /// </summary>
    public bool IsServerInfoInitDone { get; internal set; }
    public GetServerInfoResponse? GetServerInfoResponse { get; internal set; }
    public DateTime LogInUTCDateTime { get; internal set; }
    public int LogInSerialNumber { get; internal set; } = -1;
    public string ServerTableVersion { get; set; } = "";
    internal string ServerCookie { get; set; } = "";
    public long LastSendedClientActionSerailNumber { get; internal set; }
    public List<ActionItem> LastServerActionItemResult_List { get; internal set; } = [];
    public CommonResponse? LastCommonResponse { get; internal set; }

    private double _lastResponseRealtime;
    private bool _isLogInDone, _isStoppedOnServerClosed;

    public static bool IsLogInDone { get => Instance._isLogInDone; internal set => Instance._isLogInDone = value; }

    /// <summary>The game server is closed and the client no longer talks to it.</summary>
    public static bool IsStoppedOnServerClosed { get => Instance._isStoppedOnServerClosed; internal set => Instance._isStoppedOnServerClosed = value; }

    /// <summary>When the server last answered, in seconds since the start of the program.</summary>
    public static double LastResponseRealtime { get => Instance._lastResponseRealtime; internal set => Instance._lastResponseRealtime = value; }

    public static DateTime ServerOpenDeviceTime => Get_DeviceTime(static answer => answer.serverOpenTime);

    public static DateTime ServerCloseDeviceTime => Get_DeviceTime(static answer => answer.serverCloseTime);

    [Template("JWWW_Prefab")]
    private static Node Template() => new("JWWW") { new JWWW() };

    protected override void OnCreated()
    {
        // No answer has come yet, so the time of creation is the starting point.
        _lastResponseRealtime = Node.Stage.Time.Real;
        RulesLog.Info($"{JWWWLogPrefix}Device UtcOffsetMin {Math.Round(GameSurroundings.Current.DeviceUtcOffset.TotalMinutes)}");
        ClientSessionKey = Random.Shared.Next(1, 1000000);
        ServerClientSessionKeyHash = EncodeUtil.Settings.preLoginSessionKeyHash;
        RequestExecutorOnRequest.Init();
        RequestExecutorOnResponse.Init();
        RequestExecutorOnResponse.Clear_OnResponseByType();
        // Has to come before Load_Identity: with the store emptied, the client starts like one on
        // a new device.
        if (ROzureduraConfig.Instance.isClearPlayerPrefs)
        {
            Store.Clear();
            RulesLog.Info("PlayerPrefs cleared. (시작옵션)");
        }
        Load_Identity();
        // Follows Load_Identity, because the name of the file to delete contains Uid.
        Forget_ActionsOfFormerVersion();
        RulesLog.Info($"{JWWWLogPrefix}Init Complete");
    }

    /// <summary>Nothing that is under way may reach the game that starts next.</summary>
    public override void Clear()
    {
        StopAll();
        StopSequences();
        base.Clear();
    }

    private static Store Store => Stage.Current.Store;

    /// <summary>
    /// Turns a UTC time from the last response into device local time. Local minus UTC gives the
    /// offset, and rounding to five minutes absorbs the small gap between the two clock readings:
    /// 02:00 at an offset of nine hours gives 11:00. Before the first response the result is the
    /// Unix epoch plus the offset.
    /// </summary>
    private static DateTime Get_DeviceTime(Func<CommonResponse, DateTime> p_Get)
    {
        GameSurroundings device = GameSurroundings.Current;
        DateTime utc = Instance.LastCommonResponse is { } answer ? p_Get(answer) : DateTime.UnixEpoch;
        return (utc + (device.DeviceLocalNow - device.DeviceUtcNow)).Round(TimeSpan.FromMinutes(5));
    }

    private void Load_Identity()
    {
        // Uid and password hash count together: if either is missing or damaged, Uid stays -1 and
        // the client goes on as a new device. A null from Load_Secret makes TryParse return false
        // and does not throw.
        if (long.TryParse(Load_Secret("uid"), CultureInfo.InvariantCulture, out long uid) && Load_Secret("uidPasswordHash") is { } password)
        {
            (Uid, UidPasswordHash, IsSavedUid_InPlayerPrefs_OnGameInit) = (uid, password, true);
            RulesLog.Info($"Player Prefs UID : <color=cyan>{uid}</color>");
        }
        else
        {
            RulesLog.Info("<color=cyan>NEW Device! </color>(PlayerPrefs 에 uid가 없기때문에)");
        }

        // Read apart from the uid, so this id can be known even when the uid is not.
        if (!long.TryParse(Load_Secret("dozaPlayerId"), CultureInfo.InvariantCulture, out long dozaPlayerId)) return;
        (SavedDozaPlayerId_InPlayerPrefs, IsSavedDozaPlayerId_InPlayerPrefs_OnGameInit) = (dozaPlayerId, true);
        RulesLog.Info($"Player Prefs Doza Player ID : {dozaPlayerId}");
    }

    /// <summary>
    /// Stores what Load_Identity reads at the next start. Uid and its hash come from this client,
    /// the third value from JMarketPlatform. The properties that tell what was found at the start
    /// are not updated here.
    /// </summary>
    internal void Save_Identity()
    {
        Save_Secret("uid", Uid.ToString(CultureInfo.InvariantCulture));
        Save_Secret("uidPasswordHash", UidPasswordHash);
        Save_Secret("dozaPlayerId", JMarketPlatform.Instance.dozaPlayerId.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>None when it was never stored or is damaged.</summary>
    private static string? Load_Secret(string p_Name)
    {
        // The name has to be hashed just as in Save_Secret, or the entry would not be found. An
        // empty entry counts as never stored.
        if (Store.GetString(EncodeUtil.Hash(p_Name)) is not { Length: > 0 } stored) return null;
        // Text that decodes to null or to nothing counts as damaged. The caller gets the same null
        // as for a missing entry, and the log tells the two apart.
        if (EnvelopeCode.Decode(stored) is { Length: > 0 } text) return text;
        RulesLog.Warning($"{JWWWLogPrefix}The stored {p_Name} is damaged and counts as missing.");
        return null;
    }

    private static void Save_Secret(string p_Name, string p_Text) => Store.SetString(EncodeUtil.Hash(p_Name), EnvelopeCode.Encode(p_Text));
}
