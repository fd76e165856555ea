/*
 * Keeps a timer alarm for each coming change in the shop. Begin_ShopAlarms sets them once and
 * subscribes, so each applied refresh or stock change sets them again with new times. An alarm
 * that goes off runs ActionItem_Shop_RefreshAll and then, for the start or end of a sale, tells
 * the item.
 */
namespace ROzuredura;

/// <summary>The shop changes by the clock: every item has alarms for its next restock, payouts and days of sale.</summary>
public sealed partial class JGameStarterStep_AfterLogIn
{
    /// <summary>From now on the alarms follow the shop, as long as the client runs.</summary>
    private static void Begin_ShopAlarms(SubPlayerData_Shop p_Shop)
    {
        Alarm_Shop_RefreshAll();
        p_Shop.OnApplied_RefreshAll += Alarm_Shop_RefreshAll;
        foreach (DataShopItem item in p_Shop.DataShopItem_Dic.Values) item.OnApplied_StockChanged += Alarm_Shop_RefreshAll;
    }

    public static void Alarm_Shop_RefreshAll()
    {
        var shop = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Shop>();
        // Sale periods are compared in UTC, while restocks, payouts and charges are reckoned in
        // server local time and then converted.
        DateTime utcNow = JTimer.Get_UTCNow(), localNow = JTimer.Get_ServerLocalNow();
        foreach (DataShopItem item in shop.DataShopItem_Dic.Values) Add_Alarms(item, utcNow, localNow);
        foreach (DataShopItemCharge charge in shop.DataShopItemCharge_Dic.Values)
            if (charge.UseReset) Add_Alarm(charge.ResetAlarmId, charge.subTableItem.repeatDateTime.Get_NextTime(localNow).ToPlayerUtcTime());
    }

    private static void Add_Alarms(DataShopItem p_Item, DateTime p_UtcNow, DateTime p_LocalNow)
    {
        if (p_Item.UseResetStock) Add_Alarm(p_Item.ResetStockAlarmId, p_Item.Get_NextStockResetLocalTime(p_LocalNow).ToPlayerUtcTime());
        for (int i = 0; i < p_Item.dataDailyPay_List.Count; i++)
        {
            DataDailyPay dailyPay = p_Item.dataDailyPay_List[i];
            // The index keeps the ids of an item's payouts apart, as _0, _1 and so on. A payout
            // with no days left gets no alarm.
            if (dailyPay.IsRemainedPayDayCount(p_LocalNow))
                Add_Alarm($"{p_Item.DailyPayAlarmId}_{i}", dailyPay.Get_NextDailyPayLocalTime(p_LocalNow).ToPlayerUtcTime());
        }
        if (p_Item.PeriodType != ShopPeriodType.Term) return;
        // Only moments still ahead get an alarm: before the sale both are set, during it just the
        // end, afterwards none.
        if (p_UtcNow < p_Item.StartUtcTime) Add_Alarm(p_Item.StartSellAlarmId, p_Item.StartUtcTime, p_Item.OnStartSell);
        if (p_UtcNow < p_Item.EndUtcTime) Add_Alarm(p_Item.EndSellAlarmId, p_Item.EndUtcTime, p_Item.OnEndSell);
    }

    private static void Add_Alarm(string p_Id, DateTime p_UtcDateTime, Action? p_Then = null) => JTimer.Add_AlarmCall(p_Id, p_UtcDateTime, _ =>
    {
        // Player data and time are read when the alarm goes off, not when it is set. The refresh
        // comes first, so p_Then runs after it.
        ActionItem_Shop_RefreshAll.Run(JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow());
        p_Then?.Invoke();
    });
}
