/*
 * Checks two dialogs of JPop that ask the player for something: the text input and the selection
 * list. The input tests push typed or composed records and keys into the stage, then compare what
 * reached the callbacks in _calls. The list tests check that a choice is first marked and that its
 * action runs on confirming.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework;

public sealed class QuestionTests : GameTest
{
    private readonly List<string> _calls = [];

    [Fact]
    public void What_was_typed_arrives_after_the_dialog_has_closed()
    {
        Ask("first");
        // Replaces the first dialog, whose close callback runs at once, before any frame has
        // passed.
        Ask("second");
        Assert.Equal(["first closed"], _calls);
        Game.Click("JPopInput/Field");
        Game.Stage.Input.Push(InputRecord.Typed("Arin"));
        Game.Frame();
        Game.Click("JPopInput/Confirm");
        // The dialog is already closing with its text, so this cancel adds no "second closed".
        JPop.PopInputCloseByCancel();
        Game.Wait(0.3);
        Assert.Equal(["first closed", "Arin"], _calls);
        Assert.True(!JPop.IsPopInputShow && JTouchInput.AllowRayInput);

        Ask("third");
        JPop.PopInputCloseByCancel();
        // A second cancel during the closing must not report it twice; the range below skips the
        // two entries noted before.
        JPop.PopInputCloseByCancel();
        Game.Wait(0.6);
        Assert.Equal("third closed", Assert.Single(_calls[2..]));

        void Ask(string p_Name) => JPop.PopInput("Name", "Who are you?", "OK", "Name", _calls.Add, () => _calls.Add($"{p_Name} closed"));
    }

    [Fact]
    public void Who_has_a_keyboard_types_at_once_and_confirms_with_return()
    {
        JPop.PopInput("Name", "Who are you?", "OK", "Name", _calls.Add);
        Game.Frame();
        // Typed without a click on the field, so the dialog must have given it the focus by
        // itself.
        Game.Stage.Input.Push(InputRecord.Typed("Arin"));
        Game.Frame();
        Game.Press(Key.Return);
        Game.Wait(0.3);
        Assert.Equal(["Arin"], _calls);
        Assert.False(JPop.IsPopInputShow);
    }

    [Fact]
    public void One_escape_closes_the_dialog_unless_a_syllable_is_in_the_making()
    {
        JPop.PopInput("Name", "Who are you?", "OK", "Name", _calls.Add, () => _calls.Add("closed"));
        Game.Stage.Input.Push(InputRecord.Composing("하"));
        Game.Frame();
        // Escape during a composition must not reach the dialog; the same key closes it later on.
        Game.Press(Key.Escape);
        Game.Wait(0.3);
        Assert.True(JPop.IsPopInputShow);
        Game.Stage.Input.Push(InputRecord.Composing(""));
        Game.Frame();
        Game.Press(Key.Escape);
        Game.Wait(0.3);
        Assert.Equal((false, "closed"), (JPop.IsPopInputShow, Assert.Single(_calls)));
    }

    [Theory]
    [InlineData(3)]
    [InlineData(40)]
    public void The_marked_choice_is_run(int p_Count)
    {
        JPop.PopSelectionList("Server", 0, Choices(5));
        // Fills the list anew over the five earlier choices, which must go: the count below would
        // otherwise be too high. The marked index is the last, 39 of 40.
        JPop.PopSelectionList("Server", p_Count - 1, Choices(p_Count));
        Game.Frames(20);
        Node content = JPop.Instance.jPopSelectionList.compItemContainer;
        Assert.Equal(p_Count, content.Children.Count);
        Node marked = content.Children[^1];
        Assert.True(marked.Get<Animator>()!.GetBool("IsSelect"));
        Game.Wait(0.5);
        Node list = Game.Find("JPopSelectionList/Panel/List");
        // Takes the marked entry's origin through screen space into the list's own space, to prove
        // that a long list has brought the entry into view.
        Assert.True(list.Encloses(list.FromScreen(marked.ToScreen(default))));
        Game.Click("JPopSelectionList/Panel/Confirm");
        Assert.Equal([$"{p_Count - 1}"], _calls);
        Assert.Null(Game.Stage.FindActive("Panel"));

        IEnumerable<(string, Action)> Choices(int p_Length) =>
            Enumerable.Range(0, p_Length).Select(i => ($"Server {i}", new Action(() => _calls.Add($"{i}"))));
    }

    [Fact]
    public void Another_choice_takes_the_mark()
    {
        JPop.PopSelectionList("Server", 0, [("a", () => _calls.Add("a")), ("b", () => _calls.Add("b"))]);
        JPopSelectionList list = JPop.Instance.jPopSelectionList;
        // A click on an entry just moves the mark. The action runs on confirming, and the entry
        // marked at first is not run.
        list.compItemContainer.Children[1].Get<Button>()!.onClick.Invoke();
        list.OnConfirmButtonClicked();
        Assert.Equal(["b"], _calls);
    }
}
