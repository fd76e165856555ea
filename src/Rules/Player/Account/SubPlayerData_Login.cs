/*
 * Records logins and connections in UTC and derives day counts, play time and the history string
 * from them. Apply_Connection shifts the times, computes the day differences and then calls
 * Begin_Day or Continue_Day. The last letter of the history string stands for today: Continue_Day
 * rewrites it, Begin_Day appends a new one. ToLocal decides where a day ends, using the offset of
 * the player's server.
 */
namespace ROzuredura;

/// <summary>When and how long the player was here. Days are those of the player's server.</summary>
public sealed partial class SubPlayerData_Login : SubPlayerData
{
    /// <summary>Seconds between two connections that still count as having stayed.</summary>
    public const int ConnectionKeepTimeLimit = 300;

    public long _logInCount;
    public DateTime _utcTime_currLogInDateTime;
    public DateTime _utcTime_prevLogInDateTime;
    public int _localTime_ConnectionTotalDays;
    public int _localTime_ConnectionDayDiff;
    public int _utcTime_ConnectionDayDiff;
    public int _local_ConnectionComboDays;
    public DateTime _utcTime_currConnectionDateTime;
    public DateTime _utcTime_prevConnectionDateTime;
    public string _localTime_ConnectionInfoString = "";
    public int _localTime_todayTotalConnectionTime;
    public long _totalConnectionTime;
    public int _localTime_todayPaymentCount;
    public bool _isCheatTime;
    public long _cheatTimeAdd;

    /// <summary>The first connection of a new day.</summary>
    public event Action? OnApplied_LocalTimeConnectionNewDay;

    public long LogInCount => _logInCount;
    public DateTime UtcTime_CurrLogInDateTime => _utcTime_currLogInDateTime;
    public DateTime UtcTime_PrevLogInDateTime => _utcTime_prevLogInDateTime;
    public int LocalTime_ConnectionTotalDays => _localTime_ConnectionTotalDays;
    public int LocalTime_ConnectionDayDiff => _localTime_ConnectionDayDiff;
    public int UtcTime_ConnectionDayDiff => _utcTime_ConnectionDayDiff;
    public int LocalTime_ConnectionComboDays => _local_ConnectionComboDays;
    public DateTime UtcTime_CurrConnectionDateTime => _utcTime_currConnectionDateTime;
    public DateTime UtcTime_PrevConnectionDateTime => _utcTime_prevConnectionDateTime;
    public TimeSpan ConnectionTimeSpan => _utcTime_currConnectionDateTime - _utcTime_prevConnectionDateTime;
    public string LocalTime_ConnectionInfoString => _localTime_ConnectionInfoString;
    public int LocalTime_TodayTotalConnectionTime => _localTime_todayTotalConnectionTime;
    public long TotalConnectionTime => _totalConnectionTime;
    public int LocalTime_TodayPaymentCount => _localTime_todayPaymentCount;
    public bool IsCheatTime => _isCheatTime;
    public long CheatTimeAdd => _cheatTimeAdd;

    public override void SetInitialData()
    {
        DateTime created = playerData.createdDateTime;
        _utcTime_currLogInDateTime = _utcTime_prevLogInDateTime = created;
        _utcTime_currConnectionDateTime = _utcTime_prevConnectionDateTime = created;
        _localTime_ConnectionTotalDays = 1;
        // The value -1 stands until the first Apply_Connection computes a real difference.
        _localTime_ConnectionDayDiff = _utcTime_ConnectionDayDiff = -1;
        // The string needs at least one letter from the start, because Continue_Day cuts off the
        // last one before writing it anew.
        _localTime_ConnectionInfoString = Make_ConnectionInfoString(0, false);
    }

    public override void Contract_Data() { }

    /// <summary>
    /// Counts logins only; the connection times, the days and the play time are left to
    /// Apply_Connection.
    /// </summary>
    public void Apply_LogInDateTime(DateTime p_UtcTime)
    {
        _utcTime_prevLogInDateTime = _utcTime_currLogInDateTime;
        _utcTime_currLogInDateTime = p_UtcTime;
        _logInCount++;
    }

    public void Apply_Connection(DateTime p_UtcTime)
    {
        // The old time must be saved before it is overwritten, since ConnectionTimeSpan and both
        // day differences compare the two.
        _utcTime_prevConnectionDateTime = _utcTime_currConnectionDateTime;
        _utcTime_currConnectionDateTime = p_UtcTime;
        DateTime previous = ToLocal(_utcTime_prevConnectionDateTime), current = ToLocal(p_UtcTime);
        // Calendar days are compared, not spans of 24 hours: 23:59 to 00:01 gives 1. The two
        // differences can disagree: at an offset of nine hours, 14:30 and 15:30 UTC share a UTC
        // day but fall on two local days.
        _localTime_ConnectionDayDiff = DayNumber(current) - DayNumber(previous);
        _utcTime_ConnectionDayDiff = DayNumber(p_UtcTime) - DayNumber(_utcTime_prevConnectionDateTime);

        if (_localTime_ConnectionDayDiff >= 1) Begin_Day(previous, current);
        else Continue_Day(previous, current);
    }

    /// <summary>
    /// The seconds add up over calls, and the flag stays set even if they sum to zero.
    /// </summary>
    public void Apply_CheatTimeAdd(long p_Seconds)
    {
        _isCheatTime = true;
        _cheatTimeAdd += p_Seconds;
    }

    private void Continue_Day(DateTime p_Previous, DateTime p_Current)
    {
        // A gap of 299 seconds is added to the play time, while one of 300 adds nothing and counts
        // as having been away.
        if (ConnectionTimeSpan.TotalSeconds < ConnectionKeepTimeLimit)
        {
            int seconds = (int)ConnectionTimeSpan.TotalSeconds;
            _localTime_todayTotalConnectionTime += seconds;
            _totalConnectionTime += seconds;
            RulesLog.Info($"ConnectionDateTime : 접속 유지중 {_localTime_todayTotalConnectionTime}sec, {p_Previous}, {p_Current}");
        }
        else
        {
            RulesLog.Warning($"ConnectionDateTime : Pause로 내려갔다가 다시 접속된것으로 간주됨 {p_Previous}, {p_Current}");
        }
        // Today's letter is built again from the running total: 7200 seconds give 'c', or 'C' if
        // there was a payment today.
        _localTime_ConnectionInfoString =
            _localTime_ConnectionInfoString[..^1] + Make_ConnectionInfoString(_localTime_todayTotalConnectionTime, _localTime_todayPaymentCount > 0);
        RulesLog.Info($"ConnectionDateTime : connectionInfoString {_localTime_ConnectionInfoString}");
    }

    private void Begin_Day(DateTime p_Previous, DateTime p_Current)
    {
        RulesLog.Info($"ConnectionDateTime : 오늘 첫 통신! {p_Previous}, {p_Current}");
        // A day difference of 3 means two days without a connection in between.
        int missedDays = _localTime_ConnectionDayDiff - 1;
        _localTime_ConnectionTotalDays++;
        // The first day of a run counts as 0 and the next day makes it 1; any missed day starts
        // over at 0.
        _local_ConnectionComboDays = missedDays == 0 ? _local_ConnectionComboDays + 1 : 0;
        // Missed days are filled in so that the string keeps one character for each day: "c" with
        // a difference of 3 becomes "c__a". Decode_ConnectionInfoString relies on this, as it
        // dates each letter by its distance from the end.
        _localTime_ConnectionInfoString += new string(DayWithoutConnection, missedDays) + Make_ConnectionInfoString(0, false);
        _localTime_todayTotalConnectionTime = 0;
        _localTime_todayPaymentCount = 0;
        // Raised last, so handlers see the counters and the history of the new day.
        OnApplied_LocalTimeConnectionNewDay?.Invoke();
    }

    private DateTime ToLocal(DateTime p_UtcTime) => TimeUtil.ToLocalTime(p_UtcTime, playerData.CreatedServerUtcOffset);

    /// <summary>
    /// Whole days since the start of the calendar; the integer division drops the time of day.
    /// </summary>
    private static int DayNumber(DateTime p_DateTime) => (int)(p_DateTime.Ticks / TimeSpan.TicksPerDay);
}
