using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>The eyes and cheeks that all creatures share.</summary>
internal sealed class FaceSculptor(MeshBuilder mesh, Vector3 head, float scale)
{
    /// <summary>Turns the ellipsoids of a cheek out of the head.</summary>
    private const float Aside = 0.60f;

    /// <summary>About what both eyes close: the right one's middle.</summary>
    public Vector3 Eye => On(0.206f, 0.06f, 0.24f);

    public Vector3 On(float x, float y, float z) => head + new Vector3(x, y, z) * scale;

    /// <summary>White, a dark ring, an iris that is lit from below, a pupil, and two lights: each lies a little before the last. From afar half of it does.</summary>
    public void AddEyes(float size = 1, float pupil = 1)
    {
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            Layer(Paint.White, 0, 0, -0.004f, new(0.104f, 0.127f, 0.044f), 10);
            Layer(Paint.Dark, 0, -0.002f, 0.004f, new(0.090f, 0.115f, 0.043f), 10);
            Layer(Paint.White, 0.030f - side * 0.010f, 0.046f, 0.033f, new(0.031f, 0.035f, 0.022f), 6, 1.35f);
            if (mesh.IsCoarse)
            {
                Layer(Paint.Iris, 0, -0.046f, 0.014f, new(0.060f, 0.050f, 0.038f), 6);
                continue;
            }
            Layer(Paint.Iris, 0, -0.010f, 0.011f, new(0.080f, 0.098f, 0.041f), 9);
            Layer(Paint.Dark, 0, 0.004f, 0.018f, new(0.056f * pupil, 0.076f, 0.038f), 9);
            Layer(Paint.White, -0.030f - side * 0.006f, -0.044f, 0.030f, new(0.016f, 0.017f, 0.018f), 5, 1.2f);

            void Layer(Paint paint, float x, float y, float before, Vector3 radius, int around, float light = 1)
            {
                Vector3 outward = new(side * MathF.Sin(Aside), 0, MathF.Cos(Aside)), across = new(outward.Z, 0, -outward.X);
                Vector3 offset = (across * x + Vector3.UnitY * y) * size + outward * before;
                mesh.Detail(paint, Part.Eye, null, light).Tone(paint == Paint.Iris ? 1 : 0, 0)
                    .Ellipsoid(On(side * 0.205f, 0.063f, 0.231f) + offset * scale, radius * new Vector3(size, size, 1) * scale, around, Quaternion.CreateFromAxisAngle(Vector3.UnitY, side * Aside));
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
