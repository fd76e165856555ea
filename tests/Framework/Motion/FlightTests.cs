/*
 * Checks how a JTrans_PositionTwoPoints carries a node between two others: its pace, curve
 * offsets, arrival, blending with another object and looping. The constructor puts start, end and
 * flyer on the stage, Fly wires a flight to them and plays it, and Run steps the stage clock
 * before the flyer's pose is read. The start lies at the origin, so expected positions can be read
 * as distances along Z.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Motion;

public sealed class FlightTests : GameTest
{
    private readonly Node _start = new("start"), _end = new("end", position: new(0, 0, 20)), _flyer = new("flyer");

    public FlightTests()
    {
        foreach (Node node in new[] { _start, _end, _flyer }) Stage.Current.Add(node);
    }

    /// <summary>
    /// After one second the flyer is at 10 of 20. Moving the end to 30 keeps the fraction, so half
    /// way is now 15, and the other 15 take 1.5 seconds at speed 10: 14 frames of 0.1 are too few,
    /// 17 are enough.
    /// </summary>
    [Fact]
    public void A_flight_by_speed_keeps_its_speed_when_the_end_moves_away()
    {
        JTrans_PositionTwoPoints flight = Fly(new() { bySpeed = true, speed = 10 });
        Run(0.1, 10);
        Assert.Equal(10, _flyer.Position.Z, 0.01f);
        _end.Position = new(0, 0, 30);
        Run(0.1, 14);
        Assert.True(flight.IsPlaying);
        Run(0.1, 3);
        Assert.False(flight.IsPlaying);
        Assert.Equal(30, _flyer.Position.Z, 0.01f);
    }

    /// <summary>
    /// Five frames are a quarter of the two seconds. The arc peaks at 2 in the middle, so the nose
    /// points up at one quarter and down at three quarters.
    /// </summary>
    [Fact]
    public void An_arc_rises_above_the_line_and_the_nose_follows_the_way()
    {
        Fly(new() { duration = 2, usePositionOffsetY = true, positionOffsetY = Curve.Arc(2), rotateType = RotateType.MovingDirection });
        Run(0.1, 5);
        Assert.True(_flyer.Forward.Y > 0);
        Run(0.1, 5);
        Assert.True(Vector3.Distance(new(0, 2, 10), _flyer.Position) < 0.01f);
        Run(0.1, 5);
        Assert.True(_flyer.Forward.Y < 0);
    }

    [Fact]
    public void An_arrival_hands_on_speed_and_direction_and_forgets_listeners_when_disabled()
    {
        var receiver = new Receiver();
        int arrivals = 0;
        JTrans_PositionTwoPoints flight = Fly(new() { duration = 1, onArrive_IVelocitySettable_List = { receiver } });
        flight.onArrive_OrbelEvent.AddListener(() => arrivals++);
        Run(0.5, 3);
        // The direction is the whole way from start to end, not a unit vector; 20 units in one
        // second give the speed.
        Assert.Equal((new Vector3(0, 0, 20), 20f), receiver.Taken);
        _flyer.SetActive(false);
        _flyer.SetActive(true);
        // Disabling the node dropped the listener, so this second arrival leaves the count at 1.
        flight.Play();
        Run(0.5, 3);
        Assert.Equal(1, arrivals);
    }

    /// <summary>
    /// At 0.05 the plain flight is at 1 and the other object at 100; an equal mix gives 50.5 and
    /// half of the 90 degrees. At 0.95 it is (19 + 100) / 2 = 59.5, and at 0.5 the other object has
    /// no weight.
    /// </summary>
    [Theory]
    [InlineData(0.05f, 50.5f, 45)]
    [InlineData(0.5f, 10, 0)]
    [InlineData(0.95f, 59.5f, 45)]
    public void A_flight_can_come_out_of_another_object_and_melt_into_it(float p_Time, float p_Z, float p_Degrees)
    {
        var other = new Node("other", position: new(0, 0, 100)) { LocalRotation = Turn.FromDegrees(new(0, 90, 0)) };
        Stage.Current.Add(other);
        JTrans_PositionTwoPoints flight = Fly(new()
        {
            startFromAnother = true, startFromAnotherTransform = other, lerpStart_Position_AnotherTransform = true,
            lerpStart_Rotation_AnotherTransform = true,
            endToAnother = true, endToAnotherTransform = other, lerpEnd_Position_AnotherTransform = true, lerpEnd_Rotation_AnotherTransform = true,
        });
        flight.StopAt_NormalizedTime(p_Time);
        Assert.Equal(p_Z, _flyer.Position.Z, 0.01f);
        Assert.Equal(p_Degrees, Turn.ToDegrees(_flyer.Rotation).Y, 0.01f);
    }

    [Fact]
    public void A_flight_to_where_it_already_is_arrives_at_once_and_one_without_speed_never()
    {
        _end.Position = _start.Position;
        JTrans_PositionTwoPoints flight = Fly(new() { bySpeed = true, speed = 5 });
        Run(0.1, 1);
        Assert.False(flight.IsPlaying);
        Assert.True(_flyer.Position.Length() < 0.001f);

        // No distance ends a flight in one frame, but no speed must hold it at the start, here for
        // 20 seconds.
        _end.Position = new(0, 0, 20);
        flight.speed = 0;
        flight.Play();
        Run(10, 2);
        Assert.True(flight.IsPlaying);
        Assert.Equal(0, _flyer.Position.Z, 0.001f);
    }

    /// <summary>
    /// The first half-second frame of a round lands on the arc's peak of 1, so X there is the
    /// random factor itself: 0.5 to 1 in size, with either sign.
    /// </summary>
    [Fact]
    public void Each_round_draws_its_own_swerve_and_tells_nobody()
    {
        int arrivals = 0;
        JTrans_PositionTwoPoints flight = Fly(
            new() { loop = true, usePositionOffsetX = true, positionOffsetX = Curve.Arc(1), curve_RandomX_Multiply = true, curve_RandomX_Mirror = true });
        flight.onArrive_OrbelEvent.AddListener(() => arrivals++);
        HashSet<float> swerves = [];
        for (int i = 0; i < 20; i++)
        {
            Run(0.5, 1);
            float swerve = _flyer.Position.X;
            Run(0.5, 1);
            Assert.InRange(MathF.Abs(swerve), 0.5f, 1);
            swerves.Add(swerve);
        }
        Assert.Equal((20, 0), (swerves.Count, arrivals));
        Assert.True(swerves.Min() < 0 && swerves.Max() > 0);
    }

    private JTrans_PositionTwoPoints Fly(JTrans_PositionTwoPoints flight)
    {
        flight.startTransform = _start;
        flight.endTransform = _end;
        _flyer.Add(flight);
        flight.Play();
        return flight;
    }

    private static void Run(double seconds, int count)
    {
        for (int i = 0; i < count; i++) Stage.Current.Frame(seconds);
    }

    private sealed class Receiver : IVelocitySettable
    {
        public (Vector3, float) Taken;

        public void Set_Velocity(Vector3 p_Direction, float p_Speed) => Taken = (p_Direction, p_Speed);
    }
}
