/*
 * Tests how the player moves through the stages of a campaign world by clears, losses, rushes and
 * time spent offline. Clear always plays the stage where the player stands, so repeated calls walk
 * forward from wherever the last action left him. Stage indexes start at 0. Tests of refused
 * clears compare the player's whole XML before and after.
 */
namespace ROzuredura.Tests.Rules.Actions;

public class CampaignActionTests : PlayerTest
{
    private const string World = "Campaign_Neutral";

    private SubPlayerData_Campaign Campaign => Get<SubPlayerData_Campaign>();

    [Fact]
    public void A_clear_pays_goes_on_and_steps_back_at_the_end_of_the_world()
    {
        Start();
        for (int i = 0; i < 20; i++)
            Assert.Equal((ActionResultType.Success, true), (Clear(out ActionItem_Campaign_Success clear), clear.isFirstClear));
        // Twenty clears at 10 gold each pay 200. The last one, at index 19, leads back to 16
        // instead of on to 20.
        Assert.Equal((16, 200), (Campaign.CurrentStageIndex, CountOf(AssetId.Asset_Gold)));
        Clear(out ActionItem_Campaign_Success again);
        // The stage at 16 was cleared before, so this is no first clear; extraInfo names the stage
        // just played, and the player moves on to 17.
        Assert.Equal((false, "16", 17), (again.isFirstClear, again.extraInfo, Campaign.CurrentStageIndex));
    }

    [Fact]
    public void A_clear_of_another_stage_is_an_error_and_changes_nothing()
    {
        Start();
        string before = Player.Create_PlayerDataXmlString();
        // The player stands at stage 0, but the action claims stage 1.
        Assert.Equal(ActionResultType.Error, ActionItem_Campaign_Success.Run(Player, Now, World, 1, 100).actionResultType);
        Assert.Equal(before, Player.Create_PlayerDataXmlString());
        Assert.Equal(2, TakeErrors().Length);
    }

    [Fact]
    public void A_stage_that_does_not_pay_changes_nothing()
    {
        Start(t => t.Reward("StageReward", (AssetId.Asset_Gold, 1), (AssetId.Asset_Gem, 1)));
        string before = Player.Create_PlayerDataXmlString();
        Assert.Equal(ActionResultType.Error, Clear(out _));
        // Equal XML means that the stage index hasn't moved either, so the player can try the same
        // stage again.
        Assert.Equal(before, Player.Create_PlayerDataXmlString());
        Assert.Equal(3, TakeErrors().Length);
    }

    [Fact]
    public void A_loss_falls_back_but_not_below_the_first_stage()
    {
        Start();
        for (int i = 0; i < 5; i++) Clear(out _);
        ActionItem_Campaign_Fail.Run(Player, Now, 100);
        // A loss costs three stages: from 5 to 2, and then to 0 instead of -1.
        Assert.Equal(2, Campaign.CurrentStageIndex);
        ActionItem_Campaign_Fail.Run(Player, Now, 100);
        Assert.Equal(0, Campaign.CurrentStageIndex);
    }

    [Fact]
    public void A_rush_ends_at_the_first_stage_not_cleared_and_at_the_worlds_last()
    {
        // The configured 30 lies above the world's twenty stages, so the rush is stopped by what
        // has been cleared and by the world's end, not by its own length.
        Start(t => t.Config(ConfigId.RushPassStageInitialValue, 30).Lab("Rush", static r => TableFixture.Ability(r, "RushPassStage", 1))
            .Add("Bonus", new SubTableItem_RushBonusStage { id = "Bonus", weight = 1 }));
        for (int i = 0; i < 15; i++) Clear(out _);
        // Stages 0 to 14 are cleared. Setting the player back to 10 gives the rush something to
        // pass.
        Act(() => Campaign.Apply_CurrentStage(10));
        Assert.Equal(ActionResultType.Error, ActionItem_Campaign_Rush.Run(Player, Now).actionResultType);
        Assert.Equal(2, TakeErrors().Length);
        Grant(AssetId.Asset_Rush, 3);
        ActionItem_Campaign_Rush rush = ActionItem_Campaign_Rush.Run(Player, Now);
        // It passes 10, 11, 12, 13 and 14 and leaves the player at 15, the first stage not
        // cleared. Another rush from there fails.
        Assert.Equal((5, 5, 14, 15), (rush.stageRewardResultInfo_List.Count, rush.passStageCount, rush.finalSuccessStageIndex, Campaign.CurrentStageIndex));
        Assert.Equal(ActionResultType.Fail, ActionItem_Campaign_Rush.Run(Player, Now).actionResultType);

        for (int i = 0; i < 5; i++) Clear(out _);
        // Clearing 15 to 19 led back to 16, and from there the rush stops at 19, the last stage.
        Assert.Equal((ActionResultType.Success, 19), (ActionItem_Campaign_Rush.Run(Player, Now).actionResultType, Campaign.CurrentStageIndex));
        // Two rushes of three were used; the failed one in between cost nothing.
        Assert.Equal(1, CountOf(AssetId.Asset_Rush));
    }

    [Fact]
    public void Offline_time_clears_stages_and_repeats_the_farthest()
    {
        Start(t => t.Lab("Efficiency", static r => TableFixture.Ability(r, "OfflineEfficiency", 1)).Lab("March", static r => TableFixture.Ability(r, "OfflineMarch", 1)));
        for (int i = 0; i < 3; i++) Clear(out _, 200);
        Wait(TimeSpan.FromSeconds(100));
        Campaign_OfflineReward_ResultInfo result = ActionItem_Campaign_OfflineReward.Run(Player, Now).campaign_OfflineReward_ResultInfo;
        // The run stands after the farthest stage, so it starts there: five clears of 20 seconds at half the pay.
        Assert.Equal(
            (100, 2, 2, 5, 25),
            (result.trimElapseTimeSec, result.clearedStageIndexStart, result.clearedStageIndexEnd, result.repeatedLastStageCount, result.appliedAssetCount));
        Assert.Equal(3, Campaign.CurrentStageIndex);
        Wait(TimeSpan.FromHours(30));
        // Thirty hours away count as twelve, which is 43,200 seconds.
        Assert.Equal(12 * 3600, ActionItem_Campaign_OfflineReward.Run(Player, Now).campaign_OfflineReward_ResultInfo.trimElapseTimeSec);
    }

    /// <summary>
    /// Reads the stage index right before the action runs, and hands out the whole action for tests
    /// that need more than its result.
    /// </summary>
    private ActionResultType Clear(out ActionItem_Campaign_Success o_Action, short p_Duration = 100)
    {
        o_Action = ActionItem_Campaign_Success.Run(Player, Now, World, Campaign.CurrentStageIndex, p_Duration);
        return o_Action.actionResultType;
    }
}
