/*
 * Checks the order in which the step controller begins, completes, skips and stops steps. Actions
 * are added under a step index, Play starts them, and frames carry them on once all actions of a
 * step have completed.
 */
namespace ROzuredura.Tests.Framework;

public sealed class JStepControllerTests : GameTest
{
    private readonly List<string> _calls = [];
    private static JStepController Steps => JStepController.Instance;

    [Fact]
    public void The_next_step_begins_in_the_frame_after_all_of_the_last_are_done()
    {
        JStepController.StepInfo? open = null;
        Steps.Add(Done("a"));
        // Joins step 0 beside "a" and stays open, since its info is only kept for later.
        Steps.Add(0, info => open = info);
        // Leaves indices 1 and 2 empty; they must not hold up "b".
        Steps.Add(3, Done("b"));
        Steps.Play(() => _calls.Add("end"));
        Game.Frames(3);
        Assert.Equal(["a"], _calls);
        open!.Complete();
        // Completing starts nothing within the call itself; the next step waits for a frame.
        Assert.Equal(["a"], _calls);
        Game.Frames(2);
        Assert.Equal(["a", "b", "end"], _calls);
        // Completing twice is reported as an error and does not throw.
        open.Complete();
        Assert.Single(Game.TakeErrors());
    }

    [Fact]
    public void A_step_that_only_waits_is_skipped()
    {
        Steps.Add(JStepController.DummyStep);
        Steps.Add(Done("b"));
        Steps.Play();
        Game.Frames(3);
        // The dummy never completes by itself; "b" must have been called by the time Skip returns,
        // without another frame.
        Steps.Skip(0);
        Assert.Equal(["b"], _calls);
        Game.Frame();
        Steps.Skip(0);
        Assert.Single(Game.TakeErrors());
    }

    [Fact]
    public void A_step_may_grow_while_it_begins_or_stop_everything()
    {
        Steps.Add(info =>
        {
            // Added to the running step before this action completes, so the step is still open
            // and takes "b" in within the same frame.
            Steps.Add(0, Done("b"));
            Done("a")(info);
        });
        Steps.Play(() => _calls.Add("end"));
        Game.Frame();
        Assert.Equal(["a", "b", "end"], _calls);

        // Stopping from inside a step also drops the end callback, so the count stays at the three
        // earlier calls.
        Steps.Add(static _ => Steps.StopAll());
        Steps.Play(() => _calls.Add("never"));
        Game.Frames(2);
        Assert.Equal(3, _calls.Count);
    }

    /// <summary>
    /// Makes an action that records its name and completes at once.
    /// </summary>
    private Action<JStepController.StepInfo> Done(string p_Name) => info =>
    {
        _calls.Add(p_Name);
        info.Complete();
    };
}
