using System.Collections.Concurrent;
using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>A picture that takes too long for a frame. It is made beside the game, and nothing is seen until it is done.</summary>
internal sealed class SlowPicture
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private static readonly ConcurrentDictionary<Task, bool> Begun = new();

    private readonly Lazy<Task<SKImage>> _task;

    public SlowPicture(Func<SKImage> make) => _task = new(() =>
    {
        Task<SKImage> task = Task.Run(make);
        Begun.TryAdd(task, true);
        _ = task.ContinueWith(static done => Begun.TryRemove(done, out _), TaskScheduler.Default);
        return task;
    });

    /// <summary>For whoever wants to see everything that was asked for.</summary>
    public static void WaitForAll() => Task.WaitAll([.. Begun.Keys]);

    /// <summary>Asking begins the work.</summary>
    public bool IsReady => _task.Value.IsCompleted;

    public void Paint(SKCanvas canvas, SKRect place) => canvas.DrawImage(_task.Value.GetAwaiter().GetResult(), place, Smooth);
}
