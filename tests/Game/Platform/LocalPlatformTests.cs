/*
 * Signs in repeatedly on one device: the id must stay the same, and a damaged identity file must
 * end the game without being overwritten.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Game.Platform;

public sealed class LocalPlatformTests : GameTest
{
    private long _playerId;

    [Fact]
    public void A_player_stays_the_same_until_his_identity_cannot_be_read()
    {
        long first = SignIn();
        Assert.Equal(first, SignIn());

        PersistentDataPath.Save_Text("doza.dat", "damaged", false);
        Assert.Equal(0, SignIn());
        Assert.True(Stage.Current.App.IsQuitting);
        Assert.Equal("damaged", PersistentDataPath.Load_Text("doza.dat", false));
        // Taking the errors also clears the ones this test provoked.
        Assert.Contains("doza.dat", Game.TakeErrors().Last(), StringComparison.Ordinal);
    }

    private long SignIn()
    {
        // Reset first, so that a sign-in without an answer cannot pass with the former id.
        _playerId = 0;
        DOZAOrbelPlugin.InitPlugin();
        AuthV4.signIn(AuthV4.ProviderType.AUTO, (_, player) => _playerId = player!.playerId);
        Configuration.setServerId("KR");
        Game.Frames(3);
        return _playerId;
    }
}
