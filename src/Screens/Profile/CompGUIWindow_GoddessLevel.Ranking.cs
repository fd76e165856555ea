/*
 * Loads and shows the campaign ranking of one world at a time. Create_RankingTabs has to run
 * first, since it fills the world list that _currentRankingTabIndex points into. Choosing a tab
 * stores its index and sends a request; Did_GetCampaignRanker keeps the counts and hands the
 * rankers to compGUIUserRankPages, and Refresh_RankingInfo writes the player's own line and fills
 * the podium from the same data.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Who is farthest in each world. The three best stand on the podium, in what they wear.</summary>
public sealed partial class CompGUIWindow_GoddessLevel
{
    private const int MostRankers = 100;

    public required Text myRankText, myBestStageText, myHighRankRatioText;
    public required CompGUITabGroup rankingTabGroup;
    public required CompGUIUserRankPages compGUIUserRankPages;
    public required CompGUIUserRankItem popUserInfo;
    public required Node popRankReward;
    public CompGUIUserRankItem[] podium = [];

    private List<SubTableItem_World> _rankingWorldSubTableItem_List = [];
    private int _myRank, _myBestStageNum, _totalUserCount, _currentRankingTabIndex;

    /// <summary>
    /// Throws while the list is empty, that is before Create_RankingTabs.
    /// </summary>
    private SubTableItem_World CurrentRankingWorldSubTableItem => _rankingWorldSubTableItem_List[_currentRankingTabIndex];

    private void Create_RankingTabs()
    {
        _rankingWorldSubTableItem_List = Player.table.Get_SubTable<SubTable_World>().GetItemList(ModeId.Campaign);
        List<CompGUITabButton> tabs = rankingTabGroup.Get_TabButton_List(_rankingWorldSubTableItem_List.Count);
        for (int i = 0; i < tabs.Count; i++)
        {
            tabs[i].TabName = _rankingWorldSubTableItem_List[i].StrName;
            tabs[i].IconSprite = ResourceManager.Get_Sprite(_rankingWorldSubTableItem_List[i].mainAttributeId);
        }
        // Selected before the listener is attached, so this does not send a request by itself.
        rankingTabGroup.Select_Tab(_currentRankingTabIndex, true);
        rankingTabGroup.OnSelect.AddListener(FromGUI_RankingTabSelected);
    }

    public void FromGUI_RankingTabSelected(int p_Index)
    {
        _currentRankingTabIndex = p_Index;
        Request_RankingInfo();
    }

    /// <summary>
    /// Both ends count, so 0 to 99 asks for 100 rankers. The game is held until the answer is in,
    /// because GetCampaignRanker returns the request's Answered.
    /// </summary>
    public void Request_RankingInfo() => GameHold.During(() => GetCampaignRanker(CurrentRankingWorldSubTableItem.worldId, 0, MostRankers - 1));

    public Wait GetCampaignRanker(string p_WorldId, int p_StartIndex, int p_EndIndex) => new JWWW.RequestExecutor_GetCampaignRanker(
        new() { worldId = p_WorldId, startIndex = p_StartIndex, endIndex = p_EndIndex }, Did_GetCampaignRanker).Answered;

    public void Did_GetCampaignRanker(GetCampaignRankerResponse p_Response)
    {
        (_totalUserCount, _myRank, _myBestStageNum) = (p_Response.totalUserCount, p_Response.MyRankNum, p_Response.MyBestStageNum);
        (compGUIUserRankPages.currentRankingPageIndex, compGUIUserRankPages.totalUserCount) = (0, _totalUserCount);
        compGUIUserRankPages.Set(
            PackedList.Read<NetDataUserCampaignRankSummary>(p_Response.campaignRankerXmlString_List), CurrentRankingWorldSubTableItem.worldId);
        Refresh_RankingInfo();
    }

    public void Refresh_RankingInfo()
    {
        myRankText.text = JTableManager.Get_StringFormat(Str_Word_Rank, _myRank);
        myBestStageText.text = _myBestStageNum.ToString("N0", CultureInfo.CurrentCulture);
        // The cast keeps the fraction: place 5 of 200 gives 2.5. With a total of 0 the division
        // gives NaN or infinity instead of an exception, and the text becomes "---".
        float ratio = (float)_myRank / _totalUserCount * 100;
        myHighRankRatioText.text = JTableManager.Get_StringFormat(Str_Word_Upperclass, float.IsFinite(ratio) ? ratio : "---");
        compGUIUserRankPages.Refresh();
        for (int i = 0; i < podium.Length; i++)
        {
            // podium[i] takes ranker i. With two rankers, index 2 is switched off instead of being
            // set.
            bool isTaken = i < compGUIUserRankPages.userRankItemData_Array.Length;
            podium[i].Node.SetActive(isTaken);
            if (isTaken) podium[i].Set(compGUIUserRankPages.userRankItemData_Array[i]);
        }
    }

    /// <summary>What each place of this world earns, with the player's own place lit.</summary>
    public void Open_PopRankReward()
    {
        SubTableItem_RankRange? ranges = CurrentRankingWorldSubTableItem.SubTableItem_RankRange;
        popRankReward.SetActive(true);
        // ranges can be null and is passed on as such; the rows then get null as the current
        // place. They are collected after Set, so that rows it makes are among them.
        popRankReward.GetInChildren<CompGUIViewRankRangeRowGroup>()!.Set(ranges);
        List<CompGUIViewRankRangeRow> rows = [];
        popRankReward.GetAllInChildren(rows);
        foreach (CompGUIViewRankRangeRow row in rows) row.Set_CurrentRank(ranges?.Get_SatisfiedRow(_myRank, _totalUserCount));
    }

    public void Close_PopRankReward() => popRankReward.SetActive(false);

    public void OnUserDetailButtonClicked(CompGUIUserRankItem p_Row)
    {
        popUserInfo.Node.SetActive(true);
        popUserInfo.Set(p_Row.data);
    }
}
