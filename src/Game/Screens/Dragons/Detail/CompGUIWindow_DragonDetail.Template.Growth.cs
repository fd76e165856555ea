/*
 * Builds the sections for a dragon's evolution stages, level training and stats, and holds the
 * text styles that the other sections share. Its methods follow one pattern: create the views,
 * create the nodes, hand nodes and texts to the views through fields or out arguments, and return
 * the root node of the section. What is shown later is decided by state maps, which pair a node
 * with its visibility or an image with its sprite. Stages, Stats and StatDetails serve both the
 * book and the normal screen, while EvolveRow and Lessons are left out of the book. StatDetails
 * must run before Build reads detailStatPanel.
 */
namespace ROzuredura;

/// <summary>What a dragon can become and learn.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    /// <summary>
    /// Callers vary these shared styles by means of with, which makes a changed copy and leaves the
    /// field as it is. Static initialisers in different files of a partial class run in no fixed
    /// order, so these draw on Kit and not on a style declared elsewhere in the class.
    /// </summary>
    private static readonly TextStyle _name = Kit.BodyStyle with { Size = 25, AlignX = 0, Wraps = false, SmallestSize = 15 };
    private static readonly TextStyle _note = Kit.BodyStyle with { Size = 20, AlignX = 0, Wraps = false, SmallestSize = 13, Color = Kit.Ink.WithAlpha(0.8f) };
    private static readonly TextStyle _number = Kit.BodyStyle with { Size = 27, Wraps = false, SmallestSize = 15 };

    /// <summary>Touching a stage shows it, also one that the player has yet to reach.</summary>
    private Node Stages()
    {
        // The group creates icons from StageIcon and sits in the row itself, while the view holds
        // a reference to it. Both must use this one instance for the icons to appear in the list.
        var icons = new CompElementGroup { template = StageIcon };
        compGUIViewEvolSetCharGroup = new CompGUIViewEvolSetCharGroup { charIconGroup = icons };
        return selectEvolutionPanel = new("Stages", RectShape.Of(0, 118))
        {
            new HorizontalList { spacing = 14, align = Align.Center },
            icons, compGUIViewEvolSetCharGroup,
        };
    }

    private Node StageIcon()
    {
        var selector = new CompGUIViewCharSelector();
        var count = new CompGUIViewCharCount();
        var state = new CompGUIViewCharCountState();
        var button = new Button();
        // The negative inset lets the mark reach 6 units beyond the icon on every side. It catches
        // no touches, because it lies over the icon and would otherwise keep them from the button.
        var mark = new Node("Mark", RectShape.Fill(-6)) { new Image { spriteName = "Select", catchesTouches = false } };
        selector.selectState = new() { { mark, true } };
        selector.deselectState = new() { { mark, false } };
        // The lambda captures the selector of this icon, so the shared handler can tell the stages
        // apart.
        button.onClick.Add(() => OnEvolSetCharIconClicked(selector));
        // Built ahead of the return statement because two things need it: the id setter takes its
        // JNoti component, and the node itself is added among the children.
        Node growth = Kit.GrowthNoti();
        return Kit.PortraitOfViews("StageIcon", RectShape.Of(108, 108))
            .With(
                selector, count, state, button, new CompDataEventListenerCharacter(),
                new CompNotiInfoIdSetter_Character { jNoti = growth.Get<JNoti>(), format = "Character_EnoughCharForEvol_{0}" })
            .With(
                Kit.Absence(out state.haveState, out state.hadState, out state.lockState),
                mark, growth,
                Kit.Label("Count", RectShape.At(1, 0, 2, -6, 70, 30), out count.countText, Kit.LabelStyle with { Size = 22, AlignX = 1 }));
    }

    /// <summary>Golden as soon as there is everything it takes.</summary>
    private Node EvolveRow()
    {
        var enable = new CompGUIViewCharEvolUpEnableState();
        // The caption is left empty and its label discarded, since a localized text and an icon
        // are added as children instead. The button goes into a field and gets no click handler in
        // this method.
        evolutionUpPanel = Kit.Button("EvolveRow", RectShape.Of(0, 78), out evolutionUpButton, out _, words: "")
            .With(enable, new CompDataEventListenerCharacter())
            .With(
                Kit.Icon("Sign", RectShape.At(0.5f, 0.5f, -96, 3, 46, 46), "icon/upgrade/Gold"),
                Kit.Localized("Words", RectShape.Fill(120, 6, 60, 14), "Str_UI_DragonDetail_Evolve", Kit.LabelStyle with { Size = 30 }));
        Image face = evolutionUpPanel.Get<Image>()!;
        enable.fallbackState = new() { { face, "Button_Blue" } };
        // Gold asks for all three conditions together; otherwise the blue fallback holds. With a
        // next stage and enough copies but too little of the asset, for example, the row stays
        // blue.
        enable.optionalStateArray = [new(new() { { face, "Button_Gold" } }, existNextEvolution: true, enoughCostChar: true, enoughCostAsset: true)];
        return evolutionUpPanel;
    }

    private Node Lessons()
    {
        var level = new CompGUIViewCharLevel();
        var state = new CompGUIViewCharLevelState();
        var cost = new CompGUIViewCharLevelUpCost();
        var button = new JRepeatButton();
        var director = new CompSlideUpDirector { isSpeedUp = true };
        (level.repeatButton, level.compSlideUpDirector) = (button, director);
        button.onClick.Add(OnLevelUpButtonClicked);
        Node train = Kit.CostButton("Train", RectShape.At(1, 0.5f, -14, 0, 214, 84), button, "Str_UI_DragonDetail_Train", out cost.assetGroup);
        Node steps = Note("Steps", "Str_UI_DragonDetail_LevelSteps");
        Node limit = Note("Limit", "Str_UI_DragonDetail_LevelLimit");
        Node max = Note("Max", "Str_UI_DragonDetail_LevelMax");
        // The three notes occupy the same rectangle, so each state shows exactly one of them. At
        // the limit the button stays visible in grey, which is why the default state has to set
        // green again. At the maximum the button is hidden and needs no sprite.
        state.defaultState = new() { { steps, true }, { limit, false }, { max, false }, { train, true }, { train.Get<Image>(), "Button_Green" } };
        state.limitState = new() { { steps, false }, { limit, true }, { max, false }, { train, true }, { train.Get<Image>(), "Button_Grey" } };
        state.maxState = new() { { steps, false }, { limit, false }, { max, true }, { train, false } };
        Node ring = Kit.LevelRing(RectShape.At(0, 0.5f, 14, 0, 88, 88), out level.circleSlider, out level.levelText);
        // Looked up by name among the parts that LevelRing made, so the ring has to exist first
        // and its child has to keep the name Sparks.
        level.levelUpEffect = ring.Find("Sparks");
        level.onLevelUp.Add(Cheer);
        return new("Lessons", RectShape.Of(0, 108))
        {
            new Image { spriteName = "Panel_Row" }, level, state, cost, director, new CompDataEventListenerCharacter(),
            ring, Kit.Localized("Name", RectShape.Fill(116, 14, 240, 56), "Str_UI_DragonDetail_Level", _name), steps, limit, max, train,
        };

        static Node Note(string name, string strId) => Kit.Localized(name, RectShape.Fill(116, 48, 236, 14), strId, _note with { Wraps = true });
    }

    private Node Stats()
    {
        var dps = new CompGUIViewCharTotalDps { playEffect = true, isBook = _isBook };
        var degree = new CompGUIViewCharDefenseDegree { playEffect = true, isBook = _isBook };
        var skills = new CompGUIViewCharSkillTotalLevel();
        var toggle = new Button();
        toggle.onClick.Add(Toggle_DetailStat);
        Node row = new("Stats", RectShape.Of(0, 88))
        {
            new Image { spriteName = "Panel_Row" }, toggle, dps, degree, new CompDataEventListenerCharacter(),
            new HorizontalList { sharesLength = true, fillsAcross = true, padding = new(14, 8, 14, 14) },
            Figure("Dps", "Damage", "Str_UI_DragonDetail_Dps", out dps.valueText),
            Figure("Toughness", "Defense", "Str_UI_DragonDetail_Toughness", out degree.degreeText),
            Kit.Label("More", RectShape.At(1, 0.5f, -12, 2, 22, 24).Free(), "▼", _note with { Size = 17 }),
        };
        // The book shows two figures, the normal screen a third one for the total skill level. The
        // row shares its length among them, so the figures become narrower when the third is
        // added. totalSkillLevelPanel is set only in the second case.
        return _isBook
            ? row
            : row.With(skills).With(
                totalSkillLevelPanel = Figure("SkillLevel", "Skill", "Str_UI_DragonDetail_SkillLevel", out skills.skillTotalLevelText));
    }

    private Node StatDetails()
    {
        detailStatPanel = new("StatDetails", RectShape.Of(0, 0))
        {
            new Image { spriteName = "Panel_Inset" },
            new GridList { cellSize = new(290, 36), columns = 2, padding = new(22, 14, 22, 14), spacing = new(16, 0), fitsContent = true },
        };
        // Makes one line per stat, each with its own view and data listener. Build later lists
        // these lines one by one among the views of the selected dragon.
        foreach (StatType type in StatLines)
        {
            var view = new CompGUIViewCharStat
            {
                statType = type, multiply = type > StatType.Hp ? 100 : 1, format = StatFormat(type),
                isBookStat = _isBook,
            };
            detailStatPanel.Add(Kit.Line($"{type}", $"Str_Stat_{type}", out view.statValueText, 290).With(view, new CompDataEventListenerCharacter()));
        }
        return detailStatPanel;
    }

    /// <summary>
    /// Length marks the end of the enum and is no stat itself, so it and anything above it are
    /// dropped. The values come in ascending order, which sets the order of the lines. The query
    /// runs anew each time it is enumerated.
    /// </summary>
    private static IEnumerable<StatType> StatLines => Enum.GetValues<StatType>().Where(static type => type < StatType.Length);

    /// <summary>The first three are amounts, the others shares.</summary>
    private static string StatFormat(StatType p_Type) => p_Type > StatType.Hp ? "{0:0.#}%" : "{0:n0}";

    /// <summary>
    /// The rectangle has no size of its own, because the horizontal list of the row stretches it.
    /// The texts start at 54, just clear of the icon, which ends at 48.
    /// </summary>
    private static Node Figure(string p_Name, string p_Icon, string p_StrId, out Text o_Value) => new(p_Name, RectShape.Of(0, 0))
    {
        Kit.Icon("Icon", RectShape.At(0, 0.5f, 4, 0, 44, 44), p_Icon),
        Kit.Localized("Name", RectShape.Fill(54, 2, 4, 34), p_StrId, _note),
        Kit.Label("Value", RectShape.Fill(54, 28, 4, 0), out o_Value, _number with { AlignX = 0 }),
    };
}
