using System.Collections.Concurrent;
using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>A picture that takes too long for a frame. It is made beside the game, and nothing is seen until it is done.</summary>
internal sealed class SlowPicture(Func<SKImage> make)
{
    /// <summary>Even to bring a large picture to its size takes longer than a frame has.</summary>
    private const int LargestFittedAtOnce = 256;

    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private readonly Lazy<Task<SKImage>> _task = new(() => Task.Run(make));
    private readonly ConcurrentDictionary<(int Width, int Height), Task<SKImage>> _fitted = [];

    /// <summary>Asking begins the work.</summary>
    public bool IsReady(int width, int height)
    {
        if (!_task.Value.IsCompleted) return false;
        return Math.Max(width, height) <= LargestFittedAtOnce
            || _fitted.GetOrAdd((width, height), size => Task.Run(() => Fit(size.Width, size.Height))).IsCompleted;
    }

    public void Paint(SKCanvas canvas, SKRect place)
    {
        SKRect seen = canvas.TotalMatrix.MapRect(place);
        if (_fitted.TryRemove(((int)MathF.Round(seen.Width), (int)MathF.Round(seen.Height)), out Task<SKImage>? fitted))
        {
            using SKImage image = fitted.GetAwaiter().GetResult();
            canvas.DrawImage(image, place, SKSamplingOptions.Default);
        }
        else
        {
            canvas.DrawImage(_task.Value.GetAwaiter().GetResult(), place, Smooth);
        }
    }

    private SKImage Fit(int width, int height)
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.DrawImage(_task.Value.GetAwaiter().GetResult(), SKRect.Create(width, height), Smooth);
        return surface.Snapshot();
    }
}
