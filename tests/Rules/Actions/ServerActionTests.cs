/*
 * Checks the actions that the server runs on a player: guild news, marathon and rank rewards,
 * mails from an operator, and new names. Tell plays the part of the guild server by handing over a
 * fresh GuildInfo, in which uid 0 means no guild. Guild and Mails fetch their data anew at each
 * use, so asserts see the state after the latest action.
 */
using ROzuredura.Tests.Rules.Actions.RandomPlay;

namespace ROzuredura.Tests.Rules.Actions;

public class ServerActionTests : PlayerTest
{
    private SubPlayerData_Guild Guild => Get<SubPlayerData_Guild>();
    private List<AssetInboxItem> Mails => Wallet.Get_AssetList<AssetInboxItem>();

    [Fact]
    public void Who_leaves_a_guild_takes_no_dot_of_it_along()
    {
        Start(RichTables.Fill);
        Tell(5, GuildRoleType.Admin);
        ServerActionItem_Guild_Boss_ChangeSeason.Run(Player, Now, "Season");
        ServerActionItem_Guild_RefreshGuildActionScore.Run(Player, Now, 250);
        // Both dots must be lit first, or the check after leaving would prove nothing.
        Assert.True(IsOn(NotiInfoId.HudTab_GuildMain) && IsOn(NotiInfoId.HudTab_GuildBossPlayble));
        Tell(5, GuildRoleType.Owner);
        Assert.True(Guild.isNewOwner);

        Tell(0, GuildRoleType.Normal);
        Assert.Equal((true, 0), (Guild.isReleaseGuild, Guild.activityScore_LastGetMarationRewardLevel));
        Assert.False(IsOn(NotiInfoId.HudTab_GuildMain) || IsOn(NotiInfoId.HudTab_GuildBossPlayble));
    }

    [Fact]
    public void Marathon_rewards_that_were_left_come_by_mail()
    {
        Start(RichTables.Fill);
        Tell(5, GuildRoleType.Normal);
        // 350 points reach beyond level 1. Level 2 cannot be taken ahead of level 1, and once
        // level 1 is taken by hand two mails bring the rest.
        ServerActionItem_Guild_RefreshGuildActionScore.Run(Player, Now, 350);
        Assert.Equal(ActionItem_Guild_GetMarathonReward.FailType.NotNextLevel, ActionItem_Guild_GetMarathonReward.Run(Player, Now, 2).failType);
        Assert.NotEmpty(ActionItem_Guild_GetMarathonReward.Run(Player, Now, 1).addedAssets);
        ServerActionItem_Guild_GetMarathonRewardsByInbox.Run(Player, Now, 350);
        Assert.Equal(2, Mails.Count);
    }

    /// <summary>
    /// Rank 11 is valid but has no reward, so it succeeds without a mail; rank 0 is no rank and
    /// gives Error. TakeErrors runs for all three cases, although only the last one returns an
    /// Error.
    /// </summary>
    [Theory]
    [InlineData(1, ActionResultType.Success, 1)]
    [InlineData(11, ActionResultType.Success, 0)]
    [InlineData(0, ActionResultType.Error, 0)]
    public void A_rank_is_rewarded_by_mail_when_a_reward_is_meant_for_it(long p_Rank, ActionResultType p_Result, int p_MailCount)
    {
        Start(RichTables.Fill);
        Assert.Equal(p_Result, ServerActionItem_RankReward.Run(Player, Now, "RankRange", p_Rank, 100, "Str_Rank", []).actionResultType);
        Assert.Equal(p_MailCount, Mails.Count);
        TakeErrors();
    }

    [Fact]
    public void An_operator_takes_a_mail_back_unless_it_was_received()
    {
        Start();
        foreach (int count in new[] { 5, 7 })
            ServerActionItem_Asset_InboxAdd.Run(
                Player, Now,
                AssetInboxItem.CreateDefault(Player, InboxSenderType.Admin, 1, "", "", null, Value(AssetId.Asset_Gold, count), Now, Now.AddDays(1), ""));
        ActionItem_Asset_InboxReceive.Run(Player, Now, Mails[0].Key);
        // Received and recovered mails both stay in the list, so index 1 still means the mail with
        // 7 gold below. That mail can no longer be received, and the gold stays at 5.
        Assert.Equal(
            [ActionResultType.Fail, ActionResultType.Success],
            Mails.ConvertAll(mail => ServerActionItem_Asset_InboxRecover.Run(Player, Now, mail, "Operator").actionResultType));
        Assert.Equal(InboxStateType.Recovered, Mails[1].stateType);
        Assert.Equal(
            (ActionResultType.Error, 5),
            (ActionItem_Asset_InboxReceive.Run(Player, Now, Mails[1].Key).actionResultType, CountOf(AssetId.Asset_Gold)));
        TakeErrors();
    }

    [Fact]
    public void The_first_new_names_are_free()
    {
        Start();
        // Read before the first change, because the number left falls with use.
        int free = Player.NicknameRemainFreeChangeCount;
        Grant(AssetId.Asset_Gem, 100);
        for (int i = 0; i < free; i++) ServerActionItem_Nickname.Run(Player, Now, $"Name{i}");
        Assert.Equal(100, CountOf(AssetId.Asset_Gem));
        ServerActionItem_Nickname.Run(Player, Now, "Paid");
        // The first paid name took all 100 gems, so "Poor" cannot be paid for and the name stays
        // "Paid".
        Assert.Equal(
            (ActionResultType.Error, "Paid", 0),
            (ServerActionItem_Nickname.Run(Player, Now, "Poor").actionResultType, Player.nickname, CountOf(AssetId.Asset_Gem)));
        TakeErrors();
    }

    private bool IsOn(string p_NotiInfoId) => Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(p_NotiInfoId);

    private void Tell(long p_Uid, GuildRoleType p_RoleType)
    {
        var guild = new GuildInfo();
        // Init comes before the two values are set, so it cannot overwrite them.
        guild.Init();
        (guild.uid, guild.roleType) = (p_Uid, p_RoleType);
        ServerActionItem_Guild_RefreshGuildInfo.Run(Player, Now, guild, 0);
    }
}
