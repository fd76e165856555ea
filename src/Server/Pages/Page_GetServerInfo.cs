/*
 * Answers with the session's Host as the url of the game server, whatever the request holds.
 */
namespace ROzuredura.Server;

internal sealed class Page_GetServerInfo : Page<GetServerInfoRequest, GetServerInfoResponse>
{
    public override PageKind Kind => PageKind.Open;

    protected override GetServerInfoResponse Answer(Session p_Session, GetServerInfoRequest p_Request) => new() { url_GameServer = p_Session.Host };
}
