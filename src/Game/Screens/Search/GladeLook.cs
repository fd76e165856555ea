/*
 * Builds the node trees of a clearing with wild dragons: Place makes one dragon with its plate,
 * speech and buttons, and Onward makes the bar at the foot with the ticket count and the search
 * button. Place hands out a Wild that holds the components to fill and three states to choose
 * from. The caller calls it once for each dragon, with a place and a size, and applies the state
 * that fits. The hearts over a tamed dragon come from a particle system that needs no further
 * care.
 */
namespace ROzuredura;

/// <summary>A clearing where two wild dragons wait to see who comes.</summary>
internal static class GladeLook
{
    private static readonly TextStyle _label = Kit.LabelStyle with { Size = 22, Wraps = false, SmallestSize = 13 };

    /// <summary>A wild dragon: it can be offered a hand, invited for dreams, or has already come along.</summary>
    public sealed class Wild
    {
        public ModelView figure = null!;
        public Image attribute = null!, star = null!, light = null!;
        public Text name = null!, speech = null!, tries = null!;
        /// <summary>
        /// Empty until Place puts three images in it.
        /// </summary>
        public Image[] hearts = [];
        public CompGUIAssetItem cost = null!;
        public Button tame = null!, invite = null!;
        /// <summary>
        /// Wild offers the hand and the invitation, tired has a message in place of the hand but
        /// keeps the invitation, and tamed has neither.
        /// </summary>
        public GUIState wildState = null!, tiredState = null!, tamedState = null!;
    }

    public static Node Place(float p_X, float p_Size, out Wild o_Wild)
    {
        Wild wild = o_Wild = new();
        // Made first, because wild.cost is set here and the node is put into the invitation's line
        // below.
        Node price = Kit.Cost(out wild.cost);
        Node tame = new("Tame", RectShape.At(0.5f, 0, 0, 80, 300, 76))
        {
            new Image { spriteName = "Button_Green" }, (wild.tame = new Button()),
            Kit.Icon("Hand", RectShape.At(0, 0.5f, 16, 4, 46, 46), "icon/hand/Amber"),
            Kit.Label("Words", RectShape.Fill(62, 4, 14, 13), out wild.tries, _label with { Size = 24 }),
        };
        Node invite = new("Invite", RectShape.At(0.5f, 0, 0, 2, 300, 70))
        {
            new Image { spriteName = "Button_Violet" }, (wild.invite = new Button()),
            new Node("Line", RectShape.Fill(10, 4, 10, 13))
            {
                new HorizontalList { spacing = 10, align = Align.Center },
                new Node("Words", RectShape.Of(0, 34)) { new Text { style = _label, fitsWidth = true },
                    new JGuiLocalization { strId = Str_UI_Search_Catch } }, price,
            },
        };
        // Stands where the Tame button is, 80 above the foot, and so takes its place when the
        // tries are used up.
        Node tired = Kit.Localized("Tired", RectShape.At(0.5f, 0, 0, 80, 300, 70), Str_TamingMessege_NotEnoughFreeTaming,
            Kit.WhisperStyle with { Size = 21 });
        Node tamed = Kit.Sign("Tamed", RectShape.At(0.5f, 0, 0, 48, 300, 70), Str_UI_Search_Tamed, 25),
            love = Hearts(RectShape.At(0.5f, 0, 0, 420, 10, 10));
        Node hearts = new("Hearts", RectShape.At(0.5f, 0, 0, 162, 150, 42)) { new HorizontalList { spacing = 4, align = Align.Center } };
        // The array must have its length before the loop, which writes each image straight into
        // its slot.
        wild.hearts = new Image[3];
        for (int i = 0; i < wild.hearts.Length; i++)
        {
            hearts.Add(Kit.Picture("Heart", RectShape.Of(42, 40), out wild.hearts[i]));
            // All three get the same heart; how many count is for the caller to show through the
            // images.
            wild.hearts[i].spriteName = "icon/hearts/Rose";
        }
        // The six nodes that depend on the state. Light, figure, speech and plate are left out and
        // stay in all three, so a tamed dragon can still be seen and can speak.
        Node[] parts = [tame, invite, tired, tamed, love, hearts];
        wild.wildState = Kit.Only(parts, tame, invite, hearts);
        wild.tiredState = Kit.Only(parts, tired, invite, hearts);
        wild.tamedState = Kit.Only(parts, tamed, love);
        // The sign of p_X picks the side: a dragon on the left is turned by 24, one at 0 or on the
        // right by -24, so two of them mirror each other. Figure and speech follow the size: at
        // 300 the figure starts at 232 (262 - 30) and the speech at 530 (290 + 240), so a larger
        // dragon gets its bubble higher up.
        return new Node("Wild", RectShape.At(0.5f, 1, p_X, -108, 340, 880))
        {
            new Node("Light", RectShape.At(0.5f, 0, 0, 270, 540, 540)) { (
                wild.light = new Image { spriteName = "Glow", glows = true, catchesTouches = false }) },
            new Node("Figure", RectShape.At(0.5f, 0, 0, 262 - p_Size * 0.1f, p_Size, p_Size)) { (
                wild.figure = new ModelView { turn = p_X < 0 ? 24 : -24, fill = 0.68f }) },
            Kit.Speech("Speech", RectShape.At(0.5f, 0, p_X < 0 ? -6 : 6, 290 + p_Size * 0.80f, 300, 92), out wild.speech),
            new Node("Plate", RectShape.At(0.5f, 0, 0, 206, 286, 62))
            {
                new Image { spriteName = "Panel_RowDark", catchesTouches = false },
                Kit.Picture("Attribute", RectShape.At(0, 0.5f, -12, 2, 58, 58), out wild.attribute),
                Kit.Label("Name", RectShape.Fill(50, 4, 14, 26), out wild.name, _label with { Size = 24 }),
                Kit.Picture("Star", RectShape.Fill(50, 34, 14, 8), out wild.star),
            },
        }.With(parts);
    }

    /// <summary>How many maps are left, and the way to another clearing.</summary>
    public static Node Onward(string p_StrId, string p_Icon, out Text o_Tickets, out Button o_Search) =>
        new("Onward", RectShape.At(0.5f, 0, 0, 14, 700, 96))
    {
        Kit.Panel("Map", RectShape.At(0, 0.5f, 4, 0, 190, 78), "Wood_Sign").With(
            Kit.Icon("Sign", RectShape.At(0, 0.5f, 16, 5, 56, 56), p_Icon),
            Kit.Label("Count", RectShape.Fill(78, 2, 18, 10), out o_Tickets, Kit.SignStyle with { Size = 32 })),
        Kit.CallButton("Search", RectShape.At(1, 0.5f, -4, 0, 488, 92), "icon/footsteps/Silver", p_StrId, o_Search = new Button(), ButtonLook.Blue,
            33),
    };

    /// <summary>
    /// The node is just a small origin; Area spreads the hearts around it. The colours begin and
    /// end at alpha 0, so that hearts fade in and out instead of popping. At 3.5 a second, living
    /// 1.4 to 2.4 seconds, about 5 to 8 are in the air after the first burst.
    /// </summary>
    private static Node Hearts(RectShape p_Rect) => new("Love", p_Rect)
    {
        new ParticleSystem
        {
            UsesRealTime = true,
            Look = new()
            {
                Sprite = "icon/hearts/Rose", Rate = 3.5f, Burst = 5, Life = (1.4f, 2.4f), Speed = (40, 90), Direction = Vector3.UnitY, Spread = 35,
                Area = new(110, 70, 0), Size = (22, 44), EndSize = 1.1f, Glows = false,
                Colors = [Color.White.WithAlpha(0), Color.White, Color.White, Color.White.WithAlpha(0)],
            },
        },
    };
}
