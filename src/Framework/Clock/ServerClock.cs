/*
 * Holds one pair, a UTC time and the real time at which it was set, and computes now as that UTC
 * time plus the real seconds since. Set writes the pair, from the server, from the device or from
 * the last action's time. Results are cached per frame, so whoever changes the pair must also
 * clear the cache. Set_UtcFromServer refuses a time out of step, and
 * Fix_UtcNow_LargerThanLastActionTime moves a clock that is slightly behind past the player's last
 * action.
 */
namespace ROzuredura;

/// <summary>Runs on from the last time the server told, by the real time since then: the device's own clock cannot move it.</summary>
internal sealed class ServerClock
{
    /// <summary>
    /// Both in seconds; passing the first only shows a warning, passing the second makes a time be
    /// refused.
    /// </summary>
    private const double DeviceGapToWarnOf = 180, DriftToRefuse = 300;

    private DateTime _lastServerUTCDateTime;
    private double _timeWhenServerDateTimeSet;
    private long _testMinutesOffset;
    private DateTime _cachedUtcNow, _cachedLocalNow;
    private int _frameCount_CachedUtcNow = -1, _frameCount_CachedLocalNow = -1;

    public DateTime LastServerUTCDateTime
    {
        get
        {
            if (!IsSet) RulesLog.Warning("No ServerTime Set!");
            return _lastServerUTCDateTime;
        }
    }

    private bool IsSet => _lastServerUTCDateTime != DateTime.MinValue;

    /// <summary>The same for every caller within one frame.</summary>
    public DateTime Get_UTCNow(bool p_Force)
    {
        int frame = Stage.Current.Time.Frame;
        if (!p_Force && _frameCount_CachedUtcNow == frame) return _cachedUtcNow;
        if (!IsSet)
        {
            RulesLog.Info($"{JTimer.JWWWTimerPrefix}시간이 아직 설정되지 않아서 기기의 시간을 반환합니다.");
            // The device's time is not cached, so a server time set later in this frame counts at
            // once.
            Clear_Cache();
            return GameSurroundings.Current.DeviceUtcNow;
        }
        _frameCount_CachedUtcNow = frame;
        _cachedUtcNow = Add_Seconds(_lastServerUTCDateTime, Get_SecondsSinceSet());
        if (JWWW.IsLogInDone) _cachedUtcNow = _cachedUtcNow.AddSecondsForAction(Get_CheatTimeAdd());
        return _cachedUtcNow;
    }

    public DateTime Get_ServerLocalNow(bool p_Force)
    {
        int frame = Stage.Current.Time.Frame;
        if (!p_Force && _frameCount_CachedLocalNow == frame) return _cachedLocalNow;
        // p_Force recomputes only the local time; the UTC time may still be this frame's cached
        // one.
        long utc = Get_UTCNow(false).Ticks;
        // Drops what is below a millisecond, such as the single tick added when the clock is moved
        // past the last action. Ticks 12345678 become 12340000.
        _cachedLocalNow = new DateTime(utc - utc % TimeSpan.TicksPerMillisecond);
        if (JPlayerDataManager.IsLoadedMyPlayerData)
            _cachedLocalNow = _cachedLocalNow.AddMinutesForAction(JPlayerDataManager.MyPlayerData.createdServerUtcOffsetMin);
        _frameCount_CachedLocalNow = frame;
        return _cachedLocalNow;
    }

    /// <summary>False when the server's time cannot be right: the clock then keeps running as before.</summary>
    public bool Set_UtcFromServer(DateTime p_UtcFromServer, out string o_OutErrorMessage, long p_TestMinutesOffset, bool p_Force)
    {
        _testMinutesOffset = p_TestMinutesOffset;
        DateTime deviceNow = GameSurroundings.Current.DeviceUtcNow;
        // The test offset is taken off before comparing. A server time of 13:00 with 60 test
        // minutes counts as 12:00, so a device at 12:02 is 120 seconds off and gets no warning,
        // while one at 12:04 does.
        if (Math.Abs((deviceNow - p_UtcFromServer.AddMinutesForAction(-p_TestMinutesOffset)).TotalSeconds) > DeviceGapToWarnOf)
            JPop.PopWarning(JTableManager.Get_String(Str_System_Time3minOverGapPleaseCheckTime));
        // Must come before the fix below, which reads the cached time and would otherwise judge
        // the old one.
        Clear_Cache();
        o_OutErrorMessage = "";

        if (p_Force || !IsSet)
        {
            RulesLog.Info($"{JTimer.JWWWTimerPrefix}  시간이 {(p_Force ? "강제로" : "최초로")} Set됨. UTC:{p_UtcFromServer}");
            Set(p_UtcFromServer);
            return true;
        }
        if (JPlayerDataManager.IsLoadedMyPlayerData && !IsInStep(p_UtcFromServer, deviceNow, out o_OutErrorMessage)) return false;
        Set(p_UtcFromServer);
        // The new time is already in force here. False means that the last action lies more than
        // 300 seconds ahead of it.
        return Fix_UtcNow_LargerThanLastActionTime(out o_OutErrorMessage);
    }

    /// <summary>The device's clock rules until the server's next answer.</summary>
    public void Set_UtcFromClientNow()
    {
        // The test offset last given with a server time is kept, so a test clock does not jump
        // back.
        Set(GameSurroundings.Current.DeviceUtcNow.AddMinutesForAction(_testMinutesOffset));
        _frameCount_CachedUtcNow = _frameCount_CachedLocalNow = -1;
        RulesLog.Info($"{JTimer.JWWWTimerPrefix}{TextUtil.RichText("Time ", p_Color: "#3388ff")}기기의 시간으로 Set: {_lastServerUTCDateTime}");
        Fix_UtcNow_LargerThanLastActionTime(out _);
    }

    /// <summary>
    /// After a pause. A device clock that was put back meanwhile cannot rule: every action would be refused until the server is heard again.
    /// </summary>
    public void Go_On()
    {
        (DateTime, double) before = (_lastServerUTCDateTime, _timeWhenServerDateTimeSet);
        Set_UtcFromClientNow();
        // The call above has already tried the fix; this one asks for its outcome. With the last
        // action at 12:00, a device at 11:58 is moved just past 12:00, while one at 11:50 is 600
        // seconds behind and the earlier pair is put back.
        if (Fix_UtcNow_LargerThanLastActionTime(out _)) return;
        (_lastServerUTCDateTime, _timeWhenServerDateTimeSet) = before;
        Clear_Cache();
    }

    /// <summary>Actions refuse a time before the last one's. A clock that is a little behind goes on just after it.</summary>
    public bool Fix_UtcNow_LargerThanLastActionTime(out string o_OutErrorMessage)
    {
        o_OutErrorMessage = "";
        if (!JPlayerDataManager.IsLoadedMyPlayerData) return true;
        DateTime lastAction = JPlayerDataManager.MyPlayerData.SubPlayerData_Action.lastActionRun_UtcTime;
        double gap = (lastAction - Get_UTCNow(false)).TotalSeconds;
        if (gap <= 0) return true;
        if (gap > DriftToRefuse)
        {
            o_OutErrorMessage = $"{JTimer.JWWWTimerPrefix}Error! 마지막 액션 시각이 현재 시각보다 더 크다! 마지막 액션 시각 : {lastAction}";
            return false;
        }
        RulesLog.Warning(
            $"{JTimer.JWWWTimerPrefix}Warning! 마지막 액션 시간보다 현재 시간이 더 과거였지만, 허용범위 안에 있어서 시간을 보정하고 통과시킴. {gap}");
        // Get_UTCNow adds the cheat seconds again after login, so they are taken off first. With
        // 3600 of them and a last action at 13:00, the pair gets 12:00 and one tick.
        Set(lastAction.AddSecondsForAction(-Get_CheatTimeAdd()).AddTicks(1));
        Clear_Cache(); // or whatever the player does in this frame would be refused
        return true;
    }

    public void Clear_Cache()
    {
        _frameCount_CachedUtcNow = _frameCount_CachedLocalNow = -1;
        _cachedUtcNow = _cachedLocalNow = DateTime.MinValue;
    }

    private bool IsInStep(DateTime p_UtcFromServer, DateTime p_DeviceNow, out string o_OutErrorMessage)
    {
        TimeSpan offset = JPlayerDataManager.MyPlayerData.CreatedServerUtcOffset;
        RulesLog.Info(
            $"{JTimer.JWWWTimerPrefix}Device:{TimeUtil.ToLocalTime(p_DeviceNow, offset)} Server:{TimeUtil.ToLocalTime(p_UtcFromServer, offset)} "
            + $"Diff:{(p_DeviceNow - p_UtcFromServer).Duration().TotalSeconds:f2} "
            + $"Prev:{_lastServerUTCDateTime} ({_timeWhenServerDateTimeSet:f2}) Now:{p_UtcFromServer} ({Stage.Current.Time.Real:f2})");
        // Compares how far the server's time moved with how far real time moved. From 12:00 to
        // 12:10 while 60 seconds ran gives 600 - 60 = 540, above 300, so it is refused.
        double drift = Math.Abs((p_UtcFromServer - _lastServerUTCDateTime).TotalSeconds - Get_SecondsSinceSet());
        o_OutErrorMessage = drift > DriftToRefuse ? $"JWWW : 서버시간과 로컬 시간이 많은 차이가 발생. TimeDiff: {drift}" : "";
        return drift <= DriftToRefuse;
    }

    private void Set(DateTime p_Utc)
    {
        _lastServerUTCDateTime = p_Utc;
        _timeWhenServerDateTimeSet = Stage.Current.Time.Real;
    }

    private float Get_SecondsSinceSet() => (float)(Stage.Current.Time.Real - _timeWhenServerDateTimeSet);

    private static long Get_CheatTimeAdd() =>
        JPlayerDataManager.IsLoadedMyPlayerData && JPlayerDataManager.MyPlayerData.SubPlayerData_Login is { IsCheatTime: true } login
            ? login.CheatTimeAdd
            : 0;

    // Whole milliseconds, as every side of the game counts them.
    private static DateTime Add_Seconds(DateTime p_DateTime, double p_Seconds) =>
        p_DateTime.AddTicks((long)Math.Round(p_Seconds * 1000, MidpointRounding.AwayFromZero) * TimeSpan.TicksPerMillisecond);
}
