/*
 * Checks how a stage ends and what follows: victory, defeat, time running out, a cancelled result,
 * and a restart after a changed setting. The tests bring the end about by killing one side,
 * calling StageSuccess or changing a limit or setting, then follow StageStatus from StopPlaying or
 * InitializingStage back to play. Where a real win or defeat is needed, they first remove the hold
 * kept under CampaignTest's name. Waiting for the stop before waiting for play matters, because
 * IsPlaying may still be true from the old stage.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle;

public sealed class StageEndTests : CampaignTest
{
    private SubPlayerData_Campaign Progress => Game.PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>();
    private long Gold => Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_Gold)!.Count;

    [Fact]
    public void When_the_last_wave_has_fallen_the_next_stage_begins_and_every_dragon_stands_where_it_stood()
    {
        int stage = Campaign.stageIndex;
        long gold = Gold;
        Dictionary<string, int> before = Count_Own();
        Campaign.RemoveHoldSuccessAndFailStage(nameof(CampaignTest));
        // The killing sits inside the condition so that it is repeated at each poll. One call
        // would only reach the wave on the field, not those that come later.
        Game.Until(() =>
        {
            CompBattleController.Kill_Ally(AllyFlagsType.Evil);
            return Campaign.StageStatus == StageStatusType.StopPlaying;
        });
        Game.Until(() => Campaign.IsPlaying);
        Assert.Equal((stage + 1, stage + 1), (Campaign.stageIndex, Progress.CurrentStageIndex));
        Assert.True(Gold > gold);
        Assert.Equal(before, Count_Own());
    }

    [Fact]
    public void When_all_have_fallen_the_stage_before_is_played_again()
    {
        int stage = Campaign.stageIndex;
        Campaign.RemoveHoldSuccessAndFailStage(nameof(CampaignTest));
        CompBattleController.Kill_Ally(AllyFlagsType.Good);
        Game.Until(() => Campaign.StageStatus == StageStatusType.StopPlaying, 5);
        Assert.Equal(StageFailType.AllDead, Campaign.stageFailType);
        Game.Until(() => Campaign.IsPlaying);
        Assert.True(Campaign.stageIndex < stage);
        // The wait may end in the very moment play begins, before the team has appeared. An empty
        // field is therefore accepted during the first 0.1 seconds of the stage.
        Assert.True(CompBattleController.IsAtLeastOne_CompActor(AllyFlagsType.Good) || Game.Stage.Time.Game < Campaign.stageStartedTime + 0.1);
    }

    [Fact]
    public void A_defeat_is_told_over_what_the_player_reads()
    {
        // Read before the defeat, because the campaign moves to an earlier stage afterwards while
        // the message names the lost one.
        int stage = Campaign.CurrentStageNum;
        JResources.Load("GUI/Prefab/GUIInbox_Prefab")!.Create();
        Campaign.RemoveHoldSuccessAndFailStage(nameof(CampaignTest));
        CompBattleController.Kill_Ally(AllyFlagsType.Good);
        Game.Until(static () => JPop.IsPopMessageShow, 8);
        Assert.Equal($"Driven back at stage {stage}", Game.TextOf("JPopMessage/Words"));
    }

    [Fact]
    public void From_the_last_stage_of_all_the_team_steps_back_and_fights_on()
    {
        int last = Progress.Get_LastStageIndex(Progress.CurrentWorldId);
        // Adds as many successes as lie between the current stage and the last, so the player's
        // data arrives exactly there.
        CheatActionItem_Campaign_StageSuccess.Run(Game.PlayerData, Game.DeviceUtcNow, last - Progress.CurrentStageIndex, 90);
        Campaign.RemoveHoldSuccessAndFailStage(nameof(CampaignTest));
        // A changed setting begins the stage again, and that restart brings the campaign to the
        // index just written.
        UserSettings.useShadow.Value = !UserSettings.useShadow.Value;
        Game.Until(() => Campaign.IsPlaying && Campaign.stageIndex == last);
        // Nobody can fall now, so the stage stays open through the wait and the refused rush.
        CompBeHittable.noDeathCheat = true;
        Game.Wait(3);
        Campaign.Rush();
        Assert.True(JPop.IsPopMessageRiseShow && Campaign.IsPlaying);

        long gold = Gold;
        Campaign.StageSuccess();
        Game.Until(() => Campaign.IsPlaying);
        // With no stage ahead the team goes back three, for example from index 300 to 297, while
        // the farthest success stays at the last.
        Assert.Equal((last - 3, last), (Campaign.stageIndex, Progress.FarthestSuccessStageIndex_ForAllWorld));
        Assert.True(Gold > gold + last);
    }

    [Fact]
    public void The_time_runs_out_even_when_nobody_falls()
    {
        CompBeHittable.noDeathCheat = true;
        // The limit counts from the start of the stage, so the time already elapsed is added. Play
        // must go on at 1.9 seconds from here and be over at 2.1.
        Campaign.stageTimeLimit = (float)Campaign.ElapsedTime + 2;
        Game.Wait(1.9);
        Assert.True(Campaign.IsPlaying);
        Game.Wait(0.2);
        Assert.Equal((StageStatusType.StopPlaying, StageFailType.TimeOver), (Campaign.StageStatus, Campaign.stageFailType));
    }

    [Fact]
    public void A_result_that_is_still_to_come_can_be_called_off()
    {
        int stage = Campaign.stageIndex;
        Campaign.StageSuccess();
        // Set before any time passes, while the success is still pending. The stage then remains
        // stopped and the player's index does not advance.
        Campaign.Cancel_StageSuccessAndFailCoroutine = true;
        Game.Wait(3);
        Assert.Equal((StageStatusType.StopPlaying, stage), (Campaign.StageStatus, Progress.CurrentStageIndex));
    }

    [Fact]
    public void A_changed_setting_begins_the_stage_again()
    {
        int stage = Campaign.stageIndex;
        UserSettings.useShadow.Value = !UserSettings.useShadow.Value;
        Game.Until(() => Campaign.StageStatus == StageStatusType.InitializingStage, 3);
        Game.Until(() => Campaign.IsPlaying);
        Assert.Equal((stage, UserSettings.useShadow.Value), (Campaign.stageIndex, Campaign.EnableCompActorShadow));
        Assert.False(Campaign.ReservedNextUserAction.HasAction);
    }

    [Fact]
    public void Whoever_comes_back_while_a_stage_is_made_sees_it()
    {
        JPop.PopScreenSaverShow();
        Campaign.StopPlaying();
        Campaign.DespawnAll(false, false);
        Campaign.groundSceneName = "";
        Campaign.Start_Stage();
        Assert.Equal(StageStatusType.InitializingStage, Campaign.StageStatus);
        // The screen saver closes while the stage is still being made, as asserted just before.
        // The cameras must nevertheless be on once play begins.
        JPop.Instance.jPopScreenSaver.Close();
        Game.Until(() => Campaign.IsPlaying);
        Assert.True(Campaign.CompBattleGameCamera!.IsOnAllCameras);
    }

    [Fact]
    public void A_flat_background_takes_the_place_of_the_same_one()
    {
        UserSettings.use3DBackGround.Value = false;
        // The new stage must be seen to initialize first, or the old ground would be examined.
        Game.Until(() => Campaign.StageStatus == StageStatusType.InitializingStage, 3);
        Game.Until(() => Campaign.IsPlaying);
        Assert.Empty(Game.Find("Ground").Get<Ground>()!.Look.Props);
    }

    /// <summary>
    /// Counts the player's actors by character, for example two of one kind and one of another.
    /// Actors without a PartyMember fail the comparison and drop out, which makes the later access
    /// to it sound. Positions are not part of the result.
    /// </summary>
    private static Dictionary<string, int> Count_Own() => CompActor.enabledCompActor_Dic.Values
        .Where(static actor => actor.PartyMember?.myAlly == AllyFlagsType.Good)
        .GroupBy(static actor => actor.PartyMember!.characterId)
            .OrderBy(static kind => kind.Key)
            .ToDictionary(static kind => kind.Key, static kind => kind.Count());
}
