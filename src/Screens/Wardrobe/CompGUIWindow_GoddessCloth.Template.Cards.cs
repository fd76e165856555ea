/*
 * Builds the two views of a cloth: the hangers on the rail and the details panel. Both make a
 * CompGUIGoddessCloth and hand it the texts, images and state groups that its Refresh later fills
 * and switches; what a view leaves null is skipped there. The state names must match those that
 * Refresh applies: Lock, Normal and Max, Enable and Disable, Enough and NotEnough. Hangers and
 * growth lines are templates for element groups, while Details is built once with the window.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_GoddessCloth
{
    /// <summary>Everyday clothes, then the special ones behind a golden hook.</summary>
    private static Node Rail(CompElementGroup p_Normal, CompElementGroup p_Special) => new("Rail", RectShape.At(0.5f, 0, 0, 256, 704, 178))
    {
        Kit.Panel("Back", RectShape.Fill(0, 8, 0, 0), "Panel_Navy"), Kit.Panel("Bar", RectShape.Band(1, 0, 20, 6), "Bar_Gold"),
        new Node("Normal", RectShape.At(0, 0, 14, 8, 448, 166)) { new HorizontalList { sharesLength = true, fillsAcross = true }, p_Normal },
        new Node("Special", RectShape.At(1, 0, -14, 8, 222, 166)) { new HorizontalList { sharesLength = true, fillsAcross = true }, p_Special },
        Kit.Panel("Gap", RectShape.At(0, 0.5f, 465, -4, 3, 130), "Pill_Soft"),
    };

    /// <summary>A dress is a shadow until it belongs to her.</summary>
    private static Node Hanger(CompGUIWindow_GoddessCloth p_Window, bool isSpecial)
    {
        // Made before the nodes, because their out arguments put texts and images straight into
        // its fields.
        var card = new CompGUIGoddessCloth();
        Node padlock = Kit.Icon("Padlock", RectShape.At(0.5f, 0, 0, 34, 44, 44), "icon/padlock/Silver");
        Node worn = Kit.Icon("Worn", RectShape.At(1, 0, -4, 30, 40, 40), "icon/hearts/Rose").With(Kit.GuideTarget("WornCloth"));
        Node level = Kit.Label("Level", RectShape.Band(0, 8, 26, 4), out card.levelText,
            Kit.LabelStyle with { Size = 18, Wraps = false, SmallestSize = 12 });
        Node dress = Kit.Picture("Dress", RectShape.At(0.5f, 0, 0, 24, 112, 122), out card.iconImage);
        // One state serves both Normal and Max. It sets the same three things as Lock, so that a
        // card going from one to the other carries nothing over.
        GUIState owned = new() { { padlock, false }, { level, true }, { card.iconImage, Color.White } };
        card.levelStateGroup = new()
        {
            items =
            {
                ["Lock"] = new() { { padlock, true }, { level, false }, { card.iconImage, Color.Of(0x4A3A78) } }, ["Normal"] = owned, ["Max"] = owned,
            },
        };
        card.putOnStateGroup = new() { items = { ["Enable"] = new() { { worn, true } }, ["Disable"] = new() { { worn, false } } } };
        // The card and its state groups are components of the hanger itself. The click handler
        // hands over this very card, and the clear image gives the whole hanger a surface for
        // touches.
        return new("Hanger", RectShape.Of(110, 166))
        {
            card, card.levelStateGroup, card.putOnStateGroup, new Button { onClick = { () => p_Window.OnClothSelected(card) } },
            new Image { color = Color.Clear },
            Kit.Icon("Hook", RectShape.At(0.5f, 1, 0, 4, 44, 44), isSpecial ? "icon/hanger/Gold" : "icon/hanger/Silver"), dress, padlock, level, worn,
        };
    }

    /// <summary>What the dress gives while it is worn, what for merely hanging there, and the next stitch.</summary>
    private static Node Details(out CompGUIGoddessCloth o_Card, out Button o_Wear, out Button o_Sew)
    {
        // The card's name and level texts aren't set here: Plate adds them. The two buttons go out
        // so that Template can attach the window's handlers.
        CompGUIGoddessCloth card = o_Card = new();
        Node wear = Kit.WordButton("Wear", RectShape.Fill(), Str_UI_GoddessCloth_Wear, o_Wear = new Button(), ButtonLook.Blue, 29);
        Node worn = Kit.Sign("IsWorn", RectShape.Fill(), Str_UI_GoddessCloth_IsWorn, 29);
        // Wear and IsWorn fill the same spot. The put-on state picks one of them, while the level
        // state shows or hides Hers as a whole.
        Node hers = new("Hers", RectShape.At(0, 0, 26, 20, 316, 80)) { wear, worn };
        Node drawing = Kit.Localized("Drawing", RectShape.At(0, 0, 26, 20, 316, 80), Str_UI_GoddessCloth_Unlock,
            _line with { Size = 24, AlignX = 0.5f });
        // Starts at 704 - 24 - 316 = 364, in line with the Held column; Hers starts at 26 like the
        // Worn one.
        Node sew = Kit.CostButton("Sew", RectShape.At(1, 0, -24, 20, 316, 80), o_Sew = new Button(), Str_UI_GoddessCloth_Sew, out card.costAssetGroup)
            .With(Kit.GuideTarget("SewCloth"));
        // The button's own image, whose look tells whether the cost can be paid.
        Image face = sew.Get<Image>()!;
        card.costStateGroup = new() { items = { ["Enough"] = Kit.Looks(face, "Button_Green"), ["NotEnough"] = Kit.Looks(face, "Button_Grey") } };
        Node most = Kit.Localized("Most", RectShape.At(1, 0, -24, 20, 316, 80), Str_UI_GoddessCloth_Most, _line with { Size = 24, AlignX = 0.5f });
        Node[] parts = [hers, drawing, sew, most];
        // Level 0 shows the drawing and the price; a level below the maximum, Hers and the price;
        // the maximum, Hers and the closing words in place of the price.
        card.levelStateGroup = new()
        {
            items = { ["Lock"] = Kit.Only(parts, drawing, sew), ["Normal"] = Kit.Only(parts, hers, sew), ["Max"] = Kit.Only(parts, hers, most) },
        };
        card.putOnStateGroup = new() { items = { ["Enable"] = Kit.Only([wear, worn], worn), ["Disable"] = Kit.Only([wear, worn], wear) } };
        // The columns fill the card's ability groups while this tree is built; the four parts that
        // the states switch are added after them.
        return new Node("Details", RectShape.At(0.5f, 0, 0, 4, 704, 248))
        {
            new Image { spriteName = "Panel_Cream" }, card, card.levelStateGroup, card.putOnStateGroup, card.costStateGroup,
            Column("Worn", RectShape.Fill(26, 14, 358, 102), Str_UI_GoddessCloth_Worn, "icon/hearts/Rose", out card.equipAbilityGroup),
            Column("Held", RectShape.Fill(364, 14, 24, 102), Str_UI_GoddessCloth_Held, "icon/hanger/Gold", out card.holdAbilityGroup),
        }.With(parts);
    }

    /// <summary>
    /// The group sits on the same node as the vertical list, and makes its rows with GrowthLine
    /// when the card's Refresh fills it.
    /// </summary>
    private static Node Column(string p_Name, RectShape p_Rect, string p_StrId, string p_Icon, out CompElementGroup o_Lines) => new(p_Name, p_Rect)
    {
        Kit.Icon("Sign", RectShape.At(0, 1, 0, -2, 28, 28), p_Icon),
        new Node("Title", RectShape.Fill(36, 0, 0, 100)) { new Text { style = _line with { Size = 21, Color = _red } }, new JGuiLocalization { strId = p_StrId } },
        new Node("Lines", RectShape.Fill(0, 33, 0, 0)) { new VerticalList { fillsAcross = true }, (o_Lines = new CompElementGroup { template = GrowthLine }) },
    };

    private static Node GrowthLine()
    {
        // Seven words in reading order, such as 5% + 2 → 6% + 3. The pluses and the arrow get
        // fixed words here, since CompGUIGrowPairValue switches them on and off but doesn't write
        // them.
        var line = new CompGUIGrowPairValue();
        return new("Bonus", RectShape.Of(0, 24))
        {
            line, Kit.Label("Name", RectShape.Fill(4, 0, 148, 0), out line.nameText, _line),
            Values(130,
                Word("Now1", Kit.Ink, out line.currentValue1Text), Word("NowAnd", Kit.Ink, out line.currentOperText, "+"),
                Word("Now2", Kit.Ink, out line.currentValue2Text), Word("Arrow", Kit.Ink, out line.symbolText, "→"),
                Word("Next1", _gain, out line.nextValue1Text), Word("NextAnd", _gain, out line.nextOperText, "+"),
                Word("Next2", _gain, out line.nextValue2Text)),
        };
    }
}
