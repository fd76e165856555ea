/*
 * Tests the layers that JPop lays over the whole screen: waiting cover, loading, fader and screen
 * saver. Each test opens one through JPop's static calls, moves time on with Game and reads
 * visibility, alpha or touch permission. Callbacks write to _calls, which shows both whether and
 * how often they came.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework;

public sealed class JPopCoverTests : GameTest
{
    private readonly List<string> _calls = [];

    [Fact]
    public void The_waiting_cover_holds_touches_until_it_is_told_to_close()
    {
        // With game time standing still the cover must run on real time. Touches are blocked at
        // once, while the callback comes only between 0.1 and 0.2 seconds.
        Game.Stage.Time.Scale = 0;
        JPop.PopWaiting(() => _calls.Add("dark"));
        Assert.False(JTouchInput.AllowUIInput || JTouchInput.AllowRayInput);
        Game.Wait(0.1);
        Assert.Empty(_calls);
        Game.Wait(0.1);
        Assert.Equal(["dark"], _calls);

        JPop.PopWaitingClose();
        // Touches are free again as soon as closing begins, although the cover is still to be seen
        // for a moment.
        Assert.True(JTouchInput.AllowUIInput && JTouchInput.AllowRayInput && JPop.IsPopWaitingShow);
        Game.Wait(0.2);
        Assert.False(JPop.IsPopWaitingShow);
    }

    [Fact]
    public void A_second_loading_stands_at_once_and_drops_the_first_callback()
    {
        JPop.PopLoading(() => _calls.Add("first"));
        Game.Frame();
        JPop.PopLoading(() => _calls.Add("second"), "Nest");
        Assert.Equal(1, JPop.Instance.jPopLoading.nestedCanvasGroup.alpha);
        Game.Wait(0.3);
        Assert.Equal(["second"], _calls);

        JPop.PopLoadingClose();
        Game.Frame();
        // The closing begun a frame earlier must not go on and hide the new loading, so its alpha
        // is still 0.5 after 0.3 seconds.
        JPop.PopLoadingImmediately(0.5f);
        Game.Wait(0.3);
        Assert.True(JPop.IsPopLoadingShow);
        Assert.Equal(0.5f, JPop.Instance.jPopLoading.nestedCanvasGroup.alpha);
    }

    [Fact]
    public void The_fader_follows_game_time_and_a_new_fade_takes_over()
    {
        JPopFader fader = JPop.Instance.jPopFader;
        JPop.PopFaderFadeInImmediately();
        Game.Stage.Time.Scale = 0.5f;
        fader.StartSequence(JPop.CR_PopFaderFadeOut(1));
        Assert.True(JPop.IsFadeOut);
        // One real second at scale 0.5 is half of the fade, hence alpha 0.5. The fade in starts
        // from there without a jump and needs two real seconds.
        Game.Wait(1);
        Assert.Equal(0.5f, fader.fadeCanvasGroup.alpha, 0.02f);
        fader.StartSequence(JPop.CR_PopFaderFadeIn(1));
        Assert.Equal(0.5f, fader.fadeCanvasGroup.alpha, 0.02f);
        Game.Wait(2.1);
        Assert.Equal(JPopFader.FadeStateType.FadeIn, fader.CurrentFadeState);
        Assert.False(fader.fadeCanvasGroup.Node.ActiveSelf);
    }

    [Fact]
    public void The_screen_saver_comes_when_nobody_plays_and_goes_when_its_slider_is_pulled()
    {
        JPop.PopScreenSaverEventAdd(Told);
        // Added twice, the same handler is still told once for each change, as the list at the end
        // shows.
        JPop.PopScreenSaverEventAdd(Told);
        UserSettings.targetFrameRate.Value = 60;
        JPop.PopScreenSaverSet();
        Game.Stage.App.SetHidden(true);
        Game.Frame(500); // nobody sees a minimised game, so it need not sleep
        Game.Stage.App.SetHidden(false);
        // 299 seconds are not enough and 301 are. The 500 hidden seconds before do not count
        // towards this.
        Game.Frame(299);
        Assert.False(JPop.IsPopScreenSaverShow);
        Game.Frame(2);
        Assert.True(JPop.IsPopScreenSaverShow);
        // The saver lowers the frame rate to 30 and gives the user's 60 back when it goes.
        Assert.Equal(30, Game.Stage.Time.TargetRate);

        Game.Drag("JPopScreenSaver/Handle", new(500, 0));
        Assert.False(JPop.IsPopScreenSaverShow);
        Assert.Equal(60, Game.Stage.Time.TargetRate);
        Assert.Equal(["True", "False"], _calls);

        void Told(bool p_IsShown) => _calls.Add($"{p_IsShown}");
    }

    [Fact]
    public void Whoever_wakes_the_device_finds_the_game_awake_also_in_the_shop()
    {
        JPop.PopScreenSaverSet();
        using var hold = JKernel.DisallowOnApplicationPause.Hold("Shop");
        Game.Stage.App.SetPaused(true);
        Game.Stage.App.SetPaused(false);
        // The hour passes in the first frame after the return. The pause must have reset the idle
        // time even though the hold forbids the usual pause handling.
        Game.Frame(3600); // some devices count the time they slept
        Assert.False(JPop.IsPopScreenSaverShow);
    }

    [Fact]
    public void Escape_leaves_alone_what_lies_below_the_night()
    {
        JPop.PopWindow("A gift", "For you", "OK");
        JPop.PopScreenSaverShow();
        // Escape closes neither the saver nor the window beneath it, which the player cannot see.
        Game.Press(Key.Escape);
        Game.Wait(0.5);
        Assert.Equal((true, true), (JPop.IsPopScreenSaverShow, JPop.IsPopWindowShow));
    }
}
