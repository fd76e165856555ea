using System.Collections.Concurrent;
using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>A picture that takes too long for a frame. It is made beside the game, and nothing is seen until it is done.</summary>
/// <param name="onlySize">What it is painted in, however large it is seen. Without one it is painted anew for each size.</param>
internal sealed class SlowPicture(Func<SKSizeI, SKImage> paint, SKSizeI onlySize = default)
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>While a window is drawn larger, one size follows the other.</summary>
    private const int MostSizes = 4;

    private readonly ConcurrentDictionary<SKSizeI, Lazy<Task<PackedPicture>>> _painted = [];

    /// <summary>Asking begins the work.</summary>
    public bool IsReady(int width, int height) => Begin(FindSize(width, height)).IsCompleted;

    /// <summary>For somebody who will want it in this size: until then it takes little room, and other sizes take none.</summary>
    public async Task Prepare(int width, int height)
    {
        SKSizeI size = FindSize(width, height);
        foreach (SKSizeI other in _painted.Keys)
            if (other != size) _painted.TryRemove(other, out _);
        (await Begin(size).ConfigureAwait(false)).Pack();
    }

    public void Paint(SKCanvas canvas, SKRect place)
    {
        SKRect seen = canvas.TotalMatrix.MapRect(place);
        SKSizeI size = FindSize((int)MathF.Round(seen.Width), (int)MathF.Round(seen.Height));
        PackedPicture picture = Begin(size).GetAwaiter().GetResult();
        if (!onlySize.IsEmpty)
        {
            picture.Draw(canvas, place, Smooth);
            return;
        }
        canvas.Save();
        canvas.ResetMatrix();
        picture.Draw(canvas, SKRect.Create(MathF.Round(seen.Left), MathF.Round(seen.Top), size.Width, size.Height), SKSamplingOptions.Default);
        canvas.Restore();
    }

    private SKSizeI FindSize(int width, int height) => onlySize.IsEmpty ? new(width, height) : onlySize;

    private Task<PackedPicture> Begin(SKSizeI size)
    {
        if (_painted.Count >= MostSizes && !_painted.ContainsKey(size)) _painted.Clear();
        return _painted.GetOrAdd(size, wanted => new(() => Task.Run(() => new PackedPicture(paint(wanted))))).Value;
    }
}
