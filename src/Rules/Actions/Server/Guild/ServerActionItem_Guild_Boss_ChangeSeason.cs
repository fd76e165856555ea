/*
 * Moves the player's guild boss data to the season whose id the caller passes: the id and the
 * ticket count are written first, and only then is the ticket notice worked out again.
 */
namespace ROzuredura;

/// <summary>A new season of the guild boss begins, with one ticket.</summary>
public sealed class ServerActionItem_Guild_Boss_ChangeSeason : ServerActionItem
{
    public string newSeasonId = "";

    public static ServerActionItem_Guild_Boss_ChangeSeason Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_NewSeasonId) =>
        Start(new ServerActionItem_Guild_Boss_ChangeSeason { newSeasonId = p_NewSeasonId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var guild = Get<SubPlayerData_Guild>();
        guild.dataBoss.currentSeasonId = newSeasonId;
        // Sets the count instead of adding to it, so 3 tickets left from the last season also end
        // as 1.
        guild.dataBoss.ticketCount = 1;
        guild.Apply_Refresh_GuildBossTicketNoti();
        actionLog = new Log { newSeasonId = newSeasonId };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string newSeasonId = "";
    }
}
