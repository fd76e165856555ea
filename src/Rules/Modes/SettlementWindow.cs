namespace ROzuredura;

/// <summary>The minutes around the player's local midnight in which the server settles the day, so that no rated battle may start.</summary>
internal static class SettlementWindow
{
    private const int HalfMinutes = 10;

    internal static DateTime Get_StartUtcTime(PlayerData p_PlayerData, DateTime p_UtcTime) =>
        Get_MidnightUtcTime(p_PlayerData, p_UtcTime).AddMinutesForAction(-HalfMinutes);

    internal static DateTime Get_EndUtcTime(PlayerData p_PlayerData, DateTime p_UtcTime) =>
        Get_MidnightUtcTime(p_PlayerData, p_UtcTime).AddMinutesForAction(HalfMinutes);

    internal static bool Contains(PlayerData p_PlayerData, DateTime p_UtcTime) =>
        Get_StartUtcTime(p_PlayerData, p_UtcTime) <= p_UtcTime && p_UtcTime < Get_EndUtcTime(p_PlayerData, p_UtcTime);

    /// <summary>The midnight just passed while its window is open, else the coming one.</summary>
    private static DateTime Get_MidnightUtcTime(PlayerData p_PlayerData, DateTime p_UtcTime)
    {
        DateTime localTime = TimeUtil.ToLocalTime(p_UtcTime, p_PlayerData.CreatedServerUtcOffset);
        DateTime midnight = localTime.Date;
        if (localTime.AddMinutesForAction(-HalfMinutes).Date == midnight) midnight = midnight.AddDaysForAction(1);
        return TimeUtil.ToUtcTime(midnight, p_PlayerData.CreatedServerUtcOffset);
    }
}
