/*
 * Buys one gem item, kills the game at chosen moments and checks that 100 gems arrive, no more and
 * no less. A round calls Enter, starts the purchase, calls KillGame and then Enter again, so that
 * the new session meets what the old one left behind. Finish then settles the purchase and checks
 * gems, pending products and the store file.
 */
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Framework.Platform;

/// <summary>The way of a purchase with everything that lies on it: store, file, game server.</summary>
public sealed class PurchaseKillTests : OnlineTest
{
    private const string Gems = "shop_item_gem_1";

    /// <summary>One frame later each time, until nothing is left to break.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Wherever_the_game_is_killed_the_goods_arrive_once(bool usesEngineStore)
    {
        bool isDone = false, wasOpen = false;
        // Round 0 kills right after the call, round 1 after one frame, and so on. The loop ends
        // with the first round whose own callback came before the kill; Finish has an isDone of
        // its own and cannot end it.
        for (int frames = 0; !isDone; frames++)
        {
            Enter(usesEngineStore);
            long before = Count();
            JDozaIAP.Instance.Initiate_PurchaseProduct(Gems, (_, _) => isDone = true, null);
            Game.Frames(frames);
            Online.KillGame();

            Enter(usesEngineStore);
            // At least one round must leave a pending product behind, or the test would pass
            // without having met the case it is for.
            wasOpen |= JDozaIAP.Instance.IsExistPendingProduct();
            Finish(before);
            Online.KillGame();
            Game.DeviceUtcNow += TimeSpan.FromDays(7);
        }
        Assert.True(wasOpen);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_the_server_did_and_nobody_heard_is_done_once(bool hasServerHeard)
    {
        Enter(false);
        long before = Count();
        if (hasServerHeard) Wire.Lose();
        else Wire.IsSilent = true;
        JDozaIAP.Instance.Initiate_PurchaseProduct(Gems, null, null);
        Online.Until(() => Wire.SilentCount > 0);
        Online.KillGame();
        Wire.IsSilent = false;

        Enter(false);
        Assert.True(JDozaIAP.Instance.IsPurchasedPendingProduct(Gems));
        // With Lose the server has already added the 100 gems when the player returns; with
        // IsSilent it has added none. Finish must reach before + 100 from either.
        Assert.Equal(before + (hasServerHeard ? 100 : 0), Finish(before));
    }

    private static long Count() => JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_Gem)!.Count;

    private void Enter(bool p_UsesEngineStore)
    {
        Online.StartGame();
        ROzureduraConfig.Instance.useEngineStore = p_UsesEngineStore;
        // The service is made anew after the store is chosen, so nothing of the previous session's
        // instance is carried over. Buying has to wait until IsInitialized is true.
        JDozaIAP.DestroyImmediate();
        JDozaIAP.Create();
        DOZAOrbelPlugin.InitPlugin();
        Online.Enter();
        Online.Until(static () => JDozaIAP.IsInitialized);
        ActionItem_Shop_RefreshAll.Run(JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow());
    }

    /// <summary>What is open is fetched; what never left the store is bought again. Answers how much there was before that.</summary>
    private long Finish(long p_Before)
    {
        long found = Count();
        // More gems and nothing open means that the goods came before the kill, so buying again
        // here would add another 100.
        bool isOpen = JDozaIAP.Instance.IsPurchasedPendingProduct(Gems), isDone = !isOpen && found > p_Before;
        if (isOpen) JDozaIAP.Instance.ReInitiate_PendingPurchasedProduct(Gems, (_, _) => isDone = true, null);
        else if (!isDone) JDozaIAP.Instance.Initiate_PurchaseProduct(Gems, (_, _) => isDone = true, null);
        Online.Until(() => isDone);
        Game.Frame();
        Assert.Equal((p_Before + 100, false), (Count(), JDozaIAP.Instance.IsExistPendingProduct()));
        Assert.False(PersistentDataPath.FileExists("store.dat"));
        return found;
    }
}
