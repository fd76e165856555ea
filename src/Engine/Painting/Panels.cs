/*
 * Turns a panel or button name into a stretchable sprite, and draws it as rounded boxes stacked
 * from back to front, so the order of the calls is what makes shadow, rim and face visible. Find
 * picks the size, the border and the painter. Buttons and some panels share Moulded and differ in
 * their shades and measures, while the others have painters of their own with fixed coordinates.
 * Those coordinates belong to the size given in Find, so the two must change together.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Painting;

/// <summary>The moulded boxes of the interface, by name. All of them stretch.</summary>
internal static partial class Panels
{
    /// <summary>
    /// Names match exactly, case included. Only the prefixes Frame_ and UI_Bg_ go on to Frame, and
    /// any other name gives null.
    /// </summary>
    public static Sprite? Find(string name) => name switch
    {
        "Panel_Cream" => new(name, 120, 120, Cream, new(38)),
        "Panel_Navy" => new(name, 96, 96, Navy, new(26)),
        "Panel_Window" => new(name, 96, 96, Window, new(26)),
        "Panel_Row" => Moulded(name, 80, 80, 17, new(0x8A5F55, 0xD9B48D, 0xFFFFFF, 0xFFFAEF, 0xFBEAD2), 0, 24, 5),
        "Panel_RowDark" => Moulded(name, 80, 80, 17, new(0x1C1233, 0x2A1F52, 0x6A58AC, 0x544594, 0x46397F), 0, 24, 4),
        "Panel_Inset" => new(name, 64, 64, Inset, new(20)),
        "Panel_Header" => Moulded(name, 96, 68, 18, new(0x3B2147, 0x7E2F5B, 0xFF9C6E, 0xF2615E, 0xD2435F), 0.13f, 30),
        "Panel_Tip" => new(name, 64, 64, Tip, new(20)),
        "Panel_Toast" => new(name, 96, 64, Toast, new(44, 20, 44, 20)),
        "Button_Green" => Button(name, new(0x1F4A2C, 0x23803F, 0xC8F56B, 0x74D645, 0x46BB45)),
        "Button_Blue" => Button(name, new(0x1B3263, 0x2356B0, 0x8CE4FF, 0x45ADF7, 0x2F87EA)),
        "Button_Gold" => Button(name, new(0x6B3310, 0xC06A13, 0xFFF08A, 0xFFCB3D, 0xFBA927)),
        "Button_Red" => Button(name, new(0x5E1531, 0xA6213F, 0xFFA08C, 0xF6595A, 0xE23C53)),
        "Button_Violet" => Button(name, new(0x35205E, 0x6534A8, 0xE3B6FF, 0xAE72F5, 0x8C4FE3)),
        "Button_Grey" => Button(name, new(0x3C3850, 0x6C6784, 0xE6E3F0, 0xBDB8D0, 0xA09AB8)),
        "Button_Cream" => Button(name, new(0x6E4A4A, 0xC79C74, 0xFFFFFF, 0xFFF6E4, 0xF6E0C0)),
        _ => name.StartsWith("Frame_", StringComparison.Ordinal) || name.StartsWith("UI_Bg_", StringComparison.Ordinal) ? Frame(name) : null,
    };

    /// <summary>
    /// Colours are 0xRRGGBB. They are passed by position, so their order counts: outer rim, strip
    /// under the face, then the face from top to bottom.
    /// </summary>
    private readonly record struct Shades(uint Rim, uint Lip, uint Top, uint Middle, uint Bottom);

    private static Sprite Button(string name, Shades shades) => Moulded(name, 72, 68, 18, shades, 0.16f, 24, 6);

    /// <summary>Shadow, dark rim, a lip below, a lit face, a thin light edge and gloss: what makes a flat box look moulded.</summary>
    private static Sprite Moulded(string name, int width, int height, float radius, Shades shades, float gloss, float border, int lip = 5) => new(
        name, width, height, canvas =>
    {
        // The face starts 2.5 inside the rim and stops lip pixels above the lower end of the lip
        // box. A button of 72 by 68 with lip 6 gets a face of 63 by 52, from 3.5 to 55.5, and its
        // lip shows down to 61.5.
        float faceWidth = width - 9, faceHeight = height - 10 - lip;
        canvas.Box(4, 6, width - 8, height - 8, radius, Soft(0x1A0B26, 110, 2.2f));
        canvas.Box(2, 1, width - 4, height - 5, radius, Flat(shades.Rim));
        canvas.Box(4.5f, 3.5f, faceWidth, faceHeight + lip, radius - 2.5f, Flat(shades.Lip));
        canvas.Box(4.5f, 3.5f, faceWidth, faceHeight, radius - 2.5f, Down(4, height - 8 - lip, shades.Top, shades.Middle, shades.Bottom));
        SKPaint edge = Fading(3, height * 0.6f, 190, 0, 0xFFFFFF, 0xFFFFFF);
        edge.Style = SKPaintStyle.Stroke;
        edge.StrokeWidth = 1.6f;
        // The line is 1.6 wide and runs 1.1 inside the face, so its outer side stays 0.3 within
        // it.
        canvas.Box(5.6f, 4.6f, faceWidth - 2.2f, faceHeight - 2.2f, radius - 3.5f, edge);
        // Gloss is an opacity from 0 to 1: 0.16 becomes alpha 40, and 0 leaves the step out, as
        // for the rows.
        if (gloss > 0) canvas.Box(8, 6.5f, width - 16, (faceHeight - 2) * 0.42f, radius - 5, Flat(0xFFFFFF, (int)(gloss * 255)));
    }, new(border));

    private static void Cream(SKCanvas canvas)
    {
        canvas.Box(5, 8, 110, 108, 26, Soft(0x160822, 140, 3));
        canvas.Box(2, 1, 116, 114, 27, Flat(0x3B2147));
        canvas.Box(5, 4, 110, 108, 24, Down(4, 112, 0xFFE49A, 0xF3B04C, 0xC9702E));
        canvas.Box(7, 5.5f, 106, 100, 22, Down(4, 100, 0xFFF6CF, 0xF8C566, 0xE0913C));
        canvas.Box(12, 11, 96, 94, 18, Flat(0x6E3F3A));
        canvas.Box(14, 14, 92, 90, 16, Down(14, 104, 0xFFF8E7, 0xFBEBD0, 0xF3DAB8));
    }

    private static void Navy(SKCanvas canvas)
    {
        canvas.Box(2, 2, 92, 92, 20, Flat(0x1C1233, 235));
        canvas.Box(4, 4, 88, 88, 18, Down(4, 92, 0x5C4A94, 0x3D3070));
        canvas.Box(6.5f, 6.5f, 83, 84, 16, Down(6, 90, 0x3F3273, 0x2C2257));
    }

    /// <summary>Only the frame: it hides the corners of the picture that it lies on.</summary>
    private static void Window(SKCanvas canvas)
    {
        // A stroke keeps the middle open; a filled shade would darken the picture beneath.
        SKPaint shade = Soft(0x160822, 120, 3.5f);
        (shade.Style, shade.StrokeWidth) = (SKPaintStyle.Stroke, 5);
        canvas.Box(10.5f, 11.5f, 75, 75, 12, shade);
        canvas.Box(4.5f, 4.5f, 87, 87, 17.5f, Line(0x1C1233, 5));
        canvas.Box(7.5f, 7.5f, 81, 81, 14.5f, Line(0x6A58AC, 3));
    }

    private static void Inset(SKCanvas canvas)
    {
        // The last box leaves 1 pixel of dark above and 1.5 of white below, which makes the field
        // look sunken.
        canvas.Box(1, 1, 62, 62, 15, Flat(0x57395E, 60));
        canvas.Box(1, 2.5f, 62, 61, 15, Flat(0xFFFFFF, 60));
        canvas.Box(2, 2, 60, 60, 14, Flat(0xE7CBA6));
    }

    private static void Tip(SKCanvas canvas)
    {
        canvas.Box(4, 6, 56, 56, 15, Soft(0x160822, 130, 2.5f));
        canvas.Box(2, 2, 60, 58, 16, Flat(0x2B1844));
        canvas.Box(4, 4, 56, 54, 14, Down(4, 58, 0xFFFFFF, 0xF3ECFF));
    }

    private static void Toast(SKCanvas canvas)
    {
        canvas.Box(2, 4, 92, 58, 26, Soft(0x0E0620, 120, 2.5f));
        canvas.Box(1, 2, 94, 58, 28, Flat(0xFFFFFF, 60));
        canvas.Box(3, 4, 90, 54, 26, Fading(4, 58, 235, 235, 0x4A3A86, 0x2B2052));
    }
}
