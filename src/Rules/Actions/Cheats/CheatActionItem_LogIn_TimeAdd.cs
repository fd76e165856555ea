/*
 * Passes addSceonds on to the player's login data, which applies it; the action itself holds no
 * clock and only waits for Init_Run to let it through.
 */
namespace ROzuredura;

/// <summary>Moves the player's clock.</summary>
public sealed class CheatActionItem_LogIn_TimeAdd : CheatActionItem
{
    public long addSceonds;

    public static CheatActionItem_LogIn_TimeAdd Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, long p_AddSceonds) =>
        Start(new CheatActionItem_LogIn_TimeAdd { addSceonds = p_AddSceonds }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        playerData.SubPlayerData_Login.Apply_CheatTimeAdd(addSceonds);
        return Success();
    }
}
