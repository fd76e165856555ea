/*
 * Moves one thing at a time from compDraggable_List with the first finger. While nothing is held,
 * EachFrame waits for a touch to begin and lets Pick choose; after that the thing follows the
 * finger at the stored offset until the touch ends. Nothing is held when currentCompDraggable is
 * null or destroyed.
 */
namespace ROzuredura;

/// <summary>Drags a fixed set of things outside a battle.</summary>
public sealed class CompDrag : Component
{
    private static readonly HostStatic<CompDrag?> _instance = new(static () => null);

    public List<CompDraggable> compDraggable_List = [];
    public CompDraggable? currentCompDraggable;
    public Vector3 offset;

    /// <summary>The one that stands in the scene.</summary>
    public static CompDrag? Instance
    {
        get
        {
            // Searches the roots only if the remembered one is missing or destroyed. If none is
            // found, the result is null and the next access searches again.
            if (!_instance.Value.Exists())
                _instance.Value = Stage.Current.Roots.Select(static root => root.GetInChildren<CompDrag>())
                    .FirstOrDefault(static found => found != null);
            return _instance.Value;
        }
    }

    protected override void EachFrame()
    {
        if (JTouchInput.Instance.Get_FirstFingerInput() is not { } finger) return;
        if (!currentCompDraggable.Exists())
        {
            if (finger.touchPhase == TouchPhase.Began) Pick(finger.currentRayhitPosition);
            return;
        }
        switch (finger.touchPhase)
        {
            case TouchPhase.Moved or TouchPhase.Stationary:
                currentCompDraggable.Node.Position = finger.currentRayhitPosition + offset;
                break;
            case TouchPhase.Ended:
                currentCompDraggable.isDragging = false;
                currentCompDraggable = null;
                break;
        }
    }

    private void Pick(Vector3 p_Position)
    {
        // Each thing is measured against its own radius, and its edge still counts: at distance 1
        // a radius of 1 is enough. Among those in reach the nearest wins, and with none MinBy
        // gives null.
        currentCompDraggable = compDraggable_List
            .Where(draggable => Vector3.Distance(draggable.Node.Position, p_Position) <= draggable.radius)
            .MinBy(draggable => Vector3.Distance(draggable.Node.Position, p_Position));
        if (currentCompDraggable == null) return;
        currentCompDraggable.isDragging = true;
        offset = currentCompDraggable.Node.Position - p_Position;
    }
}
