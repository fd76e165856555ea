/*
 * Checks the easing curves, a tween's life from delay to removal, and the mapping of one range
 * onto another. Curves are read through At, which places the part in a range from 10 to 11, so a
 * curve that ignored its start value would fail.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Motion;

public sealed class EasingTests : GameTest
{
    [Fact]
    public void Every_easing_goes_from_0_to_1_and_its_two_sides_mirror_each_other()
    {
        // Relies on the enum's order: from EaseInSine on, each family is In, Out, InOut, so steps
        // of 3 go from family to family and +1 and +2 reach its other members.
        for (CurveType ease = CurveType.EaseInSine; ease <= CurveType.EaseInOutBounce; ease += 3)
        {
            // Parts -1 and 2 lie outside the range and must be held at 0 and 1.
            for (int i = 0; i < 3; i++) Assert.Equal((0f, 1f), (At(ease + i, -1), MathF.Round(At(ease + i, 2), 5)));
            // Out is In turned round: the value of In at 0.7 and that of Out at 0.3 add up to 1.
            Assert.Equal(1 - At(ease, 0.7f), At(ease + 1, 0.3f), 0.0001f);
            Assert.Equal(0.5f, At(ease + 2, 0.5f), 0.0001f);
        }
        Assert.True(At(CurveType.EaseInCubic, 0.5f) < At(CurveType.EaseOutCubic, 0.5f));
    }

    /// <summary>
    /// The negative values are where the curve swings back below its start before going on.
    /// </summary>
    [Theory]
    [InlineData(CurveType.EaseInBack, 0.25f, -0.0641f)]
    [InlineData(CurveType.EaseInOutBack, 0.25f, -0.0997f)]
    [InlineData(CurveType.EaseInElastic, 0.9f, -0.25f)]
    [InlineData(CurveType.EaseInOutElastic, 0.4f, -0.1174f)]
    public void What_swings_swings_as_wide_as_everywhere(CurveType p_Type, float p_Part, float p_Expected) =>
        Assert.Equal(p_Expected, At(p_Type, p_Part), 0.001f);

    [Fact]
    public void A_tween_waits_moves_and_stays_registered_until_it_is_removed()
    {
        var moved = new Node("Moved", position: new(7, 0, 0));
        Game.Stage.Add(moved);
        // The node stands at 7 while the tween begins at 0, so it can be seen that the start value
        // is not applied during the delay. At 0.9 it still waits, at 2.0 it is halfway at 2, and
        // at 3.1 it has ended at 4.
        JTweenInfo tween = JTween.Move(moved, Vector3.Zero, new(4, 0, 0), CurveType.EaseInOutSine, p_Duration: 2, p_Delay: 1);
        Game.Wait(0.9);
        Assert.Equal((JTweenInfo.TweenStatus.Ready, 7f), (tween.status, moved.LocalPosition.X));
        Game.Wait(1.1);
        Assert.Equal(JTweenInfo.TweenStatus.Playing, tween.status);
        Assert.Equal(2, moved.LocalPosition.X, 0.1f);
        Game.Wait(1.1);
        Assert.Equal((JTweenInfo.TweenStatus.Complete, 4f), (tween.status, moved.LocalPosition.X));
        tween.Remove();
    }

    /// <summary>
    /// The whole-number version divides before it multiplies: 5 of 10 gives 0 there, but 50 as a
    /// float. An empty range such as 3 to 3 gives 0 instead of dividing by zero.
    /// </summary>
    [Theory]
    [InlineData(5, 0, 10, 50, 0)]
    [InlineData(10, 0, 10, 100, 100)]
    [InlineData(5, 3, 3, 0, 0)]
    public void A_range_is_mapped_onto_another(int p_Value, int p_From, int p_To, float p_Part, int p_Whole)
    {
        Assert.Equal(p_Part, Interpolation.Remap((float)p_Value, p_From, p_To, 0, 100));
        Assert.Equal(p_Whole, Interpolation.Remap(p_Value, p_From, p_To, 0, 100));
    }

    private static float At(CurveType p_Type, float p_Part) => JCurve.Get_EvaluatedValue(p_Type, 10, 11, 10 + p_Part);
}
