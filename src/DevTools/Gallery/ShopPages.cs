/*
 * Maps names to states of the shop, from plain tabs to the pop-ups above them. Open sets the tab,
 * changes to the shop and returns the window, so that a page can go on to open a confirmation for
 * an item that Find fetches from the player's data.
 */
namespace ROzuredura;

/// <summary>
/// The window manager and the player's data are looked up when an entry runs, not when the table is
/// built, so the game has to be running by then.
/// </summary>
internal static class ShopPages
{
    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action>
    {
        ["shop"] = static () => Open(CompGUIWindow_Shop.TabType.Package),
        ["shop-goods"] = static () => Open(CompGUIWindow_Shop.TabType.General),
        ["shop-promises"] = static () => Open(CompGUIWindow_Shop.TabType.Special),
        ["shop-treasury"] = static () => CompGUIWindowManager.Instance!.Open_ShopCharge("ShopItemGroup_Gold"),
        ["shop-buy"] = static () => Open(CompGUIWindow_Shop.TabType.Package).Open_PopBuyConfirm(Find("shop_item_welcome_1")),
        ["shop-chances"] = static () =>
        {
            // The confirmation is opened first and the table of chances after it.
            Open(CompGUIWindow_Shop.TabType.General).Open_PopBuyConfirm(Find("shop_item_honor_epic"));
            CompGUIWindow_Shop.SetActive_PopChance("GUI/Prefab/GUIPopChance_Box_Dragon_Epic_Prefab");
        },
        ["shop-contract"] = static () => Open(CompGUIWindow_Shop.TabType.Special).Open_PopBuyConfirm(Find("shop_item_flat_rate_autoplay_1")),
        ["shop-received"] = static () =>
        {
            Open(CompGUIWindow_Shop.TabType.Package);
            DataShopItem basket = Find("shop_item_welcome_1");
            // No purchase is made here: the contents are simulated from the item's assets and
            // passed straight to the pop-up for received goods.
            CompGUIWindow_Shop.Show_Bought(
                basket, [.. basket.Get_SellAssets(true, true).SelectMany(JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.Simulate_Pick_Recursively)]);
        },
    };

    private static CompGUIWindow_Shop Open(CompGUIWindow_Shop.TabType p_Tab)
    {
        // The tab is set before the window is changed, so the shop opens on it.
        CompGUIWindow_Shop shop = CompGUIWindowManager.Instance!.Get_Window<CompGUIWindow_Shop>(WindowId.Shop)!;
        shop.tabType = p_Tab;
        CompGUIWindowManager.Instance.Change_Window(WindowId.Shop, true);
        return shop;
    }

    private static DataShopItem Find(string p_ShopItemId) =>
        JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Shop>().Get_DataShopItem(p_ShopItemId)!;
}
