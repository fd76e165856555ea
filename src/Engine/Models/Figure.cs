using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine.Models;

/// <summary>A mesh on the graphics card and all who wear it in the picture being drawn.</summary>
internal sealed class Figure
{
    private readonly uint _vertices, _indices;

    /// <param name="coarse">Casts the shadow, where nobody counts corners; the figure itself if none.</param>
    public Figure(IGpu gpu, Mesh shape, DragonPattern pattern, Figure? coarse = null)
    {
        Shape = shape;
        Pattern = pattern;
        (_vertices, _indices) = (gpu.CreateBuffer(), gpu.CreateBuffer());
        gpu.Fill<MeshVertex>(_vertices, shape.Vertices);
        gpu.Fill<ushort>(_indices, shape.Indices);
        Solid = new FigureList(gpu, this, coarse ?? this);
        Fading = new FigureList(gpu, this, coarse ?? this);
    }

    public Mesh Shape { get; }
    public DragonPattern Pattern { get; }
    public FigureList Solid { get; }

    /// <summary>Figures that are see-through or crumble away.</summary>
    public FigureList Fading { get; }

    public uint CreateMesh(IGpu gpu, uint instances) =>
        gpu.CreateMesh(_vertices, [new(3), new(3), new(4)], instances, FigureInstance.Fields, _indices);
}
