namespace ROzuredura;

/// <summary>How much the player has of what this dragon learns and bonds with.</summary>
public sealed class CompGUIViewCharWallet : CompGUIViewCharRow
{
    public CompGUIAssetGroup? assetGroup;

    protected override void Show(SubTableItem_Character p_Data)
    {
        SubPlayerData_Asset wallet = JPlayerDataManager.MyPlayerData.SubPlayerData_Asset;
        string?[] ids = [p_Data.MainAttributeSubTableItem?.skillPointAssetId, AttributeId.ToAssetId(p_Data.mainAttributeId)];
        assetGroup?.Set([.. ids.OfType<string>().Select(wallet.Get_Asset).OfType<Asset>()]);
    }
}
