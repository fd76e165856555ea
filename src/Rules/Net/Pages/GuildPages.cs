namespace ROzuredura;

public sealed class GuildJoinRequest
{
    public enum ActionType { SelectNetDataGuildByName, SelectNetDataGuildList, GuildFounding, GuildJoin, JoinWaitCancel }

    public ActionType actionType;
    public DataGuild dataGuild = new();
    public NetDataGuildMember netDataGuildMember = new();
}

public sealed class GuildJoinResponse
{
    public enum ResultType
    {
        Success,
        Error,
        Fail_Parameter_IsNull,
        Fail_Result_IsNotExists,
        Fail_AlreadyExists,
        Fail_AlreadyJoined,
        Fail_AlreadyWait,
        Fail_JoinTypeIsLock,
        Fail_MemberCountIsFull,
        Fail_GuildState,
        Fail_Cost_IsNotEnough,
    }

    public ResultType resultType;

    /// <summary>A compressed <see cref="NetDataGuild"/>, like the entries of the lists.</summary>
    public byte[]? netDataGuildBinary;

    public List<byte[]> recommandNetDataGuildBinaryList = [];
    public List<byte[]> openNetDataGuildBinaryList = [];
    public List<byte[]> waitNetDataGuildBinaryList = [];
}

public sealed class GuildActionRequest
{
    public enum ActionType
    {
        SelectDataGuild,
        MemberLeave,
        GuildDissolution,
        DelegateOwner,
        ReleaseMember,
        SelectJoinWaitList,
        JoinAccept,
        JoinRefuse,
        JoinTypeModify,
        IntroductionModify,
        NoticeModify,
        NameModify,
        EmblemModify,
    }

    public ActionType actionType;
    public DataGuild dataGuild = new();
    public NetDataGuildMember netDataGuildMember = new();
    public List<long> playerUids = [];
    public int marathonRewardLevel;
}

public sealed class GuildActionResponse
{
    public enum ResultType
    {
        None,
        Success,
        Error,
        Fail_STOP_GUILD,
        Fail_Parameter_IsNull,
        Fail_Parameter_IsWrong,
        Fail_Result_IsNotExists,
        Fail_AlreadyExists,
        Fail_AlreadyJoined,
        Fail_AlreadyWait,
        Fail_IsNotAlone,
        Fail_IsNotOwner,
        Fail_AlreadyOwner,
        Fail_JoinTypeIsLock,
        Fail_MemberCountIsFull,
        Fail_GuildState,
        Fail_CountryIsoCodeIsWrong,
        Fail_Cost_IsNotEnough,
    }

    public ResultType resultType;

    /// <summary>A compressed <see cref="DataGuild"/>.</summary>
    public byte[]? dataGuildBinary;

    public byte[]? netDataGuildBinary;

    /// <summary>Compressed <see cref="NetDataGuildMember"/> records.</summary>
    public List<byte[]> netDataGuildMemberBinaryList = [];

    public List<byte[]> recommandNetDataGuildBinaryList = [];
    public List<byte[]> openNetDataGuildBinaryList = [];
    public List<byte[]> waitNetDataGuildBinaryList = [];
    public long activityScore;
    public long guildActivityRank;
}

public sealed class GuildBossRequest
{
    public enum ActionType { GetBossBingo, BossBattleStart, BossBattleEnd }

    public ActionType actionType;

    /// <summary>The cell of the board.</summary>
    public int targetIndex;

    public int clearPhase;
}

public sealed class GuildBossResponse
{
    public enum ResultType
    {
        None,
        Success,
        Error,
        Fail_IsNotJoin,
        Fail_AlreadyUsedRedisLock,
        Fail_IsAlreadyUsedCellByAnother,
        Fail_IsNotYours,
        Fail_YouAlreadyUsedAnotherCell,
        Fail_ThisCellIsAlreadyClearCell,
        Fail_YouDidNotStart,
        Fail_AlreadyClear,
    }

    public ResultType resultType;

    /// <summary>The compressed <see cref="NetDataGuildBingo"/> of this season.</summary>
    public byte[]? bingoBinary_Curr;

    /// <summary>That of the season before.</summary>
    public byte[]? bingoBinary_Prev;

    public int bossRank;
}

/// <summary>Asks what is new in the guild's talk, and says something there.</summary>
public sealed class GuildTalkRequest
{
    /// <summary>The end of the last answer; minimal for somebody who has just come in.</summary>
    public DateTime since;

    /// <summary>Nothing for who only listens.</summary>
    public string text = "";

    /// <summary>When he said it. The same words at the same time were only sent again.</summary>
    public DateTime time;
}

public sealed class GuildTalkResponse
{
    public DateTime until;

    /// <summary>The oldest first. What the player has said himself is only told to who has just come in.</summary>
    public List<NetDataGuildTalk> talk_List = [];
}

public sealed class GuildRankRequest
{
    public enum ActionType { GetActivityRank, GetBingoPrevSeasonRank }

    public ActionType actionType;
}

public sealed class GuildRankResponse
{
    public enum ResultType { None, Success, Error }

    public ResultType resultType;
    public NetDataGuildRank? netDataGuildRank;
}
