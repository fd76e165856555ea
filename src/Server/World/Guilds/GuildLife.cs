/*
 * Catches up on what happened to the player's guild since the last run. Run first looks for an
 * answer to his applications, then replaces members who left the game, lets visitors in, brings
 * the client's knowledge up to date and ends with the seasons. The state lies in the GuildRecord
 * of the player's world.
 */
namespace ROzuredura.Server;

/// <summary>What happens in and around the player's guild while he is away.</summary>
internal static class GuildLife
{
    /// <summary>So often somebody without a guild looks at the player's.</summary>
    private static readonly TimeSpan VisitInterval = TimeSpan.FromHours(5);

    private const int MostApplicants = 10;

    public static void Run(Session p_Session)
    {
        var guild = new PlayerGuild(p_Session);
        // Comes before Record.guild is read, so that a guild which takes him in now is already
        // cared for in this run.
        Answer_Applications(p_Session, guild);
        if (guild.Record.guild is { } own)
        {
            Replace_Leavers(p_Session, guild, own);
            Welcome(p_Session, guild.Record, own);
        }
        var known = p_Session.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>();
        if (!guild.IsKnown()) guild.Tell();
        else if (known.refreshState_IsForce) ServerActionItem_Guild_RefreshTime.Run(p_Session.PlayerData, p_Session.ActionTime);
        GuildSeasons.Run(p_Session, guild);
    }

    /// <summary>Some owners read their mail soon, others have to sleep first.</summary>
    private static void Answer_Applications(Session p_Session, PlayerGuild p_Guild)
    {
        if (p_Guild.Record.guild != null) return;
        foreach ((long uid, DateTime applied) in p_Guild.Record.application_Dic.ToList())
        {
            // The wait is 0.2 to 8.2 hours; a roll of 0.5 makes 4.2. It hangs on the uid and the
            // time of applying, so each run comes to the same answer time.
            if (p_Session.World.UtcNow < applied + (0.2 + 8 * Dice.Roll(uid, applied.Ticks)) * TimeSpan.FromHours(1)) continue;
            // An application to a full guild is not removed, and is tried again at the next run.
            if (BotGuilds.Find(p_Session, uid) is not { } guild || guild.memberCount >= guild.memberMaxCount) continue;
            p_Guild.Join(guild, guild.memberList[0]);
            return;
        }
    }

    /// <summary>Whoever leaves the game leaves his place to a newcomer, and his office to others.</summary>
    private static void Replace_Leavers(Session p_Session, PlayerGuild p_Own, DataGuild p_Guild)
    {
        for (int i = 0; i < p_Guild.memberList.Count; i++)
        {
            // Find gives null for the player's own uid, so he is never replaced.
            if (p_Session.Population.Find(p_Guild.memberList[i]) is not { } bot) continue;
            Bot successor = p_Session.Population.Get_Successor(bot, p_Session.World.UtcNow);
            if (successor.Uid == bot.Uid) continue;
            new GuildTalk(p_Session).Tell("Farewell", p_Session.World.UtcNow, bot.Uid, bot.Nickname);
            // Taken off the admins first, so that the list no longer holds him when Appoint_Owner
            // runs.
            p_Own.Record.admin_List.Remove(bot.Uid);
            if (p_Own.Record.ownerUid == bot.Uid) p_Own.Appoint_Owner();
            p_Guild.memberList[i] = successor.Uid;
            Introduce(p_Session, successor, p_Session.World.UtcNow);
            p_Session.Keep_World();
        }
    }

    /// <summary>Bots without a guild come by; how they get in is up to the guild.</summary>
    private static void Welcome(Session p_Session, GuildRecord p_Record, DataGuild p_Guild)
    {
        if (p_Guild.joinType == GuildJoinType.Lock) return;
        // Makes up one visit for every five hours gone by. After 12 hours there are two, and
        // lastVisitTime stands at hour 10, so the remaining two hours count towards the next.
        for (DateTime visit = p_Record.lastVisitTime + VisitInterval; visit <= p_Session.World.UtcNow; visit += VisitInterval)
        {
            p_Record.lastVisitTime = visit;
            p_Session.Keep_World();
            int first = BotGuilds.Get_FirstFreePlace(p_Session);
            // Only places behind those reserved for guilds are drawn, so no visitor is lured away
            // from a bots' guild.
            Bot visitor = p_Session.Population.Get(first + Dice.Pick(Population.Count - first, visit.Ticks), p_Session.World.UtcNow);
            long uid = visitor.Uid;
            if (p_Guild.memberList.Contains(uid) || p_Record.applicant_List.Contains(uid)) continue;
            // With ten applicants waiting, a visitor to a Wait guild is turned away, as the other
            // branch asks for Open.
            if (p_Guild.joinType == GuildJoinType.Wait && p_Record.applicant_List.Count < MostApplicants) p_Record.applicant_List.Add(uid);
            else if (p_Guild.joinType == GuildJoinType.Open && p_Guild.memberList.Count < p_Guild.memberMaxCount)
                Let_In(p_Session, p_Guild, visitor, visit);
        }
        // Let_In does not touch memberCount, so it is set once after all visits.
        p_Guild.memberCount = p_Guild.memberList.Count;
    }

    /// <summary>
    /// Takes in a bot without asking for room; callers check that before. The time of joining is
    /// kept by place, not by uid, and GuildBoard lets him fight only at hours after it.
    /// </summary>
    public static void Let_In(Session p_Session, DataGuild p_Guild, Bot p_Newcomer, DateTime p_UtcTime)
    {
        p_Guild.memberList.Add(p_Newcomer.Uid);
        p_Session.PlayerWorld.guild.joined_Dic[Population.Get_Place(p_Newcomer.Uid)] = p_UtcTime;
        Introduce(p_Session, p_Newcomer, p_UtcTime);
    }

    /// <summary>A newcomer says hello, and somebody bids him welcome.</summary>
    private static void Introduce(Session p_Session, Bot p_Newcomer, DateTime p_UtcTime)
    {
        var talk = new GuildTalk(p_Session);
        talk.Say(p_Newcomer, "Hello", p_UtcTime);
        talk.Tell("Welcome", p_UtcTime, p_Newcomer.Uid, p_Newcomer.Nickname);
    }
}
