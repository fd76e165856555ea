/*
 * Builds the pop-ups for evolution and for the dragon's story, and the light that covers a change
 * of dragon. EvolutionPop sorts its nodes into those that receive the present dragon and those
 * that receive the next one, and CompGUIPop_DragonEvolution hands the two out when it opens. Home
 * collects the landscape pictures of both pop-ups in _homes, so that they can be changed together.
 * Light is built switched off and plays when it is activated.
 */
namespace ROzuredura;

/// <summary>Evolution, and the dragon's story.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    /// <summary>Both dragons stand there before anything is paid.</summary>
    private Node EvolutionPop()
    {
        // Its assetGroup is filled by the Evolve button below, which shows the price; the view
        // itself sits on the row of buttons.
        var cost = new CompGUIViewCharEvolUpCostAssetGroup();
        Node now = Preview("Now", 0), next = Preview("Next", 1), copies = EvolutionCopies();
        Node more = Kit.WordButton(
            "MoreDragons", RectShape.Of(240, 84), Str_UI_DragonDetail_Extraction, new Button(), ButtonLook.Blue);
        // Kept in popEvolutionUpButton as it is made, because paying belongs to the window and not
        // to the pop-up's own component, which handles only extraction and closing.
        Node evolve = Kit.CostButton(
            "Evolve", RectShape.Of(330, 84), popEvolutionUpButton = new Button { isConfirm = true },
            Str_UI_DragonDetail_Evolve, out cost.assetGroup, ButtonLook.Gold).With(Kit.GuideTarget("EvolveNow"));
        // The cost and the readiness sit on the row rather than on the button, so that setting a
        // dragon on this one node reaches both.
        Node buttons = new("Buttons", RectShape.Of(0, 88))
        {
            new HorizontalList { spacing = 22, align = Align.Center },
            cost, Readiness(evolve, "Button_Grey"),
            more,
            evolve,
        };
        // What an evolution takes depends on the dragon as it is now, so copies and buttons are
        // listed with the present one, and only the right-hand preview gets the next stage.
        popDragonEvolution = new CompGUIPop_DragonEvolution
        {
            selectedCharView_Array = [now, copies, buttons], evolvedCharView_Array = [next],
            extractionButton = more.Get<Button>(),
        };
        // The component is attached to the pop-up's outer node, because Open and Close switch the
        // node on which it sits.
        return Kit.Pop("EvolutionPop", Str_UI_DragonDetail_Evolve,
            new Node("Dragons", RectShape.Of(0, 380)) { now, next, Kit.Icon("Arrow", RectShape.Of(64, 64), "icon/plain-arrow/Gold", 90) },
            Kit.Localized("Words", RectShape.Of(0, 30), Str_UI_DragonDetail_EvolutionCost, _center),
            copies,
            buttons).With(popDragonEvolution);
    }

    /// <summary>On the left side (0) or, larger and in front of light, on the right one (1).</summary>
    private Node Preview(string p_Name, float p_Side)
    {
        // The side also sets the size: 0.62 for the dragon on the left, 0.72 for the one on the
        // right.
        var figure = new CompGUIViewCharModel { model = new ModelView { fill = 0.62f + p_Side * 0.1f } };
        var name = new CompGUIViewCharName();
        var star = new CompGUIViewCharStar();
        var power = new CompGUIViewCharPowerAmount();
        // Here p_Side serves as the anchor: 0 holds the card to the left edge and 1 to the right
        // one.
        return new(p_Name, RectShape.At(p_Side, 0.5f, 0, 0, 284, 380))
        {
            new Image { spriteName = "Panel_Navy" }, figure, name, star, power,
            Kit.Vista("Place", RectShape.Fill(0, 0, 0, 86), Home()),
            new Node("Model", RectShape.Fill(8, 44, 8, 92)) { figure.model },
            Kit.Picture("Star", RectShape.Band(0, 91, 26, 20), out star.starImage),
            Kit.Label("Name", RectShape.Band(0, 52, 36, 14), out name.nameText, _badge),
            Kit.Label("Power", RectShape.Band(0, 18, 34, 14), out power.valueText, _badge with { Size = 23, Color = Color.Of(0xFFE08A) }),
        };
    }

    /// <summary>Shows the land that the dragon comes from.</summary>
    private Image Home()
    {
        var land = new Image { catchesTouches = false };
        // Each call adds a new picture to the list: two come from the previews and one from the
        // information pop-up.
        _homes.Add(land);
        return land;
    }

    /// <summary>The dragons that an evolution takes; those that are missing lie in the shade.</summary>
    private static Node EvolutionCopies()
    {
        // Joins the row and the cost view: the view decides which dragons appear, and the row lays
        // them out.
        var icons = new CompElementGroup { template = Copy };
        return new("Copies", RectShape.Of(0, 84))
        {
            new HorizontalList { spacing = 8, align = Align.Center }, icons,
            new CompGUIViewCharEvolUpCostCharGroup { iconGroup = icons },
        };

        static Node Copy()
        {
            // Kit.Shade returns the missing state first and the present one second. Exchanging
            // them would shade the dragons that the player has.
            Node shade = Kit.Shade(out GUIState isMissing, out GUIState isThere);
            return Kit.PortraitOfViews("Copy", RectShape.Of(80, 80))
                .With(new CompGUIViewCharEvolUpCostCharState { enoughState = isThere, notEnoughState = isMissing })
                .With(shade);
        }
    }

    /// <summary>A dragon that turns into another one is not seen for a moment, for all the light.</summary>
    private static Node Light(string p_Name, string p_Jingle, float p_Seconds)
    {
        var flash = new Image { color = Color.White, fillsWindow = true, catchesTouches = false };
        // The light starts opaque and fades evenly as part goes from 0 to 1: a quarter of the way
        // through p_Seconds, its alpha is 0.75. The state starts on enabling, so each activation
        // shines anew.
        Animator fading = new Animator { UsesRealTime = true, StateOnEnable = "Shine" }
            .AddState("Shine", p_Seconds, part => flash.color = Color.Of(0xFFF6D8, 1 - part));
        // Runs in real time like the fading, so that sparks and light keep pace with each other.
        var sparks = new ParticleSystem
        {
            UsesRealTime = true,
            Look = Kit.Sparks with { Burst = 70, Speed = (260, 900), Life = (0.5f, 1.1f), Size = (14, 40) },
        };
        // Inactive from the start; otherwise light, jingle and sparks could begin as soon as the
        // window is built.
        return new(p_Name, RectShape.Fill(), active: false)
        {
            flash, fading, Kit.Jingle(p_Jingle),
            new Node("Rays", RectShape.Of(10, 10)) { Kit.Rays(RectShape.Of(1300, 1300)) },
            new Node("Sparks", RectShape.Of(10, 10)) { sparks },
        };
    }

    private Node InformationPop()
    {
        // The three views go on the pop-up itself at the end, so setting a dragon there supplies
        // model, story and speech together.
        var figure = new CompGUIViewCharModel { model = new ModelView { turn = 12 }, isOnCard = true };
        var desc = new CompGUIViewCharDesc();
        var speech = new CompGUIViewCharOneLineSpeech();
        // The field receives the finished pop-up, views included, since the assignment takes place
        // after the last With. The Information button on the hill opens it through this field.
        return popInformation = Kit.Pop("InformationPop", Str_UI_DragonDetail_Information,
            new Node("Model", RectShape.Of(0, 340))
            {
                Kit.Vista("Place", RectShape.Fill(), Home()),
                new Node("Figure", RectShape.Fill(20)) { figure.model },
            },
            new Node("Story", RectShape.Of(0, 40)) { (desc.descText = new Text { style = Kit.BodyStyle, fitsHeight = true }) },
            new Node("Speech", RectShape.Of(0, 40)) { (speech.text = new Text { style = Kit.BodyStyle with { Italic = true }, fitsHeight = true }) })
            .With(figure, desc, speech);
    }
}
