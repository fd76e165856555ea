/*
 * Writes the player uid, type, text and stack trace that a client reports to the server's error
 * log and answers with an empty response.
 */
namespace ROzuredura.Server;

internal sealed class Page_ClientError : Page<ClientErrorRequest, ClientErrorResponse>
{
    public override PageKind Kind => PageKind.Open;

    protected override ClientErrorResponse Answer(Session p_Session, ClientErrorRequest p_Request)
    {
        p_Session.World.Options.LogError($"Client of {p_Request.playerUid}: {p_Request.type} {p_Request.text}\n{p_Request.stackTrace}");
        return new();
    }
}
