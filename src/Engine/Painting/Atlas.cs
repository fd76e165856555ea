using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>A place in the atlas, in texture coordinates (v points down) and pixels.</summary>
internal readonly record struct Region(Vector2 Min, Vector2 Max, int Page, Vector2 Pixels)
{
    public bool IsEmpty => Pixels == default;
}

/// <summary>All that is drawn flat: panels, icons, portraits and letters, each painted when first asked for and as large as needed.</summary>
internal sealed class Atlas : IDisposable
{
    /// <summary>Above this many pages everything is painted anew, so that sizes nobody uses any more make room.</summary>
    private const int CrowdedPages = 6;

    /// <summary>
    /// Letters and small pictures come again and again. Larger ones are seen for a while, as a screen's background is: a page on which none of
    /// them was seen for some frames takes the next ones, and in the end it goes.
    /// </summary>
    private const int LargestLasting = 160, ForgottenAfter = 90, GoneAfter = 240;

    /// <summary>A new screen's pictures may keep a frame waiting so long. What takes longer is seen a frame later.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMilliseconds(8);

    /// <summary>And letters so much longer: a word with holes hurts more than a late frame.</summary>
    private static readonly TimeSpan LetterPatience = TimeSpan.FromMilliseconds(40);

    private readonly List<AtlasPage> _pages = [new(isLasting: true)];
    private readonly Dictionary<(Sprite, int Width, int Height), Region> _sprites = [];
    private readonly Dictionary<LetterKey, LetterMark> _letters = [];
    private readonly LetterBrush _brush = new();
    private readonly List<AtlasPainting> _painting = [];
    private TimeSpan _waited;
    private long _frame;

    /// <summary>Waits for what takes long to paint, so that nothing is missing.</summary>
    public bool IsPatient { get; init; }

    /// <summary>Hears of a picture that could not be painted, so that only that one is missing.</summary>
    public Action<Exception>? Failed { get; init; }

    /// <summary>Rises when all regions have become invalid.</summary>
    public int Generation { get; private set; }

    /// <summary>Something is not seen yet that was asked for since room was made.</summary>
    public bool HasGaps { get; private set; }

    public IReadOnlyList<AtlasPage> Pages => _pages;

    /// <summary>To be asked between frames only.</summary>
    public void MakeRoom()
    {
        _waited = default;
        HasGaps = false;
        _frame++;
        int kept = _pages.Count;
        while (IsForgotten(_pages[kept - 1], GoneAfter)) kept--;
        for (int page = _pages.Count - 1; page >= kept; page--)
        {
            Forget(page);
            _pages[page].Dispose();
            _pages.RemoveAt(page);
        }
        for (int page = 0; page < kept; page++)
            if (!_pages[page].IsEmpty && IsForgotten(_pages[page], GoneAfter)) Empty(page);
        if (_pages.Count <= CrowdedPages || _painting.Count > 0) return;
        foreach (AtlasPage page in _pages) page.Dispose();
        _pages.Clear();
        _pages.Add(new AtlasPage(isLasting: true));
        _sprites.Clear();
        _letters.Clear();
        Generation++;
    }

    /// <summary>
    /// The sprite painted at least as large as it will be seen; sizes close to
    /// each other share one picture. Until that is ready another size of it is seen, or nothing: the answer is empty.
    /// </summary>
    public Region Find(Sprite sprite, Vector2 pixels)
    {
        (int width, int height) = SizeFor(pixels);
        (Sprite, int, int) key = (sprite, width, height);
        if (_sprites.TryGetValue(key, out Region known))
        {
            if (!known.IsEmpty) _pages[known.Page].LastSeen = _frame;
            return known;
        }
        if (!IsPatient && sprite.Source?.IsReady(width, height) == false) return FindOtherSize(sprite);
        return _sprites[key] = Paint(sprite, width, height);
    }

    public LetterMark Find(LetterKey key)
    {
        ref LetterMark mark = ref CollectionsMarshal.GetValueRefOrAddDefault(_letters, key, out bool isKnown);
        if (!isKnown) mark = _brush.Paint(this, key);
        return mark;
    }

    /// <summary>What a picture is painted in to be seen in so many pixels.</summary>
    public static (int Width, int Height) SizeFor(Vector2 pixels) => (Step(pixels.X), Step(pixels.Y));

    /// <summary>To be called before pages are read.</summary>
    public void FinishPainting()
    {
        if (_painting.Count == 0) return;
        long start = Stopwatch.GetTimestamp();
        FinishPainting(IsPatient ? Timeout.InfiniteTimeSpan : Patience - _waited);
        _waited += Stopwatch.GetElapsedTime(start);
    }

    /// <summary>A new screen needs dozens of pictures in one frame, so all processors paint them.</summary>
    public Region Paint(int width, int height, Action<SKCanvas> paint)
    {
        Region region = Allocate(width, height, out SKPointI place);
        var painting = new AtlasPainting(_pages[region.Page], SKRectI.Create(place.X - 1, place.Y - 1, width + 2, height + 2), paint);
        _painting.Add(painting);
        Task.Run(painting.Begin);
        return region;
    }

    public void Dispose()
    {
        FinishPainting(Timeout.InfiniteTimeSpan);
        foreach (AtlasPage page in _pages) page.Dispose();
        _brush.Dispose();
    }

    /// <summary>Nothing vanishes while a window is drawn larger.</summary>
    private Region FindOtherSize(Sprite sprite)
    {
        Region best = default;
        foreach (((Sprite, int, int) key, Region region) in _sprites)
            if (key.Item1 == sprite && region.Pixels.X > best.Pixels.X) best = region;
        if (best.IsEmpty) HasGaps = true;
        else _pages[best.Page].LastSeen = _frame;
        return best;
    }

    private Region Paint(Sprite sprite, int width, int height) => Paint(width, height, canvas =>
    {
        canvas.Scale(width / sprite.Size.X, height / sprite.Size.Y);
        sprite.Paint(canvas);
    });

    /// <summary>Until all is painted, or the time is up. Helps from the end on, if only with small ones: others may be busy for long.</summary>
    private void FinishPainting(TimeSpan patience)
    {
        long start = Stopwatch.GetTimestamp();
        for (int i = _painting.Count - 1; i >= 0; i--)
            if (IsPatient || (_painting[i].Page.IsLasting && !IsLate(_painting[i]))) _painting[i].Begin();
        SpinWait wait = default;
        while (_painting.Exists(painting => !painting.IsDone && !IsLate(painting))) wait.SpinOnce();
        _painting.RemoveAll(painting => painting.TryEnd(Failed));
        HasGaps |= _painting.Count > 0;

        bool IsLate(AtlasPainting painting) => patience != Timeout.InfiniteTimeSpan
            && Stopwatch.GetElapsedTime(start) >= (painting.Page.IsLasting ? patience + LetterPatience : patience);
    }

    private Region Allocate(int width, int height, out SKPointI place)
    {
        bool isLasting = Math.Max(width, height) <= LargestLasting;
        place = default;
        int page = _pages.Count - 1;
        while (page >= 0 && (_pages[page].IsLasting != isLasting || !_pages[page].TryTake(width + 2, height + 2, out place))) page--;
        if (page < 0)
        {
            page = isLasting ? -1 : FindForgotten();
            if (page < 0)
            {
                page = _pages.Count;
                _pages.Add(new AtlasPage(isLasting));
            }
            _pages[page].TryTake(width + 2, height + 2, out place);
        }
        _pages[page].LastSeen = _frame;
        place.Offset(1, 1);
        Vector2 min = new(place.X, place.Y), size = new(width, height);
        return new(min / AtlasPage.Size, (min + size) / AtlasPage.Size, page, size);
    }

    /// <summary>An emptied page, or -1.</summary>
    private int FindForgotten()
    {
        int page = _pages.FindIndex(page => IsForgotten(page, ForgottenAfter));
        if (page >= 0) Empty(page);
        return page;
    }

    private bool IsForgotten(AtlasPage page, int frames) =>
        !page.IsLasting && page.LastSeen + frames < _frame && !IsBeingPainted(page);

    private bool IsBeingPainted(AtlasPage page) => _painting.Exists(painting => painting.Page == page);

    private void Empty(int page)
    {
        Forget(page);
        _pages[page].Clear();
    }

    private void Forget(int page)
    {
        foreach (((Sprite, int, int) key, Region region) in _sprites)
            if (region.Page == page) _sprites.Remove(key);
    }

    /// <summary>The next size in a row of sizes that grow by about an eighth.</summary>
    private static int Step(float pixels)
    {
        int size = Math.Clamp((int)MathF.Ceiling(pixels), 1, AtlasPage.Size - 2);
        int grain = Math.Max(1, (int)BitOperations.RoundUpToPowerOf2((uint)size) / 16);
        return Math.Min((size + grain - 1) / grain * grain, AtlasPage.Size - 2);
    }
}
