/*
 * Orders guilds by score, highest first, once for a week's activity and once for the boss. The
 * public methods differ only in the scoring function that they hand to Rank, which gathers the bot
 * guilds, puts the player's live guild among them and sorts. Activity comes from GuildWeek, boss
 * scores from GuildBoard. No ranking is stored here, so a call works it out anew.
 */
namespace ROzuredura.Server;

internal static class GuildRanking
{
    public static List<(DataGuild Guild, long Score)> Get_Activity(Session p_Session) =>
        Get_Activity(p_Session, GuildWeek.Get_Current(p_Session.LocalNow));

    public static List<(DataGuild Guild, long Score)> Get_Activity(Session p_Session, GuildWeek p_Week) =>
        Rank(p_Session, guild => p_Week.Get_Score(p_Session, guild));

    /// <summary>By yesterday's boards. All guilds fight for theirs alike.</summary>
    public static List<(DataGuild Guild, long Score)> Get_Boss(Session p_Session)
    {
        GuildRecord record = p_Session.PlayerWorld.guild;
        DateTime today = p_Session.LocalNow.Date;
        string yesterday = LeagueSeasons.Get_SeasonId(today.AddDays(-1));
        // The local midnight with which today begins, as UTC: the boards are played up to the end
        // of yesterday and no further.
        DateTime end = TimeUtil.ToUtcTime(today, p_Session.PlayerData.CreatedServerUtcOffset);
        return Rank(p_Session, guild =>
        {
            // Whoever has joined today has no board of yesterday, but his guild has fought.
            if (guild.uid == record.guild?.uid && record.prevBoss.seasonId != "") return GuildBoard.Get_Score(p_Session, record.prevBoss);
            var season = new GuildBossSeason { seasonId = yesterday };
            // The season is new and has no battles yet, so GuildBoard has to run it before a score
            // can be read from it.
            GuildBoard.Run(p_Session, season, guild, end);
            return GuildBoard.Get_Score(p_Session, season);
        });
    }

    /// <summary>The player's guild takes part as it is now.</summary>
    private static List<(DataGuild Guild, long Score)> Rank(Session p_Session, Func<DataGuild, long> p_Score)
    {
        List<DataGuild> guilds = BotGuilds.Get_All(p_Session);
        if (p_Session.PlayerWorld.guild.guild is { } own)
        {
            // The copy with the same uid goes first, or the player's guild would stand in the
            // ranking twice.
            guilds.RemoveAll(guild => guild.uid == own.uid);
            guilds.Add(own);
        }
        // The sort is stable and the player's guild was added last, so among equal scores it comes
        // last.
        return [.. guilds.Select(guild => (guild, p_Score(guild))).OrderByDescending(static entry => entry.Item2)];
    }
}
