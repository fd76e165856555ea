/*
 * Tracks one dungeon's entries, cleared step and used characters within a cycle. Its playerData
 * must be set before Contract_Data, which looks up the table row by id; DataTeamPreset and
 * Get_ShowRewardAsset_List need both.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>One dungeon of the running journey cycle.</summary>
public sealed class DataJourneyDungeon
{
    public const int MaxEnterCount = 1;

    public string id = "";
    public int clearStepIndex;
    public int enterCount;
    public string[] enteredCharId_Array = [];
    [XmlIgnore] public PlayerData playerData = null!;

    /// <summary>
    /// XmlSerializer needs a constructor without parameters.
    /// </summary>
    public DataJourneyDungeon() { }

    /// <summary>
    /// Keeps just the id; the row itself is fetched later by Contract_Data.
    /// </summary>
    public DataJourneyDungeon(SubTableItem_JourneyDungeon p_SubTableItem) => id = p_SubTableItem.id;

    [XmlIgnore] public SubTableItem_JourneyDungeon SubTableItem { get; private set; } = null!;
    public DataTeamPreset DataTeamPreset => playerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataTeamPreset(SubTableItem.worldId)!;
    /// <summary>
    /// Turns the zero-based index into a count: -1, as set by Apply_Reset, gives 0 and so not
    /// cleared, while index 2 gives 3 steps.
    /// </summary>
    public int ClearStep => clearStepIndex + 1;
    public bool IsClear => ClearStep > 0;
    public bool IsEnterable => enterCount < MaxEnterCount;

    public void Contract_Data() => SubTableItem = playerData.table.Get_SubTable<SubTable_JourneyDungeon>().Get_Item(id)!;

    public void Apply_Reset()
    {
        clearStepIndex = -1;
        enterCount = 0;
        enteredCharId_Array = [];
    }

    public List<Asset> Get_ShowRewardAsset_List() => [.. playerData.SubPlayerData_Asset.Simulate_Pick_Recursively(SubTableItem.showRewardId)];
}
