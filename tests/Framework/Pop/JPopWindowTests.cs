/*
 * Checks the question windows of JPop: how they close, which callback runs and when, and which
 * window may take the place of another. Most tests open a window, press a button or cancel, and
 * wait for the closing to finish. Callbacks made by Called note their name and whether a window
 * was showing at that moment, so one string in _calls proves both the choice and the order. Other
 * tests cover countdowns, pending server answers, views brought by the caller and their release
 * from memory.
 */
using System.Runtime.CompilerServices;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework;

public sealed class JPopWindowTests : GameTest
{
    private readonly List<string> _calls = [];

    [Fact]
    public void A_button_calls_back_once_after_the_window_has_closed()
    {
        Ask();
        // Game time stands still, yet the closing must finish, so it can't run on scaled time.
        Game.Stage.Time.Scale = 0;
        Assert.False(JTouchInput.AllowRayInput);
        Game.Click("JPopWindow/Confirm");
        // A cancel during the closing must neither add the "sub" callback nor replace the confirm
        // that was already chosen.
        JPop.PopWindowCloseByCancel();
        Assert.Empty(_calls);
        Game.Wait(0.3);
        Assert.Equal(["confirm, closed"], _calls);
        Assert.True(JTouchInput.AllowRayInput);
    }

    /// <summary>
    /// Colours with three equal channels, in either letter case, come back as 8A6C7A. B4503C has
    /// differing channels and stays as it is.
    /// </summary>
    [Theory]
    [InlineData("<color=#B4B4B4>It costs nothing.</color>", "<color=#8A6C7A>It costs nothing.</color>")]
    [InlineData("<color=#aaaaaa>It costs nothing.</color>", "<color=#8A6C7A>It costs nothing.</color>")]
    [InlineData("<color=#B4503C>It costs a gem.</color>", "<color=#B4503C>It costs a gem.</color>")]
    public void Grey_words_can_be_read_on_paper(string words, string shown) => Assert.Equal(shown, Kit.OnPaper(words));

    [Fact]
    public void Return_confirms()
    {
        Ask();
        Game.Frame();
        Game.Press(Key.Return);
        Game.Wait(0.3);
        Assert.Equal(["confirm, closed"], _calls);
    }

    /// <summary>
    /// A shown close button takes the back key first, then the second button. Confirm is pressed
    /// just when it is the only way out.
    /// </summary>
    [Theory]
    [InlineData(true, false, "sub, closed")]
    [InlineData(true, true, "close, closed")]
    [InlineData(false, false, "confirm, closed")]
    [InlineData(false, true, "close, closed")]
    public void The_back_key_takes_nothing_on(bool p_HasTwoButtons, bool p_ShowsClose, string p_Called)
    {
        if (p_HasTwoButtons) JPop.PopWindow("", "", "Yes", Called("confirm"), "No", Called("sub"), p_ShowsClose, Called("close"));
        else JPop.PopWindow("", "", "Yes", Called("confirm"), p_ShowsClose, Called("close"));
        JPop.PopWindowCloseByCancel();
        Game.Wait(0.3);
        Assert.Equal([p_Called], _calls);
    }

    [Fact]
    public void A_new_window_replaces_the_shown_one_and_its_callbacks()
    {
        Ask("first");
        // The first window is still closing when the second replaces it, so its "sub" callback is
        // dropped and must not turn up during the wait.
        JPop.PopWindowCloseByCancel();
        Ask("second");
        Game.Wait(0.5);
        Assert.Empty(_calls);
        Assert.True(JPop.IsShowLabel("second"));
        // A label closes a window only if it matches, so a late call meant for "first" leaves
        // "second" open.
        JPop.PopWindowClose("first");
        Assert.True(JPop.IsPopWindowShow);
        JPop.PopWindowClose("second");
        Assert.False(JPop.IsPopWindowShow);
    }

    [Fact]
    public void A_closing_that_was_cut_short_still_calls_back_and_leaves_the_next_window_alone()
    {
        Ask();
        Game.Click("JPopWindow/Confirm");
        // Ends the running closing early. The confirm callback still comes, but it notes "open"
        // because a window is showing when it runs.
        JPop.PopWindowClose();
        JPop.PopWindow("", "", "OK");
        Game.Wait(0.5);
        Assert.Equal(["confirm, open"], _calls);
    }

    /// <summary>No action of the player is possible while others are in flight. The connection's own questions must get through.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_agreed_to_is_done_when_it_is_possible_again(bool p_IsAboutConnection)
    {
        int calls = 0;
        JPop.PopWindow("Again?", "", "Yes", () => calls++, p_OverPopLoading: p_IsAboutConnection);
        // While this answer is outstanding, a confirmed action is held back: the window closes,
        // but calls stays 0. With p_OverPopLoading it runs at once, and removing the label must
        // not run it again.
        JWWW.Add_WaitingGameServerResponse_ForAction("answer");
        Game.Click("JPopWindow/Confirm");
        Game.Wait(1);
        Assert.Equal((p_IsAboutConnection ? 1 : 0, false), (calls, JPop.IsPopWindowShow));
        JWWW.Remove_WaitingGameServerResponse_ForAction("answer");
        Game.Frame();
        Assert.Equal(1, calls);
    }

    [Fact]
    public void What_was_agreed_to_is_not_lost_to_a_question_about_the_connection()
    {
        JPop.PopWindow("Buy?", "", "Yes", Called("confirm"));
        Game.Click("JPopWindow/Confirm");
        JWWW.Add_WaitingGameServerResponse_ForAction("answer");
        Game.Wait(1);
        // Opens while "confirm" is still held back. Its own confirm has no callback and must not
        // overwrite the pending one, which runs a frame after the answer is in.
        JPop.PopWindow("No connection", "", "Again", p_OverPopLoading: true);
        Game.Click("JPopWindow/Confirm");
        Game.Wait(1);
        JWWW.Remove_WaitingGameServerResponse_ForAction("answer");
        Game.Frame();
        Assert.Single(_calls);
    }

    [Fact]
    public void Nobody_with_a_wish_of_his_own_gets_past_a_protected_window()
    {
        JPop.PopWindow("", "", "OK", p_CanNotBeClosedByOtherPopWindow: true, p_Label: "protected");
        var item = new JPopWindowItem();
        Game.Stage.Add(new Node("Custom") { item });
        // The protected window stays, and the refused view is destroyed although the caller
        // created it, so a caller can't go on using its item after a refusal.
        JPop.PopWindow(item, "", "", "OK", Called("confirm"));
        Game.Frame();
        Assert.Single(Game.TakeErrors());
        Assert.True(JPop.IsShowLabel("protected") && item.IsDestroyed);
        // Here the protected window has no callback and the newcomer brings none either, so it is
        // replaced. The next test gives the protected window a callback, and a notice without a
        // button can't remove it.
        JPop.PopWindow("", "", "OK");
        Assert.False(JPop.IsShowLabel("protected"));
    }

    [Fact]
    public void A_notice_takes_no_question_away_that_must_be_answered()
    {
        JPop.PopWindow("", "", "OK", Called("confirm"), p_CanNotBeClosedByOtherPopWindow: true);
        JPop.PopWindow("", "A new dragon!", "");
        Game.Wait(0.5);
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.5);
        Assert.Single(_calls);
    }

    /// <summary>The game stands still behind it: a question that nobody can answer must not keep it away, nor a notice take it off.</summary>
    [Fact]
    public void The_last_word_of_the_game_comes_through_and_stays()
    {
        JPop.PopWindow("", "", "OK", Called("question"), p_CanNotBeClosedByOtherPopWindow: true);
        JPop.PopWindowFatal("", "", "Restart", Called("restart"));
        // Neither this window nor the next displaces the fatal one. Together they leave a single
        // error, and just "restart" is called.
        JPop.PopWindow("", "", "OK");
        JPop.PopWindow("", "", "OK", Called("next question"));
        Assert.Single(Game.TakeErrors());
        Game.Wait(0.3);
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.3);
        Assert.Equal(["restart, closed"], _calls);
    }

    [Fact]
    public void The_countdown_of_a_window_that_was_taken_off_leaves_the_next_one_alone()
    {
        JPop.PopWindow("", "", "OK", Called("slow server"), p_LifeTime: 1, p_Label: "slow server");
        Game.Wait(0.5);
        JPop.PopWindowClose("slow server");
        JPop.PopWindow("", "", "OK", Called("question"));
        // Now 1.5 seconds after the first window opened. A countdown that outlived its window
        // would have ended at 1.0 and pressed the button of the question.
        Game.Wait(1);
        Assert.Empty(_calls);
        Assert.True(JPop.IsPopWindowShow);
    }

    [Theory]
    [InlineData(true, "confirm, closed")]
    [InlineData(false, "sub, closed")]
    public void A_countdown_presses_the_default_button(bool p_DefaultIsConfirm, string p_Called)
    {
        // Seconds are rounded up: 3.2 shows as 4, and after 2.5 seconds the remaining 0.7 shows as
        // 1. The last wait reaches 3.7, which leaves half a second for the closing.
        JPop.PopWindow("", "", "Yes", Called("confirm"), "No", Called("sub"), p_LifeTime: 3.2f, p_DefaultIsConfirmButton: p_DefaultIsConfirm);
        Assert.Equal("4", Game.TextOf("JPopWindow/Seconds"));
        Game.Wait(2.5);
        Assert.Equal("1", Game.TextOf("JPopWindow/Seconds"));
        Game.Wait(1.2);
        Assert.Equal([p_Called], _calls);
    }

    [Fact]
    public void A_view_of_the_callers_own_lives_as_long_as_its_window()
    {
        var button = new Button();
        var item = new JPopWindowItem { confirmButton = button };
        Game.Stage.Add(new Node("Custom") { item, button });
        JPop.PopWindow(item, "", "", "OK", Called("confirm"));
        button.onClick.Invoke();
        Game.Wait(0.3);
        // The window owns the view it was given and destroys it on closing, so a caller needs a
        // new one each time.
        Assert.True(item.IsDestroyed);
        Assert.Equal(["confirm, closed"], _calls);
    }

    [Fact]
    public void The_cover_of_a_window_over_everything_does_not_stay_above_the_next_view()
    {
        Game.LogIn();
        JKernel.GameQuitPopWindow();
        Node view = JResources.Load(ResourceManager.GetPrefabPath_GUIJPopWindowItem_GetReward())!.Create();
        // Follows the quit window directly, so a cover left above this view would keep the click
        // from its Confirm button.
        JPop.PopWindow(view.Get<JPopWindowItem>(), "Thanks", "", "OK", Called("confirm"));
        Game.Click($"{view.Name}/Confirm");
        Game.Wait(0.3);
        Assert.Equal(["confirm, closed"], _calls);
    }

    /// <summary>Rewards are shown every few minutes, for days.</summary>
    [Fact]
    public void Views_that_were_closed_do_not_stay_in_memory()
    {
        Game.LogIn();
        WeakReference<Node>[] views = [Show_Reward(), Show_Reward(), Show_Reward()];
        GC.Collect();
        // One view may still be held after closing. The number must not grow with the rewards
        // shown, so three views leave one.
        Assert.Equal(1, views.Count(static view => view.TryGetTarget(out _)));
    }

    /// <summary>
    /// Inlined, the local view could live on in the caller's frame and survive the collection. Kept
    /// apart, the method hands out nothing but a weak reference.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference<Node> Show_Reward()
    {
        Node view = JResources.Load(ResourceManager.GetPrefabPath_GUIJPopWindowItem_GetReward())!.Create();
        JPop.PopWindow(view.Get<JPopWindowItem>(), "Thanks", "", "OK");
        Game.Frames(2);
        JPop.PopWindowClose();
        Game.Frames(2);
        return new(view);
    }

    private void Ask(string p_Label = "") => JPop.PopWindow("Title", "Message", "Yes", Called("confirm"), "No", Called("sub"), p_Label: p_Label);

    /// <summary>
    /// The window state is read when the callback runs, not when it is made.
    /// </summary>
    private Action Called(string p_Name) => () => _calls.Add($"{p_Name}, {(JPop.IsPopWindowShow ? "open" : "closed")}");
}
