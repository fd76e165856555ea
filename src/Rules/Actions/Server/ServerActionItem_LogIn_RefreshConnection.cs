/*
 * Records the time of a connection for the player, and a login time as well when the caller says
 * that it is a login.
 */
namespace ROzuredura;

/// <summary>The player is connected.</summary>
public sealed class ServerActionItem_LogIn_RefreshConnection : ServerActionItem
{
    public DateTime connectionDateTime;
    public bool isLogin;

    public static ServerActionItem_LogIn_RefreshConnection Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, DateTime p_ConnectionDateTime, bool p_IsLogin) =>
        Start(
            new ServerActionItem_LogIn_RefreshConnection { connectionDateTime = p_ConnectionDateTime, isLogin = p_IsLogin },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // A login writes both times; a connection with isLogin false skips this line and writes
        // only the one below.
        if (isLogin) playerData.SubPlayerData_Login.Apply_LogInDateTime(connectionDateTime);
        playerData.SubPlayerData_Login.Apply_Connection(connectionDateTime);
        return Success();
    }
}
