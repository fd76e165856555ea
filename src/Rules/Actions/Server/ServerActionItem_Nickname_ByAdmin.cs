/*
 * Renames the player on an operator's order. Unlike ServerActionItem_Nickname, it takes no payment
 * and uses up no free change, and its log also tells who ordered the change and why.
 */
namespace ROzuredura;

/// <summary>An operator has given the player another name.</summary>
public sealed class ServerActionItem_Nickname_ByAdmin : ServerActionItem
{
    public string nickname = "";
    public string adminId = "";
    public string reason = "";

    public static ServerActionItem_Nickname_ByAdmin Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_Nickname, string p_AdminId, string p_Reason) =>
        Start(
            new ServerActionItem_Nickname_ByAdmin { nickname = p_Nickname, adminId = p_AdminId, reason = p_Reason },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // Has to be read before Apply_Nickname replaces it, since the log needs the old name.
        string prevNickname = playerData.nickname;
        playerData.Apply_Nickname(nickname);
        // Satisfies the same event as a change that the player makes.
        playerData.Apply_Satisfy_SingularEvent(SingularEventId.firstNicknameChange);
        actionLog = new Log { prevNickname = prevNickname, currNickname = nickname, adminId = adminId, reason = reason };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string prevNickname = "";
        public string currNickname = "";
        public string adminId = "";
        public string reason = "";
    }
}
