/*
 * Checks how pointer and key input becomes clicks, drags and confirmations on a canvas. Most tests
 * build nodes with Button, place them on a TestStage and act through test.Pointer; where the exact
 * frame matters they push InputRecords themselves and run the frames by hand. Results are read
 * from counters raised by the click actions, from IsPressed, or from Listener, which writes down
 * the drag events it hears. Nodes given later lie over earlier ones, and several tests rely on
 * that to cover one button with another.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Input;

public class EventSystemTests
{
    [Fact]
    public void A_click_reaches_the_topmost_graphic_and_bubbles_to_the_nearest_handler()
    {
        int under = 0, over = 0;
        using var test = new TestStage(
            Button("Under", RectShape.Of(300, 100), () => under++),
            Button("Over", RectShape.Of(100, 100), () => over++, new Node("Picture", RectShape.Of(40, 40)) { new Image() }));
        // Picture has no handler of its own, so the click climbs to its parent Over, and Under
        // below it hears nothing.
        test.Pointer.Click("Picture");
        // 120 to the left of the middle is inside Under, which reaches 150, and outside Over,
        // which reaches 50.
        test.Pointer.Click(test.Pointer.Find("Under").ToScreen(new(-120, 0)));
        Assert.Equal((1, 1), (under, over));

        // The group takes Over and its Picture out of the hit test, so the same click falls
        // through to Under.
        test.Pointer.Find("Over").Add(new UiGroup { touches = false });
        test.Pointer.Click("Picture");
        Assert.Equal((2, 1), (under, over));
    }

    [Fact]
    public void A_press_that_ends_elsewhere_or_becomes_somebody_elses_drag_is_no_click()
    {
        int clicks = 0;
        var drags = new Listener();
        // Row takes clicks and its parent List takes drags, so one press has two possible owners
        // until the pointer has moved far enough.
        using var test = new TestStage(
            new Node("List", RectShape.Of(400, 400)) { new Image(), drags, Button("Row", RectShape.Of(300, 80), () => clicks++) });
        Vector2 row = test.Pointer.Find("Row").CenterOnScreen();
        test.Pointer.Press(row);
        // Moving by 9 still leaves it a click; the 20 further down is enough to make it a drag.
        test.Pointer.Release(row + new Vector2(0, 9));
        Assert.Equal(1, clicks);

        test.Pointer.Press(row);
        Assert.True(test.Pointer.Find("Row").Get<Button>()!.IsPressed);
        test.Pointer.Move(row + new Vector2(0, 20));
        Assert.False(test.Pointer.Find("Row").Get<Button>()!.IsPressed);
        // The pointer is back where it was pressed, yet no click follows, because the drag has
        // already taken the press from the row.
        test.Pointer.Release(row);
        Assert.Equal((1, "begin drag end"), (clicks, drags.Heard));
    }

    [Fact]
    public void A_press_ends_without_a_click_when_the_window_is_minimised()
    {
        int clicks = 0;
        using var test = new TestStage(Button("Button", RectShape.Of(300, 80), () => clicks++));
        Node button = test.Pointer.Find("Button");
        test.Pointer.Press(button.CenterOnScreen());
        test.Stage.App.SetHidden(true);
        test.Frame(1);
        // Hiding ends the press on the pointer and on the button alike. The click after the return
        // shows that nothing of the old press is left behind.
        Assert.Equal((false, false, 0), (test.Stage.Pointer.IsDown, button.Get<Button>()!.IsPressed, clicks));
        test.Stage.App.SetHidden(false);
        test.Pointer.Click(button);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void The_second_of_two_quick_taps_does_not_reach_what_has_appeared_under_the_first()
    {
        int backs = 0, profiles = 0;
        Node back = Button("Back", RectShape.Of(100, 100), () => backs++);
        // Back is given last and has the same shape, so it hides Profile completely until it is
        // switched off.
        using var test = new TestStage(Button("Profile", RectShape.Of(100, 100), () => profiles++), back);
        Vector2 at = back.CenterOnScreen();
        test.Pointer.Click(at);
        test.Pointer.Click(at);
        // Two quick clicks on the same button both count; the protection concerns only a button
        // that was not there for the click before.
        Assert.Equal(2, backs);
        back.SetActive(false);
        // Profile is now on top at the same spot, but this click follows too closely on the last
        // one and is dropped. After test.Frame(20) the same click counts.
        test.Pointer.Click(at);
        Assert.Equal(0, profiles);
        test.Frame(20);
        test.Pointer.Click(at);
        Assert.Equal(1, profiles);
    }

    [Theory]
    [InlineData(480, 854)]
    [InlineData(720, 1280)]
    [InlineData(1000, 1000)]
    [InlineData(3840, 2160)]
    public void Hit_tests_follow_scale_turn_and_window_size(int width, int height)
    {
        int clicks = 0;
        using var test = new TestStage();
        test.Stage.Display.Size = new(width, height);
        Node turned = Button("Turned", RectShape.At(1, 0, -50, 50, 200, 40), () => clicks++);
        turned.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI / 2);
        turned.LocalScale = new(0.5f);
        test.Canvas.Add(turned);
        test.Frame();
        test.Pointer.Click("Turned");
        // The points are chosen in the button's own space and then taken to the screen: 2 inside
        // its corner must hit and 4 beyond its edge must miss, whatever the turn, the half scale
        // and the window size do in between.
        test.Pointer.Click(turned.ToScreen(turned.Rect!.Min + new Vector2(2, 2)));
        Assert.Equal(2, clicks);
        test.Pointer.Click(turned.ToScreen(turned.Rect!.Min - new Vector2(4, 0)));
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void The_pointer_knows_what_can_be_pressed()
    {
        using var test = new TestStage(
            Button("Button", RectShape.Of(100, 100), static () => { }, new Node("Picture", RectShape.Of(40, 40)) { new Image() }));
        Node button = test.Pointer.Find("Button");
        test.Pointer.Move(button.CenterOnScreen());
        Assert.True(test.Stage.Input.Events.IsPointerOverControl);
        button.Get<Button>()!.interactable = false;
        // No move and no frame lies between the change and the question, so the answer must follow
        // the button's present state and not one remembered from the last move.
        Assert.False(test.Stage.Input.Events.IsPointerOverControl);
        button.Get<Button>()!.interactable = true;
        test.Pointer.Move(default);
        Assert.False(test.Stage.Input.Events.IsPointerOverControl);
    }

    [Fact]
    public void A_short_tap_in_a_slow_frame_is_seen_as_press_and_release()
    {
        int clicks = 0;
        using var test = new TestStage(Button("Button", RectShape.Of(100, 100), () => clicks++));
        Vector2 at = test.Pointer.Find("Button").CenterOnScreen();
        for (int tap = 0; tap < 2; tap++)
        {
            // Both taps are queued before the first frame runs, as when a slow frame lets input
            // pile up.
            test.Stage.Input.Push(InputRecord.Pressed(at));
            test.Stage.Input.Push(InputRecord.Released(at));
        }
        var seen = new List<(bool, bool)>();
        for (int frame = 0; frame < 5; frame++)
        {
            test.Stage.Frame(0.05);
            seen.Add((test.Stage.Pointer.WasPressed, test.Stage.Pointer.WasReleased));
        }
        // Each frame takes one change of the button from the queue, so four records need four
        // frames and the fifth finds nothing. Were press and release taken together, code that
        // looks once a frame could miss the tap.
        Assert.Equal([(true, false), (false, true), (true, false), (false, true), (false, false)], seen);
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void Return_presses_the_confirm_button_only_while_nothing_covers_it()
    {
        int confirmed = 0;
        Node button = Button("Yes", RectShape.Of(100, 50), () => confirmed++);
        button.Get<Button>()!.isConfirm = true;
        using var test = new TestStage(button);
        test.Pointer.Tap(Key.Return);
        Assert.Equal(1, confirmed);
        // Added after the button and filling the canvas, the cover would catch a click meant for
        // the button, and Return has to respect that too.
        test.Canvas.Add(new Node("Cover", RectShape.Fill()) { new Image() });
        test.Pointer.Tap(Key.Return);
        Assert.Equal(1, confirmed);
    }

    /// <summary>The next question comes while the key is still down, and nobody has read it.</summary>
    [Fact]
    public void A_held_Return_presses_one_confirm_button()
    {
        int confirmed = 0;
        Node button = Button("Yes", RectShape.Of(100, 50), () => confirmed++);
        button.Get<Button>()!.isConfirm = true;
        using var test = new TestStage(button);
        // Only the first record is a fresh press; the other four are repeats, with no release
        // between them. The button stays in place all the time, so a count above 1 would mean that
        // repeats press as well.
        for (int i = 0; i < 5; i++)
        {
            test.Stage.Input.Push(InputRecord.KeyDown(Key.Return, isRepeat: i > 0));
            test.Stage.Frame(0.05);
        }
        Assert.Equal(1, confirmed);
    }

    [Fact]
    public void Switched_off_it_lets_go_of_what_is_pressed_and_hears_nothing()
    {
        int clicks = 0;
        using var test = new TestStage(Button("Button", RectShape.Of(100, 100), () => clicks++));
        Vector2 at = test.Pointer.Find("Button").CenterOnScreen();
        test.Pointer.Press(at);
        // Switched off in the middle of a press: neither the release of that press nor a whole new
        // click may reach the button, and the pointer counts as over nothing although it rests on
        // it.
        test.Stage.Input.Events.Enabled = false;
        test.Pointer.Release(at);
        test.Pointer.Click(at);
        Assert.Equal((0, false), (clicks, test.Stage.Input.Events.IsPointerOverUi));
        test.Stage.Input.Events.Enabled = true;
        test.Pointer.Click(at);
        Assert.Equal(1, clicks);
    }

    /// <summary>
    /// Builds a node whose click runs the given action. The children go below the button's node, so
    /// they lie over it and their clicks climb to it.
    /// </summary>
    private static Node Button(string name, RectShape rect, Action click, params ReadOnlySpan<Node> children)
    {
        var button = new Button();
        button.onClick.Add(click);
        var node = new Node(name, rect) { button };
        foreach (Node child in children) node.Add(child);
        return node;
    }

    /// <summary>
    /// Writes the drag events it hears into one line of text, so that a test can compare their kind
    /// and order at once.
    /// </summary>
    private sealed class Listener : Component, IBeginDrag, IDrag, IEndDrag
    {
        public string Heard { get; private set; } = "";
        public void OnBeginDrag(PointerEvent e) => Heard += "begin";
        /// <summary>
        /// Several moves in a row add the word only once, so the text does not depend on how many
        /// drag events a move causes.
        /// </summary>
        public void OnDrag(PointerEvent e) => Heard += Heard.EndsWith("drag", StringComparison.Ordinal) ? "" : " drag";
        public void OnEndDrag(PointerEvent e) => Heard += " end";
    }
}
