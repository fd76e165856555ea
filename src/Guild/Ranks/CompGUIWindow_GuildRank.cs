/*
 * Shows two rankings of guilds, one for each tab, with the best three on a podium that both share.
 * Open sets where the player came from and then changes to the window; Enter hides the popups and
 * selects the first tab, and the handler of the tabs asks the server. Ask checks the answer and
 * passes it to Show_Ranking, which joins guilds with their scores, fills the tab's list and then
 * the podium from it.
 */
using static ROzuredura.GuildRankRequest;

namespace ROzuredura;

/// <summary>How the guilds stand: by this week's work, and by yesterday's board in the halls.</summary>
public sealed partial class CompGUIWindow_GuildRank : CompGUIWindow
{
    public required CompGUITabGroup tabGroup;
    public required CompGUIGuildDataViewGroup activityRankGuilds, bingoRankGuilds;
    public required CompGUIGuildDataDetail guildInfoDetailPop;
    public required Node activitySeasonRewardInfoPop;
    public required Text rewardInforBottomMsgText;

    /// <summary>The best three of the list that is shown.</summary>
    public required CompGUIGuildDataViewItem[] podium;

    private TabGroupType _tabGroupType;

    /// <summary>From where the player has come, and where the tabs lead back to.</summary>
    public enum TabGroupType { Join, Main }

    public enum TabType_Main { Main, Boss, Rank }

    public TabGroupType tabGroupType
    {
        get => _tabGroupType;
        // The ranking is the last tab in both sets, so its index is the length less 1: 2 for three
        // tabs.
        set
        {
            _tabGroupType = value;
            tabDatas = value == TabGroupType.Join ? GuildTabs.Outside : GuildTabs.Inside;
            selectedTabIndex = tabDatas.Length - 1;
        }
    }

    public static void Open(TabGroupType p_From)
    {
        // The origin is set before the change of window, so that the tabs already fit when it is
        // entered.
        CompGUIWindowManager.Instance!.Get_Window<CompGUIWindow_GuildRank>(WindowId.GuildRank)!.tabGroupType = p_From;
        CompGUIWindowManager.Instance.Change_Window(WindowId.GuildRank, false);
    }

    protected override void WhenCreated() => tabGroup.OnSelect.Add(index =>
    {
        if (index == 0) CR_Server_GetActivityRank();
        else CR_Server_GetBingoPrevSeasonRank();
    });

    public override void OnHudTabSelected(int p_Index)
    {
        // A touch on the open tab is dropped. From Join, any other tab leads to GuildJoin; from
        // Main, index 1 leads to the boss and the rest to GuildMain.
        if (p_Index == selectedTabIndex) return;
        CompGUIWindowManager.Instance!.Change_Window(
            tabGroupType == TabGroupType.Join ? WindowId.GuildJoin : p_Index == (int)TabType_Main.Boss ? WindowId.GuildBoss : WindowId.GuildMain, false);
    }

    public override void Enter()
    {
        JPop.PopWaiting(p_BgAlpha: 1, p_Immediately: true);
        guildInfoDetailPop.Node.SetActive(false);
        activitySeasonRewardInfoPop.SetActive(false);
        rewardInforBottomMsgText.text = JTableManager.Get_StringFormat(Str_UI_Guild_SeasonRankingRewardResetTimeInfor, GuildSeason.Get_StartWords());
        tabGroup.Select_Tab(0, true);
    }

    public override void Exit() { }

    public void FromGUI_GuildInfoDetailButton_OnClick(CompGUIGuildDataViewItem p_ViewItem)
    {
        guildInfoDetailPop.Init(p_ViewItem.netDataGuild);
        guildInfoDetailPop.Node.SetActive(true);
    }

    private void CR_Server_GetActivityRank() => Ask(ActionType.GetActivityRank, activityRankGuilds, nameof(CR_Server_GetActivityRank));

    private void CR_Server_GetBingoPrevSeasonRank() =>
        Ask(ActionType.GetBingoPrevSeasonRank, bingoRankGuilds, nameof(CR_Server_GetBingoPrevSeasonRank));

    private void Ask(ActionType p_Type, CompGUIGuildDataViewGroup p_List, string p_Step)
    {
        string caller = $"{nameof(CompGUIWindow_GuildRank)}.{p_Step}() ";
        GuildUtil.Ask<GuildRankResponse>(
            done => new JWWW.RequestExecutor_GuildRank(new() { actionType = p_Type }, done).Answered, answer =>
            {
                // ShowMessageBox has dealt with the failure by now, so this only leaves, and the
                // list and the podium keep what they showed.
                if (!GuildUtil.ShowMessageBox(answer.resultType, caller)) return;
                // The pattern fails for a missing ranking, a missing array and an empty one alike;
                // the log then names which it was.
                if (answer.netDataGuildRank is { uidArray.Length: > 0 } ranking) Show_Ranking(p_List, ranking);
                else RulesLog.Error($"{caller} Data Error! __response.netDataGuildRank{answer.netDataGuildRank switch
                {
                    null => " is null",
                    { uidArray: null } => ".uidArray is null",
                    _ => ".uidArray.Length: 0",
                }}");
            });
    }

    internal void Show_Ranking(CompGUIGuildDataViewGroup p_List, NetDataGuildRank p_Ranking)
    {
        // Has to come first: the podium takes its guilds from the list's rankInfoList.
        p_List.Init(ConvertToGuildRankInfoList(p_Ranking), false);
        for (int i = 0; i < podium.Length; i++)
        {
            // With two guilds, i = 2 is not below the count, so the third place is hidden and its
            // item isn't filled.
            podium[i].Node.SetActive(i < p_List.rankInfoList.Count);
            if (podium[i].Node.ActiveSelf) podium[i].Init(p_List.rankInfoList[i].netDataGuild, p_List.rankInfoList[i].score, i + 1);
        }
    }

    /// <summary>A guild that has no score, or whose record is damaged, is left out.</summary>
    private static List<GuildRankInfo> ConvertToGuildRankInfoList(NetDataGuildRank p_Ranking)
    {
        const string caller = $"{nameof(CompGUIWindow_GuildRank)}.{nameof(ConvertToGuildRankInfoList)}() ";
        // Zip stops at the shorter array: uids 7, 9, 4 with scores 50, 30 leave 4 without a score,
        // and the filter below drops that guild. Each uid may occur only once, as ToDictionary
        // throws on a second.
        Dictionary<long, long> scores = p_Ranking.uidArray.Zip(p_Ranking.scoreArray).ToDictionary();
        return
        [
            .. GuildUtil.Get_Guilds(p_Ranking.netDataGuildBinaryList, caller).Where(guild => scores.ContainsKey(guild.uid))
                .Select(guild => new GuildRankInfo(guild, scores[guild.uid])),
        ];
    }
}
