/*
 * Splits a text into lines in one greedy pass: Break asks FindEnd where the current line stops and
 * the next begins, then Measure trims and sizes the piece between.
 */
namespace ROzuredura.Engine.Painting;

internal readonly record struct TextLine(int Start, int End, float Width, float Size);

/// <summary>Breaks at spaces; between syllables when that would leave more than half of the line empty; anywhere when nothing else helps.</summary>
internal static class LineBreaker
{
    public static void Break(ReadOnlySpan<StyledLetter> letters, float scale, float width, float emptyLineSize, List<TextLine> lines)
    {
        lines.Clear();
        bool isLast = false;
        // The body runs at least once, so an empty text still gives one line.
        for (int start = 0; !isLast;)
        {
            // Advances are unscaled, so the width is divided by the scale here and Measure
            // multiplies it back.
            int from = start, end = FindEnd(letters, from, width / scale, out start);
            lines.Add(Measure(letters, from, end, scale, emptyLineSize));
            // A break as the last letter opens one more, empty line: "a" and a break give two
            // lines.
            isLast = start == letters.Length && (end == letters.Length || !letters[end].IsBreak);
        }
    }

    private static int FindEnd(ReadOnlySpan<StyledLetter> letters, int start, float width, out int next)
    {
        float x = 0, xAtSpace = 0;
        int space = -1, syllable = -1;
        for (int i = start; i < letters.Length; i++)
        {
            ref readonly StyledLetter letter = ref letters[i];
            if (letter.IsBreak)
            {
                next = i + 1;
                return i;
            }
            if (letter.IsSpace)
            {
                space = i;
                xAtSpace = x;
            }
            else if (i > start && letter.IsSyllable && letters[i - 1].IsSyllable)
            {
                syllable = i;
            }
            x += letter.Advance;
            // Spaces may hang over the edge, and the first letter stays even when too wide, so the
            // line moves on.
            if (x <= width || letter.IsSpace || i == start) continue;
            // With width 100 and a space at 30, a syllable border after that space wins; with the
            // space at 60, the space wins.
            if (space > 0 && (xAtSpace >= width / 2 || syllable < space))
            {
                next = space + 1;
                return space;
            }
            return next = syllable > start ? syllable : i;
        }
        return next = letters.Length;
    }

    private static TextLine Measure(ReadOnlySpan<StyledLetter> letters, int start, int end, float scale, float emptyLineSize)
    {
        while (end > start && letters[end - 1].IsSpace) end--;
        float width = 0, size = 0;
        foreach (ref readonly StyledLetter letter in letters[start..end])
        {
            width += letter.Advance;
            size = Math.Max(size, letter.Size);
        }
        return new(start, end, width * scale, (size == 0 ? emptyLineSize : size) * scale);
    }
}
