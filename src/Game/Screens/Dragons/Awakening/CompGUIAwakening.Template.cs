/*
 * Builds the awakening popup of a dragon together with its two confirmation popups. Pop makes the
 * panel, and groups with templates produce the levels, the gifts in each level and the ability
 * lines in each gift. Gifts and the Awaken button only open a confirmation through the panel; the
 * actions passed to Pop run from the buttons inside those confirmations. Looks are switched by
 * state groups that hold references to the very nodes and images placed in the tree, so a state's
 * name and its entries must stay in step with the code that selects it.
 */
namespace ROzuredura;

public sealed partial class CompGUIAwakening
{
    private static readonly TextStyle _words = Kit.BodyStyle with { Size = 22, SmallestSize = 14 };

    /// <summary>The two buttons act; what they do is the business of the screen that the panel lies in.</summary>
    internal static Node Pop(Action p_OnSelect, Action p_OnAwaken)
    {
        // The button is caught here and gets its click handler further down, once the panel
        // exists.
        Node awaken = Kit.Button("Awaken", RectShape.Of(0, 84), out Button button, out _, ButtonLook.Violet)
            .With(Kit.Localized("Words", RectShape.Fill(14, 4, 14, 12), "Str_UI_DragonDetail_Awaken", Kit.LabelStyle with { Size = 28 }));
        Node done = Kit.Localized("Done", RectShape.Of(0, 60), "Str_UI_DragonDetail_AwakenMax", _words);
        Node choose = Kit.Localized("Choose", RectShape.Of(0, 34), "Str_UI_DragonDetail_AwakenChoose", _words with { Color = Color.Of(0xC4284F) });
        // Shared by the skill bundle, which refers to it, and the Levels node, which shows it. Its
        // template is still missing at this point.
        var levels = new CompElementGroup();
        // The state groups swap the Awaken button with the Done line, and show the request to
        // choose only while a selection is needed.
        var panel = new CompGUIAwakening
        {
            skillBundle = new CompGUIAwakeningSkillBundle { skillGroupElementGroup = levels },
            awakableStateGroup = new()
            {
                items = { ["MaxAwaken"] = new() { { awaken, false }, { done, true } }, ["Awakable"] = new() { { awaken, true }, { done, false } } },
            },
            skillSelectStateGrpup = new() { items = { ["AllSelected"] = new() { { choose, false } }, ["NeedSelect"] = new() { { choose, true } } } },
            popSelectConfirm = SelectConfirm(p_OnSelect), popAwakeningConfirm = AwakeningConfirm(p_OnAwaken),
        };
        // Set only now because each level needs the finished panel, which its gifts call when
        // clicked.
        levels.template = () => Level(panel);
        // A click only opens the confirmation. p_OnAwaken runs from the Confirm button in there.
        button.onClick.Add(panel.Open_PopAwakeningConfirm);
        // The panel, its state groups and both confirmations are attached to the popup's own node,
        // so they belong to the same tree as the parts they control.
        return Kit.Pop(
            "AwakeningPop", "Str_UI_DragonDetail_Awaken", Kit.Localized("Words", RectShape.Of(0, 34), "Str_UI_DragonDetail_AwakenWords", _words),
                new Node("Levels", RectShape.Of(0, 0))
                {
                    new VerticalList { spacing = 10, fillsAcross = true, fitsContent = true },
                    levels, panel.skillBundle,
                },
                choose, awaken, done)
            .With(panel, panel.awakableStateGroup, panel.skillSelectStateGrpup).With(panel.popSelectConfirm, panel.popAwakeningConfirm);
    }

    /// <summary>The gifts of one awakening level. They are grey until the line gets there.</summary>
    private static Node Level(CompGUIAwakening p_Panel)
    {
        // Each level has its own group of gifts, while all of them lead back to the one panel.
        var gifts = new CompElementGroup { template = () => Gift(p_Panel) };
        // Face and ring are made ahead of the node because the state group and the layout must
        // refer to the same images.
        var face = new Image { spriteName = "Panel_Row" };
        var ring = new Image { spriteName = "Round_Dark", catchesTouches = false };
        return new("Level", RectShape.Of(0, 122))
        {
            face, new CompGUIAwakeningSkillGroup { skillElementGroup = gifts },
            new CompGUIStateGroup
            {
                items =
                {
                    ["Activation"] = new() { { face, "Panel_Row" }, { ring, "Round_Gold" } },
                    ["Deactivation"] = new() { { face, "Panel_Inset" }, { ring, "Round_Dark" } },
                },
            },
            new Node("Ring", RectShape.At(0, 0.5f, 14, 2, 58, 58)) { ring },
            Kit.Label("LevelText", RectShape.At(0, 0.5f, 14, 3, 58, 58), out _, Kit.LabelStyle with { Size = 27 }),
            new Node("Gifts", RectShape.Fill(84, 6, 10, 12)) { new HorizontalList { spacing = 8, sharesLength = true, fillsAcross = true }, gifts },
            Effect(30),
        };
    }

    /// <summary>
    /// One gift: a button with an icon and its ability lines. Its state decides the colour of the
    /// face and whether the selection frame is visible.
    /// </summary>
    private static Node Gift(CompGUIAwakening p_Panel)
    {
        // The same skill component is filled below with its icon, so iconImage is set by the time
        // the node is returned.
        var skill = new CompGUIAwakeningSkill { abilityGroup = new CompElementGroup { template = () => AbilityLine(17) } };
        var button = new Button();
        var face = new Image { spriteName = "Button_Cream" };
        // Reaches 2 beyond the gift on each side and catches no touches, so the button underneath
        // still gets the click.
        var mark = new Node("Mark", RectShape.Fill(-2)) { new Image { spriteName = "Select", catchesTouches = false } };
        // Hands over this gift's own skill, from which the panel knows which one was clicked. The
        // handler is added in all states, a locked gift included.
        button.onClick.Add(() => p_Panel.Open_PopSelectSkill(skill));
        return new("Gift", RectShape.Of(0, 0))
        {
            face, skill, button,
            new CompGUIStateGroup
            {
                items =
                {
                    ["Active"] = new() { { mark, true }, { face, "Button_Green" } },
                    ["NeedSelect"] = new() { { mark, false }, { face, "Button_Gold" } },
                    ["Selectable"] = new() { { mark, false }, { face, "Button_Cream" } },
                    ["Lock"] = new() { { mark, false }, { face, "Button_Grey" } },
                },
            },
            Kit.Picture("Icon", RectShape.At(0.5f, 1, 0, -6, 38, 38), out skill.iconImage),
            new Node("Lines", RectShape.Fill(9, 44, 9, 10)) { new VerticalList { fillsAcross = true, align = Align.Center }, skill.abilityGroup },
            mark, Effect(16),
        };
    }

    /// <summary>
    /// All measures follow the letter size. At 17 the line is 17.85 high and the name leaves 45.9
    /// free on the right for a value box 44.2 wide; at 28 these are 29.4, 75.6 and 72.8.
    /// </summary>
    private static Node AbilityLine(float p_Size)
    {
        var ability = new CompGUIAbility();
        TextStyle style = Kit.BodyStyle with { Size = p_Size, LineHeight = 1, Color = Color.Of(0x3B2147), Wraps = false, SmallestSize = 11 };
        // Share and Amount take the same place at the right edge, so their texts would overlap if
        // both were filled.
        return new("Ability", RectShape.Of(0, p_Size * 1.05f))
        {
            ability, Kit.Label("Name", RectShape.Fill(0, 0, p_Size * 2.7f, 0), out ability.abilityNameText, style with { AlignX = 0 }),
            Kit.Label("Share", RectShape.At(1, 0.5f, 0, 0, p_Size * 2.6f, p_Size * 1.05f), out ability.currentValue1Text, style with { AlignX = 1 }),
            Kit.Label("Amount", RectShape.At(1, 0.5f, 0, 0, p_Size * 2.6f, p_Size * 1.05f), out ability.currentValue2Text, style with { AlignX = 1 }),
        };
    }

    /// <summary>
    /// The popup for one gift. The first choice is free and a change costs something, yet both
    /// buttons end in the same p_OnSelect.
    /// </summary>
    private static Node SelectConfirm(Action p_OnSelect)
    {
        var skill = new CompGUIAwakeningSkill { abilityGroup = new CompElementGroup { template = () => AbilityLine(28) } };
        // Created here rather than by the cost button, so that the handler can be added before it
        // is passed on.
        var take = new Button { isConfirm = true };
        take.onClick.Add(p_OnSelect);
        Node free = Kit.Button("Take", RectShape.Of(320, 84), p_OnSelect)
            .With(Kit.Localized("Words", RectShape.Fill(14, 4, 14, 12), "Str_UI_DragonDetail_AwakenTake", Kit.LabelStyle with { Size = 26 }));
        // The cost display comes out of this call and goes to the confirmation component below as
        // costAssetGroup.
        Node paid = Kit.CostButton(
            "Change", RectShape.Of(320, 84), take, "Str_UI_DragonDetail_AwakenTakeOther", out CompGUIAssetGroup cost,
            ButtonLook.Gold);
        Node locked = Kit.Localized("Locked", RectShape.Fill(), "Str_UI_DragonDetail_AwakenLocked", _words);
        Node taken = Kit.Localized("Taken", RectShape.Fill(), "Str_UI_DragonDetail_AwakenTaken", _words);
        // Every state lists all four answers and shows exactly one. They lie in the same place, so
        // a new answer must be added to each state or it would stay visible from the one before.
        var states = new CompGUIStateGroup
        {
            items =
            {
                ["NonSelect"] = new() { { free, false }, { paid, false }, { locked, true }, { taken, false } },
                ["FirstSelect"] = new() { { free, true }, { paid, false }, { locked, false }, { taken, false } },
                ["ReSelect"] = new() { { free, false }, { paid, false }, { locked, false }, { taken, true } },
                ["NewSelect"] = new() { { free, false }, { paid, true }, { locked, false }, { taken, false } },
            },
        };
        // The state group, skill and cost are given to the confirmation component at the end, when
        // the parts they point to have been created.
        return Kit.Pop("SelectConfirm", "Str_UI_DragonDetail_AwakenGift",
            new Node("Gift", RectShape.Of(0, 150))
            {
                new Image { spriteName = "Panel_Inset" }, skill,
                Kit.Picture("Icon", RectShape.At(0, 0.5f, 40, 0, 90, 90), out skill.iconImage),
                new Node("Lines", RectShape.Fill(170, 20, 60, 20))
                {
                    new VerticalList { fillsAcross = true, spacing = 6, align = Align.Center },
                    skill.abilityGroup,
                },
            },
            new Node("Answer", RectShape.Of(0, 88)) { free, paid, locked, taken }).With(states,
            new CompGUIAwakeningSkillSelectConfirm { stateGroup = states, compSkill = skill, costAssetGroup = cost });
    }

    /// <summary>The dragon as it will look, and those that join it.</summary>
    private static Node AwakeningConfirm(Action p_OnAwaken)
    {
        // Both are made first because the layout displays them and the confirmation component
        // fills them; the template makes one small portrait for each copy.
        var (target, copies) = (new CompGUICharIcon(), new CompElementGroup { template = Copy });
        return Kit.Pop("AwakeningConfirm", "Str_UI_DragonDetail_Awaken",
            new Node("Target", RectShape.Of(0, 170)) { Kit.Rays(RectShape.Of(300, 170)), Kit.Portrait("Dragon", RectShape.Of(150, 150), target) },
            Kit.Localized("Words", RectShape.Of(0, 30), "Str_UI_DragonDetail_EvolutionCost", _words),
            new Node("Copies", RectShape.Of(0, 84)) { new HorizontalList { spacing = 6, align = Align.Center }, copies },
            new Node("Buttons", RectShape.Of(0, 88)) { Kit.Button("Confirm", RectShape.Of(320, 84), p_OnAwaken, look: ButtonLook.Violet).With(Kit.Localized("Words", RectShape.Fill(14, 4, 14, 12), "Str_UI_DragonDetail_Awaken", Kit.LabelStyle with { Size = 28 })) })
            .With(new CompGUIAwakeningUpConfirm { targetCharIcon = target, costCharGroup = copies });
    }

    /// <summary>
    /// A copy that the player lacks is covered by a soft plate: Deactive shows it and Active hides
    /// it.
    /// </summary>
    private static Node Copy()
    {
        // Added after the portrait's own content through the last With, and set in 4 from the
        // edges so that the rim stays visible.
        var missing = new Node("Missing", RectShape.Fill(4)) { new Image { spriteName = "Pill_Soft", catchesTouches = false } };
        return Kit.Portrait("Copy", RectShape.Of(66, 66), new CompGUICharIcon())
            .With(new CompGUIStateGroup { items = { ["Active"] = new() { { missing, false } }, ["Deactive"] = new() { { missing, true } } } })
            .With(missing);
    }

    /// <summary>
    /// Nothing plays when the node appears, so other code must start the burst. It runs on real
    /// time, and p_Count sets the number of sparks: 30 for a level, 16 for a gift.
    /// </summary>
    private static Node Effect(int p_Count) => new("StartEffect", RectShape.Of(10, 10))
    {
        new ParticleSystem { PlaysOnEnable = false, UsesRealTime = true, Look = Kit.Sparks with { Burst = p_Count } },
    };
}
