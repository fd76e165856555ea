/*
 * Mails the reward for a rank. The range id selects an entry in the table of ranges, the rank and
 * the number of users select a row in it, and each asset picked from that row's box becomes one
 * mail with the caller's title.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Sends the player the reward of a rank by mail.</summary>
public sealed class ServerActionItem_RankReward : ServerActionItem
{
    private const int ExpireDays = 7;

    public string rankRangeId = "";
    public long rankNum;
    public long totalUserCount;
    public string inboxTitleFormatStrId = "";
    public string[] inboxTitleFormatParamArray = [];
    [XmlIgnore] public FailType failType;

    /// <summary>
    /// Has no members, so failType carries no reason here; bad input ends in Error instead.
    /// </summary>
    public enum FailType;

    public static ServerActionItem_RankReward Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_RankRangeId, long p_RankNum, long p_TotalUserCount,
        string p_InboxTitleFormatStrId, string[] p_InboxTitleFormatParamArray) =>
        Start(
            new ServerActionItem_RankReward
            {
                rankRangeId = p_RankRangeId,
                rankNum = p_RankNum,
                totalUserCount = p_TotalUserCount,
                inboxTitleFormatStrId = p_InboxTitleFormatStrId,
                inboxTitleFormatParamArray = p_InboxTitleFormatParamArray,
            },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // Ranks start at 1, so 0 and below are refused before any lookup.
        if (rankNum < 1)
        {
            RulesLog.Error($"rankNum은 1보다 작을 수 없습니다. rankNum : {rankNum}");
            return Error();
        }
        if (Table.Get_SubTable<SubTable_RankRange>().Get_Item(rankRangeId) is not { } range) return Error();
        // A missing range is an error, but a rank that no row covers is not: the run then sends no
        // mail and still succeeds.
        if (range.Get_SatisfiedRow(rankNum, totalUserCount) is { } row)
        {
            foreach (Asset asset in Assets.Pick(row.rewardRandomBoxId, true, false))
                Get<SubPlayerData_Inbox>().Apply_Add_Inbox(inboxTitleFormatStrId, inboxTitleFormatParamArray, asset, ExpireDays);
        }
        // Written whether or not a row was found, so an entry in the log does not prove that a
        // reward was sent.
        actionLog = new Log { rankRangeId = rankRangeId, rankNum = rankNum, totalUserCount = totalUserCount };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string rankRangeId = "";
        public long rankNum;
        public long totalUserCount;
    }
}
