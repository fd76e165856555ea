/*
 * Builds the template of one line in the list of uncommon dragons. Line creates the card, which
 * holds the texts and icons, and the item, which holds the parts that are touched, and makes both
 * point to the same objects. Stage, Lesson, Friends and Obstacles then add their nodes and write
 * the references back into that card or item. They rely on the fields that Line sets first, so the
 * item has to be complete before they are called.
 */
namespace ROzuredura;

/// <summary>One line in the list: who it is, its stages, and the next lesson.</summary>
public sealed partial class CompGUIWindow_UncommonDragonManage
{
    /// <summary>As many as the longest line has.</summary>
    private const int StageCount = 5;

    /// <summary>
    /// Five stages with four gaps of 7 take 5 * 80 + 4 * 7 = 428, which fits the 440 that the
    /// Stages node is wide. A larger size or a sixth stage would need a wider node.
    /// </summary>
    private const float StageSize = 80;

    private Node Line()
    {
        var card = new CompGUIEvolutionSet();
        var director = new CompGUILevelUpDirector();
        var slide = new CompSlideUpDirector { isSpeedUp = true };
        var light = new Image { spriteName = "Bar_White", color = Color.Of(0xFFD86A, 0), glows = true, catchesTouches = false };
        var item = new CompGUIManageEvolSetItem
        {
            compEvolSet = card, levelUpDirector = director,
            levelUpEffect = new CompGUIGlow { image = light, duration = 0.6f, unscaledTime = true },
        };
        (director.compSlideUpDirector, card.levelUpDirector) = (slide, director);
        // The item is captured, so the handler learns which line has gone up a level.
        director.onLevelUp.Add(() => OnDirectorLevelUp(item));
        // The spread builds the array at once. That matters because the next line takes the icons
        // out of it: card and item must share the same CompGUICharacter objects, not two sets of
        // them.
        item.charIemArray = [.. Enumerable.Range(0, StageCount).Select(static _ => new CompGUIManageCharItem { charIcon = new() })];
        card.charIconArray = [.. item.charIemArray.Select(static stage => stage.charIcon)];
        // One state group for each stage, still empty here; Stage fills in the states. Zip pairs
        // them by position further down and would drop stages if this array were shorter than the
        // other.
        card.slotStateGroupArray = [.. item.charIemArray.Select(static _ => new CompGUIStateGroup())];
        Node ring = Kit.LevelRing(RectShape.At(1, 0, -138, 27, 62, 62), out director.circleSlider, out director.levelText);
        // Found by name, so the effect depends on a child called Sparks in the ring that
        // Kit.LevelRing makes.
        director.levelUpEffect = ring.Find("Sparks");
        return new Node("Line", RectShape.Of(0, 182))
        {
            new Image { spriteName = "Panel_Row" }, item, card, director, slide, (CompGUIGlow)item.levelUpEffect,
            Kit.Picture("Attribute", RectShape.At(0, 1, 14, -12, 38, 38), out card.attributeIconImage),
            Kit.Label("Name", RectShape.At(0, 1, 58, -12, 230, 38), out card.nameText, DragonTabs.Name),
            Kit.Icon("Sign", RectShape.At(1, 1, -160, -16, 30, 30), "Damage"),
            Kit.Label("Power", RectShape.At(1, 1, -14, -14, 140, 34), out card.powerText, DragonTabs.Name with { Size = 23, AlignX = 1 }),
            Kit.Label("Gift", RectShape.At(0, 1, 16, -50, 430, 24), out card.holdEffectText, DragonTabs.Note with { Size = 17 }),
            new Node("Stages", RectShape.At(0, 0, 14, 18, 440, StageSize))
            {
                new HorizontalList { spacing = 7 },
            }.With([.. item.charIemArray.Zip(card.slotStateGroupArray, Stage)]),
            ring, Lesson(item), Friends(card),
            new Node("Light", RectShape.Fill(5, 4, 5, 9)) { light },
        }.With(Obstacles(item));
    }

    /// <summary>
    /// Makes the node for one stage and completes p_Item and p_State along the way: the marks, the
    /// count text and the three states are known only once the nodes exist.
    /// </summary>
    private Node Stage(CompGUIManageCharItem p_Item, CompGUIStateGroup p_State)
    {
        var (button, shake, target) = (new Button(), new CompGUIShake(), new JGameObject_GuideArrowTarget());
        button.onClick.Add(() => OnCharItemButtonClicked(p_Item));
        Node absence = Kit.Absence(out GUIState have, out GUIState had, out GUIState never);
        // Kit.Absence makes the looks for a dragon that is owned, was owned or never was; here
        // they get the keys by which the card's slot state is chosen.
        p_State.items = new() { ["Have"] = have, ["Had"] = had, ["Lock"] = never };
        Node isNew = Kit.Noti(), canGrow = Kit.GrowthNoti();
        (p_Item.newNoti, p_Item.enhanceNoti, p_Item.guideArrowTarget, p_Item.shakeEffect) = (isNew.Get<JNoti>(), canGrow.Get<JNoti>(), target, shake);
        return Kit.Portrait("Stage", RectShape.Of(StageSize, StageSize), p_Item.charIcon).With(p_Item, p_State, button, shake, target).With(
            absence,
            Kit.Label("Count", RectShape.At(1, 0, 2, -6, 60, 26), out p_Item.charIcon.countText, Kit.LabelStyle with { Size = 19, AlignX = 1 }),
            p_Item.teamMark = new("InTeam", RectShape.At(0, 1, -4, 4, 32, 32))
            {
                new Image { spriteName = "icon/flag-objective/Rose", keepsShape = true, catchesTouches = false },
            },
            p_Item.selectMark = new("Selected", RectShape.Fill(-5)) { new Image { spriteName = "Select", catchesTouches = false } }, isNew, canGrow);
    }

    /// <summary>
    /// Needs levelUpDirector and compEvolSet to be set on the item, since it writes the repeat
    /// button, the prices and the level states into them.
    /// </summary>
    private Node Lesson(CompGUIManageEvolSetItem p_Item)
    {
        var train = new JRepeatButton();
        train.onClick.Add(() => OnLevelUpButtonClicked(p_Item));
        p_Item.levelUpDirector!.repeatButton = train;
        Node button = Kit.CostButton("Train", RectShape.At(1, 0, -12, 14, 118, 84), train, "Str_UI_DragonDetail_Train", out Node prices);
        Node max = Kit.Localized(
            "Max", RectShape.At(1, 0, -12, 14, 118, 84), "Str_UI_DragonDetail_LevelMax",
            DragonTabs.Note with { Size = 18, AlignX = 0.5f, Wraps = true });
        Image face = button.Get<Image>()!;
        // The order counts: gold stands at index 0 and mana at index 1 of costAssetItemArray, as
        // they do on the button.
        prices.With(Kit.Cost(out CompGUIAssetItem gold), Kit.Cost(out CompGUIAssetItem mana));
        p_Item.compEvolSet.costAssetItemArray = [gold, mana];
        // Button and label have the same place and size, so each state shows exactly one of them.
        // Normal and Limit differ only in the sprite of the button. Max leaves the sprite alone,
        // and both other states set it again.
        p_Item.compEvolSet.levelStateGroup = new()
        {
            items =
            {
                ["Normal"] = new() { { button, true }, { max, false }, { face, "Button_Green" } },
                ["Limit"] = new() { { button, true }, { max, false }, { face, "Button_Grey" } },
                ["Max"] = new() { { button, false }, { max, true } },
            },
        };
        return new("Lesson", RectShape.Fill()) { p_Item.compEvolSet.levelStateGroup, button, max };
    }

    /// <summary>Whom the line travels with.</summary>
    private Node Friends(CompGUIEvolutionSet p_Card)
    {
        // The state group of the master is dropped, because bindStateGroup alone decides whether
        // this icon is seen.
        Node master = Friend(p_Card.masterCharIcon = new(), OnMasterIconClicked, out _);
        var servants = new Node("Servants", RectShape.Fill()) { new HorizontalList { spacing = 6 } };
        p_Card.servantCharIconArray = [new(), new()];
        // The lambda also adds the node to servants. This works because the spread runs it at
        // once, once for each icon and in order, so state i belongs to icon i.
        p_Card.servantSlotStateGroupArray = [.. p_Card.servantCharIconArray.Select(icon =>
        {
            servants.Add(Friend(icon, OnServantIconClicked, out CompGUIStateGroup state));
            return state;
        })];
        // Master and servants share the same corner, so no state shows both. Two servants need 54
        // + 6 + 54 = 114 of the 116 that the corner is wide.
        p_Card.bindStateGroup = new()
        {
            items =
            {
                ["HasMaster"] = new() { { master, true }, { servants, false } },
                ["HasServant"] = new() { { master, false }, { servants, true } },
                ["None"] = new() { { master, false }, { servants, false } },
            },
        };
        return new("Friends", RectShape.At(1, 1, -206, -12, 116, 56)) { p_Card.bindStateGroup, master, servants };
    }

    /// <summary>
    /// The click hands over the icon itself, so the handler can ask it which friend was meant. Slot
    /// and Lock both hide the portrait: neither an empty nor a shut place leaves anything to see.
    /// </summary>
    private static Node Friend(CompGUICharacter p_Icon, Action<CompGUICharacter> p_OnClick, out CompGUIStateGroup o_State)
    {
        var button = new Button();
        button.onClick.Add(() => p_OnClick(p_Icon));
        Node friend = Kit.Portrait("Friend", RectShape.At(0, 0.5f, 0, 0, 54, 54), p_Icon).With(button);
        o_State = new()
        {
            items = { ["Equip"] = new() { { friend, true } }, ["Slot"] = new() { { friend, false } }, ["Lock"] = new() { { friend, false } } },
        };
        return friend;
    }

    /// <summary>What keeps a line out of the team, and says so when it is touched.</summary>
    private static Node[] Obstacles(CompGUIManageEvolSetItem p_Item)
    {
        // The text is read at the click. Its field is filled only in the array below, where the
        // label is made, so it could not be read here. Only the third shade gets this button.
        var why = new Button();
        why.onClick.Add(() => CompGUIWindowManager.Pop_Fail(p_Item.unusableEvolSetDescText!.text));
        return
        [
            p_Item.unusableAttributeGo = Shade("WrongAttribute").With(Kit.Localized("Words", RectShape.Fill(20), "Str_UI_TeamEdit_FailAttribute")),
            p_Item.unusableServantGo = Shade("Travels").With(Kit.Localized("Words", RectShape.Fill(20), "Str_UI_TeamEdit_Travels")),
            p_Item.unusableEvolSetGo = Shade("Elsewhere").With(why).With(Kit.Label("Words", RectShape.Fill(20), out p_Item.unusableEvolSetDescText)),
        ];

        // Starts inactive, so a new line has no obstacle until one of the fields kept on the item
        // is switched on.
        static Node Shade(string name) => new(name, RectShape.Fill(4, 3, 4, 8), active: false)
        {
            new Image { spriteName = "Pill_Soft", catchesTouches = false },
        };
    }
}
