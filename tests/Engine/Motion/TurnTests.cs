/*
 * Checks the helpers that make, read back and limit rotations. Results are compared by where they
 * turn an axis or by the angle between two turns, because different numbers can describe the same
 * rotation.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Motion;

public class TurnTests
{
    [Fact]
    public void Looking_along_a_direction_points_the_nose_there_and_keeps_the_head_up()
    {
        // The directions are not of unit length, and (0, 0, -2) points straight back, where the
        // turn from z is a half circle and its axis is not determined by the direction alone.
        foreach (Vector3 direction in new Vector3[] { new(1, 0, 0), new(0, 0, -2), new(1, 2, 3), new(-3, 0.5f, 0.1f) })
        {
            Quaternion turn = Turn.Look(direction);
            Assert.True(Vector3.Distance(Vector3.Normalize(direction), Vector3.Transform(Vector3.UnitZ, turn)) < 1e-5f);
            Assert.True(Vector3.Transform(Vector3.UnitY, turn).Y >= 0);
        }
        Assert.Equal(Quaternion.Identity, Turn.Look(Vector3.Zero));
    }

    [Theory]
    [InlineData(10, 20, 30)]
    [InlineData(-80, 170, -60)]
    [InlineData(0, -90, 0)]
    [InlineData(90, 0, 25)]
    public void Degrees_describe_the_same_turn_after_the_way_there_and_back(float x, float y, float z)
    {
        Quaternion turn = Turn.FromDegrees(new(x, y, z));
        // Compares the turns and not the degrees: at x = 90 other angles can describe the same
        // turn, so the three numbers need not come back.
        Assert.True(Turn.Angle(turn, Turn.FromDegrees(Turn.ToDegrees(turn))) < 0.1f);
    }

    [Fact]
    public void A_turn_is_cut_at_its_limit()
    {
        Quaternion target = Turn.FromDegrees(new(0, 90, 0));
        // The target is 90 degrees away: a limit of 30 stops at 30, while a limit of 100 lands on
        // the target itself and not beyond it.
        Assert.Equal(30, Turn.Angle(Quaternion.Identity, Turn.Toward(Quaternion.Identity, target, 30)), 0.1f);
        Assert.Equal(target, Turn.Toward(Quaternion.Identity, target, 100));
    }
}
