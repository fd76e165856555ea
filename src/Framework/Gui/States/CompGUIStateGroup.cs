namespace ROzuredura;

/// <summary>Named looks of a part of a screen; code only says which one to show.</summary>
public sealed class CompGUIStateGroup : Component
{
    public Dictionary<string, GUIState> items = [];

    /// <summary>What the template looks like until the first call.</summary>
    public string selectedId = "";

    public string SelectedId => selectedId;

    protected override void WhenAuthored() => Refresh();

    /// <summary>The same id again shows the look again. One that the group does not know changes nothing.</summary>
    public void Apply(string p_Id)
    {
        selectedId = p_Id;
        Refresh();
    }

    private void Refresh()
    {
        if (!string.IsNullOrEmpty(selectedId) && items.TryGetValue(selectedId, out GUIState? state)) state.Apply();
    }
}
