/*
 * Keeps a best-damage record for each deal boss world and the world last started. AddDataFromTable
 * creates the records, and Apply_Start accepts only worlds that have one. The events announce the
 * start, the end and a new best, while the ticket's count drives the main menu notification once
 * Contract_Event has subscribed to it.
 */
namespace ROzuredura;

/// <summary>The best damage ever dealt in each deal-boss world, and by whom.</summary>
public sealed class SubPlayerData_DealBoss : SubPlayerData
{
    public SerializableDictionary<string, DataRecord> _dataRecord_Dic = [];
    public string _currentWorldId = "";
    public int _currentPhase;

    public event Action? OnApplied_BestDealAmountChanged;
    public event Action? OnApplied_StageStart;
    public event Action<long>? OnApplied_StageEnd;

    public sealed class DataRecord
    {
        public string worldId = "";
        public List<string> charId_List = [];
        public long bestDealAmount;
    }

    public string CurrentWorldId => _currentWorldId;
    public int CurrentPhase => _currentPhase;
    public AssetEnergy TicketPlayerAsset => playerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_DealBossTicket)!;

    public override void SetInitialData() => AddDataFromTable(playerData.table);

    public override bool AddDataFromTable(Table p_Table)
    {
        // Existing records are kept, so a newer table only adds worlds.
        foreach (SubTableItem_World world in p_Table.Get_SubTable<SubTable_World>().GetItemList(ModeId.DealBoss))
            _dataRecord_Dic.TryAdd(world.worldId, new() { worldId = world.worldId });
        return true;
    }

    public override void Contract_Data() { }

    public override void Contract_Event()
    {
        base.Contract_Event();
        // Needs the ticket asset to exist already, and should run once for each loaded player, or
        // the handler is called several times.
        TicketPlayerAsset.OnApplied_CountChanged += OnTicketCountChanged;
    }

    public DataRecord? Get_DataRecord(string p_WorldId) => _dataRecord_Dic.GetValueOrDefault(p_WorldId);

    /// <summary>
    /// Phase -1 selects the basic reward. For world W, phase -1 gives Reward_W_Basic and phase 2
    /// gives Reward_W_2.
    /// </summary>
    public string Get_RewardId(string p_WorldId, int p_Phase) => p_Phase == -1 ? $"Reward_{p_WorldId}_Basic" : $"Reward_{p_WorldId}_{p_Phase}";

    public AssetCountable? Get_TicketChargeCostAsset() =>
        playerData.Get_TicketChargeCostAsset("ChargeCost_DealBossTicket", AssetId.Asset_DealBossRemainChargeCount);

    public bool Apply_Start(string p_WorldId)
    {
        if (!_dataRecord_Dic.ContainsKey(p_WorldId)) return false;
        // Set before the event is raised, so handlers already read the new world. The phase is not
        // touched here.
        _currentWorldId = p_WorldId;
        Invoke_OnApplied_StageStart();
        return true;
    }

    /// <summary>
    /// Raises the event and changes no record, so the record has to be updated first.
    /// </summary>
    public void Invoke_OnApplied_BestDealAmountChanged() => OnApplied_BestDealAmountChanged?.Invoke();

    public void Invoke_OnApplied_StageStart() => OnApplied_StageStart?.Invoke();

    public void Invoke_OnApplied_StageEnd(long p_TotalDealAmount) => OnApplied_StageEnd?.Invoke(p_TotalDealAmount);

    public void Apply_Refresh_Noti() =>
        playerData.SubPlayerData_Noti.Apply_SetKey(NotiInfoId.MainMenu_DealBoss, "Enable", TicketPlayerAsset.Count > 0);

    public void OnTicketCountChanged() => Apply_Refresh_Noti();
}
