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
        JPopMessageItem view = JPop.Instance.jPopMessage.jPopMessageItem_List[1];
        Assert.Equal([false, false, true], view.baseImage_List.Select(static look => look.ActiveSelf));
        Assert.True(view.title!.Node.ActiveSelf && !view.iconImage!.Node.ActiveSelf);
        Game.Wait(1.1);
        Assert.False(JPop.IsPopMessageShow);

        string Shown() => JPop.Instance.jPopMessage.jPopMessageItem_List.Last(static view => view.Node.ActiveSelf).message!.text;
    }

    [Fact]
    public void A_notice_that_does_not_queue_replaces_all()
    {
        JPop.PopMessageRise("one");
        JPop.PopMessageRise("two", p_Queue: true);
        JPop.PopMessageRise("three", p_LifeTime: 1);
        Game.Wait(1.1);
        Assert.False(JPop.IsPopMessageRiseShow);
    }

    [Fact]
    public void Queued_notices_leave_a_window_in_peace_and_the_last_few_are_told_after_it()
    {
        JPop.PopMessageRise("interrupted", p_LifeTime: 2, p_Queue: true);
        Game.Wait(0.5);
        JPop.PopWindow("A gift", "For you", "OK");
        Game.Frame();
        Assert.False(JPop.IsPopMessageRiseShow);
        for (int i = 0; i < 9; i++) JPop.PopMessageRise($"{i}", p_LifeTime: 0.5f, p_Queue: true);
        Game.Wait(1);
        Assert.False(JPop.IsPopMessageRiseShow);
        JPop.PopWindowCloseByCancel();
        List<string> told = [];
        Game.Until(() =>
        {
            string shown = JPop.Instance.jPopMessageRise.jPopMessageItem_List[0].message!.text;
            if (JPop.IsPopMessageRiseShow && told.LastOrDefault() != shown) told.Add(shown);
            return told.Count > 0 && !JPop.IsPopMessageRiseShow;
        });
        Assert.Equal(["6", "7", "8"], told);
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
        Assert.Null(Game.Stage.FindActive("JPopErrorLog")!.GetInChildren<Text>());
    }
}
