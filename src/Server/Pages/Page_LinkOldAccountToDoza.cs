/*
 * Sorts a device's old account data into one of four failures and changes no account. The checks
 * run from the client's own statement, through the lookup of the uid, to the password.
 */
namespace ROzuredura.Server;

/// <summary>For devices that have played before there was a platform identity.</summary>
internal sealed class Page_LinkOldAccountToDoza : Page<LinkOldAccountToDozaRequest, LinkOldAccountToDozaResponse>
{
    public override PageKind Kind => PageKind.Open;

    protected override LinkOldAccountToDozaResponse Answer(Session p_Session, LinkOldAccountToDozaRequest p_Request) =>
        new() { result = Link(p_Session, p_Request) };

    private static LinkResultType Link(Session p_Session, LinkOldAccountToDozaRequest p_Request)
    {
        if (!p_Request.uidInPlayerPrefs) return LinkResultType.Fail_NewUser_NoProviderFromClient;
        if (p_Session.World.Accounts.Find(p_Session.Request.uid) is not { } account) return LinkResultType.Fail_Abnormal_savedUIDIsNotExistInDB;
        // The client's value is already a hash and is hashed once more here, so PasswordHash must
        // be stored in that doubly hashed form. A match is reported as already linked.
        return account.PasswordHash == EncodeUtil.Hash(p_Session.Request.uidPasswordHash)
            ? LinkResultType.Fail_savedUIDIsAlreadyLinked
            : LinkResultType.Fail_Abnormal_savedUIDPasswordHashError;
    }
}
