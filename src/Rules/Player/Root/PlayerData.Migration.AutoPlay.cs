/*
 * Carries an older state over to auto play by period and to mails with a stateType. Remaining
 * minutes are turned into an end date on the subscription, then each mail gets its state from
 * isUsed, usedType and expiry.
 */
namespace ROzuredura;

public sealed partial class PlayerData
{
    /// <summary>Minutes of paid auto play became a subscription that ends at midnight, and mails got a state of their own.</summary>
    private string Turn_AutoPlay_IntoPeriod(Table p_Table, DateTime p_UtcNow)
    {
        var dailyBoss = Get_SubPlayerData<SubPlayerData_DailyBoss>();
        if (string.IsNullOrEmpty(dailyBoss._currentWorldId)) dailyBoss._currentWorldId = "DailyBoss_Neutral";
        Reset_EventStackPoint();

        if (SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_AutoHandPlayCash) is { _count: > 0 } minutes)
            Extend_AutoPlay(minutes._longFloatCount, TimeUtil.ToLocalTime(p_UtcNow, CreatedServerUtcOffset));
        foreach (AssetInboxItem mail in SubPlayerData_Asset.asset_Dic.Values.OfType<AssetInboxItem>()) Set_MailState(mail, p_UtcNow);
        return "";
    }

    private void Extend_AutoPlay(LongFloat p_Minutes, DateTime p_LocalNow)
    {
        // multipliedValue is the minutes times Multiplier, so a minute's ticks are divided by it.
        DateTime end = p_LocalNow.AddTicks(p_Minutes.multipliedValue * (TimeSpan.TicksPerMinute / LongFloat.Multiplier));
        // With 90 minutes left at 23:00 on the 5th, the end is 00:30 on the 6th, rounded up to
        // midnight starting the 7th.
        DateTime endDay = end.Ceil(TimeSpan.FromDays(1));
        if (Get_SubPlayerData<SubPlayerData_Shop>().Get_DataShopItem(ServerActionItem_Shop_Buy.AutoPlaySubscriptionId) is not { } subscription) return;
        foreach (DataDailyPay pay in subscription.dataDailyPay_List)
        {
            // A period already over starts anew today; a running one keeps its start.
            if (p_LocalNow > TimeUtil.ToLocalTime(pay.endUtcTime, CreatedServerUtcOffset))
                pay.startUtcTime = TimeUtil.ToUtcTime(p_LocalNow.Date, CreatedServerUtcOffset);
            pay.endUtcTime = TimeUtil.ToUtcTime(endDay, CreatedServerUtcOffset);
        }
    }

    private void Set_MailState(AssetInboxItem p_Mail, DateTime p_UtcNow)
    {
        // Tested first, so a used mail never becomes Expired.
        if (p_Mail.isUsed)
        {
            p_Mail.stateType = p_Mail.usedType == InboxUsedType.My ? InboxStateType.Received : InboxStateType.Recovered;
        }
        else if (p_Mail.IsExpired(p_UtcNow))
        {
            p_Mail.stateType = InboxStateType.Expired;
            SubPlayerData_Noti.notiInfo_Dic.GetValueOrDefault(NotiInfoId.MainMenu_Inbox)?.key_List.Remove(p_Mail.Key);
        }
    }
}
