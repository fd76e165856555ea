using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace ROzuredura.Engine.Models;

/// <summary>Paints a figure's head, or all of it, without a graphics card: icons show the very dragons that fight.</summary>
internal sealed class PortraitPainter
{
    public const int Size = 192;

    private const int Fine = Size * 2;
    private const float Turn = 0.5f, Tilt = 0.12f;

    private static readonly WorldLight Light = new();
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private readonly ModelLook _look;
    private readonly Mesh _mesh;
    private readonly float[] _depth = new float[Fine * Fine];
    private readonly uint[] _colors = new uint[Fine * Fine];

    private PortraitPainter(ModelLook look)
    {
        _look = look;
        _mesh = look.Sculpt(1.5f);
        Array.Fill(_depth, float.MaxValue);
    }

    public static SKImage Paint(ModelLook look)
    {
        var painter = new PortraitPainter(look);
        painter.DrawTriangles();
        painter.DrawOutline();
        using SKImage fine = SKImage.FromPixelCopy(
            new SKImageInfo(Fine, Fine, SKColorType.Rgba8888, SKAlphaType.Premul),
            MemoryMarshal.AsBytes(painter._colors.AsSpan()));
        using SKSurface surface = SKSurface.Create(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.DrawImage(fine, SKRect.Create(Size, Size), Smooth);
        return surface.Snapshot();
    }

    /// <summary>Dragons and monsters show their heads, things themselves.</summary>
    private (Vector3 Middle, float Reach) Frame()
    {
        if (_look is CreatureLook { Kind: not CreatureKind.Goddess })
            return (new(0, _mesh.Height * 0.52f, 0), Math.Max(_mesh.Height * 0.62f, _mesh.Width * 0.42f));
        float size = _look is DragonLook dragon ? dragon.Build == DragonBuild.Ball ? 0.66f : 0.60f + 0.06f * dragon.Age : 0.60f;
        return (new(0, _mesh.Joints.Eye.Y + 0.07f, _mesh.Joints.Eye.Z * 0.55f), size);
    }

    private void DrawTriangles()
    {
        (Vector3 middle, float reach) = Frame();
        Matrix4x4 turn = Matrix4x4.CreateRotationY(MathF.PI - Turn) * Matrix4x4.CreateRotationX(-Tilt);
        float scale = Fine / 2f / reach;
        var places = new Vector3[_mesh.Vertices.Length];
        var normals = new Vector3[places.Length];
        for (int i = 0; i < places.Length; i++)
        {
            Vector3 at = Vector3.Transform(_mesh.Vertices[i].Position - middle, turn) * scale;
            places[i] = new(Fine / 2f + at.X, Fine / 2f - at.Y, at.Z);
            normals[i] = Vector3.TransformNormal(_mesh.Vertices[i].Normal, turn);
        }
        for (int i = 0; i < _mesh.Indices.Length; i += 3) DrawTriangle(places, normals, _mesh.Indices[i], _mesh.Indices[i + 1], _mesh.Indices[i + 2]);
    }

    private void DrawTriangle(Vector3[] places, Vector3[] normals, int a, int b, int c)
    {
        (Vector3 first, Vector3 second, Vector3 third) = (places[a], places[b], places[c]);
        float area = Cross(first, second, third);
        if (area >= 0) return;
        int left = Math.Max(0, (int)Math.Min(first.X, Math.Min(second.X, third.X)));
        int right = Math.Min(Fine - 1, (int)Math.Max(first.X, Math.Max(second.X, third.X)));
        int top = Math.Max(0, (int)Math.Min(first.Y, Math.Min(second.Y, third.Y)));
        int bottom = Math.Min(Fine - 1, (int)Math.Max(first.Y, Math.Max(second.Y, third.Y)));
        for (int y = top; y <= bottom; y++)
        for (int x = left; x <= right; x++)
        {
            var at = new Vector3(x + 0.5f, y + 0.5f, 0);
            float u = Cross(second, third, at) / area, v = Cross(third, first, at) / area, w = 1 - u - v;
            if (u < 0 || v < 0 || w < 0) continue;
            float depth = first.Z * u + second.Z * v + third.Z * w;
            int pixel = y * Fine + x;
            if (depth >= _depth[pixel]) continue;
            _depth[pixel] = depth;
            Vector3 normal = Vector3.Normalize(normals[a] * u + normals[b] * v + normals[c] * w);
            _colors[pixel] = Color.Of(ToonShade.Apply(normal, ColorOf(a, b, c, new(u, v, w)), Light, _look.Glow)).Premultiplied();
        }
    }

    private Vector3 ColorOf(int a, int b, int c, Vector3 part)
    {
        (MeshVertex one, MeshVertex two, MeshVertex three) = (_mesh.Vertices[a], _mesh.Vertices[b], _mesh.Vertices[c]);
        float light = Vector3.Dot(part, new(one.Light, two.Light, three.Light));
        if ((Paint)one.Paint == Models.Paint.Body)
        {
            Vector3 local = one.Position * part.X + two.Position * part.Y + three.Position * part.Z;
            foreach (BellyPatch patch in _mesh.Patches)
                if (((local - patch.Middle) / patch.Radius).LengthSquared() < 1) return _look.Belly.Rgb * light;
        }
        return ToonShade.ColorOf((Paint)one.Paint, _look, Vector3.Dot(part, new(one.Tone, two.Tone, three.Tone))) * light;
    }

    /// <summary>A dark rim around the figure, and thinner lines where one part lies well before another.</summary>
    private void DrawOutline()
    {
        const int reach = 5;
        uint ink = Color.Of(
            Vector3.Lerp(_look.Body.Rgb * _look.Body.Rgb * new Vector3(0.30f, 0.20f, 0.34f), new(0.13f, 0.07f, 0.17f), 0.6f)).Premultiplied();
        int[] wide = Ring(reach), narrow = Ring(2.4f);
        var inked = new bool[_colors.Length];
        for (int y = reach; y < Fine - reach; y++)
        for (int x = reach; x < Fine - reach; x++)
        {
            int pixel = y * Fine + x;
            float edge = _depth[pixel] - Fine * 0.055f;
            foreach (int offset in _depth[pixel] == float.MaxValue ? wide : narrow) inked[pixel] |= _depth[pixel + offset] < edge;
        }
        for (int i = 0; i < inked.Length; i++)
            if (inked[i]) _colors[i] = ink;
    }

    /// <summary>The way to twelve pixels around one.</summary>
    private static int[] Ring(float radius) =>
        [.. Enumerable.Range(0, 12).Select(i => (int)MathF.Round(MathF.Sin(i * MathF.Tau / 12) * radius) * Fine + (int)MathF.Round(MathF.Cos(i * MathF.Tau / 12) * radius))];

    private static float Cross(Vector3 a, Vector3 b, Vector3 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
}
