using System.Numerics;
using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>Outline in quarter pixels, 0 for the letter itself.</summary>
internal readonly record struct LetterKey(byte Face, ushort Glyph, ushort Size, ushort Outline, bool Bold, bool Italic);

/// <summary>A painted letter and where its picture lies seen from its place on the base line, in pixels with y pointing up.</summary>
internal readonly record struct LetterMark(Region Region, Vector2 Min);

/// <summary>Paints white letters, and white letters grown by an outline; both take their colour when drawn.</summary>
internal sealed class LetterBrush : IDisposable
{
    private readonly Dictionary<LetterKey, SKFont> _fonts = [];

    public LetterMark Paint(Atlas atlas, in LetterKey key)
    {
        SKPath path = FontOf(key).GetGlyphPath(key.Glyph);
        if (path == null || path.IsEmpty) return default;

        float outline = key.Outline / 4f;
        SKRect bounds = path.TightBounds;
        bounds.Inflate(outline + 1, outline + 1);
        SKRectI pixels = SKRectI.Ceiling(bounds, outwards: true);
        Region region = atlas.Paint(pixels.Width, pixels.Height, canvas =>
        {
            canvas.Translate(-pixels.Left, -pixels.Top);
            using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, StrokeWidth = outline * 2, StrokeJoin = SKStrokeJoin.Round };
            if (outline > 0) paint.Style = SKPaintStyle.StrokeAndFill;
            canvas.DrawPath(path, paint);
            path.Dispose();
        });
        return new(region, new(pixels.Left, -pixels.Bottom));
    }

    public void Dispose()
    {
        foreach (SKFont font in _fonts.Values) font.Dispose();
    }

    private SKFont FontOf(in LetterKey key)
    {
        LetterKey kind = key with { Glyph = 0, Outline = 0 };
        return _fonts.TryGetValue(kind, out SKFont? font) ? font : _fonts[kind] = Fonts.Create(key.Face, key.Size, key.Bold, key.Italic);
    }
}
