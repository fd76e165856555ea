/*
 * Trims the wanted name, then checks in turn that the change is free or affordable, that the name
 * is permitted, and that neither a bot nor another account stands in the way. Only after that does
 * the nickname action run on the player's data; a refusal returns before it, with the trimmed
 * name.
 */
namespace ROzuredura.Server;

internal sealed class Page_ChangeNickname : Page<ChangeNicknameRequest, ChangeNicknameResponse>
{
    private const int LeastLetters = 3, MostLetters = 15;

    /// <summary>What everybody is called who has not chosen a name.</summary>
    private const string DefaultNameStart = "player";

    protected override ChangeNicknameResponse Answer(Session p_Session, ChangeNicknameRequest p_Request)
    {
        string name = p_Request.tryNickname.Trim();
        PlayerData player = p_Session.PlayerData;
        bool isPaid = player.NicknameRemainFreeChangeCount > 0 || player.SubPlayerData_Asset.IsEnough_Asset(player.Get_NicknameChangeCost(), out _);
        if (!isPaid || !IsAllowed(name)) return new() { result = ChangeNicknameResponse.Result.Fail_AnotherReason, newName = name };
        bool isBots = p_Session.Population.Find(name, p_Session.World.UtcNow) != null;
        // The || stops at a bot's name, so Take_Nickname is called only when no bot bears it.
        if (isBots || !p_Session.World.Accounts.Take_Nickname(p_Session.Account, name))
            return new() { result = ChangeNicknameResponse.Result.Fail_AlreadyExist, newName = name };
        ServerActionItem_Nickname.Run(player, p_Session.ActionTime, name);
        return new() { result = ChangeNicknameResponse.Result.Success, newName = name };
    }

    /// <summary>
    /// Both bounds are inclusive: 3 and 15 letters pass, 2 and 16 fail. Case is ignored, so
    /// "PLAYER7" is refused too.
    /// </summary>
    private static bool IsAllowed(string p_Name) => p_Name.Length is >= LeastLetters and <= MostLetters
        && !p_Name.StartsWith(DefaultNameStart, StringComparison.OrdinalIgnoreCase)
        && BannedNames.Find(p_Name) == null;
}
