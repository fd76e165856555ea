/*
 * Answers with an empty response and touches neither the session nor the request.
 */
namespace ROzuredura.Server;

/// <summary>Only delivers actions.</summary>
internal sealed class Page_RefreshAction : Page<RefreshActionRequest, RefreshActionResponse>
{
    protected override RefreshActionResponse Answer(Session p_Session, RefreshActionRequest p_Request) => new();
}
