using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>One square picture filled shelf by shelf.</summary>
internal sealed class AtlasPage(bool isLasting) : IDisposable
{
    public const int Size = 2048;

    private readonly SKBitmap _bitmap = new(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul), SKBitmapAllocFlags.ZeroPixels);
    private readonly List<Shelf> _shelves = [];
    private int _bottom, _changedTop = Size, _changedBottom;
    private bool _wasUsed;

    public bool IsLasting => isLasting;

    /// <summary>The last frame in which one of its larger pictures was asked for.</summary>
    public long LastSeen { get; set; }

    public IntPtr Pixels => _bitmap.GetPixels();

    /// <summary>Other threads may paint other parts meanwhile.</summary>
    public SKSurface Open(SKRectI part)
    {
        var info = new SKImageInfo(part.Width, part.Height, _bitmap.ColorType, _bitmap.AlphaType);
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
        if (_wasUsed) _bitmap.Erase(SKColors.Transparent, SKRectI.Create(place.X, place.Y, width, height));
        Change(best.Top, height);
        return true;
    }

    public void Change(int top, int height)
    {
        _changedTop = Math.Min(_changedTop, top);
        _changedBottom = Math.Max(_changedBottom, top + height);
    }

    /// <summary>The rows changed since the last call.</summary>
    public bool TakeChanges(out int top, out int height)
    {
        (top, height) = (_changedTop, _changedBottom - _changedTop);
        (_changedTop, _changedBottom) = (Size, 0);
        return height > 0;
    }

    /// <summary>What was painted makes room for the next pictures one by one: to wipe a whole page takes longer than a frame has.</summary>
    public void Clear()
    {
        _wasUsed = true;
        _shelves.Clear();
        _bottom = 0;
    }

    public void Dispose() => _bitmap.Dispose();

    private sealed class Shelf(int top, int height)
    {
        public readonly int Top = top, Height = height;
        public int Right;
    }
}
