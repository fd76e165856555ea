/*
 * Builds card frames as sprites: Frame picks three colours by the end of the name, and PaintFrame
 * lays rounded boxes over one another and adds rays clipped to the innermost one.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Painting;

internal static partial class Panels
{
    /// <summary>
    /// Searched from the top by name ending, with case mattering, so the first match wins.
    /// </summary>
    private static readonly (string Name, uint Rim, uint Top, uint Bottom)[] FrameColors =
    [
        ("None", 0x6E7F96, 0xC9D6E4, 0x8DA0B8), ("Common", 0x6E7F96, 0xC9D6E4, 0x8DA0B8),
        ("Good", 0x2F8F4E, 0xB8F07A, 0x4FC060), ("Rare", 0x2A6FD0, 0x9BE0FF, 0x3F95EE),
        ("Epic", 0x8A43D6, 0xE9BCFF, 0x9D5BEC), ("Legendary", 0xE08A1E, 0xFFF0A0, 0xFFB32E), ("Chronicle", 0xC4284F, 0xFFC2B0, 0xF2526B),
        ("Fire", 0xC2401E, 0xFFD08A, 0xF4703A), ("Water", 0x1F62C4, 0xA5EBFF, 0x3C9BF0),
        ("Tree", 0x2B8440, 0xC8F58A, 0x55BE52), ("Neutral", 0x6B4FB0, 0xE2D2FF, 0x9A82DC),
        ("Evolution_0", 0x6E7F96, 0xC9D6E4, 0x8DA0B8), ("Evolution_1", 0x2F8F4E, 0xB8F07A, 0x4FC060),
        ("Evolution_2", 0x2A6FD0, 0x9BE0FF, 0x3F95EE), ("Evolution_3", 0x8A43D6, 0xE9BCFF, 0x9D5BEC),
        ("Evolution_4", 0xE08A1E, 0xFFF0A0, 0xFFB32E),
        ("Awakening_1", 0xC4284F, 0xFFC2B0, 0xF2526B), ("Awakening_2", 0xB02A8A, 0xFFB8E8, 0xE04FB8),
        ("Awakening_3", 0x1A8A9A, 0xB0FFF0, 0x2FC8C0), ("Awakening_4", 0x4A3AB0, 0xC8C0FF, 0x6A5AE8),
        ("Awakening_5", 0x2A1A4A, 0xFFE49A, 0x6A3E9A),
    ];

    /// <summary>A card with rays behind what lies on it: "Frame_Epic", "Frame_Fire". Other names take a colour by chance.</summary>
    private static Sprite Frame(string name)
    {
        int found = Array.FindIndex(FrameColors, colors => name.EndsWith(colors.Name, StringComparison.Ordinal));
        (_, uint rim, uint top, uint bottom) = FrameColors[found >= 0 ? found : (int)(Names.Hash(name) % (uint)FrameColors.Length)];
        return new(name, 88, 88, canvas => PaintFrame(canvas, rim, top, bottom), new(26));
    }

    private static void PaintFrame(SKCanvas canvas, uint rim, uint top, uint bottom)
    {
        // Order matters, as later boxes cover earlier ones. This one reaches down to 86, one unit
        // below the next, so its lower edge shows.
        canvas.Box(3, 5, 82, 81, 18, Soft(0x1A0B26, 100, 1.6f));
        canvas.Box(1.5f, 1, 85, 84, 19, Flat(0x33204A));
        canvas.Box(4, 3.5f, 80, 79, 16.5f, Down(3, 82, top, bottom, rim));
        canvas.Box(9, 8.5f, 70, 69, 12, Flat(0x33204A, 120));
        canvas.Box(10, 10, 68, 67, 11, Down(10, 78, Mix(bottom, 0x33204A, 0.45f), Mix(bottom, 0xFFFFFF, 0.12f)));
        canvas.Save();
        // Same place, size and radius as the box just painted, so change both together. The rays
        // are 70 long and would otherwise run over the rim.
        using var face = new SKRoundRect(new SKRect(10, 10, 78, 77), 11, 11);
        canvas.ClipRoundRect(face, SKClipOperation.Intersect, antialias: true);
        using var builder = new SKPathBuilder();
        // Eight rays start 45 degrees apart and are 0.36 radians wide, about 21 degrees, which
        // leaves gaps of about 24.
        for (int ray = 0; ray < 8; ray++)
        {
            (float y, float x) = MathF.SinCos(ray * MathF.Tau / 8);
            (float nextY, float nextX) = MathF.SinCos(ray * MathF.Tau / 8 + 0.36f);
            builder.MoveTo(44, 46);
            builder.LineTo(44 + 70 * x, 46 + 70 * y);
            builder.LineTo(44 + 70 * nextX, 46 + 70 * nextY);
            builder.Close();
        }
        using SKPath rays = builder.Detach();
        // The rays form one path and are filled in one go.
        canvas.Shape(rays, Flat(0xFFFFFF, 24));
        canvas.Restore();
    }
}
