/*
 * Gives each world, by WorldId, its mode, main attribute, unlock level and the random box ids of
 * its gold, main and sub rewards.
 */
namespace ROzuredura;

public sealed class SubTable_WorldDesignBasic : SubTable<string, SubTableItem_WorldDesignBasic>;

public sealed class SubTableItem_WorldDesignBasic : SubTableItem
{
    [IdOf<SubTableItem_World>] public string worldId = "";
    public ModeId modeId;
    [IdOf<SubTableItem_Attribute>] public string mainAttributeId = "";
    public int unlockLevel;
    /// <summary>
    /// The parser asks for columns spelled just like these CombackReward fields, so a renamed
    /// column needs its string changed there too.
    /// </summary>
    [IdOf<SubTableItem_RandomBox>] public string CombackReward_gold = "";
    [IdOf<SubTableItem_RandomBox>] public string CombackReward_main = "";
    [IdOf<SubTableItem_RandomBox>] public string CombackReward_sub = "";
}

public sealed class SubTableParser_WorldDesignBasic : SubTableParser<string, SubTableItem_WorldDesignBasic>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("WorldId");

    protected override SubTableItem_WorldDesignBasic Create(string p_Key, TableRow p_Row) => new()
    {
        worldId = p_Key,
        modeId = p_Row.Enum<ModeId>("ModeId"),
        mainAttributeId = p_Row.String("MainAttributeId"),
        unlockLevel = p_Row.Int("UnlockLevel"),
        CombackReward_gold = p_Row.String("CombackReward_gold"),
        CombackReward_main = p_Row.String("CombackReward_main"),
        CombackReward_sub = p_Row.String("CombackReward_sub"),
    };
}
