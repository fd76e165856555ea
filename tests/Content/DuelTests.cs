using ROzuredura.Authoring;
using ROzuredura.Engine;
using ROzuredura.Server;
using Xunit.Abstractions;

namespace ROzuredura.Tests.Content;

/// <summary>The league's other players are as strong as a number says. Whether they can be beaten is only seen in a fight.</summary>
[Trait("Category", "Slow")]
public sealed class DuelTests(ITestOutputHelper output) : GameTest
{
    private const int FightCount = 16;

    [Theory]
    [InlineData(7)]
    [InlineData(28)]
    public void A_day_in_the_league_has_victories_and_defeats(int days)
    {
        Table table = GameContent.Load("English");
        (JTableManager.RootTable, JTableManager.IsTableInitProcessDone) = (table, true);
        var clock = new ConsoleSurroundings();
        var balance = new Balance(clock, table, seed: 1);
        foreach (BalanceRow _ in balance.Play(days)) { }
        PlayerData player = Enter(balance.Player.Player, clock.UtcNow);

        DataRankingPVPSeason season = player.Get_SubPlayerData<SubPlayerData_RankingPVP>().currDailySeason;
        var duels = player.Get_SubPlayerData<SubPlayerData_FriendlyPVP>();
        List<long> fought = [];
        int wins = 0, thoughtWins = 0;
        for (int i = 0; i < FightCount; i++)
        {
            clock.UtcNow += TimeSpan.FromMinutes(1);
            GetRankingPVPDeckResponse match = balance.Player.Neighbours!.Ask<GetRankingPVPDeckRequest, GetRankingPVPDeckResponse>(
                new() { dailySeasonId = season.seasonId, leagueId = season.leagueId, groupIndex = season.groupIndex, foughtUidList = fought });
            duels.opponentNetDataPVPDeck = Packed.Read<NetDataPVPDeck>(match.netDataPVPDeckXml)!;
            fought.Add(duels.opponentNetDataPVPDeck.userBasic!.uid);
            duels.dataBattleRecord_List.Clear();
            Component fight = JResources.Load(ResourceManager.GetPrefabPath_BattleController("FriendlyPVP"))!.Create().Get<CompBattleController_FriendlyPVP>()!;
            Game.Until(() => duels.dataBattleRecord_List.Count > 0, 120);
            DataBattleRecord record = duels.dataBattleRecord_List[0];
            (bool isThoughtWon, double seconds) = new BattleEstimate(table).Fight(
                player.Get_SubPlayerData<SubPlayerData_RankingPVP>().Create_NetDataPVPDeck(), duels.opponentNetDataPVPDeck,
                table.Get_ConfigInt(ConfigId.CampaignMode_TimeLimit));
            output.WriteLine(
                $"{(double)record.evilPlayer.battlePower / record.goodPlayer.battlePower:f2} as strong: {(record.isWin ? "won" : "lost")} in {record.elapsedTime:f0} s, "
                + $"thought {(isThoughtWon ? "won" : "lost")} in {seconds:f0} s");
            if (record.isWin) wins++;
            if (isThoughtWon) thoughtWins++;
            fight.Node.Destroy();
            Game.Wait(0.1);
            Assert.All(Game.TakeErrors(), static error => Assert.Equal("Camera.main이 없습니다.", error)); // it went with the battle
        }
        output.WriteLine($"{season.leagueId}: {wins} of {FightCount}, thought {thoughtWins}");
        Assert.InRange(wins, FightCount / 4, FightCount * 7 / 8);
        Assert.InRange(thoughtWins, wins - FightCount / 4, wins + FightCount / 4);
    }

    private PlayerData Enter(PlayerData player, DateTime now)
    {
        Game.DeviceUtcNow = now;
        JTimer.Set_UtcFromServer(now, out _);
        JPlayerDataManager.MyPlayerData = player;
        JPlayerDataManager.IsPlayerDataInitProcessDone = JWWW.IsLogInDone = true;
        var dragons = player.Get_SubPlayerData<SubPlayerData_Character>();
        foreach ((string from, string to) in new[] { (TeamPresetId.RankingPVP_0, TeamPresetId.FriendlyPVP_0), (TeamPresetId.RankingPVP_1, TeamPresetId.FriendlyPVP_1) })
            ActionItem_Character_SaveTeam.Run(player, now, to, [.. dragons.Get_DataTeamPreset(from)!.CharacterId_List]);
        Stage.Current.Random = new Random(7);
        CompGUIWindowManager.Create();
        return player;
    }
}
