/*
 * Builds the guild's bench, with the emblem in its hoop above and name, introduction, doors and
 * buttons below, and the component that answers them. Whether p_Found is given decides between two
 * layouts: one for a new guild, with wide fields and a single button to found it, and one for an
 * existing guild, with save and undo tools beside the fields. The handlers go through a captured
 * local that is set only after the nodes are made. The tree comes back hidden, and Init of the
 * component fills and shows it. The layer's bench lies in the same column and takes the place of
 * the content while it is open.
 */
namespace ROzuredura;

/// <summary>The guild's own bench. Before the founding it has one button for all; afterwards each part is saved on its own.</summary>
internal static class GuildEditor
{
    /// <summary>
    /// A row of an existing guild is a field of 660 - 216 = 444, a gap of 8 and tools of 208, which
    /// makes 660 again.
    /// </summary>
    private const float Width = 660, Tools = 216, BenchHeight = 472;

    private static readonly TextStyle _words = Kit.LabelStyle with { Size = 21, Wraps = false, SmallestSize = 12 };

    public static Node Create(out CompGUIGuildDataModifier o_Modifier, Action? p_Found = null)
    {
        // Null until the component is built further down; the lambdas read it when they are
        // clicked, not when they are made.
        CompGUIGuildDataModifier modifier = null!;
        bool isNew = p_Found != null;
        // There are two views of one emblem, in the hoop and on the banner, and the modifier draws
        // both anew after a change. The fields take the full width for a new guild, as no tools
        // stand beside them then.
        Node hoop = EmblemBench.Create_Hoop(out CompGUIGuildEmblemViewGroup emblem),
            banner = GuildBanner.Create(RectShape.At(1, 1, -12, -352, 92, 116), out CompGUIGuildEmblemViewGroup hanging),
            layer = CompGUIGuildEmblemModifier.Create(() => modifier.Close_Layer(), out CompGUIGuildEmblemModifier layerBench),
            name = Field("Name", Str_UI_Guild_NameHint, isNew ? Width : Width - Tools, 72, out InputField nameField),
            caption = Kit.Localized("Caption", RectShape.Of(Width, 24), Str_UI_Guild_NameLength, Kit.BodyStyle with { Size = 19, Color = Color.Of(0xC4284F) }),
            introduction = Field("Introduction", Str_UI_Guild_IntroductionHint, isNew ? Width : Width - Tools, 108, out InputField introductionField, true),
            doors = Doors(isNew ? Width : Width - Tools, type => modifier.FromGUI_JoinType_OnClick(type), out CompGUIStateGroup joinType);
        // Wider than the ten letters that the modifier accepts. A name of 11 to 20 letters can be
        // typed, and then brings up the caption about its length.
        nameField.characterLimit = 20;
        introductionField.characterLimit = 120;
        // All that hides while a layer is being sewn. The swaps belong to rows 3 and 4 of the
        // column of signs, counted from 0, which are Symbol2 and Symbol3.
        var content = new Node("Guild", RectShape.Fill())
        {
            EmblemBench.Side(
                Layer("Outline", Str_UI_NoneGuildPopCreate_EmblemOutline, "Emblem_Outline_Shield", GuildSymbolType.Outline),
                Layer("Background", Str_UI_NoneGuildPopCreate_EmblemBackground, "icon/rolled-cloth/Rose", GuildSymbolType.Background),
                Layer("Symbol1", Str_UI_NoneGuildPopCreate_EmblemSymbol0, "icon/flame/Gold", GuildSymbolType.Symbol1),
                Layer("Symbol2", Str_UI_NoneGuildPopCreate_EmblemSymbol1, "icon/crown/Gold", GuildSymbolType.Symbol2),
                Layer("Symbol3", Str_UI_NoneGuildPopCreate_EmblemSymbol2, "icon/round-star/Gold", GuildSymbolType.Symbol3)),
            hoop, banner, Swap(3, true), Swap(4, false),
        };
        Node close = Kit.CloseButton(out Button closeButton, RectShape.At(1, 1, 0, 42, 68, 64));
        closeButton.onClick.Add(() => modifier.Close());
        // The widths must fit the row of 660 with gaps of 12. A new guild has 250 + 12 + 390 =
        // 652, an existing one 200 + 12 + 70 + 12 + 330 = 624.
        Node random = Kit.WordButton("Random", RectShape.Of(isNew ? 250 : 200, 92), Str_UI_GuildConfirmPopup_EmblemRandomButton,
            () => modifier.FromGUI_EmblemRandomButton_OnClick(), ButtonLook.Violet, 28);
        // Takes the space between the hoop and the bench. It hides itself when that is too low.
        content.Add(EmblemTailor.Create(RectShape.Fill(0, EmblemBench.Top, 0, EmblemBench.Foot + BenchHeight)));
        // The tools are made in both layouts, but Row leaves them out for a new guild. In the last
        // row a new guild gets the button that calls p_Found, and an existing one gets undo and
        // save for the emblem.
        content.Add(EmblemBench.Bench(RectShape.Band(0, EmblemBench.Foot, BenchHeight, 6), close, new Node("Rows", RectShape.Fill(24, 12, 24, 16))
        {
            new VerticalList { spacing = 12, align = Align.Center },
        }.With(
            Row(72, name, Buy("SaveName", () => modifier.FromGUI_NameModifyButton_OnClick(), static guild => guild.GetNameModifyCostAsset())), caption,
            Row(108, introduction, Save("Introduction", () => modifier.FromGUI_IntroductionModifyButton_OnClick(),
                () => modifier.FromGUI_IntroductionModifyUndoButton_OnClick())),
            Row(100, doors, Save("JoinType", () => modifier.FromGUI_JoinTypeModifyButton_OnClick(), () => modifier.FromGUI_JoinTypeModifyUndoButton_OnClick())),
            new Node("Buttons", RectShape.Of(Width, 94)) { new HorizontalList { spacing = 12, align = Align.Center }, random }.With(isNew
                ? [Price("Create", 390, Str_UI_GuildConfirmPopup_CreateGuildButton, p_Found!, static guild => guild.GetFoundingCostAsset())]
                :
                [
                    Undo("UndoEmblem", () => modifier.FromGUI_EmblemModifyUndoButton_OnClick(), 92),
                    Price("SaveEmblem", 330, Str_UI_Guild_PopSelectChangeGuildEmblemTitle, () => modifier.FromGUI_EmblemModifyButton_OnClick(),
                        static guild => guild.GetEmblemModifyCostAsset()),
                ]))));
        // From here on the handlers have a modifier to call. The keys of the caption's states must
        // be the very strings that it passes to ApplyNameCaption.
        modifier = o_Modifier = new()
        {
            nameInputField = nameField, introductionInputField = introductionField, emblemPreview = emblem, emblemModify = hanging,
            emblemModifier = layerBench, content = content, joinTypeState = joinType,
            nameCaptionStateGroup = new()
            {
                items = { [CompGUIGuildDataModifier.CaptionOff] = new() { { caption, false } }, ["Length Error"] = new() { { caption, true } } },
            },
        };
        // The modifier sits on this root, so showing or hiding its own node does so for the entire
        // editor. The state groups are added here as components too.
        return new("GuildEditor", RectShape.Fill(), active: false)
        {
            modifier, joinType, modifier.nameCaptionStateGroup, Kit.Scene("Scene_Clearing", out _), new Node("Column", Kit.Column()) { content, layer },
        };

        // The lit picture is dropped, since these signs open another bench and have no state to
        // show.
        Node Layer(string key, string strId, string sprite, GuildSymbolType type) =>
            EmblemBench.Sign(key, strId, sprite, new() { onClick = { () => modifier.FromGUI_EmblemModifyButton_OnClick(type) } }, out _);

        // Sets the button across the gap between a sign and the one above it. For row 3 the upper
        // edge is 26 - 106 - 3 * 71 = -293, and with a height of 50 its middle is at -318, where
        // Symbol1 ends and Symbol2 begins. Row 4 lies one step of 71 lower. If the column of signs
        // moves from -106, this must move with it.
        Node Swap(int row, bool isFirst) => Kit.SignButton("Swap", RectShape.At(0, 1, 254, 26 - 106 - row * EmblemBench.SignStep, 54, 50), "icon/vertical-flip/Silver",
            () => modifier.FromGUI_SymbolDepthChangeModifyButton_OnClick(isFirst), ButtonLook.Blue, 30);

        Node Row(float height, Node field, Node tools)
        {
            var row = new Node("Row", RectShape.Of(Width, height)) { new HorizontalList { spacing = 8 }, field };
            // A new guild has nothing to save part by part, so the field stands alone.
            if (!isNew) row.Add(tools);
            return row;
        }
    }

    private static Node Field(string p_Name, string p_HintId, float p_Width, float p_Height, out InputField o_Field, bool p_IsMultiline = false)
    {
        Node field = Kit.InputField(p_Name, RectShape.Of(p_Width, p_Height), out o_Field, out Text hint);
        hint.Node.Add(new JGuiLocalization { strId = p_HintId });
        field.Get<Image>()!.spriteName = p_IsMultiline ? "Paper" : "Wood_Sign";
        o_Field.isMultiline = p_IsMultiline;
        // The hint takes the same style as the text, at half strength and without an outline, so
        // that it sits just where the typed words will appear.
        TextStyle style = p_IsMultiline
            ? o_Field.view.style with { Size = 22, AlignY = 1, LineHeight = 1.15f, SmallestSize = 17, Wraps = true }
            : Kit.SignStyle with { Size = 30, AlignX = 0, HasTags = false };
        (o_Field.view.style, hint.style) = (style, style with { Color = style.Color.WithAlpha(0.5f), Outline = 0 });
        return field;
    }

    private static Node Doors(float p_Width, Action<GuildJoinType> p_OnClick, out CompGUIStateGroup o_State)
    {
        var doors = new Node("Doors", RectShape.Of(p_Width, 100)) { new HorizontalList { sharesLength = true, fillsAcross = true, spacing = 8 } };
        // Filled in the order of the doors below. The states pick from it by index, so both must
        // keep the order Open, Wait, Lock.
        List<Node> lit = [];
        foreach ((GuildJoinType type, string sprite, string strId) in new[]
        {
            (GuildJoinType.Open, "icon/door-ring-handle/Silver", Str_UI_Guild_DoorOpen), (GuildJoinType.Wait, "icon/envelope/Rose", Str_UI_Guild_DoorWait),
            (GuildJoinType.Lock, "icon/padlock/Silver", Str_UI_Guild_DoorLock),
        })
        {
            // Not hidden here; which light shows is settled when a state is applied, as Init does
            // with the guild's join type.
            var light = new Node("Lit", RectShape.Fill()) { new Image { spriteName = "Button_Gold", catchesTouches = false } };
            lit.Add(light);
            doors.Add(new Node($"{type}", RectShape.Of(100, 100))
            {
                new Image { spriteName = "Button_Violet" }, new Button { onClick = { () => p_OnClick(type) } }, light,
                Kit.Icon("Sign", RectShape.At(0.5f, 1, 0, -8, 42, 42), sprite), Kit.Localized("Name", RectShape.Band(0, 15, 32, 6), strId, _words),
            });
        }
        // The modifier applies the join type by its enum name, so these keys have to equal those
        // names. Each state names all the lights and the one to keep.
        o_State = new()
        {
            items =
            {
                [GuildUtil.StrOpen] = Kit.Only([.. lit], lit[0]), [GuildUtil.StrWait] = Kit.Only([.. lit], lit[1]),
                [GuildUtil.StrLock] = Kit.Only([.. lit], lit[2]),
            },
        };
        return doors;
    }

    /// <summary>
    /// The two buttons and their gap fill the tools exactly: 132 + 6 + 70 = 208.
    /// </summary>
    private static Node Save(string p_Name, Action p_OnSave, Action p_OnUndo) => new($"Tools{p_Name}", RectShape.Of(Tools - 8, 78))
    {
        new HorizontalList { spacing = 6 }, Kit.WordButton($"Save{p_Name}", RectShape.Of(132, 76), Str_UI_GuildPopModifyLegion_SaveButton, p_OnSave),
        Undo($"Undo{p_Name}", p_OnUndo, 76),
    };

    private static Node Undo(string p_Name, Action p_OnClick, float p_Height) =>
        Kit.SignButton(p_Name, RectShape.Of(70, p_Height), "icon/anticlockwise-rotation/Silver", p_OnClick, ButtonLook.Grey, 36);

    /// <summary>
    /// As wide as the save and undo pair of the other rows, 208, so that the fields line up.
    /// </summary>
    private static Node Buy(string p_Name, Action p_OnClick, Func<SubPlayerData_Guild, AssetCountable?> p_Price) =>
        Price(p_Name, Tools - 8, Str_UI_GuildPopModifyLegion_SaveButton, p_OnClick, p_Price, 76);

    /// <summary>
    /// Takes a function for the price and not an amount, so the button is not tied to a cost known
    /// while the tree is built. GuildPrice.Fill gets it together with the node where the prices go.
    /// </summary>
    private static Node Price(
        string p_Name, float p_Width, string p_StrId, Action p_OnClick, Func<SubPlayerData_Guild, AssetCountable?> p_Price, float p_Height = 92)
    {
        Node button = Kit.CostButton(p_Name, RectShape.Of(p_Width, p_Height), new Button { onClick = { p_OnClick } }, p_StrId, out Node prices, ButtonLook.Gold);
        return button.With(GuildPrice.Fill(prices, p_Price));
    }
}
