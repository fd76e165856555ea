/*
 * Fills ranking lists, a player card and the deal boss ranking with invented players. Create turns
 * an index into a full row of data, and both the lists and the card draw on it; the duel builds
 * its own summaries from the same people. The lists and the card are laid over the current screen
 * by Open_Over, while the duel opens the game's own window and hands it a result.
 */
namespace ROzuredura;

/// <summary>The rows of all rankings, and the card of a player, with people who do not exist.</summary>
internal static class RankingPages
{
    /// <summary>
    /// One name carries markup and one person has no guild, so rows with either case are on show.
    /// </summary>
    private static readonly (string Name, string Guild)[] _people =
    [
        ("noodlewing", "Moonmill"), ("<b>MossyBoots</b>", "Sevenoaks"), ("Captain_Crumb", ""), ("Maro", "Emberfolk"), ("Tuesday", "Nightowls"),
    ];

    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action>
    {
        ["ranking"] = static () => Show_Rows(),
        ["duel"] = Show_Duel,
        ["card"] = static () =>
        {
            Node pop = CompGUIUserRankItem.Card("Card", out CompGUIUserRankItem card);
            Open_Over(pop);
            pop.SetActive(true);
            // Index 3 is the one Create marks as the player's own: Maro, rank 4, with five dragons
            // because the index is odd. The card is on the stage and active before it is filled.
            card.Set(Create(3));
        },
    };

    /// <summary>Over the screen, the counters and the tabs.</summary>
    public static void Open_Over(params Node[] p_Parts) => Stage.Current.Add(new Node("Over")
    {
        new JUI_AssignCameraToCanvasByLayer(),
        new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UIPopup) { new Canvas { order = 6 } }.With(p_Parts),
    });

    private static void Show_Duel()
    {
        // The window has to be changed first, because the cast on the next line expects
        // CurrentWindow to be the deal boss window.
        CompGUIWindowManager.Instance!.Change_Window(WindowId.DealBoss, true);
        ((CompGUIWindow_DealBoss)CompGUIWindowManager.Instance.CurrentWindow!).Did_GetDealBossRanker(new()
        {
            myRankIndex = 117, myBestDealAmount = 21_340_700, totalUserCount = 1032,
            dealBossRankerXmlString_List = Packed.Create_List(_people.Select(static (person, index) => new NetDataUserDealBossRankSummary
            {
                userBasic = new() { nickname = person.Name, guildName = person.Guild, level = 61 - index },
                worldClearInfo_Dic = new() { ["DealBoss_Neutral"] = new() { bestDealAmount = 48_120_400 - index * 6_200_000 } },
            })),
        });
    }

    private static void Show_Rows()
    {
        var lists = new Node("Lists", Kit.Column(20, 20)) { new VerticalList { spacing = 10, fillsAcross = true } };
        Open_Over(new Node("Night", RectShape.Fill()) { new Image { color = Color.Of(0x140C34) } }, lists);
        foreach (RankingKind kind in Enum.GetValues<RankingKind>())
        {
            // Each round has its own kind, so the row factory still makes the right sort of row if
            // it is called later. The data is set before Refresh, which works from it.
            lists.Add(CompGUIUserRankPages.Create($"{kind}", RectShape.Of(0, 250), () => CompGUIUserRankItem.Row(kind, static _ => { }),
                out CompGUIUserRankPages pages));
            pages.userRankItemData_Array = [.. Enumerable.Range(0, 25).Select(Create)];
            pages.Refresh();
        }
    }

    /// <summary>
    /// Depends on the index alone, so the same index gives the same row as long as the tables are
    /// the same. The lists use 0 to 24, where level runs from 61 down to 37 and people repeat after
    /// five. Much larger indexes would push level, top1Count and others below zero.
    /// </summary>
    public static CompGUIUserRankItem.Data Create(int p_Index)
    {
        (string name, string guild) = _people[p_Index % _people.Length];
        Table table = JTableManager.RootTable!;
        var emblem = new DataGuildEmblem();
        emblem.RandomInit([$"GuildSymbol_Outline_0_01_{p_Index % 5 + 1}", $"GuildSymbol_Symbol_0_{p_Index % 9}"]);
        // Must not be empty, as its count is the divisor when dragons are picked below. Even
        // indexes take three, odd ones five: index 1 takes entries 7, 20, 33, 46 and 59, wrapped
        // at the end of the list.
        List<SubTableItem_Character> dragons = table.Get_SubTable<SubTable_Character>().Get_ItemList(CharacterType.Uncommon);
        return new()
        {
            userName = name, guildName = guild, dataGuildEmblem = emblem, level = 61 - p_Index, isMe = p_Index == 3, rank = p_Index + 1,
            challengeGrade = CompGUIUserRankItem.Data.Get_ChallengeGrade(61 - p_Index), guildContributionLevel = 7, totalUserCount = 600,
            goddessClothId = table.Get_SubTable<SubTable_GoddessCloth>().tableItem_Dic.Keys.ElementAt(p_Index % 5), bestStageNum = 412 - p_Index * 7,
            bestRecordTime = 61.3f + p_Index, bestDeal = 1_234_567_890 >> p_Index, dailySeasonWinPoint = 512 - p_Index * 9, top1Count = 31 - p_Index,
            leagueAndGroupName = JTableManager.Get_String("Str_League_Top"), daysAfterGraduation = p_Index * 3 - 3,
            charArray = [.. Enumerable.Range(0, p_Index % 2 == 0 ? 3 : 5).Select(i => new CompGUIUserRankItem.Data.Character(
                dragons[(p_Index * 7 + i * 13) % dragons.Count].id, i))],
        };
    }
}
