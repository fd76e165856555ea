/*
 * Turns a look into a bitmap of its landmark on a transparent ground. Paint sets up the canvas,
 * lets Draw pick the one method that fits the look, and then tints the result with sky colour.
 * Those methods build their pictures from the small helpers below, which share the look and the
 * canvas and rely on the origin that Paint has set.
 */
using ROzuredura.Engine.Painting;
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Scenery;

/// <summary>Paints the large thing at a place's horizon, seen through as much air as lies before it. It stands on the middle of the picture's lower edge.</summary>
internal sealed partial class LandmarkPainter
{
    public const int Width = 640, Height = 512;

    /// <summary>
    /// Half of the line, 3.5, falls outside an outline. Shapes on the ground therefore close at y =
    /// 4 or lower, which keeps their bottom line out of the picture.
    /// </summary>
    private const float Rim = 7;

    private readonly GroundLook _look;
    private readonly SKCanvas _canvas;

    private LandmarkPainter(GroundLook look, SKCanvas canvas) => (_look, _canvas) = (look, canvas);

    /// <summary>
    /// The caller owns the new bitmap and has to dispose it. The look's sky needs at least two
    /// colours, as the last two are read.
    /// </summary>
    public static SKBitmap Paint(GroundLook look)
    {
        var picture = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(Width / 2, Height);
        new LandmarkPainter(look, canvas).Draw();
        using SKPaint air = Fading(-Height, 0, 0, 120, look.Sky[^2], Mix(look.Sky[^2], look.Sky[^1], 0.5f), look.Sky[^1]);
        // SrcATop keeps the alpha already there, so the air tints the landmark and leaves the
        // empty ground transparent.
        air.BlendMode = SKBlendMode.SrcATop;
        canvas.DrawPaint(air);
        return picture;
    }

    /// <summary>
    /// A landmark without a case here draws nothing, and Paint then returns an empty picture.
    /// </summary>
    private void Draw()
    {
        switch (_look.Landmark)
        {
            case Landmark.GreatEgg: GreatEgg(); break;
            case Landmark.Windmill: Windmill(); break;
            case Landmark.BrokenBridge: BrokenBridge(); break;
            case Landmark.LavaGate: LavaGate(); break;
            case Landmark.BellTower: BellTower(); break;
            case Landmark.Anvil: Anvil(); break;
            case Landmark.StrandedShip: StrandedShip(); break;
            case Landmark.Lighthouse: Lighthouse(); break;
            case Landmark.ShellHouse: ShellHouse(); break;
            case Landmark.GiantTree: GiantTree(); break;
            case Landmark.MushroomTown: MushroomTown(); break;
            case Landmark.TreeGate: TreeGate(); break;
            case Landmark.Cup: Cup(); break;
            case Landmark.BrokenMoon: BrokenMoon(); break;
            case Landmark.Watcher: Watcher(); break;
            case Landmark.Airship: Airship(); break;
            case Landmark.Skull: Skull(); break;
        }
    }

    private void Piece(string outline, params ReadOnlySpan<uint> colors)
    {
        using SKPath path = SKPath.ParseSvgPathData(outline);
        Piece(path, colors);
    }

    private void Piece(SKPath path, params ReadOnlySpan<uint> colors)
    {
        // The line goes first so that the body covers its inner half.
        _canvas.Shape(path, Line(Mix(_look.SkylineDark, 0x2A1248, 0.45f), Rim));
        _canvas.Body(path, colors);
    }

    private void Ball(float x, float y, float radius, uint light, uint dark)
    {
        using var builder = new SKPathBuilder();
        builder.AddCircle(x, y, radius);
        using SKPath path = builder.Detach();
        Piece(path, light, dark);
    }

    /// <summary>
    /// The alpha falls to a third at 0.45 of the radius and to zero at its edge, so no border
    /// shows: 200, 66, 0.
    /// </summary>
    private void Glow(float x, float y, float radius, uint color, int alpha = 200) =>
        _canvas.Circle(x, y, radius, Around(x, y, radius, [Rgb(color, alpha), Rgb(color, alpha / 3), Rgb(color, 0)], [0, 0.45f, 1]));

    /// <summary>Somebody is at home.</summary>
    private void Window(float x, float y, float size)
    {
        Glow(x, y, size * 2.6f, 0xFFC860, 150);
        _canvas.Box(x - size / 2, y - size * 0.7f, size, size * 1.4f, size / 2, Down(y - size, y + size, 0xFFF8C8, 0xFFB03C));
    }

    /// <summary>Round crowns behind and before each other, the foremost in the light.</summary>
    private void Leaves(uint light, uint dark, params ReadOnlySpan<(float X, float Y, float Radius)> crowns)
    {
        for (int i = 0; i < crowns.Length; i++)
            Ball(crowns[i].X, crowns[i].Y, crowns[i].Radius, Mix(dark, light, 0.3f + 0.7f * i / crowns.Length), Mix(dark, light, 0.35f * i / crowns.Length));
    }
}
