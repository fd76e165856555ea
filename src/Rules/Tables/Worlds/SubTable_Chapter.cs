/*
 * Describes chapters as ordered lists of stage entries, each a stage id with the multipliers the
 * chapter gives it. The parser takes the entries from the filled StageId columns of one row, and
 * Contract hands them the table for their stage lookup. Table_Extension indexes stageInfo_List by
 * position, so swapping two StageId columns swaps the stages that players' indexes lead to.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class SubTable_Chapter : SubTable<string, SubTableItem_Chapter>;

public sealed class SubTableItem_Chapter : SubTableItem
{
    [XmlElement("a")] public string chapterId = "";
    [XmlElement("b")] public int num;
    [XmlElement("c")] public string? name;
    [XmlElement("d")] public string? iconName;
    [XmlElement("e")] public List<StageInfo> stageInfo_List = [];

    /// <summary>
    /// Counts entries, not stage rows found: an entry whose stage id has no row still takes up an
    /// index, and Get_StageTotalInfo returns null for it.
    /// </summary>
    public int StageCount => stageInfo_List.Count;

    public override void Contract(Table p_Table)
    {
        base.Contract(p_Table);
        // Has to run before StageSubTableItem is read, as each entry looks its stage up through
        // its own table.
        foreach (StageInfo stage in stageInfo_List) stage.Contract(p_Table);
    }

    public sealed class StageInfo : SubTableItem
    {
        [XmlElement("a"), IdOf<SubTableItem_Stage>] public string stageId = "";
        [XmlElement("b")] public LongFloat levelMultiply;
        [XmlElement("c")] public LongFloat rewardMultiply;
        [XmlElement("d")] public LongFloat firstClearRewardMultiply;
        [XmlElement("e")] public LongFloat bonusRewardMultiply;
        [XmlElement("f")] public LongFloat specialRewardMultiply;

        public SubTableItem_Stage? StageSubTableItem => table.Get_SubTable<SubTable_Stage>().Get_Item(stageId);
    }
}

public sealed class SubTableParser_Chapter : SubTableParser<string, SubTableItem_Chapter>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("ChapterId");

    protected override SubTableItem_Chapter Create(string p_Key, TableRow p_Row) => new()
    {
        chapterId = p_Key,
        stageInfo_List = [.. p_Row.Filled("StageId_{0}", 10, StopAt.AbsentColumn).Select(x => Get_StageInfo(p_Row, x))],
    };

    /// <summary>
    /// The multipliers share the stage id's column number, so StageId_3 goes with LevelMultiply_3.
    /// </summary>
    private static SubTableItem_Chapter.StageInfo Get_StageInfo(TableRow p_Row, int p_Index) => new()
    {
        stageId = p_Row.String($"StageId_{p_Index}"),
        levelMultiply = p_Row.LongFloat($"LevelMultiply_{p_Index}"),
        rewardMultiply = p_Row.LongFloat($"RewardMultiply_{p_Index}"),
        firstClearRewardMultiply = p_Row.LongFloat($"FirstClearRewardMultiply_{p_Index}"),
        bonusRewardMultiply = p_Row.LongFloat($"BonusRewardMultiply_{p_Index}"),
        specialRewardMultiply = p_Row.LongFloat($"SpecialRewardMultiply_{p_Index}"),
    };
}
