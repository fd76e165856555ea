/*
 * Gives skills and hold effects their common ability data and the one routine that reads it. The
 * parser of a concrete table creates its own item, then passes it to ParseAbility, which fills the
 * inherited fields from the same table row. The text properties go through the linked table on
 * each read, so they need Contract to have run and texts to be attached.
 */
namespace ROzuredura;

/// <summary>A bonus that grows with its level.</summary>
public abstract class SubTableItem_Ability : SubTableItem
{
    /// <summary>
    /// The name of a DataAbility kind rather than the id of a row, hence KindOf and not IdOf.
    /// </summary>
    [KindOf<DataAbility>] public string abilityTypeName = "";
    public string abilityCategory = "";
    public string terms1 = "";
    public string terms2 = "";
    public string terms3 = "";
    public string stringValue1 = "";
    /// <summary>
    /// The three parts of a value are stored separately and not combined here; value2 has the same
    /// three.
    /// </summary>
    public LongFloat value1_First;
    public LongFloat value1_AddPerLevel;
    public LongFloat value1_AddPerAdd;
    public LongFloat value2_First;
    public LongFloat value2_AddPerLevel;
    public LongFloat value2_AddPerAdd;
    public int maxLevel;
    public string strId_Name = "";
    public string strId_Desc = "";
    public string strId_Symbol = "";
    public string strId_Value1UnitFormat = "";
    public string strId_Value2UnitFormat = "";

    /// <summary>
    /// An empty term means that the term is not used, so callers ask here before reading it.
    /// </summary>
    public bool UseTerms1 => !string.IsNullOrEmpty(terms1);
    public bool UseTerms2 => !string.IsNullOrEmpty(terms2);
    public bool UseTerms3 => !string.IsNullOrEmpty(terms3);
    /// <summary>
    /// Name and symbol are looked up even when their id is empty, whereas StrDesc then gives ""
    /// without a lookup.
    /// </summary>
    public string StrName => table.Get_String(strId_Name);
    public string StrSymbol => table.Get_String(strId_Symbol);
    public string StrDesc => Get_StringOrEmpty(strId_Desc);
    /// <summary>
    /// Without a format id the result is "{0}", which leaves the value as it is: formatting 5 gives
    /// "5".
    /// </summary>
    public string StrValue1UnitFormat => string.IsNullOrEmpty(strId_Value1UnitFormat) ? "{0}" : table.Get_String(strId_Value1UnitFormat);
    public string StrValue2UnitFormat => string.IsNullOrEmpty(strId_Value2UnitFormat) ? "{0}" : table.Get_String(strId_Value2UnitFormat);
}

public static class SubTableParser_Ability
{
    /// <summary>
    /// Writes into the given item instead of creating one, because the item class is abstract and
    /// its subclass has fields of its own. Every table that uses it must name its ability columns
    /// exactly as here.
    /// </summary>
    public static void ParseAbility(TableParser p_TableParser, SubTableItem_Ability p_SubTableItem_Ability, int p_Row)
    {
        // Builds a second view of the same row from parser and index, so p_Row must be the index
        // of the row the item came from.
        var row = new TableRow(p_TableParser, p_Row);
        p_SubTableItem_Ability.abilityTypeName = row.String("AbilityTypeName");
        p_SubTableItem_Ability.abilityCategory = row.String("AbilityCategory");
        p_SubTableItem_Ability.terms1 = row.String("Terms1");
        p_SubTableItem_Ability.terms2 = row.String("Terms2");
        p_SubTableItem_Ability.terms3 = row.String("Terms3");
        p_SubTableItem_Ability.stringValue1 = row.String("StringValue1");
        p_SubTableItem_Ability.value1_First = row.LongFloat("Value1_First");
        p_SubTableItem_Ability.value1_AddPerLevel = row.LongFloat("Value1_AddPerLevel");
        p_SubTableItem_Ability.value1_AddPerAdd = row.LongFloat("Value1_AddPerAdd");
        p_SubTableItem_Ability.value2_First = row.LongFloat("Value2_First");
        p_SubTableItem_Ability.value2_AddPerLevel = row.LongFloat("Value2_AddPerLevel");
        p_SubTableItem_Ability.value2_AddPerAdd = row.LongFloat("Value2_AddPerAdd");
        p_SubTableItem_Ability.maxLevel = row.Int("MaxLevel");
        p_SubTableItem_Ability.strId_Name = row.String("StrId_Name");
        p_SubTableItem_Ability.strId_Desc = row.String("StrId_Desc");
        p_SubTableItem_Ability.strId_Symbol = row.String("StrId_Symbol");
        p_SubTableItem_Ability.strId_Value1UnitFormat = row.String("StrId_Value1UnitFormat");
        p_SubTableItem_Ability.strId_Value2UnitFormat = row.String("StrId_Value2UnitFormat");
    }
}
