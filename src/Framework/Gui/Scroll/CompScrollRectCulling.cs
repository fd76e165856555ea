/*
 * Empties the elements of a list that lie outside the viewport and fills those inside. Items
 * register when enabled and leave when disabled; this and scrolling only raise flags, so
 * EachLateFrame does the work once for all changes of a frame. Refresh keeps a window over the
 * sorted items, given by _startIndex and _activeCount, and shifts its ends until it covers what is
 * seen.
 */
namespace ROzuredura;

/// <summary>Keeps only those elements of a long list filled that are in sight.</summary>
[FrameOrder(10)]
public sealed class CompScrollRectCulling : Component
{
    public required ScrollView scrollRect;

    private readonly List<CompCullingItem> _items = [];
    private CompCullingItem[] _sortedItems = [];
    private Rect _viewPortWorldRect;
    private int _startIndex, _activeCount;
    private bool _needRefresh, _needCalcIndex;

    protected override void WhenEnabled() => scrollRect.onValueChanged.AddListener(OnValueChanged);

    protected override void WhenDisabled()
    {
        scrollRect.onValueChanged.RemoveListener(OnValueChanged);
        // Scrolling goes unheard while this is disabled, so the next refresh sorts and searches
        // from scratch.
        _needCalcIndex = true;
    }

    protected override void EachLateFrame()
    {
        if (!_needRefresh) return;
        Refresh();
        _needRefresh = false;
    }

    public void AddItem(CompCullingItem p_CompCullingItem)
    {
        _items.Add(p_CompCullingItem);
        _needRefresh = _needCalcIndex = true;
    }

    public void RemoveItem(CompCullingItem p_CompCullingItem)
    {
        _items.Remove(p_CompCullingItem);
        _needRefresh = _needCalcIndex = true;
    }

    /// <summary>The elements in sight stand side by side, so their window mostly slides. After a leap it is found anew.</summary>
    public void Refresh()
    {
        _viewPortWorldRect = scrollRect.viewport.Get_WorldRect();
        bool isNew = _needCalcIndex;
        if (isNew) CalcOrder();
        // The end is exclusive. If the window held items 3 to 6 and now 5 to 8 are seen, the start
        // moves to 5 and the end from 7 to 9.
        int end = _startIndex + _activeCount;
        while (_startIndex < end && !IsSeen(_startIndex)) _startIndex++;
        // Nothing of the old window is seen, or it was empty. FindIndex gives -1 when no item is
        // in sight; Max makes that 0 and the window stays empty.
        if (_startIndex == end) _startIndex = end = Math.Max(0, Array.FindIndex(_sortedItems, IsSeen));
        while (_startIndex > 0 && IsSeen(_startIndex - 1)) _startIndex--;
        while (end < _sortedItems.Length && IsSeen(end)) end++;
        while (end > _startIndex && !IsSeen(end - 1)) end--;
        _activeCount = end - _startIndex;
        if (isNew) RulesLog.Info($"ActiveCount : {_activeCount}");
        for (int i = 0; i < _sortedItems.Length; i++) Show(i, i >= _startIndex && i < end);
    }

    private void Show(int p_Index, bool p_IsActive)
    {
        _sortedItems[p_Index].SetActiveChild(p_IsActive);
        _sortedItems[p_Index].Node.Name = $"Item{p_Index}({(p_IsActive ? "Active" : "Deactive")})";
    }

    private void OnValueChanged(Vector2 p_Position) => _needRefresh = true;

    private void CalcOrder()
    {
        _needCalcIndex = false;
        // IsSeen measures the places of the items, so the layout is settled before the search.
        Node.SettleLayout();
        // By group, then by place among siblings. The window only grows to neighbours, so this
        // order has to match the one on screen.
        _sortedItems = [.. _items.OrderBy(static item => item.GetOrder()).ThenBy(static item => item.Node.SiblingIndex)];
        (_startIndex, _activeCount) = (0, 0);
    }

    private bool IsSeen(int p_Index) => IsSeen(_sortedItems[p_Index]);

    private bool IsSeen(CompCullingItem p_Item)
    {
        Rect rect = p_Item.Node.Get_WorldRect(), view = _viewPortWorldRect;
        // The comparisons are strict: an item from 100 to 120 only touches a view from 0 to 100
        // and counts as unseen.
        return rect.x < view.x + view.width && view.x < rect.x + rect.width && rect.y < view.y + view.height && view.y < rect.y + rect.height;
    }
}
