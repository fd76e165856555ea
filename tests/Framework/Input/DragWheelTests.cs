/*
 * Drives a wheel of four items with simulated drags, presses and direct calls, and checks which
 * item ends up in front. The constructor builds a canvas with a drag area and a button lying on
 * it, and connects both to the wheel. Tests then let game time pass until the wheel has come to
 * rest, and compare the selected index with the item's real position. The last test hangs a second
 * turning component onto the same drag area.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Input;

public sealed class DragWheelTests : GameTest
{
    private readonly JUI_DragWheelButton _wheel;

    public DragWheelTests()
    {
        var canvas = new Canvas();
        var center = new Node("Center");
        List<JUI_DragWheelButton.ItemInfo> items = [.. Enumerable.Range(0, 4).Select(static i => new JUI_DragWheelButton.ItemInfo { id = $"{i}", itemGo = new($"Item{i}") })];
        foreach (JUI_DragWheelButton.ItemInfo item in items) center.Add(item.itemGo);
        _wheel = new JUI_DragWheelButton
        {
            canvasForDrag = canvas, jUI_DragEvent = new(), jUI_ButtonEvent = new(), wheelCenter = center,
            itemInfo_List = items,
        };
        // The wheel, its center and the canvas must be on the stage together, since drags reach
        // the wheel through the drag event inside the canvas.
        Game.Stage.Add(new Node("Wheel")
        {
            _wheel, center,
            new Node("Canvas", RectShape.Fill())
            {
                canvas,
                new Node("Area", RectShape.Fill())
                {
                    new Image(), _wheel.jUI_DragEvent,
                    new Node("Front", RectShape.Of(200, 200)) { new Image(), new Button(), _wheel.jUI_ButtonEvent },
                },
            },
        });
    }

    /// <summary>
    /// Looks up the selected item anew on each read, so it follows the selection as the wheel
    /// turns.
    /// </summary>
    private Vector3 Front => _wheel.itemInfo_List[_wheel.selectedIndex].itemGo.Position;

    /// <summary>
    /// A drag of -350 brings item 1 to the front and 350 brings item 3, wrapping round below 0;
    /// -120 is too short to reach the neighbour, so the wheel returns to item 0.
    /// </summary>
    [Theory]
    [InlineData(-350, 1)]
    [InlineData(350, 3)]
    [InlineData(-120, 0)]
    public void A_drag_ends_with_the_nearest_thing_in_front(float p_Way, int p_Selected)
    {
        int homings = 0;
        _wheel.OnEndHoming += () => homings++;
        // Spread over 60 frames, so that the wheel is moved slowly, in contrast to the throw
        // tested below.
        Game.Drag("Area", new Vector2(p_Way, 0), frames: 60);
        Game.Wait(2.5);
        // The homing event must come exactly once per drag, also when the wheel falls back to
        // where it was.
        Assert.Equal((p_Selected, 1), (_wheel.selectedIndex, homings));
        // The wheel's center stands at the origin, so the front place is straight along negative Z
        // at the wheel's radius.
        Assert.InRange(Vector3.Distance(Front, new(0, 0, -_wheel.distanceFromCenter)), 0, 0.1f);
    }

    [Fact]
    public void Thrown_it_spins_on_in_the_direction_of_the_drag()
    {
        Game.Drag("Area", new Vector2(-200, 0));
        // Taken right at release, so that what is measured later is the spin alone and not the
        // drag itself.
        float atRelease = Turn.ToDegrees(_wheel.wheelCenter.Rotation).Y;
        Game.Wait(0.2);
        Assert.Equal(JUI_DragWheelButton.DragWheelStatus.SWIPE, _wheel.dragWheelStatus);
        // A drag to the left raises the yaw, so spinning on in the same direction means at least
        // 20 degrees more.
        Assert.InRange(Turn.ToDegrees(_wheel.wheelCenter.Rotation).Y, atRelease + 20, 179);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(-1, 3)]
    public void A_neighbour_that_is_called_is_meant_from_then_on(int p_Places, int p_Selected)
    {
        _wheel.Turn_By(p_Places);
        // Checked before any frame has run: the selection changes with the call, while the wheel
        // still has to turn. One place back from item 0 is item 3.
        Assert.Equal(p_Selected, _wheel.selectedIndex);
        Game.Wait(1.3);
        Assert.Equal(p_Selected, _wheel.selectedIndex);
        Assert.InRange(Vector3.Distance(Front, new(0, 0, -_wheel.distanceFromCenter)), 0, 0.1f);
    }

    [Fact]
    public void What_is_in_front_is_chosen_and_grows_while_held()
    {
        var chosen = new List<(int, string)>();
        _wheel.OnButtonClicked += (index, id) => chosen.Add((index, id));
        // Brings item 1 to the front first, so that the index and id reported later cannot be
        // confused with the starting item 0.
        _wheel.Rotate(120, 93, 0.5f, null);
        Game.Wait(1.3);
        Vector2 middle = Game.Find("Front").CenterOnScreen();
        // Press and release are pushed separately, with time between them, because the growth to
        // 1.2 can be seen only while the button is held.
        Game.Stage.Input.Push(InputRecord.Pressed(middle));
        Game.Wait(0.2);
        Assert.Equal(1.2f, _wheel.itemInfo_List[1].itemGo.LocalScale.X);
        Game.Stage.Input.Push(InputRecord.Released(middle));
        Game.Wait(0.2);
        Assert.Equal(1, _wheel.itemInfo_List[1].itemGo.LocalScale.X);
        Assert.Equal([(1, "1")], chosen);
    }

    /// <summary>
    /// A drag of -125 turns the figure by 20 degrees, within the limits. At that rate -200 would
    /// give 32 and 400 would give -64, so these two stop at 30 and -30.
    /// </summary>
    [Theory]
    [InlineData(-200, 30)]
    [InlineData(-125, 20)]
    [InlineData(400, -30)]
    public void A_figure_turns_with_the_drag_but_not_beyond_its_limits(float p_Way, float p_Degrees)
    {
        var figure = new Node("Figure");
        Game.Stage.Add(figure);
        // Shares the wheel's canvas and drag event, so one drag moves both. The left limit is the
        // positive one, because dragging left turns towards positive yaw.
        var turner = new JUI_DragRotateYAxis
        {
            canvasForDrag = _wheel.canvasForDrag, JUI_DragEvent = _wheel.jUI_DragEvent, target = figure,
            useAngleLimit = true, leftAngleLimit = 30, rightAngleLimit = -30,
        };
        Game.Stage.Add(new Node("Turner") { turner });
        Game.Drag("Area", new Vector2(p_Way, 0));
        Game.Wait(0.5);
        Assert.Equal(p_Degrees, Turn.ToDegrees(figure.Rotation).Y, 0.1f);
        // Switched on only now, since homing would have taken the figure back to 0 before its
        // limit could be read.
        turner.useHoming = true;
        Game.Drag("Area", new Vector2(-50, 0));
        Game.Wait(1.2);
        Assert.Equal(0, Turn.ToDegrees(figure.Rotation).Y, 0.1f);
    }
}
