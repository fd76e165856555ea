/*
 * Sends the requested rows of one group from the previous league season as packed summaries, or a
 * failure if there is no such season.
 */
namespace ROzuredura.Server;

internal sealed class Page_GetRankingPVPRankerPrevious : Page<GetRankingPVPRankerPreviousRequest, GetRankingPVPRankerPreviousResponse>
{
    public override PageKind Kind => PageKind.Query;

    protected override GetRankingPVPRankerPreviousResponse Answer(Session p_Session, GetRankingPVPRankerPreviousRequest p_Request)
    {
        if (RankedLeague.Previous(p_Session) is not { } season)
            return new() { responseResultType = GetRankingPVPRankerPreviousResponse.ResponseResultType.Fail_PreviouseSeasonIsNotExist };
        // The season id is read from the player's world, while league, group and start index are
        // echoed from the request. The player's own rank and the group's size are not part of this
        // answer.
        return new()
        {
            countryCode = p_Session.PlayerData.createdCountry,
            dailySeasonId = p_Session.PlayerWorld.league.prevSeasonId,
            leagueId = p_Request.leagueId,
            groupIndex = p_Request.groupIndex,
            startIndex = p_Request.startIndex,
            rankerXmlString_List = Packed.Create_List(
                season.Get_Ranking(p_Request.leagueId, p_Request.groupIndex)
                    .Get_Rows(p_Request.startIndex, p_Request.endIndex)
                    .Select(season.Create_Summary)),
        };
    }
}
