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

    /// <summary>One stretch of a ribbon that turns its face to the camera. Its picture runs across.</summary>
    public void AddStretch(Sprite sprite, in RibbonEnd from, in RibbonEnd to, bool glows)
    {
        Region region = atlas.Find(sprite, sprite.Size);
        float middle = (region.Min.Y + region.Max.Y) / 2;
        Span<QuadVertex> quad = _batch.AddQuad(default, region.Page);
        quad[0] = new(from.Place - from.Across, new(region.Min.X, middle), from.Color.Premultiplied(1, glows));
        quad[1] = new(to.Place - to.Across, new(region.Min.X, middle), to.Color.Premultiplied(1, glows));
        quad[2] = new(to.Place + to.Across, new(region.Max.X, middle), to.Color.Premultiplied(1, glows));
        quad[3] = new(from.Place + from.Across, new(region.Max.X, middle), from.Color.Premultiplied(1, glows));
    }
}

/// <summary>A place on a ribbon and how far it reaches to its right side.</summary>
internal readonly record struct RibbonEnd(Vector3 Place, Vector3 Across, Color Color);
