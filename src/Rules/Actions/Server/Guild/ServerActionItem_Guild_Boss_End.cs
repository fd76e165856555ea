/*
 * Settles one guild boss battle for the player: checks for a ticket, pays the clear reward, counts
 * the clear towards the stack bonuses and then takes the ticket. The fields that are not
 * serialized carry the outcome back to the caller.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>A battle for a cell of the guild's bingo board is settled.</summary>
public sealed class ServerActionItem_Guild_Boss_End : ServerActionItem
{
    public int rowIndex;
    public int colIndex;
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public int prevGuildContributionLevel;
    [XmlIgnore] public long prevGuildContributionExp;
    [XmlIgnore] public long addedGuildContributionExp;
    [XmlIgnore] public List<Asset> addedGuildRewardAssets = [];
    [XmlIgnore] public Dictionary<string, (int prevPoint, int addPoint)> stackPointChangeInfoDic = [];

    public enum FailType { NotEnoughTicketCount }

    public static ServerActionItem_Guild_Boss_End Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, int p_RowIndex, int p_ColIndex) =>
        Start(new ServerActionItem_Guild_Boss_End { rowIndex = p_RowIndex, colIndex = p_ColIndex }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var guild = Get<SubPlayerData_Guild>();
        // With canChallengeManyTimes set, no ticket is asked for or taken. Otherwise a count of 0
        // fails before anything is paid, and a count of 1 drops to 0.
        bool needsTicket = !guild.dataBoss.canChallengeManyTimes;
        if (needsTicket && guild.dataBoss.ticketCount <= 0) return Fail(out failType, FailType.NotEnoughTicketCount);

        // Level and exp are copied before the reward is added, so that the caller can compare
        // before and after.
        prevGuildContributionLevel = guild.contributionLevel;
        prevGuildContributionExp = guild.contributionExp;
        guild.Apply_Add_RewardByContent("GuildBossClear", out addedGuildContributionExp, out addedGuildRewardAssets);
        guild.Apply_Refresh_MarathonRewardNoti();
        Get<SubPlayerData_StackBonus>().Apply_TryAddByTerms(StackBonusTermsType.GuildBossClear, 1, out stackPointChangeInfoDic);
        if (needsTicket) guild.dataBoss.ticketCount--;
        // Comes after the ticket is taken, so that the notice follows the new count.
        guild.Apply_Refresh_GuildBossTicketNoti();
        actionLog = new Log { rowIndex = rowIndex, colIndex = colIndex };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public int rowIndex;
        public int colIndex;
    }
}
