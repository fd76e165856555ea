/*
 * Holds the guild data that a list shows, and can turn it into a DataGuild.
 */
namespace ROzuredura;

/// <summary>A guild as others see it in a list.</summary>
public sealed class NetDataGuild
{
    public long uid;
    public string name = "";
    public DataGuildEmblem? emblem;
    public GuildJoinType joinType;
    public string introduction = "";
    public GuildStateType stateType;
    public int guildLevel;
    public long guildExp;
    public int memberCount;
    public int memberMaxCount;

    /// <summary>
    /// guildLevel becomes level, while guildExp is not carried over. The emblem is duplicated
    /// rather than handed on, and a missing one stays null in spite of the "!", so CheckValue
    /// should come first where an emblem is needed.
    /// </summary>
    public DataGuild ConvertToDataGuild() => new()
    {
        uid = uid,
        name = name,
        emblem = emblem?.Duplicate()!,
        joinType = joinType,
        introduction = introduction,
        stateType = stateType,
        level = guildLevel,
        memberCount = memberCount,
        memberMaxCount = memberMaxCount,
    };

    /// <summary>
    /// Tells a filled record from a blank one: a new NetDataGuild fails on each of the four
    /// conditions.
    /// </summary>
    public bool CheckValue() => uid != 0 && emblem != null && name.Length > 0 && memberMaxCount != 0;

    public override string ToString() =>
        $"uid: {uid}\nname: {name}\nemblem: {emblem}\njoinType: {joinType}\nintroduction: {introduction}\nstateType: {stateType}"
        + $"\nguildLevel: {guildLevel}\nguildExp: {guildExp}\nmemberCount: {memberCount}\nmemberMaxCount: {memberMaxCount}";
}
