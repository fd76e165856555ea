namespace ROzuredura;

/// <summary>The history string: one letter a day for the hours played, upper case when something was paid for.</summary>
public sealed partial class SubPlayerData_Login
{
    private const char DayWithoutConnection = '_';
    private const int SecondsPerHour = 3600;

    public string Make_ConnectionInfoString(int p_Seconds, bool p_Pay) =>
        ((char)((p_Pay ? 'A' : 'a') + Math.Min(p_Seconds / SecondsPerHour, 24))).ToString();

    public List<ConnectionInfoClass> Decode_ConnectionInfoString()
    {
        DateTime today = ToLocal(_utcTime_currConnectionDateTime);
        string days = _localTime_ConnectionInfoString;
        return [.. days.Select((day, i) => Decode(day, today.AddDays(i + 1 - days.Length)))];
    }

    private static ConnectionInfoClass Decode(char p_Day, DateTime p_DateTime)
    {
        if (p_Day == DayWithoutConnection) return new() { dateTime = p_DateTime };
        bool pay = char.IsAsciiLetterUpper(p_Day);
        return new() { dateTime = p_DateTime, pay = pay, playHours = p_Day - (pay ? 'A' : 'a') + 1 };
    }
}

/// <summary>One day of the history. A day under one hour reads as one hour.</summary>
public sealed class ConnectionInfoClass
{
    public int playHours;
    public DateTime dateTime;
    public bool pay;
}
