using ROzuredura.Engine.Painting;

namespace ROzuredura.Engine.Models;

/// <summary>
/// Reads names such as "dragon_fire_epic_cinder_2": what is said holds, the rest follows
/// from the name without its number, so that all stages of a line are kin.
/// </summary>
internal readonly ref struct LookNames
{
    private static readonly string[] Attributes = ["neutral", "fire", "water", "tree"], Rarities = ["rare", "epic", "legendary", "chronicle"];

    private readonly uint _seed;

    public LookNames(string name)
    {
        string line = name.TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9');
        Stage = int.TryParse(name.AsSpan(line.Length), out int stage) ? stage : 0;
        _seed = Names.Hash(line.ToLowerInvariant());
        Attribute = IndexOf(name, Attributes) ?? Pick(99, Attributes.Length);
        Rarity = IndexOf(name, Rarities) ?? 0;
    }

    public int Stage { get; }
    public int Attribute { get; }
    public int Rarity { get; }

    /// <summary>A choice that belongs to the line. Each question has its own number.</summary>
    public int Pick(int question, int count)
    {
        uint mixed = (_seed ^ (uint)question * 0x9E3779B9) * 0x85EBCA6B;
        mixed = (mixed ^ mixed >> 13) * 0xC2B2AE35;
        return (int)((mixed ^ mixed >> 16) % (uint)count);
    }

    public T Pick<T>(int question, params ReadOnlySpan<T> choices) => choices[Pick(question, choices.Length)];

    private static int? IndexOf(string name, string[] words)
    {
        int found = Array.FindIndex(words, word => name.Contains(word, StringComparison.OrdinalIgnoreCase));
        return found < 0 ? null : found;
    }
}
