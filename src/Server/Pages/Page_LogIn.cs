/*
 * Answers a log-in by replacing the secrets stored for the account and sending the plain values
 * back with the player's state as XML. Only hashes of the secrets reach the account table. Saving
 * a new session hash overwrites the previous one, so a key from an earlier log-in no longer
 * matches it.
 */
using System.Security.Cryptography;

namespace ROzuredura.Server;

/// <summary>Begins a session, which ends the one before, and hands out the player's whole state.</summary>
internal sealed class Page_LogIn : Page<LogInRequest, LogInResponse>
{
    public override PageKind Kind => PageKind.LogIn;

    protected override LogInResponse Answer(Session p_Session, LogInRequest p_Request)
    {
        CommonRequest request = p_Session.Request;
        bool knowsPassword = p_Session.Account.PasswordHash == EncodeUtil.Hash(request.uidPasswordHash);
        // A password whose hash matches the stored one is kept; otherwise a new one takes its
        // place, and the client has to take it from the answer.
        string password = knowsPassword ? request.uidPasswordHash : Create_Secret(), sessionKey = Create_Secret();
        p_Session.World.Accounts.Save(p_Session.Account with
        {
            PlatformId = request.dozaAuthRequest.dozaPlayerId,
            TokenHash = EncodeUtil.Hash(request.dozaAuthRequest.dozaToken),
            PasswordHash = EncodeUtil.Hash(password),
            SessionHash = EncodeUtil.Hash(sessionKey),
            LastLogIn = p_Session.World.UtcNow,
        });
        // Set before the XML below is made, so the client's copy is taken after the change.
        p_Session.PlayerData.lastConnectionCountry = request.countryCode;
        return new()
        {
            serverClientSessionKeyHash = sessionKey, uidPasswordHash = password,
            playerDataXml = p_Session.PlayerData.Create_PlayerDataXmlString(),
        };
    }

    /// <summary>
    /// 64 hex digits are 32 random bytes.
    /// </summary>
    private static string Create_Secret() => RandomNumberGenerator.GetHexString(64, lowercase: true);
}
