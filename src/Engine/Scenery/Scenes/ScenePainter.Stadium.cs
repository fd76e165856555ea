/*
 * Paints a stadium at night, from the sky through nine rows of spectators to the floor, the lamps
 * and their beams. Tier draws a row as the upper arc of an oval, StraightTier as a level strip for
 * pictures beside the main one, and both take their measures from Bowl so that the rows meet. Rows
 * go from back to front, since each covers the lower part of the one behind. At the end the floor
 * fades into a plain dark ground.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Scenery;

internal sealed partial class ScenePainter
{
    /// <summary>A bowl full of people at night. All lamps look at the middle of the floor.</summary>
    private void Stadium()
    {
        _canvas.Everywhere(Down(0, 760, 0x0A0830, 0x1E1660, 0x4A2A9A, 0xB04AB8));
        Stars(110, 250);
        for (int tier = 0; tier < 9; tier++)
        {
            if (_isAside) StraightTier(tier);
            else Tier(tier);
        }
        if (_isAside) _canvas.Box(0, 576, Width, 320, 0, Down(470, 760, 0x7A5AD0, 0x4A36A0, 0x2A1E70));
        else Arena();
        foreach (int side in (ReadOnlySpan<int>)[-1, 1]) Floodlight(360 + side * 300, 172, side);
        // The beams start 116 apart but aim just 40 apart, so they draw together over the floor.
        for (int i = 0; i < 6 && !_isAside; i++) Beam(70 + i * 116, 204, 360 + (i - 2.5f) * 40, 640, 60, Pick(0xFFE0F8, 0xC8E0FF, 0xFFF0C0), 74);
        for (int i = 0; i < 90; i++) _canvas.Box(Chance(0, Width), Chance(130, 560), 6, 4, 1,
            Flat(Pick(0xFFD24C, 0xFF7A8A, 0x66D4FF, 0x9BE85A), 190));
        // Fades in until 860, where the next box goes on in the same colour, so no seam shows.
        _canvas.Box(0, 640, Width, 800, 0, Fading(640, 860, 0, 255, 0x1C1450, 0x1C1450));
        _canvas.Box(0, 860, Width, 600, 0, Down(860, Height, 0x1C1450, 0x140E3C));
    }

    private void Arena()
    {
        using (SKPaint floor = Down(470, 760, 0x7A5AD0, 0x4A36A0, 0x2A1E70))
        {
            // The oval is widest at 684, where the rectangle begins. That one fills up the lower
            // half, and just the far edge of the floor stays curved.
            _canvas.DrawOval(SKRect.Create(-60, 474, 840, 420), floor);
            _canvas.DrawRect(0, 684, Width, 212, floor);
        }
        // The rings share the centre (360, 622): the first spans 512 to 732, the last 564 to 680.
        for (int ring = 0; ring < 3; ring++)
            using (SKPaint line = Line(0xFFD8FF, 5 - ring, 130 - ring * 30)) _canvas.DrawOval(SKRect.Create(60 + ring * 70, 512 + ring * 26,
                600 - ring * 140, 220 - ring * 52), line);
        Shine(360, 610, 330, 0xFFE8C0, 150);
    }

    /// <summary>Each row is a little brighter and nearer, its people are dots with a few small lights among them.</summary>
    private void Tier(int tier)
    {
        (float half, float top, float depth) = Bowl(tier);
        SKRect bowl = new(360 - half, top, 360 + half, top + depth * 2);
        using (SKPaint step = Down(top, top + 90, Mix(0x3A2C86, 0x6A4AB8, tier / 9f), 0x1E1656)) _canvas.DrawOval(bowl, step);
        using (SKPaint rim = Line(0xA88AE8, 2, 110)) _canvas.DrawOval(bowl, rim);
        for (int i = 0; i < 92; i++)
        {
            // Angles run from 1.03 to about 1.96 times pi. There the sine is negative, which with
            // y pointing down is the upper arc, the far side of the bowl.
            float angle = MathF.PI * (1.03f + i * 0.94f / 92) + Chance(-0.008f, 0.008f), size = 4.4f + tier * 0.45f;
            float x = 360 + MathF.Cos(angle) * half, y = top + depth + MathF.Sin(angle) * depth + 13;
            // The back rows are wider than the picture, so guests beyond its edges are passed
            // over. Comparing with tier % 7 shifts the lights from row to row.
            if (x is >= -8 and <= Width + 8) Guest(x, y, size, i % 13 == tier % 7);
        }
    }

    /// <summary>Goes on from where the bowl's row leaves the picture.</summary>
    private void StraightTier(int tier)
    {
        (float half, float top, float depth) = Bowl(tier);
        // Height of the oval at the picture's edge, half a Width from its centre. With a Width of
        // 720, tier 0 gives 514 - 300 * 0.766, about 284. The root needs half to be larger than
        // 360, which holds down to 384 in the last row.
        float size = 4.4f + tier * 0.45f, y = top + depth - depth * MathF.Sqrt(1 - Width * Width / (4 * half * half));
        _canvas.Box(0, y, Width, 400, 0, Down(top, top + 90, Mix(0x3A2C86, 0x6A4AB8, tier / 9f), 0x1E1656));
        _canvas.Box(0, y - 1, Width, 2, 0, Flat(0xA88AE8, 110));
        for (int i = 0; i < 46; i++) Guest(8 + i * 15.7f + Chance(-3, 3), y + 13, size, i % 13 == tier % 7);
    }

    /// <summary>
    /// From tier 0 to 8 half goes from 560 to 384, top from 214 to 430 and depth from 300 to 236.
    /// </summary>
    private static (float Half, float Top, float Depth) Bowl(int tier) => (560 - tier * 22, 214 + tier * 27, 300 - tier * 8);

    private void Guest(float x, float y, float size, bool hasLight)
    {
        _canvas.Circle(x, y, size, Flat(Pick(0xE86A7A, 0xF0A050, 0x5AA8E8, 0x6AC87A, 0xB07AE0, 0x7A68B8, 0x5A4A98), 200));
        _canvas.Circle(x, y - size * 0.9f, size * 0.62f, Flat(Pick(0xFFE0C0, 0xF0C8A8, 0xD8B0E8), 220));
        if (hasLight) Shine(x, y - 6, 13, 0xFFF6D0, 240);
    }

    private void Floodlight(float x, float y, int side)
    {
        // Drawn before the turn, so the mast keeps its own slant and the lamp box covers its upper
        // end.
        using (SKPaint mast = Line(0x1A1240, 12)) _canvas.DrawLine(x, y + 30, x + side * 34, 560, mast);
        _canvas.Save();
        _canvas.RotateDegrees(side * 9, x, y);
        _canvas.Box(x - 62, y - 34, 124, 74, 12, Flat(0x1A1240));
        // Two rows of four lamps, from the remainder and the whole part of i / 4.
        for (int i = 0; i < 8; i++) _canvas.Circle(x - 43 + i % 4 * 29, y - 14 + i / 4 * 32, 12, Flat(0xFFFDF0));
        _canvas.Restore();
        Shine(x, y, 190, 0xFFF4D0, 190);
    }
}
