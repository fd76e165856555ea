/*
 * Carries the exchanges around entering the game: the accounts of an identity, the game server's
 * address, the tables, the linking of an old account and the log-in. Requests without fields bring
 * nothing of their own in the body.
 */
namespace ROzuredura;

public sealed class GlobalAccountRequest;

public sealed class GlobalAccountResponse
{
    public bool isExistInExtraInfoDB;
    public string test = "";
    public List<NetDataGlobalAccount> netDataGlobalAccount_List = [];
    public bool isBlocked;
    public DateTime blockedDateTime;
    /// <summary>
    /// Both block times stay at DateTime.MinValue until set, so isBlocked decides whether they mean
    /// anything; isWithdraw does the same for withdrawDateTime.
    /// </summary>
    public DateTime UnblockDateTime;
    public bool isWithdraw;
    public DateTime withdrawDateTime;
}

public sealed class GetServerInfoRequest;

public sealed class GetServerInfoResponse
{
    public int gameServerIndex;
    public string url_GameServer = "";
}

public sealed class GetTableRequest
{
    public string language = "";
}

public sealed class GetTableResponse
{
    public string tableEncoded = "";
    public string stringTableEncoded = "";
}

public sealed class LinkOldAccountToDozaRequest
{
    public bool dozaIdInPlayerPrefs;
    public bool uidInPlayerPrefs;
}

public sealed class LinkOldAccountToDozaResponse
{
    public LinkResultType result;
}

/// <summary>
/// SUCCESS is the zero value, so a response whose result is never set reads as a successful link.
/// </summary>
public enum LinkResultType
{
    SUCCESS,
    Fail_NewUser_NoProviderFromClient,
    Fail_NewUser_NoProviderInDB,
    Fail_Abnormal_savedUIDIsNotExistInDB,
    Fail_Abnormal_savedUIDPasswordHashError,
    Fail_savedUIDIsAlreadyLinked,
    Fail_ProviderIDIsAlreadyLinked,
}

public sealed class LogInRequest
{
    public string localTableXml = "";
    public string serverCode = "";
}

public sealed class LogInResponse
{
    /// <summary>
    /// EnvelopeCode packs and opens bodies with a session key hash, so both sides must hold the
    /// same one.
    /// </summary>
    public string serverClientSessionKeyHash = "";

    /// <summary>The player's whole state.</summary>
    public string playerDataXml = "";

    public string uidPasswordHash = "";
}
