namespace ROzuredura;

/// <summary>Drags a fixed set of things outside a battle.</summary>
public sealed class CompDrag : Component
{
    public List<CompDraggable> compDraggable_List = [];

    private CompDraggable? _currentCompDraggable;
    private Vector3 _offset;

    protected override void EachFrame()
    {
        if (JTouchInput.Instance.Get_FirstFingerInput() is not { } finger) return;
        if (!_currentCompDraggable.Exists())
        {
            if (finger.touchPhase == TouchPhase.Began) Pick(finger.currentRayhitPosition);
            return;
        }
        switch (finger.touchPhase)
        {
            case TouchPhase.Moved or TouchPhase.Stationary:
                _currentCompDraggable.Node.Position = finger.currentRayhitPosition + _offset;
                break;
            case TouchPhase.Ended:
                _currentCompDraggable.isDragging = false;
                _currentCompDraggable = null;
                break;
        }
    }

    private void Pick(Vector3 p_Position)
    {
        _currentCompDraggable = compDraggable_List
            .Where(draggable => Vector3.Distance(draggable.Node.Position, p_Position) <= draggable.radius)
            .MinBy(draggable => Vector3.Distance(draggable.Node.Position, p_Position));
        if (_currentCompDraggable == null) return;
        _currentCompDraggable.isDragging = true;
        _offset = _currentCompDraggable.Node.Position - p_Position;
    }
}
