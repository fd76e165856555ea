using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Buys a ticket for the daily boss.</summary>
public sealed class ActionItem_DailyBoss_ChargeTicket : ClientActionItem
{
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public Asset? notEnoughAsset;

    public enum FailType { NotEnoughChargeCount, NotEnoughCost }

    public static ActionItem_DailyBoss_ChargeTicket Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_DailyBoss_ChargeTicket(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var purchase = new TicketPurchase(
            playerData, Table.Get_ConfigString(ConfigId.AssetDailyBossTicketId),
            AssetId.Asset_DailyBossRemainChargeCount, Get<SubPlayerData_DailyBoss>().Get_TicketChargeCostAsset());
        if (!purchase.HasRemainCount) return Fail(out failType, FailType.NotEnoughChargeCount);
        if (!purchase.IsKnown) return Error();
        if (!purchase.IsEnoughPrice(out notEnoughAsset)) return Fail(out failType, FailType.NotEnoughCost);
        purchase.Apply();
        return Success();
    }
}
