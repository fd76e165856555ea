namespace ROzuredura;

public static class DateTimeTextExtension
{
    /// <summary>The time with its date in the order of the player's country.</summary>
    public static string ToStringByCultureInfo(this DateTime p_DateTime) =>
        PhysicalServer.Get_FormattedDateTime_ByCountryCode(p_DateTime, JMarketPlatform.Instance.countryCode);
}
