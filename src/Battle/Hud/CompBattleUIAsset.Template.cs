/*
 * Builds the row of gold, gem and dragon stone counters at the upper right and hands them to the
 * component on the controller's node. The component binds them to the player's wealth when it is
 * created.
 */
namespace ROzuredura;

public sealed partial class CompBattleUIAsset
{
    /// <summary>In the same places as above an open screen.</summary>
    internal static void Add(Node p_Controller, Node p_Canvas)
    {
        Node gold = Counter(AssetId.Asset_Gold), gem = Counter(AssetId.Asset_Gem), stone = Counter(AssetId.Asset_DragonStone);
        p_Canvas.Add(
            new Node("Wealth", RectShape.Band(1, -16, 50, 18)) { new HorizontalList { spacing = 20, align = Align.UpperRight }, gold, gem, stone });
        // Covers the whole canvas, so it must let touches through; its purse is the icon inside
        // the gold counter.
        p_Canvas.Add(new Node("Coins", RectShape.Fill()) { new CoinFlight { purse = gold.Find("Icon")!, catchesTouches = false } });
        p_Controller.Add(new CompBattleUIAsset { goldIcon = gold, gemIcon = gem, dragonStoneIcon = stone });
    }

    private static Node Counter(string p_AssetId) => Kit.Wealth(p_AssetId, RectShape.Of(176, 50), out _, CompGUIHUD.Get_AddHandler(p_AssetId));
}
