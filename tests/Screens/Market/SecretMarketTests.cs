/*
 * Checks the secret market, where an offer is first uncovered, then bought through a question, and
 * replaced at the next draw. The constructor opens the window for a rich player, and Offers
 * collects the views on screen. Most steps are clicks followed by a wait for the animation. Where
 * a draw is needed, Market.Apply_Reset changes the data and a few frames let the screen follow.
 */
using System.Globalization;
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.Market;

public sealed class SecretMarketTests : GameTest
{
    public SecretMarketTests()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        Game.Open(WindowId.SecretMarket);
    }

    private SubPlayerData_SecretMarket Market => Game.PlayerData.Get_SubPlayerData<SubPlayerData_SecretMarket>();

    private List<CompGUIViewSecretMarketItem> Offers
    {
        // Searches anew on each read, because a draw replaces the views. A test that follows one
        // offer must keep it in a local.
        get
        {
            List<CompGUIViewSecretMarketItem> offers = [];
            Game.Find("Offers").GetAllInChildren(offers);
            return offers;
        }
    }

    [Fact]
    public void A_lifted_offer_can_be_bought_once()
    {
        CompGUIViewSecretMarketItem offer = Offers.First(static offer => offer.DataSecretMarketItem!.Get_CostAsset()!.assetId == AssetId.Asset_Gem);
        AssetCountable cost = offer.DataSecretMarketItem!.Get_CostAsset()!, purse = Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(cost.assetId)!;
        long before = purse.Count;
        Game.Click(offer.Node.Find("Lift")!);
        // Right after the click the animation is only on its way. A second later it has reached
        // Show and the cloth is gone.
        Assert.Equal("HideToShow", offer.animator!.State);
        Game.Wait(1);
        Assert.Equal(("Show", false), (offer.animator.State, offer.Node.Find("Cloth")!.ActiveSelf));

        Game.Click(offer.Node.Find("Buy")!);
        Game.Wait(0.3);
        Game.Click("Confirm/Price");
        Game.Wait(0.3);
        // The price is paid once and the offer is marked as sold, while the reward window is still
        // open.
        Assert.Equal((before - cost.Count, "Sold", true), (purse.Count, offer.animator.State, offer.DataSecretMarketItem.isBuy));
        Assert.Null(Game.Stage.FindActive("Confirm/BuyPanel"));
        Game.Click("Window/Confirm");
        // With the Buy button gone, the offer cannot be bought a second time.
        Assert.False(offer.Node.Find("Buy")!.ActiveSelf);
    }

    [Fact]
    public void Nobody_pays_for_what_he_cannot_carry()
    {
        CompGUIViewSecretMarketItem offer = Offers.First(static offer => offer.DataSecretMarketItem!.Get_SellAsset() is AssetMoney);
        DataSecretMarketItem data = offer.DataSecretMarketItem!;
        AssetMoney owned = Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetMoney>(data.Get_SellAsset()!.assetId)!;
        // Fills the asset to its maximum, so that whatever amount the offer sells is too much.
        owned.Apply_Set(owned.MaxCount);
        // Uncovers the offer in the data and then calls the handler of the question's button
        // directly, so the refusal is tested without the clicks that lead there.
        ActionItem_SecretMarket_ShowItem.Run(Game.PlayerData, JTimer.Get_UTCNow(), data.uid);
        ((CompGUIWindow_SecretMarket)CompGUIWindowManager.Instance!.CurrentWindow!).OnBuyButtonClickedInPopup(offer);
        Assert.Equal((false, true), (data.isBuy, JPop.IsPopMessageRiseShow));
    }

    [Fact]
    public void The_sign_names_the_next_draw_by_the_players_own_clock()
    {
        Assert_Sign();
        // One minute past the announced draw, the clocks are moved together before the reset, so
        // that the next time is worked out from the new hour.
        Game.DeviceUtcNow = Market.TicketAsset.NextCharge_UtcTime.AddMinutes(1);
        JTimer.Set_UtcFromServer(Game.DeviceUtcNow, out _);
        Market.Apply_Reset();
        Game.Frames(3);
        Assert_Sign();

        void Assert_Sign()
        {
            // The time is kept in UTC and shown with the device's offset. At one hour ahead, 14:05
            // UTC becomes 15:05 and is written "PM 03:05", with the half of the day first.
            DateTime next = Market.TicketAsset.NextCharge_UtcTime + GameSurroundings.Current.DeviceUtcOffset;
            Assert.Contains(next.ToString("tt hh:mm", CultureInfo.InvariantCulture), Game.TextOf("Closing"), StringComparison.Ordinal);
        }
    }

    [Fact]
    public void A_new_draw_replaces_the_offers_and_closes_the_question()
    {
        CompGUIViewSecretMarketItem old = Offers[0];
        Game.Click(old.Node.Find("Lift")!);
        Game.Wait(1);
        Game.Click(old.Node.Find("Buy")!);
        Assert.NotNull(Game.Stage.FindActive("BuyPanel"));
        Market.Apply_Reset();
        Game.Frames(3);
        Assert.Null(Game.Stage.FindActive("BuyPanel"));
        // The old view must be gone, not filled again with new data.
        Assert.False(old.Node.Exists());
        // Compares the ids in order, so the screen must list the offers as the data does.
        Assert.Equal(Market.dataSecretMarketItem_Dic.Keys, Offers.Select(static offer => offer.DataSecretMarketItem!.uid));
        Assert.All(Offers, static offer => Assert.Equal("Hide", offer.animator!.State));
    }
}
