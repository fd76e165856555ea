using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>
/// Moves a content that is larger than its window: by drag, with inertia,
/// and by the wheel. It goes on while the game stands still.
/// </summary>
public sealed class ScrollView : Component, IBeginDrag, IDrag, IEndDrag, IScroll
{
    private const float SlowestSpeed = 2, WheelStep = 110, Pull = 0.55f;

    private Vector2 _lastPlace, _lastRoom, _grip;
    private bool _isDragging;

    /// <summary>What moves. Its parent is the window through which it is seen.</summary>
    public required Node content { get; init; }

    public bool horizontal { get; set; }
    public bool vertical { get; set; } = true;
    public bool inertia { get; set; } = true;

    /// <summary>The share of its speed that a coasting content keeps in a second.</summary>
    public float decelerationRate { get; set; } = 0.1f;

    /// <summary>The content gives a little at its ends and swings back.</summary>
    public bool isElastic { get; set; } = true;

    /// <summary>Shown while there is something to scroll; it gets the length and the place that fit.</summary>
    public Node? bar { get; set; }

    public ConfiguredEvent<Vector2> onValueChanged { get; } = new();

    public Node viewport => content.Parent!;

    private Vector2 Place
    {
        get => new(content.LocalPosition.X, content.LocalPosition.Y);
        set => content.LocalPosition = new(value, content.LocalPosition.Z);
    }

    /// <summary>Units a second. Coasting ends at exactly zero.</summary>
    public Vector2 velocity { get; set; }

    /// <summary>(0, 1) shows the upper left end of the content, (1, 0) the lower right one.</summary>
    public Vector2 normalizedPosition
    {
        get
        {
            (Vector2 low, Vector2 high) = Limits();
            Vector2 room = high - low, place = Place - low;
            return new(room.X > 0.01f ? 1 - place.X / room.X : 0, room.Y > 0.01f ? 1 - place.Y / room.Y : 1);
        }
        set
        {
            (Vector2 low, Vector2 high) = Limits();
            Vector2 place = low + (high - low) * (Vector2.One - value);
            Place = new(horizontal ? place.X : Place.X, vertical ? place.Y : Place.Y);
        }
    }

    /// <summary>Brings an element into view and stops there; `align` tells where in the window it comes to lie, from 0 (left, below) to 1.</summary>
    public void ScrollTo(Node element, float align = 0.5f)
    {
        Node.SettleLayout();
        RectShape window = viewport.Rect!, shape = element.Rect!;
        Vector3 corner = viewport.ToLocal(element.ToWorld(new(shape.Min, 0)));
        Vector2 wanted = window.Min + (window.Size - shape.Size) * align;
        (Vector2 low, Vector2 high) = Limits();
        Vector2 place = Vector2.Clamp(Place + wanted - new Vector2(corner.X, corner.Y), low, high);
        velocity = default;
        Place = new(horizontal ? place.X : Place.X, vertical ? place.Y : Place.Y);
    }

    /// <summary>A list that lies in another one leaves the other direction to it.</summary>
    public void OnBeginDrag(PointerEvent e)
    {
        Vector2 way = e.Position - e.PressPosition;
        if (horizontal != vertical
            && horizontal != Math.Abs(way.X) > Math.Abs(way.Y)
            && Handlers.Nearest<IDrag>(Node.Parent)?.Get<ScrollView>() is { } outer
            && outer.horizontal == !horizontal)
        {
            e.PassOn();
            return;
        }
        _isDragging = true;
        velocity = default;
        Vector2 start = e.PressPosition + way * Math.Min(1, EventSystem.DragThreshold * Node.Stage.Canvases.PixelsPerUnit / way.Length());
        _grip = viewport.FromScreen(start) - Place;
    }

    public void OnDrag(PointerEvent e)
    {
        if (!_isDragging) return;
        (Vector2 low, Vector2 high) = Limits();
        Vector2 wanted = viewport.FromScreen(e.Position) - _grip, inside = Vector2.Clamp(wanted, low, high);
        Vector2 size = viewport.Rect!.Size, beyond = wanted - inside;
        if (isElastic) inside += beyond * Pull * size / (Vector2.Abs(beyond) * Pull + size);
        Place = new(horizontal ? inside.X : Place.X, vertical ? inside.Y : Place.Y);
    }

    public void OnEndDrag(PointerEvent e) => _isDragging = false;

    public void OnScroll(PointerEvent e)
    {
        Vector2 way = vertical ? new(e.Scroll.X, -e.Scroll.Y) : new(e.Scroll.X - e.Scroll.Y, 0);
        if (inertia) velocity += way * WheelStep * -MathF.Log(decelerationRate);
        else Place = Vector2.Clamp(Place + way * WheelStep, Limits().Low, Limits().High);
    }

    protected internal override void WhenDisabled()
    {
        _isDragging = false;
        velocity = default;
    }

    protected internal override void EachLateFrame()
    {
        float seconds = Node.Stage.Time.RealDelta;
        (Vector2 low, Vector2 high) = Limits();
        if (_isDragging) MeasureSpeed(seconds);
        else if (_lastRoom != high - low) Place = Vector2.Clamp(Place, low, high);
        else Coast(seconds, low, high);
        if (Place == _lastPlace && _lastRoom == high - low) return;
        _lastPlace = Place;
        _lastRoom = high - low;
        ShowBar();
        onValueChanged.Invoke(normalizedPosition);
    }

    /// <summary>The places of the content at which it still fills the window. One that is smaller stays at the upper left.</summary>
    private (Vector2 Low, Vector2 High) Limits()
    {
        RectShape window = viewport.Rect!, inner = content.Rect!;
        Vector2 high = window.Min - inner.Min, low = high + window.Size - inner.Size;
        return (new(Math.Min(low.X, high.X), low.Y), new(high.X, Math.Max(low.Y, high.Y)));
    }

    private void MeasureSpeed(float seconds)
    {
        if (seconds <= 0 || !inertia) return;
        velocity = Vector2.Lerp(velocity, (Place - _lastPlace) / seconds, Math.Min(1, seconds * 12));
    }

    private void Coast(float seconds, Vector2 low, Vector2 high)
    {
        if (Node.Stage.Input.Events.IsHolding(Node)) velocity = default;
        Vector2 place = Place;
        (place.X, float x) = horizontal ? Coast(place.X, velocity.X, low.X, high.X, seconds) : (place.X, 0);
        (place.Y, float y) = vertical ? Coast(place.Y, velocity.Y, low.Y, high.Y, seconds) : (place.Y, 0);
        velocity = new(x, y);
        if (place != Place) Place = place;
    }

    private (float Place, float Speed) Coast(float place, float speed, float low, float high, float seconds)
    {
        float end = Math.Clamp(place, low, high);
        if (place != end)
        {
            float back = end + (place - end) * MathF.Exp(-14 * seconds);
            return MathF.Abs(back - end) < 0.5f || !isElastic ? (end, 0) : (back, 0);
        }
        if (speed == 0) return (place, 0);
        float kept = speed * MathF.Pow(decelerationRate, seconds), next = place + speed * seconds;
        if (MathF.Abs(kept) < SlowestSpeed) return (place, 0);
        return next > low && next < high ? (next, kept) : (Math.Clamp(next, low, high), 0);
    }

    private void ShowBar()
    {
        if (bar?.Rect is not { } rect) return;
        Vector2 shown = Vector2.Min(viewport.Rect!.Size / Vector2.Max(content.Rect!.Size, Vector2.One), Vector2.One), at = normalizedPosition;
        bar.SetActive((vertical ? shown.Y : shown.X) < 1);
        Vector2 start = (Vector2.One - shown) * at;
        rect.AnchorMin = vertical ? new(rect.AnchorMin.X, start.Y) : new(start.X, rect.AnchorMin.Y);
        rect.AnchorMax = vertical ? new(rect.AnchorMax.X, start.Y + shown.Y) : new(start.X + shown.X, rect.AnchorMax.Y);
    }
}
