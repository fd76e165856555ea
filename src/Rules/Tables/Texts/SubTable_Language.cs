/*
 * Lists languages by LanguageId: the parser turns a table row into an item of id and StrName, and
 * the table class adds nothing to its base lookup.
 */
namespace ROzuredura;

public sealed class SubTable_Language : SubTable<string, SubTableItem_Language>;

public sealed class SubTableItem_Language
{
    public string languageId = "";
    public string strName = "";
}

public sealed class SubTableParser_Language : SubTableParser<string, SubTableItem_Language>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("LanguageId");

    protected override SubTableItem_Language Create(string p_Key, TableRow p_Row) => new()
    {
        languageId = p_Key,
        strName = p_Row.String("StrName"),
    };
}
