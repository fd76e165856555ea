namespace ROzuredura;

public static class DateTimeTextExtension
{
    /// <summary>For letters to those who help: they know the player's country, and what the game shows follows his language.</summary>
    public static string ToStringByCultureInfo(this DateTime p_DateTime) =>
        PhysicalServer.Get_FormattedDateTime_ByCountryCode(p_DateTime, JMarketPlatform.Instance.countryCode);
}
