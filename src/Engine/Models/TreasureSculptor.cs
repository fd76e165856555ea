/*
 * Builds the meshes of things that can be opened or collected, with one method per shape behind
 * Build. Each method fills the same fresh MeshBuilder and ends with its joints and height. Egg and
 * Chest split their shapes between a resting lower part and Part.Head, which moves about a joint
 * at the back of the seam. Whatever should move with the lid must therefore be given Part.Head
 * explicitly.
 */
using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>Eggs, chests and orbs. Lids and upper shells hang on the neck, so that the state "Open" lifts them.</summary>
internal static class TreasureSculptor
{
    public static Mesh Build(CreatureLook look, float detail)
    {
        var mesh = new MeshBuilder(detail);
        // Kinds other than chest and orb become eggs.
        return look.Kind switch
        {
            CreatureKind.Chest => Chest(mesh, look.Variant),
            CreatureKind.Orb => Orb(mesh),
            _ => Egg(mesh, look.Variant),
        };
    }

    private static Vector3 At(float x, float y, float z) => new(x, y, z);

    private static Mesh Egg(MeshBuilder mesh, int variant)
    {
        // Both halves use the same profile and meet at 0.62, so the closed egg shows no step.
        mesh.Use(Paint.Body).Lathe(RadiusAt, 0, 0.62f, 12, 18);
        mesh.Use(Paint.Body, Part.Head).Lathe(RadiusAt, 0.62f, 1.17f, 12, 18);
        // Spots climb in a spiral of 2.4 radians a step, close to the golden angle, so they don't
        // line up. The first six, up to 0.575, stay on the lower shell; the rest lift with the
        // upper one.
        for (int i = 0; i < 11; i++)
        {
            (float height, float angle) = (0.16f + i * 0.083f, i * 2.4f);
            float radius = RadiusAt(height);
            (float z, float x) = MathF.SinCos(angle);
            // The remainder runs 0, 2, 4, 1, 3 and repeats, which mixes sizes from 0.055 to 0.103
            // without a random source.
            float size = 0.055f + i * 7 % 5 * 0.012f;
            mesh.Detail(i % 3 == 0 ? Paint.Accent : Paint.Belly, height > 0.62f ? Part.Head : Part.Trunk)
                .Ellipsoid(
                    At(x * radius * 0.985f, height, z * radius * 0.985f), At(size, size * 1.15f, 0.022f), 8,
                    Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI / 2 - angle));
        }
        AddEggWear(mesh, variant);
        return mesh.Build(new Joints(At(0, 0.62f, -0.36f), default, default, default), 1.17f);
    }

    /// <summary>A crown of crystals for the boosts, thorns for the curse.</summary>
    private static void AddEggWear(MeshBuilder mesh, int variant)
    {
        // Other variants get a count of 0, so the loop and its division are skipped. The pieces
        // end at 0.50 or lower, beneath the seam, and stay put when the egg opens.
        int count = variant switch { 1 => 5, 2 => 9, 3 => 7, _ => 0 };
        for (int i = 0; i < count; i++)
        {
            (float z, float x) = MathF.SinCos(i * MathF.Tau / count + 0.3f);
            if (variant == 3)
                mesh.Use(Paint.Dark).Tube(
                    [At(x * 0.40f, 0.02f, z * 0.40f), At(x * 0.58f, 0.24f, z * 0.58f), At(x * 0.50f, 0.50f, z * 0.50f)],
                    [0.06f, 0.045f, 0.004f],
                    5);
            else mesh.Use(i % 2 == 0 ? Paint.Accent : Paint.Metal, light: 1.2f)
                .Tube(
                    [At(x * 0.46f, 0, z * 0.46f), At(x * 0.58f, 0.20f + i % 2 * 0.08f, z * 0.58f), At(x * 0.64f, 0.36f + i % 2 * 0.14f, z * 0.64f)],
                    [0.07f, 0.085f, 0.004f],
                    5);
        }
    }

    private static float RadiusAt(float height)
    {
        // Two half ellipses meet at the widest height, 0.45: the upper reaches 0.72 up to the tip,
        // the lower 0.455 down. At height 0 a radius of about 0.066 is left as a small foot. The
        // floor of 1e-5 keeps the root valid at the tip, where rounding could push it below zero.
        float t = (height - 0.45f) / (height > 0.45f ? 0.72f : 0.455f);
        return 0.445f * MathF.Sqrt(Math.Max(1e-5f, 1 - t * t));
    }

    private static Mesh Chest(MeshBuilder mesh, int variant)
    {
        mesh.Use(Paint.Body).Box(At(0, 0.27f, 0), At(0.55f, 0.25f, 0.37f));
        mesh.Use(Paint.Metal).Box(At(0, 0.05f, 0), At(0.58f, 0.05f, 0.40f)).Box(At(0, 0.50f, 0), At(0.58f, 0.045f, 0.40f));
        mesh.Detail(Paint.Accent, light: 1.25f).Ellipsoid(At(0, 0.50f, 0), At(0.46f, 0.12f, 0.30f), 9);
        // Coins lie in two rows: i % 5 picks the column and the whole-number division i / 5 the
        // row, so the second row holds four. The index also serves as yaw in radians, turning each
        // coin differently.
        for (int i = 0; i < 9; i++)
            mesh.Detail(Paint.Accent, light: 1.35f)
                .Ellipsoid(
                    At(-0.36f + i % 5 * 0.18f, 0.60f, -0.14f + i / 5 * 0.24f), At(0.09f, 0.03f, 0.09f), 8,
                    Quaternion.CreateFromYawPitchRoll(i, 0.4f, 0.3f));
        const int steps = 7;
        for (int i = 0; i < steps; i++)
        {
            // The angle runs over the arch from front to back, taken at the middle of each slat.
            // Slat 3 sits at 90 degrees, flat on top at height 0.85.
            float angle = (i + 0.5f) * MathF.PI / steps;
            (float sin, float cos) = MathF.SinCos(angle);
            // Turns the slat's thin y axis outward from the arch.
            Quaternion turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2 - angle);
            mesh.Use(i % 2 == 0 ? Paint.Body : Paint.Belly, Part.Head).Box(At(0, 0.55f + sin * 0.30f, cos * 0.34f), At(0.55f, 0.028f, 0.085f), turn);
            // The bands follow a slightly larger arch than the slats, so the metal lies on top of
            // the wood.
            foreach (float x in (ReadOnlySpan<float>)[-0.46f, 0, 0.46f])
                mesh.Use(Paint.Metal, Part.Head).Box(At(x, 0.55f + sin * 0.315f, cos * 0.355f), At(x == 0 ? 0.08f : 0.065f, 0.032f, 0.09f), turn);
        }
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Use(Paint.Body, Part.Head).Tube([At(side * 0.52f, 0.56f, 0), At(side * 0.54f, 0.56f, 0)], [0.32f, 0.32f], 14);
        // The lock belongs to the lower part and stays there when the lid lifts; the gem below
        // goes with the lid.
        mesh.Use(Paint.Metal).Box(At(0, 0.40f, 0.40f), At(0.11f, 0.12f, 0.04f));
        mesh.Detail(Paint.Dark).Ellipsoid(At(0, 0.41f, 0.445f), At(0.03f, 0.045f, 0.01f), 6);
        if (variant > 0) mesh.Use(Paint.Accent, Part.Head, light: 1.3f).Ellipsoid(At(0, 0.90f, 0), At(0.12f, 0.08f, 0.12f), 6, down: 3);
        return mesh.Build(new Joints(At(0, 0.54f, -0.36f), default, default, default), 0.9f);
    }

    private static Mesh Orb(MeshBuilder mesh)
    {
        mesh.Use(Paint.Body, light: 1.1f).Ellipsoid(At(0, 0.45f, 0), At(0.34f, 0.34f, 0.34f), 14);
        mesh.Detail(Paint.Belly, light: 1.3f).Ellipsoid(At(0.10f, 0.56f, 0.20f), At(0.12f, 0.10f, 0.12f), 8);
        // Sixteen segments need seventeen points: the last repeats the first to close the ring.
        Span<Vector3> ring = stackalloc Vector3[17];
        Span<float> radii = stackalloc float[17];
        for (int i = 0; i < ring.Length; i++)
        {
            (float z, float x) = MathF.SinCos(i * MathF.Tau / 16);
            // Height follows x, which tilts the ring from 0.33 on one side to 0.57 on the other.
            ring[i] = At(x * 0.48f, 0.45f + x * 0.12f, z * 0.48f);
            radii[i] = 0.035f;
        }
        mesh.Use(Paint.Metal).Tube(ring, radii, 6);
        // Nothing here uses Part.Head, so the joints can stay at their defaults.
        return mesh.Build(default, 0.8f);
    }
}
