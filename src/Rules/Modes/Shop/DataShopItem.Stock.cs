/*
 * Keeps the stock, buy counts and reset times of a shop item, and sets its shop notifications.
 * Apply_Buy takes one from the stock and raises the totals of both the item and the shop.
 * Apply_Refresh_Stock compares the time of the last action with the schedule built from the table
 * row, and calls Apply_Reset_Stock when a reset is due.
 */
namespace ROzuredura;

public sealed partial class DataShopItem
{
    private RepeatDateTime ResetSchedule => new()
    {
        repeatDateType = _subTableItem.resetStockType switch
        {
            ShopResetStockType.Daily => RepeatDateType.Daily,
            ShopResetStockType.Weekly => RepeatDateType.Weekly,
            ShopResetStockType.Monthly => RepeatDateType.Monthly,
            _ => RepeatDateType.None,
        },
        dayOfMonth = _subTableItem.resetStockDayOfMonth,
        dayOfWeek = _subTableItem.resetStockDayOfWeek,
        timeOfDay = _subTableItem.resetStockTimeOfDay,
    };

    /// <summary>
    /// Checks neither stock nor payment, so it belongs after the purchase has been accepted.
    /// </summary>
    public bool Apply_Buy()
    {
        _lastBuyUtcTime = _playerData.SubPlayerData_Action.lastActionRun_UtcTime;
        if (!IsInfiniteStock) Apply_Remove_Stock(1);
        var shop = _playerData.Get_SubPlayerData<SubPlayerData_Shop>();
        // _buyCount goes back to 0 at each stock reset, while the totals below keep growing.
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
        // Capped at maxStock: 8 left and 5 added with a maximum of 10 gives 10.
        remainStock = Math.Min(remainStock + p_Value, _subTableItem.maxStock);
        OnApplied_StockChanged?.Invoke();
        return true;
    }

    public bool Apply_Remove_Stock(long p_Value)
    {
        // Stops at 0, so removing 3 from 1 leaves 0 and still returns true.
        remainStock = Math.Max(remainStock - p_Value, 0);
        OnApplied_StockChanged?.Invoke();
        return true;
    }

    public bool Apply_Reset_Stock()
    {
        _buyCount = 0;
        _lastStockResetUtcTime = _playerData.SubPlayerData_Action.lastActionRun_UtcTime;
        // Items with infinite stock skip the refill, but their buy count and reset time are still
        // renewed.
        if (!IsInfiniteStock) remainStock = _subTableItem.maxStock;
        OnApplied_ResetStock?.Invoke();
        return true;
    }

    /// <summary>Resets once, however many reset times were missed; the next one counts from now.</summary>
    public bool Apply_Refresh_Stock()
    {
        if (!UseResetStock) return true;
        DateTime localTime = _playerData.SubPlayerData_Action.LastActionRun_LocalTime;
        // MinValue means the item was never reset, so its first refresh resets it at once and
        // gives the schedule a time to count from.
        if (_lastStockResetUtcTime == DateTime.MinValue || localTime >= Get_NextStockResetLocalTime(LastStockResetLocalTime)) Apply_Reset_Stock();
        return true;
    }

    public bool Apply_Refresh_EventNoti(DateTime p_UtcTime)
    {
        // The key is the item's id, so each item switches only its own mark under the shared
        // notification.
        _playerData.SubPlayerData_Noti.Apply_SetKey(NotiInfoId.MainMenu_ShopEvent, shopItemId, _subTableItem.isEvent && IsSellable(p_UtcTime));
        return true;
    }

    public bool Apply_Refresh_PeriodNoti(DateTime p_UtcTime)
    {
        // Items with another period type are left alone; their key is neither set nor cleared
        // here.
        if (PeriodType == ShopPeriodType.Term)
            _playerData.SubPlayerData_Noti.Apply_SetKey(NotiInfoId.MainMenu_ShopPeriod, shopItemId, IsSellable(p_UtcTime));
        return true;
    }

    /// <summary>The reset time of the day, week or month that holds the given time.</summary>
    public DateTime Get_StockResetLocalTime(DateTime p_LocalTime) => ResetSchedule.GetThisTime(p_LocalTime);

    public DateTime Get_NextStockResetLocalTime(DateTime p_LocalTime) => ResetSchedule.Get_NextTime(p_LocalTime);

    public DateTime Get_PrevStockResetLocalTime(DateTime p_LocalTime) => ResetSchedule.Get_PrevTime(p_LocalTime);
}
