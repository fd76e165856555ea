/*
 * Paints a night camp from back to front: sky, stars, hills, firs, tents, meadow and grass. What
 * comes later hides the feet of what came before, so the order matters. Tent is the one shape with
 * a helper here. For a home the method goes on with the fireplace and the poles; otherwise it ends
 * at the meadow.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Scenery;

internal sealed partial class ScenePainter
{
    /// <summary>A clearing at night with tents. Where a guild lives there are a fireplace and two poles for its banner.</summary>
    private void Fireside(bool isHome)
    {
        _canvas.Everywhere(Down(0, 560, 0x0C1240, 0x1E2A78, 0x4A4AA8, 0xC87AA0));
        Stars(190, 420);
        // A faint band of haze that climbs to the right, 6 across and 3 up at each step. A single
        // disc is hardly visible, and the band comes from their overlap.
        for (int i = 0; i < 70; i++) _canvas.Circle(Chance(-40, 300) + i * 6, 330 - i * 3 + Chance(-40, 40), Chance(8, 26), Soft(0xB8B0FF, 12, 9));
        Shape("M0 470 C120 400 220 430 330 452 C460 476 560 400 720 440 V620 H0 Z", Down(400, 620, 0x2A2C70, 0x1E2458));
        for (int i = 0; i < 26; i++) Fir(i * 30 + Chance(-12, 12), 500 + Chance(-8, 22), Chance(70, 150), Pick(0x182650, 0x1E3058, 0x14204A));
        Tent(92, 560, 0x5AA0E8);
        Tent(636, 566, 0xE86A7A);
        // The edge of the meadow runs between about 517 and 540, above the tents' base lines at
        // 560 and 566, so it hides their lower edges.
        Shape("M0 540 C180 510 520 510 720 540 V1440 H0 Z", Down(510, 1000, 0x3A6A58, 0x264A4C, 0x1A2E42, 0x141E38));
        for (int i = 0; i < 420; i++)
        {
            float x = Chance(0, Width), y = Chance(548, 960);
            using SKPaint blade = Line(Pick(0x5A9A68, 0x2E5E50, 0x7AB870), 2.4f, 130);
            _canvas.DrawLine(x, y, x + Chance(-4, 4), y - Chance(6, 13), blade);
        }
        if (!isHome) return;
        using (SKPaint earth = Around(360, 660, 330, [Rgb(0xE89A5A, 235), Rgb(0xA8645A, 150), Rgb(0x5A4A5A, 0)], [0, 0.5f, 1]))
        {
            // Squeezes the circle and its gradient together around y = 660, which makes a patch
            // 330 wide and about 152 high from its centre.
            _canvas.Save();
            _canvas.Scale(1, 0.46f, 360, 660);
            _canvas.DrawCircle(360, 660, 330, earth);
            _canvas.Restore();
        }
        Shine(360, 620, 360, 0xFF9A4A, 120);
        // Thirteen stones lie on an ellipse of 72 by 27, the same flattened view as the earth
        // below them.
        for (int i = 0; i < 13; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 13);
            _canvas.Box(360 + cos * 72 - 15, 666 + sin * 27 - 10, 30, 21, 9, Down(650 + sin * 27, 685 + sin * 27, 0xB8A8B8, 0x5A4A6A));
        }
        foreach ((float turn, float y) in (ReadOnlySpan<(float, float)>)[(-14, 660), (12, 664), (2, 672)])
        {
            _canvas.Save();
            // Each log turns around its own middle at x = 360. Its cut end is drawn before Restore
            // so that it turns along.
            _canvas.RotateDegrees(turn, 360, y);
            _canvas.Box(306, y - 9, 108, 19, 9, Down(y - 9, y + 10, 0xB06A4A, 0x5A2E3A));
            _canvas.Circle(413, y, 9, Flat(0xF0B078));
            _canvas.Restore();
        }
        foreach (float x in (ReadOnlySpan<float>)[196, 524])
        {
            _canvas.Box(x - 7, 196, 14, 392, 6, Down(196, 590, 0xC08858, 0x5A3850));
            _canvas.Circle(x, 192, 13, Down(180, 204, 0xFFF0A0, 0xE89A2E));
        }
        // Comes after the poles and lies across them, from the outer side of one to that of the
        // other.
        _canvas.Box(190, 214, 340, 11, 5, Down(214, 225, 0xD8A070, 0x7A4A4A));
    }

    /// <summary>
    /// The point (x, y) is the middle of the base line. The tent is 200 wide and 128 high, and its
    /// lit opening is 60 by 92.
    /// </summary>
    private void Tent(float x, float y, uint color)
    {
        Shape(FormattableString.Invariant($"M{x - 100} {y} L{x} {y - 128} L{x + 100} {y} Z"),
            Down(y - 128, y, Mix(color, 0xFFFFFF, 0.2f), Mix(color, 0x1A1A50, 0.55f)));
        Shape(FormattableString.Invariant($"M{x - 30} {y} L{x} {y - 92} L{x + 30} {y} Z"), Down(y - 92, y, 0xFFE8A0, 0xFF9A4A));
        Shine(x, y - 30, 110, 0xFFB45A, 110);
    }
}
