/*
 * Holds day timers as three whole numbers under an id, which week timers name for each weekday.
 */
namespace ROzuredura;

public sealed class SubTable_TimerDay : SubTable<string, SubTableItem_TimerDay>;

public sealed class SubTableItem_TimerDay : SubTableItem
{
    public string timerDayId = "";
    public int startTime;
    public int endTime;
    public int interval;
}

public sealed class SubTableParser_TimerDay : SubTableParser<string, SubTableItem_TimerDay>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("TimerDayId");

    /// <summary>
    /// The numbers are taken as written, with no check that startTime comes before endTime.
    /// </summary>
    protected override SubTableItem_TimerDay Create(string p_Key, TableRow p_Row) => new()
    {
        timerDayId = p_Key,
        startTime = p_Row.Int("StartTime"),
        endTime = p_Row.Int("EndTime"),
        interval = p_Row.Int("Interval"),
    };
}
