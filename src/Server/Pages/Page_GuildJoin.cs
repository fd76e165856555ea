/*
 * Lets a player search and list guilds, found one, join one, or withdraw an application.
 * Searching, listing and joining draw on BotGuilds, while the player's own state lies in the
 * record of his PlayerGuild. An open guild is joined at once; one that wants to be asked gets an
 * entry in application_Dic under its uid, which JoinWaitCancel removes. Founding and joining both
 * require that the record holds no guild.
 */
using static ROzuredura.GuildJoinRequest;
using static ROzuredura.GuildJoinResponse;

namespace ROzuredura.Server;

/// <summary>For players without a guild: look around, apply, or found one.</summary>
internal sealed class Page_GuildJoin : Page<GuildJoinRequest, GuildJoinResponse>
{
    private const int Recommended = 5;

    /// <summary>The first guild that somebody founds has his own number, later ones a number far above.</summary>
    private const long UidStep = 1_000_000_000;

    protected override GuildJoinResponse Answer(Session p_Session, GuildJoinRequest p_Request)
    {
        var own = new PlayerGuild(p_Session);
        switch (p_Request.actionType)
        {
            case ActionType.SelectNetDataGuildByName:
                return Search(p_Session, p_Request.dataGuild.name);
            case ActionType.SelectNetDataGuildList:
                return List(p_Session, own.Record);
            case ActionType.GuildFounding:
                return new() { resultType = Found(p_Session, own, p_Request.dataGuild) };
            case ActionType.GuildJoin:
                return new() { resultType = Join(p_Session, own, p_Request.dataGuild.uid) };
            case ActionType.JoinWaitCancel:
                // Remove is false if there was no application to that guild, and then nothing is
                // kept.
                if (!own.Record.application_Dic.Remove(p_Request.dataGuild.uid)) return Fail(ResultType.Fail_Result_IsNotExists);
                p_Session.Keep_World();
                return new();
            default:
                return Fail(ResultType.Error);
        }
    }

    private static GuildJoinResponse Search(Session p_Session, string? p_Name)
    {
        // An empty text is contained in any name, so without this check the first guild would be
        // found.
        if (string.IsNullOrWhiteSpace(p_Name)) return Fail(ResultType.Fail_Parameter_IsNull);
        // A part of the name is enough and case is ignored: "wolf" finds "Red Wolfpack". Of
        // several matches the first in the list is taken.
        return BotGuilds.Get_All(p_Session).Find(guild => guild.name.Contains(p_Name, StringComparison.OrdinalIgnoreCase)) is { } found
            ? new() { netDataGuildBinary = Packed.Create(found.CreateNetDataGuild()) }
            : Fail(ResultType.Fail_Result_IsNotExists);
    }

    private static GuildJoinResponse List(Session p_Session, GuildRecord p_Record)
    {
        List<DataGuild> guilds = BotGuilds.Get_All(p_Session);
        // The roll below gets only a guild's uid and this date, so its arguments stay the same
        // until local midnight.
        long today = p_Session.LocalNow.Date.Ticks;
        // The lists may overlap. Only the recommendations leave out full guilds; the open list
        // goes by join type alone.
        return new()
        {
            recommandNetDataGuildBinaryList = Pack(
                guilds.Where(static guild => guild.memberCount < guild.memberMaxCount && guild.joinType != GuildJoinType.Lock)
                    .OrderBy(guild => Dice.Roll(guild.uid, today))
                    .Take(Recommended)),
            openNetDataGuildBinaryList = Pack(guilds.Where(static guild => guild.joinType == GuildJoinType.Open)),
            waitNetDataGuildBinaryList = Pack(guilds.Where(guild => p_Record.application_Dic.ContainsKey(guild.uid))),
        };
    }

    /// <summary>
    /// The checks all stand before the founding action, so a refusal costs nothing and creates no
    /// guild.
    /// </summary>
    private static ResultType Found(Session p_Session, PlayerGuild p_Own, DataGuild p_Guild)
    {
        if (p_Own.Record.guild != null) return ResultType.Fail_AlreadyJoined;
        if (!GuildNames.IsAllowed(p_Guild.name) || !GuildNames.IsAllowed(p_Guild.emblem)) return ResultType.Fail_Parameter_IsNull;
        if (GuildNames.IsTaken(p_Session, p_Guild.name)) return ResultType.Fail_AlreadyExists;
        PlayerData player = p_Session.PlayerData;
        if (!player.SubPlayerData_Asset.IsEnough_Asset(player.Get_SubPlayerData<SubPlayerData_Guild>().GetFoundingCostAsset()!, out _))
            return ResultType.Fail_Cost_IsNotEnough;

        // A new guild is filled with name, emblem, join type and introduction from the request.
        // Whatever else the client put into its DataGuild is ignored.
        var guild = new DataGuild();
        guild.Init();
        // Account 42 founds guild 42 if it has no former guilds, and guild 2000000042 if it has
        // two. The uids stay distinct only if former_List does not shrink between foundings.
        long uid = p_Session.Account.Uid + UidStep * p_Own.Record.former_List.Count;
        (guild.uid, guild.name, guild.emblem) = (uid, p_Guild.name, p_Guild.emblem.Duplicate());
        (guild.joinType, guild.introduction) = (p_Guild.joinType, p_Guild.introduction ?? "");
        ServerActionItem_Guild_Founding.Run(player, p_Session.ActionTime, guild.name);
        // The second argument is the founder himself; for an open guild, Join passes the guild's
        // first member instead.
        p_Own.Join(guild, p_Session.Account.Uid);
        return ResultType.Success;
    }

    /// <summary>
    /// State and room are checked before the join type, so a full guild takes no applications
    /// either.
    /// </summary>
    private static ResultType Join(Session p_Session, PlayerGuild p_Own, long p_Uid)
    {
        if (p_Own.Record.guild != null) return ResultType.Fail_AlreadyJoined;
        if (BotGuilds.Find(p_Session, p_Uid) is not { } guild) return ResultType.Fail_Result_IsNotExists;
        if (guild.stateType != GuildStateType.Normal) return ResultType.Fail_GuildState;
        if (guild.memberCount >= guild.memberMaxCount) return ResultType.Fail_MemberCountIsFull;
        switch (guild.joinType)
        {
            case GuildJoinType.Open:
                // Reads the first entry of memberList, so an open guild must have at least one
                // member.
                p_Own.Join(guild, guild.memberList[0]);
                return ResultType.Success;
            case GuildJoinType.Wait:
                // TryAdd leaves an existing entry alone: a second application is refused and the
                // time of the first one stands.
                if (!p_Own.Record.application_Dic.TryAdd(p_Uid, p_Session.World.UtcNow)) return ResultType.Fail_AlreadyWait;
                p_Session.Keep_World();
                return ResultType.Success;
            // Any type other than Open and Wait is treated as locked.
            default:
                return ResultType.Fail_JoinTypeIsLock;
        }
    }

    private static List<byte[]> Pack(IEnumerable<DataGuild> p_Guilds) =>
        Packed.Create_List(p_Guilds.Select(static guild => guild.CreateNetDataGuild()));

    private static GuildJoinResponse Fail(ResultType p_Type) => new() { resultType = p_Type };
}
