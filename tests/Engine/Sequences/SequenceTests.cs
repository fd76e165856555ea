/*
 * Checks when a sequence, an iterator that yields what it waits for, goes on, stops and releases
 * what it holds. The constructor puts one owner on a stage; each test starts local iterators on
 * it, drives them with Frame and compares the words they left in _calls. Errors arrive through the
 * stage's log in _errors.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Sequences;

public sealed class SequenceTests : IDisposable
{
    private readonly Stage _stage = new();
    private readonly List<string> _calls = [], _errors = [];
    private readonly Owner _owner = new();

    public SequenceTests()
    {
        _stage.Log.Written += (_, text) => _errors.Add(text);
        _stage.Add(new Node("owner") { _owner });
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Time_waits_follow_their_clock_and_never_end_in_the_frame_they_began()
    {
        _stage.Time.Scale = 0;
        _owner.StartSequence(Steps());
        Assert.Equal(["begin"], _calls);
        // With the scale at 0 only real time passes: 1.5 seconds end the real wait, while the game
        // wait begun after it stands still.
        for (int i = 0; i < 3; i++) _stage.Frame(0.5);
        Assert.Equal(["begin", "real"], _calls);
        _stage.Time.Scale = 2;
        // Half a second at scale 2 is one game second, so a single frame ends the wait. NextFrame,
        // begun in this frame, must hold until the following one.
        _stage.Frame(0.5);
        Assert.Equal(["begin", "real", "game"], _calls);
        _stage.Frame(0.5);
        // The first EndOfFrame ends in the frame that reached it. The second began at that very
        // end and so needs another frame, which is why its word is missing.
        Assert.Equal(["begin", "real", "game", "frame", "end of frame"], _calls);

        IEnumerator<Wait> Steps()
        {
            _calls.Add("begin");
            yield return Wait.RealSeconds(1);
            _calls.Add("real");
            yield return Wait.GameSeconds(1);
            _calls.Add("game");
            yield return Wait.NextFrame;
            _calls.Add("frame");
            yield return Wait.EndOfFrame;
            _calls.Add("end of frame");
            yield return Wait.EndOfFrame;
            _calls.Add("next end of frame");
        }
    }

    [Fact]
    public void Nested_steps_and_true_tests_go_on_at_once()
    {
        _owner.StartSequence(Outer());
        // No frame has run: a nested sequence that never waits and a test that is already true
        // cost no time.
        Assert.Equal(["inner", "outer", "tested"], _calls);

        IEnumerator<Wait> Outer()
        {
            yield return Wait.For(Inner());
            _calls.Add("outer");
            yield return Wait.Until(() => true);
            _calls.Add("tested");
        }

        IEnumerator<Wait> Inner()
        {
            _calls.Add("inner");
            yield break;
        }
    }

    [Fact]
    public void A_sequence_that_stops_its_owners_finishes_its_step_and_then_releases_what_it_held()
    {
        _owner.StartSequence(Steps());
        _stage.Frame(0.1);
        // A second frame, to show that "never" does not come even when the stopped wait would be
        // over.
        _stage.Frame(0.1);
        Assert.Equal(["last words", "started later", "released"], _calls);

        IEnumerator<Wait> Steps()
        {
            try
            {
                yield return Wait.NextFrame;
                // The running step is not cut off; the stop takes hold at the next yield. Later is
                // started after the stop and is not affected by it.
                _owner.StopSequences();
                _calls.Add("last words");
                _owner.StartSequence(Later());
                yield return Wait.NextFrame;
                _calls.Add("never");
            }
            finally
            {
                _calls.Add("released");
            }
        }

        IEnumerator<Wait> Later()
        {
            _calls.Add("started later");
            yield break;
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Inactivity_and_errors_end_a_sequence_from_the_inside_out(bool byError)
    {
        _owner.StartSequence(Outer());
        // Both iterators now rest at Inner's wait. Inactivity ends them there, so the throw is not
        // reached; otherwise the frame resumes Inner and it throws. Either way the finally blocks
        // run, the inner one first, and only the throw is logged.
        if (!byError) _owner.Node.SetActive(false);
        _stage.Frame(0.1);
        Assert.Equal(["inner released", "outer released"], _calls);
        Assert.Equal(byError ? 1 : 0, _errors.Count);

        IEnumerator<Wait> Outer()
        {
            try { yield return Wait.For(Inner()); }
            finally { _calls.Add("outer released"); }
        }

        IEnumerator<Wait> Inner()
        {
            try
            {
                yield return Wait.NextFrame;
                throw new InvalidOperationException("broken step");
            }
            finally { _calls.Add("inner released"); }
        }
    }

    private sealed class Owner : Component;
}
