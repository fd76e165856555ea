using System.Numerics;
using ROzuredura.Engine.Painting;

namespace ROzuredura.Engine;

/// <summary>
/// A text with its letters in place, made once and drawn often. Tags: b, i, size=30, color=#RRGGBB or #RRGGBBAA.
/// Places count from the lower left corner of the box. Works without a window.
/// </summary>
public sealed class RichTextLayout
{
    private const float ShrinkStep = 0.94f;

    /// <summary>A last line that is shorter than this part of the others looks lost below them.</summary>
    private const float LostPart = 0.45f;

    private readonly StyledLetter[] _letters;
    private readonly TextLine[] _lines;
    private readonly Vector2[] _places;

    public RichTextLayout(string text, TextStyle style, Vector2 box)
    {
        Text = text;
        Style = style;
        Box = box;
        _letters = RichTextParser.Parse(text, style);
        var lines = new List<TextLine>();
        float smallest = style.SmallestSize > 0 ? Math.Min(1, style.SmallestSize / style.Size) : 1;
        for (Scale = 1; ; Scale = Math.Max(smallest, Scale * ShrinkStep))
        {
            LineBreaker.Break(_letters, Scale, style.Wraps ? box.X : float.PositiveInfinity, style.Size, lines);
            Size = Measure(lines);
            if (Scale <= smallest || Size.X <= box.X && Size.Y <= box.Y) break;
        }
        if (style is { Wraps: true, HasTags: true } && IsLastLost(lines)) Balance(lines);
        _lines = [.. lines];
        _places = new Vector2[_letters.Length];
        Place();
    }

    public string Text { get; }
    public TextStyle Style { get; internal set; }
    public Vector2 Box { get; }

    /// <summary>What the letters need; it may be larger or smaller than the box.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>Below 1 when the text was shrunk to fit.</summary>
    public float Scale { get; }

    internal ReadOnlySpan<StyledLetter> Letters => _letters;

    /// <summary>The start of each letter on its base line.</summary>
    internal ReadOnlySpan<Vector2> Places => _places;

    internal LetterInk? Ink { get; set; }

    /// <summary>Where a caret stands in front of a character: the lower end of its line.</summary>
    public Vector2 CaretAt(int textIndex)
    {
        (float x, float y) = (LeftOf(_lines[0]), TopOf(0) - HeightOf(_lines[0]));
        for (int line = 0; line < _lines.Length; line++)
        {
            TextLine at = _lines[line];
            x = LeftOf(at);
            y = TopOf(line) - HeightOf(at);
            int end = line + 1 < _lines.Length ? _lines[line + 1].Start : _letters.Length;
            for (int i = at.Start; i < end && !_letters[i].IsBreak; i++)
            {
                if (_letters[i].Index >= textIndex) return new(x, y);
                x += _letters[i].Advance * Scale;
            }
            if (end == _letters.Length || _letters[end].Index > textIndex) return new(x, y);
        }
        return new(x, y);
    }

    /// <summary>The character in front of which a caret lands when the place is touched.</summary>
    public int IndexAt(Vector2 place)
    {
        int line = 0;
        while (line + 1 < _lines.Length && place.Y < TopOf(line) - HeightOf(_lines[line])) line++;
        TextLine at = _lines[line];
        float x = LeftOf(at);
        for (int i = at.Start; i < at.End; i++)
        {
            float advance = _letters[i].Advance * Scale;
            if (place.X < x + advance / 2) return _letters[i].Index;
            x += advance;
        }
        return at.End < _letters.Length ? _letters[at.End].Index : Text.Length;
    }

    private bool IsLastLost(List<TextLine> lines) =>
        lines.Count > 1 && lines[^1].Width < Size.X * LostPart && !_letters[lines[^1].Start - 1].IsBreak && BreaksAtSpaces(lines);

    private bool BreaksAtSpaces(List<TextLine> lines) =>
        lines.TrueForAll(line => line.Start == 0 || _letters[line.Start - 1].IsSpace || _letters[line.Start - 1].IsBreak);

    /// <summary>The narrowest column that takes no more lines and breaks no word.</summary>
    private void Balance(List<TextLine> lines)
    {
        int count = lines.Count;
        float narrow = Size.X / 2, wide = Box.X;
        while (wide - narrow > Style.Size / 4)
        {
            float middle = (narrow + wide) / 2;
            LineBreaker.Break(_letters, Scale, middle, Style.Size, lines);
            if (lines.Count > count || !BreaksAtSpaces(lines)) narrow = middle;
            else wide = middle;
        }
        LineBreaker.Break(_letters, Scale, wide, Style.Size, lines);
        Size = Measure(lines);
    }

    private void Place()
    {
        for (int line = 0; line < _lines.Length; line++)
        {
            TextLine at = _lines[line];
            float x = LeftOf(at), extra = HeightOf(at) - at.Size;
            float y = TopOf(line) - extra / 2 - at.Size * Fonts.Baseline;
            for (int i = at.Start; i < at.End; i++)
            {
                _places[i] = new(x, y);
                x += _letters[i].Advance * Scale;
            }
        }
    }

    private float LeftOf(TextLine line) => (Box.X - line.Width) * Style.AlignX;

    private float TopOf(int line)
    {
        float top = Size.Y + (Box.Y - Size.Y) * Style.AlignY;
        for (int i = 0; i < line; i++) top -= HeightOf(_lines[i]);
        return top;
    }

    private float HeightOf(TextLine line) => line.Size * Style.LineHeight;

    private Vector2 Measure(List<TextLine> lines)
    {
        Vector2 size = default;
        foreach (TextLine line in lines) size = new(Math.Max(size.X, line.Width), size.Y + HeightOf(line));
        return size;
    }
}
