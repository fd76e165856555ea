/*
 * Gets the campaign ranking of the requested world, looks up the player's row in it, and sends
 * back the requested rows as packed summaries together with his rank and the total.
 */
namespace ROzuredura.Server;

internal sealed class Page_GetCampaignRanker : Page<GetCampaignRankerRequest, GetCampaignRankerResponse>
{
    public override PageKind Kind => PageKind.Query;

    protected override GetCampaignRankerResponse Answer(Session p_Session, GetCampaignRankerRequest p_Request)
    {
        List<CampaignRanking.Entry> ranking = CampaignRanking.Get(p_Session, p_Request.worldId);
        // The player's row is the one without a bot. If he has none, the index of -1 becomes rank
        // index 0 with best stage -1.
        int own = ranking.FindIndex(static entry => entry.Bot == null);
        return new()
        {
            myRankIndex = Math.Max(0, own),
            myBestStageIndex = own < 0 ? -1 : ranking[own].StageIndex,
            totalUserCount = Math.Max(1, ranking.Count),
            worldId = p_Request.worldId,
            startIndex = p_Request.startIndex,
            campaignRankerXmlString_List = Packed.Create_List(
                ranking.Get_Rows(p_Request.startIndex, p_Request.endIndex)
                    .Select(entry => CampaignRanking.Create_Summary(p_Session, p_Request.worldId, entry))),
        };
    }
}
