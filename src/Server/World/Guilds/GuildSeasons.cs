/*
 * Closes a guild week or boss day when the stored season id no longer matches the current one, and
 * opens the next. Run does both and may be called again at will: with matching ids it only
 * refreshes scores that differ. The week's id lies in the player's own data, the boss's in
 * GuildRecord. In both cases the old season is scored and rewarded before its id is overwritten,
 * because the score is looked up by that id. Enter_Week merely stamps the current week, without
 * rewards.
 */
using System.Globalization;

namespace ROzuredura.Server;

/// <summary>Counts the guild's weeks and the boss's days, and hands out what they have earned.</summary>
internal static class GuildSeasons
{
    /// <summary>
    /// Join fills only MostAdmins - 1 offices, which leaves one for Promote to give away.
    /// </summary>
    public const int MostLevel = 20, MostAdmins = 3;

    /// <summary>What a guild has to gather in a week, for each level that it has, to rise to the next.</summary>
    private const long ScorePerLevel = 300;

    public static void Run(Session p_Session, PlayerGuild p_Guild)
    {
        if (p_Guild.Record.guild is not { } guild) return;
        Run_Week(p_Session, p_Guild, guild);
        Run_Boss(p_Session, p_Guild.Record, guild);
    }

    /// <summary>Brings somebody without a guild into this week. He has no part in what guilds earned in those before.</summary>
    public static void Enter_Week(Session p_Session)
    {
        PlayerData player = p_Session.PlayerData;
        string weekId = GuildWeek.Get_Current(p_Session.LocalNow).Id;
        if (player.Get_SubPlayerData<SubPlayerData_Guild>().activityScore_CurrentSeasonIdString != weekId)
            ServerActionItem_Guild_RefreshSeasonInfo.Run(player, p_Session.ActionTime, new() { activityScore_CurrentSeasonIdString = weekId });
    }

    /// <summary>
    /// Closes the stored week if another has begun, then brings the scores up to date.
    /// </summary>
    private static void Run_Week(Session p_Session, PlayerGuild p_Own, DataGuild p_Guild)
    {
        PlayerData player = p_Session.PlayerData;
        var own = player.Get_SubPlayerData<SubPlayerData_Guild>();
        GuildWeek week = GuildWeek.Get_Current(p_Session.LocalNow);
        if (own.activityScore_CurrentSeasonIdString != week.Id)
        {
            // Only the week last stamped is closed. Whoever returns after three weeks is rewarded
            // for that one, and the weeks between bring nothing. The id must be a date that
            // parses; Join sees to that by calling Enter_Week first.
            GuildWeek ended = GuildWeek.Get_Ended(own.activityScore_CurrentSeasonIdString);
            // Has to come before the refresh below: the player's share is found by comparing his
            // stored id with the ended week's.
            long reached = ended.Get_Score(p_Session, p_Guild);
            ServerActionItem_Guild_GetMarathonRewardsByInbox.Run(player, p_Session.ActionTime, reached);
            // At level 5 the guild needs 300 * 5 = 1500. However far it goes beyond that, it rises
            // by one level for the closed week, and the increment in the argument makes the
            // message name the new level.
            if (reached >= ScorePerLevel * p_Guild.level && p_Guild.level < MostLevel)
                new GuildTalk(p_Session).Tell("Level", p_Session.World.UtcNow, p_Session.Account.Uid, ++p_Guild.level);
            Promote(p_Session, p_Own, p_Guild, ended);
            ServerActionItem_Guild_RefreshSeasonInfo.Run(player, p_Session.ActionTime, new()
            {
                activityScore_CurrentSeasonIdString = week.Id,
                activityScore_PreviousSeason = own.activityScore_CurrentSeason,
                activityScore_IsNew = true,
            });
        }
        if (own.activityScore_LastUpdate != own.activityScore_CurrentSeason)
            ServerActionItem_Guild_RefreshLastUpdateActivityScore.Run(player, p_Session.ActionTime, own.activityScore_CurrentSeason);
        // Measured after the change of week, so that a guild starts the new one with its new score
        // and not with the old.
        long score = week.Get_Score(p_Session, p_Guild);
        if (own.activityScore_CurrentSeason_Guild != score) ServerActionItem_Guild_RefreshGuildActionScore.Run(player, p_Session.ActionTime, score);
    }

    /// <summary>Whoever has done most in a week gets an office, as long as there is one.</summary>
    private static void Promote(Session p_Session, PlayerGuild p_Own, DataGuild p_Guild, GuildWeek p_Week)
    {
        // Among equals the first in the member list wins. The list must not be empty, or MaxBy
        // throws; the player himself is in it.
        long best = p_Guild.memberList.MaxBy(uid => p_Week.Get_Score(p_Session, uid));
        // If the best already holds an office, nobody is promoted; the second best is not tried.
        if (p_Own.Get_Role(best) != GuildRoleType.Normal || p_Own.Record.admin_List.Count >= MostAdmins) return;
        p_Own.Record.admin_List.Add(best);
        // The population holds bots only, so a uid that it does not find is the player's.
        string name = p_Session.Population.Find(best)?.Nickname ?? p_Session.PlayerData.nickname;
        new GuildTalk(p_Session).Tell("Promoted", p_Session.World.UtcNow, best, name);
        p_Own.Tell();
    }

    /// <summary>
    /// Closes the stored boss day, if there is one, and opens today's. A new member has an empty id
    /// and goes straight to the opening, without a reward.
    /// </summary>
    private static void Run_Boss(Session p_Session, GuildRecord p_Record, DataGuild p_Guild)
    {
        string today = LeagueSeasons.Get_SeasonId(p_Session.LocalNow);
        if (p_Record.boss.seasonId == today) return;

        PlayerData player = p_Session.PlayerData;
        if (p_Record.boss.seasonId != "")
        {
            // The midnight that ends the stored day, not the present: after an absence of several
            // days the members still fight only until their own season was over.
            DateTime end = TimeUtil.ToUtcTime(
                DateTime.Parse(p_Record.boss.seasonId, CultureInfo.InvariantCulture).AddDays(1),
                player.CreatedServerUtcOffset);
            // Plays the fights that are still due. The score two lines below would lack them
            // otherwise.
            GuildBoard.Run(p_Session, p_Record.boss, p_Guild, end);
            p_Record.prevBoss = p_Record.boss;
            long score = GuildBoard.Get_Score(p_Session, p_Record.prevBoss);
            ServerActionItem_Guild_Boss_ReadyReward.Run(player, p_Session.ActionTime, score);
            if (player.table.Get_SubTable<SubTable_GuildBingoReward>().Get_Item(score) is { step: > 0 } prize)
                new GuildTalk(p_Session).Tell("Prize", p_Session.World.UtcNow, p_Session.Account.Uid, prize.step);
        }
        // A new object is needed, since prevBoss now refers to the old one and would be emptied
        // with it.
        p_Record.boss = new() { seasonId = today };
        // Whoever changes his guild gets no second ticket.
        if (player.Get_SubPlayerData<SubPlayerData_Guild>().dataBoss.currentSeasonId != today)
            ServerActionItem_Guild_Boss_ChangeSeason.Run(player, p_Session.ActionTime, today);
        p_Session.Keep_World();
    }
}
