/*
 * Fetches the rows behind the arena's rankings and halls of fame and opens the user details that a
 * row leads to. A chosen tab or group runs a server question inside CR_Covered; its answer
 * callback stores rows and the player's own rank in the window's fields, and Refresh then draws
 * them. The halls bypass those fields: their answers go straight to Show_Hall. currentTabType has
 * to be set before a ranking is asked for, since it decides which question is sent and for which
 * league.
 */
namespace ROzuredura;

/// <summary>The rankings of all leagues, the halls of fame, and who the others are.</summary>
public sealed partial class CompGUIWindow_RankingPVP
{
    private const int RookieListCount = 100;

    /// <summary>
    /// Season that the league rows were last requested for. Show_NewNeighbours compares it with the
    /// current season to tell whether the list is out of date.
    /// </summary>
    private string _listedSeasonId = "";

    public void OnTabSelected(int p_Index)
    {
        // Must come first: CR_Server_Ranker is a plain method, so it reads the tab as soon as it
        // is called, before the waiting pop appears.
        currentTabType = (TabType)p_Index;
        GameHold.Run(CR_Covered(CR_Server_Ranker()));
    }

    public void ChangeGroup(int p_AddIndex)
    {
        // A step beyond either end is left to the league's own rule for valid indices. The league
        // question is asked directly, because CR_Server_Ranker would put the index back to the
        // player's own group.
        currentGroupIndex = GetValidGroupIndex(currentGroupIndex + p_AddIndex);
        GameHold.Run(CR_Covered(CR_Server_LeagueRanker()));
    }

    public int GetValidGroupIndex(int p_GroupIndex) => ShownLeague.Get_ValidGroupIndex(p_GroupIndex);

    public void OnHallOfFameButtonClicked() => GameHold.Run(CR_Server_ActivePopHallOfFame());

    public void OnHallOfFameForRookieButtonClicked() => GameHold.Run(CR_Server_ActivePopHallOfFameForRookie());

    public void ActivePopUserInfo(CompGUIUserRankItem p_Comp) => Show_UserInfo(p_Comp.data);

    public void ActivePopUserInfo(CompGUIBattleRecordItem p_Comp)
    {
        // An index without a record does nothing.
        if (League.Get_DataBattleRecord(p_Comp.index) is { } record) Show_UserInfo(CompGUIUserRankItem.Data.Create(record.evilPlayer));
    }

    /// <summary>Among friends, for the league chooses its opponents itself.</summary>
    public void OnRevengeButtonClicked(CompGUIBattleRecordItem p_Comp)
    {
        // Leaves quietly when the record is gone or friendly duels are still locked; the remaining
        // lines rely on both.
        if (League.Get_DataBattleRecord(p_Comp.index) is not { } record || !CompGUIWindowManager.Check_ContentUnlock("FriendlyPVP")) return;
        CompGUIWindowManager windows = CompGUIWindowManager.Instance!;
        var duels = windows.Get_Window<CompGUIWindow_FriendlyPVP>(WindowId.FriendlyPVP)!;
        duels.isOpenPopDeckInfo = false;
        windows.Change_Window(WindowId.FriendlyPVP, true);
        duels.Ask_ForRevenge(record.evilPlayer.nickName);
    }

    /// <summary>Shows whoever was looked at last.</summary>
    public void OnUserInfoButtonClicked() => popUserInfo.SetActive(true);

    /// <summary>
    /// The rows stay in the pop after it closes, which is why OnUserInfoButtonClicked can show the
    /// same person again without data.
    /// </summary>
    private void Show_UserInfo(CompGUIUserRankItem.Data p_Data)
    {
        OnUserInfoButtonClicked();
        popUserInfo.Get<CompGUIUserRankItem>()!.Set(p_Data);
    }

    /// <summary>
    /// Runs a ranking question behind the waiting pop. Refresh follows the question, when the
    /// callback has filled the fields, and precedes the closing, so the old rows are not uncovered
    /// first.
    /// </summary>
    private IEnumerator<Wait> CR_Covered(IEnumerator<Wait> p_Question)
    {
        JPop.PopWaiting(p_BgAlpha: 0.5f);
        yield return Wait.For(p_Question);
        Refresh();
        JPop.PopWaitingClose();
    }

    private IEnumerator<Wait> CR_Server_Ranker()
    {
        // Newcomers have no groups, hence 0. For a league tab the player's own group number is the
        // start, but the tab may belong to another league, so it is validated against that one.
        currentGroupIndex = currentTabType == TabType.New ? 0 : GetValidGroupIndex(League.currDailySeason.groupIndex);
        return currentTabType == TabType.New ? CR_Server_RookieRanker() : CR_Server_LeagueRanker();
    }

    private IEnumerator<Wait> CR_Server_LeagueRanker()
    {
        // The season is taken once, so that the request and the rows built from its answer refer
        // to the same one. Rows are emptied before asking; without an answer the list stays empty
        // instead of showing another tab's players.
        DataRankingPVPSeason season = League.currDailySeason;
        (userRankItemDataArray, _listedSeasonId) = ([], season.seasonId);
        yield return new JWWW.RequestExecutor_GetRankingPVPRanker(
            new()
            {
                dailySeasonId = season.seasonId, myLeagueId = season.leagueId, myGroupIndex = season.groupIndex,
                requestLeagueId = ShownLeague.id, requestGroupIndex = currentGroupIndex, requestEndIndex = ShownLeague.Get_LastListedIndex(),
            },
            answer =>
            {
                userRankItemDataArray = RankerRows.Create(answer.rankerXmlString_List, season.seasonId);
                myRankNum = answer.MyRankNum;
            }).Answered;
    }

    /// <summary>
    /// Fills myRookieRankNum and not myRankNum, and leaves _listedSeasonId as it was, since that
    /// belongs to the league list.
    /// </summary>
    private IEnumerator<Wait> CR_Server_RookieRanker()
    {
        DataRankingPVPSeason season = League.currDailySeason;
        userRankItemDataArray = [];
        // The end is an index, so 100 rows are asked for as 99.
        yield return new JWWW.RequestExecutor_GetRankingPVPRookieRanker(
            new() { amIRookie = season.isRookie, dailySeasonId = season.seasonId, requestEndIndex = RookieListCount - 1 },
            answer =>
            {
                userRankItemDataArray = RankerRows.Create(answer.rankerXmlString_List, season.seasonId, p_NamesLeague: true);
                myRookieRankNum = answer.MyRankNum;
            }).Answered;
    }

    private IEnumerator<Wait> CR_Server_ActivePopHallOfFame()
    {
        JPop.PopWaiting(p_BgAlpha: 0.5f);
        // The pop opens from within the answer, so without one no hall appears. Graduation is a
        // fixed 0 because this hall's portraits have no line for it.
        yield return new JWWW.RequestExecutor_GetHallOfFame(null, answer => Show_Hall(popHallOfFame, RankerRows.Create_Hall(
            answer.netDataPVPDeckList, answer.hallOfFameInfoList.Select(static info => (info.uid, info.count, Graduation: 0))))).Answered;
        JPop.PopWaitingClose();
    }

    private IEnumerator<Wait> CR_Server_ActivePopHallOfFameForRookie()
    {
        JPop.PopWaiting(p_BgAlpha: 0.5f);
        DateTime now = JTimer.Get_UTCNow();
        // Counts days from the end of the newcomer period, which is createdTime plus RookieDays.
        // The cast cuts toward zero: a period that ended 36 hours ago gives 1.5 and so 1, one that
        // ends in 12 hours gives -0.5 and so 0.
        yield return new JWWW.RequestExecutor_GetHallOfFameRookie(null, answer => Show_Hall(popHallOfFameForRookie, RankerRows.Create_Hall(
            answer.netDataPVPDeckList, answer.hallOfFameInfoList.Select(info =>
                (info.uid, info.count, Graduation: (int)(now - info.createdTime.AddDays(RankerRows.RookieDays)).TotalDays))))).Answered;
        JPop.PopWaitingClose();
    }

    private void Show_Hall(Node p_Pop, CompGUIUserRankItem.Data[] p_Rows)
    {
        // Setting both pops lets the door in one hall lead to the other without leaving two open.
        // Keep this ahead of the lookup below, which does not ask for inactive nodes as
        // Refresh_Ranking does.
        popHallOfFame.SetActive(p_Pop == popHallOfFame);
        popHallOfFameForRookie.SetActive(p_Pop == popHallOfFameForRookie);
        p_Pop.GetInChildren<CompGUIUserRankPages>()!.Set(p_Rows);
    }
}
