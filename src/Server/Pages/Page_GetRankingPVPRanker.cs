/*
 * Combines two groups of the current season: the one named as the player's gives his rank and its
 * size, the requested one gives the rows, cut to the wanted range and packed as summaries. Both
 * may be the same group.
 */
namespace ROzuredura.Server;

internal sealed class Page_GetRankingPVPRanker : Page<GetRankingPVPRankerRequest, GetRankingPVPRankerResponse>
{
    public override PageKind Kind => PageKind.Query;

    protected override GetRankingPVPRankerResponse Answer(Session p_Session, GetRankingPVPRankerRequest p_Request)
    {
        RankedLeague season = RankedLeague.Current(p_Session);
        // If no entry here is without a bot, the player's rank index is sent as 0, not -1.
        List<LeagueScore> own = season.Get_Ranking(p_Request.myLeagueId, p_Request.myGroupIndex);
        return new()
        {
            myRankIndex = Math.Max(0, own.FindIndex(static score => score.Bot == null)),
            myTotalUserCount = own.Count,
            requestLeagueId = p_Request.requestLeagueId,
            requestGroupIndex = p_Request.requestGroupIndex,
            rankerXmlString_List = Packed.Create_List(
                season.Get_Ranking(p_Request.requestLeagueId, p_Request.requestGroupIndex)
                    .Get_Rows(p_Request.requestStartIndex, p_Request.requestEndIndex)
                    .Select(season.Create_Summary)),
        };
    }
}
