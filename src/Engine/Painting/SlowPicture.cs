using System.Collections.Concurrent;
using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>A picture that takes too long for a frame. It is made beside the game, and nothing is seen until it is done.</summary>
internal sealed class SlowPicture(Func<SKImage> make)
{
    /// <summary>Even to bring a large picture to its size takes longer than a frame has.</summary>
    private const int LargestFittedAtOnce = 256;

    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>While a window is drawn larger, one size follows the other.</summary>
    private const int MostSizes = 4;

    private readonly Lazy<Task<PackedPicture>> _whole = new(() => Task.Run(() => new PackedPicture(make())));
    private readonly ConcurrentDictionary<(int Width, int Height), Task<PackedPicture>> _fitted = [];

    /// <summary>Asking begins the work.</summary>
    public bool IsReady(int width, int height)
    {
        if (!_whole.Value.IsCompleted) return false;
        if (Math.Max(width, height) <= LargestFittedAtOnce) return true;
        if (_fitted.TryGetValue((width, height), out Task<PackedPicture>? known)) return known.IsCompleted;
        if (_fitted.Count >= MostSizes) _fitted.Clear();
        return _fitted.GetOrAdd((width, height), size => Task.Run(() => Fit(size.Width, size.Height))).IsCompleted;
    }

    public void Paint(SKCanvas canvas, SKRect place)
    {
        SKRect seen = canvas.TotalMatrix.MapRect(place);
        bool isFitted = _fitted.TryGetValue(((int)MathF.Round(seen.Width), (int)MathF.Round(seen.Height)), out Task<PackedPicture>? fitted);
        (isFitted ? fitted! : _whole.Value).GetAwaiter().GetResult().Draw(canvas, place, isFitted ? SKSamplingOptions.Default : Smooth);
    }

    private PackedPicture Fit(int width, int height)
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        _whole.Value.GetAwaiter().GetResult().Draw(surface.Canvas, SKRect.Create(width, height), Smooth);
        return new PackedPicture(surface.Snapshot());
    }
}
