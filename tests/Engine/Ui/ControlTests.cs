/*
 * Checks a slider, a toggle group and a dropdown by way of a simulated pointer. A test builds its
 * nodes, hands them to a TestStage that lives until the test ends, then clicks or drags and
 * compares the state of the controls. Where a list records values, it is attached before the first
 * input, so it holds the whole sequence.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Ui;

public class ControlTests
{
    [Fact]
    public void A_slider_follows_the_pointer_and_stays_between_its_ends()
    {
        var told = new List<float>();
        var fill = new Image { fillKind = FillKind.Horizontal };
        var slider = new Slider { minValue = 10, maxValue = 20, wholeNumbers = true, fill = fill };
        slider.onValueChanged.Add(told.Add);
        using var test = new TestStage(new Node("Slider", RectShape.Of(200, 20)) { slider, fill });
        test.Pointer.Click("Slider");
        // The click in the middle of the slider gave 15; this drag of 300 runs past the end of its
        // 200 units and is held at 20.
        test.Pointer.Drag("Slider", new(300, 0), frames: 1);
        Assert.Equal([15, 20], told);
        // Code is held to the range too: 3 becomes 10, where the fill is empty.
        slider.value = 3;
        Assert.Equal((10, 0), (slider.value, fill.fillAmount));
    }

    [Fact]
    public void Of_a_toggle_group_exactly_one_is_on()
    {
        var group = new ToggleGroup();
        Toggle first = new() { group = group, isOn = true }, second = new() { group = group };
        using var test = new TestStage(
            new Node("Group", RectShape.Fill()) { group, new Node("First", RectShape.At(0, 0, 0, 0, 50, 50)) { first }, new Node("Second", RectShape.At(1, 0, 0, 0, 50, 50)) { second } });
        test.Pointer.Click("Second");
        Assert.Equal((false, true), (first.isOn, second.isOn));
        // A click on the toggle that is already on must leave it on, or the group would have none.
        test.Pointer.Click("Second");
        Assert.Equal((false, true), (first.isOn, second.isOn));
    }

    [Theory]
    [InlineData(100, -1)]
    [InlineData(-600, 1)]
    public void A_dropdown_opens_where_there_is_room_and_closes_with_a_choice_or_a_click_beside_it(float y, int side)
    {
        var caption = new Text();
        var chosen = new List<int>();
        var dropdown = new Dropdown
        {
            options = ["one", "two", "three"], caption = caption,
            panel = () => new("Panel", RectShape.Of(150, 0)) { new Image(), new VerticalList { rowHeight = 50, fitsContent = true } },
            row = () => new("Row", RectShape.Of(150, 50)) { new Button(), new Text() },
        };
        dropdown.onValueChanged.Add(chosen.Add);
        using var test = new TestStage(new Node("Dropdown", RectShape.Of(150, 40)) { dropdown, caption });
        Node node = test.Pointer.Find("Dropdown");
        node.LocalPosition = new(0, y, 0);
        test.Pointer.Click(node);
        // Three rows of 50 make the panel 150 high, so the centres lie 20 + 75 = 95 apart, with
        // the panel below (-1) or above (1).
        Vector2 way = test.Pointer.Find("Panel").CenterOnScreen() - node.CenterOnScreen();
        Assert.Equal(new Vector2(0, side * 95), way);

        test.Pointer.Click(test.Pointer.Find("Panel").Children[2]);
        Assert.Equal(("three", false), (caption.text, dropdown.IsOpen));
        test.Pointer.Click(node);
        // A click away from the panel closes it without a choice, so chosen gets no entry between
        // 2 and 1.
        test.Pointer.Click(new Vector2(2, 2));
        Assert.False(dropdown.IsOpen);
        dropdown.value = 1;
        Assert.Equal([2, 1], chosen);
    }
}
