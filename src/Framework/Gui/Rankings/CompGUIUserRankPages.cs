/*
 * Holds a whole ranking as an array and shows one page of it. The Set for finished Data goes back
 * to the first page and refreshes at once. The two that take server summaries only convert and
 * store, so Refresh has to follow them, and totalUserCount has to be set before them because each
 * record copies it. The buttons move the page index, and Refresh cuts that page out of the array.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>A ranking, a few rows at a time.</summary>
public sealed partial class CompGUIUserRankPages : Component
{
    public int currentRankingPageIndex;
    public int totalUserCount;
    public int userCountInPage = 10;
    public required CompElementGroup userRankViewGroup;
    public Text? currentPageNumText;
    public Button? prevPageButton, nextPageButton;
    public ScrollView? scroll;
    public CompGUIUserRankItem.Data[] userRankItemData_Array = [];

    /// <summary>
    /// Counted from zero. At 10 to a page, 10 records give 9 / 10 = 0 and 11 give 10 / 10 = 1. An
    /// empty ranking gives 0, and so does a page size of zero, which would otherwise divide by
    /// zero.
    /// </summary>
    public int MaxPageIndex => userCountInPage == 0 ? 0 : Math.Max(0, userRankItemData_Array.Length - 1) / userCountInPage;

    protected override void WhenCreated()
    {
        prevPageButton?.onClick.Add(() => OnPageChangeButtonClicked(-1));
        nextPageButton?.onClick.Add(() => OnPageChangeButtonClicked(1));
    }

    /// <summary>A new ranking begins at its top.</summary>
    public void Set(CompGUIUserRankItem.Data[] p_Records)
    {
        (userRankItemData_Array, currentRankingPageIndex) = (p_Records, 0);
        scroll?.normalizedPosition = new(0, 1);
        Refresh();
    }

    /// <summary>Whose record the server did not send keeps his place, without a name.</summary>
    public void Set(List<NetDataUserCampaignRankSummary?> p_Summaries, string p_WorldId) =>
        userRankItemData_Array = [.. p_Summaries.Select((summary, index) =>
        {
            if (summary == null) return Unknown(index);
            // Null when the player has no record for this world; stage and time then become 0 and
            // no team is shown.
            NetDataCampaignWorldClearInfo? best = summary.worldClearInfo_Dic.GetValueOrDefault(p_WorldId);
            return Create(summary.userBasic, best?.netDataTeamPreset, index) with
            {
                bestStageNum = best?.BestStageNum ?? 0, bestRecordTime = best?.BestRecordTime ?? 0,
            };
        })];

    public void Set(List<NetDataUserDealBossRankSummary?> p_Summaries, string p_WorldId) =>
        userRankItemData_Array = [.. p_Summaries.Select((summary, index) =>
        {
            // A missing summary is not replaced by Unknown here: it yields a record with rank,
            // total and a deal of 0, but no user details.
            NetDataDealBossClearInfo? best = summary?.worldClearInfo_Dic.GetValueOrDefault(p_WorldId);
            return Create(summary?.userBasic, best?.netDataTeamPreset, index) with { bestDeal = best?.bestDealAmount ?? 0 };
        })];

    public void Refresh()
    {
        currentPageNumText?.text = (currentRankingPageIndex + 1).ToString(CultureInfo.CurrentCulture);
        // Page index 2 at 10 to a page begins at record 20. Take accepts fewer, so the last page
        // may be short.
        int first = currentRankingPageIndex * userCountInPage;
        userRankViewGroup.Fill(
            [.. userRankItemData_Array.Skip(first).Take(userCountInPage)],
            static (row, record) => row.Set(record));
    }

    public void OnPageChangeButtonClicked(int p_Direction)
    {
        int page = Math.Clamp(currentRankingPageIndex + p_Direction, 0, MaxPageIndex);
        // At either end the clamp gives back the same page, and the scroll position and rows are
        // left alone.
        if (page == currentRankingPageIndex) return;
        currentRankingPageIndex = page;
        scroll?.normalizedPosition = new(0, 1);
        Refresh();
    }

    /// <summary>
    /// The index runs over the whole list and not the page, so index 0 is rank 1 and the summaries
    /// have to come in ranking order.
    /// </summary>
    private CompGUIUserRankItem.Data Create(NetDataUserBasic? p_User, NetDataTeamPreset? p_Team, int p_Index) =>
        CompGUIUserRankItem.Data.Create(p_User, p_Team?.netDataCharacter_List) with { totalUserCount = totalUserCount, rank = p_Index + 1 };

    /// <summary>
    /// The guild name must not be empty, since IsJoinGuild goes by it and Refresh_Guild would
    /// otherwise hide the guild line with the emblem made here.
    /// </summary>
    private CompGUIUserRankItem.Data Unknown(int p_Index)
    {
        var emblem = new DataGuildEmblem();
        emblem.Init();
        return Create(null, null, p_Index) with
        {
            userName = "...", guildName = "...", dataGuildEmblem = emblem, goddessClothId = "GoddessCloth_Defense_0",
        };
    }
}
