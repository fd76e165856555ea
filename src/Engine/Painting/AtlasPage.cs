using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>
/// One square picture filled shelf by shelf. Letters and small pictures are sent to the graphics card by the dozen, so their pages lie here as
/// well. A large picture is here only until it is there.
/// </summary>
internal sealed class AtlasPage(bool isLasting) : IDisposable
{
    public const int Size = 2048;

    private readonly SKBitmap? _bitmap = isLasting ? CreatePixels(Size, Size) : null;
    private readonly List<Shelf> _shelves = [];
    private readonly List<PageChange> _changes = [];
    private readonly List<SKBitmap> _sent = [];
    private int _bottom, _changedTop = Size, _changedBottom;

    public bool IsLasting => isLasting;

    /// <summary>The graphics card needs no such page either.</summary>
    public bool IsEmpty => _bottom == 0;

    /// <summary>The last frame in which one of its larger pictures was asked for.</summary>
    public long LastSeen { get; set; }

    public static SKBitmap CreatePixels(int width, int height) =>
        new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), SKBitmapAllocFlags.ZeroPixels);

    /// <summary>Other threads may paint other parts meanwhile.</summary>
    public SKSurface Open(SKRectI part)
    {
        var info = new SKImageInfo(part.Width, part.Height, _bitmap!.ColorType, _bitmap.AlphaType);
        return SKSurface.Create(info, _bitmap.GetAddress(part.Left, part.Top), _bitmap.RowBytes);
    }

    public bool TryTake(int width, int height, out SKPointI place)
    {
        Shelf? best = null;
        foreach (Shelf shelf in _shelves)
            if (shelf.Height >= height
                && shelf.Height <= height * 5 / 4 + 4
                && shelf.Right + width <= Size
                && (best == null || shelf.Height < best.Height))
                best = shelf;
        if (best == null && _bottom + height <= Size)
        {
            best = new Shelf(_bottom, height);
            _shelves.Add(best);
            _bottom += height;
        }
        if (best == null || best.Right + width > Size)
        {
            place = default;
            return false;
        }
        place = new(best.Right, best.Top);
        best.Right += width;
        if (isLasting) Change(best.Top, height);
        return true;
    }

    public void Change(int top, int height)
    {
        _changedTop = Math.Min(_changedTop, top);
        _changedBottom = Math.Max(_changedBottom, top + height);
    }

    /// <param name="isDone">Nobody paints there any more, so the pixels go as soon as they are sent.</param>
    public void Change(SKRectI place, SKBitmap pixels, bool isDone)
    {
        var change = new PageChange(place.Left, place.Top, place.Width, place.Height, pixels.GetPixels());
        if (!_changes.Contains(change)) _changes.Add(change);
        if (isDone) _sent.Add(pixels);
    }

    /// <summary>Hands over what has changed since the last call, to be sent before the next.</summary>
    public void TakeChanges(List<PageChange> changes)
    {
        changes.Clear();
        if (_changedBottom > _changedTop)
            changes.Add(new(0, _changedTop, Size, _changedBottom - _changedTop, _bitmap!.GetAddress(0, _changedTop)));
        (_changedTop, _changedBottom) = (Size, 0);
        changes.AddRange(_changes);
        _changes.Clear();
    }

    /// <summary>To be called when the changes are sent.</summary>
    public void ForgetSent()
    {
        foreach (SKBitmap pixels in _sent) pixels.Dispose();
        _sent.Clear();
    }

    public void Clear()
    {
        _shelves.Clear();
        _bottom = 0;
    }

    public void Dispose()
    {
        ForgetSent();
        _bitmap?.Dispose();
    }

    private sealed class Shelf(int top, int height)
    {
        public readonly int Top = top, Height = height;
        public int Right;
    }
}
