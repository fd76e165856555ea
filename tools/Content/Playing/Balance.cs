/*
 * Simulates a player's days as visits at fixed hours and reports them as table rows or lines of
 * news. Play walks through the days, Visit logs in and plays until its minutes are over, and Look
 * turns the totals so far into a row. All of them share one clock, which moves on as the player
 * plays. The sequences are lazy, so nothing is played until a caller enumerates them, and
 * TellBattles has fights to show only after that.
 */
using System.Globalization;

namespace ROzuredura.Authoring;

/// <summary>Lets a headless player live with the content for some weeks and tells how it went.</summary>
internal sealed class Balance
{
    private const int FirstMinutes = 10;

    /// <summary>An evening to get to know the game, then three visits a day.</summary>
    private static readonly (double Hour, int Minutes)[] FirstDay = [(19, 150)], OtherDays = [(8, 20), (12.5, 15), (20, 75)];

    private readonly ConsoleSurroundings _clock;
    /// <summary>
    /// Totals at the last row, from which Look computes its rates. The first row is measured
    /// against zero.
    /// </summary>
    private (double Played, double Away, long Earned, long FromAway) _before;

    public Balance(ConsoleSurroundings clock, Table table, int seed, bool staysInCampaign = false, int secondsForAMove = 1)
    {
        _clock = clock;
        // The clock is set before the player is made, so that he begins at the hour of his first
        // visit: from 9:00 it goes to 19:00 on the same day.
        _clock.UtcNow = clock.UtcNow.Date.AddHours(FirstDay[0].Hour);
        Player = new(clock, table, seed) { StaysInCampaign = staysInCampaign, SecondsForAMove = secondsForAMove };
        if (!staysInCampaign) Player.Neighbours = new(clock, Player.Player);
    }

    public HeadlessPlayer Player { get; }

    /// <summary>A row for each of the first minutes, each day of the first week and each week.</summary>
    public IEnumerable<BalanceRow> Play(int days)
    {
        DateTime midnight = _clock.UtcNow.Date;
        for (int day = 1; day <= days; day++, midnight = midnight.AddDays(1))
        {
            // Each visit must be enumerated to its end even where no row comes of it, because the
            // enumeration does the playing.
            foreach ((double hour, int minutes) in day == 1 ? FirstDay : OtherDays)
                foreach (int minute in Visit(midnight.AddHours(hour), minutes))
                    if (day == 1 && minute <= FirstMinutes) yield return Look($"minute {minute}");
            // For 30 days this gives days 1 to 7, 14, 21, 28 and 30, after the ten rows of the
            // first minutes.
            if (day <= 7 || day % 7 == 0 || day == days) yield return Look($"day {day}");
        }
    }

    /// <summary>How much of each mode he wins, in a row for each week.</summary>
    public IEnumerable<string> TellBattles()
    {
        string[] modes = [.. Player.Diary.Battles.Select(static battle => battle.Mode).Distinct()];
        yield return $"| When | {string.Join(" | ", modes)} |";
        yield return $"|---|{string.Concat(Enumerable.Repeat("---|", modes.Length))}";
        DateTime start = Player.Player.createdDateTime.Date;
        // Weeks count from the midnight before the player was created: a fight 8 whole days later
        // gives 8 / 7 = 1, which is week 2. A week without fights gets no row.
        foreach (var week in Player.Diary.Battles.GroupBy(battle => (battle.Time - start).Days / 7))
            yield return $"| week {week.Key + 1} | {string.Join(" | ", modes.Select(mode => Sum([.. week.Where(battle => battle.Mode == mode)])))} |";

        // Wins of 3 and 4 out of 5 read "3.5 of 5". The number after "of" comes from the first
        // fight alone.
        static string Sum(List<(DateTime Time, string Mode, double Won, int Of)> battles) =>
            battles.Count == 0 ? "" : string.Create(CultureInfo.InvariantCulture, $"{battles.Average(static battle => battle.Won):0.0} of {battles[0].Of}");
    }

    /// <summary>What was new, in lines of the same minute of play. Dragons are many, so they are only counted.</summary>
    public IEnumerable<string> Tell(int days)
    {
        foreach (BalanceRow _ in Play(days)) { }
        // The minute is play time, cut to a whole number: 0.26 hours are minute 15. The date keeps
        // days apart when one such minute spans two.
        foreach (var minute in Player.Diary.Entries.GroupBy(static entry => (entry.Time.Date, Minute: (int)(entry.PlayedHours * 60))))
        {
            string[] news = [.. minute.Select(static entry => entry.News).Where(static news => !news.StartsWith("dragon ", StringComparison.Ordinal))];
            int dragons = minute.Count() - news.Length;
            yield return $"{minute.First().Time:MM-dd HH:mm} {minute.Key.Minute,5}  {string.Join(", ", news)}{(dragons > 0 ? $" +{dragons} dragons" : "")}";
        }
    }

    /// <summary>Tells every full minute. A new player looks at everything that lights up, later every ten minutes are enough.</summary>
    private IEnumerable<int> Visit(DateTime start, int minutes)
    {
        // The clock is not turned back if the visit before ran past this one's start.
        _clock.UtcNow = _clock.UtcNow < start ? start : _clock.UtcNow;
        _clock.Frame++;
        Player.LogIn();
        double errands = 0;
        for (int minute = 1; minute <= minutes; minute++)
        {
            // PlayStage has to move the clock, or this loop would not end. A stage is not cut off:
            // if the first takes 2.5 minutes, minutes 1 and 2 are told at once and the next stage
            // starts within minute 3.
            for (DateTime end = start.AddMinutes(minute); _clock.UtcNow < end;)
            {
                Player.PlayStage();
                double played = (_clock.UtcNow - start).TotalMinutes;
                // Errands are due in minutes of this visit, starting at 0, so they follow its
                // first stage. Later, errands run at minute 12 are due again from minute 22.
                if (played < errands) continue;
                Player.RunErrands();
                errands = played + (Player.Diary.PlayedHours < 0.5 ? 0.5 : 10);
            }
            yield return minute;
        }
    }

    /// <summary>
    /// Looking also closes the period: it turns the diary's page and replaces _before, so an extra
    /// call would split the next row's figures.
    /// </summary>
    private BalanceRow Look(string when)
    {
        DataCharacter? best = Player.GetBestDragons().FirstOrDefault();
        (int newThings, double longestWait) = Player.Diary.TurnPage();
        (double Played, double Away, long Earned, long FromAway) before = _before;
        _before = (Player.Diary.PlayedHours, Player.Diary.AwayHours, Player.GoldEverEarned, Player.Diary.GoldFromAway);
        // Gold earned includes what came in while away, so that part is taken out of the play
        // rate: 1,000 earned, 400 of it away, over 2 hours of play give 300 an hour.
        long fromAway = _before.FromAway - before.FromAway;
        return new(
            when, Player.Diary.PlayedHours, Player.Campaign.FarthestSuccessStageIndex_ForAllWorld + 1, Player.Basic.Level,
            Player.Dragons.dataCharacter_Dic.Values.Count(dragon => dragon.everHave),
            best == null ? "" : $"{best.CharSubTableItem.CharacterName} {best.Level}",
            Player.GetBestDragons().Take(6).Sum(dragon => (double)dragon.Get_Stat(TeamPresetId.Campaign).Get_PowerAmount(Player.Player.table)),
            Player.Player.Get_SubPlayerData<SubPlayerData_DealBoss>()._dataRecord_Dic.Values.Max(record => record.bestDealAmount),
            Player.CountOf(AssetId.Asset_Gold), PerHour(_before.Earned - before.Earned - fromAway, _before.Played - before.Played),
            PerHour(fromAway, _before.Away - before.Away),
            Player.CountOf(AssetId.Asset_Gem), Player.CountOf(AssetId.Asset_DragonSoul),
            Player.CountOf(AssetId.Asset_AncientJewel), newThings, longestWait);
    }

    /// <summary>
    /// Rows within one visit have no hours away, and their rate is then 0.
    /// </summary>
    private static double PerHour(long amount, double hours) => hours > 0 ? amount / hours : 0;
}
