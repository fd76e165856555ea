using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>What a handler hears of the pointer. One object is used again for every call: keep its values, not the object.</summary>
public sealed class PointerEvent
{
    /// <summary>Pixels from the window's lower left corner.</summary>
    public Vector2 Position { get; internal set; }

    public Vector2 PressPosition { get; internal set; }
    public Vector2 Delta { get; internal set; }

    /// <summary>Notches of the wheel.</summary>
    public Vector2 Scroll { get; internal set; }

    /// <summary>The object of the topmost graphic that was pressed.</summary>
    public Node? PressTarget { get; internal set; }
    public bool IsDragging { get; internal set; }

    internal bool IsPassedOn { get; set; }

    /// <summary>Called when a drag begins: it belongs to the next handler above instead.</summary>
    public void PassOn() => IsPassedOn = true;
}
