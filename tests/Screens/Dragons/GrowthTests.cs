/*
 * Tests three components that work over time: a gauge that fills and wraps, a bar that turns
 * experience into levels, and a button that repeats while held. Each is built by hand and put on
 * the stage, since it moves on only as the game's frames pass. Listeners count what is reported,
 * and waits of chosen length fix when it may happen.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Screens;

/// <summary>Gauges that rise, and the button that keeps pressing itself.</summary>
public sealed class GrowthTests : GameTest
{
    /// <summary>
    /// Steps are thirds of the gauge. From 0, one step ends at 1/3 with no level gained; from 2/3,
    /// one step fills it exactly, which counts as one level and ends at 0, not at 1.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0, 1 / 3f)]
    [InlineData(2, 1, 1, 0)]
    public void A_gauge_that_runs_over_tells_it_once(int from, int steps, int ups, float end)
    {
        var gauge = new CompSlideUpDirector();
        List<float> values = [];
        int heard = 0;
        gauge.onValueChanged.Add(values.Add);
        gauge.onUp.Add(() => heard++);
        Game.Stage.Add(new Node("Gauge") { gauge });

        gauge.Play(from / 3f, steps / 3f);
        Game.Wait(0.45);
        // The level is reported only when the rise is over, not when it starts.
        Assert.Equal(0, heard);
        Game.Wait(0.3);
        Assert.Equal((ups, end), (heard, values[^1]));
        // The full gauge has to be seen before it drops to 0, and a rise that stays below must not
        // touch 1.
        Assert.Equal(ups == 1, values.Contains(1));
    }

    [Fact]
    public void An_interrupted_rise_keeps_its_level()
    {
        var gauge = new CompSlideUpDirector();
        int heard = 0;
        gauge.onUp.Add(() => heard++);
        Game.Stage.Add(new Node("Gauge") { gauge });
        gauge.Play(2 / 3f, 1 / 3f);
        Game.Frames(3);
        // Cuts in after three frames, before the first rise has reached the top. The level it was
        // about to bring still has to be told, and only once.
        gauge.Play(0, 1 / 3f);
        Game.Wait(1);
        Assert.Equal(1, heard);
    }

    /// <summary>
    /// Level n takes 100 times n: 100 for the first and 200 for the second, so 300 is exactly the
    /// start of level 3 and 350 leaves 50.
    /// </summary>
    [Theory]
    [InlineData(99, 1, 99)]
    [InlineData(100, 2, 0)]
    [InlineData(150, 2, 50)]
    [InlineData(300, 3, 0)]
    [InlineData(350, 3, 50)]
    public void Experience_makes_levels(long total, int level, long rest)
    {
        var (words, added, bar) = (new Text(), new Text(), new Image());
        var director = new CompGUIProgressUpDirector { levelText = words, expText = added, progressImage = bar };
        // The third value checks the way back: level and rest together must give the total again.
        Assert.Equal((level, rest, total), (director.GetLevel(total), director.GetExp(total), director.GetTotalExp(level, rest)));

        Game.Stage.Add(new Node("Bar") { director, words, added, bar });
        director.Play(total);
        Game.Wait(1.1);
        // With a total of 350 the bar shows 50 of the 300 that level 3 takes, a sixth.
        Assert.Equal(($"Level{level}", $"+{total}", rest / (100f * level)), (words.text, added.text, bar.fillAmount));
    }

    /// <summary>
    /// Two clicks fall in the first 1.2 seconds, and two more in the 0.35 seconds after. A short
    /// press is a single click and starts no repeat.
    /// </summary>
    [Theory]
    [InlineData(0.3, 1, 0)]
    [InlineData(1.2, 2, 1)]
    [InlineData(1.55, 4, 1)]
    public void A_held_button_clicks_faster_and_faster(double seconds, int clicks, int repeats)
    {
        var button = new JRepeatButton();
        var heard = (Clicks: 0, Started: 0, Ended: 0);
        button.onClick.Add(() => heard.Clicks++);
        button.OnRepeatStarted += () => heard.Started++;
        button.OnRepeatEnded += () => heard.Ended++;
        Game.Stage.Add(new Node("Canvas", RectShape.Fill()) { new Canvas { order = 90 }, new Node("Button", RectShape.Of(200, 200)) { button } });
        Game.Frames(2);

        System.Numerics.Vector2 place = Game.Find("Button").CenterOnScreen();
        Game.Stage.Input.Push(InputRecord.Pressed(place));
        Game.Wait(seconds);
        Game.Stage.Input.Push(InputRecord.Released(place));
        Game.Frame();
        // Letting go must end a repeat that has started, so both counts are expected to be equal.
        Assert.Equal((clicks, repeats, repeats), heard);
        // An ordinary click afterwards adds exactly one, which shows that no repeat is still
        // running.
        Game.Click("Button");
        Assert.Equal(clicks + 1, heard.Clicks);
    }
}
