/*
 * Builds the mesh of a sad anchor from simple solids in fixed coordinates. Build works from the
 * iron body outward: shank and crossbar, the ring on top, three turns of rope, then the parts that
 * exist once per side, and last the face and the barnacles. A call to Use or Detail comes before
 * each run of shapes and names the paint and the body part they belong to. MonsterSculptor.Finish
 * receives the filled builder at the end and returns the mesh.
 */
using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>Iron that was left on the seabed: weed in its rope, barnacles on its back, one tear.</summary>
internal static class AnchorSculptor
{
    /// <summary>
    /// Mirror factors: X is multiplied by them, so one set of numbers serves the left (-1) and the
    /// right (1).
    /// </summary>
    private static readonly float[] Sides = [-1, 1];

    public static Mesh Build(MeshBuilder mesh)
    {
        // Radii of 0.01 at an end draw it almost to a point, as at the top from 1.46 to 1.48.
        mesh.Use(Paint.Body, Part.Head)
            .Ellipsoid(At(0, 0.76f, 0), At(0.42f, 0.43f, 0.39f), 14)
            .Tube([At(0, 0.18f, 0), At(0, 0.50f, 0)], [0.17f, 0.17f], 10)
            .Tube([At(0, 1.08f, 0), At(0, 1.24f, 0), At(0, 1.46f, 0), At(0, 1.48f, 0)], [0.17f, 0.12f, 0.10f, 0.01f], 10)
            .Tube([At(-0.50f, 1.34f, 0), At(-0.48f, 1.34f, 0), At(0.48f, 1.34f, 0), At(0.50f, 1.34f, 0)], [0.01f, 0.065f, 0.065f, 0.01f], 8);
        AddLoop(mesh.Use(Paint.Body, Part.Head), At(0, 1.64f, 0), 0.17f, 0.048f, isUpright: true);
        // The turns sit at heights 1.16, 1.225 and 1.29. That step of 0.065 is less than the
        // rope's full thickness of 0.08, so they touch without gaps.
        for (int turn = 0; turn < 3; turn++) AddLoop(mesh.Use(Paint.Accent, Part.Head), At(0, 1.16f + turn * 0.065f, 0), 0.155f - turn * 0.012f, 0.04f, isUpright: false);
        // The function gives 0 from height 1.1 upwards and grows downwards, to 0.48 at the rope's
        // lower end. AddLetter uses the same one, so rope and letter agree where they meet.
        mesh.Use(Paint.Accent, Part.Tail, static at => MathF.Max(0, 1.1f - at.Y))
            .Tube([At(0.13f, 1.18f, 0.08f), At(0.40f, 1.08f, 0.20f), At(0.52f, 0.80f, 0.22f), At(0.50f, 0.62f, 0.24f)], [0.04f, 0.04f, 0.036f, 0.03f], 6);
        AddLetter(mesh);
        foreach (float side in Sides)
        {
            Part arm = side < 0 ? Part.LeftWing : Part.RightWing;
            mesh.Use(Paint.Body, Part.Head).Ellipsoid(At(side * 0.50f, 1.34f, 0), At(0.095f, 0.095f, 0.095f), 8);
            // Both arms start at the shank's foot with its radius of 0.17, which hides the joint.
            mesh.Use(Paint.Body, arm)
                .Tube([At(0, 0.18f, 0), At(side * 0.38f, 0.19f, 0.02f), At(side * 0.72f, 0.36f, 0.04f), At(side * 0.86f, 0.64f, 0.05f)], [0.17f, 0.16f, 0.13f, 0.10f], 9)
                .Cone(At(side * 0.84f, 0.52f, 0.05f), At(side * 1.00f, 1.06f, 0.05f), 0.24f, 6, 0.45f);
            mesh.Use(Paint.Belly, arm, static at => MathF.Max(0, 0.4f - at.Y))
                .Tube([At(side * 0.66f, 0.38f, 0.12f), At(side * 0.74f, 0.22f, 0.18f), At(side * 0.66f, 0.06f, 0.16f)], [0.05f, 0.04f, 0.004f], 5);
            mesh.Detail(Paint.Dark, Part.Head)
                .Tube([At(side * 0.10f, 1.055f, 0.285f), At(side * 0.22f, 1.02f, 0.295f), At(side * 0.34f, 0.94f, 0.26f)], [0.012f, 0.026f, 0.010f], 5);
        }
        mesh.Detail(Paint.Dark, Part.Head).Tube([At(-0.10f, 0.545f, 0.355f), At(0, 0.585f, 0.375f), At(0.10f, 0.545f, 0.355f)], [0.010f, 0.020f, 0.010f], 5);
        // Not multiplied by side, so there is a single tear.
        mesh.Detail(Paint.White, Part.Head, light: 1.25f).Ellipsoid(At(-0.30f, 0.645f, 0.285f), At(0.036f, 0.056f, 0.03f), 7);
        // Odd barnacles sit lower, and tips stand 0.19 apart against 0.15 at the base, so the row
        // fans out.
        for (int i = 0; i < 5; i++)
            mesh.Use(Paint.Bone, Part.Head)
                .Cone(At(-0.34f + i * 0.15f, 0.98f - i % 2 * 0.16f, -0.24f), At(-0.42f + i * 0.19f, 1.08f - i % 2 * 0.20f, -0.42f), 0.075f, 6);
        return MonsterSculptor.Finish(
            mesh, At(0, 0.78f, 0), 1.30f, At(0, 0.2f, 0), 1.9f, shoulder: At(0.36f, 0.18f, 0), hasCheeks: false);
    }

    /// <summary>It hangs from the rope's end and has never been posted.</summary>
    private static void AddLetter(MeshBuilder mesh)
    {
        mesh.Use(Paint.Belly, Part.Tail, static at => MathF.Max(0, 1.1f - at.Y), 1.2f)
            .Tube([At(0.50f, 0.66f, 0.24f), At(0.50f, 0.58f, 0.25f), At(0.49f, 0.53f, 0.26f), At(0.48f, 0.32f, 0.27f), At(0.48f, 0.30f, 0.27f)], [0.035f, 0.04f, 0.09f, 0.09f, 0.02f], 9);
        mesh.Detail(Paint.White, Part.Tail, static at => MathF.Max(0, 1.1f - at.Y))
            .Box(At(0.485f, 0.42f, 0.345f), At(0.05f, 0.065f, 0.014f), Quaternion.CreateFromAxisAngle(Vector3.UnitZ, 0.2f));
    }

    /// <summary>
    /// Sets neither paint nor part; the caller chooses both with Use first.
    /// </summary>
    private static void AddLoop(MeshBuilder mesh, Vector3 middle, float radius, float thickness, bool isUpright)
    {
        // Thirteen points for twelve steps: the last falls on the first again and closes the ring.
        const int Steps = 12;
        var path = new Vector3[Steps + 1];
        float[] radii = new float[Steps + 1];
        for (int i = 0; i <= Steps; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * i / Steps);
            path[i] = middle + (isUpright ? At(sin, cos, 0) : At(sin, 0, cos)) * radius;
            radii[i] = thickness;
        }
        mesh.Tube(path, radii, 6);
    }

    private static Vector3 At(float x, float y, float z) => new(x, y, z);
}
