/*
 * Turns a scene name into a sprite and holds the brushwork that scenes share. Find cuts the name
 * into a place and a flag, looks the place up in Scenes, and wraps the method found there in a
 * callback that makes a new painter for the canvas. The scene then draws through helpers such as
 * Shine, Wall and Shape, which use that one canvas, while Chance moves _seed on with every draw.
 */
using ROzuredura.Engine.Painting;
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Scenery;

/// <summary>
/// The places that screens are set in, such as "Scene_Street". They are taller than a phone, so that no window shows their end.
/// "Scene_Street_Aside" is what a broad window shows beside them: the same place without what there is only once.
/// </summary>
internal sealed partial class ScenePainter
{
    public const int Width = 720, Height = 1440;

    private const string Aside = "_Aside";

    private static readonly Dictionary<string, Action<ScenePainter>> Scenes = new()
    {
        ["Street"] = static it => it.Street(), ["Tower"] = static it => it.Tower(), ["Stadium"] = static it => it.Stadium(),
        ["Fireside"] = static it => it.Fireside(!it._isAside), ["Clearing"] = static it => it.Fireside(false),
        ["Chapel"] = static it => it.Chapel(), ["Rift"] = static it => it.Rift(), ["Map"] = static it => it.Map(),
    };

    public static IEnumerable<string> AllNames => Scenes.Keys.SelectMany(static place => (string[])[$"Scene_{place}", $"Scene_{place}{Aside}"]);

    private readonly SKCanvas _canvas;
    private readonly bool _isAside;
    /// <summary>
    /// The start is fixed and each painting gets a new painter, so a scene comes out the same every
    /// time.
    /// </summary>
    private uint _seed = 77;

    private ScenePainter(SKCanvas canvas, bool isAside) => (_canvas, _isAside) = (canvas, isAside);

    public static Sprite? Find(string name)
    {
        if (!name.StartsWith("Scene_", StringComparison.Ordinal)) return null;
        bool isAside = name.EndsWith(Aside, StringComparison.Ordinal);
        // "Scene_Street_Aside" loses six characters at each end, which leaves "Street".
        string place = name["Scene_".Length..(isAside ? ^Aside.Length : ^0)];
        return Scenes.TryGetValue(place, out Action<ScenePainter>? paint)
            ? Sprite.Place(name, Width, Height, canvas => paint(new(canvas, isAside)))
            : null;
    }

    private float Chance(float least, float most)
    {
        // The product wraps at 32 bits, and the upper 24 bits give a fraction from 0 to just under
        // 1. The first draw from 77 is about 0.266, so Chance(0, 720) gives about 191.
        _seed = _seed * 1664525 + 1013904223;
        return least + (most - least) * ((_seed >> 8) / 16777216f);
    }

    /// <summary>
    /// Taking off 0.01 keeps the index below the length: with three colours the most is 2.99, cut
    /// to 2. There must be at least one colour.
    /// </summary>
    private uint Pick(params ReadOnlySpan<uint> colors) => colors[(int)Chance(0, colors.Length - 0.01f)];

    private void Stars(int count, float bottom)
    {
        for (int i = 0; i < count; i++)
            _canvas.Circle(Chance(0, Width), Chance(0, bottom), Chance(0.6f, 2.1f), Flat(Pick(0xFFFFFF, 0xFFE6B8, 0xC8D8FF), (int)Chance(70, 230)));
    }

    /// <summary>Light that is added to whatever is there.</summary>
    private void Shine(float x, float y, float radius, uint color, int alpha)
    {
        // The light falls to nothing at the rim, so the circle shows no edge.
        SKPaint paint = Around(x, y, radius, [Rgb(color, alpha), Rgb(color, alpha / 3), Rgb(color, 0)], [0, 0.4f, 1]);
        paint.BlendMode = SKBlendMode.Screen;
        _canvas.Circle(x, y, radius, paint);
    }

    /// <summary>A cone of light from a lamp to a spot.</summary>
    private void Beam(float x, float y, float toX, float toY, float breadth, uint color, int alpha)
    {
        using SKPath cone = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{x - 5} {y} L{toX - breadth} {toY} L{toX + breadth} {toY} L{x + 5} {y} Z"));
        SKPaint paint = Fading(y, toY, alpha, 0, color, color);
        paint.BlendMode = SKBlendMode.Screen;
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9);
        _canvas.Shape(cone, paint);
    }

    /// <summary>
    /// Callers format outlines with the invariant culture, because a decimal comma would break the
    /// path data.
    /// </summary>
    private void Shape(string outline, SKPaint paint)
    {
        using SKPath path = SKPath.ParseSvgPathData(outline);
        _canvas.Shape(path, paint);
    }

    /// <summary>Courses of stone, each with light on its upper edge.</summary>
    private void Wall(float top, float bottom, float height, uint joint, params uint[] stones)
    {
        _canvas.Box(0, top, Width, bottom - top, 0, Flat(joint));
        // The height must be above zero, or this loop would not end. A course that starts above
        // the bottom is painted whole, so the last one may pass it.
        for (float y = top; y < bottom; y += height)
        for (float x = Chance(-70, -10); x < Width;)
        {
            float width = Chance(0.9f, 2.1f) * height;
            uint stone = Pick(stones);
            _canvas.Box(x + 2, y + 2, width - 4, height - 4, height * 0.2f,
                Down(y, y + height, Mix(stone, 0xFFFFFF, 0.10f), stone, Mix(stone, joint, 0.35f)));
            _canvas.Box(x + 7, y + 4, width - 16, 2.5f, 1, Flat(0xFFFFFF, 34));
            x += width;
        }
    }

    private void Fir(float x, float y, float height, uint color)
    {
        for (int i = 0; i < 3; i++)
        {
            // At a height of 100 the tiers stand 0, 24 and 48 above y and end at 50, 74 and 98, so
            // each overlaps the next.
            float foot = y - height * i * 0.24f, half = height * (0.25f - i * 0.055f);
            Shape(FormattableString.Invariant($"M{x - half} {foot} L{x} {foot - height * 0.5f} L{x + half} {foot} Z"), Flat(color));
        }
    }
}
