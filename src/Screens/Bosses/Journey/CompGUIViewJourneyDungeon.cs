/*
 * Shows one road's record on whatever widgets its owner has wired in; those left null are skipped.
 * The record arrives in one of two ways: looked up by id when the component is created, as on the
 * map's stops, or handed over through Set, as in the deck pop-up. Refresh does the drawing and can
 * be run again at any time, because it reads the record afresh.
 */
namespace ROzuredura;

/// <summary>One of the day's roads: how far it was walked, by whom, and what lies along it.</summary>
public sealed class CompGUIViewJourneyDungeon : CompGUIView, ISet<DataJourneyDungeon>
{
    public string id = "";
    public Text? clearStepText;
    public CompGUIAssetGroup? assetGroup;
    public CompElementGroup? charSlotGroup;
    public CompGUICharGroup? enteredCharIconGroup;
    public CompGUITeamPreset? compGUITeamPreset;
    public GUIState openState = new(), closeState = new(), enterableState = new(), clearState = new();

    private DataJourneyDungeon? dataDungeon;

    public DataJourneyDungeon? DataDungeon => dataDungeon;

    private static SubPlayerData_Journey Journey => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Journey>();

    protected override void WhenCreated()
    {
        // A view built without an id, such as the deck, stays without a record until Set is
        // called.
        if (id != "") dataDungeon = Get_DataDungeon(id);
    }

    public static DataJourneyDungeon? Get_DataDungeon(string p_Id) => JPlayerDataManager.IsNull ? null : Journey.Get_DataDungeon(p_Id);

    /// <summary>
    /// The id has to follow the record, since the challenge button starts the road by the view's id
    /// and not by its record.
    /// </summary>
    public void Set(DataJourneyDungeon? p_T)
    {
        (dataDungeon, id) = (p_T, p_T?.id ?? "");
        Refresh();
    }

    public void Set(CompGUIViewJourneyDungeon p_Comp) => Set(p_Comp.dataDungeon);

    /// <summary>
    /// Two separate pairs of states are applied at the end. A fresh road during closed hours
    /// therefore shows both its set-out button and its padlock.
    /// </summary>
    public override void Refresh()
    {
        if (dataDungeon is not { } dungeon) return;
        // Before the first day of journeys ends, the record of a road that nobody has walked says otherwise.
        clearStepText?.text = $"{(dungeon.IsEnterable ? 0 : dungeon.ClearStep)}";
        assetGroup?.Set(dungeon.Get_ShowRewardAsset_List());
        charSlotGroup?.Get_Element_List(
            JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_UncommonEnterMaxCount(ModeId.Journey));
        enteredCharIconGroup?.Set(dungeon.enteredCharId_Array);
        compGUITeamPreset?.Set(dungeon.SubTableItem.worldId, dungeon.SubTableItem.worldId);
        compGUITeamPreset?.Refresh();
        (dungeon.IsEnterable ? enterableState : clearState).Apply();
        (Journey.IsClose(JTimer.Get_ServerLocalNow()) ? closeState : openState).Apply();
    }
}
