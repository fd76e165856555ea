/*
 * Runs the journey window: it keeps the map in step with the player's record, opens the deck of a
 * chosen road, and starts journeys and bundle openings. Pressing a stop fills the deck, and from
 * there the player goes to the team editor or into battle. RefreshView is the one place where
 * everything is redrawn; it runs on entering, after actions that succeed, when the record resets,
 * and when the hours turn.
 */
namespace ROzuredura;

/// <summary>The day's three roads on a map. Every dragon walks only one of them.</summary>
public sealed partial class CompGUIWindow_Journey : CompGUIWindow, IPopDeckInfoWindow
{
    private Text closeDescText = null!, resetDescText = null!, _deckTitle = null!;
    private Node popDeckInfo = null!, popHowtoGetBox = null!, popRatingReward = null!, popRatingRewardDesc = null!;
    private CompGUIViewJourneyDungeon _deck = null!;
    private Button _again = null!, _take = null!;
    private List<Asset> ratingRewardAssetList = [];
    /// <summary>
    /// Limits the check of the hours to about once a second.
    /// </summary>
    private readonly UpdateInterval _checkHoursInterval = new(1);
    /// <summary>
    /// The hours as they stood at the last RefreshView, for EachFrame to compare with.
    /// </summary>
    private bool _isClosed;

    /// <summary>
    /// Set before leaving for the team editor, so that Enter brings the deck back.
    /// </summary>
    public bool isOpenPopDeckInfo { get; set; }

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_Journey Record => Player.Get_SubPlayerData<SubPlayerData_Journey>();

    /// <summary>
    /// Undone in WhenDestroyed; otherwise the record would go on calling a window that is gone.
    /// </summary>
    protected override void WhenCreated() => Record.OnApplied_ResetByOnTime += RefreshView;

    protected override void WhenDestroyed() => Record.OnApplied_ResetByOnTime -= RefreshView;

    /// <summary>The roads may close or open while the map lies there.</summary>
    protected override void EachFrame()
    {
        // Only a change leads to a redraw. At closing time the first check finds true against
        // false, RefreshView stores true, and the checks after it stay quiet.
        if (_checkHoursInterval.IsOnTime((float)Node.Stage.Time.Real) && Record.IsClose(JTimer.Get_ServerLocalNow()) != _isClosed) RefreshView();
    }

    public override void Enter()
    {
        closeDescText.text = Describe_ClosedTime(Str_UI_Journey_LockChallengeTime);
        resetDescText.text = JTableManager.Get_StringFormat(
            Str_UI_Journey_ResetTimeInfor, ClockText.Hours12_Of_Utc(Record.ResetTicketAsset.NextCharge_UtcTime));
        RefreshView();
        // The flag alone is not enough: a deck that never received a road would have nothing to
        // show.
        popDeckInfo.SetActive(isOpenPopDeckInfo && _deck.DataDungeon != null);
    }

    public override void Exit() { }

    /// <summary>
    /// Leaving is passed on as an action, so it happens at once or after the player confirms, but
    /// not when he cancels.
    /// </summary>
    public override void BackWindow() => Ask_AboutBundles(() => base.BackWindow());

    /// <summary>Bundles that are left behind are lost with the next journey.</summary>
    private static void Ask_AboutBundles(Action p_Leave)
    {
        // Nothing to lose, so no question is asked.
        if (Record.gettableRewardCount <= 0)
        {
            p_Leave();
            return;
        }
        string note = JTableManager.Get_String(Str_UI_Journey_WarningNotOpenRewardMsgRich);
        JPop.PopWindow(
            JTableManager.Get_String(Str_UI_Journey_WarningNotOpenRewardTitle),
            $"{JTableManager.Get_String(Str_UI_Journey_WarningNotOpenRewardMsg)}\n<color=#810000>{note}</color>",
            JTableManager.Get_String(Str_UI_Journey_WarningNotOpenRewardButton), p_Leave, JTableManager.Get_String(Str_Word_Cancel));
    }

    /// <summary>
    /// The order matters. The views go first, because the state of the foot's bundles sets the take
    /// button; only then is the button narrowed.
    /// </summary>
    public void RefreshView()
    {
        _isClosed = Record.IsClose(JTimer.Get_ServerLocalNow());
        List<CompGUIView> views = [];
        Node.GetAllInChildren(views);
        foreach (CompGUIView view in views) view.Refresh();
        // The &= can switch the button off but never on, so bundles must be waiting and all roads
        // walked before it works.
        _take.interactable &= Record.IsAllEnteredDungeon(); // bundles are opened once every road was walked
        _again.interactable = Record.dataDungeon_Dic.Values.Any(static road => !road.IsEnterable); // fresh roads need no ticket
    }

    /// <summary>
    /// The view must already hold a record, because the title is read from it without a check.
    /// </summary>
    public void Open_PopDeckInfo(CompGUIViewJourneyDungeon p_Comp)
    {
        popDeckInfo.SetActive(true);
        _deck.Set(p_Comp);
        _deckTitle.text = p_Comp.DataDungeon!.SubTableItem.WorldSubTableItem!.StrName;
    }

    /// <summary>Whoever has walked another road today rests.</summary>
    public void OnTeamEditButtonClicked(CompGUIViewJourneyDungeon p_Comp)
    {
        if (p_Comp.DataDungeon is not { } dungeon) return;
        var dragons = Player.Get_SubPlayerData<SubPlayerData_Character>();
        isOpenPopDeckInfo = true;
        // Gathers the dragons of the walked roads as evolSetIds: two walked roads with two dragons
        // each give four. It is a deferred query, so it reads the record when the editor goes
        // through it. Each dragon's id must be known to the character data.
        CompGUIWindowManager.Instance!.Open_TeamEdit(
            ModeId.Journey, dungeon.SubTableItem.worldId,
            Record.dataDungeon_Dic.Values.Where(static other => !other.IsEnterable).SelectMany(static other => other.enteredCharId_Array)
                .Select(dragon => dragons.Get_DataCharacter(dragon)!.DataEvolSet.evolSetId),
            Str_UI_Journey_DragonManageUsedDragon);
    }

    /// <summary>
    /// The action judges whether the journey may start. Too few dragons and closed hours each have
    /// a message; any other result short of success ends here without one.
    /// </summary>
    public void OnChallengeButtonClicked(CompGUIViewJourneyDungeon p_Comp)
    {
        ActionItem_Journey_Start action = ActionItem_Journey_Start.Run(Player, JTimer.Get_UTCNow(), p_Comp.id);
        if (action is { actionResultType: ActionResultType.Fail, failType: ActionItem_Journey_Start.FailType.NotEnoughTeamPreset })
            Refusal.Pop_Plain(Str_UI_Journey_FailNeedTwoDragon);
        if (action is { actionResultType: ActionResultType.Fail, failType: ActionItem_Journey_Start.FailType.Closed })
            Refusal.Pop_Plain(Str_UI_Journey_FailCantChallengeTime);
        if (action.actionResultType != ActionResultType.Success) return;
        if (CompBattleController.Instance is CompBattleController_Campaign campaign) campaign.GoJourneyMode(p_Comp.id);
        else RulesLog.Error("캠페인 모드에서만 여정모드로 이동할 수 있습니다.");
    }

    /// <summary>
    /// The assets must be stored before the sequence starts, because OnRatingRewardEnded reads them
    /// from the field once the wait is over.
    /// </summary>
    public void OnGetRatingRewardButtonClicked()
    {
        ActionItem_Journey_GetRatingReward action = ActionItem_Journey_GetRatingReward.Run(Player, JTimer.Get_UTCNow());
        if (action.actionResultType != ActionResultType.Success) return;
        RefreshView();
        popRatingReward.SetActive(true);
        popRatingReward.Get<CompGUIStateGroup>()!.Apply(action.effectId);
        ratingRewardAssetList = action.addedAsset_List;
        StartSequence(CR_Open_Bundle());
    }

    /// <summary>Who has no patience for it sees at once what was in it.</summary>
    private IEnumerator<Wait> CR_Open_Bundle()
    {
        double end = Node.Stage.Time.Real + OpeningSeconds;
        // Ends when the pop-up is closed or when OpeningSeconds have passed, whichever comes
        // first; the reward is shown either way.
        yield return Wait.Until(() => !popRatingReward.ActiveSelf || Node.Stage.Time.Real > end);
        OnRatingRewardEnded();
    }

    /// <summary>
    /// The opening stays behind the reward until that window calls back. The node may be gone by
    /// then, hence the check.
    /// </summary>
    public void OnRatingRewardEnded() => CompGUIJPopWindowItem_Reward.Create_GetReward(
        JTableManager.Get_String(Str_Word_Reward), ratingRewardAssetList, null, () =>
        {
            if (popRatingReward.Exists()) popRatingReward.SetActive(false);
        });

    /// <summary>
    /// Closing and opening times are turned into the device's own time of day before they are
    /// written, closing first.
    /// </summary>
    private static string Describe_ClosedTime(string p_StrId) => JTableManager.Get_StringFormat(
        p_StrId, ClockText.Hours12_Of(JTimer.Get_DeviceTimeOfDay(SubPlayerData_Journey.CloseTimeOfDay).ToDateTime()),
        ClockText.Hours12_Of(JTimer.Get_DeviceTimeOfDay(SubPlayerData_Journey.OpenTimeOfDay).ToDateTime()));
}
