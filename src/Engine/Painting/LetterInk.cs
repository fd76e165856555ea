/*
 * Looks up the atlas pictures of a text's letters and stores the result on the layout, so later
 * draws at the same density reuse it while the atlas keeps its generation.
 */
namespace ROzuredura.Engine.Painting;

/// <summary>The pictures of a layout's letters, kept until the atlas or the size on the screen changes.</summary>
internal sealed class LetterInk(Atlas atlas, float density)
{
    /// <summary>
    /// Read in the constructor, before the lookups that fill the arrays: if one of them changes the
    /// generation, this ink no longer fits and the next call looks everything up again.
    /// </summary>
    private readonly int _generation = atlas.Generation;

    public LetterMark[] Letters { get; private init; } = [];
    public LetterMark[] Outlines { get; private init; } = [];

    public static LetterInk Of(RichTextLayout text, Atlas atlas, float density)
    {
        if (text.Ink is { } known && known.Fits(atlas, density)) return known;
        return text.Ink = new LetterInk(atlas, density)
        {
            Letters = Find(text, atlas, density, 0),
            Outlines = text.Style.Outline > 0 ? Find(text, atlas, density, text.Style.Outline) : [],
        };
    }

    private bool Fits(Atlas other, float otherDensity) => other == atlas && otherDensity == density && other.Generation == _generation;

    private static LetterMark[] Find(RichTextLayout text, Atlas atlas, float density, float outline)
    {
        var marks = new LetterMark[text.Letters.Length];
        for (int i = 0; i < marks.Length; i++)
        {
            ref readonly StyledLetter letter = ref text.Letters[i];
            // Spaces and breaks keep a default mark, so indexes still match the layout's letters.
            if (letter.IsSpace || letter.IsBreak) continue;
            // The outline is rounded to quarter pixels: 1.5 units at density 2 become 12, which is
            // 3 pixels.
            marks[i] = atlas.Find(new LetterKey(letter.Letter.Face, letter.Letter.Glyph, PixelSize(letter.Size * text.Scale, density), (ushort)MathF.Round(outline * density * 4), letter.Bold, letter.Italic));
        }
        return marks;
    }

    private static ushort PixelSize(float size, float density) => (ushort)Math.Clamp(MathF.Round(size * density), 4, 400);
}
