/*
 * Brings the server's answer onto the screen. Show_Boards unpacks both boards, chooses the tab and
 * calls Refresh, which draws the board of the open tab, its scores, the times and the cover.
 * Refresh asks the server nothing, so it can be called after any local change.
 */
using System.Globalization;

namespace ROzuredura;

public sealed partial class CompGUIWindow_GuildBoss
{
    /// <summary>A reward that waits opens yesterday's board.</summary>
    internal void Show_Boards(GuildBossResponse p_Response)
    {
        (_prevBingoInfo, _currBingoInfo) = (Read(p_Response.bingoBinary_Prev), Read(p_Response.bingoBinary_Curr));
        prevRankText.text = JTableManager.Get_StringFormat(Str_Word_Rank, p_Response.bossRank);
        // Must come before the tab is selected and the board drawn, as both go by tabType. With no
        // reward waiting, the tab stays as it was.
        if (Boss.canGetReward) tabType = TabType.prevSeason;
        tabGroup.Select_Tab((int)tabType, false);
        cellDetail.Node.SetActive(false);
        Show_Team();
        _isEntering = false;
        Refresh();
    }

    public void Refresh()
    {
        // One moment serves the whole refresh, so hall states, countdown and cover cannot
        // disagree.
        DateTime now = JTimer.Get_UTCNow();
        // Set first, because Show_Board and CalcCoverType both read it.
        _isCalcTime = Boss.IsCalcTime(Player, now);
        bool isToday = tabType == TabType.currSeason;
        if (SelectedBingoInfo.IsThere) Show_Board(SelectedBingoInfo, now, isToday);
        // Comes after Show_Board, which has just renewed the state asked for here.
        if (bingoBoard.cellArray[_selectedCellIndex].stateType == CompGUIGuildBingoCell.StateType.None) popDeckInfo.SetActive(false); // its hall has closed
        // Runs without a board as well; maxScore is then 100, so the bars are not divided by zero.
        Show_Scores(SelectedBingoInfo, isToday);

        ticketText.text = $"{Boss.ticketCount}";
        compSeasonRemainTime.targetTime = Boss.Get_CalcStartUtcTime(Player, now);
        compSeasonRemainTime.Refresh();
        calcTimeText.text = JTableManager.Get_StringFormat(
            Str_UI_GuildBossStage_LockChallengeTime, ClockText.Hours24_Of_Utc(Boss.Get_CalcStartUtcTime(Player, now)),
            ClockText.Hours24_Of_Utc(Boss.Get_CalcEndUtcTime(Player, now)));
        compSeasonRemainTime.Node.SetActive(isToday);
        calcTimeText.Node.Parent!.SetActive(isToday);
        prevRankGo.SetActive(!isToday && _prevBingoInfo.IsThere);
        SetCover(CalcCoverType());
    }

    /// <summary>
    /// Today's tab is covered only during the counting. Yesterday's has Prev if there was a board
    /// and Empty if not. Connect is never the result.
    /// </summary>
    private CoverType CalcCoverType() => tabType == TabType.currSeason ? _isCalcTime ? CoverType.CalcTime : CoverType.None
        : _prevBingoInfo.IsThere ? CoverType.Prev : CoverType.Empty;

    /// <summary>
    /// Shows at most one cover; None hides all four.
    /// </summary>
    private void SetCover(CoverType p_CoverType)
    {
        coverEmpty.SetActive(p_CoverType == CoverType.Empty);
        coverConnect.SetActive(p_CoverType == CoverType.Connect);
        coverPrev.SetActive(p_CoverType == CoverType.Prev);
        coverCalcTime.SetActive(p_CoverType == CoverType.CalcTime);
    }

    private void Show_Board(BingoInfo p_Info, DateTime p_Now, bool p_IsToday)
    {
        CompGUIGuildBingoCell.StateType[] states =
            p_Info.Get_States(Player.uid, p_Now, p_IsToday, Boss.ticketCount > 0 && !_isCalcTime, Boss.canChallengeManyTimes);
        // Stops at the shorter of the two, so a record with fewer or more cells than the window
        // has panes does no harm to the loop.
        for (int i = 0; i < Math.Min(bingoBoard.cellArray.Length, states.Length); i++)
        {
            (NetDataGuildBingo.Cell cell, CompGUIGuildBingoCell view) = (p_Info.dataBingo.cellArray[i], bingoBoard.cellArray[i]);
            (view.clearPhase, view.multiply, view.isSpecialStage, view.stateType) = (cell.clearPhase, cell.multiply, cell.isSpecialStage, states[i]);
            // Names the sprites of glass and sign; a world the table does not know counts as
            // neutral.
            view.attributeId = Player.table.Get_SubTable<SubTable_World>().Get_Item(cell.worldId)?.mainAttributeId ?? AttributeId.Neutral;
            if (cell.teamPreset.Get_Leader() is { } fighter) view.fighter?.Set(fighter);
            // The fields above show nothing by themselves; this writes them into texts, sprites
            // and state.
            view.Refresh();
        }
        foreach (NetDataGuildBingo.Line line in p_Info.dataBingo.lineArray)
        {
            bool isFull = p_Info.dataBingo.IsLineClear(line.type, line.index);
            // Before SetActiveBingoLineBonus, whose refresh writes the score out.
            bingoBoard.Get_Bonus(line.type, line.index)?.score = line.score;
            bingoBoard.SetActiveBingoLine(line.type, line.index, isFull);
            bingoBoard.SetActiveBingoLineBonus(line.type, line.index, isFull);
        }
    }

    /// <summary>
    /// The second bar holds the whole total, not just the lines: 30 from halls and 20 from lines,
    /// out of 100, fill 0.3 and 0.5. The cast to float keeps the division from dropping the
    /// fraction. The text beside it gives the lines alone.
    /// </summary>
    private void Show_Scores(BingoInfo p_Info, bool p_IsToday)
    {
        SubTableItem_GuildBingoReward reached = p_Info.GetRewardItem(Player.table)!;
        (checkScoreImage.fillAmount, bingoScoreImage.fillAmount) = ((float)p_Info.checkScore / p_Info.maxScore, (float)p_Info.TotalScore / p_Info.maxScore);
        checkScoreText.text = p_Info.checkScore.ToString(CultureInfo.InvariantCulture);
        bingoScoreText.text = p_Info.bingoScore.ToString(CultureInfo.InvariantCulture);
        totalScoreText.text = p_Info.TotalScore.ToString(CultureInfo.InvariantCulture);
        rewardStepText.text = JTableManager.Get_StringFormat(Str_UI_GuildBoss_StepClear_Format, reached.step);
        rewardAsset.Node.SetActive(reached.rewardAssetCount > 0);
        if (AssetCountable.Create_Asset(reached.rewardAssetId, reached.rewardAssetCount, Player) is { } reward) rewardAsset.Node.Set<Asset>(reward);
        // A reward can be fetched only on yesterday's tab, even if one is waiting while today's is
        // open.
        getRewardButtonState.Apply(!p_IsToday && Boss.canGetReward ? "Enable" : "Disable");
        // Step 3 lights the marks 0, 1 and 2; step 0 lights none.
        for (int i = 0; i < rewardStepStateArray.Length; i++) rewardStepStateArray[i].Apply(i < reached.step ? "Enable" : "Disable");
    }

    private void Show_Team()
    {
        compGuiTeamPreset.Set(ModeId.GuildBoss, TeamPresetId.GuildBoss);
        compGuiTeamPreset.Refresh();
    }

    /// <summary>
    /// No bytes give an empty record without a season, for which IsThere is false. Otherwise the
    /// bytes are unpacked, with Packed.MaxLength as the limit, and read as XML.
    /// </summary>
    private static BingoInfo Read(byte[]? p_Binary) =>
        new(p_Binary == null ? default : XmlUtil.Deserialize<NetDataGuildBingo>(EncodeUtil.Decompress(p_Binary, Packed.MaxLength), out _));
}
