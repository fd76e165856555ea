/*
 * Run clears the new-season flag in the guild data and sets no log; a second run leaves the flag
 * as it is.
 */
namespace ROzuredura;

/// <summary>The player was told of the new season.</summary>
public sealed class ActionItem_Guild_ConfirmNewSeason : ClientActionItem
{
    public static ActionItem_Guild_ConfirmNewSeason Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Guild_ConfirmNewSeason(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        Get<SubPlayerData_Guild>().activityScore_IsNew = false;
        return Success();
    }
}
