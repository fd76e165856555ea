namespace ROzuredura;

/// <summary>A saved team in a row: places that are still locked, places that are open, and the dragons on them.</summary>
public sealed partial class CompGUITeamPreset : Component
{
    private const float Noticeable = 1.01f;

    public required CompElementGroup lockIconGroup, openIconGroup, charIconGroup;

    /// <summary>Where the guide sends whoever has no team here yet.</summary>
    public Node? emptyTarget;

    public int maxCount = 6, openCount = 5;

    /// <summary>Shows the player's own dragons.</summary>
    public bool usePlayerData = true;

    /// <summary>Seen while the player fights better elsewhere.</summary>
    public Node? weakerGo;

    private List<string> _charId_List = [];
    private bool _isWeaker;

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
        _isWeaker = p_ModeId is ModeId.DailyBoss or ModeId.DealBoss && Get_Power(TeamPresetId.Campaign) > Get_Power(p_TeamPresetId) * Noticeable;
    }

    public void Refresh()
    {
        weakerGo?.SetActive(_isWeaker);
        emptyTarget?.SetActive(_charId_List.Count == 0);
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

    private static float Get_Power(string p_TeamPresetId) => Characters.Get_DataTeamPreset(p_TeamPresetId)?.Get_TotalPowerAmount() ?? 0;
}
