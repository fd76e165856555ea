/*
 * Builds the window for uncommon dragons: the team's figures above a sheet with power, orders,
 * places, filter and lines, and a pop-up of books over it. Build joins the nodes and stores those
 * that Refresh writes to, such as teamPowerText, stateGroup and deckItemGroup. Line, Slot and Book
 * are given to element groups as templates, which make rows, places and icons from them.
 */
namespace ROzuredura;

/// <summary>The team on top, below it the lines that it is chosen from.</summary>
public sealed partial class CompGUIWindow_UncommonDragonManage
{
    private const float SlotSize = 92;

    [Template("GUI/Prefab/GUIWindow_UncommonDragonManage_Prefab")]
    private static Node UncommonDragonManage() => new CompGUIWindow_UncommonDragonManage
    {
        hudOptionData = new(true, AssetId.Asset_Gold, AssetId.Asset_Gem),
        tabDatas = DragonTabs.Create(), selectedTabIndex = 1,
    }.Build();

    private Node Build()
    {
        // Needed before the sheet is put together, since both the scrolled stack and the
        // nobodyFits message are built around this group.
        evolSetItemGroup = new CompElementGroup { template = Line };
        Node lines = Kit.Stack("Lines", 10, new(6, 4, 14, 20)).With(evolSetItemGroup);
        // Shows pictures from the character table, not from the player's dragons, as there are
        // none yet. Taking just index 0 keeps later stages of a line from appearing beside its
        // first.
        nobodyYet = new("NobodyYet", RectShape.Fill(24, 270, 24, 20))
        {
            Kit.Localized("Words", RectShape.Band(1, 0, 90, 20), Str_UI_DragonList_NobodyYet, Kit.BodyStyle),
            CompGUIStrangers.Create(RectShape.Fill(0, 110, 0, 0), 96, static table => table.Get_SubTable<SubTable_Character>()
                .Get_ItemList(CharacterType.Uncommon).Where(static dragon => dragon.IndexInEvolutionSet == 0).Select(static dragon => dragon.iconName)),
        };
        // Making this array also assigns filterDropdown, listScroll and nobodyFits, and the
        // methods called in it assign further fields. Refresh therefore cannot run before Build.
        Node[] sheet =
        [
            Power(), Orders(), Team(), DragonTabs.Filter(out filterDropdown), DragonTabs.Order(OnAlignDropDownValueChanged),
            Kit.Scroll(RectShape.Fill(14, 260, 14, 14), lines, out listScroll), nobodyYet, nobodyFits = DragonTabs.Nobody(evolSetItemGroup),
        ];
        return new Node("UncommonDragonManage", RectShape.Fill()) { this }
            .With(DragonTabs.Stand_Above(0.77f, out teamGroup, sheet))
            .With(popBooks = Books());
    }

    /// <summary>
    /// The number has 200 - 50 - 14 = 136 of width and may not wrap, so a long one shrinks from
    /// size 24 down to 13.
    /// </summary>
    private Node Power() => new("Power", RectShape.At(0, 1, 20, -24, 200, 50))
    {
        new Image { spriteName = "Pill" },
        Kit.Icon("Sign", RectShape.At(0, 0.5f, 8, 1, 38, 38), "Damage"),
        Kit.Label("Number", RectShape.Fill(50, 2, 14, 4), out teamPowerText, Kit.LabelStyle with { Size = 24, Wraps = false, SmallestSize = 13 }),
    };

    /// <summary>Changing the team begins and ends here.</summary>
    private Node Orders()
    {
        Node edit = Kit.WordButton("Edit", RectShape.At(1, 0.5f, 0, 0, 190, 64), Str_UI_TeamEdit_Edit, OnEditDeckButtonClicked);
        Node save = Kit.WordButton("Save", RectShape.At(1, 0.5f, 0, 0, 190, 64), Str_Word_Save, OnConfirmDeckButtonClicked, ButtonLook.Gold);
        Node hint = Kit.Localized("Hint", RectShape.Fill(0, 0, 206, 0), Str_UI_TeamEdit_Hint, DragonTabs.Note with { Size = 19, Wraps = true })
            .With(new CompTutorialQuestDisallow { disallowQuestBar = false }); // whom the arrow points at would leave the team when touched
        // popBooks is looked up at the touch and not here: Build assigns it after the sheet with
        // this button has been made.
        Node books = Kit.SignButton(
            "Books", RectShape.At(1, 0.5f, -204, 0, 76, 64), "icon/spell-book/Amber", () => popBooks!.SetActive(true), ButtonLook.Violet, 44);
        Node[] parts = [hint, books, edit, save];
        // Edit and Save take the same spot, so exactly one of them may show. The hint keeps 206
        // free on the right for the Save button, which is 190 wide.
        stateGroup = new() { items = { ["Normal"] = Kit.Only(parts, books, edit), ["EditDeck"] = Kit.Only(parts, hint, save) } };
        return new Node("Orders", RectShape.At(1, 1, -20, -16, 450, 66)) { stateGroup }.With(parts);
    }

    private Node Team() => new("Team", RectShape.Band(1, -92, SlotSize, 16))
    {
        new HorizontalList { spacing = 11, align = Align.Center },
        (deckItemGroup = new CompElementGroup { template = Slot }),
    };

    /// <summary>
    /// Puts three faces into one place, of which iconStateGroup shows one: the dragon, the sign of
    /// a free place or the padlock.
    /// </summary>
    private Node Slot()
    {
        var shake = new CompGUIShake();
        Node skills = Kit.Noti(), evolution = Kit.GrowthNoti();
        var item = new CompGUIManageDeckItem
        {
            charIcon = new CompGUICharacter(), iconStateGroup = new CompGUIStateGroup(), shakeEffect = shake,
            enableSkillUpNoti = skills.Get<JNoti>(), enableEvolUpNoti = evolution.Get<JNoti>(),
            deleteIcon = Kit.RemovalMark(),
        };
        Node face = Kit.Portrait("Face", RectShape.Of(SlotSize, SlotSize), item.charIcon).With(shake);
        Node padlock = Empty("Lock", 44, "icon/padlock/Silver", static () => Refusal.Pop_Plain(Str_UI_TeamEdit_FailLocked));
        // Touching a free place does the same as the Edit button. If the team is already being
        // edited, it just draws again.
        Node free = Empty("Free", 40, "icon/health-normal/Leaf", OnEditDeckButtonClicked);
        Node[] parts = [face, padlock, free];
        // The keys must match what GetDeckItemStateName returns. The removal mark and the two
        // notices are not among the parts, so Refresh_Deck has to set them itself for an empty
        // place.
        item.iconStateGroup.items = new() { ["Char"] = Kit.Only(parts, face), ["Slot"] = Kit.Only(parts, free), ["Lock"] = Kit.Only(parts, padlock) };
        return new Node("Slot", RectShape.Of(SlotSize, SlotSize))
        {
            new Image { spriteName = "Panel_RowDark" }, item, item.iconStateGroup,
            new Button { onClick = { () => OnDeckItemButtonClicked(item) } },
        }.With(parts).With(item.deleteIcon, skills, evolution);

        // An empty place invites to fill it, and a locked one tells who opens it.
        static Node Empty(string name, float size, string icon, Action onClick) => new(name, RectShape.Fill())
        {
            new Button { onClick = { onClick } }, Kit.Icon("Sign", RectShape.Of(size, size), icon),
        };
    }

    /// <summary>Every line there is; touching one opens what the book tells of it.</summary>
    private Node Books()
    {
        // The same group hangs on the shelf and is handed to the view below, which is set to
        // uncommon dragons.
        var icons = new CompElementGroup { template = Book };
        // The band starts with a height of 0 because the grid fits itself to its content, which
        // gives the scroll its length.
        Node shelf = new("Shelf", RectShape.Band(1, 0, 0))
        {
            new GridList { cellSize = new(104), spacing = new(12), padding = new(8, 8, 14, 8), align = Align.Upper, fitsContent = true },
            icons,
            new CompGUIViewEvolSetGroup { characterType = CharacterType.Uncommon, evolsetGroup = icons },
        };
        return Kit.Pop("Books", Str_UI_DragonList_Book, new Node("Shelves", RectShape.Of(0, 640)) { Kit.Scroll(RectShape.Fill(), shelf, out _) });
    }

    private Node Book()
    {
        // Captured by the button in place of a line, so the touch opens whatever line the icon
        // holds at that moment.
        var deliver = new CompGUIDeliver();
        var known = new CompGUIViewEvolSetCountState();
        // Kit.Absence offers three states, but this view uses two, so the third is discarded.
        return Kit.PortraitOfViews("Book", RectShape.Of(104, 104))
            .With(deliver, known, new Button { onClick = { () => OnBookIconButtonClicked(deliver) } })
            .With(Kit.Absence(out known.hasState, out known.zeroState, out _));
    }
}
