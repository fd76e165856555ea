/*
 * Builds the node trees for the things an expedition found and for the cabinet of the player's
 * collection. OnCushion and InCabinet each make a holder, Find or Keepsake, and fill it with the
 * components and states that the caller then works with. Compartment makes the shelves, and its
 * grid is measured for the nodes from InCabinet. Dome shows the chosen thing with its story and
 * effect. Which state applies and what the texts say is left to the caller.
 */
namespace ROzuredura;

/// <summary>Old things under a round window: what an expedition found, and the cabinet in which the player keeps his own.</summary>
internal static class AtticLook
{
    /// <summary>
    /// For the names on the cushions; it shrinks no further than 13.
    /// </summary>
    private static readonly TextStyle _name = Kit.SignStyle with { Size = 21, SmallestSize = 13 };

    /// <summary>Something on the table: for sale, for nothing, or taken.</summary>
    public sealed class Find
    {
        public Image picture = null!, star = null!;
        public Text name = null!;
        public CompGUIAssetItem cost = null!;
        public Button buy = null!, look = null!;
        /// <summary>
        /// Made by Kit.Only from one common list, so applying one of them settles all the nodes
        /// that vary, and no other has to be undone first.
        /// </summary>
        public GUIState freeState = null!, costState = null!, takenState = null!;
    }

    /// <summary>A thing of the collection: polished, waiting for copies, or only its outline in the dust.</summary>
    public sealed class Keepsake
    {
        public Image picture = null!, fill = null!;
        public Text level = null!;
        public Button button = null!;
        /// <summary>
        /// Two independent pairs: have or missing, and select or deselect. They touch different
        /// nodes, so one from each pair can apply at once, and a missing thing can be the chosen
        /// one.
        /// </summary>
        public GUIState haveState = null!, missingState = null!, selectState = null!, deselectState = null!;
    }

    public static Node OnCushion(out Find o_Find)
    {
        Find find = o_Find = new();
        // Free, cost and taken stand at the same spot at the foot, so just one of them may show at
        // a time; the states below see to that.
        Node free = Kit.WordButton("Free", RectShape.At(0.5f, 0, 0, 4, 170, 66), Str_UI_Shop_Free, find.buy = new Button(), ButtonLook.Green, 28);
        Node cost = new("Cost", RectShape.At(0.5f, 0, 0, 4, 170, 66))
        {
            new Image { spriteName = "Button_Blue" }, new Button(),
            new Node("Line", RectShape.Fill(8, 4, 8, 13)) { new HorizontalList { align = Align.Center }, Kit.Cost(out find.cost) },
        };
        Node light = Kit.Glow("Light", RectShape.At(0.5f, 0, 0, 80, 360, 350), 0xFFC870, 0.6f);
        Node taken = Kit.Sign("Taken", RectShape.At(0.5f, 0, 0, 8, 160, 56), Str_UI_SecretMarket_Sold, 25);
        Node thing = Kit.Standing("Picture", RectShape.At(0.5f, 0, 0, 146, 154, 154), out find.picture);
        // Cushion, name and star are not in the list and remain in each state. Once taken, thing
        // and light are gone, and the cushion lies empty above the sign.
        Node[] parts = [free, cost, taken, thing, light];
        find.freeState = Kit.Only(parts, free, thing, light);
        find.costState = Kit.Only(parts, cost, thing, light);
        find.takenState = Kit.Only(parts, taken);
        // The look button belongs to the whole node, apart from the buttons at the foot. The light
        // is added before the cushion and the thing, so it shines from behind them.
        return new("Find", RectShape.Of(320, 330))
        {
            (find.look = new Button()), light,
            Kit.Icon("Cushion", RectShape.At(0.5f, 0, 0, 98, 236, 110), "Cushion_Broad"), thing,
            Kit.Label("Name", RectShape.At(0.5f, 0, 0, 72, 290, 30), out find.name, _name),
            Kit.Picture("Star", RectShape.At(0.5f, 1, 0, -2, 150, 28), out find.star), free, cost, taken,
        };
    }

    /// <summary>What is chosen stands under glass, with its story and its next polish.</summary>
    public static Node Dome(out Image o_Picture, out Text o_Name, out Text o_Story, out Text o_Now, out Text o_Next, out Text o_Level,
        out Node o_Buttons) =>
        new("Dome", RectShape.At(0.5f, 1, 0, -104, 704, 356))
    {
        Kit.Glow("Light", RectShape.At(0, 0.5f, -60, 20, 440, 440), 0xFFE0A0, 0.7f),
        Kit.Standing("Picture", RectShape.At(0, 0, 58, 84, 190, 190), out o_Picture),
        Kit.Icon("Glass", RectShape.At(0, 0, 4, 20, 298, 336), "Glass_Dome"),
        new Node("Card", RectShape.Fill(312, 10, 2, 14))
        {
            new Image { spriteName = "Paper" }, Kit.Icon("Pin", RectShape.At(0.5f, 1, 0, 12, 36, 42), "Pin"),
            Kit.Label("Name", RectShape.Fill(24, 28, 24, 258), out o_Name,
                Kit.BodyStyle with { Size = 28, AlignX = 0, Wraps = false, SmallestSize = 16 }),
            Kit.Label("Story", RectShape.Fill(24, 72, 24, 168), out o_Story,
                Kit.BodyStyle with { Size = 20, AlignX = 0, AlignY = 1, Italic = true, LineHeight = 1.15f, SmallestSize = 13 }),
            new Node("Effect", RectShape.Fill(24, 172, 20, 120))
            {
                new HorizontalList { spacing = 8 }, Word("Level", Color.Of(0xB0402C), out o_Level), Word("Now", Kit.Ink, out o_Now),
                Word("Next", Color.Of(0x2F8F4E), out o_Next),
            },
            (o_Buttons = new Node("Buttons", RectShape.Fill(20, 226, 18, 22)) { new HorizontalList { spacing = 12, sharesLength = true,
                fillsAcross = true } }),
        },
    };

    /// <summary>A compartment of the cabinet, for all that helps the same way.</summary>
    public static Node Compartment(string p_Name, int p_Rows, out Text o_Title, out Node o_Things)
    {
        // The boards go in before the things, so that these stand in front of them.
        var boards = new Node("Boards", RectShape.Fill(15, 0, 15, 0));
        // One board per row, 142 apart, which is the grid's cell height of 138 plus its spacing of
        // 4. Two rows give boards at -130 and -272 in a case 334 high (50 + 2 * 142). Whoever
        // changes the cell or the spacing must change the 142 here and in the height below.
        for (int i = 0; i < p_Rows; i++) boards.Add(Kit.Panel("Board", RectShape.Band(1, -130 - i * 142, 58), "Wood_Shelf"));
        return new(p_Name, RectShape.Of(0, 50 + p_Rows * 142))
        {
        new Image { spriteName = "Wood_Case" }, boards,
        Kit.Panel("Sign", RectShape.At(0, 1, 22, 6, 250, 46), "Wood_Sign").With(
            Kit.Label("Title", RectShape.Fill(14, 1, 14, 7), out o_Title, Kit.SignStyle with { Size = 20 })),
        (o_Things = new Node("Things", RectShape.Fill(22, 42, 22, 12)) { new GridList { cellSize = new(124, 138), spacing = new(6, 4),
            columns = 5 } }),
        };
    }

    public static Node InCabinet(out Keepsake o_Keepsake)
    {
        Keepsake keepsake = o_Keepsake = new();
        // The frame lets touches through, so it does not keep them from the button beneath.
        Node chosen = new("Chosen", RectShape.Fill(2)) { new Image { spriteName = "Select", catchesTouches = false } };
        Node gauge = Kit.Gauge("Copies", RectShape.At(0.5f, 0, 0, 10, 92, 15), "Gold", out keepsake.fill, 2);
        Node level = Kit.Label("Level", RectShape.At(1, 0, -8, 26, 80, 26), out keepsake.level,
            Kit.LabelStyle with { Size = 20, AlignX = 1, Wraps = false });
        // The question mark stands over the dark outline and shows just while the thing is
        // missing.
        Node secret = Kit.Label("Secret", RectShape.At(0.5f, 0.5f, 0, 12, 60, 60), "?",
            Kit.SignStyle with { Size = 40, Color = Color.Of(0xC8A0A0, 0.6f), Outline = 0 });
        Node thing = Kit.Standing("Picture", RectShape.At(0.5f, 0, 0, 32, 92, 92), out keepsake.picture);
        keepsake.selectState = new() { { chosen, true } };
        keepsake.deselectState = new() { { chosen, false } };
        // Have and missing set the same four things, so each fully undoes the other. The tint is
        // set back to white here, or a thing just found would stay dark.
        keepsake.haveState = new() { { gauge, true }, { level, true }, { secret, false }, { keepsake.picture, Color.White } };
        // The dark, partly transparent tint turns the same picture into an outline, so no second
        // picture is needed.
        keepsake.missingState = new() { { gauge, false }, { level, false }, { secret, true }, { keepsake.picture, Color.Of(0x1E0E28, 0.6f) } };
        // Has to keep the cell size of the grid in Compartment, 124 by 138. Five of them with four
        // gaps of 6 take 644.
        return new("Keepsake", RectShape.Of(124, 138)) { (keepsake.button = new Button()), chosen, thing, gauge, level, secret };
    }

    /// <summary>
    /// The width begins at 0 and follows the text through fitsWidth, so the list in the Effect line
    /// can set level, now and next side by side whatever their length.
    /// </summary>
    private static Node Word(string p_Name, Color p_Color, out Text o_Text) => new(p_Name, RectShape.Of(0, 36))
    {
        (o_Text = new Text { style = Kit.BodyStyle with { Size = 23, Color = p_Color, Wraps = false }, fitsWidth = true }),
    };
}
