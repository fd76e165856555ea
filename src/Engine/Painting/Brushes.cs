/*
 * Builds SkiaSharp paints from 0xRRGGBB numbers and draws simple shapes with them. The makers hand
 * a new paint to the caller, who owns it; the four drawing extensions at the end take it over and
 * dispose it, so one expression can make and spend a paint. A paint that is needed twice has to go
 * to the canvas directly. No state is shared between calls.
 */
using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>Short words for the paints that every panel and icon is made of.</summary>
internal static class Brushes
{
    /// <summary>
    /// Takes the lowest 24 bits. The alpha has to lie in 0 to 255, as the cast does not clamp it.
    /// </summary>
    public static SKColor Rgb(uint rgb, int alpha = 255) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb, (byte)alpha);

    public static uint Mix(uint from, uint to, float t)
    {
        // Premultiplied packs red lowest, so red and blue change places on the way back. Both
        // alphas are 1, so nothing is darkened: halfway from 0x000000 to 0xFF8000 gives 0x804000.
        Color mixed = Color.Lerp(Color.Of(from), Color.Of(to), t);
        return mixed.Premultiplied() is var bytes ? (bytes & 255) << 16 | bytes & 0xFF00 | bytes >> 16 & 255 : 0;
    }

    public static SKPaint Flat(uint rgb, int alpha = 255) => new() { IsAntialias = true, Color = Rgb(rgb, alpha) };

    public static SKPaint Line(uint rgb, float width, int alpha = 255) => new()
    {
        IsAntialias = true,
        Color = Rgb(rgb, alpha),
        Style = SKPaintStyle.Stroke,
        StrokeWidth = width,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };

    public static SKPaint Soft(uint rgb, int alpha, float blur)
    {
        SKPaint paint = Flat(rgb, alpha);
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        return paint;
    }

    public static SKPaint Down(float top, float bottom, params ReadOnlySpan<uint> colors) => Fading(top, bottom, 255, 255, colors);

    /// <summary>From the first colour at the top to the last one at the bottom, while the alpha changes evenly.</summary>
    public static SKPaint Fading(float top, float bottom, int topAlpha, int bottomAlpha, params ReadOnlySpan<uint> colors)
    {
        var stops = new SKColor[colors.Length];
        // Multiplies before it divides, to keep whole numbers exact enough: 255 to 0 over three
        // colours gives 255, 128, 0. Math.Max keeps a single colour from dividing by zero.
        for (int i = 0; i < stops.Length; i++) stops[i] = Rgb(colors[i], topAlpha + (bottomAlpha - topAlpha) * i / Math.Max(1, stops.Length - 1));
        return new() { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, top), new(0, bottom), stops, null, SKShaderTileMode.Clamp) };
    }

    /// <summary>
    /// Needs as many places as colours, from 0 in the middle to 1 at the radius. Beyond it the last
    /// colour goes on.
    /// </summary>
    public static SKPaint Around(float x, float y, float radius, SKColor[] colors, float[] places) =>
        new() { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x, y), radius, colors, places, SKShaderTileMode.Clamp) };

    /// <summary>Draws a rounded box and lets go of its paint.</summary>
    public static void Box(this SKCanvas canvas, float x, float y, float width, float height, float radius, SKPaint paint)
    {
        canvas.DrawRoundRect(SKRect.Create(x, y, width, height), radius, radius, paint);
        paint.Dispose();
    }

    public static void Circle(this SKCanvas canvas, float x, float y, float radius, SKPaint paint)
    {
        canvas.DrawCircle(x, y, radius, paint);
        paint.Dispose();
    }

    public static void Shape(this SKCanvas canvas, SKPath path, SKPaint paint)
    {
        canvas.DrawPath(path, paint);
        paint.Dispose();
    }

    public static void Everywhere(this SKCanvas canvas, SKPaint paint)
    {
        canvas.DrawPaint(paint);
        paint.Dispose();
    }
}
