/*
 * Looks up the bingo reward row for the score that the caller gives and records from it whether
 * there is something to take.
 */
namespace ROzuredura;

/// <summary>The season's bingo board is scored, and the player may take the reward.</summary>
public sealed class ServerActionItem_Guild_Boss_ReadyReward : ServerActionItem
{
    public long getableRewardScore;

    public static ServerActionItem_Guild_Boss_ReadyReward Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, long p_GetableRewardScore) =>
        Start(new ServerActionItem_Guild_Boss_ReadyReward { getableRewardScore = p_GetableRewardScore }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var guild = Get<SubPlayerData_Guild>();
        // The lookup comes before the writes, so a score without a row ends in an error and is not
        // stored.
        if (Table.Get_SubTable<SubTable_GuildBingoReward>().Get_Item(getableRewardScore) is not { } row) return Error();
        // A row may exist and still pay nothing: with a rewardAssetCount of 0 the score is stored,
        // but canGetReward becomes false.
        guild.dataBoss.canGetReward = row.rewardAssetCount > 0;
        guild.dataBoss.getableRewardScore = getableRewardScore;
        guild.Apply_Refresh_GuildBossRewardNoti();
        actionLog = new Log { getableRewardScore = getableRewardScore };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public long getableRewardScore;
    }
}
