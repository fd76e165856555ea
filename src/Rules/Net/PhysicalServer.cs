/*
 * Maps a country code to the region whose game server takes its new players, and to the way its
 * dates are written. Lookups go through two frozen dictionaries, one of servers by name and one of
 * countries by code. An unknown country falls back to the row of OtherCountries, so that row must
 * exist.
 */
using System.Collections.Frozen;
using System.Globalization;

namespace ROzuredura;

/// <summary>The regions in which game servers stand, and the countries that play on them.</summary>
public static partial class PhysicalServer
{
    /// <summary>
    /// The names double as keys of PhysicalServerInfo_Dic. A member renamed or added here needs the
    /// same name there, or the lookup by ToString throws.
    /// </summary>
    public enum PhysicalServerType { KOREA, TAIWAN, ASIA, AMERICA, EUROPE }

    private const string OtherCountries = "ETC";

    /// <summary>
    /// Offsets are minutes from UTC: 540 is nine hours ahead, -300 five hours behind.
    /// </summary>
    public static FrozenDictionary<string, PhysicalServerInfo> PhysicalServerInfo_Dic { get; } = new PhysicalServerInfo[]
    {
        new("KOREA", 540),
        new("TAIWAN", 480),
        new("ASIA", 420),
        new("AMERICA", -300),
        new("EUROPE", 0),
    }.ToFrozenDictionary(static server => server.name);

    public static FrozenDictionary<string, CountryTimeZoneInfo> CountryInfo_Dic { get; } = Countries.ToFrozenDictionary(static country => country.countryCode);

    /// <summary>
    /// Case matters, so "kr" is not found where "KR" is. The fallback row counts as a country code
    /// too.
    /// </summary>
    public static bool IsCountryCode(string p_CountryCode) => CountryInfo_Dic.ContainsKey(p_CountryCode);

    /// <summary>Where new players of a country play.</summary>
    public static PhysicalServerInfo Get_PhysicalServerInfo_ByCountryCode(string p_CountryCode)
    {
        // The named codes are decided before the region is looked at, so "HK" goes to TAIWAN and
        // not to ASIA. A code outside the table takes the region of the fallback row.
        PhysicalServerType type = p_CountryCode switch
        {
            "KR" => PhysicalServerType.KOREA,
            "TW" or "HK" or "MO" => PhysicalServerType.TAIWAN,
            _ => Get_Country(p_CountryCode).regionType switch
            {
                RegionType.Asia or RegionType.Pacific or RegionType.Australia or RegionType.Indian => PhysicalServerType.ASIA,
                _ => PhysicalServerType.EUROPE,
            },
        };
        return PhysicalServerInfo_Dic[type.ToString()];
    }

    /// <summary>
    /// An unknown name gives 0, which cannot be told from the offset of EUROPE.
    /// </summary>
    public static int Get_PhysicalServerUtcOffsetMin(string p_ServerType) =>
        PhysicalServerInfo_Dic.TryGetValue(p_ServerType, out PhysicalServerInfo? server) ? server.utcOffsetMin : 0;

    public static string Get_FormattedDateTime_ByCountryCode(DateTime p_DateTime, string p_CountryCode)
    {
        // The quotes keep slashes and colons literal, whatever the culture. The fourth of July
        // starts with 07/04 in MDY and with 04/07 in DMY. Only the order changes: the time is
        // printed as given, without the country's offset.
        string date = Get_Country(p_CountryCode).countryDateFormatType switch
        {
            CountryDateFormatType.MDY => "MM'/'dd'/'yyyy",
            CountryDateFormatType.YMD => "yyyy'/'MM'/'dd",
            _ => "dd'/'MM'/'yyyy",
        };
        return p_DateTime.ToString($"{date} HH':'mm':'ss", CultureInfo.InvariantCulture);
    }

    private static CountryTimeZoneInfo Get_Country(string p_CountryCode) =>
        CountryInfo_Dic.GetValueOrDefault(p_CountryCode) ?? CountryInfo_Dic[OtherCountries];

    public sealed record PhysicalServerInfo(string name, int utcOffsetMin);

    public sealed record CountryTimeZoneInfo(
        string countryCode,
        string countryName,
        string timezoneName,
        int utcOffsetMin,
        RegionType regionType,
        CountryDateFormatType countryDateFormatType = CountryDateFormatType.DMY);
}

public enum RegionType { Asia, America, Europe, Africa, Pacific, Australia, Atlantic, Indian, Arctic, Antarctica }

public enum CountryDateFormatType { DMY, YMD, MDY }
