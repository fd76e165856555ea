/*
 * Builds the whole friendly match window: the two dragons, the search panel, the bar with both
 * teams and the deck pop. The window component is created first, and each builder stores the
 * widgets it makes in the window's fields. Enter and Refresh rely on all those fields, so the tree
 * has to be complete before either is called.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_FriendlyPVP
{
    /// <summary>A clearing where friends meet. Nobody watches, and nobody counts.</summary>
    [Template("GUI/Prefab/GUIWindow_FriendlyPVP_Prefab")]
    private static Node Template()
    {
        // One instance serves the whole tree, since the builders below are its own methods and
        // hand their clicks back to it.
        var window = new CompGUIWindow_FriendlyPVP();
        Node scene = Kit.Scene("Scene_Clearing", out _);
        return new("FriendlyPVP", RectShape.Fill())
        {
            window, new Node("Dark", RectShape.Fill()) { new Image { color = Color.Of(0x140C34) } },
            new Node("Column", Kit.Column())
            {
                new CompGUIFitHeight { leastHeight = 1280 }, scene, Kit.ScreenTitle(Str_UI_MainMenu_FriendlyPVP), window.Pair(), window.Search(),
                window.Teams(),
            },
            (window.popDeckInfo = window.Deck()),
        };
    }

    /// <summary>The player's first dragon waits. Who was met last comes back; before that there is only a light.</summary>
    private Node Pair() => new("Pair", RectShape.At(0.5f, 1, 0, -170, 700, 340))
    {
        Kit.Glimmer("Moonlight", RectShape.Of(760, 560), 0x8AA0FF, 0.5f, 5),
        Kit.Figure("Mine", RectShape.At(0, 0, 0, 0, 330, 330), out myDragon, 0.64f, 32),
        Kit.Icon("Against", RectShape.Of(84, 84), "icon/crossed-swords/Gold").With(Kit.Flicker(3)),
        (nobodyYet = Kit.Glimmer("Nobody", RectShape.At(1, 0, -60, 40, 220, 220), 0xFFE9B0, 0.8f)),
        Kit.Figure("Other", RectShape.At(1, 0, 0, 0, 330, 330), out otherDragon, 0.64f, -32),
    };

    /// <summary>
    /// Offers two ways to an opponent, by typed name or by equal strength. Both buttons end in
    /// CR_Find with a different request.
    /// </summary>
    private Node Search()
    {
        // The out argument sets the field at once, which is why the submit handler can be added
        // two lines below.
        Node name = Kit.InputField("Name", RectShape.Of(592, 78), out userNickNameInputField, out Text hint);
        // The hint gets a string id instead of fixed words.
        hint.Node.Add(new JGuiLocalization { strId = Str_UI_Friendly_NameHint });
        // Submitting the text does the same as the button for the name search. The submitted value
        // is ignored, because the handler reads the field itself.
        userNickNameInputField.onSubmit.Add(_ => OnCustomMatchingButtonClicked());
        return new("Search", RectShape.At(0.5f, 0, 0, 206, 660, 100))
        {
            new Image { spriteName = "Panel_Cream" }, new VerticalList { padding = new(34, 34, 34, 34), spacing = 18, fitsContent = true },
            Kit.Label("Welcome", RectShape.Of(592, 70), out welcomeText, Kit.BodyStyle with { Size = 25, SmallestSize = 16 }), name,
            Kit.CallButton("FindName", RectShape.Of(592, 92), "icon/spyglass/Amber", Str_UI_Friendly_FindName,
                new Button { onClick = { OnCustomMatchingButtonClicked } }, ButtonLook.Blue, 30),
            Kit.CallButton("FindEqual", RectShape.Of(592, 92), "icon/crossed-swords/Ember", Str_UI_Friendly_FindEqual,
                new Button { onClick = { OnAutoMatchingButtonClicked } }, ButtonLook.Gold, 30).With(Kit.GuideTarget("FindEqual")),
        };
    }

    /// <summary>
    /// Makes one bar per team preset along the lower edge and collects their dragon groups for
    /// Refresh.
    /// </summary>
    private Node Teams()
    {
        Node bar = new("Teams", RectShape.Band(0, 0, 176)) { new Image { spriteName = "Nav_Bar", fillsWindow = true } };
        for (int i = 0; i < _teamPresetIds.Length; i++)
        {
            // The click handler needs its own copy. A for loop has one i for all handlers, so
            // reading the array by i at the time of a click would use 2, past the end of the two
            // presets.
            string id = _teamPresetIds[i];
            bar.Add(LeagueTeams.Bar(i, 96, () => LeagueTeams.Edit(ModeId.FriendlyPVP, id, _teamPresetIds), out CompGUICharGroup team));
            // Added in the order of the preset ids, as Refresh pairs teams[i] with
            // _teamPresetIds[i].
            teams.Add(team);
        }
        return bar;
    }

    /// <summary>
    /// Builds the pop that shows the opponent's card, the player's two formations and the button
    /// that starts the fight.
    /// </summary>
    private Node Deck()
    {
        // The component has to exist before the tree below, which fills its picture and text
        // fields through out arguments.
        opponent = new();
        // The same group is held by the opponent, who fills it, and placed in the tree, where its
        // portraits appear. Two separate groups would leave the visible one empty.
        CompElementGroup dragons = opponent.charGroup = new()
        {
            template = static () => Kit.Portrait("Dragon", RectShape.Of(78, 78), new CompGUICharIcon()),
        };
        // Create_Pair receives formationSelectors and works with the same list that Refresh and
        // the start button use later. The guide target marks the fight button for the tutorial by
        // name.
        return Kit.Pop(
            "Deck", Str_UI_Match_Friendly,
            new Node("Opponent", RectShape.Of(592, 164))
            {
                opponent, new Image { spriteName = "Panel_Navy" },
                Kit.Picture("Grade", RectShape.At(0, 1, 18, -8, 56, 56), out opponent.challengeGradeImage),
                Kit.Label("Name", RectShape.Band(1, -10, 50, 84), out opponent.levelAndNameText, Kit.TitleStyle with { Size = 29 }),
                new Node("Dragons", RectShape.Band(0, 12, 80, 10)) { new HorizontalList { spacing = 8, align = Align.Center }, dragons },
            },
            Kit.Icon("Against", RectShape.Of(592, 54), "icon/crossed-swords/Ember"),
            FormationField.Create_Pair(_teamPresetIds, OnTeamEditButtonClicked, formationSelectors),
            new Node("Line", RectShape.Of(592, 104))
            {
                Kit.CallButton("Fight", RectShape.Of(340, 104), "icon/crossed-swords/Ember", Str_Word_Fight,
                    new Button { onClick = { OnChallengeButtonClicked } }, ButtonLook.Gold, 40).With(Kit.GuideTarget("FriendlyPVPStart")),
            });
    }
}
