namespace ROzuredura;

/// <summary>How the console is opened, and what runs without opening it.</summary>
public sealed partial class JCheater
{
    private const float HoldSeconds = 0.2f;

    private Vector2 _heldPlace;
    private double _heldSince;

    /// <summary>F4 opens and closes it, F5 does the last thing once more, and F6 the one before.</summary>
    private void Follow_Keys()
    {
        if (Node.Stage.Input.Events.Focus != null) return;
        Keyboard keys = Node.Stage.Keys;
        if (keys.WasPressed(Key.F4))
        {
            if (IsShow) DoHide();
            else DoShow();
        }
        if (keys.WasPressed(Key.F5)) _lastAction?.Invoke();
        else if (keys.WasPressed(Key.F6)) _prevLastAction?.Invoke();
        JCheaterItem[] called =
            [.. _category_Dic.Values.SelectMany(static category => category.item_List).Where(item => item.keyCode != Key.None && keys.WasPressed(item.keyCode))];
        foreach (JCheaterItem item in called) item.button.onClick.Invoke();
    }

    /// <summary>A finger, or the mouse button, that is held still in the middle of the upper edge.</summary>
    private bool IsHeldAtTopEdge()
    {
        Pointer pointer = Node.Stage.Pointer;
        double now = Node.Stage.Time.Real;
        if (!pointer.IsDown || pointer.WasPressed || pointer.Position != _heldPlace) (_heldPlace, _heldSince) = (pointer.Position, now);
        Vector2 part = pointer.Position / Node.Stage.Display.Size;
        return pointer.IsDown && now > _heldSince + HoldSeconds && part is { X: > 0.3f and < 0.7f, Y: > 0.8f };
    }
}
