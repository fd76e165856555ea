/*
 * Hands the player's essences to a fixed set of nodes, paired by position with the rows of the
 * essence table.
 */
namespace ROzuredura;

/// <summary>The player's essences, one for each object.</summary>
public sealed class CompGUIViewAssetAttribute : CompGUIView
{
    public required Node[] assetIcon_List;

    public override void Refresh()
    {
        SubPlayerData_Asset wallet = JPlayerDataManager.MyPlayerData.SubPlayerData_Asset;
        // Zip ends with the shorter side: of five nodes and four rows the fifth node is left
        // alone, as is one whose essence the wallet lacks.
        foreach ((Node icon, SubTableItem_AssetAttributeEssence row) in assetIcon_List.Zip(
            JTableManager.RootTable!.Get_SubTable<SubTable_AssetAttributeEssence>().tableItem_Dic.Values))
            if (wallet.Get_Asset(row.assetId) is { } essence) icon.Set(essence);
    }
}
