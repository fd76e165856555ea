/*
 * Checks how RichTextLayout reads tags, breaks lines, shrinks and aligns text, and how it links
 * characters to places. Lay builds a layout from a text, a width and a style, and Lines turns the
 * placed letters back into strings, so that line breaks can be compared as words. Places are
 * measured with y growing upward from the bottom of the box.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Painting;

public sealed class RichTextLayoutTests
{
    private static readonly TextStyle Plain = new() { Size = 20 };

    /// <summary>
    /// The width of 1000 leaves the short texts on one line unless a test asks for less.
    /// </summary>
    private static RichTextLayout Lay(string text, float width = 1000, TextStyle? style = null) => new(text, style ?? Plain, new Vector2(width, 300));

    /// <summary>
    /// Gathers letters with the same y into one line and sorts the lines from the highest y down.
    /// Spaces and breaks are left out, so "one two" reads "onetwo" and an empty line does not
    /// appear.
    /// </summary>
    private static string[] Lines(RichTextLayout layout)
    {
        var lines = new SortedDictionary<float, string>(Comparer<float>.Create((a, b) => b.CompareTo(a)));
        for (int i = 0; i < layout.Letters.Length; i++)
        {
            if (layout.Letters[i].IsSpace || layout.Letters[i].IsBreak) continue;
            float y = layout.Places[i].Y;
            lines[y] = lines.GetValueOrDefault(y, "") + char.ConvertFromUtf32(layout.Letters[i].Codepoint);
        }
        return [.. lines.Values];
    }

    /// <summary>
    /// Text that merely looks like a tag must stay visible: a size that is no number, an end
    /// without a beginning, or a lone bracket.
    /// </summary>
    [Theory]
    [InlineData("a<b>b</b>c", "abc")]
    [InlineData("<color=#FF0000>a<size=30>b</size></color>c", "abc")]
    [InlineData("<size=x>a", "<size=x>a")]
    [InlineData("1 < 2 > 0", "1<2>0")]
    [InlineData("</color>a", "</color>a")]
    [InlineData("a<", "a<")]
    public void Only_known_tags_vanish(string text, string shown) => Assert.Equal([shown], Lines(Lay(text)));

    [Fact]
    public void Tags_colour_and_size_what_they_enclose()
    {
        RichTextLayout layout = Lay("<color=#FF000080>a<color=#00FF00><size=40>b</size></color>c</color>d");

        // The last two hex digits are the opacity, 80 being 128 of 255. Once the inner colour is
        // closed, c returns to the outer one and not to the style's own.
        Assert.Equal(
            [new Color(1, 0, 0, 128 / 255f), new Color(0, 1, 0), new Color(1, 0, 0, 128 / 255f)],
            layout.Letters[..3].ToArray().Select(l => l.Color));
        Assert.Equal([20f, 40f, 20f, 20f], layout.Letters.ToArray().Select(l => l.Size));
        Assert.False(layout.Letters[3].HasOwnColor);
    }

    /// <summary>
    /// Lines break between words while they can, and inside a word only when it is wider than the
    /// box, as with "unbreakable" at 50.
    /// </summary>
    [Theory]
    [InlineData("one two three", 75, "onetwo|three")]
    [InlineData("one\ntwo\n", 500, "one|two")]
    [InlineData("서로 다른 둥지의 용을 데려오세요", 110, "서로다른|둥지의용을|데려오세요")]
    [InlineData("하늘공성전시작합니다", 70, "하늘공성|전시작합|니다")]
    [InlineData("unbreakable", 50, "unbre|akabl|e")]
    public void Lines_break_where_a_reader_expects_it(string text, float width, string expected) =>
        Assert.Equal(expected, string.Join('|', Lines(Lay(text, width))));

    [Theory]
    [InlineData("one two three four five", "onetwothree|fourfive")]
    [InlineData("시간을 새로 더 줘요", "시간을새로|더줘요")]
    [InlineData("one two three four\nfive", "onetwothreefour|five")]
    [InlineData("extraordinarily so", "extraordinarily|so")]
    public void A_last_word_does_not_stand_alone(string text, string expected)
    {
        // Two less than the text needs on one line, so it only just has to wrap; filling the first
        // line as far as possible would leave the last word alone. With a written break the box is
        // wide, and a single word after that break stays where it is.
        float width = text.Contains('\n', StringComparison.Ordinal) ? 1000 : Lay(text).Size.X - 2;
        Assert.Equal(expected, string.Join('|', Lines(Lay(text, width))));
    }

    [Fact]
    public void Text_shrinks_until_it_fits_but_not_below_its_smallest_size()
    {
        TextStyle shrinking = Plain with { SmallestSize = 10, Wraps = false };

        RichTextLayout fitting = Lay("A fairly long name", 120, shrinking), tooLong = Lay(new string('W', 80), 120, shrinking);

        Assert.InRange(fitting.Size.X, 90, 120);
        // The smallest size of 10 is half of the style's 20, so the scale stops at 0.5 although 80
        // wide letters still do not fit.
        Assert.Equal(0.5f, tooLong.Scale);
    }

    [Fact]
    public void Alignment_places_the_text_in_its_box()
    {
        RichTextLayout layout = Lay("x", 100, Plain with { AlignX = 1, AlignY = 0 });

        // AlignX = 1 moves the text to the right edge, so it begins at the box's width less its
        // own; AlignY = 0 sets it at the bottom, hence a y within its own height.
        Assert.Equal(100 - layout.Size.X, layout.Places[0].X, 0.01f);
        Assert.InRange(layout.Places[0].Y, 0, layout.Size.Y);
    }

    [Fact]
    public void A_caret_and_a_touch_name_the_same_character()
    {
        RichTextLayout layout = Lay("one two\n\nthree", 75, Plain with { HasTags = false });

        // Runs up to and including the length, as a caret can also stand behind the last
        // character. The text has a wrapped line and an empty one, where neighbouring indices lie
        // on different lines. The touch is set slightly right of and above the caret's foot, so it
        // falls on that line.
        for (int i = 0; i <= layout.Text.Length; i++)
            Assert.Equal(i, layout.IndexAt(layout.CaretAt(i) + new Vector2(0.1f, 2)));
    }
}
