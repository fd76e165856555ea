using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine.Models;

/// <summary>A mesh on the graphics card and all who wear it in the picture being drawn.</summary>
internal sealed class Figure
{
    private readonly uint _vertices, _indices;

    /// <param name="coarse">Casts the shadow, where nobody counts corners; the figure itself if none.</param>
    public Figure(IGpu gpu, ModelLook look, FigureDetail detail, Mesh shape, Figure? coarse)
    {
        (Look, Detail, Shape) = (look, detail, shape);
        (_vertices, _indices) = (gpu.CreateBuffer(), gpu.CreateBuffer());
        gpu.Fill<MeshVertex>(_vertices, Shape.Vertices);
        gpu.Fill<ushort>(_indices, Shape.Indices);
        Solid = new FigureList(gpu, this, coarse ?? this);
        Fading = new FigureList(gpu, this, coarse ?? this);
    }

    public ModelLook Look { get; }
    public FigureDetail Detail { get; }
    public Mesh Shape { get; }
    public DragonSkin Skin => (Look as DragonLook)?.Skin ?? DragonSkin.None;

    /// <summary>In a crowd nobody sees the play of light on a skin, and fine lines would only flicker.</summary>
    public FigureSurface Surface =>
        Detail == FigureDetail.Large && Skin != DragonSkin.None ? FigureSurface.Fine
        : Look.Pattern == DragonPattern.Plain && Shape.Patches.Length == 0 ? FigureSurface.Plain
        : FigureSurface.Marked;

    public FigureList Solid { get; }

    /// <summary>Figures that are see-through or crumble away.</summary>
    public FigureList Fading { get; }

    public uint CreateMesh(IGpu gpu, uint instances) =>
        gpu.CreateMesh(_vertices, [new(3), new(3), new(4), new(2)], instances, FigureInstance.Fields, _indices);
}
