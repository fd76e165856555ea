/*
 * Builds the panels that open over the normal screen for evolution, the dragon's story and the two
 * kinds of refund, along with the button for the full refund. Build creates the pops after the
 * sections and hangs them on the root of the screen; a book gets none of them. Most methods store
 * their node or its controller in a field and also return it, so handlers elsewhere in the class
 * can reach what the layout contains. Preview, CopyIcon and Given are building blocks that are
 * used more than once, and therefore create fresh views on each call.
 */
namespace ROzuredura;

/// <summary>The panels that open over the screen: evolution, the dragon's story, and second thoughts.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    private static readonly TextStyle _center = Kit.BodyStyle with { Size = 22, SmallestSize = 14 };

    /// <summary>Both dragons stand there before anything is paid.</summary>
    private Node EvolutionPop()
    {
        var cost = new CompGUIViewCharEvolUpCostAssetGroup();
        // The icon group is made here, inside the view, and placed in the Copies row further down.
        // The view fills it and the list beside it lays the icons out.
        var copies = new CompGUIViewCharEvolUpCostCharGroup { iconGroup = new CompElementGroup { template = CopyIcon } };
        Node now = Preview("Now", RectShape.At(0, 0.5f, 0, 0, 284, 380)), next = Preview("Next", RectShape.At(1, 0.5f, 0, 0, 284, 380));
        Node price = new("Copies", RectShape.Of(0, 84)) { new HorizontalList { spacing = 8, align = Align.Center }, copies.iconGroup, copies };
        Node buttons = new("Buttons", RectShape.Of(0, 88))
        {
            cost,
            Kit.Button("MoreDragons", RectShape.At(0, 0.5f, 0, 0, 240, 84), out Button extraction, out _, ButtonLook.Blue)
                .With(Words("Str_UI_DragonDetail_Extraction", 24)),
            Kit.CostButton(
                "Evolve", RectShape.At(1, 0.5f, 0, 0, 330, 84), popEvolutionUpButton = new Button { isConfirm = true },
                "Str_UI_DragonDetail_Evolve", out cost.assetGroup, ButtonLook.Gold),
        };
        // Decides which dragon a node describes: the left preview, the price and the buttons
        // follow the selected one, while the right preview alone follows the evolved one. A new
        // node with character views has to be put in the matching array.
        popDragonEvolution = new CompGUIPop_DragonEvolution
        {
            selectedCharView_Array = [now, price, buttons], evolvedCharView_Array = [next],
            extractionButton = extraction,
        };
        // The contents are given from top to bottom: both previews with the arrow between them, a
        // line of text, the copies and the buttons. The controller is attached to the finished pop
        // last.
        return Kit.Pop("EvolutionPop", "Str_UI_DragonDetail_Evolve",
            new Node("Dragons", RectShape.Of(0, 380)) { now, next, Kit.Icon("Arrow", RectShape.Of(64, 64), "icon/plain-arrow/Gold", 90) },
            Kit.Localized("Words", RectShape.Of(0, 30), "Str_UI_DragonDetail_EvolutionCost", _center), price, buttons).With(popDragonEvolution);
    }

    /// <summary>
    /// Makes one side of the comparison. It is called once for each dragon, so the two sides share
    /// no view or model and can show different characters.
    /// </summary>
    private static Node Preview(string p_Name, RectShape p_Rect)
    {
        var model = new ModelView();
        var figure = new CompGUIViewCharModel { model = model };
        var name = new CompGUIViewCharName();
        var star = new CompGUIViewCharStar();
        var power = new CompGUIViewCharPowerAmount();
        return new(p_Name, p_Rect)
        {
            new Image { spriteName = "Panel_Navy" }, figure, name, star, power,
            new Node("Model", RectShape.Fill(14, 40, 14, 100)) { model },
            Kit.Picture("Star", RectShape.Band(1, -16, 26, 20), out star.starImage),
            Kit.Label("Name", RectShape.Band(0, 52, 36, 14), out name.nameText, Kit.LabelStyle with { Size = 25, Wraps = false, SmallestSize = 14 }),
            Kit.Label("Power", RectShape.Band(0, 18, 34, 14), out power.valueText, Kit.LabelStyle with { Size = 23, Color = Color.Of(0xFFE08A) }),
        };
    }

    /// <summary>One of the dragons that an evolution takes.</summary>
    private static Node CopyIcon()
    {
        var state = new CompGUIViewCharEvolUpCostCharState();
        // A soft cover over the portrait, shown only while this copy is lacking. It lets touches
        // through to what lies below.
        var missing = new Node("Missing", RectShape.Fill(4)) { new Image { spriteName = "Pill_Soft", catchesTouches = false } };
        state.enoughState = new() { { missing, false } };
        state.notEnoughState = new() { { missing, true } };
        return Kit.PortraitOfViews("Copy", RectShape.Of(80, 80)).With(state).With(missing);
    }

    /// <summary>A dragon that grows is not seen for a moment, for all the light.</summary>
    private Node EvolutionLight()
    {
        var flash = new Image { color = Color.White };
        // Runs on real time, so a changed game speed neither stretches nor stops the flash. The
        // state to enter on enable and the state added must both be called Shine.
        Animator fading = new Animator
        {
            UsesRealTime = true, StateOnEnable = "Shine",
        }.AddState("Shine", popEvolutionEffectDuration, part => flash.color = Color.Of(0xFFF6D8, 1 - part));
        // Starts inactive and is kept in a field. Activating the node is what sets off the fade,
        // since the animator enters its state on enable.
        return popEvolutionUpEffect = new("EvolutionLight", RectShape.Fill(), active: false)
        {
            flash, fading, Kit.Jingle("Evolve"), new Node("Rays", RectShape.Of(10, 10)) { Kit.Rays(RectShape.Of(1300, 1300)) },
            new Node("Sparks", RectShape.Of(10, 10))
            {
                new ParticleSystem
                {
                    UsesRealTime = true,
                    Look = Kit.Sparks with { Burst = 70, Speed = (260, 900), Life = (0.5f, 1.1f), Size = (14, 40) },
                },
            },
        };
    }

    private Node InformationPop()
    {
        var model = new ModelView { turn = 0 };
        var figure = new CompGUIViewCharModel { model = model };
        var desc = new CompGUIViewCharDesc();
        var speech = new CompGUIViewCharOneLineSpeech();
        // The information button on the hill opens this pop through the field. The views sit on
        // the root of the pop, while the model and the two texts they fill lie deeper within it.
        return popInformation = Kit.Pop("InformationPop", "Str_UI_DragonDetail_Information",
            new Node("Model", RectShape.Of(0, 340)) { new Image { spriteName = "Panel_Navy" }, new Node("Figure", RectShape.Fill(20)) { model } },
            Text("Story", out desc.descText), Text("Speech", out speech.text)).With(figure, desc, speech);

        // The height of 40 is only a start, for the text fits its height to the words. Creating
        // the text inside the node's initializer also satisfies the out parameter before the
        // method returns.
        static Node Text(string name, out Text text) => new(name, RectShape.Of(0, 40))
        {
            (text = new Text { style = Kit.BodyStyle, fitsHeight = true }),
        };
    }

    private Node StoneRefundPop()
    {
        // All three views are given _shown directly, the same data component that Build places on
        // the root of the screen. They therefore describe the dragon of the screen and need no
        // data component within the pop.
        var stones = new CompGUIViewRefundableEnhanceStone { compDataCharacter = _shown };
        var ratio = new CompGUIViewCharEnhanceRefundRatio
        {
            compDataCharacter = _shown,
            formatter = new() { strFormatId = "Str_UI_DragonDetail_StoneRefundRatio" },
        };
        var cost = new CompGUIViewEnhanceStoneRefundCost { compDataCharacter = _shown };
        var button = new Button { isConfirm = true };
        button.onClick.Add(OnEnforceStoneRefundButtonClicked);
        return popEnhanceStoneRefund = Kit.Pop("StoneRefundPop", "Str_UI_DragonDetail_StoneRefund",
            Kit.Label("Ratio", RectShape.Of(0, 64), out ratio.text, _center),
            new Node("Stones", RectShape.Of(0, 104)) { (stones.assetGo = Kit.AssetCard()) },
            new Node("Buttons", RectShape.Of(0, 88)) { Kit.CostButton("Refund", RectShape.Of(320, 84), button, "Str_UI_DragonDetail_StoneRefund", out cost.assetGroup) }).With(stones,
            ratio, cost);
    }

    private Node AllRefundCall() =>
        allRefundPanel = Kit.Button("AllRefund", RectShape.Of(0, 66), OnAllRefundButtonClickd, look: ButtonLook.Blue)
            .With(Words("Str_UI_DragonDetail_AllRefund", 24));

    /// <summary>What comes back, sorted by what it was spent on.</summary>
    private Node AllRefundPop()
    {
        // One view collects six asset groups: five rows of what is returned and one for the cost
        // on the button. Each call to Given fills another field of it, so a further kind of refund
        // needs both a field and a row.
        var (refund, button) = (new CompGUIAllRefund(), new Button { isConfirm = true });
        button.onClick.Add(OnAllRefundButtonClickedInPopup);
        return popAllRefund = Kit.Pop("AllRefundPop", "Str_UI_DragonDetail_AllRefund",
            Kit.Localized("Words", RectShape.Of(0, 60), "Str_UI_DragonDetail_AllRefundWords", _center),
            Given("Str_UI_DragonDetail_Level", out refund.levelAssetGroup),
            Given("Str_UI_DragonDetail_Evolve", out refund.evolutionAssetGroup),
            Given("Str_UI_DragonDetail_SkillLevel", out refund.enhanceAssetGroup),
            Given("Str_UI_DragonDetail_Companions", out refund.servantAssetGroup),
            Given("Str_UI_DragonDetail_Awaken", out refund.awakeningLevelAssetGroup),
            new Node("Buttons", RectShape.Of(0, 88)) { Kit.CostButton("Refund", RectShape.Of(320, 84), button, "Str_UI_DragonDetail_AllRefund", out refund.costAssetGroup) }).With(refund);
    }

    /// <summary>
    /// Makes a titled row and hands out the asset group that fills it. The element group has to
    /// stand in the same node as the horizontal list, so that the cards it creates are lined up
    /// from the right.
    /// </summary>
    private static Node Given(string p_StrId, out CompGUIAssetGroup o_Group)
    {
        var cards = new CompElementGroup { template = static () => Kit.AssetCard(72) };
        return new("Given", RectShape.Of(0, 84))
        {
            new Image { spriteName = "Panel_Inset" }, Kit.Localized("Name", RectShape.Fill(18, 0, 400, 0), p_StrId, _name with { Size = 22 }),
            new Node("Assets", RectShape.Fill(180, 0, 14, 0))
            {
                new HorizontalList { spacing = 8, align = Align.Right },
                cards,
                (o_Group = new CompGUIAssetGroup { assetIconGroup = cards }),
            },
        };
    }
}
