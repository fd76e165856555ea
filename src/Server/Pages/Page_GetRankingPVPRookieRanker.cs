/*
 * Sends the requested rows of the current season's rookie ranking as packed summaries, with the
 * number of rookies and the player's place.
 */
namespace ROzuredura.Server;

internal sealed class Page_GetRankingPVPRookieRanker : Page<GetRankingPVPRookieRankerRequest, GetRankingPVPRookieRankerResponse>
{
    public override PageKind Kind => PageKind.Query;

    protected override GetRankingPVPRookieRankerResponse Answer(Session p_Session, GetRankingPVPRookieRankerRequest p_Request)
    {
        RankedLeague season = RankedLeague.Current(p_Session);
        // A player who is not among the rookies gets rank index 0, because the -1 of a failed
        // search is raised to it.
        List<LeagueScore> rookies = season.Get_RookieRanking();
        return new()
        {
            myRankIndex = Math.Max(0, rookies.FindIndex(static score => score.Bot == null)),
            totalUserCount = rookies.Count,
            rankerXmlString_List = Packed.Create_List(
                rookies.Get_Rows(p_Request.requestStartIndex, p_Request.requestEndIndex).Select(season.Create_Summary)),
        };
    }
}
