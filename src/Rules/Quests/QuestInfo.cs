/*
 * Follows one quest from counted progress to the taken reward; subclasses decide when it is open,
 * counting or complete, and what taking changes in the stored state. After Contract_Event, the
 * terms object reports rises to OnCountUp, which stores them for Temporary quests and then checks
 * the goal. Accumulate quests store no count here and read it from the terms object. A subclass's
 * Apply_Take_Reward updates its progress first and then calls Take_RewardAsset, which draws, adds
 * and announces the reward.
 */
namespace ROzuredura;

/// <summary>A live quest: turns what its condition reports into progress, completion and a reward.</summary>
public abstract class QuestInfo
{
    protected readonly PlayerData _playerData;
    protected readonly SubTableItem_Quest _subTableItem;
    protected readonly QuestTermsInfo _termsInfo;
    protected readonly SubPlayerData_Quest _subPlayerData_Quest;
    /// <summary>
    /// Present only for Temporary quests; OnCountUp tells the two counting types apart by it.
    /// </summary>
    protected readonly DataQuestCount? _dataCount;

    private bool _prevIsTermsComplete;

    public event Action<long>? OnApplied_CountUpEvent;
    public event Action? OnApplied_TermsCompleteEvent;
    public event Action? OnApplied_RewardTakeEvent;

    protected QuestInfo(PlayerData p_PlayerData, SubTableItem_Quest p_SubTableItem, QuestTermsInfo p_TermsInfo)
    {
        _playerData = p_PlayerData;
        _subTableItem = p_SubTableItem;
        _termsInfo = p_TermsInfo;
        _subPlayerData_Quest = p_PlayerData.Get_SubPlayerData<SubPlayerData_Quest>();
        if (CountingType == QuestCountingType.Temporary) _dataCount = _subPlayerData_Quest.Get_DataCount(QuestId);
        // Judged before a subclass constructor's body runs, so one that changes the goal there has
        // to call Remember_TermsComplete again.
        _prevIsTermsComplete = IsTermsComplete;
    }

    public string QuestId => _subTableItem.questId;
    public string TermsName => _subTableItem.termsName;
    public QuestType QuestType => _subTableItem.questType;
    public QuestCountingType CountingType => _subTableItem.questCountingType;
    public int NeedPlayerLevel => _subTableItem.openGoddessLevel;
    /// <summary>
    /// Reads the level of SubPlayerData_Basic, not the level field of PlayerData.
    /// </summary>
    public bool IsEnoughGoddessLevel => _playerData.Get_SubPlayerData<SubPlayerData_Basic>().Level >= NeedPlayerLevel;
    public string Desc => _termsInfo.Desc;
    public string SubDesc => _termsInfo.SubDesc;
    public long TermsCount => _termsInfo.Get_TermsCount();
    /// <summary>
    /// IsCountable keeps quests of other counting types, whose Count is -1, from counting as
    /// complete.
    /// </summary>
    public bool IsTermsComplete => Count >= TermsCount && IsCountable;

    public long Count => CountingType switch
    {
        QuestCountingType.Temporary => _dataCount!.count,
        QuestCountingType.Accumulate => _termsInfo.Get_Count(_playerData),
        _ => -1,
    };

    public abstract bool IsOpen { get; }
    public abstract bool IsOnCounting { get; }
    public abstract bool IsComplete { get; }

    private bool IsCountable => CountingType is QuestCountingType.Temporary or QuestCountingType.Accumulate;

    /// <summary>Advances the stored progress and grants the reward; none when there is nothing to take.</summary>
    public abstract List<Asset>? Apply_Take_Reward();

    /// <summary>
    /// Call once: a second call would add OnCountUp again, and a Temporary quest would store a rise
    /// of 1 as 2.
    /// </summary>
    public void Contract_Event()
    {
        _termsInfo.Contract_Event(_playerData);
        _termsInfo.OnCountUpEvent += OnCountUp;
    }

    /// <summary>Tells once that the goal is reached, and again only after it was open in between.</summary>
    public void Apply_Refresh_IsTermsComplete()
    {
        bool isTermsComplete = IsTermsComplete;
        bool hasChanged = isTermsComplete && !_prevIsTermsComplete;
        _prevIsTermsComplete = isTermsComplete;
        if (!hasChanged) return;
        RulesLog.Warning($"TermsComplete. QuestId : {QuestId}");
        OnApplied_TermsCompleteEvent?.Invoke();
    }

    public List<Asset> Get_RewardAsset_List()
    {
        // The phase is synced just before the simulated draw; the real draw and the adding happen
        // in Take_RewardAsset.
        _playerData.SubPlayerData_Asset.Sync_SimulatePhase();
        return [.. _playerData.SubPlayerData_Asset.Simulate_Pick_Recursively(_subTableItem.rewardAssetId)];
    }

    public void InvokeRewardTaked() => OnApplied_RewardTakeEvent?.Invoke();

    /// <summary>
    /// Call after the stored progress has moved, since the refresh judges the goal as it stands
    /// then.
    /// </summary>
    protected List<Asset> Take_RewardAsset()
    {
        List<Asset> assets = [.. _playerData.SubPlayerData_Asset.Apply_Pick_Recursively(_subTableItem.rewardAssetId)];
        _playerData.SubPlayerData_Asset.Apply_Add_Asset(assets, out _);
        Apply_Refresh_IsTermsComplete();
        InvokeRewardTaked();
        return assets;
    }

    protected void Remember_TermsComplete(bool p_IsTermsComplete) => _prevIsTermsComplete = p_IsTermsComplete;

    private void OnCountUp(long p_UpValue)
    {
        if (p_UpValue <= 0 || !IsCountable) return;
        if (_dataCount != null)
        {
            // With goal 10 and count 8, a rise of 5 is stored whole as 13; further rises are
            // dropped once the subclass stops counting.
            if (!IsOnCounting) return;
            _dataCount.count += p_UpValue;
        }
        // Completion is announced before the rise that caused it.
        Apply_Refresh_IsTermsComplete();
        OnApplied_CountUpEvent?.Invoke(p_UpValue);
    }
}
