/*
 * Shows a list of names, keeps one of them selected, and runs the selected one's action on
 * confirming. Show matches the rows to the data, marks the default and scrolls to it. A click on a
 * row only moves the mark; OnConfirmButtonClicked acts on it and hides the list.
 */
namespace ROzuredura;

/// <summary>Lets the player choose one of several names and runs what belongs to it.</summary>
public sealed partial class JPopSelectionList : JPopPart
{
    public required Canvas canvas;
    public required Text titleText;
    public required Node compItemContainer;
    public required Func<JPopSelectionItem> compItemTemplate;
    public required CompScrollSlider compScrollSlider;

    private readonly List<JPopSelectionItem> _compItemList = [];
    private JPopSelectionItem? _selectedItem;

    public sealed record DataItem(string name, Action action);

    protected override void WhenCreated() => canvas.Node.SetActive(false);

    /// <summary>An open list is filled anew.</summary>
    public void Show(string p_Title, int p_DefaultIndex, List<DataItem> p_DataItemList)
    {
        titleText.text = p_Title;
        // Rows are kept between calls, and only the difference is created or destroyed: going from
        // five names to three destroys two rows.
        _compItemList.SyncCount(p_DataItemList.Count, Create_Item, static item => item.Node.Destroy());
        for (int i = 0; i < p_DataItemList.Count; i++) _compItemList[i].Set(p_DataItemList[i]);
        canvas.Node.SetActive(true);
        Hold_Ray(true);
        ForceAllow_UI(true);
        // p_DefaultIndex must be a valid index into the data, so the data must hold at least one
        // entry.
        _selectedItem = _compItemList[p_DefaultIndex];
        foreach (JPopSelectionItem item in _compItemList) item.Mark(item == _selectedItem);
        compScrollSlider.TargetRt = _selectedItem.Node;
        compScrollSlider.MoveToTarget();
    }

    public void OnSelectionItemClicked(JPopSelectionItem p_CompItem)
    {
        _selectedItem?.Mark(false);
        _selectedItem = p_CompItem;
        p_CompItem.Mark(true);
    }

    public void OnConfirmButtonClicked()
    {
        // The action runs while the list is still open; Hide follows it.
        _selectedItem?.action?.Invoke();
        Hide();
    }

    /// <summary>Without a choice.</summary>
    public void Hide()
    {
        canvas.Node.SetActive(false);
        Hold_Ray(false);
        ForceAllow_UI(false);
    }

    private JPopSelectionItem Create_Item()
    {
        JPopSelectionItem item = compItemTemplate();
        compItemContainer.Add(item.Node);
        return item;
    }
}
