/*
 * Serves a player who belongs to a guild and turns away anybody else before the action is looked
 * at. Showing the guild and leaving it are open to each member. Other actions must pass
 * GuildOffice.IsAllowed; then either the applicants are listed or GuildOffice.Run carries the
 * action out.
 */
using static ROzuredura.GuildActionRequest;
using static ROzuredura.GuildActionResponse;

namespace ROzuredura.Server;

/// <summary>For members of a guild. Who may do what is decided here alone.</summary>
internal sealed class Page_GuildAction : Page<GuildActionRequest, GuildActionResponse>
{
    protected override GuildActionResponse Answer(Session p_Session, GuildActionRequest p_Request)
    {
        var own = new PlayerGuild(p_Session);
        if (own.Record.guild is not { } guild) return new() { resultType = ResultType.Fail_Parameter_IsWrong };
        switch (p_Request.actionType)
        {
            case ActionType.SelectDataGuild:
                return Show(p_Session, own, guild);
            case ActionType.MemberLeave:
                own.Leave();
                return new() { resultType = ResultType.Success };
        }
        // Stands after the switch on purpose of order: moved above it, the check would also apply
        // to showing and leaving.
        if (!GuildOffice.IsAllowed(own, p_Request.actionType)) return new() { resultType = ResultType.Fail_IsNotOwner };
        if (p_Request.actionType == ActionType.SelectJoinWaitList)
            return new()
            {
                resultType = ResultType.Success,
                netDataGuildMemberBinaryList = Packed.Create_List(own.Record.applicant_List.Select(own.Create_Member)),
            };
        ResultType result = GuildOffice.Run(p_Session, own, guild, p_Request);
        // Keep_World follows success alone, so a refused action must not have made changes that
        // have to last.
        if (result == ResultType.Success) p_Session.Keep_World();
        return new() { resultType = result };
    }

    private static GuildActionResponse Show(Session p_Session, PlayerGuild p_Own, DataGuild p_Guild)
    {
        List<(DataGuild Guild, long Score)> ranking = GuildRanking.Get_Activity(p_Session);
        // The activity ranking must contain the player's guild, because the index is used to read
        // its score. Index 0 is sent as rank 1.
        int rankIndex = ranking.FindIndex(entry => entry.Guild == p_Guild);
        return new()
        {
            resultType = ResultType.Success,
            dataGuildBinary = Packed.Create(p_Guild),
            netDataGuildBinary = Packed.Create(p_Guild.CreateNetDataGuild()),
            netDataGuildMemberBinaryList = Packed.Create_List(p_Guild.memberList.Select(p_Own.Create_Member)),
            activityScore = ranking[rankIndex].Score,
            guildActivityRank = rankIndex + 1,
        };
    }
}
