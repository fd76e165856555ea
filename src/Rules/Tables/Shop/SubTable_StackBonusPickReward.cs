/*
 * Holds, for each pick reward id, a list of weighted rewards. Create supplies the id alone, and
 * Append turns each table row it is given into one entry of the list.
 */
namespace ROzuredura;

public sealed class SubTable_StackBonusPickReward : SubTable<string, SubTableItem_StackBonusPickReward>;

public sealed class SubTableItem_StackBonusPickReward
{
    public string id = "";
    public List<Item> itemList = [];

    public sealed class Item
    {
        /// <summary>
        /// Kept as read; no total is stored, so a reader needing one must sum the list.
        /// </summary>
        public int weight;
        public string effectTemplateId = "";
        [IdOf<AssetSubTableItem>] public string rewardAssetId = "";
        public int rewardAssetCount;
    }
}

public sealed class SubTableParser_StackBonusPickReward : SubTableParser<string, SubTableItem_StackBonusPickReward>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_StackBonusPickReward Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
    };

    /// <summary>
    /// Adds without any condition, so even a row with an empty RewardAssetId becomes an entry.
    /// </summary>
    protected override bool Append(SubTableItem_StackBonusPickReward p_Item, TableRow p_Row)
    {
        p_Item.itemList.Add(new()
        {
            weight = p_Row.Int("Weight"),
            effectTemplateId = p_Row.String("EffectTemplateId"),
            rewardAssetId = p_Row.String("RewardAssetId"),
            rewardAssetCount = p_Row.Int("RewardAssetCount"),
        });
        return true;
    }
}
