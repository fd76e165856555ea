/*
 * Builds the guild window's node tree in code and ties it to the window component. Template first
 * makes the parts, whose helpers hand back the texts and groups through out parameters, then
 * creates the window from them, and finally returns the root that holds scene, column and pops.
 * Click handlers reach the window through a captured variable that is filled late, so none of them
 * may run while the tree is still being built. Which of the leaders' buttons are visible is left
 * to compRoleTypeState, which is set up here and applied when the server answers.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_GuildMain
{
    /// <summary>
    /// HasTags is off here, as for the member names and the chat words, which players write
    /// themselves too.
    /// </summary>
    private static readonly TextStyle _notice = Kit.BodyStyle with { Size = 23, Italic = true, Wraps = true, SmallestSize = 14, HasTags = false, LineHeight = 1.1f };

    [Template("GUI/Prefab/GUIWindow_GuildMain_Prefab")]
    private static Node Template()
    {
        // Assigned only after the parts exist. The lambdas capture the variable and not its
        // present value, so a click finds the finished window. Office and Sheet take a Func for
        // the same reason: passing window itself would hand them null.
        CompGUIWindow_GuildMain window = null!;
        Node scene = Kit.Scene("Scene_Fireside", out Node clearing);
        clearing.Add(GuildBanner.Create(Kit.Spot(262, 220, 196, 246), out CompGUIGuildEmblemViewGroup emblem));
        // The circle adds its seats, fire and own node to the clearing in its constructor, which
        // is why it does not appear in the tree below.
        GuildCircle circle = new(clearing, member => window.FromGUI_PlayerDetailButton_OnClick(member));
        // The order of these declarations matters: gear opens office, and help opens rewards,
        // through the node itself, so each target is declared before its user. Whatever needs the
        // window goes through the captured variable instead.
        Node title = Kit.ScreenTitle(out Text name), office = Office(() => window, out Node[] decisions),
            rankSign = Sign("Rank", 0, "icon/podium/Gold", out Text rank), memberSign = Sign("Members", 1, "icon/three-friends/Sky", out Text count),
            chat = Kit.SignButton("Chat", RectShape.At(0, 1, 24, -204, 84, 76), "icon/chat-bubble/Sky", Open_Chat, ButtonLook.Blue),
            letters = Kit.SignButton("Letters", RectShape.At(1, 1, -24, -290, 84, 76), "icon/envelope/Rose",
                () => window.FromGUI_GuildJoinWaitButton_OnClick(), ButtonLook.Violet),
            gear = Kit.SignButton("Office", RectShape.At(1, 1, -24, -204, 84, 76), "icon/cog/Silver", () => office.SetActive(true), ButtonLook.Grey),
            track = CompGUIGuildMarathonRewardGroup.Create(
                RectShape.Band(0, 238, 172, 6), () => window.marathonRewardHelpPopGo.SetActive(true), out CompGUIGuildMarathonRewardGroup marathon),
            sheet = Sheet(() => window, out Node pen, out Text notice, out InputField noticeField, out Node noticeButtons, out CompGUIGuildMemberViewGroup members),
            manage = GuildMemberRows.Create_Office(member => window.FromGUI_PlayerDetailButton_OnClick(member), out CompGUIGuildMemberViewGroup manageList),
            wait = GuildMemberRows.Create_Door(member => window.FromGUI_PlayerDetailButton_OnClick(member), out CompGUIGuildMemberViewGroup waitList),
            rewards = GuildSeasonRewards.Create(out Text reset), editor = GuildEditor.Create(out CompGUIGuildDataModifier modifier),
            help = Help(() => rewards.SetActive(true), out Text helpText),
            news = NewSeason(() => window.FromGUI_NewSeasonPopConfirm()), card = CompGUIUserRankItem.Card("MemberCard", out CompGUIUserRankItem memberCard);
        // The five nodes that depend on the member's role: pen, letters and the three decisions.
        // From this set the states below give the Owner all, the Admin the letters alone and the
        // Normal member none. The state keys must equal the GuildRoleType names, because
        // ChangeCompRoleTypeState applies the enum value as a string.
        Node[] leaders = [pen, letters, .. decisions];
        // The parent of the notice text is the Notice node from Sheet, which also holds the pen,
        // so hiding noticeTextGo removes both during an edit. This needs Sheet to have placed the
        // label already, as Parent is read at once.
        window = new()
        {
            hudOptionData = new(true), tabDatas = GuildTabs.Inside, selectedTabIndex = (int)TabType_Main.Main,
            compGuildMemberGroup = members, compGuildMemberManage = manageList, compGuildJoinWaitManage = waitList, memberManagePop = manage, joinWaitPop = wait,
            newSeasonPopGo = news, activitySeasonRewardInfoPop = rewards, marathonRewardHelpPopGo = help, officePop = office, rewardInforBottomMsgText = reset,
            marathonRewardHelpDesc = helpText, nameText = name, noticeText = notice, guildMemberCountText = count, guildActivityRankText = rank,
            guildModifierComp = modifier, compEmblemGroup = emblem, noticeTextGo = notice.Node.Parent!, noticeModifyButtonGroupGo = noticeButtons,
            noticeInputField = noticeField, guildJoinWaitButtonGo = letters, compMarathonReward = marathon, circle = circle, playerDetailComp = memberCard,
            compRoleTypeState = new()
            {
                items = { ["Owner"] = Kit.Only(leaders, leaders), ["Admin"] = Kit.Only(leaders, letters), ["Normal"] = Kit.Only(leaders) },
            },
        };
        // Later siblings cover earlier ones. The card therefore follows the office, manage and
        // wait pops, so that a member touched in a list appears above that list, and rewards
        // follows help, from which it is opened. Room stops at the HUD's edge, and the column is
        // at least as high as what remains of 1280.
        return new("GuildMain", RectShape.Fill())
        {
            window, window.compRoleTypeState, scene,
            new Node("Room", RectShape.Fill(0, 0, 0, Kit.HudBottom))
            {
                new Node("Column", Kit.Column()) { new CompGUIFitHeight { leastHeight = 1280 - Kit.HudBottom } }
                    .With(title, rankSign, memberSign, chat, letters, gear, track, sheet),
            },
            office, manage, wait, card, help, rewards, news, editor,
        };
    }

    /// <summary>
    /// p_Side is the horizontal anchor, 0 for left and 1 for right, and the margin mirrors with it:
    /// 14 - 28 * 0 = 14, and 14 - 28 * 1 = -14.
    /// </summary>
    private static Node Sign(string p_Name, float p_Side, string p_Icon, out Text o_Words) => new(p_Name, RectShape.At(p_Side, 1, 14 - 28 * p_Side, -112, 156, 74))
    {
        new Image { spriteName = "Panel_RowDark", catchesTouches = false }, Kit.Icon("Icon", RectShape.At(0, 0.5f, 10, 1, 52, 52), p_Icon),
        Kit.Label("Words", RectShape.Fill(64, 6, 10, 8), out o_Words, Kit.TitleStyle with { Size = 30, Wraps = false, SmallestSize = 18 }),
    };

    /// <summary>The notice, and a picture of everybody below it.</summary>
    private static Node Sheet(
        Func<CompGUIWindow_GuildMain> p_Window, out Node o_Pen, out Text o_Notice, out InputField o_Field, out Node o_Buttons,
        out CompGUIGuildMemberViewGroup o_Members)
    {
        // Group and page turner need each other: the turner calls Refresh on the group, and the
        // group is given the turner. The captured variable breaks the circle, provided that the
        // turner does not call back before the group is assigned below.
        CompGUIGuildMemberViewGroup group = null!;
        var cards = new CompElementGroup { template = () => Card(member => p_Window().FromGUI_PlayerDetailButton_OnClick(member)) };
        // Pinned to the left edge and as wide as its cards through fitsContent; that growing width
        // is what the ScrollView moves sideways.
        var line = new Node("Line", new RectShape { AnchorMax = new(0, 1), Pivot = new(0, 0.5f) })
        {
            new HorizontalList { spacing = 8, padding = new(4, 2, 4, 2), fitsContent = true }, cards,
        };
        // The field's offsets are set by hand right after this, so that it ends 190 before the
        // right edge. The two notice buttons take 18 + 164 = 182 of that, which leaves a gap of 8.
        Node pages = CompGUIPageTurner.Create(RectShape.At(1, 1, -20, 40, 210, 52), () => group.Refresh(), out CompGUIPageTurner turner),
            field = Kit.InputField("NoticeField", RectShape.Band(1, -12, 56, 0), out o_Field, out _);
        (field.Rect!.OffsetMin, field.Rect.OffsetMax) = (new(18, -68), new(-190, -12));
        // Bounds what Apply can send as a notice.
        o_Field.characterLimit = 80;
        group = o_Members = new() { memberItemGroup = cards, pages = turner };
        o_Pen = Kit.SignButton("Write", RectShape.At(1, 0.5f, 0, 0, 58, 54), "icon/quill-ink/Silver",
            () => p_Window().FromGUI_NoticeModifyButton_OnClick(), ButtonLook.Violet, 32);
        // Notice and input field share the same strip at the top, 56 high, and
        // SetActiveNoticeModify shows one or the other. The buttons fill their group exactly: 78 +
        // 8 + 78 = 164.
        return new("Sheet", RectShape.Band(0, -4, 240, 6))
        {
            new Image { spriteName = "Panel_Cream" }, o_Members,
            new Node("Notice", RectShape.Band(1, -12, 56, 18)) { Kit.Label("Words", RectShape.Fill(40, 0, 62, 0), out o_Notice, _notice), o_Pen }, field,
            (o_Buttons = new Node("NoticeButtons", RectShape.At(1, 1, -18, -12, 164, 56))
            {
                new HorizontalList { spacing = 8 },
                Kit.SignButton("Apply", RectShape.Of(78, 56), "icon/check-mark/Leaf", () => p_Window().FromGUI_NoticeModifyApplyButton_OnClick(), size: 32),
                Kit.SignButton("Undo", RectShape.Of(78, 56), "icon/anticlockwise-rotation/Silver",
                    () => p_Window().FromGUI_NoticeModifyUndoButton_OnClick(), ButtonLook.Grey, 32),
            }),
            new Node("List", RectShape.Fill(16, 70, 16, 14)) { new UiClip(), new ScrollView { content = line, horizontal = true, vertical = false }, line }, pages,
        };
    }

    /// <summary>
    /// Builds an empty card; the texts and images go to CompGUIGuildMemberViewItem, which keeps
    /// them together with its member. The click reads the item's member at the moment of the touch,
    /// so a card that is given another member opens the new one.
    /// </summary>
    private static Node Card(Action<NetDataGuildMember> p_OnClick)
    {
        TextStyle small = Kit.BodyStyle with { Size = 18, Wraps = false, SmallestSize = 10, HasTags = false };
        var leader = new CompGUICharIcon();
        Node name = Kit.Label("Name", RectShape.Band(1, -5, 24, 6), out Text nameText, small),
            level = Kit.Label("Level", RectShape.At(1, 1, -4, -28, 36, 24), out Text levelText, Kit.LabelStyle with { Size = 18 }),
            grade = Kit.Picture("Grade", RectShape.At(0, 1, 3, -28, 30, 30), out Image emblem),
            crown = Kit.Icon("Master", RectShape.At(0.5f, 0.5f, -34, -28, 40, 34), "icon/crown/Gold");
        // fitsWidth lets the number's width follow its digits, so the centred list keeps campfire
        // and score in the middle together.
        var score = new Text { fitsWidth = true, style = small with { Size = 20 } };
        var item = new CompGUIGuildMemberViewItem { nameText = nameText, levelText = levelText, emblemImage = emblem, activityScoreText = score, crown = crown, leader = leader };
        return new("Member", RectShape.Of(124, 152))
        {
            new Image { spriteName = "Panel_Row" }, new Button { onClick = { () => p_OnClick(item.netDataGuildMember) } }, item, name,
            Kit.Portrait("Face", RectShape.At(0.5f, 0.5f, 0, 2, 80, 80), leader), grade, level,
            new Node("Score", RectShape.Band(0, 7, 28, 6))
            {
                new HorizontalList { align = Align.Center, spacing = 4 }, Kit.Icon("Sign", RectShape.Of(24, 24), "icon/campfire/Ember"),
                new Node("Number", RectShape.Of(20, 28)) { score },
            },
            crown,
        };
    }

    /// <summary>What is decided seldom. Nobody leaves by touching the largest button.</summary>
    private static Node Office(Func<CompGUIWindow_GuildMain> p_Window, out Node[] o_OfOwner)
    {
        // Handed out so that Template can put them under the role states. Leave is not among them,
        // so no role state touches it.
        o_OfOwner =
        [
            Decision("Edit", "icon/vertical-banner/Rose", Str_UI_Guild_Edit, () => p_Window().FromGUI_DataGuildModifyButton_OnClick(), ButtonLook.Violet),
            Decision("Manage", "icon/three-friends/Sky", Str_UI_Guild_Members, () => p_Window().FromGUI_ManageGuildMemberButton_OnClick(), ButtonLook.Blue),
            Farewell("Dissolve", "icon/broken-heart/Rose", Str_UI_GuildConfirmPopup_DisbandGuildTitle, () => p_Window().FromGUI_GuildDissolutionButton_OnClick()),
        ];
        // The first two decisions get a row each, while the third shares the last row with Leave:
        // 274 + 12 + 274 = 560, the width of the rows above. The positions in the array count
        // here, so a reordering would move the buttons.
        return Kit.Pop("GuildOffice", Str_UI_Guild_Office, o_OfOwner[0], o_OfOwner[1],
            new("Farewells", RectShape.Of(560, 64))
            {
                new HorizontalList { spacing = 12, sharesLength = true },
                Farewell("Leave", "icon/exit-door/Silver", Str_UI_GuildConfirmPopup_SecessionTitle, () => p_Window().FromGUI_MemberLeaveButton_OnClick()),
                o_OfOwner[2],
            });
    }

    private static Node Decision(string p_Name, string p_Sprite, string p_StrId, Action p_OnClick, ButtonLook p_Look) =>
        Kit.CallButton(p_Name, RectShape.Of(560, 112), p_Sprite, p_StrId, new Button { onClick = { p_OnClick } }, p_Look, 34);

    private static Node Farewell(string p_Name, string p_Sprite, string p_StrId, Action p_OnClick) =>
        Kit.CallButton(p_Name, RectShape.Of(274, 64), p_Sprite, p_StrId, new Button { onClick = { p_OnClick } }, ButtonLook.Grey, 19);

    /// <summary>
    /// The season text stays empty until ShowRemainingSeasonTime writes it. The button leaves this
    /// pop open, and the rewards appear above it.
    /// </summary>
    private static Node Help(Action p_OnMore, out Text o_Words) => Kit.Pop(
        "TrackHelp", Str_UI_Guild_SeasonRewards, Kit.Localized("About", RectShape.Of(580, 130), Str_UI_Guild_SeasonAbout, Kit.BodyStyle),
        Kit.Label("Season", RectShape.Of(580, 70), out o_Words, Kit.BodyStyle with { Size = 23 }),
        new("Buttons", RectShape.Of(580, 84)) { Kit.WordButton("All", RectShape.Of(330, 84), Str_UI_Guild_SeasonAll, p_OnMore, ButtonLook.Gold, 28) });

    /// <summary>The cross confirms it too: whoever closes it has read it.</summary>
    private static Node NewSeason(Action p_OnConfirm)
    {
        Node pop = Kit.Pop(
            "NewSeason", Str_UI_Guild_NewSeason, Kit.Icon("Lantern", RectShape.Of(150, 150), "Lantern_Dark"),
            Kit.Localized("About", RectShape.Of(580, 130), Str_UI_Guild_NewSeasonAbout, Kit.BodyStyle),
            new("Buttons", RectShape.Of(580, 84)) { Kit.WordButton("Confirm", RectShape.Of(260, 84), Str_Word_Confirm, p_OnConfirm, size: 30) });
        // Added to the cross's own handlers and not put in their place, so that closing still
        // works as in other pops. It needs Kit.Pop to name that node "Close" and give it a Button;
        // otherwise building the window fails here.
        pop.Find("Close")!.Get<Button>()!.onClick.Add(p_OnConfirm);
        return pop;
    }

    /// <summary>
    /// The window is closed before the chat opens, so the way back is a callback that holds the
    /// window manager and asks it for the guild window anew.
    /// </summary>
    private static void Open_Chat()
    {
        CompGUIWindowManager windows = CompGUIWindowManager.Instance!;
        windows.Close_Window();
        CompGUIChat.Instance?.Open_From(() => windows.Change_Window(WindowId.GuildMain, true));
    }
}
