/*
 * Checks how a DisplayRenderer behaves while pictures are still being painted, with a SilentGpu in
 * place of a graphics device. The tests fill the shared stage and call Draw, which moves the stage
 * on by one frame, renders it and returns whether the renderer holds the new screen back. Painting
 * goes on beside the test's own thread, so a test either blocks it with _hand or polls with
 * SpinWait until a state is reached or a time limit ends the wait.
 */
using ROzuredura.Engine;
using ROzuredura.Engine.Effects;
using ROzuredura.Engine.Painting;

namespace ROzuredura.Tests.Engine.Effects;

public sealed class DisplayRendererTests : IDisposable
{
    private readonly Stage _stage = new();
    private readonly DisplayRenderer _renderer = new(new SilentGpu());
    /// <summary>
    /// Unset at the start, so a paint callback that waits on it keeps its picture unfinished for as
    /// long as the test needs.
    /// </summary>
    private readonly ManualResetEventSlim _hand = new();

    public void Dispose()
    {
        // Comes first so that a painter still waiting is let go before the renderer ends, also
        // when an assertion failed before the test set it.
        _hand.Set();
        _renderer.Dispose();
        _stage.Dispose();
    }

    private bool Draw(double seconds)
    {
        _stage.Frame(seconds);
        _renderer.Draw(_stage);
        return _renderer.IsHeldBack;
    }

    [Fact]
    public void The_window_waits_a_moment_for_the_pictures_of_a_new_screen()
    {
        Sprite place = Sprite.Place("Slow", 40, 40, _ => _hand.Wait());
        _stage.Add(new Node("Canvas", RectShape.Fill()) { new Canvas(), new Image { sprite = place } });
        Assert.False(Draw(0.02));

        _stage.Display.AppearWhole();
        // The tuple is evaluated from left to right, so these are three frames in a row: held back
        // after 0.02 and 0.04 seconds, shown at 0.54 although the picture is still missing.
        Assert.Equal((true, true, false), (Draw(0.02), Draw(0.02), Draw(0.5)));

        _stage.Display.AppearWhole();
        Assert.True(Draw(0.02));
        _hand.Set();
        // Zero seconds pass in these frames, so the hold can end only because the picture arrived,
        // not because the patience ran out.
        Assert.True(SpinWait.SpinUntil(() => !Draw(0), TimeSpan.FromSeconds(20)));
        Assert.False(_renderer.HasGaps);
    }

    [Fact]
    public void What_is_expected_is_painted_while_something_else_is_seen()
    {
        Sprite[] places = [.. Enumerable.Range(0, 3).Select(static i => Sprite.Place($"Place{i}", 40, 40, static _ => { }))];
        _stage.Display.Expect(places);
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                Draw(0.02);
                return _renderer.IsPrepared;
            },
            TimeSpan.FromSeconds(20)));

        Assert.All(places, static place => Assert.True(place.Source!.IsReady(40, 40)));
    }

    [Fact]
    public void While_a_place_is_being_painted_the_game_knows_that_another_is_seen()
    {
        Node first = new("First") { new Ground { Look = GroundLook.MeadowIsle } };
        _stage.Add(new Node("Eye") { new Camera() });
        _stage.Add(first);
        Draw(0.02);
        Assert.False(_stage.Display.IsPlaceMissing);

        first.Destroy();
        _stage.Add(new Node("Next") { new Ground { Look = GroundLook.EmberCanyon } });
        Draw(0.02);
        Assert.True(_stage.Display.IsPlaceMissing);
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                Draw(0.02);
                return !_stage.Display.IsPlaceMissing;
            },
            TimeSpan.FromSeconds(60)));
    }
}
