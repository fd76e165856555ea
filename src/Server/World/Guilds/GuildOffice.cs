/*
 * Carries out what the player asks for his own guild and answers with a result. Run does not look
 * at his office, so IsAllowed has to be asked before it. Changes go straight into the guild and
 * its record, after the checks of each action, so a refused request leaves both as they were. Name
 * and emblem may cost something, and their actions are run on the player data too.
 */
using static ROzuredura.GuildActionRequest;
using static ROzuredura.GuildActionResponse;

namespace ROzuredura.Server;

/// <summary>What the owner of a guild may do, and at its door his admins too.</summary>
internal static class GuildOffice
{
    private const int MostLetters = 500;

    /// <summary>
    /// The "or" belongs to the pattern, so IsAdmin is demanded for all three types. Everything else
    /// is for the owner alone.
    /// </summary>
    public static bool IsAllowed(PlayerGuild p_Own, ActionType p_Type) =>
        p_Own.IsOwner || (p_Own.IsAdmin && p_Type is ActionType.SelectJoinWaitList or ActionType.JoinAccept or ActionType.JoinRefuse);

    public static ResultType Run(Session p_Session, PlayerGuild p_Own, DataGuild p_Guild, GuildActionRequest p_Request)
    {
        switch (p_Request.actionType)
        {
            case ActionType.GuildDissolution:
                // The owner is a member himself, so a count of 1 means that nobody else is left.
                if (p_Guild.memberList.Count > 1) return ResultType.Fail_IsNotAlone;
                p_Own.Leave();
                return ResultType.Success;
            case ActionType.DelegateOwner:
                return Delegate(p_Session, p_Own, p_Guild, p_Request.netDataGuildMember.playerUid);
            case ActionType.ReleaseMember:
                // One mention of himself refuses the whole request, and nobody is released.
                if (p_Request.playerUids.Contains(p_Session.Account.Uid)) return ResultType.Fail_Parameter_IsWrong;
                p_Guild.memberList.RemoveAll(p_Request.playerUids.Contains);
                // Whoever is no member may not stay an admin, so both lists are cleared together.
                // Uids found in neither are passed over.
                p_Own.Record.admin_List.RemoveAll(p_Request.playerUids.Contains);
                return ResultType.Success;
            case ActionType.JoinAccept:
                return Accept(p_Session, p_Own, p_Guild, p_Request.netDataGuildMember.playerUid);
            case ActionType.JoinRefuse:
                // Refuses many at once through playerUids, while accepting takes a single member.
                // Uids that never applied still give Success.
                p_Own.Record.applicant_List.RemoveAll(p_Request.playerUids.Contains);
                return ResultType.Success;
            case ActionType.JoinTypeModify:
                p_Guild.joinType = p_Request.dataGuild.joinType;
                return ResultType.Success;
            case ActionType.IntroductionModify:
                // A missing text becomes an empty one, so the guild never holds null here.
                p_Guild.introduction = (p_Request.dataGuild.introduction ?? "").Cut(MostLetters);
                return ResultType.Success;
            case ActionType.NoticeModify:
                p_Guild.notice = (p_Request.dataGuild.notice ?? "").Cut(MostLetters);
                return ResultType.Success;
            case ActionType.NameModify:
                return Rename(p_Session, p_Own, p_Guild, p_Request.dataGuild.name);
            case ActionType.EmblemModify:
                return Paint(p_Session, p_Own, p_Guild, p_Request.dataGuild.emblem);
            default:
                return ResultType.Error;
        }
    }

    private static ResultType Delegate(Session p_Session, PlayerGuild p_Own, DataGuild p_Guild, long p_Uid)
    {
        if (p_Uid == p_Session.Account.Uid) return ResultType.Fail_AlreadyOwner;
        if (!p_Guild.memberList.Contains(p_Uid)) return ResultType.Fail_Parameter_IsWrong;
        p_Own.Record.ownerUid = p_Uid;
        // The owner is not among the admins, so the two change roles. With owner 1 and admins 2
        // and 3, handing over to 3 leaves owner 3 and admins 1 and 2.
        p_Own.Record.admin_List.Remove(p_Uid);
        p_Own.Record.admin_List.Insert(0, p_Session.Account.Uid);
        p_Own.Tell();
        return ResultType.Success;
    }

    private static ResultType Accept(Session p_Session, PlayerGuild p_Own, DataGuild p_Guild, long p_Uid)
    {
        // Asked before the applicant is taken off the list, so that he goes on waiting when there
        // is no room.
        if (p_Guild.memberList.Count >= p_Guild.memberMaxCount) return ResultType.Fail_MemberCountIsFull;
        // Removing him is also the test whether he applied at all.
        if (!p_Own.Record.applicant_List.Remove(p_Uid)) return ResultType.Fail_Result_IsNotExists;
        // Find works from the uid alone and so also finds an applicant who has left the game
        // since; GuildLife then puts his successor in his place at its next run. It is not null,
        // because Welcome lists only bots.
        GuildLife.Let_In(p_Session, p_Guild, p_Session.Population.Find(p_Uid)!, p_Session.World.UtcNow);
        return ResultType.Success;
    }

    private static ResultType Rename(Session p_Session, PlayerGuild p_Own, DataGuild p_Guild, string p_Name)
    {
        // Kept because the action below needs the old name after the guild already bears the new
        // one.
        string oldName = p_Guild.name;
        PlayerData player = p_Session.PlayerData;
        // The same name again is refused here, before it could cost anything. IsAllowed also
        // refuses null, so the checks below have a real name.
        if (!GuildNames.IsAllowed(p_Name) || p_Name == oldName) return ResultType.Fail_Parameter_IsNull;
        if (GuildNames.IsTaken(p_Session, p_Name)) return ResultType.Fail_AlreadyExists;
        if (!IsPayable(player, player.Get_SubPlayerData<SubPlayerData_Guild>().GetNameModifyCostAsset())) return ResultType.Fail_Cost_IsNotEnough;
        p_Guild.name = p_Name;
        ServerActionItem_Guild_NameModify.Run(player, p_Session.ActionTime, oldName, p_Name);
        p_Own.Tell();
        return ResultType.Success;
    }

    private static ResultType Paint(Session p_Session, PlayerGuild p_Own, DataGuild p_Guild, DataGuildEmblem? p_Emblem)
    {
        PlayerData player = p_Session.PlayerData;
        if (!GuildNames.IsAllowed(p_Emblem)) return ResultType.Fail_Parameter_IsNull;
        if (!IsPayable(player, player.Get_SubPlayerData<SubPlayerData_Guild>().GetEmblemModifyCostAsset())) return ResultType.Fail_Cost_IsNotEnough;
        // The guild gets its own copy and does not share the request's object. The emblem is not
        // null here, since IsAllowed refuses that.
        p_Guild.emblem = p_Emblem!.Duplicate();
        ServerActionItem_Guild_EmblemModify.Run(player, p_Session.ActionTime);
        p_Own.Tell();
        return ResultType.Success;
    }

    /// <summary>
    /// No cost at all counts as payable. This only asks and takes nothing.
    /// </summary>
    private static bool IsPayable(PlayerData p_PlayerData, AssetCountable? p_Cost) =>
        p_Cost == null || p_PlayerData.SubPlayerData_Asset.IsEnough_Asset(p_Cost, out _);
}
