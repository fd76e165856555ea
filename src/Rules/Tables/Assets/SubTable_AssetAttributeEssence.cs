/*
 * Defines a kind of money that belongs to an attribute. The item inherits the counts, colony ids
 * and IsInitialData from SubTableItem_AssetMoney and replaces AssetType, so it is treated as its
 * own asset class.
 */
namespace ROzuredura;

public sealed class SubTable_AssetAttributeEssence : SubTable<string, SubTableItem_AssetAttributeEssence>;

public sealed class SubTableItem_AssetAttributeEssence : SubTableItem_AssetMoney
{
    [IdOf<SubTableItem_Attribute>] public string attributeId = "";

    public override Type AssetType => typeof(AssetAttributeEssence);
}

public sealed class SubTableParser_AssetAttributeEssence : SubTableParser<string, SubTableItem_AssetAttributeEssence>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("AssetId");

    protected override SubTableItem_AssetAttributeEssence Create(string p_Key, TableRow p_Row)
    {
        // The inherited colonyAssetId2 keeps its default, as no column is read for it here.
        var item = new SubTableItem_AssetAttributeEssence
        {
            assetId = p_Key,
            initialCount = p_Row.Long("InitialCount"),
            maxCount = p_Row.Long("MaxCount"),
            colonyAssetId = p_Row.String("ColonyAssetId"),
            attributeId = p_Row.String("AttributeId"),
        };
        // Works on an existing item, which is why the item is built first and returned afterwards.
        item.Read_AssetColumns(p_Row);
        return item;
    }
}
