namespace ROzuredura;

/// <summary>The price in the game; nothing for what the store sells.</summary>
public sealed class CompGUIViewShopItemCostAsset : CompGUIView<DataShopItem>
{
    public required Node costAssetGo;

    protected override void Show(DataShopItem p_Data) => costAssetGo.Set<Asset>(p_Data.Get_CostAsset()!);
}

/// <summary>What is sold, or the first thing of it.</summary>
public sealed class CompGUIViewShopItemSellAsset : CompGUIView<DataShopItem>
{
    public required Node sellAssetGo;

    protected override void Show(DataShopItem p_Data) => sellAssetGo.Set<Asset>(p_Data.Get_HeadSellAsset()!);
}

/// <summary>All that is in it. What lies in an egg stays its secret.</summary>
public sealed class CompGUIViewShopItemPickedSellAsset : CompGUIView<DataShopItem>
{
    public required CompGUIAssetGroup pickedSellAseetGroup;

    protected override void Show(DataShopItem p_Data)
    {
        SubPlayerData_Asset wallet = JPlayerDataManager.MyPlayerData.SubPlayerData_Asset;
        wallet.Sync_SimulatePhase();
        pickedSellAseetGroup.Set([.. p_Data.Get_SellAssets(false, true).SelectMany(wallet.Simulate_Pick)]);
    }
}
