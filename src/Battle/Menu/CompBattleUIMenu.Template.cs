/*
 * Builds the campaign menu's node tree in code and wires it to its component. Add lets the helpers
 * make the bar of round buttons, the world boss's notices, the folding panel, the chat button and
 * the bonus gauges, hands their out parts to a new CompBattleUIMenu and then binds the clicks. The
 * bar comes first because the panel's blend switches nodes taken from it. The entries go in before
 * the marks that are hung on them by name. The component joins the controller's node last, when
 * its parts are in place.
 */
namespace ROzuredura;

public sealed partial class CompBattleUIMenu
{
    /// <summary>
    /// The panel's width less 24 of padding on either side leaves 640 for the content, enough for
    /// five entries of 126, which take 630. BelowAdvice is the inset of the node that carries the
    /// claim.
    /// </summary>
    private const float PanelWidth = 688, EntrySize = 126, BelowAdvice = 350;

    /// <summary>The battle's controller gets the component, its canvas the buttons and the panel.</summary>
    internal static CompBattleUIMenu Add(Node p_Controller, Node p_Canvas)
    {
        // Disabled at first because the panel starts closed; the setter of IsMenuShow switches it
        // from then on.
        var claim = new TakesPlace { weight = Weight.Reading, Enabled = false };
        // These run from left to right, so parts and boss are already set when Panel takes them.
        Node bar = Bar(out BarParts parts),
            boss = WorldBoss(out Node warning, out Text warningText, out Node bossSwitch, out Text bossTitle, out Node[] effects),
            panel = Panel([boss, parts.BlockDrag.Node], parts.WayBack, out Animator anim, out Node entries, out Text eggs);
        Node chat = ChatButton(out Button chatButton);
        Node bonuses = StackBonuses(out CompGUIStackBonus[] gauges, out Text tip);
        // The parent is the panel itself, so its vertical list places the gauges after the entries
        // and the egg count.
        entries.Parent!.Add(bonuses);
        var menu = new CompBattleUIMenu
        {
            anim = anim, eggRemainCountToRotten_Text = eggs, compStackBonusArray = gauges, dragon10TierStackBonusTipDesc = tip,
            rushCoolTimeImage = parts.Rush.Ring, rushHaveCountText = parts.RushHave, rushMaxCountText = parts.RushMax,
            rushRemainTimeText = parts.Rush.Time, rushLock = parts.RushLock, rushAnimator = parts.Rush.Animator,
            autoHandPlayTypeStateGroup = parts.HandsType, autoHandPlayStateGroup = parts.Hands.States,
            autoHandPlayCashStateGroup = parts.PaidHands.States,
            autoHandPlayAnimator = parts.Hands.Animator, autoHandPlayCashAnimator = parts.PaidHands.Animator,
            autoHandPlayRemainTime = parts.Hands.Time, autoHandPlayCashRemainTime = parts.PaidHands.Time,
            eggBoostLifeTimeImage = parts.Boost.Ring, eggBoostOn = parts.BoostOn, eggBoostOff = parts.BoostOff,
            eggBoostAnimator = parts.Boost.Animator,
            comebackMultipyImage = parts.Comeback.Ring, comebackMultipyGo = parts.Comeback.Time.Node, comebackMultipyText = parts.Comeback.Time,
            comebackAnimator = parts.Comeback.Animator,
            compGUIBlockDragUncommon = parts.BlockDrag, worldBossWarning = warning, worldBossWarningMessageText = warningText,
            worldBossButtonSwitch = bossSwitch, worldBossButtonTitle = bossTitle, worldBossButtonEffects = effects,
            claim = claim, chatButtonGo = chat, rankingPVPAutoMark = Kit.Turning("AutoMark", RectShape.At(0, 1, 4, -4, 40, 40), "icon/cycle/Gold"),
        };
        parts.Rush.Button.onClick.Add(menu.FromGUI_OnRushButtonClicked);
        // Where the controller's node has no LateTap, nothing is assigned.
        p_Controller.Get<LateTap>()?.nowOrNever = parts.Rush.Button;
        parts.Hands.Button.onClick.Add(menu.FromGUI_AutoHandPlayButtonClicked);
        parts.PaidHands.Button.onClick.Add(menu.FromGUI_AutoHandPlayCashButtonClicked);
        parts.Boost.Button.onClick.Add(() => menu.Open_Pop(EggBoostPath));
        parts.Comeback.Button.onClick.Add(menu.FromGUI_OnComebackButtonClicked);
        chatButton.onClick.Add(menu.FromGUI_ChatButton_OnClick);
        parts.Menu.onClick.Add(menu.FromGUI_OnMenuClicked);
        parts.BlockDragButton.onClick.Add(menu.FromGUI_BlockDragUncommonButtonClicked);
        // WorldBoss puts this Button on the switch node itself; if it moved to a child, the lookup
        // here would have to follow.
        bossSwitch.Get<Button>()!.onClick.Add(() => menu.Open_Window(WindowId.WorldBoss));
        // Entries that are not built get no button, so the lookups by name below may find nothing
        // and then add nothing.
        foreach (Entry entry in menu.Get_Entries().Where(static entry => entry.IsBuilt)) entries.Add(Button(entry));
        // Either gauge will do here, but its node must be active as well as pickable.
        parts.Menu.Node.Add(Kit.Waiting(() => Array.Exists(gauges, static gauge => gauge.Node.ActiveSelf && gauge.IsPickable)));
        // Asks for the event dragon by its id, so the order of the gauges does not matter. A
        // pickable tier 10 gauge alone meets the menu button's condition above but not this one.
        entries.Find("ChargeBox")?.Add(Kit.Waiting(
            () => Array.Exists(gauges, static gauge => gauge is { stackBonusId: CompGUIStackBonus.EventDragon, IsPickable: true })));
        // The menu keeps its own reference and switches the mark through it, whether or not an
        // entry is there to carry it.
        entries.Find("RankingPVP")?.Add(menu.rankingPVPAutoMark);
        entries.Find("GrowthReward")?.Add(Promise());
        // Decided once, here: the click opens this path, so the button stays hidden where the
        // stage has no template for it.
        parts.Boost.Node.SetActive(Stage.Current.Templates.Find(EggBoostPath) != null);
        foreach (Node part in new[] { chat, boss, panel, bar }) p_Canvas.Add(part);
        p_Canvas.Add(new Node("Field", RectShape.Fill(0, BelowAdvice, 0, 0)) { claim });
        // Notices lie over it, or their crosses could not be reached.
        boss.SiblingIndex = 0;
        // On this node the menu looks for the campaign controller and the drag component when it
        // awakes, and IsOpen looks for the menu.
        p_Controller.Add(menu);
        return menu;
    }

    /// <summary>What stands beside the panel goes while it is open.</summary>
    private static Node Panel(Node[] p_Beside, Node p_WayBack, out Animator o_Anim, out Node o_Entries, out Text o_Eggs)
    {
        o_Entries = new Node("Entries", RectShape.Of(PanelWidth - 48, 0))
        {
            new GridList { cellSize = new(EntrySize), columns = 5, align = Align.Upper, fitsContent = true }
        };
        // Inactive until the blend leaves 0. The height of 0 is a start, as the list fits the
        // panel to its content.
        var panel = new Node("MenuPanel", RectShape.At(0.5f, 0, 0, 146, PanelWidth, 0), active: false)
        {
            new Image { spriteName = "Panel_Navy" }, new UiGroup(),
            new VerticalList { padding = new(24, 16, 24, 24), spacing = 10, fitsContent = true },
            o_Entries,
            new Node("Eggs", RectShape.Of(PanelWidth - 48, 40))
            {
                new HorizontalList { spacing = 12, align = Align.Center },
                Kit.Icon("Icon", RectShape.Of(38, 42), "Egg"),
                new Node("Name", RectShape.Of(10, 40))
                {
                    new Text { style = Kit.LabelStyle, fitsWidth = true }, new JGuiLocalization { strId = Str_UI_MainMenu_EggsLeft }
                },
                new Node("Count", RectShape.Of(10, 40))
                {
                    (o_Eggs = new Text { style = Kit.LabelStyle with { Size = 28, Color = Color.Of(0xFFE08A) }, fitsWidth = true })
                },
            },
        };
        // The blend bears the name of the bool that IsMenuShow sets; part goes from 0 for closed
        // to 1 for open.
        o_Anim = new Animator { UsesRealTime = true }.AddBlend(Menu, 0.2f, part =>
        {
            // Stays active until part is back at 0, so that the panel can fade out before it goes.
            panel.SetActive(part > 0);
            p_WayBack.SetActive(part > 0);
            // The neighbours return at exactly 0, when the panel is gone. For the world boss this
            // switches the outer node and leaves the inner ones to Update_WorldBoss.
            foreach (Node beside in p_Beside) beside.SetActive(part == 0);
            panel.Get<UiGroup>()!.alpha = part;
            // Rises fast at first and slower towards the end: the height is 86 at part 0, 131 at
            // 0.5 and 146 at 1.
            panel.Rect!.Position = new(0, 146 - 60 * (1 - part) * (1 - part));
        });
        // The animator sits on the outer node, beside the panel, so hiding the panel does not
        // switch off what has to open it again.
        return new("Menu", RectShape.Fill()) { o_Anim, panel };
    }

    /// <summary>The seal of a promise that still has gifts to give.</summary>
    private static Node Promise()
    {
        Node seal = Kit.Icon("Seal", RectShape.At(0, 1, 2, -4, 40, 40), "icon/wax-seal/Rose");
        // One seal stands in both states with opposite values. The view applies showState while a
        // group is open and not all is taken, otherwise hideState, so both must name the same
        // node.
        return new("Promise", RectShape.Fill())
        {
            new CompGUIViewGrowthRewardShowState { showState = new() { { seal, true } }, hideState = new() { { seal, false } } }, seal,
        };
    }

    /// <summary>A touch on the question mark tells what the second one is for.</summary>
    private static Node StackBonuses(out CompGUIStackBonus[] o_Gauges, out Text o_Tip)
    {
        // (688 - 48 - 12) / 2 = 314, so two tiles and the gap of 12 between them fill the 640
        // exactly.
        const float width = (PanelWidth - 48 - 12) / 2;
        Node events = CompGUIStackBonus.Tile(CompGUIStackBonus.EventDragon, width, out CompGUIStackBonus eventDragon),
            tier10 = CompGUIStackBonus.Tile(CompGUIStackBonus.Tier10Dragon, width, out CompGUIStackBonus tier10Dragon);
        var tip = new Node("Tip", RectShape.At(1, 1, 0, 78, width, 84), active: false)
        {
            new Image { spriteName = "Panel_Tip", catchesTouches = false },
            Kit.Label("Words", RectShape.Fill(16, 8, 16, 10), out o_Tip, Kit.BodyStyle with { Size = 20, SmallestSize = 13 })
        };
        // Made beforehand because the node carries it and ShortTip listens to it. ShortTip ignores
        // presses within its own node when it closes the tip; otherwise a press would close it and
        // the click open it again.
        var question = new Button();
        o_Gauges = [eventDragon, tier10Dragon];
        // The question mark and the tip are children of the tier 10 tile and not of the grid,
        // which so keeps two cells in one row.
        return new("StackBonuses", RectShape.Of(PanelWidth - 48, 0))
        {
            new GridList { cellSize = new(width, 64), spacing = new(12), columns = 2, align = Align.Upper, fitsContent = true },
            events,
            tier10.With(
                new Node("Question", RectShape.At(1, 1, -6, -2, 32, 32))
                {
                    question, new ShortTip { tip = tip, button = question }, Kit.Icon("Mark", RectShape.Fill(2), "icon/help/Sky"),
                },
                tip),
        };
    }

    /// <summary>A lock lies over what is still closed and says what opens it.</summary>
    private static Node Button(Entry p_Entry)
    {
        var button = new Button();
        button.onClick.Add(p_Entry.OnClick);
        // The entry's name is also a key: ChargeBox gives the node ChargeBox, the guide label
        // MainMenu_ChargeBox and the text Str_UI_MainMenu_ChargeBox. Add finds some entries by it
        // too, so a new name has to be carried to all of these.
        var node = new Node(p_Entry.Name, RectShape.Of(EntrySize, EntrySize))
        {
            button, new JGameObject_GuideArrowTarget { label = $"MainMenu_{p_Entry.Name}" },
            new Node("Plate", RectShape.Fill(3)) { new Image { spriteName = p_Entry.FrameName, catchesTouches = false } },
            Kit.Icon("Icon", RectShape.At(0.5f, 1, 0, -10, 72, 72), p_Entry.SpriteName),
            Kit.Localized(
                "Name", RectShape.Band(0, 9, 34, 10), $"Str_UI_MainMenu_{p_Entry.Name}",
                Kit.LabelStyle with { Size = 22, Wraps = false, SmallestSize = 12 }),
        };
        if (p_Entry.NotiInfoIds.Length > 0) node.Add(Kit.Noti(p_Entry.NotiInfoIds));
        // No hint gives an empty array, so the same value can go to the node and to the lock.
        Node[] hints = p_Entry.Hint is { } hint ? [hint] : [];
        node.With(hints);
        // Added last, to lie over the icon, the notice and the hint. An empty content id means
        // that nothing has to be opened first.
        if (p_Entry.ContentId != "") node.Add(Kit.ContentLock(p_Entry.ContentId, hints));
        return node;
    }

    /// <summary>
    /// The outer node belongs to the panel's blend and the two inner ones to Update_WorldBoss. Kept
    /// apart, neither undoes what the other has switched.
    /// </summary>
    private static Node WorldBoss(out Node o_Warning, out Text o_WarningText, out Node o_Switch, out Text o_Title, out Node[] o_Effects)
    {
        // Each icon's node is named by its attribute id, which Update_WorldBoss compares with the
        // boss's main attribute.
        o_Effects =
        [
            .. new[]
            {
                AttributeId.Neutral, AttributeId.Fire, AttributeId.Water, AttributeId.Tree
            }.Select(static id => Kit.Icon(id, RectShape.At(1, 1, 6, 6, 40, 40), id))
        ];
        o_Switch = new Node("Button", RectShape.At(1, 1, -18, -118, 88, 88), active: false)
        {
            new Button(), Kit.Icon("Icon", RectShape.Fill(), "Boss"),
            new Node("Plate", RectShape.At(1, 0, 6, -50, 168, 52))
            {
                new Image { spriteName = "Pill_Soft" }, new GivesWay { weight = Weight.News },
                Kit.Label("Title", RectShape.Fill(8, 2, 8, 4), out o_Title, Kit.LabelStyle with { Size = 18, SmallestSize = 11, LineHeight = 1.1f }),
            },
        };
        // As children of the switch the icons vanish with it, so they need no reset when the boss
        // leaves.
        foreach (Node effect in o_Effects) o_Switch.Add(effect);
        o_Warning = new Node("Warning", RectShape.At(1, 1, -12, -260, 240, 64), active: false)
        {
            new Image { spriteName = "Pill_Soft", catchesTouches = false }, new GivesWay { weight = Weight.News },
            Kit.Label("Message", RectShape.Fill(12, 4, 12, 6), out o_WarningText, Kit.LabelStyle with { Size = 16, SmallestSize = 11, LineHeight = 1.1f }),
        };
        return new("WorldBoss", RectShape.Fill()) { o_Warning, o_Switch };
    }
}
