using System.Numerics;

namespace ROzuredura.Engine.Painting;

/// <summary>A run of quads drawn in one go, or a model view drawn between them.</summary>
internal struct PaintStep
{
    public int First, Count;

    /// <summary>Of the atlas, on which all its pictures lie.</summary>
    public int Page;

    /// <summary>Pixels from the lower left corner: x, y, width, height. Nothing lies outside it.</summary>
    public Vector4 Clip;

    public PaintMask Mask;
    public IPaintedView? View;

    /// <summary>Where the view lies, in the same way.</summary>
    public Vector4 Area;
}

/// <summary>Where a pixel finds itself in the atlas: the first three of U and V times x, y and 1. Outside the area nothing shows.</summary>
internal readonly record struct PaintMask(Vector4 U, Vector4 V, Vector4 Area)
{
    public int Page => (int)U.W;

    public static PaintMask Of(in Region region, Vector2 min, Vector2 size, in Matrix3x2 toPixels)
    {
        Vector2 scale = (region.Max - region.Min) / size;
        var toAtlas = new Matrix3x2(scale.X, 0, 0, -scale.Y, region.Min.X - min.X * scale.X, region.Max.Y + min.Y * scale.Y);
        Matrix3x2.Invert(toPixels, out Matrix3x2 back);
        Matrix3x2 at = back * toAtlas;
        return new(new(at.M11, at.M21, at.M31, region.Page), new(at.M12, at.M22, at.M32, 1), new(region.Min, region.Max.X, region.Max.Y));
    }

    /// <summary>For a picture that begins so many pixels further to the right.</summary>
    public PaintMask MovedBy(int right) => right == 0 || this == default ? this
        : this with { U = U with { Z = U.Z - U.X * right }, V = V with { Z = V.Z - V.X * right } };
}

/// <summary>Four vertices for each quad and the steps in which they are drawn. It grows, and then stays.</summary>
internal sealed class QuadBatch
{
    private QuadVertex[] _vertices = new QuadVertex[4096];
    private PaintStep[] _steps = new PaintStep[32];
    private int _vertexCount, _stepCount;

    public ReadOnlySpan<QuadVertex> Vertices => _vertices.AsSpan(0, _vertexCount);
    public ReadOnlySpan<PaintStep> Steps => _steps.AsSpan(0, _stepCount);

    /// <summary>Holds for the quads that follow.</summary>
    public PaintMask Mask { get; set; }

    public void Clear() => _vertexCount = _stepCount = 0;

    public Span<QuadVertex> AddQuad(in Vector4 clip, int page)
    {
        if (_stepCount == 0 || !Continues(_steps[_stepCount - 1], clip, page)) AddStep(clip, page);
        if (_vertexCount + 4 > _vertices.Length) Array.Resize(ref _vertices, _vertices.Length * 2);
        _steps[_stepCount - 1].Count++;
        _vertexCount += 4;
        return _vertices.AsSpan(_vertexCount - 4, 4);
    }

    public void AddView(in Vector4 clip, IPaintedView view, in Vector4 area)
    {
        AddStep(clip, 0);
        (_steps[_stepCount - 1].View, _steps[_stepCount - 1].Area) = (view, area);
    }

    private bool Continues(in PaintStep step, in Vector4 clip, int page) => step.Page == page && step.View == null && step.Clip == clip && step.Mask == Mask;

    private void AddStep(in Vector4 clip, int page)
    {
        if (_stepCount == _steps.Length) Array.Resize(ref _steps, _stepCount * 2);
        _steps[_stepCount++] = new PaintStep { First = _vertexCount / 4, Page = page, Clip = clip, Mask = Mask };
    }
}
