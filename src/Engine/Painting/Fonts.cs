using System.Collections.Concurrent;
using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>A letter of the first face that has it. Its advance is for size 1.</summary>
internal readonly record struct FontLetter(byte Face, ushort Glyph, float Advance);

/// <summary>The round title face, and a full face for every letter it lacks.</summary>
internal static class Fonts
{
    /// <summary>Where letters of size 1 stand below the top of a line that is as high as they are.</summary>
    public const float Baseline = 0.82f;

    private const int MeasuredSize = 1000;

    /// <summary>Stands in dates before "AM", and neither face has it.</summary>
    private const int NarrowBlank = 0x202F;

    private static readonly Lazy<SKTypeface>[] Faces = [new(() => Load("Title.ttf")), new(() => Load("Fallback.ttf"))];
    private static readonly ConcurrentDictionary<int, FontLetter> Letters = new();

    public static FontLetter Find(int codepoint) =>
        Letters.TryGetValue(codepoint, out FontLetter known) ? known : Letters.GetOrAdd(codepoint, Measure(codepoint));

    public static SKFont Create(byte face, float size, bool bold, bool italic) => new(Faces[face].Value, size)
    {
        Edging = SKFontEdging.Antialias,
        Hinting = SKFontHinting.None,
        Subpixel = true,
        LinearMetrics = true,
        Embolden = bold,
        SkewX = italic ? -0.2f : 0,
    };

    private static FontLetter Measure(int codepoint)
    {
        if (codepoint == NarrowBlank) codepoint = ' ';
        for (byte face = 0; ; face++)
        {
            using SKFont font = Create(face, MeasuredSize, false, false);
            ushort glyph = font.GetGlyph(codepoint);
            if (glyph != 0 || face == Faces.Length - 1) return new(face, glyph, font.GetGlyphWidths([glyph])[0] / MeasuredSize);
        }
    }

    private static SKTypeface Load(string name)
    {
        (IntPtr start, int length) = Resources.Find(name);
        return SKTypeface.FromData(SKData.Create(start, length));
    }
}
