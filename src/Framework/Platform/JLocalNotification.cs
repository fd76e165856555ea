namespace ROzuredura;

/// <summary>Schedules what the device tells the player while the game is away, as far as he agrees.</summary>
public sealed partial class JLocalNotification : JCoreSingleton<JLocalNotification>
{
    public const string IsPushOnKey = "PushOn", IsNightPushOnKey = "NightPushOn";

    private List<OnTimeRewardInfo> _onTimeRewardInfo_List = [];
    private bool _isPushFromDozaSuccess, _isChangedForDoza;
    private Notification? _pending;

    private sealed record Notification(DateTime UtcTime, string Title, string Message);

    [Template("JLocalNotification_Prefab")]
    private static Node Template() => new("JLocalNotification") { new JLocalNotification() };

    protected override void OnCreated()
    {
        ClearAll_LocalNotification();
        Stage.Current.App.Hidden += OnHidden;
    }

    protected override void EachFrame()
    {
        if (_pending is not { } due || JTimer.Get_UTCNow() < due.UtcTime) return;
        _pending = null;
        Stage.Current.App.Desktop.CallBack($"{due.Title} - {due.Message}");
    }

    protected override void WhenDestroyed()
    {
        base.WhenDestroyed();
        Stage.Current.App.Hidden -= OnHidden;
    }

    public static bool IsPushOn { get => Get(IsPushOnKey); set => Set(IsPushOnKey, value); }

    public static bool IsNightPushOn { get => Get(IsNightPushOnKey); set => Set(IsNightPushOnKey, value); }

    /// <summary>This run knows what the player agreed to with the platform.</summary>
    public static bool IsPushFromDozaSuccess { get => Instance._isPushFromDozaSuccess; private set => Instance._isPushFromDozaSuccess = value; }

    /// <summary>The player chose anew since the platform was told.</summary>
    public static bool IsChangedForDoza { get => Instance._isChangedForDoza; set => Instance._isChangedForDoza = value; }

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

    /// <summary>Writes back what the player has changed since it was read.</summary>
    public static void Set_PushToDoza()
    {
        if (Stage.Current.App.IsEditor || !IsPushFromDozaSuccess || !IsChangedForDoza) return;
        Push.setRemotePush(new() { isAgreeNotice = IsPushOn, isAgreeNight = IsNightPushOn }, static (result, _) =>
        {
            if (IsNull) return;
            if (result.isSuccess())
            {
                IsChangedForDoza = false;
                RulesLog.Info("Applied to Doza");
            }
            else
            {
                RulesLog.Error("CompGUISettingPushAlarm onRemotePush Error!");
            }
        });
    }

    /// <summary>
    /// One word to whoever has left the game: of the next gift, or tomorrow evening of new maps. It comes while the window is minimised; a
    /// program that has ended says nothing.
    /// </summary>
    public static void Refresh_LocalNotification()
    {
        if (JTableManager.RootTable == null || !IsPushOn) return;
        Notification next = JPlayerDataManager.IsLoadedMyPlayerData && Find_NextReward() is { } reward ? Announce(reward) : Invite();
        if (Stage.Current.App.IsEditor) return;
        Instance._pending = next;
    }

    public static void ClearAll_LocalNotification()
    {
        if (Stage.Current.App.IsEditor) return;
        Instance._pending = null;
        Stage.Current.App.Desktop.CallBack("");
    }

    private static void OnHidden(bool p_IsHidden)
    {
        if (p_IsHidden) Refresh_LocalNotification();
        else ClearAll_LocalNotification();
    }

    private static bool Get(string p_Key) => Stage.Current.Store.GetInt(p_Key, 1) == 1;

    private static void Set(string p_Key, bool p_IsOn) => Stage.Current.Store.SetInt(p_Key, p_IsOn ? 1 : 0);
}
