/*
 * Builds the row of stages, the button to the evolution pop-up and the lessons with their level
 * ring. Each part joins views, which react to the dragon set on them, with states that say how the
 * nodes look in each case. StageIcon and Progress add their own changes to states that Kit has
 * already prepared. Readiness is shared with the evolution pop-up, so both evolve buttons turn
 * golden under the same conditions.
 */
namespace ROzuredura;

/// <summary>The stages of a dragon, and the way to the next one.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    /// <summary>Touching a stage shows it, also one that the player has yet to reach.</summary>
    private Node Stages()
    {
        // The same group is laid out in the tree and filled by the view below, which is also kept
        // in a field for the rest of the window.
        var icons = new CompElementGroup { template = StageIcon };
        return Only(IsUncommon, new("Stages", RectShape.Of(0, 118))
        {
            new HorizontalList { spacing = 14, align = Align.Center },
            icons,
            (compGUIViewEvolSetCharGroup = new CompGUIViewEvolSetCharGroup { charIconGroup = icons }),
        });
    }

    private Node StageIcon()
    {
        // These belong to one icon only. The click passes this selector on, and that is how the
        // handler learns which stage was touched.
        var selector = new CompGUIViewCharSelector();
        var count = new CompGUIViewCharCount();
        var state = new CompGUIViewCharCountState();
        Node mark = new("Mark", RectShape.Fill(-6)) { new Image { spriteName = "Select", catchesTouches = false } };
        Node copies = Kit.Label("Count", RectShape.At(1, 0, 2, -6, 70, 30), out count.countText, Kit.LabelStyle with { Size = 22, AlignX = 1 });
        // Absence creates the three states that the lines below extend, so it has to run before
        // them.
        Node growth = Kit.GrowthNoti(), absence = Kit.Absence(out state.haveState, out state.hadState, out state.lockState);
        selector.selectState = new() { { mark, true } };
        selector.deselectState = new() { { mark, false } };
        // The number of copies is seen for a dragon that the player has or had, and hidden while
        // the stage is locked.
        state.haveState.Add(copies, true);
        state.hadState.Add(copies, true);
        state.lockState.Add(copies, false);
        return Kit.PortraitOfViews("StageIcon", RectShape.Of(108, 108))
            .With(
                selector, count, state,
                new Button { onClick = { () => OnEvolSetCharIconClicked(selector) } },
                new CompNotiInfoIdSetter_Character { jNoti = growth.Get<JNoti>(), format = "Character_EnoughCharForEvol_{0}" })
            .With(absence, mark, growth, copies);
    }

    private Node EvolveCall()
    {
        // The button is kept in evolutionUpButton as it is made, with no click handler given at
        // this point.
        Node call = Kit.CallButton(
            "EvolveRow", RectShape.Of(0, 78), "icon/upgrade/Gold", Str_UI_DragonDetail_Evolve, evolutionUpButton = new Button(), ButtonLook.Blue)
            .With(Kit.GuideTarget("EvolveDragon"));
        // Shown while a stage is left, whereas AwakenCall asks for the last one; the two buttons
        // therefore exclude each other for the same dragon.
        return Only(
            static dragon => IsUncommon(dragon) && !dragon.CharSubTableItem.IsLastIndexInEvolutionSet, call.With(Readiness(call, "Button_Blue")));
    }

    /// <summary>Turns a button golden while nothing is missing for the evolution.</summary>
    private static CompGUIViewCharEvolUpEnableState Readiness(Node p_Button, string p_OtherLook)
    {
        // Gold needs all three conditions of the optional state. With enough dragons but too
        // little of the asset, the button falls back to p_OtherLook, which is blue in the row and
        // grey in the pop-up.
        Image face = p_Button.Get<Image>()!;
        return new()
        {
            fallbackState = Kit.Looks(face, p_OtherLook),
            optionalStateArray = [new(Kit.Looks(face, "Button_Gold"), existNextEvolution: true, enoughCostChar: true, enoughCostAsset: true)],
        };
    }

    private Node Lessons()
    {
        // Shared by the level view and the Train button, so that both work on the same press; held
        // down, it can repeat the lesson.
        var button = new JRepeatButton { onClick = { OnLevelUpButtonClicked } };
        var director = new CompSlideUpDirector { isSpeedUp = true };
        // The cheer hangs on the view's onLevelUp and not on the button, so a press that leads to
        // no new level brings no cheer by itself.
        var level = new CompGUIViewCharLevel { repeatButton = button, compSlideUpDirector = director, onLevelUp = { Cheer } };
        var cost = new CompGUIViewCharLevelUpCost();
        Node train = Kit.CostButton("Train", RectShape.At(1, 0.5f, -14, 0, 214, 84), button, Str_UI_DragonDetail_Train, out cost.assetGroup);
        Node ring = Kit.LevelRing(RectShape.At(0, 0.5f, 14, 0, 88, 88), out level.circleSlider, out level.levelText);
        // The sparks are part of the ring and can be looked up only once the ring is built.
        level.levelUpEffect = ring.Find("Sparks");
        // Progress is given the Train button because its states hide and recolour it. It hands
        // back its own view through progress, which the second With can use because the first has
        // run by then.
        return new Node("Lessons", RectShape.Of(0, 108))
        {
            new Image { spriteName = "Panel_Row" }, level, cost, director,
            ring,
            Kit.Localized("Name", RectShape.Fill(116, 14, 240, 56), Str_UI_DragonDetail_Level, _name),
            train,
        }.With(Progress(train, out CompGUIViewCharLevelState progress)).With(progress);
    }

    /// <summary>A word on how far the lessons lead.</summary>
    private static Node[] Progress(Node p_Train, out CompGUIViewCharLevelState o_State)
    {
        Node steps = Note("Steps", Str_UI_DragonDetail_LevelSteps);
        Node limit = Note("Limit", Str_UI_DragonDetail_LevelLimit);
        Node max = Note("Max", Str_UI_DragonDetail_LevelMax);
        // Train takes part in the switching: it stays beside the notes for steps and limit, and
        // disappears at the highest level, where only the Max note is left.
        Node[] parts = [steps, limit, max, p_Train];
        o_State = new()
        {
            defaultState = Kit.Only(parts, steps, p_Train),
            limitState = Kit.Only(parts, limit, p_Train),
            maxState = Kit.Only(parts, max),
        };
        // Added to what Kit.Only has prepared, so one state sets both what is visible and the
        // colour: green while lessons go on, grey at the limit.
        o_State.defaultState.Add(p_Train.Get<Image>(), "Button_Green");
        o_State.limitState.Add(p_Train.Get<Image>(), "Button_Grey");
        // Train is left out because Lessons has already placed it in the tree; only the notes
        // still need a parent.
        return [steps, limit, max];

        static Node Note(string name, string strId) => Kit.Localized(name, RectShape.Fill(116, 48, 236, 14), strId, _note with { Wraps = true });
    }
}
