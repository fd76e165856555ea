/*
 * Grows a player with Balance for some days, then lets his teams really fight the opponents that
 * his neighbours offer. Enter makes this player the one of the running game, the local Fight finds
 * opponents and keeps score, and Meet runs a single battle to its end. League opponents are fought
 * in the friendly mode too, so both kinds take the same way through the game. The estimate that
 * Balance counts on is written beside each real result, and the bounds are checked over all fights
 * of a mode.
 */
using ROzuredura.Authoring;
using ROzuredura.Engine;
using ROzuredura.Server;
using Xunit.Abstractions;

namespace ROzuredura.Tests.Content;

/// <summary>Other players are as strong as a number says. Whether they can be beaten is only seen in a fight.</summary>
[Trait("Category", "Slow")]
public sealed class DuelTests(ITestOutputHelper output) : GameTest
{
    /// <summary>
    /// The bounds below follow from this by integer division: 4 to 14 wins, and at most 2 fights
    /// that run into the time limit.
    /// </summary>
    private const int FightCount = 16;

    [Theory]
    [InlineData(3, 1)]
    [InlineData(7, 1)]
    [InlineData(14, 1)] // his dragons are patient
    [InlineData(28, 1)]
    [InlineData(28, 3)]
    public void Fights_against_other_players_are_won_and_lost_in_time(int days, int seed)
    {
        // The running game, Balance and BattleEstimate all share this one table.
        Table table = GameContent.Load("English");
        (JTableManager.RootTable, JTableManager.IsTableInitProcessDone) = (table, true);
        var clock = new ConsoleSurroundings();
        var balance = new Balance(clock, table, seed);
        foreach (BalanceRow _ in balance.Play(days)) { }
        PlayerData player = Enter(balance.Player.Player, clock.UtcNow);
        Neighbours others = balance.Player.Neighbours!;

        var league = player.Get_SubPlayerData<SubPlayerData_RankingPVP>();
        league.dataBattleRecord_List.Clear(); // those fights were only thought
        DataRankingPVPSeason season = league.currDailySeason;
        // The league's own list goes in, and Fight adds to it. The search therefore names everyone
        // met so far in foughtUidList, which is read anew each time.
        Fight("league", league.dataBattleRecord_List, () => others.Ask<GetRankingPVPDeckRequest, GetRankingPVPDeckResponse>(new()
        {
            dailySeasonId = season.seasonId, leagueId = season.leagueId, groupIndex = season.groupIndex,
            foughtUidList = league.dataBattleRecord_List.ConvertAll(static record => record.evilPlayer.uid),
        }).netDataPVPDeckXml);
        List<double> duels = Fight("friendly duel", [], () => others.Ask<GetFriendlyPVPDeckRequest, GetFriendlyPVPDeckResponse>(
            new() { getFriendlyPVPDeckConditionType = GetFriendlyPVPDeckRequest.GetFriendlyPVPDeckConditionType.ByMyDeckBattlePower }).netDataPVPDeckXml);
        // In friendly duels the opponent's battle power has to be 0.8 to 1.15 times the player's
        // own.
        Assert.All(duels, static strength => Assert.InRange(strength, 0.8, 1.15));

        List<double> Fight(string mode, List<DataBattleRecord> records, Func<byte[]?> search)
        {
            List<double> strengths = [];
            int expectedWins = 0, timeLimit = table.Get_ConfigInt(ConfigId.CampaignMode_TimeLimit);
            for (int i = 0; i < FightCount; i++)
            {
                // Each fight comes a minute after the last, so the records carry rising times.
                clock.UtcNow += TimeSpan.FromMinutes(1);
                NetDataPVPDeck opponent = Packed.Read<NetDataPVPDeck>(search())!;
                // Made from the league teams in both modes. Enter has copied these to the friendly
                // presets, so the estimate is about the same dragons that fight in Meet.
                NetDataPVPDeck own = league.Create_NetDataPVPDeck();
                (bool isWinExpected, double seconds) = new BattleEstimate(table).Fight(own, opponent, timeLimit);
                if (isWinExpected) expectedWins++;
                strengths.Add((double)opponent.battlePowerAmount / own.battlePowerAmount);
                DataBattleRecord record = Meet(player.Get_SubPlayerData<SubPlayerData_FriendlyPVP>(), opponent);
                output.WriteLine(
                    $"{strengths[^1]:f2} as strong: {(record.isWin ? "won" : "lost")} in {record.elapsedTime:f0} s, "
                    + $"expected {(isWinExpected ? "won" : "lost")} in {seconds:f0} s");
                records.Add(DataBattleRecord.Create(record.isWin, record.elapsedTime, clock.UtcNow, own, opponent)); // as the league does
            }
            int wins = records.Count(static record => record.isWin);
            output.WriteLine($"{mode}: {wins} of {FightCount}, expected {expectedWins}");
            Assert.InRange(wins, FightCount / 4, FightCount * 7 / 8);
            Assert.InRange(records.Count(record => record.elapsedTime >= timeLimit), 0, FightCount / 8);
            return strengths;
        }
    }

    /// <summary>
    /// Starts a friendly battle by creating its controller and steps the game until a record comes.
    /// The opponent and the handler have to be set before that.
    /// </summary>
    private DataBattleRecord Meet(SubPlayerData_FriendlyPVP duels, NetDataPVPDeck opponent)
    {
        duels.opponentNetDataPVPDeck = opponent;
        DataBattleRecord? last = null;
        duels.OnRecordAdded += Note;
        Component fight = JResources.Load(ResourceManager.GetPrefabPath_BattleController("FriendlyPVP"))!.Create().Get<CompBattleController_FriendlyPVP>()!;
        Game.Until(() => last != null, 120);
        // The player's data outlives this fight, so the handler has to go or it would be called in
        // each later one as well.
        duels.OnRecordAdded -= Note;
        fight.Node.Destroy();
        Game.Wait(0.1);
        // Only the message about the missing main camera is let through, any other error fails the
        // test.
        Assert.All(Game.TakeErrors(), static error => Assert.Equal("Camera.main이 없습니다.", error)); // it went with the battle
        return last!.Value;

        void Note(DataBattleRecord record) => last = record;
    }

    private PlayerData Enter(PlayerData player, DateTime now)
    {
        Game.DeviceUtcNow = now;
        JTimer.Set_UtcFromServer(now, out _);
        JPlayerDataManager.MyPlayerData = player;
        JPlayerDataManager.IsPlayerDataInitProcessDone = JWWW.IsLogInDone = true;
        var dragons = player.Get_SubPlayerData<SubPlayerData_Character>();
        // Meet fights in the friendly mode, so both league teams are saved to its presets. The
        // list is copied and not handed over itself.
        foreach ((string from, string to) in new[] { (TeamPresetId.RankingPVP_0, TeamPresetId.FriendlyPVP_0), (TeamPresetId.RankingPVP_1, TeamPresetId.FriendlyPVP_1) })
            ActionItem_Character_SaveTeam.Run(player, now, to, [.. dragons.Get_DataTeamPreset(from)!.CharacterId_List]);
        // A fixed seed, so that a case runs with the same chance each time.
        Stage.Current.Random = new Random(7);
        CompGUIWindowManager.Create();
        return player;
    }
}
