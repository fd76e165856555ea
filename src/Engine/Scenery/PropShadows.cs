/*
 * Darkens the painted ground where props keep the sun off it. Paint flattens each prop's mesh
 * along the light, fills the triangles into a mask, blurs that into a second mask and lets Darken
 * multiply the floor's pixels by it. The floor is changed in place, so it must be painted before,
 * and a second call would darken it again.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using ROzuredura.Engine.Models;
using SkiaSharp;

namespace ROzuredura.Engine.Scenery;

/// <summary>What stands beside the path never moves, so its shadows are part of the painted ground.</summary>
internal static class PropShadows
{
    /// <summary>
    /// Side of the mask in pixels. FloorPainter.Size should be a whole multiple of it, since Darken
    /// works with an integer scale.
    /// </summary>
    private const int Size = 512;
    private const float PerUnit = Size / Ground.Period, Blur = 0.75f;

    public static void Paint(SKBitmap floor, GroundLook look, List<(PropLook Look, Matrix4x4 Place)> props)
    {
        // One byte a pixel is enough, as just the coverage counts and the tint comes later.
        var format = new SKImageInfo(Size, Size, SKColorType.Alpha8, SKAlphaType.Premul);
        using var sharp = new SKBitmap(format);
        using var soft = new SKBitmap(format);
        using (var canvas = new SKCanvas(sharp))
        {
            canvas.Clear(SKColors.Transparent);
            using var solid = new SKPaint { Color = SKColors.White };
            foreach ((PropLook prop, Matrix4x4 place) in props) Draw(canvas, Flatten(prop.Sculpt(0.65f), place, look.Light.Sun), solid);
        }
        // The blur reads one bitmap and writes the other, so the sharp mask has to be complete by
        // now.
        using (var canvas = new SKCanvas(soft))
        {
            canvas.Clear(SKColors.Transparent);
            using SKImageFilter blur = SKImageFilter.CreateBlur(Blur, Blur);
            using var softening = new SKPaint { ImageFilter = blur };
            canvas.DrawBitmap(sharp, 0, 0, SKSamplingOptions.Default, softening);
        }
        // The cast and the indexing in Darken need a square floor of FloorPainter.Size with four
        // bytes a pixel and no padding between rows. The mask's row length is passed on instead.
        Darken(MemoryMarshal.Cast<byte, uint>(floor.GetPixelSpan()), soft.GetPixelSpan(), soft.RowBytes, look.Light.Shadow);
    }

    /// <summary>Most of the ground lies in the light and is passed over, which a canvas would not do.</summary>
    private static void Darken(Span<uint> floor, ReadOnlySpan<byte> shadows, int row, Color tint)
    {
        const int scale = FloorPainter.Size / Size;
        // The division by 255 belongs to the mask's bytes, done once here. With a black tint of A
        // = 0.5, a full mask byte of 255 takes half of the light.
        Vector3 lost = (Vector3.One - tint.Rgb) * (tint.A / 255);
        for (int y = 0; y < FloorPainter.Size; y++)
        {
            // Matches pixel centres: at a scale of 2, row 3 falls on 3.5 / 2 - 0.5 = 1.25, between
            // mask rows 1 and 2. The upper limit of 510.999 keeps the row after it within 511.
            float down = Math.Clamp((y + 0.5f) / scale - 0.5f, 0, Size - 1.001f);
            ReadOnlySpan<byte> above = shadows.Slice((int)down * row, Size), below = shadows.Slice(((int)down + 1) * row, Size);
            for (int x = 0; x < FloorPainter.Size; x++)
            {
                float across = Math.Clamp((x + 0.5f) / scale - 0.5f, 0, Size - 1.001f);
                int left = (int)across;
                if ((above[left] | above[left + 1] | below[left] | below[left + 1]) == 0) continue;
                float upper = float.Lerp(above[left], above[left + 1], across - left), lower = float.Lerp(below[left], below[left + 1], across - left);
                Vector3 kept = Vector3.One - lost * float.Lerp(upper, lower, down - (int)down);
                ref uint pixel = ref floor[y * FloorPainter.Size + x];
                // Each colour byte is scaled on its own, the lowest by X, and the top byte is
                // kept.
                pixel = (uint)((pixel & 255) * kept.X) | (uint)((pixel >> 8 & 255) * kept.Y) << 8 | (uint)((pixel >> 16 & 255) * kept.Z) << 16 | pixel & 0xFF000000;
            }
        }
    }

    /// <summary>Also where the ground repeats.</summary>
    private static void Draw(SKCanvas canvas, SKPoint[] triangles, SKPaint paint)
    {
        using SKVertices shape = SKVertices.CreateCopy(SKVertexMode.Triangles, triangles, null, null);
        // A shadow that leaves at one end comes in at the other: what lies at y = -10 is drawn at
        // 502 as well. Nothing is repeated sideways.
        for (int shift = -1; shift <= 1; shift++)
        {
            canvas.Save();
            canvas.Translate(0, shift * Size);
            canvas.DrawVertices(shape, SKBlendMode.Dst, paint);
            canvas.Restore();
        }
    }

    /// <summary>All triangles along the light onto the ground.</summary>
    private static SKPoint[] Flatten(Mesh mesh, in Matrix4x4 place, Vector3 sun)
    {
        // Takes the first SilhouetteCount indices; those after them cast no shadow.
        var corners = new SKPoint[mesh.SilhouetteCount];
        for (int i = 0; i < corners.Length; i++)
        {
            Vector3 world = Vector3.Transform(mesh.Vertices[mesh.Indices[i]].Position, place);
            // A point slides away from the sun in proportion to its height, shortened to 0.85.
            // With a sun of (1, 2, 0) a point one unit up moves by -0.425 in x, and one on the
            // ground stays. The sun's Y must not be zero.
            Vector2 ground = new Vector2(world.X, world.Z) - new Vector2(sun.X, sun.Z) / sun.Y * (world.Y * 0.85f);
            // x = 0 is the middle of the mask. The second axis is turned over, so z = 0 lies on
            // the bottom edge.
            corners[i] = new(Size / 2f + ground.X * PerUnit, Size - ground.Y * PerUnit);
        }
        return corners;
    }
}
