/*
 * Chooses a long-running job by the shape of the command line: saving into a folder, killing games
 * while they save, touching the game, or playing at random. The random jobs return 1 when they end
 * with a difference or a fault and 0 otherwise, so a script can rely on the exit code.
 */
using System.Globalization;
using ROzuredura.Tests.Framework.Connection;
using ROzuredura.Tests.Play;
using ROzuredura.Tests.Rules.Actions.RandomPlay;

namespace ROzuredura.Tests;

/// <summary>Does more than a test may take time for.</summary>
internal static class Program
{
    private static int Main(string[] args)
    {
        switch (args)
        {
            case [SaveKills.SavingRole, var folder]:
                SaveKills.Save(folder);
                return 0;
            case ["kills", var count]:
                SaveKills.Run(Number(count), Environment.TickCount);
                Console.WriteLine($"{count} killed games left whole files.");
                return 0;
            // The pattern needs exactly three words. "touches 5" without a seed falls through to
            // the default, where Number("touches") throws.
            case ["touches", var count, var seed]:
                return Touch(Number(count), Number(seed));
            default:
                // No arguments mean a million with seed 1; "500 7" means 500 with seed 7.
                return Play(args.Length > 0 ? Number(args[0]) : 1_000_000, args.Length > 1 ? Number(args[1]) : 1);
        }
    }

    /// <summary>Plays at random, perhaps in a culture and a time zone that a test can't change.</summary>
    private static int Play(int count, int seed)
    {
        var player = new RandomPlayer(seed);
        string? difference = player.Play(count);
        // Culture and time zone stand beside the hash so that runs of the same count and seed can
        // be compared across settings.
        Console.WriteLine(difference ?? $"{player.Hash} {CultureInfo.CurrentCulture.Name} {TimeZoneInfo.Local.Id}");
        return difference == null ? 0 : 1;
    }

    private static int Touch(int count, int seed)
    {
        using var player = new TouchPlayer(seed);
        string? fault = player.Play(count);
        foreach ((string name, int touches) in player.Touched.OrderBy(static pair => pair.Key)) Console.WriteLine($"{touches} {name}");
        Console.WriteLine(fault ?? $"Player {seed} met no fault.");
        return fault == null ? 0 : 1;
    }

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
