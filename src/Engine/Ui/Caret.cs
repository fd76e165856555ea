/*
 * Draws over the field's text while the field has the focus: a box for each marked line, or
 * without a selection the caret, seen for 0.6 of every second. Places come from the field's
 * layout, counted from the rectangle's corner.
 */
using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>The blinking line and the marked letters of an input field.</summary>
internal sealed class Caret : Graphic
{
    private const float Width = 3;

    private readonly InputField _field;

    public Caret(InputField field) => (_field, catchesTouches) = (field, false);

    protected internal override void Draw(Painter painter, Vector2 min, Vector2 size, Color tint)
    {
        if (!_field.IsFocused) return;
        float height = _field.view.fontSize * _field.view.style.LineHeight;
        (int start, int end) = _field.Selection;
        if (start < end) Mark(painter, min, start, end, height, tint * _field.view.color.WithAlpha(0.3f));
        else if (Node.Stage.Time.Real % 1 < 0.6)
            painter.DrawBox(min + _field.Layout.CaretAt(_field.Caret), new(Width, height), tint * _field.view.color);
    }

    private void Mark(Painter painter, Vector2 min, int start, int end, float height, Color color)
    {
        Vector2 from = _field.Layout.CaretAt(start), last = from;
        for (int i = start + 1; i <= end; i++)
        {
            Vector2 at = _field.Layout.CaretAt(i);
            if (at.Y != from.Y)
            {
                // The next place is on another line, so the box of this one is closed. The added
                // width lets a marked empty line, where last equals from, still show.
                painter.DrawBox(min + from, new(last.X - from.X + Width, height), color);
                from = at;
            }
            last = at;
        }
        painter.DrawBox(min + from, new(last.X - from.X, height), color);
    }
}
