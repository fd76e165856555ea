/*
 * Walks a team of two along a journey road and looks at the journey window around it. The battle
 * tests go through Enter, which saves the team and runs the start action, and Next_Step, which
 * beats the enemies and waits until the following step is being played. The window tests set the
 * player's journey record or the clock by hand and then check which buttons, padlocks and
 * questions appear.
 */
using System.Globalization;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle.Modes;

public sealed class JourneyTests : ModeTest
{
    private const string Road = "Journey_0";

    private SubPlayerData_Journey Record => Game.PlayerData.Get_SubPlayerData<SubPlayerData_Journey>();

    [Fact]
    public void Survivors_walk_on_with_their_wounds_and_the_last_milestone_pays()
    {
        var battle = Enter();
        CompActor walker = battle.Get_Ally(AllyFlagsType.Good)!.Get_PartyMember_List()[0].CompActor!;
        Next_Step(battle, 1);
        walker.PartyMember!.hp = 1;
        Next_Step(battle, 2);
        // It must be the very same actor object, not a new one made for the step; nor may it still
        // be shielded from damage once play goes on.
        Assert.Same(walker, battle.Get_Ally(AllyFlagsType.Good)!.Get_PartyMember_List()[0].CompActor);
        Assert.False(walker.ForceNoDamage);
        Assert.Equal("Step 3", battle.stageText.text);

        Beat(AllyFlagsType.Good);
        Game.Until(static () => Stage.Current.FindActive("Result") != null);
        Assert.Equal("2", Game.TextOf("Result/AmountText"));
        DataJourneyDungeon road = Record.Get_DataDungeon(Road)!;
        // Two steps were cleared before the team fell in the third, so the result and ClearStep
        // say 2. The road is closed afterwards and remembers both dragons of the team.
        Assert.Equal((2, false, 2), (road.ClearStep, road.IsEnterable, road.enteredCharId_Array.Length));
        Game.TakeErrors(); // what was played waits for a server
    }

    [Theory]
    [InlineData(StageStatusType.StopPlaying, false)]
    [InlineData(StageStatusType.InitializingStage, false)]
    [InlineData(StageStatusType.InitializingStage, true)]
    public void Only_a_road_that_is_being_walked_can_be_left(StageStatusType p_Status, bool p_IsByKey)
    {
        var battle = Enter();
        Beat(AllyFlagsType.Evil);
        Game.Until(() => battle.StageStatus == p_Status);
        Ask();
        Game.Until(() => battle.IsPlaying);
        // Gives a question that comes late the time to show itself; the step must also have moved
        // on to 1 undisturbed.
        Game.Wait(1);
        Assert.Equal((false, 1), (JPop.IsPopWindowShow, battle.stageIndex));
        // The same request during play does open the question, which proves that the silence
        // before came from the stage status.
        Ask();
        Game.Wait(0.5);
        Assert.True(JPop.IsPopWindowShow);

        void Ask()
        {
            if (p_IsByKey) Game.Press(Key.Escape);
            else battle.GiveUp();
        }
    }

    [Fact]
    public void Bundles_are_not_left_behind_without_a_word()
    {
        Game.Open(WindowId.Journey);
        // Set with the window already open, so the count has to be looked at on leaving.
        Record.gettableRewardCount = 1;
        Game.Press(Key.Escape);
        Game.Wait(0.5);
        Assert.True(JPop.IsPopWindowShow);
        Game.Click("JPopWindow/Buttons/Confirm");
        Game.Wait(0.5);
        Assert.Equal(WindowId.Empty, CompGUIWindowManager.Instance!.currentWindowId);
    }

    /// <summary>
    /// One entered road is enough to begin again. Opening takes more than a bundle: with one road
    /// entered and step index 0 it stays barred, with three roads and index 4 it is allowed, and
    /// without bundles those same roads do not help.
    /// </summary>
    [Theory]
    [InlineData(0, -1, false, false, false)]
    [InlineData(3, -1, false, false, true)]
    [InlineData(3, 4, false, false, true)]
    [InlineData(3, 4, true, true, true)]
    [InlineData(1, 0, true, false, true)]
    public void Only_what_can_be_had_can_be_touched(int walkedRoads, int clearStepIndex, bool hasBundles, bool canOpen, bool canBeginAgain)
    {
        // The first walkedRoads roads count as entered once, the rest as untouched; the step index
        // is given to all of them.
        foreach ((int i, DataJourneyDungeon road) in Record.dataDungeon_Dic.Values.Index())
            (road.enterCount, road.clearStepIndex) = (i < walkedRoads ? 1 : 0, clearStepIndex);
        Record.gettableRewardCount = hasBundles ? 1 : 0;
        Game.Open(WindowId.Journey);
        Assert.Equal((canOpen, canBeginAgain), (CanBeTouched("Open"), CanBeTouched("Again")));

        bool CanBeTouched(string button) => Game.Find($"Foot/{button}").Get<Button>()!.interactable;
    }

    [Fact]
    public void Padlocks_hang_at_the_roads_only_while_they_are_closed()
    {
        Game.Open(WindowId.Journey);
        foreach ((string time, bool isClosed) in new[] { ("03:49:58", false), ("03:50:01", true), ("04:05:01", false) })
        {
            // Shifts the device clock by the gap between the wanted time and the server's local
            // time of day, then forces the server clock to follow. At 10:00:00 the first shift
            // would be minus 6:10:02.
            Game.DeviceUtcNow += TimeSpan.Parse(time, CultureInfo.InvariantCulture) - JTimer.Get_ServerLocalNow().TimeOfDay;
            JTimer.Set_UtcFromServer(Game.DeviceUtcNow, out _, p_Force: true);
            // After this wait the first case stands at about 03:49:59, still just before the roads
            // close.
            Game.Wait(1.1);
            Assert.Equal(isClosed, Game.FindIfAny("Journey/Padlock") != null);
        }
    }

    [Fact]
    public void A_touch_on_the_bundles_tells_what_each_milestone_brings()
    {
        Game.Open(WindowId.Journey);
        Game.Click("Foot/Bundles");
        // Twelve milestones, one row each, with as many children under "Full" as the milestone
        // brings bundles.
        Assert.Equal(
            ["1", "1", "1", "2", "2", "2", "2", "3", "3", "3", "3", "4"],
            Game.Find("Milestones/List").Children.Select(static row => $"{row.Find("Full")!.Children.Count}"));
        Game.Press(Key.Escape);
        Assert.Null(Game.Stage.FindActive("Milestones"));
    }

    private void Next_Step(CompBattleController_Journey p_Battle, int p_Step)
    {
        Game.Until(() => p_Battle.IsPlaying);
        Beat(AllyFlagsType.Evil);
        // The index alone is not enough: until play has begun again the new step may still be in
        // the making.
        Game.Until(() => p_Battle.stageIndex == p_Step && p_Battle.IsPlaying);
    }

    private CompBattleController_Journey Enter()
    {
        var dragons = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        List<string> team = [.. dragons.Get_DataCharacter_List(CharacterType.Uncommon).Where(static (_, i) => i % 9 == 4).Take(2).Select(static dragon => dragon.characterId)];
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, JTimer.Get_UTCNow(), Road, team);
        Assert.Equal(ActionResultType.Success, ActionItem_Journey_Start.Run(Game.PlayerData, JTimer.Get_UTCNow(), Road).actionResultType);
        return Enter<CompBattleController_Journey>(ModeId.Journey);
    }
}
