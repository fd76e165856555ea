/*
 * Checks that an arena page that is already open shows a newly charged pass without being opened
 * again.
 */
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.Rankings;

public sealed class ArenaPassTests : GameTest
{
    [Fact]
    public void A_pass_that_comes_while_the_arena_is_open_is_seen()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        CompGUIWindowManager.Create();
        AssetEnergy passes = Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_RankingPVPTicket)!;
        passes.Apply_Set(0);
        ArenaPages.Pages["arena"]();
        Game.Frame();
        Assert.Equal("0", Game.TextOf("Fight/Passes"));
        // Moves the last refresh back by one whole charge time, so exactly one pass falls due at
        // once.
        passes._lastRefreshDateTime -= TimeSpan.FromSeconds(passes.SubTableItem.chargeTime);
        Game.Wait(3);
        Assert.Equal("1", Game.TextOf("Fight/Passes"));
    }
}
