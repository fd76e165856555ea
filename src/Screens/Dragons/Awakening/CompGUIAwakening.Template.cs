/*
 * Builds the nodes of the awakening pop-up and its two confirmations, and wires them to one
 * CompGUIAwakening. Pop is the way in: it makes the panel, hands it to the templates and puts it
 * on the node it returns. Below that, Level makes a row, Gift a choice in the row and Change a
 * stat of the gift, each through the template of a CompElementGroup. The panel and its rows look
 * up state names and some node names given here, so both sides must change together.
 */
namespace ROzuredura;

public sealed partial class CompGUIAwakening
{
    private static readonly TextStyle _words = Kit.BodyStyle with { Size = 22, SmallestSize = 14 };

    /// <summary>The two buttons act; what they do is the business of the screen that the panel lies in.</summary>
    internal static Node Pop(Action p_OnSelect, Action p_OnAwaken)
    {
        var levels = new CompElementGroup();
        var awaken = new Button();
        Node call = Kit.WordButton("Awaken", RectShape.Of(0, 84), Str_UI_DragonDetail_Awaken, awaken, ButtonLook.Violet, 28);
        Node done = Kit.Localized("Done", RectShape.Of(0, 60), Str_UI_DragonDetail_AwakenMax, _words);
        Node choose = Kit.Localized("Choose", RectShape.Of(0, 34), Str_UI_DragonDetail_AwakenChoose, _words with { Color = Color.Of(0xC4284F) });
        Node[] ends = [call, done];
        // The keys are the ids that CompGUIAwakening.Refresh applies. The two groups are
        // independent: one swaps the Awaken button for the closing words, the other turns the
        // request to choose on and off.
        var panel = new CompGUIAwakening
        {
            skillBundle = new CompGUIAwakeningSkillBundle { skillGroupElementGroup = levels },
            awakableStateGroup = new() { items = { ["MaxAwaken"] = Kit.Only(ends, done), ["Awakable"] = Kit.Only(ends, call) } },
            skillSelectStateGrpup = new() { items = { ["AllSelected"] = new() { { choose, false } }, ["NeedSelect"] = new() { { choose, true } } } },
            popSelectConfirm = SelectConfirm(p_OnSelect), popAwakeningConfirm = AwakeningConfirm(p_OnAwaken),
        };
        // Set only now because the template captures panel, which itself needs levels for its
        // skillBundle.
        levels.template = () => Level(panel);
        // Only opens the confirmation; p_OnAwaken hangs on the button inside that.
        awaken.onClick.Add(panel.Open_PopAwakeningConfirm);
        return Kit.Pop("AwakeningPop", Str_UI_DragonDetail_Awaken,
            Kit.Localized("Words", RectShape.Of(0, 34), Str_UI_DragonDetail_AwakenWords, _words),
            new Node("Levels", RectShape.Of(0, 0))
            {
                new VerticalList { spacing = 10, fillsAcross = true, fitsContent = true },
                levels, panel.skillBundle,
            },
            choose,
            call,
            done)
            .With(panel, panel.awakableStateGroup, panel.skillSelectStateGrpup)
            .With(panel.popSelectConfirm, panel.popAwakeningConfirm);
    }

    /// <summary>The gifts of one awakening level. They are grey until the line gets there.</summary>
    private static Node Level(CompGUIAwakening p_Panel)
    {
        var face = new Image { spriteName = "Panel_Row" };
        var ring = new Image { spriteName = "Round_Dark", catchesTouches = false };
        // One frame for the whole level, hidden at first. The gifts of the level share this node,
        // and their states turn it on and off.
        Node call = new("Call", RectShape.Fill(-6, -6, -6, -4), active: false) { new Image { spriteName = "Select", catchesTouches = false } };
        var gifts = new CompElementGroup { template = () => Gift(p_Panel, call) };
        // The state group has to sit on the same node as CompGUIAwakeningSkillGroup: the bundle
        // applies the state there, and Open_PopSelectSkill reads it there to tell whether the
        // level is reached. LevelText is found by its name and numbered from 1 by the bundle's
        // Refresh.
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
            new Node("Ring", RectShape.At(0, 0.5f, 10, 2, 54, 54)) { ring },
            Kit.Label("LevelText", RectShape.At(0, 0.5f, 10, 3, 54, 54), out _, Kit.LabelStyle with { Size = 26 }),
            new Node("Gifts", RectShape.Fill(72, 6, 10, 12))
            {
                new HorizontalList { spacing = 8, sharesLength = true, fillsAcross = true },
                gifts,
            },
            call,
            StartEffect(30),
        };
    }

    /// <summary>As long as one of them has to be chosen, its level calls for it.</summary>
    private static Node Gift(CompGUIAwakening p_Panel, Node p_Call)
    {
        // 17 equals the default nameSize, which CompGUIAwakeningSkill.Refresh writes over the size
        // of the name. The number given here still sets the height of the name's band.
        var skill = new CompGUIAwakeningSkill { abilityGroup = new CompElementGroup { template = static () => Change(24, 17) } };
        var face = new Image { spriteName = "Button_Cream" };
        var mark = new Node("Mark", RectShape.Fill(-2)) { new Image { spriteName = "Select", catchesTouches = false } };
        // A tap hands this gift to the panel, which climbs the parents to find its level, so the
        // gift has to stay below the level's node. Selectable leaves p_Call alone: it is applied
        // only when another gift of the level is chosen, and that one's Active state turns the
        // call off. On a reached level with three gifts, a chosen index of −1 makes all of them
        // NeedSelect; 1 makes the middle one Active and the others Selectable.
        return new("Gift", RectShape.Of(0, 0))
        {
            face, skill, new Button { onClick = { () => p_Panel.Open_PopSelectSkill(skill) } },
            new CompGUIStateGroup
            {
                items =
                {
                    ["Active"] = new() { { mark, true }, { face, "Button_Green" }, { p_Call, false } },
                    ["NeedSelect"] = new() { { mark, false }, { face, "Button_Gold" }, { p_Call, true } },
                    ["Selectable"] = new() { { mark, false }, { face, "Button_Cream" } },
                    ["Lock"] = new() { { mark, false }, { face, "Button_Grey" }, { p_Call, false } },
                },
            },
            Kit.Picture("Icon", RectShape.At(0.5f, 1, 0, -5, 38, 38), out skill.iconImage),
            Changes(RectShape.Fill(8, 42, 8, 12), skill.abilityGroup),
            mark,
            StartEffect(16),
        };
    }

    /// <summary>Side by side, since a gift may change three stats at once.</summary>
    private static Node Changes(RectShape p_Rect, CompElementGroup p_Group) => new("Changes", p_Rect)
    {
        new HorizontalList { spacing = 4, sharesLength = true, fillsAcross = true }, p_Group,
    };

    /// <summary>How much, and below it what.</summary>
    private static Node Change(float p_NumberSize, float p_NameSize)
    {
        var ability = new CompGUIAbility();
        TextStyle style = Kit.BodyStyle with { Color = Color.Of(0x3B2147), LineHeight = 1, Wraps = false, SmallestSize = 10 };
        // Share and Amount lie in one band, and CompGUIAbility.Refresh hides a text whose value is
        // 0, so a stat changed only by an amount shows just that. The band is 1.2 times as high as
        // the text size: 24 gives 28.8.
        RectShape Upper() => RectShape.Band(1, 0, p_NumberSize * 1.2f);
        return new("Ability", RectShape.Of(0, 0))
        {
            ability,
            Kit.Label("Share", Upper(), out ability.currentValue1Text, style with { Size = p_NumberSize }),
            Kit.Label("Amount", Upper(), out ability.currentValue2Text, style with { Size = p_NumberSize }),
            Kit.Label("Name", RectShape.Band(0, 0, p_NameSize * 1.2f), out ability.abilityNameText, style with { Size = p_NameSize }),
        };
    }

    /// <summary>
    /// The four answers are built once and lie in the same place; Open_PopSelectSkill picks the
    /// state that shows one of them. Just first and other carry p_OnSelect, so a locked or already
    /// taken gift has no answer that runs it.
    /// </summary>
    private static Node SelectConfirm(Action p_OnSelect)
    {
        // The names are larger here than in the rows, so nameSize and narrowNameSize are raised
        // too; otherwise Refresh would set them back to 17 or 12.
        var skill = new CompGUIAwakeningSkill { abilityGroup = new CompElementGroup { template = static () => Change(40, 24) }, nameSize = 24, narrowNameSize = 20 };
        Node first = Kit.WordButton("Take", RectShape.Of(320, 84), Str_UI_DragonDetail_AwakenTake, p_OnSelect, size: 26);
        Node other = Kit.CostButton(
            "Change", RectShape.Of(320, 84), new Button { isConfirm = true, onClick = { p_OnSelect } },
            Str_UI_DragonDetail_AwakenTakeOther, out CompGUIAssetGroup cost, ButtonLook.Gold);
        Node locked = Kit.Localized("Locked", RectShape.Fill(), Str_UI_DragonDetail_AwakenLocked, _words);
        Node taken = Kit.Localized("Taken", RectShape.Fill(), Str_UI_DragonDetail_AwakenTaken, _words);
        Node[] answers = [first, other, locked, taken];
        var states = new CompGUIStateGroup
        {
            items =
            {
                ["NonSelect"] = Kit.Only(answers, locked),
                ["FirstSelect"] = Kit.Only(answers, first),
                ["ReSelect"] = Kit.Only(answers, taken),
                ["NewSelect"] = Kit.Only(answers, other),
            },
        };
        return Kit.Pop("SelectConfirm", Str_UI_DragonDetail_AwakenGift,
            new Node("Gift", RectShape.Of(0, 150))
            {
                new Image { spriteName = "Panel_Inset" }, skill,
                Kit.Picture("Icon", RectShape.At(0, 0.5f, 40, 0, 90, 90), out skill.iconImage),
                Changes(RectShape.Fill(150, 34, 40, 34), skill.abilityGroup),
            },
            new Node("Answer", RectShape.Of(0, 88)).With(answers))
            .With(states, new CompGUIAwakeningSkillSelectConfirm { stateGroup = states, compSkill = skill, costAssetGroup = cost });
    }

    /// <summary>The dragon as it will look, and those that join it.</summary>
    private static Node AwakeningConfirm(Action p_OnAwaken)
    {
        var target = new CompGUICharIcon();
        var copies = new CompElementGroup { template = Copy };
        return Kit.Pop("AwakeningConfirm", Str_UI_DragonDetail_Awaken,
            new Node("Target", RectShape.Of(0, 170)) { Kit.Rays(RectShape.Of(300, 170)), Kit.Portrait("Dragon", RectShape.Of(150, 150), target) },
            Kit.Localized("Words", RectShape.Of(0, 30), Str_UI_DragonDetail_EvolutionCost, _words),
            new Node("Copies", RectShape.Of(0, 84)) { new HorizontalList { spacing = 6, align = Align.Center }, copies },
            new Node("Buttons", RectShape.Of(0, 88))
            {
                Kit.WordButton("Confirm", RectShape.Of(320, 84), Str_UI_DragonDetail_Awaken, p_OnAwaken, ButtonLook.Violet, 28),
            })
            .With(new CompGUIAwakeningUpConfirm { targetCharIcon = target, costCharGroup = copies });

        static Node Copy()
        {
            // SetCostCharGroup applies one of the two states to each copy. With a cost of 3 and 2
            // owned, the first two are Active and the third is Deactive.
            Node shade = Kit.Shade(out GUIState isMissing, out GUIState isThere);
            return Kit.Portrait("Copy", RectShape.Of(66, 66), new CompGUICharIcon())
                .With(new CompGUIStateGroup { items = { ["Active"] = isThere, ["Deactive"] = isMissing } })
                .With(shade);
        }
    }

    /// <summary>
    /// The look is a changed copy of Kit.Sparks, so the burst of 30 for a level or 16 for a gift
    /// stays with this effect.
    /// </summary>
    private static Node StartEffect(int p_Count) => new("StartEffect", RectShape.Of(10, 10))
    {
        new ParticleSystem { PlaysOnEnable = false, UsesRealTime = true, Look = Kit.Sparks with { Burst = p_Count } },
    };
}
