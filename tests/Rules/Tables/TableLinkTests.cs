/*
 * Checks what happens once the rows of all tables are there: dragons get their place in an
 * evolution line, ids are gathered across tables, and references are verified. TestTable.Create
 * already links the table it returns, so the tests look at the finished result or call the checks
 * on it. Problems are logged rather than thrown, and the tests compare the texts taken from the
 * log.
 */
namespace ROzuredura.Tests.Rules.Tables;

public class TableLinkTests : RulesTest
{
    [Fact]
    public void Dragons_number_themselves_within_their_line()
    {
        // X stands between the dragons of Line on purpose, so that the index has to count within
        // the line and not by row. M has no line at all. The padding of the cells is trimmed.
        Table table = TestTable.Create(
            ("Rarity", "RarityId\nEpic"),
            ("EvolutionSet", "EvolutionSetId\nLine\nOther"),
            ("Character", """
                Id|CharacterType|RarityId|StarCount|EvolutionSetId
                C1|Uncommon     |Epic    |3        |Line
                C2|Uncommon     |Epic    |3        |Line
                X |Common       |Epic    |1        |Other
                C3|Uncommon     |Epic    |3        |Line
                M |Monster      |Epic    |1        |
                """));
        var dragons = table.Get_SubTable<SubTable_Character>();

        Assert.Equal([0, 1, 0, 2, 0], dragons.tableItem_Dic.Values.Select(x => x.IndexInEvolutionSet));
        // M belongs to no line and so is the last of none, although its index is 0 like that of X.
        Assert.Equal(["X", "C3"], dragons.tableItem_Dic.Values.Where(x => x.IsLastIndexInEvolutionSet).Select(x => x.id));
        // The list holds the dragons before the last one of the line, so C3 is missing from it.
        Assert.Equal(["C1", "C2"], dragons.Get_ItemList("Line").Select(x => x.id));
        Assert.Equal("UI_Common_Icon_Star_Epic_2", dragons.Get_Item("C1")!.StarSpriteName);
        // C1 is not the last of its line and gets -1, while X, the only one of its line, gets 0.
        Assert.Equal((0, -1), (dragons.Get_DragonIndex("X"), dragons.Get_DragonIndex("C1")));
    }

    [Fact]
    public void An_asset_id_belongs_to_the_first_row_that_has_it()
    {
        // Asset_A and R each occur in two different tables. The row from the first table is kept,
        // and the second is reported without stopping the linking.
        Table table = TestTable.Create(
            ("AssetMoney", "AssetId\nAsset_A"), ("AssetOnTime", "AssetId\nAsset_A"), ("RestrictionGroup", "Id\nR"),
            ("RestrictionShopItem", "Id\nR"));

        Assert.IsType<SubTableItem_AssetMoney>(table.Get_AssetSubTableItem("Asset_A"));
        Assert.IsType<SubTableItem_RestrictionGroup>(table.restrictionSubTableItem_Dic["R"]);
        Assert.Equal(["해당 키가 중복됩니다. AssetId : Asset_A", "해당 키가 중복됩니다. Id : R"], TakeErrors());

        // Linking was already done when the table was created, so a second call only adds an
        // error.
        table.Contract();
        Assert.Equal("테이블 Contract는 여러번 일어날 수 없습니다!", TakeErrors()[^1]);
    }

    [Fact]
    public void A_missing_row_is_logged_and_gives_none()
    {
        var dragons = TestTable.Create().Get_SubTable<SubTable_Character>();

        // TryGet_Item and ContainsKey accept null and log nothing, whereas Get_Item logs one error
        // for each failed lookup, be it null or an unknown id.
        Assert.Null(dragons.TryGet_Item(null));
        Assert.False(dragons.ContainsKey(null));
        Assert.Empty(Surroundings.Errors);
        Assert.Null(dragons.Get_Item(null));
        Assert.Null(dragons.Get_Item("x"));
        Assert.Equal(2, TakeErrors().Length);
    }

    [Fact]
    public void Check_names_every_row_that_points_nowhere()
    {
        // Sound and broken references are mixed: R points to itself and W to an existing area and
        // box, while Str_Gold, C, Asset_Gone, T and Nothing exist nowhere.
        Table table = TestTable.Create(
            ("AssetMoney", "AssetId|StrId_Name\nAsset_Gold|Str_Gold"),
            ("World", "WorldId|ModeId|AreaId|RandomBoxId\nW|Campaign|A|Box"),
            ("Area", "AreaId|ChapterId_0\nA|C"),
            ("RandomBox", "randomBoxId|AssetId_0|Min_0\nBox|Asset_Gold|1\nBox|Asset_Gone|1"),
            ("RestrictionGroup", "Id|RestrictionId_0\nR|R\nS|T"),
            ("Skill", "Id|AbilityTypeName\nGood|AssetEnergyChargeTime\nBad|Nothing"));
        // Drops whatever was logged while the table was built, so that the next list holds the
        // findings of Check alone.
        TakeErrors();

        table.Check();
        // The index counts the rows of one box from 0, so the second row is 1.
        Assert.Equal(["AssetId가 존재하지 않습니다. randomBoxId : Box, subGroupIndex : 1, assetId : Asset_Gone"], TakeErrors());

        // Covers ids in other fields and lists as well as names of ability types. Asset_Gone is
        // not named again, so both checks have to run to find all that is broken.
        table.Check_References();
        Assert.Equal(
            [
                "존재하지 않는 id입니다. SubTable_Area A.chapterInfo_List.chapterId : C (SubTableItem_Chapter)",
                "존재하지 않는 id입니다. SubTable_AssetMoney Asset_Gold.strId_Name : Str_Gold (SubTable_String)",
                "존재하지 않는 id입니다. SubTable_RestrictionGroup S.restrictionId_List : T (RestrictionSubTableItem)",
                "존재하지 않는 종류입니다. SubTable_Skill Bad.abilityTypeName : Nothing (DataAbility)",
            ],
            TakeErrors());
    }
}
