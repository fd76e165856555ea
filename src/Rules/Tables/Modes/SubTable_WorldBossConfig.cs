/*
 * Holds the world boss settings with their stages. Create takes the boss's own values from a row
 * and leaves stageList empty; Append then adds the stage of the row it is given. Name and
 * description are kept as string ids and turned into text through table.
 */
namespace ROzuredura;

public sealed class SubTable_WorldBossConfig : SubTable<string, SubTableItem_WorldBossConfig>;

public sealed class SubTableItem_WorldBossConfig : SubTableItem
{
    public string id = "";
    /// <summary>
    /// Stages stand in the order they were appended. Nothing sorts them by stageIndex, so a list
    /// position need not equal stageIndex.
    /// </summary>
    public List<Stage> stageList = [];
    [IdOf<SubTableItem_World>] public string worldId = "";
    public string strId_Name = "";
    public string strId_Desc = "";

    public string StrName => table.Get_String(strId_Name);
    public string StrDesc => table.Get_String(strId_Desc);

    public sealed class Stage
    {
        public int stageIndex;
        public int needPlayerLevel;
    }
}

public sealed class SubTableParser_WorldBossConfig : SubTableParser<string, SubTableItem_WorldBossConfig>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_WorldBossConfig Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        worldId = p_Row.String("WorldId"),
        strId_Name = p_Row.String("StrId_Name"),
        strId_Desc = p_Row.String("StrId_Desc"),
    };

    protected override bool Append(SubTableItem_WorldBossConfig p_Item, TableRow p_Row)
    {
        p_Item.stageList.Add(new() { stageIndex = p_Row.Int("StageIndex"), needPlayerLevel = p_Row.Int("NeedPlayerLevel") });
        return true;
    }
}
