namespace ROzuredura.Server;

/// <summary>The guild that the player is in, and what he waits for.</summary>
public sealed class GuildRecord
{
    /// <summary>None while he is in no guild. The member list holds him too.</summary>
    public DataGuild? guild;

    public long ownerUid;

    /// <summary>They help the owner, the first one longest.</summary>
    public List<long> admin_List = [];

    /// <summary>Guilds that the player has led and left. They go on without him.</summary>
    public List<DataGuild> former_List = [];

    /// <summary>Players who would like to join.</summary>
    public List<long> applicant_List = [];

    /// <summary>Until then everybody who wanted to join has asked.</summary>
    public DateTime lastVisitTime;

    /// <summary>When bots have joined the player's guild, by their place in the world. The others were there before him.</summary>
    public SerializableDictionary<int, DateTime> joined_Dic = [];

    /// <summary>When the player has applied, by guild.</summary>
    public SerializableDictionary<long, DateTime> application_Dic = [];

    /// <summary>What was said, and what somebody is about to say.</summary>
    public List<NetDataGuildTalk> talk_List = [];

    /// <summary>When each phrase was last used, whoever said it, for as long as nobody should repeat it.</summary>
    public SerializableDictionary<string, DateTime> said_Dic = [];

    /// <summary>Until then everybody has said what he wanted to.</summary>
    public DateTime lastTalkTime;

    public GuildBossSeason boss = new();
    public GuildBossSeason prevBoss = new();

    /// <summary>Whatever a bot does counts for the player's guild from then on.</summary>
    internal DateTime Get_JoinTime(long p_Uid) => joined_Dic.GetValueOrDefault(Population.Get_Place(p_Uid));
}

/// <summary>Who fought on which cell of the boss board in one season.</summary>
public sealed class GuildBossSeason
{
    /// <summary>A local day; empty without a guild.</summary>
    public string seasonId = "";
    public List<Battle> battle_List = [];

    /// <summary>Until then every member who wanted to fight has done so.</summary>
    public DateTime lastBattleTime;

    public sealed class Battle
    {
        public int cellIndex;
        public long uid;
        public DateTime startUtcTime;

        /// <summary>Minimal while the battle goes on.</summary>
        public DateTime endUtcTime;
        public int clearPhase;
    }
}
