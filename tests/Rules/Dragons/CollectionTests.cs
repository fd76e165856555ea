/*
 * Checks the dragon collection in SubPlayerData_Character: what a new player holds, what survives
 * a newer table, room, extraction, combining and saving. The table tests start a player, build a
 * second TableFixture, link it and pass it to AddDataFromTable, which merges it into the data
 * already held. The last test writes the whole player to XML, reads it back and compares both
 * sides.
 */
namespace ROzuredura.Tests.Rules.Dragons;

public class CollectionTests : DragonTest
{
    [Fact]
    public void A_new_player_holds_one_dragon_of_the_lowest_grade()
    {
        Start();
        DataCharacter held = Assert.Single(Characters.dataCharacter_Dic.Values, x => x.everHave);
        Assert.Equal((CharacterId.DragonCommon00, 1), (held.characterId, held.count));
        Assert.Equal(TeamPresetId.All, Characters.dataTeamPreset_Dic.Keys);
        Assert.Equal(Player.table.Get_SubTable<SubTable_World>().tableItem_Dic.Keys, Characters.dataTeamPosition_Dic.Keys);
        // The level and the awakening choices are spread into one list for a single comparison. An
        // entry of -1 means no skill is chosen there.
        Assert.Equal([1, -1, -1], [Line("Fire").level, .. Line("Fire").awakeningSKillIndexList]);
    }

    [Fact]
    public void A_newer_table_replaces_a_skill_and_keeps_its_level()
    {
        Start(t => t.Skill("fire_1", Skill("claw", 10)));
        Act(() => Stage("fire_1").dataSkill_List[0].Apply_Level_Up(1));
        int stages = Characters.dataCharacter_Dic.Count;

        // Merging the table already in use must add neither stages nor skills a second time.
        Characters.AddDataFromTable(Player.table);
        Assert.Equal((stages, "claw"), (Characters.dataCharacter_Dic.Count, Assert.Single(Stage("fire_1").dataSkill_List).skillId));

        // Claw is gone from this table. Bite, the first skill listed, takes its place along with
        // the learnt level 1, and roar joins at level 0. The new Tree line adds exactly one stage.
        Characters.AddDataFromTable(new TableFixture().Line("Tree", CharacterType.Uncommon, RarityId.Rare, AttributeId.Tree, "tree_1")
            .Skill("fire_1", Skill("bite", 20)).Skill("fire_1", Skill("roar", 5)).Link());
        Assert.Equal(["bite 1", "roar 0"], Stage("fire_1").dataSkill_List.Select(x => $"{x.skillId} {x.Level}"));
        Assert.Equal(stages + 1, Characters.dataCharacter_Dic.Count);
        Assert.Equal(0, Characters.Get_CombineCount("tree_1"));

        // What was learnt stays while there is such a skill at all.
        Characters.AddDataFromTable(new TableFixture().Skill("fire_1", Skill("bite", 20)).Skill("water_1", Skill("roar", 5)).Link());
        Assert.Equal(["bite 1", "roar 0"], Stage("fire_1").dataSkill_List.Select(x => $"{x.skillId} {x.Level}"));
        // Roar is now in no row at all, so fire_1 loses it. In the table before, it was still
        // listed under water_1, which was enough to keep it.
        Characters.AddDataFromTable(new TableFixture().Skill("fire_1", Skill("bite", 20)).Link());
        Assert.Equal("bite", Assert.Single(Stage("fire_1").dataSkill_List).skillId);
    }

    /// <summary>
    /// The null case stands for a table in which the stage no longer has a hold effect: no effect
    /// row is added, and dataHoldEffect must end up null.
    /// </summary>
    [Theory]
    [InlineData("new")]
    [InlineData(null)]
    public void A_newer_table_may_change_or_end_a_hold_effect(string? p_Id)
    {
        Start(t => WithHoldEffect(t, "old"));
        Assert.Equal("old", Stage("fire_1").dataHoldEffect?.holdEffectId);

        Characters.AddDataFromTable(WithHoldEffect(new TableFixture(), p_Id).Link());

        Assert.Equal(p_Id, Stage("fire_1").dataHoldEffect?.holdEffectId);

        static TableFixture WithHoldEffect(TableFixture p_Tables, string? p_Id)
        {
            p_Tables.Character("fire_1").holdEffectId = p_Id ?? "";
            return p_Id == null ? p_Tables : p_Tables.Add(p_Id, TableFixture.Buff(new SubTableItem_HoldEffect { holdEffectId = p_Id }, StatType.Damage, 10));
        }
    }

    [Fact]
    public void A_newer_table_may_let_a_dragon_awaken_further()
    {
        Start();
        Line("Fire").awakeningSKillIndexList[0] = 1;
        Table newer = new TableFixture().Link();
        // The maximum is raised on the linked table before the merge. The list must grow from two
        // entries to three by appending -1, leaving the choice already made in the first entry.
        newer.Get_SubTable<SubTable_EvolutionSet>().Get_Item("Fire")!.awakeningMaxLevel = 3;

        Characters.AddDataFromTable(newer);

        Assert.Equal([1, -1, -1], Line("Fire").awakeningSKillIndexList);
    }

    [Fact]
    public void Automatic_play_gives_room_for_seven_more()
    {
        Start();
        Assert.Equal(10, Characters.GetCommonCapacity(Now));
        Grant(AssetId.Asset_AutoHandPlayCash, 2);
        // The bonus of 7 goes on both numbers: 10 becomes 17, and the maximum becomes 27.
        Assert.Equal((17, 27), (Characters.GetCommonCapacity(Now), Characters.GetMaxCommonCapacity(Now)));
    }

    [Fact]
    public void Extraction_is_foretold_for_each_copy()
    {
        Start(t => t.Character("water_1").extractionAssetId = AssetId.Asset_BlackShard);
        // The ids are passed in directly, and no dragon has to be held. Repeated ids are summed
        // per asset, so two fire_1 give one entry of 2, and water_1 gives its own asset.
        Assert.Equal(["Asset_DragonSoul 2", "Asset_BlackShard 1"],
            Characters.Get_ExtractionAsset_List(["fire_1", "fire_1", "water_1"]).Select(x => $"{x.assetId} {((AssetCountable)x).Count}"));
    }

    [Fact]
    public void Combines_are_counted_by_the_dragon_consumed()
    {
        Start();
        string? combined = null;
        Characters.OnApplied_CharacterCombined += (consumed, obtained) => combined = $"{consumed} {obtained}";
        // The first argument is the dragon consumed, and the count is stored under it, not under
        // the one obtained. The event passes both in the same order.
        Act(() => Characters.Apply_CombineCount(CharacterId.DragonCommon00, CharacterId.DragonCommon01));
        Assert.Equal((1L, "dragon_common_00 dragon_common_01"), (Characters.Get_CombineCount(CharacterId.DragonCommon00), combined));
    }

    [Fact]
    public void The_collection_keeps_its_names_in_XML_and_reads_back_equal()
    {
        Start(t => t.Skill("fire_1", Skill("claw", 10)).Artifact("Ring", 1, r => TableFixture.Buff(r, StatType.Damage, 10)).Lab("Eggs", r => TableFixture.Ability(r, "AutoOpenEgg", 1)));
        Hold("fire_1", 2);
        Act(() =>
        {
            // Each kind of saved state gets a value that differs from a new player's, so that a
            // part lost in saving shows in the comparison.
            Stage("fire_1").dataSkill_List[0].Apply_Level_Up(1);
            Characters.Apply_Save_Team(ModeId.Campaign, TeamPresetId.Campaign, ["fire_1"]);
            Characters.Apply_Save_TeamPosition("Campaign_Fire", [new() { x = -12, z = 5, characterId = "fire_1" }]);
            Get<SubPlayerData_Artifact>().Get_DataArtifact("Ring")!.Apply_Add(1);
        });
        string dragons = Xml(Characters), artifacts = Xml(Get<SubPlayerData_Artifact>()), lab = Xml(Get<SubPlayerData_GoddessShop>());
        // These literals pin the short element names and the xsi:type, which holds the ability's
        // class name. Renaming such a class or element changes the saved text and fails here.
        Assert.Contains(
            "<c><id>claw</id><a xsi:type=\"DataAbility_BuffStat\"><a>Skill</a><b>1</b><c>0</c></a></c>",
            dragons, StringComparison.Ordinal);
        Assert.Contains("<D_Ar><id>Ring</id><a>1</a><b xsi:type=\"DataAbility_BuffStat\">", artifacts, StringComparison.Ordinal);
        Assert.Contains("<D_Gsi><id>Eggs</id><a xsi:type=\"DataAbility_AutoOpenEgg\">", lab, StringComparison.Ordinal);

        PlayerData copy = XmlUtil.Deserialize<PlayerData>(Player.Create_PlayerDataXmlString(), out _)!;
        // Deserializing gives only the saved data. The table is set before Contract,
        // Contract_Event follows, and only then are the parts read.
        copy.table = Player.table;
        copy.Contract();
        copy.Contract_Event();
        var copied = copy.Get_SubPlayerData<SubPlayerData_Character>();
        Assert.Equal(
            [dragons, artifacts, lab],
            [Xml(copied), Xml(copy.Get_SubPlayerData<SubPlayerData_Artifact>()), Xml(copy.Get_SubPlayerData<SubPlayerData_GoddessShop>())]);
        // Equal XML alone would not show that the copy is linked again; equal computed stats do,
        // since they draw on skills, artifacts and the team.
        Assert.Equal(Stage("fire_1").Get_StatForMode().statArray, copied.Get_DataCharacter("fire_1")!.Get_StatForMode().statArray);
    }

    private static string Xml<T>(T p_Part) => XmlUtil.Serialize(p_Part, out _, false);
}
