/*
 * Turns an icon name and a two-colour tint into a square sprite of side 96. The sprite makers hand
 * a drawing callback to Sprite, and each callback ends in the private Paint. That one prefers a
 * painting found in IconPaintings and otherwise reads an outline through IconPaths, for which the
 * path version of Paint builds shadow, rim and body.
 */
using SkiaSharp;

namespace ROzuredura.Engine.Painting;

internal readonly record struct IconTint(uint Light, uint Dark)
{
    public static readonly IconTint
        Gold = new(0xFFF3C4, 0xF2A531), Ember = new(0xFFC46B, 0xE2452E), Sky = new(0xA8F0FF, 0x2F86E8), Leaf = new(0xD9FF8E, 0x34A853),
        Violet = new(0xFFB7F2, 0xA23BE0), Silver = new(0xFFFFFF, 0xC9D3E8), Amber = new(0xFFE680, 0xF08A1C), Rose = new(0xFF9EA8, 0xD8264E),
        Night = new(0xB9A8E8, 0x4A3A86), Sea = new(0xB8FFE9, 0x14A89A), Ash = new(0xE0DCEA, 0x8E88A4);

    /// <summary>
    /// Has to stay below the tints: static fields are set in textual order, so above them it would
    /// hold zeroed values. Ash is not among them.
    /// </summary>
    public static readonly IconTint[] All = [Gold, Ember, Sky, Leaf, Violet, Silver, Amber, Rose, Night, Sea];

    public static IconTint Find(string name) => name switch
    {
        nameof(Gold) => Gold,
        nameof(Ember) => Ember,
        nameof(Sky) => Sky,
        nameof(Leaf) => Leaf,
        nameof(Violet) => Violet,
        nameof(Amber) => Amber,
        nameof(Rose) => Rose,
        nameof(Night) => Night,
        nameof(Sea) => Sea,
        _ => Silver,
    };
}

/// <summary>Makes a small picture of an icon: as it was painted, or else from its outline: drop shadow, dark rim, a body in one colour.</summary>
internal static class IconBrush
{
    public const float Size = 96;

    private const uint Rim = 0x3A1E45;

    /// <summary>
    /// Rows give red, green, blue and alpha; the last column is an offset. Black becomes 0.06,
    /// 0.05, 0.09, and alpha passes through unchanged.
    /// </summary>
    private static readonly float[] _grey =
    [
        0.27f, 0.53f, 0.10f, 0, 0.06f,
        0.26f, 0.53f, 0.10f, 0, 0.05f,
        0.27f, 0.54f, 0.12f, 0, 0.09f,
        0, 0, 0, 1, 0,
    ];

    public static Sprite Icon(string name, string icon, IconTint tint) => new(name, Size, Size, canvas => Paint(canvas, icon, tint, SKRect.Create(Size, Size)));

    /// <summary>The more there are, the better the bargain looks.</summary>
    public static Sprite Pile(string name, string icon, IconTint tint, int count) => new(name, Size, Size, canvas =>
    {
        // With a count of 5, side is 45.12 and room is 50.88. The size reaches zero between 14 and
        // 15 icons.
        float side = Size * (0.72f - count * 0.05f), room = Size - side;
        for (int i = 0; i < count; i++)
        {
            // The rear half comes first so that the front row overlaps it: of 5, two stand behind
            // and three in front. A count of 1 has no rear row, so its division by count / 2 is
            // not reached.
            bool isBehind = i < count / 2;
            float place = isBehind ? (i + 0.5f) / (count / 2) : (i - count / 2 + 0.5f) / (count - count / 2);
            Paint(
                canvas, icon, tint,
                SKRect.Create(room * (isBehind ? 0.2f + place * 0.6f : place), isBehind ? room * 0.12f : room * 0.92f, side, side));
        }
    });

    /// <summary>One thing with the mark of another.</summary>
    public static Sprite Icon(string name, IconRule rule, IconRule mark) => new(name, Size, Size, canvas =>
    {
        Paint(canvas, rule.Icon, rule.Tint, SKRect.Create(0, -6, Size, Size));
        Paint(canvas, mark.Icon, mark.Tint, SKRect.Create(Size * 0.42f, Size * 0.42f, Size * 0.58f, Size * 0.58f));
    });

    /// <summary>What is switched off has no colours.</summary>
    private static void Paint(SKCanvas canvas, string icon, IconTint tint, SKRect box)
    {
        if (IconPaintings.Find(icon) is not { } paint)
        {
            using SKPath path = IconPaths.Read(icon);
            Paint(canvas, path, tint, box);
            return;
        }
        using var filter = SKColorFilter.CreateColorMatrix(_grey);
        using var grey = new SKPaint { ColorFilter = filter };
        // The layer is greyed as a whole on Restore, so a painting's fixed colours fade along with
        // its tint. Either branch pushes one state for that Restore.
        if (tint == IconTint.Ash) canvas.SaveLayer(grey);
        else canvas.Save();
        canvas.Translate(box.Left, box.Top);
        canvas.Scale(box.Width / IconPaintings.Size);
        paint(canvas, tint);
        canvas.Restore();
    }

    public static void Paint(SKCanvas canvas, SKPath path, IconTint tint, SKRect box)
    {
        SKRect bounds = path.TightBounds;
        // The longer side of the outline fills 83% of the box width.
        float size = box.Width, scale = size * 0.83f / Math.Max(bounds.Width, bounds.Height);
        canvas.Save();
        canvas.Translate(box.MidX, box.MidY - size * 0.015f);
        canvas.Scale(scale);
        canvas.Translate(-bounds.MidX, -bounds.MidY);

        // Widths are divided by scale because the canvas is already scaled. The first pass sits
        // lower as the shadow; the opposite shift then realigns rim and body.
        using (SKPaint rim = Brushes.Line(Rim, size * 0.085f / scale, 110))
        {
            rim.Style = SKPaintStyle.StrokeAndFill;
            canvas.Translate(0, size * 0.035f / scale);
            canvas.DrawPath(path, rim);
            canvas.Translate(0, size * -0.035f / scale);
            rim.Color = Brushes.Rgb(Rim);
            canvas.DrawPath(path, rim);
        }
        canvas.Body(path, tint.Light, Brushes.Mix(tint.Light, tint.Dark, 0.55f), tint.Dark);
        canvas.Restore();
    }
}
