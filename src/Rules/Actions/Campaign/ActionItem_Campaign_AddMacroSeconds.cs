/*
 * Adds the reported seconds to the player's macro time, together with the time of the action; the
 * total is kept by PlayerData, and this action holds only the amount reported.
 */
namespace ROzuredura;

/// <summary>The client suspects that a machine has played for so long.</summary>
public sealed class ActionItem_Campaign_AddMacroSeconds : ClientActionItem
{
    public int seconds;

    public static ActionItem_Campaign_AddMacroSeconds Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, int p_Seconds) =>
        Start(new ActionItem_Campaign_AddMacroSeconds { seconds = p_Seconds }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        playerData.Apply_AddToMacroSeconds(seconds, actionDateTime);
        return Success();
    }
}
