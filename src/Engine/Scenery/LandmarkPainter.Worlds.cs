/*
 * Draws landmarks as stacks of flat outlines, from the back to the front, one method for each
 * picture and one picture for each painter. Coordinates count from the middle of the lower edge,
 * with up negative, and outlines that stand on the ground run a little below it. Turns, shifts and
 * clips are held between Save and Restore, because Paint afterwards lays the air over the whole
 * picture with the same canvas. Details meant to stay upright or to spill over an edge come after
 * the Restore.
 */
using ROzuredura.Engine.Painting;
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;
using static System.FormattableString;

namespace ROzuredura.Engine.Scenery;

internal sealed partial class LandmarkPainter
{
    /// <summary>Whoever hatched from it has left, and a wood has moved in.</summary>
    private void GreatEgg()
    {
        Piece("M150 4 C140 -70 190 -128 246 -112 C290 -96 304 -40 296 4 Z", 0xFFF0D8, 0xE0A888);
        _canvas.Circle(236, -56, 20, Flat(0xA878E0));
        // The inside of the far wall, seen between the teeth of the shell. It reaches down to
        // -250, below the deepest notch at -288, so no gap opens when the shell is drawn over it.
        Piece("M-118 -330 C-100 -380 100 -380 122 -330 L110 -250 L-110 -250 Z", 0xB07888, 0x7A4A78);
        // The order of the crowns sets their light: with five of them the share of the light
        // colour rises 0.3, 0.44, 0.58, 0.72, 0.86. Put the foremost last. The shell drawn next
        // hides their lower parts.
        Leaves(0x9CE870, 0x3E9A6E, (-64, -362, 58), (62, -368, 62), (-4, -410, 72), (-34, -348, 46), (38, -340, 44));
        const string shell = "M-158 4 C-210 -110 -176 -250 -126 -346 L-92 -298 L-56 -344 L-16 -290 L24 -338 L62 -288 L98 -342 L126 -334 C180 -240 206 -110 158 4 Z";
        Piece(shell, 0xFFFAEC, 0xFFE6C4, 0xE8A884);
        _canvas.Save();
        using (SKPath clip = SKPath.ParseSvgPathData(shell)) _canvas.ClipPath(clip, SKClipOperation.Intersect, antialias: true);
        // Spots may cross the outline, as the clip cuts them. The one at 150 with radius 46 would
        // reach x = 196, while the shell ends near 183 at that height.
        foreach ((float x, float y, float radius) in (ReadOnlySpan<(float, float, float)>)
                 [(-136, -196, 34), (-50, -110, 42), (84, -206, 36), (150, -96, 46), (-20, -232, 20), (-130, -50, 30), (56, -40, 26)])
            _canvas.Circle(x, y, radius, Down(y - radius, y + radius, 0xC490F4, 0x8A58CC));
        _canvas.Restore();
        Window(18, -128, 26);
        Window(-92, -166, 20);
    }

    private void Windmill()
    {
        Piece("M-310 10 C-180 -76 160 -84 310 10 Z", 0xF8E08A, 0xB89C4A);
        Piece("M-74 -38 L-44 -280 L44 -280 L74 -38 Z", 0xFFF6E4, 0xF0D0A8, 0xC08A70);
        Piece("M-62 -274 C-56 -350 56 -350 62 -274 Z", 0xF8785A, 0xB83A48);
        Window(0, -190, 24);
        Window(-8, -112, 26);
        for (int i = 0; i < 4; i++)
        {
            _canvas.Save();
            _canvas.Translate(0, -298);
            // The shift to the hub comes first, so the sail turns about the hub and not about the
            // ground. The angles are 24, 114, 204 and 294; Save and Restore around each sail keep
            // the turns from adding up. At 24 degrees the arm of 206 rises about 188 above the
            // hub, to -486, still inside the picture's 512.
            _canvas.RotateDegrees(i * 90 + 24);
            Piece("M-7 0 L7 0 L5 -206 L-5 -206 Z", 0x9A6048, 0x6E4040);
            Piece("M9 -38 L60 -46 L54 -200 L8 -200 Z", 0xFFFFFF, 0xFFE4C0);
            foreach (float y in (ReadOnlySpan<float>)[-76, -136]) _canvas.Box(9, y, 48, 24, 2, Flat(0xF0685A));
            _canvas.Restore();
        }
        Ball(0, -298, 17, 0xFFD870, 0xC87E30);
    }

    /// <summary>It led from isle to isle until the isles drifted apart.</summary>
    private void BrokenBridge()
    {
        Glow(-128, -270, 150, 0xFFB0F0, 150);
        Piece("M320 -334 L-40 -334 L-66 -306 L-46 -288 L-78 -266 L-60 -246 C-34 -232 -22 -190 -20 -140 L-28 6 L48 6 L42 -140 C50 -258 138 -258 146 -140 L140 6 L216 6 L210 -140 C218 -258 300 -258 320 -190 Z",
            0xFFF4FF, 0xD8BCE8, 0x9478BC);
        Piece("M320 -366 L-24 -366 L-36 -334 L320 -334 Z", 0xFFFFFF, 0xE8D0F0);
        Piece("M-320 -334 L-226 -334 L-206 -306 L-228 -290 L-200 -262 C-232 -240 -240 -190 -240 -140 L-232 6 L-320 6 Z",
            0xFFF4FF, 0xD8BCE8, 0x9478BC);
        Piece("M-320 -366 L-240 -366 L-226 -334 L-320 -334 Z", 0xFFFFFF, 0xE8D0F0);
        Piece("M-176 -318 L-136 -336 L-116 -306 L-146 -284 Z", 0xF4E4FF, 0xA888CC);
        Piece("M-120 -262 L-96 -274 L-82 -250 L-108 -236 Z", 0xF4E4FF, 0xA888CC);
        Piece("M-182 -248 L-160 -258 L-146 -232 L-172 -220 Z", 0xF4E4FF, 0xA888CC);
        // The foot at -366 is the top of the deck, so these points must move with it. For x = 10
        // the corners are 10, -6, 10 and 26.
        foreach (float x in (ReadOnlySpan<float>)[10, 178]) Piece(Invariant($"M{x} -366 L{x - 16} -404 L{x} -448 L{x + 16} -404 Z"), 0xB0F8FF, 0x8A7AF0);
    }

    private void LavaGate()
    {
        Glow(6, -150, 230, 0xFFB040);
        Piece("M-22 -300 L54 -300 L44 -150 L74 6 L-52 6 L-16 -150 Z", 0xFFF8B0, 0xFFC040, 0xFF6A28);
        Piece("M8 -290 L30 -290 L22 -140 L34 6 L-6 6 L8 -140 Z", 0xFFFFE8, 0xFFE078);
        // The opening is part of this one outline, which runs up one side of it and down the
        // other. Its arch tops out near -226 while the lava starts at -300, so the rock has to
        // come after the lava to hide the upper part.
        Piece("M-290 6 L-252 -120 L-264 -180 L-212 -240 L-236 -380 L-150 -314 L-70 -354 L10 -338 L92 -362 L160 -312 L252 -372 L222 -232 L268 -170 L256 -110 L290 6 L128 6 L112 -110 C106 -260 -86 -266 -100 -120 L-122 6 Z",
            0xC8687A, 0x94406A, 0x5A2450);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            Piece(Invariant($"M{side * 168} -208 L{side * 206} -224 L{side * 198} -190 L{side * 176} -186 Z"), 0xFFF0A0, 0xFF8A30);
    }

    /// <summary>The ash has reached its third floor. The bell is still rung.</summary>
    private void BellTower()
    {
        _canvas.Save();
        // The turn is about the middle of the ground and leans the tower to the left, carrying the
        // ball on its roof about 62 that way. The walls go down to y = 40 because the right corner
        // rises by 10 in the turn; closed at 0 it would hang in the air. The ash is drawn level
        // after the Restore and buries the foot.
        _canvas.RotateDegrees(-8);
        Piece("M-72 40 L-62 -286 L62 -286 L72 40 Z", 0xE8C8B8, 0xB08890, 0x6E5470);
        Piece("M-80 -180 L80 -180 L78 -158 L-78 -158 Z", 0xF8DCC8, 0xA88088);
        Piece("M-38 -190 L-38 -246 C-38 -290 38 -290 38 -246 L38 -190 Z", 0x6E3A50, 0x3E2444);
        Glow(0, -226, 90, 0xFFC060, 190);
        Piece("M-28 -202 C-18 -212 -22 -258 0 -262 C22 -258 18 -212 28 -202 Z", 0xFFF0A0, 0xE89A30);
        Ball(0, -198, 7, 0xFFE090, 0xB87028);
        Piece("M-90 -282 L0 -444 L90 -282 Z", 0xF07A58, 0x9A3850);
        Ball(0, -446, 12, 0xFFE890, 0xD88A2C);
        Window(0, -104, 26);
        _canvas.Restore();
        Piece("M-310 10 C-220 -40 -120 -76 -40 -52 C60 -84 200 -60 310 10 Z", 0xE8DCDC, 0x9A8894);
    }

    private void Anvil()
    {
        Glow(-40, -300, 260, 0xFF9A30);
        Piece("M-130 6 L-96 -52 L-56 -118 C-70 -170 -190 -176 -296 -268 L196 -268 L196 -206 C110 -190 70 -160 62 -118 L104 -52 L138 6 Z",
            0xB888A0, 0x80506E, 0x4A2A4C);
        Piece("M-140 -300 L80 -300 L96 -268 L-156 -268 Z", 0xFFFFD0, 0xFFC040, 0xFF7028);
        Glow(-30, -290, 120, 0xFFF0A0, 170);
        _canvas.Save();
        _canvas.Translate(70, -296);
        // The hammer is drawn about the middle of its striking face, so the shift says where it
        // lands and the turn tilts it there. Its right lower corner comes to about (153, -266), on
        // the anvil's top at -268, while the left one is lifted to about -337.
        _canvas.RotateDegrees(24);
        Piece("M-12 -30 L12 -30 L16 -196 L-16 -196 Z", 0xD89868, 0x8A4A40);
        Piece("M-82 -62 L82 -62 L88 -6 L-88 -6 Z", 0xF0C8B8, 0xA86A78, 0x6A3A58);
        _canvas.Restore();
        foreach ((float x, float y) in (ReadOnlySpan<(float, float)>)
                 [(-180, -380), (-120, -420), (-70, -356), (-220, -330), (-30, -460), (170, -400)]) _canvas.Circle(x, y, 6, Flat(0xFFF0A0));
    }

    private void StrandedShip()
    {
        _canvas.Save();
        _canvas.Translate(0, -10);
        _canvas.RotateDegrees(-9);
        // Mast, sail and stripe are all measured from x and top, so one pair moves a whole rig.
        // For (28, -452) the sail hangs from -418 to -246. The masts end at -130, just below the
        // deck at -138, and the hull drawn later hides their feet. Neighbouring sails overlap, the
        // later one in front.
        foreach ((float x, float top) in (ReadOnlySpan<(float, float)>)[(-106, -396), (28, -452), (146, -360)])
        {
            Piece(Invariant($"M{x - 8} -130 L{x - 5} {top} L{x + 5} {top} L{x + 8} -130 Z"), 0xB07A58, 0x7A4A48);
            Piece(Invariant($"M{x - 62} {top + 34} C{x - 20} {top + 52} {x + 30} {top + 46} {x + 64} {top + 30} C{x + 84} {top + 110} {x + 80} {top + 150} {x + 70} {top + 196} L{x + 34} {top + 172} L{x + 8} {top + 206} L{x - 22} {top + 178} L{x - 58} {top + 200} C{x - 44} {top + 140} {x - 46} {top + 90} {x - 62} {top + 34} Z"),
                0xFFFFFF, 0xFFF0DC, 0xE8C0B0);
            Piece(Invariant($"M{x - 50} {top + 92} C{x - 10} {top + 106} {x + 40} {top + 104} {x + 80} {top + 92} L{x + 82} {top + 124} C{x + 40} {top + 134} {x - 10} {top + 136} {x - 48} {top + 124} Z"),
                0xFF8A7A, 0xE8505A);
        }
        // The flag has the middle mast's (28, -452) written into its outline and must be changed
        // along with that pair.
        Piece("M28 -452 L92 -474 L76 -450 L94 -430 L28 -428 Z", 0xFFD860, 0xF09030);
        Piece("M-214 -138 L182 -138 L212 -186 L292 -196 C276 -80 220 20 150 40 L-130 40 C-204 10 -240 -60 -250 -176 L-212 -170 Z",
            0xE09A68, 0xA8604C, 0x6A3A4C);
        Piece("M-226 -122 L264 -122 L256 -98 L-220 -98 Z", 0xFFE8B8, 0xE0A868);
        Piece("M-60 -66 L-26 -78 L8 -62 L30 -72 L34 -20 L6 -6 L-30 -14 L-66 -22 Z", 0x4A2840, 0x2E1A38);
        // The jump from -110 to 96 leaves room for the hole, which spans -66 to 34.
        foreach (float x in (ReadOnlySpan<float>)[-160, -110, 96, 146, 196]) Window(x, -60, 18);
        _canvas.Restore();
        Piece("M-320 10 C-200 -36 -60 -22 40 -34 C160 -44 240 -20 320 10 Z", 0xFFF2CC, 0xE0BC84);
    }

    private void Lighthouse()
    {
        Piece("M-250 10 L-224 -70 L-130 -98 L-40 -90 L90 -106 L190 -74 L250 10 Z", 0xFFFFFF, 0xE4ECF0, 0xA0B8CC);
        Piece("M-230 -66 C-170 -118 -60 -106 0 -110 C80 -130 170 -104 198 -70 C110 -80 -110 -80 -230 -66 Z", 0xB0EC98, 0x3E9A80);
        // The light fades along x alone and is gone at -320, the left edge of the picture, so the
        // beam shows no cut end. It comes before the tower, which covers its point.
        using (SKPath beam = SKPath.ParseSvgPathData("M0 -392 L-320 -490 L-320 -290 Z"))
        using (SKPaint light = new() { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 0), new(-320, 0), [Rgb(0xFFF0A0, 240), Rgb(0xFFF0A0, 0)], null, SKShaderTileMode.Clamp) })
            _canvas.DrawPath(beam, light);
        Piece("M-92 -96 L-60 -350 L60 -350 L92 -96 Z", 0xFFFFFF, 0xF4E8EC, 0xB8B8D0);
        // The bands follow the taper of the tower, whose half width falls from 92 at -96 to 60 at
        // -350. At -220 that gives 92 - 124 * 32 / 254, about 76. A change to the walls means
        // working out both bands anew.
        Piece("M-84 -158 L-76 -220 L76 -220 L84 -158 Z", 0xFF6A60, 0xC02C48);
        Piece("M-68 -284 L-61 -342 L61 -342 L68 -284 Z", 0xFF6A60, 0xC02C48);
        Piece("M-84 -364 L84 -364 L78 -342 L-78 -342 Z", 0x6A84BC, 0x3A4A80);
        _canvas.Box(-48, -424, 96, 62, 8, Down(-424, -362, 0xFFFFE0, 0xFFC850));
        Glow(0, -394, 120, 0xFFF0A0);
        Piece("M-66 -420 L0 -490 L66 -420 Z", 0xF05A5A, 0xA02848);
        Window(0, -250, 26);
        Window(0, -124, 26);
    }

    /// <summary>Its owner outgrew it, and let the rooms.</summary>
    private void ShellHouse()
    {
        Leaves(0xFF9AA0, 0xC85A90, (-236, -30, 44), (-262, -92, 26), (-206, -86, 22));
        const string shell = "M-196 6 C-262 -110 -222 -320 -40 -392 C150 -452 272 -300 254 -170 C240 -60 180 -10 120 6 Z";
        Piece(shell, 0xFFF8EC, 0xFFC8B8, 0xC0789C);
        _canvas.Save();
        using (SKPath clip = SKPath.ParseSvgPathData(shell)) _canvas.ClipPath(clip, SKClipOperation.Intersect, antialias: true);
        // Nine strokes fan out from (46, -200), at angles from -2.9 to 0.46, which with y pointing
        // down leads over the top. Each runs from 100 to 290 away from that centre, and its middle
        // point is pushed 30 sideways to bend it. The first goes from (-51, -224) to (-236, -269),
        // beyond the shell, where the clip ends it.
        using (SKPaint band = Line(0xF0806A, 20, 170))
            for (int i = 0; i < 9; i++)
            {
                (float sin, float cos) = MathF.SinCos(-2.9f + i * 0.42f);
                using SKPath path = SKPath.ParseSvgPathData(Invariant($"M{46 + cos * 100:0} {-200 + sin * 100:0} Q{46 + cos * 190 - sin * 30:0} {-200 + sin * 190 + cos * 30:0} {46 + cos * 290:0} {-200 + sin * 290:0}"));
                _canvas.DrawPath(path, band);
            }
        using (SKPaint groove = Line(0xA85A88, 12, 200))
        using (SKPath spiral = SKPath.ParseSvgPathData("M-196 20 C-120 -40 -110 -120 -92 -190 C-60 -320 130 -350 160 -220 C176 -110 40 -80 14 -170 C4 -230 90 -250 96 -196"))
            _canvas.DrawPath(spiral, groove);
        _canvas.Restore();
        Window(-70, -90, 30);
        Window(40, -66, 34);
        Window(150, -110, 26);
        Window(52, -196, 24);
    }

    private void GiantTree()
    {
        Leaves(0x6AD88A, 0x1E6A62, (-196, -300, 80), (200, -306, 84), (-110, -370, 90), (120, -380, 92));
        Piece("M-170 8 C-90 -20 -70 -110 -74 -190 L-150 -290 L-118 -296 L-40 -232 L-14 -330 L20 -330 L36 -236 L120 -304 L150 -290 L78 -186 C70 -110 100 -20 176 8 Z",
            0xC09878, 0x7A5A5C, 0x42344E);
        Piece("M-34 -36 C-40 -100 -20 -124 4 -124 C30 -124 42 -98 36 -36 Z", 0xFFF8C0, 0xFFB848);
        Glow(2, -80, 110, 0xFFE080);
        // These crowns come after the trunk so that they cover the tips of its branches, while the
        // darker ones above stay behind it.
        Leaves(0x9CF09A, 0x2E8A70, (-232, -276, 46), (236, -280, 46), (-160, -330, 62), (164, -338, 60), (-70, -410, 70), (70, -416, 70), (0, -366, 62));
        foreach ((float x, float y) in (ReadOnlySpan<(float, float)>)[(-186, -210), (-120, -226), (130, -222), (206, -208)])
        {
            using (SKPaint cord = Line(0x42344E, 3)) _canvas.DrawLine(x, y - 50, x, y, cord);
            Window(x, y, 20);
        }
    }

    private void MushroomTown()
    {
        Piece("M120 6 L136 -130 L190 -130 L206 6 Z", 0xFFFBEA, 0xD8B89C);
        Piece("M66 -120 C74 -218 252 -218 262 -120 C210 -100 116 -100 66 -120 Z", 0xFFC060, 0xE0703A);
        Piece("M-136 6 C-104 -70 -104 -170 -88 -250 L32 -250 C46 -170 50 -70 82 6 Z", 0xFFFDF0, 0xF4DCC0, 0xC09A90);
        Piece("M-262 -226 C-244 -470 190 -478 212 -226 C120 -186 -170 -186 -262 -226 Z", 0xFF8A70, 0xE8484E, 0xA02A4E);
        // No clip guards the spots, so each has to fit the cap together with its rim. The topmost
        // reaches 366 + 40 + 3.5 = 409.5 up, just under the crown of the cap near 412.
        foreach ((float x, float y, float radius) in (ReadOnlySpan<(float, float, float)>)
                 [(-150, -304, 34), (-40, -366, 40), (90, -312, 36), (-70, -262, 22), (30, -252, 18), (156, -252, 18), (-208, -246, 16)])
            Ball(x, y, radius, 0xFFFFFF, 0xFFE0CC);
        Window(-58, -160, 28);
        Window(4, -116, 26);
        Window(164, -76, 22);
        Piece("M-50 6 L-50 -46 C-50 -74 -4 -74 -4 -46 L-4 6 Z", 0xB8704A, 0x7A4040);
    }

    /// <summary>Two trees that leaned on each other so long that they became a gate.</summary>
    private void TreeGate()
    {
        Leaves(0xF08A48, 0xA03A48, (-190, -330, 84), (190, -336, 86), (0, -396, 96));
        Glow(0, -140, 200, 0xFFE890, 230);
        // As one outline with the opening left out, the trunks let the glow behind them show
        // through the gate.
        Piece("M-246 8 C-180 -60 -190 -200 -130 -290 C-90 -350 90 -350 130 -290 C190 -200 180 -60 246 8 L126 8 C96 -60 110 -150 76 -210 C50 -256 -50 -256 -76 -210 C-110 -150 -96 -60 -126 8 Z",
            0xD0A080, 0x8A5E5A, 0x4E3448);
        Leaves(0xFFC860, 0xC8504A, (-244, -300, 52), (246, -306, 50), (-160, -372, 64), (164, -378, 62), (-84, -420, 60), (86, -424, 60), (0, -362, 60));
        Window(-104, -250, 18);
        Window(104, -250, 18);
    }
}
