/*
 * Checks that a country code selects a server and, independently of it, the order of year, month
 * and day. The unlisted "XX" and lower-case "kr" both get ASIA with the day first, so codes are
 * case-sensitive.
 */
namespace ROzuredura.Tests.Rules.Net;

public class PhysicalServerTests
{
    [Theory]
    [InlineData("KR", "KOREA", "2024/03/05")]
    [InlineData("HK", "TAIWAN", "05/03/2024")]
    [InlineData("JP", "ASIA", "2024/03/05")]
    [InlineData("GU", "ASIA", "03/05/2024")]
    [InlineData("US", "EUROPE", "05/03/2024")]
    [InlineData("CA", "EUROPE", "2024/03/05")]
    [InlineData("XX", "ASIA", "05/03/2024")]
    [InlineData("kr", "ASIA", "05/03/2024")]
    public void A_country_has_a_server_and_an_order_of_dates(string code, string server, string date)
    {
        Assert.Equal(server, PhysicalServer.Get_PhysicalServerInfo_ByCountryCode(code).name);
        Assert.Equal($"{date} 14:07:09", PhysicalServer.Get_FormattedDateTime_ByCountryCode(new(2024, 3, 5, 14, 7, 9), code));
    }
}
