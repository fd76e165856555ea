/*
 * Guards two qualities of the motion and effect components that single-feature tests would miss:
 * running them allocates no memory, and a long uptime does not make movement coarse. Each test
 * builds its own Stage and disposes of it, adds the nodes first, plays the components and then
 * steps frames by hand.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Motion;

public sealed class ManyFlightsTests
{
    [Fact]
    public void Whatever_flies_follows_or_flashes_takes_nothing_from_the_heap()
    {
        using var stage = new Stage();
        Node start = new("Start"), end = new("End", position: new(0, 0, 9));
        // This target sits on the node flown by the straight flight, so the curved flight and the
        // follower chase something that moves in every frame.
        var target = new JTargetTransform();
        var spline = new JSplineBezier { keyPoint_List = [new(Vector3.Zero, new(0, -3, -1)), new(new(0, 0, 5), new(0, 3, -1))] };
        var straight = new JTrans_PositionTwoPoints
        {
            startTransform = start, endTransform = end, loop = true, rotateType = RotateType.MovingDirection,
            usePositionOffsetY = true, positionOffsetY = Curve.Arc(2),
        };
        var curved = new JTrans_JSplineBezier
        {
            jSplineBezier = spline, startTransform = start, useEndJtargetTransform = true, endJTargetTransform = target,
            loop = true,
        };
        var follower = new JTargetTransformFollower { jTargetTransform = target, follow_Position_Damp = true, follow_Rotation_Damp = true };
        // The bolt, the scroll and the colour animation all write to this one renderer.
        var line = new LineRenderer();
        var bolt = new JLightningBolt
        {
            startTransform = start, endTransform = end, lineRenderer = line, lineRendererSegmentCount = 8, textureRows = 4,
            useXOffsetAnimation = true, xOffsetAnimationDuration = 1,
        };
        var scroll = new JMaterial_UVAnimation { targetRenderer = line, scrollYSpeed = 1 };
        var light = new JMaterial_ColorAnimation
        {
            loop = true, materialColorInfo_List = [new() { targetRenderer = line, parameterName = "_EndColor", end = Color.Black }],
        };
        Node[] nodes =
        [
            start, end,
            new("Bolt") { line, bolt, scroll, light },
            new("Spline") { spline },
            new("Straight") { straight, target },
            new("Curved") { curved },
            new("Follower") { follower },
        ];
        foreach (Node node in nodes) stage.Add(node);
        foreach (IPlayable playable in new IPlayable[] { straight, curved, follower, bolt, scroll, light }) playable.Play();
        // Setup and Play lie outside the measured lambda, so only the frames count. The 100 frames
        // make two seconds, twice the bolt's offset duration, so starting over is measured too.
        Assert.Equal(0, Allocation.LeastOf(() =>
        {
            for (int i = 0; i < 100; i++) stage.Frame(0.02);
        }));
    }

    [Fact]
    public void After_days_of_running_a_flight_is_as_smooth_as_at_the_start()
    {
        using var stage = new Stage();
        Node start = new("Start"), end = new("End", position: new(0, 0, 10)), flyer = new("Flyer");
        var flight = new JTrans_PositionTwoPoints { startTransform = start, endTransform = end };
        flyer.Add(flight);
        foreach (Node node in new[] { start, end, flyer }) stage.Add(node);
        // A million seconds is over eleven days. A float of that size has steps of 0.0625, so time
        // kept as one would swallow the 0.005 second frames below.
        stage.Frame(1_000_000);
        flight.Play();
        for (int i = 1; i <= 100; i++)
        {
            stage.Frame(0.005);
            // Each frame is 0.005 of the way over 10 units, which is 0.05; after 100 frames the
            // flyer is half way, so it never arrives during the check.
            Assert.Equal(i * 0.05f, flyer.Position.Z, 0.001f);
        }
    }
}
