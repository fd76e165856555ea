/*
 * Plays the artifact tab of the search against a connected server, from buying finds to searching
 * again. The constructor enters the game, gives tickets and gems, opens the window and then turns
 * to the tab, so each test starts with finds on the table. Tests compare what the player data
 * holds with what the screen shows. Finds reads the active finds afresh, and Click_Find picks one
 * of them by its place.
 */
using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Screens.Search;

/// <summary>Old things on the table, with a server in reach.</summary>
public sealed class AtticTests : OnlineTest
{
    public AtticTests()
    {
        Online.IsForDevelopers = true;
        Online.StartGame();
        Online.Enter();
        Give(Search.SearchTicketAssetId, 5);
        Give(AssetId.Asset_Gem, 5000);
        Game.Open(WindowId.Search);
        Game.Wait(1);
        Game.Click(CompGUIHUD.Instance.TabGroup.Get_TabButton(1).Node);
        Game.Wait(2);
    }

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_SearchArtifact Search => Player.Get_SubPlayerData<SubPlayerData_SearchArtifact>();
    private static SubPlayerData_Artifact Cabinet => Player.Get_SubPlayerData<SubPlayerData_Artifact>();
    private static long Gems => Player.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_Gem)!.Count;

    [Fact]
    public void One_thing_costs_its_price_and_the_rest_less()
    {
        long gems = Gems;
        Click_Find(0, "Buy/Free");
        Game.Wait(0.5);
        Game.Click("PurchaseConfirm/Take");
        // The first find is free: the gems stay as they were, while the offer counts as bought
        // both in the data and on the screen.
        Assert.Equal((gems, true, true), (Gems, Search.SellItem_List[0].isPurchase, Finds()[0].Find("Taken")!.ActiveSelf));

        int price = (int)Search.SellItem_List[1].Get_PriceAsset(false)!.Count;
        Click_Find(1, "Buy/Cost");
        Game.Wait(0.5);
        Game.Click("PurchaseConfirm/Buy");
        // Arguments are evaluated from left to right, so the expected value still uses the old
        // amount; only then does gems take the new one for the next step.
        Assert.Equal(gems - price, gems = Gems);

        long rest = Search.Get_PurchaseAllPriceAsset()!.Count;
        Assert.Equal($"{rest:n0}", Game.TextOf("Lot/Prices"));
        Buy_All();
        // Two finds were bought one by one and the rest as a lot, so all four offers are now taken
        // and the lot's price has been paid once.
        Assert.Equal((gems - rest, 4), (Gems, Search.SellItem_List.Sum(static offer => offer.isPurchase ? 1 : 0)));
        Assert.Equal(4, Cabinet.dataArtifact_Dic.Values.Sum(static artifact => artifact.count));
        // With nothing left to buy, the button must not open another question.
        Game.Click("Lot");
        Game.Wait(0.5);
        Assert.False(JPop.IsPopWindowShow);
    }

    [Fact]
    public void Every_third_search_tells_the_server_what_has_been_played()
    {
        Search._totalSearchCount = 3;
        // The searches start from totals of 3, 4, 5 and 6, so the first and the last are the ones
        // divisible by three.
        foreach (bool isTold in new[] { true, false, false, true })
        {
            (long searches, int asked) = (Search.TotalSearchCount, Wire.Asked.Count);
            Game.Click("Onward/Search");
            Game.Wait(0.4);
            // A question may come up before the search and has to be answered, or the total would
            // never rise.
            if (JPop.IsPopWindowShow) Game.Click("JPopWindow/Confirm");
            Online.Until(() => Search.TotalSearchCount > searches && !JPop.IsPopWaitingShow);
            Assert.False(isTold && CompBattleController.Instance != null && Wire.Asked.Count == asked);
            Game.Wait(2);
        }
        // Five tickets less four searches leave one.
        Assert.Equal("1", Game.TextOf("Ticket/Count"));
    }

    /// <summary>The first finds would be gone before anybody has seen them, and a ticket with them.</summary>
    [Fact]
    public void A_double_click_searches_once()
    {
        // With every find marked as bought there is nothing to lose, so the first click searches
        // at once without a question.
        foreach (DataArtifactSellItem offer in Search.SellItem_List) offer.isPurchase = true;
        long searches = Search.TotalSearchCount;
        Game.Click("Onward/Search");
        Game.Wait(0.2);
        Vector2 point = Game.Find("Onward/Search").CenterOnScreen();
        // The second click is made from a raw press and release, a frame apart, to land on the
        // button while the first search is still recent.
        Game.Stage.Input.Push(InputRecord.Pressed(point));
        Game.Frame();
        Game.Stage.Input.Push(InputRecord.Released(point));
        Game.Wait(2);
        Assert.Equal((searches + 1, false), (Search.TotalSearchCount, JPop.IsPopWindowShow));
    }

    [Fact]
    public void What_the_player_has_already_is_seen_from_close()
    {
        string id = Search.SellItem_List[2].assetArtifact.ArtifactId;
        // Added straight to the cabinet without buying, so the panel has to show the count the
        // player owns.
        Cabinet.Get_DataArtifact(id)!.Apply_Add(7);
        Game.Click(Finds()[2].Find("Cushion")!.Parent!);
        Game.Wait(0.5);
        Assert.Equal("7", Game.TextOf("ArtifactInfo/Count"));
        Game.Press(Key.Escape);
        // Find throws when there is no such node, which proves that Escape has closed the panel.
        Assert.Throws<InvalidOperationException>(() => Game.Find("ArtifactInfo"));
    }

    private void Buy_All()
    {
        Game.Click("Lot");
        Game.Wait(0.5);
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.5);
    }

    private void Click_Find(int p_Index, string p_Path)
    {
        // All finds have the same names inside, so the path is walked from the chosen one and not
        // from the whole stage.
        Node node = Finds()[p_Index];
        foreach (string name in p_Path.Split('/')) node = node.Find(name)!;
        Game.Click(node);
    }

    private List<Node> Finds() => Game.Find("Finds").Get<CompElementGroup>()!.Get_Element_List(p_IncludeDeactive: false);

    private static void Give(string p_AssetId, int p_Count) => CheatActionItem_AssetCountable_Add.Run(Player, JTimer.Get_UTCNow(), p_AssetId, p_Count);
}
