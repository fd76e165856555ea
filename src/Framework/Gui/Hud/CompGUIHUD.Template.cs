/*
 * Builds the HUD's node tree in code and hands its parts to the CompGUIHUD component. Template
 * makes the wealth row and the tab bar first, because the view holds them and the component needs
 * references to the very same nodes. Wealth fills the counter list that becomes assetItems, and
 * Tabs gives out the tab group, whose buttons come from TabButton.
 */
namespace ROzuredura;

public sealed partial class CompGUIHUD
{
    /// <summary>
    /// The order here is the order of the counters in the row. CompGUIHUD.Refresh only switches
    /// counters that were built from this list, so an id that a screen asks for but that is absent
    /// here shows no counter.
    /// </summary>
    private static readonly string[] _assetIds =
    [
        AssetId.Asset_Gold, AssetId.Asset_Gem, AssetId.Asset_DragonStone, AssetId.Asset_DragonSoul,
        AssetId.Asset_HealthStone, AssetId.Asset_AncientJewel, AssetId.Asset_BlackShard,
        AssetId.Asset_ShinyShard, AssetId.Asset_CrackCoin, AssetId.Asset_HonorCoin, AssetId.Asset_ContributionCoin,
    ];

    [Template("GUI/Prefab/GUIHUD_Prefab")]
    private static Node Template()
    {
        // Made ahead of the tree because the same Button goes both into the Back node and into the
        // component's backButton, where the click is hooked up.
        var back = new Button();
        List<AssetItem> counters = [];
        Node wealth = Wealth(counters), tabs = Tabs(out CompGUITabGroup tabGroup);
        var view = new Node("View", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UIOver)
        {
            new Canvas { order = 5 },
            new Node("Shade", RectShape.Band(1, 0, Kit.HudTop + 40))
            {
                new Image { spriteName = "Fade", color = Color.Of(0x1B0F36, 0.75f), catchesTouches = false, fillsWindow = true },
            },
            new Node("Back", RectShape.At(0, 1, 14, -14, 82, 70))
            {
                new Image { spriteName = "Button_Blue" }, back, Kit.Back(), Kit.WayBack(),
                Kit.Icon("Arrow", RectShape.At(0.5f, 0.5f, 0, 4, 44, 44), "icon/plain-arrow/Silver", -90),
            },
            wealth, tabs,
        };
        var hud = new CompGUIHUD
        {
            view = view, backButton = back, wealthPanel = wealth, tabButtonPanel = tabs, tabGroup = tabGroup,
            assetItems = counters,
        };
        // The component sits on the outer node, beside the view and not in it, so hiding the view
        // through ActiveView leaves the component's own node active.
        return new("GUIHUD") { hud, new JUI_AssignCameraToCanvasByLayer(), view };
    }

    private static Node Wealth(List<AssetItem> p_Counters)
    {
        var panel = new Node("Wealth", RectShape.Fill(110, 16, 18, 0)) { new HorizontalList { spacing = 20, align = Align.UpperRight } };
        foreach (string id in _assetIds)
        {
            // The handler is chosen once, while the row is built, and is null for an asset that
            // has no window to lead to.
            panel.Add(Kit.Wealth(id, RectShape.Of(176, 50), out CompGUIAssetItem item, Get_AddHandler(id)));
            p_Counters.Add(new(id, item));
        }
        return panel;
    }

    private static Node Tabs(out CompGUITabGroup o_Group)
    {
        // One object in two places: the tab group refers to it, and it also sits on the Buttons
        // node next to the list that lays the tabs out.
        var buttons = new CompElementGroup { template = TabButton };
        o_Group = new CompGUITabGroup { compTabButtonGroup = buttons };
        return new("Tabs", RectShape.Band(0, 0, Kit.HudBottom))
        {
            new Image { spriteName = "Nav_Bar", fillsWindow = true }, o_Group,
            new Node("Buttons", RectShape.Fill(8, 0, 8, 0)) { new HorizontalList { sharesLength = true, fillsAcross = true }, buttons },
        };
    }

    private static Node TabButton()
    {
        // Starts inactive; the tab's enableState and disableState switch it from then on.
        var plate = new Node("Plate", RectShape.Fill(2, -14, 2, 0), active: false)
        {
            new Image { spriteName = "Nav_Active", catchesTouches = false },
        };
        var tab = new CompGUITabButton { button = new Button { disabledColor = Color.White } };
        tab.enableState = new() { { plate, true } };
        tab.disableState = new() { { plate, false } };
        Node noti = Kit.Noti();
        noti.Rect!.Position = new(-2, 10); // clear of the next tab, which lies over this one
        return new("Tab", RectShape.Of(140, Kit.HudBottom))
        {
            tab, tab.button,
            new JAudio_ButtonSoundPlayer { useCustom = true, jAudioClip = Kit.Sound("Switch") },
            new JGameObject_GuideArrowTarget(), plate,
            new Node("Icon", RectShape.At(0.5f, 1, 0, -6, 62, 62)) { (tab.iconImage = new Image { keepsShape = true, catchesTouches = false }) },
            Kit.Label("Name", RectShape.Band(0, 8, 34, 4), out tab.nameText, Kit.LabelStyle with { Size = 22, Wraps = false, SmallestSize = 13 }),
            noti,
        };
    }
}
