/*
 * Leaves the purchase to Buy of the base class and supplies what is particular to this league: the
 * ticket, the count of charges left and the price.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Buys a ticket for the ranked league.</summary>
public sealed class ActionItem_RankingPVP_ChargeTicket : ChargeTicketActionItem
{
    [XmlIgnore] public FailType failType;

    public enum FailType { NotEnoughChargeCount, NotEnoughCost }

    public static ActionItem_RankingPVP_ChargeTicket Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_RankingPVP_ChargeTicket(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // failType goes by ref, so that Buy can set whichever of the two reasons applies.
        return Buy(
            AssetId.Asset_RankingPVPTicket, AssetId.Asset_RankingPVPRemainChargeCount, Get<SubPlayerData_RankingPVP>().Get_TicketChargeCostAsset(),
            ref failType, FailType.NotEnoughChargeCount, FailType.NotEnoughCost);
    }
}
