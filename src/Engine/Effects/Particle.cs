/*
 * Holds the state of one particle, which ParticleSystem ages and moves in place.
 */
using System.Numerics;

namespace ROzuredura.Engine;

public struct Particle
{
    public Vector3 Position, Velocity;
    public float Age, Life, Size, Turn, Spin, Alpha;
}
