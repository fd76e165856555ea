/*
 * Defines money assets with a starting count, a maximum and up to two linked colony assets. The
 * parser copies its own columns first and then lets Read_AssetColumns add the shared ones.
 */
namespace ROzuredura;

public sealed class SubTable_AssetMoney : SubTable<string, SubTableItem_AssetMoney>;

/// <summary>
/// Left open because SubTableItem_AssetAttributeEssence derives from it. That table has its own
/// parser, so a field added here must be read there too.
/// </summary>
public class SubTableItem_AssetMoney : AssetSubTableItem
{
    public long initialCount;
    public long maxCount;
    [IdOf<AssetSubTableItem>] public string colonyAssetId = "";
    [IdOf<AssetSubTableItem>] public string colonyAssetId2 = "";

    public override Type AssetType => typeof(AssetMoney);
    public override bool IsInitialData => true;
}

public sealed class SubTableParser_AssetMoney : SubTableParser<string, SubTableItem_AssetMoney>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("AssetId");

    protected override SubTableItem_AssetMoney Create(string p_Key, TableRow p_Row)
    {
        var item = new SubTableItem_AssetMoney
        {
            assetId = p_Key,
            initialCount = p_Row.Long("InitialCount"),
            maxCount = p_Row.Long("MaxCount"),
            colonyAssetId = p_Row.String("ColonyAssetId"),
            colonyAssetId2 = p_Row.String("ColonyAssetId2"),
        };
        item.Read_AssetColumns(p_Row);
        return item;
    }
}
