/*
 * Brings a scroll view to rest with an element on the dock. The base class does the glide;
 * EachFrame watches the view's velocity and starts a glide once coasting has become slow or has
 * ended. While a glide runs, IsMovingSnap keeps EachFrame from starting another.
 */
namespace ROzuredura;

/// <summary>Lets the scroll view on its object come to rest on an element.</summary>
public sealed class CompGUISnapScroll : CompGUISnap
{
    public bool playOnEnable = true;

    private ScrollView? _scrollRect;
    private bool _wasMoving;

    public CompGUISnapScroll() => (snapSpeed, velocityLowerLimit) = (200, 200);

    protected override Node? Content => _scrollRect?.content;
    protected override Vector2 Velocity { get => _scrollRect!.velocity; set => _scrollRect!.velocity = value; }

    protected override void WhenCreated()
    {
        _scrollRect = Node.Get<ScrollView>();
        base.WhenCreated();
    }

    protected override void WhenEnabled()
    {
        if (playOnEnable) PlaySnap(currentIndex);
    }

    protected override void EachFrame()
    {
        if (_scrollRect == null || itemList.Count == 0) return;
        bool isCoasting = Velocity != default;
        if (IsDragging || IsMovingSnap || isCoasting) Refresh_Convex();
        if ((IsDragging && !IsMovingSnap) || isCoasting) currentIndex = Get_ClosestIndex();
        // The end of the list stops it at once.
        bool isStopping = isCoasting ? Velocity.Length() < velocityLowerLimit : _wasMoving;
        // With a limit of 200, a speed that drops from 900 to 0 is never seen as slow coasting;
        // the remembered flag still starts the snap in the next frame.
        _wasMoving = isCoasting && !IsMovingSnap;
        if (isStopping && !IsDragging && !IsMovingSnap) PlaySnap(Get_ClosestIndex());
    }

    /// <summary>
    /// The template has to return a node with a CompGUISnapItem. The item is listed at once, so it
    /// can be reached before Collect_Items next rebuilds the list.
    /// </summary>
    public CompGUISnapItem AddItem(Func<Node> p_Template)
    {
        Node element = p_Template();
        _scrollRect!.content.Add(element);
        element.SetActive(true);
        CompGUISnapItem item = element.Get<CompGUISnapItem>()!;
        itemList.Add(item);
        return item;
    }

    /// <summary>
    /// CR_Snap clamps the index, so a step past the last element snaps to the last one again.
    /// </summary>
    public override void OnMoveButtonClicked(int p_AddIndex) => PlaySnap(currentIndex + p_AddIndex);
}
