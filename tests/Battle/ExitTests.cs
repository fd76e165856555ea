/*
 * Checks that a wish of the player, such as a rush or a fight elsewhere, waits in the campaign's
 * one slot until the battle plays, and that the battle goes on when the wish fails. The tests
 * stop, hold or pause the campaign, make the wish, and then run frames until IsPlaying tells the
 * outcome. Two of them add a CompGameMain, which brings a controller of its own; from then on
 * CompBattleController.Instance is the one to look at, not Campaign.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle;

/// <summary>What the player asks for waits for its moment, one wish at a time.</summary>
public sealed class ExitTests : CampaignTest
{
    private ReservedNextUserActionInfo Slot => Campaign.ReservedNextUserAction;

    [Fact]
    public void One_wish_at_a_time_and_it_waits_until_the_stage_plays()
    {
        // The first wish adds 1 and the refused one would add 10, so the final 1 proves that only
        // the first ran, and only once.
        int played = 0;
        Campaign.StopPlaying();
        Assert.True(Slot.Set_ReservedNextAction(ReservedNextActionType.Rush, () => played++));
        Assert.False(Slot.Set_ReservedNextAction(ReservedNextActionType.Comback, () => played += 10));
        // A third wish while the slot is taken; it must not push out the first.
        Campaign.GoJourneyMode("any");
        Game.Frames(3);
        Assert.Equal(0, played);
        Campaign.DespawnAll(false, false);
        Campaign.Start_Stage();
        Game.Until(() => Campaign.IsPlaying);
        Game.Frames(3);
        // Having run does not free the slot. It stays in use until it is cleared, and refuses new
        // wishes until then.
        Assert.Equal((1, true), (played, Slot.isPlaying));
        Assert.False(Slot.Can_SetReservedNextAction);

        Slot.Clear_ReservedNextAction();
        Slot.Block_Set(true);
        Assert.False(Slot.Set_ReservedNextAction(ReservedNextActionType.Rush, () => played++));
        // Clearing also lifts the block, not only the wish.
        Slot.Clear_ReservedNextAction();
        Assert.True(Slot.Can_SetReservedNextAction);
        Assert.False(Slot.Set_ReservedNextAction(ReservedNextActionType.Null, () => played++));
        // Of all the refusals above, only one may log an error.
        Assert.Single(Game.TakeErrors());
    }

    /// <summary>The cover of a new start would lie over the question for ever, as time stands still until it is answered.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void No_stage_begins_again_while_the_battle_waits_for_an_answer(bool p_IsAskedFirst)
    {
        // The label holds back the change of stage, so a restart can be asked for without
        // happening yet. This lets the question come before or after it.
        Campaign.Add_HoldChangeStageLabel("Combine");
        if (!p_IsAskedFirst) Restart();
        Campaign.Pause_ToAsk(static goOn => JPop.PopWindow("", "", "Go on", goOn));
        if (p_IsAskedFirst) Restart();
        Campaign.Remove_HoldChangeStageLabel("Combine");
        // The label is gone but the question is still open, so the restart must keep waiting. If a
        // new stage covered the window, the click below could not answer it.
        Game.Wait(100);
        Game.Click("JPopWindow/Confirm");
        // Playing has to stop and begin again, which shows that the restart was put off and not
        // lost.
        Game.Until(() => !Campaign.IsPlaying);
        Game.Until(() => Campaign.IsPlaying);

        void Restart()
        {
            Campaign.Try_StageRestart();
            Game.Frames(3);
        }
    }

    [Fact]
    public void A_mode_that_does_not_exist_leaves_the_campaign_as_it_was()
    {
        Game.Stage.Add(new Node("Main") { new CompGameMain() });
        // Waits for the controller of the new main node, as Instance may still be the old Campaign
        // at first.
        Game.Until(() => CompBattleController.Instance is { IsPlaying: true } now && now != Campaign);
        var campaign = (CompBattleController_Campaign)CompBattleController.Instance!;
        campaign.StopPlaying();
        // The change is asked for from inside the pause, so its failure has to undo the pause, the
        // time scale and the lock on touches.
        campaign.PauseGame(true, static () => CompGameMain.Instance!.Change_Mode((ModeId)99, WindowId.Empty));
        Assert.Single(Game.TakeErrors());
        Game.Until(() => campaign.IsPlaying);
        Assert.Equal((false, 1f, true), (campaign.IsGamePaused, Game.Stage.Time.Scale, JTouchInput.AllowRayInput));
        Assert.True(campaign.ReservedNextUserAction.Can_SetReservedNextAction);
    }

    /// <summary>Its questions would pause a campaign that is gone, and nothing would go on any more.</summary>
    [Fact]
    public void What_lies_over_the_campaign_does_not_come_along_to_a_boss()
    {
        Game.Stage.Add(new Node("Main") { new CompGameMain() });
        Game.Until(() => CompBattleController.Instance is { IsPlaying: true } now && now != Campaign);
        JResources.Load("GUI/Prefab/GUIEggBoost_Prefab")!.Create();
        ((CompBattleController_Campaign)CompBattleController.Instance!).GoWorldBossMode();
        Game.Until(() => JPop.IsPopLoadingShow);
        Game.Wait(1);
        Assert.False(CompGUIPop.IsActivePop);
        Game.TakeErrors();
    }

    [Fact]
    public void When_a_fight_elsewhere_cannot_begin_the_campaign_goes_on()
    {
        Campaign.GoDailyBossMode("Campaign_Neutral", 9999);
        // The wish must really start first. Otherwise one refused from the outset would pass as a
        // fight that could not begin.
        Game.Until(() => Slot.isPlaying);
        Game.Until(() => Campaign.IsPlaying && !Slot.HasAction);
        Assert.False(Campaign.IsGamePaused);
        Assert.True(JTouchInput.AllowRayInput);
        Game.TakeErrors();
    }
}
