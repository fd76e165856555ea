/*
 * Finds the shop item by its id and lets Apply_Refresh_Stock do the refill. An unknown id is an
 * error; success means that the item was found and the call made, not that stock was added.
 */
namespace ROzuredura;

/// <summary>Refills one item of the shop when its time has come.</summary>
public sealed class ActionItem_Shop_StockRefresh : ClientActionItem
{
    public string shopItemId = "";

    public static ActionItem_Shop_StockRefresh Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_ShopItemId) =>
        Start(new ActionItem_Shop_StockRefresh { shopItemId = p_ShopItemId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Get<SubPlayerData_Shop>().Get_DataShopItem(shopItemId) is not { } item) return Error();
        item.Apply_Refresh_Stock();
        return Success();
    }
}
