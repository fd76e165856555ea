/*
 * Fills the list of battle records from the player's league data. Refresh asks the element group
 * for one row per record, walks the records from the end, and lets Show copy each into its row.
 * The notice for an empty list is switched by the same count.
 */
namespace ROzuredura;

/// <summary>The player's ranked fights, the newest first.</summary>
public sealed class CompGUIViewRankingPVPBattleRecordGroup : CompGUIView
{
    public required CompElementGroup battleRecordItemGroup;
    public required Node noneGo;

    public override void Refresh()
    {
        var league = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>();
        List<DataBattleRecord> records = league.dataBattleRecord_List;
        noneGo.SetActive(records.Count == 0);
        List<CompGUIBattleRecordItem> rows = battleRecordItemGroup.Get_Element_List<CompGUIBattleRecordItem>(records.Count);
        // Rows run forwards and records backwards: of five records, row 0 shows record 4 and row 4
        // shows record 0.
        for (int i = 0; i < rows.Count; i++) Show(rows[i], records.Count - 1 - i, records[records.Count - 1 - i], league.currDailySeason.seasonId);
    }

    private static void Show(CompGUIBattleRecordItem p_Row, int p_Index, DataBattleRecord p_Record, string p_SeasonId)
    {
        DataBattleRecord.Player opponent = p_Record.evilPlayer;
        // This is the place in the stored list, not on the screen, so it can be used to look the
        // record up again.
        p_Row.index = p_Index;
        p_Row.playerIcon = ResourceManager.GetSprite_ChallengeGradeIcon(CompGUIUserRankItem.Data.Get_ChallengeGrade(opponent.level));
        // Null is a valid value here and makes the row show the portrait instead.
        p_Row.dataGuildEmblem = opponent.dataGuildEmblem;
        p_Row.leagueIcon = ResourceManager.Get_Sprite(LeagueRows.Find(p_Record.leagueId).leagueIconSpriteName);
        (p_Row.rankNum, p_Row.rankFormat) = (opponent.rankIndex + 1, JTableManager.Get_String(Str_Word_Rank));
        (p_Row.level, p_Row.userName, p_Row.winPoint) = (opponent.level, opponent.nickName, p_Record.addedWinPoint);
        (p_Row.isWin, p_Row.isCurrentSeason) = (p_Record.isWin, p_Record.dailySeasonId == p_SeasonId);
        // Comes last, because the row draws only what its fields hold at this moment.
        p_Row.Refresh();
    }
}
