/*
 * Holds the set of known event item ids, one text row each; the inherited Append refuses a
 * repeated id, which is reported and ends the read.
 */
namespace ROzuredura;

public sealed class SubTable_EventItem : SubTable<string, SubTableItem_EventItem>;

public sealed class SubTableItem_EventItem
{
    public string eventItemId = "";
}

public sealed class SubTableParser_EventItem : SubTableParser<string, SubTableItem_EventItem>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("EventItemId");

    protected override SubTableItem_EventItem Create(string p_Key, TableRow p_Row) => new()
    {
        eventItemId = p_Key,
    };
}
