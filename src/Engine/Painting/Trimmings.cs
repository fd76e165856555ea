using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Painting;

/// <summary>The small parts that lie on panels: bars, badges, frames for icons, and lights.</summary>
internal static class Trimmings
{
    public static Sprite? Find(string name) => name switch
    {
        "Bar_Back" => new(name, 28, 20, BarBack, new(9)),
        "Bar_Green" => Bar(name, 0xD4FF7A, 0x6FDB3F, 0x2FA84A),
        "Bar_Gold" => Bar(name, 0xFFF3A0, 0xFFC93C, 0xF08A1C),
        "Bar_Red" => Bar(name, 0xFF9F8A, 0xF2484B, 0xC0243F),
        "Bar_Blue" => Bar(name, 0xA8F4FF, 0x3FB8F5, 0x2A74DB),
        "Pill" => new(name, 56, 44, Pill, new(21)),
        "Badge" => new(name, 36, 36, Badge),
        "Frame_None" => Frame(name, 0x6E7F96, 0xC9D6E4, 0x8DA0B8),
        "Frame_Rare" => Frame(name, 0x2A6FD0, 0x9BE0FF, 0x3F95EE),
        "Frame_Epic" => Frame(name, 0x8A43D6, 0xE9BCFF, 0x9D5BEC),
        "Frame_Legendary" => Frame(name, 0xE08A1E, 0xFFF0A0, 0xFFB32E),
        "Frame_Chronicle" => Frame(name, 0xC0243F, 0xFFB0A0, 0xF2484B),
        "Round_Dark" => new(name, 72, 72, Round),
        "Round_Gold" => new(name, 72, 72, static canvas => canvas.Circle(36, 36, 35, Down(1, 71, 0xFFF3A0, 0xFFC93C, 0xF08A1C))),
        "Egg" => new(name, 100, 112, Egg),
        "Glow" => new(name, 96, 96, Glow),
        _ => null,
    };

    private static Sprite Bar(string name, uint top, uint middle, uint bottom) => new(name, 24, 16, canvas =>
    {
        canvas.Box(0, 0, 24, 16, 8, Down(0, 16, top, middle, bottom));
        canvas.Box(3, 2, 18, 4.5f, 2.2f, Flat(0xFFFFFF, 120));
    }, new(7));

    private static void BarBack(SKCanvas canvas)
    {
        canvas.Box(0.5f, 0.5f, 27, 19, 9.5f, Flat(0x1D1030));
        canvas.Box(2.5f, 3, 23, 14.5f, 7, Flat(0x4B3A6B));
    }

    private static void Pill(SKCanvas canvas)
    {
        canvas.Box(1, 1, 54, 42, 21, Flat(0x140A26, 225));
        canvas.Box(3, 3.5f, 50, 37, 18, Down(3, 41, 0x241845, 0x40306F));
        canvas.Box(8, 33, 40, 4, 2, Flat(0xFFFFFF, 18));
    }

    private static void Badge(SKCanvas canvas)
    {
        canvas.Box(3, 4, 30, 31, 15, Soft(0x1A0B26, 120, 1.5f));
        canvas.Circle(18, 17, 16, Flat(0xFFFFFF));
        canvas.Circle(18, 17, 13.5f, Down(4, 30, 0xFF7A6B, 0xE3263F));
        canvas.Box(9, 5.5f, 18, 8, 4, Flat(0xFFFFFF, 70));
    }

    private static void Round(SKCanvas canvas)
    {
        canvas.Circle(36, 36, 35, Flat(0x2B1844));
        canvas.Circle(36, 36, 31, Down(5, 67, 0x6A55B4, 0x3E2E7C));
        canvas.Box(20, 9, 32, 14, 7, Flat(0xFFFFFF, 26));
    }

    private static void Glow(SKCanvas canvas) =>
        canvas.Everywhere(Around(48, 48, 47, [Rgb(0xFFFFFF), Rgb(0xFFFFFF, 150), Rgb(0xFFFFFF, 40), Rgb(0xFFFFFF, 0)], [0, 0.22f, 0.55f, 1]));

    private static void Egg(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(50, 7);
        builder.CubicTo(72, 7, 90, 42, 90, 66);
        builder.CubicTo(90, 90, 72, 104, 50, 104);
        builder.CubicTo(28, 104, 10, 90, 10, 66);
        builder.CubicTo(10, 42, 28, 7, 50, 7);
        using SKPath shell = builder.Detach();
        canvas.Shape(shell, Line(0x2A1538, 9));
        canvas.Shape(shell, Down(7, 104, 0xFFF8E7, 0xFFE3B8, 0xE59A5B));
        canvas.Save();
        canvas.ClipPath(shell, antialias: true);
        foreach ((float x, float y, float radius) in (ReadOnlySpan<(float, float, float)>)[(24, 50, 11), (66, 34, 8), (80, 72, 15), (46, 76, 9), (22, 92, 12), (62, 104, 10)])
            canvas.Circle(x, y, radius, Down(y - radius, y + radius, 0xC77BF2, 0x7F45C9));
        canvas.Circle(96, 110, 52, Soft(0x5A1838, 70, 14));
        canvas.Restore();
        canvas.RotateDegrees(24, 36, 36);
        canvas.DrawOval(36, 36, 8, 15, Flat(0xFFFFFF, 190));
    }

    /// <summary>A rim of metal around a field with rays, for the picture of a thing.</summary>
    private static Sprite Frame(string name, uint rim, uint light, uint face) => new(name, 88, 88, canvas =>
    {
        canvas.Box(3, 5, 82, 81, 18, Soft(0x1A0B26, 100, 1.6f));
        canvas.Box(1.5f, 1, 85, 84, 19, Flat(0x33204A));
        canvas.Box(4, 3.5f, 80, 79, 16.5f, Down(3, 82, light, face, rim));
        canvas.Box(9, 8.5f, 70, 69, 12, Flat(0x33204A, 120));
        canvas.Box(10, 10, 68, 67, 11, Down(10, 78, Mix(face, 0x33204A, 0.45f), Mix(face, 0xFFFFFF, 0.12f)));
        canvas.ClipRoundRect(new SKRoundRect(new SKRect(10, 10, 78, 77), 11, 11), antialias: true);
        using var rays = new SKPathBuilder();
        for (float angle = 0; angle < MathF.Tau - 0.1f; angle += MathF.Tau / 8)
        {
            rays.MoveTo(44, 46);
            rays.LineTo(44 + 70 * MathF.Cos(angle), 46 + 70 * MathF.Sin(angle));
            rays.LineTo(44 + 70 * MathF.Cos(angle + 0.36f), 46 + 70 * MathF.Sin(angle + 0.36f));
            rays.Close();
        }
        using SKPath shape = rays.Detach();
        canvas.Shape(shape, Flat(0xFFFFFF, 24));
    }, new(26));
}
