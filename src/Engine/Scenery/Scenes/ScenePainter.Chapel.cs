/*
 * Paints a stone hall with a rose window, from back to front: wall, window, pillars, floor. Window
 * clips the canvas to its arch while it lays the petals, and puts the keystone on top once the
 * clip is gone. When _isAside is set, the window and the coloured light on the floor are both left
 * out, and just the bare hall remains.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Scenery;

internal sealed partial class ScenePainter
{
    /// <summary>
    /// Window and Floor both pick from this list by remainder, so the light on the floor has the
    /// colours of the glass.
    /// </summary>
    private static readonly uint[] Glass = [0xB07AF0, 0xFF8A4A, 0x4AB8F8, 0x6AD86A, 0xFFD24C, 0xFF7AA8];

    /// <summary>A hall of stone around a window that the screen itself fills: 25 panes under a pointed arch.</summary>
    private void Chapel()
    {
        Wall(0, 1100, 58, 0x120C30, 0x2E2560, 0x352B6C, 0x282056);
        _canvas.Everywhere(Around(360, 620, 760, [Rgb(0x6A4AB8, 90), Rgb(0x1A1040, 120), Rgb(0x080418, 220)], [0, 0.6f, 1]));
        if (!_isAside) Window();
        foreach (float x in (ReadOnlySpan<float>)[-6, 686])
        {
            _canvas.Box(x, 60, 40, 970, 10, Down(60, 1030, 0x8A7CC4, 0x4A3E86));
            _canvas.Box(x - 10, 1006, 60, 36, 8, Down(1006, 1042, 0xA89AE0, 0x5A4C98));
        }
        Floor();
    }

    private void Window()
    {
        const string arch = "M52 1004 V420 C52 250 190 170 360 106 C530 170 668 250 668 420 V1004 Z";
        Shape(arch, Soft(0x05020F, 230, 26));
        // Strokes on the same line go from wide to narrow, and each leaves a rim of the one
        // before: 6 on either side of the second, 8 of the third.
        Shape(arch, Line(0x17103A, 62));
        Shape(arch, Line(0x7A6CB4, 50));
        Shape(arch, Line(0x9A8CD0, 34));
        using (SKPath frame = SKPath.ParseSvgPathData(arch))
        {
            using (SKPaint blocks = Line(0xB4A8E4, 30))
            {
                // Flat ends keep the gaps of 5 open as joints between the stones. Round ends on a
                // stroke of 30 would reach 15 further and close them.
                blocks.StrokeCap = SKStrokeCap.Butt;
                blocks.PathEffect = SKPathEffect.CreateDash([52, 5], 10);
                _canvas.DrawPath(frame, blocks);
            }
            // The clip holds until Restore below, so petals and panel cannot spill over the frame.
            _canvas.Save();
            _canvas.ClipPath(frame, antialias: true);
        }
        _canvas.Everywhere(Down(106, 1004, 0x2A1E5A, 0x1A1240));
        // The outermost ring comes first, with a reach of 334, and the innermost last, with 126.
        // Sixteen petals of 22.5 degrees fill a turn, and odd rings are shifted by half a petal.
        for (int ring = 5; ring > 0; ring--)
        for (int i = 0; i < 16; i++) Petal(i * 22.5f + ring % 2 * 11.25f, 74 + ring * 52, Glass[(i + ring * 2) % Glass.Length], ring);
        // Covers the rose from 394 down and leaves a dark, calm field there.
        _canvas.Box(0, 394, Width, 600, 0, Down(394, 1004, 0x1E1648, 0x120B2E));
        _canvas.Circle(360, 286, 96, Flat(0x120B2E));
        _canvas.Circle(360, 286, 90, Around(360, 286, 90, [Rgb(0xFFF6D0), Rgb(0xFFC860), Rgb(0xB0506A)], [0, 0.6f, 1]));
        _canvas.Restore();
        // Comes after Restore, as the clip would cut away the outer half of this line.
        Shape(arch, Line(0x120B2E, 8));
        Keystone();
    }

    /// <summary>Bears the screen's title, which would not be read before the glass.</summary>
    private void Keystone()
    {
        const string stone = "M196 96 H524 Q536 96 534 108 L522 164 Q519 176 507 176 H213 Q201 176 198 164 L186 108 Q184 96 196 96 Z";
        Shape(stone, Soft(0x05020F, 200, 10));
        Shape(stone, Down(96, 176, 0x7A6CB4, 0x4A3E86));
        Shape(stone, Line(0x17103A, 5));
        _canvas.Box(208, 104, 304, 4, 2, Flat(0xB4A8E4, 130));
    }

    /// <summary>A piece of glass that reaches from the rose to its ring; the next ring inwards covers its foot.</summary>
    private void Petal(float turn, float reach, uint color, int ring)
    {
        (float sin, float cos) = MathF.SinCos(turn * MathF.PI / 180);
        (float sin2, float cos2) = MathF.SinCos((turn + 22.5f) * MathF.PI / 180);
        // Numbers must be written with a point whatever the culture, or the path could not be
        // read. The factor 0.56 puts the control point about 1.10 reaches out, which makes the rim
        // bulge to roughly 1.04.
        string petal = FormattableString.Invariant($"M360 286 L{360 + cos * reach} {286 + sin * reach} Q{360 + (cos + cos2) * reach * 0.56f} {286 + (sin + sin2) * reach * 0.56f} {360 + cos2 * reach} {286 + sin2 * reach} Z");
        // Inner rings glow and outer ones sink into the dark: ring 1 gets 0.24 white and 0.17
        // night, ring 5 gets 0.08 and 0.53.
        Shape(petal, Flat(Mix(Mix(color, 0xFFFFFF, 0.28f - ring * 0.04f), 0x1A1240, 0.08f + ring * 0.09f)));
        Shape(petal, Line(0x120B2E, 5));
    }

    /// <summary>The window lies on it once more, as light.</summary>
    private void Floor()
    {
        _canvas.Box(0, 1036, Width, 480, 0, Down(1036, Height, 0x3A2E74, 0x1A1240));
        // The joints are 70 apart at the wall and 190 at the bottom edge, which gives the floor
        // its depth.
        for (int i = -6; i <= 6; i++)
            using (SKPaint joint = Line(0x120B2E, 3, 150)) _canvas.DrawLine(360 + i * 70, 1036, 360 + i * 190, Height, joint);
        // Squaring i widens the rows towards the viewer: 1050, 1065, 1110, 1185 and so on.
        for (int i = 0; i < 6; i++)
            using (SKPaint joint = Line(0x120B2E, 3, 150)) _canvas.DrawLine(0, 1050 + i * i * 15, Width, 1050 + i * i * 15, joint);
        for (int row = 0; row < 4 && !_isAside; row++)
        for (int i = 0; i < 5; i++)
        {
            // Panes widen from 78 to 108 over the four rows, 12 less than their spacing so that a
            // gap stays.
            float y = 1060 + row * 52, spread = 78 + row * 10;
            SKPaint light = Soft(Glass[(row * 2 + i) % Glass.Length], 105, 7);
            // Screen can only lighten, so the joints show through the light.
            light.BlendMode = SKBlendMode.Screen;
            _canvas.Box(360 + (i - 2.5f) * spread + 6, y, spread - 12, 42, 4, light);
        }
    }
}
