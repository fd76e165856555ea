/*
 * Builds the node tree of the guild's halls window and wires it to the component that drives it.
 * Template first makes the parts through small builders, which hand back texts, images and groups
 * as out parameters; then it creates the window from them, and last it puts everything into the
 * returned root. As the buttons are made before the window, their callbacks capture a local
 * variable and read it only when pressed. The covers, the moonlight pane and the cell detail start
 * inactive and wait to be switched on.
 */
using System.Globalization;

namespace ROzuredura;

public sealed partial class CompGUIWindow_GuildBoss
{
    /// <summary>
    /// BarWidth serves both the score bar and the row of gifts below it, so an anchor fraction
    /// means the same width in both. DetailHeight has to fit the fixed insets in Detail: of 158 the
    /// state line keeps 158 - 12 - 112 = 34, and the name row 158 - 42 - 66 = 50.
    /// </summary>
    private const float BarWidth = 610, DetailHeight = 158;

    private static readonly TextStyle _small = Kit.LabelStyle with { Size = 18, Wraps = false, SmallestSize = 11 };

    [Template("GUI/Prefab/GUIWindow_GuildBoss_Prefab")]
    private static Node Template()
    {
        // Stays null until the parts are ready. The lambdas capture the variable and not its
        // value, so they find the window once a button is pressed; a callback that ran during the
        // building would meet null.
        CompGUIWindow_GuildBoss window = null!;
        Node scene = Kit.Scene("Scene_Chapel", out Node chapel);
        chapel.Add(GuildEmblemTemplate.Create(285, -211, 150, out CompGUIGuildEmblemViewGroup rose));
        CompGUIGuildBingoBoard board = CompGUIGuildBingoBoard.Create(
            chapel, cell => window.OnCellDetailButtonClicked(cell), cell => window.OnChallengeButtonClicked(cell));
        // Cover and Yesterday add their pane to the chapel themselves, so the order of these
        // declarations is also the order of the siblings: after the board and before the detail,
        // which is added below. The other builders only return their node.
        Node empty = Cover(chapel, Kit.Localized("Words", RectShape.Of(480, 90), Str_UI_Guild_HallsEmpty, Kit.TitleStyle with { Size = 27, Wraps = true })),
            connect = Cover(chapel, Kit.Egg(RectShape.Of(110, 122))), prev = Yesterday(chapel),
            count = Cover(chapel, Kit.Icon("Glass", RectShape.At(0.5f, 0.5f, 0, 60, 130, 130), "icon/hourglass/Gold").With(Kit.Sway(8, 2)),
                Kit.Localized("Words", RectShape.At(0.5f, 0.5f, 0, -60, 480, 90), Str_UI_GuildBossStage_FailCantChallengeTime,
                    Kit.TitleStyle with { Size = 27, Wraps = true })),
            detail = Detail(() => window.ActivePopUserInfo(), out CompGUIGuildBingoCellDetail cellDetail),
            days = Days(out CompGUITabGroup tabs), card = CompGUIUserRankItem.Card("FighterCard", out CompGUIUserRankItem fighter),
            team = Team(() => window, out CompGUITeamPreset preset), tip = Tip();
        chapel.Add(detail);
        // Time and rank have the same anchor and offset and would overlap if both were active.
        // That is why the window also gets the rank's node, as prevRankGo, and not just its text.
        Node ticket = Kit.Figure("Ticket", RectShape.At(0, 1, 16, -112, 120, 42), "Asset_GuildMissionTicket", out Text ticketText),
            time = Kit.Figure("Time", RectShape.At(1, 1, -16, -112, 150, 42), "icon/stopwatch/Silver", out Text timeText),
            hours = new("Hours", RectShape.At(1, 1, -16, -160, 200, 50))
            {
                new Image { spriteName = "Pill_Soft", catchesTouches = false }, Kit.Label("Words", RectShape.Fill(10, 0, 10, 2), out Text hoursText, _small with { Wraps = true }),
            },
            rank = Kit.Figure("Rank", RectShape.At(1, 1, -16, -112, 130, 42), "icon/podium/Gold", out Text rankText),
            take = Kit.WordButton("Take", RectShape.At(1, 0, -16, 148, 160, 66), Str_Word_Take, () => window.OnGetRewardButtonClicked(), ButtonLook.Gold, 24),
            score = Score(out Image halls, out Image lines, out CompGUIStateGroup[] steps, out Text hallText, out Text lineText, out Text allText,
                out Text stepText, out CompGUIAssetItem reward),
            help = Kit.SignButton("Help", RectShape.At(0, 1, 16, -162, 54, 50), "icon/help/Sky", () => window.ActivePopTip(), ButtonLook.Grey, 30);
        // Writes into the text of the time figure, so that figure has to exist first. The window
        // holds the same object, and time.Add below brings it into the tree.
        var remain = new CompGUIRemainTime { remainTimeText = timeText };
        // For who comes while the points are counted.
        timeText.text = TimeSpan.Zero.ToRemainTime(JTableManager.RootTable!);
        // The background of the take button. The two looks differ only in the sprite of this
        // image; the click handler is the same for both and has its own refusal for a reward that
        // cannot be taken.
        Image face = take.Get<Image>()!;
        // All parts have to be there by now, for they fill required members. Mind the pairs:
        // checkScore is the blue bar of the halls, bingoScore the gold one of the lines. From this
        // assignment on the callbacks above have a window to call.
        window = new()
        {
            hudOptionData = new(true), tabDatas = GuildTabs.Inside, selectedTabIndex = (int)CompGUIWindow_GuildMain.TabType_Main.Boss,
            tabGroup = tabs, checkScoreImage = halls, bingoScoreImage = lines, rewardStepStateArray = steps, checkScoreText = hallText, bingoScoreText = lineText,
            totalScoreText = allText, rewardStepText = stepText, rewardAsset = reward, calcTimeText = hoursText, prevRankText = rankText, ticketText = ticketText,
            getRewardButtonState = new() { items = { ["Enable"] = Kit.Looks(face, "Button_Gold"), ["Disable"] = Kit.Looks(face, "Button_Grey") } },
            compSeasonRemainTime = remain, bingoBoard = board, cellDetail = cellDetail, compGuiTeamPreset = preset, compEmblemGroup = rose,
            coverEmpty = empty, coverConnect = connect, coverPrev = prev, coverCalcTime = count, popDeckInfo = team, popTip = tip, prevRankGo = rank,
            popUserInfo = fighter,
        };
        time.Add(remain);
        // The root carries the window component and the button's state group beside the visible
        // nodes. The popups and the card are siblings of the room and not part of its column, so
        // the column's height does not move them.
        return new("GuildBoss", RectShape.Fill())
        {
            window, window.getRewardButtonState, scene, Kit.ScreenTitle(Str_UI_GuildBoss_Title),
            new Node("Room", RectShape.Fill(0, 0, 0, Kit.HudBottom))
            {
                new Node("Column", Kit.Column()) { new CompGUIFitHeight { leastHeight = 1280 - Kit.HudBottom } }
                    .With(ticket, time, hours, rank, help, days, take, score),
            },
            team, tip, card,
        };
    }

    /// <summary>Lies over all panes.</summary>
    private static Node Cover(Node p_Chapel, params ReadOnlySpan<Node> p_Sign)
    {
        // Keeps the default for catchesTouches, where the pane in Yesterday sets it to false, and
        // is much denser in colour: 0.8 against 0.28.
        Node cover = new Node("Cover", Kit.Spot(58, 400, 604, 606), active: false) { new Image { color = Color.Of(0x140A2A, 0.8f) } }.With(p_Sign);
        p_Chapel.Add(cover);
        return cover;
    }

    /// <summary>Moonlight: one may look, but not fight.</summary>
    private static Node Yesterday(Node p_Chapel)
    {
        // Same rectangle as the covers, but touches go through it, so the cells below can still be
        // pressed to see their detail.
        var cover = new Node("Moonlight", Kit.Spot(58, 400, 604, 606), active: false)
        {
            new Image { color = Color.Of(0x2A2470, 0.28f), catchesTouches = false },
        };
        p_Chapel.Add(cover);
        return cover;
    }

    /// <summary>
    /// The order of the tabs matters: yesterday has index 0 and today index 1, because
    /// OnTabSelected casts the index straight to TabType.
    /// </summary>
    private static Node Days(out CompGUITabGroup o_Tabs)
    {
        Node tabs = GuildTabRow.Create(RectShape.At(0, 0, 238, 150, 300, 62), out o_Tabs, ("icon/moon/Night", Str_UI_Guild_Yesterday),
            ("icon/sunrise/Gold", Str_UI_Guild_Today));
        return tabs;
    }

    /// <summary>Halls in blue and full lines on top in gold, of all that the board can bring; below them the rewards of the steps.</summary>
    private static Node Score(
        out Image o_Halls, out Image o_Lines, out CompGUIStateGroup[] o_Steps, out Text o_HallText, out Text o_LineText, out Text o_AllText,
        out Text o_StepText, out CompGUIAssetItem o_Reward)
    {
        // The blue bar added to this gauge below is 6 narrower, 3 further in and 24 high instead
        // of 30, which leaves an even rim of 3. Each image has its own fill, so the window sets
        // the two separately.
        Node lines = Kit.Gauge("Lines", RectShape.At(0, 0.5f, 0, 0, BarWidth, 30), "Gold", out o_Lines);
        o_Halls = new Image { spriteName = "Bar_Blue", fillKind = FillKind.Horizontal, catchesTouches = false };
        List<CompGUIStateGroup> steps = [];
        Node reward = Kit.AssetCard(56);
        o_Reward = reward.Get<CompGUIAssetItem>()!;
        (reward.Rect!.AnchorMin, reward.Rect.AnchorMax, reward.Rect.Position) = (new(0, 1), new(0, 1), new(184, -24));
        Node bar = new("Bar", RectShape.At(0.5f, 0, 0, 108, BarWidth, 30)) { lines, new Node("Halls", RectShape.At(0, 0.5f, 3, 0, BarWidth - 6, 24)) { o_Halls } },
            gifts = new("Gifts", RectShape.At(0.5f, 0, -8, 46, BarWidth, 40));
        // Read while the window is built, so a later change of the table adds no steps here. The
        // order is that of the dictionary's values, and both the places and o_Steps follow it.
        SubTableItem_GuildBingoReward[] rewards = [.. JTableManager.RootTable!.Get_SubTable<SubTable_GuildBingoReward>().tableItem_Dic.Values];
        // The first row gets no step, so rewards[i] belongs to o_Steps[i - 1]. The width is cut
        // into equal parts, one for each step, and every gift stands in the middle of its part:
        // six rows give five steps at 0.1, 0.3, 0.5, 0.7 and 0.9. With one row or none the loop
        // does not run, so nothing is divided by zero.
        for (int i = 1; i < rewards.Length; i++) gifts.Add(Step(rewards[i], (i - 0.5f) / (rewards.Length - 1), steps));
        o_Steps = [.. steps];
        return new("Score", RectShape.Band(0, 0, 220))
        {
            bar, gifts, Kit.Label("All", RectShape.At(0, 1, 24, 0, 130, 56), out o_AllText, Kit.GloryStyle with { Size = 46, AlignX = 0, Outline = 5 }),
            new Node("Sum", RectShape.At(0, 1, 26, -54, 130, 26))
            {
                new HorizontalList { spacing = 4 }, Number(out o_HallText, 0x9FD8FF), Number(out _, 0xC8BCF4, "+"), Number(out o_LineText, 0xFFD24C),
            },
            reward, Kit.Label("Reached", RectShape.At(0, 1, 137, -54, 94, 26), out o_StepText, _small with { Color = Color.Of(0xFFE9A0) }),
        };
    }

    /// <summary>
    /// One piece of a sum such as "12+6". The text is assigned to the out parameter inside the
    /// initializer, so the caller can fill it later; the plus sign never changes, and its text is
    /// discarded. With fitsWidth the list can close up around numbers of different length.
    /// </summary>
    private static Node Number(out Text o_Text, uint p_Color, string p_Words = "") => new("Number", RectShape.Of(20, 26))
    {
        (o_Text = new Text { text = p_Words, fitsWidth = true, style = _small with { Size = 21, Color = Color.Of(p_Color) } }),
    };

    /// <summary>
    /// p_Part is the share of the row's width, from 0 to 1, at which the step is anchored: 0.1 of
    /// 610 is 61. As both anchors are the same point, the size stays 54 by 54. The state group
    /// joins p_Steps in the order of the calls, which fixes the index under which the window finds
    /// it.
    /// </summary>
    private static Node Step(SubTableItem_GuildBingoReward p_Step, float p_Part, List<CompGUIStateGroup> p_Steps)
    {
        Node light = Kit.Glimmer("Light", RectShape.Fill(-26), 0xFFC84C, 0.8f), need = Kit.Label("AmountText", RectShape.At(0.5f, 0, 0, -28, 112, 24), out Text amount, _small);
        // Has no sprite yet. Either state brings one, so a state must be applied before the round
        // looks right.
        var round = new Image { catchesTouches = false };
        // The needed score has no separators in any language, while the reward count below uses N0
        // and the current culture: 1500 stays "1500" here, but there it reads "1,500" in English.
        amount.text = p_Step.needScore.ToString(CultureInfo.InvariantCulture);
        // Each entry pairs a part with its value: a bool for the light, a sprite name for the
        // round, a colour for the number. Both states name the same three parts; one left out
        // would keep the look of the state before.
        var state = new CompGUIStateGroup
        {
            items =
            {
                ["Enable"] = new() { { light, true }, { round, "Round_Gold" }, { amount, Color.Of(0xFFE9A0) } },
                ["Disable"] = new() { { light, false }, { round, "Round_Dark" }, { amount, Color.Of(0x9A90D0) } },
            },
        };
        p_Steps.Add(state);
        return new("Step", new RectShape { AnchorMin = new(p_Part, 0.5f), AnchorMax = new(p_Part, 0.5f), SizeDelta = new(54, 54) })
        {
            state, light, new Node("Round", RectShape.Fill()) { round }, Kit.Icon("Gift", RectShape.Of(38, 38), p_Step.rewardAssetId),
            Kit.Label("Count", RectShape.At(1, 0, 8, -2, 60, 24), $"{p_Step.rewardAssetCount:N0}", _small with { Size = 21, AlignX = 1 }), need,
        };
    }

    private static Node Detail(Action p_OnWho, out CompGUIGuildBingoCellDetail o_Detail)
    {
        TextStyle words = Kit.BodyStyle with { Size = 21, AlignX = 0, Wraps = false, SmallestSize = 12, HasTags = false };
        // Has to exist before the tree, because the labels below store their texts straight into
        // its fields through out parameters.
        o_Detail = new();
        return new("Detail", Kit.Spot(0, 0, 300, DetailHeight), active: false)
        {
            new Image { spriteName = "Panel_Tip" }, o_Detail,
            Kit.Label("State", RectShape.Fill(20, 12, 20, 112), out o_Detail.stateNameText, words with { Size = 19, Color = Kit.Ink.WithAlpha(0.75f) }),
            new Node("Who", RectShape.Fill(12, 42, 12, 66))
            {
                new Image { spriteName = "Panel_Row" }, new Button { onClick = { p_OnWho } },
                Kit.Label("Name", RectShape.Fill(14, 0, 14, 4), out o_Detail.nickNameText, words with { Size = 24 }),
            },
            Kit.Icon("Skull", RectShape.At(0, 0, 16, 16, 38, 38), "icon/daemon-skull/Rose"),
            Kit.Label("Phases", RectShape.At(0, 0, 58, 16, 40, 38), out o_Detail.clearPhaseText, words with { Size = 25 }),
            Kit.Label("Score", RectShape.At(1, 0, -96, 16, 80, 38), out o_Detail.getScoreText, words with { Size = 27, AlignX = 1 }),
            Kit.Label("Sum", RectShape.At(1, 0, -16, 16, 76, 38), out o_Detail.getScoreCalcText, words with { Size = 19, AlignX = 1 }),
        };
    }

    /// <summary>
    /// Takes a function and not the window, which is still null when this runs; a plain argument
    /// would keep that null for good. The buttons call p_Window() only when pressed.
    /// </summary>
    private static Node Team(Func<CompGUIWindow_GuildBoss> p_Window, out CompGUITeamPreset o_Team) => Kit.Pop(
        "HallTeam", Str_UI_Guild_HallTeam, Kit.Localized("About", RectShape.Of(580, 90), Str_UI_Guild_HallTeamAbout, Kit.BodyStyle with { Size = 23 }),
        CompGUITeamPreset.Strip(RectShape.Of(580, 104), out o_Team, () => p_Window().OnTeamEditButtonClicked(), 84),
        new("Buttons", RectShape.Of(580, 96))
        {
            Kit.CallButton("Fight", RectShape.Of(330, 92), "icon/crossed-swords/Ember", "Str_Word_Fight",
                new Button { onClick = { () => p_Window().OnChallengeButtonClickedInPop() } }, ButtonLook.Gold, 32).With(Kit.GuideTarget("GuildHallFight")),
        });

    private static Node Tip() => Kit.Pop(
        "HallTip", Str_UI_GuildBoss_Title, Kit.Localized("About", RectShape.Of(580, 230), Str_UI_Guild_HallsAbout, Kit.BodyStyle with { Size = 24 }),
        Kit.Label("Desc", RectShape.Of(580, 50), "", Kit.BodyStyle with { Size = 24 }));
}
