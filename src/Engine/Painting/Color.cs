/*
 * Holds a colour as four plain floats and converts it from and to packed numbers. Arithmetic does
 * not clamp, so values may leave 0 to 1 until Premultiplied brings them back. The packings differ:
 * Of reads red from the highest of three bytes, Premultiplied writes it to the lowest.
 */
using System.Globalization;
using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>Straight red, green, blue and alpha from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static Color White => new(1, 1, 1);
    public static Color Black => new(0, 0, 0);
    /// <summary>
    /// White without alpha, so a Lerp from here to White changes the alpha alone and passes through
    /// no grey.
    /// </summary>
    public static Color Clear => new(1, 1, 1, 0);

    public Vector3 Rgb => new(R, G, B);

    public static Color Of(uint rgb, float alpha = 1) =>
        new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    public static Color Of(Vector3 rgb, float alpha = 1) => new(rgb.X, rgb.Y, rgb.Z, alpha);

    /// <summary>Reads "#RRGGBB" or "#RRGGBBAA".</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        color = White;
        if (text.Length is not (7 or 9)
            || text[0] != '#'
            || !uint.TryParse(text[1..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint value))
            return false;
        // With nine characters the last byte is the alpha: "#FF800080" gives 0xFF8000 and 128 /
        // 255.
        color = text.Length == 7 ? Of(value) : Of(value >> 8, (value & 255) / 255f);
        return true;
    }

    public static Color Lerp(Color from, Color to, float t) =>
        new(float.Lerp(from.R, to.R, t), float.Lerp(from.G, to.G, t), float.Lerp(from.B, to.B, t), float.Lerp(from.A, to.A, t));

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>Bytes in the order red, green, blue, alpha. With `glow` the alpha is left out, so that the colour adds light.</summary>
    internal uint Premultiplied(float alpha = 1, bool glow = false)
    {
        float a = Math.Clamp(A * alpha, 0, 1);
        uint packed = Byte(R * a) | Byte(G * a) << 8 | Byte(B * a) << 16;
        // Half clear white packs to 0x80808080, with `glow` to 0x00808080. In premultiplied
        // blending an alpha of 0 takes nothing from what lies behind, so the colour is only added.
        return glow ? packed : packed | Byte(a) << 24;

        static uint Byte(float value) => (uint)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
    }
}
