/*
 * Holds guides as ordered lists of target labels, read from numbered columns.
 */
namespace ROzuredura;

public sealed class SubTable_Guide : SubTable<string, SubTableItem_Guide>;

public sealed class SubTableItem_Guide : SubTableItem
{
    public string guideId = "";
    public List<string> targetLabel_List = [];
}

public sealed class SubTableParser_Guide : SubTableParser<string, SubTableItem_Guide>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("GuideId");

    protected override SubTableItem_Guide Create(string p_Key, TableRow p_Row) => new()
    {
        guideId = p_Key,
        targetLabel_List = p_Row.Strings("Target{0}", 20, StopAt.EmptyCell),
    };
}
