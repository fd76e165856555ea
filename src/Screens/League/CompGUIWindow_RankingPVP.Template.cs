/*
 * Builds the arena's node tree and stores the parts that change later in the fields of one window
 * component. Template creates that component first, then the podium, the four rankings, the tabs
 * that switch between them and the arrows, and finally joins them with the card, the bar and the
 * pops. Its helpers are instance methods, so they can fill fields and pass on the window's
 * handlers. Positions are fixed numbers that depend on each other across these helpers.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_RankingPVP
{
    /// <summary>
    /// Shared by the bar and the lower edge of the rankings, so the lists end where the bar begins.
    /// </summary>
    private const float BarHeight = 176;

    private static readonly TextStyle _note = Kit.LabelStyle with { Size = 22, AlignX = 0, Wraps = false, SmallestSize = 13 };

    /// <summary>A full bowl at night. The best stand on the podium, everybody else in the list below.</summary>
    [Template("GUI/Prefab/GUIWindow_RankingPVP_Prefab")]
    private static Node Template()
    {
        // Comes before everything else, as the helpers below write into its fields and hand out
        // its methods.
        var window = new CompGUIWindow_RankingPVP();
        Node scene = Kit.Scene("Scene_Stadium", out Node stadium, 80);
        stadium.Add(Podium.Create(50, 516, out window.podium));
        Node[] rankings = new Node[4];
        // The array index is the TabType value and becomes the tab's index, which OnTabSelected
        // casts back. A new tab needs its place in the enum and here.
        for (int i = 0; i < rankings.Length; i++) rankings[i] = window.Ranking((TabType)i);
        Node tabs = LeagueTabs.Create(RectShape.At(0.5f, 1, 0, -708, 690, 62), out window.tabGroup, rankings);
        (window.myLeagueArrow, window.enterRookieArrow) = (Mark("icon/plain-arrow/Leaf"), Mark("icon/plain-arrow/Amber"));
        // This arrow stays on the newcomers' tab and is merely shown or hidden. The other one
        // starts in the column, and Refresh moves it onto the tab of the player's league.
        window.tabGroup.Get_TabButton((int)TabType.New).Node.Add(window.enterRookieArrow);
        Node root = new("RankingPVP", RectShape.Fill())
        {
            window, new Node("Dark", RectShape.Fill()) { new Image { color = Color.Of(0x140C34) } },
            new Node("Column", Kit.Column())
            {
                new CompGUIFitHeight { leastHeight = 1280 }, scene, Kit.ScreenTitle(Str_UI_MainMenu_RankingPVP), window.Doors(), window.Card(), tabs, window.myLeagueArrow,
            }.With(rankings).With(window.Bar()),
        };
        return root.With(window.Pops());
    }

    /// <summary>What one looks up in the arena, at both sides of the podium.</summary>
    private Node Doors()
    {
        // A height of 236 holds three rows: the last starts at 2 * 78 = 156 and ends at 156 + 72 =
        // 228.
        return new("Doors", RectShape.Band(1, -104, 236, 16))
        {
            Door("Fame", 0, 0, "icon/laurels-trophy/Gold", OnHallOfFameButtonClicked),
            Door("Rewards", 0, 1, "icon/open-treasure-chest/Amber", () => popRankReward.SetActive(true)),
            Door("LastSeason", 0, 2, "icon/calendar/Rose", ActivePopPrevSeasonInfo),
            Door("Fights", 1, 0, "icon/scroll-unfurled/Silver", () => SetActivePopBattleRecord(true)),
            AutoPlaySwitch.Create(RectShape.At(1, 1, 0, -78, 78, 72), out autoPlaySwitch),
            Door("Rules", 1, 2, "icon/help/Sky", () => popLeagueInfo.SetActive(true)),
        };

        // Side 0 is the left edge and 1 the right; row 2 lies at -156. The automatic play switch
        // takes row 1 on the right with the same numbers written out, so a change of spacing must
        // reach it too.
        static Node Door(string name, float side, int row, string icon, Action open) =>
            Kit.SignButton(name, RectShape.At(side, 1, 0, row * -78, 78, 72), icon, open, ButtonLook.Violet, 46);
    }

    /// <summary>Where the player stands today: his league's crest, his place, his fights and what is left of them.</summary>
    private Node Card()
    {
        TextStyle gold = _note with { Color = Color.Of(0xFFE9A0), Size = 25 };
        Node fights = new("Fights", RectShape.At(1, 0.5f, -24, 0, 190, 112))
        {
            Kit.Icon("Swords", RectShape.At(0.5f, 1, 0, 4, 66, 66), "icon/crossed-swords/Gold"),
            Kit.Fraction("Count", RectShape.Band(0, 4, 44), out challengeCountText, out maxChallengeCountText, 34),
        };
        // Kept in a variable because the state group below recolours this very image.
        Image back = new() { spriteName = "Pill_Soft", catchesTouches = false };
        fights.Add(back);
        // The names run against expectation: Refresh applies "Disable", the pale look, while the
        // count is below the day's maximum, and "Enable", the red one, once it is reached.
        challengeCountStateGroup = new()
        {
            items = { ["Disable"] = new() { { back, Color.White.WithAlpha(0.4f) } }, ["Enable"] = new() { { back, Color.Of(0xFF5A5A, 0.8f) } } },
        };
        // Held in a field so that Refresh can hide it from players who are not newcomers. It hangs
        // 18 below the card's lower edge.
        rookieRankPanel = new("Newcomers", RectShape.At(0, 0, 334, -18, 146, 38))
        {
            new Image { spriteName = "Pill", catchesTouches = false }, Kit.Icon("Egg", RectShape.At(0, 0.5f, 8, 1, 30, 30), "icon/dinosaur-egg/Leaf"),
            Kit.Label("Rank", RectShape.Fill(44, 2, 10, 4), out myRookieRankNumText, _note),
        };
        // The card ends at 548 + 136 = 684 from the top, which leaves 24 before the tabs at 708.
        return new("Card", RectShape.At(0.5f, 1, 0, -548, 690, 136))
        {
            new Image { spriteName = "Panel_Navy" }, challengeCountStateGroup,
            new Node("Rim", RectShape.Fill(-4)) { new Image { spriteName = "Select", catchesTouches = false } },
            Kit.Glimmer("Light", RectShape.At(0, 0.5f, -34, 8, 230, 230), 0xFFC860, 0.55f),
            Kit.Picture("Crest", RectShape.At(0, 0.5f, 8, 6, 142, 142), out myLeagueIconImage),
            Kit.Label("League", RectShape.At(0, 1, 158, -10, 310, 38), out myLeagueNameText, Kit.TitleStyle with { Size = 30, AlignX = 0 }),
            Kit.Label("Rank", RectShape.At(0, 0, 158, 10, 130, 70), out myRankNumText, Kit.GloryStyle with { Size = 52, AlignX = 0 }),
            Kit.Label("Points", RectShape.At(0, 0, 302, 46, 180, 30), out myWinPointText, gold),
            Kit.Label("Record", RectShape.At(0, 0, 302, 20, 180, 28), out myRecordText, _note), fights, rookieRankPanel,
        };
    }

    /// <summary>Points at the tab that it lies on.</summary>
    private static Node Mark(string p_Icon) => new("Mark", RectShape.Of(2, 2))
    {
        Kit.Icon("Arrow", RectShape.At(0.5f, 0.5f, 0, 44, 28, 28), p_Icon).With(Kit.Bounce(new(0, -7))),
    };

    private Node Ranking(TabType p_TabType)
    {
        // The kind is captured by the row template below, so the rows of one tab share it.
        RankingKind kind = p_TabType == TabType.New ? RankingKind.NewcomerPoints : RankingKind.Points;
        // Newcomers are listed without groups, so they get no buttons to change them. For the
        // leagues, groupNumTextArray is passed along to collect the texts in which Refresh writes
        // the group number.
        Node[] groups = p_TabType == TabType.New ? [] : LeagueTabs.Groups((int)p_TabType, ChangeGroup, groupNumTextArray);
        // The tabs end at 708 + 62 = 770, so the list starts at 776, 6 below them. The pages are
        // not kept, because Refresh_Ranking finds them through the tab's content.
        return CompGUIUserRankPages.Create(
            $"{p_TabType}", RectShape.Fill(6, 776, 6, BarHeight), () => LeagueEntry.Create(this, kind), out _, groups);
    }

    /// <summary>The two threes that fight for the player, and the call to the arena between them.</summary>
    private Node Bar()
    {
        Button fight = new() { onClick = { OnChallengeButtonClicked } };
        // Creates the count text that the ticket item in the next step is given, so the two cannot
        // change places. WhenCreated later tells that item which asset to count.
        Node passes = Kit.Figure("Passes", RectShape.At(0.5f, 0, 0, 14, 110, 36), "UI_Asset_RankingPVPTicket", out Text passCount);
        passes.Add(tickets = new() { countText = passCount, refreshOnCountChanged = true });
        // Team(0) has to be evaluated before Team(1), as both append to the same list.
        return new("Teams", RectShape.Band(0, 0, BarHeight))
        {
            new Image { spriteName = "Nav_Bar", fillsWindow = true }, Team(0), Team(1),
            new Node("Fight", RectShape.At(0.5f, 0, 0, 26, 230, 138))
            {
                Kit.Glimmer("Call", RectShape.Fill(-56), 0xFFB040, 0.7f),
                new Node("Face", RectShape.Fill()) { new Image { spriteName = "Button_Gold" }, fight, Kit.GuideTarget("RankingPVPFight") },
                Kit.Icon("Swords", RectShape.At(0.5f, 1, 0, 18, 76, 76), "icon/crossed-swords/Ember"),
                Kit.Label("Words", RectShape.Band(0, 50, 46, 12), out fightText, Kit.TitleStyle with { Size = 40 }),
                passes,
                new Node("Plus", RectShape.At(1, 0, -16, 14, 40, 40)) { new Image { spriteName = "Button_Plus" },
                    new Button { onClick = { OnTicketChargeButtonClicked } } },
            },
        };
    }

    private Node Team(int p_Side)
    {
        // The id is looked up once and captured by the edit handler, so a tap on this side edits
        // this side's preset.
        string id = _teamPresetIds[p_Side];
        Node team = LeagueTeams.Bar(p_Side, 72, () => OnTeamEditButtonClicked(id), out CompGUICharGroup dragons);
        // The position in the list is the link to _teamPresetIds in Refresh_Teams; appending in
        // another order would show the teams on the wrong sides.
        teams.Add(dragons);
        return team;
    }
}
