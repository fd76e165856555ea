using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Painting;

/// <summary>Gives a flat shape a body: colour that darkens downwards, an edge that catches the light from above left, and a side in its own shade.</summary>
internal static class Relief
{
    private const uint Shade = 0x2A1248;

    public static void Body(this SKCanvas canvas, SKPath path, params ReadOnlySpan<uint> colors)
    {
        SKRect bounds = path.TightBounds;
        float edge = Math.Min(bounds.Width, bounds.Height) * 0.05f;
        canvas.Shape(path, Down(bounds.Top, bounds.Bottom, colors));
        Edge(canvas, path, -edge * 2.6f, -edge * 2.2f, Flat(Shade, 52));
        Edge(canvas, path, edge * 0.8f, edge, Flat(0xFFFFFF, 140));
    }

    /// <summary>What the shape covers and its shifted likeness does not.</summary>
    private static void Edge(SKCanvas canvas, SKPath path, float x, float y, SKPaint paint)
    {
        canvas.Save();
        canvas.ClipPath(path, SKClipOperation.Intersect, antialias: true);
        canvas.Translate(x, y);
        canvas.ClipPath(path, SKClipOperation.Difference, antialias: true);
        canvas.Everywhere(paint);
        canvas.Restore();
    }
}
