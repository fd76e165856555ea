/*
 * Tests the views that show an asset's name, count, price state and ticket state. Most tests build
 * a bare node through Show, hand it an asset with Set and read the shared text or the active
 * nodes; the last one opens a real window. Several change the asset after Set to prove that a view
 * follows it without being set again. The constructor has to log in first, since the assets come
 * from the player's data.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.Assets;

public sealed class AssetViewTests : GameTest
{
    /// <summary>
    /// Show places this text on the node and Says ties a colour to it, so one object reveals both
    /// wording and state. The test framework creates a new instance for each case, which keeps
    /// cases apart.
    /// </summary>
    private readonly Text _words = new();

    public AssetViewTests() => RichPlayer.LogIn(GameContent.Load("English"));

    private SubPlayerData_Asset Wallet => Game.PlayerData.SubPlayerData_Asset;

    /// <summary>
    /// A selective view drops the number for gold but keeps it for the ticket. The other flag drops
    /// it only when the count is 1.
    /// </summary>
    [Theory]
    [InlineData(AssetId.Asset_Gold, 500, false, false, "Gold 500")]
    [InlineData(AssetId.Asset_Gold, 1, false, true, "Gold")]
    [InlineData(AssetId.Asset_Gold, 500, true, false, "Gold")]
    [InlineData(AssetId.Asset_DealBossTicket, 2, true, true, "Duel Letter 2")]
    public void A_number_stands_only_where_it_says_something(string p_AssetId, long p_Count, bool p_IsSelective, bool p_HidesOne, string p_Text)
    {
        Show(new CompGUIViewAssetNameAndCount { nameAndCountText = _words, isSelective = p_IsSelective, isHideCountIfOne = p_HidesOne })
            .Set<Asset>(Create(p_AssetId, p_Count));
        Assert.Equal(p_Text, _words.text);
    }

    [Fact]
    public void A_price_is_met_as_soon_as_the_player_has_that_much()
    {
        AssetCountable souls = Wallet.Get_Asset<AssetCountable>(AssetId.Asset_DragonSoul)!;
        // One short of the price of 30. Adding a single soul must change the colour, which also
        // shows that an equal amount is enough.
        souls.Apply_Set(29);
        Node price = Show(new CompGUIViewEnoughCost { enoughState = Says(Color.White), notEnoughState = Says(Color.Black) });
        price.Set<Asset>(Create(AssetId.Asset_DragonSoul, 30));
        Assert.Equal(Color.Black, _words.color);
        souls.Apply_Add(1, out _);
        Assert.Equal(Color.White, _words.color);
    }

    [Theory]
    [InlineData(0, "0/2", true, true)]
    [InlineData(1, "1/2", false, true)]
    [InlineData(2, "2/2", false, false)]
    [InlineData(5, "5/2", false, false)]
    public void Tickets_come_by_themselves_up_to_a_number(int p_Count, string p_Text, bool p_IsEmpty, bool p_IsComing)
    {
        Node none = new("None"), some = new("Some"), coming = new("Coming"), full = new("Full");
        AssetEnergy ticket = Wallet.Get_Asset<AssetEnergy>(AssetId.Asset_DealBossTicket)!;
        // Starts one too high so that the consumption after Set brings the count to the expected
        // number. For 2 it goes from 3 to 2, and the view has to notice the change.
        ticket.Apply_Set(p_Count + 1);
        Show(
            new CompGUIViewAssetEnergyCountAndMaxCountByTime { text = _words },
            new CompGUIViewAssetCountState { zeroState = Kit.Only([none, some], none), positiveState = Kit.Only([none, some], some) },
            new CompGUIViewAssetEnergyState { normalState = Kit.Only([coming, full], coming), fullCountByTimeState = Kit.Only([coming, full], full) })
            .Set<Asset>(ticket);
        ticket.Apply_Consume(1);
        // The ticket counts as coming only below 2. A count above that, such as 5, is kept and
        // shown as "5/2".
        Assert.Equal((p_Text, p_IsEmpty, p_IsComing), (_words.text, none.ActiveSelf, coming.ActiveSelf));
    }

    [Fact]
    public void Only_a_dragon_has_stars_and_a_frame_of_its_own()
    {
        Node card = Kit.AssetCard();
        Game.Stage.Add(card);
        // The same card is reused with the dragon first, so the star and the frame must be hidden
        // again for the assets after it.
        foreach ((string id, bool isDragon) in (ReadOnlySpan<(string, bool)>)
            [("Asset_dragon_fire_epic_kiln_0", true), (AssetId.Asset_Gold, false), (AssetId.Asset_Gem, false)])
        {
            card.Set<Asset>(Create(id, 3));
            Assert.Equal((isDragon, isDragon), (card.Find("Star")!.ActiveSelf, card.Find("Bg")!.ActiveSelf));
        }
    }

    [Fact]
    public void The_street_of_the_bosses_counts_what_came_from_there()
    {
        // Set before the window opens. The third child of the list is expected to be this essence,
        // with its count grouped in thousands.
        Wallet.Get_Asset<AssetCountable>("Asset_WaterEssence")!.Apply_Set(1234);
        CompGUIWindowManager.Create();
        Game.Open(WindowId.BossAttributeSelect);
        Assert.Equal("1,234", Game.Find("Essences").Children[2].Find("Count")!.Get<Text>()!.text);
    }

    /// <summary>
    /// Makes an asset apart from the wallet, so a price of 30 leaves the player's own amount alone.
    /// </summary>
    private AssetCountable Create(string p_AssetId, long p_Count) => AssetCountable.Create_Asset(p_AssetId, p_Count, Game.PlayerData)!;

    private GUIState Says(Color p_Color) => new() { { _words, p_Color } };

    /// <summary>
    /// Returns the node with its views already on the stage, so that the caller can set the asset
    /// in the same expression.
    /// </summary>
    private Node Show(params ReadOnlySpan<Component> p_Views)
    {
        Node node = new Node("Views", RectShape.Fill()) { _words }.With(p_Views);
        Game.Stage.Add(node);
        return node;
    }
}
