/*
 * Sends a whole guild ranking, by activity for GetActivityRank and by boss for any other action.
 */
namespace ROzuredura.Server;

internal sealed class Page_GuildRank : Page<GuildRankRequest, GuildRankResponse>
{
    protected override GuildRankResponse Answer(Session p_Session, GuildRankRequest p_Request)
    {
        List<(DataGuild Guild, long Score)> ranking = p_Request.actionType == GuildRankRequest.ActionType.GetActivityRank
            ? GuildRanking.Get_Activity(p_Session)
            : GuildRanking.Get_Boss(p_Session);
        // Uids, scores and packed guilds are parallel lists in ranking order: index 0 in all three
        // is the same guild. They must be built from the same list.
        return new()
        {
            resultType = GuildRankResponse.ResultType.Success,
            netDataGuildRank = new()
            {
                uidArray = [.. ranking.Select(static entry => entry.Guild.uid)],
                scoreArray = [.. ranking.Select(static entry => entry.Score)],
                netDataGuildBinaryList = Packed.Create_List(ranking.Select(static entry => entry.Guild.CreateNetDataGuild())),
            },
        };
    }
}
