/*
 * Keeps a text with a caret and an anchor, both indices of chars, while lengths and limits count
 * text elements. Typing and erasing both end in Insert, which replaces the selection and leaves
 * the caret behind the new letters with nothing selected.
 */
using System.Globalization;

namespace ROzuredura.Engine;

/// <summary>A text under the keyboard: its caret, what is selected, and what each key does to them. It moves by whole visible letters.</summary>
internal sealed class TextEditor
{
    public string Text { get; private set; } = "";
    public int Caret { get; private set; }

    /// <summary>The other end of the selection; equal to the caret when nothing is selected.</summary>
    public int Anchor { get; private set; }

    /// <summary>Visible letters; 0 is no limit.</summary>
    public int Limit { get; set; }

    public int SelectionStart => Math.Min(Caret, Anchor);
    public int SelectionEnd => Math.Max(Caret, Anchor);
    public string Selection => Text[SelectionStart..SelectionEnd];

    public void SetText(string text)
    {
        Text = Limit > 0 ? Trim(text, Limit) : text;
        Caret = Anchor = Text.Length;
    }

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

    public void MoveTo(int place, bool selects)
    {
        Caret = Math.Clamp(place, 0, Text.Length);
        if (!selects) Anchor = Caret;
    }

    public void Insert(string typed)
    {
        string rest = Text.Remove(SelectionStart, SelectionEnd - SelectionStart);
        // The room is counted after the selection is gone: with a limit of 5, five letters and two
        // of them selected, two typed letters still fit.
        if (Limit > 0) typed = Trim(typed, Math.Max(0, Limit - Length(rest)));
        int start = SelectionStart;
        Text = rest.Insert(start, typed);
        Caret = Anchor = start + typed.Length;
    }

    public void Erase(bool forward)
    {
        // With nothing selected, the neighbouring letter is selected first and then replaced by
        // nothing; at the end of the text in that direction the selection stays empty.
        if (Caret == Anchor) Anchor = forward ? Next(Caret) : Previous(Caret);
        Insert("");
    }

    public void Step(bool forward, bool selects)
    {
        if (Caret != Anchor && !selects) MoveTo(forward ? SelectionEnd : SelectionStart, false);
        else MoveTo(forward ? Next(Caret) : Previous(Caret), selects);
    }

    private int Next(int place) => place >= Text.Length ? place : place + StringInfo.GetNextTextElementLength(Text, place);

    private int Previous(int place)
    {
        // Walks from the start, as elements are measured forwards only. With a letter of one char
        // followed by one of two, place 3 gives 1.
        int at = 0;
        for (int next = Next(0); next < place; next = Next(next)) at = next;
        return at;
    }

    private static int Length(string text) => new StringInfo(text).LengthInTextElements;

    private static string Trim(string text, int letters) => Length(text) > letters ? new StringInfo(text).SubstringByTextElements(0, letters) : text;
}
