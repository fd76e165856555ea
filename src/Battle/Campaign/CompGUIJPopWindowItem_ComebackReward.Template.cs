/*
 * Builds the node tree for the comeback reward window and wires it to the component that fills it.
 * Template makes the showcase, progress bar, reward pills, double-reward line and cool-time panel,
 * keeping the Text and Image objects that the small builder methods hand out. It stores them in
 * the component, and then Kit.PopItem joins the component, the window and the rows. The button
 * references are taken last, from the window after that call. Numbers, icons and visibility are
 * set later by Init.
 */
namespace ROzuredura;

public sealed partial class CompGUIJPopWindowItem_ComebackReward
{
    /// <summary>
    /// Sets how many sub reward pills are built. Show_Reward compares the length of these arrays
    /// with the sub rewards it receives, and logs an error when they differ.
    /// </summary>
    private const int SubRewardCount = 1;

    [Template("GUI/Prefab/GUIJPopWindowItem_ComebackReward/GUIJPopWindowItem_ComebackReward_Prefab")]
    private static Node Template()
    {
        var window = new JPopWindowItem();
        Node showcase = Kit.Showcase(out ModelView model, 528, 240, "Room_Terrace", 190), efficiency = Efficiency(out Image bar, out Text percent);
        Node gold = Reward(AssetId.Asset_Gold, out _, out Text goldCount), main = Reward("", out Image mainIcon, out Text mainCount);
        Image[] subIcons = new Image[SubRewardCount];
        Text[] subCounts = new Text[SubRewardCount];
        var rewards = new Node("Rewards", RectShape.Of(528, 64)) { new HorizontalList { spacing = 12, align = Align.Center }, gold, main };
        // Each pill writes its icon and count straight into slot i of the two arrays, so equal
        // indexes belong to the same pill. Show_Reward relies on that pairing.
        for (int i = 0; i < SubRewardCount; i++) rewards.Add(Reward("", out subIcons[i], out subCounts[i]));
        Node doubled = Kit.Localized(
            "Double", RectShape.Of(528, 34), Str_UI_Comeback_RewardConfirmDoubleRewardDesc,
            Kit.BodyStyle with { Size = 22, Wraps = false, SmallestSize = 14 });
        Node coolTime = CoolTime();
        // normalReward is not assigned here, so it stays null and Show_Reward skips it. Only the
        // double-reward line is switched.
        var item = new CompGUIJPopWindowItem_ComebackReward
            {
                jPopWindowItem = window, modelView = model, efficiencyBar = bar, efficiencyText = percent,
                reward_Gold_Text = goldCount, reward_Main_Icon = mainIcon, reward_Main_Text = mainCount,
                reward_Sub_Icon_Array = subIcons, reward_Sub_Text_Array = subCounts, doubleReward = doubled, coolTimePanel = coolTime,
            };
        Node about = Kit.Localized("About", RectShape.Of(528, 60), Str_FirstWord_Comeback, Kit.BodyStyle with { Size = 23 });
        Node root = Kit.PopItem(item, window, Str_UI_MainMenu_Comeback, showcase, about, efficiency, rewards, doubled, coolTime);
        // Runs after Kit.PopItem has been given the window, because confirmButton and its parent
        // must exist here. Refresh_CoolTime switches the parent, so whatever shares that parent is
        // shown or hidden with the button.
        item.comebackButtonPanel = window.confirmButton!.Node.Parent!;
        item.gemCost_Text = Name_Buttons(window);
        return root;
    }

    /// <summary>Home as it is, or for gems with twice as much.</summary>
    private static Text Name_Buttons(JPopWindowItem p_Window)
    {
        p_Window.confirmButtonText!.Node.Add(new JGuiLocalization { strId = Str_UI_MainMenu_Comeback });
        Text cost = p_Window.subButtonText!;
        // The window lets go of both labels once they have been used. The cost text was read into
        // a local first, as it could not be reached through the window after this, and Init writes
        // the price through gemCost_Text.
        p_Window.confirmButtonText = p_Window.subButtonText = null;
        // The left inset of 90 keeps the price clear of the gem icon, 52 wide, that is added next.
        cost.Node.Rect!.OffsetMin = new(90, 12);
        p_Window.subButton!.Node.Add(Kit.Icon("Gem", RectShape.At(0, 0.5f, 22, 5, 52, 52), AssetId.Asset_Gem));
        p_Window.subButton.Node.Add(
            Kit.Label("Twice", RectShape.At(1, 1, 8, 10, 64, 40), "×2", Kit.LabelStyle with { Size = 28, Color = Color.Of(0xFFE08A) }));
        return cost;
    }

    /// <summary>
    /// Creates the view first so that its Text can be both the view's output and a child of the
    /// node. The refresher gets the same view in its array, and Init hands the ticket asset to the
    /// finished panel.
    /// </summary>
    private static Node CoolTime()
    {
        var view = new CompGUIViewAssetEnergyRemaindTime
        {
            remainedTimeText = new Text { style = Kit.BodyStyle },
            formatter = new() { strFormatId = Str_UI_Comeback_CoolTime },
        };
        return new("CoolTime", RectShape.Of(528, 40)) { view, new CompGUIViewRefresher { view_Array = [view] }, view.remainedTimeText };
    }

    /// <summary>The way to the farthest stage, and the share of the rewards for as much of it as the team has walked.</summary>
    private static Node Efficiency(out Image o_Bar, out Text o_Percent) => new("Efficiency", RectShape.Of(528, 40))
    {
        new Node("Way", RectShape.Fill(0, 6, 316, 6))
        {
            new Image { spriteName = "Bar_Back" },
            new Node("Fill", RectShape.Fill(4)) { (o_Bar = new Image { spriteName = "Bar_Gold", fillKind = FillKind.Horizontal }) },
            Kit.Icon("Farthest", RectShape.At(1, 0.5f, 38, 4, 36, 36), "icon/flying-flag/Rose"),
        },
        Kit.Localized(
            "Share", RectShape.Fill(260, 0, 88, 0), Str_UI_OfflineAdvance_Efficiency,
            Kit.BodyStyle with { Size = 23, AlignX = 1, Wraps = false, SmallestSize = 15 }),
        Kit.Label("Percent", RectShape.At(1, 0.5f, 0, 0, 82, 40), out o_Percent, Kit.BodyStyle with { AlignX = 1 }),
    };

    /// <summary>
    /// Gold has its sprite named by the caller. The main and sub pills hand out their Image,
    /// because their asset is known only when Show_Reward runs.
    /// </summary>
    private static Node Reward(string p_SpriteName, out Image o_Icon, out Text o_Count) => new("Reward", RectShape.Of(168, 58))
    {
        new Image { spriteName = "Pill" },
        new Node("Icon", RectShape.At(0, 0.5f, 4, 1, 48, 48))
        {
            (o_Icon = new Image { spriteName = p_SpriteName, keepsShape = true, catchesTouches = false }),
        },
        Kit.Label("Count", RectShape.Fill(54, 0, 12, 4), out o_Count, Kit.LabelStyle with { Size = 23, Wraps = false, SmallestSize = 12 }),
    };
}
