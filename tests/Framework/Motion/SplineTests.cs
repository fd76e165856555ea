/*
 * Checks JSplineBezier, which keeps a drawn curve and fits it between any two places when asked
 * for a pointer. The tests set the key points, call Refresh and then read positions and rotations
 * with Get_Pointer, or edit the points through the spline's own methods. No stage is needed,
 * because nothing here depends on time.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Motion;

public class SplineTests
{
    [Fact]
    public void A_drawing_is_stretched_between_two_places_and_travelled_evenly()
    {
        // The handles are very unequal, 4 against 0.5, so the bare curve parameter would bunch the
        // points up. Equal steps of time must still give equal steps of way.
        var spline = new JSplineBezier { keyPoint_List = [new(Vector3.Zero, new(0, 0, -4)), new(new(0, 0, 5), new(0, 0, -0.5f))], segment = 40 };
        spline.Refresh();
        for (int i = 0; i <= 10; i++)
        {
            (Vector3 position, Quaternion rotation) = spline.Get_Pointer(false, i / 10f, new(1, 0, 0), new(11, 0, 0), 0, 1);
            // The drawing runs 5 along Z and is stretched to 10 along X, so each tenth of the time
            // is one unit and the traveller faces X.
            Assert.True(Vector3.Distance(new(1 + i, 0, 0), position) < 0.05f, $"{i}: {position}");
            Assert.True(Vector3.Transform(Vector3.UnitZ, rotation).X > 0.99f);
        }
    }

    [Fact]
    public void A_quarter_roll_turns_a_rise_into_a_swerve()
    {
        var spline = new JSplineBezier { keyPoint_List = [new(Vector3.Zero, new(0, -3, -1)), new(new(0, 0, 5), new(0, 3, -1))] };
        spline.Refresh();
        Vector3 risen = spline.Get_Pointer(false, 0.5f, Vector3.Zero, new(0, 0, 5), 0, 1).position;
        // The roll of 90 degrees turns the curve about the line from start to end, so the height
        // moves wholly into X. The sign of X is left open.
        Vector3 swerved = spline.Get_Pointer(false, 0.5f, Vector3.Zero, new(0, 0, 5), 90, 1).position;
        Assert.True(risen.Y > 1);
        Assert.Equal(risen.Y, MathF.Abs(swerved.X), 0.01f);
        Assert.Equal(0, swerved.Y, 0.01f);
    }

    [Fact]
    public void A_closed_drawing_ends_where_it_began()
    {
        var spline = new JSplineBezier
        {
            loop = true,
            keyPoint_List = [new(Vector3.Zero, new(-1, 0, 0)), new(new(2, 0, 2), new(0, 0, -1)), new(new(0, 0, 3), new(1, 0, 0))],
        };
        spline.Refresh();
        (Vector3 first, _) = spline.Get_Pointer(false, 0, Vector3.One, Vector3.One, 0, 2);
        (Vector3 last, _) = spline.Get_Pointer(false, 1, Vector3.One, Vector3.One, 0, 2);
        Assert.True(Vector3.Distance(first, last) < 0.001f, $"{first} {last}");
        Assert.True(Vector3.Distance(spline.Get_Tangent(0), spline.Get_Tangent(1)) < 0.001f);
    }

    [Fact]
    public void A_way_is_drawn_point_by_point()
    {
        JSplineBezier spline = JSplineBezier.Create_JSplineBezeir();
        Assert.Equal(5, spline.startEndPointsDistance);
        // A point added at 0 lands behind it, at index 1, while one added at 2 takes index 2
        // itself. Either way the points must stay in order along Z.
        Assert.Same(spline.Add_KeyPointAt(0), spline.keyPoint_List[1]);
        Assert.Same(spline.Add_KeyPointAt(2), spline.keyPoint_List[2]);
        Assert.Same(spline.Add_KeyPoint(), spline.keyPoint_List[4]);
        float[] heights = [.. spline.keyPoint_List.Select(static point => point.Position.Z)];
        Assert.Equal(heights.Order(), heights);

        Vector3 left = spline.Get_Point(0.1f);
        spline.Mirror_AllKeyPoint();
        Assert.Equal(left with { X = -left.X }, spline.Get_Point(0.1f));
        // Removal answers false once a single point is left. The loop relies on that to end.
        while (spline.Remove_KeyPointAt(0)) { }
        Assert.Single(spline.keyPoint_List);
    }

    [Fact]
    public void Twist_rolls_the_traveller_about_his_way()
    {
        var spline = new JSplineBezier
        {
            useTangentTwist = true,
            keyPoint_List = [new(Vector3.Zero, new(0, 0, -1), p_Twist: 30), new(new(0, 0, 5), new(0, 0, -1), p_Twist: 30)],
        };
        spline.Refresh();
        // The way runs along Z, so twist is the Z angle. Both points carry 30 degrees, so the
        // middle has 30 as well, and travelling in reverse flips its sign.
        foreach ((bool isInverse, float roll) in new[] { (false, 30f), (true, -30f) })
            Assert.Equal(roll, Turn.ToDegrees(spline.Get_Pointer(isInverse, 0.5f, Vector3.Zero, new(0, 0, 9), 0, 1).rotation).Z, 0.01f);
    }
}
