using System.Runtime.ExceptionServices;
using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>
/// A picture on its way into a page, with a margin of one pixel. Whoever has time first paints it: another processor, or the game itself.
/// </summary>
internal sealed class AtlasPainting(AtlasPage page, SKRectI place, Action<SKCanvas> paint)
{
    private int _isBegun;
    private volatile bool _isDone;
    private ExceptionDispatchInfo? _fault;

    public AtlasPage Page => page;
    public bool IsDone => _isDone;

    public void Begin()
    {
        if (Interlocked.Exchange(ref _isBegun, 1) != 0) return;
        try
        {
            using SKSurface part = page.Open(place);
            part.Canvas.Translate(1, 1);
            paint(part.Canvas);
        }
        catch (Exception exception)
        {
            _fault = ExceptionDispatchInfo.Capture(exception);
        }
        _isDone = true;
    }

    /// <summary>If it is done, its page is to be shown anew: it may have been seen half painted.</summary>
    /// <param name="failed">Hears of a picture that could not be painted. Without him that is thrown.</param>
    public bool TryEnd(Action<Exception>? failed)
    {
        if (!_isDone) return false;
        if (failed == null) _fault?.Throw();
        else if (_fault != null) failed(_fault.SourceException);
        page.Change(place.Top, place.Height);
        return true;
    }
}
