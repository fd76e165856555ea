/*
 * Runs the lobby of the duel: it shows the ranking, sells tickets and sends the player into the
 * fight. Enter builds the boss's place behind the screen, changes chat, quest bar and fader, and
 * asks the server for the ranking; Exit undoes this. The answer comes to Did_GetDealBossRanker,
 * which stores the player's figures, fills the pages and then redraws texts and pole. The same
 * world id serves as the key for ranking, team preset and mode.
 */
namespace ROzuredura;

/// <summary>The lobby of the duel with a legend: how hard others have hit him, and how hard the player has.</summary>
public sealed partial class CompGUIWindow_DealBoss : CompGUIWindow, IPopDeckInfoWindow
{
    /// <summary>
    /// The request covers the indexes 0 to 99. The pole carries up to four other players and the
    /// player himself, so five marks at most.
    /// </summary>
    private const int MostRankers = 100, MostMarks = 4;

    private Text myBestScoreText = null!, myRankText = null!, myHighRankRatioText = null!;
    private CompGUIUserRankPages compGUIUserRankPages = null!;
    private CompGUITeamPreset compGUITeamPreset = null!;
    private CompGUIUserRankItem popUserInfo = null!;
    private Node popRankReward = null!, popDeckInfo = null!, popRanking = null!, _pole = null!;
    private Node? _place;
    /// <summary>
    /// Holds a light from the first Show_Place on; Leave_Place gives it back while the place still
    /// exists.
    /// </summary>
    private WorldLight _formerLight = null!;
    private readonly string _worldId = CompBattleController_DealBoss.OnlyWorldId;
    private int _myRank, _totalUserCount;
    private long _myBestScore;

    /// <summary>As it was when the player left the screen.</summary>
    public bool isOpenPopDeckInfo { get; set; }

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_DealBoss Record => Player.Get_SubPlayerData<SubPlayerData_DealBoss>();

    /// <summary>The campaign's ground, that is loaded when the player comes back from a duel, takes the place with it.</summary>
    protected override void EachFrame()
    {
        // Looks each frame whether the place has been destroyed from outside, and builds it again.
        // The check for the current window keeps a lobby that was left from putting its place
        // behind another screen.
        if (!_place.Exists() && !CompGUIWindowManager.IsNull && CompGUIWindowManager.Instance!.CurrentWindow == this) Show_Place();
    }

    protected override void WhenDestroyed() => Leave_Place();

    public override void Enter()
    {
        popRanking.Get<CompGUIPop_BossRanking>()!.attributeIconImage.sprite =
            ResourceManager.GetSprite_AttributeIcon(Player.table.Get_SubTable<SubTable_World>().Get_Item(_worldId)!.mainAttributeId);
        Show_Place();
        CompGUIChat.Instance?.AllOffChatGo(); // the place would not cover its few lines
        Darken_StageChanges(false);
        CompGUITutorialQuest.Add_QuestBarDisallow(Node);
        if (isOpenPopDeckInfo) Open_PopDeckInfo();
        Request_RankingInfo();
    }

    public override void Exit()
    {
        // Exit keeps whether the panel was open and doesn't close it, so a visit to the team
        // editor needs no flag of its own.
        isOpenPopDeckInfo = popDeckInfo.ActiveSelf;
        CompGUITutorialQuest.Remove_QuestBarDisallow(Node);
        CompGUIChat.Instance?.ToggleSetActiveChatGo(false);
        Darken_StageChanges(true);
        Leave_Place();
    }

    public void Request_RankingInfo() => GameHold.During(() => GetDealBossRanker(_worldId, 0, MostRankers - 1));

    public Wait GetDealBossRanker(string p_WorldId, int p_StartIndex, int p_EndIndex) => new JWWW.RequestExecutor_GetDealBossRanker(
        new() { worldId = p_WorldId, startIndex = p_StartIndex, endIndex = p_EndIndex }, Did_GetDealBossRanker).Answered;

    /// <summary>
    /// The server counts ranks from 0, so index 0 becomes rank 1. The fields must be set before
    /// Refresh_RankingInfo, which reads them.
    /// </summary>
    public void Did_GetDealBossRanker(GetDealBossRankerResponse p_Response)
    {
        (_totalUserCount, _myRank, _myBestScore) = (p_Response.totalUserCount, p_Response.myRankIndex + 1, p_Response.myBestDealAmount);
        (compGUIUserRankPages.currentRankingPageIndex, compGUIUserRankPages.totalUserCount) = (0, _totalUserCount);
        compGUIUserRankPages.Set(PackedList.Read<NetDataUserDealBossRankSummary>(p_Response.dealBossRankerXmlString_List), _worldId);
        Refresh_RankingInfo();
    }

    public void Refresh_RankingInfo()
    {
        myRankText.text = JTableManager.Get_StringFormat(Str_Word_Rank, _myRank);
        myBestScoreText.text = JTableManager.Get_StringFormat(Str_UI_DealBoss_RankingListScore, _myBestScore);
        // The cast keeps this from being a division of whole numbers: rank 5 of 200 gives 2.5,
        // where integers would give 0. With a total of 0 the result is infinite or not a number,
        // and the text shows dashes instead.
        float ratio = (float)_myRank / _totalUserCount * 100;
        myHighRankRatioText.text = JTableManager.Get_StringFormat(Str_Word_Upperclass, float.IsFinite(ratio) ? ratio : "---");
        compGUIUserRankPages.Refresh();
        Refresh_Pole();
    }

    public void Open_PopDeckInfo()
    {
        popDeckInfo.SetActive(true);
        compGUITeamPreset.Set(_worldId, _worldId);
        compGUITeamPreset.Refresh();
    }

    public void Open_PopRankReward()
    {
        SubTableItem_RankRange? ranges = Player.table.Get_SubTable<SubTable_RankRange>().TryGet_Item(
            Player.table.Get_SubTable<SubTable_World>().Get_Item(_worldId)!.rankRangeId);
        popRankReward.SetActive(true);
        // A world without rank ranges still opens the panel, but its rows are left as they were.
        if (ranges == null) return;
        popRankReward.GetInChildren<CompGUIViewRankRangeRowGroup>(true)!.Set(ranges);
        SubTableElement_RankRangeRow? current = ranges.Get_SatisfiedRow(_myRank, _totalUserCount);
        List<CompGUIViewRankRangeRow> rows = [];
        popRankReward.GetAllInChildren(rows);
        // Every row gets the player's current range, so that each can tell whether it is the one.
        foreach (CompGUIViewRankRangeRow row in rows) row.Set_CurrentRank(current);
    }

    public void OnUserDetailButtonClicked(CompGUIUserRankItem p_Row)
    {
        popUserInfo.Node.SetActive(true);
        popUserInfo.Set(p_Row.data);
    }

    /// <summary>
    /// Refuses in the order of ticket, team and mode, so the player hears of one obstacle at a
    /// time. The pattern for the team also catches a preset that is null, not just an empty one.
    /// </summary>
    public void OnPopDeckInfoChallengeButtonClicked()
    {
        if (Record.TicketPlayerAsset.Count <= 0) Refusal.Pop_Plain(Str_FailMsgLevelUp_IsNotEnoughDealBossTicket);
        else if (Player.Get_SubPlayerData<SubPlayerData_Character>().Get_DataTeamPreset(_worldId) is not { Count: > 0 })
            Refusal.Pop_Plain(Str_UI_DealBoss_FailIsNotEnoughUncommonDragon);
        else if (CompBattleController.Instance is CompBattleController_Campaign campaign) campaign.GoDealBossMode(_worldId);
        else RulesLog.Error("캠페인 모드에서만 딜 보스모드로 이동할 수 있습니다.");
    }

    /// <summary>The panel is open again when the player comes back.</summary>
    public void OnPopDeckInfoTeamEditButtonClicked() => CompGUIWindowManager.Instance!.Open_TeamEdit(ModeId.DealBoss, _worldId);

    /// <summary>
    /// The purchase is handed over as Action_ChargeTicket, so that it runs apart from the question.
    /// That method runs the action and leaves the message about its result to Settle.
    /// </summary>
    public void OnTicketAddButtonClicked() => TicketPurchase.Ask(
        Record.TicketPlayerAsset, Record.Get_TicketChargeCostAsset(), Str_DealBossChargePopup_BuyTitle, Str_DealBossChargePopup_BuyDesc,
        Str_UI_DealBoss_FailIRechargeChallengeTicketLimit, Action_ChargeTicket);

    public void Action_ChargeTicket() => TicketPurchase.Settle(
        ActionItem_DealBoss_ChargeTicket.Run(Player, JTimer.Get_UTCNow()), Str_UI_DealBoss_SuccessRechargeChallengeTicket,
        Str_UI_DealBoss_FailIRechargeChallengeTicketLimit);

    /// <summary>The best have left their marks, and so has the player.</summary>
    private void Refresh_Pole()
    {
        var marks = new List<DuelPole.Mark>();
        // Takes the first ranker's blow as the full height of the pole, so the array has to begin
        // with the best. If he has 8000, a blow of 2000 stands at 0.25. On an empty list the
        // default gives 0, and Math.Max keeps the divisor at 1.
        long best = Math.Max(1, compGUIUserRankPages.userRankItemData_Array.FirstOrDefault().bestDeal);
        // The player's own entry is left out here, because his mark is added below from his own
        // figures, also when he isn't on the list.
        foreach (CompGUIUserRankItem.Data ranker in compGUIUserRankPages.userRankItemData_Array.Where(static ranker => !ranker.isMe).Take(MostMarks))
            marks.Add(new((float)ranker.bestDeal / best, ranker.rank, ranker.userName ?? "", ranker.bestDeal, false));
        marks.Add(new((float)_myBestScore / best, _myRank, Player.nickname, _myBestScore, true));
        // The children are copied first, since destroying them while walking the live list could
        // disturb the loop.
        foreach (Node former in _pole.Children.ToArray()) former.Destroy();
        _pole.Add(DuelPole.Build(RectShape.At(0, 0, 0, 0, 60, PoleHeight), marks));
    }

    /// <summary>The legend himself waits behind the screen, on his own ground.</summary>
    private void Show_Place()
    {
        // A second call must do nothing: it would build another place and save the light of the
        // first as the former one. For the same reason the light is saved before the place is
        // built.
        if (_place.Exists()) return;
        SubTableItem_World world = Player.table.Get_SubTable<SubTable_World>().Get_Item(_worldId)!;
        _formerLight = Node.Stage.Display.Light;
        _place = DuelPlace.Build(Player.table.Get_StageTotalInfo(_worldId, 0)!.groundSceneName, world.Get_Boss()!.HighModelResourcePath);
        Node.Stage.Add(_place);
    }

    /// <summary>The campaign goes on beneath, and its dusk would fall on the place.</summary>
    private static void Darken_StageChanges(bool p_IsSeen) => JPop.Instance.jPopFader.faderImage.Enabled = p_IsSeen;

    private void Leave_Place()
    {
        // Both Exit and WhenDestroyed come here, so the second call finds no place and leaves the
        // light alone. This also covers a window destroyed before it was ever entered, when no
        // light has been saved.
        if (!_place.Exists()) return;
        _place.Destroy();
        Node.Stage.Display.Light = _formerLight;
    }
}
