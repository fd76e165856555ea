/*
 * Checks how canvases take their size, where their nodes appear on the screen, and in which order
 * and under which mask they are painted. Layout tests use a TestStage and run a frame after each
 * change before they measure. Painting tests hand a Painter with the shared atlas to the canvases
 * and read its batch of vertices and steps.
 */
using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Engine.Painting;

namespace ROzuredura.Tests.Engine.Ui;

public sealed class CanvasTests : IDisposable
{
    private readonly Atlas _atlas = new();

    public void Dispose() => _atlas.Dispose();

    /// <summary>
    /// The width is 720 unless the height would then fall below 1080. At 480 by 854 the factor is
    /// 1.5, which gives 1281. At 3840 by 2160 a width of 720 would leave a height of 405, so the
    /// height is set to 1080 and the width becomes 1920.
    /// </summary>
    [Theory]
    [InlineData(480, 854, 720, 1281)]
    [InlineData(720, 1280, 720, 1280)]
    [InlineData(1080, 2400, 720, 1600)]
    [InlineData(3840, 2160, 1920, 1080)]
    public void It_is_720_wide_and_at_least_1080_high(int width, int height, float canvasWidth, float canvasHeight)
    {
        using var test = new TestStage(new Node("Corner", RectShape.At(1, 1, 0, 0, 10, 10)));
        test.Stage.Display.Size = new(width, height);
        // TestStage has already laid out one frame at the old size, so the new one needs another.
        test.Frame();
        Assert.Equal(new Vector2(canvasWidth, canvasHeight), test.Canvas.Rect!.Size);
        Assert.Equal(new Vector2(width, height), Round(test.Pointer.Find("Corner").ToScreen(Vector2.Zero)));
    }

    [Fact]
    public void With_a_camera_a_place_in_the_interface_is_a_place_in_the_world()
    {
        var camera = new Camera { FieldOfView = 40 };
        var eye = new Node("Eye", position: new(3, 5, -8)) { camera };
        // Turned on two axes and moved off the origin, so a canvas that ignored part of the
        // camera's pose would miss the expected place.
        eye.LocalRotation = Quaternion.CreateFromYawPitchRoll(0.3f, 0.4f, 0);
        using var test = new TestStage(new Node("Box", RectShape.At(0, 0, 90, 160, 10, 10)));
        test.Stage.Add(eye);
        test.Canvas.Get<Canvas>()!.camera = camera;
        test.Frame();
        Vector3 seen = camera.ToViewport(test.Pointer.Find("Box").Position);
        // 90 of 720 and 160 of 1280 are both 0.125 of the view.
        Assert.Equal(new Vector3(0.125f, 0.125f, 10), Round(seen));
        Assert.Equal(new Vector2(90, 160), Round(test.Pointer.Find("Box").ToScreen(Vector2.Zero)));
    }

    [Fact]
    public void A_sign_in_the_world_is_seen_and_touched_where_the_camera_sees_it()
    {
        var camera = new Camera();
        int clicks = 0;
        var button = new Button();
        button.onClick.Add(() => clicks++);
        var sign = new Node("Sign", RectShape.Of(100, 50), position: new(1, 0, 20))
        {
            new Canvas { isInWorld = true, camera = camera },
            new Node("Button", RectShape.Fill()) { button },
        };
        // Shrinks the 100 by 50 sign to 1 by 0.5 in the world.
        sign.LocalScale = new(0.01f);
        using var test = new TestStage();
        test.Stage.Add(new Node("Eye") { camera });
        test.Stage.Add(sign);
        test.Frame();
        Vector3 middle = camera.ToScreen(new(1, 0, 20));
        Assert.Equal(Round(new Vector2(middle.X, middle.Y)), Round(test.Pointer.Find("Button").CenterOnScreen()));
        test.Pointer.Click("Button");
        // This click lands beside the sign and must not count, so the total stays at 1.
        test.Pointer.Click(new Vector2(middle.X + 80, middle.Y));
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Canvases_paint_by_order_inner_ones_in_place_unless_theirs_differs_and_groups_fade_all()
    {
        using var test = new TestStage(
            new Node("Group", RectShape.Fill())
            {
                new UiGroup { alpha = 0.5f },
                Box(1),
                new Node("Inner", RectShape.Fill()) { new Canvas(), Box(2) },
                new Node("Over", RectShape.Fill()) { new Canvas { order = 1 }, Box(3) },
                Box(4),
                new Node("Hidden", RectShape.Fill()) { new UiGroup { alpha = 0 }, Box(5) },
            });
        var painter = new Painter(_atlas);
        // The canvases are painted in the order of this list, so it has to be sorted first.
        test.Stage.Display.Sort();
        foreach (ICanvasPainter canvas in test.Stage.Display.Canvases) canvas.Paint(painter);
        // Four vertices make one box, and its first colour names it. Box 3 has red 3 / 127.5,
        // which is 6 of 255, and the group's alpha of 0.5 halves it to 3 and gives the leading 80.
        // Box 2 comes in its place between 1 and 4, box 3 last because of its order, and the
        // hidden box 5 leaves no vertices.
        Assert.Equal([0x80000001, 0x80000002, 0x80000004, 0x80000003], painter.Batch.Vertices.ToArray().Chunk(4).Select(quad => quad[0].Color));
    }

    [Fact]
    public void A_mask_finds_its_picture_under_every_pixel_and_ends_with_its_object()
    {
        using var test = new TestStage(
            new Node("Mask", RectShape.Of(100, 100)) { new Image { spriteName = "Shield", isMask = true }, Box(1) },
            Box(2));
        var painter = new Painter(_atlas);
        test.Canvas.Get<Canvas>()!.Paint(painter);
        PaintMask mask = painter.Batch.Steps[0].Mask;
        Region region = _atlas.Find(SpriteCatalog.Find("Shield"), new(100));
        // The lower left corner of the mask: 100 by 100 around the middle of a 720 by 1280 canvas.
        // The 1 brings in the constant part of U and V, so each dot product gives a place in the
        // atlas.
        var corner = new Vector4(360 - 50, 640 - 50, 1, 0);
        // The canvas counts upwards and the picture downwards, so the lower corner meets Max.Y.
        // Multiplying by 2048 makes the rounding to a tenth fine enough for such small fractions.
        Assert.Equal(
            Round(new Vector2(region.Min.X, region.Max.Y) * 2048),
            Round(new Vector2(Vector4.Dot(mask.U with { W = 0 }, corner), Vector4.Dot(mask.V with { W = 0 }, corner)) * 2048));
        // Box 2 stands beside the mask's node, not in it, and must be painted without one.
        Assert.Equal(default, painter.Batch.Steps[1].Mask);
    }

    /// <summary>The number is its amount of red.</summary>
    private static Node Box(int number) => new($"Box{number}", RectShape.Of(10, 10)) { new Image { color = new(number / 127.5f, 0, 0) } };

    private static Vector2 Round(Vector2 at) => new(MathF.Round(at.X, 1), MathF.Round(at.Y, 1));

    private static Vector3 Round(Vector3 at) => new(MathF.Round(at.X, 3), MathF.Round(at.Y, 3), MathF.Round(at.Z, 3));
}
