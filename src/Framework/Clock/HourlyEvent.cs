namespace ROzuredura;

/// <summary>Told of every full UTC hour, once, however long the game was away.</summary>
internal sealed class HourlyEvent
{
    private DateTime _lastEventInvokedTime;

    public event Action<DateTime>? OnEveryHour;

    public void Check(DateTime p_UtcNow)
    {
        if ((p_UtcNow - _lastEventInvokedTime).TotalHours <= 1) return;
        bool isFirstCheck = _lastEventInvokedTime == DateTime.MinValue;
        _lastEventInvokedTime = p_UtcNow.Floor(TimeSpan.FromHours(1));
        if (isFirstCheck) return;
        RulesLog.Info($"{p_UtcNow}");
        EventUtil.TryInvoke(OnEveryHour, _lastEventInvokedTime);
    }
}
