using System.Numerics;

namespace ROzuredura.Engine;

public static class Damp
{
    /// <summary>Goes to a moving goal as a damped spring would that never swings past it. The velocity is its memory.</summary>
    public static Vector3 Toward(Vector3 current, Vector3 goal, ref Vector3 velocity, float seconds, float delta)
    {
        if (delta <= 0) return current;
        float omega = 2 / MathF.Max(0.0001f, seconds), x = omega * delta;
        float decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        Vector3 gap = current - goal, push = (velocity + omega * gap) * delta;
        velocity = (velocity - omega * push) * decay;
        Vector3 next = goal + (gap + push) * decay;
        if (Vector3.Dot(goal - current, next - goal) <= 0) return next;
        velocity = Vector3.Zero;
        return goal;
    }
}
