using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>All canvases of a stage. They are 720 units wide; where the window is too broad for that, 1080 high.</summary>
public sealed class CanvasList
{
    private const float Width = 720, LeastHeight = 1080;

    private readonly Stage _stage;
    private readonly List<Canvas> _canvases = [];

    internal CanvasList(Stage stage) => _stage = stage;

    public Vector2 Size => _stage.Display.Size / PixelsPerUnit;

    public float PixelsPerUnit => Math.Min(_stage.Display.Size.X / Width, _stage.Display.Size.Y / LeastHeight);

    /// <summary>The object of the topmost graphic or control that catches touches at this place on the screen, as if some canvases were not there.</summary>
    public Node? Pick(Vector2 pixels, params ReadOnlySpan<Node> without)
    {
        Sort();
        for (int i = _canvases.Count - 1; i >= 0; i--)
            if (_canvases[i].IsApart && !without.Contains(_canvases[i].Node) && CanvasWalk.Pick(_canvases[i], pixels) is { } found) return found;
        return null;
    }

    /// <summary>Something else would get a touch in the middle of the object.</summary>
    public bool IsCovered(Node node) => Pick(node.CenterOnScreen()) is { } touched && !Handlers.IsWithin(touched, node);

    internal void Add(Canvas canvas)
    {
        _canvases.Add(canvas);
        _stage.Display.Add(canvas);
    }

    internal void Remove(Canvas canvas)
    {
        _canvases.Remove(canvas);
        _stage.Display.Remove(canvas);
    }

    internal void Fit()
    {
        for (int i = 0; i < _canvases.Count; i++) _canvases[i].Fit();
    }

    /// <summary>The uppermost button that Return presses and that nothing covers.</summary>
    internal Button? FindConfirmButton()
    {
        Sort();
        var buttons = new List<Button>();
        for (int i = _canvases.Count - 1; i >= 0; i--)
        {
            buttons.Clear();
            _canvases[i].Node.GetAllInChildren(buttons);
            foreach (Button button in buttons)
                if (button is { isConfirm: true, interactable: true, IsRunning: true }
                    && Handlers.IsWithin(Pick(button.Node.CenterOnScreen()), button.Node))
                    return button;
        }
        return null;
    }

    /// <summary>Mostly in order already; equals keep theirs.</summary>
    private void Sort()
    {
        for (int i = 1; i < _canvases.Count; i++)
        {
            Canvas canvas = _canvases[i];
            int place = i;
            while (place > 0 && _canvases[place - 1].Order > canvas.Order) _canvases[place] = _canvases[--place];
            _canvases[place] = canvas;
        }
    }
}
