using ROzuredura.Engine.Sequences;

namespace ROzuredura.Engine;

/// <summary>All that lives and moves. One stage belongs to one thread; tests step theirs by hand.</summary>
public sealed partial class Stage : IDisposable
{
    [ThreadStatic] private static Stage? _current;

    private readonly HookPass _frame = new(isLate: false), _lateFrame = new(isLate: true);
    private readonly List<Component> _firstFrames = [];
    private readonly List<Node> _kept = [];
    private string? _nextScene;
    private int _openCalls;

    public Stage(TemplateCatalog? templates = null)
    {
        _current = this;
        Templates = templates ?? new TemplateCatalog();
        Sequences = new SequenceRunner(this);
        App = new App(this);
        Input = new StageInput(this);
        Canvases = new CanvasList(this);
        Layout = new UiLayout(this);
        Sound = new Sound(this);
    }

    public static Stage Current => _current ?? throw new InvalidOperationException("This thread has no stage.");

    public StageTime Time { get; } = new();

    /// <summary>Chance for all that is only shown or fought, never for the player's state. A seeded one makes the same fight again.</summary>
    public Random Random { get; set; } = new();

    public EngineLog Log { get; } = new();
    public TemplateCatalog Templates { get; }
    public Display Display { get; } = new();
    public IReadOnlyList<Node> Roots => OwnRoots;
    public string SceneName { get; private set; } = "";
    public bool IsLoadingScene => _nextScene != null;

    /// <summary>How many hosts still owe this stage an answer. Who steps a stage by hand can wait for them between two frames.</summary>
    public int OpenCalls => Volatile.Read(ref _openCalls);

    /// <summary>The places in a frame where input arrives, rectangles settle and the picture is made.</summary>
    public event Action? InputDue, LayoutDue, DrawingDue;

    /// <summary>After a component's own derived values: whoever serves components by what they are can put others beside it.</summary>
    public event Action<Component>? Authored;

    /// <summary>Calls can also be made without any stage.</summary>
    internal static Stage? OfThread => _current;

    internal SequenceRunner Sequences { get; }
    internal List<Node> OwnRoots { get; } = [];

    public void Add(Node root)
    {
        if (root.Parent != null) throw new InvalidOperationException($"{root} already has a parent.");
        if (OwnRoots.Contains(root)) return;
        AuthorTree(root);
        OwnRoots.Add(root);
        Settle(root);
    }

    /// <summary>The root survives scene changes.</summary>
    public void Keep(Node root)
    {
        if (!_kept.Contains(root)) _kept.Add(root);
    }

    /// <summary>At the end of the frame all roots that are not kept make room for the scene's own.</summary>
    public void LoadScene(string name) => _nextScene = name;

    public Node? FindActive(string name)
    {
        foreach (Node root in OwnRoots)
        {
            if (!root.IsActive) continue;
            if (root.Name == name) return root;
            if (FindActive(root, name) is { } found) return found;
        }
        return null;
    }

    public void Frame(double realSeconds)
    {
        Time.Advance(realSeconds);
        App.BeginFrame();
        InputDue?.Invoke();
        Input.Step();
        RunFirstFrames();
        _frame.Run(this);
        Sequences.Step();
        RunFirstFrames();
        _lateFrame.Run(this);
        LayoutDue?.Invoke();
        Canvases.Fit();
        Layout.Settle();
        Sound.Step();
        DrawingDue?.Invoke();
        Sequences.StepAtEndOfFrame();
        ChangeScene();
        DestroyWaiting();
        App.EndFrame();
    }

    public void Dispose()
    {
        for (int i = OwnRoots.Count - 1; i >= 0; i = Math.Min(i, OwnRoots.Count) - 1) DestroyNow(OwnRoots[i]);
        if (_current == this) _current = null;
    }

    /// <summary>From any thread.</summary>
    internal void CountCall(int change) => Interlocked.Add(ref _openCalls, change);

    internal void Report(Component component, Exception exception) =>
        Log.Exception($"{component.GetType().Name} of {component.Node}", exception);

    private static Node? FindActive(Node parent, string name)
    {
        foreach (Node child in parent.OwnChildren)
        {
            if (!child.IsActive) continue;
            if (child.Name == name) return child;
            if (FindActive(child, name) is { } found) return found;
        }
        return null;
    }

    private void RunFirstFrames()
    {
        for (int i = 0; i < _firstFrames.Count; i++)
        {
            Component component = _firstFrames[i];
            component.Life &= ~LifeSteps.AwaitsFirstFrame;
            if (!component.IsRunning || component.Has(LifeSteps.HadFirstFrame)) continue;
            component.Life |= LifeSteps.HadFirstFrame;
            Call(component, static c => c.WhenFirstFrame());
        }
        _firstFrames.Clear();
    }

    private void ChangeScene()
    {
        if (_nextScene is not { } name) return;
        _nextScene = null;
        if (Templates.Find($"Scene/{name}") is not { } scene)
        {
            Log.Error($"There is no scene {name}.");
            return;
        }
        foreach (Node root in OwnRoots.ToArray())
            if (!_kept.Contains(root)) DestroyNow(root);
        SceneName = name;
        scene.Create();
    }
}
