namespace ROzuredura;

/// <summary>The step from one season to the next. Every group has to be in the order of its ranking.</summary>
public sealed partial class LeagueGame
{
    public enum ChangeResultType { Promotion, Stay, Demotion }

    public record struct UserChangeInfo(string uid, ChangeResultType changeResultType, int prevLeagueIndex, int nextLeagueIndex);

    public sealed record ChangeResultInfo(LeagueGame newLeagueGame, Dictionary<string, UserChangeInfo> userChangeInfoDic);

    /// <summary>Moves everybody to where he belongs. In the new season the groups are mixed anew.</summary>
    public ChangeResultInfo ChangeLeague()
    {
        LeagueGame next = Create(this);
        long seed = RulesHost.Current.Surroundings.UtcNow.Ticks;
        Dictionary<string, UserChangeInfo> changes = ToUserChangeInfoDic()
            .Select((change, i) => (change, key: RandomUtil.Range(seed, 0, int.MaxValue - 1, i)))
            .OrderBy(static entry => entry.key)
            .ToDictionary(static entry => entry.change.Key, static entry => entry.change.Value);
        next.ApplyUserChangeInfo(changes);
        return new(next, changes);
    }

    /// <summary>Who finds no seat is left out, and only his entry stays.</summary>
    public void ApplyUserChangeInfo(Dictionary<string, UserChangeInfo> p_UserChangeInfoDic)
    {
        foreach (UserChangeInfo change in p_UserChangeInfoDic.Values) leagueList[change.nextLeagueIndex].AddUserToEachGroupInOrder(change.uid);
    }

    public Dictionary<string, UserChangeInfo> ToDefaultUserChangeInfoDic() => All_Users()
        .ToDictionary(
            static user => user.Uid,
            static user => new UserChangeInfo(user.Uid, ChangeResultType.Stay, user.LeagueIndex, user.LeagueIndex));

    /// <summary>
    /// The rule of the seasons: the upper leagues fill up as soon as there
    /// are enough players, and are dissolved when there are not.
    /// </summary>
    public Dictionary<string, UserChangeInfo> ToUserChangeInfoDic()
    {
        Dictionary<string, UserChangeInfo> changes = ToDefaultUserChangeInfoDic();
        int last = leagueList.Count - 1;
        if (last < 1) return changes;
        int capacity = leagueList.Take(last).Sum(static league => league.MaxPlayerCount) + leagueList[last].subTableItem.promotionCount;
        if (PlayerCount < capacity)
        {
            foreach ((string uid, int leagueIndex) in All_Users())
                if (leagueIndex < last) Change(uid, ChangeResultType.Demotion, last);
        }
        else if (leagueList.Take(last).Any(static league => league.PlayerCount > 0))
        {
            for (int i = 1; i <= last; i++)
                foreach (Group group in leagueList[i].group_List)
                    foreach (string uid in group.GetPromotionList(leagueList[i].subTableItem.promotionCount) ?? [])
                        Change(uid, ChangeResultType.Promotion, i - 1);
            for (int i = 0; i < last; i++)
                foreach (Group group in leagueList[i].group_List)
                    foreach (string uid in group.GetDemotionList(leagueList[i].subTableItem.demotionCount) ?? [])
                        Change(uid, ChangeResultType.Demotion, i + 1);
        }
        else
        {
            using var best = leagueList[last].GetUserListFromTop(capacity).GetEnumerator();
            for (int i = 0; i < last; i++)
                for (int seat = 0; seat < leagueList[i].MaxPlayerCount && best.MoveNext(); seat++)
                    Change(best.Current, ChangeResultType.Promotion, i);
        }
        return changes;

        void Change(string p_Uid, ChangeResultType p_Type, int p_NextLeagueIndex) =>
            changes[p_Uid] = changes[p_Uid] with { changeResultType = p_Type, nextLeagueIndex = p_NextLeagueIndex };
    }

    /// <summary>
    /// By positions in a full group alone. It fits only tables that promote nobody
    /// out of the first league and demote nobody out of the last.
    /// </summary>
    public Dictionary<string, UserChangeInfo> ToUserChangeInfoDic2()
    {
        Dictionary<string, UserChangeInfo> changes = [];
        for (int i = 0; i < leagueList.Count; i++)
        {
            SubTableItem_RankingPVPLeague row = leagueList[i].subTableItem;
            foreach (Group group in leagueList[i].group_List)
                for (int position = 0; position < group.PlayerCount; position++)
                {
                    (ChangeResultType type, int next) = position < row.promotionCount ? (ChangeResultType.Promotion, i - 1)
                        : position < row.promotionCount + row.StayCount ? (ChangeResultType.Stay, i)
                        : (ChangeResultType.Demotion, i + 1);
                    changes[group.uid_List[position]] = new(group.uid_List[position], type, i, next);
                }
        }
        return changes;
    }

    private IEnumerable<(string Uid, int LeagueIndex)> All_Users() =>
        leagueList.SelectMany(static (league, i) => league.group_List.SelectMany(static group => group.uid_List).Select(uid => (uid, i)));
}
