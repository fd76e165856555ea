/*
 * Checks JSuddenPopTrigger, which runs queued actions one at a time once the screen has been quiet
 * for some frames. Disallow labels and open windows hold the queue back, and Done lets the next id
 * follow. Queue adds actions that write their id to _calls.
 */
namespace ROzuredura.Tests.Framework;

public sealed class JSuddenPopTriggerTests : GameTest
{
    private readonly List<string> _calls = [];

    [Fact]
    public void Nothing_pops_up_before_the_screen_is_quiet()
    {
        Game.LogIn();
        Queue("a");
        Queue("b");
        Game.Frames(30);
        Assert.Empty(_calls);
        JSuddenPopTrigger.Remove_DisallowLabel(JSuddenPopTrigger.EnterGameNotYet);
        Game.Frames(10);
        Assert.Empty(_calls);
        // Ten quiet frames are too few; the eleventh runs "a", and "b" waits for its Done.
        Game.Frame();
        Assert.Equal(["a"], _calls);

        JPop.PopWindow("", "", "OK");
        Game.Frame();
        JSuddenPopTrigger.Done("a");
        Game.Frames(20);
        // The 20 frames under the window don't count: the full eleven begin after closing.
        JPop.PopWindowClose();
        Game.Frames(10);
        Assert.Equal(["a"], _calls);
        Game.Frame();
        Assert.Equal(["a", "b"], _calls);
        Assert.Equal(1, JSuddenPopTrigger.SuddenPopAddedCount);
    }

    /// <summary>A restart takes the managers away before the battle that held them.</summary>
    [Fact]
    public void Labels_can_be_let_go_after_the_managers_went()
    {
        JSuddenPopTrigger.DestroyImmediate();
        JTouchInput.DestroyImmediate();
        JSuddenPopTrigger.Remove_DisallowLabel("battle");
        JTouchInput.Remove_DisallowRayInputLabel("battle");
    }

    [Fact]
    public void The_same_id_comes_again()
    {
        Game.LogIn();
        JSuddenPopTrigger.Remove_AllDisallowLabel();
        Queue("a");
        Game.Frames(11);
        // The same id, added after its action ran, needs neither Done nor another eleven frames.
        Queue("a");
        Game.Frame();
        Assert.Equal(["a", "a"], _calls);
    }

    private void Queue(string p_Id) => JSuddenPopTrigger.Add(p_Id, () => _calls.Add(p_Id));
}
