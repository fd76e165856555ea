/*
 * Plays through the attendance calendars: opening the window, taking a day's present, holding it
 * for its name, and moving on to the next row or calendar. The constructor logs in, switches every
 * calendar off and starts only the default one, so each test decides which others join it. Start
 * sets a calendar's counters and must come before Open. Take and Close_Reward act on the screen,
 * while States and Places reduce the seven days to strings that can be compared.
 */
using System.Globalization;
using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens;

public sealed class AttendanceTests : GameTest
{
    public AttendanceTests()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        Game.Open(WindowId.Empty);
        // Without this, calendars already running for the player would add tabs and change which
        // one opens.
        foreach (DataAttendance board in Boards.dataAttendanceDic.Values) board.isStart = false;
        Start("Attendance_Default", 1, 0);
    }

    private SubPlayerData_AttendanceNew Boards => Game.PlayerData.Get_SubPlayerData<SubPlayerData_AttendanceNew>();

    [Fact]
    public void A_days_present_is_taken_and_the_next_calendar_comes()
    {
        Start("Attendance_NewUser", 1, 0);
        Open();
        Assert.Equal("Checked Normal Normal Normal Normal Normal Normal", States());
        Take(0);
        Assert.Equal("RewardTaked Normal Normal Normal Normal Normal Normal", States());
        Close_Reward();
        // The window moves on by itself once the first calendar has nothing left to take, so the
        // first day reads Checked again.
        Assert.Equal("Attendance_NewUser", CompGUIAttendanceNew.enableInstance!.CurTabInfo!.subTableItem.id);
        Assert.Equal("Checked Normal Normal Normal Normal Normal Normal", States());
    }

    [Fact]
    public void The_guide_does_not_lead_past_a_present()
    {
        Open();
        Assert.False(CompGUITutorialQuest.Instance.IsShowGuideArrow);
        Take(0);
        Close_Reward();
        Assert.True(CompGUITutorialQuest.Instance.IsShowGuideArrow);
    }

    [Fact]
    public void A_present_that_is_held_tells_its_name_and_is_not_taken()
    {
        Open();
        Vector2 point = Game.Find("Days").Children[0].CenterOnScreen();
        Game.Stage.Input.Push(InputRecord.Moved(point));
        Game.Stage.Input.Push(InputRecord.Pressed(point));
        // Held this long, the press shows the name. The release afterwards must not count as a
        // click, so the day stays Checked.
        Game.Wait(0.6);
        Assert.Equal("Gems", Game.TextOf("GUIToolTipManager/Words"));
        Game.Stage.Input.Push(InputRecord.Released(point));
        Game.Frames(2);
        Assert.Null(Game.Stage.FindActive("ToolTip"));
        Assert.StartsWith("Checked", States(), StringComparison.Ordinal);
    }

    [Fact]
    public void Different_presents_of_a_calendar_have_different_names()
    {
        Table table = Game.PlayerData.table;
        // Ids are made distinct first, because a calendar may repeat a present; only different
        // ones need different names.
        foreach (SubTableItem_AttendanceNew board in table.Get_SubTable<SubTable_AttendanceNew>().tableItem_Dic.Values)
            Assert.Distinct(board.dayItemList.Select(static day => day.rewardAssetId).Distinct()
                .Select(id => Asset.Create_Asset(id, Game.PlayerData)!.AssetName));
    }

    [Fact]
    public void All_days_stay_in_sight()
    {
        Start("Attendance_NewUser", 2, 0);
        Open();
        string before = Places();
        Take(0);
        Close_Reward();
        Assert.Equal(before, Places());
    }

    [Fact]
    public void A_full_row_is_seen_before_a_new_one_begins()
    {
        // Rows have seven days. 13 taken are one full row and six of the second, so the 14th day
        // is open at index 6 and the 15th waits in the third row.
        Start("Attendance_Default", 15, 13);
        Open();
        Assert.Equal("RewardTaked RewardTaked RewardTaked RewardTaked RewardTaked RewardTaked Checked", States());
        Take(6);
        Assert.EndsWith("RewardTaked", States(), StringComparison.Ordinal);
        Close_Reward();
        Game.Wait(0.5);
        Game.Click("JPopWindow/Buttons/Confirm");
        Game.Wait(0.5);
        // Only after both windows are closed does the third row appear, with the 15th day ready
        // and the rest still ahead.
        Assert.StartsWith("Checked Normal", States(), StringComparison.Ordinal);
    }

    [Fact]
    public void The_next_day_begins_by_the_players_own_clock()
    {
        Open();
        // The charge time is in UTC, so the device's offset is added before it is compared with
        // the caption.
        DateTime next = Boards.TicketAsset!.NextCharge_UtcTime + GameSurroundings.Current.DeviceUtcOffset;
        Assert.Contains(next.ToString("h:mm", CultureInfo.InvariantCulture), Game.TextOf("GUIAttendanceNew/Caption"), StringComparison.Ordinal);
    }

    [Fact]
    public void An_ended_calendar_stays_until_its_last_present_is_taken()
    {
        // Start clears isEnd, so it is set afterwards. With 6 of 7 taken this calendar keeps its
        // tab, while the one with 7 of 7 loses it; the default calendar makes the second tab.
        Start("Attendance_ComeBack", 7, 6).isEnd = true;
        Start("Attendance_NewUser", 7, 7).isEnd = true;
        Open();
        Assert.Equal(2, Game.Find("GUIAttendanceNew/Tabs").Children.Count(static tab => tab.IsActive));
    }

    [Fact]
    public void A_calendar_that_is_open_does_not_come_once_more()
    {
        JSuddenPopTrigger.Remove_AllDisallowLabel();
        // The label holds the pop-up back, so the new day's calendar is queued while the test
        // opens the window by hand.
        JSuddenPopTrigger.Add_DisallowLabel("Stage");
        Game.DeviceUtcNow += TimeSpan.FromDays(1);
        // The device clock and the server time move together by one day.
        JTimer.Set_UtcFromServer(Game.DeviceUtcNow, out _, p_Force: true);
        Game.Until(static () => JSuddenPopTrigger.SuddenPopAddedCount > 0);
        Open();
        // With the label gone the queued pop-up could come. It must not, neither now nor after the
        // open window is destroyed.
        JSuddenPopTrigger.Remove_DisallowLabel("Stage");
        Game.Wait(0.5);
        CompGUIAttendanceNew.enableInstance!.Node.Destroy();
        Game.Wait(0.5);
        Assert.Null(Game.Stage.FindActive("GUIAttendanceNew"));
    }

    /// <summary>
    /// Overwrites the whole state of a calendar and returns it, so that a caller can still change a
    /// flag.
    /// </summary>
    private DataAttendance Start(string p_Id, int p_Checked, int p_Taken)
    {
        DataAttendance board = Boards.GetDataAttendance(p_Id)!;
        (board.isStart, board.isEnd, board.checkCount, board.rewardTakeCount) = (true, false, p_Checked, p_Taken);
        return board;
    }

    private void Open()
    {
        CompGUIAttendanceNew.Create();
        Game.Wait(0.5);
    }

    private void Take(int p_Day)
    {
        Node day = Game.Find("Days").Children[p_Day];
        // Clicks go by name and the days share one, so the wanted day is renamed for the click and
        // named back afterwards.
        day.Name = "Today";
        Game.Click("Today");
        day.Name = "Day";
        Game.Frame();
    }

    private void Close_Reward()
    {
        // The waits give the reward window time to appear and, after the click, to go away.
        Game.Wait(0.5);
        Game.Click("CompGUIJPopWindowItem_Reward/Confirm");
        Game.Wait(0.5);
    }

    /// <summary>
    /// Any shift, scaling, resizing or hiding of a day changes this string.
    /// </summary>
    private string Places() => string.Join('\n', Game.Find("Days").Children.Select(static day => $"{day.IsActive} {day.Position} {day.LossyScale} {day.Rect!.Size}"));

    private string States() => string.Join(' ', Game.Find("Days").Children.Select(static day => day.Get<CompGUIStateGroup>()!.SelectedId));
}
