/*
 * Stores the player's daily boss progress: the step opened for each attribute, and the entries and
 * clears for each world. The current world decides the current attribute, and through it which
 * open step CurrentStepIndex reads or writes. AddDataFromTable fills in missing entries and must
 * have run before battles are recorded. Contract_Event then ties the notification to the challenge
 * ticket, so that the main menu follows its count.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The steps opened and cleared against the daily boss of each attribute.</summary>
public sealed partial class SubPlayerData_DailyBoss : SubPlayerData
{
    public bool _isStartedDailyBoss;
    public string _currentWorldId = "";
    public int _currentStageIndex;
    /// <summary>
    /// The highest open step of each attribute, counted from 0. Worlds that share an attribute
    /// share this progress.
    /// </summary>
    public SerializableDictionary<string, int> openStepIndex_Dic = [];
    public SerializableDictionary<string, DataDailyBossWorldSuccess> _dataDailyBossWorldSuccess_Dic = [];
    public SerializableDictionary<string, long> _dailyBossWorldEnterCount_Dic = new SortedSerializableDictionary<string, long>();

    public event Action<string>? OnApplied_StartWorld;
    public event Action? OnApplied_TicketCountChanged;
    public event Action<string, int, short>? OnApplied_Success;
    public event Action<string, int>? OnApplied_Fail;

    /// <summary>
    /// The public field is already saved, so this view of it is left out of the XML.
    /// </summary>
    [XmlIgnore] public SerializableDictionary<string, DataDailyBossWorldSuccess> DataDailyBossWorldSuccess_Dic => _dataDailyBossWorldSuccess_Dic;
    public string CurrentWorldId => _currentWorldId;
    public int CurrentStageIndex => _currentStageIndex;
    /// <summary>
    /// Empty when the world is not in the table. Get_StepIndex then finds no entry and gives 0.
    /// </summary>
    public string CurrentAttributeId => Get_World(_currentWorldId)?.mainAttributeId ?? "";
    /// <summary>
    /// Counts from 1 for display, so index 0 is step 1.
    /// </summary>
    public int CurrentStep => CurrentStepIndex + 1;

    /// <summary>
    /// Not saved itself, because it only reads and writes the entry of the current attribute in
    /// openStepIndex_Dic. Changing the current world can therefore change its value.
    /// </summary>
    [XmlIgnore]
    public int CurrentStepIndex
    {
        get => Get_StepIndex(CurrentAttributeId);
        set => openStepIndex_Dic[CurrentAttributeId] = value;
    }

    public override void SetInitialData()
    {
        AddDataFromTable(playerData.table);
        _currentWorldId = "DailyBoss_Neutral";
    }

    /// <summary>An attribute or world that newer tables brought starts at its first step.</summary>
    public override bool AddDataFromTable(Table p_Table)
    {
        // TryAdd leaves existing entries alone, so running this again on a newer table keeps the
        // player's progress.
        foreach (SubTableItem_DailyBossAttribute attribute in p_Table.Get_SubTable<SubTable_DailyBossAttribute>().tableItem_Dic.Values)
            openStepIndex_Dic.TryAdd(attribute.attributeId, 0);
        Add_EnterCount(p_Table);
        Add_WorldSuccess(p_Table);
        return true;
    }

    public override void Contract_Data() { }

    public override void Contract_Event()
    {
        base.Contract_Event();
        // The ticket must already be among the player's assets here. Each further call would
        // subscribe the handler once more.
        Get_ChallengeTicket().OnApplied_CountChanged += OnTicketCountChanged;
    }

    /// <summary>
    /// For attribute A and step 3 this gives R_DB_A_3. The index counts from 0, so the first step's
    /// box ends in _0.
    /// </summary>
    public static string Get_StepRewardRandomBoxId(string p_AttributeId, int p_StepIndex) => $"R_DB_{p_AttributeId}_{p_StepIndex}";

    /// <summary>
    /// Names the box used for showing a step's reward, which is the paid box's id with _S added.
    /// The two are separate table rows and must be kept in step.
    /// </summary>
    public static string Get_ShowStepRewardRandomBoxId(string p_AttributeId, int p_StepIndex) => $"R_DB_{p_AttributeId}_{p_StepIndex}_S";

    public int Get_StepIndex(string p_AttributeId) => openStepIndex_Dic.GetValueOrDefault(p_AttributeId);

    /// <summary>
    /// A world that was never entered gives 0, while -1 together with a logged error means that the
    /// world has no entry at all.
    /// </summary>
    public long Get_DailyBossWorldEnterCount(string p_WorldId)
    {
        if (_dailyBossWorldEnterCount_Dic.TryGetValue(p_WorldId, out long count)) return count;
        RulesLog.Error($"해당 키가 존재하지 않습니다. worldId : {p_WorldId}");
        return -1;
    }

    public long Get_TotalDailyBossWorldEnterCount() => (long)_dailyBossWorldEnterCount_Dic.Values.Sum(count => (LongFloat)count);

    public DataDailyBossWorldSuccess? Get_DataDailyBossWorldSuccess(string p_WorldId) => _dataDailyBossWorldSuccess_Dic.GetValueOrDefault(p_WorldId);

    public bool Contains_DataDailyBossWorldClearInfo(string p_WorldId) => _dataDailyBossWorldSuccess_Dic.ContainsKey(p_WorldId);

    /// <summary>
    /// Throws when the world or the step is missing. Contains_StageClearInfo answers false in both
    /// cases and so serves as the check before it.
    /// </summary>
    public DataDailyBossStageClear Get_StageClearInfo(string p_WorldId, int p_StageIndex) =>
        _dataDailyBossWorldSuccess_Dic[p_WorldId].Get_DataStageClear(p_StageIndex);

    public bool Contains_StageClearInfo(string p_WorldId, int p_StageIndex) =>
        Get_DataDailyBossWorldSuccess(p_WorldId)?.Contains_DataStageClear(p_StageIndex) == true;

    public AssetEnergy Get_ChallengeTicket() =>
        playerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(playerData.table.Get_ConfigString(ConfigId.AssetDailyBossTicketId))!;

    public int Get_ChallengeCount(DateTime p_UtcNow) => (int)Get_ChallengeTicket().LongFloatCount;

    public AssetCountable? Get_TicketChargeCostAsset() =>
        playerData.Get_TicketChargeCostAsset("ChargeCost_DailyBossTicket", AssetId.Asset_DailyBossRemainChargeCount);

    /// <summary>
    /// Draws from the show box, so the list is for display and adds nothing to the player's assets.
    /// </summary>
    public List<Asset> Get_StepShowRewardAsset_List(string p_AttributeId, int p_StepIndex) =>
        [.. playerData.SubPlayerData_Asset.Simulate_Pick(Get_ShowStepRewardRandomBoxId(p_AttributeId, p_StepIndex))];

    /// <summary>The least and the most that a rank of the band is paid.</summary>
    public AssetCountable?[] Get_ShowRankingRewardAsset(string p_AttributeId, int p_ChallengeStep, int p_RowIndex)
    {
        SubTableItem_RankRange? range = playerData.table.Get_SubTable<SubTable_RankRange>().Get_Item(p_AttributeId, p_ChallengeStep);
        // A missing range gives a null box id, but a row index outside the list still throws.
        string? boxId = range?.row_List[p_RowIndex].rewardRandomBoxId;
        // Two nulls keep the length at 2, so callers can read both places without checking it.
        if (playerData.table.Get_AssetSubTableItem(boxId) is not SubTableItem_RandomBox box) return [null, null];
        // Only the first reward of the box is shown, which means that the box must hold at least
        // one.
        SubTableItem_RewardAsset reward = box.Get_SubTableItem_RewardAsset_List()[0];
        return
        [
            AssetCountable.Create_Asset(reward.assetId, reward.min, playerData),
            AssetCountable.Create_Asset(reward.assetId, reward.max, playerData),
        ];
    }

    /// <summary>
    /// Adds worlds that are missing and resets no count, despite being called a refresh. The same
    /// holds for the clears below.
    /// </summary>
    public void Apply_Refresh_DailyBossWorldEnterCountDic() => Add_EnterCount(playerData.table);

    public void Apply_Refresh_DataDailyBossWorldSuccess() => Add_WorldSuccess(playerData.table);

    public void Apply_Refresh_Noti() =>
        playerData.SubPlayerData_Noti.Apply_SetKey(NotiInfoId.MainMenu_DailyBoss, "Enable", Get_ChallengeTicket().Count > 0);

    public void OnTicketCountChanged()
    {
        // The notification is set first, so listeners to the event already find it up to date.
        Apply_Refresh_Noti();
        OnApplied_TicketCountChanged?.Invoke();
    }

    private void Add_EnterCount(Table p_Table)
    {
        foreach (SubTableItem_World world in p_Table.Get_SubTable<SubTable_World>().GetItemList(ModeId.DailyBoss))
            _dailyBossWorldEnterCount_Dic.TryAdd(world.worldId, 0);
    }

    private void Add_WorldSuccess(Table p_Table)
    {
        // -1 stands for no step cleared, since 0 is the first step. Apply_Success takes the larger
        // index, so clearing step 0 raises it to 0.
        foreach (SubTableItem_World world in p_Table.Get_SubTable<SubTable_World>().GetItemList(ModeId.DailyBoss))
            _dataDailyBossWorldSuccess_Dic.TryAdd(world.worldId, new() { farthestSuccessStageIndex = -1 });
    }

    private SubTableItem_World? Get_World(string p_WorldId) => playerData.table.Get_SubTable<SubTable_World>().Get_Item(p_WorldId);
}
