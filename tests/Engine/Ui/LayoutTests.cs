/*
 * Checks the vertical, horizontal and grid lists, and the rectangles that follow their text. The
 * tests build a tree of nodes on a TestStage, let the layout settle by a frame or by SettleLayout,
 * and compare sizes and places with sums written out from padding, spacing and rows. Box makes a
 * plain child of known size, while LeftOf and TopsAndWidths turn pivot-based positions into
 * distances from the edges of the list.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Ui;

public class LayoutTests
{
    [Fact]
    public void Lists_skip_inactive_children_and_follow_their_content()
    {
        Node hidden = Box("b", 30);
        hidden.SetActive(false);
        using var test = new TestStage(new Node("List", RectShape.At(0, 1, 0, 0, 200, 0))
        {
            new VerticalList { spacing = 10, padding = new(5, 20, 5, 8), fitsContent = true, fillsAcross = true },
            Box("a", 50), hidden, Box("c", 40),
            new Node("free", RectShape.Fill().Free()),
        });
        Node list = test.Canvas.Find("List")!;
        // Padding above, a, one spacing, c and padding below make 128. The inactive child adds
        // neither its height nor a second spacing.
        Assert.Equal(new Vector2(200, 20 + 50 + 10 + 40 + 8), list.Rect!.Size);
        // c begins at -(20 + 50 + 10) = -80. The width is 200 less 5 on either side, while the
        // free node is left out of the list and keeps the full 200 from the very top.
        Assert.Equal([(-20, 190), (-80, 190), (0, 200)], TopsAndWidths(list, "a", "c", "free"));

        hidden.SetActive(true);
        // Only the height of 70 survives: fillsAcross sets the width back to 190.
        list.Find("a")!.Rect!.SetSize(new(10, 70));
        // Settles the list at once, without a frame, so the new sizes can be read on the next
        // line.
        list.SettleLayout();
        Assert.Equal(20 + 70 + 10 + 30 + 10 + 40 + 8, list.Rect.Size.Y);
        Assert.Equal([(-20, 190), (-100, 190), (-140, 190)], TopsAndWidths(list, "a", "b", "c"));
    }

    [Fact]
    public void A_panel_grows_with_a_list_and_a_text_inside_it()
    {
        var text = new Text { fitsHeight = true, text = "one line" };
        using var test = new TestStage(new Node("Panel", RectShape.Of(300, 10))
        {
            new VerticalList { fitsContent = true, fillsAcross = true, padding = 10 },
            new Node("Text", RectShape.Of(10, 10)) { text },
            new Node("Cells", RectShape.Of(10, 10))
            {
                new GridList { cellSize = new(100, 40), spacing = new(0, 5), fitsContent = true },
                Box("1", 1), Box("2", 1), Box("3", 1),
            },
        });
        Node panel = test.Canvas.Find("Panel")!;
        float line = text.PreferredSize.Y;
        // Padding takes 20 of the width of 300, and the remaining 280 hold two cells of 100. Three
        // cells need two rows: 40 + 5 + 40 = 85.
        Assert.Equal(20 + line + 85, panel.Rect!.Size.Y, 0.01);

        text.text = "one line\nand a second\nand a third";
        test.Frame();
        Assert.Equal(20 + 3 * line + 85, panel.Rect.Size.Y, 0.01);
        panel.Find("3")!.SetActive(false);
        test.Frame();
        // Two cells are left, which fit in one row of 40, so the panel must shrink as well as
        // grow.
        Assert.Equal(20 + 3 * line + 40, panel.Rect.Size.Y, 0.01);
    }

    [Fact]
    public void A_list_that_fills_has_the_last_word_on_the_breadth_of_one_that_fits()
    {
        using var test = new TestStage(new Node("Panel", RectShape.Of(300, 10))
        {
            new VerticalList { fitsContent = true, fillsAcross = true },
            new Node("Lines", RectShape.Of(10, 10)) { new VerticalList { fitsContent = true }, Box("1", 20) },
            new Node("Cells", RectShape.Of(10, 10)) { new GridList { cellSize = new(100, 40), columns = 2, fitsContent = true }, Box("2", 1) },
        });
        List<string> complaints = [];
        test.Stage.Log.Written += (_, text) => complaints.Add(text);
        // The inner list would now fit itself to a breadth of 50 while the outer one wants 300.
        // The log is listened to beforehand, so a complaint about the two disagreeing would be
        // caught.
        test.Canvas.Find("Lines")!.Children[0].Rect!.SetSize(new(50, 30));
        test.Frame();
        Assert.Empty(complaints);
        // The outer list wins across, and each inner list keeps its own height: 30 from the box,
        // 40 from one row of cells.
        Assert.Equal([new(300, 30), new(300, 40)], test.Canvas.Find("Panel")!.Children.Select(static child => child.Rect!.Size));
    }

    [Theory]
    [InlineData(Align.UpperLeft, 0, 60)]
    [InlineData(Align.Center, 45, 105)]
    [InlineData(Align.LowerRight, 90, 150)]
    public void Children_stand_where_the_alignment_says(Align align, float first, float second)
    {
        using var test = new TestStage(new Node("List", RectShape.Of(200, 50))
        {
            new HorizontalList { align = align, spacing = 10, columnWidth = 50 }, Box("a", 50), Box("b", 50),
        });
        Node list = test.Canvas.Find("List")!;
        // Two columns of 50 and a spacing of 10 take 110 of 200. The 90 left over lie behind, half
        // on each side or in front, giving 0, 45 or 90; the second child stands 60 further on.
        Assert.Equal([first, second], new[] { "a", "b" }.Select(name => LeftOf(list, list.Find(name)!)));
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 55)]
    public void A_last_row_that_is_not_full_begins_below_the_first_or_stands_in_the_middle(bool alignsLastRow, float last)
    {
        using var test = new TestStage(new Node("Cells", RectShape.Of(210, 100))
        {
            new GridList { cellSize = new(100, 40), spacing = new(10, 0), align = Align.Upper, alignsLastRow = alignsLastRow }, Box("1", 1), Box("2", 1), Box("3", 1),
        });
        Node list = test.Canvas.Find("Cells")!;
        // Two cells and their spacing fill the width of 210, so the third is alone in its row: at
        // 0, or at (210 - 100) / 2 = 55 in the middle.
        Assert.Equal([0, 110, last], new[] { "1", "2", "3" }.Select(name => LeftOf(list, list.Find(name)!)));
    }

    /// <summary>Widths that are no whole numbers once broke "50" in two.</summary>
    [Fact]
    public void A_rectangle_that_follows_its_words_keeps_them_in_one_line()
    {
        // Thirty font sizes, 14 to 43, give many different fractional widths.
        Text[] numbers = [.. Enumerable.Range(14, 30).Select(static size => new Text { text = "50", style = new() { Size = size }, fitsWidth = true })];
        var row = new Node("Row", RectShape.Of(2000, 50)) { new HorizontalList() };
        foreach (Text number in numbers) row.Add(new Node("Number", RectShape.Of(100, 50)) { number });
        using var test = new TestStage(row);
        // The height tells the number of lines: 1.9 times the font size leaves room for one line,
        // while a broken "50" would need two.
        Assert.All(numbers, static number => Assert.InRange(number.PreferredSize.Y, 1, number.fontSize * 1.9f));
    }

    [Fact]
    public void A_rectangle_follows_its_words_also_when_somebody_measures_them_first()
    {
        var words = new Text { text = "a", fitsWidth = true };
        using var test = new TestStage(new Node("Words", RectShape.Of(100, 50)) { words });
        test.Frame();
        words.text = "much longer than before";
        // Measuring between the change and the frame is the point here: it must not use up the
        // notice that the rectangle still has to be resized.
        float width = words.PreferredSize.X;
        test.Frame();
        Assert.Equal(width, words.Node.Rect!.Size.X, 0.5f);
    }

    [Fact]
    public void A_frame_in_which_nothing_changed_allocates_nothing()
    {
        var rows = new Node("Rows", RectShape.Fill()) { new VerticalList { rowHeight = 4 } };
        for (int i = 0; i < 200; i++) rows.Add(new Node($"{i}", RectShape.Of(100, 4)) { new Image(), new Button(), new Text { text = "x" } });
        using var test = new TestStage(rows);
        Assert.Equal(0, Allocation.LeastOf(() => test.Frame(10)));
    }

    private static Node Box(string name, float height) => new(name, RectShape.Of(60, height));

    /// <summary>
    /// A local position is that of the pivot, and Min leads from the pivot to the lower left
    /// corner. With a list from -100 to 100 and a child 50 wide whose pivot is its middle at -75:
    /// -75 - 25 + 100 = 0.
    /// </summary>
    private static float LeftOf(Node list, Node child) => child.LocalPosition.X + child.Rect!.Min.X - list.Rect!.Min.X;

    /// <summary>
    /// Measures from the upper edge of the list to that of the child; Y grows upwards, so lower
    /// children have negative tops. The query is lazy and reads the nodes only when it is
    /// enumerated, so use it before the layout changes again.
    /// </summary>
    private static IEnumerable<(float Top, float Width)> TopsAndWidths(Node list, params string[] names) => names.Select(name =>
    {
        Node child = list.Find(name)!;
        return (child.LocalPosition.Y + child.Rect!.Min.Y + child.Rect.Size.Y - list.Rect!.Min.Y - list.Rect.Size.Y, child.Rect.Size.X);
    });
}
