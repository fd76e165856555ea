/*
 * Holds the FAQ entries: the parser stores an icon sprite name and the string ids of question and
 * answer. The texts are looked up through the item's table on each read, so the item needs its
 * table before StrQuestion or StrAnswer is used.
 */
namespace ROzuredura;

public sealed class SubTable_FAQ : SubTable<string, SubTableItem_FAQ>;

public sealed class SubTableItem_FAQ : SubTableItem
{
    public string id = "";
    public string iconSpriteName = "";
    public string strId_Question = "";
    public string strId_Answer = "";

    public string StrQuestion => table.Get_String(strId_Question);
    public string StrAnswer => table.Get_String(strId_Answer);
}

public sealed class SubTableParser_FAQ : SubTableParser<string, SubTableItem_FAQ>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_FAQ Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        iconSpriteName = p_Row.String("IconSpriteName"),
        strId_Question = p_Row.String("StrId_Question"),
        strId_Answer = p_Row.String("StrId_Answer"),
    };
}
