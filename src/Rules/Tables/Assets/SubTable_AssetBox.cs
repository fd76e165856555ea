/*
 * Defines boxes that hold other assets. Create makes a box with empty lists, and Append adds the
 * contents of a row to it, so the contents of several rows can gather in one box.
 */
namespace ROzuredura;

public sealed class SubTable_AssetBox : SubTable<string, SubTableItem_AssetBox>;

public sealed class SubTableItem_AssetBox : AssetSubTableItem
{
    /// <summary>
    /// The two lists run in parallel: the asset at position 2 has its amount at position 2 of
    /// assetCount_List, so add to or remove from both together.
    /// </summary>
    [IdOf<AssetSubTableItem>] public List<string> assetId_List = [];
    public List<long> assetCount_List = [];

    public override Type AssetType => typeof(AssetBox);
}

public sealed class SubTableParser_AssetBox : SubTableParser<string, SubTableItem_AssetBox>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_AssetBox Create(string p_Key, TableRow p_Row) => new()
    {
        assetId = p_Key,
        iconName = p_Row.String("IconName"),
        strId_Name = p_Row.String("StrId_Name"),
        strId_UnitFormat = p_Row.String("StrId_UnitFormat"),
    };

    protected override bool Append(SubTableItem_AssetBox p_Item, TableRow p_Row)
    {
        foreach (int i in p_Row.Filled("AssetId_{0}", 5, StopAt.EmptyCell))
        {
            // The number i belongs to the column name, which keeps an id and its amount from the
            // same pair.
            p_Item.assetId_List.Add(p_Row.String($"AssetId_{i}"));
            p_Item.assetCount_List.Add(p_Row.Long($"AssetCount_{i}"));
        }
        return true;
    }
}
