using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine.Models;

/// <summary>A mesh on the graphics card and all who wear it in the picture being drawn.</summary>
internal sealed class Figure
{
    private static readonly float[] Fineness = [0.65f, 1, 2];

    public Figure(IGpu gpu, ModelLook look, FigureDetail detail)
    {
        (Look, Detail) = (look, detail);
        Mesh shape = Shape = look.Sculpt(Fineness[(int)detail]);
        uint vertices = gpu.CreateBuffer(), indices = gpu.CreateBuffer();
        gpu.Fill<MeshVertex>(vertices, shape.Vertices);
        gpu.Fill<ushort>(indices, shape.Indices);
        Solid = new FigureList(gpu, vertices, indices);
        Fading = new FigureList(gpu, vertices, indices);
    }

    public ModelLook Look { get; }
    public FigureDetail Detail { get; }
    public Mesh Shape { get; }
    public DragonSkin Skin => (Look as DragonLook)?.Skin ?? DragonSkin.None;

    /// <summary>In a crowd nobody sees the play of light on a skin, and fine lines would only flicker.</summary>
    public bool IsFine => Detail == FigureDetail.Large && Skin != DragonSkin.None;

    public FigureList Solid { get; }

    /// <summary>Figures that are see-through or crumble away.</summary>
    public FigureList Fading { get; }
}

/// <summary>Instances of one mesh, drawn together.</summary>
internal sealed class FigureList(IGpu gpu, uint vertices, uint indices)
{
    private readonly uint _buffer = gpu.CreateBuffer();
    private FigureInstance[] _instances = new FigureInstance[8];
    private uint _mesh;

    public int Count { get; private set; }

    public void Clear() => Count = 0;

    public ref FigureInstance Add()
    {
        if (Count == _instances.Length) Array.Resize(ref _instances, Count * 2);
        return ref _instances[Count++];
    }

    public void Upload()
    {
        if (Count > 0) gpu.Fill<FigureInstance>(_buffer, _instances.AsSpan(0, Count));
    }

    public void Draw(int indexCount)
    {
        if (_mesh == 0) _mesh = gpu.CreateMesh(vertices, [new(3), new(3), new(4), new(2)], _buffer, FigureInstance.Fields, indices);
        gpu.DrawInstances(_mesh, 0, indexCount, Count);
    }
}
