using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>
/// A ticket that gains charges at fixed hours of the player's server. Its count is computed from the charge times
/// since the last refresh; a refresh inside an action makes it real.
/// </summary>
public sealed partial class AssetOnTime : AssetCountable
{
    public const int MaxChargeDayPerRefresh = 3;

    public DateTime _lastRefresh_UtcTime;
    private DateTime _cachedDateTime_For_GetCount;
    private DateTime _cachedDateTimeNextCharge_For_GetCount;
    private long _cachedLongCount_For_GetCount;

    /// <summary>Charge times have passed and were added. Parts reset their day on it.</summary>
    public event Action? OnApplied_CountAdded_ByOnTime;

    public new SubTableItem_AssetOnTime SubTableItem => (SubTableItem_AssetOnTime)base.SubTableItem;
    public SubTableItem_TimerWeek? SubTableItem_TimerWeek => SubTableItem.SubTableItem_TimerWeek;
    public int ChargeCount => SubTableItem.chargeCount;
    public override long MaxCount => SubTableItem.maxCount;
    public long MaxCountByTime => SubTableItem.maxCountByTime;
    public override long Count => _isOwnedByPlayer ? Get_Count(CountingTime, out _) : _count;

    [XmlIgnore]
    public DateTime LastRefresh_UtcTime
    {
        get => _lastRefresh_UtcTime;
        set => _lastRefresh_UtcTime = value;
    }

    [XmlIgnore]
    public DateTime LastRefresh_LocalTime
    {
        get => TimeUtil.ToLocalTime(_lastRefresh_UtcTime, playerData.CreatedServerUtcOffset);
        set => _lastRefresh_UtcTime = TimeUtil.ToUtcTime(value, playerData.CreatedServerUtcOffset);
    }

    public DateTime NextCharge_UtcTime
    {
        get
        {
            if (!_isOwnedByPlayer) return DateTime.MaxValue;
            Get_Count(CountingTime, out DateTime next);
            return next;
        }
    }

    public DateTime NextCharge_LocalTime => NextCharge_UtcTime is var next && next == DateTime.MaxValue ? next : ToLocal(next);

    private DateTime ActionTime => playerData.SubPlayerData_Action.lastActionRun_UtcTime;

    /// <summary>Inside an action its own time, so that the replay counts the same.</summary>
    private DateTime CountingTime => playerData.SubPlayerData_Action.isActionRunning ? ActionTime : RulesHost.Current.Surroundings.UtcNow;

    public TimeSpan Get_RemainTimeUntilCharging(DateTime p_LocalTime) => NextCharge_LocalTime - p_LocalTime;

    public override void Apply_Set(long p_Count)
    {
        base.Apply_Set(p_Count);
        _cachedDateTime_For_GetCount = default;
    }

    public override bool Apply_Add(long p_AddValue, out long o_ActualAddedCount)
    {
        Apply_Refresh(ActionTime);
        if (!Add_Count(p_AddValue, out o_ActualAddedCount)) return false;
        Cache_Count(_lastRefresh_UtcTime);
        Log_Added();
        Invoke_CountAdded(o_ActualAddedCount);
        return true;
    }

    public override bool Apply_Consume(long p_ConsumeValue)
    {
        Apply_Refresh(ActionTime);
        if (!Consume_Count(p_ConsumeValue)) return false;
        Cache_Count(_lastRefresh_UtcTime);
        Invoke_CountConsumed();
        return true;
    }

    /// <summary>Stores the charges up to that time. Charges that the time cap forfeits are gone.</summary>
    public void Apply_Refresh(DateTime p_UtcNow)
    {
        if (!_isOwnedByPlayer)
        {
            RulesLog.Error($"{assetId} : isOwnedByPlayer가 아닌경우에는 Apply_Refresh를 호출할수 없습니다.");
            return;
        }
        if (p_UtcNow == _lastRefresh_UtcTime) return;

        long charged = Get_Count(p_UtcNow, out _) - _count;
        long added = 0;
        if (charged > 0) Add_Count(charged, out added);
        Apply_Refresh_Done(p_UtcNow);
        if (charged <= 0) return;
        Log_Added();
        Invoke_CountAdded(added);
        OnApplied_CountAdded_ByOnTime?.Invoke();
    }

    /// <summary>Takes the stored count as settled at that time.</summary>
    public void Apply_Refresh_Done(DateTime p_UtcNow)
    {
        _lastRefresh_UtcTime = p_UtcNow;
        Cache_Count(p_UtcNow);
    }

    private void Log_Added() => RulesLog.Info($"Added {assetId} Count is now {Count}");
}
