/*
 * Keeps the board of lair keys up to date and sells more of them. The ticket is fetched once on
 * creation, then read a few times a second for the count, the remaining time and the hooks. The
 * plus button asks through TicketPurchase, which is given Action_ChargeTicket to carry out the
 * purchase.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The keys to the lairs, the time to the next one, and a locksmith.</summary>
public sealed partial class CompGUIDailyBossChallengeCount : Component
{
    public required GUIState normalState, maxState;
    public required Text[] currentCountText_Array;
    public required Text limitCountText, remainTimeText;
    public required Button addButton;

    /// <summary>A key on every hook that is not empty.</summary>
    public required CompElementGroup keyGroup;

    /// <summary>
    /// Four updates a second are enough for a countdown in seconds and spare the layout the work of
    /// each frame.
    /// </summary>
    private readonly UpdateInterval _remainedTimeUpdateInterval = new(0.25f);
    private AssetEnergy _assetDailyBossTicket = null!;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    protected override void WhenCreated()
    {
        // The same ticket object is read from here on, so this must come before the first
        // EachFrame.
        _assetDailyBossTicket = Player.Get_SubPlayerData<SubPlayerData_DailyBoss>().Get_ChallengeTicket();
        limitCountText.text = _assetDailyBossTicket.MaxCountByTime.ToString(CultureInfo.InvariantCulture);
        addButton.onClick.Add(OnAddButtonClicked);
    }

    protected override void EachFrame()
    {
        if (!_remainedTimeUpdateInterval.IsOnTime((float)Node.Stage.Time.Real)) return;
        long count = _assetDailyBossTicket.Count;
        int most = _assetDailyBossTicket.MaxCountByTime;
        // Both texts get the count, whichever of them the state shows.
        foreach (Text text in currentCountText_Array) text.text = count.ToString(CultureInfo.InvariantCulture);
        (count < most ? normalState : maxState).Apply();
        double seconds = _assetDailyBossTicket.Get_RemainSec_ToCount_ForDisplay(JTimer.Get_UTCNow(), -1);
        remainTimeText.text = $"({TimeUtil.Get_TimeString(seconds, TimeUtil.GetTimeStringType.Flexible)})";
        List<Node> hooks = keyGroup.Get_Element_List(most);
        // With 3 keys of 5, hooks 0 to 2 hold a key and 3 and 4 are empty. A count above the
        // maximum, say 7 of 5, fills all five and adds no hook.
        for (int i = 0; i < hooks.Count; i++) hooks[i].Get<CompGUIStateGroup>()!.Apply(i < count ? "Key" : "Empty");
    }

    public void OnAddButtonClicked() => TicketPurchase.Ask(
        _assetDailyBossTicket, Player.Get_SubPlayerData<SubPlayerData_DailyBoss>().Get_TicketChargeCostAsset(),
        Str_DailyBossChargePopup_BuyTitle, Str_DailyBossChargePopup_BuyDesc, Str_UI_DailyBoss_FailIRechargeChallengeTicketLimit, Action_ChargeTicket);

    /// <summary>
    /// Runs the charge and leaves its result to Settle, with one text for success and one for the
    /// limit.
    /// </summary>
    public void Action_ChargeTicket() => TicketPurchase.Settle(
        ActionItem_DailyBoss_ChargeTicket.Run(Player, JTimer.Get_UTCNow()), Str_UI_DailyBoss_SuccessRechargeChallengeTicket,
        Str_UI_DailyBoss_FailIRechargeChallengeTicketLimit);
}
