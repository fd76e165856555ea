/*
 * Samples a Catmull-Rom curve that runs through all given points, while radii change linearly
 * between them. It needs at least two points and a positive step count.
 */
using System.Numerics;

namespace ROzuredura.Engine.Models;

internal static class Curves
{
    /// <summary>A round way through the same points.</summary>
    public static (Vector3[] Path, float[] Radii) Smooth(ReadOnlySpan<Vector3> path, ReadOnlySpan<float> radii, int steps)
    {
        // Nine points at 4 steps give 33 samples, both ends included.
        int count = (path.Length - 1) * steps + 1;
        (var places, var sizes) = (new Vector3[count], new float[count]);
        for (int i = 0; i < count; i++)
        {
            // The cap puts the final sample at t = 1 of the last stretch; missing outer neighbours
            // are replaced by the end points.
            int at = Math.Min(i / steps, path.Length - 2), before = Math.Max(at - 1, 0), after = Math.Min(at + 2, path.Length - 1);
            float t = i / (float)steps - at;
            Vector3 a = path[before], b = path[at], c = path[at + 1], d = path[after];
            places[i] = 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
            sizes[i] = float.Lerp(radii[at], radii[at + 1], t);
        }
        return (places, sizes);
    }
}
