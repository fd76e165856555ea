/*
 * Run refuses while the journey is closed and leaves the rest of the purchase to Buy of the base
 * class. ActionItem_Journey_Reset is where such a ticket is spent.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Buys a ticket that starts the journey over.</summary>
public sealed class ActionItem_Journey_ChargeTicket : ChargeTicketActionItem
{
    [XmlIgnore] public FailType failType;

    public enum FailType { Closed, NotEnoughChargeCount, NotEnoughCost }

    public static ActionItem_Journey_ChargeTicket Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Journey_ChargeTicket(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var journey = Get<SubPlayerData_Journey>();
        if (journey.IsClose(ActionLocalTime)) return Fail(out failType, FailType.Closed);
        // Buy gets the ticket, the counter of remaining purchases and the cost, and this class's
        // own fail values, so that it can report through failType.
        return Buy(
            AssetId.Asset_JourneyTicket, AssetId.Asset_JourneyRemainChargeCount, journey.Get_TicketChargeCostAsset(),
            ref failType, FailType.NotEnoughChargeCount, FailType.NotEnoughCost);
    }
}
