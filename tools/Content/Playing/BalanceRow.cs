using System.Globalization;

namespace ROzuredura.Authoring;

/// <summary>How a player stands at a moment.</summary>
/// <param name="Strength">Of his six best dragons together, as a league counts it.</param>
/// <param name="Duel">His best one so far.</param>
/// <param name="PlayGold">What an hour of play brought since the row before.</param>
/// <param name="AwayGold">What an hour away brought since the row before.</param>
/// <param name="NewThings">What was new since the row before: dragons, levels, worlds, places, things of the lab, boss steps.</param>
/// <param name="LongestWait">The longest play without anything new since the row before, in minutes.</param>
internal sealed record BalanceRow(
    string When, double PlayedHours, int Stage, int Level, int Dragons, string BestDragon, double Strength, long Duel, long Gold,
    double PlayGold, double AwayGold, long Gems, long Dreams, long Jewels, int NewThings, double LongestWait)
{
    public const string Titles = """
        | When | Played | Stage | Level | Dragons met | Best dragon | Strength | Gold | An hour's play | An hour away | Gems | Dragon Dreams | Ancient Jewels | New things | Longest wait |
        |---|---|---|---|---|---|---|---|---|---|---|---|---|---|---|
        """;

    public override string ToString() => string.Create(CultureInfo.InvariantCulture,
        $"| {When} | {PlayedHours:0.0} h | {Stage} | {Level} | {Dragons} | {BestDragon} | {Strength:#,0} | "
        + $"{Gold:#,0} | {PlayGold:#,0} | {AwayGold:#,0} | {Gems:#,0} | {Dreams:#,0} | {Jewels:#,0} | {NewThings} | {LongestWait:0.0} min |");
}
