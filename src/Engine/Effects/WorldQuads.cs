using System.Numerics;
using ROzuredura.Engine.Painting;

namespace ROzuredura.Engine.Effects;

/// <summary>Pictures that stand, lie or fly in the world, as one camera sees them.</summary>
internal sealed class WorldQuads(Atlas atlas)
{
    private readonly QuadBatch _batch = new();

    public Vector3 Right { get; private set; }
    public Vector3 Up { get; private set; }
    public Vector3 Eye { get; private set; }
    public int Count => _batch.Vertices.Length / 4;
    public ReadOnlySpan<QuadVertex> Vertices => _batch.Vertices;
    public ReadOnlySpan<PaintStep> Steps => _batch.Steps;

    public void Begin(Node camera)
    {
        (Right, Up, Eye) = (camera.Right, camera.Up, camera.Position);
        _batch.Clear();
    }

    /// <summary>A picture around its middle; the axes reach from there to its edges.</summary>
    public void Add(Sprite sprite, Vector3 middle, Vector3 right, Vector3 up, Color color, bool glows)
    {
        Region region = atlas.Find(sprite, sprite.Size);
        uint packed = color.Premultiplied(1, glows);
        Span<QuadVertex> quad = _batch.AddQuad(default, region.Page);
        quad[0] = new(middle - right + up, region.Min, packed);
        quad[1] = new(middle + right + up, new(region.Max.X, region.Min.Y), packed);
        quad[2] = new(middle + right - up, region.Max, packed);
        quad[3] = new(middle - right - up, new(region.Min.X, region.Max.Y), packed);
    }

    /// <summary>One stretch of a ribbon that turns its face to the camera. Its picture, or a part of it, runs across.</summary>
    public void AddStretch(Sprite sprite, float left, float right, in RibbonEnd from, in RibbonEnd to, bool glows)
    {
        Region region = atlas.Find(sprite, sprite.Size);
        Vector2 middle = (region.Min + region.Max) / 2, start = middle, end = middle;
        start.X = float.Lerp(region.Min.X, region.Max.X, left);
        end.X = float.Lerp(region.Min.X, region.Max.X, right);
        Span<QuadVertex> quad = _batch.AddQuad(default, region.Page);
        quad[0] = new(from.Place - from.Across, start, from.Color.Premultiplied(1, glows));
        quad[1] = new(to.Place - to.Across, start, to.Color.Premultiplied(1, glows));
        quad[2] = new(to.Place + to.Across, end, to.Color.Premultiplied(1, glows));
        quad[3] = new(from.Place + from.Across, end, from.Color.Premultiplied(1, glows));
    }
}
