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
    public Sprite Sprite { get; set; } = SpriteCatalog.Find("Glow");
    public bool Glows { get; set; } = true;

    /// <summary>How many waves of light lie along the line; none if 0.</summary>
    public float TextureScale { get; set; }

    /// <summary>How far they have run along the line, in waves, and the picture across it, in its widths.</summary>
    public Vector2 TextureOffset { get; set; }

    public void SetPoints(ReadOnlySpan<Vector3> points)
    {
        if (_points.Length < points.Length) _points = new Vector3[points.Length];
        points.CopyTo(_points);
        PointCount = points.Length;
    }

    internal override void Draw(WorldQuads quads)
    {
        if (PointCount < 2) return;
        var ribbon = new Ribbon(quads, Sprite, Glows, TextureOffset.Y);
        for (int i = 0; i < PointCount; i++)
        {
            float part = i / (PointCount - 1f);
            Vector3 before = Node.ToWorld(_points[Math.Max(0, i - 1)]), after = Node.ToWorld(_points[Math.Min(PointCount - 1, i + 1)]);
            float light = TextureScale == 0 ? 1 : 0.7f + 0.3f * MathF.Sin((part * TextureScale + TextureOffset.X) * MathF.Tau);
            Color color = Color.Lerp(StartColor, EndColor, part);
            ribbon.Add(
                Node.ToWorld(_points[i]), after - before, float.Lerp(StartWidth, EndWidth, part) * Node.LossyScale.X,
                color.WithAlpha(color.A * light * Alpha));
        }
    }
}
