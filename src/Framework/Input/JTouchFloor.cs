namespace ROzuredura;

/// <summary>The box that touches on the world land on. Its upper side is the ground.</summary>
public sealed class JTouchFloor : Component
{
    public Vector3 center, size;

    /// <summary>The distance to the nearest side met along the ray; none when it passes by or begins behind.</summary>
    public float? Raycast(Vector3 p_Start, Vector3 p_Direction)
    {
        Vector3 start = Node.ToLocal(p_Start) - center, direction = Node.ToLocal(p_Start + p_Direction) - center - start;
        float near = 0, far = float.MaxValue;
        for (int axis = 0; axis < 3; axis++)
        {
            float half = size[axis] / 2;
            if (MathF.Abs(direction[axis]) < 1e-9f)
            {
                if (MathF.Abs(start[axis]) > half) return null;
                continue;
            }
            float a = (-half - start[axis]) / direction[axis], b = (half - start[axis]) / direction[axis];
            near = MathF.Max(near, MathF.Min(a, b));
            far = MathF.Min(far, MathF.Max(a, b));
        }
        return near <= far && near > 0 ? near : null;
    }
}
