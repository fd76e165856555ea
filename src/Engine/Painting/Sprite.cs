using System.Numerics;
using ROzuredura.Engine.Painting;
using SkiaSharp;

namespace ROzuredura.Engine;

/// <summary>What a border keeps unstretched at each side when a sprite is drawn larger than it is.</summary>
public readonly record struct Border(float Left, float Bottom, float Right, float Top)
{
    public Border(float all) : this(all, all, all, all) { }

    public bool IsEmpty => this == default;
}

/// <summary>A picture by name. It is painted when first drawn, as large as it is needed.</summary>
public sealed class Sprite
{
    internal Sprite(string name, float width, float height, Action<SKCanvas> paint, Border border = default, bool stretches = false)
    {
        Name = name;
        Size = new(width, height);
        Border = border;
        Paint = paint;
        Stretches = stretches || !border.IsEmpty;
    }

    /// <summary>The picture in a file, such as a downloaded one; none when it holds none.</summary>
    public static Sprite? Read(string name, ReadOnlySpan<byte> file)
    {
        SKImage? image = SKImage.FromEncodedData(file);
        if (image == null) return null;
        var place = SKRect.Create(image.Width, image.Height);
        return new(name, image.Width, image.Height, canvas => canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear)), stretches: true);
    }

    public string Name { get; }

    /// <summary>Its own size in canvas units.</summary>
    public Vector2 Size { get; }

    public Border Border { get; }

    /// <summary>Paints into a canvas of the sprite's own size; what lies one unit outside is still kept, so that filled edges stay sharp.</summary>
    internal Action<SKCanvas> Paint { get; }

    /// <summary>Things must not be squeezed: they stand in the middle of the room that they get.</summary>
    internal bool KeepsShape => !Stretches;

    /// <summary>Painted once at its own size, because it looks the same when stretched.</summary>
    internal bool Stretches { get; }

    /// <summary>What it must wait for before it can be painted.</summary>
    internal SlowPicture? Source { get; init; }

    /// <summary>Its pixels where it is seen in this size, in canvas units.</summary>
    internal Vector2 FindPixels(Vector2 seen, float density) => (Stretches ? Size : IsPlace ? Vector2.Min(seen, Size) : seen) * density;

    /// <summary>The background of a screen. What is larger than life lies in the dusk behind others, and needs no pixels of its own.</summary>
    internal bool IsPlace { get; init; }

    internal static Sprite Place(string name, int width, int height, Action<SKCanvas> paint)
    {
        var picture = new SlowPicture(size =>
        {
            using SKSurface surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
            surface.Canvas.Scale((float)size.Width / width, (float)size.Height / height);
            paint(surface.Canvas);
            return surface.Snapshot();
        });
        return new(name, width, height, canvas => picture.Paint(canvas, SKRect.Create(width, height))) { Source = picture, IsPlace = true };
    }

    public override string ToString() => Name;
}
