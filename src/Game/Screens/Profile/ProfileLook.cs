/*
 * Builds the node trees of the profile screen: the player's card, the level gift, the podium, the
 * ranking rows and the tabs. Podium and Row both hand out Traveller objects, which collect the
 * components that the caller fills with a ranked player's data. Podium makes three of them and
 * passes each to OnPodium, while Row makes one per call. The methods only build: texts stay empty
 * and buttons have no listener until the caller sees to it.
 */
namespace ROzuredura;

/// <summary>Who the player is, what waits for him, and who has travelled farthest: on a terrace in the evening.</summary>
internal static class ProfileLook
{
    /// <summary>
    /// Shared by the card's goal, the gift's title, the rows and the podium plates, which change
    /// size, colour or wrapping through with. A change here reaches them all unless they override
    /// it.
    /// </summary>
    private static readonly TextStyle _name = Kit.LabelStyle with { Size = 24, AlignX = 0, Wraps = false, SmallestSize = 13 };

    /// <summary>Someone in the ranking. The goddess wears what his own one wears.</summary>
    public sealed class Traveller
    {
        /// <summary>
        /// A traveller has one of these two and the other stays null: OnPodium sets the figure, Row
        /// sets the picture. Code that dresses a traveller must check which one is there.
        /// </summary>
        public ModelView? figure;
        public Image? picture;
        /// <summary>
        /// Row sets all four. OnPodium sets name and stage only, because the place on the steps
        /// shows the rank, so rank and guild stay null for those three.
        /// </summary>
        public Text rank = null!, name = null!, guild = null!, stage = null!;
        public Button button = null!;
    }

    /// <summary>The player's own card: level, name, and how far the next level is.</summary>
    public static Node Card(out CompGUIGoddessLevelWithChallengeGrade o_Level, out Text o_Name, out Text o_Goal, out Button o_Rename,
        out Text o_RenameCost) =>
        new("Card", RectShape.At(0.5f, 1, 0, -104, 700, 150))
    {
        Kit.Panel("Ribbon", RectShape.Fill(70, 16, 6, 20), "Panel_RowDark"),
        CompGUIGoddessLevelWithChallengeGrade.Card(RectShape.At(0, 0.5f, 2, 0, 148, 148), out o_Level),
        Kit.Label("Name", RectShape.Fill(168, 26, 110, 74), out o_Name, Kit.TitleStyle with { Size = 36, AlignX = 0 }),
        Kit.Icon("Flag", RectShape.At(0, 0, 166, 36, 30, 30), "icon/flying-flag/Rose"),
        Kit.Label("Goal", RectShape.Fill(202, 82, 110, 32), out o_Goal, _name with { Size = 20, Color = Color.Of(0xFFE9B0) }),
        new Node("Rename", RectShape.At(1, 0.5f, -24, -2, 74, 70))
        {
            new Image { spriteName = "Button_Violet" }, (o_Rename = new Button()),
            Kit.Icon("Pencil", RectShape.At(0.5f, 0.5f, 0, 5, 40, 40), "icon/pencil/Amber"),
            Kit.Label("Cost", RectShape.At(0.5f, 0, 0, -14, 80, 24), out o_RenameCost,
                Kit.LabelStyle with { Size = 17, Wraps = false, SmallestSize = 11 }),
        },
    };

    /// <summary>The gift of a level. Before its time it waits, afterwards it glows.</summary>
    public static Node Gift(out Text o_Title, out CompGUIAssetGroup o_Assets, out Button o_Take, out GUIState o_Ready, out GUIState o_Waiting,
        out GUIState o_Done)
    {
        // Glow and sparks are made apart from the tree because the ready state below has to refer
        // to them.
        Node light = Kit.Glow("Light", RectShape.At(0, 0.5f, -38, 6, 220, 220), 0xFFD24C, 0.9f),
            sparks = Kit.Twinkles(RectShape.At(0, 0.5f, 72, 8, 10, 10), new(120, 110), 7);
        Node take = Kit.WordButton("Take", RectShape.At(1, 0.5f, -20, 0, 176, 74), Str_UI_PlayerInfor_Take, o_Take = new Button(), ButtonLook.Gold,
            28);
        Node padlock = Kit.Icon("Padlock", RectShape.At(1, 0.5f, -76, 2, 56, 56), "icon/padlock/Silver");
        Node done = Kit.Icon("Done", RectShape.At(1, 0.5f, -74, 2, 62, 62), "icon/check-mark/Leaf");
        // The same group is put on the Assets node and handed to o_Assets, so the cards made from
        // the template appear in that node's row. Its template is a static lambda and captures
        // nothing.
        var contents = new CompElementGroup { template = static () => Kit.AssetCard(76) };
        o_Assets = new CompGUIAssetGroup { assetIconGroup = contents };
        // What changes with the state: ready has light, sparks and button, waiting has the
        // padlock, done has the check mark. A new node that depends on the state must be in this
        // list and in the states that show it; back, present, title and assets are left out
        // because they are common to all three.
        Node[] parts = [light, sparks, take, padlock, done];
        (o_Ready, o_Waiting, o_Done) = (Kit.Only(parts, light, sparks, take), Kit.Only(parts, padlock), Kit.Only(parts, done));
        // The light goes in between the back and the present, so that it glows behind the present.
        // The other four changing nodes follow at the end, and each must be added exactly once.
        return new Node("Gift", RectShape.At(0.5f, 1, 0, -262, 700, 116))
        {
            Kit.Panel("Back", RectShape.Fill(6, 8, 6, 2), "Panel_RowDark"), light,
            Kit.Icon("Present", RectShape.At(0, 0.5f, 12, 10, 122, 122), "Present"),
            Kit.Label("Title", RectShape.Fill(146, 10, 390, 12), out o_Title, _name with { Size = 24, Wraps = true }),
            new Node("Assets", RectShape.Fill(300, 20, 210, 14)) { new HorizontalList { spacing = 8, align = Align.Center }, contents, o_Assets },
        }.With(sparks, take, padlock, done);
    }

    /// <summary>The three who are farthest, in what they wear.</summary>
    public static Node Podium(out Traveller[] o_Travellers)
    {
        var podium = new Node("Podium", RectShape.At(0.5f, 1, 0, -388, 700, 462));
        podium.Add(Kit.Glow("Light", RectShape.At(0.5f, 0, 0, 90, 520, 520), 0xFFE9A0, 0.4f));
        podium.Add(Kit.Panel("Steps", RectShape.At(0.5f, 0, 0, 0, 680, 236), "Podium_Broad"));
        podium.Add(Kit.Localized("Title", RectShape.Band(1, 10, 40), Str_UI_PlayerInfor_Ranking,
            Kit.GloryStyle with { Size = 30, Outline = 4, Drop = 3 }));
        // The array is filled before the loop, since OnPodium writes into existing objects. The
        // index is the place, so 0 is the first.
        o_Travellers = [new(), new(), new()];
        // Place, x, y and size. The winner has index 0, the middle and the largest figure, and is
        // added last because the figures overlap: his spans -146 to 146, while the left one, 268
        // wide around -220, reaches to -86.
        foreach ((int place, float x, float y, float size) in (
            ReadOnlySpan<(int, float, float, float)>)[(1, -220, 154, 268), (2, 220, 132, 252), (0, 0, 203, 292)])
            podium.Add(OnPodium(o_Travellers[place], x, y, size));
        return podium;
    }

    /// <summary>Everybody else. The player's own row is golden and stays in sight.</summary>
    public static Node Row(bool isMine, out Traveller o_Traveller)
    {
        // The object is handed out first and filled while the row is built; when the method
        // returns, everything but the figure is set.
        Traveller traveller = o_Traveller = new();
        // The width of 0 leaves the width to the list that holds the row. The insets inside count
        // on a wide row: at 700, the rank gets 106 (700 - 14 - 580), the name 274 and the stage
        // 118. In a much narrower one nothing would be left for the rank.
        return new(isMine ? "Mine" : "Row", RectShape.Of(0, isMine ? 78 : 68))
        {
            new Image { spriteName = isMine ? "Button_Gold" : "Panel_RowDark" }, (traveller.button = new Button()),
            Kit.Label("Rank", RectShape.Fill(14, 0, 580, 7), out traveller.rank, Kit.LabelStyle with { Size = 26, Wraps = false, SmallestSize = 13 }),
            Kit.Picture("Dress", RectShape.At(0, 0.5f, 106, 3, 58, 58), out traveller.picture),
            Kit.Label("Name", RectShape.Fill(176, 6, 250, 28), out traveller.name, _name),
            Kit.Label("Guild", RectShape.Fill(177, 36, 250, 10), out traveller.guild,
                _name with { Size = 16, Color = isMine ? Color.White : Color.Of(0xC8B8F0), Outline = 2 }),
            Kit.Icon("Flag", RectShape.At(1, 0.5f, -132, 3, 34, 34), "icon/flying-flag/Rose"),
            Kit.Label("Stage", RectShape.Fill(560, 0, 22, 7), out traveller.stage,
                Kit.LabelStyle with { Size = 26, AlignX = 1, Wraps = false, SmallestSize = 14 }),
        };
    }

    /// <summary>A world to compare in.</summary>
    public static Node Tab(string p_Icon, bool p_IsChosen) => new("World", RectShape.Of(0, 0))
    {
        new Image { spriteName = p_IsChosen ? "Button_Gold" : "Button_Violet" }, new Button(),
        Kit.Icon("Sign", RectShape.At(0.5f, 0.5f, 0, 4, 38, 38), p_Icon),
    };

    /// <summary>
    /// Figure and turn follow from place and size. At x = -220 the turn is 17.6, at 220 it is -17.6
    /// and in the middle 0, so the outer two turn in opposite directions. The figure is lowered by
    /// a tenth of its size, 26.8 for 268. The colourless Image is not seen, but it gives the button
    /// an area to touch, and the plate's own image lets touches through.
    /// </summary>
    private static Node OnPodium(Traveller p_Traveller, float p_X, float p_Y, float p_Size) =>
        new("Traveller", RectShape.At(0.5f, 0, p_X, p_Y, 216, p_Size))
    {
        (p_Traveller.button = new Button()), new Image { color = Color.Clear },
        new Node("Figure", RectShape.At(0.5f, 0, 0, -p_Size * 0.1f, p_Size, p_Size)) { (
            p_Traveller.figure = new ModelView { turn = -p_X * 0.08f, fill = 0.6f }) },
        new Node("Plate", RectShape.At(0.5f, 0, 0, -40, 204, 48))
        {
            new Image { spriteName = "Pill", catchesTouches = false },
            Kit.Label("Name", RectShape.Fill(12, 1, 12, 22), out p_Traveller.name, _name with { Size = 18, AlignX = 0.5f }),
            Kit.Label("Stage", RectShape.Fill(12, 21, 12, 4), out p_Traveller.stage,
                _name with { Size = 16, AlignX = 0.5f, Color = Color.Of(0xFFE08A), Outline = 2 }),
        },
    };
}
