using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>The goddess who watches over the nests. Her dress and hair change with what she wears.</summary>
internal static class GoddessSculptor
{
    private static readonly float[] Sides = [-1, 1];
    private static readonly Vector3 _head = At(0, 1.165f, 0), _headRadius = At(0.305f, 0.275f, 0.28f);

    public static Mesh Build(CreatureLook look, float detail)
    {
        var mesh = new MeshBuilder(detail * 1.2f);
        GoddessWardrobe.AddDress(mesh, look.Variant);
        AddBody(mesh);
        AddHead(mesh, look.Variant);
        GoddessWardrobe.AddHat(mesh, look.Variant);
        AddWings(mesh);
        var face = new GoddessFace(mesh, _head, _headRadius);
        face.Build(Paint.Belly);
        return mesh.Build(new Joints(At(0, 0.92f, 0), At(0.10f, 0.78f, -0.14f), At(0, 1.1f, -0.2f), face.Eye) { EyeHeight = GoddessFace.EyeHeight }, 1.5f);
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
        mesh.Use(Paint.Bone, Part.Head).Ellipsoid(_head, _headRadius, 16);
        mesh.Use(Paint.Belly, Part.Head).Ellipsoid(At(0, 1.225f, -0.10f), At(0.345f, 0.305f, 0.27f), 14);
        for (int i = -2; i <= 2; i++)
            mesh.Use(Paint.Belly, Part.Head)
                .Blade(
                    At(i * 0.05f, 1.50f, -0.02f),
                    At(i * 0.135f, 1.30f - MathF.Abs(i) * 0.05f, 0.27f - MathF.Abs(i) * 0.05f),
                    0.095f, Vector3.UnitX, 0.055f, 8);
        AddLocks(mesh);
        foreach (float side in Sides)
        {
            float end = variant % 3 == 1 ? 0.82f : 0.34f;
            for (int strand = 0; strand < 2; strand++)
                mesh.Use(Paint.Belly, Part.Tail, static at => MathF.Max(0, 1.1f - at.Y) * 0.5f, 1 - strand * 0.08f)
                    .Tube(
                        [
                            At(side * 0.27f, 1.28f, -0.06f), At(side * (0.40f + strand * 0.03f), 1.06f, -0.08f - strand * 0.08f),
                            At(side * (0.36f + strand * 0.06f), (1.06f + end) / 2, -0.14f - strand * 0.10f), At(side * (0.44f - strand * 0.05f), end + strand * 0.12f, -0.08f - strand * 0.14f),
                        ],
                        [0.09f, 0.105f - strand * 0.03f, 0.08f - strand * 0.02f, 0.004f],
                        8);
            mesh.Use(Paint.Metal, Part.Head).Ellipsoid(At(side * 0.30f, 1.27f, -0.05f), At(0.075f, 0.04f, 0.075f), 9, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, side * 0.5f))
                .Blade(At(side * 0.27f, 1.32f, 0.02f), At(side * 0.44f, 1.47f, -0.06f), 0.055f, Vector3.UnitY);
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

    /// <summary>Down her back to the waist, tied with a bow: in the battle she is mostly seen from behind.</summary>
    private static void AddLocks(MeshBuilder mesh)
    {
        for (int i = -3; i <= 3; i++)
        {
            float x = i * 0.068f, inner = 1 - MathF.Abs(i) / 3f;
            mesh.Use(Paint.Belly, Part.Head, static at => Math.Clamp((1.15f - at.Y) * 2.2f, 0, 1), i % 2 == 0 ? 1.04f : 0.88f)
                .Tube(
                    [
                        At(x * 0.25f, 1.535f, -0.05f), At(x * 1.15f, 1.36f, -0.335f + MathF.Abs(x) * 0.3f), At(x * 1.35f, 1.12f, -0.375f + MathF.Abs(x) * 0.35f),
                        At(x * 0.95f, 0.90f, -0.31f), At(x * 1.5f, 0.66f, -0.335f), At(x * 1.2f, 0.46f - inner * 0.08f, -0.37f),
                    ],
                    [0.004f, 0.064f, 0.068f, 0.050f, 0.052f, 0.003f],
                    5, 0.7f, Vector3.UnitX);
        }
        mesh.Use(Paint.Accent, Part.Trunk).Ellipsoid(At(0, 0.90f, -0.37f), At(0.055f, 0.05f, 0.04f), 8);
        foreach (float side in Sides)
            mesh.Use(Paint.Accent).Blade(At(0, 0.90f, -0.37f), At(side * 0.24f, 0.97f, -0.36f), 0.075f, Vector3.UnitY)
                .Blade(At(0, 0.89f, -0.38f), At(side * 0.13f, 0.68f, -0.42f), 0.045f, Vector3.UnitX);
    }

    private static void AddWings(MeshBuilder mesh)
    {
        foreach (float side in Sides)
        for (int i = 0; i < 7; i++)
        {
            float t = i / 6f;
            Vector3 foot = At(side * (0.12f + t * 0.26f), 0.76f + t * 0.24f, -0.20f - t * 0.02f), tip = At(side * (0.36f + t * 0.66f), 0.44f + t * 0.80f, -0.34f);
            mesh.Use(
                i % 3 == 1 ? Paint.Accent : Paint.White, side < 0 ? Part.LeftWing : Part.RightWing,
                static at => MathF.Max(0, MathF.Abs(at.X) - 0.1f))
                .Blade(foot, tip, 0.115f - t * 0.02f, Vector3.Normalize(new(side * -0.7f, 1, 0)), 0.03f, 5);
        }
    }
}
