/*
 * Builds a finished DragonLook from a name. FromName splits the name with LookNames and takes one
 * of two roads: a common dragon comes ready-made out of Grades, while another starts from the base
 * look that DragonLines finds, or else Invent puts together, and Grow then ages it to its stage.
 * Table entries and invented looks both start from Grade, which sets three colours and leaves the
 * rest to the defaults. The tables are only read here, and each with-expression makes a copy, so a
 * base look stays as it was.
 */
using System.Numerics;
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
        Grade(0x8FDCA8, 0xF8FFE0, 0xFFC24C) with { Build = DragonBuild.Ball, Age = 0, Horns = DragonHorns.None, Ears = DragonEars.None, Crest = DragonCrest.Sprout, Wings = DragonWings.None, Tail = DragonTail.Point, Size = 0.76f },
        Grade(0xFFD24A, 0xFFFBE0, 0xF28A3C) with { Build = DragonBuild.Ball, Age = 0.1f, Horns = DragonHorns.Nubs, Ears = DragonEars.Fins, Crest = DragonCrest.None, Wings = DragonWings.Bat, Tail = DragonTail.Spade, Wingspan = 0.55f, Size = 0.82f },
        Grade(0x5AB8F8, 0xEAFBFF, 0x2E6CE0) with { Age = 0.22f, Horns = DragonHorns.Nubs, Crest = DragonCrest.Sail, Ears = DragonEars.Long, Wings = DragonWings.Fins, Tail = DragonTail.Fin, Wingspan = 0.55f, Size = 0.94f, Skin = DragonSkin.Wet },
        Grade(0x6CCB4A, 0xF6F7B0, 0xF08A2C) with { Build = DragonBuild.Crawler, Age = 0.36f, Horns = DragonHorns.None, Crest = DragonCrest.Plates, Ears = DragonEars.None, Wings = DragonWings.Leaves, Tail = DragonTail.Club, Wingspan = 0.62f, Size = 0.96f, Skin = DragonSkin.Moss },
        Grade(0xFF5A4F, 0xFFE0A8, 0xFFB02E) with { Age = 0.5f, Horns = DragonHorns.Curved, HornLength = 0.85f, Crest = DragonCrest.Spikes, Wings = DragonWings.Bat, Tail = DragonTail.Spade, Wingspan = 0.85f, Size = 0.98f, Skin = DragonSkin.Ember },
        Grade(0x34C9B4, 0xE2FFE8, 0xF26C9A) with { Build = DragonBuild.Serpent, Age = 0.66f, Horns = DragonHorns.Antlers, HornLength = 0.9f, Crest = DragonCrest.Sail, Ears = DragonEars.Fins, Wings = DragonWings.Fins, Tail = DragonTail.Fin, Wingspan = 0.85f, Size = 0.98f, Skin = DragonSkin.Wet },
        Grade(0xB06BF2, 0xFFD9F4, 0x5D35B8) with { Build = DragonBuild.Bulwark, Age = 0.78f, Horns = DragonHorns.Ram, Crest = DragonCrest.Spikes, Ears = DragonEars.None, Wings = DragonWings.None, Tail = DragonTail.Club, Pattern = DragonPattern.Stripes, Size = 1.06f },
        Grade(0xFF8A3C, 0xFFF0B8, 0xD83A4A) with { Build = DragonBuild.Wyvern, Age = 0.84f, Horns = DragonHorns.Swept, Crest = DragonCrest.Flame, Ears = DragonEars.Tufts, Wings = DragonWings.Feathers, Tail = DragonTail.Flame, Pattern = DragonPattern.Tips, Wingspan = 1.08f, Glow = 0.04f, Size = 1.04f, Skin = DragonSkin.Ember, Splendour = 1 },
        Grade(0x4A5E9E, 0xB8E0FF, 0x7AF0FF) with { Build = DragonBuild.Serpent, Age = 1, Horns = DragonHorns.Swept, HornLength = 1.2f, Crest = DragonCrest.Spikes, Ears = DragonEars.Fins, Wings = DragonWings.Double, Tail = DragonTail.Flame, Pattern = DragonPattern.Spots, Wingspan = 1.15f, Glow = 0.05f, Size = 1.06f, Skin = DragonSkin.Wet, Splendour = 2 },
        Grade(0x5A5478, 0xE8C8F0, 0xE8425A) with { Age = 1, Horns = DragonHorns.Crown, HornLength = 1.15f, Crest = DragonCrest.Plates, Wings = DragonWings.Bat, Tail = DragonTail.Club, Pattern = DragonPattern.Saddle, Wingspan = 1.12f, IsArmoured = true, Size = 1.10f, Skin = DragonSkin.Ember, Splendour = 2 },
        Grade(0xFFF6E0, 0xFFE9B0, 0xF2B83C) with { Age = 1, Horns = DragonHorns.Crown, HornLength = 1.3f, Crest = DragonCrest.Mane, Ears = DragonEars.Tufts, Wings = DragonWings.Feathers, Tail = DragonTail.Flame, Wingspan = 1.15f, IsArmoured = true, Glow = 0.06f, Size = 1.16f, Splendour = 4 },
    ];

    /// <summary>The last stage of a line, by rarity.</summary>
    private static readonly int[] LastStages = [3, 4, 3, 2];

    /// <summary>The number that names give to dragons beyond their last stage.</summary>
    private const int Awakened = 7;

    /// <summary>"dragon_common_07" is the eighth common grade; other names speak of attribute, rarity, line and stage.</summary>
    public static new DragonLook FromName(string name)
    {
        var parts = new LookNames(name);
        // The word may stand anywhere in the name, and attribute, rarity and line then have no
        // say. Only the upper end is clamped: stage 14 gives index 10, the last of eleven grades,
        // but a stage must not be negative.
        if (name.Contains("common", StringComparison.OrdinalIgnoreCase)) return Grades[Math.Min(parts.Stage, Grades.Length - 1)];
        // Invent runs only when DragonLines finds nothing. The attribute then picks the row of
        // Palettes and must be 0 to 3.
        return Grow(DragonLines.Find(name) ?? Invent(parts, Palettes[parts.Attribute]), parts);
    }

    /// <summary>
    /// Age, Size, Wingspan and HornLength are not set here, because Grow overwrites them.
    /// </summary>
    private static DragonLook Invent(in LookNames parts, (uint Body, uint Belly, uint Accent)[] palettes)
    {
        (uint body, uint belly, uint accent) = parts.Pick(1, palettes);
        // Each trait hands Pick its own first number. The plain counts match the enums, such as 7
        // crests and 4 muzzles, so a new enum member needs a higher count here too. Wings add 1 to
        // step over None.
        return Grade(body, belly, accent) with
        {
            Build = parts.Pick(2, DragonBuild.Upright, DragonBuild.Crawler, DragonBuild.Serpent, DragonBuild.Wyvern, DragonBuild.Bulwark, DragonBuild.Bloom),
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

    /// <summary>
    /// With every stage a dragon grows out of its pale, chubby hatchling: first come horns and wings, then markings and crest,
    /// and the last ones command their element, the rarer the grander.
    /// </summary>
    private static DragonLook Grow(DragonLook line, in LookNames parts)
    {
        // The clamp keeps age from passing 1, and no entry of LastStages is zero, so the division
        // below holds. With rarity 1 the last stage is 4 and stage 2 has age 0.5; with rarity 3
        // stage 1 is already as old.
        int last = LastStages[parts.Rarity], stage = Math.Min(parts.Stage, last);
        float age = stage / (float)last;
        // This asks parts.Stage, since the clamped stage ends at 4 and could not reach 7.
        bool isAwakened = parts.Stage >= Awakened;
        // For rarity 0 to 3 an awakened dragon gets 2, 3, 4, 4, the last stage 1, 2, 3, 4, and the
        // one before it 0, 0, 1, 2.
        int splendour = isAwakened ? Math.Min(4, parts.Rarity + 2) : stage == last ? parts.Rarity + 1 : stage == last - 1 ? Math.Max(0, parts.Rarity - 1) : 0;
        // HornLength is tied to the limits in AddHorns: 0 gives no horns, 0.55 lies under 0.6 and
        // gives nubs, and from age 0.5 on it is at least 0.81 and shows the true form. Skin
        // follows the attribute, 0 to 3 becoming Pearl, Ember, Wet and Moss, whatever the base
        // look had.
        return line with
        {
            Age = age,
            Body = Ripen(line.Body, age),
            HornLength = stage == 0 ? 0 : age < 0.4f ? 0.55f : 0.40f + age * 0.82f,
            Wingspan = 0.36f + age * 0.72f + parts.Rarity * 0.03f,
            Pattern = age < 0.3f ? DragonPattern.Plain : line.Pattern == DragonPattern.Plain && age > 0.7f ? DragonPattern.Saddle : line.Pattern,
            Splendour = splendour,
            HasShell = stage == 0,
            IsArmoured = splendour >= 2,
            Glow = line.Glow * (0.3f + 0.7f * age) + splendour * 0.008f + (isAwakened ? 0.03f : 0),
            Size = 0.72f + age * 0.40f + parts.Rarity * 0.02f + (isAwakened ? 0.05f : 0),
            Skin = (DragonSkin)(parts.Attribute + 1),
        };
    }

    /// <summary>The young are pale, the old deep in colour.</summary>
    private static Color Ripen(Color body, float age)
    {
        // Deep multiplies each channel by 0.7 plus 0.3 of itself: 0.5 drops to 0.425, while 0 and
        // 1 stay as they are.
        Vector3 pale = Vector3.Lerp(body.Rgb, new(1, 0.97f, 0.94f), 0.20f), deep = body.Rgb * Vector3.Lerp(Vector3.One, body.Rgb, 0.30f);
        // Two ramps meet at the line's own colour: age 0.25 is halfway from pale to body, 0.5 is
        // body itself, 0.75 halfway to deep.
        return Color.Of(age < 0.5f ? Vector3.Lerp(pale, body.Rgb, age * 2) : Vector3.Lerp(body.Rgb, deep, age * 2 - 1));
    }

    /// <summary>
    /// What is not set here keeps its default from DragonLook, so a changed default also changes
    /// the grades that do not name that property.
    /// </summary>
    private static DragonLook Grade(uint body, uint belly, uint accent) => new()
    {
        Body = Color.Of(body), Belly = Color.Of(belly), Accent = Color.Of(accent),
    };
}
