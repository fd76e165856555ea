using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>The line from a dragon's tail tip to its head. Body, spikes and markings follow it.</summary>
internal sealed class Backbone
{
    /// <param name="joints">Places, with the body's radius there as W.</param>
    /// <param name="tail">The joint where the tail begins; what lies before it sways.</param>
    /// <param name="neck">The joint about which the head turns; what lies behind it bends along.</param>
    public Backbone(ReadOnlySpan<Vector4> joints, int tail, int neck, int steps)
    {
        Span<Vector3> places = stackalloc Vector3[joints.Length];
        Span<float> radii = stackalloc float[joints.Length];
        for (int i = 0; i < joints.Length; i++) (places[i], radii[i]) = (joints[i].AsVector3(), joints[i].W);
        (Vector3[] path, float[] sizes) = Curves.Smooth(places, radii, steps);
        Rings = new Ring[path.Length];
        Vector3 side = Vector3.UnitX;
        for (int i = path.Length - 1; i >= 0; i--)
        {
            (int before, int after) = (Math.Max(i - 1, 0), Math.Min(i + 1, path.Length - 1));
            Vector3 way = path[after] - path[before], along = Vector3.Normalize(way);
            side = Vector3.Normalize(side - along * Vector3.Dot(side, along));
            float joint = i / (float)steps, sway = Math.Max(0, 1 - joint / tail), bend = (joint - neck) / (joints.Length - 1 - neck);
            Rings[i] = new Ring
            {
                Place = path[i], Side = side, Up = Vector3.Cross(along, side), Along = along, Radius = sizes[i],
                Slope = (sizes[before] - sizes[after]) / way.Length(), T = i / (path.Length - 1f),
                Part = sway > 0 ? Part.Tail : bend > 0 ? Part.Head : Part.Trunk, Swing = sway > 0 ? sway * sway * 0.8f : bend > 0 ? 1 - bend : 0,
            };
        }
    }

    public Ring[] Rings { get; }

    /// <summary>A place between tail tip (0) and head (1).</summary>
    public Ring At(float t)
    {
        float place = Math.Clamp(t, 0, 1) * (Rings.Length - 1);
        int before = Math.Min((int)place, Rings.Length - 2);
        (Ring one, Ring other, float part) = (Rings[before], Rings[before + 1], place - before);
        return one with
        {
            Place = Vector3.Lerp(one.Place, other.Place, part), Up = Vector3.Normalize(Vector3.Lerp(one.Up, other.Up, part)),
            Radius = float.Lerp(one.Radius, other.Radius, part), Swing = one.Part == other.Part ? float.Lerp(one.Swing, other.Swing, part) : one.Swing,
        };
    }

    internal readonly record struct Ring
    {
        public Vector3 Place { get; init; }
        public Vector3 Side { get; init; }
        public Vector3 Up { get; init; }
        public Vector3 Along { get; init; }
        public float Radius { get; init; }
        public float Slope { get; init; }
        public float T { get; init; }
        public Part Part { get; init; }
        public float Swing { get; init; }
    }
}
