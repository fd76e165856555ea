namespace ROzuredura;

/// <summary>A guild in a list. Only rankings have a score.</summary>
public readonly record struct GuildRankInfo(NetDataGuild netDataGuild, long score = 0);
