/*
 * Gets the deal boss ranking of the requested world and sends back the requested rows as packed
 * summaries, with the player's rank index, his best amount and the number of entries.
 */
namespace ROzuredura.Server;

internal sealed class Page_GetDealBossRanker : Page<GetDealBossRankerRequest, GetDealBossRankerResponse>
{
    public override PageKind Kind => PageKind.Query;

    protected override GetDealBossRankerResponse Answer(Session p_Session, GetDealBossRankerRequest p_Request)
    {
        List<DealBossRanking.Entry> ranking = DealBossRanking.Get(p_Session, p_Request.worldId);
        // The entry without a bot is the player's. The ranking must contain one, because the index
        // is used to read his amount.
        int own = ranking.FindIndex(static entry => entry.Bot == null);
        return new()
        {
            myRankIndex = own,
            myBestDealAmount = ranking[own].Amount,
            totalUserCount = ranking.Count,
            worldId = p_Request.worldId,
            startIndex = p_Request.startIndex,
            dealBossRankerXmlString_List = Packed.Create_List(
                ranking.Get_Rows(p_Request.startIndex, p_Request.endIndex)
                    .Select(entry => DealBossRanking.Create_Summary(p_Session, p_Request.worldId, entry))),
        };
    }
}
