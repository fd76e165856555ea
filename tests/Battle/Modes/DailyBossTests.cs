/*
 * Fights the daily boss and checks the key, the talk before the fight, the results and the way
 * home. Enter runs the start action for one world and step and then has the base class switch the
 * mode; the tests end the fight by beating one side, confirm what is shown and wait for the
 * campaign. Two tests switch the mode themselves, because something must be in the way before the
 * boss can speak.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle.Modes;

public sealed class DailyBossTests : ModeTest
{
    private const string World = "DailyBoss_Fire";

    private SubPlayerData_DailyBoss Record => Game.PlayerData.Get_SubPlayerData<SubPlayerData_DailyBoss>();

    [Fact]
    public void A_victory_takes_a_key_shows_who_did_it_pays_and_leads_home()
    {
        CompBattleController_DailyBoss battle = Enter();
        // Counted after entering, so the difference below is the price of the victory alone and
        // not of the start.
        int keys = Record.Get_ChallengeCount(JTimer.Get_UTCNow());
        Beat(AllyFlagsType.Evil);
        Game.Until(() => battle.Node.GetInChildren<CompGUIPartyMemberDamageRanking>() != null);
        Assert.Equal(keys - 1, Record.Get_ChallengeCount(JTimer.Get_UTCNow()));
        Game.Wait(2);
        Assert.True(LayoutFaults.IsSeen(Game.Find("GUIStageClearResult/Body")));
        Game.Click("Result/Confirm");
        Game.Until(static () => JPop.IsPopWindowShow);
        Game.Wait(1);
        Game.Click("CompGUIJPopWindowItem_Reward/Confirm");
        Game.Until(() => IsHome);
        Game.Until(() => Game.FindIfAny("GUIGetStackPoint/Panel") != null, 9); // cut short by the way home
    }

    [Fact]
    public void In_a_broad_window_the_thanks_of_the_guild_leave_the_reward_its_title()
    {
        // Set before entering, so that the fight and its windows are laid out for the broad shape
        // from the beginning.
        Game.Stage.Display.Size = new(1600, 900);
        CompBattleController_DailyBoss battle = Enter();
        Beat(AllyFlagsType.Evil);
        Game.Until(() => battle.Node.GetInChildren<CompGUIPartyMemberDamageRanking>() != null);
        Game.Wait(2);
        Game.Click("Result/Confirm");
        Game.Until(static () => JPop.IsPopWindowShow);
        // Called directly while the reward window is still open, because the two have to share the
        // screen.
        CompGUIWindowManager.Instance!.PopGetGuildContributionReward(1, 0, 30, [], false);
        Game.Until(() => Game.FindIfAny("GUIGuildContributionReward/Panel") != null, 4); // after the gauge
        Game.Wait(0.3);
        Node thanks = Game.Find("GUIGuildContributionReward/Panel");
        Assert.True(LayoutFaults.IsSeen(thanks));
        Assert.False(LayoutFaults.Meet(thanks, Game.Find("CompGUIJPopWindowItem_Reward/Title").Parent!));
    }

    [Fact]
    public void A_defeat_costs_nothing_and_leads_home()
    {
        CompBattleController_DailyBoss battle = Enter();
        int keys = Record.Get_ChallengeCount(JTimer.Get_UTCNow());
        CompBattleController.Kill_Ally(AllyFlagsType.Good);
        Game.Until(() => battle.Node.GetInChildren<CompGUIPartyMemberDamageRanking>() != null);
        // The same count as before the defeat: only a victory takes a key.
        Assert.Equal((StageFailType.AllDead, keys), (battle.stageFailType, Record.Get_ChallengeCount(JTimer.Get_UTCNow())));
        Game.Wait(2);
        Assert.True(LayoutFaults.IsSeen(Game.Find("GUIStageFailResult/Body")));
        Game.Click("Result/Confirm");
        Game.Until(() => IsHome);
    }

    [Fact]
    public void The_boss_speaks_first_to_those_who_have_not_beaten_him_here()
    {
        // Step 0 is one the player has not beaten, so the talk comes up and the boss stays off the
        // field until it is over. The other tests use step 1.
        CompBattleController_DailyBoss battle = Enter(step: 0);
        Assert.True(JPop.IsPopTalkingSceneShow);
        Assert.False(CompBattleController.IsAtLeastOne_CompActor(AllyFlagsType.Evil));
        // Once a success is recorded, asking for the talk again has to be refused.
        Record.Apply_Success(100, out _, out _);
        Assert.False(battle.Check_Show_TalkingScene());
        Game.Until(static () => CompBattleController.IsAtLeastOne_CompActor(AllyFlagsType.Evil), 60);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_boss_does_not_speak_in_front_of_a_gift_but_waits_for_nobody_who_has_gone(bool isThere)
    {
        Assert.Equal(ActionResultType.Success, ActionItem_DailyBoss_Start.Run(Game.PlayerData, JTimer.Get_UTCNow(), World, 0).actionResultType);
        CompGameMain.Instance!.Change_Mode(ModeId.DailyBoss, WindowId.Empty);
        // Waits only until the controller exists, which leaves time to open the gift before the
        // boss would speak.
        Game.Until(static () => CompBattleController.Instance is CompBattleController_DailyBoss);
        JPop.PopWindow("A gift", "For you", "OK");
        Game.Wait(15);
        Assert.True(JPop.IsPopWindowShow && !JPop.IsPopTalkingSceneShow);
        if (isThere) JPop.PopWindowClose();
        // If the gift is closed, the talk follows within a second. If it stays open, the boss
        // gives up the talk and takes the field within thirty.
        Game.Until(() => isThere ? JPop.IsPopTalkingSceneShow : CompBattleController.IsAtLeastOne_CompActor(AllyFlagsType.Evil), isThere ? 1 : 30);
        Assert.Equal(isThere, JPop.IsPopTalkingSceneShow);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_boss_does_not_interrupt_whoever_is_busy_elsewhere(bool comesBack)
    {
        Assert.Equal(ActionResultType.Success, ActionItem_DailyBoss_Start.Run(Game.PlayerData, JTimer.Get_UTCNow(), World, 0).actionResultType);
        CompGameMain.Instance!.Change_Mode(ModeId.DailyBoss, WindowId.Empty);
        Game.Until(static () => CompBattleController.Instance is CompBattleController_DailyBoss);
        Game.Open(WindowId.UncommonDragonManage);
        Game.Wait(15);
        // Behind another window neither the talk nor the boss may appear within these fifteen
        // seconds.
        Assert.False(JPop.IsPopTalkingSceneShow || CompBattleController.IsAtLeastOne_CompActor(AllyFlagsType.Evil));
        if (comesBack) Game.Open(WindowId.Empty);
        // Whoever returns hears the talk within a second; for whoever stays away the boss comes
        // without it.
        Game.Until(() => comesBack ? JPop.IsPopTalkingSceneShow : CompBattleController.IsAtLeastOne_CompActor(AllyFlagsType.Evil), comesBack ? 1 : 30);
        Assert.Equal(comesBack, JPop.IsPopTalkingSceneShow);
    }

    [Fact]
    public void A_fight_that_cannot_be_counted_leads_home_all_the_same()
    {
        Enter();
        // The keys are taken away after the start, so the victory finds nothing to pay with and
        // cannot be counted.
        Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_DailyBossTicket)!.Apply_Set(0);
        Beat(AllyFlagsType.Evil);
        Game.Until(() => IsHome);
        // The refusal has to be reported as an error, and the test collects it as expected.
        Assert.NotEmpty(Game.TakeErrors());
    }

    [Fact]
    public void Whoever_hesitates_to_retreat_loses_no_time_and_whoever_does_goes_home_once()
    {
        CompBattleController_DailyBoss battle = Enter();
        Game.Click("Back");
        Game.Wait(1);
        // Read while the question is open. The tolerance of a tenth covers the frames between the
        // end of the pause and the comparison.
        double remaining = battle.RemainingTime;
        Game.Wait(3);
        Game.Click("JPopWindow/Buttons/Sub");
        Game.Until(() => !battle.IsGamePaused);
        Assert.Equal(remaining, battle.RemainingTime, 0.1);

        int switches = 0;
        // Subscribed after entering, so only the way home is counted.
        CompGameMain.Instance!.OnModeChanged += _ => switches++;
        Game.Click("Back");
        Game.Wait(1);
        Game.Click("JPopWindow/Buttons/Confirm");
        // A second request right after the confirmation; both together may change the mode only
        // once.
        battle.Go_Campaign();
        Game.Until(() => IsHome);
        Assert.Equal(1, switches);
    }

    /// <summary>
    /// The start action has to succeed before the mode is switched, since a refused start would
    /// leave the battle without its world and step.
    /// </summary>
    private CompBattleController_DailyBoss Enter(int step = 1)
    {
        Assert.Equal(ActionResultType.Success, ActionItem_DailyBoss_Start.Run(Game.PlayerData, JTimer.Get_UTCNow(), World, step).actionResultType);
        return Enter<CompBattleController_DailyBoss>(ModeId.DailyBoss);
    }
}
