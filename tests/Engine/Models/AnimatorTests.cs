/*
 * Checks the Animator by moving it on with Advance and watching the callbacks given to its states
 * and blends, so that neither a model nor a stage is needed. It covers the passage from one state
 * to the next, blends driven by a bool, and values that nothing uses.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Models;

public sealed class AnimatorTests
{
    [Fact]
    public void A_state_moves_its_pose_and_hands_over_to_the_next()
    {
        var poses = new List<float>();
        bool isIdle = false;
        Animator animator = new Animator().AddState("Show", 1, poses.Add, next: "Idle").AddState("Idle", 1, _ => isIdle = true, loops: true);

        animator.Play("Show");
        animator.Advance(0);
        animator.Advance(0.5f);
        Assert.False(isIdle);
        animator.Advance(0.7f);
        animator.Advance(0.1f);

        // The step of 0.7 would lead to 1.2; the pose is held at 1, so the end is shown exactly
        // once before Idle takes over.
        Assert.Equal([0, 0.5f, 1], poses);
        Assert.Equal("Idle", animator.State);
        Assert.True(isIdle);
    }

    [Fact]
    public void A_blend_follows_its_value_both_ways()
    {
        // Starts outside 0..1, so the first 0 must come from the blend itself.
        float shown = -1;
        Animator animator = new Animator().AddBlend("IsShow", 0.5f, part => shown = part);

        animator.Advance(0);
        Assert.Equal(0, shown);
        animator.SetBool("IsShow", true);
        animator.Advance(0.25f);
        // A quarter of a second is half of the blend's 0.5 seconds.
        Assert.Equal(0.5f, shown);
        animator.SetBool("IsShow", false);
        animator.Advance(1);
        Assert.Equal(0, shown);
    }

    [Fact]
    public void Values_are_kept_without_any_art()
    {
        var animator = new Animator();
        animator.SetInt("patternIndex", 3);
        animator.SetBool("IsSelect", true);
        animator.SetTrigger("Open");

        // No state named Open was added, yet the trigger's name becomes the current state.
        Assert.Equal((3, true, "Open"), (animator.GetInt("patternIndex"), animator.GetBool("IsSelect"), animator.State));
    }
}
