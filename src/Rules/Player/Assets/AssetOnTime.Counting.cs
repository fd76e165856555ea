namespace ROzuredura;

public sealed partial class AssetOnTime
{
    private const int DaysPerWeek = 7;

    /// <summary>The count at that time: what is stored, and the charge times after the last refresh up to and including that time.</summary>
    public long Get_Count(DateTime p_UtcNow, out DateTime o_NextCharge_UTCTime)
    {
        if (!_isOwnedByPlayer)
        {
            RulesLog.Error($"{assetId} : isOwnedByPlayer가 아닌경우에는 Get_Count 호출할 수 없습니다.");
            o_NextCharge_UTCTime = DateTime.MaxValue;
            return 0;
        }
        if (p_UtcNow != _cachedDateTime_For_GetCount)
        {
            long charged = Get_ChargedCount(p_UtcNow, out _cachedDateTimeNextCharge_For_GetCount);
            _cachedLongCount_For_GetCount = charged < 1 ? _count : Cap(_count + charged);
            _cachedDateTime_For_GetCount = p_UtcNow;
        }
        o_NextCharge_UTCTime = _cachedDateTimeNextCharge_For_GetCount;
        return _cachedLongCount_For_GetCount;
    }

    private long Get_ChargedCount(DateTime p_UtcNow, out DateTime o_NextCharge_UTCTime)
    {
        DateTime last = LastRefresh_LocalTime, now = ToLocal(p_UtcNow);
        if ((now - last).TotalDaysForAction() > MaxChargeDayPerRefresh) last = now.AddDaysForAction(-MaxChargeDayPerRefresh);

        long charged = 0;
        string[] week = SubTableItem_TimerWeek?.timerDayId_Array ?? [];
        SubTable_TimerDay timerDays = playerData.table.Get_SubTable<SubTable_TimerDay>();
        // A whole week after now without a charge time means that there is none at all.
        for (DateTime day = last.Date; day <= now.Date.AddDays(DaysPerWeek); day = day.AddDays(1))
        {
            if (timerDays.TryGet_Item(week.ElementAtOrDefault((int)day.DayOfWeek)) is not { } timerDay)
            {
                RulesLog.Info("__timerDay is null!");
                continue;
            }
            int end = timerDay.interval > 0 ? timerDay.endTime : timerDay.startTime;
            for (int hour = timerDay.startTime; hour <= end; hour += Math.Max(timerDay.interval, 1))
            {
                DateTime charge = day.AddHours(hour);
                if (charge <= last) continue;
                if (charge > now)
                {
                    o_NextCharge_UTCTime = TimeUtil.ToUtcTime(charge, playerData.CreatedServerUtcOffset);
                    return charged;
                }
                charged += ChargeCount;
            }
        }
        RulesLog.Error($"{assetId} : {SubTableItem.timerWeekId} has no charge time");
        o_NextCharge_UTCTime = DateTime.MaxValue;
        return charged;
    }

    private long Cap(long p_Count) => p_Count < 0 || p_Count > MaxCountByTime ? MaxCountByTime : p_Count;

    private DateTime ToLocal(DateTime p_UtcTime) => TimeUtil.ToLocalTime(p_UtcTime, playerData.CreatedServerUtcOffset);

    /// <summary>The stored count holds at that time; the next charge time stays what it is or is looked up now.</summary>
    private void Cache_Count(DateTime p_UtcNow)
    {
        if (_cachedDateTime_For_GetCount != p_UtcNow) Get_Count(p_UtcNow, out _);
        _cachedLongCount_For_GetCount = _count;
    }
}
