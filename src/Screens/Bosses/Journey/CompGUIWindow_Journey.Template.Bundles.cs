/*
 * Builds the rows of bundles used in the window's foot and in the list of milestones. Bundles
 * returns the node and hands out its view, so that each caller can choose between live player data
 * and fixed numbers from the table.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_Journey
{
    /// <summary>The better the rating, the finer the cloth.</summary>
    private static readonly string[] _cloths = ["Stone", "Amber", "Leaf", "Sky", "Rose", "Gold"];

    /// <summary>The bundles of a rating: closed ones, and the places of those that were opened.</summary>
    private static Node Bundles(RectShape p_Rect, float p_Size, float p_Spacing, out CompGUIViewJourneyRatingReward o_View)
    {
        // The outlines are bundles in the Night cloth, whatever the rating; only the full ones
        // change with it.
        CompElementGroup empty = new() { template = () => Bundle("Night") }, full = new();
        o_View = new()
        {
            rewardMarkEmptyGroup = empty, rewardMarkGroup = full,
            rewardMarkTemplates = [.. Enumerable.Range(0, 12).Select(i => (Func<Node>)(() => Bundle(_cloths[i / 2])))],
        };
        // Both rows share the same rectangle, size and spacing, so each full bundle falls on an
        // outline. With a rewardCount of 3 and one left to open, the first place is full and two
        // outlines remain. Foot looks up the name "Full".
        return new("Bundles", p_Rect) { o_View, Row("Empty", empty), Row("Full", full) };

        Node Bundle(string p_Cloth) => Kit.Icon("Bundle", RectShape.Of(p_Size, p_Size), $"icon/swap-bag/{p_Cloth}");

        Node Row(string p_Name, CompElementGroup p_Group) =>
            new(p_Name, RectShape.Fill()) { new HorizontalList { spacing = p_Spacing, align = Align.Left }, p_Group };
    }

    /// <summary>What waits at home once all three roads have passed a milestone.</summary>
    private static Node Milestones()
    {
        // Two cells of 288 and the gap of 16 make up the list's width of 592.
        var list = new Node("List", RectShape.Of(592, 10)) { new GridList { cellSize = new(288, 76), spacing = new(16, 10), columns = 2, fitsContent = true } };
        foreach (SubTableItem_JourneyRating row in JTableManager.RootTable!.Get_SubTable<SubTable_JourneyRating>().tableItem_Dic.Values)
        {
            // Both counts are the row's rewardCount, so each milestone shows all its bundles
            // unopened. usePlayerData stays false, which keeps a refresh from replacing these
            // numbers with the player's.
            Node bundles = Bundles(RectShape.Fill(74, 8, 8, 12), 54, -4, out CompGUIViewJourneyRatingReward view);
            (view.isOpen, view.markIndex, view.rewardCount, view.gettableCount) = (true, row.index, row.rewardCount, row.rewardCount);
            list.Add(new Node("Milestone", RectShape.Of(288, 76))
            {
                new Image { spriteName = "Panel_RowDark", catchesTouches = false }, bundles,
                Kit.Icon("Sign", RectShape.At(0, 0.5f, 8, 2, 62, 62), "icon/wooden-sign/Amber").With(
                    Kit.Label("Number", RectShape.Fill(0, 4, 0, 22), out view.ratingText, Kit.SignStyle)),
            });
        }
        return Kit.Pop("Milestones", Str_UI_Journey_Milestones, list);
    }
}
