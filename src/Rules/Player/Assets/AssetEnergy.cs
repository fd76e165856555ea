using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>
/// An amount that refills, or drains, with time. The live value is computed when somebody asks; what is stored changes
/// inside actions only, and each of them first settles the time up to its own.
/// </summary>
public partial class AssetEnergy : AssetCountable
{
    [XmlElement("ae2")] public LongFloat _longFloatCount;
    [XmlElement("ae1")] public DateTime _lastRefreshDateTime;
    public bool _useStopCharge;
    [XmlElement("s1")] public DateTime _stopChargeStartedTime;
    [XmlElement("ae10")] public bool _useBoosting;
    [XmlElement("ae11")] public LongFloat _boostingMultiply;
    [XmlElement("ae12")] public DateTime _boostingStartedTime;
    [XmlElement("ae13")] public DateTime _boostingEndTime;
    [XmlElement("ae14")] public string _boostingTag = "";
    [XmlElement("ae15")] public string _prevBoostingTag = "";
    [XmlElement("ae16")] public DateTime _prevBoostingStartedTime;
    [XmlElement("ae17")] public SerializableDictionary<string, long> boostingCount_Dic = [];
    [XmlElement("af10")] public bool _useDebuff;
    [XmlElement("af11")] public LongFloat _debuffMultiply;
    [XmlElement("af12")] public DateTime _debuffStartedTime;
    [XmlElement("af13")] public DateTime _debuffEndTime;
    [XmlElement("af14")] public string _debuffTag = "";
    [XmlElement("af15")] public string _prevDebuffTag = "";
    [XmlElement("af16")] public DateTime _prevDebuffStartedTime;
    [XmlElement("af17")] public SerializableDictionary<string, long> debuffCount_Dic = [];

    public event Action<LongFloat>? OnApplied_EnergyConsumed;
    public event Action? OnApplied_StopChargeChanged;
    public event Action<bool>? OnApplied_StopCharge;

    public new SubTableItem_AssetEnergy SubTableItem => (SubTableItem_AssetEnergy)base.SubTableItem;
    public override bool IsNameAndCount => true;
    public override long Count => LongFloatCount;
    public override long MaxCount => SubTableItem.maxCount;
    public virtual int MaxCountByTime => SubTableItem.maxCountByTime;
    public virtual int MaxChargeCountPerRefresh => SubTableItem.maxCount;
    public bool ChargeTimeMode => SubTableItem.chargeTimeMode;
    public bool IsPostiveCharge => ChargeTimeMode ? ChargeTime >= 0 : ChargePerSecond >= 0;
    public DateTime LastRefreshDateTime => _lastRefreshDateTime;
    public bool UseStopCharge => _useStopCharge;
    public DateTime StopChargeStartedTime => _stopChargeStartedTime;

    public virtual LongFloat ChargePerSecond
    {
        get
        {
            if (ChargeTimeMode) RulesLog.Error("ChargeTimeMode에서 ChargePerSecond를 참조하려 하고 있습니다!");
            return SubTableItem.chargePerSecond;
        }
    }

    /// <summary>Seconds for one unit; negative for an energy that drains.</summary>
    public virtual LongFloat ChargeTime
    {
        get
        {
            if (!ChargeTimeMode) RulesLog.Error("ChargeTimeMode가 아닌데, ChargeTime을 참조하려 하고 있습니다!");
            return SubTableItem.chargeTime;
        }
    }

    /// <summary>
    /// The live amount with its progress towards the next unit. Inside an action it is
    /// the one at the action's time, so that the replay sees the same.
    /// </summary>
    public LongFloat LongFloatCount
    {
        get
        {
            if (!_isOwnedByPlayer) return _count;
            SubPlayerData_Action actions = playerData.SubPlayerData_Action;
            return Get_Energy(actions.isActionRunning ? actions.lastActionRun_UtcTime : RulesHost.Current.Surroundings.UtcNow);
        }
    }

    private DateTime ActionTime => playerData.SubPlayerData_Action.lastActionRun_UtcTime;

    public override void Apply_Set(long p_Count)
    {
        base.Apply_Set(p_Count);
        _longFloatCount = p_Count;
        _cachedDateTime_For_GetEnergy = default;
    }

    public override bool Apply_Add(long p_AddValue, out long o_ActualAddedCount)
    {
        Apply_Refresh(ActionTime);
        if (!Add_Count(p_AddValue, out o_ActualAddedCount)) return false;
        Apply_Refresh_LongFloatCount_FromCount();
        Apply_Refresh_Done(ActionTime);
        Invoke_CountAdded(o_ActualAddedCount);
        return true;
    }

    public override bool Apply_Consume(long p_ConsumeValue)
    {
        Apply_Refresh(ActionTime);
        if (!Consume_Count(p_ConsumeValue)) return false;
        Apply_Refresh_LongFloatCount_FromCount();
        Apply_Refresh_Done(ActionTime);
        Invoke_CountConsumed();
        OnApplied_EnergyConsumed?.Invoke(_longFloatCount);
        return true;
    }

    /// <summary>Stops or resumes the charge. Time that passes while it is stopped never counts.</summary>
    public bool Apply_StopCharge(bool p_Stop, DateTime p_UtcNow)
    {
        if (_useStopCharge == p_Stop)
        {
            RulesLog.Warning(p_Stop ? $"{assetId} 이미 Stop상태입니다." : $"{assetId} 이미 진행상태입니다.");
            return false;
        }
        Apply_Refresh(p_UtcNow);
        _useStopCharge = p_Stop;
        if (p_Stop) _stopChargeStartedTime = p_UtcNow;
        OnApplied_StopCharge?.Invoke(p_Stop);
        OnApplied_StopChargeChanged?.Invoke();
        return true;
    }

    /// <summary>Progress towards the next unit survives below the ceiling and is dropped at it.</summary>
    private void Apply_Refresh_LongFloatCount_FromCount()
    {
        LongFloat progress = _longFloatCount - (LongFloat)(long)_longFloatCount;
        _longFloatCount = IsChargeable(_count) ? progress + _count : _count;
        if (_longFloatCount > MaxCount) _longFloatCount = MaxCount;
    }
}
