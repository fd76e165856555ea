using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>A sprite that fills the rectangle, its corners unstretched; without one a plain area.</summary>
public sealed class Image : Graphic
{
    public Sprite? sprite;

    /// <summary>What the fill amount cuts away: nothing, from the side, from above or around the middle.</summary>
    public FillKind fillKind;

    public float fillAmount = 1;
    public bool isFillReversed;

    /// <summary>The picture keeps its proportions and stays in the middle.</summary>
    public bool keepsShape;

    /// <summary>The picture adds light instead of covering.</summary>
    public bool glows;

    /// <summary>In a broad window the picture covers it to both edges; what has a shape of its own grows as far as that takes.</summary>
    public bool fillsWindow;

    /// <summary>The picture itself is not seen, but what lies below its object shows only inside it.</summary>
    public bool isMask { get; set; }

    public string spriteName
    {
        get => sprite?.Name ?? "";
        set => sprite = SpriteCatalog.Find(value);
    }

    /// <summary>As large as the sprite was made.</summary>
    public void SetNativeSize()
    {
        if (sprite != null) Node.Rect?.SetSize(sprite.Size);
    }

    protected internal override void Draw(Painter painter, Vector2 min, Vector2 size, Color tint)
    {
        Sprite shown = sprite ?? SpriteCatalog.Blank;
        if (isMask)
        {
            painter.Mask(shown, min, size);
            return;
        }
        if (fillsWindow)
        {
            painter.FillMargins(ref min, ref size);
            if (shown.KeepsShape)
            {
                Vector2 covering = shown.Size * Math.Max(size.X / shown.Size.X, size.Y / shown.Size.Y);
                min += (size - covering) / 2;
                size = covering;
            }
        }
        if (keepsShape)
        {
            Vector2 fitted = shown.Size * Math.Min(size.X / shown.Size.X, size.Y / shown.Size.Y);
            min += (size - fitted) / 2;
            size = fitted;
        }
        painter.Draw(shown, min, size, tint * color, new Fill(fillKind, fillAmount, isFillReversed), glows);
    }
}
