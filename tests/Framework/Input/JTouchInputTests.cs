/*
 * Checks the touch input layer: labels that block or force open the interface, fingers followed
 * over a floor, and the chain of back key handlers. Simulated records go into the input queue, and
 * a frame has to run before the singleton under test has taken them in. Labels are held in using
 * blocks, so a block also marks the span in which input is disallowed or forced. The finger tests
 * read the same finger object across several frames.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Input;

public sealed class JTouchInputTests : GameTest
{
    private static JTouchInput Touch => JTouchInput.Instance;

    [Fact]
    public void Labels_block_the_interface_unless_one_forces_it_open()
    {
        JTouchInput.Add_DisallowUIInputLabel("A");
        Assert.True(Touch.blockUI.ActiveSelf);
        // The forced opening wins although label A is still set; once it is released, A blocks
        // again, so forcing must not remove other labels.
        using (JTouchInput.ForceAllowUIInput.Hold("Pop")) Assert.False(Touch.blockUI.ActiveSelf);
        Assert.True(Touch.blockUI.ActiveSelf);
        JTouchInput.Remove_DisallowUIInputLabel("A");
        Assert.True(JTouchInput.AllowUIInput);
    }

    [Fact]
    public void A_finger_is_followed_over_the_floor_and_drags_only_while_far_from_its_start()
    {
        // Must come before the press, since the finger's ray needs this camera and floor to hit
        // anything.
        Look_Down();
        Push(InputKind.Pressed, 360, 640);
        FingerInput finger = Touch.Get_FirstFingerInput()!;
        Assert.True(finger.isRayhit);
        // The point 360, 640 is the middle of the view, and the camera looks straight down over
        // the origin, so the ray meets the floor there.
        Assert.True(Vector3.Distance(Vector3.Zero, finger.currentRayhitPosition) < 0.01f);
        Assert.Equal(new Vector2(360, 640), finger.currentMatrixPoint);

        Push(InputKind.Moved, 380, 640);
        Assert.True(Touch.IsInputDrag);
        Assert.True(finger.currentRayhitPosition.X > 0);
        // 20 to the right counts as a drag, but coming back to 5 from the start ends it: dragging
        // is judged by the present distance and is not kept once reached.
        Push(InputKind.Moved, 365, 640);
        Assert.False(finger.isDragging);

        Push(InputKind.Released, 365, 640);
        Assert.Equal(TouchPhase.Ended, finger.touchPhase);
        // An ended finger can be seen for one frame and is gone in the next.
        Game.Frame();
        Assert.Null(Touch.Get_FirstFingerInput());
    }

    [Fact]
    public void While_the_world_may_not_beTouched_a_finger_keeps_its_last_values()
    {
        Push(InputKind.Pressed, 100, 100);
        // Both moves arrive while the label is held and leave the finger at its first point, 100,
        // rather than at 200 or 300.
        using (JTouchInput.DisallowRayInput.Hold("Window"))
        {
            Push(InputKind.Moved, 200, 100);
            Push(InputKind.Moved, 300, 100);
        }
        Assert.Equal(100, Touch.Get_FirstFingerInput()!.currentPoint.X);
    }

    [Fact]
    public void A_finger_that_came_down_too_early_begins_when_the_world_is_free()
    {
        // The label is released at the end of this statement, after the frame that handled the
        // press. The finger must then still go through Began, at the point where it came down.
        using (JTouchInput.DisallowRayInput.Hold("Window")) Push(InputKind.Pressed, 100, 100);
        Game.Frames(2);
        Assert.Equal((TouchPhase.Began, 100f), (Touch.Get_FirstFingerInput()!.touchPhase, Touch.Get_FirstFingerInput()!.beganPoint.X));
    }

    [Theory]
    [InlineData(1, TouchPhase.Stationary)]
    [InlineData(3, TouchPhase.Moved)]
    public void A_finger_that_hardly_moves_rests(float p_Way, TouchPhase p_Phase)
    {
        Push(InputKind.Pressed, 100, 100);
        // Scaled by GuiScale, so the threshold between resting and moving is tested in interface
        // units: 1 rests, 3 moves, whatever the screen size.
        Stage.Current.Input.Push(new InputRecord(InputKind.Moved, new(100 + p_Way * Touch.GuiScale, 100)));
        Game.Frame(0.02);
        Assert.Equal(p_Phase, Touch.Get_FirstFingerInput()!.touchPhase);
    }

    [Theory]
    [InlineData(InputKind.Pressed, true)]
    [InlineData(InputKind.Wheel, true)]
    [InlineData(InputKind.Typed, true)]
    [InlineData(InputKind.Moved, false)]
    public void Only_a_mouse_that_rests_or_wanders_counts_as_nobody_there(InputKind p_Kind, bool p_IsThere)
    {
        // Lets the clock move away from any earlier input, so the two times can be equal only if
        // the record below was counted.
        Game.Wait(1);
        Game.Stage.Input.Push(new InputRecord(p_Kind, new(5, 5), Text: "a"));
        Game.Frame();
        Assert.Equal(p_IsThere, JTouchInput.LastAnyInputRealTime == Game.Stage.Time.Real);
    }

    [Fact]
    public void The_back_key_calls_whoever_came_last_and_drops_one_that_fails()
    {
        List<string> called = [];
        Action first = () => called.Add("first"), broken = () => throw new InvalidOperationException("broken");
        JTouchInput.Add_OnBackButtonClickedEvent(broken);
        JTouchInput.Add_OnBackButtonClickedEvent(first);
        JTouchInput.Add_OnBackButtonClickedEvent(broken);
        // The throwing handler was added last and is reached first. It costs one error and is
        // dropped, and the same press does not go on to the next handler.
        Game.Press(Key.Escape);
        Assert.Single(Game.TakeErrors());
        // While the interface is disallowed the key reaches no handler, and the waiting one is
        // kept for the next press.
        using (JTouchInput.DisallowUIInput.Hold("Waiting")) Game.Press(Key.Escape);
        Assert.Empty(called);
        Game.Press(Key.Escape);
        Assert.Equal(["first"], called);
    }

    [Fact]
    public void Whoever_has_nothing_left_to_leave_is_asked_to_quit_also_over_a_loading_cover()
    {
        JPop.PopLoadingImmediately();
        // Held to the end of the method. Unlike in the test above, the key gets through and the
        // window's button can be clicked although a label disallows the interface.
        using var hold = JTouchInput.DisallowUIInput.Hold("InitializingStage");
        Game.Press(Key.Escape);
        Game.Wait(0.5);
        Game.Click("JPopWindow/Buttons/Sub");
        Game.Wait(0.5);
        Assert.False(JPop.IsPopWindowShow);
    }

    /// <summary>
    /// Places a camera 30 above the origin, turned by 90 degrees about X to look down, and lays a
    /// touch floor under it.
    /// </summary>
    private void Look_Down()
    {
        var camera = new Camera();
        var eye = new Node("eye", position: new(0, 30, 0)) { camera };
        eye.LocalRotation = Turn.FromDegrees(new(90, 0, 0));
        Stage.Current.Add(eye);
        Touch.raycastCamera = camera;
        Touch.Create_JTouchInput_TouchFloor(100, 100);
    }

    /// <summary>
    /// Runs one frame per record, so that successive moves are seen one by one and not merged into
    /// a single frame.
    /// </summary>
    private void Push(InputKind kind, float x, float y)
    {
        Stage.Current.Input.Push(new InputRecord(kind, new(x, y)));
        Game.Frame();
    }
}
