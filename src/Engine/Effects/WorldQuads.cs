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

    /// <summary>One stretch of a ribbon that turns its face to the camera. A part of the picture lies along it, its upper edge to the left.</summary>
    public void AddStretch(Sprite sprite, Vector2 min, Vector2 max, in RibbonEnd from, in RibbonEnd to, bool glows)
    {
        Region region = atlas.Find(sprite, sprite.Size);
        Vector2 size = region.Max - region.Min;
        (min, max) = (region.Min + min * size, region.Min + max * size);
        Span<QuadVertex> quad = _batch.AddQuad(default, region.Page);
        quad[0] = new(from.Place - from.Across, min, from.Color.Premultiplied(1, glows));
        quad[1] = new(to.Place - to.Across, new(max.X, min.Y), to.Color.Premultiplied(1, glows));
        quad[2] = new(to.Place + to.Across, max, to.Color.Premultiplied(1, glows));
        quad[3] = new(from.Place + from.Across, new(min.X, max.Y), from.Color.Premultiplied(1, glows));
    }
}
