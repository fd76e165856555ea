/*
 * Follows a journey through its dungeons: setting out, ending at a clear step, drawing rating
 * rewards and resetting. Begin has to come first, as it hands out the dragons and saves one team
 * for each dungeon. Enter, End and Draw then act on that same journey, and a dungeon has to be
 * entered before it can be ended.
 */
using ROzuredura.Tests.Rules.Actions.RandomPlay;
using ROzuredura.Tests.Rules.Dragons;

namespace ROzuredura.Tests.Rules.Actions;

public class JourneyActionTests : DragonTest
{
    /// <summary>
    /// The team at index i is saved as Journey_i and plays Dungeon_i. No dragon stands in two
    /// teams, so the dungeons can be played one after another.
    /// </summary>
    private static readonly string[][] Teams = [["fire_1", "water_1"], ["tree_1", "moss_1"], ["ember_1", "river_1"]];

    private SubPlayerData_Journey Journey => Get<SubPlayerData_Journey>();

    [Fact]
    public void Each_dungeon_is_played_once_by_dragons_of_its_own()
    {
        Begin();
        // Puts fire_1 into the second team as well, although it is about to play dungeon 0 in the
        // first. Ending that dungeon takes it out again.
        ActionItem_Character_SaveTeam.Run(Player, Now, TeamPresetId.Journey_1, ["fire_1", "moss_1"]);
        Assert.Equal(ActionResultType.Success, Enter(0).actionResultType);
        Assert.NotEmpty(End(2).addedAssets);
        Assert.Equal(["moss_1"], Team(TeamPresetId.Journey_1).CharacterId_List);
        Assert.Equal(ActionItem_Journey_Start.FailType.NotEnterable, Enter(0).failType);
        Assert.Equal(ActionResultType.Error, End(2).actionResultType);

        // Only moss_1 is left in the second team, one short of the two that are needed.
        Assert.Equal(
            (ActionItem_Journey_Start.FailType.NotEnoughTeamPreset, 2),
            (Enter(1) is var small ? small.failType : default, small.minSelectCount));
        ActionItem_Character_SaveTeam.Run(Player, Now, TeamPresetId.Journey_1, ["fire_1", "moss_1"]);
        Assert.Equal(ActionResultType.Error, Enter(1).actionResultType);
        TakeErrors();
    }

    [Fact]
    public void The_weakest_dungeon_decides_how_often_the_player_may_draw()
    {
        Begin();
        int[] steps = [3, 0, 1];
        for (int i = 0; i < steps.Length; i++)
        {
            // A draw is tried with no, one and two dungeons played, and each time it is refused
            // until all three are done.
            Assert.Equal(ActionItem_Journey_GetRatingReward.FailType.NotAllEnteredDungeon, Draw().failType);
            Enter(i);
            End(steps[i]);
        }
        Assert.Equal(
            [ActionResultType.Success, ActionResultType.Success, ActionResultType.Fail],
            Enumerable.Range(0, 3).Select(_ => Draw().actionResultType));
        // The third draw failed and did not raise the phase. The reset further down opens the
        // dungeons again but leaves the phase at 2, so it gives no new draws.
        Assert.Equal(2, Journey.ratingRewardPhase);
        Grant(AssetId.Asset_JourneyTicket, 1);
        ActionItem_Journey_Reset.Run(Player, Now);
        Assert.Equal((2, ActionResultType.Success), (Journey.ratingRewardPhase, Enter(0).actionResultType));
    }

    /// <summary>
    /// The pause includes its first second, 03:50:00, and excludes its last, 04:05:00.
    /// </summary>
    [Theory]
    [InlineData("03:49:59", false)]
    [InlineData("03:50:00", true)]
    [InlineData("04:04:59", true)]
    [InlineData("04:05:00", false)]
    public void Nobody_sets_out_while_the_day_changes(string p_LocalTime, bool p_IsClosed)
    {
        Begin();
        // Aims at the next day, so the wait is never negative: at 10:00, the time 03:50:00 is 17
        // hours and 50 minutes away.
        Wait(Now.Date.AddDays(1) + TimeSpan.Parse(p_LocalTime, System.Globalization.CultureInfo.InvariantCulture) - Now);
        Assert.Equal(p_IsClosed, Enter(0).actionResultType == ActionResultType.Fail);
        if (p_IsClosed) Assert.Equal(ActionItem_Journey_Reset.FailType.Closed, ActionItem_Journey_Reset.Run(Player, Now).failType);
    }

    private void Begin()
    {
        Start(RichTables.Fill);
        foreach (string id in Teams.SelectMany(static team => team)) Hold(id);
        for (int i = 0; i < Teams.Length; i++) ActionItem_Character_SaveTeam.Run(Player, Now, $"Journey_{i}", [.. Teams[i]]);
    }

    private ActionItem_Journey_Start Enter(int p_Index) => ActionItem_Journey_Start.Run(Player, Now, $"Dungeon_{p_Index}");

    private ActionItem_Journey_End End(int p_ClearStepIndex) => ActionItem_Journey_End.Run(Player, Now, p_ClearStepIndex);

    private ActionItem_Journey_GetRatingReward Draw() => ActionItem_Journey_GetRatingReward.Run(Player, Now);
}
