namespace ROzuredura;

public static class GameUtil
{
    /// <summary>All units from the largest one that is left, each with two digits: "01h 05m 09s".</summary>
    public static string RemainTimeFitText(TimeSpan p_ReminTime)
    {
        string seconds = Unit(p_ReminTime.Seconds, "Second");
        if (p_ReminTime is { Days: <= 0, Hours: <= 0, Minutes: <= 0 }) return seconds;
        string text = $"{Unit(p_ReminTime.Minutes, "Minute")} {seconds}";
        if (p_ReminTime is { Days: <= 0, Hours: <= 0 }) return text;
        text = $"{Unit(p_ReminTime.Hours, "Hour")} {text}";
        return p_ReminTime.Days > 0 ? $"{Unit(p_ReminTime.Days, "Day")} {text}" : text;

        static string Unit(int count, string name) => $"{count:00}{JTableManager.Get_String($"Str_Word_{name}")}";
    }
}
