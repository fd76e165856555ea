/*
 * Checks how a text field takes typing, syllables still being composed, selection, the clipboard
 * and the loss of focus. Field builds the field with its view and hint on a fresh stage, and the
 * test that receives the stage disposes it. Input comes either through the Pointer helper or as
 * raw records pushed to the stage, which need a Frame before their effect is read.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Ui;

public class InputFieldTests
{
    [Fact]
    public void The_player_clicks_types_corrects_and_ends_with_return()
    {
        (TestStage test, InputField field) = Field();
        using (test)
        {
            var ended = new List<(string, bool)>();
            field.onEndEdit.Add(text => ended.Add((text, false)));
            field.onSubmit.Add(text => ended.Add((text, true)));
            // Nobody has the focus yet, so these letters go nowhere and the hint stays visible.
            test.Pointer.Type("lost");
            Assert.True(field.hint!.Enabled);
            test.Pointer.Click("Field");
            test.Pointer.Type("용기사!");
            test.Pointer.Tap(Key.Backspace);
            test.Pointer.Tap(Key.Home);
            // Home put the caret in front, so the tag lands before the three syllables left by
            // Backspace, and it stays in the text as plain letters.
            test.Pointer.Type("<b>");
            Assert.Equal(("<b>용기사", false), (field.text, field.hint.Enabled));
            test.Pointer.Tap(Key.Return);
            // Return tells onEndEdit first and onSubmit second, both with the same text; the flag
            // in each pair shows which one spoke.
            Assert.Equal([("<b>용기사", false), ("<b>용기사", true)], ended);
            Assert.False(field.IsFocused);
        }
    }

    [Fact]
    public void A_syllable_in_the_making_is_shown_but_not_yet_part_of_the_text()
    {
        (TestStage test, InputField field) = Field();
        using (test)
        {
            field.Focus();
            field.text = "ab";
            test.Stage.Input.Push(InputRecord.Composing("하"));
            test.Frame();
            Assert.Equal(("ab", "ab하"), (field.text, field.view.text));
            // The composition is emptied before the finished syllable arrives as typed text;
            // otherwise the view would show both.
            test.Stage.Input.Push(InputRecord.Composing(""));
            test.Pointer.Type("한");
            Assert.Equal(("ab한", "ab한"), (field.text, field.view.text));
        }
    }

    /// <summary>As a Korean input method leaves the last one of every name.</summary>
    [Fact]
    public void A_syllable_in_the_making_counts_for_whoever_clicks_elsewhere()
    {
        (TestStage test, InputField field) = Field();
        using (test)
        {
            string ended = "";
            field.onEndEdit.Add(text => ended = text);
            field.Focus();
            test.Pointer.Type("용");
            test.Stage.Input.Push(InputRecord.Composing("기"));
            test.Frame();
            // Taking the focus away makes the composed syllable part of the text before onEndEdit
            // is told, so the listener hears both syllables.
            test.Stage.Input.Events.Focus = null;
            Assert.Equal(("용기", "용기"), (field.text, ended));
        }
    }

    [Fact]
    public void Selection_clipboard_and_limit_count_whole_letters()
    {
        (TestStage test, InputField field) = Field();
        using (test)
        {
            field.characterLimit = 4;
            field.Focus();
            // The astronaut is several code points joined into one letter. With a limit of 4, the
            // letters a, astronaut, b and c fit, and d, e and f are dropped.
            test.Pointer.Type("a👩‍🚀bcdef");
            Assert.Equal("a👩‍🚀bc", field.text);
            test.Pointer.Tap(Key.Left);
            test.Pointer.Tap(Key.Shift, Key.Left);
            // The caret stood between b and c; two steps with Shift select b and the whole
            // astronaut, never a part of it.
            test.Pointer.Tap(Key.Shift, Key.Left);
            test.Pointer.Tap(Key.Control, Key.X);
            Assert.Equal(("ac", "👩‍🚀b"), (field.text, test.Stage.App.Clipboard));
            test.Pointer.Tap(Key.End);
            // The field holds two letters and the clipboard two more, so the paste just fills the
            // limit of 4.
            test.Pointer.Tap(Key.Control, Key.V);
            Assert.Equal("ac👩‍🚀b", field.text);
        }
    }

    [Fact]
    public void Pasted_signs_that_nothing_could_store_are_no_part_of_the_text()
    {
        (TestStage test, InputField field) = Field();
        using (test)
        {
            field.Focus();
            test.Stage.App.Clipboard = "a\vb\r\nc\0\ud83d";
            test.Pointer.Tap(Key.Control, Key.V);
            // The vertical tab, the line break of two characters and the null each become one
            // space; the half surrogate pair becomes the replacement character U+FFFD.
            Assert.Equal("a b c \ufffd", field.text);
        }
    }

    [Fact]
    public void Escape_leaves_the_field_before_it_is_the_back_key()
    {
        (TestStage test, InputField field) = Field();
        using (test)
        {
            field.Focus();
            // The tuple is evaluated from left to right, so the focus is read after the key press.
            // The first Escape is used up by the field, and only the second counts as back.
            Assert.Equal((false, false), (BackAfterEscape(test), field.IsFocused));
            Assert.True(BackAfterEscape(test));
        }
    }

    [Fact]
    public void A_field_that_is_hidden_has_ended_and_does_not_listen_when_it_comes_back()
    {
        (TestStage test, InputField field) = Field();
        using (test)
        {
            int ended = 0;
            field.onEndEdit.Add(_ => ended++);
            field.onSubmit.Add(_ => ended++);
            field.Focus();
            field.Node.SetActive(false);
            field.Node.SetActive(true);
            test.Pointer.Type("x");
            // Both events raise the same counter, so 1 means that hiding told a single one of
            // them. The empty text shows that the focus did not return with the node.
            Assert.Equal((1, ""), (ended, field.text));
        }
    }

    /// <summary>
    /// Presses and releases Escape in separate frames, and reads the back key right after the frame
    /// of the release, since that is where it is reported.
    /// </summary>
    private static bool BackAfterEscape(TestStage test)
    {
        test.Stage.Input.Push(InputRecord.KeyDown(Key.Escape));
        test.Frame();
        test.Stage.Input.Push(InputRecord.KeyUp(Key.Escape));
        test.Frame();
        return test.Stage.Keys.WasBackReleased;
    }

    private static (TestStage, InputField) Field()
    {
        Text view = new(), hint = new() { text = "name" };
        var field = new InputField { view = view, hint = hint };
        return (
            new TestStage(new Node("Field", RectShape.Of(300, 60)) { field, new Node("View", RectShape.Fill(10)) { view }, new Node("Hint", RectShape.Fill(10)) { hint } }),
            field);
    }
}
