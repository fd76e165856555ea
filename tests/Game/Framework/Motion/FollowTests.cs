/*
 * Moves targets and checks where their followers stand one frame later. One target begins at the
 * origin and the other at z = 9, so a follower's place tells which of them it obeys. A frame must
 * run after each change, because the checks expect followers to move with the stage and not at the
 * moment of the call.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Game.Framework.Motion;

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

        // Hands over both followers in one call, without touching either of them.
        _target.TossTo(_other);
        Stage.Current.Frame(0.1);
        Assert.Equal([new(0, 0, 9), new(0, 0, 9)], [a.Node.Position, b.Node.Position]);

        // The target moves only after it was switched off, so a follower that still read its
        // position would jump to the origin.
        _other.Node.SetActive(false);
        _other.Node.Position = Vector3.Zero;
        Stage.Current.Frame(0.1);
        Assert.Equal(new(0, 0, 9), a.Node.Position);
    }

    [Fact]
    public void One_that_leaves_does_not_freeze_the_others()
    {
        JTargetTransformFollower leaver = Follow(_target), stayer = Follow(_target);
        // One of two followers leaves before the frame. The other must still be moved in that same
        // frame, to x = 5.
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
        // A decoy: passing true below must replace this offset by the present distance, or the
        // follower would not stay at (1, 0, 0).
        follower.offset = Vector3.One;
        follower.Play();
        follower.Set_JTargetTransform(_target, true);
        Stage.Current.Frame(0.1);
        Assert.True(Vector3.Distance(new(1, 0, 0), follower.Node.Position) < 1e-5f);
        // The target turns from 90 to 180 degrees. The place beside it turns along by 90 degrees
        // about y, which takes (1, 0, 0) to (0, 0, -1).
        _target.Node.Rotation = Turn.FromDegrees(new(0, 180, 0));
        Stage.Current.Frame(0.1);
        Assert.True(Vector3.Distance(new(0, 0, -1), follower.Node.Position) < 1e-5f);
    }

    /// <summary>
    /// The follower gets its target before it is added and played, so it has one from its first
    /// frame.
    /// </summary>
    private static JTargetTransformFollower Follow(JTargetTransform target)
    {
        var follower = new JTargetTransformFollower { jTargetTransform = target };
        Stage.Current.Add(new Node("follower") { follower });
        follower.Play();
        return follower;
    }
}
