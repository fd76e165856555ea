/*
 * Builds the look of the night market: Stall makes the scene with its seller, and Place makes one
 * offer for the counter. Both give back a node and hand out the pieces that the caller fills with
 * texts, pictures and actions. An offer carries three prepared states, covered, lifted and sold,
 * and the caller switches between them; Place builds them but does not choose one.
 */
namespace ROzuredura;

/// <summary>A stall at night. What is on offer lies under cloths until somebody lifts them.</summary>
internal static class MarketLook
{
    private static readonly TextStyle _number = Kit.LabelStyle with { Size = 30, Outline = 4, AlignX = 1, Wraps = false, SmallestSize = 16 };

    /// <summary>The parts of an offer, and its looks: covered, lifted, and sold.</summary>
    public sealed class Offer
    {
        /// <summary>
        /// The fields start as null and are filled by Place, so an Offer created anywhere else has
        /// nothing to show.
        /// </summary>
        public Image picture = null!;
        public Text name = null!, amount = null!;
        public CompGUIAssetItem cost = null!;
        public Button show = null!, buy = null!;
        /// <summary>
        /// These decide which parts are visible and change neither texts nor buttons.
        /// </summary>
        public GUIState hideState = null!, showState = null!, soldState = null!;
    }

    /// <summary>Above the counter somebody with a hood waits, whose eyes are seen first.</summary>
    public static Node Stall(out ModelView seller, out Text greeting, out Text closing) => new("Stall", RectShape.Fill())
    {
        Kit.Glow("Moonlight", RectShape.At(0.5f, 1, 150, 10, 300, 300), 0xB8A8FF, 0.5f),
        Kit.Icon("Moon", RectShape.At(0.5f, 1, 150, -84, 84, 84), "Moon"),
        new Node("Back", RectShape.At(0.5f, 1, 0, -320, 650, 230)) { new Image { color = Color.Of(0x2C1848), catchesTouches = false } },
        Kit.Glow("Lamp", RectShape.At(0.5f, 1, -90, -220, 760, 420), 0xFF8A3C, 0.75f),
        Kit.Panel("LeftPost", RectShape.At(0.5f, 1, -330, -300, 26, 980), "Wood_ShelfNight"),
        Kit.Panel("RightPost", RectShape.At(0.5f, 1, 330, -300, 26, 980), "Wood_ShelfNight"),
        new Node("Seller", RectShape.At(0.5f, 1, -130, -300, 300, 300)) { (seller = new ModelView { turn = 18, fill = 0.64f, hasShadow = false }) },
        Kit.Speech("Greeting", RectShape.At(0.5f, 1, 142, -398, 290, 96), out greeting),
        Kit.Panel("Awning", RectShape.At(0.5f, 1, 0, -236, 712, 130), "Awning_Night"),
        Kit.Endless("Counter", -520, 100, "Wood_CounterNight"),
        Kit.Panel("Sign", RectShape.At(0.5f, 0, 0, 26, 440, 66), "Wood_Sign").With(
            Kit.Icon("Clock", RectShape.At(0, 0.5f, 24, 5, 42, 42), "icon/stopwatch/Silver"),
            Kit.Label("Closing", RectShape.Fill(66, 2, 22, 10), out closing, Kit.SignStyle with { Size = 25 })),
    };

    /// <summary>A rare one shines through its cloth, and more when it is lifted.</summary>
    public static Node Place(bool isRare, out Offer o_Offer)
    {
        // Both names refer to one object, so what is filled in through offer below reaches the
        // caller.
        Offer offer = o_Offer = new();
        Node thing = Kit.Standing("Picture", RectShape.At(0.5f, 0, 0, 78, 130, 130), out offer.picture);
        Node amount = Kit.Label("Amount", RectShape.At(1, 0, -22, 84, 150, 36), out offer.amount, _number);
        Node name = Kit.Label("Name", RectShape.Band(1, -16, 28, 16), out offer.name,
            Kit.LabelStyle with { Size = 19, Wraps = false, SmallestSize = 12 });
        // Two cloths are needed because the colour is fixed when a cloth is made: one covers the
        // offer, the other, in a duller tone, lies there once it is sold. The u suffix is
        // required, as a choice between two int values does not convert to uint.
        Node cloth = Cloth(isRare ? 0xFFC24Cu : 0x9A7AF0u), gone = Cloth(0x4A4272);
        Node price = Kit.Cost(out offer.cost);
        Node buy = new("Buy", RectShape.At(0.5f, 0, 0, 14, 150, 58))
        {
            new Image { spriteName = isRare ? "Button_Gold" : "Button_Violet" }, (offer.buy = new Button()),
            new Node("Cost", RectShape.Fill(6, 4, 6, 13)) { new HorizontalList { align = Align.Center }, price },
        };
        // The button is created and stored within the argument itself, so the caller can add the
        // action for lifting through offer.show.
        Node lift = Kit.WordButton("Lift", RectShape.At(0.5f, 0, 0, 14, 150, 58), Str_UI_SecretMarket_Lift, offer.show = new Button(),
            isRare ? ButtonLook.Gold : ButtonLook.Blue);
        Node sold = Kit.Sign("Sold", RectShape.At(0.5f, 0, 0, 74, 140, 56), Str_UI_SecretMarket_Sold, 27);
        sold.LocalRotation = Turn.FromDegrees(new Vector3(0, 0, -7));
        // Made for common offers too, whose states never include the sparks; only a rare offer
        // shows them.
        Node light = Light(isRare), sparks = Kit.Twinkles(RectShape.At(0.5f, 0.5f, 0, 20, 10, 10), new(170, 190), 8);
        // This list serves twice, as the children of the offer and as the full set that the states
        // switch. A new part has to be added here, or it would be neither drawn nor hidden. Its
        // order is the drawing order, with the light at the back.
        Node[] parts = [light, thing, amount, name, cloth, gone, buy, lift, sold, sparks];
        // A rare offer shows its light and sparks even while covered; a common one shows only the
        // cloth and the lift button.
        offer.hideState = Kit.Only(parts, isRare ? [cloth, lift, light, sparks] : [cloth, lift]);
        // Once lifted, a common offer gets its light as well, but still no sparks.
        offer.showState = Kit.Only(parts, isRare ? [light, thing, amount, name, buy, sparks] : [light, thing, amount, name, buy]);
        // The picture, name and price go away, leaving the second cloth with the tilted sign on
        // it.
        offer.soldState = Kit.Only(parts, gone, sold);
        return new Node("Offer", RectShape.Of(216, 268)) { new Image { spriteName = isRare ? "Wood_CaseGold" : "Wood_CaseNight" } }.With(parts);
    }

    private static Node Light(bool p_IsRare)
    {
        // The clip is needed because the glow of 260 and the rays of 400 are larger than the case,
        // which leaves 188 by 240 inside the margins of 14.
        var light = new Node("Light", RectShape.Fill(14)) { new UiClip(),
            Kit.Glow("Glow", RectShape.At(0.5f, 0.5f, 0, 6, 260, 260), p_IsRare ? 0xFFB83Cu : 0x8A6AF0u, p_IsRare ? 0.9f : 0.6f) };
        return p_IsRare ? light.With(Kit.Rays(RectShape.Of(400, 400))) : light;
    }

    /// <summary>
    /// At 176 the cloth is larger than the 130 of the picture, so it hides it with some margin to
    /// spare.
    /// </summary>
    private static Node Cloth(uint p_Color) => new("Cloth", RectShape.At(0.5f, 0, 0, 66, 176, 176))
    {
        new Image { spriteName = "Cloth_Cover", keepsShape = true, color = Color.Of(p_Color), catchesTouches = false },
    };
}
