using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Scenery;

/// <summary>An old road is walked on: grass comes back between its stones, leaves throw their shade, and somebody had muddy feet.</summary>
internal sealed partial class FloorPainter
{
    private void PaintTraces()
    {
        for (int i = 0; i < 46; i++)
        {
            (float x, float y, float width, float height) = (Chance(Left, Right), Chance(0, Size), Chance(50, 130), Chance(34, 84));
            uint color = i % 3 == 0 ? 0xFFF6D8u : Mix(_look.Joint, 0x5A4A9A, 0.4f);
            Everywhere(x, y, 160, () =>
            {
                using SKPaint dapple = Soft(color, i % 3 == 0 ? 70 : 40, 16);
                _canvas.DrawOval(x, y, width, height, dapple);
            });
        }
        foreach (float side in (ReadOnlySpan<float>)[-0.36f, 0.30f]) PaintFootprints(Middle + side * PathHalf);
        for (int i = 0; i < 150; i++) PaintTurfPatch();
    }

    /// <summary>The nearer to the meadow, the more of it.</summary>
    private void PaintTurfPatch()
    {
        float inward = Chance() * Chance(), side = Chance() < 0.5f ? -1 : 1;
        (float x, float y) = (Middle + side * _look.PathHalf * PerUnit * (1 - inward), Chance(0, Size));
        uint flower = _look.Flowers.Length > 0 && Chance() < 0.3f ? Pick(_look.Flowers) : 0;
        float reach = Chance(14, 34) * (1 - 0.5f * inward);
        Everywhere(x, y, 60, () =>
        {
            using (SKPaint moss = Soft(Mix(_look.Field, _look.FieldDark, 0.3f), 190, 5)) _canvas.DrawOval(x, y, reach * 1.5f, reach * 0.7f, moss);
            for (int blade = -1; blade <= 1; blade++)
                Tuft(x + blade * reach * 0.7f, y + 6 - MathF.Abs(blade) * 5, 0.9f, blade == 0 ? _look.FieldLight : _look.FieldDark);
            if (flower != 0) Flower(x + reach * 0.4f, y - 6, 1, flower);
        });
    }

    /// <summary>Three toes and a heel, left and right, in a way that swings back to where it began.</summary>
    private void PaintFootprints(float middle)
    {
        const int steps = 30;
        using SKPaint mud = Flat(Mix(_look.Joint, 0x4A2A3A, 0.25f), 70);
        for (int i = 0; i < steps; i++)
        {
            (float x, float y) = (middle + 60 * MathF.Sin(i * MathF.Tau / steps) + (i % 2 == 0 ? -24 : 24), (i + 0.5f) * Size / steps);
            Everywhere(x, y, 40, () =>
            {
                _canvas.DrawOval(x, y, 13, 11, mud);
                for (int toe = -1; toe <= 1; toe++) _canvas.DrawOval(x + toe * 12, y - 17 + MathF.Abs(toe) * 5, 5, 7, mud);
            });
        }
    }
}
