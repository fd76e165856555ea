/*
 * Carries the guild membership and season scores that SubPlayerData_Guild compares with its own
 * copy. Both are structs, so Init must run before use, or strings and emblem stay null.
 */
namespace ROzuredura;

/// <summary>The player's membership as the server tells it.</summary>
public struct GuildInfo
{
    public long uid;
    public string name;
    public DataGuildEmblem emblem;
    public GuildRoleType roleType;

    public void Init()
    {
        uid = 0;
        name = "";
        emblem = new();
        emblem.Init();
        roleType = GuildRoleType.Normal;
    }
}

public struct GuildSeasonInfo
{
    public string activityScore_CurrentSeasonIdString;
    public long activityScore_CurrentSeason;
    public long activityScore_PreviousSeason;
    public bool activityScore_IsNew;

    /// <summary>
    /// Replaces the whole value, so the scores and the flag are cleared as well.
    /// </summary>
    public void Init() => this = new() { activityScore_CurrentSeasonIdString = "" };
}
