/*
 * Paints the tower from back to front, as stone, shadow at both sides, windows and stair, with the
 * helpers and the random sequence that the scenes share.
 */
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Scenery;

internal sealed partial class ScenePainter
{
    /// <summary>Inside a round tower: narrow windows on both sides, and a stair that winds past them.</summary>
    private void Tower()
    {
        Wall(0, Height, 50, 0x1A1038, 0x3E2E6A, 0x453474, 0x372860);
        foreach (float x in (ReadOnlySpan<float>)[0, Width])
            _canvas.Everywhere(Around(x, 700, 420, [Rgb(0x0A0420, 200), Rgb(0x0A0420, 90), Rgb(0x0A0420, 0)], [0, 0.5f, 1]));
        for (int i = 0; i < 6; i++)
        {
            float x = i % 2 == 0 ? 60 : 660, y = 260 + i * 210;
            Shine(x, y, 170, 0xFF9A6A, 100);
            Shape(FormattableString.Invariant($"M{x - 24} {y + 62} V{y - 24} Q{x} {y - 72} {x + 24} {y - 24} V{y + 62} Z"), Flat(0x120828));
            Shape(FormattableString.Invariant($"M{x - 16} {y + 54} V{y - 20} Q{x} {y - 56} {x + 16} {y - 20} V{y + 54} Z"),
                Down(y - 50, y + 54, 0xFFB08A, 0xD8507A, 0x6A2E86));
        }
        for (int i = 0; i < 14; i++)
        {
            float y = 120 + i * 118, from = i % 2 == 0 ? 210 : 510, to = 720 - from;
            // Each flight ends at y + 144, where the next begins: the first goes from x = 210 at
            // 146 to x = 510 at 264, and the second starts there, so the stair has no gaps.
            Shape(FormattableString.Invariant($"M{from - 60} {y + 26} L{to - 60} {y + 144} H{to + 60} L{from + 60} {y + 26} Z"), Flat(0x140A2E, 130));
        }
    }
}
