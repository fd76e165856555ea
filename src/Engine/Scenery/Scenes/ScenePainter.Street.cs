/*
 * Paints the street scene from back to front: sky, stars, moon, houses, wall, roof, lamp, ivy and
 * ground. Street sets that order, and later shapes hide the loose ends of earlier ones. The random
 * draws come from one sequence shared by the whole scene, so adding, removing or moving a draw
 * changes what is random after it.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Scenery;

internal sealed partial class ScenePainter
{
    /// <summary>An old wall under a tiled roof, long after dusk. There is room in it for four doors.</summary>
    private void Street()
    {
        _canvas.Everywhere(Down(0, 420, 0x15104A, 0x3A2482, 0x8A4298, 0xF08A86));
        Stars(120, 260);
        // The moon takes no random number, so leaving it out keeps the same stars, houses and
        // stones in both pictures.
        if (!_isAside) Moon();
        for (int i = 0; i < 9; i++) House(i * 88 - 20, 222, Chance(50, 104), Chance(60, 120));
        Wall(234, 1236, 46, 0x241A4C, 0x54468C, 0x4A3E80, 0x5E5098, 0x463A78);
        _canvas.Box(0, 262, Width, 974, 0, Fading(262, 1236, 150, 0, 0x1A1040, 0x1A1040));
        Roof();
        Lamp(360, 690);
        for (int i = 0; i < 26; i++) Ivy(i % 2 == 0 ? Chance(-10, 34) : Chance(690, 730), Chance(300, 820));
        // This must follow the first wall, whose last course starts at 1200 and ends at 1246, past
        // its bottom of 1236.
        Wall(1236, Height, 54, 0x1C1440, 0x4E4284, 0x5A4C92, 0x443878);
        _canvas.Box(0, 1226, Width, 26, 8, Down(1226, 1252, 0x8A78C0, 0x4A3C80));
        // The centres are 90, 270, 450 and 630, the middles of four strips 180 wide.
        for (int i = 0; i < 4; i++) Shine(90 + i * 180, 1290, 190, 0xFFB45A, 54);
    }

    private void Moon()
    {
        Shine(560, 130, 210, 0xFFE6B0, 150);
        _canvas.Circle(560, 130, 50, Down(100, 200, 0xFFFBE6, 0xFFDD9A));
        _canvas.Circle(545, 140, 9, Flat(0xF0C680, 120));
        _canvas.Circle(578, 168, 13, Flat(0xF0C680, 110));
    }

    private void House(float x, float foot, float width, float height)
    {
        uint dark = Pick(0x2A1C60, 0x33226C, 0x22164E);
        // The body goes 30 below the foot, to 252, so that no sky shows above the wall, which
        // begins at 234.
        _canvas.Box(x, foot - height, width, height + 30, 0, Flat(dark));
        Shape(FormattableString.Invariant($"M{x - 8} {foot - height} L{x + width / 2} {foot - height - width * 0.6f} L{x + width + 8} {foot - height} Z"), Flat(Mix(dark, 0x120A30, 0.3f)));
        // The second window ends at x + 50, so a house narrower than 50 could not hold it.
        for (int i = 0; i < 2; i++) _canvas.Box(x + 12 + i * 26, foot - height + 16, 12, 18, 4, Flat(0xFFC66A, Chance(0, 1) > 0.4f ? 230 : 40));
    }

    /// <summary>Two rows of round tiles, and the shadow that they throw.</summary>
    private void Roof()
    {
        _canvas.Box(0, 240, Width, 46, 0, Soft(0x0C0628, 190, 12));
        for (int row = 0; row < 3; row++)
        for (int i = -1; i < 16; i++)
        {
            // Odd rows shift by half a tile. Their tile at i = -1 starts at -24 and closes the gap
            // at the left edge.
            float x = i * 48 + row % 2 * 24, y = 180 + row * 25;
            uint tile = Pick(0xB8487A, 0xA63E72, 0xC85684);
            _canvas.Box(x, y, 47, 46, 21, Flat(0x3A1440));
            _canvas.Box(x + 2, y, 43, 43, 20, Down(y, y + 43, Mix(tile, 0xFFFFFF, 0.12f), tile, 0x70285C));
            _canvas.Box(x + 11, y + 30, 24, 3, 1.5f, Flat(0xFFC8D8, 90));
        }
        _canvas.Box(0, 168, Width, 22, 8, Down(168, 190, 0xE07A98, 0x8A3268));
    }

    private void Lamp(float x, float y)
    {
        Shine(x, y, 230, 0xFFB860, 130);
        _canvas.DrawLine(x, y - 52, x, y - 20, Line(0x1A1036, 6));
        _canvas.Box(x - 17, y - 26, 34, 46, 9, Flat(0x1A1036));
        _canvas.Box(x - 12, y - 20, 24, 34, 6, Down(y - 20, y + 14, 0xFFFBD8, 0xFFC24C));
        _canvas.Box(x - 22, y - 32, 44, 9, 4, Flat(0x2A1A4E));
    }

    private void Ivy(float x, float y)
    {
        for (int i = 0; i < 9; i++)
            _canvas.Circle(x + Chance(-22, 22), y + Chance(-30, 44), Chance(6, 12), Flat(Pick(0x2F7A5A, 0x3E9A6A, 0x246050)));
    }
}
