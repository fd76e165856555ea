/*
 * Checks the rush, which carries the team over many stages in one go, and the cases in which it
 * must not. The constructor raises two kinds of ability and the farthest stage won, so that there
 * is ground to rush over. The tests then hand out one Asset_Rush or none, start the rush and
 * follow StageStatus until the campaign plays again.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle;

public sealed class RushTests : CampaignTest
{
    private SubPlayerData_Campaign Progress => Game.PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>();

    public RushTests()
    {
        var abilities = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Ability>();
        foreach (DataAbility_RushPassStage ability in abilities.Get_DataAbility_List<DataAbility_RushPassStage>()) ability.Apply_LevelUp(1);
        foreach (DataAbility_AssetEnergyMaxCountByTime ability in abilities.Get_DataAbility_List<DataAbility_AssetEnergyMaxCountByTime>())
            ability.Apply_LevelUp(1);
        // The hundred added here matches the upper bound that the first test allows for a rush.
        Progress.Get_DataWorldSuccess(Campaign.worldId)!.farthestSuccessStageIndex += 100;
    }

    [Fact]
    public void It_carries_the_team_over_many_stages()
    {
        int stage = Campaign.stageIndex;
        CheatActionItem_AssetCountable_Add.Run(Game.PlayerData, Game.DeviceUtcNow, AssetId.Asset_Rush, 1);
        Campaign.Rush();
        Game.Wait(1);
        Assert.Equal((false, false, StageStatusType.StopPlaying), (Campaign.IsActiveUI, JTouchInput.AllowRayInput, Campaign.StageStatus));
        // The player's data already holds the destination while the stage is stopped. Once play
        // resumes, the campaign must stand at that same index.
        int reached = Progress.CurrentStageIndex;
        Assert.InRange(reached, stage + 5, stage + 100);
        Game.Until(() => Campaign.IsPlaying);
        Assert.Equal((reached, true, true), (Campaign.stageIndex, Campaign.IsActiveUI, JTouchInput.AllowRayInput));
        Assert.True(Campaign.ReservedNextUserAction.Can_SetReservedNextAction);
    }

    [Fact]
    public void A_tap_between_two_stages_does_nothing()
    {
        int stage = Campaign.stageIndex;
        CheatActionItem_AssetCountable_Add.Run(Game.PlayerData, Game.DeviceUtcNow, AssetId.Asset_Rush, 1);
        // Lifts the hold kept under the base class's name, so that the fall of the team can end
        // the stage.
        Campaign.RemoveHoldSuccessAndFailStage(nameof(CampaignTest));
        CompBattleController.Kill_Ally(AllyFlagsType.Good);
        Game.Until(() => Campaign.StageStatus == StageStatusType.StopPlaying);
        Part<CompBattleUIMenu>().FromGUI_OnRushButtonClicked();
        Game.Until(static () => JPop.IsFadeOut);
        Vector2 point = Game.Find("Bar/Rush").CenterOnScreen();
        Game.Stage.Input.Push(InputRecord.Pressed(point));
        // A frame between press and release makes the tap span two frames, as a real one would.
        Game.Frame();
        Game.Stage.Input.Push(InputRecord.Released(point));
        Game.Until(() => Campaign.IsPlaying, 15);
        Game.Wait(1);
        // After the defeat the stage may be the same or an earlier one, but the tap must not have
        // moved the team forward or raised a message.
        Assert.Equal((true, true, false), (Campaign.stageIndex <= stage, Campaign.IsPlaying, JPop.IsPopMessageRiseShow));
    }

    [Fact]
    public void Without_a_charge_the_stage_only_begins_again()
    {
        int stage = Campaign.stageIndex;
        Campaign.Rush();
        // Play has to be seen to stop first. Otherwise the next wait would end at once on the
        // stage still running.
        Game.Until(() => Campaign.StageStatus != StageStatusType.Playing);
        Game.Until(() => Campaign.IsPlaying);
        Assert.Equal((stage, true, true), (Campaign.stageIndex, Campaign.IsActiveUI, JTouchInput.AllowRayInput));
        Assert.NotEmpty(Game.TakeErrors());
    }

    [Fact]
    public void A_world_that_nobody_knows_yet_is_walked_through()
    {
        // Overwrites the hundred from the constructor, so this world counts as one without a stage
        // won.
        Progress.Get_DataWorldSuccess(Campaign.worldId)!.farthestSuccessStageIndex = -1;
        Campaign.Rush();
        Assert.True(JPop.IsPopMessageRiseShow && Campaign.ReservedNextUserAction.Can_SetReservedNextAction);
    }
}
