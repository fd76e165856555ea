namespace ROzuredura;

public enum RepeatDateType { None, Daily, Weekly, Monthly }

/// <summary>A schedule that comes round at a whole hour. Times go in and out in the player's server-local time.</summary>
public struct RepeatDateTime
{
    public RepeatDateType repeatDateType;
    public int dayOfMonth;
    public int dayOfWeek;
    public int timeOfDay;

    /// <summary>The occurrence in the same day, week or month.</summary>
    public readonly DateTime GetThisTime(DateTime p_DateTime)
    {
        if (p_DateTime == DateTime.MinValue)
        {
            RulesLog.Error("p_LocalTime은 MinValue일 수 없습니다.");
            return DateTime.MinValue;
        }
        return repeatDateType switch
        {
            RepeatDateType.Monthly => p_DateTime.ThisMonthlyTime(dayOfMonth, timeOfDay),
            RepeatDateType.Weekly => p_DateTime.ThisWeeklyTime(dayOfWeek, timeOfDay),
            _ => p_DateTime.ThisDailyTime(timeOfDay),
        };
    }

    public readonly DateTime Get_PrevTime(DateTime p_DateTime)
    {
        if (p_DateTime == DateTime.MinValue) return DateTime.MinValue;
        DateTime time = GetThisTime(p_DateTime);
        return p_DateTime > time ? time : Step(time, -1);
    }

    public readonly DateTime Get_NextTime(DateTime p_DateTime)
    {
        DateTime time = GetThisTime(p_DateTime);
        return p_DateTime < time ? time : Step(time, 1);
    }

    private readonly DateTime Step(DateTime p_Time, int p_Count) => repeatDateType switch
    {
        RepeatDateType.Daily => p_Time.AddDaysForAction(p_Count),
        RepeatDateType.Weekly => p_Time.AddDaysForAction(p_Count * 7),
        // After a short month the schedule returns to its own day.
        RepeatDateType.Monthly => p_Time.AddMonths(p_Count).ThisMonthlyTime(dayOfMonth, timeOfDay),
        _ => p_Time,
    };
}
