/*
 * Holds the arena's state and its life cycle. WhenCreated picks the starting tab and connects the
 * listeners; Enter and ReEnter draw what is known and start CR_Enter, which asks the server and
 * draws again. Refresh is the common last step: it reads the player's season from League and the
 * list, ranks, tab and group from the fields here, and writes them into the nodes that the
 * template has stored. EachFrame looks for a new season now and then.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The arena: where the player stands today, who else fights in his league, and the way into the next fight.</summary>
public sealed partial class CompGUIWindow_RankingPVP : CompGUIWindow, IPopDeckInfoWindow
{
    /// <summary>
    /// For the first three values the number is also the index of the league's row, which
    /// ShownLeague relies on.
    /// </summary>
    public TabType currentTabType;
    /// <summary>
    /// Counts from 0; Refresh shows index 0 as group 1.
    /// </summary>
    public int currentGroupIndex;
    public int myRankNum, myRookieRankNum;
    /// <summary>
    /// Replaced as a whole by the ranking questions and read by the list, the podium and Get_Zone.
    /// </summary>
    public CompGUIUserRankItem.Data[] userRankItemDataArray = [];

    public Image myLeagueIconImage = null!;
    public Text myLeagueNameText = null!, myRecordText = null!, myWinPointText = null!, myRankNumText = null!, myRookieRankNumText = null!;
    public CompGUIStateGroup challengeCountStateGroup = null!;
    public Text challengeCountText = null!, maxChallengeCountText = null!;
    public Text calcTimeGuideMessageText = null!, popLeagueInfoDescText = null!;
    public CompGUIToggleSwitch autoPlaySwitch = null!;
    public CompGUITabGroup tabGroup = null!;
    public Node myLeagueArrow = null!, enterRookieArrow = null!, rookieRankPanel = null!;
    public List<Text> groupNumTextArray = [];
    public Podium podium = null!;
    public List<CompGUICharGroup> teams = [];
    public Text fightText = null!;
    public CompGUIAssetItem tickets = null!;

    public readonly UpdateInterval seasonResultCheckInterval = new(10);

    /// <summary>
    /// The order is fixed by the league rows and by the order in which the template builds the
    /// tabs.
    /// </summary>
    public enum TabType { Top, Middle, Bottom, New }

    public bool isOpenPopDeckInfo { get; set; }

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_RankingPVP League => Player.Get_SubPlayerData<SubPlayerData_RankingPVP>();

    /// <summary>
    /// The league of the open tab, which need not be the player's own; that one is found through
    /// currDailySeason.leagueId.
    /// </summary>
    private SubTableItem_RankingPVPLeague ShownLeague => LeagueRows.At((int)currentTabType);

    protected override void WhenCreated()
    {
        // Opens on the player's own league. Later visits keep the tab that was open last, since
        // this runs at creation and Enter does not reset it.
        currentTabType = (TabType)LeagueRows.Find(League.currDailySeason.leagueId).index;
        tickets.Set(League.TicketAsset);
        tabGroup.OnSelect.AddListener(OnTabSelected);
        autoPlaySwitch.onSwith.AddListener(OnAutoPlaySwitch);
        (string start, string end) = (Get_CalcStartTimeStr(), Get_CalcEndTimeStr());
        calcTimeGuideMessageText.text = JTableManager.Get_StringFormat(Str_UI_RankingPvp_FailMsgClosingTime, start, end);
        popLeagueInfoDescText.text = JTableManager.Get_StringFormat(Str_UI_RankingPvpLeagueDescriptionPopup_Description0, start, end);
    }

    protected override void EachFrame()
    {
        // The pop check keeps an open result from being opened over itself while the player still
        // reads it.
        if (seasonResultCheckInterval.IsOnTime((float)Node.Stage.Time.Real) && !popLeagueResult.ActiveSelf) CheckAndOpenSeasonResult();
    }

    public override void Enter()
    {
        // Draws with the data at hand, so the window has content before the server answers.
        Refresh();
        SetActiveAllPop(false);
        // Has to follow the closing of the pops, which would shut this one again. ReEnter skips
        // both steps and leaves the pops as they are.
        popDeckInfo.SetActive(isOpenPopDeckInfo);
        GameHold.Run(CR_Enter());
    }

    public override void ReEnter()
    {
        Refresh();
        GameHold.Run(CR_Enter());
    }

    public override void Exit() { }

    public void Refresh()
    {
        DataRankingPVPSeason season = League.currDailySeason;
        SubTableItem_RankingPVPLeague league = LeagueRows.Find(League.currDailySeason.leagueId);
        myLeagueIconImage.sprite = ResourceManager.Get_Sprite(league.leagueIconSpriteName);
        myLeagueNameText.text = league.Get_Name(season.groupIndex);
        myRecordText.text = JTableManager.Get_StringFormat(Str_UI_RankingPvp_TodayRecord, season.winCount, season.loseCount);
        myWinPointText.text = JTableManager.Get_StringFormat(Str_UI_RankingPvp_WinPointFormat, season.winPoint);
        myRankNumText.text = JTableManager.Get_StringFormat(Str_Word_Rank, myRankNum);
        myRookieRankNumText.text = JTableManager.Get_StringFormat(Str_Word_Rank, myRookieRankNum);
        (autoPlaySwitch.isOn, int most) = (UserSettings.useRankingPVPAutoPlay.Value, League.DailySeasonMaxChallengeCount);
        autoPlaySwitch.Refresh();
        // The player's league can change with a new season, so the arrow is attached anew on each
        // refresh. Its position is reset and it becomes the first child of the tab button.
        myLeagueArrow.SetParent(tabGroup.Get_TabButton(league.index).Node);
        (myLeagueArrow.LocalPosition, myLeagueArrow.SiblingIndex) = (Vector3.Zero, 0);
        enterRookieArrow.SetActive(season.isRookie);
        rookieRankPanel.SetActive(season.isRookie);
        // With a maximum of 5, a count of 4 gives "Disable" and a count of 5 gives "Enable".
        challengeCountStateGroup.Apply(season.ChallengeCount < most ? "Disable" : "Enable");
        challengeCountText.text = season.ChallengeCount.ToString(CultureInfo.CurrentCulture);
        maxChallengeCountText.text = most.ToString(CultureInfo.CurrentCulture);
        foreach (Text group in groupNumTextArray) group.text = JTableManager.Get_StringFormat(Str_UI_RankingPvp_GroupFormat, currentGroupIndex + 1);
        Refresh_Ranking();
        Refresh_Teams();
    }

    internal LeagueZone Get_Zone(int p_Rank)
    {
        SubTableItem_RankingPVPLeague league = ShownLeague;
        // The newcomers' list has no promotion, and a rank beyond the loaded rows belongs to
        // nobody, so neither gets a zone.
        if (currentTabType == TabType.New || p_Rank > userRankItemDataArray.Length) return LeagueZone.None;
        // Suppose 50 per group with 10 promoted and 10 demoted: ranks 1 to 10 are Up, 11 to 40
        // Stay, 41 to 50 Down. Demotion is measured from the full group size, so with 30 rows
        // listed nobody is Down.
        return p_Rank <= league.promotionCount ? LeagueZone.Up
            : p_Rank > league.countPerGroup - league.demotionCount ? LeagueZone.Down : LeagueZone.Stay;
    }

    private void Refresh_Ranking()
    {
        // Looks among inactive nodes as well, so the pages are found even while their tab is
        // hidden.
        CompGUIUserRankPages pages = tabGroup.Get_TabButton((int)currentTabType).Content!.GetInChildren<CompGUIUserRankPages>(inactive: true)!;
        pages.Set(userRankItemDataArray);
        podium.Set(userRankItemDataArray);
    }

    /// <summary>
    /// Runs between the start and the end of a game hold, so a step added here belongs before
    /// CR_EndHoldGame.
    /// </summary>
    private IEnumerator<Wait> CR_Enter()
    {
        yield return Wait.For(GameHold.CR_StartHoldGame());
        // Clears the rank of an earlier visit until the server answers.
        myRankNum = 0;
        // Fills missing arena teams from the campaign preset, unless that has been done before. A
        // successful copy is sent to the server before the ranking is asked for, without a second
        // hold or an extra redraw, as this routine does both itself.
        if (!League.IsEnoughTeamPresetCount() && !League.copiedTeamPreset
            && ActionItem_RankingPVP_CopyDeck.Run(Player, JTimer.Get_UTCNow(), TeamPresetId.Campaign).actionResultType == ActionResultType.Success)
            yield return Wait.For(CR_Server_Refresh(false, false));
        // Passes false because the question follows in the next step.
        tabGroup.Select_Tab((int)currentTabType, false);
        yield return Wait.For(CR_Server_Ranker());
        CheckAndOpenSeasonResult();
        Refresh();
        yield return Wait.For(GameHold.CR_EndHoldGame());
    }

    /// <summary>Sends what the player has done, so that the server knows it too.</summary>
    public IEnumerator<Wait> CR_Server_Refresh(bool p_UseHold, bool p_UseRefresh)
    {
        // For callers that hold the game themselves, as CR_Enter does, p_UseHold must be false.
        if (p_UseHold) yield return Wait.For(GameHold.CR_StartHoldGame());
        yield return new JWWW.RequestExecutor_RefreshAction(null, null).Answered;
        if (p_UseRefresh) Refresh();
        if (p_UseHold) yield return Wait.For(GameHold.CR_EndHoldGame());
    }
}
