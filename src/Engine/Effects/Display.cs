using System.Numerics;
using ROzuredura.Engine.Effects;

namespace ROzuredura.Engine;

/// <summary>Painted flat over what the cameras of lower order saw.</summary>
public interface ICanvasPainter
{
    int Order { get; }

    void Paint(Painter painter);
}

/// <summary>The picture that the cameras and canvases of a stage make together. It exists without a window too.</summary>
public sealed class Display
{
    private readonly List<ICanvasPainter> _canvases = [];
    private readonly List<Camera> _cameras = [];

    /// <summary>In pixels; a window keeps it up to date.</summary>
    public Vector2 Size { get; set; } = new(720, 1280);

    /// <summary>Pixels of a broad window on both sides of the picture. Only the world is seen there.</summary>
    public int Margin { get; set; }

    public WorldLight Light { get; set; } = new();

    /// <summary>Somebody will be there soon: a window paints the place ahead, while other things are seen.</summary>
    public void Expect(GroundLook place) => Expected.Add(place);

    /// <summary>These will be seen soon, too.</summary>
    public void Expect(IEnumerable<Sprite> pictures) => ExpectedPictures.AddRange(pictures);

    /// <summary>A new screen is to appear whole: for a moment the window keeps its last picture while parts of the next are being painted.</summary>
    public void AppearWhole() => IsNewScreen = true;

    /// <summary>A place is still being painted, and the one before it is seen in its stead.</summary>
    public bool IsPlaceMissing { get; internal set; }

    internal List<GroundLook> Expected { get; } = [];
    internal List<Sprite> ExpectedPictures { get; } = [];
    internal bool IsNewScreen { get; set; }

    /// <summary>In a crowd it counts that nobody has to be looked for when he leaves.</summary>
    internal HashSet<Model> Models { get; } = [];

    /// <summary>Looks that have come since the last picture.</summary>
    internal HashSet<ModelLook> Newcomers { get; } = [];

    internal List<Ground> Grounds { get; } = [];

    /// <summary>Later ones lie over earlier ones, and here too nobody has to be looked for.</summary>
    internal LinkedList<IWorldPicture> Pictures { get; } = [];

    public IReadOnlyList<Camera> Cameras => _cameras;
    public IReadOnlyList<ICanvasPainter> Canvases => _canvases;

    /// <summary>Canvases of equal order are painted in the order in which they were added.</summary>
    public void Add(ICanvasPainter canvas) => _canvases.Add(canvas);

    public void Remove(ICanvasPainter canvas) => _canvases.Remove(canvas);

    /// <summary>
    /// Nobody waits for a place now. Those that are expected will be passed by the time somebody looks again, and painting them would
    /// keep him from seeing the one where he is.
    /// </summary>
    internal void LookAway()
    {
        IsPlaceMissing = false;
        Expected.Clear();
    }

    /// <summary>Lowest order first; equals keep theirs.</summary>
    internal void Sort()
    {
        Sort(_cameras, static camera => camera.Order);
        Sort(_canvases, static canvas => canvas.Order);
    }

    internal void Add(Camera camera) => _cameras.Add(camera);

    internal void Remove(Camera camera) => _cameras.Remove(camera);

    internal void Add(Model model)
    {
        Models.Add(model);
        Newcomers.Add(model.Look);
    }

    internal void Remove(Model model) => Models.Remove(model);

    private static void Sort<T>(List<T> items, Func<T, int> order)
    {
        for (int i = 1; i < items.Count; i++)
        {
            T item = items[i];
            int place = i;
            for (; place > 0 && order(items[place - 1]) > order(item); place--) items[place] = items[place - 1];
            items[place] = item;
        }
    }
}
