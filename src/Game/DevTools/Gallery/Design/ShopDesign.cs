/*
 * Shows the four tabs of the shop, and the purchase and reward moments laid over the first of
 * them. Each action in Pages builds its wares with Baskets, Shelves or Deeds and passes them to
 * Open, which sets them in a scrolled stack under the shop front. Buy and Receive return the nodes
 * that Open lays on top. The items come from the player's shop data, and Fill writes what all
 * wares have in common, after which a caller may change single parts.
 */
using System.Globalization;

namespace ROzuredura;

internal static class ShopDesign
{
    private const string Keeper = "dragon_fire_rare_toast_3";

    /// <summary>
    /// The tab numbers passed to Open in Pages are positions in this list, so both must change
    /// together.
    /// </summary>
    private static readonly (string, string)[] _tabs =
    [
        ("icon/basket/Amber", Str_UI_Shop_TabPackage), ("icon/shop/Leaf", Str_UI_Shop_TabGeneral),
        ("icon/wax-seal/Rose", Str_UI_Shop_TabSpecial), ("icon/cut-diamond/Sky", Str_UI_Shop_TabCharge),
    ];

    /// <summary>
    /// The wares are built inside the lambdas, so the player's shop data is read when a page is
    /// opened and not when this dictionary is made.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action>
    {
        ["shop"] = static () => Open(0, Str_UI_Shop_Greeting_Package, Baskets()),
        ["shop-goods"] = static () => Open(1, Str_UI_Shop_Greeting_General,
            Shelves(308, 132, "ShopItemGroup_Supplies", "ShopItemGroup_Honor", "ShopItemGroup_Guild")),
        ["shop-promises"] = static () => Open(2, Str_UI_Shop_Greeting_Special, Deeds()),
        ["shop-treasury"] = static () => Open(3, Str_UI_Shop_Greeting_Charge, Shelves(332, 150, "ShopItemGroup_Gem", "ShopItemGroup_Gold")),
        ["shop-buy"] = static () => Open(0, Str_UI_Shop_Greeting_Package, Baskets(), Buy()),
        ["shop-received"] = static () => Open(0, Str_UI_Shop_Greeting_Package, Baskets(), Receive()),
    };

    private static SubPlayerData_Shop Shop => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Shop>();

    private static void Open(int p_Tab, string p_Greeting, Node[] p_Wares, params Node[] p_Over)
    {
        Node front = ShopLook.Front(out ModelView keeper, out Text greeting);
        keeper.modelName = Keeper;
        greeting.text = JTableManager.Get_String(p_Greeting);
        // The keeper steps out of the shop front when something lies over it, since Buy and
        // Receive show the same model themselves.
        keeper.Node.SetActive(p_Over.Length == 0);
        DesignPages.Open(
            WindowId.Shop, new(true, AssetId.Asset_Gold, AssetId.Asset_Gem), p_Tab, _tabs,
            Kit.Room("Room_Shop", 0x2A1734),
            new Node("Column", Kit.Column())
            {
                front,
                Kit.Scroll(RectShape.Fill(0, ShopLook.CounterBottom, 0, Kit.HudBottom), Kit.Stack("Wares", 16, new(10, 14, 10, 10), p_Wares), out _),
            });
        // This has to follow DesignPages.Open, because the nodes go over the page that it opened.
        if (p_Over.Length > 0) DesignPages.Open_Over(p_Over);
    }

    private static Node[] Buy()
    {
        DataShopItem item = Shop.Get_DataShopItem("shop_item_welcome_1")!;
        Node panel = ShopLook.BuyPanel("Room_Shop", "Wood_Shelf", out ShopLook.Ware ware, out Text desc, out CompGUIAssetGroup contents,
            out ModelView keeper, out _);
        Fill(ware, item);
        (desc.text, keeper.modelName) = (item.SubTableItem.StrDesc, Keeper);
        // Clears the amount that Fill has just written, so it must stay after that call. The panel
        // lists the contents with their counts instead.
        ware.amount.text = "";
        contents.Set([.. item.Get_SellAssets(true, true)]);
        return [Kit.Cover(out _, 0.86f), panel];
    }

    private static Node[] Receive()
    {
        DataShopItem item = Shop.Get_DataShopItem("shop_item_welcome_1")!;
        Node moment = ShopLook.Received(out Image picture, out Text name, out Node goods, out ModelView left, out ModelView right, out _);
        (picture.spriteName, name.text) = (item.SubTableItem.imageSpriteNameArray[0], item.SubTableItem.StrName);
        (left.modelName, right.modelName) = (Keeper, "dragon_water_rare_minnow_2");
        left.Play("happy");
        right.Play("happy");
        List<AssetCountable> assets = item.Get_SellAssets(true, true);
        for (int i = 0; i < assets.Count; i++)
        {
            // Distance from the middle of the row. Three assets give -1, 0 and 1, so they stand at
            // x -216, 0 and 216, with the middle one at 50 and the outer ones lower at -28. Two
            // assets give -0.5 and 0.5, which is x -108 and 108, both at 11.
            float side = i - (assets.Count - 1) / 2f;
            goods.Add(ShopLook.Gain(side * 216, 50 - Math.Abs(side) * 78, 150, out Image thing, out Text count));
            thing.sprite = ResourceManager.Get_Sprite(assets[i].IconSpriteName);
            count.text = assets[i].Count > 1 ? $"×{assets[i].Count.ToString("n0", CultureInfo.CurrentCulture)}" : "";
        }
        return [moment];
    }

    private static Node[] Baskets()
    {
        List<Node> baskets = [];
        foreach (DataShopItem item in Shop.Get_ShopItemGroup("ShopItemGroup_Welcome")!.DataShopItem_List)
        {
            // The number of baskets made so far picks the blanket, so rose and violet take turns,
            // starting with rose.
            Node basket = ShopLook.Basket(
                item.shopItemId, 318, baskets.Count % 2 == 0 ? "Blanket_Rose" : "Blanket_Violet", out ShopLook.Ware ware, out Text desc,
                out CompGUIAssetGroup contents);
            Fill(ware, item);
            desc.text = item.SubTableItem.StrDesc;
            contents.Set([.. item.Get_SellAssets(true, true)]);
            baskets.Add(basket);
        }
        return [.. baskets];
    }

    private static Node[] Deeds()
    {
        List<Node> deeds = [];
        // Contracts come before growth benefits, and the order matters: the first deed is taller
        // and rose, the second is leaf, and all later ones are gold.
        foreach (DataShopItem item in (DataShopItem[])[.. Items("ShopItemGroup_Contract"), .. Items("ShopItemGroup1_GrowthBenefit")])
        {
            Node deed = ShopLook.Deed(
                item.shopItemId, deeds.Count == 0 ? 240 : 200, deeds.Count switch { 0 => "Deed_Rose", 1 => "Deed_Leaf", _ => "Deed_Gold" },
                out ShopLook.Ware ware, out Text desc, out Text bold);
            Fill(ware, item);
            (desc.text, bold.text) = (item.SubTableItem.StrDesc, item.SubTableItem.StrDescBold);
            deeds.Add(deed);
        }
        return [.. deeds];
    }

    private static Node[] Shelves(float p_Height, float p_Size, params string[] p_Groups)
    {
        List<Node> shelves = [];
        foreach (string id in p_Groups)
        {
            // Each shelf is 14 lower than the one before, so a height of 308 gives 308, 294 and
            // 280.
            Node shelf = ShopLook.Shelf(id, p_Height - shelves.Count * 14, out Text name, out Text note, out Node wares);
            List<DataShopItem> items = Items(id);
            name.text = Shop.Get_ShopItemGroup(id)!.SubTableItem.StrName;
            // The shelf's note is borrowed from its first item, so a group must not be empty.
            note.text = items[0].SubTableItem.StrDesc;
            for (int i = 0; i < items.Count; i++)
            {
                // Only large wares change in size along the shelf: with 150 they measure 138, 145,
                // 152 and so on, while with 132 they all stay at 132.
                wares.Add(ShopLook.OnShelf(p_Size + (p_Size > 140 ? i * 7 - 12 : 0), out ShopLook.Ware ware));
                Fill(ware, items[i]);
                // This one item is shown as sold out with a countdown. It comes after Fill,
                // because Fill applies the cash or the asset state and the sold state has to be
                // the last one.
                if (items[i].shopItemId != "shop_item_supply_search") continue;
                ware.back.text = JTableManager.Get_StringFormat(Str_UI_Shop_Back, "4:00");
                ware.soldState.Apply();
            }
            shelves.Add(shelf);
        }
        return [.. shelves];
    }

    private static List<DataShopItem> Items(string p_Group) => Shop.Get_ShopItemGroup(p_Group)!.DataShopItem_List;

    /// <summary>
    /// Not every kind of ware has an amount or a stock text, so those two may be null and are
    /// skipped. The amount stays empty unless the first asset sold counts more than one, and the
    /// stock stays empty when it is infinite.
    /// </summary>
    internal static void Fill(ShopLook.Ware p_Ware, DataShopItem p_Item)
    {
        SubTableItem_ShopItem row = p_Item.SubTableItem;
        p_Ware.picture.spriteName = row.imageSpriteNameArray[0];
        p_Ware.name.text = row.StrName;
        p_Ware.amount?.text = p_Item.Get_HeadSellAsset() is { Count: > 1 } asset ? asset.Count.ToString("n0", CultureInfo.CurrentCulture) : "";
        p_Ware.stock?.text = p_Item.IsInfiniteStock ? "" : JTableManager.Get_StringFormat(Str_UI_Shop_Left, $"{p_Item.remainStock}");
        // An item without a cost asset leaves the cost as the look made it.
        if (p_Item.Get_CostAsset() is { } cost) p_Ware.cost.Set(cost);
        (p_Item.UseCash ? p_Ware.cashState : p_Ware.assetState).Apply();
    }
}
