/*
 * Maps seed offset ids to whole numbers, one text row each, for tables such as the random boxes to
 * name by id.
 */
namespace ROzuredura;

public sealed class SubTable_SeedOffset : SubTable<string, SubTableItem_SeedOffset>
{
    /// <summary>Whether a hatch or a combine skips a grade.</summary>
    public const string CombineJump = "CombineJump";
}

public sealed class SubTableItem_SeedOffset
{
    public string seedOffsetId = "";
    public int seedOffset;
}

public sealed class SubTableParser_SeedOffset : SubTableParser<string, SubTableItem_SeedOffset>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("SeedOffsetId");

    /// <summary>
    /// An empty SeedOffset cell reads as 0 without a report.
    /// </summary>
    protected override SubTableItem_SeedOffset Create(string p_Key, TableRow p_Row) => new()
    {
        seedOffsetId = p_Key,
        seedOffset = p_Row.Int("SeedOffset"),
    };
}
