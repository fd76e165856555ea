using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>The eyes and cheeks that all creatures share.</summary>
internal sealed class FaceSculptor(MeshBuilder mesh, Vector3 head, float scale)
{
    /// <summary>Turns the ellipsoids of a cheek out of the head.</summary>
    private const float Aside = 0.60f;

    /// <summary>Below 1 the eyes look ahead instead of to the sides, as people's do.</summary>
    public float Spread { get; init; } = 1;

    /// <summary>About what both eyes close: the right one's middle.</summary>
    public Vector3 Eye => Ahead(0.206f, 0.06f, 0.24f);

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
                float turn = Aside * Spread;
                Vector3 outward = new(side * MathF.Sin(turn), 0, MathF.Cos(turn)), across = new(outward.Z, 0, -outward.X);
                Vector3 offset = (across * x + Vector3.UnitY * y) * size + outward * before;
                mesh.Detail(paint, Part.Eye, null, light).Tone(paint == Paint.Iris ? 1 : 0, 0)
                    .Ellipsoid(Ahead(side * 0.205f, 0.063f, 0.231f) + offset * scale, radius * new Vector3(size, size, 1) * scale, around, Turn(side));
            }
        }
    }

    /// <summary>For those who have hair instead of horns. Lashes close with the eye, brows stay.</summary>
    public void AddLashesAndBrows(Paint brow)
    {
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Detail(Paint.Dark, Part.Eye)
                .Ellipsoid(Ahead(side * 0.212f, 0.178f, 0.232f), new Vector3(0.092f, 0.015f, 0.042f) * scale, 10, Turn(side, -0.03f));
            foreach (float lash in (ReadOnlySpan<float>)[0.084f, 0.112f])
                mesh.Ellipsoid(
                    Ahead(side * (0.21f + lash), 0.180f - lash * 0.35f, 0.222f - lash * 0.55f), new Vector3(0.036f, 0.012f, 0.014f) * scale, 6,
                    Turn(side, 0.7f));
            mesh.Detail(brow, Part.Head, light: 0.8f)
                .Ellipsoid(Ahead(side * 0.205f, 0.268f, 0.198f), new Vector3(0.075f, 0.017f, 0.03f) * scale, 8, Turn(side, -0.08f));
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

    /// <summary>Nearer to the middle the head reaches further forward.</summary>
    private Vector3 Ahead(float x, float y, float z) => On(x * Spread, y, z + (1 - Spread) * 0.155f);

    private Quaternion Turn(float side, float roll = 0) =>
        Quaternion.CreateFromAxisAngle(Vector3.UnitY, side * Aside * Spread) * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, side * roll);
}
