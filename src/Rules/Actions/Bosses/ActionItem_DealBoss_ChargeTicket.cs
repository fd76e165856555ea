/*
 * Gathers what a purchase of a deal boss ticket needs and passes it to the inherited Buy. Ticket
 * and purchase counter are fixed asset ids, while the price is asked from SubPlayerData_DealBoss
 * at the time of the action.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Buys a ticket for the deal boss.</summary>
public sealed class ActionItem_DealBoss_ChargeTicket : ChargeTicketActionItem
{
    [XmlIgnore] public FailType failType;

    public enum FailType { NotEnoughChargeCount, NotEnoughCost }

    public static ActionItem_DealBoss_ChargeTicket Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_DealBoss_ChargeTicket(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // Buy reports a refusal through failType, using one of the two values passed after it.
        return Buy(
            AssetId.Asset_DealBossTicket, AssetId.Asset_DealBossRemainChargeCount, Get<SubPlayerData_DealBoss>().Get_TicketChargeCostAsset(),
            ref failType, FailType.NotEnoughChargeCount, FailType.NotEnoughCost);
    }
}
