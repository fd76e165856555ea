/*
 * Shows a list of guilds page by page. Init filters and keeps the list and resets the page turner,
 * then Refresh fills the items of the current page; the page turner's callback calls Refresh
 * again.
 */
namespace ROzuredura;

/// <summary>Guilds, ten at a time.</summary>
public sealed class CompGUIGuildDataViewGroup : Component
{
    public required CompElementGroup itemGroup;
    public required Node listEmptyMessageItem;
    public required CompGUIPageTurner pages;
    public ScrollView? scroll;

    public List<GuildRankInfo> rankInfoList { get; private set; } = [];

    /// <summary>Those whom nobody can join may be left out.</summary>
    public void Init(IEnumerable<GuildRankInfo> p_RankInfoList, bool p_IsLockDelete)
    {
        rankInfoList = [.. p_RankInfoList.Where(info => !p_IsLockDelete || info.netDataGuild.joinType != GuildJoinType.Lock)];
        listEmptyMessageItem.SetActive(rankInfoList.Count == 0);
        // Has to come before Refresh, which reads the current page from it.
        pages.Init(rankInfoList.Count, p_FromStart: true);
        Refresh();
    }

    public void Refresh()
    {
        // Starts one below the first rank, as it is raised before use: page 2 gives (2 - 1) x 10 =
        // 10, so its first guild is 11.
        int rank = (pages.currentPage - 1) * CompGUIPageTurner.pageSize;
        itemGroup.Fill(
            pages.Get_Page(rankInfoList),
            (item, info) => item.Get<CompGUIGuildDataViewItem>()!.Init(info.netDataGuild, info.score, ++rank));
        // Back to the top, or a new page would open where the last one was left.
        scroll?.normalizedPosition = new(0, 1);
    }
}
