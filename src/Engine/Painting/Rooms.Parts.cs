/*
 * Paints the furnishings of a room straight onto the canvas, from walls, lamps and curtains to
 * houses, hills and trees. Nothing is remembered between calls, so whatever is painted later
 * covers what came before, and the pieces themselves build up from shadow and dark outline to lit
 * surface. Variety comes from a seed or a loop index through remainders, so the same arguments
 * give the same picture. Y grows downwards. Methods that move or clip the canvas restore it before
 * they return, and DrawArcShape and DrawOvalShape dispose of the paint they are given.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Painting;

/// <summary>What rooms are furnished with.</summary>
internal static partial class Rooms
{
    /// <summary>Upright boards with a light left edge and a dark seam.</summary>
    private static void Boards(SKCanvas canvas, float top, float bottom, int width, uint light, uint middle, uint dark)
    {
        // The strip begins at -Side and goes on until a board starts at 900 or beyond, so the last
        // one may reach further.
        for (int x = -Side, i = 0; x < 900; x += width, i++)
        {
            // Three tints take turns: a little white, a little dark plum, and the light colour
            // itself, which leaves the upper end of the board unchanged.
            uint tint = i % 3 == 0 ? 0xFFFFFFu : i % 3 == 1 ? 0x3A1A30u : light;
            canvas.Box(x, top, width, bottom - top, 0, Down(top, bottom, Mix(light, tint, 0.08f), Mix(middle, tint, 0.10f), dark));
            canvas.Box(x, top, 3, bottom - top, 0, Flat(0xFFE8C0u, 40));
            canvas.Box(x + width - 3, top, 3, bottom - top, 0, Flat(0x2A1230, 130));
        }
    }

    private static void Light(SKCanvas canvas, float x, float y, float radius, uint color, int alpha)
    {
        // Alpha falls to a third at 0.45 of the radius and to nothing at its end: 90 gives 90, 30,
        // 0. Screen can only brighten what is already there, so a light has to come after the
        // things it shines on.
        SKPaint light = Around(x, y, radius, [Rgb(color, alpha), Rgb(color, alpha / 3), Rgb(color, 0)], [0, 0.45f, 1]);
        light.BlendMode = SKBlendMode.Screen;
        canvas.Everywhere(light);
    }

    /// <summary>
    /// Paints the lower half of the oval that fits the box, since angles run clockwise from the
    /// right. The paint is disposed of here, so each call needs a new one.
    /// </summary>
    private static void DrawArcShape(this SKCanvas canvas, float x, float y, float width, float height, SKPaint paint)
    {
        using (paint) canvas.DrawArc(SKRect.Create(x, y, width, height), 0, 180, true, paint);
    }

    /// <summary>Stripes that end in round tongues.</summary>
    private static void Awning(SKCanvas canvas, float top, float height, int stripe, uint color, uint other)
    {
        canvas.Box(-Side, top + height - 8, Width, 46, 0, Soft(0x1A0A26, 120, 10));
        for (int x = -Side, i = 0; x < 900; x += stripe, i++)
        {
            uint tint = i % 2 == 0 ? color : other;
            // Straight cloth ends at the foot and the round tongue hangs from there. With a stripe
            // of 60 the cloth reaches 4.8 below the foot while the coloured tongue begins 3 below
            // it, so the overlap leaves no gap.
            float foot = top + height - stripe / 2f;
            canvas.DrawArcShape(x, foot - stripe * 0.42f, stripe, stripe * 1.05f, Flat(0x3B2147));
            canvas.DrawArcShape(x + 2.5f, foot - stripe * 0.46f, stripe - 5, stripe * 1.02f, Flat(Mix(tint, 0x5A1838, 0.18f)));
            canvas.Box(x, top, stripe, foot - top + stripe * 0.08f, 0, Down(top, foot, Mix(tint, 0x5A1838, 0.35f), tint, Mix(tint, 0x5A1838, 0.05f)));
        }
        canvas.Box(-Side, top + height - stripe / 2f - 1, Width, 4, 0, Flat(0x3B2147, 90));
    }

    private static void RoundWindow(SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Circle(x, y + 5, radius + 12, Soft(0x1A0A26, 150, 7));
        canvas.Circle(x, y, radius + 11, Flat(0x3B2147));
        canvas.Circle(x, y, radius + 8, Down(y - radius, y + radius, 0xFFDC96, 0xB5703E));
        canvas.Circle(x, y, radius, Down(y - radius, y + radius, 0x8FD8FF, 0xD8F6FF, 0xFFE9C0));
        // Both clouds stay within the pane without a clip: their far sides reach about 0.85 and
        // 0.89 of the radius. The bars come last, to lie over sky and clouds.
        canvas.Circle(x - radius * 0.28f, y + radius * 0.5f, radius * 0.28f, Flat(0xFFFFFF, 150));
        canvas.Circle(x + radius * 0.05f, y + radius * 0.55f, radius * 0.34f, Flat(0xFFFFFF, 150));
        canvas.Box(x - 3.5f, y - radius, 7, radius * 2, 0, Flat(0x9A5A3A));
        canvas.Box(x - radius, y - 3.5f, radius * 2, 7, 0, Flat(0x9A5A3A));
    }

    /// <summary>A board on the wall with little things that nobody sells.</summary>
    private static void Bottles(SKCanvas canvas, float x, float y, int seed)
    {
        for (int i = 0; i < 4; i++)
        {
            uint glass = ((seed + i) % 4) switch { 0 => 0x6AD8C8u, 1 => 0xF29AB8u, 2 => 0xFFD06Au, _ => 0x9A8AF0u };
            // Heights run from 26 to 43. Seed 2 gives 40, 29, 36 and 43. Y is the foot of the
            // bottles and the top of the shelf.
            float left = x + i * 32, high = 26 + (seed + i) * 7 % 18;
            canvas.Box(left, y - high, 24, high, 8, Flat(0x3B2147));
            canvas.Box(left + 2.5f, y - high + 2.5f, 19, high - 4, 6, Down(y - high, y, Mix(glass, 0xFFFFFF, 0.5f), glass));
            canvas.Box(left + 7.5f, y - high - 9, 9, 11, 2, Flat(0x7A4A3A));
        }
        Shelf(canvas, x, y);
    }

    private static void Shelf(SKCanvas canvas, float x, float y)
    {
        canvas.Box(x - 14, y, 152, 11, 3, Flat(0x3B2147));
        canvas.Box(x - 12, y + 1.5f, 148, 6, 2, Down(y, y + 8, 0xF0B878, 0xB06E48));
    }

    /// <summary>
    /// X is the left wall and bottom the ground line; the wall goes on 40 below it. The roof juts
    /// out 14 on both sides, and its peak stands 52, 66 or 80 above the wall, by the remainder of
    /// the seed.
    /// </summary>
    private static void House(SKCanvas canvas, float x, float bottom, float height, uint color, int seed)
    {
        float width = 116;
        canvas.Box(x, bottom - height, width, height + 40, 0, Flat(color));
        using (var builder = new SKPathBuilder())
        {
            builder.MoveTo(x - 14, bottom - height + 4);
            builder.LineTo(x + width / 2, bottom - height - 52 - seed % 3 * 14);
            builder.LineTo(x + width + 14, bottom - height + 4);
            builder.Close();
            using SKPath roof = builder.Detach();
            canvas.Shape(roof, Flat(Mix(color, 0x120A30, 0.35f)));
        }
        for (int i = 0; i < 4; i++)
        {
            // Leaves one or two of the four windows dark: seed 0 skips the first and the last,
            // seed 1 the third, seed 2 the second.
            if ((seed + i) % 3 == 0) continue;
            float left = x + 20 + i % 2 * 48, top = bottom - height + 20 + i / 2 * 42;
            canvas.Box(left - 5, top - 5, 34, 36, 8, Soft(0xFFB84C, 90, 7));
            canvas.Box(left, top, 24, 26, 5, Down(top, top + 26, 0xFFE9A0, 0xFFA64C));
        }
    }

    /// <summary>Paper lanterns on a slack string.</summary>
    private static void Garland(SKCanvas canvas, float x, float y, float toX, float toY, float slack, int count)
    {
        uint[] colors = [0xFF8A5A, 0xFFD06A, 0xFF6F9A, 0x8AE0C8, 0xC89AFF];
        using (SKPaint rope = Line(0x0E0824, 3))
        using (var builder = new SKPathBuilder())
        {
            builder.MoveTo(x, y);
            // A quadratic curve passes halfway between its control point and the middle of its
            // ends, so the point is set twice the slack lower to make the string sag by exactly
            // the slack.
            builder.QuadTo((x + toX) / 2, (y + toY) / 2 + slack * 2, toX, toY);
            using SKPath way = builder.Detach();
            canvas.DrawPath(way, rope);
        }
        for (int i = 0; i < count; i++)
        {
            // Half steps keep lanterns off the ends: four hang at 0.125, 0.375, 0.625 and 0.875.
            // The place is worked out with the same curve as the string, so a change to one must
            // be made in the other.
            float t = (i + 0.5f) / count, u = 1 - t;
            float at = u * u * x + 2 * u * t * (x + toX) / 2 + t * t * toX,
                height = u * u * y + 2 * u * t * ((y + toY) / 2 + slack * 2) + t * t * toY;
            Lantern(canvas, at, height + 6, i % 3 == 1 ? 21 : 16, colors[i % colors.Length]);
        }
    }

    /// <summary>
    /// Y is the top of the body and size is half its width: 16 gives a lantern 32 wide and 30.4
    /// high in a glow of radius 49.6.
    /// </summary>
    private static void Lantern(SKCanvas canvas, float x, float y, float size, uint color)
    {
        canvas.Circle(x, y + size, size * 3.1f, Around(x, y + size, size * 3.1f, [Rgb(color, 150), Rgb(color, 0)], [0, 1]));
        canvas.Box(x - size, y, size * 2, size * 1.9f, size * 0.9f, Flat(0x3B1A3E));
        canvas.Box(x - size + 2, y + 2, size * 2 - 4, size * 1.9f - 4, size * 0.85f,
            Down(y, y + size * 2, Mix(color, 0xFFFFFF, 0.35f), 0xFFF3C0, color));
        canvas.Box(x - size * 0.4f, y - 3, size * 0.8f, 5, 2, Flat(0x3B1A3E));
        canvas.Box(x - size * 0.4f, y + size * 1.9f - 2, size * 0.8f, 5, 2, Flat(0x3B1A3E));
    }

    /// <summary>
    /// The flower is drawn around its own origin, so it is moved into place and the move is undone
    /// afterwards.
    /// </summary>
    private static void Motif(SKCanvas canvas, float x, float y)
    {
        using SKPath flower = SKPath.ParseSvgPathData(
            "M0 -15 C9 -6 9 2 0 8 C-9 2 -9 -6 0 -15 Z M-4 8 C-16 8 -18 0 -15 -6 C-8 -4 -4 0 -4 8 Z M4 8 C16 8 18 0 15 -6 C8 -4 4 0 4 8 Z M-2 9 L2 9 L0 20 Z");
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Shape(flower, Flat(0xFFD0E8, 30));
        canvas.Restore();
    }

    private static void Mirror(SKCanvas canvas, float x, float top, float width, float height)
    {
        // Works from the outside in: outline, gold, inner line, glass. Each ring covers the middle
        // of the one before, so only a band of it remains.
        for (int ring = 0; ring < 4; ring++)
        {
            float grow = ring switch { 0 => 30, 1 => 25, 2 => 9, _ => 0 };
            SKPaint paint = ring switch
            {
                0 => Flat(0x3B1A3E),
                1 => Down(top, top + height, 0xFFF0A8, 0xF2B24C, 0xA8603A),
                2 => Flat(0x6A3A3E),
                _ => Down(top, top + height, 0x8AB4F0, 0xB8D0FA, 0xF0C8E4),
            };
            using var shape = new SKRoundRect();
            // The upper corners have a radius of half the ring's width, which turns the top into a
            // half circle; the lower ones stay at 24.
            shape.SetRectRadii(
                SKRect.Create(x - width / 2 - grow, top - grow, width + grow * 2, height + grow * 2),
                [new(width / 2 + grow, width / 2 + grow), new(width / 2 + grow, width / 2 + grow), new(24, 24), new(24, 24)]);
            using (paint) canvas.DrawRoundRect(shape, paint);
            // Only the glass goes on to the glare, which is clipped to it because the slanted
            // stripes are longer than the mirror.
            if (ring < 3) continue;
            canvas.Save();
            canvas.ClipRoundRect(shape, SKClipOperation.Intersect, antialias: true);
            using SKPath glare = SKPath.ParseSvgPathData("M-200 420 L60 -40 L130 -40 L-130 420 Z M-90 420 L170 -40 L192 -40 L-68 420 Z");
            canvas.Translate(x, top + 20);
            canvas.Shape(glare, Flat(0xFFFFFF, 110));
            canvas.Restore();
        }
        // Nine bulbs run from the left over the top to the right, an eighth of a half turn apart.
        // Their distance of 17 is the middle of the gold band, which lies between 9 and 25.
        for (int i = 0; i < 9; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.PI + i * MathF.PI / 8);
            canvas.Circle(x + cos * (width / 2 + 17), top + width / 2 + sin * (width / 2 + 17), 13, Soft(0xFFE08A, 170, 6));
            canvas.Circle(x + cos * (width / 2 + 17), top + width / 2 + sin * (width / 2 + 17), 8, Flat(0xFFFBE0));
        }
    }

    /// <summary>Two round steps with a carpet.</summary>
    private static void Stage(SKCanvas canvas, float x, float y, float radius)
    {
        // Lower step, upper step, carpet: the order matters, as each lies on the one before. The
        // carpet has no thickness and so gets neither side nor shadow.
        Disc(0, 26, 1.12f, 0xB5683E, 0x6E3440, 30);
        Disc(0, 0, 1, 0xFFE9A8, 0xC07A3A, 22);
        Disc(0, -3, 0.93f, 0xE85A7A, 0xA82A56, 0);

        void Disc(float left, float down, float size, uint light, uint dark, float thick)
        {
            // The height is 0.24 of the width, as a circle looks from a low angle: a radius of 200
            // gives 48. The side is a box between two such ovals, and the top is painted last to
            // hide the upper edge of that box.
            float wide = radius * size, high = radius * size * 0.24f;
            if (thick > 0)
            {
                canvas.DrawOvalShape(x, y + down + thick + 8, wide + 10, high + 6, Soft(0x1A0A26, 130, 8));
                canvas.DrawOvalShape(x, y + down + thick, wide + 3, high + 3, Flat(0x3B1A3E));
                canvas.Box(x - wide - 3, y + down, wide * 2 + 6, thick, 0, Flat(0x3B1A3E));
                canvas.DrawOvalShape(x, y + down + thick, wide, high, Flat(dark));
                canvas.Box(x - wide, y + down, wide * 2, thick, 0, Flat(dark));
            }
            canvas.DrawOvalShape(x + left, y + down, wide, high, Down(y + down - high, y + down + high, light, Mix(light, dark, 0.45f)));
        }
    }

    /// <summary>
    /// Unlike DrawArcShape, this takes the centre and the two radii, not a corner and full sizes.
    /// It too disposes of the paint.
    /// </summary>
    private static void DrawOvalShape(this SKCanvas canvas, float x, float y, float width, float height, SKPaint paint)
    {
        using (paint) canvas.DrawOval(x, y, width, height, paint);
    }

    /// <summary>Velvet that is gathered by a golden cord.</summary>
    private static void Curtain(SKCanvas canvas, int side)
    {
        canvas.Save();
        canvas.Translate(360, 0);
        // The cloth is drawn for the right side, measured from the middle line at 360. Side is 1
        // to keep it there or -1 to mirror it to the left.
        canvas.Scale(side, 1);
        using SKPath cloth = SKPath.ParseSvgPathData("M230 30 C236 250 300 390 316 460 C300 540 292 640 296 730 L560 730 L560 30 Z");
        canvas.Shape(cloth, Soft(0x1A0A26, 150, 14));
        // The outline comes before the clip and the velvet, which cover its inner half and leave
        // 3.5 showing outside.
        canvas.Shape(cloth, Line(0x3B1238, 7));
        canvas.Save();
        canvas.ClipPath(cloth, SKClipOperation.Intersect, antialias: true);
        canvas.Box(200, 0, 400, 820, 0, Down(0, 800, 0xA82E62, 0xD0446E, 0x7A1E52));
        for (int i = 0; i < 7; i++)
        {
            using SKPath fold = SKPath.ParseSvgPathData(
                "M0 20 C6 250 60 390 70 460 C58 540 52 640 56 740 L76 740 C72 640 78 540 88 460 C80 390 34 250 26 20 Z");
            canvas.Save();
            canvas.Translate(238 + i * 44, 0);
            canvas.Shape(fold, Flat(i % 2 == 0 ? 0x5A1442u : 0xFF8AA0u, i % 2 == 0 ? 110 : 60));
            canvas.Restore();
        }
        // Ends the clip but keeps the mirroring, because the cord sticks out beyond the gathered
        // cloth.
        canvas.Restore();
        canvas.Box(306, 448, 260, 22, 10, Flat(0x5A2A1E));
        canvas.Box(308, 450, 256, 17, 8, Down(450, 467, 0xFFF0A8, 0xE09A3C));
        canvas.Box(318, 466, 22, 60, 8, Flat(0x5A2A1E));
        canvas.Box(321, 468, 16, 55, 6, Down(468, 523, 0xFFE08A, 0xC07A34));
        canvas.Restore();
    }

    private static void Cloud(SKCanvas canvas, float x, float y, float size, uint color)
    {
        // Five puffs, 34 apart at size 1, are raised by 0, 12, 24, 12 and 0, and each is a little
        // lighter than the one to its left.
        for (int i = 0; i < 5; i++)
            canvas.DrawOvalShape(x + (i - 2) * 34 * size, y - (2 - Math.Abs(i - 2)) * 12 * size, 40 * size, 22 * size,
                Flat(Mix(color, 0xFFFFFF, i * 0.06f), 170));
    }

    /// <summary>
    /// The foot is twice as wide as the peak is high, so both slopes fall at 45 degrees.
    /// </summary>
    private static void Peak(SKCanvas canvas, float x, float bottom, float height, uint color)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(x - height, bottom);
        builder.LineTo(x, bottom - height);
        builder.LineTo(x + height, bottom);
        builder.Close();
        using SKPath peak = builder.Detach();
        canvas.Shape(peak, Down(bottom - height, bottom, Mix(color, 0xFFFFFF, 0.35f), color));
    }

    private static void Pillar(SKCanvas canvas, float x)
    {
        canvas.Box(x - 42, 60, 84, 640, 0, Soft(0x2A1240, 110, 14));
        canvas.Box(x - 31, 0, 62, 680, 0, Flat(0x4A2A5A));
        canvas.Box(x - 28, 0, 56, 680, 0, Down(0, 680, 0xD8B8D8, 0xFFE9DC, 0xD89AA4));
        for (int i = 0; i < 4; i++) canvas.Box(x - 21 + i * 13, 0, 4, 670, 2, Flat(0x8A5A8A, 90));
        // The base comes last, to hide the ends of the shaft and of its grooves.
        canvas.Box(x - 45, 652, 90, 34, 6, Flat(0x4A2A5A));
        canvas.Box(x - 42, 654, 84, 28, 5, Down(654, 682, 0xFFF3E4, 0xD0A0A8));
    }

    private static void Fir(SKCanvas canvas, float x, float bottom, float height, uint color)
    {
        for (int tier = 0; tier < 4; tier++)
        {
            // From the top down, each tier starts lower, grows wider and covers part of the one
            // above. At a height of 100 they start at 0, 18, 36 and 54, with half widths of 11,
            // 16, 21 and 26.
            float top = bottom - height + tier * height * 0.18f, half = height * (0.11f + tier * 0.05f);
            using var builder = new SKPathBuilder();
            builder.MoveTo(x, top);
            builder.LineTo(x + half, top + height * 0.34f);
            builder.QuadTo(x, top + height * 0.29f, x - half, top + height * 0.34f);
            builder.Close();
            using SKPath part = builder.Detach();
            canvas.Shape(part, Down(top, top + height * 0.36f, Mix(color, 0xE0FFD0, 0.12f), color));
        }
        // The trunk starts at 0.84 of the height, just above the curved hem of the lowest tier at
        // about 0.855, so no gap opens between them. It ends 0.14 of the height below bottom.
        canvas.Box(x - 7, bottom - height * 0.16f, 14, height * 0.3f, 0, Flat(Mix(color, 0x2A1A30, 0.4f)));
    }

    private static void Mound(SKCanvas canvas, float x, float top, float radius, uint light, uint dark)
    {
        // The centre lies one vertical radius below top, so top is the highest point of the hill.
        canvas.DrawOvalShape(x, top + radius * 0.36f, radius, radius * 0.36f, Down(top, top + radius * 0.6f, light, dark));
        using SKPaint crest = Line(Mix(light, 0xFFFFD0, 0.5f), 4, 150);
        // Follows the upper rim of the same oval but stops 15 degrees short on either side.
        canvas.DrawArc(SKRect.Create(x - radius, top, radius * 2, radius * 0.72f), 195, 150, false, crest);
    }

    private static void Tuft(SKCanvas canvas, float x, float y, int seed)
    {
        // Tufts further down look nearer: the size is 0.5 at y 700 and 1 at 910. It falls to 0 at
        // 490, so y must be greater than that.
        float size = 0.5f + (y - 700) / 420;
        // Every seventh seed gives a blossom in place of grass.
        if (seed % 7 == 0)
        {
            canvas.Circle(x, y - 8 * size, 5 * size, Flat(seed % 2 == 0 ? 0xFFE9A0u : 0xE0B8FFu));
            return;
        }
        using SKPaint blade = Line(seed % 2 == 0 ? 0x9BE07Au : 0x1E6A50u, 3 * size, 170);
        // The middle blade stands upright and 14 high; the outer two lean 6 to the side and reach
        // 10, all times the size.
        for (int i = -1; i <= 1; i++) canvas.DrawLine(x, y, x + i * 6 * size, y - (14 - i * i * 4) * size, blade);
    }
}
