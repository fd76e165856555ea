/*
 * Holds one guild member as plain public fields, with a completeness check and a text dump for
 * logs.
 */
namespace ROzuredura;

/// <summary>A member of a guild, as the server keeps it.</summary>
public sealed class NetDataGuildMember
{
    public long playerUid;
    public string playerName = "";
    public int playerLevel;
    public long guildUid;
    public string guildName = "";
    public DataGuildEmblem? guildEmblem;
    public GuildRoleType roleType;
    public DateTime joinDateTime;
    public int contributionLevel;
    public long contributionExp;
    public string activityScore_CurrentSeasonIdString = "";
    public long activityScore_CurrentSeason;
    public long activityScore_PreviousSeason;
    public NetDataTeamPreset? netDataTeamPreset;
    public string goddessClothId = "";
    public DateTime lastUpdateDateTime;

    /// <summary>
    /// A record counts as filled only with a uid, a level, a name and a team preset. A newly
    /// created one fails, because these start as 0, 0, empty and null. The guild fields are not
    /// tested.
    /// </summary>
    public bool CheckValue() => playerUid != 0 && playerLevel != 0 && playerName.Length > 0 && netDataTeamPreset != null;

    /// <summary>
    /// Leaves out the emblem, the team preset and the goddessClothId. The u format appends a Z
    /// without converting the time to UTC.
    /// </summary>
    public override string ToString() =>
        $"playerUid: {playerUid}\nplayerName: {playerName}\nplayerLevel: {playerLevel}\nguildUid: {guildUid}\nguildName: {guildName}\nroleType: {roleType}"
        + $"\njoinDateTime: {joinDateTime:u}\ncontributionLevel: {contributionLevel}\ncontributionExp: {contributionExp}"
        + $"\nactivityScore: {activityScore_CurrentSeasonIdString} {activityScore_CurrentSeason} ({activityScore_PreviousSeason})\nlastUpdateDateTime: {lastUpdateDateTime:u}";
}
