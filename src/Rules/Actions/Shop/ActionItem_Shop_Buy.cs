/*
 * Applies the purchase rules of ServerActionItem_Shop_Buy inside a client action: Check_CanBuy
 * gives the verdict, then Apply takes the cost and grants the goods.
 */
using System.Xml.Serialization;
using FailType = ROzuredura.ServerActionItem_Shop_Buy.FailType;

namespace ROzuredura;

/// <summary>Buys something in the shop for what the player has in the game. Real money goes through the server.</summary>
public sealed class ActionItem_Shop_Buy : ClientActionItem
{
    public string shopItemId = "";
    public string transactionId = "";
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public List<Asset>? sellAssets;

    public static ActionItem_Shop_Buy Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_ShopItemId, string p_TransactionId) =>
        Start(new ActionItem_Shop_Buy { shopItemId = p_ShopItemId, transactionId = p_TransactionId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Get<SubPlayerData_Shop>().Get_DataShopItem(shopItemId) is not { } item) return Error();
        // A cash item gets Unknown without being checked, so it ends in Fail on the next line.
        failType = item.UseCash ? FailType.Unknown : ServerActionItem_Shop_Buy.Check_CanBuy(playerData, actionDateTime, shopItemId);
        if (failType != FailType.Success) return Fail();
        // With the cost flag set, Apply pays from the wallet itself. A transactionId already
        // recorded as granted also succeeds, with sellAssets left null.
        return ServerActionItem_Shop_Buy.Apply(playerData, actionDateTime, shopItemId, transactionId, true, out sellAssets) ? Success() : Error();
    }
}
