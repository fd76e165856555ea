/*
 * Keeps alarms by id together with the earliest time to look at them, so that a check costs little
 * while nothing is due. JTimer calls Check; Fire then removes the due alarms, works out the next
 * time and runs the callbacks.
 */
namespace ROzuredura;

/// <summary>Named one-shot calls at UTC times, in the order of their times.</summary>
internal sealed class AlarmClock
{
    private readonly OrderedDictionary<string, AlarmCallInfo> _alarmCallInfo_Dic = [];
    private DateTime _nextAlarmCheck_UtcTime = DateTime.MaxValue;

    private sealed record AlarmCallInfo(string id, DateTime time, Action<DateTime> callback);

    public void Add(string p_Id, DateTime p_UtcDateTime, Action<DateTime> p_Callback)
    {
        _alarmCallInfo_Dic[p_Id] = new AlarmCallInfo(p_Id, p_UtcDateTime, p_Callback);
        // Adding an id again with a later time leaves the check time early. Moved from 10:00 to
        // 11:00, a lone alarm makes Fire find nothing due at 10:00, and Refresh_NextCheck then
        // sets 11:00.
        if (p_UtcDateTime < _nextAlarmCheck_UtcTime) _nextAlarmCheck_UtcTime = p_UtcDateTime;
    }

    public void Remove(string p_Id)
    {
        _alarmCallInfo_Dic.Remove(p_Id);
        Refresh_NextCheck();
    }

    public void Check()
    {
        // MaxValue means that no alarm is set. While a server answer is awaited the alarms wait
        // too, and fire late rather than being lost.
        if (_nextAlarmCheck_UtcTime == DateTime.MaxValue || JWWW.IsWaitingGameServerResponse) return;
        if (JTimer.Get_UTCNow() >= _nextAlarmCheck_UtcTime) Fire(JTimer.Get_UTCNow());
    }

    /// <summary>The due alarms leave first, so that a callback can set itself again.</summary>
    private void Fire(DateTime p_Now)
    {
        AlarmCallInfo[] due = [.. _alarmCallInfo_Dic.Values.Where(alarm => alarm.time <= p_Now).OrderBy(static alarm => alarm.time)];
        foreach (AlarmCallInfo alarm in due) _alarmCallInfo_Dic.Remove(alarm.id);
        Refresh_NextCheck();
        foreach (AlarmCallInfo alarm in due)
        {
            RulesLog.Info($"{JTimer.JWWWTimerPrefix}AlarmCallInfo 실행 : {alarm.id}");
            EventUtil.TryInvoke(alarm.callback, JTimer.Get_UTCNow());
        }
    }

    private void Refresh_NextCheck() =>
        _nextAlarmCheck_UtcTime = _alarmCallInfo_Dic.Count == 0 ? DateTime.MaxValue : _alarmCallInfo_Dic.Values.Min(static alarm => alarm.time);
}
