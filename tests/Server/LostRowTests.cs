/*
 * Stores the state of a rich player as XML, damages a copy of it and checks that he still gets in.
 * The constructor prepares the tables and that state, Read makes a fresh object from it for a test
 * to change, and AssertEnters upgrades the object and runs the actions of an arrival. What
 * AssertEnters returns is the repaired player, on which a test checks the consequences of its own
 * damage.
 */
using System.Text.RegularExpressions;
using ROzuredura.Server;

namespace ROzuredura.Tests.Server;

/// <summary>Somebody who owns everything comes back to tables in which something is missing.</summary>
public sealed class LostRowTests : RulesTest
{
    private readonly Table _table;
    private readonly string _state;

    public LostRowTests()
    {
        _table = GameContent.Load("English");
        PlayerData owner = PlayerData.Create(7, Surroundings.UtcNow, Surroundings.UtcNow, 0, 12345, _table, "1.0.0", "English", "KR", "KOREA", "Google")!;
        RichPlayer.Fill(owner, Surroundings.UtcNow);
        _state = owner.Create_PlayerDataXmlString();
    }

    /// <summary>For the state it is the same whether a row is gone or the state names one that never was. Some at a time are quicker.</summary>
    [Fact]
    public void Whatever_row_is_gone_its_owner_gets_in()
    {
        // Keeps the string keys that the state holds as the whole text of an element. For a lost
        // id x the state is then changed from >x< to >Lost_x<, which no table knows, while longer
        // ids containing x stay as they are.
        string[] ids = [.. _table.subTable_Dic.Values
            .SelectMany(static table => table.Rows.Keys.OfType<string>())
            .Distinct()
            .Where(id => _state.Contains($">{id}<", StringComparison.Ordinal))];
        // With no ids the loop below would check nothing and pass.
        Assert.True(ids.Length > 500);
        // The fixed seed gives the same groups of five in each run, so a failure can be repeated.
        new Random(7).Shuffle(ids);
        // A single letter holds a kind of ability, not a row.
        foreach (string[] lost in ids.Chunk(5))
            AssertEnters(Read(Regex.Replace(_state, $"(?<!<a)>({string.Join('|', lost)})<", ">Lost_$1<")), string.Join(' ', lost));
    }

    [Fact]
    public void A_dragon_forgets_a_skill_that_nothing_replaces()
    {
        PlayerData stored = Read(_state);
        DataCharacter[] dragons = [.. stored.Get_SubPlayerData<SubPlayerData_Character>().dataCharacter_Dic.Values.Where(dragon => dragon.dataSkill_List.Count > 0)];
        // The entry added is the same object that the second dragon holds, so the new skillId
        // applies to both: one has a lost skill too many, the other has lost its own.
        dragons[0].dataSkill_List.Add(dragons[1].dataSkill_List[0]);
        dragons[0].dataSkill_List[^1].skillId = "Lost";
        AssertEnters(stored, "Lost");
    }

    [Fact]
    public void A_new_feature_is_open_to_whoever_has_come_so_far()
    {
        PlayerData stored = Read(_state);
        stored.Get_SubPlayerData<SubPlayerData_Content>()._dataContent_Dic.Remove("Search");
        Assert.False(AssertEnters(stored, "Search").Get_SubPlayerData<SubPlayerData_Content>().Get_DataContent("Search")!.IsLock);
    }

    [Fact]
    public void Whoever_was_of_a_level_that_is_gone_is_of_the_last_one()
    {
        PlayerData stored = Read(_state);
        var account = stored.Get_SubPlayerData<SubPlayerData_Basic>();
        // Marks the real rewards as taken, so that the one for level 999 is the only one open.
        // When that level goes, its reward and its lit notice must go too, or IsTakedAllReward
        // would stay false.
        foreach (int level in account.isTakeReward_Dic.Keys.ToList()) account.isTakeReward_Dic[level] = true;
        account._level = stored.level = 999;
        account.isTakeReward_Dic.Add(999, false);
        stored.SubPlayerData_Noti.notiInfo_Dic[NotiInfoId.BattleUI_GoddessLevel].key_List = ["EnableTakeLevelReward"];

        PlayerData player = AssertEnters(stored, "999");
        account = player.Get_SubPlayerData<SubPlayerData_Basic>();
        int last = _table.Get_SubTable<SubTable_GoddessLevel>().tableItem_Dic.Keys.Last();
        Assert.Equal((last, last, true), (account.Level, player.level, account.IsTakedAllReward));
        Assert.False(player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.BattleUI_GoddessLevel));
    }

    [Theory]
    [InlineData(NotiInfoId.MainMenu_DailyQuest)]
    [InlineData(NotiInfoId.MainMenu_ShopPeriod)]
    public void No_dot_stays_lit_for_an_errand_or_a_sale_that_is_gone(string p_NotiInfoId)
    {
        PlayerData stored = Read(_state);
        List<string> lit = stored.SubPlayerData_Noti.notiInfo_Dic[p_NotiInfoId].key_List;
        lit.Clear();
        lit.Add("Lost");
        PlayerData player = AssertEnters(stored, "Lost");
        // The refresh a day later has to put out a dot whose only key belongs to nothing in the
        // tables.
        ActionItem_Shop_RefreshAll.Run(player, Surroundings.UtcNow.AddDays(1));
        Assert.False(player.SubPlayerData_Noti.Get_NotiInfo_IsOn(p_NotiInfoId));
    }

    /// <summary>As if the tables of before had asked for more.</summary>
    [Fact]
    public void What_newer_tables_make_due_is_shown()
    {
        PlayerData stored = Read(_state);
        List<string> lit = stored.SubPlayerData_Noti.notiInfo_Dic[NotiInfoId.MainMenu_Achievement].key_List;
        // A copy, because lit.Clear() would otherwise empty the expectation as well. Assert.All
        // passes on an empty list, hence the check that something is due.
        string[] due = [.. lit];
        Assert.NotEmpty(due);
        lit.Clear();
        PlayerData player = AssertEnters(stored, "due");
        Assert.All(due, quest => Assert.Contains(quest, player.SubPlayerData_Noti.notiInfo_Dic[NotiInfoId.MainMenu_Achievement].key_List));
    }

    [Fact]
    public void Nothing_in_the_modes_waits_for_somebody_who_is_gone()
    {
        PlayerData stored = Read(_state);
        var journey = stored.Get_SubPlayerData<SubPlayerData_Journey>();
        (journey.currentDungeonId, journey.dataDungeon_Dic["Journey_0"].enteredCharId_Array) = ("Lost", ["Lost"]);
        stored.Get_SubPlayerData<SubPlayerData_SearchDragon>()._dataTaming_List[0].characterId = "Lost";
        stored.Get_SubPlayerData<SubPlayerData_SearchArtifact>()._sellItem_List[0].assetArtifact.assetId = "Lost";
        stored.Get_SubPlayerData<SubPlayerData_WorldBoss>().worldBossId = "Lost";
        var league = stored.Get_SubPlayerData<SubPlayerData_RankingPVP>();
        league.isBattle = true;
        // An unfinished battle in which both sides share one deck with a lost character. It can't
        // be continued, so the upgrade must end it.
        league.goodNetDataPVPDeck = league.evilNetDataPVPDeck = new() { netDataTeamPreset_List = [new() { netDataCharacter_List = [new() { characterId = "Lost" }] }] };
        stored.Get_SubPlayerData<SubPlayerData_Character>().dataEvolSet_Dic.Values.First().masterId = "Lost";
        // The notice is created before it is hung under its parent and before it gets a key, since
        // notiInfo_Dic has to contain it by then.
        stored.SubPlayerData_Noti.Apply_Create("Character_New_Lost");
        stored.SubPlayerData_Noti.Apply_AddChildren(NotiInfoId.HudTab_Dragon_Uncommon, "Character_New_Lost");
        stored.SubPlayerData_Noti.notiInfo_Dic["Character_New_Lost"].key_List.Add("FirstGet");
        PlayerData player = AssertEnters(stored, "Lost");
        Assert.False(player.Get_SubPlayerData<SubPlayerData_RankingPVP>().isBattle);
        // Searching the whole serialized state covers each place changed above at once.
        Assert.DoesNotContain("Lost", player.Create_PlayerDataXmlString(), StringComparison.Ordinal);
    }

    [Fact]
    public void Whoever_was_beyond_the_end_of_a_shorter_world_goes_on_before_it()
    {
        PlayerData stored = Read(_state);
        var campaign = stored.Get_SubPlayerData<SubPlayerData_Campaign>();
        SubPlayerData_Campaign.DataWorldSuccess world = campaign.Get_DataWorldSuccess()!;
        // With 100 stages last is 99. The list then gets 104 entries and the player stands at 103,
        // four past the end, and must come back to 99.
        int last = _table.Get_SubTable<SubTable_World>().Get_Item(campaign.CurrentWorldId)!.StageCount - 1;
        world.stageClearInfo_List = [.. Enumerable.Range(0, last + 5).Select(static _ => new SubPlayerData_Campaign.DataStageSuccess())];
        world.farthestSuccessStageIndex = campaign._currentStageIndex = last + 4;
        Assert.Equal(last, AssertEnters(stored, "stages").Get_SubPlayerData<SubPlayerData_Campaign>().CurrentStageIndex);
    }

    [Fact]
    public void Whoever_left_before_gems_were_of_three_kinds_finds_his_own()
    {
        PlayerData stored = Read(_state);
        // A state from before the three kinds has no world boss data and only Asset_Gem. Its 70
        // must turn up as Asset_GemCash, and the version must become that of the upgrade.
        stored.subPlayerData_Dic.Remove(nameof(SubPlayerData_WorldBoss));
        var gems = stored.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_Gem)!;
        gems._count = 70;
        stored.tableVersion = "0.90";
        PlayerData player = AssertEnters(stored, stored.tableVersion);
        Assert.Equal(("1.1", 70), (player.tableVersion, player.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_GemCash)!.Count));
    }

    private static PlayerData Read(string state) => XmlUtil.Deserialize<PlayerData>(state, out _)!;

    /// <summary>
    /// The order matters: the upgrade repairs the data first, then the table is attached, and only
    /// then do the Contract calls and the actions work with it. The actions run a day later, so
    /// that daily changes fall due as well. The lost text serves only the failure messages.
    /// </summary>
    private PlayerData AssertEnters(PlayerData stored, string lost)
    {
        PlayerData player = TableUpgrade.Run(stored, _table, "1.1")!;
        player.table = _table;
        player.Contract();
        player.Contract_Event();
        DateTime now = Surroundings.UtcNow.AddDays(1);
        Surroundings.Frame++;
        ActionItem[] actions =
        [
            ActionItem_LogIn.Run(player, now, player.uid), ActionItem_Asset_EnergyRefreshAll.Run(player, now),
            ActionItem_Noti_Refresh.Run(player, now), ActionItem_Campaign_OfflineReward.Run(player, now),
        ];
        // Only Error counts as a failure; an action may decline for an ordinary reason. Errors
        // collected in Surroundings are checked separately, as an action's result need not show
        // them.
        Assert.All(actions, action => Assert.True(action.actionResultType != ActionResultType.Error, $"{lost}: {action.ActionTypeName}"));
        Assert.True(Surroundings.Errors.Count == 0, $"{lost}: {Surroundings.Errors.FirstOrDefault()}");
        return player;
    }
}
