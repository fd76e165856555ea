namespace ROzuredura;

/// <summary>Hands the presses on its element to another component.</summary>
public sealed class JUI_ButtonEvent : Component, IPointerDown, IPointerUp
{
    public Action<PointerEvent>? onPointerDown, onPointerUp;

    public void OnPointerDown(PointerEvent e) => onPointerDown?.Invoke(e);

    public void OnPointerUp(PointerEvent e) => onPointerUp?.Invoke(e);
}

/// <summary>Hands the drags on its element to another component.</summary>
public sealed class JUI_DragEvent : Component, IBeginDrag, IDrag, IEndDrag
{
    public Action<PointerEvent>? onBeginDrag, onDrag, onEndDrag;

    public void OnBeginDrag(PointerEvent e) => onBeginDrag?.Invoke(e);

    public void OnDrag(PointerEvent e) => onDrag?.Invoke(e);

    public void OnEndDrag(PointerEvent e) => onEndDrag?.Invoke(e);
}
