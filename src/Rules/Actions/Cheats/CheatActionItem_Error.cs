namespace ROzuredura;

/// <summary>Changes nothing, so that the next request carries a cheat to the server.</summary>
public sealed class CheatActionItem_Error : CheatActionItem
{
    public static CheatActionItem_Error Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new CheatActionItem_Error(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        return Success();
    }
}
