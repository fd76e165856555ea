using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>The goddess who watches over the nests. Her dress and hair change with what she wears.</summary>
internal static class GoddessSculptor
{
    private static readonly float[] Sides = [-1, 1];

    public static Mesh Build(CreatureLook look, float detail)
    {
        var mesh = new MeshBuilder(detail * 1.2f);
        GoddessWardrobe.AddDress(mesh, look.Variant);
        AddBody(mesh);
        AddHead(mesh, look.Variant);
        GoddessWardrobe.AddHat(mesh, look.Variant);
        AddWings(mesh);
        var face = new FaceSculptor(mesh, At(0, 1.16f, 0.01f), 0.84f) { Spread = 0.74f };
        face.AddEyes();
        face.AddLashesAndBrows(Paint.Belly);
        face.AddCheeks();
        mesh.Detail(Paint.Blush, Part.Head, light: 0.9f).Ellipsoid(face.On(0, -0.120f, 0.318f), At(0.036f, 0.013f, 0.012f), 7)
            .Ellipsoid(face.On(-0.042f, -0.110f, 0.314f), At(0.014f, 0.011f, 0.010f), 6).Ellipsoid(face.On(0.042f, -0.110f, 0.314f), At(0.014f, 0.011f, 0.010f), 6);
        return mesh.Build(new Joints(At(0, 0.92f, 0), At(0.10f, 0.78f, -0.14f), At(0, 1.1f, -0.2f), face.Eye) { EyeHeight = 0.105f }, 1.5f);
    }

    private static Vector3 At(float x, float y, float z) => new(x, y, z);

    /// <summary>One of her dresses on a stand, as it waits in the wardrobe.</summary>
    public static Mesh BuildDress(CreatureLook look, float detail)
    {
        var mesh = new MeshBuilder(detail * 1.2f);
        GoddessWardrobe.AddDress(mesh, look.Variant);
        mesh.Use(Paint.Metal).Tube([At(0, 0.84f, 0), At(0, 0.98f, 0)], [0.07f, 0.055f], 10)
            .Ellipsoid(At(0, 1.01f, 0), At(0.06f, 0.06f, 0.06f), 9)
            .Tube([At(0, -0.02f, 0), At(0, 0.02f, 0)], [0.24f, 0.20f], 14);
        return mesh.Build(default, 1.04f);
    }

    private static void AddBody(MeshBuilder mesh)
    {
        mesh.Use(Paint.Bone).Tube([At(0, 0.80f, 0), At(0, 0.96f, 0)], [0.085f, 0.08f], 10);
        foreach (float side in Sides)
            mesh.Use(Paint.Bone).Tube(
                [At(side * 0.24f, 0.72f, 0.04f), At(side * 0.30f, 0.58f, 0.12f), At(side * 0.16f, 0.52f, 0.24f)],
                [0.055f, 0.05f, 0.045f],
                7)
                .Ellipsoid(At(side * 0.12f, 0.52f, 0.27f), At(0.055f, 0.05f, 0.055f), 7);
        mesh.Use(Paint.Accent, light: 1.4f).Ellipsoid(At(0, 0.56f, 0.32f), At(0.085f, 0.085f, 0.085f), 9);
    }

    private static void AddHead(MeshBuilder mesh, int variant)
    {
        mesh.Use(Paint.Bone, Part.Head).Ellipsoid(At(0, 1.165f, 0), At(0.305f, 0.275f, 0.28f), 14);
        mesh.Use(Paint.Belly, Part.Head).Ellipsoid(At(0, 1.225f, -0.10f), At(0.345f, 0.305f, 0.27f), 14);
        for (int i = -2; i <= 2; i++)
            mesh.Use(Paint.Belly, Part.Head)
                .Blade(
                    At(i * 0.05f, 1.50f, -0.02f),
                    At(i * 0.135f, 1.30f - MathF.Abs(i) * 0.05f, 0.27f - MathF.Abs(i) * 0.05f),
                    0.095f, Vector3.UnitX, 0.055f, 8);
        foreach (float side in Sides)
        {
            float end = variant % 3 == 1 ? 0.86f : 0.30f;
            mesh.Use(Paint.Belly, Part.Tail, static at => MathF.Max(0, 1.1f - at.Y) * 0.5f)
                .Tube(
                    [
                        At(side * 0.26f, 1.26f, -0.08f), At(side * 0.38f, 0.98f, -0.12f),
                        At(side * 0.34f, (0.98f + end) / 2, -0.20f), At(side * 0.42f, end, -0.16f),
                    ],
                    [0.12f, 0.12f, 0.095f, 0.004f],
                    8);
            mesh.Use(Paint.Metal, Part.Head).Blade(At(side * 0.27f, 1.30f, 0.04f), At(side * 0.46f, 1.46f, -0.06f), 0.06f, Vector3.UnitY);
        }
        Span<Vector3> halo = stackalloc Vector3[19];
        Span<float> radii = stackalloc float[19];
        for (int i = 0; i < halo.Length; i++)
        {
            (float z, float x) = MathF.SinCos(i * MathF.Tau / 18);
            halo[i] = At(x * 0.27f, 1.66f + z * 0.05f, z * 0.25f - 0.06f);
            radii[i] = 0.026f;
        }
        mesh.Use(Paint.Metal, Part.Head, light: 1.3f).Tube(halo, radii, 6);
    }

    private static void AddWings(MeshBuilder mesh)
    {
        foreach (float side in Sides)
        for (int i = 0; i < 5; i++)
        {
            float t = i / 4f;
            Vector3 foot = At(side * (0.12f + t * 0.30f), 0.80f + t * 0.20f, -0.18f), tip = At(side * (0.40f + t * 0.62f), 0.48f + t * 0.74f, -0.30f);
            mesh.Use(
                i % 2 == 0 ? Paint.White : Paint.Accent, side < 0 ? Part.LeftWing : Part.RightWing,
                static at => MathF.Max(0, MathF.Abs(at.X) - 0.1f))
                .Blade(foot, tip, 0.11f, Vector3.Normalize(new(side * -0.6f, 1, 0)), 0.02f, 7);
        }
    }
}
