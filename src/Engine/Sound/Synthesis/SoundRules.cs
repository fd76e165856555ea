/*
 * Picks a sound for a name by looking for known words inside it. Find walks the rules from top to
 * bottom and stops at the first hit, so their order decides when a name fits several.
 */
namespace ROzuredura.Engine.Synthesis;

/// <summary>Which sound stands in for a name of its own: the first rule with a word of the name.</summary>
internal static class SoundRules
{
    private const string Otherwise = "Click";

    /// <summary>
    /// Narrow rules must stand above broad ones: "CriticalHit" gives HitCritical only because that
    /// rule comes before Hit. Keep exactly one space between words, as a doubled one would yield an
    /// empty word, which every name contains.
    /// </summary>
    private static readonly (string Words, string Sound)[] Rules =
    [
        ("bgm music theme", "Music/World1"),
        ("fail error disallow lack", "Error"),
        ("warning alarm danger", "Warning"),
        ("critical", "HitCritical"),
        ("hit damage attack", "Hit"),
        ("die death defeat lose", "Defeated"),
        ("roar boss monster", "Roar"),
        ("win victory clear", "Victory"),
        ("hatch born", "Hatch"),
        ("egg shake", "EggShake"),
        ("combine merge mix", "Combine"),
        ("evol awake transcend", "Evolve"),
        ("levelup upgrade enhance", "LevelUp"),
        ("coin gold money buy sell", "Coin"),
        ("gem cash diamond", "Gem"),
        ("box chest treasure", "Chest"),
        ("reward success get receive", "Reward"),
        ("info notice message alert", "Notice"),
        ("open show", "Open"),
        ("close hide back cancel", "Back"),
        ("toggle switch tab", "Switch"),
        ("fire flame", "Fire"),
        ("water ice", "Ice"),
        ("tree leaf", "Leaf"),
        ("bolt light", "Bolt"),
        ("shot shoot throw", "Shot"),
        ("fly move swing", "Whoosh"),
        ("spawn appear pop", "Pop"),
        ("count tick", "Tick"),
    ];

    public static string Find(string name)
    {
        // Words match anywhere in the name and in any case, so "evol" also catches "Evolution".
        foreach ((string words, string sound) in Rules)
        foreach (Range word in words.AsSpan().Split(' '))
            if (name.AsSpan().Contains(words.AsSpan()[word], StringComparison.OrdinalIgnoreCase)) return sound;
        return Otherwise;
    }
}
