namespace ROzuredura;

/// <summary>A saved team in a row: places that are still locked, places that are open, and the dragons on them.</summary>
public sealed partial class CompGUITeamPreset : Component
{
    public required CompElementGroup lockIconGroup, openIconGroup, charIconGroup;
    public JGameObject_GuideArrowTarget? editTarget;
    public int maxCount = 6, openCount = 5;

    /// <summary>Shows the player's own dragons.</summary>
    public bool usePlayerData = true;

    private List<string> _charId_List = [];

    private static SubPlayerData_Character Characters => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>();

    public void Set(string p_WorldId, string p_TeamPresetId)
    {
        if (JTableManager.RootTable!.Get_SubTable<SubTable_World>().Get_Item(p_WorldId) is { } world) Set(world.modeId, p_TeamPresetId);
    }

    public void Set(ModeId p_ModeId, string p_TeamPresetId)
    {
        maxCount = Characters.Get_UncommonMaxCount(p_ModeId);
        openCount = Characters.Get_UncommonEnterMaxCount(p_ModeId);
        _charId_List = Characters.Get_DataTeamPreset(p_TeamPresetId)?.CharacterId_List ?? [];
    }

    public void Refresh()
    {
        editTarget?.Set_Label(_charId_List.Count == 0 ? "EmptyTeam" : "TeamChange");
        lockIconGroup.Get_Element_List(maxCount);
        openIconGroup.Get_Element_List(openCount);
        charIconGroup.Fill(_charId_List, (icon, id) =>
        {
            icon.Set_Dragon(id, usePlayerData);
            icon.Set<object>(id);
        });
    }

    public void Clear()
    {
        lockIconGroup.Clear();
        openIconGroup.Clear();
        charIconGroup.Clear();
    }
}
