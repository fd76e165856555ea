/*
 * Tests what the campaign remembers of a player: the current world and stage, the clears with
 * their times, the treasure boxes of the day and how often worlds were entered. Clear chooses a
 * stage and then reports its success, in that order, because Apply_Success is not given a stage.
 * The flags it returns come back as words, which keeps the expected results readable.
 */
namespace ROzuredura.Tests.Rules.Modes.Campaign;

public class CampaignProgressTests : PlayerTest
{
    private const string World = "Campaign_Neutral";

    private SubPlayerData_Campaign Campaign => Get<SubPlayerData_Campaign>();

    [Fact]
    public void A_new_player_stands_before_the_first_stage_of_the_neutral_world()
    {
        Start();
        // Nothing is cleared yet, so the farthest stage is -1 while the current stage is already
        // 0.
        Assert.Equal(
            (World, 0, -1, 0),
            (Campaign.CurrentWorldId, Campaign.CurrentStageIndex, Campaign.FarthestSuccessStageIndex_ForAllWorld, Campaign.SpecialRewardIndex));
        Assert.Equal(DateTime.MinValue, Campaign.LastCampaignDoneTime);
        // 32767 is the largest short, so a real time compares as better than this starting value.
        Assert.All(Campaign._dataWorldSuccess_Dic.Values, world =>
            Assert.Equal((-1, 32767), (world.farthestSuccessStageIndex, world.farthestSuccessStageMultipliedDuration)));
        Assert.Equal(4, Campaign._dataWorldSuccess_Dic.Count);
    }

    [Fact]
    public void Clears_are_recorded_by_stage_and_only_a_better_time_replaces_one()
    {
        Start();
        int farthestRaised = 0;
        Campaign.OnApplied_FarthestSuccessStageIndex_ForAllWorld += () => farthestRaised++;
        var world = Campaign.Get_DataWorldSuccess()!;

        Assert.Equal("new farthest first", Clear(0, 300));
        Assert.Equal("new farthest first", Clear(1, 200));
        // An equal time sets no flag. One tick less, 199, is new, and also last because stage 1 is
        // the farthest cleared; the better time on stage 0 is only new.
        Assert.Equal("", Clear(1, 200));
        Assert.Equal("new last", Clear(1, 199));
        Assert.Equal("new", Clear(0, 100));

        // The list is in stage order, not in the order of clearing.
        Assert.Equal([100, 199], world.stageClearInfo_List.Select(stage => (int)stage.multipliedSuccessDuration));
        // The last clear was on stage 0, so the current success went back to 0 while the farthest
        // stayed at 1. The event came only for the two clears that moved the farthest stage.
        Assert.Equal(
            (1, 199, 0, 2),
            (world.farthestSuccessStageIndex, world.farthestSuccessStageMultipliedDuration, world.currentSuccessStageIndex, farthestRaised));
    }

    [Fact]
    public void A_skipped_stage_is_refused()
    {
        Start();
        // The list of clears holds one entry per stage by position, so stage 2 cannot go in before
        // 0 and 1. The error says that the list's count and the index do not match.
        Campaign.Apply_CurrentStage(2);
        Assert.False(Campaign.Apply_Success(10, out _, out _, out _, out _));
        Assert.Equal(["리스트의 갯수랑 인덱스랑 맞지 않는다"], TakeErrors());
    }

    [Fact]
    public void Todays_boxes_start_anew_on_the_players_next_day()
    {
        // 14:00 UTC is 23:00 at UTC+9. After 59 minutes it is still the same local day, and one
        // minute later it is midnight.
        Start(p_UtcOffsetMin: 540, p_Created: new(2026, 3, 2, 14, 0, 0, DateTimeKind.Utc));
        Campaign.Apply_IncreaseTreasureBox();
        Campaign.Apply_IncreaseTreasureBoxGem();
        Wait(TimeSpan.FromMinutes(59));
        Player.SubPlayerData_Login.Apply_Connection(Now);
        Assert.Equal((1, 1), (Campaign.TodayTreasureBoxCount, Campaign.TodayTreasureBoxCountGem));

        Wait(TimeSpan.FromMinutes(1));
        Player.SubPlayerData_Login.Apply_Connection(Now);

        // Today's counts drop to 0 while the lifetime counts keep their 1.
        Assert.Equal(
            (0, 0, 1, 1),
            (Campaign.TodayTreasureBoxCount, Campaign.TodayTreasureBoxCountGem, Campaign.TreasureBoxCount, Campaign.TreasureBoxCountGem));
    }

    [Fact]
    public void A_world_of_newer_tables_can_be_entered()
    {
        Start();
        // The new world has no areas, which is enough for entering it and reading its empty
        // record.
        var newer = new TableFixture().Add("Campaign_New", new SubTableItem_World { worldId = "Campaign_New", modeId = ModeId.Campaign }).Link();
        Campaign.Apply_CurrentWorld(World);

        Assert.True(Campaign.AddDataFromTable(newer));
        Campaign.Apply_CurrentWorld("Campaign_New");

        Assert.True(Campaign.Get_DataWorldSuccess()!.IsNeverCleared);
        Assert.Equal((1, 1, 2), (Campaign.Get_WorldEnterCount(World), Campaign.Get_WorldEnterCount("Campaign_New"), Campaign.TotalWorldEnterCount));
    }

    /// <summary>
    /// Joins the set flags in a fixed order; TrimEnd drops the space left when "last" is missing,
    /// and no flag gives an empty string.
    /// </summary>
    private string Clear(int p_StageIndex, short p_Duration)
    {
        Campaign.Apply_CurrentStage(p_StageIndex);
        Assert.True(Campaign.Apply_Success(p_Duration, out bool isNew, out bool isFarthest, out bool isFirst, out bool isLast));
        return $"{(isNew ? "new " : "")}{(isFarthest ? "farthest " : "")}{(isFirst ? "first " : "")}{(isLast ? "last" : "")}".TrimEnd();
    }
}
