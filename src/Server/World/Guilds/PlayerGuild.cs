/*
 * Changes and describes the player's place in a guild. Join and Leave edit the GuildRecord of his
 * world and then call Tell, which saves, counts the members and sends the new state. Appoint_Owner
 * sends nothing, so whoever calls it alone has to call Tell afterwards. Roles are not stored per
 * member but derived from ownerUid and admin_List. The remaining methods read: the score, whether
 * the player's data is up to date, and how a single member is shown.
 */
namespace ROzuredura.Server;

/// <summary>The player's membership. Every change reaches his state by actions of the same answer.</summary>
internal sealed class PlayerGuild(Session p_Session)
{
    private readonly PlayerData _player = p_Session.PlayerData;

    /// <summary>
    /// The world's own record, not a copy: GuildTalk can create another PlayerGuild just to ask for
    /// a role and sees the same state.
    /// </summary>
    public GuildRecord Record { get; } = p_Session.PlayerWorld.guild;

    private long OwnUid => p_Session.Account.Uid;
    public bool IsOwner => Record.ownerUid == OwnUid;
    public bool IsAdmin => Record.admin_List.Contains(OwnUid);

    /// <summary>
    /// The player must not be in the member list yet, as he is added without a check. The order of
    /// the steps matters: record first, then the greeting, the week, Tell and the seasons.
    /// </summary>
    public void Join(DataGuild p_Guild, long p_OwnerUid)
    {
        p_Guild.memberList.Add(OwnUid);
        (Record.guild, Record.ownerUid) = (p_Guild, p_OwnerUid);
        // Get_Helpers reads the guild and the owner, so both must be set by now. The two keenest
        // bots besides the owner get an office.
        Record.admin_List = [.. Get_Helpers().Take(GuildSeasons.MostAdmins - 1)];
        Record.applicant_List.Clear();
        Record.application_Dic.Clear();
        Record.lastVisitTime = p_Session.World.UtcNow;
        (Record.boss, Record.prevBoss) = (new(), new());
        (Record.talk_List, Record.lastTalkTime) = ([], default);
        // Only after the talk list has been emptied, or the greeting would be lost with it. The
        // roles must be set too, because the line keeps that of its speaker.
        new GuildTalk(p_Session).Tell("Welcome", p_Session.World.UtcNow, OwnUid, _player.nickname);
        // A new week would open the rewards again that the membership closes: others have earned them.
        GuildSeasons.Enter_Week(p_Session);
        Tell();
        // The week is already the current one, so nothing is rewarded for it; what this does is
        // open today's boss season, whose id is still empty.
        GuildSeasons.Run(p_Session, this);
    }

    /// <summary>An owner hands over to whoever has helped him most, and the guild goes on without him.</summary>
    public void Leave()
    {
        // Only a guild that the player leads and that has other members is kept in former_List.
        // Otherwise the record just lets go of it.
        if (Record.guild is { memberList.Count: > 1 } guild && IsOwner)
        {
            // Must happen while the player is still the owner, since the search passes over
            // whoever owns the guild now.
            Appoint_Owner();
            guild.memberList.Remove(OwnUid);
            // The new owner moves to the front. With the player 9 and the heir 8, the list 9, 7, 8
            // becomes 8, 7.
            guild.memberList.Remove(Record.ownerUid);
            guild.memberList.Insert(0, Record.ownerUid);
            // Tell will not count this guild, because the record no longer refers to it by then.
            guild.memberCount = guild.memberList.Count;
            // Whoever has left the same guild before would have it in the list twice.
            Record.former_List.RemoveAll(former => former.uid == guild.uid);
            Record.former_List.Add(guild);
        }
        (Record.guild, Record.ownerUid) = (null, 0);
        Record.admin_List.Clear();
        Record.applicant_List.Clear();
        Tell();
    }

    /// <summary>After the owner has gone: his oldest helper, or else whoever is keenest.</summary>
    public void Appoint_Owner()
    {
        // Admins come in the order of their service, then bots by zeal. If neither yields anybody
        // but the old owner, the player takes over.
        Record.ownerUid = Record.admin_List.Concat(Get_Helpers()).FirstOrDefault(uid => uid != Record.ownerUid, OwnUid);
        // An owner who stayed in the list would use up one of the offices that Promote counts.
        Record.admin_List.Remove(Record.ownerUid);
    }

    /// <summary>
    /// Ownership is tested first. Somebody who is not in the guild at all, such as an applicant, is
    /// Normal.
    /// </summary>
    public GuildRoleType Get_Role(long p_Uid) =>
        p_Uid == Record.ownerUid ? GuildRoleType.Owner : Record.admin_List.Contains(p_Uid) ? GuildRoleType.Admin : GuildRoleType.Normal;

    /// <summary>Sends the player what he has to know about his guild.</summary>
    public void Tell()
    {
        p_Session.Keep_World();
        // The count is derived from the list here, so code that changes the members needs only to
        // call Tell. Without a guild, empty info and a score of 0 are sent.
        if (Record.guild is { } guild) guild.memberCount = guild.memberList.Count;
        ServerActionItem_Guild_RefreshGuildInfo.Run(_player, p_Session.ActionTime, Get_Info(), Get_Score());
        ServerActionItem_Guild_RefreshTime.Run(_player, p_Session.ActionTime);
    }

    public long Get_Score() => Record.guild is { } guild ? GuildWeek.Get_Current(p_Session.LocalNow).Get_Score(p_Session, guild) : 0;

    /// <summary>Whether the player knows it already.</summary>
    public bool IsKnown()
    {
        GuildInfo info = Get_Info();
        var own = _player.Get_SubPlayerData<SubPlayerData_Guild>();
        // A uid of 0 stands for no guild, and then nothing else is compared. A missing emblem in
        // the player's data counts as not known.
        return own.uid == info.uid
            && (info.uid == 0 || (own.name == info.name && own.roleType == info.roleType && own.emblem?.Compare(info.emblem) == true));
    }

    public NetDataGuildMember Create_Member(long p_Uid)
    {
        GuildWeek week = GuildWeek.Get_Current(p_Session.LocalNow);
        DateTime now = p_Session.World.UtcNow;
        // Whoever is not in the population is the player, and his own data describes him.
        if (p_Session.Population.Find(p_Uid) is not { } bot) return _player.Get_SubPlayerData<SubPlayerData_Guild>().Create_NetDataGuildMember();
        NetDataUserBasic user = BotIntroduction.Create(p_Session, bot);
        // Whoever still waits at the door belongs to nobody.
        DataGuild? guild = Record.guild?.memberList.Contains(p_Uid) == true ? Record.guild : null;
        return new()
        {
            playerUid = p_Uid,
            playerName = user.nickname,
            playerLevel = user.level,
            guildUid = guild?.uid ?? 0,
            guildName = guild?.name ?? "",
            guildEmblem = guild?.emblem,
            roleType = Get_Role(p_Uid),
            joinDateTime = bot.Created,
            contributionLevel = 1 + user.level / 10,
            activityScore_CurrentSeasonIdString = week.Id,
            activityScore_CurrentSeason = week.Get_Score(p_Session, p_Uid),
            netDataTeamPreset = BotTeam.Create(_player.table, bot, now, 6),
            goddessClothId = user.goddessClothId,
            lastUpdateDateTime = Get_LastSeen(bot, now),
        };
    }

    /// <summary>Hour by hour somebody is there or not, least of all at night.</summary>
    private DateTime Get_LastSeen(Bot p_Bot, DateTime p_UtcNow)
    {
        // Goes back from now and takes the first hour in which the bot was there. At 14:20 with a
        // hit three steps back the answer is 11:20.
        for (int hours = 0; hours < 24; hours++)
        {
            DateTime time = p_UtcNow.AddHours(-hours);
            double chance = TimeUtil.ToLocalTime(time, _player.CreatedServerUtcOffset).Hour switch { < 7 => 0.1, < 17 => 0.5, _ => 0.75 };
            // The roll is made per hour, so asking again within the same hour finds the same
            // presence.
            if (Dice.Roll(p_Bot.Uid, time.Ticks / TimeSpan.TicksPerHour, 45) < chance) return time;
        }
        // Without a hit in 24 hours he was last seen a full day ago.
        return p_UtcNow.AddDays(-1);
    }

    /// <summary>Whom an owner would ask first.</summary>
    private IEnumerable<long> Get_Helpers() =>
        from uid in Record.guild?.memberList ?? []
        let bot = p_Session.Population.Find(uid)
        where bot != null && uid != Record.ownerUid
        orderby bot.Zeal descending
        select uid;

    private GuildInfo Get_Info()
    {
        var info = new GuildInfo();
        info.Init();
        if (Record.guild is { } guild)
        {
            (info.uid, info.name, info.emblem) = (guild.uid, guild.name, guild.emblem);
            info.roleType = Get_Role(OwnUid);
        }
        return info;
    }
}
