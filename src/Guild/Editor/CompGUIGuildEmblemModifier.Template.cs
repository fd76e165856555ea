/*
 * Builds the node tree of the layer bench and the component that drives it. Create makes the hoop,
 * the five sections and their tabs first, then the component that holds them, and last the tree
 * that joins them. The handlers reach the component through a captured local, so they may run only
 * once it is set. Track and Tab are called for their nodes, but also fill the slider dictionary
 * and the tab list on the way. The same dictionary goes to the component and to EmblemHand, so a
 * drag on the cloth and a move on a track end in the same sliders.
 */
namespace ROzuredura;

public sealed partial class CompGUIGuildEmblemModifier
{
    /// <summary>Takes the place of the guild's own bench while a layer is sewn.</summary>
    internal static Node Create(Action p_OnClosed, out CompGUIGuildEmblemModifier o_Modifier)
    {
        // Stays null until the component is built below. The lambdas capture this local and not
        // the out parameter, which C# does not let a lambda capture.
        CompGUIGuildEmblemModifier bench = null!;
        Dictionary<GuildSymbolValueType, Slider> sliders = [];
        Node hoop = EmblemBench.Create_Hoop(out CompGUIGuildEmblemViewGroup emblem), header = Kit.Header(out Text title, 400),
            mark = new("Mark", RectShape.Fill(-4)) { new Image { spriteName = "Select", catchesTouches = false } };
        // Makes one cell whenever the list needs another; its click handler passes on the cell's
        // own item.
        var designs = new CompElementGroup { template = () => Design(item => bench.FromGUI_DesignValueChanged(item)) };
        var patterns = new Node("Designs", RectShape.Band(1, 0, 0))
        {
            new GridList { cellSize = new(98), columns = 6, spacing = new(10, 10), padding = new(4, 6, 4, 6), fitsContent = true }, designs,
        };
        // These calls to Track also enter the sliders. The colour tracks run from 0 to 255, so
        // that a value fits the byte it is stored in. Each Reset names the first value of its
        // section, as ValueReset knows a section by that one.
        Node design = new("Design", RectShape.Fill()) { Kit.Scroll(RectShape.Fill(), patterns, out _) },
            color = Section("Color", Reels(thread => bench.Set_Color(thread)), Track("Red", "Red", 0, 255, GuildSymbolValueType.colorR),
                Track("Green", "Green", 0, 255, GuildSymbolValueType.colorG), Track("Blue", "Blue", 0, 255, GuildSymbolValueType.colorB),
                Reset(GuildSymbolValueType.colorR)),
            position = Section("Position", Track("Across", "Violet", -70, 70, GuildSymbolValueType.positionX),
                Track("Up", "Violet", -70, 70, GuildSymbolValueType.positionY), Reset(GuildSymbolValueType.positionX)),
            rotation = Section("Rotation", Track("Turn", "Gold", -180, 180, GuildSymbolValueType.rotation), Reset(GuildSymbolValueType.rotation)),
            scale = Section("Scale", Track("Wide", "Green", 10, 250, GuildSymbolValueType.scaleX), Track("High", "Green", 10, 250, GuildSymbolValueType.scaleY),
                Reset(GuildSymbolValueType.scaleX));
        // Must exist before the first Tab call, which adds to it. The order of those calls is the
        // order of the signs beside the hoop.
        List<Node> tabs = [];
        CompGUIStateGroup designState = Tab("Design", "icon/round-star/Gold", design, GuildSymbolValueType.design),
            colorState = Tab("Color", "icon/palette/Rose", color, GuildSymbolValueType.colorR),
            positionState = Tab("Position", "icon/move/Sky", position, GuildSymbolValueType.positionX),
            rotationState = Tab("Rotation", "icon/clockwise-rotation/Amber", rotation, GuildSymbolValueType.rotation),
            scaleState = Tab("Scale", "icon/resize/Leaf", scale, GuildSymbolValueType.scaleX);
        // Sets the local as well as the out parameter; from here on the handlers above have a
        // bench to call.
        bench = o_Modifier = new()
        {
            titleText = title, emblemPreview = emblem, designItemList = designs, selectMark = mark, sliders = sliders, designState = designState,
            colorState = colorState, positionState = positionState, rotationState = rotationState, scaleState = scaleState,
        };
        hoop.Add(new Image { color = Color.Clear });
        // The parent of the outline is the node in whose space a drag is measured. IsSymbol is
        // asked at each move, so the hand follows whichever layer is open and leaves outline and
        // background where they are.
        hoop.Add(new EmblemHand(emblem.outline!.Node.Parent!, sliders, () => bench.IsSymbol));
        // Starts hidden. The bench is a component of this very node, so Init shows the whole layer
        // through its own Node.
        return new("Layer", RectShape.Fill(), active: false)
        {
            bench, designState, colorState, positionState, rotationState, scaleState, EmblemBench.Side([.. tabs]), hoop,
            EmblemBench.Bench(
                RectShape.Fill(6, EmblemBench.Top, 6, EmblemBench.Foot),
                new("Sections", RectShape.Fill(24, 56, 24, 112)) { design, color, position, rotation, scale },
                new Node("Buttons", RectShape.Band(0, 24, 84, 20)) { new HorizontalList { spacing = 14, align = Align.Center } }.With(
                Kit.WordButton("StartOver", RectShape.Of(200, 84), Str_UI_GuildConfirmPopup_EmblemResetAllButton,
                    () => bench.FromGUI_ResetAllButtonClicked(), ButtonLook.Violet, 26),
                Kit.WordButton("Back", RectShape.Of(190, 84), Str_Word_Cancel, p_OnClosed, ButtonLook.Blue, 26),
                Kit.WordButton("Apply", RectShape.Of(232, 84), Str_UI_Guild_SewOn, () => bench.Apply(), size: 30)), header),
        };

        // Enters the slider under its type as well as returning the track. It has to be there
        // before WhenCreated walks the dictionary, or its moves would not reach the symbol.
        Node Track(string name, string bar, float least, float most, GuildSymbolValueType type)
        {
            Node track = EmblemBench.Track($"Str_UI_Guild_Emblem_{name}", bar, least, most, out Slider slider);
            sliders[type] = slider;
            return track;
        }

        Node Reset(GuildSymbolValueType type) => new("Foot", RectShape.Of(0, 62))
        {
            Kit.WordButton("Reset", RectShape.Of(200, 60), Str_UI_GuildConfirmPopup_EmblemResetButton, () => bench.FromGUI_ResetButtonClicked(type),
                ButtonLook.Grey, 22),
        };

        // On lights the tab and shows its section, Off leaves the tab unlit, and Disable hides the
        // tab too. Disable need not name the lit picture, as that is a child of the tab.
        CompGUIStateGroup Tab(string name, string sprite, Node section, GuildSymbolValueType type)
        {
            Node tab = EmblemBench.Sign($"{name}Tab", $"Str_UI_Guild_Emblem_{name}", sprite, new() { onClick = { () => bench.FromGUI_TabButtonClicked(type) } },
                out Node lit);
            tabs.Add(tab);
            return new()
            {
                items =
                {
                    [On] = new() { { tab, true }, { lit, true }, { section, true } }, [Off] = new() { { tab, true }, { lit, false }, { section, false } },
                    [Disable] = new() { { tab, false }, { section, false } },
                },
            };
        }
    }

    private static Node Section(string p_Name, params ReadOnlySpan<Node> p_Parts)
    {
        const float spacing = 8;
        float height = 0;
        // Adds up the parts so that the tailor gets the room below them. Position has two tracks
        // and a foot: 56 + 8 + 56 + 8 + 62 + 8 = 198.
        foreach (Node part in p_Parts) height += part.Rect!.SizeDelta.Y + spacing;
        return new Node(p_Name, RectShape.Fill(), active: false)
        {
            new VerticalList { spacing = spacing, fillsAcross = true }, EmblemTailor.Create(RectShape.Fill(0, height, 0, 0).Free()),
        }.With(p_Parts);
    }

    private static Node Design(Action<CompGUIGuildEmblemDesignItem> p_OnClick)
    {
        Node sign = Kit.Picture("Sign", RectShape.Fill(4, 4, 4, 4), out Image image);
        // The handler captures the item, not its design, so a click reads the symbolId that Init
        // gave it last.
        var item = new CompGUIGuildEmblemDesignItem { image = image };
        return new("Design", RectShape.Of(98, 98)) { new Image { spriteName = "Frame_Neutral" }, new Button { onClick = { () => p_OnClick(item) } }, item, sign };
    }

    private static Node Reels(Action<DataGuildSymbol.Color> p_OnClick)
    {
        var reels = new Node("Reels", RectShape.Of(0, 50)) { new HorizontalList { spacing = 4, align = Align.Center } };
        foreach (uint thread in EmblemBench.Threads)
        {
            // Splits 0xRRGGBB into bytes; each cast keeps the lowest eight bits. 0xFFD24C gives
            // 255, 210 and 76.
            var color = new DataGuildSymbol.Color { r = (byte)(thread >> 16), g = (byte)(thread >> 8), b = (byte)thread };
            reels.Add(new Node("Reel", RectShape.Of(48, 48))
            {
                new Image { spriteName = "Round_Dark" }, new Button { onClick = { () => p_OnClick(color) } },
                new Node("Thread", RectShape.Fill(6)) { new Image { spriteName = "Emblem_Mask_Round", color = Color.Of(thread), catchesTouches = false } },
            });
        }
        return reels;
    }
}
