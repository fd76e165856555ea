/*
 * Opens the arena and friendly-duel screens with invented data, so that they can be looked at
 * without an opponent or a server's answer. The entries of Pages go through Open_League or
 * Open_Friends, which first write season, teams and opponent into the current player's data and
 * only then show the window, because the windows read from there. Choose_Teams feeds both ways,
 * and Start_Match also hands out a ready fight. All this changes the loaded player, so one must be
 * present before a page is opened.
 */
namespace ROzuredura;

/// <summary>The arena and the friends' clearing, with everything that opens over them.</summary>
internal static class ArenaPages
{
    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action>
    {
        ["arena"] = static () => Open_League(),
        ["arena-teams"] = static () => Open_League().popDeckInfo.SetActive(true),
        ["arena-fame"] = static () => Open_Hall(Open_League().popHallOfFame),
        ["arena-fights"] = static () => Open_League().SetActivePopBattleRecord(true),
        ["arena-places"] = static () => Open_League().popRankReward.SetActive(true),
        ["arena-rules"] = static () => Open_League().popLeagueInfo.SetActive(true),
        ["duel-search"] = static () => Open_Friends(false),
        ["duel-found"] = static () => Open_Friends(true),
        ["arena-up"] = static () => Open_League().ActivePopSeasonResult(false, 11, "League_Bottom", "League_Middle"),
        ["arena-down"] = static () => Open_League().ActivePopSeasonResult(false, 27, "League_Middle", "League_Bottom"),
    };

    /// <summary>Nobody answers here, so the screen is filled by hand.</summary>
    private static CompGUIWindow_RankingPVP Open_League()
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        var league = player.Get_SubPlayerData<SubPlayerData_RankingPVP>();
        // The id "Today" has to match the dailySeasonId of the records below, which is how fights
        // of this season are told from older ones.
        league.currDailySeason = new() { seasonId = "Today", leagueId = "League_Middle", groupIndex = 1, winPoint = 485, winCount = 5, loseCount = 2,
            isRookie = true };
        Choose_Teams(player);
        // Twelve fights: every third one, from index 0, is lost and brings 8 points, the others
        // bring 40. Indexes 0 to 4 belong to "Yesterday" and 5 to 11 to "Today", and every second
        // opponent has no guild emblem, so the list shows each of these cases.
        league.dataBattleRecord_List = [.. Enumerable.Range(0, 12).Select(i => new DataBattleRecord
        {
            isWin = i % 3 != 0, dailySeasonId = i > 4 ? "Today" : "Yesterday", leagueId = "League_Middle", addedWinPoint = i % 3 != 0 ? 40 : 8,
            evilPlayer = new() { nickName = RankingPages.Create(i).userName!, level = 40 + i, rankIndex = i * 2, dataGuildEmblem = i % 2 == 0 ? RankingPages.Create(i).dataGuildEmblem : null },
        })];
        CompGUIWindow_RankingPVP window = CompGUIWindowManager.Instance!.Get_Window<CompGUIWindow_RankingPVP>(WindowId.RankingPVP)!;
        window.Node.SetActive(true);
        // Popups are closed before the page's own one is opened by the caller, so no more than the
        // wanted one lies over the window.
        window.SetActiveAllPop(false);
        (window.myRankNum, window.myRookieRankNum, window.currentGroupIndex) = (4, 1, 1);
        // The rows go straight into the window's own array, so Refresh has to come after this and
        // after the rank numbers above.
        window.userRankItemDataArray = [.. Enumerable.Range(0, 30).Select(RankingPages.Create)];
        window.tabGroup.Select_Tab((int)window.currentTabType, false);
        window.Refresh();
        return window;
    }

    private static void Open_Friends(bool p_HasFound)
    {
        // Called for what it leaves behind, the opponent's deck in the friendly data; the action
        // it returns is not needed here.
        Start_Match(JPlayerDataManager.MyPlayerData);
        var window = CompGUIWindowManager.Instance!.Get_Window<CompGUIWindow_FriendlyPVP>(WindowId.FriendlyPVP)!;
        // Set before the window is changed to, so that it is already there when the window opens.
        window.isOpenPopDeckInfo = p_HasFound;
        CompGUIWindowManager.Instance.Change_Window(WindowId.FriendlyPVP, true);
    }

    /// <summary>The player's own dragons against some that he knows too.</summary>
    public static ActionItem Start_Match(PlayerData p_Player)
    {
        // Teams are saved before the decks are created. Both decks come from the same player, so
        // the opponent differs only by the name and by the reversed order of its team presets.
        Choose_Teams(p_Player);
        var league = p_Player.Get_SubPlayerData<SubPlayerData_RankingPVP>();
        league.currDailySeason = new() { seasonId = "Today", leagueId = "League_Middle", groupIndex = 1, winPoint = 485 };
        NetDataPVPDeck own = league.Create_NetDataPVPDeck(), other = league.Create_NetDataPVPDeck();
        other.userBasic!.nickname = "Ashlord";
        other.netDataTeamPreset_List.Reverse();
        p_Player.Get_SubPlayerData<SubPlayerData_FriendlyPVP>().opponentNetDataPVPDeck = other;
        return ActionItem_RankingPVP_Start.Run(p_Player, JTimer.Get_UTCNow(), own, other, 3, 8, [], [], [], false, false);
    }

    public static void Choose_Teams(PlayerData p_Player)
    {
        // The index in the second filter counts only dragons that passed the first, so the picks
        // are numbers 1, 4, 7, 10, 13 and 16 of them. Six ids therefore need at least 17 owned,
        // fully evolved uncommon dragons. With eight there are three ids and the second team is
        // empty; with fewer than eight the slice ids[..3] throws.
        string[] ids = [.. p_Player.Get_SubPlayerData<SubPlayerData_Character>().dataCharacter_Dic.Values
            .Where(static dragon => dragon.count > 0 && dragon.CharSubTableItem is { characterType: CharacterType.Uncommon, IsLastIndexInEvolutionSet: true })
            .Where(static (_, index) => index % 3 == 1).Select(static dragon => dragon.characterId).Take(6)];
        // The arena and the friendly duel get the same two teams: the first three ids in each
        // preset 0, the rest in each preset 1.
        foreach ((string preset, string[] team) in (ReadOnlySpan<(string, string[])>)[
            (TeamPresetId.RankingPVP_0, ids[..3]), (TeamPresetId.RankingPVP_1, ids[3..]), (TeamPresetId.FriendlyPVP_0, ids[..3]),
            (TeamPresetId.FriendlyPVP_1, ids[3..])])
            ActionItem_Character_SaveTeam.Run(p_Player, JTimer.Get_UTCNow(), preset, [.. team]);
    }

    private static void Open_Hall(Node p_Hall)
    {
        p_Hall.SetActive(true);
        p_Hall.Get<CompGUIUserRankPages>()!.Set([.. Enumerable.Range(0, 20).Select(RankingPages.Create)]);
    }
}
