/*
 * Builds the ranking window: a stadium with a podium for three guilds, two tabs with a paged list
 * each, and the popups for a guild's details and the season's rewards. Template makes the parts
 * first and the window component after them, as it needs them all; the click handlers therefore
 * capture a local that is filled late. Pole makes one place on the podium, Ranking a whole list
 * and Row one line of it, and a click on a guild ends in FromGUI_GuildInfoDetailButton_OnClick.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_GuildRank
{
    private static readonly TextStyle _name = Kit.LabelStyle with { Size = 25, AlignX = 0, Wraps = false, SmallestSize = 14, HasTags = false };
    /// <summary>
    /// Must stay below _name, which it copies: static fields are set in the order of the text.
    /// </summary>
    private static readonly TextStyle _note = _name with { Size = 19, Color = Color.Of(0xB8AEE0) };

    /// <summary>Where the banners of the best stand: the place on the podium and how high it is.</summary>
    private static readonly (float X, float Y, float Size)[] _poles = [(310, 8, 176), (108, 56, 146), (512, 78, 136)];

    [Template("GUI/Prefab/GUIWindow_GuildRank_Prefab")]
    private static Node Template()
    {
        // Null until the component is made below. The handlers look at it when they are clicked,
        // so none of them may run while the template is being built.
        CompGUIWindow_GuildRank window = null!;
        Node scene = Kit.Scene("Scene_Stadium", out Node stadium, 80), stage = new("Podium", Kit.Spot(50, 486, 620, 190))
        {
            new Image { spriteName = "Podium", catchesTouches = false },
        };
        // The index is the place, best[0] being the first. Pole also hangs each place on the
        // stage, so one run through _poles does both.
        CompGUIGuildDataViewItem[] best = [.. _poles.Select((_, i) => Pole(stage, i, item => window.FromGUI_GuildInfoDetailButton_OnClick(item)))];
        stadium.Add(stage);
        Node tabs = GuildTabRow.Create(RectShape.At(0.5f, 1, 0, -538, 690, 62), out CompGUITabGroup tabGroup,
                ("icon/campfire/Ember", Str_UI_Guild_RankActivity), ("icon/daemon-skull/Rose", Str_UI_Guild_RankBoss)),
            activity = Ranking("Activity", () => window, out CompGUIGuildDataViewGroup activityList),
            bingo = Ranking("Bingo", () => window, out CompGUIGuildDataViewGroup bingoList),
            detail = GuildDetail.Create(out CompGUIGuildDataDetail detailView), rewards = GuildSeasonRewards.Create(out Text reset),
            gift = Kit.SignButton("Rewards", RectShape.At(1, 1, -14, -112, 84, 76), "icon/present/Rose", () => rewards.SetActive(true), ButtonLook.Violet);
        // Ties each list to its tab. The handler in WhenCreated counts on the same order: index 0
        // asks for the activity ranking, the other for bingo.
        CompGUITabButton first = tabGroup.Get_TabButton(0), second = tabGroup.Get_TabButton(1);
        (first.content, second.content) = (activity, bingo);
        // Setting tabGroupType runs its setter, which also fills tabDatas and selectedTabIndex, so
        // the window has a matching set of tabs before Open chooses one.
        window = new()
        {
            hudOptionData = new(true), tabGroup = tabGroup, activityRankGuilds = activityList, bingoRankGuilds = bingoList, guildInfoDetailPop = detailView,
            activitySeasonRewardInfoPop = rewards, rewardInforBottomMsgText = reset, podium = best, tabGroupType = TabGroupType.Join,
        };
        return new("GuildRank", RectShape.Fill())
        {
            window, scene, new Node("Room", RectShape.Fill(0, 0, 0, Kit.HudBottom))
            {
                new Node("Column", Kit.Column())
                {
                    new CompGUIFitHeight { leastHeight = 1280 - Kit.HudBottom }, Kit.ScreenTitle(Str_UI_Guild_Ranking), gift, tabs, activity, bingo,
                },
            },
            detail, rewards,
        };
    }

    /// <summary>A banner planted on its step.</summary>
    private static CompGUIGuildDataViewItem Pole(Node p_Stage, int p_Place, Action<CompGUIGuildDataViewItem> p_OnClick)
    {
        (float x, float y, float size) = _poles[p_Place];
        // A banner is 1.25 times as high as it is wide and stands 14 above the step: for the first
        // place 176 wide and 220 high, with its top at 234.
        Node banner = GuildBanner.Create(RectShape.At(0.5f, 1, 0, size * 1.25f + 14, size, size * 1.25f), out CompGUIGuildEmblemViewGroup emblem),
            name = Kit.Label("Name", RectShape.Band(1, -40, 32, 6), out Text nameText, _name with { AlignX = 0.5f, Size = 22 }),
            score = Kit.Label("Score", RectShape.Band(1, -70, 26, 6), out Text scoreText, _note with { AlignX = 0.5f, Color = Color.Of(0xFFE9A0) });
        var item = new CompGUIGuildDataViewItem { emblemView = emblem, nameText = nameText, scoreText = scoreText };
        // 200 wide, centred on x, and high enough to end at the stage's lower edge: the first
        // place starts at 310 - 100 = 210 and is 190 - 8 = 182 high. The touch area reaches up by
        // the banner's height, so that the banner can be clicked too.
        var place = new Node("Place", Kit.Spot(x - 100, y, 200, 190 - y))
        {
            item, new Node("Touch", RectShape.Fill(0, -size * 1.25f, 0, 0)) { new Image { color = Color.Clear }, new Button { onClick = { () => p_OnClick(item) } } },
            Kit.Label("Number", RectShape.Band(1, 0, 40), $"{p_Place + 1}", Kit.TitleStyle with { Size = 27 }), banner, name, score,
        };
        if (p_Place == 0)
            place.With(Kit.Icon("Crown", RectShape.At(0.5f, 1, 0, size * 1.25f + 40, 70, 52), "icon/crown/Gold").With(Kit.Bounce(new(0, 8))),
                Kit.Twinkles(RectShape.At(0.5f, 1, 0, size * 0.7f, 10, 10), new(210, 190), 7));
        p_Stage.Add(place);
        return item;
    }

    private static Node Ranking(string p_Name, Func<CompGUIWindow_GuildRank> p_Window, out CompGUIGuildDataViewGroup o_List)
    {
        // A lambda can't capture the out parameter, so the page turner's callback uses this local,
        // which is set together with o_List.
        CompGUIGuildDataViewGroup list = null!;
        var rows = new CompElementGroup { template = () => Row(item => p_Window().FromGUI_GuildInfoDetailButton_OnClick(item)) };
        Node pages = CompGUIPageTurner.Create(RectShape.Band(0, 0, 56), () => list.Refresh(), out CompGUIPageTurner turner),
            empty = Kit.Localized("Empty", RectShape.Of(560, 60), Str_UI_Guild_NoRanking, Kit.WhisperStyle with { Size = 26 }),
            scroll = Kit.Scroll(RectShape.Fill(0, 0, 0, 60), Kit.Stack("Rows", 5, new(8, 4, 14, 8)).With(rows), out ScrollView view);
        list = o_List = new() { itemGroup = rows, listEmptyMessageItem = empty, pages = turner, scroll = view };
        return new(p_Name, RectShape.Fill(8, 610, 8, 8)) { o_List, scroll, pages, empty };
    }

    /// <summary>
    /// Sets the rank and the member count as well, which Pole leaves out, the number there being a
    /// fixed label. The click passes the item, whose guild is read only then, so a row may be
    /// filled anew.
    /// </summary>
    private static Node Row(Action<CompGUIGuildDataViewItem> p_OnClick)
    {
        Node emblem = GuildEmblemTemplate.Create(84, -7, 62, out CompGUIGuildEmblemViewGroup group),
            rank = Kit.Label("Rank", RectShape.At(0, 0.5f, 10, 2, 70, 50), out Text rankText, Kit.TitleStyle with { Size = 27, SmallestSize = 14 }),
            name = Kit.Label("Name", RectShape.Fill(160, 8, 220, 34), out Text nameText, _name),
            members = Kit.Label("Members", RectShape.Fill(190, 40, 300, 8), out Text memberText, _note),
            score = Kit.Label("Score", RectShape.At(1, 0.5f, -18, 2, 150, 44), out Text scoreText, _name with { AlignX = 1, Color = Color.Of(0xFFF3C0) });
        var item = new CompGUIGuildDataViewItem
        {
            emblemView = group, rankText = rankText, nameText = nameText, memberCountText = memberText, scoreText = scoreText,
        };
        return new("Row", RectShape.Of(0, 78))
        {
            new Image { spriteName = "Panel_RowDark" }, new Button { onClick = { () => p_OnClick(item) } }, item, rank, emblem, name,
            Kit.Icon("People", RectShape.At(0, 0, 160, 12, 26, 26), "icon/three-friends/Sky"), members, score,
        };
    }
}
