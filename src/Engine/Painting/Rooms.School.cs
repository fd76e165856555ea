/*
 * Paints the schoolroom that Rooms registers under two names, with isEvening choosing the colours,
 * where the glow lies and what the window shows. School works from back to front: striped wall,
 * glow, window, flags and shelves, then the ledge and the boards over whatever reaches below 330.
 * ArchedWindow and Flags move the canvas and put it back, so that the next step starts in room
 * units again.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Painting;

/// <summary>Where lessons are given: a sunny schoolroom, or the same one by lamplight.</summary>
internal static partial class Rooms
{
    private static void School(SKCanvas canvas, bool isEvening)
    {
        (uint light, uint middle, uint dark) = isEvening ? (0x7A5AAEu, 0x54408Eu, 0x382A6Eu) : (0xFFE9BEu, 0xF8C890u, 0xDE9472u);
        canvas.Box(-Side, 0, Width, Height, 0, Down(0, 420, light, middle, dark));
        for (int x = -Side; x < 900; x += 90) canvas.Box(x, 0, 45, Height, 0, Flat(0xFFFFFF, isEvening ? 12 : 34));
        // By day the glow lies behind the window, whose middle is at 152, so it has to be painted
        // before it. In the evening it moves across to 560.
        if (isEvening) Light(canvas, 560, 190, 330, 0xFFB060, 170);
        else Light(canvas, 150, 210, 400, 0xFFF6D0, 190);
        ArchedWindow(canvas, 152, 104, 196, isEvening);
        Flags(canvas);
        // Six books take 105 units, so they span -150 to -45 and 770 to 875, outside the middle
        // 720 that a phone shows.
        foreach (int x in (ReadOnlySpan<int>)[-150, 770])
        {
            Books(canvas, x, 250);
            Bottles(canvas, x + 6, 330, x & 7);
        }
        canvas.Box(-Side, 330, Width, 22, 0, Down(330, 352, 0xF0B878, 0x9A5648));
        canvas.Box(-Side, 330, Width, 3, 0, Flat(0xFFFFFF, 110));
        (uint wood, uint floor) = isEvening ? (0x4A2E5Eu, 0x241640u) : (0x8E5650u, 0x3A2140u);
        canvas.Box(-Side, 352, Width, Height - 352, 0, Down(352, Height, wood, floor));
        for (int x = -Side; x < 900; x += 90) canvas.Box(x, 352, 3, Height - 352, 0, Flat(0x1E1028, 90));
    }

    private static void ArchedWindow(SKCanvas canvas, float x, float top, float width, bool isEvening)
    {
        // Half the width is also the radius of the round top: a width of 196 gives a semicircle 98
        // high above straight sides down to 240.
        float half = width / 2;
        using SKPath arch = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{-half} 240 L{-half} {half} A{half} {half} 0 0 1 {half} {half} L{half} 240 Z"));
        canvas.Save();
        canvas.Translate(x, top);
        // A stroke lies half inside its path, and the sky covers that half later. The frame is
        // therefore seen 15, 11.5 and 4.5 units wide.
        canvas.Shape(arch, Line(0x3B2147, 30));
        canvas.Shape(arch, Line(0xE0A068, 23));
        canvas.Shape(arch, Line(0xFFE4B0, 9));
        canvas.ClipPath(arch, SKClipOperation.Intersect, antialias: true);
        canvas.Everywhere(isEvening ? Down(0, 240, 0x1A1450, 0x4A3490, 0xB45E9A) : Down(0, 240, 0x7ECBFA, 0xC4EEFF, 0xFFF0C8));
        if (isEvening)
            for (int i = 0; i < 26; i++) canvas.Circle(Chance(i, -half, half), Chance(i + 60, 0, 190), Chance(i + 90, 0.9f, 2.6f), Flat(0xFFF6D8, 220));
        else
            for (int i = 0; i < 3; i++) Cloud(canvas, -60 + i * 62, 70 + i % 2 * 44, 0.55f, 0xF4FBFF);
        Mound(canvas, -30, 188, 130, isEvening ? 0x4A4A96u : 0x9BE07Au, isEvening ? 0x2A2260u : 0x4EA868u);
        Mound(canvas, 80, 204, 110, isEvening ? 0x3E3A84u : 0x7ACB6Au, isEvening ? 0x241C54u : 0x3E9A5Eu);
        // The clip still holds here, so the bars end at the arch.
        canvas.Box(-4, 0, 8, 240, 0, Flat(0xD8945E));
        canvas.Box(-half, 106, width, 8, 0, Flat(0xD8945E));
        canvas.Restore();
    }

    /// <summary>Left over from somebody's hatching day.</summary>
    private static void Flags(SKCanvas canvas)
    {
        uint[] colors = [0xFF7A6A, 0xFFCB4C, 0x6AD0B0, 0x7AA8F8, 0xC88AF0];
        for (int x = -Side, i = 0; x < 900; x += 48, i++)
        {
            // The sine is zero at -180, 180, 540 and 900, so the string hangs in three bows,
            // lowest near 0, 360 and 720, where top nears 110.
            float sag = MathF.Abs(MathF.Sin((x + Side) * MathF.PI / 360)) * 26, top = 84 + sag;
            // Pieces are 52 wide but 48 apart; the overlap hides the joins.
            canvas.Box(x - 2, top, 52, 3, 1, Flat(0x5A3A5E, 150));
            using SKPath flag = SKPath.ParseSvgPathData("M4 0 L40 0 L22 34 Z");
            canvas.Save();
            canvas.Translate(x, top + 1);
            canvas.Shape(flag, Line(0x3B2147, 4));
            canvas.Shape(flag, Down(0, 34, Mix(colors[i % 5], 0xFFFFFF, 0.3f), colors[i % 5]));
            canvas.Restore();
        }
    }

    private static void Books(SKCanvas canvas, float x, float y)
    {
        uint[] covers = [0xE0566A, 0x4E9AE0, 0xF2B24C, 0x5EB88A, 0x9A6AE0, 0xE08A5A];
        float left = x;
        for (int i = 0; i < 6; i++)
        {
            // The remainders vary the books without chance: widths are 14, 19, 15, 20, 16 and 21.
            float wide = 14 + i * 5 % 9, high = 46 + i * 11 % 19;
            canvas.Box(left, y - high, wide, high, 3, Flat(0x3B2147));
            canvas.Box(left + 2, y - high + 2, wide - 4, high - 2, 2, Down(y - high, y, Mix(covers[i], 0xFFFFFF, 0.35f), covers[i]));
            canvas.Box(left + 2, y - high + 9, wide - 4, 4, 0, Flat(0xFFF3C8, 190));
            left += wide;
        }
        Shelf(canvas, x, y);
    }
}
