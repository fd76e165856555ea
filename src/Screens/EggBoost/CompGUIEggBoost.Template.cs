/*
 * Builds the node tree of the egg boost pop-up in code and wires it to the component. Template
 * makes the three buttons first, then a row and a details pop-up for each fire, then the
 * CompGUIEggBoost that holds the rows' items, and only then adds the click handlers, since they
 * belong to that object. Row joins the texts, the two looks of a fire and its details in one
 * CompGUIEggBoostItem. Positions are fixed numbers that depend on each other, so a changed width
 * has to be followed through its neighbours.
 */
namespace ROzuredura;

public sealed partial class CompGUIEggBoost
{
    private static readonly TextStyle _nameStyle = Kit.BodyStyle with { Size = 27, AlignX = 0, Wraps = false, SmallestSize = 16 };
    /// <summary>
    /// Has to follow _nameStyle, from which it takes whatever it does not replace, because static
    /// fields are set in written order.
    /// </summary>
    private static readonly TextStyle _noteStyle = _nameStyle with { Size = 21, SmallestSize = 13 };

    [Template("GUI/Prefab/GUIEggBoost_Prefab")]
    private static Node Template()
    {
        // Created ahead of their rows because the handlers can be attached only once boost exists.
        Button light = new(), gem = new(), super = new();
        // The button without a price. It has the same rectangle as those from Price, so the three
        // line up at the right edge of their rows.
        Node free = new Node("Light", RectShape.At(1, 0.5f, -14, 0, 178, 92))
        {
            new Image { spriteName = "Button_Gold" }, light,
            Kit.Localized("Caption", RectShape.Fill(10, 4, 10, 12), Str_UI_EggBoost_Light, Kit.LabelStyle with { Wraps = false, SmallestSize = 14 }),
            Kit.GuideTarget("LightStove"),
        };
        Node gemPrice = Price(gem, out CompGUIAssetItem gemCost), superPrice = Price(super, out CompGUIAssetItem superCost);
        // The first argument is more than a node name: Row parses it as an ItemType and names the
        // details after it. The null says that this fire has no cost.
        Node small = Row("Ad", "icon/campfire/Amber", Str_UI_EggBoostPopup_Ad, free, null, out CompGUIEggBoostItem ad, out Node adDetails);
        Node middle = Row(
            "Gem", "icon/fire-bowl/Sky", Str_UI_EggBoostPopup_Gem, gemPrice, gemCost, out CompGUIEggBoostItem gemItem,
            out Node gemDetails);
        Node great = Row(
            "Super", AssetId.Asset_SuperEggBoost, Str_Asset_SuperEggBoost, superPrice, superCost,
            out CompGUIEggBoostItem superItem, out Node superDetails);
        Node tickets = Tickets(out CompGUIAssetItem ticket);
        var boost = new CompGUIEggBoost
        {
            adEggBoostItem = ad, gemEggBoostItem = gemItem, superEggBoostItem = superItem,
            superEggBoostTicketAssetItem = ticket,
        };
        light.onClick.Add(boost.FromGUI_AdEggBoostButton_OnClick);
        gem.onClick.Add(boost.FromGUI_GemEggBoostButton_OnClick);
        super.onClick.Add(boost.FromGUI_SuperEggBoostButton_OnClick);
        Node pop = Kit.PopPanel("GUIEggBoost", Str_UI_MainMenu_EggBoost, Hearth(), small, middle, great, tickets).With(boost);
        // The details join the canvas instead of their rows, so they are laid out against the
        // canvas and not within a row 150 high.
        pop.Find("Canvas")!.With(adDetails, gemDetails, superDetails);
        return pop;
    }

    /// <summary>An egg that has found the warmest place in the house.</summary>
    private static Node Hearth()
    {
        // The egg stands beside the frame in the tree, not inside it. It is 220 tall and starts 8
        // below the hearth's foot, so it ends at 212 and rises 22 above the hearth's 190.
        Node egg = Kit.Figure("Egg", RectShape.At(0.5f, 0, 0, -8, 220, 220), out ModelView model, 0.74f, 0);
        model.modelName = "egg_boost";
        return new("Hearth", RectShape.Of(592, 190))
        {
            Kit.Framed(
                "Attic", RectShape.Fill(), Kit.Icon("Place", RectShape.At(0.5f, 1, 0, 250, 656, 778), "Room_Attic"),
                Kit.Glimmer("Warmth", RectShape.At(0.5f, 0, 0, -170, 640, 440), 0xFF9A3C),
                Kit.Embers("Sparks", RectShape.At(0.5f, 0, 0, 8, 10, 10), 16, 220, 170, 0xFFE08A, 0xFF7A3C)),
            egg,
        };
    }

    private static Node Price(Button p_Button, out CompGUIAssetItem o_Cost)
    {
        // CostButton supplies the place for the price, and the cost item is added there and handed
        // out, so that Row can give it to its item.
        Node button = Kit.CostButton("Light", RectShape.At(1, 0.5f, -14, 0, 178, 92), p_Button, Str_UI_EggBoost_Light, out Node prices);
        prices.Add(Kit.Cost(out o_Cost, button));
        return button;
    }

    /// <summary>The picture leads to the details. While the fire burns it glows.</summary>
    private static Node Row(
        string p_Name, string p_SpriteName, string p_StrId, Node p_Button, CompGUIAssetItem? p_Cost,
        out CompGUIEggBoostItem o_Item, out Node o_Details)
    {
        // Starts inactive to agree with the selectedId "Inactive" below. It lies over the button
        // in the picture, so it must not catch touches, or a burning fire would block the way to
        // the details.
        Node glow = new("Glow", RectShape.Of(170, 170), active: false)
        {
            new Image { spriteName = "Glow", glows = true, color = Color.Of(0xFFA63C), catchesTouches = false },
        };
        var button = new Button();
        // Only a row without a cost gives its button image to the state group, which paints it
        // grey while the fire burns and gold otherwise. For a row with a price this is null.
        Image? free = p_Cost == null ? p_Button.Get<Image>() : null;
        Text remain = new() { style = _noteStyle with { Size = 24 }, fitsWidth = true };
        o_Details = Details(p_Name, p_StrId, out CompGUIEggBoostDetailInfoPop details);
        // Enum.Parse throws on a name that is no ItemType, so a new row needs a matching member
        // there. The texts made here are placed in nodes further down; the item keeps the
        // references through which they are filled.
        CompGUIEggBoostItem item = o_Item = new CompGUIEggBoostItem
        {
            itemType = Enum.Parse<CompGUIEggBoostItem.ItemType>(p_Name), detailInfoPopComp = details, assetItem = p_Cost, remainTimeText = remain,
            boostSpeedText = new Text { style = _nameStyle with { Color = Color.Of(0xB5402C) } },
            durationTimeText = new Text { style = _noteStyle with { AlignX = 1 } },
            maxTimeText = new Text { style = _noteStyle, fitsWidth = true },
            stateGroup = new CompGUIStateGroup
            {
                selectedId = "Inactive",
                items =
                {
                    ["Active"] = new() { { glow, true }, { remain, Color.Of(0xC4284F) }, { free, "Button_Grey" } },
                    ["Inactive"] = new() { { glow, false }, { remain, Kit.Ink }, { free, "Button_Gold" } },
                },
            },
        };
        // Attached last because the handler belongs to the item.
        button.onClick.Add(item.FromGUI_DetailInfoButton_OnClick);
        // The texts fit between picture and button: 12 + 104 + 12 gives the left inset of 128, and
        // 14 + 178 + 10 the right inset of 202. From the top, the lines begin at 14, 46, 80 and
        // 110.
        return new(p_Name, RectShape.Of(592, 150))
        {
            new Image { spriteName = "Panel_Inset" }, item, item.stateGroup,
            new Node("Picture", RectShape.At(0, 0.5f, 12, 0, 104, 120))
            {
                button, glow,
                Kit.Icon("Fire", RectShape.At(0.5f, 1, 0, -2, 92, 92), p_SpriteName),
                Kit.Icon("More", RectShape.At(1, 0, 0, 4, 34, 34), "icon/help/Sky"),
            },
            Kit.Localized("Name", RectShape.Fill(128, 14, 202, 102), p_StrId, _nameStyle),
            new Node("Speed", RectShape.Fill(128, 46, 202, 70)) { item.boostSpeedText },
            Kit.Localized("Lasts", RectShape.Fill(128, 80, 300, 42), Str_UI_EggBoostPopup_Duration, _noteStyle),
            new Node("Duration", RectShape.Fill(240, 80, 212, 42)) { item.durationTimeText },
            new Node("Time", RectShape.Fill(126, 110, 204, 10))
            {
                new HorizontalList { spacing = 7, align = Align.Left }, Kit.Icon("Clock", RectShape.Of(28, 28), "icon/stopwatch/Silver"),
                new Node("Remain", RectShape.Of(0, 30)) { remain },
                new Node("Of", RectShape.Of(0, 30)) { new Text { style = _noteStyle, text = "/", fitsWidth = true } },
                new Node("Most", RectShape.Of(0, 30)) { item.maxTimeText },
            },
            p_Button,
        };
    }

    private static Node Details(string p_Name, string p_StrId, out CompGUIEggBoostDetailInfoPop o_Details)
    {
        // The heading is the speed text, which the details component receives as popTitleText; the
        // name of the fire goes to Kit.Pop instead.
        Node title = Kit.Label("Speed", RectShape.Of(0, 44), out Text speed, Kit.BodyStyle with { Size = 32 });
        Node eggs = Comparison("Eggs", Str_UI_EggBoostPopup_Speed, out Text eggBefore, out Text eggAfter);
        Node opening = Comparison("Opening", Str_UI_EggBoostPopup_AutoOpenEgg, out Text openBefore, out Text openAfter);
        Node combining = Comparison("Combining", Str_UI_EggBoostPopup_AutoCombine, out Text combineBefore, out Text combineAfter);
        o_Details = new CompGUIEggBoostDetailInfoPop
        {
            popTitleText = speed, eggCreateBeforeTimeText = eggBefore, eggCreateAfterTimeText = eggAfter,
            autoCreateBeforeTimeText = openBefore, autoCreateAfterTimeText = openAfter,
            autoCombineBeforeTimeText = combineBefore, autoCombineAfterTimeText = combineAfter,
        };
        // The prefix keeps the three pop-ups apart on the shared canvas, as in "AdDetails" and
        // "GemDetails".
        return Kit.Pop($"{p_Name}Details", p_StrId, title, Kit.Lines("Lines", eggs, opening, combining)).With(o_Details);
    }

    /// <summary>
    /// Across the 540 units, the name ends at 230, the old time runs from 235 to 325 and the new
    /// one from 370 to the end. The arrow, 26 wide and centred at 540 - 191 = 349, takes 336 to
    /// 362, in the gap between the two times.
    /// </summary>
    private static Node Comparison(string p_Name, string p_StrId, out Text o_Before, out Text o_After) => new(p_Name, RectShape.Of(540, 44))
    {
        Kit.Localized("Name", RectShape.Fill(0, 0, 310, 0), p_StrId, _noteStyle with { Size = 23 }),
        Kit.Label("Before", RectShape.Fill(235, 0, 215, 0), out o_Before, _noteStyle with { Size = 24, AlignX = 1 }),
        Kit.Icon(
            "Arrow",
            new() { AnchorMin = new(1, 0.5f), AnchorMax = new(1, 0.5f), Position = new(-191, 0), SizeDelta = new(26) },
            "icon/plain-arrow/Amber", 90),
        Kit.Label("After", RectShape.Fill(370, 0, 0, 0), out o_After, _noteStyle with { Size = 24, AlignX = 1, Color = Color.Of(0xB5402C) }),
    };

    private static Node Tickets(out CompGUIAssetItem o_Ticket)
    {
        // Must exist before the nodes are built, since the picture and the label are written
        // straight into its fields. Refresh fills both later.
        o_Ticket = new CompGUIAssetItem();
        return new("Tickets", RectShape.Of(592, 52))
        {
            new Node("Pill", RectShape.Of(230, 48))
            {
                new Image { spriteName = "Pill" }, o_Ticket, Kit.Picture("Icon", RectShape.At(0, 0.5f, 2, 1, 44, 44), out o_Ticket.iconImage),
                Kit.Label(
                    "Count", RectShape.Fill(50, 0, 16, 4), out o_Ticket.countText,
                    Kit.LabelStyle with { Size = 22, Wraps = false, SmallestSize = 13 }),
            },
        };
    }
}
