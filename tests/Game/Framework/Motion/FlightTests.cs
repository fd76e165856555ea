/*
 * Flies a node from a start to an end 20 away along z, and checks its place after a counted number
 * of frames. Fly ties the component to the three nodes and plays it, and Run moves the stage on by
 * fixed steps. The step counts are chosen so that the checks fall just before and just after the
 * expected moments.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Game.Framework.Motion;

public sealed class FlightTests : GameTest
{
    private readonly Node _start = new("start"), _end = new("end", position: new(0, 0, 20)), _flyer = new("flyer");

    public FlightTests()
    {
        foreach (Node node in new[] { _start, _end, _flyer }) Stage.Current.Add(node);
    }

    [Fact]
    public void A_flight_by_speed_keeps_its_speed_when_the_end_moves_away()
    {
        JTrans_PositionTwoPoints flight = Fly(new() { bySpeed = true, speed = 10 });
        Run(0.1, 10);
        Assert.Equal(10, _flyer.Position.Z, 0.01f);
        _end.Position = new(0, 0, 30);
        // At the move half the way is done. Half of the new 30 is left, which takes 1.5 s at speed
        // 10, so the flight still plays after 1.4 s and has ended after 1.7 s. With its old
        // duration it would have ended after 1 s.
        Run(0.1, 14);
        Assert.True(flight.IsPlaying);
        Run(0.1, 3);
        Assert.False(flight.IsPlaying);
        Assert.Equal(30, _flyer.Position.Z, 0.01f);
    }

    [Fact]
    public void An_arc_rises_above_the_line_and_the_nose_follows_the_way()
    {
        Fly(new() { duration = 2, usePositionOffsetY = true, positionOffsetY = Curve.Arc(2), rotateType = RotateType.MovingDirection });
        Run(0.1, 5);
        Assert.True(_flyer.Forward.Y > 0);
        Run(0.1, 5);
        // After 1 of 2 s the node is halfway, at z = 10, and the arc is at its top of 2. The nose
        // points up before this moment and down after it.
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
        // 20 units in 1 s give a speed of 20. The vector handed on carries that length too; it is
        // not of length 1.
        Assert.Equal((new Vector3(0, 0, 20), 20f), receiver.Taken);
        // Switching off drops the listener, so the second flight arrives without being counted and
        // the number stays 1.
        _flyer.SetActive(false);
        _flyer.SetActive(true);
        flight.Play();
        Run(0.5, 3);
        Assert.Equal(1, arrivals);
    }

    private JTrans_PositionTwoPoints Fly(JTrans_PositionTwoPoints flight)
    {
        flight.startTransform = _start;
        flight.endTransform = _end;
        _flyer.Add(flight);
        flight.Play();
        return flight;
    }

    /// <summary>
    /// Steps the stage itself and not the host, so the device clock stands still.
    /// </summary>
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
