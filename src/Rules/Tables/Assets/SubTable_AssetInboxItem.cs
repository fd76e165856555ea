/*
 * Defines inbox item assets, which carry nothing but their id: the parser sets assetId and leaves
 * the inherited name, icon and unit fields at their defaults.
 */
namespace ROzuredura;

public sealed class SubTable_AssetInboxItem : SubTable<string, SubTableItem_AssetInboxItem>;

public sealed class SubTableItem_AssetInboxItem : AssetSubTableItem
{
    public override Type AssetType => typeof(AssetInboxItem);
}

public sealed class SubTableParser_AssetInboxItem : SubTableParser<string, SubTableItem_AssetInboxItem>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("AssetId");

    protected override SubTableItem_AssetInboxItem Create(string p_Key, TableRow p_Row) => new()
    {
        assetId = p_Key,
    };
}
