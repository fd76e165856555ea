/*
 * Checks components that tie one node to another: followers that take over a target's position,
 * and a gaze that turns toward it. Two JTargetTransform nodes stand ready, one at the origin and
 * one at Z 9, so a follower's position tells which of them it obeys. Follow creates a playing
 * follower on a fresh node; the tests then move, swap or disable targets and run a frame before
 * looking.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Motion;

public sealed class FollowTests : GameTest
{
    private readonly JTargetTransform _target = new(), _other = new();

    public FollowTests()
    {
        Stage.Current.Add(new Node("target") { _target });
        Stage.Current.Add(new Node("other", position: new(0, 0, 9)) { _other });
    }

    [Fact]
    public void Followers_are_handed_over_and_stay_when_their_target_vanishes()
    {
        JTargetTransformFollower a = Follow(_target), b = Follow(_target);
        _target.Node.Position = new(1, 2, 3);
        Stage.Current.Frame(0.1);
        Assert.Equal([new(1, 2, 3), new(1, 2, 3)], [a.Node.Position, b.Node.Position]);

        // The target passes its followers on itself; neither follower is told anything by the
        // test.
        _target.TossTo(_other);
        Stage.Current.Frame(0.1);
        Assert.Equal([new(0, 0, 9), new(0, 0, 9)], [a.Node.Position, b.Node.Position]);

        // The move comes after the disabling, so a follower still reading the inactive target
        // would jump to zero instead of staying at Z 9.
        _other.Node.SetActive(false);
        _other.Node.Position = Vector3.Zero;
        Stage.Current.Frame(0.1);
        Assert.Equal(new(0, 0, 9), a.Node.Position);
    }

    /// <summary>
    /// Leaving takes one follower away from a target that another still uses. The one that stays
    /// must go on receiving the target's moves.
    /// </summary>
    [Fact]
    public void One_that_leaves_does_not_freeze_the_others()
    {
        JTargetTransformFollower leaver = Follow(_target), stayer = Follow(_target);
        leaver.Set_JTargetTransform(_other, false);
        _target.Node.Position = new(5, 0, 0);
        Stage.Current.Frame(0.1);
        Assert.Equal(new(5, 0, 0), stayer.Node.Position);
        Assert.Equal(new(0, 0, 9), leaver.Node.Position);
    }

    [Fact]
    public void A_follower_can_keep_its_place_beside_the_target_and_circle_with_it()
    {
        _target.Node.Rotation = Turn.FromDegrees(new(0, 90, 0));
        var follower = new JTargetTransformFollower();
        Stage.Current.Add(new Node("follower", position: new(1, 0, 0)) { follower });
        // This offset is there to be replaced: passing true below makes the follower keep its
        // present place, so it stays at (1, 0, 0).
        follower.offset = Vector3.One;
        follower.Play();
        follower.Set_JTargetTransform(_target, true);
        Stage.Current.Frame(0.1);
        Assert.True(Vector3.Distance(new(1, 0, 0), follower.Node.Position) < 1e-5f);
        // The place is held in the target's own space. A further 90 degrees about Y carries (1, 0,
        // 0) round to (0, 0, -1).
        _target.Node.Rotation = Turn.FromDegrees(new(0, 180, 0));
        Stage.Current.Frame(0.1);
        Assert.True(Vector3.Distance(new(0, 0, -1), follower.Node.Position) < 1e-5f);
    }

    [Fact]
    public void A_lent_target_is_forgotten_with_the_follower_s_activity()
    {
        JTargetTransformFollower follower = Follow(_target);
        follower.Set_JTargetTransform(_other, false);
        Stage.Current.Frame(0.1);
        Assert.Equal(new(0, 0, 9), follower.Node.Position);
        // Switching the node off drops the lent target, and the next Play returns to the one set
        // at the beginning, which stands at the origin.
        follower.Node.SetActive(false);
        follower.Node.SetActive(true);
        follower.Play();
        Stage.Current.Frame(0.1);
        Assert.Equal(default, follower.Node.Position);
    }

    /// <summary>
    /// The target lies at 90 degrees, or -90 when flipped, but a frame of 0.01 seconds turns the
    /// gaze by 3.5 degrees only.
    /// </summary>
    [Theory]
    [InlineData(false, 3.5f)]
    [InlineData(true, -3.5f)]
    public void A_gaze_turns_at_its_own_pace_toward_the_target_or_away(bool p_IsFlipped, float p_Degrees)
    {
        _target.Node.Position = new(5, 0, 0);
        var gaze = new JTargetTransformLookAt { jTargetTransform = _target, follow_Rotation_Damp = true, flipDirection = p_IsFlipped };
        Stage.Current.Add(new Node("gaze") { gaze });
        gaze.Play();
        Stage.Current.Frame(0.01);
        Assert.Equal(p_Degrees, Turn.ToDegrees(gaze.Node.Rotation).Y, 0.01f);
    }

    [Fact]
    public void An_owner_steps_a_follower_once_a_frame_and_pins_what_he_wants()
    {
        JTargetTransformFollower follower = Follow(_other);
        // From here a stage frame no longer moves the follower; it keeps the (0, 0, 9) that Play
        // gave it until ManualUpdate is called.
        follower.Leave_StepsTo("Owner");
        (follower.use_FixPosition, follower.fixYPosition, follower.fixYPositionValue, follower.applyXPosition) = (true, true, 2, false);
        _other.Node.Position = new(3, 5, 7);
        Stage.Current.Frame(0.1);
        Assert.Equal(new(0, 0, 9), follower.Node.Position);
        follower.ManualUpdate();
        Assert.Equal(new(0, 2, 7), follower.Node.Position);
        // No frame has passed since the last step, so the second call does not follow again and Z
        // stays 0. The fixed Y of 2 is still written.
        follower.Node.Position = Vector3.Zero;
        follower.ManualUpdate();
        Assert.Equal(new(0, 2, 0), follower.Node.Position);
    }

    private static JTargetTransformFollower Follow(JTargetTransform target)
    {
        var follower = new JTargetTransformFollower { jTargetTransform = target };
        Stage.Current.Add(new Node("follower") { follower });
        follower.Play();
        return follower;
    }
}
