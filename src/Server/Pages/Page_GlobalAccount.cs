/*
 * Turns the accounts that Gate finds for the session into entries of region, uid and last login. A
 * null from Gate becomes an empty list.
 */
namespace ROzuredura.Server;

/// <summary>Tells a device in which regions its player has played.</summary>
internal sealed class Page_GlobalAccount : Page<GlobalAccountRequest, GlobalAccountResponse>
{
    public override PageKind Kind => PageKind.Open;

    protected override GlobalAccountResponse Answer(Session p_Session, GlobalAccountRequest p_Request)
    {
        // This one option decides both the flag and the test string; without it they are false and
        // empty.
        bool isDeveloper = p_Session.World.Options.IsForDevelopers;
        return new()
        {
            isExistInExtraInfoDB = isDeveloper,
            test = isDeveloper ? EnvelopeCode.Get_TestString(p_Session.Request.dozaAuthRequest.dozaPlayerId) : "",
            netDataGlobalAccount_List = [.. (Gate.Find_Accounts(p_Session) ?? [])
                .Select(static account => new NetDataGlobalAccount { serverCode = account.Region, uid = account.Uid, lastLogInUTCDateTime = account.LastLogIn })],
        };
    }
}
