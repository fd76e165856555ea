/*
 * Boots a game under chosen conditions and checks the screen size and the stored version that
 * result. Each test builds its own host, because display, settings and store must be in place
 * before Boot reads them.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework;

public sealed class BootTests
{
    /// <summary>
    /// The width becomes 720 and the height follows the ratio: 2400 * 720 / 1080 is 1600. For 1000
    /// x 3000 it would be 2160 and is cut to 1656; for 1000 x 1000 it would be 720 and is raised to
    /// 935.
    /// </summary>
    [Theory]
    [InlineData(1080, 2400, 720, 1600)]
    [InlineData(1000, 3000, 720, 1656)]
    [InlineData(1000, 1000, 720, 935)]
    public void A_fixed_width_limits_the_height(int p_Width, int p_Height, int p_FixedWidth, int p_FixedHeight)
    {
        using var game = new GameHost();
        game.Stage.Display.Size = new(p_Width, p_Height);
        ROzureduraConfig.Instance.fixScreenResolution = ROzureduraConfig.Instance.fixScreenWidth = true;
        game.Boot();
        Assert.Equal((p_FixedWidth, p_FixedHeight), (JKernel.ChangedScreenWidth, JKernel.ChangedScreenHeight));
        Assert.True(JKernel.IsOriginalScreenSameWithSafeArea);
    }

    /// <summary>
    /// A first start without a stored version does not count as new; a differing one does, and is
    /// then overwritten with the current version.
    /// </summary>
    [Theory]
    [InlineData(null, false)]
    [InlineData("0.9.0", true)]
    public void Only_another_stored_version_makes_a_new_one(string? p_Stored, bool p_IsNew)
    {
        var store = new Store(new TextFolder());
        if (p_Stored != null) store.SetString("ClientVersion", p_Stored);
        using var game = new GameHost(store);
        game.Boot();
        Assert.Equal(p_IsNew, JKernel.IsNewClientVersion);
        Assert.Equal(p_IsNew ? ROzureduraConfig.Instance.clientVersion : "", store.GetString("ClientVersion"));
    }
}
