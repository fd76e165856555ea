/*
 * Answers with a default response and sets no time in it, so the request and session go unread.
 */
namespace ROzuredura.Server;

/// <summary>Every envelope tells the time.</summary>
internal sealed class Page_GetServerTime : Page<GetServerTimeRequest, GetServerTimeResponse>
{
    public override PageKind Kind => PageKind.Query;

    protected override GetServerTimeResponse Answer(Session p_Session, GetServerTimeRequest p_Request) => new();
}
