/*
 * Checks that the options loaded for a server take their country code from the current culture,
 * with ETC as the last case expects.
 */
using System.Globalization;
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Server;

public sealed class ServerOptionsTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("server").FullName;
    private readonly CultureInfo _culture = CultureInfo.CurrentCulture;

    [Theory]
    [InlineData("ko-KR", "KR")]
    [InlineData("de-AT", "AT")]
    [InlineData("", "ETC")]
    public void Players_are_where_the_machine_is(string culture, string expected)
    {
        // Opened and closed first, so that the folder has been set up by a game before Load looks
        // there for the keys.
        using (new GameClient(new Store(new TextFolder(_folder)), TimeProvider.System)) { }
        CultureInfo.CurrentCulture = new CultureInfo(culture);
        Assert.Equal(expected, ServerOptions.Load(_folder, GameClient.KeysFile).CountryCode);
    }

    public void Dispose()
    {
        // Puts back the culture that the test has changed, for whatever runs next.
        CultureInfo.CurrentCulture = _culture;
        Directory.Delete(_folder, recursive: true);
    }
}
