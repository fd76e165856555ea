/*
 * Strikes down the sides of a deal boss fight by hand and checks what a new round resets, what the
 * end records and when the ticket is taken. Enter saves a team, runs the start action and changes
 * into the mode. After that the tests kill a side, wait for clearPhase to rise or for the result
 * to show, and read the labels and the player's record.
 */
using System.Globalization;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle.Modes;

public sealed class DealBossTests : ModeTest
{
    private const string World = "DealBoss_Neutral";

    private SubPlayerData_DealBoss Record => Game.PlayerData.Get_SubPlayerData<SubPlayerData_DealBoss>();

    /// <summary>The damage of all rounds counts, and only the end takes the ticket.</summary>
    [Fact]
    public void Every_beaten_round_brings_the_whole_time_and_the_end_pays_for_the_last_one()
    {
        long tickets = Record.TicketPlayerAsset.Count;
        CompBattleController_DealBoss battle = Enter();
        Assert.Equal("1", battle.roundNumText.text);
        Game.Until(static () => CompBattleController.IsAtLeastOne_CompActor(AllyFlagsType.Evil));
        int beaten = battle.clearPhase;
        CompBattleController.Kill_Ally(AllyFlagsType.Evil);
        // The kill is noticed in a later frame, so the test waits for clearPhase to rise and then
        // gives the labels one frame more.
        Game.Until(() => battle.clearPhase > beaten);
        Game.Frame();
        // With clearPhase up by one, the label runs two ahead of it: from -1 it goes to 0 and the
        // text is 2.
        Assert.Equal($"{beaten + 3}", battle.roundNumText.text);
        Assert.InRange(battle.ElapsedTime, 0, 1);
        // Three members with 100.9 make 302.7 and the record must say 302; cutting each share
        // first would give 300, rounding the sum 303.
        foreach (PartyMember member in battle.Get_Ally(AllyFlagsType.Good)!.Get_PartyMember_List()) member.totalRealDamage = 100.9f;
        Assert.Equal(tickets, Record.TicketPlayerAsset.Count);

        Beat(AllyFlagsType.Good);
        Game.Until(static () => Stage.Current.FindActive("Result") != null);
        Assert.Equal(302, Record.Get_DataRecord(World)!.bestDealAmount);
        Assert.Equal(tickets - 1, Record.TicketPlayerAsset.Count);
        Game.TakeErrors(); // what was played waits for a server
    }

    [Fact]
    public void The_last_seconds_of_a_beaten_round_are_not_counted_on_in_the_next_one()
    {
        CompBattleController_DealBoss battle = Enter();
        CompGUIStageHurryUp banner = battle.Node.GetInChildren<CompGUIStageHurryUp>(true)!;
        foreach (string seconds in (string[])["4", "7"])
        {
            Game.Until(static () => CompBattleController.IsAtLeastOne_CompActor(AllyFlagsType.Evil));
            // Moves the start back so that just these seconds are left: with a limit of 60 and "4"
            // the round has already run for 56. The second pass wants 7, which a banner stuck at 4
            // would not show.
            battle.stageStartedTime = Game.Stage.Time.Game - battle.stageTimeLimit + int.Parse(seconds, CultureInfo.InvariantCulture);
            Game.Frames(2);
            Assert.Equal((true, seconds), (banner.IsShow, banner.timeText.text));
            int beaten = battle.clearPhase;
            CompBattleController.Kill_Ally(AllyFlagsType.Evil);
            Game.Until(() => battle.clearPhase > beaten);
            Game.Frame();
            Assert.False(banner.IsShow);
        }
    }

    [Fact]
    public void Giving_up_costs_nothing_and_a_window_in_place_of_its_question_lets_the_fight_go_on()
    {
        long tickets = Record.TicketPlayerAsset.Count;
        CompBattleController_DealBoss battle = Enter();
        Game.Press(Key.Escape);
        Game.Wait(0.3);
        Assert.True(battle.IsGamePaused);
        // This window replaces the question, so its Confirm must not count as giving up, yet the
        // pause has to end with it.
        JPop.PopWindow("A gift", "", "OK");
        Game.Wait(0.3);
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.5);
        Assert.Equal((false, true), (battle.IsGamePaused, battle.IsPlaying));

        Game.Press(Key.Escape);
        Game.Wait(0.3);
        Game.Click("JPopWindow/Confirm");
        Game.Until(static () => IsHome);
        Assert.Equal(tickets, Record.TicketPlayerAsset.Count);
        Game.TakeErrors(); // the way home asks for a server
    }

    private CompBattleController_DealBoss Enter()
    {
        var dragons = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        // Picks the uncommon dragons at the places 4, 13 and 22, counted from 0.
        List<string> team = [.. dragons.Get_DataCharacter_List(CharacterType.Uncommon).Where(static (_, i) => i % 9 == 4).Take(3).Select(static dragon => dragon.characterId)];
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, JTimer.Get_UTCNow(), World, team);
        Assert.Equal(ActionResultType.Success, ActionItem_DealBoss_Start.Run(Game.PlayerData, JTimer.Get_UTCNow(), World).actionResultType);
        return Enter<CompBattleController_DealBoss>(ModeId.DealBoss);
    }
}
