/*
 * Builds two popups around one kind of paged list: the members, who are marked and then handed the
 * guild or sent off, and the letters, which are accepted or refused. List joins the row container,
 * the page turner and the group; Row and Letter each start from Member and add what stands on the
 * right. The callbacks are written before the group exists, so they reach it through a function
 * that is called only on use. The group then fills each row's item, and clicks hand back that item
 * or its record.
 */
namespace ROzuredura;

/// <summary>The panels in which a guild is led: rows with a mark, and what one does with those who are marked.</summary>
internal static class GuildMemberRows
{
    private static readonly TextStyle _name = Kit.BodyStyle with { Size = 24, AlignX = 0, Wraps = false, SmallestSize = 13, HasTags = false };
    /// <summary>
    /// Must stay below _name: static fields are set in the order of the text, and this one copies
    /// _name.
    /// </summary>
    private static readonly TextStyle _note = _name with { Size = 18, Color = Kit.Ink.WithAlpha(0.8f) };
    private static readonly TextStyle _onBar = Kit.LabelStyle with { Size = 18, Wraps = false, SmallestSize = 13 };

    /// <summary>Hand over, and send off.</summary>
    public static Node Create_Office(Action<NetDataGuildMember> p_Look, out CompGUIGuildMemberViewGroup o_Group)
    {
        // The lambdas capture this local, since C# lets no lambda capture an out parameter. It is
        // null until List has returned, so no callback may run while the list is being built.
        CompGUIGuildMemberViewGroup group = null!;
        Node[] list = List(() => Row(() => group, p_Look), () => group, out o_Group, null);
        group = o_Group;
        return Kit.Pop("MemberManage", Str_UI_Guild_Members, [
            .. list,
            Buttons(
                Kit.WordButton("Delegate", RectShape.Of(280, 84), Str_UI_GuildConfirmPopup_DelegateButton,
                    () => group.FromGUI_DelegateOwnerButton_OnClick(), ButtonLook.Gold, 27),
                Kit.WordButton("Release", RectShape.Of(280, 84), Str_UI_GuildConfirmPopup_RemoveButton, () => group.FromGUI_ReleaseMemberButton_OnClick(),
                    ButtonLook.Red, 27)),
        ]).With(group);
    }

    /// <summary>Letters of those who would like to join.</summary>
    public static Node Create_Door(Action<NetDataGuildMember> p_Look, out CompGUIGuildMemberViewGroup o_Group)
    {
        CompGUIGuildMemberViewGroup group = null!;
        Node empty = Kit.Localized("Empty", RectShape.Of(560, 80), Str_UI_Guild_NoLetters, Kit.BodyStyle);
        Node[] list = List(() => Letter(() => group, p_Look), () => group, out o_Group, empty);
        group = o_Group;
        return Kit.Pop("JoinWait", Str_UI_Guild_Letters, [
            .. list,
            Buttons(Kit.WordButton("RefuseAll", RectShape.Of(380, 84), Str_UI_GuildConfirmPopup_RefuseAllTitle,
                () => group.FromGUI_JoinRefuseAllButton_OnClick(), ButtonLook.Red, 26)),
        ]).With(group);
    }

    /// <summary>
    /// p_Empty may be null: then no message is added, and the group skips it. Otherwise the group
    /// shows it only while its count is 0.
    /// </summary>
    private static Node[] List(Func<Node> p_Row, Func<CompGUIGuildMemberViewGroup> p_Group, out CompGUIGuildMemberViewGroup o_Group, Node? p_Empty)
    {
        var rows = new CompElementGroup { template = p_Row };
        Node content = Kit.Stack("Members", 6, new(2, 4, 14, 8)).With(rows),
            pages = CompGUIPageTurner.Create(RectShape.Of(592, 54), () => p_Group().Refresh(), out CompGUIPageTurner turner),
            scroll = new("List", RectShape.Of(592, 620)) { Kit.Scroll(RectShape.Fill(), content, out _) };
        if (p_Empty != null) scroll.Add(p_Empty);
        o_Group = new() { memberItemGroup = rows, pages = turner, emptyListMessageGo = p_Empty };
        return [scroll, pages];
    }

    /// <summary>
    /// 130 is kept free on the right of the name for the score and the gauge, which reach 14 + 112
    /// = 126 in from the edge. Member has to run first, as the other labels are written straight
    /// into the fields of the item it hands out.
    /// </summary>
    private static Node Row(Func<CompGUIGuildMemberViewGroup> p_Group, Action<NetDataGuildMember> p_Look)
    {
        Node row = Member(p_Group, p_Look, 130, out CompGUIGuildMemberViewItem item),
            score = Kit.Label("Score", RectShape.At(1, 0.5f, -14, 12, 112, 30), out item.activityScoreText, _name with { AlignX = 1 }),
            share = Kit.Gauge("Share", RectShape.At(1, 0.5f, -14, -18, 112, 26), "Gold", out item.activityScoreRateProgressBar),
            rate = Kit.Label("Rate", RectShape.At(1, 0.5f, -40, -17, 70, 24), out item.activityScoreRateText, _onBar with { AlignX = 1 }),
            master = Kit.Label("MasterName", RectShape.Fill(300, 50, 140, 10), out item.masterText, _note with { AlignX = 1 });
        // The percent sign is a label of its own, because SetActivityScore writes the bare number.
        return row.With(score, share, rate, Kit.Label("Percent", RectShape.At(1, 0.5f, -20, -17, 18, 24), "%", _onBar), master);
    }

    /// <summary>
    /// The two buttons reach 90 + 78 = 168 in from the right edge, hence 176 here. No score or
    /// master labels are set, and the item passes over those fields when it is filled.
    /// </summary>
    private static Node Letter(Func<CompGUIGuildMemberViewGroup> p_Group, Action<NetDataGuildMember> p_Look) =>
        Member(p_Group, p_Look, 176, out CompGUIGuildMemberViewItem item).With(
            Kit.SignButton("Accept", RectShape.At(1, 0.5f, -90, 2, 78, 70), "icon/check-mark/Leaf", () => p_Group().FromGUI_JoinAcceptButton_OnClick(item), size: 40),
            Kit.SignButton("Refuse", RectShape.At(1, 0.5f, -8, 2, 78, 70), "icon/cross-mark/Silver", () => p_Group().FromGUI_JoinRefuseButton_OnClick(item),
                ButtonLook.Red, 32));

    private static Node Member(
        Func<CompGUIGuildMemberViewGroup> p_Group, Action<NetDataGuildMember> p_Look, float p_Free, out CompGUIGuildMemberViewItem o_Item)
    {
        var mark = Kit.Icon("Mark", RectShape.Of(40, 40), "icon/check-mark/Leaf");
        // The keys have to be the item's two constants, as Init and the click on the box apply a
        // state by that name.
        var box = new CompGUIStateGroup
        {
            items =
            {
                [CompGUIGuildMemberViewItem.Checked] = new() { { mark, true } }, [CompGUIGuildMemberViewItem.NonChecked] = new() { { mark, false } },
            },
        };
        var leader = new CompGUICharIcon();
        Node face = Kit.Portrait("Face", RectShape.At(0, 0.5f, 62, 1, 74, 74), leader),
            crown = Kit.Icon("Master", RectShape.At(0, 0.5f, 54, -26, 36, 31), "icon/crown/Gold"),
            grade = Kit.Picture("Grade", RectShape.At(0, 1, 146, -10, 32, 32), out Image emblem),
            level = Kit.Label("Level", RectShape.At(0, 1, 182, -10, 46, 32), out Text levelText, _name with { Size = 21 }),
            name = Kit.Label("Name", RectShape.Fill(230, 10, p_Free, 48), out Text nameText, _name),
            contribution = Kit.Label("Contribution", RectShape.Fill(148, 50, p_Free, 10), out Text contributionText, _note);
        // A local name for the item, because the click handlers below can't capture o_Item. They
        // read the record at the click, so a row that has been filled anew passes on its present
        // member.
        CompGUIGuildMemberViewItem item = o_Item = new()
        {
            nameText = nameText, levelText = levelText, emblemImage = emblem, contributionLevelText = contributionText, checkBoxComp = box, leader = leader,
            crown = crown,
        };
        return new("Member", RectShape.Of(0, 92))
        {
            new Image { spriteName = "Panel_Row" }, new Button { onClick = { () => p_Look(item.netDataGuildMember) } }, item, box,
            new Node("Check", RectShape.At(0, 0.5f, 6, 1, 50, 50))
            {
                new Image { spriteName = "Panel_Inset" }, new Button { onClick = { () => p_Group().FromGUI_MemberItemCheckbox_OnClick(item) } }, mark,
            },
            face, crown, grade, level, name, contribution,
        };
    }

    private static Node Buttons(params ReadOnlySpan<Node> p_Buttons) =>
        new Node("Buttons", RectShape.Of(592, 88)) { new HorizontalList { spacing = 20, align = Align.Center } }.With(p_Buttons);
}
