namespace ROzuredura;

/// <summary>The dragons of a team where they will stand.</summary>
public sealed class CompGUIFormation : Component
{
    public GUIFormationData? guiFormationData;
    public CompElementGroup? slotGroup, charGroup;

    /// <summary>Shows the player's own dragons.</summary>
    public bool usePlayerData;

    /// <summary>By place; an empty id is an empty place.</summary>
    public string[] charIdArray = [];

    public int SlotCount => guiFormationData?.SlotCount ?? 0;

    public void Set(SubTableItem_Formation p_Formation) => guiFormationData = ResourceManager.Get_GUIFormationData(p_Formation.guiFormationDataName);

    /// <summary>A team that never chose stands in the first formation of its size.</summary>
    public void Set(DataTeamPreset p_DataTeamPreset)
    {
        SubTable_Formation formations = JTableManager.RootTable!.Get_SubTable<SubTable_Formation>();
        if ((formations.TryGet_Item(p_DataTeamPreset.formationId) ?? formations.Get_FirstItem(p_DataTeamPreset.Count)) is { } formation)
            Set(formation);
        charIdArray = [.. p_DataTeamPreset.CharacterId_List];
    }

    public void Refresh()
    {
        if (guiFormationData == null || slotGroup == null) return;
        List<Node> slots = slotGroup.Get_Element_List(SlotCount), dragons = charGroup?.Get_Element_List(SlotCount) ?? [];
        for (int i = 0; i < SlotCount; i++) slots[i].LocalPosition = Get_Position(i);
        for (int i = 0; i < dragons.Count; i++)
        {
            dragons[i].LocalPosition = Get_Position(i);
            string? id = charIdArray.ElementAtOrDefault(i);
            dragons[i].SetActive(!string.IsNullOrEmpty(id));
            if (string.IsNullOrEmpty(id) || dragons[i].Set_Dragon(id, usePlayerData) is not { } dragon) continue;
            dragons[i].Set<object>(dragon); // for the handlers of whoever touches it
        }
    }

    /// <summary>For authors: the marks were moved, and the formation learns where they are now.</summary>
    public void Save()
    {
        if (guiFormationData == null || slotGroup == null) return;
        guiFormationData.positionArray = [.. slotGroup.Get_Element_List(true).Take(SlotCount).Select(static slot => slot.LocalPosition)];
    }

    public Vector3 Get_Position(int p_Index) => guiFormationData?.positionArray.ElementAtOrDefault(p_Index) ?? default;

    public SubTableItem_Character? Get_SubTableItem(int p_Index) =>
        charIdArray.ElementAtOrDefault(p_Index) is { Length: > 0 } id
            ? JTableManager.RootTable!.Get_SubTable<SubTable_Character>().Get_Item(id)
            : null;
}
