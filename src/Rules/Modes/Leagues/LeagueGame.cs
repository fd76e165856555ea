namespace ROzuredura;

/// <summary>Who plays in which league and group. The first league is the highest; newcomers enter the last one.</summary>
public sealed partial class LeagueGame
{
    public List<League> leagueList = [];

    public int PlayerCount => leagueList.Sum(static league => league.PlayerCount);

    public static LeagueGame Create(Table p_Table) => new()
    {
        leagueList = [.. p_Table.Get_SubTable<SubTable_RankingPVPLeague>().tableItem_Dic.Values.Select(static row => new League(row))],
    };

    /// <summary>The same leagues without anybody in them.</summary>
    public static LeagueGame Create(LeagueGame p_LeagueGame) => new()
    {
        leagueList = p_LeagueGame.leagueList.ConvertAll(static league => new League(league.subTableItem)),
    };

    public bool AddUser(string p_Uid) => leagueList.Count > 0 && leagueList[^1].AddUserToEachGroupInOrder(p_Uid);

    public bool RemoveUser(string p_Uid) => leagueList.Count > 0 && leagueList[^1].RemoveUser(p_Uid);

    /// <summary>Stops at the first removal that is refused; those before it stay.</summary>
    public bool RemoveUserFromBottom(int p_Count)
    {
        if (leagueList.Count == 0) return false;
        for (int i = 0; i < p_Count; i++)
            if (!leagueList[^1].RemoveUserToEachGroupInOrder()) return false;
        return true;
    }

    public void Clear()
    {
        foreach (League league in leagueList) league.Clear();
    }
}
