/*
 * Runs the window of the guild's halls, with yesterday's and today's board behind two tabs, a team
 * popup before a fight and the reward for yesterday. Enter and each new day go through CR_Enter,
 * which works out when the day ends, covers the board and asks the server; the answer goes to
 * Show_Boards. EachFrame and incoming refresh answers watch the clock and start CR_Enter again
 * when the day is over. The selected tab decides, through SelectedBingoInfo, which board counts.
 */
using static ROzuredura.GuildBossRequest;

namespace ROzuredura;

/// <summary>The guild's halls: a window of glass in which every won hall lets light in. Each member wins one a day.</summary>
public sealed partial class CompGUIWindow_GuildBoss : CompGUIWindow, IPopDeckInfoWindow
{
    public required CompGUITabGroup tabGroup;
    public required Image checkScoreImage, bingoScoreImage;
    public required CompGUIStateGroup[] rewardStepStateArray;
    public required Text checkScoreText, bingoScoreText, totalScoreText, rewardStepText, calcTimeText, prevRankText, ticketText;
    public required CompGUIAssetItem rewardAsset;
    public required CompGUIStateGroup getRewardButtonState;
    public required CompGUIRemainTime compSeasonRemainTime;
    public required CompGUIGuildBingoBoard bingoBoard;
    public required CompGUIGuildBingoCellDetail cellDetail;
    public required CompGUITeamPreset compGuiTeamPreset;
    public required CompGUIGuildEmblemViewGroup compEmblemGroup;
    public required Node coverEmpty, coverConnect, coverPrev, coverCalcTime, popDeckInfo, popTip, prevRankGo;
    public required CompGUIUserRankItem popUserInfo;

    private readonly UpdateInterval _checkCalcTimeInterval = new(1);
    /// <summary>
    /// Both start as infos made from default and not as null, so SelectedBingoInfo has something to
    /// return before the first answer.
    /// </summary>
    private BingoInfo _prevBingoInfo = new(default), _currBingoInfo = new(default);
    private CompGUIGuildBingoCell? _detailCell;
    private DateTime _seasonResetUtcTime;
    /// <summary>
    /// _isCalcTime is the counting state that EachFrame compares with the clock. While _isEntering
    /// is set, the check in EachFrame rests and a second CR_Enter returns at once, so requests do
    /// not pile up.
    /// </summary>
    private bool _isCalcTime, _isEntering;
    /// <summary>
    /// Set when a hall is chosen on the board and read when the fight button of the popup is
    /// pressed.
    /// </summary>
    private int _selectedCellIndex;

    public enum TabType { prevSeason, currSeason }

    public enum CoverType { None, Empty, Connect, Prev, CalcTime }

    public TabType tabType { get; private set; } = TabType.currSeason;

    /// <summary>The player comes back from his team.</summary>
    public bool isOpenPopDeckInfo { get; set; }

    public BingoInfo SelectedBingoInfo => tabType == TabType.currSeason ? _currBingoInfo : _prevBingoInfo;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static DataGuildBoss Boss => Player.Get_SubPlayerData<SubPlayerData_Guild>().dataBoss;

    protected override void WhenCreated() => tabGroup.OnSelect.Add(OnTabSelected);

    /// <summary>Once a second it looks whether the halls close or open, and whether a new day has begun.</summary>
    protected override void EachFrame()
    {
        if (_isEntering || !_checkCalcTimeInterval.IsOnTime((float)Node.Stage.Time.Real)) return;
        DateTime now = JTimer.Get_UTCNow();
        // The new day goes first, since CR_Enter refreshes as well. Otherwise only a change
        // between open and counting redraws the window, not every passing second.
        if (now >= _seasonResetUtcTime) CR_Enter();
        else if (Boss.IsCalcTime(Player, now) != _isCalcTime) Refresh();
    }

    public override void OnHudTabSelected(int p_Index)
    {
        // The Boss tab is this window itself, so it matches neither case and nothing happens.
        if (p_Index == (int)CompGUIWindow_GuildMain.TabType_Main.Main) CompGUIWindowManager.Instance!.Change_Window(WindowId.GuildMain, false);
        else if (p_Index == (int)CompGUIWindow_GuildMain.TabType_Main.Rank) CompGUIWindow_GuildRank.Open(CompGUIWindow_GuildRank.TabGroupType.Main);
    }

    public override void Enter()
    {
        // Exit has to remove this same handler, or a closed window would go on reacting to
        // answers.
        JWWW.RequestExecutorOnResponse.Add_OnResponseByType<RefreshActionResponse>(OnRefreshActionResponsed);
        Add_Cheats();
        CR_Enter();
    }

    public override void Exit()
    {
        JWWW.RequestExecutorOnResponse.Remove_OnResponseByType<RefreshActionResponse>(OnRefreshActionResponsed);
        Remove_Cheats();
        cellDetail.Node.SetActive(false);
    }

    public void OnTabSelected(int p_Index)
    {
        tabType = (TabType)p_Index;
        // The open detail belongs to a cell of the board that is being left.
        cellDetail.Node.SetActive(false);
        Refresh();
    }

    /// <summary>
    /// Does not fight yet. It remembers the hall and fills the team popup before showing it; the
    /// battle starts from OnChallengeButtonClickedInPop.
    /// </summary>
    public void OnChallengeButtonClicked(CompGUIGuildBingoCell p_Cell)
    {
        _selectedCellIndex = bingoBoard.GetIndex(p_Cell);
        cellDetail.Node.SetActive(false);
        Show_Team();
        popDeckInfo.SetActive(true);
    }

    public void OnChallengeButtonClickedInPop() => CR_StartBattle(_selectedCellIndex);

    public void OnTeamEditButtonClicked()
    {
        // Set before leaving: the next CR_Enter reads it to open the popup again and then clears
        // it, so it works for one return only.
        isOpenPopDeckInfo = true;
        CompGUIWindowManager.Instance!.Open_TeamEdit(ModeId.GuildBoss, TeamPresetId.GuildBoss);
    }

    public void OnGetRewardButtonClicked()
    {
        // The player hears only the first reason that applies, so the order counts. A missing
        // table row is refused like a reward of 0, because null does not match the pattern either.
        // Run is reached only when all checks pass, and without success or an asset no reward
        // window opens.
        if (tabType == TabType.currSeason) Refusal.Pop_Plain(Str_UI_GuildBoss_FailMsgNotReadyReward);
        else if (!_prevBingoInfo.IsThere) Refusal.Pop_Plain(Str_UI_GuildBoss_FailMsgNotPlayReward);
        else if (Player.table.Get_SubTable<SubTable_GuildBingoReward>().Get_Item(Boss.getableRewardScore) is not { rewardAssetCount: > 0 })
            Refusal.Pop_Plain(Str_UI_GuildBossStage_FailMsgNotReward);
        else if (!Boss.canGetReward) Refusal.Pop_Plain(Str_UI_GuildBoss_FailMsgAlreadyGetReward);
        else if (ActionItem_GuildBoss_GetReward.Run(Player, JTimer.Get_UTCNow(), _prevBingoInfo.dataBingo.seasonId)
            is { actionResultType: ActionResultType.Success, addedAsset: { } reward })
        {
            CompGUIJPopWindowItem_Reward.Create_GetReward(JTableManager.Get_String(Str_UI_GuildBoss_GetRewardTitle), [reward]);
            Refresh();
        }
    }

    private void OnRefreshActionResponsed(RefreshActionResponse p_Response)
    {
        // Notices a new day as soon as an answer comes, without waiting for the next check in
        // EachFrame.
        if (JTimer.Get_UTCNow() >= _seasonResetUtcTime) CR_Enter();
    }

    /// <summary>While the boards come, nobody touches what may be old.</summary>
    private void CR_Enter()
    {
        if (_isEntering) return;
        _isEntering = true;
        // That is midnight in Korea. A server elsewhere has new boards as soon as it has counted its own day.
        DateTime reset = GetSeasonResetUtcTime(), counted = Boss.Get_CalcEndUtcTime(Player, JTimer.Get_UTCNow());
        // The earlier moment wins: counted at 14:00 and reset at 15:00 gives 14:00. EachFrame
        // starts a new entry from then on.
        _seasonResetUtcTime = counted < reset ? counted : reset;
        // When a new day begins with the popup open, the flag is normally false and the popup
        // closes; it is true only on the way back from the team.
        popDeckInfo.SetActive(isOpenPopDeckInfo);
        isOpenPopDeckInfo = false;
        if (Player.Get_SubPlayerData<SubPlayerData_Guild>().emblem is { } emblem) compEmblemGroup.Init(emblem);
        Refresh();
        // Comes after Refresh, so that Connect is the last cover set before the request goes out.
        SetCover(CoverType.Connect);
        Ask(new() { actionType = ActionType.GetBossBingo }, Show_Boards);
    }

    /// <summary>
    /// Takes the date in Korea, goes to the next midnight there, adds the hours from the config and
    /// turns it back to UTC. With 0 hours, Monday 20:00 UTC is Tuesday 05:00 in Korea, so the
    /// result is Wednesday 00:00 there, which is Tuesday 15:00 UTC.
    /// </summary>
    private static DateTime GetSeasonResetUtcTime()
    {
        TimeSpan korea = TimeSpan.FromHours(9);
        return (JTimer.Get_UTCNow() + korea).Date.AddDays(1).AddHours(Player.table.Get_ConfigInt(ConfigId.GuildBossSeasonResetKorTime)) - korea;
    }

    private static void Ask(GuildBossRequest p_Request, Action<GuildBossResponse> p_Then)
    {
        JPop.PopWaiting(p_BgAlpha: 0.5f, p_Immediately: true);
        GuildUtil.Ask(done => new JWWW.RequestExecutor_GuildBoss(p_Request, done).Answered, p_Then);
    }
}
