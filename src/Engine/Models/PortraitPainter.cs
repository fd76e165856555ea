/*
 * Draws a figure into a small image on the processor alone. The static Paint lends a depth buffer
 * to a painter, which places the mesh's corners on a canvas of double size, finds the foremost
 * triangle of each pixel, colours those pixels and then inks the outline. The steps must keep this
 * order, because each reads what the ones before left in _places and _spots. At the end the canvas
 * is halved, which smooths the edges.
 */
using System.Buffers;
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace ROzuredura.Engine.Models;

/// <summary>Paints a figure's head, or all of it, without a graphics card: icons show the very dragons that fight.</summary>
internal sealed class PortraitPainter
{
    public const int Size = 192;

    /// <summary>
    /// The side of the working canvas, 384 pixels: two for each pixel of the result, so that
    /// halving averages squares of four.
    /// </summary>
    private const int Fine = Size * 2;
    /// <summary>
    /// Radians, about 29 degrees to the side and 7 degrees of tilt.
    /// </summary>
    private const float Turn = 0.5f, Tilt = 0.12f;

    /// <summary>
    /// One light for all portraits, so an icon does not change with the scene.
    /// </summary>
    private static readonly WorldLight Light = new();

    /// <summary>Exactly the mean of four pixels, where two become one.</summary>
    private static readonly SKSamplingOptions Halving = new(SKFilterMode.Linear);

    private readonly ModelLook _look;
    private readonly Mesh _mesh;
    /// <summary>
    /// Both run parallel to the mesh's vertices. Places are in canvas pixels with Y pointing down,
    /// and their Z is the distance, smaller being nearer.
    /// </summary>
    private readonly Vector3[] _places, _normals;
    /// <summary>
    /// Borrowed, and possibly longer than the canvas, so only the first Fine * Fine spots count.
    /// The pixel at x, y is number y * Fine + x.
    /// </summary>
    private readonly Spot[] _spots;

    private PortraitPainter(ModelLook look, Spot[] spots)
    {
        (_look, _spots) = (look, spots);
        _mesh = look.Sculpt(1.5f);
        (_places, _normals) = (new Vector3[_mesh.Vertices.Length], new Vector3[_mesh.Vertices.Length]);
        // A rented array still holds the last figure. The greatest distance lets any triangle win,
        // and -1 marks the pixel as empty.
        Array.Fill(_spots, new(float.MaxValue, -1));
    }

    /// <summary>What is foremost in one pixel: its distance, and where its triangle begins among the indices. -1 for nothing.</summary>
    private readonly record struct Spot(float Depth, int Triangle);

    /// <summary>Dozens are painted one after the other, so they share what they are worked out in.</summary>
    public static SKImage Paint(ModelLook look)
    {
        Spot[] spots = ArrayPool<Spot>.Shared.Rent(Fine * Fine);
        using SKBitmap fine = new(new SKImageInfo(Fine, Fine, SKColorType.Rgba8888, SKAlphaType.Premul), SKBitmapAllocFlags.ZeroPixels);
        // Four bytes are seen as one number per pixel, so a pixel and its spot share the same
        // index.
        new PortraitPainter(look, spots).Paint(MemoryMarshal.Cast<byte, uint>(fine.GetPixelSpan()));
        // The painter must be done by now, as the next portrait may get this same array.
        ArrayPool<Spot>.Shared.Return(spots);
        using SKSurface surface = SKSurface.Create(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.DrawBitmap(fine, SKRect.Create(Size, Size), Halving);
        return surface.Snapshot();
    }

    private void Paint(Span<uint> pixels)
    {
        Place();
        // Depth has to be complete for the whole mesh before any colour, or hidden triangles would
        // be shaded too.
        for (int i = 0; i < _mesh.Indices.Length; i += 3) DrawDepth(i);
        DrawColors(pixels);
        DrawOutline(pixels);
    }

    /// <summary>Dragons and monsters show their heads, things themselves.</summary>
    private (Vector3 Middle, float Reach) Frame()
    {
        // A creature other than the goddess is shown whole, by its height or its width, whichever
        // asks for more. Reach is the distance from the middle to the edge of the picture, so a
        // greater one makes the figure smaller.
        if (_look is CreatureLook { Kind: not CreatureKind.Goddess })
            return (new(0, _mesh.Height * 0.52f, 0), Math.Max(_mesh.Height * 0.62f, _mesh.Width * 0.42f));
        // A grown dragon needs more room: age 2 gives 0.72, unless it is built as a ball.
        float size = _look is DragonLook dragon ? dragon.Build == DragonBuild.Ball ? 0.66f : 0.60f + 0.06f * dragon.Age : 0.60f;
        return (new(0, _mesh.Joints.Eye.Y + 0.07f, _mesh.Joints.Eye.Z * 0.55f), size);
    }

    private void Place()
    {
        (Vector3 middle, float reach) = Frame();
        // Half a turn brings the face, which looks along +Z, round to the viewer at the small end
        // of Z.
        Matrix4x4 turn = Matrix4x4.CreateRotationY(MathF.PI - Turn) * Matrix4x4.CreateRotationX(-Tilt);
        // Pixels per unit of the mesh: a reach of 0.60 gives 320. Z is scaled too, so depths are
        // in pixels as well.
        float scale = Fine / 2f / reach;
        for (int i = 0; i < _places.Length; i++)
        {
            Vector3 at = Vector3.Transform(_mesh.Vertices[i].Position - middle, turn) * scale;
            _places[i] = new(Fine / 2f + at.X, Fine / 2f - at.Y, at.Z);
            _normals[i] = Vector3.TransformNormal(_mesh.Vertices[i].Normal, turn);
        }
    }

    private void DrawDepth(int triangle)
    {
        (Vector3 first, Vector3 second, Vector3 third) = CornersOf(triangle);
        // Drops triangles that face away and those without area, which PartsAt would divide by.
        // The corners (0,0), (0,10), (10,0) give -100 and are drawn.
        if (Cross(first, second, third) >= 0) return;
        // The box is cut to the canvas; for a triangle wholly outside, the loops find nothing to
        // do.
        int left = Math.Max(0, (int)Math.Min(first.X, Math.Min(second.X, third.X)));
        int right = Math.Min(Fine - 1, (int)Math.Max(first.X, Math.Max(second.X, third.X)));
        int top = Math.Max(0, (int)Math.Min(first.Y, Math.Min(second.Y, third.Y)));
        int bottom = Math.Min(Fine - 1, (int)Math.Max(first.Y, Math.Max(second.Y, third.Y)));
        // The shares change evenly across the canvas, so three samples are enough to work out
        // those of any pixel by adding steps.
        Vector3 origin = PartsAt(0, 0, first, second, third), step = PartsAt(1, 0, first, second, third) - origin;
        Vector3 down = PartsAt(0, 1, first, second, third) - origin, depths = new(first.Z, second.Z, third.Z);
        for (int y = top; y <= bottom; y++)
        for (int x = left; x <= right; x++)
        {
            Vector3 part = origin + step * x + down * y;
            if (part.X < 0 || part.Y < 0 || part.Z < 0) continue;
            float depth = Vector3.Dot(part, depths);
            int pixel = y * Fine + x;
            // At equal depth the earlier triangle stays.
            if (depth < _spots[pixel].Depth) _spots[pixel] = new(depth, triangle);
        }
    }

    /// <summary>Light takes long, so only what is seen gets any.</summary>
    private void DrawColors(Span<uint> pixels)
    {
        // Counts by the canvas, not by _spots, which may be longer. Empty pixels are skipped and
        // stay transparent.
        for (int pixel = 0; pixel < pixels.Length; pixel++)
        {
            int triangle = _spots[pixel].Triangle;
            if (triangle < 0) continue;
            (Vector3 first, Vector3 second, Vector3 third) = CornersOf(triangle);
            Vector3 part = PartsAt(pixel % Fine, pixel / Fine, first, second, third);
            (int a, int b, int c) = (_mesh.Indices[triangle], _mesh.Indices[triangle + 1], _mesh.Indices[triangle + 2]);
            // A blend of unit vectors is shorter than one, so its length is restored before
            // shading.
            Vector3 normal = Vector3.Normalize(_normals[a] * part.X + _normals[b] * part.Y + _normals[c] * part.Z);
            pixels[pixel] = Color.Of(ToonShade.Apply(normal, ColorOf(a, b, c, part), Light, _look.Glow)).Premultiplied();
        }
    }

    private (Vector3 First, Vector3 Second, Vector3 Third) CornersOf(int triangle) =>
        (_places[_mesh.Indices[triangle]], _places[_mesh.Indices[triangle + 1]], _places[_mesh.Indices[triangle + 2]]);

    /// <summary>How much of each corner is in the middle of a pixel. One is negative outside the triangle.</summary>
    private static Vector3 PartsAt(int x, int y, Vector3 first, Vector3 second, Vector3 third)
    {
        var at = new Vector3(x + 0.5f, y + 0.5f, 0);
        // A corner's share is the area of the triangle opposite it. With the corners (0,0),
        // (0,10), (10,0), pixel 0, 0 gets 0.9, 0.05 and 0.05.
        float area = Cross(first, second, third), u = Cross(second, third, at) / area, v = Cross(third, first, at) / area;
        return new(u, v, 1 - u - v);
    }

    private Vector3 ColorOf(int a, int b, int c, Vector3 part)
    {
        (MeshVertex one, MeshVertex two, MeshVertex three) = (_mesh.Vertices[a], _mesh.Vertices[b], _mesh.Vertices[c]);
        float light = Vector3.Dot(part, new(one.Light, two.Light, three.Light));
        // The first corner's paint counts for the whole triangle, while light and tone are
        // blended.
        if ((Paint)one.Paint == Models.Paint.Body)
        {
            // The patch is tested for each pixel in the mesh's own space, so its rim stays smooth
            // even across large triangles.
            Vector3 local = one.Position * part.X + two.Position * part.Y + three.Position * part.Z;
            foreach (BellyPatch patch in _mesh.Patches)
                if (((local - patch.Middle) / patch.Radius).LengthSquared() < 1) return _look.Belly.Rgb * light;
        }
        return ToonShade.ColorOf((Paint)one.Paint, _look, Vector3.Dot(part, new(one.Tone, two.Tone, three.Tone))) * light;
    }

    /// <summary>A dark rim around the figure, and thinner lines where one part lies well before another.</summary>
    private void DrawOutline(Span<uint> pixels)
    {
        // Also the margin of the loops: no offset of the ring can leave the canvas or its row.
        const int reach = 5;
        uint ink = Color.Of(
            Vector3.Lerp(_look.Body.Rgb * _look.Body.Rgb * new Vector3(0.30f, 0.20f, 0.34f), new(0.13f, 0.07f, 0.17f), 0.6f)).Premultiplied();
        int[] wide = Ring(reach), narrow = Ring(2.4f);
        for (int y = reach; y < Fine - reach; y++)
        for (int x = reach; x < Fine - reach; x++)
        {
            int pixel = y * Fine + x;
            // A neighbour must be about 21 pixels nearer to draw a line. For an empty pixel the
            // depth stays practically endless, so any neighbour on the figure will do.
            float edge = _spots[pixel].Depth - Fine * 0.055f;
            foreach (int offset in _spots[pixel].Triangle < 0 ? wide : narrow)
            {
                // Looks at depths and not at colours, so ink already laid does not spread.
                if (_spots[pixel + offset].Depth >= edge) continue;
                pixels[pixel] = ink;
                break;
            }
        }
    }

    /// <summary>The way to twelve pixels around one.</summary>
    private static int[] Ring(float radius) =>
        [.. Enumerable.Range(0, 12).Select(i => (int)MathF.Round(MathF.Sin(i * MathF.Tau / 12) * radius) * Fine + (int)MathF.Round(MathF.Cos(i * MathF.Tau / 12) * radius))];

    /// <summary>
    /// Twice the area of the triangle, with a sign that tells which way round its corners run.
    /// </summary>
    private static float Cross(Vector3 a, Vector3 b, Vector3 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
}
