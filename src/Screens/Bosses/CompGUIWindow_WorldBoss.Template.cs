/*
 * Builds the node tree of the world boss screen: the sky with its lights, the texts, the row of
 * levels, the reward cards and the deck panel. Template makes the window and calls Build, which
 * puts the window itself into the root and fills its fields on the way, by out parameters or in
 * Levels, Terms and Deck. The other half of the class refreshes the screen through those fields,
 * so they must be set before Build returns. The moons come later, when WhenFirstFrame calls
 * Add_Moon for each level.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_WorldBoss
{
    private const float MoonSize = 124;

    /// <summary>
    /// A moon of 124 shrinks to about 69 at the far end of the curve, where the factor is 0.56.
    /// </summary>
    private static readonly Curve _nearness = new(new CurveKey(0, 1), new CurveKey(1, 0.56f));

    [Template("GUI/Prefab/GUIWindow_WorldBoss_Prefab")]
    private static Node Template() => new CompGUIWindow_WorldBoss().Build();

    private Node Build()
    {
        Node scene = Kit.Scene("Scene_Rift", out Node sky);
        // Each light is named by its attribute id, because Refresh shows the one whose name equals
        // attributeId. A light with another name would stay dark.
        Node eye = new Node("Eye", RectShape.Fill()).With(mainEffectArray =
        [
            Light(AttributeId.Neutral, 0xFF7AD8), Light(AttributeId.Fire, 0xFF8A3C), Light(AttributeId.Water, 0x5AD8FF), Light(AttributeId.Tree, 0x8AF07A),
        ]);
        sky.Add(eye);
        var gifts = new Node("Gifts", RectShape.Band(0, 160, 120)) { new HorizontalList { spacing = 16, align = Align.Center } };
        for (int i = 0; i < 4; i++) gifts.Add(Kit.AssetCard(112));
        List<CompGUIAssetItem> items = [];
        // The cards are gathered in the order in which they lie, so that reward i of a level goes
        // to card i from the left.
        foreach (Node card in gifts.Children) items.Add(card.Get<CompGUIAssetItem>()!);
        rewardAssetItemArray = [.. items];
        return new("WorldBoss", RectShape.Fill())
        {
            this, scene, new Node("Column", Kit.Column())
            {
                Kit.ScreenTitle(out _worldText, "", 40),
                Kit.Label("Name", RectShape.At(0.5f, 0, 0, 560, 680, 74), out _nameText, Kit.GloryStyle with { Size = 46 }),
                Kit.Label("Story", RectShape.At(0.5f, 0, 0, 490, 560, 70), out _descText, Kit.TitleStyle with { Size = 23, Italic = true, Wraps = true }),
                Levels(), Terms(), gifts,
                Kit.CallButton(
                    "Fight", RectShape.At(0.5f, 0, 0, 34, 360, 108), "icon/crossed-swords/Silver", "Str_Word_Fight",
                    new Button { onClick = { OnChallengeButtonClicked } }, ButtonLook.Gold, 40),
            },
            Deck(),
        };
    }

    private static Node Light(string p_AttributeId, uint p_Color) =>
        new(p_AttributeId, RectShape.Fill()) { RiftEye.Build(Kit.Spot(18, 190, 684, 470), p_Color) };

    /// <summary>They hang below the eye as moons; the nearest is the largest.</summary>
    private Node Levels()
    {
        // The padding lets the first and last moon reach the middle: the row is 720 wide, so its
        // middle is at 360, and the first moon's own middle lies at 300 + 62 = 362. With a spacing
        // of -14 each further moon follows after 110.
        var content = new Node("Moons", RectShape.At(0, 0.5f, 0, 0, 0, MoonSize))
        {
            new HorizontalList { spacing = -14, padding = new(300, 0, 300, 0), fitsContent = true },
        };
        var dock = new Node("Dock", RectShape.Of(10, 10));
        levelSnapScroll = new() { dock = dock, convexCurve = _nearness, convexRange = 210, snapType = CompGUISnap.SnapType.Lerp, snapDuration = 0.3f };
        return new("Levels", RectShape.At(0.5f, 0, 0, 340, 720, 150))
        {
            new Image { color = Color.Clear }, Kit.Glimmer("Light", RectShape.Of(250, 250), 0xFFB0F0, 0.8f),
            new ScrollView { content = content, horizontal = true, vertical = false }, levelSnapScroll, dock, content,
        };
    }

    /// <summary>It comes nearer when it is touched, also without being dragged there.</summary>
    private void Add_Moon(int p_Level) => levelSnapScroll.AddItem(() => new("Level", RectShape.Of(MoonSize, MoonSize))
    {
        new CompGUISnapItem(), new RiftMoon { dock = levelSnapScroll.dock }, new Image { spriteName = "Round_Gold", keepsShape = true },
        new Button { onClick = { () => levelSnapScroll.PlaySnap(p_Level - 1) } },
        Kit.Label("Number", RectShape.Fill(0, 0, 0, 4), StringUtil.Get_Roman(p_Level), Kit.TitleStyle with { Size = 52 }),
    });

    private Node Terms()
    {
        warning = Kit.Icon("Warning", RectShape.At(0, 0.5f, -50, 0, 44, 44), "icon/padlock/Silver");
        Node terms = Kit.Label("Terms", RectShape.At(0.5f, 0, 0, 292, 300, 40), out playerLevelLimitText, Kit.LabelStyle with { Size = 25 });
        // Refresh applies these two states by name, so the keys must stay the same in both places.
        playerLevelLimitStateGroup = new()
        {
            items =
            {
                ["Enough"] = new() { { playerLevelLimitText, Color.Of(0xFFE9A0) } }, ["NotEnough"] = new() { { playerLevelLimitText, Color.Of(0xFF9A8A) } },
            },
        };
        return terms.With(playerLevelLimitStateGroup).With(warning);
    }

    private Node Deck()
    {
        // Strip hands out the preset that PopDeck needs, and Kit.Pop the title, so the record can
        // be made only after both calls.
        Node team = CompGUITeamPreset.Strip(RectShape.Of(0, 96), out CompGUITeamPreset preset, OnTeamEditButtonClicked),
            fight = new("Start", RectShape.Of(0, 108))
            {
                Kit.CallButton(
                    "Fight", RectShape.Of(340, 100), "icon/crossed-swords/Silver", "Str_Word_Fight",
                    new Button { onClick = { OnChallengeButtonInPopDeckClicked } }, ButtonLook.Gold, 38),
            };
        Node pop = Kit.Pop(
            "Deck", out Text title,
            Kit.Localized("About", RectShape.Of(580, 70), Str_UI_WorldBoss_DeckAbout, Kit.BodyStyle with { Size = 22, SmallestSize = 15 }), team, fight);
        popDeck = new(pop, title, preset);
        return pop;
    }
}
