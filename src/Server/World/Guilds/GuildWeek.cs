/*
 * Measures what guild members have done in a week. A week is its first local day plus Part, the
 * share of it that has passed: 1 for an ended week, less for the running one. A guild's score is
 * the sum over its member list. The player's part is read from his saved data, while a bot's is
 * computed from its zeal, a roll and the time since it joined, so nothing has to be stored for
 * bots.
 */
using System.Globalization;

namespace ROzuredura.Server;

/// <summary>The season in which guilds count what their members do: from Sunday to Sunday.</summary>
internal sealed record GuildWeek(DateTime Start, double Part)
{
    /// <summary>What an average bot gathers on an average day.</summary>
    private const double DailyScore = 60;

    public string Id { get; } = LeagueSeasons.Get_SeasonId(Start);

    public static GuildWeek Get_Current(DateTime p_LocalNow)
    {
        // Sunday counts as 0, so a Wednesday goes back three days. On Wednesday at noon Part is
        // 3.5 / 7 = 0.5.
        DateTime start = p_LocalNow.Date.AddDays(-(int)p_LocalNow.DayOfWeek);
        return new(start, (p_LocalNow - start) / TimeSpan.FromDays(7));
    }

    public static GuildWeek Get_Ended(string p_Id) => new(DateTime.Parse(p_Id, CultureInfo.InvariantCulture), 1);

    public long Get_Score(Session p_Session, long p_Uid)
    {
        if (p_Session.Population.Find(p_Uid) is { } member) return Get_Score(p_Session, member);
        var own = p_Session.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>();
        // The player's data holds two weeks only. His previous score counts if his stored week
        // begins exactly seven days after this one; for other weeks he has 0.
        if (own.activityScore_CurrentSeasonIdString == Id) return own.activityScore_CurrentSeason;
        return own.activityScore_CurrentSeasonIdString == LeagueSeasons.Get_SeasonId(Start.AddDays(7)) ? own.activityScore_PreviousSeason : 0;
    }

    public long Get_Score(Session p_Session, DataGuild p_Guild) => p_Guild.memberList.Sum(uid => Get_Score(p_Session, uid));

    /// <summary>Counts whoever had that one's place then, since he joined the player's guild.</summary>
    private long Get_Score(Session p_Session, Bot p_Member)
    {
        var week = TimeSpan.FromDays(7);
        TimeSpan utcOffset = p_Session.PlayerData.CreatedServerUtcOffset;
        Bot bot = p_Session.Population.Get_Successor(p_Member, TimeUtil.ToUtcTime(Start + Part * week, utcOffset));
        DateTime joined = TimeUtil.ToLocalTime(p_Session.PlayerWorld.guild.Get_JoinTime(bot.Uid), utcOffset);
        // A bot without a join time has the minimal date, which is clamped to 0: it missed
        // nothing. Whoever joined after the measured time is clamped to Part and scores 0.
        double missed = Math.Clamp((joined - Start) / week, 0, Part);
        // Half a week with Zeal 1 and a roll of 0.5 gives 7 * 60 * 0.5 * 1 * 1 = 210. The roll
        // depends on bot and week, not on the hour, so the score does not jump about as Part
        // grows.
        return (long)(week.Days * DailyScore * (Part - missed) * bot.Zeal * (0.5 + Dice.Roll(bot.Uid, Start.Ticks)));
    }
}
