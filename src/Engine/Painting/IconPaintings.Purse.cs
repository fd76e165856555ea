/*
 * Paints currencies, tickets, elements and other things a player collects, each from back to front
 * in a square of 100 units. Part and Disc make the solid bodies, Mark lays flat facets and symbols
 * on them, and Glint usually closes with a highlight. Painters that turn, scale or clip the canvas
 * save it first and restore it after, since the canvas is the one thing they share with the
 * caller. Coins and Crystals repeat a local function with other measures, where the last call
 * stands in front.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;
using static System.FormattableString;

namespace ROzuredura.Engine.Painting;

internal static partial class IconPaintings
{
    private static void Coins(SKCanvas canvas, IconTint tint)
    {
        // The smaller coin goes first, so that the larger one overlaps it.
        Coin(66, 62, 27);
        Coin(38, 42, 33);

        void Coin(float x, float y, float radius)
        {
            // A darker disc, 3 units right and 4 down, shows from under the face as the thickness
            // of the coin.
            Disc(canvas, x + 3, y + 4, radius, Mix(tint.Dark, 0x8A4A2C, 0.4f), Mix(tint.Dark, 0x8A4A2C, 0.6f));
            Disc(canvas, x, y, radius, tint.Light, Middle(tint), tint.Dark);
            canvas.Circle(x, y, radius * 0.7f, Line(Mix(tint.Dark, 0x8A4A2C, 0.5f), 3, 190));
            canvas.Save();
            canvas.Translate(x, y);
            // The star is drawn for a radius of 30 round the origin, so it grows with the coin: 33
            // gives a scale of 1.1 and 27 gives 0.9. The translation has to come before the
            // scaling, or x and y would be scaled as well.
            canvas.Scale(radius / 30);
            Mark(canvas, "M0 -16 L4.5 -5 L16 -4 L7 3.5 L10 15 L0 8.5 L-10 15 L-7 3.5 L-16 -4 L-4.5 -5 Z", 0xFFFFFF, 235);
            canvas.Restore();
        }
    }

    private static void Gem(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M26 14 L74 14 L95 40 L50 92 L5 40 Z", Mix(tint.Light, 0xFFFFFF, 0.4f), tint.Light, tint.Dark);
        // The facets are translucent, so the gradient of the body shows through. They start about
        // 3 units inside the outline, which leaves its edge free.
        Mark(canvas, "M8 41 L33 41 L50 89 Z", tint.Dark, 120);
        Mark(canvas, "M92 41 L67 41 L50 89 Z", Mix(tint.Dark, 0x2A1A8A, 0.45f), 190);
        Mark(canvas, "M26 17 L50 17 L33 40 L9 40 Z", 0xFFFFFF, 120);
        Mark(canvas, "M50 17 L67 40 L33 40 Z", 0xFFFFFF, 205);
        Mark(canvas, "M74 17 L91 40 L67 40 L50 17 Z", tint.Dark, 130);
        Glint(canvas, 28, 27, 5);
    }

    private static void Orb(SKCanvas canvas, IconTint tint)
    {
        // The stand is painted before the ball, whose lower edge at y 84 hides its top at 76. The
        // claws follow after the ball, because they grip it from the front.
        Part(canvas, "M22 76 L78 76 L86 94 L14 94 Z", 0xFFF0A8, Bronze);
        Disc(canvas, 50, 46, 38, tint.Light, Middle(tint), Mix(tint.Dark, 0x2A1A6A, 0.25f));
        // At alpha 0 on its outer edge the inner glow melts into the ball.
        canvas.Circle(54, 52, 26, Around(54, 52, 26, [Rgb(0xFFFFFF, 230), Rgb(tint.Light, 150), Rgb(tint.Light, 0)], [0, 0.4f, 1]));
        Mark(canvas, "M54 34 L59 47 L72 52 L59 57 L54 70 L49 57 L36 52 L49 47 Z", 0xFFFFFF);
        Part(canvas, "M14 62 C20 76 32 84 42 84 L36 92 C24 90 12 80 8 66 Z M86 62 C80 76 68 84 58 84 L64 92 C76 90 88 80 92 66 Z", 0xFFF6B8, Bronze);
        Glint(canvas, 30, 27, 8);
    }

    /// <summary>What a dragon leaves behind when he goes home, still asleep.</summary>
    private static void Soul(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M48 94 C22 95 9 78 12 58 C14 42 28 38 32 22 C34 15 33 9 30 4 C50 6 62 18 62 34 C70 32 73 26 72 18 C88 30 94 48 90 66 C86 84 70 94 48 94 Z",
            0xFFFFFF, tint.Light, tint.Dark);
        // With alpha 200 the pale inner flame lets some of the tint through, and it is the ground
        // for the face.
        Mark(canvas, "M49 88 C34 88 26 78 28 66 C30 56 40 54 44 42 C60 50 74 60 72 72 C70 82 62 88 49 88 Z", 0xFFFFFF, 200);
        // Both curves sag from y 67 towards 71, which makes the eyes look closed.
        Stroke(canvas, "M35 67 C38 71 43 71 46 67 M56 67 C59 71 64 71 67 67", Rim, 4);
        Stroke(canvas, "M48 77 C50 79 53 79 55 77", Rim, 3.5f);
    }

    private static void Ticket(SKCanvas canvas, IconTint tint)
    {
        canvas.Save();
        // Both calls turn about the centre at 50, 50, so the ticket stays in the middle. The scale
        // of 0.94 gives its corners room once it is tilted.
        canvas.Scale(0.94f, 0.94f, 50, 50);
        canvas.RotateDegrees(-16, 50, 50);
        // The curves on the short sides bite 7.5 units inwards, between y 42 and 58, as the
        // notches of a ticket.
        Part(canvas, "M6 26 L94 26 L94 42 C84 44 84 56 94 58 L94 74 L6 74 L6 58 C16 56 16 44 6 42 Z", tint.Light, Middle(tint), tint.Dark);
        canvas.Box(24, 33, 44, 34, 4, Flat(0xFFFCEC, 225));
        Mark(canvas, "M46 36 L50 45.5 L60 46 L52.5 52.5 L55 62 L46 57 L37 62 L39.5 52.5 L32 46 L42 45.5 Z", 0xF0A030);
        // DrawLine leaves the paint to its caller, so it is disposed here. The effect must be set
        // before drawing: dashes of 1 with gaps of 7 begin at y 31, 39, 47, 55 and 63.
        using (SKPaint perforation = Line(0xFFFFFF, 3.5f, 220))
        {
            perforation.PathEffect = SKPathEffect.CreateDash([1, 7], 0);
            canvas.DrawLine(77, 31, 77, 70, perforation);
        }
        canvas.Restore();
    }

    private static void Key(SKCanvas canvas, IconTint tint)
    {
        canvas.Save();
        // The last transform called is the first to act on a point: the upright key turns about
        // 50, 50, then shrinks, then moves. The centre lands on 51, 49, and the ring, which
        // reaches up to y -3 before that, ends about 46 units from it.
        canvas.Translate(8, 6);
        canvas.Scale(0.86f);
        canvas.RotateDegrees(42, 50, 50);
        Part(canvas, "M44 40 L56 40 L56 98 L44 98 Z", tint.Light, tint.Dark);
        Part(canvas, "M54 74 L74 74 L74 84 L54 84 Z M54 88 L70 88 L70 98 L54 98 Z", tint.Light, tint.Dark);
        // The ring covers the end of the shaft, and the collar below is drawn last to hide where
        // they meet.
        Disc(canvas, 50, 21, 24, tint.Light, Middle(tint), tint.Dark);
        Disc(canvas, 50, 21, 10, 0xFFA8C0, 0xD8264E);
        Part(canvas, "M38 44 L62 44 L62 53 L38 53 Z", 0xFFFCD8, tint.Dark);
        canvas.Restore();
    }

    private static void Flame(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M50 95 C22 95 8 76 14 52 C18 58 22 60 26 58 C20 34 38 26 38 4 C56 12 62 26 60 40 C66 38 70 32 70 24 C86 38 92 54 88 70 C84 86 70 95 50 95 Z",
            tint.Light, Middle(tint), tint.Dark);
        // Two smaller flames of fixed colour lie inside the first, each lighter than the one
        // around it, so the heart stays hot under any tint.
        Mark(canvas, "M50 90 C34 90 27 78 32 66 C36 58 44 54 45 42 C60 50 72 62 69 74 C67 84 60 90 50 90 Z", 0xFFE868);
        Mark(canvas, "M50 88 C42 88 39 81 42 74 C44 69 49 67 50 60 C58 66 62 73 60 79 C58 85 55 88 50 88 Z", 0xFFFFF0);
    }

    private static void Drop(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M50 5 C58 26 84 44 84 65 C84 84 69 95 50 95 C31 95 16 84 16 65 C16 44 42 26 50 5 Z",
            Mix(tint.Light, 0xFFFFFF, 0.35f), tint.Light, tint.Dark);
        // A translucent curve along the lower right is the light that comes back from inside the
        // drop.
        Stroke(canvas, "M72 66 C71 76 64 83 55 84", 0xFFFFFF, 6, 170);
        Glint(canvas, 35, 54, 11);
    }

    private static void Leaf(SKCanvas canvas, IconTint tint)
    {
        // The same stalk is drawn twice, and the dark line of 14 shows 3.5 units on each side of
        // the brown one of 7. The leaf then covers its upper end.
        Stroke(canvas, "M26 74 L10 92", Rim, 14);
        Stroke(canvas, "M26 74 L10 92", 0xB8743C, 7);
        Part(canvas, "M22 78 C6 54 18 22 46 12 C62 6 80 6 93 7 C94 22 95 40 88 56 C78 82 46 94 22 78 Z", tint.Light, Middle(tint), tint.Dark);
        Stroke(canvas, "M26 74 C44 56 62 38 82 18 M42 58 L40 36 M58 43 L57 24 M44 57 L66 58 M60 41 L78 41", Mix(tint.Dark, Rim, 0.25f), 4.5f, 190);
    }

    private static void Balance(SKCanvas canvas, IconTint tint)
    {
        Disc(canvas, 50, 50, 42, Mix(tint.Light, 0xFFFFFF, 0.7f), tint.Light);
        // The dark half is made of arcs with a radius of 41 outside and 20.5 inside. The inner
        // ones centre on y 29.5 and 70.5, where the two dots must sit; change one and the others
        // have to follow.
        Mark(canvas, "M50 9 C73 9 91 27 91 50 C91 73 73 91 50 91 C39 91 29.5 82 29.5 70.5 C29.5 59 39 50 50 50 C61 50 70.5 41 70.5 29.5 C70.5 18 61 9 50 9 Z",
            tint.Dark, 225);
        canvas.Circle(50, 29.5f, 7, Flat(tint.Dark));
        canvas.Circle(50, 70.5f, 7, Flat(0xFFFFFF));
        Glint(canvas, 24, 34, 7);
    }

    private static void Egg(SKCanvas canvas, IconTint tint)
    {
        // The same outline paints the shell and clips the spots, so the two can't drift apart.
        const string shell = "M50 5 C70 5 87 38 87 60 C87 82 71 95 50 95 C29 95 13 82 13 60 C13 38 30 5 50 5 Z";
        Part(canvas, shell, 0xFFFCEE, 0xFFE8C4, 0xE8AC78);
        // A clip can only be taken back by Restore. Spots such as the one at 78 with a radius of
        // 14 reach to 92, past the edge of the shell at 87, and are cut off there.
        canvas.Save();
        using (SKPath clip = SKPath.ParseSvgPathData(shell)) canvas.ClipPath(clip, SKClipOperation.Intersect, antialias: true);
        foreach ((float x, float y, float radius) in (ReadOnlySpan<(float, float, float)>)
                 [(26, 50, 11), (64, 30, 9), (78, 64, 14), (46, 68, 10), (26, 84, 11), (60, 92, 9)])
            canvas.Circle(x, y, radius, Down(y - radius, y + radius, Mix(tint.Light, tint.Dark, 0.3f), tint.Dark));
        canvas.Restore();
        Glint(canvas, 35, 29, 9);
    }

    private static void Crystals(SKCanvas canvas, IconTint tint)
    {
        // The outer crystals lean 22 degrees away from the middle, and the tall one comes last to
        // stand before them.
        Crystal(26, 88, 23, 50, -22);
        Crystal(74, 88, 23, 48, 22);
        Crystal(50, 92, 33, 86, 0);

        // The foot is the origin and up is negative, so turning happens about the foot.
        void Crystal(float x, float foot, float width, float height, float turn)
        {
            canvas.Save();
            canvas.Translate(x, foot);
            canvas.RotateDegrees(turn);
            // The tip always takes 0.8 of the width: for a width of 33 and a height of 86 the
            // shoulder lies at 26.4 - 86 = -59.6, written as -60.
            float half = width / 2, shoulder = width * 0.8f - height;
            // Rounding leaves no decimals, but the minus sign can still differ by culture, and
            // Invariant keeps it readable to the path parser.
            Part(canvas, Invariant($"M{-half:0} 0 L{-half:0} {shoulder:0} L0 {-height:0} L{half:0} {shoulder:0} L{half:0} 0 Z"),
                Mix(tint.Light, 0xFFFFFF, 0.4f), tint.Light, tint.Dark);
            Mark(canvas, Invariant($"M{half * 0.2f:0} 0 L{half * 0.2f:0} {shoulder + 4:0} L0 {-height + 2:0} L{half - 1:0} {shoulder:0} L{half - 1:0} 0 Z"),
                tint.Dark, 150);
            canvas.Restore();
        }
    }
}
