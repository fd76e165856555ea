/*
 * Checks the clock of JTransNormalTime, which turns stage time into a fraction of a duration and
 * hands it to DoUpdate_Main. The nested Movement records each fraction it receives, so a test
 * compares the whole history of calls, including the 0 that Play sends before any frame.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Motion;

public sealed class NormalTimeTests : GameTest
{
    private readonly Movement _movement = new() { duration = 2 };

    public NormalTimeTests() => Stage.Current.Add(new Node("moved") { _movement });

    /// <summary>
    /// The -1 marks the moment of onArrive between the recorded times. Four frames of 0.6 exceed
    /// the two seconds, so the last step is cut to 1 and the fifth frame adds nothing.
    /// </summary>
    [Fact]
    public void A_movement_arrives_once_and_tells_before_its_last_step()
    {
        _movement.onArrive = () => _movement.Times.Add(-1);
        _movement.Play();
        Run(0.6, 5);
        Assert.Equal([0, 0.3f, 0.6f, 0.9f, -1, 1], _movement.Times);
        Assert.False(_movement.IsPlaying);
    }

    /// <summary>
    /// Five seconds are 2.5 rounds, but one step takes off a single round and leaves 1.5. The next
    /// step makes 1.55 and takes off another, giving 0.55.
    /// </summary>
    [Fact]
    public void A_loop_catches_up_one_round_a_step()
    {
        _movement.loop = true;
        _movement.Play();
        Run(5, 1);
        Run(0.1, 2);
        Assert.Equal([0, 1.5f, 0.55f, 0.6f], _movement.Times);
    }

    [Fact]
    public void Pausing_skips_the_time_between_and_a_new_duration_keeps_the_place()
    {
        _movement.Play();
        Run(0.8, 1);
        _movement.Pause();
        Run(5, 1);
        _movement.Resume();
        Run(0.2, 1);
        // The seconds already run are kept, not the fraction: 1 second was 0.5 of 2, and after 0.4
        // more it is 1.4 / 4 = 0.35.
        _movement.duration = 4;
        Run(0.4, 2);
        Assert.Equal(new[] { 0, 0.4f, 0.5f, 0.35f, 0.45f }, _movement.Times);
    }

    /// <summary>
    /// A full round is taken off, so 1 starts at 0 and 1.25 at 0.25, while a negative start is
    /// passed on as it is.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(1.25f, 0.25f)]
    [InlineData(-0.25f, -0.25f)]
    public void Any_time_can_be_the_first(float start, float first)
    {
        _movement.PlayAt_NormalizedTime(start);
        Assert.Equal([first], _movement.Times);
    }

    private static void Run(double seconds, int count)
    {
        for (int i = 0; i < count; i++) Stage.Current.Frame(seconds);
    }

    private sealed class Movement : JTransNormalTime
    {
        public readonly List<float> Times = [];

        /// <summary>
        /// Rounding to four decimals lets the tests compare the floats exactly.
        /// </summary>
        protected override void DoUpdate_Main(float p_NormalizedTime) => Times.Add(MathF.Round(p_NormalizedTime, 4));
    }
}
