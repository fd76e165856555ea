namespace ROzuredura;

public sealed partial class DataShopItem
{
    public bool Apply_Buy()
    {
        _lastBuyUtcTime = _playerData.SubPlayerData_Action.lastActionRun_UtcTime;
        if (!IsInfiniteStock) Apply_Remove_Stock(1);
        var shop = _playerData.Get_SubPlayerData<SubPlayerData_Shop>();
        _buyCount++;
        _totalBuyCount++;
        shop.totalBuyCount++;
        if (UseCash)
        {
            _totalBuyCash += _subTableItem.cashAmount;
            shop.totalBuyCash += _subTableItem.cashAmount;
        }
        OnApplied_Buy?.Invoke();
        return true;
    }

    public bool Apply_Add_Stock(long p_Value)
    {
        remainStock = Math.Min(remainStock + p_Value, _subTableItem.maxStock);
        OnApplied_StockChanged?.Invoke();
        return true;
    }

    public bool Apply_Remove_Stock(long p_Value)
    {
        remainStock = Math.Max(remainStock - p_Value, 0);
        OnApplied_StockChanged?.Invoke();
        return true;
    }

    public bool Apply_Reset_Stock()
    {
        _buyCount = 0;
        _lastStockResetUtcTime = _playerData.SubPlayerData_Action.lastActionRun_UtcTime;
        if (!IsInfiniteStock) remainStock = _subTableItem.maxStock;
        OnApplied_ResetStock?.Invoke();
        return true;
    }

    /// <summary>Resets once, however many reset times were missed; the next one counts from now.</summary>
    public bool Apply_Refresh_Stock()
    {
        if (!UseResetStock) return true;
        DateTime localTime = _playerData.SubPlayerData_Action.LastActionRun_LocalTime;
        if (_lastStockResetUtcTime == DateTime.MinValue || localTime >= Get_NextStockResetLocalTime(LastStockResetLocalTime)) Apply_Reset_Stock();
        return true;
    }

    public bool Apply_Refresh_EventNoti(DateTime p_UtcTime)
    {
        _playerData.SubPlayerData_Noti.Apply_SetKey(NotiInfoId.MainMenu_ShopEvent, shopItemId, _subTableItem.isEvent && IsSellable(p_UtcTime));
        return true;
    }

    public bool Apply_Refresh_PeriodNoti(DateTime p_UtcTime)
    {
        if (PeriodType == ShopPeriodType.Term)
            _playerData.SubPlayerData_Noti.Apply_SetKey(NotiInfoId.MainMenu_ShopPeriod, shopItemId, IsSellable(p_UtcTime));
        return true;
    }

    /// <summary>The reset time of the day, week or month that holds the given time.</summary>
    public DateTime Get_StockResetLocalTime(DateTime p_LocalTime)
    {
        if (p_LocalTime == DateTime.MinValue)
        {
            RulesLog.Error("p_LocalTime은 MinValue일 수 없습니다.");
            return p_LocalTime;
        }
        DateTime date = _subTableItem.resetStockType switch
        {
            ShopResetStockType.Monthly => new(p_LocalTime.Year, p_LocalTime.Month, _subTableItem.resetStockDayOfMonth),
            ShopResetStockType.Weekly => p_LocalTime.Date.AddDaysForAction(_subTableItem.resetStockDayOfWeek - (int)p_LocalTime.DayOfWeek),
            _ => p_LocalTime.Date,
        };
        return date.AddHours(_subTableItem.resetStockTimeOfDay);
    }

    public DateTime Get_NextStockResetLocalTime(DateTime p_LocalTime)
    {
        DateTime resetTime = Get_StockResetLocalTime(p_LocalTime);
        return p_LocalTime < resetTime ? resetTime : Move_ByResetPeriod(resetTime, 1);
    }

    public DateTime Get_PrevStockResetLocalTime(DateTime p_LocalTime)
    {
        if (p_LocalTime == DateTime.MinValue) return p_LocalTime;
        DateTime resetTime = Get_StockResetLocalTime(p_LocalTime);
        return p_LocalTime > resetTime ? resetTime : Move_ByResetPeriod(resetTime, -1);
    }

    private DateTime Move_ByResetPeriod(DateTime p_ResetTime, int p_Count) => _subTableItem.resetStockType switch
    {
        ShopResetStockType.Daily => p_ResetTime.AddDaysForAction(p_Count),
        ShopResetStockType.Weekly => p_ResetTime.AddDaysForAction(7 * p_Count),
        ShopResetStockType.Monthly => p_ResetTime.AddMonths(p_Count),
        _ => p_ResetTime,
    };
}
