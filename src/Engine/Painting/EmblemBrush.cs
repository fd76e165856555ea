/*
 * Makes a medal for any name from the name alone. Its hash chooses the tint and the number of
 * corners, and its characters give up to two letters. Outline builds the shape, IconBrush.Paint
 * colours it, and DrawInitials writes on top, so it has to come last.
 */
using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>For a name that says nothing: a medal whose shape, colour and letters come from it.</summary>
internal static class EmblemBrush
{
    private const float Size = 96;

    public static Sprite Emblem(string name) => new(name, Size, Size, canvas =>
    {
        uint seed = Names.Hash(name);
        IconTint tint = IconTint.All[seed % (uint)IconTint.All.Length];
        using SKPath shape = Outline(3 + (int)(seed >> 8) % 6);
        IconBrush.Paint(canvas, shape, tint, SKRect.Create(Size, Size));
        DrawInitials(canvas, Initials(name), tint);
    });

    /// <summary>
    /// Takes 3 to 8 corners, where 3 stands for a circle. Corners lie 100 from the origin, the
    /// first at the top.
    /// </summary>
    private static SKPath Outline(int corners)
    {
        using var builder = new SKPathBuilder();
        if (corners == 3) builder.AddCircle(0, 0, 100);
        for (int i = 0; i < corners && corners > 3; i++)
        {
            (float y, float x) = MathF.SinCos(i * MathF.Tau / corners - MathF.PI / 2);
            if (i == 0) builder.MoveTo(x * 100, y * 100);
            else builder.LineTo(x * 100, y * 100);
        }
        builder.Close();
        return builder.Detach();
    }

    private static string Initials(string name)
    {
        // Keeps letters and digits that come first, follow another sign or are capitals:
        // "UI_Shop_Gem_1" gives "UISG1", then "G1". The test for 0 comes before the look at the
        // previous letter.
        string capitals = string.Concat(
            name.Where((letter, i) => char.IsLetterOrDigit(letter) && (i == 0 || !char.IsLetterOrDigit(name[i - 1]) || char.IsUpper(letter))));
        return capitals.Length > 2 ? capitals[^2..] : capitals;
    }

    private static void DrawInitials(SKCanvas canvas, string initials, IconTint tint)
    {
        using SKFont font = Fonts.Create(0, 34, false, false);
        using SKPaint rim = Brushes.Line(Brushes.Mix(tint.Dark, 0x2A1538, 0.7f), 6), fill = Brushes.Flat(0xFFFFFF);
        // The rim goes under the fill, so only its outer 3 units show. 59 is the baseline, not the
        // middle.
        canvas.DrawText(initials.ToUpperInvariant(), Size / 2, 59, SKTextAlign.Center, font, rim);
        canvas.DrawText(initials.ToUpperInvariant(), Size / 2, 59, SKTextAlign.Center, font, fill);
    }
}
