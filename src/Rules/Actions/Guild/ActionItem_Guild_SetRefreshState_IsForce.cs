/*
 * Run raises a flag in the guild data that asks for a forced refresh; it does not contact the
 * server itself and sets no log.
 */
namespace ROzuredura;

/// <summary>The server shall tell the state of the guild anew.</summary>
public sealed class ActionItem_Guild_SetRefreshState_IsForce : ClientActionItem
{
    public static ActionItem_Guild_SetRefreshState_IsForce Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Guild_SetRefreshState_IsForce(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        Get<SubPlayerData_Guild>().refreshState_IsForce = true;
        return Success();
    }
}
