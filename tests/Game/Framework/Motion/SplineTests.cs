/*
 * Asks a curve drawn along z for points between two other places. The same drawing is first
 * stretched and turned, then rolled about its way; Refresh comes before the first question in both
 * cases.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Game.Framework.Motion;

public class SplineTests
{
    [Fact]
    public void A_drawing_is_stretched_between_two_places_and_travelled_evenly()
    {
        // The second vectors differ much, 4 against 0.5, so equal steps of the raw curve parameter
        // would not give equal distances.
        var spline = new JSplineBezier { keyPoint_List = [new(Vector3.Zero, new(0, 0, -4)), new(new(0, 0, 5), new(0, 0, -0.5f))], segment = 40 };
        spline.Refresh();
        for (int i = 0; i <= 10; i++)
        {
            (Vector3 position, Quaternion rotation) = spline.Get_Pointer(false, i / 10f, new(1, 0, 0), new(11, 0, 0), 0, 1);
            // The drawing is 5 long and the way 10, so each tenth must cover 1: i = 3 lies at x =
            // 4.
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
        Vector3 swerved = spline.Get_Pointer(false, 0.5f, Vector3.Zero, new(0, 0, 5), 90, 1).position;
        Assert.True(risen.Y > 1);
        // Abs leaves open to which side the curve swerves.
        Assert.Equal(risen.Y, MathF.Abs(swerved.X), 0.01f);
        Assert.Equal(0, swerved.Y, 0.01f);
    }
}
