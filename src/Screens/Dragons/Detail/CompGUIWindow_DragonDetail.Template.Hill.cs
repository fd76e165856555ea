/*
 * Builds the dragon on its hill with the signs around it: attribute, stars, rarity and speech, and
 * outside the book also power, protection and information. The model is kept in a field, through
 * which the level-up cheer moves it. Views and pictures are joined while the tree is built, and
 * Only ties some of the parts to a test on the dragon.
 */
namespace ROzuredura;

/// <summary>The dragon itself, and what one sees of it at once.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    private Node Hill()
    {
        var attribute = new CompGUIViewCharAttributeIcon();
        var star = new CompGUIViewCharStar { isBig = true };
        var speech = new CompGUIViewCharOneLineSpeech();
        // The insets come from Fill, and the anchors then narrow the width to 64 percent: on a
        // hill 1000 wide, the stand reaches from 180 to 820.
        RectShape stand = RectShape.Fill(0, 78, 0, 62);
        (stand.AnchorMin, stand.AnchorMax) = (new(0.18f, 0), new(0.82f, 1));
        var hill = new Node("Hill", RectShape.Fill())
        {
            attribute, star, speech,
            new Node("Model", stand) { (model = new ModelView { fill = 0.66f }) },
            new Node("Attribute", RectShape.At(0, 1, 16, -106, 64, 64))
            {
                new Image { spriteName = "Round_Dark", catchesTouches = false },
                Kit.Picture("Icon", RectShape.Fill(9), out attribute.mainAttributeIcon),
            },
            Kit.Picture("Star", RectShape.At(0, 1, 84, -108, 150, 30), out star.starImage),
            Rarity(),
            new Node("Speech", RectShape.At(1, 1, -16, -112, 210, 104))
            {
                new Image { spriteName = "Panel_Tip", catchesTouches = false },
                Kit.Label("Words", RectShape.Fill(16, 8, 16, 10), out speech.text, _center with { Size = 19, Italic = true }),
            },
        };
        // In the book these three nodes are not built at all, so code that looks for them has to
        // expect their absence.
        return _isBook ? hill : hill.With(Power(), Protection(), Information());
    }

    private Node Rarity()
    {
        var rarity = new CompGUIViewRarityName();
        Node name = Kit.Label(
            "Rarity", RectShape.At(0, 1, 86, -138, 150, 30), out rarity.rarityText, _badge with { Size = 21 }).With(rarity);
        // The label carries its own rarity view, so the node itself is listed here as one to be
        // set.
        rarityView_Array = [name];
        return Only(IsUncommon, name);
    }

    private static Node Power()
    {
        // Plays an effect on this number; the previews in the evolution pop-up leave that option
        // unset.
        var power = new CompGUIViewCharPowerAmount { playEffect = true };
        return new("Power", RectShape.At(0, 0, 18, 82, 190, 46))
        {
            new Image { spriteName = "Pill", catchesTouches = false },
            power,
            Kit.Icon("Sign", RectShape.At(0, 0.5f, 8, 0, 36, 36), "Damage"),
            Kit.Label("Number", RectShape.Fill(46, 2, 14, 4), out power.valueText, _badge),
        };
    }

    /// <summary>Keeps the dragon from being let go with others.</summary>
    private Node Protection()
    {
        Node padlock = Kit.SignButton(
            "Protect", RectShape.At(1, 0, -22, 146, 70, 66), "icon/padlock-open/Silver", OnExtractableChangeButtonClicked, ButtonLook.Grey);
        // Both pictures change together, the button's face and the padlock on it. The sign is
        // found by its name, which must match the one that Kit.SignButton gives.
        Image face = padlock.Get<Image>()!, sign = padlock.Find("Sign")!.Get<Image>()!;
        // The click only runs the action; the look follows the dragon through this state view,
        // with a grey open padlock or a golden closed one.
        return Only(IsUncommon, padlock.With(
            new CompGUIViewCharExtractableState
            {
                extractableState = new() { { face, "Button_Grey" }, { sign, "icon/padlock-open/Silver" } },
                unextractableState = new() { { face, "Button_Gold" }, { sign, "icon/padlock/Silver" } },
            }));
    }

    /// <summary>
    /// The pop-up is looked up at the moment of the touch, so this button may be built before
    /// InformationPop has assigned popInformation.
    /// </summary>
    private Node Information() => Only(IsUncommon, Kit.SignButton(
        "Information", RectShape.At(1, 0, -22, 70, 70, 66), "icon/info/Silver", () => popInformation!.SetActive(true), ButtonLook.Violet));
}
