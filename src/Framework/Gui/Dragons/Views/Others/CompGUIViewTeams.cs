/*
 * Shows a team's total power, a team preset found by world and preset id, and the places of a
 * team. The power view redraws on its preset's stat event. The other two take no data from such an
 * event: their Refresh reads their own ids or the player's capacity.
 */
namespace ROzuredura;

public sealed class CompGUIViewTeamPowerAmount : CompGUIView<DataTeamPreset>, IDataEventTeamPreset_StatChanged
{
    public Text? powerAmountText;

    public void OnTeamStatChanged(DataTeamPreset p_DataTeamPreset) => Refresh();

    /// <summary>
    /// Rounded to a whole number with group separators, so 12345 reads "12,345" where the culture
    /// uses commas.
    /// </summary>
    protected override void Show(DataTeamPreset p_Data) => powerAmountText?.text = $"{p_Data.Get_TotalPowerAmount():n0}";
}

public sealed class CompGUIViewTeamPreset : CompGUIView, ISet<SubTableItem_World>
{
    public CompGUITeamPreset? compGUITeamPreset;
    public string worldId = "", teamPresetId = "";

    public void Set(SubTableItem_World p_T)
    {
        RulesLog.Error("구현이 제대로 되지 않음.");
        worldId = p_T?.worldId ?? worldId;
        Refresh();
    }

    public override void Refresh()
    {
        // Without a world there is no preset to look up, and the child is left alone.
        if (worldId == "") return;
        compGUITeamPreset?.Set(worldId, teamPresetId);
        compGUITeamPreset?.Refresh();
    }
}

/// <summary>A place for each dragon of the largest team there can be.</summary>
public sealed class CompGUIViewTeamSlotGroup : CompGUIView
{
    public CompElementGroup? slotGroup;

    /// <summary>
    /// Called for its effect on the group; the returned list is not needed.
    /// </summary>
    public override void Refresh() =>
        slotGroup?.Get_Element_List(JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>().MaxUncommonCapacity);
}
