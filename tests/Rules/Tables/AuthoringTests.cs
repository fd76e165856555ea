/*
 * Feeds small hand-written tables to the loader and checks the objects built from them, including
 * what it skips and what it reports. Cells are parted by bars or tabs, with the column names in
 * the first line. Reported errors pile up until TakeErrors empties them, so tests that expect
 * mistakes call it between their steps.
 */
namespace ROzuredura.Tests.Rules.Tables;

public class AuthoringTests : RulesTest
{
    [Fact]
    public void Rows_of_one_key_build_one_shop_item()
    {
        // Monthly covers three rows. The first sets its single values, so the later 99 and level 4
        // have no effect, while payments are gathered from the rows that have them.
        Table table = TestTable.Create(("ShopItemGroup", "ShopItemGroupId|TabType\nGems|GemShop"), ("ShopItem", """
            ShopItemId|ShopItemGroupId|Cash|PlayerLevel|SellAssetId|SellAssetCount|DailyPayDayCount|DailyPayAssetCount|ResetStockType|PeriodType
            Small     |Gems           |0   |1          |Asset_Gem  |10            |0               |                  |None          |Always
            Monthly   |Gems           |11  |3          |Asset_Gem  |100           |30              |5                 |Monthly       |Always
            Monthly   |               |99  |4          |            |              |7               |2                 |Daily         |Always
            Monthly   |               |    |           |Asset_Gold |1             |                |                  |              |
            Big       |Gems           |    |1          |            |              |                |                  |None          |Always
            """));
        var items = table.Get_SubTable<SubTable_ShopItem>();

        SubTableItem_ShopItem monthly = items.Get_Item("Monthly")!;
        Assert.Equal((1, 3, true, true), (monthly.index, monthly.playerLevel, monthly.UseCash, monthly.IsMonthlyReset));
        // The second row names no asset and adds no payment; the third adds gold without a daily
        // one.
        Assert.Equal([("Asset_Gem", 100), ("Asset_Gold", 1)], monthly.payInfoList.Select(x => (x.assetId, x.assetCount)));
        Assert.Equal([(30, 5), (7, 2)], monthly.dailyPayInfo_List.Select(x => (x.dayCount, x.assetCount)));
        // The index counts items and not rows: Big is 2 although it stands in the fifth row.
        Assert.Equal(2, items.Get_Item("Big")!.index);
        Assert.Equal(["Small", "Monthly", "Big"], monthly.ShopItemGroup!.ShopItem_List.Select(x => x.shopItemId));
    }

    [Fact]
    public void Numbered_columns_end_by_the_rule_of_their_table()
    {
        // Empty cells are left out and later ones move up, and a box adds the entries of its
        // second row to those of the first.
        Table table = TestTable.Create(
            ("Chapter", "ChapterId|StageId_0|StageId_1|StageId_2|StageId_3|StageId_4|LevelMultiply_3\nC|s0|s1||s3|s4|2"),
            ("Area", "AreaId|ChapterId_0|ChapterId_1|ChapterId_2\nA|c0||c2"),
            ("Guide", "GuideId|Target0|Target1|Target2\nG|a||"),
            ("AssetBox", "Id|AssetId_0|AssetCount_0|AssetId_1|AssetCount_1\nBox|Asset_Gold|5||\nBox|Asset_Gem|1|Asset_Egg|2"),
            ("ShopItemRestriction", "Id|ShopItemId_0|ShopItemBuyCount_0|ShopItemId_1|ShopItemId_2|ShopItemBuyCount_2\nR|a|1||c|3"));

        SubTableItem_Chapter chapter = table.Get_SubTable<SubTable_Chapter>().Get_Item("C")!;
        Assert.Equal(["s0", "s1", "s3", "s4"], chapter.stageInfo_List.Select(x => x.stageId));
        // The multiplier belongs to column 3, so it stays with s3, which has moved to position 2
        // behind the gap.
        Assert.Equal([0, 0, 2, 0], chapter.stageInfo_List.Select(x => (int)x.levelMultiply));
        Assert.Equal(["c0", "c2"], table.Get_SubTable<SubTable_Area>().Get_Item("A")!.chapterInfo_List.Select(x => x.chapterId));
        Assert.Equal(["a"], table.Get_SubTable<SubTable_Guide>().Get_Item("G")!.targetLabel_List);
        Assert.Equal([5, 1, 2], table.Get_SubTable<SubTable_AssetBox>().Get_Item("Box")!.assetCount_List);
        // The second item is empty and has no count column, so the counts stay paired with a and
        // c.
        Assert.Equal([1, 3], table.Get_SubTable<SubTable_ShopItemRestriction>().Get_Item("R")!.shopItemBuyCount_List);
    }

    [Fact]
    public void Random_boxes_keep_only_rewards_that_give_something()
    {
        // A reward needs an asset and a maximum above zero. The first row loses its gems with 0 to
        // 0, the second the entry without an asset, while gems from 0 to 4 may give something and
        // stay.
        Table table = TestTable.Create(("RandomBox", """
            randomBoxId|Probability|SubGroupIndex|WeightInSubGroup|AssetId_0 |Min_0|Max_0|AssetId_1|Min_1|Max_1
            Box        |100        |0            |1               |Asset_Gold|1    |2    |Asset_Gem|0    |0
            Box        |50         |1            |3               |          |1    |1    |Asset_Gem|0    |4
            """));

        SubTableItem_RandomBox box = table.Get_SubTable<SubTable_RandomBox>().Get_Item("Box")!;
        Assert.Equal([1, 1], box.subGroup_List.Select(x => x.rewardAsset_List.Count));
        Assert.Equal([2, 4], box.Get_SubTableItem_RewardAsset_List().Select(x => x.max));
    }

    [Fact]
    public void Values_of_the_config_table_keep_their_type()
    {
        Table table = TestTable.Create(("Config", "Id|Type|Value\nCount|Int|5\nRate|float|0.5\nName|string|x\nOdd|bool|true\nCount|int|6"));

        // Two mistakes are reported: the type bool and the second Count. Odd can still be read as
        // text and Count keeps its first value, 5.
        Assert.Equal(2, TakeErrors().Length);
        // The rate of 0.5 is stored as a whole number, scaled by 100000.
        Assert.Equal(
            (5, 50000, "x", "true"),
            (table.Get_ConfigInt("Count"), table.Get_ConfigLongFloat("Rate").multipliedValue, table.Get_ConfigString("Name"), table.Get_ConfigString("Odd")));

        TakeErrors();
        // Asking for the wrong type gives 0 or an empty text plus an error, as does a missing key.
        Assert.Equal(0, table.Get_ConfigInt("Rate"));
        Assert.Equal("", table.Get_ConfigString("Count"));
        Assert.Equal(0, table.Get_ConfigInt("Missing"));
        Assert.Equal(
            [
                "Config Get_Int Error : Rate is not Int!", "Config Get_String Error : Count is not String!",
                "키가 존재하지 않습니다. Key : Missing, SubTableType : SubTable_Config",
            ],
            TakeErrors());
    }

    [Fact]
    public void Mistakes_are_reported_with_table_line_and_column()
    {
        Table table = TestTable.Create(
            ("Attendance", "Day|RewardRandomBoxId\n1|a\n2|b\n2|c\n3|d"), ("Mode", "ModeId|FormationIdd\nCampaign|F"),
            ("ArtifactPrice", "StarCount|PriceAssetId_0|PriceAssetId_1\n1|a|b\n2|c|c\n3|d|e"), ("Typo", "Id"));

        Assert.Equal(
            [
                "[Attendance, line 4]", "Duplicated id!! 2",
                "[Mode, line 2, column formationidd]", "아무도 읽지 않는 열입니다. formationidd",
                "[ArtifactPrice, line 3, column PriceAssetId_1]", "Duplicated id!! c",
                "테이블 이름이 아닙니다. Typo",
            ],
            Surroundings.Lines.SkipWhile(x => !x.StartsWith('[')));
        // Row 3 is missing as well as the faulty row 2: the table keeps what was read before the
        // mistake.
        Assert.Equal([1], table.Get_SubTable<SubTable_ArtifactPrice>().tableItem_Dic.Keys);
        TakeErrors();
    }

    [Fact]
    public void Texts_are_read_for_one_language_and_system_texts_for_all()
    {
        const string text = "StrID\tEnglish\tKorean\tSystemString\nStr_A\tYes\t네\ttrue\nStr_B\tNo\t\ttrue\nStr_A\tAgain\t\t";

        // Without a language no text is loaded.
        Assert.Empty(SubTable_String.Create_From_Texts("", [("String", text)]).tableItem_Dic);
        TakeErrors();

        SubTable_String table = SubTable_String.Create_From_Texts("Korean", [("String", text)]);
        // Str_A keeps its first row, and the missing Korean text of Str_B becomes an empty one.
        Assert.Equal([("Str_A", "네"), ("Str_B", "")], table.tableItem_Dic.Select(x => (x.Key, x.Value)));
        // System texts fall back to English where the language has none.
        Assert.Equal("No", table.systemString_Dic["Str_B"]["Korean"]);
        Assert.Equal(2, TakeErrors().Length);
    }
}
