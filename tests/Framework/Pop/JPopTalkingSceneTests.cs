/*
 * Checks scripted talks: entries are gathered with PopTalkingSceneAdd, and PopTalkingSceneShow
 * then plays them and calls back at the end. The tests let time pass or click, and watch the
 * message, the "Hero" model and the two input locks of JTouchInput. Callbacks are noted in _calls,
 * so their number and order can be compared.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework;

public sealed class JPopTalkingSceneTests : GameTest
{
    private readonly List<string> _calls = [];

    public JPopTalkingSceneTests() => Game.Stage.Templates.Add("Hero", static () => new Node("Hero") { new Animator() });

    [Fact]
    public void Every_message_is_seen_and_the_script_ends_once()
    {
        Add("one", "two");
        Add("three");
        JPop.PopTalkingSceneShow(() => _calls.Add("done"));
        // UI input is still locked at 0.4 seconds and free at 0.6, while ray input stays locked
        // until the talk is over.
        Game.Wait(0.4);
        Assert.False(JTouchInput.AllowUIInput);
        Game.Wait(0.2);
        Assert.True(JTouchInput.AllowUIInput && !JTouchInput.AllowRayInput);
        Game.Click("JPopTalkingScene/Next");
        Assert.Equal("two", Game.TextOf("JPopTalkingScene/Message"));
        Assert.False(JTouchInput.AllowUIInput);
        // Nobody clicks here: after some 20 seconds "two" gives way by itself to "three", which
        // belongs to the next entry.
        Game.Wait(20.1);
        Assert.Equal("three", Game.TextOf("JPopTalkingScene/Message"));
        Assert.NotNull(Game.Stage.FindActive("Hero"));
        Game.Wait(20.5);
        Assert.Equal(["done"], _calls);
        Assert.Null(Game.Stage.FindActive("Hero"));
        Assert.True(JTouchInput.AllowUIInput && JTouchInput.AllowRayInput);
    }

    [Fact]
    public void A_choice_waits_for_its_answer()
    {
        JPop.PopTalkingSceneAdd(new()
        {
            messageInfo_List = [new("Fight?")], prefabPath = "Hero",
            buttonType = JPopTalkingScene.ButtonType.TwoButton, confirmButtonText = "Yes", onConfirmButtonClicked = () => _calls.Add("yes"),
        });
        JPop.PopTalkingSceneShow(() => _calls.Add("done"));
        // Longer than the 20 seconds after which a plain message moves on, so the choice must have
        // waited.
        Game.Wait(30);
        Game.Click("JPopTalkingScene/Confirm");
        Game.Wait(0.3);
        // The script's own end is reported before the button's callback.
        Assert.Equal(["done", "yes"], _calls);
    }

    [Fact]
    public void Nothing_to_say_shows_nothing()
    {
        Add();
        JPop.PopTalkingSceneShow();
        Assert.Equal(2, Game.TakeErrors().Length);
        Assert.True(!JPop.IsPopTalkingSceneShow && JTouchInput.AllowUIInput);
    }

    [Fact]
    public void A_talk_that_ends_leaves_the_next_one_alone()
    {
        Add("one");
        JPop.PopTalkingSceneShow(() => _calls.Add("first"));
        Game.Wait(0.6);
        Game.Click("JPopTalkingScene/Next");
        Add("two");
        // Comes right after the click that ends the first talk, so a late closing step of that
        // talk could hide "two" or report "first" again.
        JPop.PopTalkingSceneShow(() => _calls.Add("second"));
        Game.Wait(1);
        Assert.Equal("two", Game.TextOf("JPopTalkingScene/Message"));
        Assert.Equal(["first"], _calls);
    }

    private static void Add(params string[] p_Messages) =>
        JPop.PopTalkingSceneAdd(
            new() { title = "Arin", prefabPath = "Hero", messageInfo_List = [.. p_Messages.Select(static words => new JPopTalkingScene.MessageInfo(words))] });
}
