/*
 * Ties one tab's button to its icon, label, content node and two looks. A press only runs onClick,
 * which the tab group assigns; the button never selects itself. The group answers by calling
 * Enable or Disable, and both end in Show.
 */
namespace ROzuredura;

public sealed class CompGUITabButton : Component
{
    public required Button button;
    public Image? iconImage;
    public Text? nameText;

    /// <summary>Shown while the tab is selected.</summary>
    public Node? content;
    public GUIState enableState = new(), disableState = new();
    public Action? onClick;

    public readonly record struct Data(Sprite? iconSprite, bool isStringId, string tabName, Node? content);

    public Sprite? IconSprite { get => iconImage?.sprite; set => iconImage?.sprite = value; }
    public string TabName { get => nameText?.text ?? ""; set => nameText?.text = value; }
    public Node? Content { get => content; set => content = value; }

    protected override void WhenCreated() => button.onClick.Add(() => onClick?.Invoke());

    /// <summary>
    /// Changes no visibility: new content follows the selection only from the next Enable or
    /// Disable.
    /// </summary>
    public void Set(Data p_Data)
    {
        IconSprite = p_Data.iconSprite;
        TabName = p_Data.isStringId ? JTableManager.Get_String(p_Data.tabName) : p_Data.tabName;
        Content = p_Data.content;
    }

    /// <summary>The selected tab cannot be pressed again.</summary>
    public void Enable() => Show(enableState, true);

    public void Disable() => Show(disableState, false);

    private void Show(GUIState p_State, bool p_IsSelected)
    {
        button.interactable = !p_IsSelected;
        p_State.Apply();
        // Comes after the state's items, so the selection has the last word if one of them also
        // switches the content node.
        content?.SetActive(p_IsSelected);
    }
}
