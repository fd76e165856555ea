using ROzuredura.Engine.Models;

namespace ROzuredura.Engine;

public sealed partial record DragonLook
{
    /// <summary>Body, belly and accent, by attribute.</summary>
    private static readonly (uint Body, uint Belly, uint Accent)[][] Palettes =
    [
        [
            (0xB06BF2, 0xFFD9F4, 0x5D35B8), (0xF2F0FF, 0xFFF3D0, 0xE0A83C), (0x8A86A8, 0xE6E0F4, 0x5AC8D8),
            (0xFFD04A, 0xFFF8D8, 0xE2574C), (0xF286B6, 0xFFF0F2, 0x8A5CE6), (0x6A5AA8, 0xC9B8E8, 0xFFC24C),
        ],
        [
            (0xFF5A4F, 0xFFE0A8, 0xFFB02E), (0xFF8A3C, 0xFFF0B8, 0xD83A4A), (0x5A4650, 0xFFB070, 0xFF5A3C),
            (0xE0406E, 0xFFD0C0, 0xFFC24C), (0xFFC53A, 0xFFF6D0, 0xF2664B), (0xB8403C, 0xF8C890, 0x4A2E4E),
        ],
        [
            (0x3FA9F5, 0xE4FBFF, 0x2E62D9), (0x34C9C4, 0xE2FFF4, 0xF2708A), (0xD4F2FF, 0xFFFFFF, 0x5AA8F0),
            (0x4A68D8, 0xC8E4FF, 0x8AF0F0), (0x6AD8F0, 0xF4FFFF, 0xFFB86A), (0x2E4A9A, 0x9AD0F8, 0xF0D060),
        ],
        [
            (0x6CCB4A, 0xF6F7B0, 0xF08A2C), (0x2FA878, 0xD8F8C8, 0xFFD04A), (0xB8DC4C, 0xFFFFE0, 0x4A9A5A),
            (0xFFA8C4, 0xFFF4F0, 0x5ABE6A), (0xA87850, 0xF0DCB0, 0x6CCB4A), (0x4A8A5A, 0xD0E8A0, 0xD85A7A),
        ],
    ];

    /// <summary>The dragons that are combined grade by grade: from a plain hatchling to a crowned one that shines.</summary>
    private static readonly DragonLook[] Grades =
    [
        Grade(0x8FDCA8, 0xF8FFE0, 0xFFC24C) with { Build = DragonBuild.Ball, Horns = DragonHorns.None, Ears = DragonEars.None, Crest = DragonCrest.Sprout, Wings = DragonWings.None, Tail = DragonTail.Point, Size = 0.80f },
        Grade(0xFFD24A, 0xFFFBE0, 0xF28A3C) with { Build = DragonBuild.Ball, Horns = DragonHorns.Nubs, Ears = DragonEars.Fins, Crest = DragonCrest.None, Wings = DragonWings.Bat, Tail = DragonTail.Spade, Wingspan = 0.55f, Size = 0.85f },
        Grade(0x5AB8F8, 0xEAFBFF, 0x2E6CE0) with { Horns = DragonHorns.Nubs, Crest = DragonCrest.None, Ears = DragonEars.Long, Wings = DragonWings.Fins, Tail = DragonTail.Fin, Wingspan = 0.65f, HeadSize = 1.08f, Size = 0.88f },
        Grade(0x6CCB4A, 0xF6F7B0, 0xF08A2C) with { Build = DragonBuild.Crawler, Horns = DragonHorns.None, Crest = DragonCrest.Plates, Ears = DragonEars.None, Wings = DragonWings.Leaves, Tail = DragonTail.Club, Wingspan = 0.7f, Size = 0.92f },
        Grade(0xFF5A4F, 0xFFE0A8, 0xFFB02E) with { Horns = DragonHorns.Curved, Crest = DragonCrest.Spikes, Wings = DragonWings.Bat, Tail = DragonTail.Spade, Wingspan = 0.95f, Size = 0.95f },
        Grade(0x34C9B4, 0xE2FFE8, 0xF26C9A) with { Build = DragonBuild.Serpent, Horns = DragonHorns.Antlers, Crest = DragonCrest.Sail, Ears = DragonEars.Fins, Wings = DragonWings.Fins, Tail = DragonTail.Fin, Wingspan = 0.95f, Size = 0.98f },
        Grade(0xB06BF2, 0xFFD9F4, 0x5D35B8) with { Build = DragonBuild.Crawler, Horns = DragonHorns.Ram, Crest = DragonCrest.Mane, Ears = DragonEars.None, Wings = DragonWings.Bat, Tail = DragonTail.Tuft, Pattern = DragonPattern.Stripes, Size = 1.02f },
        Grade(0xFF8A3C, 0xFFF0B8, 0xD83A4A) with { Horns = DragonHorns.Swept, Crest = DragonCrest.Flame, Ears = DragonEars.Tufts, Wings = DragonWings.Feathers, Tail = DragonTail.Flame, Pattern = DragonPattern.Tips, Wingspan = 1.1f, Neck = 0.06f, Glow = 0.04f, Size = 1.06f },
        Grade(0x4A5E9E, 0xB8E0FF, 0x7AF0FF) with { Build = DragonBuild.Serpent, Horns = DragonHorns.Swept, HornLength = 1.2f, Crest = DragonCrest.Spikes, Ears = DragonEars.Fins, Wings = DragonWings.Double, Tail = DragonTail.Flame, Pattern = DragonPattern.Spots, Wingspan = 1.15f, Neck = 0.08f, Glow = 0.06f, Size = 1.10f },
        Grade(0x5A5478, 0xE8C8F0, 0xE8425A) with { Horns = DragonHorns.Crown, HornLength = 1.15f, Crest = DragonCrest.Plates, Wings = DragonWings.Bat, Tail = DragonTail.Club, Pattern = DragonPattern.Saddle, Wingspan = 1.3f, IsArmoured = true, Size = 1.16f },
        Grade(0xFFF6E0, 0xFFE9B0, 0xF2B83C) with { Horns = DragonHorns.Crown, HornLength = 1.35f, Crest = DragonCrest.Mane, Ears = DragonEars.Tufts, Wings = DragonWings.Feathers, Tail = DragonTail.Flame, Wingspan = 1.4f, Neck = 0.10f, IsArmoured = true, Glow = 0.10f, Size = 1.24f },
    ];

    /// <summary>"dragon_common_07" is the eighth common grade; other names speak of attribute, rarity, line and stage.</summary>
    public static new DragonLook FromName(string name)
    {
        var parts = new LookNames(name);
        if (name.Contains("common", StringComparison.OrdinalIgnoreCase)) return Grades[Math.Min(parts.Stage, Grades.Length - 1)];
        return Grow(DragonLines.Find(name) ?? Invent(parts, Palettes[parts.Attribute]), parts);
    }

    private static DragonLook Invent(in LookNames parts, (uint Body, uint Belly, uint Accent)[] palettes)
    {
        (uint body, uint belly, uint accent) = parts.Pick(1, palettes);
        return Grade(body, belly, accent) with
        {
            Build = parts.Pick(2, DragonBuild.Upright, DragonBuild.Crawler, DragonBuild.Serpent, DragonBuild.Upright, DragonBuild.Crawler),
            Horns = parts.Pick(3, DragonHorns.Curved, DragonHorns.Swept, DragonHorns.Ram, DragonHorns.Antlers, DragonHorns.Single, DragonHorns.Crown),
            Ears = (DragonEars)parts.Pick(4, 5),
            Crest = (DragonCrest)parts.Pick(5, 7),
            Wings = (DragonWings)(1 + parts.Pick(6, 5)),
            Tail = (DragonTail)parts.Pick(7, 7),
            Muzzle = (DragonMuzzle)parts.Pick(8, 4),
            Pattern = (DragonPattern)parts.Pick(9, 5),
            Girth = 0.92f + parts.Pick(10, 5) * 0.045f,
        };
    }

    /// <summary>With every stage the head gets smaller for the body, horns, wings and neck grow, and the best end in armour and light.</summary>
    private static DragonLook Grow(DragonLook line, in LookNames parts)
    {
        float age = Math.Min(parts.Stage, 5) / 5f;
        return line with
        {
            HeadSize = 1.12f - age * 0.20f,
            HornLength = 0.5f + age * 0.85f,
            Wingspan = 0.62f + age * 0.8f,
            Neck = age * 0.14f,
            IsArmoured = parts.Stage >= 5 || parts.Rarity >= 2 && parts.Stage >= 2,
            Glow = line.Glow + (parts.Stage >= 5 ? 0.05f : 0),
            Size = 0.88f + age * 0.34f + parts.Rarity * 0.02f,
        };
    }

    private static DragonLook Grade(uint body, uint belly, uint accent) => new()
    {
        Body = Color.Of(body), Belly = Color.Of(belly), Accent = Color.Of(accent),
    };
}
