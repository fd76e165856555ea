/*
 * Paints the ground picture of a look in eight horizontal bands at once, each with its own
 * painter, canvas and random state. Every painter runs the same steps: field, water, path or surf,
 * then growth. All start from the same seed and must draw the same chances in the same order, or
 * shapes would break where bands meet. Nothing drawn may therefore depend on the band. Everywhere
 * repeats shapes across the edges so that the picture tiles, and the shadows of the props are
 * added when all bands are done.
 */
using System.Numerics;
using ROzuredura.Engine.Painting;
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Scenery;

/// <summary>Paints 20 by 20 units of ground once. Its upper edge continues its lower one.</summary>
internal sealed partial class FloorPainter
{
    public const int Size = 2048;

    /// <summary>Each is painted on a processor of its own. All painters draw everything, but only what falls into their band takes long.</summary>
    private const int Bands = 8, BandHeight = Size / Bands;

    /// <summary>
    /// Lengths in pixels: 2048 / 20 = 102.4 to a unit, which puts the shore about 548 from the
    /// middle, before its sway.
    /// </summary>
    private const float PerUnit = Size / Ground.Period, PathHalf = GroundLook.WidestPath * PerUnit, ShoreHalf = 5.35f * PerUnit, Middle = Size / 2f;

    private readonly GroundLook _look;
    private readonly SKCanvas _canvas;
    private readonly SKPath _path;
    private readonly bool _isBeyond;
    private uint _seed;

    private FloorPainter(GroundLook look, SKCanvas canvas, bool isBeyond)
    {
        _look = look;
        _canvas = canvas;
        _isBeyond = isBeyond;
        // The seed comes from the name alone, so a look gets the same picture each time and all
        // bands agree.
        _seed = Names.Hash(look.Name) | 1;
        // Beyond, the path is empty and contains no point, so it keeps no growth away. The painter
        // owns it and disposes of it at the end of Paint.
        _path = isBeyond ? new SKPath() : Band(look.PathHalf * PerUnit, 1);
    }

    public static SKBitmap Paint(GroundLook look) => Paint(look, isBeyond: false, Planting.Of(look));

    /// <summary>Land or water without a path. All four edges continue one another.</summary>
    public static SKBitmap PaintBeyond(GroundLook look) => Paint(look, isBeyond: true, Planting.Beyond(look));

    private static SKBitmap Paint(GroundLook look, bool isBeyond, List<(PropLook Look, Matrix4x4 Place)> props)
    {
        var picture = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Opaque));
        Parallel.For(0, Bands, band =>
        {
            int top = band * BandHeight;
            using SKSurface part = SKSurface.Create(picture.Info.WithSize(Size, BandHeight), picture.GetAddress(0, top), picture.RowBytes);
            part.Canvas.Translate(0, -top);
            new FloorPainter(look, part.Canvas, isBeyond).Paint(props);
        });
        // Parallel.For returns only after the last band, so the shadows fall on finished ground.
        PropShadows.Paint(picture, look, props);
        return picture;
    }

    private void Paint(List<(PropLook Look, Matrix4x4 Place)> props)
    {
        PaintField();
        if (_look.Water != 0) PaintWater();
        if (!_isBeyond) PaintPath();
        else if (_look.Water != 0) PaintSurf(props);
        PaintGrowth();
        _path.Dispose();
    }

    private float Chance()
    {
        // Relies on unsigned overflow wrapping around. The upper 24 bits divided by 2^24 give a
        // value from 0 up to, but not including, 1.
        _seed = _seed * 1664525 + 1013904223;
        return (_seed >> 8) / 16777216f;
    }

    private float Chance(float least, float most) => least + (most - least) * Chance();

    /// <summary>
    /// The factor 0.999 keeps rounding from reaching Length. An empty array throws, so callers
    /// check Flowers first.
    /// </summary>
    private uint Pick(uint[] colors) => colors[(int)(Chance() * 0.999f * colors.Length)];

    /// <summary>What crosses an edge is painted at the other edge too; where there is no path, also from side to side.</summary>
    private void Everywhere(float x, float y, float reach, Action paint)
    {
        // A shape at y = 30 with reach 60 is painted again at y = 2078, where its upper part shows
        // at the lower edge. In a corner beyond the path it is painted four times. The reach must
        // cover the whole shape, and the action must draw no chances of its own.
        float across = _isBeyond ? Shift(x) : 0, along = Shift(y);
        paint();
        if (across != 0) Paint(across, 0);
        if (along != 0) Paint(0, along);
        if (across != 0 && along != 0) Paint(across, along);

        float Shift(float at) => at < reach ? Size : at > Size - reach ? -Size : 0;

        void Paint(float right, float down)
        {
            _canvas.Save();
            _canvas.Translate(right, down);
            paint();
            _canvas.Restore();
        }
    }

    /// <summary>A strip along the middle. Its borders swing in whole waves, so that they meet again at the edges.</summary>
    private static SKPath Band(float half, float sway)
    {
        using var outline = new SKPathBuilder();
        const int steps = 128;
        for (int i = -2; i <= steps + 2; i++) To(-1, i, isFirst: i == -2);
        for (int i = steps + 2; i >= -2; i--) To(1, i, false);
        outline.Close();
        return outline.Detach();

        void To(float side, int step, bool isFirst)
        {
            float angle = step * MathF.Tau / steps;
            // 3, 7 and 17 are whole numbers of waves, so step 128 has the same reach as step 0.
            // The side shifts the phase, which keeps the two borders from mirroring each other.
            float reach = half + sway * (12 * MathF.Sin(angle * 3 + side) + 9 * MathF.Sin(angle * 7 + side * 2) + 5 * MathF.Sin(angle * 17));
            (float x, float y) = (Middle + side * reach, step * (float)Size / steps);
            if (isFirst) outline.MoveTo(x, y);
            else outline.LineTo(x, y);
        }
    }

    private void PaintField()
    {
        _canvas.Clear(Rgb(_look.Field));
        for (int i = 0; i < 260; i++)
        {
            (float x, float y, float width, float height) = (Chance(0, Size), Chance(0, Size), Chance(40, 190), Chance(30, 120));
            uint color = i % 2 == 0 ? _look.FieldLight : _look.FieldDark;
            int alpha = (int)Chance(22, 56);
            Everywhere(x, y, 210, () =>
            {
                using SKPaint patch = Soft(color, alpha, 14);
                _canvas.DrawOval(x, y, width, height, patch);
            });
        }
    }

    private void PaintPath()
    {
        _canvas.Save();
        _canvas.Translate(0, 10);
        _canvas.Shape(_path, Soft(Mix(_look.FieldDark, 0x000000, 0.25f), 190, 10));
        _canvas.Restore();
        _canvas.Shape(_path, Flat(_look.Joint));
        _canvas.Save();
        // The clip cuts off stones, emblem and border shade at the path's edge; Restore lifts it
        // before the growth, which may hang over.
        _canvas.ClipPath(_path, SKClipOperation.Intersect, antialias: true);
        switch (_look.Path)
        {
            case PathStyle.Planks: PaintPlanks(); break;
            case PathStyle.Cracks: PaintCracks(); break;
            case PathStyle.Steps: PaintSteps(); break;
            case PathStyle.Tiles: PaintTiles(); break;
            case PathStyle.Turf: PaintTurf(); break;
            default: PaintSlabs(); break;
        }
        if (_look.HasEmblem) PaintEmblem();
        ShadeBorders();
        _canvas.Restore();
    }

    /// <summary>The path lies a little lower than the land beside it.</summary>
    private void ShadeBorders()
    {
        using SKPaint edge = Line(Mix(_look.Joint, 0x2A1538, 0.5f), 46, 90);
        edge.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16);
        _canvas.DrawPath(_path, edge);
    }

    /// <summary>Grass, pebbles and flowers beside the path, a few of them over its border.</summary>
    private void PaintGrowth()
    {
        for (int i = 0; i < 3400; i++)
        {
            (float x, float y) = (Chance(0, Size), Chance(0, Size));
            // A point is skipped only if the spot 14 pixels above it is on the path too, so some
            // tufts stand just inside a border. With water, growth keeps to the land, 50 pixels
            // short of the shore, and beyond there is none.
            if (_path.Contains(x, y) && _path.Contains(x, y - 14) || _look.Water != 0 && (_isBeyond || MathF.Abs(x - Middle) > ShoreHalf - 50))
                continue;
            // 0 stands for no flower; only every eleventh try can have one.
            uint flower = _look.Flowers.Length > 0 && i % 11 == 0 ? Pick(_look.Flowers) : 0;
            float size = Chance(0.8f, 1.3f);
            bool isLight = i % 2 == 0;
            Everywhere(x, y, 30, () =>
            {
                if (flower != 0) Flower(x, y, size, flower);
                else if (_look.IsGrassy) Tuft(x, y, size, isLight ? _look.FieldLight : Mix(_look.FieldDark, 0x1E5448, 0.15f));
                else Pebble(x, y, size, isLight ? _look.FieldLight : _look.FieldDark);
            });
        }
    }

    private void Tuft(float x, float y, float size, uint color)
    {
        using SKPaint blade = Line(color, 4.2f * size, 190);
        for (int i = -1; i <= 1; i++) _canvas.DrawLine(x, y, x + i * 7 * size, y - (i == 0 ? 17 : 13) * size, blade);
    }

    private void Pebble(float x, float y, float size, uint color)
    {
        using SKPaint shadow = Flat(Mix(_look.FieldDark, 0x2A1538, 0.4f), 120), stone = Flat(color, 220);
        _canvas.DrawOval(x + 1, y + 3, 8 * size, 5.5f * size, shadow);
        _canvas.DrawOval(x, y, 8 * size, 5.5f * size, stone);
    }

    private void Flower(float x, float y, float size, uint color)
    {
        using SKPaint petal = Flat(color), heart = Flat(0xF2A52E);
        for (int i = 0; i < 5; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 5);
            _canvas.DrawCircle(x + 6.4f * size * cos, y + 5 * size * sin, 4.3f * size, petal);
        }
        _canvas.DrawCircle(x, y, 3.2f * size, heart);
    }
}
