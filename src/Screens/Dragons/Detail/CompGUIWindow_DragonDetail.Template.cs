/*
 * Assembles the whole screen as a node tree, in two variants: one for acting on a dragon and a
 * book for reading. Build first makes the hill, name plate, panels and popups, then gathers those
 * that want data into the two arrays that Collect goes through, and last nests them into the
 * window. Divide_Screen shares out the height later, at each refresh, by changing the rectangles
 * of nodes that were kept in fields.
 */
namespace ROzuredura;

/// <summary>The dragon stands on a hill of its home; below, panel by panel, lies what can be done for it.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    private const float HillHeight = 452, CommonPanelHeight = 476;

    /// <summary>
    /// Static fields are set in the order they are written, so _name has to stand above _note and
    /// _number, which copy it.
    /// </summary>
    private static readonly TextStyle _name = Kit.BodyStyle with { Size = 25, AlignX = 0, Wraps = false, SmallestSize = 15 };
    private static readonly TextStyle _note = _name with { Size = 20, SmallestSize = 13, Color = Kit.Ink.WithAlpha(0.8f) };
    private static readonly TextStyle _number = _name with { Size = 27 };
    private static readonly TextStyle _center = Kit.BodyStyle with { Size = 22, SmallestSize = 14 };
    private static readonly TextStyle _badge = Kit.LabelStyle with { Size = 25, Wraps = false, SmallestSize = 14 };
    private static readonly Color _gain = Color.Of(0x2F8F4E), _warning = Color.Of(0xC4284F);

    /// <summary>
    /// One holder for the dragon on screen: Build puts it on the root, popups keep a reference, and
    /// Collect changes what is in it.
    /// </summary>
    private readonly CompDataCharacter _shown = new();

    /// <summary>A book tells what there is to know of a dragon, and changes nothing.</summary>
    private readonly bool _isBook;

    private Node _hill = null!, _land = null!, _evening = null!, _below = null!;

    private readonly List<Node> _statLines = [];

    /// <summary>Pictures of the dragon's home in the panels over the screen.</summary>
    private readonly List<Image> _homes = [];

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
        Image ground = new() { fillsWindow = true };
        Image[] lands = [.. Enumerable.Range(0, 3).Select(static _ => new Image { catchesTouches = false })];
        Node hill = _hill = Hill(), plate = Plate();
        Node[] panels = Panels(), pops = Pops();
        // Panels must have run by now, for StatDetails fills _statLines and the spread copies the
        // list as it stands. The same holds for _homes below: a picture added after Build has read
        // it is left out.
        selectedCharView_Array = [hill, .. hill.Children, plate, .. panels, .. _statLines, .. pops];
        selectedEvolSetView_Array = [.. panels, .. pops];
        return new Node("DragonDetail", RectShape.Fill())
        {
            this, _shown, Kit.HomeOf(ground, [.. lands, .. _homes]),
            new Node("Ground", RectShape.Fill()) { ground, (_evening = Kit.Evening(RectShape.Fill())) },
            (_land = new Node("Land", RectShape.Fill()) { new VistaFit() }.With([.. lands.Select(Land)])),
            new Node("Column", Kit.Column())
            {
                hill,
                (_below = new Node("Below", RectShape.Fill())
                {
                    new Node("Panel", RectShape.Fill(4, -16, 4, -26))
                    {
                        new Image { spriteName = "Panel_Cream" },
                        Kit.Scroll(RectShape.Fill(14, 50, 14, 36), Kit.Stack("Sections", 16, new(18, 14, 18, 30), panels), out scrollRect),
                        plate,
                    }.Rising(),
                }),
            },
        }.With(pops);
    }

    /// <summary>There is little to tell of a common dragon, so it gets the room itself.</summary>
    private void Divide_Screen()
    {
        // Uncommon dragons measure from the top, common ones from the bottom. With from = 1 and
        // height = -452 the hill reaches 480 down from the top and the panel begins at 452; with
        // from = 0 and height = 476 the panel is 476 tall and the hill starts at 448. Either way
        // they overlap by 28, and the evening ends where the hill begins.
        bool isCommon = currentState == StateType.Common;
        (float from, float height) = isCommon ? (0, CommonPanelHeight) : (1, -HillHeight);
        Lie(_hill, from, 1, height - 28, 0);
        Lie(_land, from, 1, height - 28, 0);
        Lie(_evening, 0, from, 0, height - 28);
        Lie(_below, 0, from, 0, height);

        static void Lie(Node node, float bottom, float top, float lower, float upper)
        {
            RectShape rect = node.Rect!;
            (rect.AnchorMin, rect.AnchorMax, rect.OffsetMin, rect.OffsetMax) = (new(0, bottom), new(1, top), new(0, lower), new(0, upper));
        }
    }

    /// <summary>The middle one lies behind the screen, the others are its mirror images in a broad window, a little over its edge so that no seam shows.</summary>
    private static Node Land(Image p_Land, int p_Index)
    {
        // Indexes 0, 1 and 2 become sides -1, 0 and 1, a full width apart. At side 1 the insets of
        // -2 and 2 move the part 2 to the left; at side -1 they move it 2 to the right.
        int side = p_Index - 1;
        RectShape rect = RectShape.Fill(-2 * side, 0, 2 * side, 0);
        (rect.AnchorMin, rect.AnchorMax) = (new(side, 0), new(side + 1, 1));
        var part = new Node("Part", rect) { p_Land };
        if (side != 0) part.LocalScale = new(-1, 1, 1);
        return part;
    }

    private Node[] Panels() => _isBook
        ? [Stages(), Story(), Stats(), StatDetails(), Skills(), HoldEffects()]
        :
        [
            Stages(), EvolveCall(), Lessons(), Stats(), StatDetails(), Story(), Skills(), HoldEffects(),
            Companions(), AwakenCall(), TradeCall(), AllRefundCall(),
        ];

    /// <summary>
    /// The book has no popups, so the fields set here stay null there. TradeCall, Lore and Nobody
    /// rely on that with their !, as the book builds none of them.
    /// </summary>
    private Node[] Pops() => _isBook
        ? []
        :
        [
            EvolutionPop(), TradePop(), popCharacterChangeEffect = Light("TradeLight", "Evolve", popCharacterChangeEffectDuration),
            InformationPop(), StoneRefundPop(), AllRefundPop(), ServantSlotPop(), ServantSelectPop(),
            popAwakening = CompGUIAwakening.Pop(OnAwakeningSkillSelectButtonClicked, OnAwakeningLevelUpButtonClicked),
            popEvolutionUpEffect = Light("EvolutionLight", "Evolve", popEvolutionEffectDuration),
        ];

    private static Node Plate()
    {
        var name = new CompGUIViewCharName();
        return Kit.Header(out name.nameText).With(name);
    }
}
