/*
 * Builds the window's node tree: the map with its stops, the foot with its buttons, and four
 * pop-ups. Build puts the parts together and fills the fields that the rest of the class works
 * with, so they are null until it has run. The states set here decide which parts appear; the
 * views apply them when they are refreshed.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_Journey
{
    /// <summary>
    /// How long the bundle is shown, in seconds of real time, before CR_Open_Bundle brings up the
    /// reward.
    /// </summary>
    private const float OpeningSeconds = 1.3f;

    /// <summary>Pin and road of each dungeon on the painted map.</summary>
    private static readonly (Vector2 Pin, Vector2 Road)[] _stops = [(new(150, 396), new(206, 640)), (new(574, 396), new(548, 690)), (new(362, 350), new(366, 700))];

    [Template("GUI/Prefab/GUIWindow_Journey_Prefab")]
    private static Node Template() => new CompGUIWindow_Journey().Build();

    private Node Build()
    {
        hudOptionData = new(false, AssetId.Asset_Gem);
        Node scene = Kit.Scene("Scene_Map", out Node map);
        SubTableItem_JourneyDungeon[] dungeons = [.. JTableManager.RootTable!.Get_SubTable<SubTable_JourneyDungeon>().tableItem_Dic.Values];
        // Dungeons take their places by their order in the table. The smaller count rules: a
        // fourth row would get no stop, and with two rows the third place stays empty.
        for (int i = 0; i < Math.Min(dungeons.Length, _stops.Length); i++)
            JourneyStop.Put(map, _stops[i].Pin, _stops[i].Road, dungeons[i], Open_PopDeckInfo);
        map.Add(Kit.Icon("Home", Kit.Spot(298, 888, 130, 130), "icon/castle/Amber"));
        // The pop-ups must exist before the tree below is put together, since the fields are read
        // there as children.
        popHowtoGetBox = Help();
        popRatingRewardDesc = Milestones();
        popRatingReward = Opening();
        popDeckInfo = Deck();
        TextStyle time = Kit.LabelStyle with { Size = 20, Wraps = false, SmallestSize = 13 };
        // The window component is a child of the node it builds, which is how its Node leads to
        // the views that RefreshView collects.
        return new("Journey", RectShape.Fill())
        {
            this, scene, new Node("Column", Kit.Column())
            {
                new CompGUIFitHeight(), Kit.ScreenTitle(Str_UI_MainMenu_Journey),
                Kit.Label("Reset", RectShape.At(0.5f, 0, 0, 282, 640, 32), out resetDescText, time),
                Kit.Label("Closed", RectShape.At(0.5f, 0, 0, 252, 640, 30), out closeDescText, time with { Size = 17, Color = Color.Of(0xD8C8A0) }),
                Foot(),
            },
            popHowtoGetBox, popRatingRewardDesc, popDeckInfo, popRatingReward,
        };
    }

    /// <summary>
    /// The foot's bundles are the live ones: their view reads the player's record and, through its
    /// states, rules the take button.
    /// </summary>
    private Node Foot()
    {
        Node open = Kit.WordButton(
            "Open", RectShape.At(0.5f, 0, -150, 26, 280, 88), Str_Word_Take, OnGetRatingRewardButtonClicked, ButtonLook.Gold, 32),
            row = Bundles(RectShape.At(0.5f, 0, -40, 122, 480, 100), 94, 8, out CompGUIViewJourneyRatingReward rating);
        _take = open.Get<Button>()!;
        // Found by the name that Bundles gives the row; the two must be changed together.
        Node full = row.Find("Full")!;
        rating.usePlayerData = true;
        // While bundles wait, the button and the full row are on. Once all are taken the button
        // goes off, and the row stays on but holds nothing. Before the first rating both are off,
        // leaving only the outlines.
        rating.openState = new() { { _take, true }, { full, true } };
        rating.takedState = new() { { _take, false }, { full, true } };
        rating.closeState = new() { { _take, false }, { full, false } };
        // Kept in a field because RefreshView decides whether it can be pressed.
        _again = new() { onClick = { OnResetButtonClicked } };
        // The clear image gives the row of bundles a surface to be touched, so that pressing
        // anywhere on it opens the milestones.
        return new("Foot", RectShape.Band(0, 0, 244))
        {
            new Image { spriteName = "Nav_Bar", fillsWindow = true },
            row.With(new Image { color = Color.Clear }, new Button { onClick = { () => popRatingRewardDesc.SetActive(true) } }), open,
            Kit.WordButton("Again", RectShape.At(0.5f, 0, 150, 26, 280, 88), Str_UI_Journey_PopupResetButton, _again, ButtonLook.Blue, 28),
            Kit.SignButton("Help", RectShape.At(0.5f, 0, 270, 138, 60, 60), "icon/help/Silver", () => popHowtoGetBox.SetActive(true)),
        };
    }

    private static Node Help() => Kit.Pop(
        "Help", Str_UI_Journey_Milestones,
        Kit.Localized("Words", RectShape.Of(592, 210), Str_UI_Journey_HowToGetBundles, Kit.BodyStyle with { Size = 25, SmallestSize = 17 }));

    /// <summary>
    /// One deck serves all the roads. It is built without an id, and Open_PopDeckInfo gives it the
    /// record of the road that was pressed.
    /// </summary>
    private Node Deck()
    {
        _deck = new();
        CompElementGroup gifts = new() { template = static () => Kit.AssetCard(100) };
        _deck.assetGroup = new() { assetIconGroup = gifts };
        // The handlers pass _deck itself, so they act on the road it holds at the moment of the
        // press.
        Node team = CompGUITeamPreset.Strip(RectShape.Of(0, 96), out _deck.compGUITeamPreset, () => OnTeamEditButtonClicked(_deck)), fight = Kit.CallButton(
            "Go", RectShape.Of(340, 100), "icon/footsteps/Silver", "Str_Word_Fight", new Button { onClick = { () => OnChallengeButtonClicked(_deck) } }, ButtonLook.Gold, 38)
                .With(Kit.GuideTarget("JourneyStart")),
            done = Kit.Icon("Flag", RectShape.Of(100, 100), "icon/flying-flag/Leaf");
        // The fight button and the flag share one place, and only one of them is on: the button
        // for a fresh road, the flag for a walked one.
        _deck.enterableState = new() { { fight, true }, { done, false } };
        _deck.clearState = new() { { fight, false }, { done, true } };
        return Kit.Pop(
            "Deck", out _deckTitle,
            Kit.Localized("About", RectShape.Of(580, 70), Str_UI_Journey_DeckAbout, Kit.BodyStyle with { Size = 22, SmallestSize = 15 }),
            new Node("Gifts", RectShape.Of(592, 104)) { new HorizontalList { spacing = 10, align = Align.Center }, gifts, _deck.assetGroup },
            team, new Node("Start", RectShape.Of(0, 108)) { fight, done }).With(_deck);
    }

    /// <summary>The bundle shakes before it opens, and shines the more the rarer its gift is.</summary>
    private static Node Opening()
    {
        Node common = Rays(0xFFF0C0), rare = Rays(0x7AC8FF), epic = Rays(0xE08AFF);
        Node[] lights = [common, rare, epic];
        // Built inactive; it appears when a reward is taken. The three state names must match the
        // effectId of the reward action, which is applied to this group.
        return new Node("RatingReward", RectShape.Fill(), active: false)
        {
            new CompGUIPop(), Kit.Cover(out _, 0.7f),
            new CompGUIStateGroup { items = { ["Common"] = Kit.Only(lights, common), ["Rare"] = Kit.Only(lights, rare), ["Epic"] = Kit.Only(lights, epic) } },
        }.With(lights).With(new Node("Bundle", RectShape.Of(240, 240)) { Kit.Sway(9, 0.3f), new Image { spriteName = "icon/swap-bag/Amber", keepsShape = true } });
    }

    /// <summary>
    /// Each call makes a node of its own, because the states switch whole nodes and do not recolour
    /// a shared one.
    /// </summary>
    private static Node Rays(uint p_Color)
    {
        Node rays = Kit.Rays(RectShape.Of(900, 900));
        rays.Get<Image>()!.color = Color.Of(p_Color, 0.9f);
        return rays;
    }
}
