/*
 * Starts, stops and displays the two kinds of automatic hands, the free and the paid.
 * Contract_AutoHandPlay has to run first, as it fetches the two assets that the other methods
 * read. UseStopCharge carries the state: while it is true the hands rest, while it is false they
 * work and their time runs down. Update_AutoHandPlay redraws times and buttons at intervals, and a
 * change of that flag redraws the states at once through the event.
 */
namespace ROzuredura;

/// <summary>The hands that open eggs and combine dragons by themselves. Paid ones come before those that were given.</summary>
public sealed partial class CompBattleUIMenu
{
    private const int DaySeconds = 86400;

    public required CompGUIStateGroup autoHandPlayTypeStateGroup, autoHandPlayStateGroup, autoHandPlayCashStateGroup;
    public required Animator autoHandPlayAnimator, autoHandPlayCashAnimator;
    public required Text autoHandPlayRemainTime, autoHandPlayCashRemainTime;

    private readonly UpdateInterval _interval = new(1);
    private AssetEnergy _assetAutoHandPlay = null!, _assetAutoHandPlayCash = null!;

    public enum AutoHandPlayType { Free, Cash }

    public enum AutoHandPlayStateType { NoTime, Run, Stop }

    public void FromGUI_AutoHandPlayButtonClicked() => Start_AutoHandPlay(_assetAutoHandPlay);

    public void FromGUI_AutoHandPlayCashButtonClicked() => Start_AutoHandPlay(_assetAutoHandPlayCash);

    private void Contract_AutoHandPlay()
    {
        SubPlayerData_Asset wallet = Player.SubPlayerData_Asset;
        _assetAutoHandPlay = wallet.Get_Asset<AssetEnergy>(AssetId.Asset_AutoHandPlay)!;
        _assetAutoHandPlayCash = wallet.Get_Asset<AssetEnergy>(AssetId.Asset_AutoHandPlayCash)!;
        foreach (AssetEnergy hands in new[] { _assetAutoHandPlay, _assetAutoHandPlayCash })
            Contract(
                () => hands.OnApplied_StopChargeChanged += Refresh_AutoHandPlayState,
                () => hands.OnApplied_StopChargeChanged -= Refresh_AutoHandPlayState);
    }

    /// <summary>Once begun, they stop only by themselves.</summary>
    private void Start_AutoHandPlay(AssetEnergy p_Hands)
    {
        Do_OnEveryTime_ButtonClicked();
        // The order decides which message the player gets: no time left comes first, then hands
        // that already work, and only then is the action tried. Its message appears on success
        // alone.
        if (p_Hands.Count == 0)
            Refusal.Pop_PlainWithTitle(Str_FailMsgAutoPlay_IsNotEnoughTimeTitle, Str_FailMsgAutoPlay_IsNotEnoughTime);
        else if (!p_Hands.UseStopCharge)
            Refusal.Pop_Plain(Str_UI_AutoHandPlay_FailMsgManualStop);
        else if (ActionItem_AssetEnergy_StopCharge.Run(Player, UtcNow, p_Hands.assetId, false).actionResultType == ActionResultType.Success)
            JPop.PopMessage(JTableManager.Get_String(Str_UI_AutoHandPlay_StartMsg));
    }

    private void Stop_ExhaustedAutoHandPlay()
    {
        // Puts the free hands to rest once their time is used up while they still work. It waits
        // until no server response is pending.
        if (!JWWW.IsWaitingGameServerResponse && _assetAutoHandPlay is { Count: <= 0, UseStopCharge: false })
            ActionItem_AssetEnergy_StopCharge.Run(Player, UtcNow, AssetId.Asset_AutoHandPlay, true);
    }

    private void Update_AutoHandPlay(bool p_Force)
    {
        // p_Force gets past the interval, but not past the need for a working campaign stage.
        if (_compBattleController_Campaign is not { IsStageWorking: true } || !(_interval.IsOnTime(RealTime) || p_Force)) return;
        double free = _assetAutoHandPlay.Get_RemainSec_ToCount_ForDisplay(UtcNow, 0),
            paid = _assetAutoHandPlayCash.Get_RemainSec_ToCount_ForDisplay(UtcNow, 0);
        autoHandPlayRemainTime.text = Get_TimeString(free);
        // Whole days, rounded down: 200000 seconds give 2 and the word for day, while 86399 still
        // show as a time.
        autoHandPlayCashRemainTime.text = paid >= DaySeconds
            ? $"{(int)(paid / DaySeconds)}{JTableManager.Get_String(Str_Word_Day)}"
            : Get_TimeString(paid);

        // Paid hands show as long as they have time. With 0 paid and 300 free seconds the free
        // button shows; with both at 0 it is the paid one again.
        bool isPaid = paid > 0 || free <= 0;
        // The name of the enum value is the key of the state, so it must match the "Free" and
        // "Cash" items made in Bar.
        autoHandPlayTypeStateGroup.Apply($"{(isPaid ? AutoHandPlayType.Cash : AutoHandPlayType.Free)}");
        if (isPaid) autoHandPlayCashAnimator.SetBool(RushOn, _assetAutoHandPlayCash.Count != 0);
        else autoHandPlayAnimator.SetBool(RushOn, _assetAutoHandPlay.Count != 0);
        Refresh_AutoHandPlayState();
    }

    private void Refresh_AutoHandPlayState()
    {
        SetAutoHandPlayState(autoHandPlayStateGroup, _assetAutoHandPlay);
        SetAutoHandPlayState(autoHandPlayCashStateGroup, _assetAutoHandPlayCash);
    }

    private static void SetAutoHandPlayState(CompGUIStateGroup p_StateGroup, AssetEnergy p_Hands)
    {
        AutoHandPlayStateType state = p_Hands.UseStopCharge ? AutoHandPlayStateType.Stop : AutoHandPlayStateType.Run;
        // Having no time outranks the flag, so a count of 0 shows NoTime whether the hands rest or
        // work. The names must match the state keys made in Round.
        p_StateGroup.Apply($"{(p_Hands.Count <= 0 ? AutoHandPlayStateType.NoTime : state)}");
    }
}
