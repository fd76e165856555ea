/*
 * Builds the row for one line of dragons and wires its nodes to two components,
 * CompGUIManageEvolSetItem and CompGUIEvolutionSet. Line creates both, and Friends, Stages, Level,
 * Lesson and Obstacles each fill in more of their fields. Show later puts a line's data into them,
 * and the click handlers reach that data through the component or icon they captured.
 */
namespace ROzuredura;

/// <summary>One line in the list: who it is, its stages, and the next lesson.</summary>
public sealed partial class CompGUIWindow_UncommonDragonManage
{
    private const float StageSize = 80;

    private Node Line()
    {
        var card = new CompGUIEvolutionSet();
        // The glow drives the same image that the Light node holds at the end of the row. That
        // image covers the row, so it must not catch touches meant for the buttons.
        var light = new CompGUIGlow
        {
            image = new Image { spriteName = "Bar_White", color = Color.Of(0xFFD86A, 0), glows = true, catchesTouches = false },
            duration = 0.6f, peak = 0.35f, unscaledTime = true,
        };
        var item = new CompGUIManageEvolSetItem { compEvolSet = card, levelUpEffect = light };
        // The initializer runs from top to bottom, and Level must stay before Lesson, which uses
        // the director that Level stores. Obstacles are added after the rest.
        return new Node("Line", RectShape.Of(0, 182))
        {
            new Image { spriteName = "Panel_Row" }, item, card, light,
            Kit.Picture("Attribute", RectShape.At(0, 1, 14, -12, 38, 38), out card.attributeIconImage),
            Kit.Label("Name", RectShape.At(0, 1, 58, -12, 230, 38), out card.nameText, DragonTabs.Name),
            Friends(card),
            Kit.Icon("Sign", RectShape.At(1, 1, -160, -16, 30, 30), "Damage"),
            Kit.Label("Power", RectShape.At(1, 1, -14, -14, 140, 34), out card.powerText, DragonTabs.Name with { Size = 23, AlignX = 1 }),
            Kit.Label("Gift", RectShape.At(0, 1, 16, -50, 430, 24), out card.holdEffectText, DragonTabs.Note with { Size = 18 }),
            Stages(item),
            Level(item),
            Lesson(item),
            new Node("Light", RectShape.Fill(5, 4, 5, 9)) { light.image },
        }.With(Obstacles(item));
    }

    private Node Stages(CompGUIManageEvolSetItem p_Item)
    {
        // Five stages fit the width of 440: 5 × 80 + 4 × 7 = 428. A sixth would need 515.
        var stages = new Node("Stages", RectShape.At(0, 0, 14, 18, 440, StageSize)) { new HorizontalList { spacing = 7 } };
        p_Item.charIemArray = new CompGUIManageCharItem[DragonTabs.StageCount];
        p_Item.compEvolSet.slotStateGroupArray = new CompGUIStateGroup[DragonTabs.StageCount];
        // Items and state groups are filled in step, so one index means the same stage in both,
        // and in charIconArray, which is taken from the items afterwards.
        for (int i = 0; i < DragonTabs.StageCount; i++) stages.Add(Stage(out p_Item.charIemArray[i], out p_Item.compEvolSet.slotStateGroupArray[i]));
        p_Item.compEvolSet.charIconArray = [.. p_Item.charIemArray.Select(static stage => stage.charIcon)];
        return stages;
    }

    private Node Stage(out CompGUIManageCharItem o_Item, out CompGUIStateGroup o_State)
    {
        Node isNew = Kit.Noti(), canGrow = Kit.GrowthNoti(), absence = Kit.Absence(out GUIState have, out GUIState had, out GUIState never);
        // The local name is needed because a lambda cannot capture an out parameter, and the click
        // handler below has to hold this item.
        var item = o_Item = new CompGUIManageCharItem
        {
            charIcon = new CompGUICharacter(), shakeEffect = new CompGUIShake(), guideArrowTarget = new JGameObject_GuideArrowTarget(),
            newNoti = isNew.Get<JNoti>(), enhanceNoti = canGrow.Get<JNoti>(),
            teamMark = Kit.Icon("InTeam", RectShape.At(0, 1, -4, 4, 32, 32), "icon/flag-objective/Rose"),
            selectMark = new("Selected", RectShape.Fill(-5)) { new Image { spriteName = "Select", catchesTouches = false } },
        };
        o_State = new() { items = { ["Have"] = have, ["Had"] = had, ["Lock"] = never } };
        Node count = Kit.Label(
            "Count", RectShape.At(1, 0, 2, -6, 60, 26), out item.charIcon.countText, Kit.LabelStyle with { Size = 19, AlignX = 1 });
        // The count belongs to two of the three states: a stage that was had and is used up still
        // shows its number, while a locked one hides it.
        have.Add(count, true);
        had.Add(count, true);
        never.Add(count, false);
        return Kit.Portrait("Stage", RectShape.Of(StageSize, StageSize), item.charIcon)
            .With(item, o_State, item.guideArrowTarget, (CompGUIShake)item.shakeEffect)
            .With(new Button { onClick = { () => OnCharItemButtonClicked(item) } })
            .With(absence, item.teamMark, item.selectMark, count, isNew, canGrow);
    }

    private Node Level(CompGUIManageEvolSetItem p_Item)
    {
        var slide = new CompSlideUpDirector { isSpeedUp = true };
        var director = new CompGUILevelUpDirector { compSlideUpDirector = slide, onLevelUp = { () => OnDirectorLevelUp(p_Item) } };
        // Item and card share one director: Lesson finds it through the item to give it the
        // button, and the card needs the same one for its level.
        p_Item.levelUpDirector = p_Item.compEvolSet.levelUpDirector = director;
        Node ring = Kit.LevelRing(RectShape.At(1, 0, -138, 27, 62, 62), out director.circleSlider, out director.levelText);
        // Found by name, so it depends on the ring having a node called Sparks.
        director.levelUpEffect = ring.Find("Sparks");
        return ring.With(director, slide);
    }

    private Node Lesson(CompGUIManageEvolSetItem p_Item)
    {
        CompGUIEvolutionSet card = p_Item.compEvolSet;
        // Button and Max words take the same spot, and levelStateGroup shows one of them at a
        // time. Each call gives a shape of its own.
        RectShape Place() => RectShape.At(1, 0, -12, 14, 118, 84);
        // Level must have run before, or there is no director to take the button. The same button
        // is then placed inside the cost button.
        var train = p_Item.levelUpDirector!.repeatButton = new JRepeatButton { onClick = { () => OnLevelUpButtonClicked(p_Item) } };
        Node button = Kit.CostButton("Train", Place(), train, Str_UI_DragonDetail_Train, out Node prices)
            .With(p_Item.lessonTarget = Kit.GuideTarget("TrainUncommonDragon"));
        Node max = Kit.Localized("Max", Place(), Str_UI_DragonDetail_LevelMax, DragonTabs.Note with { Size = 18, AlignX = 0.5f, Wraps = true });
        prices.With(Kit.Cost(out CompGUIAssetItem gold), Kit.Cost(out CompGUIAssetItem mana));
        card.costAssetItemArray = [gold, mana];
        // Normal and Limit both show the button and differ in its colour, so a limit greys it
        // without taking it away. Max puts the words in its place.
        card.levelStateGroup = new()
        {
            items =
            {
                ["Normal"] = new() { { button, true }, { max, false }, { button.Get<Image>(), "Button_Green" } },
                ["Limit"] = new() { { button, true }, { max, false }, { button.Get<Image>(), "Button_Grey" } },
                ["Max"] = new() { { button, false }, { max, true } },
            },
        };
        return new("Lesson", RectShape.Fill()) { card.levelStateGroup, button, max };
    }

    /// <summary>Whom the line travels with.</summary>
    private Node Friends(CompGUIEvolutionSet p_Card)
    {
        // The master's own slot state is discarded, because bindStateGroup alone decides whether
        // that portrait shows.
        Node master = Friend(p_Card.masterCharIcon = new(), OnMasterIconClicked, out _);
        Node first = Friend(new(), OnServantIconClicked, out CompGUIStateGroup firstState);
        Node second = Friend(new(), OnServantIconClicked, out CompGUIStateGroup secondState);
        Node servants = new("Servants", RectShape.Fill()) { new HorizontalList { spacing = 6 }, first, second };
        // Each Friend call hangs its icon on the node it returns, so the icons can be fetched back
        // from there. Icons and slot states must keep the same order.
        p_Card.servantCharIconArray = [first.Get<CompGUICharacter>()!, second.Get<CompGUICharacter>()!];
        p_Card.servantSlotStateGroupArray = [firstState, secondState];
        Node[] parts = [master, servants];
        // Master and servants lie in the same area, so each state shows at most one of them; None
        // names no part and hides both.
        p_Card.bindStateGroup = new()
        {
            items = { ["HasMaster"] = Kit.Only(parts, master), ["HasServant"] = Kit.Only(parts, servants), ["None"] = Kit.Only(parts) },
        };
        return new("Friends", RectShape.At(1, 1, -206, -7, 98, 44)) { p_Card.bindStateGroup, master, servants };
    }

    private static Node Friend(CompGUICharacter p_Icon, Action<CompGUICharacter> p_OnClick, out CompGUIStateGroup o_State)
    {
        // The handler passes the icon and not a dragon, so it acts on whoever the portrait shows
        // when it is touched.
        Node friend = Kit.Portrait("Friend", RectShape.At(0, 0.5f, 0, 0, 44, 44), p_Icon).With(new Button { onClick = { () => p_OnClick(p_Icon) } });
        // Slot and Lock share this one state, since a place without a friend simply shows nothing
        // here.
        GUIState isNobody = new() { { friend, false } };
        o_State = new() { items = { ["Equip"] = new() { { friend, true } }, ["Slot"] = isNobody, ["Lock"] = isNobody } };
        return friend;
    }

    /// <summary>What keeps a line out of the team. One that is elsewhere says so when it is touched.</summary>
    private static Node[] Obstacles(CompGUIManageEvolSetItem p_Item)
    {
        // The text is read at the touch, when Show has already written the message. That is why
        // the button may be made before the label it reads from.
        var why = new Button { onClick = { () => Refusal.Pop_Text(p_Item.unusableEvolSetDescText!.text) } };
        return
        [
            p_Item.unusableAttributeGo = Shade("WrongAttribute").With(Kit.Localized("Words", RectShape.Fill(20), Str_UI_TeamEdit_FailAttribute)),
            p_Item.unusableServantGo = Shade("Travels").With(Kit.Localized("Words", RectShape.Fill(20), Str_UI_TeamEdit_Travels)),
            p_Item.unusableEvolSetGo = Shade("Elsewhere").With(Kit.Label("Words", RectShape.Fill(20), out p_Item.unusableEvolSetDescText)).With(why),
        ];

        // Shades start inactive and Show switches them on. Their image lets touches through to the
        // row; Elsewhere gets a button of its own to explain itself.
        static Node Shade(string name) => new(name, RectShape.Fill(4, 3, 4, 8), active: false)
        {
            new Image { spriteName = "Pill_Soft", catchesTouches = false },
        };
    }
}
