/*
 * Defines the artifact table, keyed by the Id column. The parser fills the artifact's own fields
 * and then passes the same item to the ability parser, which works because an artifact is also an
 * ability item.
 */
namespace ROzuredura;

public sealed class SubTable_Artifact : SubTable<string, SubTableItem_Artifact>;

public sealed class SubTableItem_Artifact : SubTableItem_Ability
{
    public string artifactId = "";
    /// <summary>
    /// The position of the row, not a column, so moving rows in the table changes it.
    /// </summary>
    public int index;
    public int star;
    public string iconSpriteName = "";

    /// <summary>
    /// The id is built from the artifact's: "A1" gives "EnableUpgrade_A1".
    /// </summary>
    public string EnableUpgradeNotiId => $"EnableUpgrade_{artifactId}";
}

public sealed class SubTableParser_Artifact : SubTableParser<string, SubTableItem_Artifact>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_Artifact Create(string p_Key, TableRow p_Row)
    {
        var item = new SubTableItem_Artifact
        {
            artifactId = p_Key,
            index = p_Row.Index,
            star = p_Row.Int("Star"),
            iconSpriteName = p_Row.String("IconSpriteName"),
        };
        SubTableParser_Ability.ParseAbility(p_Row.Parser, item, p_Row.Index);
        return item;
    }
}
