/*
 * Paints a further set of icons by the same scheme: shapes stacked from back to front in a square
 * of about 100 units, under the transform IconBrush has set. Most objects mix the tint with fixed
 * colours, so they stay recognisable in any of them. Two paintings build on others: WingedShield
 * ends by calling Shield, and Bonfire calls Flame on a shrunken canvas. Loops that move or turn
 * the canvas save and restore it on each pass, so no pass inherits the last one's position.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Painting;

internal static partial class IconPaintings
{
    /// <summary>
    /// The stem comes first, and the leaves cover its upper end. Its strokes of 14 and 7 leave a
    /// border of 3.5 on each side.
    /// </summary>
    private static void Clover(SKCanvas canvas, IconTint tint)
    {
        Stroke(canvas, "M50 54 C52 72 58 84 72 92", Rim, 14);
        Stroke(canvas, "M50 54 C52 72 58 84 72 92", tint.Dark, 7);
        for (int i = 0; i < 4; i++)
        {
            canvas.Save();
            canvas.Translate(50, 46);
            // The leaf points upwards from the origin and is turned to 45, 135, 225 and 315
            // degrees. Translate comes before this so that the turn is about (50, 46), not the
            // corner of the icon.
            canvas.RotateDegrees(i * 90 + 45);
            Part(canvas, "M0 -3 C-10 -10 -20 -18 -19 -30 C-18 -41 -4 -43 0 -33 C4 -43 18 -41 19 -30 C20 -18 10 -10 0 -3 Z", tint.Light, tint.Dark);
            canvas.Restore();
        }
        // Each leaf starts 3 units from the centre; this dot of radius 4 covers the place where
        // they meet.
        canvas.Circle(50, 46, 4, Flat(0xFFF6A0));
    }

    /// <summary>A stone that has lain beside somebody's fire for years.</summary>
    private static void Pebble(SKCanvas canvas, IconTint tint)
    {
        // Each outline is used twice, once wide and once narrow or filled, and keeping it in a
        // constant makes the two layers match.
        const string heart = "M51 78 C37 69 27 62 27 51 C27 40 45 37 51 49 C57 37 75 40 75 51 C75 62 65 69 51 78 Z", warmth = "M34 24 C28 19 39 15 33 10 M52 22 C46 17 57 13 51 8 M70 24 C64 19 75 15 69 10";
        Stroke(canvas, warmth, Rim, 11);
        Stroke(canvas, warmth, 0xFFB458, 5);
        Part(canvas, "M7 62 C5 44 24 30 46 31 C72 29 95 42 94 62 C92 82 72 92 49 91 C25 92 9 80 7 62 Z", tint.Light, Middle(tint), tint.Dark);
        // Half of the stroke's width, 3.5, shows outside the filled heart as a faint halo, so the
        // fill has to come second.
        Stroke(canvas, heart, 0xFFE890, 7, 150);
        Mark(canvas, heart, 0xFFF6D0);
        Glint(canvas, 21, 48, 7);
    }

    /// <summary>
    /// The ball spans 22 to 94, and the collar from 14 to 26 covers its top. The liquid has to lie
    /// between the glass and the star.
    /// </summary>
    private static void ManaBall(SKCanvas canvas, IconTint tint)
    {
        Disc(canvas, 50, 58, 36, 0xFFFFFF, 0xC4DCF8);
        Mark(canvas, "M18 56 C30 48 40 62 52 56 C62 50 72 50 82 56 C84 76 68 90 50 90 C32 90 16 76 18 56 Z", tint.Dark);
        // Repeats the upper wave of the dark liquid and returns 7 units lower at the ends, leaving
        // a light strip as the surface. Both paths must keep the same wave.
        Mark(canvas, "M18 56 C30 48 40 62 52 56 C62 50 72 50 82 56 L82 63 C70 58 62 58 52 64 C40 70 30 56 18 63 Z", tint.Light);
        Mark(canvas, "M50 62 L54 71 L63 75 L54 79 L50 88 L46 79 L37 75 L46 71 Z", 0xFFFFFF, 230);
        Part(canvas, "M38 14 L62 14 L62 26 L38 26 Z", 0xFFF0B0, Bronze);
        Part(canvas, "M42 4 L58 4 L58 14 L42 14 Z", 0xF0B880, 0xA8683C);
        Glint(canvas, 30, 42, 7);
    }

    /// <summary>
    /// The first disc has the same radius but sits 2 to the right and 6 lower in darker colours, so
    /// it shows as the coin's thickness. Its lowest point is 54 + 41 = 95, still within the square.
    /// </summary>
    private static void CrownCoin(SKCanvas canvas, IconTint tint)
    {
        Disc(canvas, 52, 54, 41, Mix(tint.Dark, Rim, 0.2f), Mix(tint.Dark, Rim, 0.4f));
        Disc(canvas, 50, 48, 41, tint.Light, Middle(tint), tint.Dark);
        canvas.Circle(50, 48, 32, Line(Mix(tint.Dark, Rim, 0.35f), 3.5f, 170));
        Part(canvas, "M28 62 L24 34 L38 46 L50 26 L62 46 L76 34 L72 62 Z", 0xFFF8B8, 0xFFC440);
    }

    /// <summary>
    /// The chain hangs down to 44, and the frame, which starts at 30, is painted over that point.
    /// The stone then leaves an even-looking gold border inside the frame.
    /// </summary>
    private static void Pendant(SKCanvas canvas, IconTint tint)
    {
        Stroke(canvas, "M12 6 C14 28 32 42 50 44 C68 42 86 28 88 6", Rim, 13);
        Stroke(canvas, "M12 6 C14 28 32 42 50 44 C68 42 86 28 88 6", Brass, 6);
        Part(canvas, "M50 30 L82 47 L74 76 L50 92 L26 76 L18 47 Z", 0xFFF0A0, Bronze);
        Part(canvas, "M50 40 L71 52 L66 72 L50 83 L34 72 L29 52 Z", Mix(tint.Light, 0xFFFFFF, 0.4f), tint.Light, tint.Dark);
        // This light facet and the dark one below meet at (50, 61). Both are translucent, so the
        // stone's own tint shows through.
        Mark(canvas, "M50 42 L50 61 L31 53 Z", 0xFFFFFF, 170);
        Mark(canvas, "M50 81 L50 61 L69 53 L65 71 Z", tint.Dark, 150);
    }

    /// <summary>
    /// Leaves first, then crown and jewel on top. The leaves run up both sides on a circle of
    /// radius 35 and leave the top open.
    /// </summary>
    private static void Wreath(SKCanvas canvas, IconTint tint)
    {
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            for (int i = 0; i < 5; i++)
            {
                (float sin, float cos) = MathF.SinCos(0.3f + i * 0.5f);
                canvas.Save();
                // Angles are counted from straight down, so the first leaf lands near (60.3, 85.4)
                // and the fifth near (76.1, 28.7) for side 1. The factor side mirrors x only.
                canvas.Translate(50 + side * sin * 35, 52 + cos * 35);
                // Turns from 62 degrees down to -46 as the leaves climb. The leaf is symmetrical
                // about its own axis, so negating the angle is enough to mirror it.
                canvas.RotateDegrees(side * (62 - i * 27));
                Part(canvas, "M0 12 C-11 4 -9 -10 0 -16 C9 -10 11 4 0 12 Z", tint.Light, tint.Dark);
                canvas.Restore();
            }
        Part(canvas, "M30 66 L25 34 L39 46 L50 26 L61 46 L75 34 L70 66 Z", 0xFFF8B8, 0xFFC440, 0xE8922C);
        Disc(canvas, 50, 56, 5, 0xFFA8B8, 0xD8264E);
    }

    /// <summary>
    /// The stone surround holds a dark opening, the fire stands in that, and the mantel comes last
    /// to cover the surround's upper edge at 26. In the fire, only the first colour is fixed.
    /// </summary>
    private static void Hearth(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M14 26 L86 26 L86 92 L14 92 Z", 0xE8C0B8, 0xA0627A);
        Part(canvas, "M28 92 L28 54 C28 36 72 36 72 54 L72 92 Z", 0x5A2840, 0x34183A);
        Part(canvas, "M50 90 C36 90 31 80 36 68 C39 71 42 71 43 68 C41 58 49 54 48 44 C60 52 60 60 59 64 C62 63 63 60 63 57 C70 66 70 74 67 80 C64 87 58 90 50 90 Z",
            0xFFF08A, tint.Light, tint.Dark);
        Part(canvas, "M7 14 L93 14 L90 29 L10 29 Z", 0xF8C898, 0xA8603C);
    }

    /// <summary>
    /// The gate's outline repeats the inner edge of the stone arch, with the same points at 30 and
    /// 70, so it fills the opening exactly. Change the two together.
    /// </summary>
    private static void Portal(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M10 94 L10 44 C10 -8 90 -8 90 44 L90 94 L70 94 L70 48 C70 18 30 18 30 48 L30 94 Z", 0xD8D0F0, 0x8478B8);
        using SKPath gate = SKPath.ParseSvgPathData("M30 94 L30 48 C30 18 70 18 70 48 L70 94 Z");
        // The farthest corners of the gate, such as (30, 94), are about 39.4 from the centre, so
        // the radius of 42 covers it all. White turns to the light tint at 12.6 units and to the
        // dark one at 29.4.
        canvas.Shape(gate, Around(50, 60, 42, [Rgb(0xFFFFFF), Rgb(tint.Light), Rgb(tint.Dark), Rgb(0x3A1266)], [0, 0.3f, 0.7f, 1]));
        Stroke(canvas, "M50 61 C56 56 61 63 55 69 C47 76 37 66 41 55 C45 44 60 42 65 52", 0xFFFFFF, 4, 210);
        Mark(canvas, "M50 3 L56 14 L50 22 L44 14 Z", 0xFFF0A0);
    }

    /// <summary>
    /// The icing is painted after the filling so that its drips run down over the cake's side.
    /// Filling and icing take the dark and the light tint, so they stay apart; the cherry is fixed.
    /// </summary>
    private static void Cake(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M8 46 L92 46 L90 88 L10 88 Z", 0xFFF2D0, 0xE8B880);
        Mark(canvas, "M10 64 L91 64 L90 73 L10 73 Z", tint.Dark, 210);
        Part(canvas, "M8 46 C10 26 60 18 92 34 L92 52 C88 62 80 62 78 54 C74 66 62 66 60 55 C56 68 44 68 42 56 C38 66 26 66 24 55 C20 62 9 60 8 46 Z",
            0xFFFFFF, tint.Light);
        Disc(canvas, 54, 22, 12, 0xFF8A8A, 0xC81E44);
        Stroke(canvas, "M56 12 C58 6 64 4 70 4", 0x3A9A50, 4);
        Glint(canvas, 50, 18, 3.5f);
    }

    /// <summary>
    /// The quill goes over the vane and runs on past it to (8, 94). Strokes of 9 and 4 leave a
    /// border of 2.5 on each side.
    /// </summary>
    private static void Feather(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M22 78 C10 50 34 14 92 6 C94 20 88 30 82 36 L70 38 L78 44 C72 54 66 58 58 62 L50 60 L54 68 C44 76 34 80 22 78 Z",
            0xFFFFFF, tint.Light, tint.Dark);
        Stroke(canvas, "M8 94 C22 70 46 40 82 14", Rim, 9);
        Stroke(canvas, "M8 94 C22 70 46 40 82 14", Cream, 4);
    }

    /// <summary>A white glove that helps without being asked.</summary>
    private static void Hand(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M16 6 L46 6 L50 30 L14 34 Z", tint.Light, Middle(tint), tint.Dark);
        Part(canvas, "M16 34 L50 28 C66 28 84 34 92 44 C94 52 86 56 78 52 L66 47 C76 54 82 60 84 68 C82 75 74 74 69 69 L59 58 C67 68 70 76 69 84 C65 90 58 87 55 80 L48 64 C50 76 49 86 45 93 C38 96 34 90 34 82 L32 66 C20 60 14 48 16 34 Z",
            0xFFFFFF, 0xFFFFFF, 0xC8CCEC);
        // The cuff spans 22 to 38 and hides the seam between sleeve and glove, so it has to be
        // last. Of the three parts, only the sleeve takes the tint.
        Part(canvas, "M10 26 L52 22 L54 33 L10 38 Z", 0xFFF0A0, Bronze);
    }

    /// <summary>
    /// The handle starts at (62, 62), about 28 from the lens centre and so under the frame of
    /// radius 36, which must be painted after it. The glass of radius 25 leaves 11 units of frame.
    /// </summary>
    private static void Lens(SKCanvas canvas, IconTint tint)
    {
        Stroke(canvas, "M62 62 L88 88", Rim, 24);
        Stroke(canvas, "M64 64 L88 88", Wood, 15);
        Stroke(canvas, "M68 65 L88 85", 0xFFE0B0, 4);
        Disc(canvas, 42, 42, 36, 0xFFF0A8, Bronze);
        Disc(canvas, 42, 42, 25, Mix(tint.Light, 0xFFFFFF, 0.5f), tint.Light, tint.Dark);
        Glint(canvas, 33, 32, 9);
    }

    /// <summary>
    /// The horn's body goes first; the bell, the band and the mouthpiece then cover its open end,
    /// its middle and its narrow tip.
    /// </summary>
    private static void Horn(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M6 30 C14 70 44 88 92 64 L78 28 C58 46 34 46 16 24 Z", Cream, tint.Light, tint.Dark);
        Part(canvas, "M74 24 C82 18 100 62 94 70 C84 76 66 32 74 24 Z", 0xFFF6B8, Bronze);
        Part(canvas, "M38 43 L50 42 L58 79 L44 79 Z", 0xFF9A8A, 0xC8344E);
        Part(canvas, "M4 22 L17 18 L21 30 L8 36 Z", 0xFFF0A0, Bronze);
    }

    /// <summary>
    /// Glass, glow and bars come before the roof and the base, which overlap the glass by 2 units
    /// at the top and the bottom.
    /// </summary>
    private static void Lantern(SKCanvas canvas, IconTint tint)
    {
        Stroke(canvas, "M34 24 C34 2 66 2 66 24", Rim, 13);
        Stroke(canvas, "M34 24 C34 2 66 2 66 24", Brass, 6);
        Part(canvas, "M26 38 L74 38 L80 78 L20 78 Z", 0xFFFFE0, tint.Light, tint.Dark);
        // Solid white holds for the first fifth of the radius, 4.4 units, and then fades to full
        // transparency. The bars are drawn afterwards, so they stand dark before the light.
        canvas.Circle(50, 60, 22, Around(50, 60, 22, [Rgb(0xFFFFFF), Rgb(0xFFF0A0, 0)], [0.2f, 1]));
        Stroke(canvas, "M40 40 L37 76 M60 40 L63 76", Rim, 5);
        Part(canvas, "M50 14 L84 40 L16 40 Z", 0xB89AF0, 0x5A3EA0);
        Part(canvas, "M16 76 L84 76 L78 93 L22 93 Z", 0xB89AF0, 0x5A3EA0);
    }

    /// <summary>
    /// The right wing is the left one with each x replaced by 100 - x. Shield is called last
    /// because its frame covers the wings' inner ends, and it alone uses the tint.
    /// </summary>
    private static void WingedShield(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M36 34 C26 14 14 8 3 8 C2 20 4 28 10 34 L7 40 C10 48 16 54 22 56 L22 62 C28 68 36 70 42 66 Z", 0xFFFFFF, 0xB8C8F0);
        Part(canvas, "M64 34 C74 14 86 8 97 8 C98 20 96 28 90 34 L93 40 C90 48 84 54 78 56 L78 62 C72 68 64 70 58 66 Z", 0xFFFFFF, 0xB8C8F0);
        Shield(canvas, tint);
    }

    /// <summary>
    /// Also serves as the front of WingedShield, so a change here alters both icons.
    /// </summary>
    private static void Shield(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M50 10 C60 18 70 20 80 20 C82 54 74 80 50 94 C26 80 18 54 20 20 C30 20 40 18 50 10 Z", 0xFFF6B8, Bronze);
        Part(canvas, "M50 22 C57 27 63 29 70 30 C70 54 64 72 50 82 C36 72 30 54 30 30 C37 29 43 27 50 22 Z", tint.Light, Middle(tint), tint.Dark);
        // Darkens the right half only. Its edge stays 1 to 2 units inside the coloured field, so
        // the shade does not spill onto the field's outline.
        Mark(canvas, "M50 23 C57 27 63 29 69 31 C69 54 63 71 50 80 Z", tint.Dark, 90);
    }

    /// <summary>
    /// The rolls are painted over both ends of the sheet. The third line of writing stops at 52,
    /// which leaves room for the seal that begins at 66 - 10 = 56.
    /// </summary>
    private static void Scroll(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M22 16 L80 16 L76 84 L18 84 Z", tint.Light, 0xFFF2D8, 0xF0CC98);
        Stroke(canvas, "M34 34 L66 34 M33 47 L65 47 M32 60 L52 60", 0xB8846C, 5);
        Part(canvas, "M14 7 L86 7 C94 7 94 22 86 22 L14 22 C6 22 6 7 14 7 Z", 0xFFFFFF, Straw);
        Part(canvas, "M12 78 L82 78 C90 78 90 93 82 93 L12 93 C4 93 4 78 12 78 Z", 0xFFFFFF, Straw);
        Disc(canvas, 66, 66, 10, 0xFF9A9A, 0xC8264E);
    }

    /// <summary>
    /// Both wing feathers lie behind the boot, which hides their roots. Cuff and sole follow it;
    /// the sole starts at 78, 2 units above the boot's lower edge.
    /// </summary>
    private static void Boot(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M42 40 C30 34 22 20 24 5 C44 6 58 18 60 36 Z", 0xFFFFFF, 0xB8C8F0);
        Part(canvas, "M34 54 C20 54 8 46 4 32 C18 26 36 32 44 44 Z", 0xFFFFFF, 0xB8C8F0);
        Part(canvas, "M42 24 L72 24 L74 52 C88 58 96 66 95 80 L34 80 C30 70 38 58 42 48 Z", tint.Light, Middle(tint), tint.Dark);
        Part(canvas, "M38 15 L76 15 L77 28 L37 28 Z", 0xFFF0A0, Bronze);
        Part(canvas, "M31 78 L96 78 L96 90 L31 90 Z", 0xC88058, 0x7A3C40);
    }

    /// <summary>
    /// The outline is symmetrical about 50: a point at x on one side answers one at 100 - x on the
    /// other, so edit them in pairs.
    /// </summary>
    private static void Heart(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M50 26 C60 4 94 8 94 38 C94 62 70 80 50 94 C30 80 6 62 6 38 C6 8 40 4 50 26 Z", tint.Light, Middle(tint), tint.Dark);
        Glint(canvas, 27, 32, 9);
    }

    /// <summary>
    /// Button and side knob go behind the case. The dial's shading runs from 28 to 84, which is its
    /// centre 56 plus and minus its radius 28.
    /// </summary>
    private static void Stopwatch(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M40 4 L60 4 L60 20 L40 20 Z", 0xFF9A8A, 0xC8344E);
        Part(canvas, "M76 20 L86 28 L78 38 L68 30 Z", 0xFFF0A0, Bronze);
        Disc(canvas, 50, 56, 38, tint.Light, Mix(tint.Dark, 0x6A78A8, 0.5f));
        canvas.Circle(50, 56, 28, Down(28, 84, 0xFFFFFF, 0xFFF0DC));
        // A quarter of the dial with the same centre and radius, so its curved side follows the
        // dial's edge. The two hands lie along its straight sides and must come after it.
        Mark(canvas, "M50 56 L50 28 C66 28 78 40 78 56 Z", 0xFFA040);
        Stroke(canvas, "M50 56 L50 36 M50 56 L64 56", Rim, 6);
    }

    private static void Crown(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M14 78 L6 26 L30 46 L50 10 L70 46 L94 26 L86 78 Z", tint.Light, Middle(tint), tint.Dark);
        // The formula pulls the outer knobs inwards, 6 to 9.52 and 94 to 90.48, and leaves 50
        // where it is. A disc of radius 6 then stays off the border of the square.
        foreach ((float x, float y) in (ReadOnlySpan<(float, float)>)
                 [(6, 26), (50, 11), (94, 26)]) Disc(canvas, x * 0.92f + 4, y, 6, 0xFFFFFF, tint.Dark);
        // The band covers the crown's lower edge at 78. The stones are set at 81, halfway between
        // 72 and 90.
        Part(canvas, "M13 72 L87 72 L86 90 L14 90 Z", 0xFFF8C8, tint.Dark);
        foreach ((float x, uint color) in (ReadOnlySpan<(float, uint)>)
                 [(30, 0x3A90E8), (50, 0xE0304E), (70, 0x3A90E8)]) canvas.Circle(x, 81, 5, Flat(color));
    }

    /// <summary>
    /// The rings shrink step by step, each painted over the last. A shaded ring's range matches its
    /// own extent, for example 54 - 32 = 22 to 54 + 32 = 86.
    /// </summary>
    private static void Target(SKCanvas canvas, IconTint tint)
    {
        Disc(canvas, 46, 54, 40, 0xFFFFFF, 0xE0D8F0);
        canvas.Circle(46, 54, 32, Down(22, 86, 0xFF8A7A, 0xD8304E));
        canvas.Circle(46, 54, 22, Flat(0xFFFFFF));
        canvas.Circle(46, 54, 12, Down(42, 66, 0xFF8A7A, 0xD8304E));
        // The shaft starts at (46, 54), the exact centre of the rings, so it must move with them.
        // The flights follow and cover its outer end.
        Stroke(canvas, "M46 54 L82 18", Rim, 12);
        Stroke(canvas, "M46 54 L82 18", tint.Light, 6);
        Part(canvas, "M74 26 L76 10 L90 4 L88 14 L97 12 L90 24 Z", tint.Light, tint.Dark);
    }

    private static void Bonfire(SKCanvas canvas, IconTint tint)
    {
        canvas.Save();
        canvas.Translate(13, 2);
        // A painting 100 units wide shrinks to 74, and the shift of 13 leaves the same margin on
        // the right. Heights up to 100 end at 76.
        canvas.Scale(0.74f);
        Flame(canvas, tint);
        // The logs below use full-size coordinates, so the shrinking ends here. They come after
        // the flame to cover its foot, and the second log mirrors the first and lies on top.
        canvas.Restore();
        Part(canvas, "M8 72 L16 62 L92 84 L88 95 Z", Wood, Bark);
        Part(canvas, "M92 72 L84 62 L8 84 L12 95 Z", 0xF0B880, 0xA0583C);
    }
}
