/*
 * Keeps a table of hand-made dragon looks and finds one by a word inside a longer name. Line turns
 * a build and three colours into a basic look, and each table entry refines it through a with
 * expression. Find cuts a name at its underscores and asks the table for each piece, so prefixes
 * and suffixes do no harm. The table is filled once, when the class is first used, and its looks
 * are handed out as they are, not copied.
 */
using static ROzuredura.Engine.DragonBuild;

namespace ROzuredura.Engine.Models;

/// <summary>Dragons that were thought up one by one. Every other name gets its parts by chance.</summary>
internal static class DragonLines
{
    /// <summary>
    /// What an entry leaves out keeps the default of DragonLook, which is not the same as writing
    /// None: drizzle is given no horns outright, while thimble says nothing about them. Case does
    /// not matter in keys, but a key must not contain an underscore, since Find only looks up the
    /// pieces between them. Writing the same key twice raises no error; the later entry silently
    /// replaces the earlier one. Where they are given, Girth stays between 1.05 and 1.12 and Glow
    /// between 0.03 and 0.10.
    /// </summary>
    private static readonly Dictionary<string, DragonLook> Known = new(StringComparer.OrdinalIgnoreCase)
    {
        ["pebble"] = Line(Bulwark, 0x9A96B0, 0xE8E4F2, 0x6FC8B8) with { Horns = DragonHorns.Ram, Ears = DragonEars.None, Crest = DragonCrest.Plates, Wings = DragonWings.Fins, Tail = DragonTail.Club, Pattern = DragonPattern.Spots, Girth = 1.08f },
        ["thimble"] = Line(Upright, 0xC8D4E8, 0xFFFFFF, 0xE890B8) with { Ears = DragonEars.Long, Crest = DragonCrest.None, Wings = DragonWings.Double, Tail = DragonTail.Tuft, Muzzle = DragonMuzzle.Snub, Girth = 1.05f },
        ["moth"] = Line(Upright, 0xE8D8BC, 0xFFFBEE, 0xA87AC8) with { Horns = DragonHorns.Antlers, Ears = DragonEars.Tufts, Crest = DragonCrest.Mane, Wings = DragonWings.Leaves, Tail = DragonTail.Tuft, Muzzle = DragonMuzzle.Snub, Pattern = DragonPattern.Tips },
        ["quill"] = Line(Wyvern, 0x5A6AB0, 0xF0E8D8, 0xF4F0FF) with { Horns = DragonHorns.Swept, Ears = DragonEars.Tufts, Wings = DragonWings.Feathers, Tail = DragonTail.Leaf, Muzzle = DragonMuzzle.Beak },
        ["lantern"] = Line(Serpent, 0x4A4A7A, 0xFFE08A, 0xFFB83C) with { Horns = DragonHorns.Single, Ears = DragonEars.None, Crest = DragonCrest.Flame, Wings = DragonWings.Fins, Tail = DragonTail.Flame, Glow = 0.08f },
        ["hourglass"] = Line(Wyvern, 0xE8C068, 0xFFF4D8, 0x5A3E9A) with { Horns = DragonHorns.Crown, Crest = DragonCrest.Sail, Wings = DragonWings.Bat, Tail = DragonTail.Spade, Muzzle = DragonMuzzle.Long, Pattern = DragonPattern.Saddle, Glow = 0.05f },

        ["cinder"] = Line(Wyvern, 0x5A4650, 0xFFB070, 0xFF5A3C) with { Horns = DragonHorns.Curved, Wings = DragonWings.Bat, Tail = DragonTail.Flame, Pattern = DragonPattern.Tips },
        ["toast"] = Line(Crawler, 0xE8A45C, 0xFFF0C8, 0xB8582E) with { Ears = DragonEars.Long, Crest = DragonCrest.None, Wings = DragonWings.Bat, Tail = DragonTail.Tuft, Muzzle = DragonMuzzle.Snub, Pattern = DragonPattern.Saddle, Girth = 1.1f },
        ["kiln"] = Line(Bulwark, 0xB8503C, 0xF8C890, 0x4A3046) with { Horns = DragonHorns.Ram, Ears = DragonEars.None, Crest = DragonCrest.Plates, Wings = DragonWings.Bat, Tail = DragonTail.Club, Girth = 1.12f },
        ["saffron"] = Line(Serpent, 0xFF9A2C, 0xFFF0B0, 0xD83A6A) with { Horns = DragonHorns.Antlers, Ears = DragonEars.Tufts, Crest = DragonCrest.Mane, Wings = DragonWings.Feathers, Tail = DragonTail.Flame },
        ["noon"] = Line(Upright, 0xFFCE3C, 0xFFFBE0, 0xFF6A3C) with { Horns = DragonHorns.Crown, Ears = DragonEars.Tufts, Crest = DragonCrest.Mane, Wings = DragonWings.Feathers, Tail = DragonTail.Flame, Glow = 0.08f },
        ["furnace"] = Line(Crawler, 0x4A3A4A, 0xFF9A4A, 0xFF4A2C) with { Horns = DragonHorns.Ram, Ears = DragonEars.None, Crest = DragonCrest.Flame, Wings = DragonWings.Bat, Tail = DragonTail.Club, Muzzle = DragonMuzzle.Long, Girth = 1.1f, Glow = 0.05f },

        ["drizzle"] = Line(Upright, 0x8ACBF0, 0xF4FFFF, 0x4A74E0) with { Horns = DragonHorns.None, Ears = DragonEars.Leaves, Crest = DragonCrest.Sprout, Wings = DragonWings.Double, Tail = DragonTail.Leaf, Muzzle = DragonMuzzle.Snub },
        ["minnow"] = Line(Serpent, 0x4ABEE8, 0xE8FFF8, 0xFF9A6A) with { Horns = DragonHorns.None, Crest = DragonCrest.Sail, Wings = DragonWings.Fins, Tail = DragonTail.Fin, Pattern = DragonPattern.Stripes },
        ["pearl"] = Line(Bulwark, 0xF0ECFA, 0xFFF4F8, 0x7AB8E8) with { Ears = DragonEars.Fins, Crest = DragonCrest.Plates, Wings = DragonWings.Fins, Tail = DragonTail.Club, Muzzle = DragonMuzzle.Snub, Girth = 1.08f, Glow = 0.03f },
        ["brine"] = Line(Serpent, 0x2E5A9A, 0xB8F0E8, 0x4AE0C0) with { Horns = DragonHorns.Swept, Wings = DragonWings.Fins, Tail = DragonTail.Fin, Muzzle = DragonMuzzle.Long, Pattern = DragonPattern.Spots },
        ["tidebell"] = Line(Wyvern, 0x34C9C4, 0xE8FFF4, 0xF2A0C8) with { Horns = DragonHorns.Antlers, Ears = DragonEars.Fins, Crest = DragonCrest.Sail, Wings = DragonWings.Fins, Tail = DragonTail.Fin, Glow = 0.05f },
        ["underlight"] = Line(Serpent, 0x2A2E5E, 0x7AF0FF, 0x4AF0C8) with { Horns = DragonHorns.Single, Ears = DragonEars.Fins, Wings = DragonWings.Double, Tail = DragonTail.Flame, Pattern = DragonPattern.Spots, Glow = 0.10f },

        ["acorn"] = Line(Crawler, 0xA87850, 0xF0DCB0, 0x6CCB4A) with { Ears = DragonEars.None, Crest = DragonCrest.Sprout, Wings = DragonWings.Leaves, Tail = DragonTail.Leaf, Muzzle = DragonMuzzle.Snub, Pattern = DragonPattern.Saddle },
        ["clover"] = Line(Bloom, 0x5AC85A, 0xF4FFD8, 0x1E8A5A) with { Horns = DragonHorns.None, Ears = DragonEars.Leaves, Crest = DragonCrest.Sprout, Wings = DragonWings.Leaves, Tail = DragonTail.Leaf },
        ["bramble"] = Line(Wyvern, 0x4A7A4A, 0xD8E8A0, 0xC84A6A) with { Horns = DragonHorns.Swept, Ears = DragonEars.Tufts, Wings = DragonWings.Bat, Tail = DragonTail.Club, Muzzle = DragonMuzzle.Beak, Pattern = DragonPattern.Stripes },
        ["toadstool"] = Line(Bloom, 0xE2574C, 0xFFF8EC, 0xFFE4C4) with { Ears = DragonEars.Long, Crest = DragonCrest.None, Wings = DragonWings.Leaves, Tail = DragonTail.Tuft, Muzzle = DragonMuzzle.Snub, Pattern = DragonPattern.Spots, Girth = 1.1f },
        ["oldroot"] = Line(Crawler, 0x7A5A46, 0xD8C8A0, 0x5ABE5A) with { Horns = DragonHorns.Antlers, Ears = DragonEars.Leaves, Crest = DragonCrest.Mane, Wings = DragonWings.Leaves, Tail = DragonTail.Leaf, Girth = 1.1f },
        ["worldseed"] = Line(Bloom, 0x2E9A72, 0xFFF4B8, 0xFFD24A) with { Horns = DragonHorns.Antlers, Ears = DragonEars.Leaves, Crest = DragonCrest.Mane, Wings = DragonWings.Leaves, Tail = DragonTail.Leaf, Glow = 0.08f },
    };

    /// <summary>
    /// Returns the shared look from the table, so a caller who needs another age or colour should
    /// derive a copy using with. The result is null when no piece is known, and the caller has to
    /// supply a look then. A null name throws.
    /// </summary>
    public static DragonLook? Find(string name)
    {
        // The first known piece from the left wins: "moth_cinder" gives the moth. Pieces must
        // match whole, so "pebbles" finds nothing, and the empty pieces of a name such as
        // "_pebble" are passed over because no key is empty.
        foreach (string part in name.Split('_'))
            if (Known.TryGetValue(part, out DragonLook? look)) return look;
        return null;
    }

    /// <summary>
    /// Sets just what every entry must state. The look it returns is only a starting point, because
    /// with copies it and changes the copy; horns, wings, tail and the rest still have their
    /// defaults here.
    /// </summary>
    private static DragonLook Line(DragonBuild build, uint body, uint belly, uint accent) => new()
    {
        Build = build, Body = Color.Of(body), Belly = Color.Of(belly), Accent = Color.Of(accent),
    };
}
