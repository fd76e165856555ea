/*
 * Shapes a tree stump with a face, arms, roots and a sword into the caller's MeshBuilder, which
 * MonsterSculptor.Finish then turns into the mesh. Build works from the trunk outward and calls
 * AddSword along the way. Trunk, face and sword share Part.Head, so they move as one, while roots
 * and arms go to leg and wing parts. The face looks along positive z, and negative x is the left
 * side.
 */
using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>A knight who was felled and stayed: the sword is still in him, and moss has grown into a moustache.</summary>
internal static class StumpSculptor
{
    private const int Roots = 7;

    public static Mesh Build(MeshBuilder mesh)
    {
        mesh.Use(Paint.Body, Part.Head)
            .Tube([At(0, 0.02f, 0), At(0, 0.08f, 0), At(0, 0.32f, 0), At(0, 0.80f, 0), At(0, 1.02f, 0), At(0, 1.03f, 0)], [0.50f, 0.56f, 0.46f, 0.42f, 0.46f, 0.36f], 14);
        // The year rings are stacked discs: each is 0.006 higher and 0.085 narrower than the last,
        // so a rim of the lower one stays visible. Radii run from 0.41 to 0.07; a sixth ring would
        // get a negative one.
        for (int ring = 0; ring < 5; ring++)
            mesh.Detail(ring % 2 == 0 ? Paint.Belly : Paint.Body, Part.Head)
                .Ellipsoid(At(0, 1.02f + ring * 0.006f, 0), At(0.41f - ring * 0.085f, 0.025f, 0.41f - ring * 0.085f), 14);
        // The half step leaves the front free: the first and last root stand about 26 degrees to
        // either side of it.
        for (int i = 0; i < Roots; i++)
        {
            (float x, float z) = MathF.SinCos((i + 0.5f) * MathF.Tau / Roots);
            mesh.Use(Paint.Body, x < 0 ? Part.LeftLeg : Part.RightLeg)
                .Tube([At(x * 0.36f, 0.20f, z * 0.36f), At(x * 0.60f, 0.11f, z * 0.56f), At(x * 0.86f, 0.03f, z * 0.70f)], [0.17f, 0.11f, 0.01f], 7);
        }
        AddSword(mesh);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            Part arm = side < 0 ? Part.LeftWing : Part.RightWing;
            mesh.Use(Paint.Body, arm)
                .Tube([At(side * 0.36f, 0.66f, 0), At(side * 0.64f, 0.78f, 0.03f), At(side * 0.84f, 0.62f, 0.10f), At(side * 0.92f, 0.44f, 0.16f)], [0.13f, 0.10f, 0.085f, 0.07f], 8)
                .Cone(At(side * 0.90f, 0.48f, 0.14f), At(side * 0.82f, 0.28f, 0.26f), 0.05f, 5)
                .Cone(At(side * 0.92f, 0.48f, 0.14f), At(side * 0.98f, 0.26f, 0.22f), 0.05f, 5)
                .Cone(At(side * 0.92f, 0.50f, 0.12f), At(side * 1.10f, 0.36f, 0.16f), 0.05f, 5);
            // The leaves start at 0.84, inside the arm's upper side, and share its part so that
            // they follow it.
            mesh.Use(Paint.Accent, arm)
                .Blade(At(side * 0.64f, 0.84f, 0.02f), At(side * 0.82f, 1.12f, 0.02f), 0.11f, Vector3.UnitZ, 0.05f)
                .Blade(At(side * 0.62f, 0.84f, 0.02f), At(side * 0.54f, 1.08f, 0.04f), 0.08f, Vector3.UnitZ, -0.03f);
            mesh.Use(Paint.Accent, Part.Head)
                .Tube(
                    [At(side * 0.01f, 0.52f, 0.43f), At(side * 0.14f, 0.49f, 0.47f), At(side * 0.30f, 0.44f, 0.42f), At(side * 0.40f, 0.30f, 0.38f)],
                    [0.05f, 0.085f, 0.06f, 0.004f], 8)
                .Tube([At(side * 0.07f, 0.87f, 0.42f), At(side * 0.20f, 0.91f, 0.40f), At(side * 0.38f, 0.97f, 0.24f)], [0.035f, 0.055f, 0.004f], 7);
        }
        // The shoulder lies close to where the arm tubes begin; move both together.
        return MonsterSculptor.Finish(
            mesh, At(0, 0.66f, 0), 1.36f, At(0, 0.12f, 0), 1.7f, shoulder: At(0.38f, 0.66f, 0), hasCheeks: false);
    }

    private static void AddSword(MeshBuilder mesh)
    {
        Quaternion lean = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -0.22f);
        mesh.Use(Paint.Metal, Part.Head).Box(On(0, 0.16f), At(0.062f, 0.20f, 0.02f), lean);
        mesh.Use(Paint.Accent, Part.Head).Box(On(0, 0.38f), At(0.19f, 0.035f, 0.045f), lean);
        mesh.Use(Paint.Dark, Part.Head).Tube([On(0, 0.40f), On(0, 0.60f)], [0.04f, 0.036f], 7);
        mesh.Use(Paint.Accent, Part.Head).Ellipsoid(On(0, 0.63f), At(0.062f, 0.062f, 0.062f), 8);

        // Maps the sword's own upright axis into the leaning one, starting at the cut. On(0,
        // 0.63f) gives about (0.24, 1.63, -0.10). Boxes need the lean as well, since On moves only
        // their centres.
        Vector3 On(float x, float y) => At(0.10f, 1.02f, -0.10f) + Vector3.Transform(At(x, y, 0), lean);
    }

    private static Vector3 At(float x, float y, float z) => new(x, y, z);
}
