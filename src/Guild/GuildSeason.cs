namespace ROzuredura;

/// <summary>The guild's week: from Sunday to Sunday, by the server's clock.</summary>
internal static class GuildSeason
{
    public static DateTime Get_LocalTime(bool p_IsEnd)
    {
        DateTime today = JTimer.Get_ServerLocalNow().Date;
        return today.AddDays((p_IsEnd ? 7 : 0) - (int)today.DayOfWeek);
    }

    /// <summary>When it begins, as the player's own clock shows it.</summary>
    public static string Get_StartWords()
    {
        DateTime start = JTimer.Get_DeviceTimeFromLocal(Get_LocalTime(false));
        return JTableManager.Get_StringFormat(Str_Word_DayHourMinute, StringUtil.Get_DayOfWeekName(start.DayOfWeek), start.Hour, start.Minute);
    }
}
