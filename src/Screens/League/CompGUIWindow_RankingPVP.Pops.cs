/*
 * Creates and holds the pops of the arena window. Pops builds them once, stores each in its field
 * and returns them all for the window's tree; the other methods each build one pop or a piece of
 * one. Buttons inside the pops open further pops through those fields, which are read at the
 * click, when all of them exist. Texts and rows that come from the tables are written while
 * building, while records and formations are filled later.
 */
namespace ROzuredura;

/// <summary>What opens over the arena.</summary>
public sealed partial class CompGUIWindow_RankingPVP
{
    /// <summary>
    /// Set by Pops. Until it has run they are null, so nothing may switch a pop before.
    /// </summary>
    public Node popDeckInfo = null!, popRankReward = null!, popUserInfo = null!, popBattleRecord = null!, popHallOfFame = null!,
        popHallOfFameForRookie = null!, popLeagueResult = null!, popPrevSeasonInfo = null!, popLeague0Tip = null!, popLeague1Tip = null!,
        popLeague2Tip = null!, popLeague3Tip = null!, popAutoProgressTip = null!, popChallengeLimitTip = null!, popLeagueInfo = null!;
    /// <summary>
    /// Handed to Create_Pair while the deck pop is built, and read again when the formations are
    /// saved.
    /// </summary>
    public List<CompGUIFormationSelector> formationSelectors = [];

    /// <summary>
    /// Makes a new array from the fields at each call. A handler that reads it at the click
    /// therefore sees the finished tips, even though it was created before them.
    /// </summary>
    private Node[] LeagueTips => [popLeague0Tip, popLeague1Tip, popLeague2Tip, popLeague3Tip];

    /// <summary>
    /// Switches the pops together. A new pop has to be added to this list too, or it stays as it
    /// was when the others close.
    /// </summary>
    public void SetActiveAllPop(bool p_IsActive)
    {
        foreach (Node pop in (ReadOnlySpan<Node>)[
            popDeckInfo, popRankReward, popUserInfo, popBattleRecord, popHallOfFame, popHallOfFameForRookie, popLeagueResult, popPrevSeasonInfo,
            popLeague0Tip, popLeague1Tip, popLeague2Tip, popLeague3Tip, popAutoProgressTip, popChallengeLimitTip, popLeagueInfo])
            pop.SetActive(p_IsActive);
    }

    public void SetActivePopBattleRecord(bool p_IsActive) => popBattleRecord.SetActive(p_IsActive);

    /// <summary>
    /// Builds in the order written. The user card stands after the records, the halls and the last
    /// season, whose clicks go to ActivePopUserInfo, and the tips stand after the rules that open
    /// them. Keep a pop behind the one it is opened from, so that it can lie over it.
    /// </summary>
    private Node[] Pops() =>
    [
        popDeckInfo = Deck(), popRankReward = Rewards(), popBattleRecord = Records(),
        popHallOfFame = FameHall.Create("HallOfFame", Str_UI_League_HallOfFame, "icon/dinosaur-egg/Leaf", OnHallOfFameForRookieButtonClicked,
            ActivePopUserInfo),
        popHallOfFameForRookie = FameHall.Create("HallOfNewcomers", Str_UI_League_HallOfNewcomers, "icon/crown/Gold", OnHallOfFameButtonClicked,
            ActivePopUserInfo, p_TellsGraduation: true),
        popPrevSeasonInfo = CompGUIPrevSeasonInfo.Create("LastSeason", ActivePopUserInfo), popUserInfo = CompGUIUserRankItem.Card("User", out _),
        popLeagueInfo = Rules(), popLeague0Tip = LeagueTip(0), popLeague1Tip = LeagueTip(1), popLeague2Tip = LeagueTip(2),
        popLeague3Tip = Tip("Newcomers", "icon/dinosaur-egg/Leaf", Str_UI_League_Newcomers, Str_UI_League_NewcomersTip),
        popAutoProgressTip = Tip("AutoTip", "icon/auto-repair/Leaf", Str_UI_League_Auto, Str_UI_League_AutoTip),
        popChallengeLimitTip = Tip("LimitTip", "icon/crossed-swords/Gold", Str_UI_League_Limit, Str_UI_League_LimitTip),
        popLeagueResult = LeagueRise.Create(ConfirmSeasonResult),
    ];

    /// <summary>
    /// The fight button here leads to OnChallengeButtonClickedInPopDeck, which saves and searches,
    /// and not to the handler that opened this pop. The label at the end is created without text
    /// and kept in a field to be written later.
    /// </summary>
    private Node Deck() => Kit.Pop(
        "Deck", Str_UI_League_Teams, FormationField.Create_Pair(_teamPresetIds, OnTeamEditButtonClicked, formationSelectors),
        Kit.Localized("Advice", RectShape.Of(592, 62), Str_UI_League_TeamsAdvice, Kit.BodyStyle with { Size = 22, SmallestSize = 15 }),
        new Node("Line", RectShape.Of(592, 104))
        {
            Kit.CallButton("Fight", RectShape.Of(340, 104), "icon/crossed-swords/Ember", Str_Word_Fight,
                new Button { onClick = { OnChallengeButtonClickedInPopDeck } }, ButtonLook.Gold, 40).With(Kit.GuideTarget("RankingPVPStart")),
        },
        Kit.Label("Closed", RectShape.Of(592, 34), out calcTimeGuideMessageText,
            Kit.BodyStyle with { Size = 19, SmallestSize = 13, Color = Kit.Ink.WithAlpha(0.75f) }));

    /// <summary>
    /// Lists the rewards of each league in the table: a heading with crest and name, then the rows
    /// of its rank ranges. Being read from the table, a new league appears without a change here.
    /// </summary>
    private Node Rewards()
    {
        Node list = Kit.Stack("Leagues", 8, new(0, 4, 16, 12));
        foreach (SubTableItem_RankingPVPLeague league in JTableManager.RootTable!.Get_SubTable<SubTable_RankingPVPLeague>().tableItem_Dic.Values)
            list.With(
                new Node("League", RectShape.Of(0, 58))
                {
                    new HorizontalList { spacing = 10, align = Align.Left }, Kit.Icon("Crest", RectShape.Of(52, 52), league.leagueIconSpriteName),
                    Kit.Localized("Name", RectShape.Of(400, 50), league.strId_Name, Kit.BodyStyle with { Size = 28, AlignX = 0 }),
                },
                RankRangeRows.Create(league.rankRangeId));
        Node time = Kit.Label("Time", RectShape.Of(592, 40), out Text words, Kit.BodyStyle with { Size = 22, SmallestSize = 15 });
        // Sits on the node of the label it writes to. The format string supplies the words around
        // the time.
        time.Add(new CompGUIViewRankingPVPDailySeasonResetTime { text = words, formatter = new() { strFormatId = Str_UI_League_PaidAt } });
        return Kit.Pop("Rewards", Str_UI_League_Rewards, time, new Node("List", RectShape.Of(592, 720)) { Kit.Scroll(RectShape.Fill(), list, out _) });
    }

    /// <summary>
    /// Builds the frame for the battle records. The rows themselves come from
    /// CompGUIViewRankingPVPBattleRecordGroup when it refreshes.
    /// </summary>
    private Node Records()
    {
        // One group has two roles: it stands in the scrolled stack, where its rows appear, and it
        // is given to the view, which asks it for as many rows as there are records.
        CompElementGroup rows = new() { template = () => CompGUIBattleRecordItem.Row(ActivePopUserInfo, OnRevengeButtonClicked) };
        // Lies in the same frame as the list. The view shows it only when there are no records.
        Node none = Kit.Localized("None", RectShape.Fill(60), Str_UI_League_NoRecords, Kit.BodyStyle with { AlignX = 0.5f, AlignY = 0.5f, Italic = true });
        return Kit.Pop("Records", Str_UI_League_Records, new Node("List", RectShape.Of(592, 720))
        {
            none,
            Kit.Scroll(RectShape.Fill(), Kit.Stack("Rows", 6, new(0, 4, 16, 12)).With(rows,
                new CompGUIViewRankingPVPBattleRecordGroup { battleRecordItemGroup = rows, noneGo = none }), out _),
        });
    }

    /// <summary>
    /// Builds the rules pop with six topics, each opening its tip: three leagues from the table,
    /// then newcomers, automatic progress and the challenge limit.
    /// </summary>
    private Node Rules()
    {
        TextStyle style = Kit.BodyStyle with { Size = 22, SmallestSize = 15 };
        // Two cells of 290 and a gap of 12 make up the width of 592. The height of 10 is only a
        // start, since the grid grows with its content.
        Node list = new("List", RectShape.Of(592, 10)) { new GridList { cellSize = new(290, 84), columns = 2, spacing = new(12, 10), fitsContent = true } };
        // Each handler needs its own index. The loop variable is shared and ends at 3, so with i
        // each league topic would open the newcomers' tip.
        for (int i = 0; i < 3; i++)
        {
            (SubTableItem_RankingPVPLeague league, int index) = (LeagueRows.At(i), i);
            // The array is read inside the handler because the league tips are built after this
            // pop and are still null now.
            list.Add(Topic(league.leagueIconSpriteName, league.strId_Name, () => LeagueTips[index].SetActive(true)));
        }
        // Index 3 is the newcomers' tip, which is built with its own texts and not from a league
        // row like the three before it.
        list.With(
            Topic("icon/dinosaur-egg/Leaf", Str_UI_League_Newcomers, () => LeagueTips[3].SetActive(true)),
            Topic("icon/auto-repair/Leaf", Str_UI_League_Auto, () => popAutoProgressTip.SetActive(true)),
            Topic("icon/crossed-swords/Gold", Str_UI_League_Limit, () => popChallengeLimitTip.SetActive(true)));
        // The last label stays empty here and is kept in popLeagueInfoDescText, to be filled from
        // elsewhere.
        return Kit.Pop(
            "Rules", Str_UI_MainMenu_RankingPVP, Kit.Localized("Welcome", RectShape.Of(592, 96), Str_UI_League_Welcome, style), list,
            Kit.Label("Closed", RectShape.Of(592, 64), out popLeagueInfoDescText, style));
    }

    /// <summary>
    /// One clickable cell of the rules grid. Its size equals the grid's cell size in Rules, and
    /// both should change together.
    /// </summary>
    private static Node Topic(string p_Icon, string p_StrId, Action p_Open) => new("Topic", RectShape.Of(290, 84))
    {
        new Image { spriteName = "Panel_Row" }, new Button { onClick = { p_Open } }, Kit.Icon("Sign", RectShape.At(0, 0.5f, 14, 3, 54, 54), p_Icon),
        Kit.Localized("Name", RectShape.Fill(78, 6, 14, 12), p_StrId, Kit.BodyStyle with { Size = 23, AlignX = 0, SmallestSize = 14 }),
    };

    /// <summary>Who rises and who goes down stands in the league's own row.</summary>
    private static Node LeagueTip(int p_Index)
    {
        SubTableItem_RankingPVPLeague league = LeagueRows.At(p_Index);
        // A league from which nobody rises is the top one, and one from which nobody goes down is
        // the bottom one. With 10 rising and 0 going down the bottom text is taken; with both
        // above zero, the middle one. The check for the top comes first, so it also wins when both
        // are zero.
        string strId = league.promotionCount == 0 ? Str_UI_League_TopTip : league.demotionCount == 0 ? Str_UI_League_BottomTip : Str_UI_League_MiddleTip;
        // The counts are passed as values 0 and 1 of the text, rising before falling.
        return Tip($"LeagueTip{p_Index}", league.leagueIconSpriteName, league.strId_Name, strId, league.promotionCount, league.demotionCount);
    }

    /// <summary>
    /// The common form of all tips: a title, a large icon and a text.
    /// </summary>
    private static Node Tip(string p_Name, string p_Icon, string p_TitleId, string p_StrId, params object[] p_Values)
    {
        Node words = Kit.Label("Words", RectShape.Of(592, 130), out Text text, Kit.BodyStyle with { Size = 25, SmallestSize = 16 });
        // Formatted once while building, so later changes to the values do not reach the text.
        // Tips without numbers pass an empty array.
        text.text = JTableManager.Get_StringFormat(p_StrId, p_Values);
        return Kit.Pop(p_Name, p_TitleId, new Node("Sign", RectShape.Of(592, 130)) { Kit.Icon("Icon", RectShape.Of(130, 130), p_Icon) }, words);
    }
}
