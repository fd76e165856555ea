/*
 * Assembles the whole detail screen from the sections and pops that the other methods of the class
 * build. Two templates create the same window, one for the normal screen and one for the book, and
 * _isBook decides which parts exist and how some of them behave. Build first creates the nodes,
 * which fills many fields on the way, then gathers them into the arrays of views for the selected
 * dragon and its companions, and finally puts the tree together. The remaining methods make the
 * upper part with model, speech, power and protection, the name plate and the story.
 */
namespace ROzuredura;

/// <summary>The dragon stands on a hill of its home; below, panel by panel, lies what can be done for it.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    /// <summary>
    /// Fixes how picture and panel meet. Land and hill are 28 taller, 480 in all, while the panel
    /// starts 16 higher, at 436, so they overlap by 44 and no gap opens between them.
    /// </summary>
    private const float HillHeight = 452;

    /// <summary>
    /// One instance for the whole window: Build places it on the root, and the views of the stone
    /// refund refer to it directly.
    /// </summary>
    private readonly CompDataCharacter _shown = new();

    /// <summary>A book tells what there is to know of a dragon, and changes nothing.</summary>
    private readonly bool _isBook;

    private CompGUIWindow_DragonDetail(bool p_IsBook) => _isBook = p_IsBook;

    [Template("GUI/Prefab/GUIWindow_DragonDetail_Prefab")]
    private static Node DragonDetail() => new CompGUIWindow_DragonDetail(false)
    {
        hudOptionData = new(false, AssetId.Asset_Gold, AssetId.Asset_Gem),
    }.Build();

    [Template("GUI/Prefab/GUIWindow_DragonBookDetail_Prefab")]
    private static Node DragonBookDetail() => new CompGUIWindow_DragonDetail(true).Build();

    private Node Build()
    {
        var land = new Image { catchesTouches = false };
        Node hill = Hill(), plate = Plate();
        // The order here is the order on the screen from top to bottom. The book puts the story
        // right after the stages, whereas the normal screen places it below the stats. Actions
        // such as evolving, training and refunding are missing from the book.
        Node[] growth = _isBook
            ? [Stages(), Story(), Stats(), StatDetails(), Skills(), HoldEffects()]
            :
            [
                Stages(), EvolveRow(), Lessons(), Stats(), StatDetails(), Story(), Skills(), HoldEffects(),
                Companions(), AwakeningCall(), AllRefundCall(),
            ];
        // The book leaves the fields of the pops unset. This holds together because the buttons
        // that open them through those fields are left out of the book as well.
        Node[] pops = _isBook
            ? []
            :
            [
                EvolutionPop(), EvolutionLight(), InformationPop(), StoneRefundPop(), AllRefundPop(), ServantSlotPop(),
                ServantSelectPop(), AwakeningPop(),
            ];
        // Children of the hill and of the stat details are listed next to their parents because
        // they carry views of their own, such as the power number or a single stat line.
        // StatDetails is part of both growth lists, so detailStatPanel is set by now; reading it
        // before they are built would fail.
        selectedCharView_Array = [hill, .. hill.Children, plate, .. growth, .. detailStatPanel!.Children, .. pops];
        // Companion and awakening nodes are among these sections and pops; hill and plate have no
        // view of an evolution set and are left out.
        selectedEvolSetView_Array = [.. growth, .. pops];
        return new Node("DragonDetail", RectShape.Fill())
        {
            this, _shown, Kit.HomeOf(land), Kit.Backdrop(),
            new Node("Column", Kit.Column())
            {
                new Node("Land", RectShape.Band(1, 0, HillHeight + 28)) { land }, hill,
                new Node("Panel", RectShape.Fill(4, HillHeight - 16, 4, -26))
                {
                    new Image { spriteName = "Panel_Cream" },
                    Kit.Scroll(RectShape.Fill(14, 50, 14, 36), Kit.Stack("Sections", 16, new(18, 14, 18, 30), growth), out scrollRect),
                    plate,
                },
            },
        }.With(pops);
    }

    private static Node Plate()
    {
        var name = new CompGUIViewCharName();
        return Kit.Header(out name.nameText, 460).With(name);
    }

    private Node Hill()
    {
        var attribute = new CompGUIViewCharAttributeIcon();
        var star = new CompGUIViewCharStar { isBig = true };
        var speech = new CompGUIViewCharOneLineSpeech();
        var hill = new Node("Hill", RectShape.Band(1, 0, HillHeight + 28))
        {
            attribute, star, speech,
            new Node("Model", RectShape.At(0.5f, 0, 0, 62, 460, 340)) { (model = new ModelView { fill = 0.66f }) },
            new Node("Attribute", RectShape.At(0, 1, 16, -106, 64, 64))
            {
                new Image { spriteName = "Round_Dark", catchesTouches = false },
                Kit.Picture("Icon", RectShape.Fill(9), out attribute.mainAttributeIcon),
            },
            Kit.Picture("Star", RectShape.At(0, 1, 84, -123, 150, 30), out star.starImage),
            new Node("Speech", RectShape.At(1, 1, -16, -112, 210, 104))
            {
                new Image { spriteName = "Panel_Tip", catchesTouches = false },
                Kit.Label(
                    "Words", RectShape.Fill(16, 8, 16, 10), out speech.text,
                    Kit.BodyStyle with { Size = 19, Italic = true, SmallestSize = 13 }),
            },
        };
        return _isBook
            ? hill
            : hill.With(
                Power(), Protection(),
                informationPanel = Kit.Button(
                    "Information", RectShape.At(1, 0, -22, 70, 70, 66), () => popInformation!.SetActive(true),
                    look: ButtonLook.Violet)
                    .With(Kit.Icon("Sign", RectShape.At(0.5f, 0.5f, 0, 4, 42, 42), "icon/info/Sky")));
    }

    private static Node Power()
    {
        var power = new CompGUIViewCharPowerAmount { playEffect = true };
        return new("Power", RectShape.At(0, 0, 18, 66, 190, 46))
        {
            new Image { spriteName = "Pill", catchesTouches = false },
            power, new CompDataEventListenerCharacter(),
            Kit.Icon("Sign", RectShape.At(0, 0.5f, 8, 0, 36, 36), "Damage"),
            Kit.Label(
                "Number", RectShape.Fill(46, 2, 14, 4), out power.valueText,
                Kit.LabelStyle with { Size = 25, Wraps = false, SmallestSize = 14 }),
        };
    }

    /// <summary>Keeps the dragon from being let go with others.</summary>
    private Node Protection()
    {
        var state = new CompGUIViewCharExtractableState();
        Node sign = Kit.Icon("Sign", RectShape.At(0.5f, 0.5f, 0, 4, 42, 42), "icon/padlock-open/Silver");
        extractionLockPanel = Kit.Button("Protect", RectShape.At(1, 0, -22, 146, 70, 66), OnExtractableChangeButtonClicked, look: ButtonLook.Grey)
            .With(sign)
            .With(state, new CompDataEventListenerCharacter());
        // Two images change together, the face of the button and the sign on it, so each state
        // must name both. Grey with an open padlock means that the dragon can be let go, gold with
        // a closed one that it is protected. Before any state is applied, the button looks like
        // the first.
        Image face = extractionLockPanel.Get<Image>()!, icon = sign.Get<Image>()!;
        state.extractableState = new() { { face, "Button_Grey" }, { icon, "icon/padlock-open/Silver" } };
        state.unextractableState = new() { { face, "Button_Gold" }, { icon, "icon/padlock/Silver" } };
        return extractionLockPanel;
    }

    /// <summary>Open in the book, and for common dragons, who have little else to tell.</summary>
    private Node Story()
    {
        var (desc, kind) = (new CompGUIViewCharDesc(), new CompGUIViewCharOptionalState());
        Node words = new("Words", RectShape.Of(0, 40)) { (desc.descText = new Text { style = Kit.BodyStyle with { Size = 24 }, fitsHeight = true }) };
        Node paper = new("Paper", RectShape.Of(0, 0))
        {
            new Image { spriteName = "Panel_Inset" },
            new VerticalList { padding = new(28, 20, 28, 22), fillsAcross = true, fitsContent = true },
            words,
        };
        // Outside the book the paper is hidden unless the dragon is common. In the book both
        // entries say true, so it shows for every type.
        kind.fallbackState = new() { { paper, _isBook } };
        kind.optionalState_List.Add(new(new() { { paper, true } }, characterType: CharacterType.Common));
        // Only the paper is switched, never this outer node, which carries the views and has to
        // stay active for them to show the paper again. With the paper hidden it has no content
        // left to take up height.
        return new("Story", RectShape.Of(0, 0)) { new VerticalList { fillsAcross = true, fitsContent = true }, desc, kind, paper };
    }

    /// <summary>
    /// Caption for the buttons of several pops. It stays on one line, and long translations shrink
    /// from the given size down to 13 instead of wrapping.
    /// </summary>
    private static Node Words(string p_StrId, float p_Size) =>
        Kit.Localized("Words", RectShape.Fill(12, 4, 12, 12), p_StrId, Kit.LabelStyle with { Size = p_Size, Wraps = false, SmallestSize = 13 });
}
