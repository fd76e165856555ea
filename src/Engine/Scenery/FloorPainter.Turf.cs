/*
 * Paints the mown path: striped ground first, then blades of grass over it, and chalk on top.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Scenery;

internal sealed partial class FloorPainter
{
    /// <summary>Grass mown in stripes, with chalk along both sides.</summary>
    private void PaintTurf()
    {
        const int stripes = 10;
        const float height = Size / (float)stripes;
        // Ten stripes, an even count, keep the two shades alternating across the seam; the extra
        // pixel of height closes gaps between them.
        for (int i = 0; i < stripes; i++) _canvas.Box(0, i * height, Size, height + 1, 0, Flat(_look.Stones[i % 2]));
        for (int i = 0; i < 5200; i++)
        {
            (float x, float y) = (Chance(Middle - PathHalf, Middle + PathHalf), Chance(0, Size));
            // Stones 0 and 1 colour the stripes, 2 and 3 the blades, so the look needs four.
            uint color = _look.Stones[2 + i % 2];
            int way = (int)(y / height) % 2 == 0 ? 1 : -1;
            Everywhere(x, y, 20, () =>
            {
                using SKPaint blade = Line(color, 3, 70);
                _canvas.DrawLine(x, y, x + 5 * way, y - 12, blade);
            });
        }
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            using (SKPaint chalk = Line(0xFFFFFF, 15, 220)) _canvas.DrawLine(Middle + side * (PathHalf - 62), -20, Middle + side * (PathHalf - 62),
                Size + 20, chalk);
    }
}
