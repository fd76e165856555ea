/*
 * Paints a night sky with a glowing tear above a row of houses. Sky and stars come first, then
 * Tear, then the houses, and last the hill they stand on. When _isAside is set the tear is left
 * out. Tear strokes the outline in Hole but does not fill it, so the sky stays visible inside.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Scenery;

internal sealed partial class ScenePainter
{
    /// <summary>The hole through which something looks in; "Rift_Hole" cuts whatever moves behind it.</summary>
    public const string Hole =
        "M20 214 L96 176 L120 96 L204 128 L262 30 L340 92 L430 18 L466 104 L566 82 L572 166 L664 206 L590 262 L614 344 L512 332 L470 430 L384 372 L300 446 L262 356 L158 388 L156 300 L62 288 Z";

    /// <summary>A torn night sky over roofs that have seen nothing yet.</summary>
    private void Rift()
    {
        _canvas.Everywhere(Down(0, 900, 0x0C0A34, 0x281A6A, 0x5E2E94, 0xC0508E, 0xFF9A86));
        Stars(230, 760);
        if (!_isAside) Tear();
        for (int i = 0; i < 12; i++) House(i * 66 - 20, 930, Chance(46, 84), Chance(60, 150));
        Shape("M0 940 C160 880 300 950 420 920 C560 886 640 930 720 900 V1440 H0 Z", Down(890, 1300, 0x2A1C5E, 0x150E38));
    }

    private void Tear()
    {
        // Placed before the shift, in the picture's own coordinates. The hole spans 20 to 664 and
        // 18 to 446, so after a shift of (18, 190) its middle is at about (360, 422), on this
        // glow.
        Shine(360, 420, 360, 0xD86AF0, 170);
        _canvas.Save();
        _canvas.Translate(18, 190);
        using (SKPath hole = SKPath.ParseSvgPathData(Hole))
        {
            // Wide and faint first, narrow and bright last, so that the edge seems to burn
            // outwards.
            foreach ((float width, uint color, int alpha) in (ReadOnlySpan<(float, uint, int)>)[(70, 0xE070FF, 40), (44, 0xFF9AF0, 70),
                (20, 0xFFE0FF, 210)])
                _canvas.Shape(hole, Line(color, width, alpha));
        }
        // Each crack starts at a corner of Hole. Whoever changes that outline has to move these
        // starts as well.
        foreach (string crack in (ReadOnlySpan<string>)["M96 176 L20 110 L-12 120", "M262 30 L236 -50 L270 -100", "M572 166 L660 110 L694 118",
            "M512 332 L560 420 L540 480", "M158 388 L110 450 L130 520", "M384 372 L400 470 L370 540"])
        {
            Shape(crack, Line(0xE070FF, 14, 80));
            Shape(crack, Line(0xFFE8FF, 4, 230));
        }
        _canvas.Restore();
    }
}
