using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>A picture that takes too long for a frame. It is made beside the game, and nothing is seen until it is done.</summary>
internal sealed class SlowPicture(Func<SKImage> make)
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private readonly Lazy<Task<SKImage>> _task = new(() => Task.Run(make));

    /// <summary>Asking begins the work.</summary>
    public bool IsReady => _task.Value.IsCompleted;

    public void Paint(SKCanvas canvas, SKRect place) => canvas.DrawImage(_task.Value.GetAwaiter().GetResult(), place, Smooth);
}
