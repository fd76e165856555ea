/*
 * Tests single controls under simulated time and input: a countdown, a panel resized by dragging,
 * a two-sided switch, a stepped slider and a row of progress points. The tests that need a canvas
 * pass their parts to Show, which runs one frame so that clicks and drags meet parts already laid
 * out. JTouchInput.AllowRayInput is static state that the resize handle changes, so those tests
 * also check that it is given back.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Gui;

public sealed class WidgetTests : GameTest
{
    [Fact]
    public void A_delay_counts_down_and_calls_once()
    {
        Text label = new();
        int calls = 0;
        var timer = new CompGUIDelayTimer { delay = 2, textArray = [label] };
        timer.onTime.Add(() => calls++);
        var node = new Node("Timer") { timer, new Node("Label", RectShape.Fill()) { label } };
        Game.Stage.Add(node);
        Game.Frame();
        Assert.Equal("2", label.text);
        Game.Wait(1.5);
        // With 0.5 s left the label says 1, so the time is rounded up and 0 appears only at the
        // end.
        Assert.Equal(("1", 0), (label.text, calls));
        Game.Wait(2);
        // By now 3.5 s have passed, well over the delay of 2, and still there is only one call.
        Assert.Equal(("0", 1), (label.text, calls));
        node.SetActive(false);
        // Switching the node on again starts the full delay anew, which brings the second call.
        node.SetActive(true);
        Game.Wait(2.5);
        Assert.Equal(2, calls);
    }

    /// <summary>
    /// Both pulls go far beyond the limits, so the lower edge stops at 740 or 20. Only the low edge
    /// covers the battle and takes its input away.
    /// </summary>
    [Theory]
    [InlineData(1000, 740, false)]
    [InlineData(-1000, 20, true)]
    public void A_pulled_panel_keeps_its_limits_and_covers_the_battle_when_low(int p_Way, int p_Edge, bool p_IsCovering)
    {
        Node panel = new("Panel", RectShape.Fill(0, 0, 0, 100));
        Node handle = new("Handle", RectShape.Of(80, 80)) { new Image(), new CompGUIResizeByDrag { targetRt = panel } };
        Show(panel, handle);
        Game.Drag("Handle", new(0, p_Way));
        Assert.Equal(p_Edge, panel.Rect!.OffsetMin.Y, 1f);
        Assert.Equal(!p_IsCovering, JTouchInput.AllowRayInput);
        // Switching the handle off must give the input back, even while the panel still covers the
        // battle.
        handle.SetActive(false);
        Assert.True(JTouchInput.AllowRayInput);
    }

    [Fact]
    public void A_panel_that_goes_in_the_midst_of_a_pull_lets_go_of_the_battle()
    {
        Node panel = new("Panel", RectShape.Fill());
        Node handle = new("Handle", RectShape.Of(80, 80)) { new Image(), new CompGUIResizeByDrag { targetRt = panel } };
        Show(panel, handle);
        Vector2 point = handle.CenterOnScreen();
        Game.Stage.Input.Push(InputRecord.Pressed(point));
        Game.Frame();
        Game.Stage.Input.Push(InputRecord.Moved(point + new Vector2(0, 60)));
        Game.Frame();
        Assert.False(JTouchInput.AllowRayInput);
        // No release was pushed, so the pull is still going on. Since the flag is static, it would
        // stay false after the handle is gone unless the handle resets it here.
        handle.SetActive(false);
        Assert.True(JTouchInput.AllowRayInput);
    }

    [Fact]
    public void A_switch_has_one_side_chosen_which_cannot_be_pressed()
    {
        CompGUIToggleItem on = Item(), off = Item();
        var choice = new CompGUIToggleSwitch { onToggleItem = on, offToggleItem = off, isOn = true };
        List<bool> told = [];
        choice.onSwith.Add(told.Add);
        Show(Side("On", -100, on), Side("Off", 100, off), new("Switch") { choice });
        Game.Click("On");
        // The switch starts on, so pressing that side is ignored and nobody is told.
        Assert.Empty(told);
        Game.Click("Off");
        Assert.Equal([false], told);
        // The sides trade places: the one now chosen can no longer be pressed, and the other can.
        Assert.Equal((false, true, true, false), (on.isOn, off.isOn, on.toggle!.interactable, off.toggle!.interactable));

        static CompGUIToggleItem Item() => new() { toggle = new Toggle() };
        static Node Side(string name, float x, CompGUIToggleItem item) => new(name, RectShape.At(0.5f, 0.5f, x, 0, 80, 80))
        {
            new Image(), item.toggle!, item,
        };
    }

    /// <summary>
    /// A step is 1 in the normal format, so 75 becomes 76. From 0.5 down or 99.5 up it would pass
    /// an end, and the value stays as it is instead of moving to the end.
    /// </summary>
    [Theory]
    [InlineData(CompGUISlider.FormatType.Persent, 75, "Minus", "99%")]
    [InlineData(CompGUISlider.FormatType.Normal, 75, "Plus", "76")]
    [InlineData(CompGUISlider.FormatType.Normal, 0.5f, "Minus", "0.5")]
    [InlineData(CompGUISlider.FormatType.Normal, 99.5f, "Plus", "99.5")]
    public void A_step_beyond_an_end_is_none(CompGUISlider.FormatType p_Format, float p_Value, string p_Button, string p_Text)
    {
        Button minus = new(), plus = new();
        var slider = new CompGUISlider
        {
            slider = new Slider { minValue = 0, maxValue = 100, value = p_Value },
            title = new(), valueText = new(), minusButton = minus, plusButton = plus, formatType = p_Format,
        };
        Show(
            new("Slider", RectShape.Of(10, 10)) { slider, slider.slider },
            new("Minus", RectShape.At(0.5f, 0.5f, -100, 0, 50, 50)) { new Image(), minus },
            new("Plus", RectShape.At(0.5f, 0.5f, 100, 0, 50, 50)) { new Image(), plus });
        Game.Frame();
        Game.Click(p_Button);
        Assert.Equal(p_Text, slider.valueText.text);
    }

    [Fact]
    public void A_way_of_steps_is_lit_up_to_the_present_one()
    {
        // The points lie 50 apart. Index 2 is the third of them, so three lamps are lit and the
        // fourth keeps the empty colour.
        Node[] points = [.. Enumerable.Range(1, 4).Select(static i => new Node("Point", RectShape.At(0, 0, i * 50, 0, 10, 10)))];
        Image[] lamps = [.. points.Select(static _ => new Image())];
        Image bar = new();
        Node mark = new("Mark", RectShape.Of(10, 10));
        var progress = new JGuiFixedProgress
        {
            fillAmountImage = bar, pointArray = points, graphicArray = lamps, emptyColor = Color.Of(0x111111),
            fillColor = Color.Of(0xFFFFFF), currentMark = mark, Index = 2,
        };
        Show(new Node("Way", new RectShape()) { progress }.With(points), mark);
        Game.Frame();
        // The bar is filled by distance: the length to the present point divided by the length to
        // the last one.
        Assert.Equal(points[2].LocalPosition.Length() / points[3].LocalPosition.Length(), bar.fillAmount, 0.001f);
        Assert.Equal([true, true, true, false], lamps.Select(lamp => lamp.color == progress.fillColor));
        Assert.Equal(points[2].Position, mark.Position);
    }

    private void Show(params Node[] p_Parts)
    {
        Game.Stage.Add(new Node("Canvas", RectShape.Fill()) { new Canvas() }.With(p_Parts));
        Game.Frame();
    }
}
