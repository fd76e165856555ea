using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>
/// Turns what the player does into calls on the interface: to the topmost
/// graphic that catches touches, or the nearest handler above it.
/// </summary>
public sealed class EventSystem
{
    /// <summary>Farther than this, in canvas units, a press becomes a drag.</summary>
    public const float DragThreshold = 10;

    /// <summary>Two taps on one place within so many seconds are meant for one thing.</summary>
    private const double DoubleTapSeconds = 0.3;

    private readonly Stage _stage;
    private readonly StageInput _input;
    private readonly PointerEvent _event = new();
    private Node? _pressed, _clickable, _dragged, _lastClicked;
    private Vector2 _last, _lastClickPosition;
    private double _lastClickTime = double.MinValue;

    internal EventSystem(Stage stage, StageInput input) => (_stage, _input) = (stage, input);

    /// <summary>Off, the interface is deaf; what is pressed at that moment is let go without a click.</summary>
    public bool Enabled
    {
        get;
        set
        {
            field = value;
            if (value) return;
            LetGo();
            Focus = null;
            Hover(null);
        }
    } = true;

    /// <summary>The object of the topmost graphic that catches touches under the pointer.</summary>
    public Node? Hovered { get; private set; }

    public bool IsPointerOverUi => Hovered.Exists();

    /// <summary>A press here would do something.</summary>
    public bool IsPointerOverControl => Handlers.Nearest<IPointerClick>(Hovered)?.Get<Control>() is { interactable: true };

    /// <summary>Whom the last touch clicked, if anybody.</summary>
    public Node? Clicked { get; private set; }

    /// <summary>Who receives the keyboard.</summary>
    public ITyping? Focus
    {
        get;
        set
        {
            if (field == value) return;
            ITyping? former = field;
            field = value;
            former?.OnFocus(false);
            value?.OnFocus(true);
        }
    }

    /// <summary>A button, a toggle or a list was used, whatever it is for.</summary>
    public event Action<Control>? ControlUsed;

    /// <summary>The second of two quick taps does not reach what has appeared under the first one.</summary>
    public bool IsMeantForWhatIsGone(Node? target) =>
        _stage.Time.Real - _lastClickTime < DoubleTapSeconds && Handlers.Nearest<IPointerClick>(target) != _lastClicked
            && Vector2.Distance(_input.Pointer.Position, _lastClickPosition) <= DragThreshold * _stage.Canvases.PixelsPerUnit;

    /// <summary>The press that lasts will not end in a click.</summary>
    public void ForgetClick() => _clickable = null;

    internal void TellUsed(Control control) => ControlUsed?.Invoke(control);

    internal bool IsPressing(Node node) => _pressed == node && Handlers.IsWithin(Hovered, node);

    /// <summary>A press that began on the object or on anything below it still lasts.</summary>
    internal bool IsHolding(Node node) => _input.Pointer.IsDown && Handlers.IsWithin(_event.PressTarget, node);

    internal void Press()
    {
        Node? target = Pick();
        Hover(target);
        if (IsMeantForWhatIsGone(target)) return;
        if (Focus is Component focused && !Handlers.IsWithin(target, focused.Node)) Focus = null;
        _last = _event.PressPosition = _input.Pointer.Position;
        _event.PressTarget = target;
        _clickable = Handlers.Nearest<IPointerClick>(target);
        _pressed = Handlers.Nearest<IPointerDown>(target) ?? _clickable;
        Tell<IPointerDown>(_pressed, static (handler, e) => handler.OnPointerDown(e));
    }

    internal void Move()
    {
        Hover(Pick());
        if (!_input.Pointer.IsDown || !_event.PressTarget.Exists()) return;
        Vector2 point = _input.Pointer.Position;
        if (!_event.IsDragging && (Vector2.Distance(point, _event.PressPosition) <= DragThreshold * _stage.Canvases.PixelsPerUnit || !BeginDrag()))
            return;
        _event.Delta = point - _last;
        _last = point;
        Tell<IDrag>(_dragged, static (handler, e) => handler.OnDrag(e));
    }

    internal void Release()
    {
        Node? target = Pick();
        Hover(target);
        Node? clicked = _clickable != null && Handlers.Nearest<IPointerClick>(target) == _clickable ? _clickable : null;
        Clicked = clicked;
        if (clicked != null) (_lastClicked, _lastClickTime, _lastClickPosition) = (clicked, _stage.Time.Real, _input.Pointer.Position);
        LetGo(clicked);
    }

    internal void Scroll(Vector2 notches)
    {
        Hover(Pick());
        _event.Scroll = notches;
        Tell<IScroll>(Handlers.Nearest<IScroll>(Hovered), static (handler, e) => handler.OnScroll(e));
    }

    internal void KeyDown(Key key, bool isRepeat)
    {
        if (!Enabled) return;
        if (Focus is { } focus)
        {
            if (key == Key.Escape && focus.NeedsEscape) _input.Keys.IsBackSpent = true;
            focus.OnKey(key, _input.Keys);
        }
        else if (!isRepeat && key is Key.Return or Key.KeypadEnter && _stage.Canvases.FindConfirmButton() is { } button)
        {
            Tell<ISubmit>(button.Node, static (handler, _) => handler.OnSubmit());
        }
    }

    internal void Type(string text) => Focus?.OnTyped(text);

    internal void Compose(string text) => Focus?.OnComposing(text);

    /// <summary>Things also move under a pointer that rests.</summary>
    internal void Refresh() => Hover(Pick());

    private Node? Pick() => Enabled ? _stage.Canvases.Pick(_input.Pointer.Position) : null;

    /// <summary>Who takes the drag ends a press that belongs to somebody else, so that scrolling over a button does not click it.</summary>
    private bool BeginDrag()
    {
        Node? handler = Handlers.Nearest<IDrag>(_event.PressTarget);
        for (; handler != null; handler = Handlers.Nearest<IDrag>(handler.Parent))
        {
            _event.IsPassedOn = false;
            Tell<IBeginDrag>(handler, static (drag, e) => drag.OnBeginDrag(e));
            if (!_event.IsPassedOn) break;
        }
        if (handler == null) return false;
        _dragged = handler;
        _event.IsDragging = true;
        if (_pressed == handler) return true;
        Tell<IPointerUp>(_pressed, static (up, e) => up.OnPointerUp(e));
        _pressed = _clickable = null;
        return true;
    }

    private void LetGo(Node? clicked = null)
    {
        Node? pressed = _pressed, dragged = _dragged;
        _pressed = _clickable = _dragged = null;
        Tell<IPointerUp>(pressed, static (handler, e) => handler.OnPointerUp(e));
        Tell<IPointerClick>(clicked, static (handler, e) => handler.OnPointerClick(e));
        Tell<IEndDrag>(dragged, static (handler, e) => handler.OnEndDrag(e));
        _event.IsDragging = false;
        _event.PressTarget = null;
    }

    private void Hover(Node? target)
    {
        Node? former = Hovered;
        if (target == former) return;
        Hovered = target;
        for (Node? node = former; node != null && !Handlers.IsWithin(target, node); node = node.Parent)
            Tell<IPointerExit>(node, static (handler, e) => handler.OnPointerExit(e));
        for (Node? node = target; node != null && !Handlers.IsWithin(former, node); node = node.Parent)
            Tell<IPointerEnter>(node, static (handler, e) => handler.OnPointerEnter(e));
    }

    private void Tell<T>(Node? node, Action<T, PointerEvent> call) where T : class
    {
        if (node == null) return;
        _event.Position = _input.Pointer.Position;
        Handlers.Call(_stage, node, _event, call);
    }
}
