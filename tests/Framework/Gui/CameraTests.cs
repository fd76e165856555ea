/*
 * Checks the geometry between cameras, the window and the GUI: which camera may be the main one,
 * where a following label lands, how wide a view is, and what lies inside a shape. Tests place a
 * camera with Add_Camera, change the display or a node, and run Game.Frame where a component has
 * to catch up. Expected values are worked out by hand from simple positions and angles.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Gui;

public sealed class CameraTests : GameTest
{
    [Fact]
    public void Only_a_main_camera_is_taken()
    {
        List<Camera> taken = [];
        JCamera.OnSetCachedMainCamera += taken.Add;
        Camera main = Add_Camera(isMain: true);
        JCamera.CachedMainCamera = main;
        Assert.Same(main, JCamera.CachedMainCamera);
        JCamera.CachedMainCamera = Add_Camera(isMain: false);
        // A camera that is not a main one is not just refused, it also clears the one cached
        // before. The event reports only the accepted camera.
        Assert.Null(JCamera.CachedMainCamera);
        Assert.Equal([main], taken);
        Assert.Null(JCamera.Get_UICamera_ByLayer(0));
        Assert.Equal(2, Game.TakeErrors().Length);
    }

    [Fact]
    public void A_label_stays_over_what_it_follows()
    {
        Camera camera = Add_Camera(isMain: true);
        JInGameGUICanvas.CachedInGameGUI2Camera = camera;
        Node target = new("Dragon", position: new(1, 2, 0)), label = new("Name", RectShape.Of(100, 20));
        var follower = new JUI_WorldToCanvasCoord();
        label.Add(follower);
        Game.Stage.Add(target);
        Game.Stage.Add(label);
        // The offset is added to the target's place: (1, 2, 0) plus (0, 1, 0) gives (1, 3, 0).
        follower.Init(target, new(0, 1, 0), InGameGUILayerType.InGameGUI2);
        Game.Frame();
        Assert_Over(label, camera, new(1, 3, 0));

        follower.followOnce = true;
        Game.Frame();
        // A label still following would now move over (0, 1, 0); with followOnce it stays where
        // the previous frame put it.
        target.Position = Vector3.Zero;
        Game.Frame();
        Assert_Over(label, camera, new(1, 3, 0));

        JInGameGUICanvas.CachedInGameGUI2Camera = null;
        // No frame runs in between, so losing the camera has to hide the label at once.
        Assert.False(label.IsActive);
        Assert.Single(Game.TakeErrors());
    }

    [Fact]
    public void A_view_shows_the_same_breadth_in_every_window()
    {
        Camera camera = Add_Camera(isMain: true);
        Game.Stage.Display.Size = new(2000, 1000);
        camera.Node.Add(new JCamera_Fov_ByAspectRatio { i_Fov_in_16_9 = 60 });
        // The angle is scaled by 16:9 over the window's ratio. At 2000 by 1000 that is 60 × 1.778
        // / 2 = 53.33; at 1200 by 900 it is 60 × 1.778 / 1.333 = 80.
        Assert.Equal(53.33f, camera.FieldOfView, 0.01f);
        Game.Stage.Display.Size = new(1200, 900);
        Game.Frame();
        Assert.Equal(80, camera.FieldOfView, 0.01f);
    }

    [Fact]
    public void The_corners_of_a_view_lie_on_the_ground()
    {
        Camera camera = Add_Camera(isMain: true);
        camera.Node.Position = new(0, 10, 0);
        camera.Node.Rotation = Turn.FromDegrees(new Vector3(90, 0, 0));
        camera.FieldOfView = 90;
        Game.Stage.Display.Size = new(1000, 1000);
        // From a height of 10 straight down, 90 degrees reach 10 × tan 45° = 10 to each side. The
        // last two arguments stretch this by 1 along x and 1.2 along z, giving 10 and 12.
        Vector3[] corners = CameraUtil.Get_CameraFrustum_ByPlane(camera, new(Vector3.UnitY, 0), 1, 1.2f);
        Vector3[] expected = [new(-10, 0, -12), new(10, 0, -12), new(10, 0, 12), new(-10, 0, 12)];
        Assert.All(corners.Zip(expected), static pair => Assert.True(Vector3.Distance(pair.First, pair.Second) < 0.001f, $"{pair}"));
    }

    [Theory]
    [InlineData(1, 1, true)]
    [InlineData(3, 1, false)]
    [InlineData(1.9f, 3.5f, false)]
    [InlineData(-1, 1, false)]
    public void A_point_lies_in_a_polygon_or_not(float p_X, float p_Y, bool p_IsInside)
    {
        // The slanted edge runs from (2, 2) to (0, 4), along x + y = 4. The point (1.9, 3.5) adds
        // up to 5.4, so it is outside although it lies within the bounding box.
        Assert.Equal(p_IsInside, CollisionUtil.IsInside2DPolygon(new(p_X, p_Y), [new(0, 0), new(2, 0), new(2, 2), new(0, 4)]));
        // The same shape laid on the ground; the height of 9 must make no difference.
        Assert.Equal(p_IsInside, CollisionUtil.IsInside2DPolygonXZ(new(p_X, 9, p_Y), [new(0, 0, 0), new(2, 0, 0), new(2, 0, 2), new(0, 0, 4)]));
    }

    private Camera Add_Camera(bool isMain)
    {
        var camera = new Camera { IsMain = isMain };
        Game.Stage.Add(new Node("Camera", position: new(0, 0, -20)) { camera });
        return camera;
    }

    private static void Assert_Over(Node p_Label, Camera p_Camera, Vector3 p_Place)
    {
        // The label's centre may be off by less than half a unit on screen, which leaves room for
        // rounding.
        Vector3 screen = p_Camera.ToScreen(p_Place);
        Assert.True(Vector2.Distance(p_Label.CenterOnScreen(), new(screen.X, screen.Y)) < 0.5f, $"{p_Label.CenterOnScreen()} {screen}");
    }
}
