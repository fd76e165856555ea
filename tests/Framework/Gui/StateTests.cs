/*
 * Tests components that switch a set of parts between named or typed looks. A CompGUIStateGroup
 * holds its looks by id and changes the parts it was given, while a CompGUIStateSelector drives
 * the CompGUIStateElement components found below it by their StateType. Both apply their first
 * state when the node joins the stage, so the starting choice is set before Game.Stage.Add.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Gui;

public sealed class StateTests : GameTest
{
    private readonly Text _text = new() { text = "Take" };
    private readonly Button _button = new();
    private readonly Node _lock = new("Lock");

    [Fact]
    public void A_group_shows_the_look_that_was_asked_for_last()
    {
        var group = new CompGUIStateGroup
        {
            selectedId = "Closed",
            items =
            {
                ["Closed"] = new() { { _lock, true }, { _button, false } },
                ["Open"] = new() { { _lock, false }, { _button, true }, { _text, Color.Black, null, 40 } },
            },
        };
        // Joining the stage applies "Closed" without a call to Apply.
        Game.Stage.Add(new Node("Chest") { group, _text, _button, _lock });
        Assert.True(_lock.IsActive && !_button.interactable);

        group.Apply("Open");
        // The look gives null for the text, so "Take" stays. The bool given for a button sets
        // interactable and leaves Enabled alone.
        Assert.True(!_lock.IsActive
            && _button is { interactable: true, Enabled: true }
            && _text is { fontSize: 40, text: "Take" }
            && _text.color == Color.Black);

        // Switching the lock on by hand makes a wrongly applied look visible: an id that is not
        // among the items must change nothing.
        _lock.SetActive(true);
        group.Apply("Unknown");
        group.Apply("");
        Assert.True(_lock.IsActive);
        group.Apply("Open");
        group.Apply("Open");
        Assert.False(_lock.IsActive);
    }

    [Fact]
    public void A_selector_changes_only_when_its_kind_does()
    {
        var chosen = new CompGUIStateElement { text = "On", interactable = true };
        var selector = new CompGUIStateSelector { currentStateType = StateType.Disable };
        var hidden = new CompGUIStateElement { stateType = StateType.Hide, isActive = false, text = "Never" };
        var label = new Node("Label")
        {
            _text, _button, chosen, hidden,
            new CompGUIStateElement { stateType = StateType.Disable, text = "Off", color = Color.Black, interactable = false },
        };
        Game.Stage.Add(new Node("Selector") { selector, label });
        Assert.Equal("Off", _text.text);

        selector.Set_StateType(true);
        // The chosen element names no colour, so the black of the disabled state remains.
        Assert.Equal(("On", Color.Black, true), (_text.text, _text.color, _button.interactable));
        // A text set by hand shows whether the element is applied again. Setting the same kind
        // must not overwrite it.
        _text.text = "Mine";
        selector.Set_StateType(true);
        Assert.Equal("Mine", _text.text);
        selector.CurrentStateType = StateType.Hide;
        // Hiding only switches the label off; the hidden element's text "Never" is not written.
        Assert.Equal(("Mine", false), (_text.text, label.IsActive));
    }

    [Fact]
    public void With_a_localiser_the_text_of_a_state_is_a_string_id()
    {
        var selector = new CompGUIStateSelector { currentStateType = StateType.Disable };
        Game.Stage.Add(new Node("Selector") { selector, new Node("Label") { _text, new JGuiLocalization { strId = "Str_System_Cancel" }, new CompGUIStateElement { text = "Str_System_Confirm" } } });
        selector.Set_StateType(true);
        Assert.Equal("OK", _text.text);
    }
}
