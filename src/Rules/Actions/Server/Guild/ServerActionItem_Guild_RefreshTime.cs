/*
 * Clears the flag for a forced refresh and stamps the guild data with the action's own time, which
 * the caller passes in, not with the clock at the moment of the run.
 */
namespace ROzuredura;

/// <summary>The state of the guild was told just now.</summary>
public sealed class ServerActionItem_Guild_RefreshTime : ServerActionItem
{
    public static ServerActionItem_Guild_RefreshTime Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ServerActionItem_Guild_RefreshTime(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var guild = Get<SubPlayerData_Guild>();
        guild.refreshState_IsForce = false;
        guild.refreshState_LastUpdateDateTime = actionDateTime;
        return Success();
    }
}
