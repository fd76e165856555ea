/*
 * Walks the rows of a sub table by reflection and logs the references that lead nowhere. Check
 * starts a walk per row, and Check_Record sorts the fields: marked ones go to Check_Ids or
 * Check_Kind, string ids are known by their field name, and lists of records are walked in turn.
 * It changes no data. The sub table must be linked, as the targets are found through its table.
 */
using System.Collections;
using System.Reflection;
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Finds the ids in rows that point nowhere.</summary>
internal static class RowReferences
{
    internal static void Check(SubTable p_SubTable)
    {
        foreach (DictionaryEntry row in p_SubTable.Rows)
            Check_Record(p_SubTable.table, $"{p_SubTable.GetType().Name} {row.Key}", row.Value!);
    }

    private static void Check_Record(Table p_Table, string p_Place, object p_Record)
    {
        foreach (FieldInfo field in p_Record.GetType().GetFields())
        {
            // GetFields returns public fields, so properties are not visited. Skipping XmlIgnore
            // keeps the walk from following links such as SubTable.table.
            if (field.IsStatic || field.IsDefined(typeof(XmlIgnoreAttribute)) || field.GetValue(p_Record) is not { } value) continue;

            string place = $"{p_Place}.{field.Name}";
            if (field.GetCustomAttribute<ReferenceAttribute>() is { } reference)
            {
                if (reference.IsKind) Check_Kind((string)value, place, reference.Target);
                else Check_Ids(value, place, reference.Target.Name, Get_Rows(p_Table, reference.Target));
            }
            else if (Is_StringId(field)) Check_Ids(value, place, nameof(SubTable_String), p_Table.SubTable_String?.tableItem_Dic);
            else if (value is IList items && Is_Record(field)) foreach (object item in items) Check_Record(p_Table, place, item);
        }
    }

    private static void Check_Ids(object p_Value, string p_Place, string p_Target, IDictionary? p_Rows)
    {
        // string is matched first because it is itself a sequence, of characters. For a dictionary
        // the keys are the ids.
        IEnumerable ids = p_Value switch { string id => new[] { id }, IDictionary entries => entries.Keys, _ => (IEnumerable)p_Value };
        foreach (string? each in ids)
        {
            // Blank ids count as "none". If the target table is absent, p_Rows is null, the
            // comparison with false fails and nothing is logged.
            if (!string.IsNullOrEmpty(each) && p_Rows?.Contains(each) == false) RulesLog.Error($"존재하지 않는 id입니다. {p_Place} : {each} ({p_Target})");
        }
    }

    private static void Check_Kind(string p_Value, string p_Place, Type p_BaseType)
    {
        // Looks in the base type's own assembly and namespace, with case mattering: "X" for
        // QuestTermsInfo needs a class QuestTermsInfo_X.
        if (p_Value != "" && p_BaseType.Assembly.GetType($"{p_BaseType.FullName}_{p_Value}") == null)
            RulesLog.Error($"존재하지 않는 종류입니다. {p_Place} : {p_Value} ({p_BaseType.Name})");
    }

    private static IDictionary? Get_Rows(Table p_Table, Type p_RowType)
    {
        if (p_RowType == typeof(AssetSubTableItem)) return p_Table.assetSubTableItem_Dic;
        if (p_RowType == typeof(RestrictionSubTableItem)) return p_Table.restrictionSubTableItem_Dic;
        // Finds the table by naming rule: SubTableItem_World leads to SubTable_World. A row type
        // that breaks the rule yields null, and its ids go unchecked.
        return p_Table.subTable_Dic.GetValueOrDefault(p_RowType.Name.Replace(nameof(SubTableItem), nameof(SubTable), StringComparison.Ordinal))?.Rows;
    }

    /// <summary>
    /// Ignores case and matches anywhere in the name, so titleStringId and
    /// delegateRewardNameStrId_Array both count. A new text field needs such a name to be checked.
    /// </summary>
    private static bool Is_StringId(FieldInfo p_Field) =>
        p_Field.Name.Contains("strId", StringComparison.OrdinalIgnoreCase) || p_Field.Name.Contains("stringId", StringComparison.OrdinalIgnoreCase);

    private static bool Is_Record(FieldInfo p_Field) =>
        p_Field.FieldType.IsGenericType && p_Field.FieldType.GetGenericArguments()[0].Assembly == typeof(SubTable).Assembly;
}
