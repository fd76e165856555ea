namespace ROzuredura;

/// <summary>Schedules what the device tells the player while the game is away, as far as he agrees.</summary>
public sealed partial class JLocalNotification : JCoreSingleton<JLocalNotification>
{
    public const string IsPushOnKey = "PushOn", IsNightPushOnKey = "NightPushOn";

    private List<OnTimeRewardInfo> _onTimeRewardInfo_List = [];
    private bool _isPushFromDozaSuccess;

    [Template("JLocalNotification_Prefab")]
    private static Node Template() => new("JLocalNotification") { new JLocalNotification() };

    protected override void OnCreated() { }

    public static bool IsPushOn { get => Get(IsPushOnKey); set => Set(IsPushOnKey, value); }

    public static bool IsNightPushOn { get => Get(IsNightPushOnKey); set => Set(IsNightPushOnKey, value); }

    /// <summary>This run knows what the player agreed to with the platform.</summary>
    public static bool IsPushFromDozaSuccess { get => Instance._isPushFromDozaSuccess; private set => Instance._isPushFromDozaSuccess = value; }

    /// <summary>What the game server announced last.</summary>
    public static IReadOnlyList<OnTimeRewardInfo> OnTimeRewardInfo_List => Instance._onTimeRewardInfo_List;

    public static void Set_OnTimeReward(List<OnTimeRewardInfo> p_OnTimeRewardInfo_List)
    {
        Instance._onTimeRewardInfo_List = p_OnTimeRewardInfo_List;
        if (p_OnTimeRewardInfo_List.Count > 0) RulesLog.Info($"OnTimeReward가 {p_OnTimeRewardInfo_List.Count}개 있습니다.");
    }

    /// <summary>Asked until it succeeds once. Without an answer nothing is sent to the player.</summary>
    public static void Get_PushFromDoza()
    {
        if (Stage.Current.App.IsEditor || IsPushFromDozaSuccess) return;
        Push.getRemotePush(static (result, remotePush) =>
        {
            if (IsNull) return;
            if (!result.isSuccess()) RulesLog.Info($"Doza onRemotePush ERROR! {result.errorMessage}");
            IsPushFromDozaSuccess = result.isSuccess();
            IsPushOn = result.isSuccess() && remotePush.isAgreeNotice;
            IsNightPushOn = result.isSuccess() && remotePush.isAgreeNight;
        });
    }

    public static void Refresh_LocalNotification() { }

    public static void ClearAll_LocalNotification() { }

    private static bool Get(string p_Key) => Stage.Current.Store.GetInt(p_Key, 1) == 1;

    private static void Set(string p_Key, bool p_IsOn) => Stage.Current.Store.SetInt(p_Key, p_IsOn ? 1 : 0);
}
