using System.Numerics;
using ROzuredura.Engine.Painting;

namespace ROzuredura.Engine;

/// <summary>
/// Paints flat pictures, one over the other. Places are in the units of the current transform, y points up, and a picture is
/// placed by its lower left corner. Painting the same again allocates nothing.
/// </summary>
public sealed partial class Painter
{
    private readonly Stack<Vector4> _clips = [];
    private Matrix3x2 _canvas = Matrix3x2.Identity, _toPixels = Matrix3x2.Identity;
    private Vector4 _clip;
    private float _breadth, _margin;

    internal Painter(Atlas atlas) => Atlas = atlas;

    /// <summary>From the units in use to canvas units.</summary>
    public Matrix3x2 Transform
    {
        get;
        set
        {
            field = value;
            _toPixels = value * _canvas;
        }
    } = Matrix3x2.Identity;

    /// <summary>Multiplies the alpha of all that follows.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Pixels in a canvas unit: letters and icons are painted for this size.</summary>
    public float Density { get; private set; } = 1;

    internal Atlas Atlas { get; }
    internal QuadBatch Batch { get; } = new();

    /// <summary>
    /// Begins a canvas that lies on the picture in this way. Transform, alpha and clips start anew. What reaches beyond the picture is
    /// still seen in the margins on both sides.
    /// </summary>
    public void BeginCanvas(Matrix3x2 toPixels, Vector2 pixels, int margin = 0)
    {
        _canvas = toPixels;
        Density = MathF.Sqrt(MathF.Abs(toPixels.GetDeterminant()));
        Transform = Matrix3x2.Identity;
        Alpha = 1;
        _clips.Clear();
        (_breadth, _margin) = (pixels.X, margin);
        _clip = new(-margin, 0, MathF.Ceiling(pixels.X) + margin * 2, MathF.Ceiling(pixels.Y));
    }

    /// <summary>Broadens a rectangle to both edges of the window.</summary>
    public void FillMargins(ref Vector2 min, ref Vector2 size)
    {
        (Vector2 low, Vector2 high) = FindPixels(min, size);
        float left = Math.Max(0, low.X + _margin) / MathF.Abs(_toPixels.M11), right = Math.Max(0, _breadth + _margin - high.X) / MathF.Abs(_toPixels.M11);
        min.X -= _toPixels.M11 > 0 ? left : right;
        size.X += left + right;
    }

    /// <summary>
    /// Only what lies inside the rectangle, and inside the ones before it, shows until the clip is popped. One as broad as the picture leaves
    /// the margins open.
    /// </summary>
    public void PushClip(Vector2 min, Vector2 size)
    {
        _clips.Push(_clip);
        (Vector2 low, Vector2 high) = FindPixels(min, size);
        if (low.X < 1 && high.X > _breadth - 1) (low.X, high.X) = (low.X - _margin, high.X + _margin);
        low = Vector2.Max(new(MathF.Round(low.X), MathF.Round(low.Y)), new(_clip.X, _clip.Y));
        high = Vector2.Min(new(MathF.Round(high.X), MathF.Round(high.Y)), new(_clip.X + _clip.Z, _clip.Y + _clip.W));
        _clip = new(low, Math.Max(0, high.X - low.X), Math.Max(0, high.Y - low.Y));
    }

    public void PopClip() => _clip = _clips.Pop();

    /// <summary>What follows shows only where this picture would, until the mask is lifted. There is one at a time.</summary>
    public void Mask(Sprite sprite, Vector2 min, Vector2 size) =>
        Batch.Mask = PaintMask.Of(Atlas.Find(sprite, Vector2.Abs(size) * Density), min, size, _toPixels);

    public bool IsMasked => Batch.Mask != default;

    public void LiftMask() => Batch.Mask = default;

    /// <summary>False when nothing painted there could be seen.</summary>
    public bool Shows(Vector2 min, Vector2 size)
    {
        (Vector2 low, Vector2 high) = FindPixels(min, size);
        return !IsOutside(low, high);
    }

    /// <summary>A plain rectangle, or one that changes colour towards its lower edge.</summary>
    public void DrawBox(Vector2 min, Vector2 size, Color color, Color? bottom = null)
    {
        Region region = Atlas.Find(SpriteCatalog.Blank, SpriteCatalog.Blank.Size);
        AddQuad(min, min + size, region.Min, region.Max, region.Page, color.Premultiplied(Alpha), (bottom ?? color).Premultiplied(Alpha));
    }

    /// <summary>Sprites with a border stretch only inside it. With `glow` the picture adds light.</summary>
    public void Draw(Sprite sprite, Vector2 min, Vector2 size, Color color, bool glow = false) => Draw(sprite, min, size, color, Fill.Whole, glow);

    /// <summary>Paints a text into its box.</summary>
    public void Draw(RichTextLayout text, Vector2 min, Color tint)
    {
        if (tint.A * Alpha <= 0) return;
        LetterInk ink = LetterInk.Of(text, Atlas, Density);
        if (ink.Outlines.Length > 0)
        {
            uint rim = (text.Style.OutlineColor * tint).Premultiplied(Alpha);
            if (text.Style.Drop > 0) DrawRim(text, ink, min - new Vector2(0, text.Style.Drop), rim);
            DrawRim(text, ink, min, rim);
        }
        DrawLetters(text, ink, min, tint);
    }

    internal void Draw(IPaintedView view, Vector2 min, Vector2 size)
    {
        (Vector2 low, Vector2 high) = FindPixels(min, size);
        if (!IsOutside(low, high)) Batch.AddView(_clip, view, new(low, high.X - low.X, high.Y - low.Y));
    }

    /// <summary>The upright rectangle of pixels around a rectangle.</summary>
    private (Vector2 Low, Vector2 High) FindPixels(Vector2 min, Vector2 size)
    {
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        for (int corner = 0; corner < 4; corner++)
        {
            Vector2 at = Vector2.Transform(min + size * new Vector2(corner & 1, corner >> 1), _toPixels);
            low = Vector2.Min(low, at);
            high = Vector2.Max(high, at);
        }
        return (low, high);
    }

    private void DrawRim(RichTextLayout text, LetterInk ink, Vector2 min, uint color)
    {
        for (int i = 0; i < ink.Outlines.Length; i++) AddLetter(ink.Outlines[i], min + text.Places[i], color, color);
    }

    private void DrawLetters(RichTextLayout text, LetterInk ink, Vector2 min, Color tint)
    {
        uint top = (text.Style.Color * tint).Premultiplied(Alpha);
        uint bottom = ((text.Style.BottomColor ?? text.Style.Color) * tint).Premultiplied(Alpha);
        for (int i = 0; i < ink.Letters.Length; i++)
        {
            ref readonly StyledLetter letter = ref text.Letters[i];
            if (!letter.HasOwnColor)
            {
                AddLetter(ink.Letters[i], min + text.Places[i], top, bottom);
                continue;
            }
            uint own = (letter.Color * tint).Premultiplied(Alpha);
            AddLetter(ink.Letters[i], min + text.Places[i], own, own);
        }
    }

    /// <summary>Letters that are not scaled lie on whole pixels, which keeps them sharp.</summary>
    private void AddLetter(in LetterMark mark, Vector2 place, uint top, uint bottom)
    {
        if (mark.Region.IsEmpty) return;
        if (_toPixels.M11 == Density && _toPixels.M22 == Density && _toPixels.M12 == 0)
        {
            Vector2 pixel = Vector2.Transform(place, _toPixels);
            Vector2 min = new Vector2(MathF.Round(pixel.X), MathF.Round(pixel.Y)) + mark.Min;
            AddPixelQuad(min, min + mark.Region.Pixels, mark.Region, top, bottom);
            return;
        }
        Vector2 low = place + mark.Min / Density;
        AddQuad(low, low + mark.Region.Pixels / Density, mark.Region.Min, mark.Region.Max, mark.Region.Page, top, bottom);
    }
}
