/*
 * Turns tagged text into a flat array of letters, each with its own glyph, size, colour and slant,
 * which RichTextLayout then breaks into lines. Parse calls Next until the text ends; Next passes
 * over carriage returns and tags, then gives out one letter in the style that holds at that point.
 * TryTag and Apply change that style, and a tag they refuse stays in the text as ordinary letters.
 */
using System.Globalization;
using System.Text;

namespace ROzuredura.Engine.Painting;

internal struct StyledLetter
{
    public int Codepoint;
    public FontLetter Letter;
    public float Size;
    public Color Color;
    public bool HasOwnColor, Bold, Italic;

    /// <summary>Where it stands in the text.</summary>
    public int Index;

    /// <summary>
    /// At Scale 1; RichTextLayout multiplies it by its own Scale.
    /// </summary>
    public readonly float Advance => Letter.Advance * Size;
    public readonly bool IsSpace => Codepoint is ' ' or '\t';
    public readonly bool IsBreak => Codepoint == '\n';

    /// <summary>Korean, Chinese and Japanese lines may break before any of their syllables.</summary>
    public readonly bool IsSyllable => Codepoint is >= 0x2E80 and <= 0xD7FF or >= 0xF900 and <= 0xFAFF;
}

/// <summary>Understands b, i, size and color. Anything else in angle brackets is text.</summary>
internal ref struct RichTextParser(ReadOnlySpan<char> text, TextStyle style)
{
    private readonly ReadOnlySpan<char> _text = text;
    /// <summary>
    /// The innermost open tag is on top; with an empty stack the size of the style holds.
    /// </summary>
    private readonly Stack<float> _sizes = new(0);
    private readonly Stack<Color> _colors = new(0);
    /// <summary>
    /// Counts let tags nest. A bold style starts at 1, so a single /b makes its letters plain.
    /// </summary>
    private int _bold = style.Bold ? 1 : 0, _italic = style.Italic ? 1 : 0, _next;

    public static StyledLetter[] Parse(ReadOnlySpan<char> text, TextStyle style)
    {
        // A letter uses up at least one character, so this capacity is enough.
        var letters = new List<StyledLetter>(text.Length);
        var parser = new RichTextParser(text, style);
        while (parser.Next(out StyledLetter letter)) letters.Add(letter);
        return [.. letters];
    }

    private bool Next(out StyledLetter letter)
    {
        letter = default;
        while (_next < _text.Length)
        {
            if (_text[_next] == '\r') _next++;
            else if (!style.HasTags || _text[_next] != '<' || !TryTag()) break;
        }
        if (_next >= _text.Length) return false;
        // Half of a surrogate pair becomes the replacement character and still moves on by one, so
        // the loop ends.
        if (Rune.DecodeFromUtf16(_text[_next..], out Rune rune, out int length) != System.Buffers.OperationStatus.Done) rune = Rune.ReplacementChar;
        letter = new StyledLetter
        {
            Codepoint = rune.Value,
            Letter = rune.Value == '\n' ? default : Fonts.Find(rune.Value),
            Size = _sizes.TryPeek(out float size) ? size : style.Size,
            HasOwnColor = _colors.TryPeek(out Color color),
            Color = color,
            Bold = _bold > 0,
            Italic = _italic > 0,
            Index = _next,
        };
        _next += length;
        return true;
    }

    private bool TryTag()
    {
        // For a bracketed b the index is 2: the tag is 1 character long and 3 are passed over.
        int length = _text[_next..].IndexOf('>');
        if (length < 0 || !Apply(_text.Slice(_next + 1, length - 1))) return false;
        _next += length + 1;
        return true;
    }

    private bool Apply(ReadOnlySpan<char> tag)
    {
        switch (tag)
        {
            case "b": _bold++; return true;
            case "/b": _bold--; return true;
            case "i": _italic++; return true;
            case "/i": _italic--; return true;
            // With nothing open this returns false, and the closing tag is shown as text.
            case "/size": return _sizes.TryPop(out _);
            case "/color": return _colors.TryPop(out _);
        }
        if (tag.StartsWith("size=", StringComparison.Ordinal) && float.TryParse(tag[5..], CultureInfo.InvariantCulture, out float size) && size > 0)
        {
            _sizes.Push(size);
            return true;
        }
        if (!tag.StartsWith("color=", StringComparison.Ordinal) || !Color.TryParse(tag[6..], out Color color)) return false;
        _colors.Push(color);
        return true;
    }
}
