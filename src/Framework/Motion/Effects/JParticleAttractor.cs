/*
 * Moves each particle of the node's ParticleSystem a step every frame, towards the target or, with
 * Self, towards the next particle in the list. The system is looked up once in the first frame;
 * without it or without a target nothing moves.
 */
namespace ROzuredura;

/// <summary>Draws particles to a target, or after one another.</summary>
public sealed class JParticleAttractor : Component
{
    public enum MoveType { Linear, Move, Self, Spherical }

    public Node? target;
    public float speed = 5;
    public MoveType moveType;

    private ParticleSystem? _ps;

    protected override void WhenFirstFrame() => _ps = Node.Get<ParticleSystem>();

    protected override void EachFrame()
    {
        if (target == null || _ps == null) return;
        Vector3 goal = target.Position;
        // A distance for Move, but a share of the remaining way for the others, which therefore
        // slow down as they come near.
        float step = speed * Node.Stage.Time.Delta;
        Span<Particle> particles = _ps.Particles;
        for (int i = 0; i < particles.Length; i++)
        {
            ref Vector3 place = ref particles[i].Position;
            // With Self the last particle follows the first, which has already moved in this
            // frame.
            place = moveType switch
            {
                MoveType.Linear => place + (goal - place) * step,
                MoveType.Move => Toward(place, goal, step),
                MoveType.Self => Swing(place, particles[(i + 1) % particles.Length].Position, step),
                _ => Swing(place, goal, step),
            };
        }
    }

    private static Vector3 Toward(Vector3 p_From, Vector3 p_To, float p_Step)
    {
        float distance = Vector3.Distance(p_From, p_To);
        // The first case also covers a distance of 0, which must not be divided by.
        return distance <= p_Step ? p_To : p_From + (p_To - p_From) * (p_Step / distance);
    }

    /// <summary>Turns the direction from the origin and blends the distance to it.</summary>
    private static Vector3 Swing(Vector3 p_From, Vector3 p_To, float p_Part)
    {
        float from = p_From.Length(), to = p_To.Length();
        if (from < 1e-5f || to < 1e-5f) return p_From + (p_To - p_From) * p_Part;
        // Half way from (2, 0, 0) to (0, 4, 0) is a turn of 45 degrees and a length of 3. The
        // clamp keeps rounding from making Acos return NaN.
        float angle = MathF.Acos(Math.Clamp(Vector3.Dot(p_From, p_To) / (from * to), -1, 1));
        return Turn.Toward(p_From / from, p_To / to, angle * p_Part, beyond: true) * (from + (to - from) * p_Part);
    }
}
