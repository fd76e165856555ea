/*
 * Decides whether a request may go on and fills the session with the account and player that the
 * later steps use. Open pages pass unchecked, a log-in goes by platform identity or known account
 * and may create both account and player, and the rest must match an existing session. Secrets are
 * compared as hashes. A refusal comes back as a result code, not as an exception.
 */
using System.Security.Cryptography;

namespace ROzuredura.Server;

/// <summary>Finds out who a caller is, and whether he is.</summary>
internal static class Gate
{
    /// <summary>
    /// Query and Play share the last case, and so would any kind added to the enum without a case
    /// here.
    /// </summary>
    public static GameServerResult Admit(Session p_Session, PageKind p_Kind) => p_Kind switch
    {
        PageKind.Open => GameServerResult.SUCCESS,
        PageKind.LogIn => Admit_NewSession(p_Session),
        _ => Admit_Player(p_Session),
    };

    /// <summary>The accounts that the caller can prove to be his, the latest in use last. None when they are somebody else's.</summary>
    public static List<Account>? Find_Accounts(Session p_Session)
    {
        CommonRequest request = p_Session.Request;
        Account? known = p_Session.World.Accounts.Find(request.uid);
        // The pattern also matches null, so an unknown uid, a withdrawn account and a wrong
        // password all end as null.
        if (known is not { Withdrawn: null } || known.PasswordHash != EncodeUtil.Hash(request.uidPasswordHash)) known = null;
        List<Account> accounts = p_Session.World.Accounts.Find_All(request.dozaAuthRequest.dozaPlayerId);
        // Whoever lost his platform identity but not his game still has his account.
        if (accounts.Count == 0) return known == null ? [] : [known];
        string tokenHash = EncodeUtil.Hash(request.dozaAuthRequest.dozaToken);
        // One proof opens all accounts of the platform identity: if it has 7 and 9 and the caller
        // proves 7 by password, he gets both. Null means refused, while the empty list above lets
        // a log-in create an account.
        return accounts.Exists(account => account.Uid == known?.Uid || account.TokenHash == tokenHash) ? accounts : null;
    }

    private static GameServerResult Admit_Player(Session p_Session)
    {
        CommonRequest request = p_Session.Request;
        if (p_Session.World.Accounts.Find(request.uid) is not { } account
            || account.PasswordHash != EncodeUtil.Hash(request.uidPasswordHash)
            || account.SessionHash != EncodeUtil.Hash(request.serverClientSessionKeyHash)) return GameServerResult.ERROR_Session;
        // The session is filled only once both account and player are found. Until then Account
        // stays null, and the answer falls back to the uid of the request.
        if (p_Session.World.Players.Load(account.Uid) is not { } playerData) return GameServerResult.ERROR_DB;
        (p_Session.Account, p_Session.PlayerData) = (account, playerData);
        return GameServerResult.SUCCESS;
    }

    private static GameServerResult Admit_NewSession(Session p_Session)
    {
        CommonRequest request = p_Session.Request;
        // This must come first, since Create_Player reads the same dictionary by index, which
        // throws on an unknown code.
        if (!PhysicalServer.PhysicalServerInfo_Dic.ContainsKey(request.serverCode)) return GameServerResult.ERROR_Request;
        if (Find_Accounts(p_Session) is not { } accounts) return GameServerResult.ERROR_PlatformAuth;

        GameWorld world = p_Session.World;
        // Accounts belong to a region. Someone with an account in another region only gets a new
        // one here.
        p_Session.Account = accounts.Find(account => account.Region == request.serverCode)
            ?? world.Accounts.Create(request.serverCode, request.dozaAuthRequest.dozaPlayerId, world.UtcNow);
        world.Languages[p_Session.Account.Uid] = request.userlanguage;
        // A new account has no player yet. Create_Player saves one, so that Load below can find
        // it.
        if (!world.Players.Has(p_Session.Account.Uid)) Create_Player(p_Session);
        if (world.Players.Load(p_Session.Account.Uid) is not { } playerData) return GameServerResult.ERROR_TableMigration;
        p_Session.PlayerData = playerData;
        return GameServerResult.SUCCESS;
    }

    private static void Create_Player(Session p_Session)
    {
        CommonRequest request = p_Session.Request;
        GameWorld world = p_Session.World;
        // The upper bound is exclusive, so the random number lies between 1 and 2147483646 and is
        // never zero.
        world.Players.Save(PlayerData.Create(
            p_Session.Account.Uid, world.UtcNow, p_Session.Account.Created, PhysicalServer.PhysicalServerInfo_Dic[request.serverCode].utcOffsetMin,
            RandomNumberGenerator.GetInt32(1, int.MaxValue), world.Tables.Table, request.clientVersion, request.userlanguage, request.countryCode,
            request.serverCode, PlayerData.DefaultMarketPlatformTypeName)!);
    }
}
