/*
 * Maps the template ids of shop groups to functions that build their nodes. Shelf and Lines make
 * the frame of a group, and Group puts an element group into it whose template builds one ware at
 * each call. Plain shelf wares, baskets and deeds differ in looks, but all of them pass through
 * Sell, which adds the deliverer, the two buttons and the common views.
 */
namespace ROzuredura;

/// <summary>How the groups of the tables stand in the shop.</summary>
public sealed partial class CompGUIWindow_Shop
{
    /// <summary>
    /// The values are functions and not nodes, so two groups with the same template id each get a
    /// node of their own.
    /// </summary>
    private static Dictionary<string, Func<Node>> Wares(CompGUIWindow_Shop p_Window) => new()
    {
        ["Package"] = () => Lines(p_Window, Basket), ["Growth"] = () => Lines(p_Window, Deed), ["Contract"] = () => Lines(p_Window, Deed),
        ["Gem"] = () => Shelf(p_Window, 332, 150, Str_Shop_Gem_Desc), ["Gold"] = () => Shelf(p_Window, 332, 150, Str_Shop_Gold_Desc),
        ["Supplies"] = () => Shelf(p_Window, 300, 132, Str_Shop_Supply_Desc), ["Honor"] = () => Shelf(p_Window, 300, 132, Str_Shop_Honor_Desc),
        ["Guild"] = () => Shelf(p_Window, 300, 132, Str_Shop_Guild_Desc),
    };

    private static Node Shelf(CompGUIWindow_Shop p_Window, float p_Height, float p_Size, string p_NoteId)
    {
        Node shelf = ShopLook.Shelf(p_Height, p_NoteId, out Text name, out Node wares);
        // Arguments are worked out from left to right, so OnShelf has filled ware before it is
        // passed on as the second one. The index is ignored, as wares on a shelf do not alternate
        // in looks.
        return Group(shelf, name, wares, _ => Sell(ShopLook.OnShelf(p_Size, out ShopLook.Ware ware), ware, p_Window));
    }

    private static Node Lines(CompGUIWindow_Shop p_Window, Func<CompGUIWindow_Shop, int, Node> p_Ware)
    {
        Node lines = ShopLook.Lines(out Text name, out Node wares);
        return Group(lines, name, wares, index => p_Ware(p_Window, index));
    }

    private static Node Group(Node p_Group, Text p_Name, Node p_Wares, Func<int, Node> p_Ware)
    {
        // The template captures this counter and keeps it alive after the method returns. The
        // first ware built gets 0, the next 1, and each group counts for itself.
        int count = 0;
        var elements = new CompElementGroup { template = () => p_Ware(count++) };
        p_Wares.Add(elements);
        return p_Group.With(new CompGUIViewShopItemGroup { nameText = p_Name, elementGroup = elements });
    }

    private static Node Basket(CompGUIWindow_Shop p_Window, int p_Index)
    {
        // The colour follows the order of building: 0 is rose, 1 violet, 2 rose again.
        Node basket = ShopLook.Basket(
            p_Index % 2 == 0 ? "Blanket_Rose" : "Blanket_Violet", out ShopLook.Ware ware, out Text desc, out CompGUIAssetGroup contents);
        Node clock = Kit.Panel("Clock", RectShape.At(0, 1, 12, -8, 220, 44), "Paper_Tag").With(
            Kit.Label("Time", RectShape.Fill(32, 3, 8, 7), out Text time, Kit.BodyStyle with { Size = 19, Wraps = false, SmallestSize = 12 }));
        basket.Add(clock);
        // The same clock goes to two views: the one for the remaining time, which also writes its
        // text, and the one for the selling period, whose after state switches it off. Whoever
        // replaces the node must change both.
        return Sell(basket, ware, p_Window).With(
            new CompGUIViewShopItemDesc { descText = desc }, new CompGUIViewShopItemPickedSellAsset { pickedSellAseetGroup = contents },
            new CompGUIViewShopItemRemainTime { remainTimeText = time, setActiveGoArray = [clock] },
            new CompGUIViewShopItemSellPeriodState { afterState = new() { { clock, false } } });
    }

    private static Node Deed(CompGUIWindow_Shop p_Window, int p_Index)
    {
        // Three looks take turns by the remainder: 0 is leaf, 1 gold, 2 rose, and 3 starts again
        // with leaf.
        Node deed = ShopLook.Deed(
            (p_Index % 3) switch { 0 => "Deed_Leaf", 1 => "Deed_Gold", _ => "Deed_Rose" }, out ShopLook.Ware ware, out Text desc, out Text bold,
            out Node days);
        // The label is a child of days, so it appears and vanishes with that node, which the view
        // below switches.
        days.Add(Kit.Label("Left", RectShape.Fill(32, 3, 8, 7), out Text left, Kit.BodyStyle with { Size = 18, Wraps = false, SmallestSize = 12 }));
        return Sell(deed, ware, p_Window).With(
            new CompGUIViewShopItemDesc { descText = desc }, new CompGUIViewShopItemDescBold { descBoldText = bold },
            new CompGUIViewShopItemRemainDailyPayDayCount
            {
                remainDayCountText = left, setActiveGoArray = [days], useFormat = true, formatter = new() { strFormatId = Str_UI_Shop_DaysLeft },
            });
    }

    /// <summary>A ware that can be touched.</summary>
    private static Node Sell(Node p_Element, ShopLook.Ware p_Ware, CompGUIWindow_Shop p_Window)
    {
        // Both click handlers capture the very deliverer that is put on the element. They
        // therefore act on the item it holds when clicked, and must not be given another one.
        var deliver = new CompGUIDeliver();
        p_Ware.button.onClick.Add(() => p_Window.OnShopItemBuyButtonClicked(deliver));
        p_Ware.fetch.onClick.Add(() => p_Window.OnConfirmPurchasedPendingItemButtonClicked(deliver));
        return p_Element.With(deliver).With(Views(p_Ware)).With(new CompGUIViewShopItemRemainStock
        {
            reminStockText = p_Ware.left, useFormat = true, formatter = new() { strFormatId = Str_UI_Shop_Left },
        });
    }

    /// <summary>What is seen of a ware wherever it stands. A sold-out look outlasts that of an open purchase.</summary>
    private static Component[] Views(ShopLook.Ware p_Ware)
    {
        // Two type states stand in this list because they answer different questions: the first
        // tells a cash price from one paid in assets, the second whether and how often the stock
        // comes back.
        List<Component> views =
        [
            new CompGUIViewShopItemName { nameText = p_Ware.name }, new CompGUIViewShopItemImage { itemArray = [new(p_Ware.picture)] },
            new CompGUIViewShopItemCostAsset { costAssetGo = p_Ware.cost.Node }, new CompGUIViewShopItemCash { cashText = p_Ware.cash },
            new CompGUIViewShopItemTypeState
            {
                fallbackState = p_Ware.assetState, optionalStateArray = [new() { checkUseCash = true, useCash = true, state = p_Ware.cashState }],
            },
            new CompGUIViewShopItemTypeState { fallbackState = p_Ware.leftState, optionalStateArray = Often(p_Ware) },
            new CompGUIViewShopItemRefill { weeklyState = p_Ware.weeklyState, monthlyState = p_Ware.monthlyState },
            new CompGUIViewShopItemStockState
            {
                infiniteState = p_Ware.infiniteState, remainedState = p_Ware.remainedState, noStockState = p_Ware.soldState,
            },
            new CompGUIViewShopItemPendingState { pendingState = p_Ware.pendingState, notPendingState = p_Ware.notPendingState },
        ];
        // Not each kind of ware has a text for the amount, and those without it get neither of the
        // two views.
        if (p_Ware.amount != null)
        {
            var amount = new CompGUIViewAssetAmount { amountText = p_Ware.amount };
            // The amount view must sit on the very node that is handed over as sellAssetGo below,
            // since that is where the sold asset is delivered.
            p_Ware.amount.Node.Add(amount);
            views.Add(new CompGUIViewShopItemSellAsset { sellAssetGo = p_Ware.amount.Node });
        }
        return [.. views];
    }

    /// <summary>What costs nothing comes one by one: then it matters how often.</summary>
    private static CompGUIViewShopItemTypeState.OptionalState[] Often(ShopLook.Ware p_Ware) =>
    [
        new() { checkUseCash = true, useCash = true, checkUseResetStock = true, useResetStock = false, state = p_Ware.onceState },
        Reset(ShopResetStockType.Weekly, p_Ware.weeklyState), Reset(ShopResetStockType.Monthly, p_Ware.monthlyState),
    ];

    /// <summary>
    /// Asks for three things together: paid by cash, a stock that resets, and a reset of the given
    /// type. A weekly cash item thus takes weeklyState and a monthly one monthlyState; an item paid
    /// in assets fits none of the entries in Often and keeps the fallback, leftState.
    /// </summary>
    private static CompGUIViewShopItemTypeState.OptionalState Reset(ShopResetStockType p_Type, GUIState p_State) => new()
    {
        checkUseCash = true, useCash = true, checkUseResetStock = true, useResetStock = true, checkResetStockType = true, resetStockType = p_Type,
        state = p_State,
    };
}
