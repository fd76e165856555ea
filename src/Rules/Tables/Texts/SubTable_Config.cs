/*
 * Keeps configuration values under string ids, each with one declared type: Int, Float or String.
 * SubTableParser_Config reads the Type column of a row, sets the item's type and fills the value
 * field that goes with it. The getters of SubTable_Config look the item up, log a read under
 * another type, and let the item answer, which yields 0 or an empty text for a type that isn't its
 * own.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The numbers and texts that the rules read by key.</summary>
public sealed class SubTable_Config : SubTable<string, SubTableItem_Config>
{
    /// <summary>
    /// XmlEnum fixes the digit written for each member, so renaming a member leaves the XML form
    /// alone.
    /// </summary>
    public enum ConfigType
    {
        [XmlEnum("0")] Int,
        [XmlEnum("1")] Float,
        [XmlEnum("2")] String,
    }

    public int Get_Int(string p_ID)
    {
        // An unknown id gives 0, the same answer as a stored 0, so a caller can't tell them apart.
        if (Get_Item(p_ID) is not { } item) return 0;
        if (item.type != ConfigType.Int) RulesLog.Error($"Config Get_Int Error : {p_ID} is not Int!");
        return item.Get_IntValue();
    }

    public LongFloat Get_LongFloat(string p_ID)
    {
        if (Get_Item(p_ID) is not { } item) return 0;
        // Nothing is converted: asking for an Int row of 5 as LongFloat logs the mismatch and
        // returns 0, not 5.
        if (item.type != ConfigType.Float) RulesLog.Error($"Config Get_LongFloat Error : {p_ID} is not LongFloat!");
        return item.Get_LongFloatValue();
    }

    public string Get_String(string p_ID)
    {
        if (Get_Item(p_ID) is not { } item) return "";
        if (item.type != ConfigType.String) RulesLog.Error($"Config Get_String Error : {p_ID} is not String!");
        return item.Get_StringValue();
    }
}

public sealed class SubTableItem_Config
{
    [XmlElement("a")] public string id = "";
    [XmlElement("b")] public string? sV;
    [XmlElement("c")] public int iV;
    [XmlElement("d")] public LongFloat fV;
    [XmlElement("f")] public SubTable_Config.ConfigType type;

    public string Get_StringValue() => type == SubTable_Config.ConfigType.String ? sV ?? "" : "";

    public int Get_IntValue() => type == SubTable_Config.ConfigType.Int ? iV : 0;

    public LongFloat Get_LongFloatValue() => type == SubTable_Config.ConfigType.Float ? fV : 0;
}

public sealed class SubTableParser_Config : SubTableParser<string, SubTableItem_Config>
{
    protected override bool GoesOnAfterRepeatedKey => true;

    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_Config Create(string p_Key, TableRow p_Row)
    {
        var item = new SubTableItem_Config { id = p_Key };
        switch (p_Row.String("Type").ToLowerInvariant())
        {
            case "int":
                item.type = SubTable_Config.ConfigType.Int;
                item.iV = p_Row.Int("Value");
                break;
            case "float":
                item.type = SubTable_Config.ConfigType.Float;
                item.fV = p_Row.LongFloat("Value");
                break;
            // Other types are kept as String: "bool" stores its Value as text and is reported,
            // while "string" in any casing passes without a report.
            case var type:
                item.type = SubTable_Config.ConfigType.String;
                item.sV = p_Row.String("Value");
                if (type != "string")
                    p_Row.Parser.Report($"{TextUtil.RichText("Table", p_Bold: true)} Error! Type Mismatch. Config테이블에 Type이 없습니다! {p_Key}", p_Row.Index, "Type");
                break;
        }
        return item;
    }
}
