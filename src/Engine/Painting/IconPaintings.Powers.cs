/*
 * Paints icons for abilities, ranks and commands, each as a stack of shapes laid from back to
 * front in a square of 100 units. Later calls cover earlier ones, so the order of lines decides
 * what lies on top. Part and Disc give a shape its dark rim and shadow, while Mark and Stroke add
 * details without either. The tint colours what should tell icons apart, and fixed colours stay
 * with the thing itself. Every painter has the signature that the Known table stores, and some
 * build on another painter, such as Shield, Boot or Cog.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;
using static System.FormattableString;

namespace ROzuredura.Engine.Painting;

internal static partial class IconPaintings
{
    private static void Fangs(SKCanvas canvas, IconTint tint)
    {
        // The gums are fixed in colour, and only the teeth follow the tint.
        Part(canvas, "M8 30 C20 10 80 10 92 30 C94 44 88 54 82 58 L18 58 C12 54 6 44 8 30 Z", 0xFF9AA8, 0xD8305A);
        // Each tooth starts at y 38 and ends at 42 + length, so the short inner ones reach 62 and
        // the long outer ones 90. The outer pair comes last and covers the inner pair by 2 units,
        // as 17 to 35 meets 33 to 51. Invariant keeps the numbers in the form that SVG path data
        // needs, whatever the culture.
        foreach ((float x, float length) in (ReadOnlySpan<(float, float)>)[(42, 20), (58, 20), (26, 48), (74, 48)])
            Part(canvas, Invariant($"M{x - 9} 38 C{x - 6} 34 {x + 6} 34 {x + 9} 38 C{x + 8} {40 + length * 0.6f:0} {x + 3} {40 + length * 0.9f:0} {x} {42 + length:0} C{x - 3} {40 + length * 0.9f:0} {x - 8} {40 + length * 0.6f:0} {x - 9} 38 Z"),
                0xFFFFFF, tint.Light, tint.Dark);
    }

    private static void Helm(SKCanvas canvas, IconTint tint)
    {
        // Both horns go first, so that the shell of the helmet covers their roots.
        Part(canvas, "M26 46 C8 42 2 22 8 6 C16 18 26 22 38 26 Z", Cream, Straw);
        Part(canvas, "M74 46 C92 42 98 22 92 6 C84 18 74 22 62 26 Z", Cream, Straw);
        Part(canvas, "M50 18 C74 18 82 36 82 54 L80 90 L58 92 L58 66 L42 66 L42 92 L20 90 L18 54 C18 36 26 18 50 18 Z",
            tint.Light, Middle(tint), tint.Dark);
        Mark(canvas, "M26 54 L44 58 L44 66 L28 64 Z M74 54 L56 58 L56 66 L72 64 Z", 0x2A1038);
        // The crest comes last because it runs over the shell and between the eye slits.
        Part(canvas, "M44 14 L56 14 L55 60 L50 68 L45 60 Z", 0xFFF6B8, Bronze);
    }

    private static void Lightning(SKCanvas canvas, IconTint tint)
    {
        // The glow keeps its strength to 0.2 of the radius, about 9 units, and fades to alpha 0 at
        // 46, so the circle shows no edge behind the bolt.
        canvas.Circle(50, 50, 46, Around(50, 50, 46, [Rgb(tint.Light, 200), Rgb(tint.Light, 0)], [0.2f, 1]));
        Part(canvas, "M58 5 L18 54 L44 56 L32 94 L82 40 L54 38 L74 8 Z", 0xFFFFFF, Middle(tint), tint.Dark);
    }

    private static void Pierced(SKCanvas canvas, IconTint tint)
    {
        // The shield stays Sky whatever tint is asked for; the tint belongs to the arrow that goes
        // through it.
        Shield(canvas, IconTint.Sky);
        // Stroke draws no rim, so a dark line of 16 lies under the light one of 8 and shows 4
        // units on each side.
        Stroke(canvas, "M8 92 L78 22", Rim, 16);
        Stroke(canvas, "M10 90 L78 22", tint.Light, 8);
        Part(canvas, "M62 14 L93 7 L86 38 L76 32 L68 24 Z", tint.Light, tint.Dark);
        Part(canvas, "M6 80 L20 76 L24 80 L20 94 L8 93 Z", 0xFF9AA8, 0xD8305A);
    }

    private static void Swirl(SKCanvas canvas, IconTint tint)
    {
        Disc(canvas, 50, 50, 41, tint.Light, Middle(tint), tint.Dark);
        Stroke(canvas, "M50 50 C54 42 66 46 64 58 C61 72 38 72 34 54 C30 32 54 20 70 30 C80 36 84 46 82 56", 0xFFFFFF, 7, 225);
        Mark(canvas, "M28 18 L32 28 L42 32 L32 36 L28 46 L24 36 L14 32 L24 28 Z", 0xFFF6A8);
    }

    private static void Upgrade(SKCanvas canvas, IconTint tint)
    {
        // The lower arrow goes first, because the upper one reaches down to y 56 and must cover
        // its tip at 44. Without white it also looks further back.
        Part(canvas, "M50 44 L92 78 L80 92 L50 68 L20 92 L8 78 Z", Middle(tint), tint.Dark);
        Part(canvas, "M50 8 L92 42 L80 56 L50 32 L20 56 L8 42 Z", 0xFFFFFF, tint.Light, tint.Dark);
    }

    private static void Podium(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M5 56 L36 56 L36 93 L5 93 Z", 0xFFFFFF, 0xB4C0E0);
        Part(canvas, "M64 66 L95 66 L95 93 L64 93 Z", 0xF8C090, 0xB8683C);
        // The middle step is drawn after its neighbours and overlaps each by 2 units, which hides
        // the seams. It alone takes the tint, as the winner's place.
        Part(canvas, "M34 40 L66 40 L66 93 L34 93 Z", tint.Light, Middle(tint), tint.Dark);
        Mark(canvas, "M45 56 L53 50 L56 50 L56 80 L49 80 L49 59 L45 61 Z", 0xFFFFFF);
        Part(canvas, "M50 5 L55 16 L67 17 L58 25 L61 36 L50 30 L39 36 L42 25 L33 17 L45 16 Z", 0xFFFAC0, 0xF0A030);
    }

    private static void Bubble(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M50 10 C78 10 94 24 94 44 C94 64 78 78 52 78 L28 93 L31 75 C14 70 6 58 6 44 C6 24 22 10 50 10 Z",
            0xFFFFFF, tint.Light, tint.Dark);
        foreach (float x in (ReadOnlySpan<float>)[30, 50, 70]) canvas.Circle(x, 45, 6.5f, Flat(Mix(tint.Dark, Rim, 0.5f)));
    }

    private static void Door(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M34 8 L90 8 L90 92 L34 92 Z", Wood, Bark);
        // The light behind the door runs from 16 to 92, which is the top of the box plus its
        // height of 76.
        canvas.Box(42, 16, 40, 76, 2, Down(16, 92, 0xFFFCD0, 0xFFC860));
        Part(canvas, "M62 22 L86 10 L86 93 L62 82 Z", 0xF0B880, 0xA0583C);
        canvas.Circle(69, 54, 4, Flat(0xFFF0A0));
        // Only the arrow has the tint; it is drawn last since it reaches over the frame.
        Part(canvas, "M28 34 L28 46 L52 46 L52 60 L28 60 L28 72 L5 53 Z", tint.Light, Middle(tint), tint.Dark);
    }

    private static void Check(SKCanvas canvas, IconTint tint) =>
        Part(canvas, "M8 54 L24 38 L40 56 L78 12 L94 27 L42 90 Z", tint.Light, Middle(tint), tint.Dark);

    private static void Banner(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M20 14 L80 14 L80 90 L50 74 L20 90 Z", tint.Light, Middle(tint), tint.Dark);
        Mark(canvas, "M50 28 L55 40 L67 41 L58 49 L61 61 L50 54.5 L39 61 L42 49 L33 41 L45 40 Z", 0xFFFFFF, 240);
        // The rod and its knobs cover the upper edge of the cloth, so it seems to hang from them.
        Part(canvas, "M12 7 L88 7 L88 17 L12 17 Z", 0xFFF0A0, Bronze);
        foreach (float x in (ReadOnlySpan<float>)[11, 89]) Disc(canvas, x, 12, 6.5f, 0xFFF8C0, Bronze);
    }

    private static void Book(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M16 12 L84 8 L88 82 L22 92 C10 92 10 14 16 12 Z", tint.Light, Middle(tint), tint.Dark);
        Part(canvas, "M20 80 L87 74 L88 84 L23 92 C16 92 14 82 20 80 Z", 0xFFFFFF, Straw);
        Disc(canvas, 53, 43, 17, 0xFFF8C0, Bronze);
        Mark(canvas, "M53 30 L56 39 L65 43 L56 47 L53 56 L50 47 L41 43 L50 39 Z", 0xFFFFFF);
        Stroke(canvas, "M25 14 L28 78", Rim, 4, 120);
    }

    private static void Fireball(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M94 6 C80 18 76 22 80 34 C90 66 66 94 40 93 C18 92 5 76 8 56 C11 36 28 28 40 28 C46 16 60 18 62 24 C70 10 82 6 94 6 Z",
            tint.Light, Middle(tint), tint.Dark);
        // The gradient's centre lies 3 units left of and above that of the circle, which puts the
        // hottest spot towards the light.
        canvas.Circle(41, 61, 24, Around(38, 58, 24, [Rgb(0xFFFFFF), Rgb(0xFFF08A), Rgb(0xFFA030)], [0.2f, 0.6f, 1]));
    }

    private static void Runner(SKCanvas canvas, IconTint tint)
    {
        Stroke(canvas, "M4 34 L26 34 M4 54 L20 54 M8 74 L28 74", 0xFFFFFF, 6, 210);
        canvas.Save();
        // Boot paints in its own 100 units, so it is scaled to 86 and moved to 14..100 across and
        // 6..92 down, leaving room for the speed lines on the left. Restore keeps this from
        // reaching whatever is painted next.
        canvas.Translate(14, 6);
        canvas.Scale(0.86f);
        Boot(canvas, tint);
        canvas.Restore();
    }

    private static void Sparkles(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M42 12 L52 42 L82 54 L52 66 L42 94 L32 66 L6 54 L32 42 Z", 0xFFFFFF, tint.Light, tint.Dark);
        Part(canvas, "M78 6 L83 20 L95 25 L83 30 L78 44 L73 30 L61 25 L73 20 Z", 0xFFFFFF, tint.Light, tint.Dark);
    }

    private static void Helper(SKCanvas canvas, IconTint tint)
    {
        // The whole cog serves as the ground, and the green arrow on it keeps its colours under
        // any tint.
        Cog(canvas, tint);
        Part(canvas, "M38 28 L76 50 L38 72 Z", 0xFFFFFF, 0xB8FF8A, 0x2FA84A);
    }
}
