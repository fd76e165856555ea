/*
 * Owns the records of reward tracks and their items and reacts when the level rises or a track
 * opens. Records are first created from the table, then given the player, then linked to their
 * rows, and subscribed to events last; each step uses what the one before it set. Items in a
 * closed track wait until DataGrowthRewardGroup opens it and checks them.
 */
namespace ROzuredura;

/// <summary>Reward tracks that pay out as the account level rises.</summary>
public sealed class SubPlayerData_GrowthReward : SubPlayerData
{
    public SortedSerializableDictionary<string, DataGrowthRewardGroup> dataGroup_Dic = [];
    public SortedSerializableDictionary<string, DataGrowthRewardItem> dataItem_Dic = [];

    public event Action? OnApplied_GroupOpened;

    public override void SetInitialData() => AddDataFromTable(playerData.table);

    public override bool AddDataFromTable(Table p_Table)
    {
        // Existing records keep their open and taken state, as TryAdd skips known ids.
        foreach (string id in p_Table.Get_SubTable<SubTable_GrowthRewardGroup>().tableItem_Dic.Keys) dataGroup_Dic.TryAdd(id, new() { id = id });
        foreach (string id in p_Table.Get_SubTable<SubTable_GrowthRewardItem>().tableItem_Dic.Keys) dataItem_Dic.TryAdd(id, new() { id = id });
        return true;
    }

    public override void Contract_PlayerData(PlayerData p_PlayerData)
    {
        base.Contract_PlayerData(p_PlayerData);
        foreach (DataGrowthRewardGroup group in dataGroup_Dic.Values) group.playerData = p_PlayerData;
        // Must come before Contract_Data, where each record reaches the table through this
        // reference.
        foreach (DataGrowthRewardItem item in dataItem_Dic.Values) item.playerData = p_PlayerData;
    }

    public override void Contract_Data()
    {
        foreach (DataGrowthRewardGroup group in dataGroup_Dic.Values) group.Contract_Data();
        foreach (DataGrowthRewardItem item in dataItem_Dic.Values) item.Contract_Data();
    }

    public override void Contract_Event()
    {
        base.Contract_Event();
        foreach (DataGrowthRewardGroup group in dataGroup_Dic.Values)
        {
            group.Contract_Event();
            // Passes on the opening of any track, so a listener need not subscribe to each one.
            group.OnApplied_Opened += () => OnApplied_GroupOpened?.Invoke();
        }
        playerData.Get_SubPlayerData<SubPlayerData_Basic>().OnApplied_Level += OnPlayerLevelUp;
    }

    public DataGrowthRewardGroup? Get_DataGroup(string p_Id) => dataGroup_Dic.Get_Valid(p_Id, "해당 키가 존재하지 않습니다. p_Id : ");

    public DataGrowthRewardItem? Get_DataItem(string p_Id) => dataItem_Dic.Get_Valid(p_Id, "해당 키가 존재하지 않습니다. p_Id : ");

    public bool IsAnyOpen() => dataGroup_Dic.Values.Any(group => group.isOpen);

    /// <summary>
    /// Closed tracks count too, so one with untaken items makes this false.
    /// </summary>
    public bool IsAllTaked() => dataGroup_Dic.Values.All(group => group.IsAllTaked());

    /// <summary>
    /// Skipping lit items means that each new one raises its event once. The pattern also fails on
    /// a null DataGroup, which keeps items without a table row away from the level check.
    /// </summary>
    public void OnPlayerLevelUp()
    {
        foreach (DataGrowthRewardItem item in dataItem_Dic.Values)
            if (item is { isSatisfied: false, DataGroup.isOpen: true } && item.Apply_Refresh_Satisfied()) item.Invoke_Satisfied();
    }
}
