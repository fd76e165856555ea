/*
 * Runs the journey cycle: which dungeons were entered, how far each was cleared, and what reward
 * follows. Setup has an order: Contract_PlayerData gives each dungeon its player, Contract_Data
 * uses that to find table rows and the reset ticket, and Contract_Event subscribes to that ticket.
 * When time charges the ticket, OnTicketChargedByOnTime resets the cycle, refreshes the
 * notifications and raises OnApplied_ResetByOnTime.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>A cycle of dungeons that are entered once each; the weakest of them decides the rating and its rewards.</summary>
public sealed class SubPlayerData_Journey : SubPlayerData
{
    public const int DungeonCount = 3;

    private const string ResetTicketId = AssetId.Asset_JourneyTicket;

    public int ratingRewardPhase;
    public SortedSerializableDictionary<string, DataJourneyDungeon> dataDungeon_Dic = [];
    public int gettableRewardCount;
    public string currentDungeonId = "";

    public event Action? OnApplied_ResetByOnTime;

    public static TimeSpan CloseTimeOfDay => new(3, 50, 0);
    public static TimeSpan OpenTimeOfDay => new(4, 5, 0);

    /// <summary>
    /// Left out of the stored XML; Contract_Data finds it again through currentDungeonId. It is
    /// null while no dungeon was chosen.
    /// </summary>
    [XmlIgnore] public DataJourneyDungeon? CurrentDataDungeon { get; private set; }
    [XmlIgnore] public AssetOnTime ResetTicketAsset { get; private set; } = null!;
    /// <summary>
    /// The next timed charge is also the next reset, because the charge is what triggers it.
    /// </summary>
    public DateTime ResetUtcTime => ResetTicketAsset.NextCharge_UtcTime;
    public DateTime ResetLocalTime => ResetTicketAsset.NextCharge_LocalTime;

    public override void SetInitialData() => AddDataFromTable(playerData.table);

    /// <summary>A dungeon that newer tables brought joins the running cycle.</summary>
    public override bool AddDataFromTable(Table p_Table)
    {
        foreach (SubTableItem_JourneyDungeon dungeon in p_Table.Get_SubTable<SubTable_JourneyDungeon>().tableItem_Dic.Values)
            dataDungeon_Dic.TryAdd(dungeon.id, new(dungeon));
        return true;
    }

    public override void Contract_PlayerData(PlayerData p_PlayerData)
    {
        base.Contract_PlayerData(p_PlayerData);
        foreach (DataJourneyDungeon dungeon in dataDungeon_Dic.Values) dungeon.playerData = p_PlayerData;
    }

    public override void Contract_Data()
    {
        if (!string.IsNullOrEmpty(currentDungeonId)) CurrentDataDungeon = Get_DataDungeon(currentDungeonId);
        foreach (DataJourneyDungeon dungeon in dataDungeon_Dic.Values) dungeon.Contract_Data();
        ResetTicketAsset = playerData.SubPlayerData_Asset.Get_Asset<AssetOnTime>(ResetTicketId)!;
    }

    public override void Contract_Event()
    {
        base.Contract_Event();
        ResetTicketAsset.OnApplied_CountAdded_ByOnTime += OnTicketChargedByOnTime;
    }

    public DataJourneyDungeon? Get_DataDungeon(string p_Id) => dataDungeon_Dic.Get_Valid(p_Id, "해당 키가 존재하지 않습니다. id : ");

    /// <summary>
    /// Also true when there are no dungeons.
    /// </summary>
    public bool IsAllEnteredDungeon() => !dataDungeon_Dic.Values.Any(dungeon => dungeon.IsEnterable);

    /// <summary>
    /// The start belongs to the closed span and the end doesn't: 03:50:00 is closed, 04:05:00 is
    /// open again. The time passed in must be local.
    /// </summary>
    public bool IsClose(DateTime p_LocalTime) =>
        CloseTimeOfDay.ToDateTime(p_LocalTime) <= p_LocalTime && p_LocalTime < OpenTimeOfDay.ToDateTime(p_LocalTime);

    public bool IsOpen(DateTime p_LocalTime) => !IsClose(p_LocalTime);

    /// <summary>
    /// Takes the zero-based index, not the step count: world "A" with index 2 gives "Reward_A_2".
    /// </summary>
    public string Get_DungeonRandomBoxId(string p_WorldId, int p_ClearStepIndex) => $"Reward_{p_WorldId}_{p_ClearStepIndex}";

    /// <summary>
    /// Tries the ratings from the highest down and takes the first that every dungeon's ClearStep
    /// reaches. With steps 5, 3 and 4 and ratings 1, 3 and 5 the result is 3. It is null if the
    /// weakest dungeon lies below the lowest rating.
    /// </summary>
    public SubTableItem_JourneyRating? Get_CurrentRatingSubTableItem() =>
        playerData.table.Get_SubTable<SubTable_JourneyRating>().tableItem_Dic.Values
            .OrderByDescending(row => row.rating)
            .FirstOrDefault(row => dataDungeon_Dic.Values.All(dungeon => row.rating <= dungeon.ClearStep));

    public AssetCountable? Get_TicketChargeCostAsset() =>
        playerData.Get_TicketChargeCostAsset("ChargeCost_JourneyTicket", AssetId.Asset_JourneyRemainChargeCount);

    /// <summary>
    /// Object and id must change together, for the id is what gets stored and leads back to the
    /// object after loading.
    /// </summary>
    public void Apply_Set_CurrentDataDungeon(DataJourneyDungeon p_DataDungeon)
    {
        CurrentDataDungeon = p_DataDungeon;
        currentDungeonId = p_DataDungeon.id;
    }

    /// <summary>
    /// Draws by weight from the player's seed and the phase. The phase goes up with every draw,
    /// even one that yields null, and Apply_Reset leaves it alone, so a new cycle continues the
    /// sequence instead of starting it over.
    /// </summary>
    public SubTableItem_JourneyRating.RewardItem? Apply_Pick_RatingReward(SubTableItem_JourneyRating p_SubTableItem)
    {
        int index = PlayerData.Pick_Index([.. p_SubTableItem.rewardItem_List.Select(item => item.weight)], playerData.createdSeed, ratingRewardPhase);
        ratingRewardPhase++;
        return index < 0 ? null : p_SubTableItem.rewardItem_List[index];
    }

    /// <summary>
    /// Clears the reward count and each dungeon's progress, but not the chosen dungeon. The
    /// notifications depend on these values, so Apply_Refresh_Noti belongs after it.
    /// </summary>
    public void Apply_Reset()
    {
        gettableRewardCount = 0;
        foreach (DataJourneyDungeon dungeon in dataDungeon_Dic.Values) dungeon.Apply_Reset();
    }

    public void Apply_Refresh_Noti()
    {
        playerData.SubPlayerData_Noti.Apply_SetKey(NotiInfoId.MainMenu_JourneyReward, "Enable", gettableRewardCount > 0);
        playerData.SubPlayerData_Noti.Apply_SetKey(NotiInfoId.MainMenu_JourneyStage, "Enable", !IsAllEnteredDungeon());
    }

    /// <summary>The timed charge starts a new cycle and is used up by it, so the player's own reset tickets stay.</summary>
    public void OnTicketChargedByOnTime()
    {
        playerData.SubPlayerData_Asset.Apply_Consume_Asset(ResetTicketId, 1, out _);
        Apply_Reset();
        Apply_Refresh_Noti();
        // Raised last, so listeners find the new cycle and its notifications in place.
        OnApplied_ResetByOnTime?.Invoke();
    }
}
