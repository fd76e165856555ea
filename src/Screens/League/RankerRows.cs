namespace ROzuredura;

/// <summary>Makes rows of what the server tells of leagues.</summary>
internal static class RankerRows
{
    public const int RookieDays = 30;

    /// <summary>Whose record is broken keeps his place, without a name.</summary>
    /// <param name="p_SeasonId">Points of another season do not count any more; without one, all do.</param>
    /// <param name="p_NamesLeague">For a ranking of players from many leagues.</param>
    public static CompGUIUserRankItem.Data[] Create(List<byte[]> p_Rankers, string? p_SeasonId, bool p_NamesLeague = false) =>
    [
        .. PackedList.Read<NetDataUserRankingPVPRankSummary>(p_Rankers).Select((ranker, index) => ranker == null
            ? default
            : CompGUIUserRankItem.Data.Create(ranker.userBasic, ranker.netDataTeamPreset?.netDataCharacter_List) with
            {
                rank = index + 1, dailySeasonWinPoint = p_SeasonId == null || ranker.seasonId == p_SeasonId ? ranker.dailySeasonWinPoint : 0,
                leagueAndGroupName = !p_NamesLeague || string.IsNullOrEmpty(ranker.leagueId) ? "" : LeagueRows.Find(ranker.leagueId).Get_Name(ranker.groupIndex),
            }),
    ];

    /// <summary>Nobody hangs in the hall without a team to be seen with.</summary>
    public static CompGUIUserRankItem.Data[] Create_Hall(List<byte[]> p_Decks, IEnumerable<(long Uid, long Count, int Graduation)> p_Infos)
    {
        Dictionary<long, NetDataPVPDeck> deck_Dic = [];
        foreach (NetDataPVPDeck? deck in PackedList.Read<NetDataPVPDeck>(p_Decks))
            if (deck?.userBasic is { } user) deck_Dic[user.uid] = deck;
        return
        [
            .. p_Infos.Where(info => deck_Dic.ContainsKey(info.Uid)).Select((info, index) =>
                CompGUIUserRankItem.Data.Create(deck_Dic[info.Uid].userBasic, deck_Dic[info.Uid].Get_NetDataCharacterList()) with
                {
                    rank = index + 1, top1Count = (int)info.Count, daysAfterGraduation = info.Graduation,
                }),
        ];
    }
}
