/*
 * Shows the player's last season result and, by tab and group, the previous ranking of a league.
 * The shown tab and groupIndex are the shared state: ChangeTab and ChangeGroup set them,
 * Show_Group corrects the group and starts a request, and the answer ends in Refresh. The card at
 * the top keeps to the player's own season, whatever tab is open.
 */
namespace ROzuredura;

/// <summary>How the last season ended, for the player and in every league.</summary>
public sealed partial class CompGUIPrevSeasonInfo : Component
{
    public TabType tabType;
    public int groupIndex;
    public Image? leagueIconImage;
    public Text? leagueNameText, recordText, winPointText, rankNumText;
    public required CompGUITabGroup tabGroup;

    /// <summary>One for each league that has groups.</summary>
    public required IReadOnlyList<Text> groupNumText;

    /// <summary>
    /// Rows of the league and group now shown. It is empty while a request is under way and after
    /// one that failed.
    /// </summary>
    public CompGUIUserRankItem.Data[] userRankItemDataArray = [];

    public enum TabType { Top, Middle, Bottom, New }

    public int TabIndex => (int)tabType;
    public int GroupNum => groupIndex + 1;
    /// <summary>
    /// The page of the selected league, which Refresh fills with the rows.
    /// </summary>
    public Node CurrentContent => tabGroup.Get_TabButton(TabIndex).Content!;

    private static SubPlayerData_RankingPVP League => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>();

    private SubTableItem_RankingPVPLeague ShownLeague => LeagueRows.At(TabIndex);

    protected override void WhenCreated()
    {
        // The first tab is the league the player was in last season. It is set before the listener
        // is added and before WhenEnabled selects a tab.
        tabType = (TabType)LeagueRows.Find(League.prevDailySeason.leagueId).index;
        tabGroup.OnSelect.AddListener(ChangeTab);
    }

    protected override void WhenEnabled()
    {
        // The card is filled from data already at hand, before any ranking has been requested.
        Refresh();
        tabGroup.Select_Tab(TabIndex, true);
    }

    public void Refresh()
    {
        DataRankingPVPSeason season = League.prevDailySeason;
        SubTableItem_RankingPVPLeague league = LeagueRows.Find(season.leagueId);
        leagueIconImage?.sprite = ResourceManager.Get_Sprite(league.leagueIconSpriteName);
        leagueNameText?.text = league.Get_Name(season.groupIndex);
        recordText?.text = JTableManager.Get_StringFormat(Str_UI_RankingPvp_TodayRecord, season.winCount, season.loseCount);
        winPointText?.text = JTableManager.Get_StringFormat(Str_UI_RankingPvp_WinPointFormat, season.winPoint);
        // The stored rank counts from zero, so index 0 is shown as rank 1.
        rankNumText?.text = JTableManager.Get_StringFormat(Str_Word_Rank, League.prevDailySeasonRankIndex + 1);
        // Each page has its own group label, but there is one groupIndex, so all labels get the
        // same number. Index 2 reads as group 3.
        foreach (Text group in groupNumText) group.text = JTableManager.Get_StringFormat(Str_UI_RankingPvp_GroupFormat, GroupNum);
        // Inactive children are searched too, since the page may not be visible yet when this
        // runs.
        CurrentContent.GetInChildren<CompGUIUserRankPages>(inactive: true)!.Set(userRankItemDataArray);
    }

    public void ChangeTab(int p_TabIndex)
    {
        tabType = (TabType)p_TabIndex;
        // A new tab starts from the player's own group index of last season, not from the group
        // last viewed in the other league.
        Show_Group(League.prevDailySeason.groupIndex);
    }

    /// <summary>
    /// The argument is a step and not a target: from group index 2, a step of -1 asks for index 1.
    /// </summary>
    public void ChangeGroup(int p_AddIndex) => Show_Group(groupIndex + p_AddIndex);

    private void Show_Group(int p_GroupIndex)
    {
        // The wanted index may lie outside the league, for example -1 after a step back from the
        // first group, so the league's row has the last word. The tab must be set before this,
        // because it decides which row is asked.
        groupIndex = ShownLeague.Get_ValidGroupIndex(p_GroupIndex);
        // The index is kept even when the component is not running, but no request is started
        // then.
        if (IsRunning) GameHold.Run(CR_Get_RankItemsFromServer());
    }

    /// <summary>Without an answer the page is empty: the ranks of the league before would be a lie here.</summary>
    private IEnumerator<Wait> CR_Get_RankItemsFromServer()
    {
        JPop.PopWaiting(p_BgAlpha: 0.5f);
        // Cleared before asking, so that an answer without success leaves the list empty.
        userRankItemDataArray = [];
        yield return new JWWW.RequestExecutor_GetRankingPVPRankerPrevious(
            new() { leagueId = ShownLeague.id, groupIndex = groupIndex, endIndex = ShownLeague.Get_LastListedIndex() },
            answer =>
            {
                if (answer.responseResultType == GetRankingPVPRankerPreviousResponse.ResponseResultType.Success)
                    userRankItemDataArray = RankerRows.Create(answer.rankerXmlString_List, null);
            }).Answered;
        // Runs after any outcome, and before the waiting sign is closed, so the new rows are in
        // place when it goes.
        Refresh();
        JPop.PopWaitingClose();
    }
}
