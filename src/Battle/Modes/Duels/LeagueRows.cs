namespace ROzuredura;

/// <summary>The leagues from the best to the one where everybody begins.</summary>
public static class LeagueRows
{
    private static IEnumerable<SubTableItem_RankingPVPLeague> All =>
        JTableManager.RootTable!.Get_SubTable<SubTable_RankingPVPLeague>().tableItem_Dic.Values;

    /// <summary>Who is in none that this table knows counts as a beginner.</summary>
    public static SubTableItem_RankingPVPLeague Find(string? p_LeagueId) => All.FirstOrDefault(league => league.id == p_LeagueId) ?? All.Last();

    public static SubTableItem_RankingPVPLeague At(int p_Index) => All.ElementAtOrDefault(p_Index) ?? All.Last();

    /// <summary>Only leagues of many groups have numbers.</summary>
    public static string Get_Name(this SubTableItem_RankingPVPLeague p_League, int p_GroupIndex) =>
        p_League.leagueType == RankingPVPLeagueType.Middle
            ? JTableManager.Get_StringFormat(Str_UI_RankingPvp_GroupLeagueFormat, p_GroupIndex + 1)
            : p_League.StrName;

    /// <summary>No list is longer than this, however many the group has.</summary>
    public static int Get_LastListedIndex(this SubTableItem_RankingPVPLeague p_League) => Math.Min(p_League.countPerGroup, 100) - 1;

    public static int Get_ValidGroupIndex(this SubTableItem_RankingPVPLeague p_League, int p_GroupIndex) =>
        Math.Clamp(p_GroupIndex, 0, Math.Max(0, p_League.groupCount - 1));
}
