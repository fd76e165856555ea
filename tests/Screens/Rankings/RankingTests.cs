/*
 * Checks the ranking lists, from turning pages and naming bands of ranks to entries that others
 * have sent. Open builds a page view on a canvas with rows made for the given kind of ranking, and
 * Read sums up what it shows as page number, row count and first rank. A test fills the data first
 * and then calls Refresh, since the rows are read only after that. Single rows and cards are also
 * tested on their own, without a page view.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.Rankings;

public sealed class RankingTests : GameTest
{
    public RankingTests() => RichPlayer.LogIn(GameContent.Load("English"));

    [Fact]
    public void A_ranking_turns_its_pages_and_stops_at_the_ends()
    {
        CompGUIUserRankPages pages = Open(RankingKind.Points);
        // With ten rows to a page, 25 entries fill pages of 10, 10 and 5.
        pages.userRankItemData_Array = [.. Enumerable.Range(1, 25).Select(static rank => new CompGUIUserRankItem.Data { rank = rank })];
        pages.Refresh();
        Assert.Equal(("1", 10, "#1"), Read(pages));
        // Already on the first page, so the step back must change nothing.
        pages.prevPageButton!.onClick.Invoke();
        Assert.Equal(("1", 10, "#1"), Read(pages));
        // Two steps reach page 3, which begins at rank 2 * 10 + 1 = 21; the other two must be
        // ignored.
        for (int i = 0; i < 4; i++) pages.nextPageButton!.onClick.Invoke();
        Assert.Equal(("3", 5, "#21"), Read(pages));

        (pages.userRankItemData_Array, pages.currentRankingPageIndex) = ([], 0);
        pages.Refresh();
        // Calls the handler directly to ask for a next page of an empty list, which has to stay on
        // page 1 with no rows.
        pages.OnPageChangeButtonClicked(1);
        Assert.Equal(("1", 0, ""), Read(pages));
    }

    [Theory]
    [InlineData(RankRangeType.Fixed, 1, 1, "#1")]
    [InlineData(RankRangeType.Fixed, 4, 10, "#4~#10")]
    [InlineData(RankRangeType.Ratio, 0, 10, "Top 0%~10%")]
    public void A_band_of_ranks_names_its_ends(RankRangeType type, int min, int max, string words)
    {
        CompGUIViewRankRangeRow row = new() { rankRangeText = new() };
        row.Set(new() { rankRangeType = type, rankMin = min, rankMax = max, topMin = min, topMax = max });
        Assert.Equal(words, row.rankRangeText.text);
    }

    /// <summary>
    /// Rank 0 means that no rank is known, so it must not be written as a number.
    /// </summary>
    [Fact]
    public void A_rank_that_is_not_known_yet_is_a_dash() => Assert.Equal("-", JTableManager.Get_StringFormat(StringId.Str_Word_Rank, 0));

    [Fact]
    public void What_others_send_can_neither_break_a_list_nor_format_it()
    {
        NetDataUserCampaignRankSummary good = new() { userBasic = new() { nickname = "<size=90>Big</size>", level = 12, guildName = "<b>Us</b>" } };
        good.worldClearInfo_Dic["Campaign_Fire"] = new()
        {
            bestStageIndex = 41, bestMultipliedDuration = 834,
            netDataTeamPreset = new() { netDataCharacter_List = [new() { characterId = "dragon_of_tomorrow" }, new() { characterId = "dragon_fire_epic_kiln_1" }] },
        };
        // One entry breaks off after 40 bytes, and the other unpacks to one character more than
        // the allowed length.
        byte[] cut = Packed.Create(good)[..40], bomb = EncodeUtil.Compress(new string(' ', Packed.MaxLength + 1));
        // Well-formed, but with a document type that declares an entity, which the reader has to
        // refuse.
        byte[] entity = EncodeUtil.Compress("<!DOCTYPE a [<!ENTITY b 'c'>]><NetDataUserCampaignRankSummary/>");

        CompGUIUserRankPages pages = Open(RankingKind.Stage);
        pages.totalUserCount = 200;
        // The four entries that cannot be read come first and must keep their places, so the good
        // one remains fifth.
        pages.Set(PackedList.Read<NetDataUserCampaignRankSummary>([cut, bomb, entity, null, Packed.Create(good)]), "Campaign_Fire");
        pages.Refresh();
        Assert.Equal(5, Game.Errors.Count);
        Game.Errors.Clear();

        List<CompGUIUserRankItem> rows = pages.userRankViewGroup.Get_Element_List<CompGUIUserRankItem>(p_IncludeDeactive: false);
        Assert.All(rows.Take(4), static row => Assert.Equal("Lv.0 ...", row.levelAndNameText!.text));
        CompGUIUserRankItem last = rows[4];
        // Fifth of 200 users is 5 / 200 = 2.5 percent. Stage index 41 counts from zero and reads
        // as 42, and 834 tenths of a second are 83.4 seconds, or 01:23.4. Of the two dragons only
        // the one the game knows gets a picture.
        Assert.Equal(("#5", 2.5f, "Stage 42", "(01:23.4)", 1),
            (last.rankText!.text, last.data.HighRankRatio, last.bestStageText!.text, last.bestRecordTimeText!.text,
                last.charGroup!.Get_Element_List(p_IncludeDeactive: false).Count));
        Assert.Equal("Lv.12 <size=90>Big</size>", last.levelAndNameText!.text);
        // The tags in the names have to appear as plain letters, so neither text may treat them as
        // formatting.
        Assert.False(last.levelAndNameText.style.HasTags || last.guildNameText!.style.HasTags);
    }

    [Fact]
    public void A_card_shows_no_more_than_is_known()
    {
        Node pop = CompGUIUserRankItem.Card("Card", out CompGUIUserRankItem card);
        Game.Stage.Add(pop);
        pop.SetActive(true);
        card.hideOnGuildJoined = true;
        card.Set(new() { userName = "Maro", guildName = "Emberfolk", goddessClothId = "Cloth_Harbour" });
        Assert.Equal((false, true, true), Seen());
        Assert.False(card.guildEmblem!.Node.ActiveSelf);
        // Setting empty data on the same card must undo what the last player left on it.
        card.Set(default);
        Assert.Equal((true, false, false), Seen());
        // Without a rank or a total the ratio must still be a plain 0, not the NaN that 0 / 0
        // gives in floating point.
        Assert.Equal(0, card.data.HighRankRatio);

        (bool, bool, bool) Seen() =>
            (card.challengeGradeImage!.Node.ActiveSelf, card.guildGo!.ActiveSelf, card.goddessShow3DPrefab!.Node.ActiveSelf);
    }

    private CompGUIUserRankPages Open(RankingKind kind)
    {
        Game.Stage.Add(new Node("Screen", RectShape.Fill())
        {
            new Canvas(), CompGUIUserRankPages.Create("Pages", RectShape.Fill(), () => CompGUIUserRankItem.Row(kind), out CompGUIUserRankPages pages),
        });
        return pages;
    }

    private static (string Page, int Rows, string First) Read(CompGUIUserRankPages pages)
    {
        List<CompGUIUserRankItem> rows = pages.userRankViewGroup.Get_Element_List<CompGUIUserRankItem>(p_IncludeDeactive: false);
        return (pages.currentPageNumText!.text, rows.Count, rows.FirstOrDefault()?.rankText!.text ?? "");
    }
}
