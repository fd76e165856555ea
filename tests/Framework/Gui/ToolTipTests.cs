/*
 * Tests the tooltip from both ends: opened directly through the manager to check its place, and
 * through a CompGUIToolTipOpener held down by simulated input. Add_Target builds the canvas and
 * target that both tests start from. The manager is reached through its shared Instance, whose
 * template is the panel being shown.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Gui;

public sealed class ToolTipTests : GameTest
{
    /// <summary>
    /// A pivot Y of 0 lets the panel rise from its point and 1 lets it hang down, as it must for a
    /// target 600 up. The tolerance of 0.15 still keeps 0.3 and 0.8 apart.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0.3f, 0)]
    [InlineData(330, 0, 0.8f, 0)]
    [InlineData(0, 600, 0.3f, 1)]
    public void The_panel_stays_on_the_canvas(float p_X, float p_Y, float p_PivotX, float p_PivotY)
    {
        Node target = Add_Target(p_X, p_Y);
        CompGUIToolTipManager.Instance.Open(target, "A Handful of Shards");
        Node panel = CompGUIToolTipManager.Instance.template.Node;
        Assert.Equal(p_PivotX, panel.Rect!.Pivot.X, 0.15f);
        Assert.Equal(p_PivotY, panel.Rect.Pivot.Y);
        Rect shown = panel.Get_WorldRect(), canvas = panel.GetInParents<Canvas>()!.Node.Get_WorldRect();
        Assert.True(shown.x >= canvas.x && shown.x + shown.width <= canvas.x + canvas.width && shown.y + shown.height <= canvas.y + canvas.height);
    }

    [Fact]
    public void Only_a_long_press_shows_it()
    {
        Node target = Add_Target(0, 0);
        Vector2 point = target.CenterOnScreen();
        Game.Stage.Input.Push(InputRecord.Moved(point));
        Game.Stage.Input.Push(InputRecord.Pressed(point));
        // The press must last longer than 0.9 s and at most about 1.1 s before the panel shows.
        Game.Wait(0.9);
        Assert.Null(Game.Stage.FindActive("GUIToolTipManager"));
        Game.Wait(0.2);
        Assert.True(CompGUIToolTipManager.Instance.template.IsRunning);
        Game.Stage.Input.Push(InputRecord.Released(point));
        Game.Frame();
        Assert.False(CompGUIToolTipManager.Instance.template.IsRunning);
    }

    private Node Add_Target(float p_X, float p_Y)
    {
        var target = new Node("Target", RectShape.At(0.5f, 0.5f, p_X, p_Y, 40, 40)) { new Image(), new CompGUIToolTipOpener() };
        Game.Stage.Add(new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI) { new Canvas(), new JUI_AssignCameraToCanvasByLayer(), target });
        // A frame passes first, so that the target is laid out before a caller asks for its place.
        Game.Frame();
        return target;
    }
}
