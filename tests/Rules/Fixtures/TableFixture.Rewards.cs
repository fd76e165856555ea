namespace ROzuredura.Tests.Rules;

public sealed partial class TableFixture
{
    /// <summary>A box that always yields the same amounts.</summary>
    public TableFixture Reward(string p_BoxId, params (string AssetId, int Count)[] p_Rewards) => Add(new SubTableItem_RandomBox
    {
        assetId = p_BoxId,
        seedOffsetId = "SeedOffset_0",
        subGroup_List =
        [
            new()
            {
                probability = 100,
                rewardAsset_List = [.. p_Rewards.Select(r => new SubTableItem_RewardAsset { assetId = r.AssetId, min = r.Count, max = r.Count })],
            },
        ],
    });

    /// <summary>Changes what every stage of a world pays.</summary>
    public TableFixture Area(string p_WorldId, Action<SubTableItem_World.AreaInfo> p_Change)
    {
        p_Change(_table.Get_SubTable<SubTable_World>().Get_Item(p_WorldId)!.areaInfo_List[0]);
        return this;
    }

    /// <summary>Shop items and the group that they stand in.</summary>
    public TableFixture Shop(params SubTableItem_ShopItem[] p_Items)
    {
        foreach (SubTableItem_ShopItem item in p_Items) Add(item.shopItemId, item);
        return Add("Group", new SubTableItem_ShopItemGroup { shopItemGroupId = "Group" }).Config(ConfigId.ShopPurchaseInfoSaveDays, 30);
    }

    /// <summary>The price of one more ticket, for each ticket bought since the last refill.</summary>
    public TableFixture ChargeCost(string p_ChargeCostId, params int[] p_Counts) => Add(p_ChargeCostId, new SubTableItem_ChargeCost
    {
        chargeCostId = p_ChargeCostId,
        costAssetId_List = [.. p_Counts.Select(_ => AssetId.Asset_Gem)],
        costAssetCount_List = [.. p_Counts],
    });
}
