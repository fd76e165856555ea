namespace ROzuredura;

public partial class AssetEnergy
{
    private DateTime _cachedDateTime_For_GetEnergy;
    private LongFloat _cachedLongFloatCount_For_GetEnergy;

    public LongFloat Get_Energy(DateTime p_UtcNow)
    {
        if (!_isOwnedByPlayer)
        {
            RulesLog.Error($"{assetId} : isOwnedByPlayer가 아닌경우에는 Get_Energy를 호출할수 없습니다.");
            return 0;
        }
        // What a screen has read may be older than an ability that came at the same moment. Actions must not see it: the server's replay reads nothing in between.
        if (p_UtcNow != _cachedDateTime_For_GetEnergy || playerData.SubPlayerData_Action.isActionRunning)
        {
            _cachedLongFloatCount_For_GetEnergy = _useStopCharge || !IsChargeable(_longFloatCount) ? _longFloatCount : Get_Charged(p_UtcNow);
            _cachedDateTime_For_GetEnergy = p_UtcNow;
        }
        return _cachedLongFloatCount_For_GetEnergy;
    }

    /// <summary>Writes the units that have accrued into the count and ends a boost or debuff whose time is over.</summary>
    public virtual void Apply_Refresh(DateTime p_UtcNow)
    {
        if (!_isOwnedByPlayer)
        {
            RulesLog.Error($"{assetId} : isOwnedByPlayer가 아닌경우에는 Apply_Refresh를 호출할수 없습니다.");
            return;
        }
        if (p_UtcNow == _lastRefreshDateTime) return;

        long change = 0;
        if (!_useStopCharge && IsChargeable(_longFloatCount))
        {
            _longFloatCount = Get_Energy(p_UtcNow);
            change = (long)_longFloatCount - _count;
        }
        bool rises = IsPostiveCharge;
        long added = 0;
        bool consumed = false;
        if (rises && change > 0) Add_Count(change, out added);
        else if (!rises && change < 0) consumed = Consume_Count(-change);

        Apply_Refresh_Done(p_UtcNow);
        if (rises && change > 0) Invoke_CountAdded(added);
        else if (consumed) Invoke_CountConsumed();
    }

    private void Apply_Refresh_Done(DateTime p_UtcNow)
    {
        _lastRefreshDateTime = p_UtcNow;
        _cachedDateTime_For_GetEnergy = p_UtcNow;
        _cachedLongFloatCount_For_GetEnergy = _longFloatCount;
        if (_useBoosting && p_UtcNow >= _boostingEndTime) Apply_BoostingOff();
        if (_useDebuff && p_UtcNow >= _debuffEndTime) Apply_DebuffOff();
    }

    /// <summary>Time still moves this amount: it is below the ceiling of a rising energy, or above the floor of a draining one.</summary>
    private bool IsChargeable(LongFloat p_Count) => IsPostiveCharge ? p_Count < MaxCountByTime : p_Count > MaxCountByTime;

    private LongFloat Get_Charged(DateTime p_UtcNow)
    {
        LongFloat elapsed = Get_ElapsedSeconds(p_UtcNow);
        LongFloat charge = ChargeTimeMode ? elapsed / ChargeTime : ChargePerSecond * elapsed;
        LongFloat cap = MaxCountByTime;
        if (IsPostiveCharge)
        {
            if (charge <= 0) return _longFloatCount;
            if (charge > MaxChargeCountPerRefresh) charge = MaxChargeCountPerRefresh;
            return _longFloatCount + charge is var risen && risen < cap ? risen : cap;
        }
        if (charge >= 0) return _longFloatCount;
        return _longFloatCount + charge is var drained && drained > cap ? drained : cap;
    }

    /// <summary>The seconds that count since the last refresh, sped up while a boost or debuff ran.</summary>
    private LongFloat Get_ElapsedSeconds(DateTime p_UtcNow)
    {
        LongFloat elapsed = (p_UtcNow - _lastRefreshDateTime).TotalSecondsForAction();
        LongFloat uncounted = 0;
        SubTableItem_AssetEnergy row = SubTableItem;
        if (row.UseChargeLimitTimeFromLastRefresh && elapsed > row.chargeLimitTimeFromLastRefresh)
        {
            uncounted = elapsed - (LongFloat)row.chargeLimitTimeFromLastRefresh;
            elapsed = row.chargeLimitTimeFromLastRefresh;
        }
        if (_useBoosting) elapsed = SpeedUp(elapsed, _boostingMultiply, _boostingEndTime);
        if (_useDebuff) elapsed = SpeedUp(elapsed, _debuffMultiply, _debuffEndTime);
        return elapsed;

        LongFloat SpeedUp(LongFloat p_Elapsed, LongFloat p_Multiply, DateTime p_EndTime)
        {
            LongFloat after = p_UtcNow <= p_EndTime ? 0 : (p_UtcNow - p_EndTime).TotalSecondsForAction() - uncounted;
            if (after < 0) after = 0;
            return (p_Elapsed - after) * p_Multiply + after;
        }
    }
}
