using System.Numerics;
using ROzuredura.Engine.Effects;

namespace ROzuredura.Engine;

/// <summary>A band through points that count from its node.</summary>
public sealed class LineRenderer : WorldPicture
{
    private Vector3[] _points = [];

    public ReadOnlySpan<Vector3> Points => _points.AsSpan(0, PointCount);
    public int PointCount { get; private set; }
    public float StartWidth { get; set; } = 0.1f;
    public float EndWidth { get; set; } = 0.1f;
    public Color StartColor { get; set; } = Color.White;
    public Color EndColor { get; set; } = Color.White;
    public bool Glows { get; set; } = true;

    /// <summary>The texture: it lies along the line, its upper edge to the left.</summary>
    public Sprite Sprite { get; set; } = SpriteCatalog.Find("Band");

    /// <summary>How many times the picture is seen along the line and across it. Below 1 it is a part of the picture.</summary>
    public Vector2 TextureScale { get; set; } = Vector2.One;

    /// <summary>Where in the picture the line begins, counted in pictures from the upper left. What leaves comes in again at the other side.</summary>
    public Vector2 TextureOffset { get; set; }

    public void SetPoints(ReadOnlySpan<Vector3> points)
    {
        if (_points.Length < points.Length) _points = new Vector3[points.Length];
        points.CopyTo(_points);
        PointCount = points.Length;
    }

    internal override void Draw(WorldQuads quads)
    {
        float length = 0, run = 0;
        for (int i = 1; i < PointCount; i++) length += Step(i);
        if (length == 0) return;
        var ribbon = new Ribbon(quads, Sprite, Glows, TextureOffset.Y, TextureOffset.Y + TextureScale.Y);
        for (int i = 0; i < PointCount; i++)
        {
            if (i > 0) run += Step(i);
            float part = run / length;
            Color color = Color.Lerp(StartColor, EndColor, part);
            ribbon.Add(
                Place(i), Place(Math.Min(PointCount - 1, i + 1)) - Place(Math.Max(0, i - 1)),
                float.Lerp(StartWidth, EndWidth, part) * Node.LossyScale.X, color.WithAlpha(color.A * Alpha),
                TextureOffset.X + TextureScale.X * part);
        }

        Vector3 Place(int index) => Node.ToWorld(_points[index]);

        float Step(int index) => Vector3.Distance(Place(index - 1), Place(index));
    }

    private protected override Material CreateMaterial() => base.CreateMaterial()
        .With("_StartColor", () => StartColor, color => StartColor = color)
        .With("_EndColor", () => EndColor, color => EndColor = color)
        .With("_MainTex", () => TextureOffset, offset => TextureOffset = offset);
}
