/*
 * Checks the chances shown for dragons in two ways. The first test builds a small chart by hand
 * from four dragons and reads its rows after Refresh, so it needs no window. The second opens the
 * real search window and sums the percentages of each list there.
 */
using System.Globalization;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Screens;

public sealed class ChanceTests : DragonScreenTest
{
    private static readonly DragonChanceData[] _four =
    [
        new(Kiln + 0, 0), new(Moth + 0, 0), new(Tidebell + 0, 0), new(Drizzle + 0, 0),
    ];

    [Theory]
    [InlineData(0, "18.75%", "18.75%")]
    [InlineData(1, "30.00%", "15.00%")]
    [InlineData(4, "30.00%", "30.00%")]
    public void Dragons_share_what_nobody_has_for_himself(int fixedCount, string first, string last)
    {
        // The cases share out 75%. With none fixed each dragon gets 75 / 4 = 18.75; with one fixed
        // at 30 the other three get 45 / 3 = 15; with four fixed each keeps its 30 and nothing is
        // shared.
        var rows = new CompElementGroup { template = static () => new("Row") { new Node("ChanceText") { new Text() } } };
        var chart = new CompGUIDragonChanceChartPerRarity
        {
            itemGroup = rows, dragonChanceDataArray = _four, fixedDragonChanceDataArray = [.. _four.Take(fixedCount).Select(static dragon => dragon with { chance = 30 })],
        };
        Game.Stage.Add(new Node("Chart") { chart, rows });
        chart.Refresh();
        string[] shown = [.. rows.Get_Element_List(true).Select(static row => row.Find("ChanceText")!.Get<Text>()!.text)];
        Assert.Equal((4, first, last), (shown.Length, shown[0], shown[^1]));
    }

    [Theory]
    [InlineData("Wild")]
    [InlineData("Attic")]
    public void Every_list_adds_up_to_everything(string tab)
    {
        Game.Open(WindowId.Search);
        if (tab == "Attic") Game.Click(CompGUIHUD.Instance.TabGroup.Get_TabButton(1).Node);
        Game.Wait(1);
        Game.Click("Odds");
        Game.Wait(0.5);
        foreach (Node list in Game.Find("Chances/List").Children.Where(static part => part.Name is "Dragons" or "Artifacts"))
        {
            List<Text> texts = [];
            list.GetAllInChildren(texts);
            // The texts are rounded, so their sum may miss 100 a little.
            Assert.Equal(100, Sum(texts, "Chance"), tolerance: 0.4);
            Assert.Equal(100, Sum(texts, "ChanceText"), tolerance: 0.4);
        }
    }

    private static double Sum(List<Text> p_Texts, string p_Name) =>
        p_Texts.Where(text => text.Node.Name == p_Name).Sum(static text => double.Parse(text.text.TrimEnd('%'), CultureInfo.CurrentCulture));
}
