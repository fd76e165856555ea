/*
 * Holds the settings of the stack bonuses, each joining a content reward row and a pick reward row
 * by id.
 */
namespace ROzuredura;

public sealed class SubTable_StackBonusConfig : SubTable<string, SubTableItem_StackBonusConfig>;

/// <summary>
/// Does not derive from SubTableItem, so a row has no table to look things up in: whoever reads it
/// must resolve the two reward ids and the title's string id.
/// </summary>
public sealed class SubTableItem_StackBonusConfig
{
    public string id = "";
    public bool active;
    /// <summary>
    /// Both point values are stored as read; nothing here checks that one fits within the other.
    /// </summary>
    public int pickStackPoint;
    public int maxStackPoint;
    [IdOf<SubTableItem_StackBonusContentReward>] public string contentRewardId = "";
    [IdOf<SubTableItem_StackBonusPickReward>] public string pickRewardId = "";
    public string strId_PickRewardLogTitle = "";
}

public sealed class SubTableParser_StackBonusConfig : SubTableParser<string, SubTableItem_StackBonusConfig>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_StackBonusConfig Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        active = p_Row.Bool("Active"),
        pickStackPoint = p_Row.Int("PickStackPoint"),
        maxStackPoint = p_Row.Int("MaxStackPoint"),
        contentRewardId = p_Row.String("ContentRewardId"),
        pickRewardId = p_Row.String("PickRewardId"),
        strId_PickRewardLogTitle = p_Row.String("StrId_PickRewardLogTitle"),
    };
}
