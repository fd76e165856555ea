namespace ROzuredura.Tests.Framework;

public sealed class JTimerTests : GameTest
{
    private readonly List<string> _calls = [];
    private readonly DateTime _start;

    public JTimerTests()
    {
        Game.LogIn(static tables => tables.Add(new SubTableItem_AssetEnergy
        {
            assetId = "Asset_Test", maxCount = 100, maxCountByTime = 100, chargeTimeMode = true, chargeTime = 10,
            monitoringInterval = 60, canBoostDebuff = true,
        }));
        _start = JTimer.Get_UTCNow();
    }

    [Fact]
    public void Real_time_moves_the_clock_and_the_device_does_not()
    {
        Game.DeviceUtcNow += TimeSpan.FromDays(3);
        Game.Stage.Frame(1.2345);
        Assert.Equal(_start.AddTicks(12350000), JTimer.Get_UTCNow());
        Assert.Equal(JTimer.Get_UTCNow(), RulesHost.Current.Surroundings.UtcNow);
    }

    [Theory]
    [InlineData(100, true)]
    [InlineData(400, false)]
    [InlineData(-400, false)]
    public void The_server_may_correct_the_clock_a_little(int p_Seconds, bool p_IsAccepted)
    {
        DateTime told = JTimer.Get_UTCNow().AddSeconds(p_Seconds);
        Assert.Equal(p_IsAccepted, JTimer.Set_UtcFromServer(told, out string error));
        Assert.Equal(p_IsAccepted, error.Length == 0);
        Assert.Equal(p_IsAccepted ? told : _start, JTimer.Get_UTCNow(true));
    }

    [Fact]
    public void The_clock_goes_on_just_after_the_last_action()
    {
        DateTime last = Game.PlayerData.SubPlayerData_Action.lastActionRun_UtcTime = _start.AddSeconds(100);
        Assert.True(JTimer.Set_UtcFromServer(_start, out _));
        Assert.Equal(last.AddTicks(1), JTimer.Get_UTCNow());

        Game.PlayerData.SubPlayerData_Action.lastActionRun_UtcTime = _start.AddSeconds(500);
        Assert.False(JTimer.Set_UtcFromServer(_start, out string error));
        Assert.Contains("마지막 액션", error, StringComparison.Ordinal);
    }

    [Fact]
    public void A_device_clock_far_off_is_told_to_the_player()
    {
        JTimer.Set_UtcFromServer(Game.DeviceUtcNow.AddSeconds(181), out _);
        Assert.Contains("three minutes", Game.TextOf("JPopWarning/Words"), StringComparison.Ordinal);
    }

    [Fact]
    public void Alarms_call_in_the_order_of_their_times_and_may_set_themselves_again()
    {
        JTimer.Add_AlarmCall("late", _start.AddSeconds(2), _ => _calls.Add("late"));
        JTimer.Add_AlarmCall("early", _start.AddSeconds(1), Again);
        JTimer.Add_AlarmCall("gone", _start.AddSeconds(1), _ => _calls.Add("gone"));
        JTimer.Remove_AlarmCall("gone");
        JWWW.Add_WaitingGameServerResponse_ForAction("item");
        Game.Frame(3);
        Assert.Empty(_calls);
        JWWW.Remove_WaitingGameServerResponse_ForAction("item");
        Game.Frame();
        Assert.Equal(["early", "late"], _calls);
        Game.Frame();
        Assert.Equal(["early", "late", "early"], _calls);

        void Again(DateTime p_Now)
        {
            _calls.Add("early");
            if (_calls.Count == 1) JTimer.Add_AlarmCall("early", p_Now, Again);
        }
    }

    [Fact]
    public void A_closing_server_warns_as_often_as_there_is_time_for()
    {
        Assert.False(JTimer.IsServerToBeClosed);
        JTimer.OnServerCloseWarning += () => _calls.Add("warning");
        JTimer.Set_ServerCloseTime(_start.AddMinutes(4));
        Game.Frame(90);
        Assert.Single(_calls);
        Assert.True(JTimer.IsServerToBeClosed);
        JTimer.Set_ServerCloseTime(_start.AddMinutes(-1));
        Game.Frame(120);
        Assert.Single(_calls);
    }

    [Fact]
    public void Each_full_hour_is_told_once()
    {
        JTimer.OnEveryHour += hour => _calls.Add($"{hour:HH:mm}");
        JTimer.OnEveryHour_DontCareResponse += hour => _calls.Add($"{hour:HH:mm} at once");
        Game.Wait(1);
        Game.Frame(3600);
        Assert.Equal(["10:00", "10:00 at once"], _calls);
        JWWW.Add_WaitingGameServerResponse_ForAction("item");
        Game.Frame(3 * 3600);
        JWWW.Remove_WaitingGameServerResponse_ForAction("item");
        Game.Wait(1);
        Assert.Equal(["13:00 at once", "13:00"], _calls[2..]);
    }

    [Fact]
    public void What_accrues_with_time_is_written_into_the_players_state()
    {
        var energy = Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>("Asset_Test")!;
        long serial = Game.PlayerData.SubPlayerData_Action.lastActionSerialNumber;
        Game.Frame(30);
        Assert.Equal((3, 0), (energy.Count, energy._count));
        Game.Frame(31);
        Assert.Equal((6, 6), (energy.Count, energy._count));
        Game.Frame();
        Assert.Equal(serial + 1, Game.PlayerData.SubPlayerData_Action.lastActionSerialNumber);
    }

    [Fact]
    public void A_boost_ends_in_time_though_the_energy_is_full()
    {
        var energy = Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>("Asset_Test")!;
        energy.Apply_Add(100, out _);
        energy.Apply_Boosting(2, _start, 30, "Test");
        Game.Wait(61);
        Assert.False(energy.UseBoosting);
    }
}
