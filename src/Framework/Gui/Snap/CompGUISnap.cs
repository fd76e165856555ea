namespace ROzuredura;

/// <summary>Elements in a row that come to rest so that one of them lies exactly on a mark.</summary>
public abstract class CompGUISnap : Component, IBeginDrag, IEndDrag
{
    /// <summary>Where an element comes to rest.</summary>
    public required Node dock;
    public Button? moveLeftButton, moveRightButton;
    public int currentIndex;

    /// <summary>By the distance from the dock, in parts of the range: how large an element is, and how it is painted.</summary>
    public Curve? convexCurve;
    public Func<float, Color>? convexGradient;
    public float convexRange = 1;

    public SnapType snapType;
    public float snapDuration = 0.5f, snapSpeed, velocityLowerLimit;
    public Curve snapCurve = Curve.Smooth();

    /// <summary>An element lies on the dock.</summary>
    public readonly ConfiguredEvent<int> onSnap = new();

    protected readonly List<CompGUISnapItem> itemList = [];
    private Sequence? _glide;

    /// <summary>Along a curve in a fixed time, or at one speed.</summary>
    public enum SnapType { Lerp, Speed }

    protected abstract Node? Content { get; }
    protected abstract Vector2 Velocity { get; set; }

    protected bool IsDragging { get; private set; }
    protected bool IsMovingSnap { get; private set; }

    protected override void WhenCreated()
    {
        moveLeftButton?.onClick.Add(() => OnMoveButtonClicked(-1));
        moveRightButton?.onClick.Add(() => OnMoveButtonClicked(1));
    }

    protected override void WhenFirstFrame() => Collect_Items();

    protected override void WhenDisabled() => (IsDragging, IsMovingSnap) = (false, false);

    public virtual void OnBeginDrag(PointerEvent e)
    {
        StopSnap();
        Collect_Items();
        IsDragging = true;
    }

    public virtual void OnEndDrag(PointerEvent e) => IsDragging = false;

    public CompGUISnapItem? GetItem(int p_Index) => itemList.ElementAtOrDefault(p_Index);

    public abstract void OnMoveButtonClicked(int p_AddIndex);

    public void PlaySnap(int p_Index)
    {
        _glide?.Stop();
        _glide = StartSequence(CR_Snap(p_Index));
    }

    public void StopSnap()
    {
        _glide?.Stop();
        IsMovingSnap = false;
    }

    public Vector2 GetScreenToContentPos(Vector2 p_Screen) => Content!.Parent!.FromScreen(p_Screen);

    /// <summary>The place of the content that brings an element onto the dock.</summary>
    public Vector3 GetTargetItemContentPos(int p_TargetIndex)
    {
        Node content = Content!, frame = content.Parent!;
        return content.LocalPosition + frame.ToLocal(dock.Position) - frame.ToLocal(itemList[p_TargetIndex].Node.Position);
    }

    protected int Get_ClosestIndex()
    {
        int closest = currentIndex;
        float least = float.MaxValue;
        for (int i = 0; i < itemList.Count; i++)
        {
            float distance = Get_Distance(itemList[i]);
            if (distance < least) (closest, least) = (i, distance);
        }
        return closest;
    }

    protected void Refresh_Convex()
    {
        if (convexCurve == null) return;
        foreach (CompGUISnapItem item in itemList)
        {
            float part = Math.Clamp(Get_Distance(item) / convexRange, 0, 1);
            item.Node.LocalScale = new(convexCurve.Evaluate(part));
            if (convexGradient == null) continue;
            foreach (Graphic graphic in item.GraphicArray) graphic.color = convexGradient(part);
        }
    }

    protected void Collect_Items()
    {
        itemList.Clear();
        foreach (Node child in Content?.Children ?? [])
            if (child.ActiveSelf && child.Get<CompGUISnapItem>() is { } item) itemList.Add(item);
    }

    /// <summary>In the list's own units, however large the window is.</summary>
    private float Get_Distance(CompGUISnapItem p_Item)
    {
        Node frame = Content!.Parent!;
        return Vector3.Distance(frame.ToLocal(p_Item.Node.Position), frame.ToLocal(dock.Position));
    }

    /// <summary>Goes on while the game stands still.</summary>
    private IEnumerator<Wait> CR_Snap(int p_Index)
    {
        Collect_Items();
        if (Content is not { } content || itemList.Count == 0) yield break;
        IsMovingSnap = true;
        Velocity = default;
        currentIndex = Math.Clamp(p_Index, 0, itemList.Count - 1);
        yield return Wait.EndOfFrame;

        StageTime time = Stage.Current.Time;
        Vector3 start = content.LocalPosition, place = start, end = GetTargetItemContentPos(currentIndex);
        double startTime = time.Real;
        while (true)
        {
            float part = (float)(time.Real - startTime) / snapDuration;
            // What anchors make of the place may differ in its last digits, so the content itself is not asked.
            content.LocalPosition = place = snapType == SnapType.Lerp
                ? Get_TimedPlace(start, end, part)
                : Get_NextPlace(place, end, snapSpeed * time.RealDelta);
            if (snapType == SnapType.Lerp ? part >= 1 : place == end) break;
            yield return Wait.NextFrame;
        }
        Refresh_Convex();
        onSnap.Invoke(currentIndex);
        yield return Wait.NextFrame;
        IsMovingSnap = false;
        RulesLog.Info($"__index : {currentIndex}");
    }

    private Vector3 Get_TimedPlace(Vector3 p_Start, Vector3 p_End, float p_Part) =>
        p_Part >= 1 ? p_End : Vector3.Lerp(p_Start, p_End, Math.Clamp(snapCurve.Evaluate(p_Part), 0, 1));

    private static Vector3 Get_NextPlace(Vector3 p_Place, Vector3 p_End, float p_Step)
    {
        float left = Vector3.Distance(p_Place, p_End);
        return left <= p_Step ? p_End : p_Place + (p_End - p_Place) * (p_Step / left);
    }
}
