/*
 * Compares the length of battles that BattleEstimate predicts with the length they take in the
 * running game. A simulated account is played forward, Enter logs it in and sets it back some
 * stages, and the campaign battle then runs through them while each stage is estimated beside it.
 * The two sums of seconds are compared at the end, so a single odd stage weighs little.
 */
using ROzuredura.Authoring;
using ROzuredura.Engine;
using ROzuredura.Server;
using Xunit.Abstractions;

namespace ROzuredura.Tests.Content;

/// <summary>The pace that the headless player promises is only as true as its idea of a battle. Here his team fights really.</summary>
[Trait("Category", "Slow")]
public sealed class PaceTests(ITestOutputHelper output) : GameTest
{
    /// <summary>
    /// Both the number of stages measured and the number the player is set back, so that the
    /// measured stretch ends where he stood.
    /// </summary>
    private const int StageCount = 12;

    [Theory]
    [InlineData(1)]
    [InlineData(7)]
    [InlineData(28)]
    public void Battles_last_as_long_as_they_are_thought_to(int days)
    {
        Table table = GameContent.Load("English");
        (JTableManager.RootTable, JTableManager.IsTableInitProcessDone) = (table, true);
        var clock = new ConsoleSurroundings();
        var balance = new Balance(clock, table, seed: 1);
        foreach (BalanceRow _ in balance.Play(days)) { }
        // The evening may have ended with a homecoming.
        while (balance.Player.Campaign.NeedWorldSelcet || balance.Player.Campaign.CurrentStageIndex < StageCount) balance.Player.PlayStage();
        CompBattleController_Campaign campaign = Enter(balance.Player.Player, clock.UtcNow);

        var estimate = new BattleEstimate(table);
        double thought = 0, real = 0;
        for (int i = 0; i < StageCount; i++)
        {
            Game.Until(() => campaign.IsPlaying);
            StageTotalInfo stage = table.Get_StageTotalInfo(campaign.worldId, campaign.stageIndex)!;
            List<double> waves = estimate.Fight(balance.Player.GetFighters(), stage, campaign.stageTimeLimit);
            Game.Until(() => !campaign.IsPlaying, 90);
            // The estimate gives one duration for each wave that is beaten, so a list shorter than
            // the stage's waves is read as a defeat.
            bool isThoughtWon = waves.Count == stage.stageSubTableItem.spawnInfo_List.Count;
            bool isWon = CompBattleController.IsAllActorDeath(AllyFlagsType.Evil);
            double seconds = campaign.stageEndTime - campaign.stageStartedTime;
            output.WriteLine(
                $"{campaign.worldId} {campaign.CurrentStageNum}: thought {(isThoughtWon ? "won" : "lost")} in {waves.Sum():f0} s, "
                + $"{(isWon ? "won" : "lost")} in {seconds:f0} s");
            // A defeat on either side ends at another point of the stage, so its seconds would
            // distort the ratio.
            if (!isThoughtWon || !isWon) continue;
            thought += waves.Sum();
            real += seconds;
        }
        output.WriteLine($"{real / thought:f2} of the time that was thought");
        // With 100 s thought, 75 to 125 s may pass. If no stage was won on both sides, 0 / 0 gives
        // NaN, which lies in no range, and the test fails.
        Assert.InRange(real / thought, 0.75, 1.25);
    }

    /// <summary>
    /// The caller must have brought him to stage index 12 or beyond, or the index would fall below
    /// zero here. From 15 he begins at 3.
    /// </summary>
    private CompBattleController_Campaign Enter(PlayerData player, DateTime now)
    {
        Game.DeviceUtcNow = now;
        JTimer.Set_UtcFromServer(now, out _);
        JPlayerDataManager.MyPlayerData = player;
        JPlayerDataManager.IsPlayerDataInitProcessDone = JWWW.IsLogInDone = true;
        // Where he stands himself he may be stuck, and only what is won on both sides can be compared.
        player.Get_SubPlayerData<SubPlayerData_Campaign>()._currentStageIndex -= StageCount;
        player.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_AutoHandPlay)!.Apply_Set(0);
        player.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!.Apply_Set(0);
        Stage.Current.Random = new Random(7);
        CompGUIWindowManager.Create();
        var campaign = JResources.Load(ResourceManager.GetPrefabPath_BattleController("Campaign"))!.Create().Get<CompBattleController_Campaign>()!;
        campaign.Add_HoldAutoCombineLabel(nameof(PaceTests));
        return campaign;
    }
}
