/*
 * Checks the daily cycle of the journey mode, its rating, its reward draw, its opening hours and
 * its stage dot. Start_Journey creates the dungeons, a ticket and the ratings 1, 3 and 5,
 * optionally for a player in another time zone. Most tests write progress straight into the
 * dungeon records and then call the method that reads or resets it. The daily reset hangs on
 * refreshing the reset ticket, and the reset event shows that it ran.
 */
namespace ROzuredura.Tests.Rules.Modes.Journey;

public class JourneyTests : PlayerTest
{
    private SubPlayerData_Journey Journey => Get<SubPlayerData_Journey>();

    [Fact]
    public void Every_morning_a_new_cycle_begins_and_bought_resets_stay()
    {
        Start_Journey(p_UtcOffsetMin: 540);
        Grant(AssetId.Asset_JourneyTicket, 3);
        int resets = 0;
        Journey.OnApplied_ResetByOnTime += () => resets++;

        for (int day = 1; day <= 10; day++)
        {
            // Every dungeon is marked as used up, so the values checked after the night can only
            // come from the reset.
            foreach (DataJourneyDungeon dungeon in Journey.dataDungeon_Dic.Values)
                (dungeon.enterCount, dungeon.clearStepIndex, dungeon.enteredCharId_Array) = (1, 4, ["Dragon"]);
            Journey.gettableRewardCount = 2;
            Assert.True(Journey.IsAllEnteredDungeon());

            Wait(TimeSpan.FromDays(1));
            // The refresh raises one reset per day and leaves the three tickets as they are.
            Act(() => Journey.ResetTicketAsset.Apply_Refresh(Now));

            Assert.Equal((day, 3, 0), (resets, CountOf(AssetId.Asset_JourneyTicket), Journey.gettableRewardCount));
            // A step index of -1 stands for no cleared step, since index 0 already means one.
            Assert.All(Journey.dataDungeon_Dic.Values, dungeon =>
                Assert.Equal((0, -1, 0), (dungeon.enterCount, dungeon.clearStepIndex, dungeon.enteredCharId_Array.Length)));
            // Checked each day, so that the reset hour cannot drift over ten cycles at nine hours
            // from UTC.
            Assert.Equal(5, Journey.ResetLocalTime.Hour);
        }
    }

    [Fact]
    public void The_weakest_dungeon_decides_the_rating()
    {
        Start_Journey();
        // Steps 4, 6 and 3 are stored as indexes 3, 5 and 2. The lowest stands for three steps and
        // gives rating 3, where the best would have given 5.
        foreach ((DataJourneyDungeon dungeon, int step) in Journey.dataDungeon_Dic.Values.Zip([4, 6, 3])) dungeon.clearStepIndex = step - 1;
        Assert.Equal(3, Journey.Get_CurrentRatingSubTableItem()!.rating);
        Journey.Apply_Reset();
        // After the reset no step is cleared, which is below the lowest rating of 1, so there is
        // no row to return.
        Assert.Null(Journey.Get_CurrentRatingSubTableItem());
    }

    [Fact]
    public void Rating_rewards_are_drawn_with_a_phase_that_no_reset_takes_back()
    {
        Start_Journey();
        SubTableItem_JourneyRating rating = Player.table.Get_SubTable<SubTable_JourneyRating>().Get_Item(5)!;
        for (int i = 0; i < 30; i++)
        {
            // The pass number serves as the phase of the draw. The results match only if each pick
            // moves the phase by one and Apply_Reset leaves it alone; a phase set back to 0 would
            // repeat the first box.
            int expected = PlayerData.Pick_Index([1, 1, 1], Seed, i);
            Assert.Equal($"Box_{expected}", Journey.Apply_Pick_RatingReward(rating)!.randomBoxId);
            Journey.Apply_Reset();
        }
    }

    [Theory]
    [InlineData("03:49:59", true)]
    [InlineData("03:50:00", false)]
    [InlineData("04:04:59", false)]
    [InlineData("04:05:00", true)]
    public void The_mode_closes_for_a_quarter_of_an_hour(string p_Time, bool p_IsOpen)
    {
        Start_Journey();
        // The closed span includes its start at 03:50:00 and excludes its end at 04:05:00. The
        // offset of zero makes local time and UTC the same here.
        Assert.Equal(p_IsOpen, Journey.IsOpen(new DateTime(2026, 2, 28) + TimeSpan.Parse(p_Time, null)));
    }

    [Fact]
    public void The_stage_dot_goes_out_when_every_dungeon_was_entered()
    {
        Start_Journey();
        foreach (DataJourneyDungeon dungeon in Journey.dataDungeon_Dic.Values)
        {
            // At the top of each pass the current dungeon is still unentered, so the dot must be
            // lit. Only the refresh after the last pass finds none left.
            Journey.Apply_Refresh_Noti();
            Assert.True(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_JourneyStage));
            dungeon.enterCount++;
        }
        Journey.Apply_Refresh_Noti();
        Assert.False(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_JourneyStage));
    }

    private void Start_Journey(int p_UtcOffsetMin = 0) => Start(t =>
    {
        // A ticket charges only below its cap, so the cap has to lie above what players hold.
        t.Add(TableFixture.Ticket(AssetId.Asset_JourneyTicket, 100));
        for (int i = 0; i < SubPlayerData_Journey.DungeonCount; i++)
            t.Add($"Dungeon_{i}", new SubTableItem_JourneyDungeon { id = $"Dungeon_{i}", worldId = "Campaign_Neutral" });
        // The gaps between the ratings let a step count fall between two rows, and equal weights
        // give each box the same chance.
        foreach (int rating in new[] { 1, 3, 5 })
            t.Add(rating, new SubTableItem_JourneyRating
            {
                rating = rating,
                rewardItem_List = [.. Enumerable.Range(0, 3).Select(i => new SubTableItem_JourneyRating.RewardItem { weight = 1, randomBoxId = $"Box_{i}" })],
            });
    }, p_UtcOffsetMin);
}
