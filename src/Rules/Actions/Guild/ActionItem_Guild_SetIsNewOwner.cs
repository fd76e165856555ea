namespace ROzuredura;

/// <summary>The player was told that the guild is theirs now.</summary>
public sealed class ActionItem_Guild_SetIsNewOwner : ClientActionItem
{
    public static ActionItem_Guild_SetIsNewOwner Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Guild_SetIsNewOwner(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        Get<SubPlayerData_Guild>().isNewOwner = false;
        return Success();
    }
}
