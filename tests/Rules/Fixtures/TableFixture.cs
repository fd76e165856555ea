using System.Collections;

namespace ROzuredura.Tests.Rules;

/// <summary>
/// The smallest tables from which a player can be created. Each group of features adds its rows in a file of its own;
/// a test adds or replaces rows before it links the tables.
/// </summary>
public sealed partial class TableFixture
{
    public const string Version = "0.96";

    private readonly Table _table = Table.Create();

    public TableFixture()
    {
        _table.tableVersion = Version;
        _table.SubTable_String = new() { language = "English" };
        Add_Assets();
        Add_Account();
        Add_Dragons();
        Add_Modes();
        Add_Actions();
    }

    /// <summary>Adds a row to the table of its class, or replaces the one with that key.</summary>
    public TableFixture Add(object p_Key, object p_Row)
    {
        SubTable subTable = _table.subTable_Dic[p_Row.GetType().Name.Replace("SubTableItem_", "SubTable_", StringComparison.Ordinal)];
        var rows = (IDictionary)subTable.GetType().GetField("tableItem_Dic")!.GetValue(subTable)!;
        rows[p_Key] = p_Row;
        return this;
    }

    public TableFixture Add(AssetSubTableItem p_Row) => Add(p_Row.assetId, p_Row);

    public TableFixture Config(string p_Id, int p_Value) =>
        Add(p_Id, new SubTableItem_Config { id = p_Id, iV = p_Value, type = SubTable_Config.ConfigType.Int });

    public TableFixture Config(string p_Id, double p_Value) =>
        Add(p_Id, new SubTableItem_Config { id = p_Id, fV = LongFloat.Create(p_Value), type = SubTable_Config.ConfigType.Float });

    public TableFixture Config(string p_Id, string p_Value) =>
        Add(p_Id, new SubTableItem_Config { id = p_Id, sV = p_Value, type = SubTable_Config.ConfigType.String });

    public TableFixture Text(string p_Id, string p_Text)
    {
        _table.SubTable_String!.tableItem_Dic[p_Id] = p_Text;
        return this;
    }

    public Table Link()
    {
        _table.Contract();
        return _table;
    }

    partial void Add_Dragons();
}
