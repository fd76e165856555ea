/*
 * Paints the sky for a GroundLook, either as separate bitmaps for light, land and clouds, or all
 * on one canvas. Each layer gets a SkyPainter of its own, seeded from the name of the look, so a
 * layer looks the same whichever way it is made and whatever the others draw. Within a layer the
 * draws share _seed, and their order decides the picture. Land and clouds are painted three times,
 * one width apart, so that what leaves at one edge comes in at the other.
 */
using ROzuredura.Engine.Painting;
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Scenery;

/// <summary>Paints a sky in three layers: light, then far land, then clouds. The last two meet at their left and right edges.</summary>
internal sealed class SkyPainter
{
    public const int Width = 1536, Height = 768;

    private readonly GroundLook _look;
    private readonly SKCanvas _canvas;
    private uint _seed;

    /// <summary>
    /// The seed is made odd, so it is never zero. Hashes that differ just in the lowest bit give
    /// the same sky.
    /// </summary>
    private SkyPainter(GroundLook look, SKCanvas canvas) => (_look, _canvas, _seed) = (look, canvas, Names.Hash(look.Name) | 1);

    public static SKBitmap PaintLight(GroundLook look) => Paint(look, static painter =>
    {
        painter.Light();
        painter.Sun();
    });

    public static SKBitmap PaintLand(GroundLook look) => Paint(look, static painter => painter.Land());

    public static SKBitmap PaintClouds(GroundLook look) => Paint(look, static painter => painter.Clouds());

    /// <summary>All three, one over the other. Broad windows see such a picture several times, so there is only the glow of its sun.</summary>
    public static void Paint(GroundLook look, SKCanvas canvas)
    {
        // A new painter for each layer starts the sequence again, so land and clouds match those
        // of PaintLand and PaintClouds.
        new SkyPainter(look, canvas).Light();
        new SkyPainter(look, canvas).Land();
        new SkyPainter(look, canvas).Clouds();
    }

    /// <summary>
    /// The bitmap passes to the caller, who has to dispose of it; the canvas ends here.
    /// </summary>
    private static SKBitmap Paint(GroundLook look, Action<SkyPainter> paint)
    {
        var picture = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        // Land and clouds cover part of the picture, and the rest must stay clear for the layer
        // beneath to show.
        canvas.Clear(SKColors.Transparent);
        paint(new SkyPainter(look, canvas));
        return picture;
    }

    private float Chance(float least, float most)
    {
        // Wraps at 32 bits; the upper 24 bits become a fraction from 0 to just under 1.
        _seed = _seed * 1664525 + 1013904223;
        return least + (most - least) * ((_seed >> 8) / 16777216f);
    }

    private void Light()
    {
        _canvas.Everywhere(Down(0, Height, _look.Sky));
        SKPaint glow = Around(
            Width * 0.68f, Height * 0.62f, Height * 0.75f,
            [Rgb(_look.Sun, 240), Rgb(_look.Sun, 90), Rgb(_look.Sun, 0)],
            [0, 0.32f, 1]);
        glow.BlendMode = SKBlendMode.Screen;
        _canvas.Everywhere(glow);
    }

    /// <summary>
    /// Sits at the centre of the glow in Light, about 1044 by 476, so the two have to be moved
    /// together.
    /// </summary>
    private void Sun() => _canvas.Circle(Width * 0.68f, Height * 0.62f, 44, Soft(Mix(_look.Sun, 0xFFFFFF, 0.5f), 220, 5));

    private void Land()
    {
        // The far row comes first, with more and smaller landmarks, and keeps more of the sky's
        // last colour but one. Sky therefore needs at least two colours.
        for (int row = 0; row < 2; row++)
        {
            uint far = Mix(
                _look.Sky[^2], _look.SkylineDark, row == 0 ? 0.45f : 0.85f), lit = Mix(_look.Sky[^2], _look.SkylineLight, row == 0 ? 0.5f : 0.95f);
            int count = row == 0 ? 11 : 9;
            for (int i = 0; i < count; i++)
            {
                (float x, float size) = ((i + Chance(0.2f, 0.8f)) * Width / count, Chance(0.8f, 1.2f) * (row == 0 ? 0.42f : 0.62f));
                // Landmarks draw random numbers themselves, for trees or a crowd. Going back to
                // this seed makes the three copies equal, so the halves of one cut by an edge fit
                // together. After the last copy the sequence goes on as if there had been one.
                uint seed = _seed;
                for (int copy = -1; copy <= 1; copy++)
                {
                    _seed = seed;
                    _canvas.Save();
                    // Isles float at about 584 or 645, a little up or down. The others stand 6
                    // below the picture, which hides their feet.
                    _canvas.Translate(
                        x + copy * Width,
                        _look.Skyline == Skyline.Isles ? Height * (0.76f + row * 0.08f) + Chance(-34, 22) : Height + 6);
                    // Scaling after the move keeps the foot in its place whatever the size.
                    _canvas.Scale(size);
                    Landmark(lit, far);
                    _canvas.Restore();
                }
            }
        }
    }

    /// <summary>Stands on the origin; flying isles hang around it.</summary>
    private void Landmark(uint light, uint dark)
    {
        switch (_look.Skyline)
        {
            case Skyline.Isles:
                Shape("M-90 0 L-58 42 L-30 50 L-6 104 L20 58 L54 46 L90 0 Z", Mix(dark, light, 0.2f), dark);
                Shape(
                    "M-96 -4 C-90 -16 -60 -14 -40 -22 C-10 -36 20 -30 40 -18 C60 -14 90 -14 96 -4 C90 10 -90 10 -96 -4 Z",
                    light, Mix(light, dark, 0.25f));
                // The trees start at -16, within the green cap, whose top is uneven, so that none
                // of them hangs in the air.
                for (int i = 0; i < 5; i++) Fir(-62 + i * 30, -16, Chance(26, 50), Mix(light, dark, 0.4f));
                break;
            case Skyline.Volcanoes:
                Shape("M-240 0 C-130 -60 -70 -190 -38 -270 L34 -270 C70 -190 130 -70 240 0 Z", light, dark);
                Shape("M-38 -270 C-14 -258 12 -258 34 -270 C22 -210 14 -180 4 -222 C-4 -170 -20 -200 -38 -270 Z", 0xFFE08A, 0xFF7A3C);
                // DrawCircle leaves the paint to its caller, so one serves all five puffs. They
                // grow from 24 to 60 as they drift up and to the right.
                using (SKPaint smoke = Soft(_look.CloudBottom, 150, 12))
                    for (int i = 0; i < 5; i++) _canvas.DrawCircle(i * 22 - 6, -300 - i * 34, 24 + i * 9, smoke);
                break;
            case Skyline.Cliffs:
                Shape(
                    "M-150 0 L-132 -110 C-100 -140 -70 -136 -48 -120 L-36 -70 L-8 -58 L4 -150 C30 -176 70 -170 92 -150 L118 -40 L150 0 Z",
                    light, dark);
                break;
            case Skyline.Woods:
                // The remainder gives three shades in turn, 0, 0.4 and 0.8, so that trees side by
                // side stand out from each other.
                for (int i = 0; i < 9; i++) Fir(-150 + i * 37, 10, Chance(130, 250), Mix(light, dark, i % 3 * 0.4f));
                break;
            case Skyline.Spires:
                Shape("M-44 0 L-40 -190 L-50 -196 L0 -286 L50 -196 L40 -190 L44 0 Z", light, dark);
                Shape(
                    "M-128 0 L-126 -110 L-134 -114 L-98 -170 L-62 -114 L-70 -110 L-68 0 Z M66 0 L68 -130 L60 -134 L94 -190 L128 -134 L120 -130 L122 0 Z",
                    Mix(light, dark, 0.3f), dark);
                break;
            case Skyline.Stands:
                Stand(light, dark);
                break;
            default:
                Shape("M-230 0 L-120 -150 L-84 -124 L0 -290 L64 -176 L96 -196 L230 0 Z", light, dark);
                Shape("M0 -290 L-40 -212 L-12 -226 L4 -196 L26 -224 L42 -214 Z", 0xFFFFFF, Mix(light, 0xFFFFFF, 0.4f));
                break;
        }
    }

    /// <summary>A part of a full grandstand with a mast of lamps on it.</summary>
    private void Stand(uint light, uint dark)
    {
        Shape("M-190 0 V-190 H190 V0 Z", light, dark);
        uint[] people = [0xFF7A8A, 0xFFC860, 0x66D4FF, 0x9BE85A, 0xE0A0FF, 0xFFF0E0];
        for (int row = 0; row < 7; row++)
        for (int i = 0; i < 16; i++)
        {
            // 5.99 belongs to the six colours: the index runs from 0 to 5. A change to the list
            // needs a change here.
            uint color = Mix(dark, people[(int)Chance(0, 5.99f)], 0.75f);
            _canvas.Circle(-180 + i * 24 + row % 2 * 12, -172 + row * 25, 9, Flat(color));
            _canvas.Circle(-180 + i * 24 + row % 2 * 12, -183 + row * 25, 6, Flat(Mix(color, 0xFFE8D8, 0.6f)));
        }
        _canvas.Box(-6, -330, 12, 150, 2, Flat(dark));
        _canvas.Box(-60, -376, 120, 56, 8, Flat(dark));
        // Remainder and quotient of 4 set the lamps in two rows of four, from -42 to 42.
        for (int i = 0; i < 8; i++) _canvas.Circle(-42 + i % 4 * 28, -360 + i / 4 * 26, 11, Flat(0xFFFBE8));
        _canvas.Circle(0, -348, 120, Soft(0xFFF4D0, 90, 40));
    }

    private void Fir(float x, float y, float height, uint color)
    {
        // The tree is 0.48 of its height in width, so one of 100 is 48 wide.
        using var builder = new SKPathBuilder();
        builder.MoveTo(x - height * 0.24f, y);
        builder.LineTo(x, y - height);
        builder.LineTo(x + height * 0.24f, y);
        builder.Close();
        using SKPath fir = builder.Detach();
        _canvas.Shape(fir, Flat(color));
    }

    private void Shape(string outline, uint top, uint bottom)
    {
        using SKPath path = SKPath.ParseSvgPathData(outline);
        // The gradient runs over the real extent of the outline, since TightBounds leaves out
        // control points that lie beyond the curve. Each shape thus gets both colours in full,
        // whatever its size.
        SKRect bounds = path.TightBounds;
        _canvas.Shape(path, Down(bounds.Top, bounds.Bottom, top, bottom));
    }

    /// <summary>Small ones high up, and a sea of them along the horizon.</summary>
    private void Clouds()
    {
        for (int i = 0; i < 9; i++) Cloud((i + Chance(0.1f, 0.9f)) * Width / 9, Chance(0.30f, 0.84f) * Height, Chance(0.4f, 0.75f), 200);
        // These stand 96 apart and are at least 120 wide, and those of the next row 110 apart and
        // at least 170, so both rows close. The nearest row is painted last.
        for (int i = 0; i < 16; i++) Cloud(i * Width / 16f, Height * 0.955f + Chance(-12, 10), Chance(0.6f, 0.95f), 220);
        for (int i = 0; i < 14; i++) Cloud((i + 0.5f) * Width / 14f, Height + Chance(-6, 10), Chance(0.85f, 1.2f), 250);
    }

    private void Cloud(float x, float y, float size, int alpha)
    {
        using var builder = new SKPathBuilder();
        for (int i = -3; i <= 3; i++)
        {
            // Gives 1 in the middle, then 0.89, 0.56 and 0 at the ends. At size 1 the middle puff
            // has a radius of 40 and sits 26 up, the outer ones 20 and none.
            float high = 1 - i * i / 9f;
            builder.AddCircle(x + i * 26 * size, y - high * 26 * size + Chance(-5, 5) * size, (20 + high * 20) * size);
        }
        // The flat base joins the same path. One path is filled in one go, so overlapping puffs
        // are no denser than the rest.
        builder.AddRoundRect(new SKRoundRect(new SKRect(x - 100 * size, y - 8 * size, x + 100 * size, y + 22 * size), 15 * size));
        using SKPath cloud = builder.Detach();
        using SKPaint paint = Fading(y - 46 * size, y + 26 * size, alpha, alpha, _look.CloudTop, _look.CloudBottom);
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 0.8f + size);
        // The path is finished before the copies are drawn, so unlike in Land no seed has to be
        // put back.
        for (int copy = -1; copy <= 1; copy++)
        {
            _canvas.Save();
            _canvas.Translate(copy * Width, 0);
            _canvas.DrawPath(cloud, paint);
            _canvas.Restore();
        }
    }
}
