/*
 * Makes a GroundLook from a free-form name in three steps: Choose picks a place and its region,
 * AtHour tints sky, clouds and light, and Light colours what shines in places with an emblem. Each
 * step returns its input or a changed copy, so the shared places stay as they are. Find keeps the
 * result for each name, and later calls get the same instance.
 */
using System.Collections.Concurrent;
using ROzuredura.Engine.Painting;

namespace ROzuredura.Engine.Scenery;

/// <summary>Turns a place into the one that a name speaks of: another hour, another light.</summary>
internal static class GroundNames
{
    /// <summary>
    /// The first entry with a matching word wins, so order matters: a name with "boss" and "water"
    /// gets NightHall, not TideShore.
    /// </summary>
    private static readonly (string Words, GroundLook Look)[] Known =
    [
        ("pvp", GroundLook.FinalNight), ("dealboss", GroundLook.LegendRest),
        ("arena league ranking", GroundLook.Arena), ("boss night abyss guild", GroundLook.NightHall),
        ("fire ember canyon volcano lava", GroundLook.EmberCanyon),
        ("water tide shore sea beach", GroundLook.TideShore),
        ("tree elder forest wood", GroundLook.ElderForest), ("neutral meadow isle sky", GroundLook.MeadowIsle),
    ];

    private static readonly (GroundLook Shore, GroundLook Hills, GroundLook Heart)[] Worlds =
    [
        (GroundLook.MeadowIsle, GroundLook.MeadowHills, GroundLook.MeadowHeart), (GroundLook.EmberCanyon, GroundLook.EmberHills, GroundLook.EmberHeart),
        (GroundLook.TideShore, GroundLook.TideHills, GroundLook.TideHeart), (GroundLook.ElderForest, GroundLook.ElderHills, GroundLook.ElderHeart),
    ];

    /// <summary>What the hour makes of a place: how much of it, the upper and the lower sky, and the sun's light.</summary>
    private static readonly (string Words, float Part, uint High, uint Low, Color Sun)[] Hours =
    [
        ("isle morning", 0.35f, 0x8AA8F0, 0xFFD8E4, new(1.08f, 0.99f, 1.00f)),
        ("heart evening", 0.50f, 0x4A2E8A, 0xFF9A6A, new(1.14f, 0.96f, 0.82f)),
        ("journey", 0.45f, 0x1E2A6A, 0x9A8AE0, new(0.94f, 0.96f, 1.10f)),
    ];

    /// <summary>In halls and lairs the attribute shows in what shines.</summary>
    private static readonly (string Word, uint Shine)[] Shines = [("abyss", 0xFF6AD8), ("fire", 0xFF8A3C), ("water", 0x5AD8FF), ("tree", 0x8AF07A)];

    /// <summary>
    /// GroundLook compares its arrays by reference, and the renderer uses it as a key. Without this
    /// store a tinted look would get new arrays on each call and be painted again.
    /// </summary>
    private static readonly ConcurrentDictionary<string, GroundLook> Found = new(StringComparer.Ordinal);

    /// <summary>
    /// Light comes last, so its glow lies over the sky of the hour. GetOrAdd may run the steps
    /// twice when threads race, but keeps one result.
    /// </summary>
    public static GroundLook Find(string name) => Found.GetOrAdd(name, static it => Light(AtHour(Choose(it), it), it));

    private static GroundLook Choose(string name)
    {
        int known = Array.FindIndex(Known, place => Names.HasAnyWord(name, place.Words));
        // An unknown name falls on an entry by its hash: 13 % 8 = 5 gives TideShore. Adding an
        // entry moves such names to other places.
        GroundLook look = (known >= 0 ? Known[known] : Known[Names.Hash(name) % (uint)Known.Length]).Look;
        // Has to come before the new Name is set, as the name counts in the comparison. If a name
        // has both words, "heart" overrides "hills".
        int world = Array.FindIndex(Worlds, it => it.Shore == look);
        if (world >= 0 && Names.HasAnyWord(name, "hills")) look = Worlds[world].Hills;
        if (world >= 0 && Names.HasAnyWord(name, "heart")) look = Worlds[world].Heart;
        return look with { Name = name };
    }

    private static GroundLook AtHour(GroundLook look, string name)
    {
        int hour = Array.FindIndex(Hours, it => Names.HasAnyWord(name, it.Words));
        if (hour < 0) return look;
        (_, float part, uint high, uint low, Color sun) = Hours[hour];
        // Five sky colours are tinted with 0, 0.25, 0.5, 0.75 and 1 of the way from high to low; a
        // single one would divide 0 by 0. The haze keeps its alpha.
        return look with
        {
            Sky = [.. look.Sky.Select((color, i) => Brushes.Mix(color, Brushes.Mix(high, low, i / (look.Sky.Length - 1f)), part))],
            CloudBottom = Brushes.Mix(look.CloudBottom, low, part),
            Light = look.Light with { SunColor = Color.Lerp(look.Light.SunColor, sun, 0.7f), Haze = Color.Lerp(look.Light.Haze, Color.Of(low, look.Light.Haze.A), part * 0.7f) },
        };
    }

    private static GroundLook Light(GroundLook look, string name)
    {
        int shine = look.HasEmblem ? Array.FindIndex(Shines, it => Names.HasAnyWord(name, it.Word)) : -1;
        if (shine < 0) return look;
        uint color = Shines[shine].Shine;
        // The tint grows toward the horizon, 0 to 0.44 over five sky colours.
        return look with
        {
            Shine = color,
            Landmark = name.Contains("abyss", StringComparison.OrdinalIgnoreCase) ? Landmark.Watcher : look.Landmark,
            Sky = [.. look.Sky.Select((sky, i) => Brushes.Mix(sky, color, i * 0.11f))],
            Stones = [.. look.Stones.Select(stone => Brushes.Mix(stone, color, 0.12f))],
            Props = [.. look.Props.Select(group => group with { Look = group.Look with { Accent = Color.Of(color), Body = group.Look.Kind == PropKind.Crystal ? Color.Of(color) : group.Look.Body } })],
        };
    }
}
