using System.Numerics;
using ROzuredura.Engine.Models;

namespace ROzuredura.Engine;

/// <summary>What stands around contests. All of it looks at the middle of the path, which is where -z points.</summary>
internal static partial class PropSculptor
{
    /// <summary>Three benches, and hatchlings on them that would not miss this for anything.</summary>
    private static void Stand(MeshBuilder mesh)
    {
        for (int row = 0; row < 3; row++)
        {
            float y = row * 0.34f, z = row * 0.42f;
            mesh.Use(Paint.Body, light: 0.9f + row * 0.08f).Box(At(0, y * 0.5f + 0.02f, z), At(1.42f, 0.12f + y * 0.5f, 0.21f));
            mesh.Detail(Paint.Metal).Box(At(0, y + 0.15f, z - 0.2f), At(1.42f, 0.025f, 0.02f));
            for (int i = 0; i < 6; i++)
            {
                Vector3 seat = At(-1.18f + i * 0.46f + row % 2 * 0.12f, y + 0.30f + (i * 7 + row * 3) % 4 * 0.03f, z);
                mesh.Use(((i + row) % 3) switch { 0 => Paint.Belly, 1 => Paint.Accent, _ => Paint.Bone }, light: 1.1f)
                    .Ellipsoid(seat, At(0.15f, 0.17f, 0.14f), 7).Ellipsoid(seat + At(0, 0.22f, -0.02f), At(0.14f, 0.13f, 0.13f), 7);
                foreach (float side in (ReadOnlySpan<float>)[-1, 1])
                    mesh.Detail(Paint.Dark).Ellipsoid(seat + At(side * 0.055f, 0.24f, -0.135f), At(0.026f, 0.036f, 0.016f), 5);
            }
        }
    }

    private static void Floodlight(MeshBuilder mesh)
    {
        mesh.Use(Paint.Body).Tube([At(0, -0.1f, 0), At(0, 1.7f, 0)], [0.08f, 0.05f], 6).Box(At(0, 1.9f, -0.04f), At(0.42f, 0.24f, 0.06f));
        for (int i = 0; i < 6; i++) mesh.Use(Paint.Accent, light: 1.8f).Ellipsoid(At(-0.27f + i % 3 * 0.27f, 1.80f + i / 3 * 0.21f, -0.12f),
            At(0.095f, 0.085f, 0.04f), 8);
    }

    /// <summary>It rises out of the ground, leans outwards and comes back over the path.</summary>
    private static void Rib(MeshBuilder mesh)
    {
        mesh.Use(Paint.Body).Tube(
            [At(0, -0.1f, 0), At(0.02f, 0.5f, 0.24f), At(0, 1.05f, 0.22f), At(-0.02f, 1.5f, -0.06f), At(0, 1.74f, -0.48f), At(0.02f, 1.78f, -0.78f)],
            [0.17f, 0.14f, 0.125f, 0.105f, 0.075f, 0.004f], 8);
        mesh.Use(Paint.Belly).Ellipsoid(At(0, 0.02f, 0.02f), At(0.30f, 0.16f, 0.27f), 8);
        mesh.Detail(Paint.Accent, light: 1.5f).Tube([At(-0.13f, 0.34f, 0.1f), At(-0.02f, 0.62f, 0.1f), At(-0.11f, 0.92f, 0.12f)],
            [0.018f, 0.022f, 0.004f], 4);
    }
}
