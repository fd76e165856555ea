namespace ROzuredura;

/// <summary>The player was told that the guild let them go.</summary>
public sealed class ActionItem_Guild_SetIsReleaseGuild : ClientActionItem
{
    public static ActionItem_Guild_SetIsReleaseGuild Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Guild_SetIsReleaseGuild(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        Get<SubPlayerData_Guild>().isReleaseGuild = false;
        return Success();
    }
}
