/*
 * Keeps one tab of a row selected and reports the choice through OnSelect. Bind gives each button
 * a handler that leads back to Select_Tab, which disables the other buttons, enables the chosen
 * one and then tells the listeners. Buttons obtained through Get_TabButton_List or Add_TabButton
 * are bound on the way.
 */
namespace ROzuredura;

/// <summary>A row of buttons of which one is selected.</summary>
public sealed class CompGUITabGroup : Component
{
    public required CompElementGroup compTabButtonGroup;
    public int tabIndex;

    public ConfiguredEvent<int> OnSelect { get; } = new();

    public int TabButtonCount => compTabButtonGroup.ElementCount;
    public int TabIndex => tabIndex;

    protected override void WhenCreated()
    {
        for (int i = 0; i < TabButtonCount; i++) Bind(i);
    }

    /// <summary>An index without a button is only noted.</summary>
    public void Select_Tab(int p_Index, bool p_Invoke)
    {
        tabIndex = p_Index;
        int count = TabButtonCount;
        if (tabIndex >= count) return;
        // The others are disabled first, so a content node shared by two tabs ends up visible.
        // With 3 buttons and index -1, all three are disabled, none is enabled, and listeners
        // receive -1.
        for (int i = 0; i < count; i++)
            if (i != tabIndex) Get_TabButton(i).Disable();
        if (tabIndex >= 0) Get_TabButton(tabIndex).Enable();
        if (p_Invoke && count > 0) OnSelect.Invoke(tabIndex);
        Node.Stage.Display.AppearWhole();
    }

    public void OnTabClicked(int p_Index) => Select_Tab(p_Index, true);

    public List<CompGUITabButton> Get_TabButton_List(int p_NeedCount)
    {
        int count = compTabButtonGroup.Get_Element_List(p_NeedCount).Count;
        return [.. Enumerable.Range(0, count).Select(Bind)];
    }

    public CompGUITabButton Get_TabButton(int p_Index) => compTabButtonGroup.Get_Element(p_Index).Get<CompGUITabButton>()!;

    public CompGUITabButton Add_TabButton()
    {
        compTabButtonGroup.Add();
        return Bind(TabButtonCount - 1);
    }

    private CompGUITabButton Bind(int p_Index)
    {
        CompGUITabButton button = Get_TabButton(p_Index);
        // Assigned rather than added, so binding a button again leaves it with one handler.
        button.onClick = () => Select_Tab(p_Index, true);
        return button;
    }
}
