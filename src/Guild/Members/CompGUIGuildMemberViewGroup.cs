namespace ROzuredura;

/// <summary>Members of a guild, or those who would like to be: whoever has done most this week comes first.</summary>
public sealed partial class CompGUIGuildMemberViewGroup : Component
{
    public required CompElementGroup memberItemGroup;
    public required CompGUIPageTurner pages;
    public Node? emptyListMessageGo;

    /// <summary>Somebody from the door is a member now.</summary>
    public Action? onAccepted;

    public List<NetDataGuildMember> netDataGuildMembers { get; private set; } = [];

    /// <summary>Their marks stay while the player leafs through the pages.</summary>
    public List<long> checkedMembers { get; private set; } = [];

    private long _uid, _guildActivityScore;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_Guild Own => Player.Get_SubPlayerData<SubPlayerData_Guild>();

    public void Init(IEnumerable<NetDataGuildMember> p_NetDataGuildMembers, long p_Uid, long p_GuildActivityScore)
    {
        (_uid, _guildActivityScore, checkedMembers) = (p_Uid, p_GuildActivityScore, []);
        netDataGuildMembers = [.. p_NetDataGuildMembers.OrderByDescending(Get_Score)];
        Show_Members();
    }

    private void Show_Members()
    {
        emptyListMessageGo?.SetActive(netDataGuildMembers.Count == 0);
        pages.Init(netDataGuildMembers.Count);
        Refresh();
    }

    public void Refresh() => memberItemGroup.Fill(pages.Get_Page(netDataGuildMembers), (row, member) =>
    {
        CompGUIGuildMemberViewItem item = row.Get<CompGUIGuildMemberViewItem>()!;
        item.Init(member, _guildActivityScore, checkedMembers.Contains(member.playerUid));
        item.SetActivityScore(Get_Score(member), _guildActivityScore);
    });

    public void FromGUI_MemberItemCheckbox_OnClick(CompGUIGuildMemberViewItem p_Item)
    {
        if (!checkedMembers.Remove(p_Item.playerUid)) checkedMembers.Add(p_Item.playerUid);
        p_Item.checkBoxComp!.Apply(checkedMembers.Contains(p_Item.playerUid) ? CompGUIGuildMemberViewItem.Checked : CompGUIGuildMemberViewItem.NonChecked);
    }

    /// <summary>What somebody did in another season doesn't count any more.</summary>
    private static long Get_Score(NetDataGuildMember p_Member) =>
        p_Member.activityScore_CurrentSeasonIdString == Own.activityScore_CurrentSeasonIdString ? p_Member.activityScore_CurrentSeason : 0;
}
