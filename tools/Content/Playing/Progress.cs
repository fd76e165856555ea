/*
 * Plays one Balance for each seed and condenses the rows of a day into one row of the sheet. The
 * stage is averaged, while strength and duel take the middle value, which a single lucky seed
 * can't pull away.
 */
using System.Globalization;

namespace ROzuredura.Authoring;

/// <summary>How far players of different luck come. Those whom the server makes up follow in their steps.</summary>
internal static class Progress
{
    private const int Days = 42;

    private static readonly int[] Seeds = [1, 2, 3];

    public static Sheet Measure(ConsoleSurroundings clock, Table table)
    {
        var sheet = new Sheet("progress");
        sheet.Add(("Day", 0), ("Stage", 0), ("Strength", 1000), ("Duel", 0));
        foreach (IGrouping<string, BalanceRow> day in
            from seed in Seeds
            from row in new Balance(clock, table, seed).Play(Days)
            where row.When.StartsWith("day ", StringComparison.Ordinal)
            group row by row.When["day ".Length..])
            sheet.Add(
                ("Day", int.Parse(day.Key, CultureInfo.InvariantCulture)), ("Stage", (int)day.Average(static row => row.Stage)),
                ("Strength", Get_Middle(day.Select(static row => row.Strength))), ("Duel", Get_Middle(day.Select(static row => (double)row.Duel))));
        return sheet;
    }

    /// <summary>
    /// Three seeds give index 3 / 2 = 1, the middle of three sorted values. A day with only one row
    /// would throw here.
    /// </summary>
    private static long Get_Middle(IEnumerable<double> numbers) => (long)numbers.Order().ElementAt(Seeds.Length / 2);
}
