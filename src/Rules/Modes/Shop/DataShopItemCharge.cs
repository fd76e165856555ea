/*
 * Restocks one shop item when a restriction is met, at most once per cycle.
 * SubPlayerData_Shop.Apply_Refresh_All drives it: Apply_Refresh first opens a new cycle if one is
 * due, then, with isCharge still false and the restriction met, the caller sets isCharge and calls
 * Charge. Contract_PlayerData has to come before Contract_Data, and both before the rest.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>A rule that restocks an item once in every cycle in which its condition holds.</summary>
public sealed class DataShopItemCharge
{
    public string id = "";
    public bool isCharge;
    public DateTime lastResetUtcTime;
    [XmlIgnore] public PlayerData playerData = null!;
    [XmlIgnore] public SubTableItem_ShopItemCharge subTableItem = null!;

    public DataShopItemCharge() { }

    public DataShopItemCharge(SubTableItem_ShopItemCharge p_SubTableItem) => id = p_SubTableItem.id;

    /// <summary>
    /// Without a repeat, Apply_Refresh leaves isCharge alone, so a used rule stays used.
    /// </summary>
    public bool UseReset => subTableItem.repeatDateTime.repeatDateType != RepeatDateType.None;
    public DateTime LastResetLocalTime => TimeUtil.ToLocalTime(lastResetUtcTime, playerData.CreatedServerUtcOffset);
    /// <summary>
    /// Null without a restriction id, which Apply_Refresh_All takes as not met.
    /// </summary>
    public Restriction? Restriction => string.IsNullOrEmpty(subTableItem.restrictionId)
        ? null
        : playerData.Get_SubPlayerData<SubPlayerData_Restriction>().Get_Restriction(subTableItem.restrictionId);
    public string ResetAlarmId => $"ShopItemChargeReset_{id}";

    public void Contract_PlayerData(PlayerData p_PlayerData) => playerData = p_PlayerData;

    public void Contract_Data() => subTableItem = playerData.table.Get_SubTable<SubTable_ShopItemCharge>().TryGet_Item(id) ?? new();

    public void Charge(DateTime p_UtcTime)
    {
        if (playerData.Get_SubPlayerData<SubPlayerData_Shop>().Get_DataShopItem(subTableItem.shopItemId) is not { } item) return;
        if (subTableItem.useOverridePeriod)
        {
            // The window opens at the moment of charging and replaces the row's period, even if
            // that was Always.
            item.overridePeriod = true;
            item.overridePeriodType = ShopPeriodType.Term;
            item.overrideStartUtcTime = p_UtcTime;
            item.overrideEndUtcTime = p_UtcTime.AddDaysForAction(subTableItem.day).AddForAction(TimeSpan.FromHours(subTableItem.hour));
        }
        item.Apply_Add_Stock(subTableItem.chargeStock);
    }

    public bool Apply_Refresh(DateTime p_UtcTime)
    {
        if (!UseReset) return true;
        DateTime localTime = playerData.SubPlayerData_Action.LastActionRun_LocalTime;
        // MinValue means never reset, so the first refresh sets the starting point from which the
        // next time is reckoned.
        if (lastResetUtcTime == DateTime.MinValue || localTime >= subTableItem.repeatDateTime.Get_NextTime(LastResetLocalTime))
            Apply_Reset(p_UtcTime);
        return true;
    }

    public void Apply_Reset(DateTime p_UtcTime)
    {
        lastResetUtcTime = p_UtcTime;
        isCharge = false;
    }
}
