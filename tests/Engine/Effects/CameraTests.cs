/*
 * Checks that the ways in which a camera turns places into pictures agree with each other:
 * viewport, screen, the way back into the world, the matrix used for drawing and the bend of the
 * ground. The tests share one camera that is turned aside and tilted down, on a stage that xUnit's
 * new instance creates afresh for each case. Nothing sets the display's size, so 720 by 1280 is
 * what a new stage has to offer.
 */
using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Engine.Effects;

namespace ROzuredura.Tests.Engine.Effects;

public sealed class CameraTests : IDisposable
{
    private readonly Stage _stage = new();
    private readonly Camera _camera = new() { FieldOfView = 38 };

    public CameraTests()
    {
        var node = new Node("Camera", position: new(1, 10, -16)) { _camera };
        node.LocalRotation = Quaternion.CreateFromYawPitchRoll(0.2f, 0.55f, 0);
        _stage.Add(node);
    }

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(3, 1, 5)]
    [InlineData(-2, 4, -3)]
    public void A_place_seen_on_the_screen_is_found_there_again(float x, float y, float z)
    {
        var place = new Vector3(x, y, z);
        Vector3 viewport = _camera.ToViewport(place), screen = _camera.ToScreen(place);

        Near(place, _camera.ToWorld(viewport.AsVector2(), viewport.Z));
        // This plane holds the points whose height is y, so the ray through the screen point must
        // meet it at the place itself.
        Near(place, _camera.OnPlane(screen.AsVector2(), new Plane(Vector3.UnitY, -y))!.Value);
        Near(new(viewport.X * 720, viewport.Y * 1280, viewport.Z), screen);
    }

    /// <summary>What the graphics card draws and what the game computes must be the same place.</summary>
    [Fact]
    public void Drawing_agrees_with_the_viewport()
    {
        Vector4 clip = Vector4.Transform(new Vector4(2, 1, 3, 1), CameraView.Of(_camera, new(720, 1280)).Matrix);
        Vector3 viewport = _camera.ToViewport(new(2, 1, 3));

        // Clip space runs from -1 to 1 after the division by W, the viewport from 0 to 1: -1
        // becomes 0, 0 becomes 0.5. Depth is left out on both sides.
        Near(new(viewport.X, viewport.Y, 0), new(clip.X / clip.W / 2 + 0.5f, clip.Y / clip.W / 2 + 0.5f, 0));
        // A place to the right of the line of sight must fall into the right half, which a
        // mirrored picture would not do.
        Assert.True(_camera.ToViewport(_camera.Node.Position + _camera.Node.Forward * 5 + _camera.Node.Right).X > 0.5f);
    }

    /// <summary>
    /// The plane lies at height 30, above the camera at 10 that looks down. The ray would meet it
    /// only behind the camera, and that must give null.
    /// </summary>
    [Fact]
    public void A_line_of_sight_that_leaves_the_ground_meets_no_plane() =>
        Assert.Null(_camera.OnPlane(new(360, 1280), new Plane(Vector3.UnitY, -30)));

    [Theory]
    [InlineData(0.84f)]
    [InlineData(0.7f)]
    public void The_ground_ends_where_the_sky_shall_begin(float horizon)
    {
        CameraView view = CameraView.Of(_camera, new(720, 1280)).Over(0, horizon);
        float highest = 0;
        // Walks straight ahead over the ground, which sinks with the square of the distance beyond
        // BendStart. The highest point it reaches in the viewport is where the sky begins.
        for (float distance = 5; distance < 200; distance += 0.1f)
        {
            float beyond = Math.Max(0, distance - view.BendStart);
            var ground = new Vector3(
                view.Eye.X + view.LevelAhead.X * distance, -view.Bend * beyond * beyond,
                view.Eye.Z + view.LevelAhead.Y * distance);
            highest = Math.Max(highest, _camera.ToViewport(ground).Y);
        }

        Assert.Equal(horizon, highest, 0.005f);
    }

    /// <summary>
    /// One tolerance serves world units, viewport shares and pixels alike, so it is strictest for
    /// pixels.
    /// </summary>
    private static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"{actual} is not {expected}");

    [Fact]
    public void A_broad_window_shows_more_of_the_same_view()
    {
        Vector4 place = new(2, 1, 3, 1),
            narrow = Vector4.Transform(place, CameraView.Of(_camera, new(720, 1280)).Matrix),
            broad = Vector4.Transform(place, CameraView.Of(_camera, new(2160, 1280), breadth: 3).Matrix);
        // The width is tripled and so is the breadth: the distance from the middle in pixels must
        // stay the same, and the height must not change at all.
        Assert.Equal(narrow.X / narrow.W * 720, broad.X / broad.W * 2160, 0.01f);
        Assert.Equal(narrow.Y, broad.Y);
    }
}
