/*
 * Lists the experience figure for each guild contribution level, keyed by Level; requiredExp is a
 * long, so sums or comparisons with it should be done in long as well.
 */
namespace ROzuredura;

public sealed class SubTable_GuildContributionLevelExp : SubTable<int, SubTableItem_GuildContributionLevelExp>;

public sealed class SubTableItem_GuildContributionLevelExp : SubTableItem
{
    public int level;
    public long requiredExp;
}

public sealed class SubTableParser_GuildContributionLevelExp : SubTableParser<int, SubTableItem_GuildContributionLevelExp>
{
    protected override int Get_Key(TableRow p_Row) => p_Row.Int("Level");

    protected override SubTableItem_GuildContributionLevelExp Create(int p_Key, TableRow p_Row) => new()
    {
        level = p_Key,
        requiredExp = p_Row.Long("RequiredExp"),
    };
}
