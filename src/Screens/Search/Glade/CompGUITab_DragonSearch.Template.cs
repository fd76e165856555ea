/*
 * Builds the glade: a clearing with the wild dragons, the button for a new search, the confirm
 * popup for catching and the taming popup. Build adds the tab itself to the root and fills fields
 * that the handlers need, so it has to run before the tab is opened. Each dragon is a card from
 * Wild, whose views take the data set on the card and whose deliver tells the handlers which
 * dragon was clicked.
 */
namespace ROzuredura;

/// <summary>A clearing where two wild dragons wait to see who comes.</summary>
public sealed partial class CompGUITab_DragonSearch
{
    /// <summary>
    /// The cards are 340 wide with their centres 176 from the middle, which leaves a gap of 12
    /// between them: 2 * 176 - 340.
    /// </summary>
    private const float Aside = 176, FigureSize = 520, Height = 880;

    private static readonly TextStyle _label = Kit.LabelStyle with { Size = 22, Wraps = false, SmallestSize = 13 };

    public Node Build()
    {
        itemGroup = new CompElementGroup();
        // The number of cards made so far picks the side: 0 gives -1 and the left, 1 gives 1 and
        // the right. The lambda reads itemGroup, so the group is created first and its template
        // set afterwards.
        itemGroup.template = () => Wild(itemGroup.ElementCount % 2 == 0 ? -1 : 1);
        (Node odds, Node chances) = ChanceLook.Create(
            RectShape.At(0, 1, 16, -98, 66, 60),
            (Str_UI_Chance_Wild, ChanceLook.Dragons("", RarityId.Rare, RarityId.Epic, RarityId.Legendary)),
            (Str_UI_Chance_Combine, ChanceLook.Dragons("Box_Dragon", RarityId.Rare, RarityId.Epic, RarityId.Legendary, RarityId.Chronicle)));
        Node place = Kit.Room(
            "Room_Glade", 0x0E2A34, Kit.HudBottom, Kit.Motes(RectShape.At(0.5f, 0.5f, 0, 60, 10, 10), new(720, 900), 0xF4FFA0, 7),
            new Node("Clearing", RectShape.Fill()) { itemGroup },
            SearchLook.Onward(Str_UI_Search_Again, "icon/treasure-map/Amber", "SearchDragon", new Button { onClick = { OnResearchButtonClicked } }, out searchTicket), odds);
        // Adding this to the root lets the window find the tab through the node that Build
        // returns.
        return new Node("Glade", RectShape.Fill()) { this, place, Invitation(), chances, Taming() };
    }

    /// <summary>It can be offered a hand, invited for dreams, or has already come along.</summary>
    private Node Wild(int p_Side)
    {
        var deliver = new CompGUIDeliver();
        // The turn changes its sign with the side, 24 on the left and -24 on the right, so the two
        // dragons are turned opposite ways.
        var model = new CompGUIViewCharModel { model = new ModelView { turn = -24 * p_Side, fill = 0.68f } };
        var (name, speech, star, attribute) =
            (new CompGUIViewCharName(), new CompGUIViewCharOneLineSpeech(), new CompGUIViewCharStar(), new CompGUIViewCharAttributeIcon());
        var hearts = new CompGUIViewCharTamingHearts { heartGroup = new CompElementGroup { template = SearchLook.Heart } };
        var (tries, count, taming) =
            (new CompGUIViewCharRemainTamingCount(), new CompGUIViewCharRemainTamingCountState(), new CompGUIViewCharTamingState());
        Image light = new() { spriteName = "Glow", glows = true, catchesTouches = false };
        Node tame = new("Tame", RectShape.At(0.5f, 0, 0, 80, 300, 76))
        {
            new Image { spriteName = "Button_Green" }, new Button { onClick = { () => OnTamingButtonClicked(deliver) } },
            Kit.GuideTarget("TameDragon"), Kit.Icon("Hand", RectShape.At(0, 0.5f, 16, 4, 46, 46), "icon/hand/Amber"),
            Kit.Label("Words", RectShape.Fill(62, 4, 14, 13), out tries.CountInfoText, _label with { Size = 24 }),
        };
        Node tired = Kit.Localized("Tired", RectShape.At(0.5f, 0, 0, 80, 300, 70), Str_TamingMessege_NotEnoughFreeTaming,
            Kit.WhisperStyle with { Size = 21 });
        // The hand is shown while tries are left, and the tired line at zero. Both lie inside
        // offers, so neither shows once the dragon is tamed.
        count.countMaxState = count.countNormalState = Kit.Only([tame, tired], tame);
        count.countZeroState = Kit.Only([tame, tired], tired);
        Node offers = new("Offers", RectShape.Fill())
        {
            tame, tired, Invite(new Button { onClick = { () => OnCatchButtonClicked(deliver) } }, out CompGUIViewCharCatchCostGroup price),
            new Node("Hearts", RectShape.At(0.5f, 0, 0, 162, 200, 42)) { new HorizontalList { spacing = 4, align = Align.Center }, hearts.heartGroup },
        };
        Node tamed = Kit.Sign("Tamed", RectShape.At(0.5f, 0, 0, 78, 300, 70), Str_UI_Search_Tamed, 25);
        Node love = SearchLook.Love(RectShape.At(0.5f, 0, 0, 420, 10, 10));
        taming.notTamedState = Kit.Only([offers, tamed, love], offers);
        taming.tamedState = Kit.Only([offers, tamed, love], tamed, love);
        // p_Side mirrors the card and its speech bubble. The figure is lowered by a tenth of its
        // size, 262 - 52 = 210, and the bubble begins at 300 + 416 = 716, which with its height of
        // 92 stays under the 880 of the card.
        return new("Wild", RectShape.At(0.5f, 1, Aside * p_Side, -108, 340, Height))
        {
            deliver, model, name, speech, star, attribute, hearts, tries, count, taming, price, SearchLook.RarityLight(light),
            new Node("Light", RectShape.At(0.5f, 0, 0, 270, 540, 540)) { light },
            new Node("Figure", RectShape.At(0.5f, 0, 0, 262 - FigureSize * 0.1f, FigureSize, FigureSize)) { model.model },
            Kit.Speech("Speech", RectShape.At(0.5f, 0, 6 * p_Side, 300 + FigureSize * 0.8f, 310, 92), out speech.text),
            SearchLook.Plate(RectShape.At(0.5f, 0, 0, 206, 286, 62), out attribute.mainAttributeIcon, out name.nameText, out star.starImage),
            offers, tamed, love,
        };
    }

    private static Node Invite(Button p_Button, out CompGUIViewCharCatchCostGroup o_Price)
    {
        var prices = new CompElementGroup { template = static () => Kit.Cost(out _) };
        // The price view is given back to be placed on the card's root next to the other views,
        // where the character's data reaches it; its icons are made in the group inside this
        // button.
        o_Price = new CompGUIViewCharCatchCostGroup { assetGroup = new CompGUIAssetGroup { assetIconGroup = prices } };
        return new("Invite", RectShape.At(0.5f, 0, 0, 2, 300, 70))
        {
            new Image { spriteName = "Button_Violet" }, p_Button, Kit.GuideTarget("CatchDragon"),
            new Node("Line", RectShape.Fill(10, 4, 10, 13))
            {
                new HorizontalList { spacing = 10, align = Align.Center },
                new Node("Words", RectShape.Of(0, 34)) { new Text { style = _label, fitsWidth = true },
                    new JGuiLocalization { strId = Str_UI_Search_Catch } },
                new Node("Prices", RectShape.Of(0, 34)) { new HorizontalList { spacing = 8, fitsContent = true }, prices, o_Price.assetGroup },
            },
        };
    }

    /// <summary>Asks once more before dreams are given away.</summary>
    private Node Invitation()
    {
        // These views are put on the popup's own node by With at the end, so the row that
        // OnCatchButtonClicked sets on the popup reaches them.
        var (model, speech) = (new CompGUIViewCharModel { model = new ModelView() }, new CompGUIViewCharOneLineSpeech());
        var price = new CompGUIViewCharCatchCostGroup();
        Node showcase = Kit.Showcase(out model.model, 592, 360, "Room_Glade", 190);
        return popCatchConfirm = Kit.Pop(
            "CatchConfirm", Str_UI_Search_Catch, showcase,
            Kit.Label("Speech", RectShape.Of(0, 40), out speech.text, Kit.BodyStyle with { Size = 24, Italic = true, SmallestSize = 16 }),
            Kit.Localized("Plea", RectShape.Of(0, 64), Str_UI_Search_CatchPlea, Kit.BodyStyle with { Size = 25, SmallestSize = 16 }),
            new Node("Buttons", RectShape.Of(0, 92))
            {
                new HorizontalList { spacing = 22, align = Align.Center },
                Kit.WordButton("Cancel", RectShape.Of(240, 88), Str_Word_Cancel, OnPopCatchConfirmCancelButtonClicked, ButtonLook.Blue, 28),
                Kit.CostButton(
                    "Catch", RectShape.Of(240, 88), new Button { onClick = { OnPopCatchConfirmCatchButtonClicked } }, Str_UI_Search_Catch,
                    out price.assetGroup, ButtonLook.Violet).With(Kit.GuideTarget("CatchNow")),
            }).With(model, speech, price);
    }
}
