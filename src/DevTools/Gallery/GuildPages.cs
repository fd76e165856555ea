/*
 * Opens guild windows and fills them with made-up answers in place of a server's. An action
 * usually calls an Open_ helper, which switches to the window through the generic Open and hands
 * it packed data; the action can then press a button or raise a pop-up on it. Guilds come from
 * Create_Guild, people from _people, and the player's own membership is written into Own before
 * the window opens. Choose_Hall stands apart: it opens nothing and starts a guild boss fight.
 */
namespace ROzuredura;

/// <summary>The guild screens with answers that no server has given.</summary>
internal static class GuildPages
{
    /// <summary>
    /// The uid of guild 0, which is the player's own. Guild i has Home + i, so the uids in the
    /// ranking match those from Create_Guild.
    /// </summary>
    private const long Home = 7_000_000;

    /// <summary>
    /// Kept in order of falling score. Open_Home shows the first p_Members entries and makes the
    /// first one the owner; Open_Halls reuses names and dragons and wraps around after the ninth.
    /// </summary>
    private static readonly (string Name, string Dragon, int Score)[] _people =
    [
        ("MossyBoots", "dragon_neutral_legendary_lantern_3", 412), ("Maro", "dragon_fire_epic_kiln_4", 388), ("QuietTea", "dragon_fire_legendary_noon_3", 301),
        ("noodlewing", "dragon_water_legendary_tidebell_3", 264), ("Tuesday", "dragon_neutral_epic_moth_4", 190), ("Tilia", "dragon_water_epic_pearl_3", 122),
        ("Snailmail", "dragon_tree_epic_bramble_2", 96), ("Captain_Crumb", "dragon_tree_legendary_oldroot_3", 71), ("Ashlord", "dragon_fire_epic_kiln_2", 12),
    ];

    /// <summary>
    /// Create_Guild looks names up by index, so an index must stay below the number of names.
    /// Open_Join needs at least five, for its entries 1 and 4.
    /// </summary>
    private static readonly string[] _guilds =
        ["Hearthkin", "Moonmill", "Sevenoaks", "OldHarbor", "Nightowls", "Teatime", "Mudlarks", "Windfall", "Snowdrop", "Owlpost", "Latebloom", "Thimbles"];

    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action>
    {
        ["guild"] = static () => Open_Home(GuildRoleType.Owner, 9),
        ["firstfire"] = static () => Open_Home(GuildRoleType.Owner, 1),
        ["office"] = static () => Open_Home(GuildRoleType.Owner, 9).officePop.SetActive(true),
        ["members"] = static () => Open_Home(GuildRoleType.Owner, 9).memberManagePop.SetActive(true),
        ["lanterns"] = static () => Open_Home(GuildRoleType.Normal, 9).activitySeasonRewardInfoPop.SetActive(true),
        ["guildedit"] = static () => Open_Home(GuildRoleType.Owner, 9).FromGUI_DataGuildModifyButton_OnClick(),
        ["banners"] = static () => Open_Join(),
        ["banner"] = static () =>
        {
            CompGUIWindow_GuildJoin join = Open_Join();
            // Open_Join has already filled the recommended list, so its second element is there to
            // be clicked.
            join.FromGUI_GuildInfoDetailButton_OnClick(join.recommandViewGroupComp.itemGroup.Get_Element(1).Get<CompGUIGuildDataViewItem>()!);
        },
        ["founding"] = static () => Open_Join().FromGUI_CreateButtonClicked(),
        ["emblem"] = static () => Open_Bench(GuildSymbolType.Symbol1),
        ["thread"] = static () => Open_Bench(GuildSymbolType.Background),
        ["halls"] = static () => Open_Halls(),
        ["hall"] = static () =>
        {
            CompGUIWindow_GuildBoss halls = Open_Halls();
            // Cell 7 is a D in the plan of Open_Halls, so it has a player and a team to show.
            halls.OnCellDetailButtonClicked(halls.bingoBoard.cellArray[7]);
        },
        ["hallteam"] = static () =>
        {
            CompGUIWindow_GuildBoss halls = Open_Halls();
            // Cell 3 is an F in the plan, a free hall that can be challenged.
            halls.OnChallengeButtonClicked(halls.bingoBoard.cellArray[3]);
        },
        ["guildranks"] = static () =>
        {
            CompGUIWindow_GuildRank.Open(CompGUIWindow_GuildRank.TabGroupType.Main);
            var ranks = Open<CompGUIWindow_GuildRank>(WindowId.GuildRank);
            // The three lists run in parallel: entry i of the uids, scores and guilds belongs to
            // guild i. Scores fall in steps of 377, from 4820 to 673.
            ranks.Show_Ranking(ranks.activityRankGuilds, new()
            {
                uidArray = [.. _guilds.Select(static (_, i) => Home + i)], scoreArray = [.. _guilds.Select(static (_, i) => 4820L - i * 377)],
                netDataGuildBinaryList = Packed.Create_List(_guilds.Select(static (_, i) => Create_Guild(i).CreateNetDataGuild())),
            });
        },
    };

    private static SubPlayerData_Guild Own => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Guild>();

    /// <summary>
    /// Sets one ticket, selects the first cell whose world ends in "Water" and runs the start
    /// action. Ticket and cell go into Own, which belongs to MyPlayerData, so p_Player has to be
    /// that same player.
    /// </summary>
    public static ActionItem Choose_Hall(PlayerData p_Player)
    {
        NetDataGuildBingo board = NetDataGuildBingo.CreateBingo("2026-03-02", p_Player.table);
        (Own.dataBoss.ticketCount, Own.dataBoss.selectedCell) = (1, Array.Find(board.cellArray, static cell => cell.worldId.EndsWith("Water", StringComparison.Ordinal)));
        return ActionItem_GuildBoss_Start.Run(p_Player, JTimer.Get_UTCNow());
    }

    /// <summary>There is no battle to hold, so its question is never sent.</summary>
    private static T Open<T>(WindowId p_WindowId) where T : CompGUIWindow
    {
        CompGUIWindowManager.Instance!.Change_Window(p_WindowId, true);
        // Stops what entering the window has begun, and the next line closes the waiting pop-up.
        // This must come right after the switch; the caller then supplies the answer itself.
        CompGUIWindowManager.Instance.StopSequences();
        JPop.PopWaitingClose();
        // The cast throws if the current window is not a T, so type and id must belong together.
        return (T)CompGUIWindowManager.Instance.CurrentWindow!;
    }

    private static CompGUIWindow_GuildJoin Open_Join()
    {
        var join = Open<CompGUIWindow_GuildJoin>(WindowId.GuildJoin);
        List<byte[]> all = Packed.Create_List(_guilds.Select(static (_, i) => Create_Guild(i).CreateNetDataGuild()));
        // Create_Guild gives guilds 1 and 4 the join type Wait, so they fit the waiting list.
        join.Show_Guilds(new() { recommandNetDataGuildBinaryList = all, openNetDataGuildBinaryList = all, waitNetDataGuildBinaryList = [all[1], all[4]] });
        return join;
    }

    private static void Open_Bench(GuildSymbolType p_Layer)
    {
        CompGUIWindow_GuildJoin join = Open_Join();
        join.FromGUI_CreateButtonClicked();
        join.dataModifierComp.FromGUI_EmblemModifyButton_OnClick(p_Layer);
    }

    private static CompGUIWindow_GuildMain Open_Home(GuildRoleType p_Role, int p_Members)
    {
        DataGuild guild = Create_Guild(0);
        // A single member stands for a young guild: no notice, a score of 40 and reward level 0.
        guild.notice = p_Members > 1 ? "Whoever sits nearest to the fire turns the potatoes." : "";
        guild.joinType = GuildJoinType.Wait;
        (Own.uid, Own.name, Own.emblem, Own.roleType) = (guild.uid, guild.name, guild.emblem, p_Role);
        (Own.activityScore_CurrentSeason_Guild, Own.activityScore_LastGetMarationRewardLevel) = p_Members > 1 ? (1856, 6) : (40, 0);
        var home = Open<CompGUIWindow_GuildMain>(WindowId.GuildMain);
        // The first entry is the owner whatever p_Role says, since that sets only the player's own
        // role. Levels fall from 40 in threes and contribution from 9 in ones, so the ninth person
        // has 16 and 1. Entries 3 and 7 get the default time as their last update.
        home.Show_Guild(new()
        {
            dataGuildBinary = Packed.Create(guild), guildActivityRank = 12,
            netDataGuildMemberBinaryList = Packed.Create_List(_people.Take(p_Members).Select(static (it, i) => new NetDataGuildMember
            {
                playerUid = 11 + i, playerName = it.Name, playerLevel = 40 - i * 3, roleType = i == 0 ? GuildRoleType.Owner : GuildRoleType.Normal,
                contributionLevel = 9 - i, activityScore_CurrentSeason = it.Score, activityScore_CurrentSeasonIdString = Own.activityScore_CurrentSeasonIdString,
                netDataTeamPreset = new() { netDataCharacter_List = [new() { characterId = it.Dragon }] }, guildName = Own.name, guildEmblem = Own.emblem,
                lastUpdateDateTime = i % 4 == 3 ? default : JTimer.Get_UTCNow(),
            })),
        });
        return home;
    }

    /// <summary>A letter a hall: free, in a fight, or done.</summary>
    private static CompGUIWindow_GuildBoss Open_Halls()
    {
        // One letter for each cell, in order: F is free, D cleared, B in battle. There are 25
        // letters, and the board needs at least as many cells. Cell 12 is the only B.
        const string plan = "DFDFDDDDDDFFBDFFDFFFFFFFD";
        (Own.uid, Own.emblem, Own.dataBoss.ticketCount) = (Home, Create_Guild(0).emblem, 1);
        var halls = Open<CompGUIWindow_GuildBoss>(WindowId.GuildBoss);
        DateTime now = JTimer.Get_UTCNow();
        NetDataGuildBingo board = NetDataGuildBingo.CreateBingo("2026-03-02", JTableManager.RootTable!);
        for (int i = 0; i < plan.Length; i++)
        {
            if (plan[i] == 'F') continue;
            // The ref makes the assignments below land in the board's own array instead of a copy.
            // People are handed out by cell, so cell 12 gets entry 12 % 9 = 3.
            ref NetDataGuildBingo.Cell cell = ref board.cellArray[i];
            (string name, string dragon, _) = _people[i % _people.Length];
            cell.state = plan[i] == 'D' ? NetDataGuildBingo.CellStateType.Clear : NetDataGuildBingo.CellStateType.InBattle;
            (cell.clearPhase, cell.startUtcTime) = (2 + i % 4, now);
            cell.userBasic = new() { uid = 100 + i, nickname = name, level = 30, guildName = "Hearthkin", guildEmblem = Own.emblem };
            cell.teamPreset = new() { netDataCharacter_List = [new() { characterId = dragon }] };
        }
        halls.Show_Boards(new() { bingoBinary_Curr = Packed.Create(board), bossRank = 4 });
        return halls;
    }

    private static DataGuild Create_Guild(int p_Index)
    {
        var guild = new DataGuild();
        guild.Init();
        (guild.uid, guild.name, guild.level, guild.memberCount) = (Home + p_Index, _guilds[p_Index], 1 + p_Index % 7, 4 + p_Index * 5 % 7);
        guild.introduction = "Quiet guild with a loud kettle.";
        guild.joinType = p_Index % 3 == 1 ? GuildJoinType.Wait : GuildJoinType.Open;
        List<SubTableItem_GuildSymbol> symbols = JTableManager.RootTable!.Get_SubTable<SubTable_GuildSymbol>().Get_Items(GuildSymbolType.Symbol1);
        // 5 and 29 share no divisor, so the twelve guilds get different symbols: guild 6 takes
        // index 2 + 30 % 29 = 3, and guild 11 the highest, 28. The colours are set after
        // RandomInit, so they hold whatever it chose.
        guild.emblem.RandomInit([$"GuildSymbol_Outline_0_01_{1 + p_Index % 5}", symbols[2 + p_Index * 5 % 29].id]);
        guild.emblem.symbol1.color = new() { r = 255, g = 244, b = 210 };
        // Picks one of the threads 3 to 10. The next line splits the 0xRRGGBB value into bytes:
        // 0x5E8C6A would give 94, 140 and 106.
        uint cloth = EmblemBench.Threads[3 + p_Index * 5 % 8];
        guild.emblem.background.color = new() { r = (byte)(cloth >> 16), g = (byte)(cloth >> 8), b = (byte)cloth };
        return guild;
    }
}
