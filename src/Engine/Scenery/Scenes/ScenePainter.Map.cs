/*
 * Paints a table and, unless _isAside is set, a paper map on it. The sheet's outline is used for
 * shadow, paper and edge and then as a clip, so that stains, lands, roads and the compass stay on
 * the paper until Restore. Lands come first, their landmarks next and the roads over both. The
 * small helpers each draw one sign at the place they are given.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Scenery;

internal sealed partial class ScenePainter
{
    private const uint Ink = 0x6A3E3A;

    /// <summary>An old map on a table. Three roads leave from the house at its foot.</summary>
    private void Map()
    {
        // Boards are 80 wide but 82 apart, which leaves a thin gap between them.
        for (int i = 0; i < 9; i++) _canvas.Box(i * 82, 0, 80, Height, 4, Down(0, Height, Pick(0x7A4A48, 0x84524C, 0x704442), 0x4A2A3A));
        if (_isAside) return;
        const string sheet = "M26 150 C90 132 150 160 240 146 C360 128 480 160 690 140 C704 300 684 420 698 560 C706 720 682 860 696 1010 C600 1030 520 1004 400 1018 C280 1032 180 1002 28 1020 C14 860 38 760 22 600 C10 440 40 300 26 150 Z";
        Shape(sheet, Soft(0x1A0A18, 200, 16));
        Shape(sheet, Down(130, 1020, 0xFFF2CE, 0xF6DDA4, 0xEBC888));
        Shape(sheet, Line(0xB07A4A, 5, 150));
        _canvas.Save();
        // The canvas keeps the clip after the path is disposed, so the path need not live until
        // Restore.
        using (SKPath paper = SKPath.ParseSvgPathData(sheet)) _canvas.ClipPath(paper, antialias: true);
        for (int i = 0; i < 30; i++) _canvas.Circle(Chance(20, 700), Chance(140, 1020), Chance(20, 90), Soft(0xC8924E, 16, 20));
        Country(150, 380, 175, 210, 0xF0A080, 0xE87A5A);
        Country(572, 370, 165, 200, 0x9AD8E8, 0x5AB0D8);
        Country(362, 330, 130, 170, 0xB8DC8A, 0x7AB85A);
        // Each land gets its own signs: peaks on the left one, waves on the right, firs in the
        // middle. Remainders and whole divisions of i lay them out in rows.
        for (int i = 0; i < 11; i++) Peak(46 + i * 22 + Chance(-6, 6), 470 + i % 3 * 26, Chance(20, 38), 0xE89A7A);
        for (int i = 0; i < 12; i++) Wave(462 + i % 4 * 56, 486 + i / 4 * 30);
        for (int i = 0; i < 14; i++) Fir(286 + i % 7 * 25, 452 + i / 7 * 26, Chance(28, 44), Pick(0x6AA858, 0x84BC68));
        // The roads start side by side at y = 940 and end close to the middle of the three lands.
        // If a land moves, its road has to follow.
        foreach (string road in (ReadOnlySpan<string>)["M350 940 C300 850 120 820 170 700 C210 620 60 560 140 400",
            "M362 940 C420 820 330 740 372 640 C410 560 330 480 362 360", "M374 940 C450 880 620 830 560 710 C510 620 660 560 580 400"])
        {
            // The pale stroke of 17 goes under the dashes of 7, so a road stays readable over any
            // land.
            Shape(road, Line(0xFFF8E0, 17));
            SKPaint dashes = Line(Ink, 7);
            dashes.PathEffect = SKPathEffect.CreateDash([15, 15], 0);
            Shape(road, dashes);
        }
        Rose(620, 916);
        _canvas.Restore();
    }

    /// <summary>
    /// Width and height are measured from the centre, not across: 175 gives a land that reaches 150
    /// to each side. The coast is drawn slightly further out, at 0.88.
    /// </summary>
    private void Country(float x, float y, float width, float height, uint light, uint edge)
    {
        using SKPaint land = Soft(light, 190, 9), coast = Line(edge, 4, 170);
        _canvas.DrawOval(x, y, width * 0.86f, height * 0.86f, land);
        // Breaks the line into pieces of 16 and pushes them aside by up to 6. The fixed seed gives
        // the same jagged coast each time.
        coast.PathEffect = SKPathEffect.CreateDiscrete(16, 6, 9);
        _canvas.DrawOval(x, y, width * 0.88f, height * 0.88f, coast);
    }

    private void Peak(float x, float y, float size, uint color)
    {
        Shape(FormattableString.Invariant($"M{x - size} {y} L{x} {y - size * 1.5f} L{x + size} {y} Z"), Flat(color));
        // The path is not closed, unlike the filled one above, so the peak has no line along its
        // foot.
        Shape(FormattableString.Invariant($"M{x - size} {y} L{x} {y - size * 1.5f} L{x + size} {y}"), Line(Ink, 3));
        Shape(FormattableString.Invariant($"M{x} {y - size * 1.5f} L{x + size * 0.2f} {y - size * 0.7f} L{x - size * 0.1f} {y - size * 0.3f}"),
            Line(Ink, 2, 150));
    }

    /// <summary>
    /// Two arcs of 20 side by side. A control point 12 up lifts each arc by 6.
    /// </summary>
    private void Wave(float x, float y) => Shape(FormattableString.Invariant($"M{x} {y} q10 -12 20 0 q10 -12 20 0"), Line(0x3A7AA8, 3, 190));

    private void Rose(float x, float y)
    {
        for (int i = 0; i < 8; i++)
        {
            // Without Save and Restore the turns would add up from one point to the next. Even
            // points are long and red, odd ones short and in ink.
            _canvas.Save();
            _canvas.RotateDegrees(i * 45, x, y);
            Shape(FormattableString.Invariant($"M{x - 8} {y} L{x} {y - (i % 2 == 0 ? 58 : 34)} L{x + 8} {y} Z"), Flat(i % 2 == 0 ? 0xC8503E : Ink));
            _canvas.Restore();
        }
        using SKPaint ring = Line(Ink, 3);
        _canvas.DrawCircle(x, y, 40, ring);
        _canvas.Circle(x, y, 9, Flat(0xFFF2CE));
    }
}
