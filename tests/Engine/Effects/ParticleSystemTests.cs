/*
 * Checks the life of particles by moving a system on by hand with Simulate instead of running
 * stage frames. Each test starts with the same system on a node at x = 5: a burst of 4, then 10 a
 * second, each living 2 seconds and flying along x at speed 1 without spread, so counts and places
 * can be worked out.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Effects;

public sealed class ParticleSystemTests : IDisposable
{
    private readonly Stage _stage = new();
    private readonly ParticleSystem _sparks = new()
    {
        Look = new ParticleLook { Rate = 10, Burst = 4, Life = 2, Speed = 1, Direction = Vector3.UnitX, Spread = 0 },
    };

    public ParticleSystemTests() => _stage.Add(new Node("Sparks", position: new(5, 0, 0)) { _sparks });

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_stopped_system_lets_its_particles_end()
    {
        _sparks.Simulate(1);
        // The burst of 4 and one second at rate 10 make 14; one less is allowed for rounding at
        // the edge of the step.
        Assert.InRange(_sparks.Particles.Length, 13, 14);

        _sparks.Stop();
        _sparks.Simulate(0.5f);
        Assert.InRange(_sparks.Particles.Length, 13, 14);
        // Now 2.1 seconds have passed since the stop, more than the life of 2, so even the
        // youngest particle is gone.
        _sparks.Simulate(1.6f);
        Assert.False(_sparks.IsAlive);
    }

    [Fact]
    public void Particles_fly_on_in_the_world_when_their_node_leaves()
    {
        _sparks.Stop(clear: true);
        _sparks.Emit(1);
        _sparks.Node.Position = new(-50, 0, 0);
        _sparks.Simulate(1);

        // Born at x = 5, it flies 1 unit in the second. Had it followed its node to -50, it would
        // be at -49.
        Assert.Equal(6, _sparks.Particles[0].Position.X, 0.01f);
    }

    [Fact]
    public void Children_play_along_unless_told_otherwise()
    {
        var child = new ParticleSystem { Look = new ParticleLook { Rate = 5 }, PlaysOnEnable = false };
        // The child sits two levels down, below a node without a system, so Play and Stop have to
        // reach beyond direct children.
        _sparks.Node.Add(new Node("Between") { new Node("Child") { child } });

        _sparks.Play(withChildren: false);
        Assert.False(child.IsEmitting);
        _sparks.Play();
        Assert.True(child.IsEmitting);
        _sparks.Stop();
        Assert.False(child.IsEmitting);
    }
}
