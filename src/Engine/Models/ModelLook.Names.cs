/*
 * Turns the name of a figure into its look by searching it for words such as "egg", "chest" or
 * "boss". FromName asks Read for names it does not know yet and keeps the answer. Read tries the
 * words in a fixed order and hands over to Egg, Goddess, Monster or Boss, or to DragonLook when
 * none fits. What the words leave open is drawn from a LookNames made from the same name.
 */
using System.Collections.Concurrent;
using ROzuredura.Engine.Models;

namespace ROzuredura.Engine;

public abstract partial record ModelLook
{
    /// <summary>
    /// Keyed by exact spelling, so "Egg" and "egg" have entries of their own although Says ignores
    /// case. Those who ask for the same name share one look.
    /// </summary>
    private static readonly ConcurrentDictionary<string, ModelLook> Known = new(StringComparer.Ordinal);

    /// <summary>
    /// Two rows of four: Monster adds 4 to the attribute for each step of its pick, so attribute 2
    /// with a pick of 1 takes entry 6.
    /// </summary>
    private static readonly (uint Body, uint Belly, uint Accent)[] MonsterPalettes =
    [
        (0x9A86DC, 0xE6DCFF, 0xFFC24C), (0xF2664B, 0xFFD8A0, 0x7A2E4E), (0x4AA8E8, 0xD8F4FF, 0x2E4A9A), (0x7AB84A, 0xF0F4B0, 0xC8486A),
        (0x7A7494, 0xD0C8E4, 0x5AF0D8), (0xE0708A, 0xFFE0E4, 0x6A3E9A), (0xC8965A, 0xFFE8C0, 0x4A8A7A), (0x5A5478, 0xB8A8E0, 0xFF5A6E),
    ];

    /// <summary>
    /// The first row with a matching word wins, so a name that matches both "bat" and "stone"
    /// becomes an Imp.
    /// </summary>
    private static readonly (string Words, CreatureKind Kind)[] MonsterKinds =
    [
        ("wisp spark jelly drip fog smoke whirlpool", CreatureKind.Wisp),
        ("imp moth bat thief mirror", CreatureKind.Imp),
        ("crab barnacle beetle worm snail anchor", CreatureKind.Beetle),
        ("stone knight golem chimney landlord caldera stump", CreatureKind.Golem),
        ("stick frog twig pollen ringer queen reed", CreatureKind.Mushling),
        ("ling ball lump bubbl puff", CreatureKind.Slime),
    ];

    /// <summary>Bosses who look like what they are called.</summary>
    private static readonly (string Word, CreatureLook Look)[] Characters =
    [
        ("chimney", new(CreatureKind.Chimney, 0xD0583E, 0xF08E5C, 0x7A3448)),
        ("anchor", new(CreatureKind.Anchor, 0x5E88C0, 0x6FC79A, 0xDDB06A)),
        ("stump", new(CreatureKind.Stump, 0xA06A42, 0xF2D6A0, 0x6DB03A)),
    ];

    /// <summary>
    /// The look that a name speaks of, always the same one: "dragon_common_03", "dragon_fire_epic_cinder_2", "monster_water_reed", "boss_tree_oldroot",
    /// "egg_super", "chest", "goddess_04", "dress_04". Unknown names are dragons.
    /// </summary>
    public static ModelLook FromName(string name) => Known.GetOrAdd(name, Read);

    /// <summary>
    /// The order of the tests decides where a name holds several words: "boss_chest" is a chest and
    /// "monster_egg" an egg. A new word must stand before those that should yield to it.
    /// </summary>
    private static ModelLook Read(string name)
    {
        var parts = new LookNames(name);
        // Rarity comes first; "super", "boost" and "debuff" are looked for only when the name
        // tells no rarity.
        if (Says(name, "egg")) return Egg(name) ?? Egg(Says(name, "super") ? 2 : Says(name, "boost") ? 1 : Says(name, "debuff") ? 3 : 0);
        if (Says(name, "chest") || Says(name, "treasure") || Says(name, "box"))
            return new CreatureLook(CreatureKind.Chest, 0xB8683C, 0x9A5232, 0xFFD24C) { Variant = parts.Stage };
        if (Says(name, "dress")) return Goddess(parts.Stage) with { Kind = CreatureKind.Dress };
        if (Says(name, "goddess") || Says(name, "cloth")) return Goddess(parts.Stage);
        if (Says(name, "orb") || Says(name, "sphere")) return new CreatureLook(CreatureKind.Orb, 0x8ACBFF, 0xFFFFFF, 0xFFD24C) { Glow = 0.15f };
        if (Says(name, "watcher")) return new CreatureLook(CreatureKind.Watcher, 0x5A3A9A, 0xFFF0E4, 0xFFA62E) { Size = 1.8f, Glow = 0.05f };
        if (Says(name, "boss")) return Boss(name, parts);
        return Says(name, "monster") ? Monster(name, parts) : DragonLook.FromName(name);
    }

    /// <summary>
    /// Finds the word anywhere, even inside a longer one: "box" is also found in "boxer".
    /// </summary>
    private static bool Says(string name, string word) => name.Contains(word, StringComparison.OrdinalIgnoreCase);

    /// <summary>What will hatch shows through the shell.</summary>
    private static CreatureLook? Egg(string name) =>
        Says(name, "rare") ? new(CreatureKind.Egg, 0xE4F6FF, 0x5AB0F4, 0x2F6FE0)
        : Says(name, "epic") ? new(CreatureKind.Egg, 0xF2DCFF, 0xB45AF0, 0xFF8AD0) { Variant = 1, Glow = 0.04f }
        : Says(name, "legendary") ? new(CreatureKind.Egg, 0xFFF3B0, 0xFFB02E, 0xFF6A3C) { Variant = 2, Glow = 0.08f } : null;

    private static CreatureLook Egg(int variant) => variant switch
    {
        1 => new(CreatureKind.Egg, 0xFFF0C8, 0xFFB84C, 0xFF8A3C) { Variant = variant, Glow = 0.06f },
        2 => new(CreatureKind.Egg, 0xE8D4FF, 0xB06BF2, 0x6AF0FF) { Variant = variant, Glow = 0.12f },
        3 => new(CreatureKind.Egg, 0xB0A8C0, 0x6A5A86, 0x8ACB5A) { Variant = variant },
        _ => new(CreatureKind.Egg, 0xFFF4E0, 0xC77BF2, 0xF2A53C),
    };

    private static CreatureLook Goddess(int variant)
    {
        (uint dress, uint hair, uint trim) = (variant % 6) switch
        {
            1 => (0x8AC8F8u, 0xFFE08Au, 0x3F7FE0u), 2 => (0xFFB0C8u, 0xA86A4Au, 0xE04A7Au), 3 => (0xB8E88Au, 0xFFC8D8u, 0x4AA85Au),
            4 => (0x5A4A9Au, 0xE4DCFFu, 0xFFC24Cu), 5 => (0xF26A4Au, 0x4A3046u, 0xFFD24Cu), _ => (0xFFFFFFu, 0xFFD98Au, 0xF2B83Cu),
        };
        // The colours repeat after six but Variant keeps the whole number: 7 wears the colours of
        // 1 and stays variant 7.
        return new(CreatureKind.Goddess, dress, hair, trim) { Variant = variant, Size = 1.1f };
    }

    private static CreatureLook Monster(string name, in LookNames parts)
    {
        // Is -1 when no row matches; the kind is then picked from the name.
        int known = Array.FindIndex(MonsterKinds, kind => Painting.Names.HasAnyWord(name, kind.Words));
        (uint body, uint belly, uint accent) = MonsterPalettes[(parts.Attribute + parts.Pick(1, 2) * 4) % MonsterPalettes.Length];
        // Sizes go in five steps from 0.92 to 1.12: stage 7 leaves 2 and gives 1.02.
        return new(known >= 0 ? MonsterKinds[known].Kind : (CreatureKind)parts.Pick(2, 6), body, belly, accent)
        {
            Variant = parts.Pick(3, 6), Size = 0.92f + parts.Stage % 5 * 0.05f,
        };
    }

    /// <summary>Of those without a look of their own two of three are old dragons, the others have outgrown their kind.</summary>
    private static ModelLook Boss(string name, in LookNames parts)
    {
        // Without a match FirstOrDefault gives a pair whose look is null, and the pattern lets it
        // fall through to the choices below.
        if (Characters.FirstOrDefault(character => Says(name, character.Word)).Look is { } own) return own with { Size = 1.8f, Glow = 0.04f };
        if (parts.Pick(11, 3) == 0) return Monster(name, parts) with { Size = 2.1f, Glow = 0.04f };
        // Starts from the dragon that the name itself gives, so whatever is not set here, such as
        // its colours, still follows from the name.
        return DragonLook.FromName(name) with
        {
            Horns = parts.Pick(12, DragonHorns.Crown, DragonHorns.Ram, DragonHorns.Curved), HornLength = 1.35f,
            Wings = parts.Pick(13, DragonWings.Bat, DragonWings.Feathers, DragonWings.Fins), Wingspan = 1.35f,
            Girth = 1.1f, Age = 1, HasShell = false, IsArmoured = true, Splendour = 2, Glow = 0.04f, Size = 1.9f,
        };
    }
}
