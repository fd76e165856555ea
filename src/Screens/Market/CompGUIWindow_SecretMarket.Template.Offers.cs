/*
 * Builds a single offer of the stall together with its motion. Offer makes the parts of all looks,
 * hands picture, price and ware to the view, and lets Motion turn three looks into animator
 * states; Ware, Light and Cloth make the parts. The view plays those states by name, so the names
 * here and in CompGUIViewSecretMarketItem must agree. Clicks go to the window along with the view,
 * which tells it the offer that is meant.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_SecretMarket
{
    private static readonly TextStyle _number = Kit.LabelStyle with { Size = 30, Outline = 4, AlignX = 1, Wraps = false, SmallestSize = 16 };

    /// <summary>A rare one shines through its cloth, and more when it is lifted.</summary>
    private static Node Offer(CompGUIWindow_SecretMarket p_Window, bool isRare)
    {
        // Made first because the buttons capture it; its fields are filled further down, before
        // anybody can click.
        var view = new CompGUIViewSecretMarketItem();
        Button show = new() { onClick = { () => p_Window.OnShowButtonClicked(view) } },
            buy = new() { onClick = { () => p_Window.OnBuyButtonClickedInGroup(view) } };
        Node light = Light(isRare), sparks = Kit.Twinkles(RectShape.At(0.5f, 0.5f, 0, 20, 10, 10), new(170, 190), 8);
        Node ware = Ware(out Image picture), price = Kit.Cost(out _);
        // The cloth can be touched as well as the button below it. Motion fetches the UiGroup from
        // this node for fading, so it must be there before Motion is called.
        Node cloth = Cloth(isRare ? 0xFFC24Cu : 0x9A7AF0u).With(new UiGroup(), new Button { onClick = { () => p_Window.OnShowButtonClicked(view) } });
        Node gone = Cloth(0x4A4272);
        // Cloth lets touches through, which suits the one of a sold offer; this one has a button
        // and must catch them.
        cloth.Get<Image>()!.catchesTouches = true;
        Node pay = new("Buy", RectShape.At(0.5f, 0, 0, 14, 150, 58))
        {
            new Image { spriteName = isRare ? "Button_Gold" : "Button_Violet" }, buy,
            new Node("Cost", RectShape.Fill(6, 4, 6, 13)) { new HorizontalList { align = Align.Center }, price },
        };
        Node lift = Kit.WordButton("Lift", RectShape.At(0.5f, 0, 0, 14, 150, 58), Str_UI_SecretMarket_Lift, show,
            isRare ? ButtonLook.Gold : ButtonLook.Blue).With(Kit.GuideTarget("LiftCloth"));
        Node sold = Kit.Sign("Sold", RectShape.At(0.5f, 0, 0, 74, 140, 56), Str_UI_SecretMarket_Sold, 27);
        sold.LocalRotation = Turn.FromDegrees(new Vector3(0, 0, -7));
        // Each part that any look hides or shows has to be in here, or it would stay visible in
        // all of them.
        Node[] parts = [light, ware, cloth, gone, pay, lift, sold, sparks];
        (view.imageArray, view.sellAssetGo, view.costAssetGo) = ([picture], ware, price);
        // Light and sparks already show around the covered offer if it is rare; otherwise the
        // light waits for the lifting and the sparks never come.
        view.animator = Motion(
            cloth, isRare ? Kit.Only(parts, cloth, lift, light, sparks) : Kit.Only(parts, cloth, lift),
            isRare ? Kit.Only(parts, light, ware, pay, sparks) : Kit.Only(parts, light, ware, pay), Kit.Only(parts, gone, sold));
        return new Node("Offer", RectShape.Of(216, 268))
        {
            new Image { spriteName = isRare ? "Wood_CaseGold" : "Wood_CaseNight" }, view, view.animator,
        }.With(parts);
    }

    /// <summary>A lifted cloth is whisked up and aside, and what lay under it springs into the light.</summary>
    private static Animator Motion(Node p_Cloth, GUIState p_Hidden, GUIState p_Shown, GUIState p_Sold)
    {
        // Taken once at rest. Whisk reckons each position from it and not from the last one, so
        // the steps do not add up.
        Vector2 place = p_Cloth.Rect!.Position;
        UiGroup group = p_Cloth.Get<UiGroup>()!;
        return new Animator { UsesRealTime = true }
            .AddState("Hide", 0, _ => p_Hidden.Apply())
            .AddState("Show", 0, _ => p_Shown.Apply())
            .AddState("Sold", 0, _ => p_Sold.Apply())
            .AddState("HideToShow", 0.55f, Whisk, next: "Show");

        void Whisk(float p_Part)
        {
            // The shown look hides the cloth, so it has to come first; the next line brings the
            // cloth back until the motion is over.
            p_Shown.Apply();
            p_Cloth.SetActive(p_Part < 1);
            // Squared, so the cloth starts slowly: half way it has moved a quarter, 17.5 aside and
            // 57.5 up.
            p_Cloth.Rect.Position = place + new Vector2(70 * p_Part * p_Part, 230 * p_Part * p_Part);
            p_Cloth.LocalRotation = Turn.FromDegrees(new Vector3(0, 0, -38 * p_Part));
            // The sine is 0 at both ends and 1 in the middle, so the cloth stretches to 1.2 and
            // comes back while it narrows to 0.65.
            p_Cloth.LocalScale = new(1 - 0.35f * p_Part, 1 + 0.2f * MathF.Sin(p_Part * MathF.PI), 1);
            // Stays at 1 for the first half, then falls: 0.5 at three quarters, 0 at the end.
            group.alpha = Math.Min(1, 2 - 2 * p_Part);
        }
    }

    private static Node Ware(out Image o_Picture)
    {
        Animator hop = Kit.JumpMotion();
        // Plays whenever the picture becomes active, which is how the ware jumps when the cloth is
        // lifted.
        hop.StateOnEnable = "Show";
        var name = new CompGUIViewAssetName();
        var count = new CompGUIViewAssetCount();
        var card = new CompGUIViewAssetBg();
        Node picture = Kit.Standing("Picture", RectShape.At(0.5f, 0, 0, 78, 130, 130), out o_Picture).With(hop);
        picture.Add(Kit.Picture("Card", RectShape.Fill(-11), out card.assetBgImage));
        // The card was added after the picture; one step on in the order puts the picture over it.
        o_Picture.Node.SiblingIndex++;
        return new("Ware", RectShape.Fill())
        {
            name, count, card, picture,
            Kit.Label("Name", RectShape.Band(1, -16, 28, 16), out name.nameText,
                Kit.LabelStyle with { Size = 19, Wraps = false, SmallestSize = 12 }),
            Kit.Label("Amount", RectShape.At(1, 0, -22, 84, 150, 36), out count.countText, _number),
        };
    }

    /// <summary>
    /// Glow and rays are larger than the case of 216 by 268, so the clip cuts them off 14 inside
    /// its edge.
    /// </summary>
    private static Node Light(bool isRare)
    {
        var light = new Node("Light", RectShape.Fill(14))
        {
            new UiClip(), Kit.Glow("Glow", RectShape.At(0.5f, 0.5f, 0, 6, 260, 260), isRare ? 0xFFB83Cu : 0x8A6AF0u, isRare ? 0.9f : 0.6f),
        };
        return isRare ? light.With(Kit.Rays(RectShape.Of(400, 400))) : light;
    }

    private static Node Cloth(uint p_Color) => new("Cloth", RectShape.At(0.5f, 0, 0, 66, 176, 176))
    {
        new Image { spriteName = "Cloth_Cover", keepsShape = true, color = Color.Of(p_Color), catchesTouches = false },
    };
}
