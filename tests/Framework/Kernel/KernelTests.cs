/*
 * Exercises the kernel's life cycle: restarts, pauses, a device that slept, closing, and crash
 * windows. A restart takes several frames, so tests remember the former JTimer and run until
 * another one exists, which is the sign that the game was built anew. Pause tests collect the
 * kernel's pause events in one list, true for a pause and false for its end. The device clock is
 * moved by hand, and the app learns of it through SetPaused or SeeClock.
 */
using ROzuredura.Engine;
using ROzuredura.Tests.Rules;

namespace ROzuredura.Tests.Framework;

public sealed class KernelTests : GameTest
{
    private readonly List<bool> _pauses = [];

    [Fact]
    public void Fifty_restarts_leave_one_of_everything()
    {
        int objects = Count(Game.Stage.Roots);
        // Expected to outlive every restart as the same object, unlike the timer, which is
        // replaced each time.
        JAds ads = JAds.Instance;
        for (int i = 0; i < 50; i++)
        {
            JTimer former = JTimer.Instance;
            JKernel.ResetAll();
            // Asked again while the first restart is still under way; this must not build anything
            // twice.
            JKernel.ResetAll();
            // The scene name alone would not do, since it can be the starter scene already; a new
            // timer proves that the restart went through.
            Game.Until(() => !JTimer.IsNull && JTimer.Instance != former && Game.Stage.SceneName == JKernel.JGameStarterSceneName);
            Game.Frame();
        }
        Assert.Equal(objects, Count(Game.Stage.Roots));
        Assert.Same(ads, JAds.Instance);
        Assert.True(Game.Stage.Time.Scale == 1 && Game.Stage.Input.Events.Enabled);

        // Counts each node as one plus its components and, recursively, its children, so a
        // component left behind on a lasting node shows up too.
        static int Count(IEnumerable<Node> nodes) => nodes.Sum(static node => 1 + node.Components.Count + Count(node.Children));
    }

    [Fact]
    public void A_frame_at_rest_allocates_nothing()
    {
        Game.LogIn();
        // Lets the work that follows the log-in settle, so that the measured second is one at
        // rest.
        Game.Wait(2);
        Assert.Equal(0, Allocation.LeastOf(() => Game.Wait(1)));
    }

    [Fact]
    public void A_restart_drops_the_player_and_what_lived_across_scenes()
    {
        Game.LogIn();
        var kept = new Node("Kept") { new JDontDestroyUnload() };
        Game.Stage.Add(kept);
        // An ordinary scene change comes first, to show that the node does survive that and is
        // removed by the restart alone.
        Game.Stage.LoadScene(JKernel.EmptyScene);
        Game.Frame();
        Assert.True(kept.Exists());

        JKernel.ResetAll();
        Assert.True(JKernel.IsInitDone);
        Game.Until(() => Game.Stage.SceneName == JKernel.JGameStarterSceneName);
        Assert.False(kept.Exists());
        Assert.True(JPlayerDataManager.IsNull && JTableManager.IsNull && !JWWW.IsLogInDone);
    }

    [Fact]
    public void What_stands_in_the_scene_has_the_clock_to_its_last_frame()
    {
        Game.LogIn();
        int count = 0;
        // Reads the clock in every late frame while the restart takes the scene apart. If the
        // timer went before the scene, these reads would have no clock; the count proves that they
        // took place.
        Game.Stage.Add(new Node("Watch") { new Watch(() => count += JTimer.Get_UTCNow().Year) });
        JKernel.ResetAll();
        Game.Until(static () => JTimer.IsNull);
        Assert.True(count > 0);
    }

    [Fact]
    public void The_clock_follows_the_device_after_a_pause()
    {
        JKernel.OnPauseApp += _pauses.Add;
        Game.LogIn();
        JLocalNotification.IsPushOn = false; // these tables have no words for it
        App app = Game.Stage.App;
        app.SetPaused(true);
        Assert.True(JKernel.Instance!.IsApplicationPausing);
        // A second pause during a pause is reported as an error and raises no event, so the list
        // below still holds one pause and one end.
        JKernel.Instance.OnApplicationPause(true);
        Assert.Contains("IsApplicationPausing", Assert.Single(Game.TakeErrors()), StringComparison.Ordinal);

        // Time passes on the device while the game is paused, and the game's clock must match it
        // exactly once the pause ends.
        Game.DeviceUtcNow += TimeSpan.FromHours(2);
        app.SetPaused(false);
        Assert.Equal([true, false], _pauses);
        Assert.Equal(Game.DeviceUtcNow, JTimer.Get_UTCNow());
    }

    [Fact]
    public void A_device_that_slept_was_a_pause_and_the_server_is_understood_again()
    {
        JKernel.OnPauseApp += _pauses.Add;
        Game.LogIn();
        JLocalNotification.IsPushOn = false; // these tables have no words for it
        App app = Game.Stage.App;
        // Gives the app a first reading to compare with. One second later is an ordinary gap;
        // eight hours later is taken for sleep and told as a pause and its end.
        app.SeeClock(Game.DeviceUtcNow);
        Game.DeviceUtcNow += TimeSpan.FromSeconds(1);
        Assert.False(app.SeeClock(Game.DeviceUtcNow));
        Assert.Empty(_pauses);

        Game.DeviceUtcNow += TimeSpan.FromHours(8);
        Assert.True(app.SeeClock(Game.DeviceUtcNow));
        Assert.Equal([true, false], _pauses);
        // Server time that is hours ahead of the last known time has to be accepted after the
        // sleep.
        Assert.True(JTimer.Set_UtcFromServer(Game.DeviceUtcNow, out _));

        app.SetPaused(true);
        Game.DeviceUtcNow += TimeSpan.FromHours(1);
        app.SetPaused(false);
        // The hour was already covered by a real pause, so this look must not report it again: two
        // events from the sleep and two from the pause make 4.
        app.SeeClock(Game.DeviceUtcNow);
        Assert.Equal(4, _pauses.Count);
    }

    /// <summary>While a name is typed, for instance.</summary>
    [Fact]
    public void The_server_is_understood_again_also_when_nobody_may_notice_that_the_device_slept()
    {
        Game.LogIn();
        // Sets a server time before the jump, so that the one eight hours later is judged against
        // it.
        JTimer.Set_UtcFromServer(Game.DeviceUtcNow, out _);
        App app = Game.Stage.App;
        app.SeeClock(Game.DeviceUtcNow);
        // The label keeps the pause from being told, but noticing the sleep must still prepare the
        // clock for the new server time.
        using (JKernel.DisallowOnApplicationPause.Hold("Name"))
        {
            Game.DeviceUtcNow += TimeSpan.FromHours(8);
            app.SeeClock(Game.DeviceUtcNow);
            Assert.True(JTimer.Set_UtcFromServer(Game.DeviceUtcNow, out _));
        }
    }

    [Fact]
    public void Closing_the_window_gives_the_game_time_to_put_all_away()
    {
        JKernel.OnPauseApp += _pauses.Add;
        Game.Stage.App.AskToClose();
        // The pause is told at once, while quitting follows some frames later, so that handlers
        // can still do their work.
        Assert.Equal([true], _pauses);
        Assert.False(Game.Stage.App.IsQuitting);
        Game.Frames(3);
        Assert.True(Game.Stage.App.IsQuitting);
    }

    [Fact]
    public void A_label_lets_pauses_go_unnoticed()
    {
        JKernel.OnPauseApp += _pauses.Add;
        using (JKernel.DisallowOnApplicationPause.Hold("Shop"))
        {
            Game.Stage.App.SetPaused(true);
            Game.Stage.App.SetPaused(false);
        }
        Assert.Empty(_pauses);
        Assert.True(JKernel.AllowOnApplicationPause);
    }

    [Fact]
    public void A_server_that_closed_during_the_pause_restarts_the_game()
    {
        // With this flag set, coming back from a pause leads to a restart, seen by the new timer.
        JWWW.IsStoppedOnServerClosed = true;
        JTimer former = JTimer.Instance;
        Game.Stage.App.SetPaused(true);
        Game.Stage.App.SetPaused(false);
        Game.Until(() => !JTimer.IsNull && JTimer.Instance != former);
    }

    [Fact]
    public void An_unanswered_crash_window_restarts_the_game()
    {
        Game.LogIn();
        JTimer former = JTimer.Instance;
        JKernel.GameCrash("broken");
        Game.Frame();
        Assert.Equal(JTableManager.Get_String("Str_System_Server_Error_RestartGame"), Game.TextOf("JPopWindow/Message"));
        // Just short of the time limit the same timer must still be there; after it, the restart
        // comes without any click.
        Game.Wait(119);
        Assert.Same(former, JTimer.Instance);
        Game.Until(() => !JTimer.IsNull && JTimer.Instance != former);
    }

    [Fact]
    public void An_action_within_an_action_stops_the_game_for_good()
    {
        Game.LogIn();
        PlayerData player = Game.PlayerData;
        // The inner action starts while the outer one is still running, which freezes game time
        // and brings up a window; confirming it replaces the player data.
        TestAction.Run(player, JTimer.Get_UTCNow(), () => TestAction.Run(player, JTimer.Get_UTCNow(), static () => { }));
        Assert.Equal(0, Game.Stage.Time.Scale);
        Game.Wait(0.5);
        Game.Click("JPopWindow/Confirm");
        Game.Until(() => JPlayerDataManager.MyPlayerData != player);
        // How many errors this leaves is not part of the test, so they are dropped without being
        // counted.
        Game.Errors.Clear();
    }

    [Fact]
    public void Debug_mode_asks_before_a_restart_and_time_goes_on_after_a_no()
    {
        // In the editor a restart is asked about first, with time standing still; the no must set
        // the time scale back to 1.
        Game.Stage.App.IsEditor = true;
        JKernel.ResetAll();
        Assert.Equal(0, Game.Stage.Time.Scale);
        Game.Click("JPopWindow/Sub");
        Game.Wait(0.5);
        Assert.Equal(1, Game.Stage.Time.Scale);
    }

    /// <summary>
    /// Runs its action in the late part of each frame for as long as it stands in the scene.
    /// </summary>
    private sealed class Watch(Action p_Look) : Component
    {
        protected internal override void EachLateFrame() => p_Look();
    }
}
