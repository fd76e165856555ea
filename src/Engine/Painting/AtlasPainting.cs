using System.Runtime.ExceptionServices;
using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>
/// A picture on its way into a page, with a margin of one pixel. Whoever has time first paints it: another processor, or the game itself.
/// </summary>
internal sealed class AtlasPainting
{
    private readonly SKRectI _place;
    private readonly Action<SKCanvas> _paint;
    private readonly SKBitmap? _own;
    private int _isBegun;
    private volatile bool _isDone;
    private ExceptionDispatchInfo? _fault;

    public AtlasPainting(AtlasPage page, SKRectI place, Action<SKCanvas> paint)
    {
        (Page, _place, _paint) = (page, place, paint);
        if (page.IsLasting) return;
        // Sent at once, even if nothing is painted yet: another picture may have been there.
        _own = AtlasPage.CreatePixels(place.Width, place.Height);
        page.Change(place, _own, isDone: false);
    }

    public AtlasPage Page { get; }
    public bool IsDone => _isDone;

    public void Begin()
    {
        if (Interlocked.Exchange(ref _isBegun, 1) != 0) return;
        try
        {
            using SKSurface part = _own == null ? Page.Open(_place) : SKSurface.Create(_own.Info, _own.GetPixels(), _own.RowBytes);
            part.Canvas.Translate(1, 1);
            _paint(part.Canvas);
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
        if (_own == null) Page.Change(_place.Top, _place.Height);
        else Page.Change(_place, _own, isDone: true);
        return true;
    }
}
