/*
 * Owns the textures of one place, from painting to deletion. Paint makes five bitmaps in the
 * background, Create uploads them and disposes of them, and Delete frees the textures. The ground
 * beside the floor comes later through AddBeyond, which may be called every frame.
 */
using ROzuredura.Engine.Desktop;
using SkiaSharp;

namespace ROzuredura.Engine.Scenery;

/// <summary>The painted parts of one place on the graphics card.</summary>
internal sealed class GroundPictures(GroundLook look, uint floor, uint light, uint land, uint clouds, uint landmark)
{
    private Task<SKBitmap>? _paintingBeyond;

    public uint Floor => floor;

    /// <summary>What lies beside the floor, painted only for windows that show it; 0 until then.</summary>
    public uint Beyond { get; private set; }

    public uint Light => light;
    public uint Land => land;
    public uint Clouds => clouds;
    public uint Landmark => landmark;

    /// <summary>All five at once, each on a processor of its own.</summary>
    public static Task<SKBitmap[]> Paint(GroundLook look)
    {
        // Create reads the results by position, so this order must match its indices.
        Func<GroundLook, SKBitmap>[] painters = [FloorPainter.Paint, SkyPainter.PaintLight, SkyPainter.PaintLand, SkyPainter.PaintClouds, LandmarkPainter.Paint];
        return Task.WhenAll(painters.Select(paint => Task.Run(() => paint(look))));
    }

    public static GroundPictures Create(IGpu gpu, GroundLook look, SKBitmap[] pictures)
    {
        uint[] textures = [.. pictures.Select((picture, i) => gpu.CreateTexture(picture.Width, picture.Height, picture.GetPixels(), hasMipmaps: i == 0, repeats: i is 0 or 2 or 3))];
        // The pixel pointers are valid only while the bitmaps live, so they go after all uploads.
        foreach (SKBitmap picture in pictures) picture.Dispose();
        return new(look, textures[0], textures[1], textures[2], textures[3], textures[4]);
    }

    public void AddBeyond(IGpu gpu, bool isPatient)
    {
        _paintingBeyond ??= Task.Run(() => FloorPainter.PaintBeyond(look));
        // An impatient caller comes back in a later frame; a patient one blocks below. Once Beyond
        // is set the bitmap is disposed of and must not be read again.
        if (Beyond != 0 || (!isPatient && !_paintingBeyond.IsCompleted)) return;
        using SKBitmap picture = _paintingBeyond.GetAwaiter().GetResult();
        Beyond = gpu.CreateTexture(picture.Width, picture.Height, picture.GetPixels(), hasMipmaps: true, repeats: true);
    }

    public void Delete(IGpu gpu)
    {
        foreach (uint texture in (ReadOnlySpan<uint>)[floor, light, land, clouds, landmark]) gpu.DeleteTexture(texture);
        if (Beyond != 0) gpu.DeleteTexture(Beyond);
    }
}
