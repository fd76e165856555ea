/*
 * Gathers instances in an array, copies them to one GPU buffer and draws both the figure and its
 * shadow mesh from that buffer, in the order Clear, Add, Upload, then the draws.
 */
using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine.Models;

/// <summary>Instances of one mesh, drawn together.</summary>
internal sealed class FigureList(IGpu gpu, Figure figure, Figure shadow)
{
    private readonly uint _buffer = gpu.CreateBuffer();
    private FigureInstance[] _instances = new FigureInstance[8];
    private uint _mesh, _shadowMesh;
    private int _uploaded;

    public int Count { get; private set; }

    public void Clear() => Count = _uploaded = 0;

    /// <summary>
    /// The slot still holds what an earlier round left there, so set all of it, and before the next
    /// Add, which may move the array.
    /// </summary>
    public ref FigureInstance Add()
    {
        if (Count == _instances.Length) Array.Resize(ref _instances, Count * 2);
        return ref _instances[Count++];
    }

    public void Upload()
    {
        // Only a changed Count leads to a copy, so instances must be complete before this call;
        // Clear zeroes both numbers.
        if (Count == _uploaded) return;
        gpu.Fill<FigureInstance>(_buffer, _instances.AsSpan(0, Count));
        _uploaded = Count;
    }

    public void Draw(int indexCount)
    {
        if (_mesh == 0) _mesh = figure.CreateMesh(gpu, _buffer);
        gpu.DrawInstances(_mesh, 0, indexCount, Count);
    }

    public void DrawShadow()
    {
        if (_shadowMesh == 0) _shadowMesh = shadow.CreateMesh(gpu, _buffer);
        gpu.DrawInstances(_shadowMesh, 0, shadow.Shape.SilhouetteCount, Count);
    }
}
