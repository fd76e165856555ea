using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>The eyes and cheeks that all creatures share.</summary>
internal sealed class FaceSculptor(MeshBuilder mesh, Vector3 head, float scale)
{
    /// <summary>Turns the ellipsoids of a cheek out of the head.</summary>
    private const float Aside = 0.60f;

    /// <summary>How far an eye is turned aside, and up.</summary>
    private const float EyeAside = 0.52f, EyeUp = 0.16f;

    /// <summary>About what both eyes close: the right one's middle.</summary>
    public Vector3 Eye => On(0.190f, 0.068f, 0.266f);

    public Vector3 On(float x, float y, float z) => head + new Vector3(x, y, z) * scale;

    /// <summary>
    /// A dark rim, white, the iris in its ring, a pupil, and two lights: each lies a little before the last, and all follow the head's curve.
    /// From afar half of it does.
    /// </summary>
    public void AddEyes(float size = 1, float pupil = 1)
    {
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            (float sin, float cos) = MathF.SinCos(side * EyeAside);
            Vector3 outward = Vector3.Normalize(new(sin, MathF.Tan(EyeUp), cos));
            if (mesh.IsFine) Layer(Paint.White, side * 0.003f, 0.010f, 0, new(0.113f, 0.137f), 0.10f);
            Layer(Paint.White, 0, 0, 0.006f, new(0.105f, 0.129f));
            Layer(Paint.Dark, side * -0.005f, 0.006f, 0.012f, new(0.095f, 0.119f));
            Layer(Paint.White, 0.026f, 0.046f, 0.028f, new(0.029f, 0.034f), 1.35f);
            if (mesh.IsCoarse)
            {
                Layer(Paint.Iris, 0, -0.046f, 0.018f, new(0.060f, 0.050f));
                continue;
            }
            Layer(Paint.Iris, side * -0.005f, -0.004f, 0.016f, new(0.084f, 0.103f));
            Layer(Paint.Dark, side * -0.005f, 0.016f, 0.021f, new(0.054f * pupil, 0.074f));
            Layer(Paint.White, -0.030f, -0.046f, 0.027f, new(0.017f, 0.018f), 1.2f);

            void Layer(Paint paint, float x, float y, float before, Vector2 radius, float light = 1)
            {
                // What is dark looks down, so that no glare turns it grey.
                Vector3 facing = paint == Paint.Dark || light < 1 ? outward - Vector3.UnitY * 0.8f : outward;
                mesh.Detail(paint, Part.Eye, null, light).Tone(paint == Paint.Iris ? 0.9f : 0, 0)
                    .Cap(
                        On(side * 0.190f, 0.068f, 0.260f) + outward * (before * scale), outward, facing, new Vector2(x, y) * size * scale,
                        radius * size * scale, 0.34f * scale, mesh.IsFine ? 11 : 14);
            }
        }
    }

    public void AddCheeks()
    {
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Detail(Paint.Blush, Part.Head)
                .Ellipsoid(
                    On(side * 0.285f, -0.085f, 0.145f), new Vector3(0.062f, 0.04f, 0.035f) * scale, 6,
                    Quaternion.CreateFromAxisAngle(Vector3.UnitY, side * Aside));
    }
}
