/*
 * Checks the short notices that JPop shows on two strips, the plain one and the rising one. The
 * tests ask for notices through static JPop calls, move the stage on with the Game helpers, and
 * read the strips' item views to see which notice is up. The last test restarts in editor mode
 * instead and follows a logged error to its panel.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework;

public sealed class JPopMessageTests : GameTest
{
    [Fact]
    public void Queued_notices_come_one_after_the_other()
    {
        JPop.PopMessage("one", p_LifeTime: 1);
        JPop.PopMessage("two", "Title", JPopMessage.SizeType.TwoLine, JPopMessage.BgType.Fail, p_LifeTime: 1, p_Queue: true);
        Assert.Equal("one", Shown());
        Game.Wait(1.1);
        Assert.Equal("two", Shown());
        // Views are indexed by size, so TwoLine is entry 1. Of its three looks just the third is
        // active for BgType.Fail.
        JPopMessageItem view = JPop.Instance.jPopMessage.jPopMessageItem_List[1];
        Assert.Equal([false, false, true], view.baseImage_List.Select(static look => look.ActiveSelf));
        Assert.True(view.title!.Node.ActiveSelf && !view.iconImage!.Node.ActiveSelf);
        Game.Wait(1.1);
        Assert.False(JPop.IsPopMessageShow);

        // Last throws when no view is active, so reading the text also proves that a notice is up.
        string Shown() => JPop.Instance.jPopMessage.jPopMessageItem_List.Last(static view => view.Node.ActiveSelf).message!.text;
    }

    [Fact]
    public void A_notice_that_does_not_queue_replaces_all()
    {
        JPop.PopMessageRise("one");
        JPop.PopMessageRise("two", p_Queue: true);
        // Without p_Queue this drops "two" as well, which was still waiting; left in the queue, it
        // would come up after "three" and keep the strip showing.
        JPop.PopMessageRise("three", p_LifeTime: 1);
        Game.Wait(1.1);
        Assert.False(JPop.IsPopMessageRiseShow);
    }

    /// <summary>The smallest would tell of a reward, but not what for.</summary>
    [Fact]
    public void A_title_is_read_on_notices_of_every_size()
    {
        foreach (JPopMessage strip in (JPopMessage[])[JPop.Instance.jPopMessage, JPop.Instance.jPopMessageRise])
            for (int size = 0; size < strip.jPopMessageItem_List.Count; size++)
            {
                strip.Show("Gold 922", "Bonus!", (JPopMessage.SizeType)size);
                Assert.True(strip.jPopMessageItem_List[size].title is { IsRunning: true, text: "Bonus!" }, $"{size}");
            }
    }

    [Fact]
    public void Notices_come_in_their_turn_also_while_a_window_is_open()
    {
        JPop.PopWindow("A gift", "For you", "OK");
        for (int i = 0; i < 9; i++) JPop.PopMessageRise($"{i}", p_SizeType: (JPopMessage.SizeType)(i % 4), p_LifeTime: 0.5f, p_Queue: true);
        List<string> told = [];
        Game.Until(() =>
        {
            if (!JPop.IsPopMessageRiseShow) return true;
            if (JPop.Instance.jPopMessageRise.jPopMessageItem_List.Find(static item => item.claim.IsRunning) is not { } view) return false;
            // The same notice is seen in many frames, so a text is added when it differs from the
            // last one. That works because neighbouring texts differ.
            if (told.LastOrDefault() != view.message!.text) told.Add(view.message.text);
            Assert.False(LayoutFaults.Meet(view.Node, Game.Find("JPopWindow/Window")));
            return false;
        });
        Assert.Equal(Enumerable.Range(0, 9).Select(static i => $"{i}"), told);
    }

    [Fact]
    public void Debug_mode_shows_logged_errors_and_their_panel_can_be_closed_over_any_cover()
    {
        Game.Stage.App.IsEditor = true;
        JKernel.ResetAll();
        Game.Click("JPopWindow/Confirm");
        Game.Until(() => !JCheater.IsNull);
        Game.Until(() => Game.Stage.SceneName == JKernel.JGameStarterSceneName);

        RulesLog.Error("broken egg");
        JPop.PopWaiting();
        Game.Frame();
        Assert.Equal("broken egg", Game.TextOf("JPopErrorLog/Words"));
        Assert.Equal("broken egg", Assert.Single(Game.TakeErrors()));
        Game.Click("JPopErrorLog/Close");
        // The panel's node stays active after closing; what goes is the text beneath it.
        Assert.Null(Game.Stage.FindActive("JPopErrorLog")!.GetInChildren<Text>());
    }
}
