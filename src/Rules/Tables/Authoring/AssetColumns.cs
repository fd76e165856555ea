/*
 * Fills five text fields of an item that already exists, through TableRow.String, so a column the
 * text lacks leaves its field empty without a report.
 */
namespace ROzuredura;

internal static class AssetColumns
{
    /// <summary>The columns that most asset tables share.</summary>
    internal static void Read_AssetColumns(this AssetSubTableItem p_Item, TableRow p_Row)
    {
        p_Item.iconName = p_Row.String("IconName");
        p_Item.tag = p_Row.String("Tag");
        p_Item.strId_Name = p_Row.String("StrId_Name");
        p_Item.strId_NotEnoughMsg = p_Row.String("StrId_NotEnoughMsg");
        p_Item.strId_UnitFormat = p_Row.String("StrId_UnitFormat");
    }
}
