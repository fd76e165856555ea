/*
 * Gathers what a purchase of a daily boss ticket needs and passes it to the inherited Buy: the
 * ticket id from the config table, the asset that counts the remaining purchases, and the current
 * price.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Buys a ticket for the daily boss.</summary>
public sealed class ActionItem_DailyBoss_ChargeTicket : ChargeTicketActionItem
{
    [XmlIgnore] public FailType failType;

    public enum FailType { NotEnoughChargeCount, NotEnoughCost }

    public static ActionItem_DailyBoss_ChargeTicket Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_DailyBoss_ChargeTicket(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // failType goes by ref with two of its values, so the shared Buy can report a refusal in
        // this class's own enum.
        return Buy(
            Table.Get_ConfigString(ConfigId.AssetDailyBossTicketId),
            AssetId.Asset_DailyBossRemainChargeCount, Get<SubPlayerData_DailyBoss>().Get_TicketChargeCostAsset(),
            ref failType, FailType.NotEnoughChargeCount, FailType.NotEnoughCost);
    }
}
