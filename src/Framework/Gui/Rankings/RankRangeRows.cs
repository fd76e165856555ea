/*
 * Builds a list of rank ranges with their rewards. The CompGUIViewRankRangeRowGroup gets the
 * element group and the range id, while Row supplies each line with its text, its asset cards and
 * its two looks.
 */
namespace ROzuredura;

/// <summary>What each place of a ranking earns.</summary>
internal static class RankRangeRows
{
    public static Node Create(string p_RankRangeId)
    {
        CompElementGroup rows = new() { template = Row };
        // The height of 10 is only a start, as the list fits itself to its rows.
        return new("Ranks", RectShape.Of(0, 10))
        {
            new VerticalList { spacing = 4, fillsAcross = true, fitsContent = true }, rows,
            new CompGUIViewRankRangeRowGroup { elementGroup = rows, rankRangeId = p_RankRangeId },
        };
    }

    private static Node Row()
    {
        Image back = new() { spriteName = "Panel_Row" };
        CompGUIViewRankRangeRow view = new() { normalState = Kit.Looks(back, "Panel_Row"), currentRankState = Kit.Looks(back, "Button_Gold") };
        CompElementGroup assets = new() { template = static () => Kit.AssetCard(64) };
        // The asset group works on the same element group that stands beside it in the Assets
        // node. Four cards of 64 with three gaps of 6 take 274 of the 280 there.
        view.rewardAssetGroup = new() { assetIconGroup = assets };
        return new("Range", RectShape.Of(0, 76))
        {
            back, view,
            Kit.Label("Ranks", RectShape.Fill(20, 6, 300, 12), out view.rankRangeText, Kit.BodyStyle with { Size = 24, AlignX = 0, SmallestSize = 14 }),
            new Node("Assets", RectShape.At(1, 0.5f, -12, 2, 280, 64)) { new HorizontalList { spacing = 6, align = Align.Right }, assets, view.rewardAssetGroup },
        };
    }
}
