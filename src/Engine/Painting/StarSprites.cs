/*
 * Makes sprites for names that end in a number: a row of stars for "Icon_Star", a medal for
 * "Grade". Find reads the number at once, but the painting waits until the sprite is drawn. Other
 * names give null, so that SpriteCatalog goes on to its next maker.
 */
using System.Globalization;
using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>Rows of stars and numbered medals: "UI_Common_Icon_Star_Epic_2" has three stars in the colour of its rarity.</summary>
internal static class StarSprites
{
    private const float Side = 30, Width = 150;

    /// <summary>
    /// The first rarity found in the name wins, so the order counts if a name holds two.
    /// </summary>
    private static readonly (string Rarity, IconTint Tint)[] Tints =
        [("Rare", IconTint.Sky), ("Epic", IconTint.Violet), ("Legendary", IconTint.Gold), ("Chronicle", IconTint.Rose)];

    public static Sprite? Find(string name)
    {
        // Without an underscore this is 0, and the whole name has to be a number.
        int last = name.LastIndexOf('_') + 1;
        // Only bare digits pass, so the number is never negative, which PaintMedal's remainder
        // relies on.
        if (!int.TryParse(name.AsSpan(last), NumberStyles.None, CultureInfo.InvariantCulture, out int number)) return null;
        if (name.Contains("Icon_Star", StringComparison.Ordinal))
            return new(name, Width, Side, canvas => PaintRow(canvas, Math.Clamp(number + 1, 1, 12), TintOf(name)));
        return name.Contains("Grade", StringComparison.OrdinalIgnoreCase)
            ? new(name, IconBrush.Size, IconBrush.Size, canvas => PaintMedal(canvas, number))
            : null;
    }

    private static IconTint TintOf(string name)
    {
        foreach ((string rarity, IconTint tint) in Tints)
            if (name.Contains(rarity, StringComparison.Ordinal)) return tint;
        return IconTint.Silver;
    }

    /// <summary>Many stars move together.</summary>
    private static void PaintRow(SKCanvas canvas, int count, IconTint tint)
    {
        using SKPath star = IconPaths.Read("round-star");
        // Up to five stars stand side by side, centred: three start at 30, 60 and 90. Twelve
        // overlap, about 10.9 apart, and fill the width. Max avoids dividing by zero for one star.
        float step = Math.Min(Side, (Width - Side) / Math.Max(1, count - 1)), left = (Width - Side - step * (count - 1)) / 2;
        for (int i = 0; i < count; i++) IconBrush.Paint(canvas, star, tint, SKRect.Create(left + step * i, 0, Side, Side));
    }

    private static void PaintMedal(SKCanvas canvas, int number)
    {
        using (SKPath laurels = IconPaths.Read("laurels"))
            IconBrush.Paint(canvas, laurels, IconTint.All[number % IconTint.All.Length], SKRect.Create(IconBrush.Size, IconBrush.Size));
        using SKFont font = Fonts.Create(0, 42, false, false);
        using SKPaint rim = Brushes.Line(0x3A1E45, 8), fill = Brushes.Flat(0xFFFFFF);
        string text = number.ToString(CultureInfo.InvariantCulture);
        // The rim goes first, since the white letters must cover its inner half.
        canvas.DrawText(text, 48, 60, SKTextAlign.Center, font, rim);
        canvas.DrawText(text, 48, 60, SKTextAlign.Center, font, fill);
    }
}
