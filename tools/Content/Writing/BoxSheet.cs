/*
 * Collects the rows of the table RandomBox for the sheet writers that share it. Add writes a
 * single row with several assets, whereas AddChoice writes one row for each asset under the same
 * box id, told apart by weight.
 */
namespace ROzuredura.Authoring;

/// <summary>Boxes with certain contents. All generated boxes share one table.</summary>
internal sealed class BoxSheet
{
    public Sheet Boxes { get; } = new("RandomBox");

    public void Add(string id, string icon, string name, string seed, params (string Asset, int Count)[] contents)
    {
        List<(string, object?)> cells =
        [
            ("randomBoxId", id), ("IconName", icon), ("StrId_Name", name), ("SeedOffsetId", seed), ("Probability", 100), ("SubGroupIndex", 0),
            ("WeightInSubGroup", 0)
        ];
        // Min and Max are equal, so the amount is fixed. The first asset fills the columns ending
        // in _0.
        for (int i = 0; i < contents.Length; i++)
            cells.AddRange([($"AssetId_{i}", contents[i].Asset), ($"Min_{i}", contents[i].Count), ($"Max_{i}", contents[i].Count)]);
        Boxes.Add([.. cells]);
    }

    /// <summary>One of several single things, by weight.</summary>
    public void AddChoice(string id, string icon, string name, string seed, IEnumerable<(string Asset, int Weight)> choices)
    {
        // A weight of 0 yields no row, so callers may pass all candidates and rule some out by
        // weight.
        foreach ((string asset, int weight) in choices.Where(choice => choice.Weight > 0))
            Boxes.Add(
                ("randomBoxId", id), ("IconName", icon), ("StrId_Name", name), ("SeedOffsetId", seed), ("Probability", 100), ("SubGroupIndex", 0),
                ("WeightInSubGroup", weight), ("AssetId_0", asset), ("Min_0", 1), ("Max_0", 1));
    }
}
