using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>A label. Its letters are put in place when the words, the style or the box change, not when drawn.</summary>
public sealed class Text : Graphic, ILayoutPart
{
    private static readonly TextStyle Plain = new() { AlignX = 0.5f, AlignY = 0.5f };

    private RichTextLayout? _layout;
    private Vector2 _fittedSize = new(-1);

    public Text() => catchesTouches = false;

    public string text
    {
        get;
        set
        {
            value ??= "";
            if (field == value) return;
            field = value;
            Forget();
        }
    } = "";

    /// <summary>Looks that many texts share come as one style; the members below change a copy of it.</summary>
    public TextStyle style
    {
        get;
        set
        {
            field = value;
            Forget();
        }
    } = Plain;

    public override Color color
    {
        get => style.Color;
        set
        {
            if (style.Color == value) return;
            (RichTextLayout? same, Vector2 sameSize) = (_layout, _fittedSize);
            style = style with { Color = value };
            same?.Style = style;
            (_layout, _fittedSize) = (same, sameSize);
        }
    }

    public float fontSize
    {
        get => style.Size;
        set
        {
            if (style.Size != value) style = style with { Size = value };
        }
    }

    /// <summary>The rectangle follows the letters: as wide as the longest line, as high as all of them.</summary>
    public bool fitsWidth { get; set; }

    public bool fitsHeight { get; set; }

    /// <summary>The room the letters need in the rectangle as it is now.</summary>
    public Vector2 PreferredSize => Layout.Size;

    internal RichTextLayout Layout
    {
        get
        {
            Vector2 box = Node.Rect?.Size ?? default;
            if (_layout == null || _layout.Box != box) _layout = new RichTextLayout(text, fitsWidth ? style with { Wraps = false } : style, box);
            return _layout;
        }
    }

    bool ILayoutPart.IsDue => (fitsWidth || fitsHeight) && Node.Rect != null && _fittedSize != Node.Rect.Size;

    void ILayoutPart.Settle()
    {
        RectShape rect = Node.Rect!;
        if (fitsWidth) rect.SetSize(new(new RichTextLayout(text, style with { Wraps = false, SmallestSize = 0 }, default).Size.X, rect.Size.Y));
        if (fitsHeight) rect.SetSize(new(rect.Size.X, Layout.Size.Y));
        _ = Layout;
        _fittedSize = rect.Size;
    }

    protected internal override void WhenEnabled() => Node.Stage.Layout.Add(this);

    protected internal override void WhenDisabled() => Node.Stage.Layout.Remove(this);

    protected internal override void Draw(Painter painter, Vector2 min, Vector2 size, Color tint)
    {
        if (text.Length > 0) painter.Draw(Layout, min, tint);
    }

    /// <summary>Whoever measures the new words makes a layout before the rectangle has followed them.</summary>
    private void Forget() => (_layout, _fittedSize) = (null, new(-1));
}
