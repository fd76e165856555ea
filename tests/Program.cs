using System.Globalization;
using ROzuredura.Tests.Rules.Actions.RandomPlay;

namespace ROzuredura.Tests;

/// <summary>Plays longer than a test may take, or in a culture and a time zone that a test can't change. Takes the number of actions and the seed.</summary>
internal static class Program
{
    private static int Main(string[] args)
    {
        int count = args.Length > 0 ? int.Parse(args[0], CultureInfo.InvariantCulture) : 1_000_000;
        int seed = args.Length > 1 ? int.Parse(args[1], CultureInfo.InvariantCulture) : 1;
        var player = new RandomPlayer(seed);
        string? difference = player.Play(count);
        Console.WriteLine(difference ?? $"{player.Hash} {CultureInfo.CurrentCulture.Name} {TimeZoneInfo.Local.Id}");
        return difference == null ? 0 : 1;
    }
}
