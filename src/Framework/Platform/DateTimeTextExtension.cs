namespace ROzuredura;

public static class DateTimeTextExtension
{
    /// <summary>In the order in which the player's country writes dates: "10/03/2024 14:56:00".</summary>
    public static string ToStringByCultureInfo(this DateTime p_DateTime) =>
        PhysicalServer.Get_FormattedDateTime_ByCountryCode(p_DateTime, JMarketPlatform.Instance.countryCode);
}
