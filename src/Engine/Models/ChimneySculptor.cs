/*
 * Builds the mesh of a brick chimney with a face, a pipe and a cloud of smoke. Build stacks the
 * tapering body, lets LayBricks cover it course by course, then adds the rim, the smoke, the pipe
 * and the mirrored moustache, brows, arms and feet. The bricks are placed by numbers that follow
 * the body's taper, so wall and bricks have to be changed together. MonsterSculptor.Finish turns
 * the filled builder into the result.
 */
using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>An old man of bricks who smokes at both ends: a pipe in his moustache, a cloud in place of a hat.</summary>
internal static class ChimneySculptor
{
    private const int Courses = 6, BricksAround = 10;

    public static Mesh Build(MeshBuilder mesh)
    {
        mesh.Use(Paint.Body, Part.Head)
            .Tube([At(0, 0.16f, 0), At(0, 0.20f, 0), At(0, 1.12f, 0), At(0, 1.14f, 0)], [0.30f, 0.45f, 0.37f, 0.01f], 16);
        for (int course = 0; course < Courses; course++) LayBricks(mesh, course);
        mesh.Use(Paint.Accent, Part.Head)
            .Tube([At(0, 1.08f, 0), At(0, 1.10f, 0), At(0, 1.25f, 0), At(0, 1.27f, 0)], [0.34f, 0.48f, 0.51f, 0.30f], 16);
        // Reaches 1.29, just above the rim's last ring at 1.27, and is wider than that ring, so
        // the top looks like a dark opening.
        mesh.Detail(Paint.Dark, Part.Head).Ellipsoid(At(0, 1.26f, 0), At(0.37f, 0.03f, 0.37f), 14);
        mesh.Use(Paint.White, Part.Head, light: 0.92f)
            .Ellipsoid(At(-0.04f, 1.40f, 0), At(0.25f, 0.19f, 0.23f), 10)
            .Ellipsoid(At(0.17f, 1.56f, -0.03f), At(0.18f, 0.16f, 0.17f), 9)
            .Ellipsoid(At(0.04f, 1.76f, -0.05f), At(0.12f, 0.11f, 0.12f), 8);
        AddPipe(mesh);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Use(Paint.White, Part.Head, light: 0.96f)
                .Tube(
                    [At(side * 0.01f, 0.59f, 0.42f), At(side * 0.13f, 0.56f, 0.46f), At(side * 0.29f, 0.58f, 0.39f), At(side * 0.42f, 0.69f, 0.28f)],
                    [0.05f, 0.085f, 0.06f, 0.004f], 8);
            mesh.Detail(Paint.White, Part.Head, light: 0.96f)
                .Tube([At(side * 0.12f, 0.95f, 0.40f), At(side * 0.24f, 1.00f, 0.35f), At(side * 0.36f, 0.94f, 0.22f)], [0.03f, 0.045f, 0.004f], 6);
            // The arm begins near the shoulder handed to Finish, 0.42 out at height 0.66; move
            // both together.
            mesh.Use(Paint.Body, side < 0 ? Part.LeftWing : Part.RightWing)
                .Tube([At(side * 0.38f, 0.66f, 0), At(side * 0.60f, 0.62f, 0.02f), At(side * 0.70f, 0.42f, 0.08f)], [0.11f, 0.10f, 0.11f], 8)
                .Ellipsoid(At(side * 0.71f, 0.33f, 0.09f), At(0.17f, 0.17f, 0.17f), 9);
            mesh.Use(Paint.Accent, side < 0 ? Part.LeftLeg : Part.RightLeg).Ellipsoid(At(side * 0.21f, 0.09f, 0.08f), At(0.18f, 0.11f, 0.24f), 9);
        }
        return MonsterSculptor.Finish(
            mesh, At(0, 0.74f, 0), 1.26f, At(0, 0.2f, 0), 1.8f, shoulder: At(0.42f, 0.66f, 0), hasCheeks: false);
    }

    /// <summary>Every other course begins half a brick later. The face stays free.</summary>
    private static void LayBricks(MeshBuilder mesh, int course)
    {
        // The wall narrows from 0.45 to 0.37 over 0.92 of height, about 0.0126 per course. The
        // radius shrinks at nearly that rate, which keeps brick centres some 0.007 inside the
        // surface all the way up.
        float height = 0.29f + course * 0.145f, radius = 0.435f - course * 0.0125f;
        for (int i = 0; i < BricksAround; i++)
        {
            // Angle 0 faces the front (+Z). Bricks stand 36 degrees apart, and odd courses start
            // at 18. The same angle turns each box to face outwards.
            float angle = (i + course % 2 * 0.5f) * MathF.Tau / BricksAround;
            (float x, float z) = MathF.SinCos(angle);
            // Here z is still the plain cosine, so this drops bricks within about 72 degrees of
            // the front: five in courses 2 and 4, four in course 3.
            if (z > 0.3f && course is 2 or 3 or 4) continue;
            // The accent bricks move on by one per course: 0, 4 and 8 in course 0, then 1, 5 and 9
            // in course 1.
            mesh.Detail((i * 3 + course) % 4 == 0 ? Paint.Accent : Paint.Belly, Part.Head)
                .Box(At(x * radius, height, z * radius), At(0.105f, 0.055f, 0.022f), Quaternion.CreateFromAxisAngle(Vector3.UnitY, angle));
        }
    }

    private static void AddPipe(MeshBuilder mesh)
    {
        mesh.Use(Paint.Dark, Part.Head).Tube([At(0.12f, 0.50f, 0.40f), At(0.27f, 0.43f, 0.52f), At(0.36f, 0.44f, 0.57f)], [0.025f, 0.026f, 0.03f], 6);
        mesh.Use(Paint.Accent, Part.Head)
            .Tube([At(0.38f, 0.41f, 0.58f), At(0.38f, 0.43f, 0.58f), At(0.38f, 0.56f, 0.58f), At(0.38f, 0.57f, 0.58f)], [0.01f, 0.075f, 0.085f, 0.05f], 9);
        mesh.Detail(Paint.Belly, Part.Head, light: 1.6f).Ellipsoid(At(0.38f, 0.565f, 0.58f), At(0.062f, 0.03f, 0.062f), 8);
    }

    private static Vector3 At(float x, float y, float z) => new(x, y, z);
}
