/*
 * Draws the landmarks whose method matches the look's choice in Draw, among them a split moon and
 * an eye behind a torn sky. Each method is one whole picture, laid straight on the shared canvas
 * with x = 0 at the middle, y = 0 at the lower edge and up being negative. Later shapes cover
 * earlier ones, so the order of the calls is the depth of the picture.
 */
using ROzuredura.Engine.Painting;
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;
using static System.FormattableString;

namespace ROzuredura.Engine.Scenery;

internal sealed partial class LandmarkPainter
{
    private void Cup()
    {
        Glow(0, -300, 250, 0xFFF0B0, 180);
        Piece("M-150 6 L-126 -92 L126 -92 L150 6 Z", 0xFFFFFF, 0xE0C8D8, 0xA888B8);
        Piece("M-84 -90 L-66 -128 L66 -128 L84 -90 Z", 0xFFE890, 0xD88A30);
        // Both handles come from one curve, with side turning the sign of x. The bright stroke
        // over the wider dark one leaves (34 - 20) / 2 = 7 of dark on each side. Their ends at x =
        // 120 and 74 lie within the bowl, which is drawn later and hides them.
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            using SKPath handle = SKPath.ParseSvgPathData(Invariant($"M{side * 120} -404 C{side * 250} -420 {side * 230} -250 {side * 74} -254"));
            _canvas.Shape(handle, Line(0xC8762C, 34));
            _canvas.Shape(handle, Line(0xFFD860, 20));
        }
        Piece("M-24 -120 L-16 -210 L16 -210 L24 -120 Z", 0xFFE080, 0xC87828);
        Piece("M-146 -436 L146 -436 C146 -300 96 -200 0 -196 C-96 -200 -146 -300 -146 -436 Z", 0xFFFAC0, 0xFFD04C, 0xE08A2C);
        Piece("M-158 -456 L158 -456 L154 -428 L-154 -428 Z", 0xFFFFE0, 0xF0B040);
        Piece("M0 -386 L18 -342 L64 -340 L28 -310 L40 -266 L0 -290 L-40 -266 L-28 -310 L-64 -340 L-18 -342 Z", 0xFFFFFF, 0xFFF0B0);
    }

    private void BrokenMoon()
    {
        uint shine = _look.Shine;
        Glow(0, -280, 236, shine, 190);
        Piece("M-44 -466 C60 -500 190 -410 190 -280 C190 -190 130 -110 46 -94 L66 -170 L20 -226 L62 -300 L10 -370 Z",
            0xFFFFFF, Mix(shine, 0xFFFFFF, 0.6f), Mix(shine, 0x4A3A86, 0.4f));
        // The broken edge follows that of the other half about 38 away: 24 against 62 near y =
        // -298, -18 against 20 near y = -225. A tooth moved on one side needs its partner moved
        // too.
        Piece("M-78 -452 L-26 -364 L24 -296 L-18 -224 L26 -164 L8 -92 C-110 -84 -196 -170 -196 -280 C-196 -360 -150 -426 -78 -452 Z",
            0xFFFFFF, Mix(shine, 0xFFFFFF, 0.5f), Mix(shine, 0x4A3A86, 0.5f));
        foreach ((float x, float y, float radius) in (ReadOnlySpan<(float, float, float)>)
                 [(-120, -310, 30), (-80, -200, 20), (120, -260, 26), (98, -380, 18), (-92, -392, 14)])
            _canvas.Circle(x, y, radius, Flat(Mix(shine, 0x5A4A96, 0.4f), 110));
        Piece("M218 -420 L256 -436 L268 -396 L238 -380 Z", 0xFFFFFF, Mix(shine, 0x4A3A86, 0.3f));
        Piece("M226 -190 L250 -200 L258 -172 L236 -164 Z", 0xFFFFFF, Mix(shine, 0x4A3A86, 0.3f));
        Piece("M-320 6 L-262 -60 L-228 -40 L-176 -128 L-130 -56 L-80 -84 L-20 -30 L60 -76 L120 -40 L190 -120 L240 -50 L320 6 Z", 0x6A54B0, 0x2E1F5E);
    }

    /// <summary>Something put its eye to the crack in the sky.</summary>
    private void Watcher()
    {
        uint shine = _look.Shine;
        Glow(0, -270, 240, shine, 220);
        // One outline serves as white edge, dark hole and clip, so the three stay together. The
        // stroke of 18 reaches 9 outwards and the rim of Piece 3.5, which leaves 5.5 of white
        // showing.
        const string crack = "M-316 -256 L-220 -300 L-190 -356 L-100 -376 L-60 -440 L10 -398 L84 -420 L140 -350 L226 -330 L316 -282 L220 -238 L188 -180 L98 -166 L52 -104 L-14 -146 L-92 -128 L-150 -196 L-236 -206 Z";
        using (SKPath edge = SKPath.ParseSvgPathData(crack)) _canvas.Shape(edge, Line(0xFFFFFF, 18));
        Piece(crack, 0x1A0838, 0x3A1260, 0x14062E);
        _canvas.Save();
        using (SKPath clip = SKPath.ParseSvgPathData(crack)) _canvas.ClipPath(clip, SKClipOperation.Intersect, antialias: true);
        Glow(0, -272, 150, shine, 190);
        Ball(0, -272, 98, 0xFFF8C0, 0xF08A4A);
        _canvas.Circle(0, -272, 76, Around(0, -272, 76, [Rgb(0xFFFFC0), Rgb(0xFFC040), Rgb(0xE0405A)], [0, 0.5f, 1]));
        Piece("M0 -352 C26 -310 26 -234 0 -192 C-26 -234 -26 -310 0 -352 Z", 0x1A0838, 0x1A0838);
        _canvas.Circle(-34, -310, 15, Flat(0xFFFFFF));
        // Without this the clip would still hold when Paint lays the air over the picture, and the
        // sky colour would reach only the crack.
        _canvas.Restore();
    }

    private void Airship()
    {
        _canvas.Translate(-30, -56);
        Glow(0, -330, 280, 0xFFD8A0, 120);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            using SKPath beam = SKPath.ParseSvgPathData(Invariant($"M{side * 40} -190 L{side * 60 - 60} 6 L{side * 220 + 60} 6 Z"));
            _canvas.Shape(beam, Fading(-190, 0, 150, 10, 0xFFF6D0, 0xFFF6D0));
        }
        Piece("M176 -330 L288 -424 L300 -330 L288 -240 Z", 0xFF8A8A, 0xC03868);
        const string hull = "M-292 -326 C-250 -440 60 -470 226 -330 C60 -206 -250 -216 -292 -326 Z";
        Piece(hull, 0xFFF4E0, 0xFFC878, 0xD0605A);
        _canvas.Save();
        using (SKPath clip = SKPath.ParseSvgPathData(hull)) _canvas.ClipPath(clip, SKClipOperation.Intersect, antialias: true);
        // The stripes share their end points and differ only in how far y pulls the curve, so they
        // run together at both ends. From -310 to 240 they overshoot the hull, and the clip trims
        // them.
        foreach (float y in (ReadOnlySpan<float>)[-404, -346, -288])
            Piece(Invariant($"M-310 -326 C-200 {y - 4} 60 {y - 4} 240 -330 C60 {y + 26} -200 {y + 26} -310 -326 Z"), 0xFF8A7A, 0xD8405E);
        _canvas.Restore();
        Piece("M-130 -226 L70 -226 L48 -176 L-108 -176 Z", 0xB89AF0, 0x5A3EA0);
        foreach (float x in (ReadOnlySpan<float>)[-90, -50, -10, 30]) Window(x, -202, 18);
    }

    private void Skull()
    {
        Piece("M70 -300 C120 -420 240 -440 306 -350 C250 -380 190 -350 166 -250 Z", 0xFFE8B0, 0xD89A6A);
        Piece("M-30 -330 C-10 -450 90 -500 190 -470 C120 -450 80 -400 78 -300 Z", 0xFFF0C8, 0xD89A6A);
        Piece("M-250 -20 L-212 -76 L40 -84 C100 -84 130 -110 160 -150 L210 -60 L150 6 L-200 6 Z", 0xFFF4E4, 0xE0B4B0);
        // Each tooth is 30 wide with 10 between, from -214 to -184 for the first and -14 to 16 for
        // the last. The skull comes later and covers the tips where it meets them.
        for (int i = 0; i < 6; i++) Piece(Invariant($"M{-214 + i * 40} -70 L{-198 + i * 40} -110 L{-184 + i * 40} -70 Z"), 0xFFFFFF, 0xFFE0C8);
        Piece("M-296 -150 C-280 -196 -200 -216 -130 -232 C-90 -330 60 -372 150 -300 C226 -240 226 -140 160 -108 L80 -126 C0 -120 -130 -100 -270 -110 Z",
            0xFFFFFF, 0xFFF0E4, 0xDCA8B0);
        for (int i = 0; i < 6; i++) Piece(Invariant($"M{-254 + i * 42} -118 L{-238 + i * 42} -72 L{-222 + i * 42} -118 Z"), 0xFFFFFF, 0xFFE0C8);
        Piece("M-30 -216 C-20 -270 60 -280 78 -226 C70 -180 0 -176 -30 -216 Z", 0x6A3A5A, 0x9A5A6A);
        Glow(26, -222, 70, 0xFFD050, 230);
        Piece("M-250 -160 L-222 -176 L-214 -154 L-236 -146 Z", 0x8A5068, 0x8A5068);
        using SKPaint gold = Line(0xFFB830, 7);
        using SKPath cracks = SKPath.ParseSvgPathData("M120 -310 L104 -270 L128 -246 L112 -206 L140 -176 M128 -246 L166 -236 M-100 -230 L-86 -190 L-110 -168 L-92 -130");
        // Open lines go to the canvas directly, since Piece would add a rim and a body. The second
        // M returns to a point of the first crack and so makes a branch.
        _canvas.DrawPath(cracks, gold);
    }
}
