/*
 * Describes the attributes, with their names and sprites, and the extra damage one attribute has
 * for another. The damage is stored as an array without ids, so a lookup turns the other
 * attribute's id into its row position in this table.
 */
namespace ROzuredura;

public sealed class SubTable_Attribute : SubTable<string, SubTableItem_Attribute>;

public sealed class SubTableItem_Attribute : SubTableItem
{
    public string attributeId = "";
    public AttributeType attributeType;
    public string iconSpriteName = "";
    public string worldIconSpriteName = "";
    public string bgSpriteName = "";
    [IdOf<AssetSubTableItem>] public string skillPointAssetId = "";
    public string strId_Name1 = "";
    public string strId_Name2 = "";
    /// <summary>
    /// Slots follow Attributes in the parser.
    /// </summary>
    public LongFloat[] attributeAddDamage_Array = [];

    public string AttributeName1 => table.Get_String(strId_Name1);
    public string AttributeName2 => table.Get_String(strId_Name2);

    /// <summary>The table holds its rows in the order of the array.</summary>
    public LongFloat Get_AttributeAddDamage(string p_AttributeId)
    {
        // If Water is the third row, index 2 is read, which holds AttributeAddDamage_Water. An
        // unknown id, or a row beyond the array, gives 0.
        int index = table.Get_SubTable<SubTable_Attribute>().tableItem_Dic.Values.ToList().FindIndex(x => x.attributeId == p_AttributeId);
        return index >= 0 && index < attributeAddDamage_Array.Length ? attributeAddDamage_Array[index] : 0;
    }
}

public sealed class SubTableParser_Attribute : SubTableParser<string, SubTableItem_Attribute>
{
    /// <summary>
    /// Must list the ids in the order of the table's rows; otherwise the lookup returns another
    /// attribute's damage. A new attribute needs its place in both.
    /// </summary>
    private static readonly string[] Attributes = [AttributeId.Neutral, AttributeId.Fire, AttributeId.Water, AttributeId.Tree];

    protected override string Get_Key(TableRow p_Row) => p_Row.String("AttributeId");

    protected override SubTableItem_Attribute Create(string p_Key, TableRow p_Row) => new()
    {
        attributeId = p_Key,
        attributeType = p_Row.Enum<AttributeType>("AttributeType"),
        iconSpriteName = p_Row.String("IconSpriteName"),
        worldIconSpriteName = p_Row.String("WorldIconSpriteName"),
        bgSpriteName = p_Row.String("BgSpriteName"),
        skillPointAssetId = p_Row.String("SkillPointAssetId"),
        strId_Name1 = p_Row.String("StrId_Name1"),
        strId_Name2 = p_Row.String("StrId_Name2"),
        attributeAddDamage_Array = [.. Attributes.Select(x => p_Row.LongFloat($"AttributeAddDamage_{x}"))],
    };
}

public enum AttributeType { Main, Sub }
