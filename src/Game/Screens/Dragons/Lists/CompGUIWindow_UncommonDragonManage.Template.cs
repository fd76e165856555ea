/*
 * Builds the screen for the uncommon dragons: the team with its power and orders on top, two
 * dropdowns under it, then the scrolling lines, and a pop with the books over it all.
 * UncommonDragonManage creates the window with tab 1 selected and Build puts the parts together.
 * Lines, team slots and book icons are templates, made when their groups are filled. While
 * building, the methods also set the window's fields, such as stateGroup, filterDropdown and
 * popBooks, through which the screen is changed later.
 */
namespace ROzuredura;

/// <summary>The team on top, below it the lines that it is chosen from.</summary>
public sealed partial class CompGUIWindow_UncommonDragonManage
{
    /// <summary>
    /// Used for the height of the team band as well as for the slot and the face in it, so they
    /// grow together. The band begins 92 below the top and ends at 184, ten above the dropdowns.
    /// </summary>
    private const float SlotSize = 92;

    [Template("GUI/Prefab/GUIWindow_UncommonDragonManage_Prefab")]
    private static Node UncommonDragonManage() => new CompGUIWindow_UncommonDragonManage
    {
        hudOptionData = new(true, AssetId.Asset_Gold, AssetId.Asset_Gem),
        tabDatas = DragonTabs.Create(), selectedTabIndex = 1,
    }.Build();

    private Node Build()
    {
        evolSetItemGroup = new CompElementGroup { template = Line };
        // The 260 at the top keeps the list clear of the parts above it: the dropdowns begin at
        // 194 and are 58 high, so they end at 252.
        Node lines = Kit.Scroll(RectShape.Fill(14, 260, 14, 14), Kit.Stack("Lines", 10, new(6, 4, 14, 20)).With(evolSetItemGroup), out _);
        return new Node("UncommonDragonManage", RectShape.Fill()) { this }
            .With(DragonTabs.Stand_Above(0.77f, out teamGroup, Power(), Orders(), Team(), Filter(), Order(), lines))
            .With(popBooks = Books());
    }

    private Node Power() => new("Power", RectShape.At(0, 1, 20, -24, 200, 50))
    {
        new Image { spriteName = "Pill" },
        Kit.Icon("Sign", RectShape.At(0, 0.5f, 8, 1, 38, 38), "Damage"),
        Kit.Label("Number", RectShape.Fill(50, 2, 14, 4), out teamPowerText, Kit.LabelStyle with { Size = 24, Wraps = false, SmallestSize = 13 }),
    };

    /// <summary>Changing the team begins and ends here.</summary>
    private Node Orders()
    {
        // Edit and Save lie in the same place, as the states below show only one of them at a
        // time.
        Node edit = Kit.Button("Edit", RectShape.At(1, 0.5f, 0, 0, 190, 64), OnEditDeckButtonClicked).With(Words("Str_UI_TeamEdit_Edit"));
        Node save = Kit.Button(
            "Save", RectShape.At(1, 0.5f, 0, 0, 190, 64), OnConfirmDeckButtonClicked, look: ButtonLook.Gold).With(Words("Str_Word_Save"));
        // The 206 on the right leaves room for the button of 190 and a gap of 16.
        Node hint = Kit.Localized("Hint", RectShape.Fill(0, 0, 206, 0), "Str_UI_TeamEdit_Hint", DragonTabs.Note with { Size = 19, Wraps = true });
        // popBooks is still unset when this runs, because Build calls Books after Orders. The
        // lambda reads the field at the click, when it has its value.
        Node books = Kit.Button("Books", RectShape.At(1, 0.5f, -204, 0, 76, 64), () => popBooks!.SetActive(true), look: ButtonLook.Violet)
            .With(Kit.Icon("Sign", RectShape.At(0.5f, 0.5f, 0, 4, 44, 44), "icon/spell-book/Amber"));
        // While the team is edited the hint takes the place of the books button. Both states name
        // all four nodes, so nothing is left over from the state before.
        stateGroup = new()
        {
            items =
            {
                ["Normal"] = new() { { edit, true }, { save, false }, { hint, false }, { books, true } },
                ["EditDeck"] = new() { { edit, false }, { save, true }, { hint, true }, { books, false } },
            },
        };
        return new("Orders", RectShape.At(1, 1, -20, -16, 450, 66)) { stateGroup, hint, books, edit, save };
    }

    private Node Team() => new("Team", RectShape.Band(1, -92, SlotSize, 16))
    {
        new HorizontalList { spacing = 11, align = Align.Center },
        (deckItemGroup = new CompElementGroup { template = Slot }),
    };

    /// <summary>
    /// The chosen text goes to filterDropdown, not to the dropdown's own caption as in Order. Name
    /// and count have colours of their own, and these are the same whether an entry is selected or
    /// not.
    /// </summary>
    private Node Filter()
    {
        Node menu = Kit.Dropdown("Filter", RectShape.At(0, 1, 20, -194, 322, 58), out Dropdown list, out Text chosen);
        filterDropdown = new()
        {
            dropdown = list, selectedText = chosen, nameColor = Color.White, selectedNameColor = Color.White,
            countColor = Color.Of(0xFFE08A), selectedCountColor = Color.Of(0xFFE08A),
        };
        return menu.With(filterDropdown);
    }

    private Node Order()
    {
        Node menu = Kit.Dropdown("Order", RectShape.At(1, 1, -20, -194, 322, 58), out Dropdown list, out Text chosen);
        // No other component writes the chosen text here, so the dropdown gets it as its caption.
        list.caption = chosen;
        var order = new CompGUICharAlignDropdown { dropdown = list };
        order.OnSelected.Add(OnAlignDropDownValueChanged);
        return menu.With(order);
    }

    /// <summary>
    /// Makes one place of the team. The three states show one of face, padlock and free sign, and
    /// the two growth marks are outside them, reached through the item instead.
    /// </summary>
    private Node Slot()
    {
        var character = new CompGUICharacter();
        var states = new CompGUIStateGroup();
        var button = new Button();
        var shake = new CompGUIShake();
        Node face = Kit.Portrait("Face", RectShape.Of(SlotSize, SlotSize), character).With(shake);
        Node padlock = Kit.Icon("Lock", RectShape.Of(44, 44), "icon/padlock/Silver");
        Node free = Kit.Icon("Free", RectShape.Of(40, 40), "icon/health-normal/Leaf");
        Node skills = Kit.Noti(), evolution = Kit.GrowthNoti();
        var item = new CompGUIManageDeckItem
        {
            charIcon = character, iconStateGroup = states, shakeEffect = shake, enableSkillUpNoti = skills.Get<JNoti>(),
            enableEvolUpNoti = evolution.Get<JNoti>(),
        };
        button.onClick.Add(() => OnDeckItemButtonClicked(item));
        // Only a place with a dragon in it has its button on, so touching an empty or a shut place
        // does not call OnDeckItemButtonClicked.
        states.items["Char"] = new() { { face, true }, { padlock, false }, { free, false }, { button, true } };
        states.items["Slot"] = new() { { face, false }, { padlock, false }, { free, true }, { button, false } };
        states.items["Lock"] = new() { { face, false }, { padlock, true }, { free, false }, { button, false } };
        return new("Slot", RectShape.Of(SlotSize, SlotSize))
        {
            new Image { spriteName = "Panel_RowDark" }, item, states, button, free, padlock, face, skills, evolution,
        };
    }

    /// <summary>Every line there is; touching one opens what the book tells of it.</summary>
    private Node Books()
    {
        // The same group is put on the shelf and given to the view group as evolsetGroup, so what
        // the view group fills appears on the shelf.
        var icons = new CompElementGroup { template = BookIcon };
        // The height starts at 0 and comes from fitsContent, which lets the shelf grow with its
        // icons and gives the scroll its range. The cells of 104 match the size of BookIcon.
        Node shelf = new("Shelf", RectShape.Band(1, 0, 0))
        {
            new GridList { cellSize = new(104), spacing = new(12), padding = new(8, 8, 14, 8), align = Align.Upper, fitsContent = true },
            icons,
            new CompGUIViewEvolSetGroup { characterType = CharacterType.Uncommon, evolsetGroup = icons },
        };
        return Kit.Pop("Books", "Str_UI_DragonList_Book", new Node("Shelves", RectShape.Of(0, 640)) { Kit.Scroll(RectShape.Fill(), shelf, out _) });
    }

    private Node BookIcon()
    {
        // The deliver ties the icon to its line: the handler receives it and not the line itself.
        // Only two looks of Kit.Absence are used here, and the third is discarded.
        var (deliver, button, known) = (new CompGUIDeliver(), new Button(), new CompGUIViewEvolSetCountState());
        button.onClick.Add(() => OnBookIconButtonClicked(deliver));
        return Kit.PortraitOfViews("Book", RectShape.Of(104, 104))
            .With(deliver, button, known)
            .With(Kit.Absence(out known.hasState, out known.zeroState, out _));
    }

    private static Node Words(string p_StrId) =>
        Kit.Localized("Words", RectShape.Fill(12, 4, 12, 12), p_StrId, Kit.LabelStyle with { Size = 24, Wraps = false, SmallestSize = 13 });
}
