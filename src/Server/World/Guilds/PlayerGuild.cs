namespace ROzuredura.Server;

/// <summary>The player's membership. Every change reaches his state by actions of the same answer.</summary>
internal sealed class PlayerGuild(Session p_Session)
{
    private readonly PlayerData _player = p_Session.PlayerData;

    public GuildRecord Record { get; } = p_Session.PlayerWorld.guild;

    private long OwnUid => p_Session.Account.Uid;
    public bool IsOwner => Record.ownerUid == OwnUid;

    public void Join(DataGuild p_Guild, long p_OwnerUid)
    {
        p_Guild.memberList.Add(OwnUid);
        (Record.guild, Record.ownerUid) = (p_Guild, p_OwnerUid);
        Record.applicant_List.Clear();
        Record.application_Dic.Clear();
        Record.lastVisitTime = p_Session.World.UtcNow;
        (Record.boss, Record.prevBoss) = (new(), new());
        Tell();
        GuildSeasons.Run(p_Session, this);
    }

    public void Leave()
    {
        (Record.guild, Record.ownerUid) = (null, 0);
        Record.applicant_List.Clear();
        Tell();
    }

    /// <summary>Sends the player what he has to know about his guild.</summary>
    public void Tell()
    {
        p_Session.Keep_World();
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
        return own.uid == info.uid
            && (info.uid == 0 || (own.name == info.name && own.roleType == info.roleType && own.emblem?.Compare(info.emblem) == true));
    }

    public NetDataGuildMember Create_Member(long p_Uid)
    {
        GuildWeek week = GuildWeek.Get_Current(p_Session.LocalNow);
        DateTime now = p_Session.World.UtcNow;
        if (p_Session.Population.Find(p_Uid) is not { } bot) return _player.Get_SubPlayerData<SubPlayerData_Guild>().Create_NetDataGuildMember();
        NetDataUserBasic user = bot.Create_NetDataUserBasic(_player.table, now);
        return new()
        {
            playerUid = p_Uid,
            playerName = user.nickname,
            playerLevel = user.level,
            guildUid = Record.guild?.uid ?? 0,
            guildName = Record.guild?.name ?? "",
            guildEmblem = Record.guild?.emblem,
            roleType = p_Uid == Record.ownerUid ? GuildRoleType.Owner : GuildRoleType.Normal,
            joinDateTime = bot.Created,
            contributionLevel = 1 + user.level / 10,
            activityScore_CurrentSeasonIdString = week.Id,
            activityScore_CurrentSeason = week.Get_Score(p_Session, p_Uid),
            netDataTeamPreset = BotTeam.Create(_player.table, bot, now, 6),
            goddessClothId = user.goddessClothId,
            lastUpdateDateTime = now,
        };
    }

    private GuildInfo Get_Info()
    {
        var info = new GuildInfo();
        info.Init();
        if (Record.guild is { } guild)
        {
            (info.uid, info.name, info.emblem) = (guild.uid, guild.name, guild.emblem);
            info.roleType = IsOwner ? GuildRoleType.Owner : GuildRoleType.Normal;
        }
        return info;
    }
}
