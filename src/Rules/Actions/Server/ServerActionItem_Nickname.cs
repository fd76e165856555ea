namespace ROzuredura;

/// <summary>The server has accepted the player's new name. It costs gems once the free changes are used up.</summary>
public sealed class ServerActionItem_Nickname : ServerActionItem
{
    public string nickname = "";

    public static ServerActionItem_Nickname Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_Nickname) =>
        Start(new ServerActionItem_Nickname { nickname = p_Nickname }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // The first change; a wallet that cannot pay stays as it is.
        if (playerData.NicknameRemainFreeChangeCount > 0) playerData.Apply_Consume_NicknameFreeChangeCount();
        else if (!Assets.Apply_Consume_Asset(playerData.Get_NicknameChangeCost(), out _))
        {
            RulesLog.Error("닉네임을 바꾸기 위한 비용이 부족합니다.");
            return Error();
        }

        string prevNickname = playerData.nickname;
        playerData.Apply_Nickname(nickname);
        playerData.Apply_Satisfy_SingularEvent(SingularEventId.firstNicknameChange);
        actionLog = new Log { prevNickname = prevNickname, currNickname = nickname };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string prevNickname = "";
        public string currNickname = "";
    }
}
