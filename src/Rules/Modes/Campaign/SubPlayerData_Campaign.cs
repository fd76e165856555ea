/*
 * Holds the campaign state that is saved with the player: the run's world and stage, one progress
 * record per world, and the counters for comebacks, rushes and treasure boxes. SetInitialData
 * fills a new player, and AddDataFromTable adds records for new worlds without touching old ones.
 * During play the Apply methods change the fields, some of them raising an event afterwards, and
 * the read-only properties show the values. The other parts of the class work on these same
 * fields, so a change of meaning here reaches rewards, rushes and comebacks.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>How far the player got in each campaign world, and where the current run stands.</summary>
public sealed partial class SubPlayerData_Campaign : SubPlayerData
{
    /// <summary>
    /// A run that clears the last stage, say index 49, goes on at 46. In a world whose last index
    /// is 2 it goes to 0, as the result is kept from falling below that.
    /// </summary>
    private const int StepBackAtWorldEnd = 3;

    /// <summary>
    /// The XML name is fixed by the attribute. The public fields without one are saved under their
    /// own names, so renaming them would lose the values in existing saves.
    /// </summary>
    [XmlElement("a")] public int _farthestSuccessStageIndex_ForAllWorld;
    /// <summary>
    /// The stage up to which special rewards are settled. Apply_Pass_SpecialReward compares with it
    /// and moves it up.
    /// </summary>
    public int _specialRewardIndex;
    public int _comebackCount;
    /// <summary>
    /// More than a statistic: it is part of the seed for the rush bonus, so setting it back would
    /// repeat earlier seeds.
    /// </summary>
    public int _rushCount;
    public string _currentWorldId = "";
    public SortedSerializableDictionary<string, long> _worldEnterCount_Dic = [];
    public int _currentStageIndex;
    public bool _needWorldSelcet;
    public DateTime _needWorldSelectTime;
    /// <summary>
    /// Outlives the world selection, as Get_StartStageIndex reads it to place the next run.
    /// </summary>
    public int _comebackStageIndex;
    public DateTime _lastCampaignDoneTime;
    public SerializableDictionary<string, DataWorldSuccess> _dataWorldSuccess_Dic = [];
    public long _treasureBoxCount;
    public long _todayTreasureBoxCount;
    public long _treasureBoxCountGem;
    public long _todayTreasureBoxCountGem;

    public event Action? OnApplied_FarthestSuccessStageIndex_ForAllWorld;
    public event Action<string, int>? OnApplied_NewRecordOfFarthestClearedStage;
    public event Action<string, int>? OnApplied_FarthestSuccessStageIndex;
    public event Action? OnApplied_ComebackCount;
    public event Action<string, int, bool>? OnApplied_Comeback;
    public event Action? OnApplied_RushCount;
    public event Action<string, int>? OnApplied_RushFinish;
    public event Action? OnApplied_CurrentWorld;
    public event Action? OnApplied_TreasureBoxCountUp;
    public event Action? OnApplied_Success_Changed;
    public event Action<string, int, short>? OnApplied_Success;
    public event Action? OnApplied_Fail_Changed;
    public event Action<string, int>? OnApplied_Fail;

    public int FarthestSuccessStageIndex_ForAllWorld => _farthestSuccessStageIndex_ForAllWorld;
    public int SpecialRewardIndex => _specialRewardIndex;
    public int ComebackCount => _comebackCount;
    public int RushCount => _rushCount;
    public string CurrentWorldId => _currentWorldId;
    /// <summary>
    /// The field already saves this dictionary, and the attribute keeps the same data from being
    /// written a second time.
    /// </summary>
    [XmlIgnore] public SortedSerializableDictionary<string, long> WorldEnterCount_Dic => _worldEnterCount_Dic;
    public int CurrentStageIndex => _currentStageIndex;
    public bool NeedWorldSelcet => _needWorldSelcet;
    public DateTime NeedWorldSelectTime => _needWorldSelectTime;
    public int ComebackStageIndex => _comebackStageIndex;
    public DateTime LastCampaignDoneTime => _lastCampaignDoneTime;
    public long TreasureBoxCount => _treasureBoxCount;
    public long TodayTreasureBoxCount => _todayTreasureBoxCount;
    public long TreasureBoxCountGem => _treasureBoxCountGem;
    public long TodayTreasureBoxCountGem => _todayTreasureBoxCountGem;
    public string ComebackTicketId => "Asset_ComebackTicket";
    public long TotalWorldEnterCount => _worldEnterCount_Dic.Values.Sum();

    public override void SetInitialData()
    {
        _needWorldSelcet = false;
        // Takes the first neutral campaign world; a table without one would throw here.
        _currentWorldId = playerData.table.Get_SubTable<SubTable_World>().Get_SubTableItem_List(ModeId.Campaign, AttributeId.Neutral)[0].worldId;
        _currentStageIndex = 0;
        _lastCampaignDoneTime = TimeUtil.Get_UTCZero();
        // Stage indexes start at 0, so -1 lets a clear of the very first stage count as progress.
        _farthestSuccessStageIndex_ForAllWorld = -1;
        Apply_Refresh_WorldEnterCountDic();
        // Apply_Success needs a record for the current world and gives up without one.
        Apply_Refresh_DataWorldSuccess();
    }

    /// <summary>A world that newer tables brought needs its records before a run can enter it.</summary>
    public override bool AddDataFromTable(Table p_Table)
    {
        Add_WorldEnterCount(p_Table);
        Add_DataWorldSuccess(p_Table);
        return true;
    }

    /// <summary>
    /// The records hold plain values and no table rows, so there is nothing to link.
    /// </summary>
    public override void Contract_Data() { }

    public override void Contract_Event()
    {
        base.Contract_Event();
        playerData.SubPlayerData_Login.OnApplied_LocalTimeConnectionNewDay += Apply_Reset_TodayTreasureBoxCount;
    }

    /// <summary>
    /// Null for a world without a record, which callers must handle apart from a record that was
    /// never cleared.
    /// </summary>
    public DataWorldSuccess? Get_DataWorldSuccess(string p_WorldId) => _dataWorldSuccess_Dic.GetValueOrDefault(p_WorldId);

    public DataWorldSuccess? Get_DataWorldSuccess() => Get_DataWorldSuccess(_currentWorldId);

    public long Get_WorldEnterCount(string p_WorldId)
    {
        Check.ValidKey(p_WorldId, _worldEnterCount_Dic);
        return _worldEnterCount_Dic.GetValueOrDefault(p_WorldId);
    }

    /// <summary>
    /// Stages count from 0, so 50 stages give 49. An unknown world gives 0, which makes
    /// Get_NextStageIndex treat it as already at its end.
    /// </summary>
    public int Get_LastStageIndex(string p_WorldId) =>
        playerData.table.Get_SubTable<SubTable_World>().TryGet_Item(p_WorldId) is { } world ? world.StageCount - 1 : 0;

    /// <summary>Where a run goes after the current stage. At the end of the world it steps back.</summary>
    public int Get_NextStageIndex() =>
        _currentStageIndex < Get_LastStageIndex(_currentWorldId) ? _currentStageIndex + 1 : Math.Max(_currentStageIndex - StepBackAtWorldEnd, 0);

    public void Apply_Refresh_WorldEnterCountDic() => Add_WorldEnterCount(playerData.table);

    public void Apply_Refresh_DataWorldSuccess() => Add_DataWorldSuccess(playerData.table);

    /// <summary>
    /// Raises no event. CampaignClear moves the stage with it first and tells the listeners
    /// afterwards, so they see the new stage.
    /// </summary>
    public void Apply_CurrentStage(int p_StageIndex) => _currentStageIndex = p_StageIndex;

    /// <summary>
    /// Counts the entry before the event, so listeners read the new total. The stage index is left
    /// as it was and has to be set with Apply_CurrentStage.
    /// </summary>
    public void Apply_CurrentWorld(string p_WorldId)
    {
        _currentWorldId = p_WorldId;
        _worldEnterCount_Dic[p_WorldId] = Get_WorldEnterCount(p_WorldId) + 1;
        OnApplied_CurrentWorld?.Invoke();
    }

    public void Apply_LastCampaignDoneTime(DateTime p_UtcTime) => _lastCampaignDoneTime = p_UtcTime;

    /// <summary>
    /// Overwrites without comparing, so a lower value makes later stages pay their special rewards
    /// again.
    /// </summary>
    public void Apply_SpecialRewardIndex(int p_StageIndex) => _specialRewardIndex = p_StageIndex;

    public void Apply_IncreaseTreasureBox()
    {
        _treasureBoxCount++;
        _todayTreasureBoxCount++;
        OnApplied_TreasureBoxCountUp?.Invoke();
    }

    /// <summary>
    /// Keeps its own pair of counters and, unlike Apply_IncreaseTreasureBox, raises no event.
    /// </summary>
    public void Apply_IncreaseTreasureBoxGem()
    {
        _treasureBoxCountGem++;
        _todayTreasureBoxCountGem++;
    }

    /// <summary>
    /// Runs on the login event for a new local day. The lifetime counts stay.
    /// </summary>
    public void Apply_Reset_TodayTreasureBoxCount()
    {
        _todayTreasureBoxCount = 0;
        _todayTreasureBoxCountGem = 0;
    }

    private void Add_WorldEnterCount(Table p_Table)
    {
        foreach (SubTableItem_World world in p_Table.Get_SubTable<SubTable_World>().GetItemList(ModeId.Campaign))
            _worldEnterCount_Dic.TryAdd(world.worldId, 0);
    }

    private void Add_DataWorldSuccess(Table p_Table)
    {
        // TryAdd leaves existing progress alone, so this can run again with the same table. A new
        // record carries NoDuration until its first clear.
        foreach (SubTableItem_World world in p_Table.Get_SubTable<SubTable_World>().GetItemList(ModeId.Campaign))
            _dataWorldSuccess_Dic.TryAdd(world.worldId, new() { farthestSuccessStageMultipliedDuration = DataWorldSuccess.NoDuration });
    }
}
