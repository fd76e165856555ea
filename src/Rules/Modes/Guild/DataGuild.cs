/*
 * Holds a guild's full record: identity, emblem, join rule, state, level and members. Init fills
 * in the founding defaults, CheckValue tests a record, Duplicate makes an independent copy, and
 * CreateNetDataGuild builds the form for sending.
 */
namespace ROzuredura;

public sealed class DataGuild
{
    public long uid;
    public string name = null!;
    public DataGuildEmblem emblem = null!;
    public GuildJoinType joinType;
    public string introduction = null!;
    public string notice = null!;
    public GuildStateType stateType;
    public int level;
    public int memberCount;
    public int memberMaxCount;
    public List<long> memberList = [];

    /// <summary>The defaults of a guild about to be founded.</summary>
    public void Init()
    {
        uid = 0;
        name = "";
        // An emblem already there is kept as an object, but its Init replaces each of its layers.
        emblem ??= new();
        emblem.Init();
        joinType = GuildJoinType.Open;
        introduction = "";
        notice = "";
        stateType = GuildStateType.Normal;
        level = 1;
        memberCount = 0;
        memberMaxCount = 10;
        memberList = [];
    }

    /// <summary>
    /// The length counts UTF-16 units, and a null name fails the pattern too. A record fresh from
    /// Init fails, its name being empty.
    /// </summary>
    public bool CheckValue() => name is { Length: >= 2 and <= 10 } && memberMaxCount != 0 && emblem != null;

    /// <summary>
    /// Emblem and member list are copied deeply, so changes to the copy don't reach this guild. The
    /// emblem must not be null.
    /// </summary>
    public DataGuild Duplicate() => new()
    {
        uid = uid,
        name = name,
        emblem = emblem.Duplicate(),
        joinType = joinType,
        introduction = introduction,
        notice = notice,
        stateType = stateType,
        level = level,
        memberCount = memberCount,
        memberMaxCount = memberMaxCount,
        memberList = [.. memberList],
    };

    /// <summary>
    /// The notice and the member list are not passed on.
    /// </summary>
    public NetDataGuild CreateNetDataGuild() => new()
    {
        uid = uid,
        name = name,
        emblem = emblem.Duplicate(),
        joinType = joinType,
        introduction = introduction,
        stateType = stateType,
        guildLevel = level,
        memberCount = memberCount,
        memberMaxCount = memberMaxCount,
    };

    public override string ToString() =>
        $"{{{{ DataGuildInfo }}}}\nuid: {uid}\nname: {name}\nemblem: {emblem}\njoinType: {joinType}\nintroduction: {introduction}\nnotice: {notice}"
        + $"\nstateType: {stateType}\nguildLevel: {level}\nmemberCount: {memberCount}\nmemberMaxCount: {memberMaxCount}\nmemberList: {string.Join(", ", memberList)}";
}
