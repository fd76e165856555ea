/*
 * Buys, fetches and refuses wares in the shop window, with the game, its store and a game server
 * running together. Each test calls Enter() first, which signs the player in, waits for the store
 * and creates the windows, and then Open() to bring up a tab. Purchases go through the
 * confirmation panel, mostly by Buy(), which waits until the game takes input again but does not
 * tell whether anything was bought. The tests therefore compare assets, texts and open panels
 * before and after. Cheat actions and stock set by hand bring about states that would take long to
 * reach by playing.
 */
using ROzuredura.Engine;
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Screens.Shop;

/// <summary>A customer, the shop and the game server.</summary>
public sealed class ShopTests : OnlineTest
{
    /// <summary>
    /// Read anew at each use, so after a second Enter() it gives the player loaded then and not the
    /// one from before the kill.
    /// </summary>
    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    [Fact]
    public void What_costs_nothing_comes_from_the_store()
    {
        Enter();
        Open(CompGUIWindow_Shop.TabType.Charge);
        Assert.Equal("Free", Game.TextOf("Wares/Ware/Cash"));
        // Counted before the click, so that the 100 gems of the ware are the only difference
        // expected.
        long gems = Count(AssetId.Asset_Gem);
        Game.Click("Wares/Ware/Buy");
        Assert.Equal(("Handful of Gems", "Free", "every week"), (Game.TextOf("Confirm/Name"), Game.TextOf("Confirm/Cash"), Game.TextOf("Confirm/Stock")));
        Buy();
        Assert.Equal(gems + 100, Count(AssetId.Asset_Gem));
        Assert.True(JPop.IsPopMessageRiseShow);
        Assert.Equal("All yours", Game.TextOf("Wares/Ware/Sold"));

        // The sold ware stays in view until the tab is left. Coming back by way of another tab
        // shows the next one.
        Open(CompGUIWindow_Shop.TabType.General);
        Open(CompGUIWindow_Shop.TabType.Charge);
        Assert.Equal("Pocketful of Gems", Game.TextOf("Wares/Ware/Name"));
    }

    [Fact]
    public void Who_looks_for_gems_and_has_taken_them_all_is_told_when_there_are_more()
    {
        Enter();
        CheatActionItem_Campaign_StageSuccess.Run(Player, JTimer.Get_UTCNow(), 40, 90);
        Open(CompGUIWindow_Shop.TabType.General);
        // The stock is emptied in the player's data, without any purchase, so no gems are handed
        // out and no panel opens on the way.
        foreach (DataShopItem item in Player.Get_SubPlayerData<SubPlayerData_Shop>().DataShopItem_Dic.Values)
            if (item.shopItemId.StartsWith("shop_item_gem_", StringComparison.Ordinal)) item.remainStock = 0;
        CompGUIWindowManager.Instance!.Open_ShopCharge("ShopItemGroup_Gem");
        Game.Frame();
        Assert.StartsWith("You have taken all the gems.", Game.TextOf("GemRegret/Words"));
        Assert.False(JPop.IsPopMessageShow);
    }

    [Fact]
    public void What_never_arrived_is_fetched_from_the_shelf()
    {
        Enter();
        Open(CompGUIWindow_Shop.TabType.Charge);
        // The wire falls silent before the purchase starts, and the game is killed only once a
        // message has been swallowed. Killed earlier, the purchase might not have got far enough
        // to be left pending.
        Wire.IsSilent = true;
        JDozaIAP.Instance.Initiate_PurchaseProduct("shop_item_gem_2", null, null);
        Online.Until(() => Wire.SilentCount > 0);
        Online.KillGame();
        // Must come before the second Enter(), which needs answers from the server to get into the
        // game.
        Wire.IsSilent = false;

        Enter();
        Open(CompGUIWindow_Shop.TabType.Charge);
        // Counted after the restart, so the 150 gems can only come from the fetch and not from
        // signing in.
        long gems = Count(AssetId.Asset_Gem);
        Game.Click("Wares/Fetch");
        Online.Until(static () => !JDozaIAP.Instance.IsExistPendingProduct());
        Game.Frame();
        Assert.Equal(gems + 150, Count(AssetId.Asset_Gem));
        // Find throws when there is no such node, which here proves that the button has gone with
        // the last pending product.
        Assert.Throws<InvalidOperationException>(() => Game.Find("Wares/Fetch"));
    }

    [Fact]
    public void A_game_that_starts_again_in_a_purchase_notices_pauses_again()
    {
        Enter();
        Open(CompGUIWindow_Shop.TabType.Charge);
        Game.Click("Wares/Ware/Buy");
        // Silenced only after the panel is open, so that the purchase itself stays unanswered and
        // the game is still in the middle of it when it is reset.
        Wire.IsSilent = true;
        Game.Click("Confirm/BuyPanel/Buy");
        Assert.False(JKernel.AllowOnApplicationPause);
        JKernel.ResetAll();
        Game.Wait(1);
        Assert.True(JKernel.AllowOnApplicationPause);
    }

    [Fact]
    public void A_basket_is_unpacked_and_a_dragon_in_it_joins_the_team()
    {
        Enter();
        Open(CompGUIWindow_Shop.TabType.Package);
        int team = Team();
        Game.Click("Package/Basket/Buy");
        Buy();
        Game.Wait(1);
        // Only active children count as goods received, as the list may hold hidden ones too.
        Assert.Equal(3, Game.Find("Received/Goods").Children.Count(static gain => gain.IsActive));
        Assert.Equal(team + 1, Team());
        Game.Click("Received/Confirm");
        Online.Flush();
    }

    [Fact]
    public void A_basket_that_comes_again_does_not_say_only_once()
    {
        Enter();
        CheatActionItem_Character_Add.Run(Player, JTimer.Get_UTCNow(), "Campaign_Neutral", "dragon_common_10");
        Open(CompGUIWindow_Shop.TabType.Package);
        Assert.Equal("only once", Game.TextOf("Package/Basket/Stock"));
        Game.Click("Package/Basket/Buy");
        Buy();
        Game.Wait(1);
        Game.Click("Received/Confirm");
        Game.Wait(1);

        Open(CompGUIWindow_Shop.TabType.General);
        Open(CompGUIWindow_Shop.TabType.Package);
        Assert.Equal("every month", Game.TextOf("Package/Basket/Stock"));
        // The second purchase is only opened and not confirmed, because the words in the panel are
        // all that is compared.
        Game.Click("Package/Basket/Buy");
        Assert.Equal("every month", Game.TextOf("Confirm/Stock"));
    }

    [Fact]
    public void Who_has_bought_all_baskets_still_comes_in_where_he_wanted()
    {
        Enter();
        Open(CompGUIWindow_Shop.TabType.Package);
        Assert.Equal(CompGUIWindow_Shop.TabType.Package, Shop.tabType);
        // Baskets are found through the tab of their group, so each one on the package tab is sold
        // out, whatever its id.
        foreach (DataShopItem basket in Player.Get_SubPlayerData<SubPlayerData_Shop>().DataShopItemGroup_Dic.Values
            .Where(static group => group.SubTableItem.shopTabType == ShopTabType.Package).SelectMany(static group => group.DataShopItem_List))
            basket.remainStock = 0;
        // Another window comes in between, so that the shop is opened anew and has to choose its
        // tab with nothing left to sell.
        Game.Open(WindowId.Empty);
        Open(CompGUIWindow_Shop.TabType.Package);
        Assert.Equal((CompGUIWindow_Shop.TabType.Package, true), (Shop.tabType, Game.Find("Package/Empty").IsActive));
    }

    [Fact]
    public void Once_all_that_is_free_was_fetched_the_tag_leaves_the_door_and_the_keeper_says_so()
    {
        Enter();
        CheatActionItem_Campaign_StageSuccess.Run(Player, JTimer.Get_UTCNow(), 40, 90);
        Open(CompGUIWindow_Shop.TabType.Package);
        (bool, string) before = See();
        // Only the wares paid with cash are emptied. The refresh that follows lets the game work
        // out the tag again from the changed stock.
        foreach (DataShopItem item in Player.Get_SubPlayerData<SubPlayerData_Shop>().DataShopItem_Dic.Values.Where(static item => item.UseCash))
            item.remainStock = 0;
        ActionItem_Shop_RefreshAll.Run(Player, JTimer.Get_UTCNow());
        Game.Frame();
        // The first pair was taken before the stock ran out, the second is taken here. See()
        // relies on exactly one of Greeting and Regret being active, since Single throws on none
        // or on both.
        Assert.Equal(((true, "All packed. One of them is still breathing."), (false, "I've never seen my shelves so tidy.")), (before, See()));

        (bool, string) See() => (
            Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_ShopEvent),
            Game.Find("Package").Children.Single(static part => part is { IsActive: true, Name: "Greeting" or "Regret" }).GetInChildren<Text>()!.text);
    }

    [Fact]
    public void Who_lacks_gems_is_led_to_them()
    {
        Enter();
        Open(CompGUIWindow_Shop.TabType.General);
        // Consumes exactly what is there, so the player stands at zero gems whatever he started
        // with.
        CheatActionItem_AssetCountable_Consume.Run(Player, JTimer.Get_UTCNow(), AssetId.Asset_Gem, Count(AssetId.Asset_Gem));
        Game.Click("General/Ware/Buy");
        Buy();
        // The panel stays open behind the question and closes only when the player is led away to
        // the gems.
        Assert.True(Shop.popBuyConfirm.IsActive);
        CheatActionItem_Campaign_StageSuccess.Run(Player, JTimer.Get_UTCNow(), 40, 90);
        Game.Wait(0.5);
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.5);
        Assert.Equal(CompGUIWindow_Shop.TabType.Charge, Shop.tabType);
        Assert.False(Shop.popBuyConfirm.IsActive);
    }

    [Theory]
    [InlineData(CompGUIWindow_Shop.TabType.General, "General/Ware/Buy")]
    [InlineData(CompGUIWindow_Shop.TabType.Package, "Package/Basket/Buy")]
    public void Nobody_pays_for_what_he_cannot_carry(CompGUIWindow_Shop.TabType p_TabType, string p_Ware)
    {
        Enter();
        Open(p_TabType);
        AssetMoney warmers = Player.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_SuperEggBoost)!;
        // Adding the whole maximum on top of what is already held leaves no room for another one,
        // even if the player began with none.
        CheatActionItem_AssetCountable_Add.Run(Player, JTimer.Get_UTCNow(), warmers.assetId, (int)warmers.MaxCount);
        long gems = Count(AssetId.Asset_Gem);
        Game.Click(p_Ware);
        Buy();
        // A refusal shows in three ways: the gems are untouched, a message rises and the panel
        // stays open for another choice.
        Assert.Equal((gems, true, true), (Count(AssetId.Asset_Gem), JPop.IsPopMessageRiseShow, Shop.popBuyConfirm.IsActive));
    }

    [Fact]
    public void A_promise_that_still_runs_is_renewed_only_after_a_question()
    {
        Enter();
        CheatActionItem_Campaign_StageSuccess.Run(Player, JTimer.Get_UTCNow(), 40, 90);
        CheatActionItem_AssetCountable_Add.Run(Player, JTimer.Get_UTCNow(), AssetId.Asset_Gem, 1000);
        Open(CompGUIWindow_Shop.TabType.Special);
        DataShopItem warmth = Player.Get_SubPlayerData<SubPlayerData_Shop>().Get_DataShopItem("shop_item_flat_rate_warmth")!;
        Shop.Open_PopBuyConfirm(warmth);
        Buy();
        Game.Wait(1);
        Game.Click("Received/Confirm");
        Game.Wait(1);
        // Read after the first purchase, so it holds the days still to run. If 7 are left, the
        // loop below ends at 14.
        int days = warmth.Get_RemainDailyPayDayCount(JTimer.Get_ServerLocalNow());

        Shop.Open_PopBuyConfirm(warmth);
        // Clicked directly and not through Buy(), because this purchase has to stop at a question
        // before it goes on.
        Game.Click("Confirm/BuyPanel/Buy");
        Game.Wait(0.5);
        Assert.True(JPop.IsPopWindowShow);
        Game.Click("JPopWindow/Confirm");
        Online.Until(() => warmth.Get_RemainDailyPayDayCount(JTimer.Get_ServerLocalNow()) == days + 7);
        Game.Frames(5);
    }

    [Fact]
    public void Who_has_signed_one_promise_can_sign_the_next()
    {
        Enter();
        CheatActionItem_Campaign_StageSuccess.Run(Player, JTimer.Get_UTCNow(), 40, 90);
        Open(CompGUIWindow_Shop.TabType.Special);
        Game.Click("Deed/Buy");
        Buy();
        Game.Wait(1);
        Game.Click("Received/Confirm");
        Game.Wait(1);
        Assert.Equal("All yours", Game.TextOf("Deed/Sold"));

        // As long as the tab stays open it shows the deed just signed. The next one appears after
        // a change of tabs.
        Open(CompGUIWindow_Shop.TabType.General);
        Open(CompGUIWindow_Shop.TabType.Special);
        Assert.Equal("Warm Mornings", Game.TextOf("Deed/Name"));
        Game.Click("Deed/Buy");
        Assert.True(Shop.popBuyConfirm.IsActive);
    }

    [Fact]
    public void Nothing_happens_to_a_purchase_whose_panel_has_closed()
    {
        Enter();
        Open(CompGUIWindow_Shop.TabType.Charge);
        Game.Click("Wares/Ware/Buy");
        Shop.Close_PopBuyConfirm();
        // Called directly, as there is no button left to click. Input must remain allowed, or the
        // player could touch nothing afterwards.
        Shop.Buy_ShopItem();
        Assert.True(JTouchInput.AllowUIInput);
    }

    /// <summary>
    /// Needs the windows that Enter() creates, so it cannot be used before it.
    /// </summary>
    private static CompGUIWindow_Shop Shop => CompGUIWindowManager.Instance!.Get_Window<CompGUIWindow_Shop>(WindowId.Shop)!;

    private static long Count(string p_AssetId) => Player.SubPlayerData_Asset.Get_Asset<AssetMoney>(p_AssetId)!.Count;

    private static int Team() =>
        Player.Get_SubPlayerData<SubPlayerData_Character>().Get_DataTeamPreset(TeamPresetId.Campaign)!.Count;

    private void Enter()
    {
        Online.IsForDevelopers = true;
        Online.StartGame();
        DOZAOrbelPlugin.InitPlugin();
        Online.Enter();
        // The shop sells through this store, so the windows are created only when it is ready.
        Online.Until(static () => JDozaIAP.IsInitialized);
        CompGUIWindowManager.Create();
    }

    private void Open(CompGUIWindow_Shop.TabType p_Tab)
    {
        // Set before the window opens, since the shop takes its first tab from this field.
        Shop.tabType = p_Tab;
        Game.Open(WindowId.Shop);
        Game.Wait(0.3);
    }

    private void Buy()
    {
        // The panel must already be open. Refused purchases end this wait as well, so callers
        // check the outcome themselves.
        Game.Click("Confirm/BuyPanel/Buy");
        Online.Until(static () => JTouchInput.AllowUIInput && !JPop.IsPopWaitingShow);
        Game.Frame();
    }
}
