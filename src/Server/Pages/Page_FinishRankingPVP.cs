/*
 * Answers with a default response and reads neither session nor request, so nothing changes here.
 */
namespace ROzuredura.Server;

/// <summary>Battles end by their actions.</summary>
internal sealed class Page_FinishRankingPVP : Page<FinishRankingPVPRequest, FinishRankingPVPResponse>
{
    protected override FinishRankingPVPResponse Answer(Session p_Session, FinishRankingPVPRequest p_Request) => new();
}
