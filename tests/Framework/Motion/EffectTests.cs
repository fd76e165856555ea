/*
 * Checks visual effects by placing them on the stage, letting a known time pass and comparing
 * positions, active states or texture offsets with worked-out values. Transforms, ropes, switches,
 * a camera flight, particles and lightning bolts each have their own tests. Add puts a single
 * component on a fresh node, Bolt prepares a lightning bolt that the test finishes and places
 * itself, and Near compares positions with a small tolerance.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Motion;

public sealed class EffectTests : GameTest
{
    [Fact]
    public void A_hop_ends_where_it_began_and_goes_up_in_the_world_also_under_a_tilted_parent()
    {
        // At half time the arc is at its peak of 1; times 0.5 and the Y factor 2 this makes a hop
        // of exactly 1.
        var hop = new JTrans_Position { worldAxis = true, curveMultiply = 0.5f, axisMultiply = new(1, 2, 1), positionCurveY = Curve.Arc(1) };
        Node hopper = new("Hopper", position: new(1, 0, 0)) { hop }, parent = new("Parent") { hopper };
        // Under this tilt the node's own up axis points sideways, so rising along world Y shows
        // that worldAxis is honoured.
        parent.LocalRotation = Turn.FromDegrees(new(0, 0, 90));
        Game.Stage.Add(parent);
        Vector3 start = hopper.Position;
        // Starts in the middle and plays on from there, so the rest of the hop is over after the
        // wait.
        hop.PlayAt_NormalizedTime(0.5f);
        Near(start + Vector3.UnitY, hopper.Position);
        Game.Wait(0.6);
        Near(start, hopper.Position);
    }

    [Fact]
    public void A_cruise_keeps_its_speed_and_can_be_steered()
    {
        var cruise = new JTrans_Cruise { applyDirectionToRotation = false };
        Node node = Add(cruise);
        // The first argument gives the direction and the second the speed: after one second the
        // node is at 5, not at 10.
        cruise.Set_Velocity(new(0, 0, 10), 5);
        Game.Wait(1);
        Assert.Equal(5, node.Position.Z, 0.2f);

        cruise.applyDirectionToRotation = true;
        // Turns forward from Z to X, so the next second adds 5 to X and leaves Z at 5.
        node.Rotation = Turn.FromDegrees(new(0, 90, 0));
        Game.Wait(1);
        Assert.Equal((5f, 5f), (MathF.Round(node.Position.X), MathF.Round(node.Position.Z)));
    }

    /// <summary>
    /// Each stretch between two holds has 5 points. Two stretches plus the end point make 11; a
    /// closed rope has three stretches and no separate end, so 15.
    /// </summary>
    [Theory]
    [InlineData(false, 11)]
    [InlineData(true, 15)]
    public void A_rope_passes_through_what_holds_it(bool p_IsLooping, int p_Count)
    {
        Node[] holds = [new("A"), new("B", position: Vector3.UnitX), new("C", position: new(2, 0, 0))];
        foreach (Node hold in holds) Game.Stage.Add(hold);
        var rope = new JCatmullSpline { i_ControlPoint_TrList = [.. holds], i_IsLooping = p_IsLooping };
        Add(rope);
        rope.Refresh();
        Assert.Equal(p_Count, rope.io_BetweenPoint_List.Count);
        // Point 5 begins the second stretch and so lies on hold B in both cases.
        Near(Vector3.UnitX, rope.io_BetweenPoint_List[5]);

        Node link = new("Link");
        Game.Stage.Add(link);
        rope.i_ToBeMovedTransforms_ToBetweenPoints[5] = link;
        // Moving a hold is enough: the next frame recalculates the rope and carries the link
        // along, without another Refresh.
        holds[1].Position = new(1, 3, 0);
        Game.Frame();
        Near(new(1, 3, 0), link.Position);
    }

    [Fact]
    public void Objects_are_switched_by_their_timetable()
    {
        Node lamp = new("Lamp");
        Game.Stage.Add(lamp);
        // The second action leaves "on" at its default, which switches off. Both delays count from
        // Play, not from each other: on at 0.5, off again at 1.
        var table = new JGameObject_SetActive
        {
            gameObjectInfo_List = [new() { gameObject = lamp, actionInfo_List = [new() { delay = 0.5f, on = true }, new() { delay = 1 }] }],
        };
        Add(table);
        table.Play();
        // Play switches the lamp off at once, before the first delay has run out.
        Assert.False(lamp.IsActive);
        Game.Wait(0.6);
        Assert.True(lamp.IsActive);
        Game.Wait(0.6);
        Assert.Equal((false, true), (lamp.IsActive, table.IsAllDone));
    }

    [Fact]
    public void A_row_is_switched_one_after_another()
    {
        Node a = new("A"), b = new("B"), c = new("C");
        foreach (Node lamp in new[] { a, b, c }) Game.Stage.Add(lamp);
        // Here, unlike in the timetable above, entries follow one another: b is on for 2 seconds,
        // and the delay of c starts after that, so c comes on at 3.
        Add(new SetActiveGameObject
        {
            i_SetActiveObjectInfo_List =
            [
                new() { go = a },
                new() { go = b, duration = 2, setActiveTrueOrFalseOnDurationDone = false },
                new() { go = c, delay = 1 },
            ],
        });
        Assert.Equal((true, true, false), (a.IsActive, b.IsActive, c.IsActive));
        Game.Wait(2.2);
        Assert.Equal((true, false, false), (a.IsActive, b.IsActive, c.IsActive));
        Game.Wait(1);
        Assert.True(c.IsActive);
    }

    [Fact]
    public void Elements_of_a_group_start_one_after_another()
    {
        JAnimatorTrigger[] triggers = [.. Enumerable.Range(0, 3).Select(static _ => new JAnimatorTrigger())];
        var group = new Node("Group") { new JAnimatorTriggerGroup { delay = 0.2f, interval = 0.1f } };
        foreach (JAnimatorTrigger trigger in triggers) group.Add(new Node("Element") { new Animator().AddState("", 1, static _ => { }), trigger });
        Game.Stage.Add(group);
        // The third element waits for the group's delay and two intervals: 0.2 + 2 * 0.1.
        Assert.Equal(0.4f, triggers[2].delay, 0.001f);
    }

    [Fact]
    public void A_camera_flies_over_and_ends_exactly_there()
    {
        Camera source = new(), target = new() { FieldOfView = 50 };
        Add(source);
        Add(target).Position = new(10, 0, 0);
        // The curve is added to the height along the way, so the camera is 2 up in the middle of a
        // flight between two points at height 0.
        var tween = new TweenCamera { i_SourceCamera = source, i_TargetCamera = target, i_WorldYCurve = Curve.Arc(2) };
        var node = new Node("Flying") { new Camera(), tween };
        Game.Stage.Add(node);
        tween.Play(uint.MaxValue);
        Game.Wait(0.5);
        Assert.Equal(2, node.Position.Y, 0.1f);
        Game.Wait(0.6);
        // Compared without tolerance: at its end the flight has to take over the target's values
        // and not stop close to them.
        Assert.Equal((new Vector3(10, 0, 0), 50f), (node.Position, node.Get<Camera>()!.FieldOfView));
    }

    /// <summary>In a frame that is long enough to go past the target.</summary>
    [Theory]
    [InlineData(JParticleAttractor.MoveType.Linear, -0.25f, 12.5f)]
    [InlineData(JParticleAttractor.MoveType.Move, 0.876f, 1.244f)]
    [InlineData(JParticleAttractor.MoveType.Self, 2.25f, 0)]
    [InlineData(JParticleAttractor.MoveType.Spherical, -4.688f, 11.317f)]
    public void Particles_are_drawn_to_a_target_or_to_one_another(JParticleAttractor.MoveType p_MoveType, float p_X, float p_Z)
    {
        Node target = new("Target", position: new(0, 0, 10));
        Game.Stage.Add(target);
        // Nothing is emitted by itself, so the two particles below are the only ones.
        var particles = new ParticleSystem { Look = new() { Rate = 0 } };
        Add(particles).Add(new JParticleAttractor { target = target, moveType = p_MoveType });
        Game.Frame();
        particles.Emit(2);
        // Fixed places and no velocity, so that all movement comes from the attractor.
        for (int i = 0; i < 2; i++) (particles.Particles[i].Position, particles.Particles[i].Velocity) = (new(i + 1, 0, 0), default);
        // At speed 5 this frame gives a step of 1.25. Linear multiplies the way by it, so 1 to 0
        // becomes -0.25 and 0 to 10 becomes 12.5, past the target; Move goes 1.25 units towards
        // it. Self heads for the other particle, from 1 to 2, and reaches 2.25.
        Game.Frame(0.25);
        Near(new(p_X, 0, p_Z), particles.Particles[0].Position);
    }

    /// <summary>
    /// PingPong turns at both ends without showing the end tile twice, and with a single tile it
    /// must stay at 0. Loop starts over after the last tile.
    /// </summary>
    [Theory]
    [InlineData(JLightningBolt.TextureAnimationMode.PingPong, 2, 2, "0 1 2 3 2 1 0 1")]
    [InlineData(JLightningBolt.TextureAnimationMode.PingPong, 1, 1, "0 0 0 0 0 0 0 0")]
    [InlineData(JLightningBolt.TextureAnimationMode.Loop, 1, 3, "0 1 2 0 1 2 0 1")]
    [InlineData(JLightningBolt.TextureAnimationMode.None, 2, 2, "0 0 0 0 0 0 0 0")]
    public void A_bolt_reaches_from_one_end_to_the_other_and_shows_its_tiles_by_turns(
        JLightningBolt.TextureAnimationMode p_Mode, int p_Rows, int p_Columns, string p_Seen)
    {
        Node from = new("From", position: new(1, 0, 0)), to = new("To", position: new(1, 0, 4));
        JLightningBolt bolt = Bolt(from, to);
        (bolt.lineRendererSegmentCount, bolt.textureAnimationMode, bolt.textureRows, bolt.textureColumns) = (4, p_Mode, p_Rows, p_Columns);
        Game.Stage.Add(bolt.Node);
        bolt.Play();
        // Read before any frame runs, since Play itself has to show the first tile.
        List<float> seen = [Tile()];
        while (seen.Count < 8)
        {
            Game.Frame(0.05);
            seen.Add(Tile());
        }
        Assert.Equal(p_Seen, string.Join(' ', seen));
        Assert.Equal(new Vector2(1f / p_Columns, 1f / p_Rows), bolt.lineRenderer.TextureScale);
        // The line's points are local to the bolt, so they are taken to world space before being
        // compared with the ends.
        Near(from.Position, bolt.Node.ToWorld(bolt.lineRenderer.Points[0]));
        Near(to.Position, bolt.Node.ToWorld(bolt.lineRenderer.Points[^1]));

        // Turns the offset back into a tile number, column plus row times columns. With 2 x 2
        // tiles the offset 0.5, 0.5 gives (0.5 + 0.5 * 2) * 2 = 3.
        float Tile() => (bolt.lineRenderer.TextureOffset.X + bolt.lineRenderer.TextureOffset.Y * p_Rows) * p_Columns;
    }

    /// <summary>
    /// A run of 2 seconds covers an offset of 2, so a frame of 0.6 shifts it by 0.6: from 1 down
    /// towards -1, or inverted from 0 up towards 2. The fifth value is already in the next run: 2.4
    /// seconds are 0.4 into it. With two columns the offset stays at 0.
    /// </summary>
    [Theory]
    [InlineData(false, 1, "1 0.4 -0.2 -0.8 0.6")]
    [InlineData(true, 1, "0 0.6 1.2 1.8 0.4")]
    [InlineData(false, 2, "0 0 0 0 0")]
    public void The_texture_of_a_bolt_runs_along_it_if_it_has_one_column(bool p_IsInverse, int p_Columns, string p_Seen)
    {
        JLightningBolt bolt = Bolt(new("From"), new("To", position: Vector3.UnitX));
        (bolt.textureAnimationMode, bolt.textureColumns) = (JLightningBolt.TextureAnimationMode.None, p_Columns);
        (bolt.useXOffsetAnimation, bolt.xOffsetAnimationDuration, bolt.xOffsetAnimationInverseDirection) = (true, 2, p_IsInverse);
        Game.Stage.Add(bolt.Node);
        bolt.Play();
        List<float> seen = [bolt.lineRenderer.TextureOffset.X];
        while (seen.Count < 5)
        {
            Game.Frame(0.6);
            seen.Add(MathF.Round(bolt.lineRenderer.TextureOffset.X, 2));
        }
        Assert.Equal(p_Seen, string.Join(' ', seen));
    }

    [Fact]
    public void A_bolt_without_a_way_is_hardly_long_and_looks_ahead()
    {
        Node place = new("Place", position: new(3, 0, 0));
        // Both ends are the same node, so there is no direction to look in and no length: the bolt
        // falls back to looking along Z and keeps a tiny length instead of 0.
        JLightningBolt bolt = Bolt(place, place);
        Game.Stage.Add(bolt.Node);
        bolt.Play();
        Near(Vector3.UnitZ, bolt.Node.Forward);
        Assert.Equal(0.0001f, bolt.Node.LocalScale.Z);
    }

    /// <summary>
    /// Joins line and bolt on one node but leaves it off the stage, so that a test can set its
    /// options first and then add bolt.Node.
    /// </summary>
    private static JLightningBolt Bolt(Node p_From, Node p_To)
    {
        var line = new LineRenderer();
        var bolt = new JLightningBolt { startTransform = p_From, endTransform = p_To, lineRenderer = line };
        _ = new Node("Bolt") { line, bolt };
        return bolt;
    }

    /// <summary>
    /// Returns the new node, so that a caller can move it or hang more components on it.
    /// </summary>
    private Node Add(Component p_Component)
    {
        var node = new Node("Node") { p_Component };
        Game.Stage.Add(node);
        return node;
    }

    /// <summary>
    /// Allows for rounding in the turns and curves, and prints both points when they are too far
    /// apart.
    /// </summary>
    private static void Near(Vector3 p_Expected, Vector3 p_Actual) =>
        Assert.True(Vector3.Distance(p_Expected, p_Actual) < 0.01f, $"{p_Expected} {p_Actual}");
}
