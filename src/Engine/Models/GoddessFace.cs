using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>Large eyes that are wide awake, round brows and a smile: everything lies flat on her head, also where it curves away.</summary>
internal sealed class GoddessFace(MeshBuilder mesh, Vector3 head, Vector3 radius)
{
    public const float EyeHeight = 0.104f;

    /// <summary>Around the head, and up from its middle.</summary>
    private const float EyeTurn = 0.42f, EyeUp = -0.012f;

    public Vector3 Eye => On(EyeTurn, EyeUp, 0.01f);

    public void Build(Paint hair)
    {
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            AddEye(side);
            Arc(Paint.Dark, Part.Eye, side, EyeUp, 0.008f, 1, [(0.14f, 0.056f), (0.25f, 0.095f), (0.42f, 0.109f), (0.61f, 0.088f), (0.76f, 0.074f)], [0.003f, 0.009f, 0.012f, 0.011f, 0.002f]);
            Arc(hair, Part.Head, side, 0.146f, 0.006f, 0.72f, [(0.24f, 0), (0.42f, 0.020f), (0.60f, 0.004f)], [0.004f, 0.009f, 0.003f]);
            Spot(Paint.Blush, Part.Head, side * 0.80f, -0.088f, 0, new(0.046f, 0.026f), 1.04f);
        }
        Arc(Paint.Mouth, Part.Head, 1, -0.118f, 0.006f, 1.1f, [(-0.17f, 0.022f), (-0.09f, 0.004f), (0, -0.002f), (0.09f, 0.004f), (0.17f, 0.022f)], [0.003f, 0.006f, 0.008f, 0.006f, 0.003f]);
        Spot(Paint.Blush, Part.Head, 0, -0.060f, 0.002f, new(0.011f, 0.007f), 1);
    }

    /// <summary>White, a dark rim, the iris with its pupil, and two lights that fall from the same side into both eyes.</summary>
    private void AddEye(int side)
    {
        Layer(Paint.White, 0, 0, 0, new(0.077f, EyeHeight));
        Layer(Paint.Dark, -side * 0.004f, 0.002f, 0.005f, new(0.069f, 0.097f));
        Layer(Paint.Iris, -side * 0.004f, -0.006f, 0.009f, new(0.061f, 0.085f));
        if (!mesh.IsCoarse) Layer(Paint.Dark, -side * 0.004f, 0.006f, 0.013f, new(0.034f, 0.052f));
        Layer(Paint.White, -0.020f, 0.036f, 0.018f, new(0.024f, 0.029f), 1.35f);
        Layer(Paint.White, 0.020f, -0.036f, 0.017f, new(0.011f, 0.013f), 1.2f);

        void Layer(Paint paint, float across, float up, float before, Vector2 size, float light = 1) =>
            Spot(paint, Part.Eye, side * EyeTurn + across / radius.Z, EyeUp + up, before, size, light);
    }

    private void Spot(Paint paint, Part part, float turn, float up, float before, Vector2 size, float light)
    {
        Vector3 outward = Vector3.Normalize((On(turn, up, 0) - head) / (radius * radius));
        Quaternion facing = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(outward.X, outward.Z))
            * Quaternion.CreateFromAxisAngle(Vector3.UnitX, -MathF.Asin(outward.Y));
        mesh.Detail(paint, part, null, light).Tone(paint == Paint.Iris ? 1 : 0, 0).Ellipsoid(On(turn, up, before), new(size, 0.010f), 12, facing);
    }

    /// <summary>A line through places around the head; `side` mirrors it.</summary>
    private void Arc(Paint paint, Part part, int side, float up, float before, float light, ReadOnlySpan<(float Turn, float Up)> places, ReadOnlySpan<float> widths)
    {
        Span<Vector3> path = stackalloc Vector3[places.Length];
        for (int i = 0; i < path.Length; i++) path[i] = On(places[i].Turn * side, up + places[i].Up, before);
        mesh.Detail(paint, part, null, light).Tube(path, widths, 6);
    }

    /// <summary>A place on the head's surface, or so far before it.</summary>
    private Vector3 On(float turn, float up, float before)
    {
        float level = MathF.Sqrt(1 - up / radius.Y * (up / radius.Y));
        return head + new Vector3((radius.X * level + before) * MathF.Sin(turn), up, (radius.Z * level + before) * MathF.Cos(turn));
    }
}
