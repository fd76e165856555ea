/*
 * Stores the score that the caller passes as the last one counted, and changes nothing else in the
 * guild data.
 */
namespace ROzuredura;

/// <summary>Tells up to which activity score the server has counted the player's for the guild.</summary>
public sealed class ServerActionItem_Guild_RefreshLastUpdateActivityScore : ServerActionItem
{
    public long activityScore_LastUpdate;

    public static ServerActionItem_Guild_RefreshLastUpdateActivityScore Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, long p_ActivityScore_LastUpdate) =>
        Start(
            new ServerActionItem_Guild_RefreshLastUpdateActivityScore { activityScore_LastUpdate = p_ActivityScore_LastUpdate },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // Replaces the mark whatever it held before. ServerActionItem_Guild_RefreshGuildInfo puts
        // it back to 0 when the player changes guild.
        Get<SubPlayerData_Guild>().activityScore_LastUpdate = activityScore_LastUpdate;
        return Success();
    }
}
