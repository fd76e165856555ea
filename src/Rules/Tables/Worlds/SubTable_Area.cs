/*
 * Describes areas as ordered lists of chapters, each entry pairing a chapter id with the
 * multipliers that apply to it in this area. The parser gathers the entries from numbered columns
 * of one row, and Contract passes the table on so that an entry can look up its chapter.
 * Table_Extension walks the list in order to find a stage by its index.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class SubTable_Area : SubTable<string, SubTableItem_Area>;

public sealed class SubTableItem_Area : SubTableItem
{
    [XmlElement("a")] public string areaId = "";
    [XmlElement("b")] public List<ChapterInfo> chapterInfo_List = [];

    /// <summary>
    /// Summed afresh on each read; a chapter whose row isn't found counts as 0 stages. Chapters of
    /// 10 and 5 stages give 15.
    /// </summary>
    public int StageCount => chapterInfo_List.Sum(x => x.ChapterSubTableItem?.StageCount ?? 0);

    public override void Contract(Table p_Table)
    {
        base.Contract(p_Table);
        // Nested entries are items of their own and read their own table, which
        // ChapterSubTableItem needs for its lookup.
        foreach (ChapterInfo chapter in chapterInfo_List) chapter.Contract(p_Table);
    }

    public sealed class ChapterInfo : SubTableItem
    {
        [XmlElement("a"), IdOf<SubTableItem_Chapter>] public string chapterId = "";
        [XmlElement("b")] public LongFloat levelMultiply;
        [XmlElement("c")] public LongFloat rewardMultiply;
        [XmlElement("d")] public LongFloat firstClearRewardMultiply;
        [XmlElement("e")] public LongFloat bonusRewardMultiply;
        [XmlElement("f")] public LongFloat specialRewardMultiply;

        public SubTableItem_Chapter? ChapterSubTableItem => table.Get_SubTable<SubTable_Chapter>().Get_Item(chapterId);
    }
}

public sealed class SubTableParser_Area : SubTableParser<string, SubTableItem_Area>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("AreaId");

    protected override SubTableItem_Area Create(string p_Key, TableRow p_Row) => new()
    {
        areaId = p_Key,
        chapterInfo_List = [.. p_Row.Filled("ChapterId_{0}", 10, StopAt.AbsentColumn).Select(x => Get_ChapterInfo(p_Row, x))],
    };

    /// <summary>
    /// p_Index is a column number that Filled yields: 2 reads ChapterId_2, LevelMultiply_2 and so
    /// on.
    /// </summary>
    private static SubTableItem_Area.ChapterInfo Get_ChapterInfo(TableRow p_Row, int p_Index) => new()
    {
        chapterId = p_Row.String($"ChapterId_{p_Index}"),
        levelMultiply = p_Row.LongFloat($"LevelMultiply_{p_Index}"),
        rewardMultiply = p_Row.LongFloat($"RewardMultiply_{p_Index}"),
        firstClearRewardMultiply = p_Row.LongFloat($"FirstClearRewardMultiply_{p_Index}"),
        bonusRewardMultiply = p_Row.LongFloat($"BonusRewardMultiply_{p_Index}"),
        specialRewardMultiply = p_Row.LongFloat($"SpecialRewardMultiply_{p_Index}"),
    };
}
