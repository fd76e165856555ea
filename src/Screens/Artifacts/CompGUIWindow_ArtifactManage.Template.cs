/*
 * Builds the node tree of the artifact window and hands the window the parts it works with.
 * Template assembles from the inside out: the dome with its work row, the shelves in the scrolled
 * cabinet, then the window component and the root node. Compartment, Thing and Shape are given to
 * element groups as functions that make further nodes. View components get their fields set here
 * and are listed in the node they serve, and clicks reach the window through a variable that is
 * assigned late.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_ArtifactManage
{
    /// <summary>
    /// The grid, the width of a row, the boards and the choice of cells that carry one depend on
    /// this number.
    /// </summary>
    private const int Columns = 5;
    private const float CellWidth = 130, CellHeight = 142;

    private static readonly Color _shadow = Color.Of(0x4A2E56);

    [Template("GUI/Prefab/GUIWindow_ArtifactManage_Prefab")]
    private static Node Template()
    {
        // The callbacks need the window, and the window needs the nodes that hold the callbacks.
        // The lambdas capture the variable, not its value, so they find the window once it is
        // assigned below; none may run before that.
        CompGUIWindow_ArtifactManage window = null!;
        var panels = new CompElementGroup { template = () => Compartment(icon => window.OnArtifactSelected(icon)), isSiblingFirst = true };
        Node work = Work(() => window.OnLevelUpButtonClicked(), () => window.OnExtractionButtonClicked());
        // The dome and the empty glass take the same rectangle, and each of the window's two
        // select states names one of them.
        Node dome = Keepsake.Create(RectShape.At(0.5f, 1, 0, -104, Keepsake.Width, Keepsake.Height), work), empty = Empty();
        var shine = new ParticleSystem { PlaysOnEnable = false, UsesRealTime = true, Look = Kit.Sparks };
        dome.Add(new Node("Shine", RectShape.At(0, 0, 152, 180, 2, 2)) { shine });
        Node missing = Missing(out CompElementGroup shapes);
        Node cabinet = Kit.Scroll(
            RectShape.Fill(0, 470, 0, 8), Kit.Stack("Cabinet", 14, new(10, 12, 14, 20), missing).With(panels), out ScrollView scroll);
        window = new()
        {
            missingGo = missing, missingGroup = shapes,
            hudOptionData = new(false, AssetId.Asset_Gem, AssetId.Asset_HealthStone), artifactPanelGroup = panels, artifactScrollView = scroll,
            selectArtifactArray = [dome], costArtifact = work, shine = shine,
            artifactSelectState = Kit.Only([dome, empty], dome), artifactNonSelectState = Kit.Only([dome, empty], empty),
        };
        return new("ArtifactManage", RectShape.Fill())
        {
            window, Kit.Room("Room_Attic", 0x321E3A),
            new Node("Column", Kit.Column())
            {
                dome, empty, Kit.Motes(RectShape.At(0.5f, 0.5f, 30, 260, 10, 10), new(500, 500), 0xFFE9B0, 5), cabinet,
            },
        };
    }

    /// <summary>An empty glass asks to be filled.</summary>
    private static Node Empty() => new("Empty", RectShape.At(0.5f, 1, 0, -104, Keepsake.Width, Keepsake.Height))
    {
        Kit.Icon("Glass", RectShape.At(0, 0, 4, 20, 298, 336), "Glass_Dome"),
        Kit.Panel("Card", RectShape.Fill(330, 70, 20, 90), "Paper").With(
            Kit.Icon("Pin", RectShape.At(0.5f, 1, 0, 12, 36, 42), "Pin"),
            Kit.Localized("Words", RectShape.Fill(26, 24, 26, 24), Str_UI_Artifact_Empty, Kit.BodyStyle with { Size = 25, Italic = true, SmallestSize = 15 })),
    };

    /// <summary>The last row of the card: polish it, or grind what is left over.</summary>
    private static Node Work(Action p_Polish, Action p_Grind)
    {
        // The lines below connect these views to labels and states, and the node at the end takes
        // them all in.
        var (count, need, enough) = (new CompGUIViewArtifactCount(), new CompGUIViewArtifactCostCount(), new CompGUIViewArtifactEnoughCostCount());
        var (cost, level, spare) = (new CompGUIViewArtifactCostAsset(), new CompGUIViewArtifactLevelState(), new CompGUIViewArtifactExtractableState());
        Node copies = Kit.Fraction("Copies", RectShape.At(0, 0.5f, 0, 2, 104, 40), out count.countText, out need.costText, 26);
        Node polish = Kit.CostButton(
            "Polish", RectShape.At(1, 0.5f, 0, 0, 226, 78), new JRepeatButton { onClick = { p_Polish } }, Str_UI_Artifact_Polish, out cost.assetGroup)
            .With(Kit.GuideTarget("PolishArtifact"));
        Node grind = Kit.CostButton("Grind", RectShape.At(1, 0.5f, 0, 0, 226, 78), new Button { onClick = { p_Grind } }, Str_UI_Artifact_Grind,
            out Node yields, ButtonLook.Gold);
        Node yield = Kit.Cost(out CompGUIAssetItem dust);
        // This amount is what grinding yields and not a price, so it has no look for being too
        // little.
        dust.notEnoughStateGroup = null;
        Node most = Kit.Localized("Most", RectShape.Fill(), Str_UI_Artifact_Most, Kit.BodyStyle with { Size = 21, Italic = true, SmallestSize = 14 });
        // Two states decide the row together. Below the highest level it names polish and copies;
        // at the highest it names end, and within that grind if something can be extracted, or
        // most if not.
        Node end = new("End", RectShape.Fill()) { grind, most };
        Image face = polish.Get<Image>()!;
        (enough.enoughState, enough.notEnoughState) = (Kit.Looks(face, "Button_Green"), Kit.Looks(face, "Button_Grey"));
        (level.normalState, level.maxState) = (Kit.Only([polish, copies, end], polish, copies), Kit.Only([polish, copies, end], end));
        (spare.extractableState, spare.notExtractableState) = (Kit.Only([grind, most], grind), Kit.Only([grind, most], most));
        yields.With(Kit.Label("Plus", RectShape.Of(14, 30), "+", Kit.LabelStyle with { Size = 23 }), yield);
        return new("Work", RectShape.Fill(20, 224, 18, 24))
        {
            count, need, enough, cost, level, spare, new CompGUIViewArtifactTotalExtractionAsset { receiverArray = [yield] }, copies, polish, end,
        };
    }

    /// <summary>For all that helps the same way.</summary>
    private static Node Compartment(Action<CompGUIViewArtifactIcon> p_OnSelect)
    {
        TextStyle sign = Kit.SignStyle with { Size = 20 };
        // The group of things is not passed on, and the two labels start empty with no reference
        // kept here, so look for uses of their node names before changing them.
        return Shelves("Compartment", 42, p_HasBoard => Thing(p_OnSelect, p_HasBoard), out _).With(
            Kit.Panel("Sign", RectShape.At(0, 1, 22, 6, 250, 46).Free(), "Wood_Sign").With(Kit.Label("LineName_Text", RectShape.Fill(14, 1, 14, 7), "", sign)),
            Kit.Label("Sum_Text", RectShape.At(1, 1, -28, -14, 260, 30).Free(), "", sign with { Size = 24, AlignX = 1, Color = Color.Of(0xFFE08A) }));
    }

    /// <summary>What there is still to find casts its shadow on the last shelves.</summary>
    private static Node Missing(out CompElementGroup o_Shapes) => Shelves("Missing", 62, Shape, out o_Shapes).With(
        Kit.Localized(
            "Words", RectShape.Band(1, -16, 40, 26).Free(), Str_UI_Artifact_NothingYet, Kit.SignStyle with { Size = 22, SmallestSize = 15, Wraps = false }));

    /// <summary>Every row of five stands on a board.</summary>
    private static Node Shelves(string p_Name, float p_Top, Func<bool, Node> p_Thing, out CompElementGroup o_Things)
    {
        // A lambda cannot capture an out parameter, hence the local variable.
        var things = o_Things = new CompElementGroup();
        // Worked out anew for each thing: at a count of 0, 5 or 10 it gets a board, at 1 to 4 it
        // does not. This relies on the new thing not being counted yet.
        things.template = () => p_Thing(things.ElementCount % Columns == 0);
        return new(p_Name, RectShape.Of(0, 0))
        {
            new Image { spriteName = "Wood_Case" }, new VerticalList { padding = new(22, p_Top, 22, 16), align = Align.Left, fitsContent = true },
            new Node("Things", RectShape.Of(CellWidth * Columns, CellHeight))
            {
                new GridList { cellSize = new(CellWidth, CellHeight), columns = Columns, fitsContent = true }, things,
            },
        };
    }

    /// <summary>
    /// The board hangs in the first cell but spans the row: 5 cells of 130 and 16 more make 666.
    /// Other cells get an empty node instead, so their children keep the same order.
    /// </summary>
    private static Node Board(bool p_IsThere) => p_IsThere
        ? Kit.Panel("Board", RectShape.At(0, 0, -8, -2, CellWidth * Columns + 16, 58), "Wood_Shelf")
        : new("NoBoard", RectShape.Of(0, 0));

    /// <summary>
    /// A shape has no button, so a click on it selects nothing.
    /// </summary>
    private static Node Shape(bool p_HasBoard)
    {
        var icon = new CompGUIViewArtifactIcon();
        Node picture = Kit.Standing("Picture", RectShape.At(0.5f, 0, 0, 36, 92, 92), out icon.iconImage);
        icon.iconImage!.color = _shadow;
        return new("Shape", RectShape.Of(CellWidth, CellHeight)) { icon, Board(p_HasBoard), picture };
    }

    private static Node Thing(Action<CompGUIViewArtifactIcon> p_OnSelect, bool p_HasBoard)
    {
        // The views are made first because calls in the tree below fill their images and label
        // through out parameters.
        var (icon, bar, level) = (new CompGUIViewArtifactIcon(), new CompGUIViewArtifactLevelUpBar(), new CompGUIViewArtifactLevel());
        var (enough, select) = (new CompGUIViewArtifactEnoughCostCount(), new CompGUIViewSelectState());
        // The frame covers the cell, so it must let touches through to the button.
        Node chosen = new("Chosen", RectShape.Fill(2)) { new Image { spriteName = "Select", catchesTouches = false } };
        Node ready = Kit.Icon("Ready", RectShape.At(1, 1, -6, -6, 38, 38), "icon/upgrade/Leaf").With(Kit.GuideTarget("ReadyArtifact"));
        (select.selectState, select.deselectState) = (new() { { chosen, true } }, new() { { chosen, false } });
        (enough.enoughState, enough.notEnoughState) = (new() { { ready, true } }, new() { { ready, false } });
        return new("Thing", RectShape.Of(CellWidth, CellHeight))
        {
            icon, bar, level, enough, select, new Button { onClick = { () => p_OnSelect(icon) } },
            Board(p_HasBoard), chosen,
            Kit.Standing("Picture", RectShape.At(0.5f, 0, 0, 36, 92, 92), out icon.iconImage),
            Kit.Gauge("Copies", RectShape.At(0.5f, 0, 0, 12, 92, 15), "Gold", out bar.barImage, 2),
            Kit.Label("Level", RectShape.At(1, 0, -8, 28, 80, 26), out level.levelText, Kit.LabelStyle with { Size = 20, AlignX = 1, Wraps = false }), ready,
        };
    }
}
