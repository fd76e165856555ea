/*
 * Builds the node trees of the shop: the window with its four tabs and its buy confirmation, two
 * charts of chances, and the pop that shows what was received. Template() makes the tabs and the
 * confirmation first, then the window that refers to them, and last joins the buttons to that
 * window. The chosen item reaches the confirmation through popBuyConfirm.Set, and the views there
 * fill the parts that ShopLook has laid out.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_Shop
{
    /// <summary>
    /// Keeper is the model at the counter, in the confirmation and in the received pop, so a change
    /// here changes all three.
    /// </summary>
    private const string Keeper = "dragon_fire_rare_toast_3", Friend = "dragon_water_rare_minnow_2";
    private const string ReceivedPath = "GUI/Prefab/GUIJPopWindowItem_Reward/GUIJPopWindowItem_Received_Prefab";

    /// <summary>Where the counter ends and the wares begin, from the upper edge.</summary>
    private const float CounterBottom = 474;

    /// <summary>
    /// The order counts: Confirm needs the keeper that it hides, the window needs the finished
    /// confirmation and tabs, and the handlers and item templates need the window.
    /// </summary>
    [Template("GUI/Prefab/GUIWindow_Shop_Prefab")]
    private static Node Template()
    {
        Node keeper = Kit.Figure("Keeper", RectShape.At(0.5f, 1, -96, -132, 330, 330), out ModelView model, 0.66f, 14);
        (model.modelName, model.hasShadow) = (Keeper, false);
        Node baskets = Tab(ShopTabType.Package, Str_UI_Shop_Greeting_Package, AssetId.Asset_Gold, AssetId.Asset_Gem);
        Node goods = Tab(ShopTabType.General, Str_UI_Shop_Greeting_General, AssetId.Asset_Gem, AssetId.Asset_HonorCoin, AssetId.Asset_ContributionCoin);
        Node promises = Tab(ShopTabType.Special, Str_UI_Shop_Greeting_Special, AssetId.Asset_Gold, AssetId.Asset_Gem);
        Node treasury = Tab(ShopTabType.Charge, Str_UI_Shop_Greeting_Charge, AssetId.Asset_Gold, AssetId.Asset_Gem);
        Node confirm = Confirm(keeper, out Button buy, out Button close);
        // The place of a tab in tabDatas is its number in TabType: Package 0, General 1, Special
        // 2, Charge 3. The tabType property casts between the two, so Choose_Charge selects index
        // 3, and a tab moved here without the enum would open the wrong content.
        var window = new CompGUIWindow_Shop
        {
            popBuyConfirm = confirm,
            tabDatas =
            [
                new(SpriteCatalog.Find("icon/basket/Amber"), Str_UI_Shop_TabPackage, baskets, "HudTab_ProductShop", NotiInfoId.HudTab_Shop_Product),
                new(SpriteCatalog.Find("icon/shop/Leaf"), Str_UI_Shop_TabGeneral, goods),
                new(SpriteCatalog.Find("icon/wax-seal/Rose"), Str_UI_Shop_TabSpecial, promises),
                new(SpriteCatalog.Find("icon/cut-diamond/Sky"), Str_UI_Shop_TabCharge, treasury, "HudTab_ChargeShop", NotiInfoId.HudTab_Shop_Charge),
            ],
        };
        // Get_ShopItemGroupTemplate looks up the names from the tables in this dictionary; a name
        // missing from it is logged and gives null.
        window.shopItemGroupTemplateDic = Wares(window);
        buy.onClick.Add(window.OnPopBuyConfirmBuyButtonClicked);
        close.onClick.Add(window.OnPopBuyConfirmCloseButtonClicked);
        return new("Shop", RectShape.Fill())
        {
            window, Kit.Room("Room_Shop", 0x2A1734),
            new Node("Column", Kit.Column())
            {
                keeper, Kit.Endless("Counter", -378, 100, "Wood_Counter"), Kit.Icon("Cat", RectShape.At(0.5f, 1, 278, -290, 124, 124), "Cat"),
                baskets, goods, promises, treasury,
            },
            confirm,
        };
    }

    /// <summary>
    /// CurrentShopTab asks the node in tabDatas for its CompGUITab_Shop, so that component belongs
    /// on the returned root and not deeper inside.
    /// </summary>
    private static Node Tab(ShopTabType p_Type, string p_GreetingId, params string[] p_Assets)
    {
        Node wares = Kit.Stack("Wares", 16, new(10, 14, 10, 10));
        // The wares scroll from 474 below the upper edge, where the counter ends; the notice for
        // an empty tab starts 40 lower, at 514.
        Node scroll = Kit.Scroll(RectShape.Fill(0, CounterBottom, 0, Kit.HudBottom), wares, out ScrollView view);
        // The three bubbles have the same rectangle, so two shown at once would cover each other.
        Node greeting = Greeting("Greeting", p_GreetingId), regret = Greeting("Regret", Str_UI_Shop_Greeting_Empty);
        Node gemRegret = Greeting("GemRegret", Str_UI_Shop_NoGems);
        Node empty = new("Empty", RectShape.Fill(60, CounterBottom + 40, 60, Kit.HudBottom), active: false)
        {
            Kit.Icon("Cover", RectShape.At(0.5f, 1, 0, 0, 150, 150), "Cloth_Cover"),
            Kit.Localized("Words", RectShape.Band(1, -160, 110, 0), Str_UI_Shop_Empty, Kit.WhisperStyle with { Size = 25 }),
        };
        var slider = new CompScrollSlider { scrollRect = view };
        return new($"{p_Type}", RectShape.Fill())
        {
            new CompGUITab_Shop
            {
                tabType = p_Type, content = wares, compScrollSlider = slider, hudOptionData = new(true, p_Assets),
                greeting = greeting, regret = regret, gemRegret = gemRegret, empty = empty,
            },
            slider, greeting, regret, gemRegret, scroll, empty,
        };
    }

    private static Node Greeting(string p_Name, string p_StrId)
    {
        Node bubble = Kit.Speech(p_Name, RectShape.At(0.5f, 1, 168, -176, 292, 104), out Text words);
        words.Node.Add(new JGuiLocalization { strId = p_StrId });
        return bubble;
    }

    private static Node Confirm(Node p_Keeper, out Button o_Buy, out Button o_Close)
    {
        Node panel = ShopLook.BuyPanel("Room_Shop", "Wood_Shelf", out ShopLook.Ware ware, out Text desc, out CompGUIAssetGroup contents,
            out ModelView keeper, out o_Close);
        // This is a second figure of the same model; the one at the counter is p_Keeper, which is
        // handed to CompHideOthers below.
        keeper.modelName = Keeper;
        o_Buy = ware.button;
        Node daily = Daily(out CompGUIViewShopItemDailyPayAssetGroup cards, out CompGUIViewShopItemDailyPayGroup names);
        panel.Add(daily);
        Node warning = Kit.Label("Warning", RectShape.At(1, 0, -22, 34, 164, 74), out Text warningText,
            Kit.BodyStyle with { Size = 17, Color = Color.Of(0xB0402C), SmallestSize = 11, LineHeight = 1.1f });
        // The button needs the view's id and the view needs the button's node, so the variable is
        // declared first and filled after. The handler reads ChanceId at the click, when the view
        // has long been assigned; without an id the view hides the button.
        CompGUIViewShopItemChance chance = null!;
        Node odds = Kit.SignButton("Odds", RectShape.At(0, 1, 40, -152, 64, 60), "icon/perspective-dice-six-faces-random/Amber",
            () => SetActive_PopChance(chance.ChanceId), ButtonLook.Violet, 34);
        chance = new() { chanceGo = odds };
        panel.With(warning, odds);
        // How much of a lasting thing there is only the tables want to know, and what comes every day takes the place of what comes once.
        var amount = new CompGUIViewShopItemTypeState
        {
            fallbackState = new() { { ware.amount.Node, true }, { contents.Node, true } },
            optionalStateArray = [new() { checkUseDailyPay = true, useDailyPay = true, state = new() { { ware.amount.Node, false }, { contents.Node, false } } }],
        };
        // The views are on this root because Open_PopBuyConfirm calls Set on it, right after
        // making it active. A view moved to the panel would no longer be on the object that
        // receives the item.
        return new Node("Confirm", RectShape.Fill(), active: false)
        {
            new CompGUIPop(), new CompHideOthers { others = [p_Keeper] },
            new CompGUIViewShopItemDesc { descText = desc }, new CompGUIViewShopItemPickedSellAsset { pickedSellAseetGroup = contents },
            new CompGUIViewShopItemWarning { warningText = warningText },
            new CompGUIViewShopItemRemainStockInMonthOrDay
            {
                remainStockText = ware.left, useFormat = true, formatter = new() { strFormatId = Str_UI_Shop_LeftOf },
            },
            cards, names, amount, chance, Kit.Cover(out _, 0.8f), panel,
        }.With(Views(ware));
    }

    /// <summary>What will come every day.</summary>
    private static Node Daily(out CompGUIViewShopItemDailyPayAssetGroup o_Cards, out CompGUIViewShopItemDailyPayGroup o_Names)
    {
        var names = new CompElementGroup { template = static () =>
        {
            // The same Text is a component of the node and the target of the view: the one draws
            // the name, the other writes it.
            var view = new CompGUIViewDailyPayName { nameText = new Text { style = Kit.BodyStyle with { Size = 22 }, fitsHeight = true } };
            return new("Name", RectShape.Of(380, 30)) { view, view.nameText };
        } };
        Node cards = Kit.AssetCards("Cards", 110, out CompGUIAssetGroup group, 96);
        (o_Cards, o_Names) = (new() { aseetGroup = group }, new() { elementGroup = names });
        return new("Daily", RectShape.At(0.5f, 0, 0, 128, 560, 100))
        {
            new HorizontalList { spacing = 16, align = Align.Center }, cards,
            new Node("Names", RectShape.Of(380, 30)) { new VerticalList { fitsContent = true }, names },
        };
    }

    /// <summary>
    /// CompGUIViewShopItemChance builds this path from the asset id of a box, here Box_Dragon_Epic,
    /// and shows the odds button only if a template is found there. The path and the id must
    /// therefore change together.
    /// </summary>
    [Template("GUI/Prefab/GUIPopChance_Box_Dragon_Epic_Prefab")]
    private static Node Epics() => Chances("Box_Dragon_Epic", RarityId.Epic);

    [Template("GUI/Prefab/GUIPopChance_Box_Dragon_Legendary_Prefab")]
    private static Node Legends() => Chances("Box_Dragon_Legendary", RarityId.Legendary);

    private static Node Chances(string p_RandomBoxId, RarityId p_Rarity) => Kit.PopPanel(
        "Chances", Str_UI_Chance_Title,
        new Node("Chart", RectShape.Of(592, 214))
        {
            Kit.Scroll(RectShape.Fill(), Kit.Stack("List", 12, new(4, 4, 16, 16), ChanceLook.Dragons(p_RandomBoxId, p_Rarity)), out _),
        });

    [Template(ReceivedPath)]
    private static Node Received()
    {
        // One item is shared: ShopLook.Received gives it its animator and confirm button, and the
        // reward component below refers to it.
        var item = new JPopWindowItem();
        Node window = ShopLook.Received(item, Keeper, Friend, out Image picture, out CompGUIAssetGroup goods);
        return new Node("Received")
        {
            item, new CompGUIJPopWindowItem_Reward { jPopWindowItem = item, mainAssetGroup = goods, enableAssetEffect = true },
            new JUI_AssignCameraToCanvasByLayer(), new CompGUIViewShopItemImage { itemArray = [new(picture)] },
            new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UIPopup) { new Canvas { order = 6 }, window },
        };
    }
}
