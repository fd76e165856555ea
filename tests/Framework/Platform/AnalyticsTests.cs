/*
 * Checks that paying with gems sends a single analytics event with the full price, even when free
 * and bought gems are both at hand.
 */
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Framework.Platform;

public sealed class AnalyticsTests : OnlineTest
{
    [Fact]
    public void A_price_is_told_once_whichever_gems_pay_it()
    {
        Online.IsForDevelopers = true;
        Online.StartGame();
        Online.Enter();
        List<string> told = [];
        // One string is written per value, so a price split by kind of gem, or an event for the
        // cheats below, would show up as an extra entry.
        JAnalytics.Instance.customEventService = (name, values) => told.AddRange(values.Select(value => $"{name} {value.Key} {value.Value}"));
        CheatActionItem_AssetCountable_Consume.Run(Game.PlayerData, JTimer.Get_UTCNow(), AssetId.Asset_GemFree, 290);
        CheatActionItem_AssetCountable_Add.Run(Game.PlayerData, JTimer.Get_UTCNow(), AssetId.Asset_GemCash, 60);
        ActionItem_Asset_EggBoostGem.Run(Game.PlayerData, JTimer.Get_UTCNow());
        // Flush comes before the check so that the queued actions have been dealt with.
        Online.Flush();
        Assert.Equal(["asset_gem_use ActionItem_Asset_EggBoostGem 60"], told);
    }
}
