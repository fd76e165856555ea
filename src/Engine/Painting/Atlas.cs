using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>A place in the atlas, in texture coordinates (v points down) and pixels.</summary>
internal readonly record struct Region(Vector2 Min, Vector2 Max, float Page, Vector2 Pixels)
{
    public bool IsEmpty => Pixels == default;
}

/// <summary>All that is drawn flat: panels, icons, portraits and letters, each painted when first asked for and as large as needed.</summary>
internal sealed class Atlas : IDisposable
{
    /// <summary>Above this many pages everything is painted anew, so that sizes nobody uses any more make room.</summary>
    private const int CrowdedPages = 6;

    private readonly List<AtlasPage> _pages = [new()];
    private readonly Dictionary<(Sprite, int Width, int Height), Region> _sprites = [];
    private readonly Dictionary<LetterKey, LetterMark> _letters = [];
    private readonly LetterBrush _brush = new();

    /// <summary>Waits for what takes long to paint, so that nothing is missing.</summary>
    public bool IsPatient { get; init; }

    /// <summary>Rises when all regions have become invalid.</summary>
    public int Generation { get; private set; }

    public IReadOnlyList<AtlasPage> Pages => _pages;

    /// <summary>To be asked between frames only.</summary>
    public void MakeRoom()
    {
        if (_pages.Count <= CrowdedPages) return;
        foreach (AtlasPage page in _pages) page.Dispose();
        _pages.Clear();
        _pages.Add(new AtlasPage());
        _sprites.Clear();
        _letters.Clear();
        Generation++;
    }

    /// <summary>
    /// The sprite painted at least as large as it will be seen; sizes close to
    /// each other share one picture. Empty while it is not ready.
    /// </summary>
    public Region Find(Sprite sprite, Vector2 pixels)
    {
        (Sprite, int, int) key = (sprite, Step(pixels.X), Step(pixels.Y));
        if (_sprites.TryGetValue(key, out Region known)) return known;
        return sprite.Source is { IsReady: false } && !IsPatient ? default : _sprites[key] = Paint(sprite, key.Item2, key.Item3);
    }

    public LetterMark Find(LetterKey key)
    {
        ref LetterMark mark = ref CollectionsMarshal.GetValueRefOrAddDefault(_letters, key, out bool isKnown);
        if (!isKnown) mark = _brush.Paint(this, key);
        return mark;
    }

    public Region Allocate(int width, int height, out SKCanvas canvas, out SKPointI place)
    {
        for (int page = _pages.Count - 1; ; page = _pages.Count - 1)
        {
            if (_pages[page].TryTake(width + 2, height + 2, out place))
            {
                place.Offset(1, 1);
                canvas = _pages[page].Canvas;
                Vector2 min = new(place.X, place.Y), size = new(width, height);
                return new(min / AtlasPage.Size, (min + size) / AtlasPage.Size, page, size);
            }
            _pages.Add(new AtlasPage());
        }
    }

    public void Dispose()
    {
        foreach (AtlasPage page in _pages) page.Dispose();
        _brush.Dispose();
    }

    /// <summary>The next size in a row of sizes that grow by about an eighth.</summary>
    private static int Step(float pixels)
    {
        int size = Math.Clamp((int)MathF.Ceiling(pixels), 1, AtlasPage.Size - 2);
        int grain = Math.Max(1, (int)BitOperations.RoundUpToPowerOf2((uint)size) / 16);
        return Math.Min((size + grain - 1) / grain * grain, AtlasPage.Size - 2);
    }

    private Region Paint(Sprite sprite, int width, int height)
    {
        Region region = Allocate(width, height, out SKCanvas canvas, out SKPointI place);
        canvas.Save();
        canvas.ClipRect(SKRect.Create(place.X - 1, place.Y - 1, width + 2, height + 2));
        canvas.Translate(place.X, place.Y);
        canvas.Scale(width / sprite.Size.X, height / sprite.Size.Y);
        sprite.Paint(canvas);
        canvas.Restore();
        return region;
    }
}
