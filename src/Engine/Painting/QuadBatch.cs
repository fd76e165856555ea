using System.Numerics;

namespace ROzuredura.Engine.Painting;

/// <summary>A run of quads drawn in one go, or a model view drawn between them.</summary>
internal struct PaintStep
{
    public int First, Count;

    /// <summary>Pixels from the lower left corner: x, y, width, height. Nothing lies outside it.</summary>
    public Vector4 Clip;

    public IPaintedView? View;
}

/// <summary>What is painted into the middle of an interface by other means than quads.</summary>
internal interface IPaintedView;

/// <summary>Four vertices for each quad and the steps in which they are drawn. It grows, and then stays.</summary>
internal sealed class QuadBatch
{
    private QuadVertex[] _vertices = new QuadVertex[4096];
    private PaintStep[] _steps = new PaintStep[32];
    private int _vertexCount, _stepCount;

    public ReadOnlySpan<QuadVertex> Vertices => _vertices.AsSpan(0, _vertexCount);
    public ReadOnlySpan<PaintStep> Steps => _steps.AsSpan(0, _stepCount);

    public void Clear() => _vertexCount = _stepCount = 0;

    public Span<QuadVertex> AddQuad(in Vector4 clip)
    {
        if (_stepCount == 0 || _steps[_stepCount - 1].View != null || _steps[_stepCount - 1].Clip != clip) AddStep(clip, null);
        if (_vertexCount + 4 > _vertices.Length) Array.Resize(ref _vertices, _vertices.Length * 2);
        _steps[_stepCount - 1].Count++;
        _vertexCount += 4;
        return _vertices.AsSpan(_vertexCount - 4, 4);
    }

    public void AddStep(in Vector4 clip, IPaintedView? view)
    {
        if (_stepCount == _steps.Length) Array.Resize(ref _steps, _stepCount * 2);
        _steps[_stepCount++] = new PaintStep { First = _vertexCount / 4, Clip = clip, View = view };
    }
}
