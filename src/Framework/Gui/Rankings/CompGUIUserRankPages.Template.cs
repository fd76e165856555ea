/*
 * Builds the paged ranking: a scrolled stack of rows over a band with the page number between two
 * buttons. The row group, scroll view, text and buttons all go into the CompGUIUserRankPages
 * component, which fills the rows and turns the pages.
 */
namespace ROzuredura;

public sealed partial class CompGUIUserRankPages
{
    private const float TurnerHeight = 50;

    /// <summary>The rows over a line on which one turns the pages.</summary>
    internal static Node Create(
        string p_Name, RectShape p_Rect, Func<Node> p_Row, out CompGUIUserRankPages o_Pages, params ReadOnlySpan<Node> p_BesideTurner)
    {
        var rows = new CompElementGroup { template = p_Row };
        var pages = o_Pages = new() { userRankViewGroup = rows };
        Node list = Kit.Stack("Rows", 5, new(10, 4, 16, 8)).With(rows);
        // The scroll area stops TurnerHeight above the bottom, so that no row lies under the band.
        // Nodes from p_BesideTurner are added before the Previous button.
        return new(p_Name, p_Rect)
        {
            pages, Kit.Scroll(RectShape.Fill(0, 0, 0, TurnerHeight), list, out pages.scroll),
            new Node("Turner", RectShape.Band(0, 0, TurnerHeight))
            {
                new HorizontalList { spacing = 14, align = Align.Center },
            }.With(p_BesideTurner).With(
                Turn("Previous", -90, pages.prevPageButton = new()),
                Kit.Label("Page", RectShape.Of(64, 44), out pages.currentPageNumText, Kit.TitleStyle with { Size = 26 }),
                Turn("Next", 90, pages.nextPageButton = new())),
        };
    }

    /// <summary>
    /// One arrow picture serves both ways, turned by -90 or 90. What a click does is attached in
    /// WhenCreated.
    /// </summary>
    internal static Node Turn(string p_Name, float p_Angle, Button p_Button) => new(p_Name, RectShape.Of(64, 46))
    {
        new Image { spriteName = "Button_Violet" }, p_Button,
        Kit.Icon("Arrow", RectShape.At(0.5f, 0.5f, 0, 3, 26, 26), "icon/plain-arrow/Silver", p_Angle),
    };
}
