/*
 * Tests two attendance features: boards with seasons, kept as DataAttendance, and the older single
 * board of numbered days. The season tests start a player with one set of tables, then bring in a
 * later set and look at what is left of the board's state and of the red dot. The two-week test
 * plays hour by hour and does the check and the taking by hand on the data, so that counting,
 * cycle and dot can be compared each day.
 */
namespace ROzuredura.Tests.Rules.Modes.Attendance;

public class AttendanceTests : PlayerTest
{
    private SubPlayerData_AttendanceNew Attendance => Get<SubPlayerData_AttendanceNew>();

    [Fact]
    public void A_higher_season_lets_a_board_start_again_and_keeps_its_totals()
    {
        Start(t => t.Add("Board", Board(1)));
        DataAttendance board = Attendance.GetDataAttendance("Board")!;
        (board.isStart, board.isEnd, board.checkCount, board.totalCheckCount) = (true, true, 7, 7);

        // The same season 1 leaves the started board as it is, while an id not seen before gets
        // data with its row's season, 4. Only the step to season 2 below resets the flags.
        Attendance.AddDataFromTable(new TableFixture().Add("Board", Board(1)).Add("Other", Board(4, "Other")).Link());
        Assert.Equal((true, true, 4), (board.isStart, board.isEnd, Attendance.GetDataAttendance("Other")!.season));
        Attendance.AddDataFromTable(new TableFixture().Add("Board", Board(2)).Link());

        Assert.Equal((false, false, 2, 7), (board.isStart, board.isEnd, board.season, board.totalCheckCount));
    }

    [Fact]
    public void A_present_of_an_ended_season_lights_no_dot()
    {
        Start(t => t.Add("Board", Board(1, p_TermsType: AttendanceTermsType.NewUser)));
        ActionItem_LogIn.Run(Player, Now, Player.uid);
        Wait(TimeSpan.FromDays(1));
        ActionItem_AttendanceNew_Check.Run(Player, Now);
        // The present has been earned but not taken. Without this check, the false at the end
        // could also mean that the dot had never been lit.
        Assert.True(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_Attendance));

        Wait(TimeSpan.FromDays(30));
        Attendance.AddDataFromTable(new TableFixture().Add("Board", Board(2)).Link());
        ActionItem_LogIn.Run(Player, Now, Player.uid);
        Assert.False(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_Attendance));
    }

    /// <summary>
    /// With true, the later tables still hold the board but as inactive; with false, they have no
    /// row for it, so the lookup for the player's old data finds nothing.
    /// </summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_present_of_a_calendar_that_no_longer_hangs_lights_no_dot(bool p_HasRow)
    {
        var later = new TableFixture();
        if (p_HasRow) later.Add("Board", Board(1, p_IsActive: false));
        Start(t => t.Add("Board", Board(1)));
        ActionItem_LogIn.Run(Player, Now, Player.uid);
        Wait(TimeSpan.FromDays(1));
        ActionItem_AttendanceNew_Check.Run(Player, Now);
        Assert.True(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_Attendance));

        Player.table = later.Link();
        ActionItem_LogIn.Run(Player, Now, Player.uid);
        Assert.False(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_Attendance));
    }

    [Fact]
    public void Over_two_weeks_each_day_is_counted_once_and_its_reward_is_the_next_of_the_cycle()
    {
        // 540 minutes puts the player at UTC+9, so the start is 21:00 local time and each run of
        // 24 hours crosses one local midnight, after its third hour. Fourteen days from 20
        // February also cross the end of a month.
        Start(t => t.Add("Board", Board(1)), 540, new(2026, 2, 20, 12, 0, 0, DateTimeKind.Utc));
        SubTableItem_AttendanceNew row = Player.table.Get_SubTable<SubTable_AttendanceNew>().Get_Item("Board")!;
        DataAttendance board = Attendance.GetDataAttendance("Board")!;
        board.Apply_Start();
        for (int day = 1; day <= 14; day++)
        {
            // Looking each hour gives a day 24 chances to be counted twice, which would push
            // checkCount above the day number.
            for (int hour = 0; hour < 24; hour++)
            {
                Wait(TimeSpan.FromHours(1));
                Act(() =>
                {
                    int tickets = (int)Attendance.TicketAsset!.Count;
                    if (tickets == 0) return;
                    Wallet.Apply_Consume_Asset(Attendance.TicketId, tickets, out _);
                    board.checkCount += tickets;
                    Attendance.Apply_Refresh_Noti();
                });
            }
            Assert.Equal(
                (day, 1, true),
                (board.checkCount, board.RemainRewardCount, Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_Attendance)));
            // The board has five days, so day 5 asks for 0 and day 6 for 1 again.
            Assert.True(Attendance.IsCheckDay(day % 5, board, row));
            // rewardTakeCount is still day - 1 here: day 5 gives 4, and day 6 gives 0 as the cycle
            // starts over.
            Assert.Equal((day - 1) % 5, Attendance.GetRewardCountInCycle(board, row));
            board.rewardTakeCount++;
            Attendance.Apply_Refresh_Noti();
            Assert.False(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_Attendance));
        }
    }

    [Fact]
    public void The_single_board_tells_which_day_can_be_taken()
    {
        Start(t =>
        {
            for (int day = 1; day <= 3; day++) t.Reward($"Day_{day}", (AssetId.Asset_Gold, day)).Add(day, new SubTableItem_Attendance
            {
                day = day, rewardRandomBoxId = $"Day_{day}",
            });
        });
        var board = Get<SubPlayerData_Attendance>();
        (board.currentDay, board.remainedCheckedCount, board.totalCheckCount) = (2, 1, 2);
        // Two days are checked and one reward is still open, so day 1 is taken, day 2 can be taken
        // and day 3 is not reached. TotalTakeCount below is the difference, 2 - 1.
        Assert.Equal(
            [(true, false), (false, true), (false, false)],
            board.DayItem_Dic.Values.Select(day => (day.IsTakedReward, day.IsTakableReward)));
        Assert.Equal(("Day_2", 1), (board.Get_DayItem(2)!.Get_RewardRandomBox()!.assetId, board.TotalTakeCount));
        // The tables have rows for days 1 to 3 only.
        Assert.Null(board.Get_DayItem(4));
    }

    /// <summary>
    /// Gives a looping board of five days, with indexes 0 to 4. Callers pass the same id as the key
    /// to Add, because the row carries it too.
    /// </summary>
    private static SubTableItem_AttendanceNew Board(
        int p_Season, string p_Id = "Board", AttendanceTermsType p_TermsType = AttendanceTermsType.None, bool p_IsActive = true) => new()
    {
        id = p_Id, active = p_IsActive, season = p_Season, looping = true, termsType = p_TermsType,
        dayItemList = [.. Enumerable.Range(0, 5).Select(i => new SubTableItem_AttendanceNew.DayItem { dayIndex = i })],
    };
}
