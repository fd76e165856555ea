/*
 * Checks how a scroll view moves its content by drag, wheel and code, and how it comes to rest.
 * List builds a window of 300 by 300 over rows 40 high and settles it before handing over the
 * stage, which the test disposes. The normalized position is 1 at the top and 0 at the bottom, and
 * motion after the input goes on frame by frame, so the tests run frames before they read the
 * result.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Ui;

public class ScrollViewTests
{
    [Fact]
    public void A_flick_coasts_on_slows_down_and_stops_at_exactly_zero()
    {
        (TestStage test, ScrollView scroll) = List(100);
        using (test)
        {
            Assert.Equal(1, scroll.normalizedPosition.Y);
            test.Pointer.Drag("Window", new(0, 150), frames: 5);
            float released = scroll.velocity.Y, place = scroll.normalizedPosition.Y;
            Assert.InRange(released, 500, 5000);
            test.Frame(30);
            Assert.InRange(scroll.velocity.Y, 1, released);
            Assert.True(scroll.normalizedPosition.Y < place);
            test.Frame(600);
            // An exact zero, not merely a small number: the coasting must really end.
            Assert.Equal(0, scroll.velocity.Y);
        }
    }

    [Fact]
    public void Pulled_beyond_its_end_the_content_gives_and_swings_back()
    {
        (TestStage test, ScrollView scroll) = List(100);
        using (test)
        {
            Vector2 at = test.Pointer.Find("Window").CenterOnScreen();
            test.Pointer.Press(at);
            test.Pointer.Move(at - new Vector2(0, 200));
            // The content is 4000 high and the window 300, so 1 stands for 3700 units of travel;
            // the range allows about 4 to 370 units beyond the top.
            Assert.InRange(scroll.normalizedPosition.Y, 1.001f, 1.1f);
            test.Pointer.Release(at - new Vector2(0, 200));
            test.Frame(120);
            // After the release the content lands exactly on its end and has no speed left.
            Assert.Equal((1, 0), (scroll.normalizedPosition.Y, scroll.velocity.Y));
        }
    }

    [Fact]
    public void Wheel_and_code_scroll_and_every_move_is_told()
    {
        (TestStage test, ScrollView scroll) = List(100);
        using (test)
        {
            int told = 0;
            scroll.onValueChanged.Add(_ => told++);
            test.Frame();
            // A frame without movement must tell nothing, or the count below would prove little.
            Assert.Equal(0, told);
            test.Pointer.Wheel("Window", -1);
            test.Frame(120);
            // At the top the content stands at 150, half the height of the window, so the
            // difference is the way scrolled by one notch.
            Assert.InRange(scroll.content.LocalPosition.Y - 150, 90, 120);
            // The wheel moves the content over several frames, and the listener hears of the steps
            // between.
            Assert.True(told > 5);

            Node row = test.Pointer.Find("Row50");
            scroll.ScrollTo(row);
            Assert.Equal(test.Pointer.Find("Window").CenterOnScreen().Y, row.CenterOnScreen().Y, 0.1);
            scroll.ScrollTo(test.Pointer.Find("Row99"));
            // The last row cannot reach the middle without leaving a gap below it, so the view
            // stops at its lower end.
            Assert.Equal(0, scroll.normalizedPosition.Y, 0.0001);
            scroll.normalizedPosition = new(0, 1);
            // Compares two upper edges: 150 above the middle of the window and 20 above the middle
            // of the first row.
            Assert.Equal(test.Pointer.Find("Window").ToScreen(new(0, 150)).Y, test.Pointer.Find("Row0").ToScreen(new(0, 20)).Y, 0.1);
        }
    }

    [Fact]
    public void A_content_that_fits_stays_at_the_top()
    {
        (TestStage test, ScrollView scroll) = List(3);
        using (test)
        {
            test.Pointer.Drag("Window", new(0, 100));
            test.Frame(120);
            // Three rows make 120, less than the window of 300, so there is nowhere to scroll and
            // the content returns to its start.
            Assert.Equal((1, 150), (scroll.normalizedPosition.Y, scroll.content.LocalPosition.Y));
        }
    }

    private static (TestStage, ScrollView) List(int count)
    {
        var content = new Node("Content", RectShape.Band(1, 0, 0)) { new VerticalList { rowHeight = 40, fitsContent = true, fillsAcross = true } };
        for (int i = 0; i < count; i++) content.Add(new Node($"Row{i}", RectShape.Of(100, 40)));
        var scroll = new ScrollView { content = content };
        var test = new TestStage(new Node("Window", RectShape.Of(300, 300)) { new UiClip(), scroll, content });
        // The list sizes and places its rows during frames; without these the tests would start
        // from a content that has not settled.
        test.Frame(2);
        return (test, scroll);
    }
}
