/*
 * Holds the ids of the formations for one team size and an index into them, and hands the chosen
 * one to the CompGUIFormation that draws it. Call SetFormationIdArray before SetCurrentIndex,
 * which searches that list. Prev and Next redraw at once, while after SetCurrentIndex or
 * SetCharIdArray the caller has to call Refresh.
 */
namespace ROzuredura;

/// <summary>Leafs through the formations that fit a team.</summary>
public sealed class CompGUIFormationSelector : Component
{
    /// <summary>One mark for each formation, and the one that lies on the present mark.</summary>
    public required CompElementGroup compIndexGroup;
    public required Node selectedIndexGo;
    public CompGUIFormation? compGUIFormation;

    private string[] _formationIdArray = [];
    private int _currentIndex;

    public string CurrentFormationId => _formationIdArray.ElementAtOrDefault(_currentIndex) ?? "";

    private static SubTable_Formation Formations => JTableManager.RootTable!.Get_SubTable<SubTable_Formation>();

    public void SetFormationIdArray(int p_SlotCount) =>
        _formationIdArray = [.. Formations.Get_ItemList(p_SlotCount).Select(static formation => formation.id)];

    public void SetCurrentIndex(string p_FormationId)
    {
        // IndexOf gives -1 for an id that is not in the list, and Max turns that into 0, the first
        // formation.
        _currentIndex = Math.Max(0, Array.IndexOf(_formationIdArray, p_FormationId));
        Show_Formation();
    }

    public void SetCharIdArray(DataTeamPreset p_DataTeamPreset) => compGUIFormation?.charIdArray = [.. p_DataTeamPreset.CharacterId_List];

    public void Refresh()
    {
        if (compGUIFormation == null) return;
        List<Node> marks = compIndexGroup.Get_Element_List(_formationIdArray.Length);
        if (_currentIndex < marks.Count)
        {
            selectedIndexGo.SetParent(marks[_currentIndex]);
            selectedIndexGo.LocalPosition = Vector3.Zero;
        }
        Show_Formation();
        compGUIFormation.Refresh();
    }

    public void Prev() => Turn_To(_currentIndex - 1);

    public void Next() => Turn_To(_currentIndex + 1);

    private void Turn_To(int p_Index)
    {
        // Stops at the ends instead of wrapping: with 4 formations, Next at index 3 stays at 3.
        // The inner Max keeps the upper bound at 0 for an empty list, since Clamp throws when it
        // lies below the lower one.
        _currentIndex = Math.Clamp(p_Index, 0, Math.Max(0, _formationIdArray.Length - 1));
        Refresh();
    }

    private void Show_Formation()
    {
        if (Formations.TryGet_Item(CurrentFormationId) is { } formation) compGUIFormation?.Set(formation);
    }
}
