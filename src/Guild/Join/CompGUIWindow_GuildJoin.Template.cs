/*
 * Builds the join screen's nodes and ties them to a new window. The parts come first and the
 * window after them, because its required fields need the finished parts; until then the callbacks
 * reach it through a captured variable or a getter. Guilds makes the three lists, Hit the pop for
 * a found guild and Detail the pop for a chosen one, and both flags and pops lead back to the
 * window's FromGUI methods. State groups decide which list, caption or button is seen, by string
 * keys that have to match those the window and the items apply.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_GuildJoin
{
    private static readonly TextStyle _whisper = Kit.WhisperStyle with { Size = 22 };

    [Template("GUI/Prefab/GUIWindow_GuildJoin_Prefab")]
    private static Node Template()
    {
        // Null until the window is made further down. The lambdas capture the variable and not its
        // value, so a click later finds the window, while calling one of them during the build
        // would fail on null.
        CompGUIWindow_GuildJoin window = null!;
        Node search = Kit.InputField("Find", RectShape.At(0.5f, 1, -46, -112, 560, 70), out InputField name, out Text hint),
            lens = Kit.SignButton("Search", RectShape.At(0.5f, 1, 284, -110, 82, 76), "icon/magnifying-glass/Silver",
                () => window.FromGUI_FindButtonClicked(), ButtonLook.Blue),
            caption = Kit.Localized("Caption", RectShape.At(0.5f, 1, 0, -182, 600, 26), Str_UI_Guild_FindEmpty, _whisper with { Color = Color.Of(0xFFB8A0) }),
            tabs = GuildTabRow.Create(RectShape.At(0.5f, 1, 0, -212, 690, 62), out CompGUITabGroup tabGroup,
                ("icon/heart-plus/Rose", Str_UI_Guild_ListRecommended), ("icon/door-ring-handle/Silver", Str_UI_Guild_ListOpen),
                ("icon/envelope/Rose", Str_UI_Guild_ListAsked)),
            recommended = Guilds("Recommended", () => window, out CompGUIGuildDataViewGroup recommendedList),
            open = Guilds("Open", () => window, out CompGUIGuildDataViewGroup openList),
            asked = Guilds("Asked", () => window, out CompGUIGuildDataViewGroup askedList),
            found = FoundButton(() => window.FromGUI_CreateButtonClicked()),
            hit = Hit(() => window, out CompGUIGuildDataViewItem hitItem),
            detail = Detail(() => window, out CompGUIGuildDataDetail detailView),
            editor = GuildEditor.Create(out CompGUIGuildDataModifier modifier, () => window.FromGUI_InfoModifierModifyButtonClicked());
        hint.Node.Add(new JGuiLocalization { strId = Str_UI_Guild_FindHint });
        name.characterLimit = 20;
        // Submitting the field takes the same path as the lens button, so both check for empty
        // text in one place.
        name.onSubmit.Add(_ => window.FromGUI_FindButtonClicked());
        // The three lists share one place on the screen, and each tab state is built from this
        // array with one of them chosen. A new list has to be added here as well, or the other
        // states would not account for it.
        Node[] lists = [recommended, open, asked];
        // The keys below are a contract: the caption group answers to CaptionOff and "Input Not
        // Exist", the list group to the three strings in _lists. A key changed on one side only no
        // longer finds its state.
        window = new()
        {
            hudOptionData = new(true),
            tabDatas = GuildTabs.Outside, dataModifierComp = modifier, guildInfoDetailPop = detailView, findInputField = name, findGuildPop = hit,
            findGuildDataViewItemComp = hitItem, compGUITabGroup = tabGroup,
            recommandViewGroupComp = recommendedList, openViewGroupComp = openList, waitViewGroupComp = askedList,
            findCaptionStateGroupComp = new()
            {
                items = { [CaptionOff] = new() { { caption, false } }, ["Input Not Exist"] = new() { { caption, true } } },
            },
            viewListTabStateGroupComp = new()
            {
                items =
                {
                    [GuildUtil.StrRecommand] = Kit.Only(lists, recommended), [GuildUtil.StrOpen] = Kit.Only(lists, open),
                    [GuildUtil.StrWait] = Kit.Only(lists, asked),
                },
            },
        };
        // The window and its two state groups are put on the root node beside the visible parts.
        // The editor, the found guild and the detail pop stand outside the column, so the column
        // does not lay them out.
        return new("GuildJoin", RectShape.Fill())
        {
            window, window.findCaptionStateGroupComp, window.viewListTabStateGroupComp, Kit.Scene("Scene_Clearing", out _),
            new Node("Column", Kit.Column()) { Kit.ScreenTitle(Str_UI_MainMenu_Guild), search, lens, caption, tabs, recommended, open, asked, found },
            hit, detail, editor,
        };
    }

    /// <summary>
    /// Takes a getter for the window, because the window does not exist yet when the lists are
    /// built.
    /// </summary>
    private static Node Guilds(string p_Name, Func<CompGUIWindow_GuildJoin> p_Window, out CompGUIGuildDataViewGroup o_List)
    {
        // The page turner needs a callback into the list, and the list needs the page turner. This
        // local breaks the circle: the callback captures it now and it is filled below. The out
        // parameter could not serve, since C# lets no lambda capture one.
        CompGUIGuildDataViewGroup list = null!;
        var flags = new CompElementGroup { template = () => Flag(p_Window) };
        // Three flags across take 3 x 224 + 2 x 8 = 688 units. A full page of ten needs four rows,
        // 4 x 306 + 3 x 12 = 1260 high, which is why the grid sits in a scroll view.
        var line = new Node("Guilds", RectShape.Band(1, 0, 0))
        {
            new GridList { cellSize = new(GuildFlag.Width, GuildFlag.Height), columns = 3, spacing = new(8, 12), align = Align.Upper, fitsContent = true }, flags,
        };
        // The node name is also the end of a string id: "Open" asks for
        // Str_UI_Guild_NoGuilds_Open. Whoever renames a list has to rename its text too.
        Node pages = CompGUIPageTurner.Create(RectShape.Band(0, 0, 56), () => list.Refresh(), out CompGUIPageTurner turner),
            empty = Kit.Localized("Empty", RectShape.Of(560, 90), $"Str_UI_Guild_NoGuilds_{p_Name}", _whisper with { Size = 26 });
        Node scroll = Kit.Scroll(RectShape.Fill(0, 0, 0, 58), line, out ScrollView view);
        list = o_List = new() { itemGroup = flags, listEmptyMessageItem = empty, pages = turner, scroll = view };
        return new(p_Name, RectShape.Fill(8, 284, 8, Kit.HudBottom + 122)) { o_List, scroll, pages, empty };
    }

    /// <summary>
    /// The getter is called inside the callbacks, so the window is looked up at the click and not
    /// while the flag is made. The lists and the found pop share these three ways back.
    /// </summary>
    private static Node Flag(Func<CompGUIWindow_GuildJoin> p_Window) => GuildFlag.Create(
        item => p_Window().FromGUI_GuildInfoDetailButton_OnClick(item), guild => p_Window().FromGUI_JoinButton_OnClicked(guild),
        guild => p_Window().FromGUI_JoinCancelButton_OnClicked(guild));

    private static Node FoundButton(Action p_OnClick)
    {
        Node button = Kit.CostButton(
            "Found", RectShape.At(0.5f, 0, 0, Kit.HudBottom + 12, 420, 104), new Button { onClick = { p_OnClick } },
            Str_UI_GuildConfirmPopup_CreateGuildTitle, out Node prices, ButtonLook.Gold);
        // GuildPrice.Fill puts the view among the prices and returns the component, which has to
        // be added to the button as well: it sets the price when it is enabled there.
        return button.With(Kit.Icon("Sign", RectShape.At(0, 0.5f, 16, 5, 72, 72), "icon/vertical-banner/Rose").With(Kit.Sway(5, 2.2f)))
            .With(GuildPrice.Fill(prices, static guild => guild.GetFoundingCostAsset()));
    }

    /// <summary>The banner that was looked for, large before the others.</summary>
    private static Node Hit(Func<CompGUIWindow_GuildJoin> p_Window, out CompGUIGuildDataViewItem o_Item)
    {
        // Starts inactive. CR_Server_SearchGuild fills the flag and then switches this node on.
        Node flag = Flag(p_Window), pop = new("FoundGuild", RectShape.Fill(), active: false) { new CompGUIPop(), Kit.Cover(out Node cover, 0.7f) };
        // GuildFlag.Create puts the item on the flag's root node, so it is there to be found. The
        // window gets it as findGuildDataViewItemComp.
        o_Item = flag.Get<CompGUIGuildDataViewItem>()!;
        // A tap on the cover around the banner closes the pop.
        cover.Add(new Button { onClick = { () => pop.SetActive(false) } });
        Animator motion = Kit.PopMotion();
        motion.StateOnEnable = "Show";
        var frame = new Node("Frame", RectShape.Of(GuildFlag.Width, GuildFlag.Height)) { flag };
        // Makes the flag 224 x 1.7 = 380.8 wide and 306 x 1.7 = 520.2 high, without a second
        // layout to keep.
        frame.LocalScale = new(1.7f, 1.7f, 1);
        return pop.With(new Node("Found", RectShape.Fill()) { new UiGroup(), motion, Kit.Rays(RectShape.Of(900, 900)), frame });
    }

    /// <summary>
    /// Adds to the shared guild letter what this screen needs: a row where a join button, a cancel
    /// button or a line of refusal is shown. GuildDetail.Create knows nothing of these, as its
    /// state group for them is optional.
    /// </summary>
    private static Node Detail(Func<CompGUIWindow_GuildJoin> p_Window, out CompGUIGuildDataDetail o_Detail)
    {
        Node ask = Kit.WordButton("Join", RectShape.Of(300, 92), Str_UI_GuildConfirmPopup_RequestSignUpButton, new Button(), size: 32),
            cancel = Kit.WordButton("Cancel", RectShape.Of(300, 92), Str_UI_Guild_TakeBack, new Button(), ButtonLook.Violet, 28),
            shut = Kit.Localized("Shut", RectShape.Of(560, 92), Str_UI_Guild_PopConfirmNoWantSignUpGuildFailMsg, Kit.BodyStyle);
        Node pop = GuildDetail.Create(out o_Detail, new Node("Buttons", RectShape.Of(580, 92)) { ask, cancel, shut });
        // A lambda cannot capture an out parameter, so the click handlers below use this local for
        // the same object.
        CompGUIGuildDataDetail detail = o_Detail;
        Node[] looks = [ask, cancel, shut];
        // Has to be set before the first Init of the detail, which skips the group while it is
        // null. The keys must equal the names in JoinStateType, because Init applies the enum
        // value as text.
        detail.joinButtonStateGroup = new()
        {
            items =
            {
                [GuildUtil.StrJoin] = Kit.Only(looks, ask), [GuildUtil.StrCancel] = Kit.Only(looks, cancel), [GuildUtil.StrDisable] = Kit.Only(looks, shut),
            },
        };
        // Reads the guild at the click, so the one button serves whichever guild was last given to
        // Init.
        ask.Get<Button>()!.onClick.Add(() => p_Window().FromGUI_JoinButton_OnClicked(detail.netDataGuild));
        cancel.Get<Button>()!.onClick.Add(() => p_Window().FromGUI_JoinCancelButton_OnClicked(detail.netDataGuild));
        return pop.With(detail.joinButtonStateGroup);
    }
}
