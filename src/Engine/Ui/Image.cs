using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>A sprite that fills the rectangle; one with a border keeps its corners.</summary>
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
        tint *= color;
        if (sprite == null)
        {
            painter.DrawBox(min, size, tint);
            return;
        }
        if (keepsShape)
        {
            Vector2 fitted = sprite.Size * Math.Min(size.X / sprite.Size.X, size.Y / sprite.Size.Y);
            min += (size - fitted) / 2;
            size = fitted;
        }
        painter.Draw(sprite, min, size, tint, new Fill(fillKind, Math.Clamp(fillAmount, 0, 1), isFillReversed), glows);
    }
}
