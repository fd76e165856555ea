/*
 * Builds the meshes of the creatures that are not dragons out of simple solids: ellipsoids, tubes,
 * cones, blades and membranes. Build makes one MeshBuilder and hands it to the method for the
 * creature's kind, which adds shapes to it and returns the finished mesh. Use and Detail set the
 * paint and the body part for the shapes chained after them, and the part decides what moves
 * together. Most of the bodies here end in Finish, which adds the face and the joints; the watcher
 * sets its own. Y points up, the face looks along +Z, and negative X belongs to the left parts.
 */
using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>What dragons fight when it is not dragons.</summary>
internal static class MonsterSculptor
{
    /// <summary>
    /// Multiplies X to mirror a shape. -1 comes with the left parts and 1 with the right ones, so
    /// the tests for side &lt; 0 below rely on these signs.
    /// </summary>
    private static readonly float[] Sides = [-1, 1];

    /// <summary>
    /// Sculpts a new mesh at each call. A kind without an arm of its own in the switch becomes a
    /// slime, so a new CreatureKind shows up as one until it is listed.
    /// </summary>
    public static Mesh Build(CreatureLook look, float detail)
    {
        var mesh = new MeshBuilder(detail);
        // Only some kinds heed the variant; the wisp, the watcher and the three with sculptors of
        // their own look the same in all variants.
        return look.Kind switch
        {
            CreatureKind.Mushling => Mushling(mesh, look.Variant),
            CreatureKind.Golem => Golem(mesh, look.Variant),
            CreatureKind.Imp => Imp(mesh, look.Variant),
            CreatureKind.Beetle => Beetle(mesh, look.Variant),
            CreatureKind.Wisp => Wisp(mesh),
            CreatureKind.Watcher => Watcher(mesh),
            CreatureKind.Chimney => ChimneySculptor.Build(mesh),
            CreatureKind.Anchor => AnchorSculptor.Build(mesh),
            CreatureKind.Stump => StumpSculptor.Build(mesh),
            _ => Slime(mesh, look.Variant),
        };
    }

    private static Vector3 At(float x, float y, float z) => new(x, y, z);

    private static Mesh Slime(MeshBuilder mesh, int variant)
    {
        // The last radius is nearly zero, which closes the top of the tube to a point instead of
        // leaving a hole.
        mesh.Use(Paint.Body, Part.Head)
            .Tube(
                [At(0, 0, 0), At(0, 0.08f, 0), At(0, 0.34f, 0), At(0, 0.62f, 0), At(0, 0.80f, 0), At(0, 0.88f, 0)],
                [0.44f, 0.52f, 0.50f, 0.36f, 0.17f, 0.01f],
                13);
        // The first vector is the patch's middle, the second its radii. Body paint inside that
        // ellipsoid takes the belly colour, so the radii must not be zero.
        mesh.Patch(At(0, 0.12f, 0.36f), At(0.30f, 0.13f, 0.24f));
        // The remainder picks the headdress: variant 4 gives 1 and two leaves, variant 5 gives 2
        // and two horns, variant 6 gives 0 and a round knob.
        if (variant % 3 == 1)
            mesh.Use(Paint.Accent, Part.Head)
                .Blade(At(0, 0.84f, 0), At(0.26f, 1.06f, 0), 0.10f, Vector3.UnitZ, 0.04f)
                .Blade(At(0, 0.84f, 0), At(-0.22f, 1.10f, 0), 0.09f, Vector3.UnitZ, -0.04f);
        else if (variant % 3 == 2)
            foreach (float side in Sides) mesh.Use(Paint.Bone, Part.Head).Cone(At(side * 0.20f, 0.66f, 0), At(side * 0.38f, 0.98f, 0), 0.08f);
        else mesh.Use(Paint.Accent, Part.Head).Ellipsoid(At(0, 0.92f, 0), At(0.09f, 0.09f, 0.09f), 7);
        return Finish(mesh, At(0, 0.34f, 0.14f), 1.05f, At(0, 0.1f, 0), 0.9f);
    }

    private static Mesh Mushling(MeshBuilder mesh, int variant)
    {
        mesh.Use(Paint.Bone).Ellipsoid(At(0, 0.36f, 0), At(0.30f, 0.34f, 0.28f), 10);
        mesh.Use(Paint.Body, Part.Head)
            .Tube([At(0, 0.56f, 0), At(0, 0.62f, 0), At(0, 0.84f, 0), At(0, 1.04f, 0), At(0, 1.12f, 0)], [0.34f, 0.60f, 0.54f, 0.28f, 0.01f], 13);
        // Six spots around the cap, 1.05 radians apart, which is just over a sixth of a circle.
        // The variant turns the whole ring by as many radians, so variants differ in where the
        // spots sit.
        for (int i = 0; i < 6; i++)
        {
            (float z, float x) = MathF.SinCos(i * 1.05f + variant);
            mesh.Detail(Paint.Belly, Part.Head, light: 1.1f).Ellipsoid(At(x * 0.42f, 0.86f, z * 0.42f), At(0.10f, 0.09f, 0.10f), 6);
        }
        foreach (float side in Sides)
        {
            // Each foot goes to its own leg part, so the two can step in turn; the hands below
            // stay with the trunk.
            mesh.Use(Paint.Accent, side < 0 ? Part.LeftLeg : Part.RightLeg).Ellipsoid(At(side * 0.16f, 0.06f, 0.05f), At(0.12f, 0.08f, 0.16f), 7);
            mesh.Use(Paint.Bone).Ellipsoid(At(side * 0.31f, 0.36f, 0.08f), At(0.07f, 0.11f, 0.07f), 6);
        }
        return Finish(mesh, At(0, 0.33f, 0.03f), 0.88f, At(0, 0.5f, 0), 1.1f);
    }

    private static Mesh Golem(MeshBuilder mesh, int variant)
    {
        mesh.Use(Paint.Body).Ellipsoid(At(0, 0.62f, 0), At(0.50f, 0.42f, 0.36f), 8, down: 5);
        mesh.Use(Paint.Belly).Ellipsoid(At(0, 0.36f, 0), At(0.34f, 0.20f, 0.28f), 7, down: 4);
        mesh.Use(Paint.Body, Part.Head).Ellipsoid(At(0, 1.05f, 0.08f), At(0.30f, 0.25f, 0.27f), 8, down: 5);
        mesh.Detail(Paint.Accent, light: 1.5f).Ellipsoid(At(0, 0.66f, 0.31f), At(0.11f, 0.13f, 0.08f), 6);
        foreach (float side in Sides)
        {
            // The arms are filed under the wing parts, so they move as wings do. That is why
            // Finish is given a shoulder at the end.
            Part arm = side < 0 ? Part.LeftWing : Part.RightWing;
            mesh.Use(Paint.Body, arm)
                .Ellipsoid(At(side * 0.60f, 0.74f, 0), At(0.22f, 0.20f, 0.21f), 7, down: 4)
                .Ellipsoid(At(side * 0.68f, 0.34f, 0.06f), At(0.19f, 0.25f, 0.20f), 7, down: 5);
            mesh.Use(Paint.Belly, side < 0 ? Part.LeftLeg : Part.RightLeg)
                .Ellipsoid(At(side * 0.20f, 0.12f, 0.02f), At(0.16f, 0.16f, 0.19f), 7, down: 4);
            // Even variants wear crystals that belong to the arm and swing with it. Odd ones wear
            // slabs that name no arm and stay with the trunk.
            if (variant % 2 == 0)
                mesh.Use(Paint.Accent, arm, light: 1.2f)
                    .Tube(
                        [At(side * 0.62f, 0.88f, -0.04f), At(side * 0.68f, 1.12f, -0.06f), At(side * 0.72f, 1.26f, -0.06f)],
                        [0.09f, 0.08f, 0.004f],
                        5);
            else mesh.Use(Paint.Accent).Ellipsoid(At(side * 0.36f, 0.96f, -0.06f), At(0.20f, 0.08f, 0.18f), 7);
        }
        // The shoulder is given for the +X side only, close to where the upper arm meets the
        // trunk.
        return Finish(mesh, At(0, 1.02f, 0.10f), 0.80f, At(0, 0.88f, 0), 1.3f, shoulder: At(0.52f, 0.80f, 0), hasCheeks: false);
    }

    private static Mesh Imp(MeshBuilder mesh, int variant)
    {
        mesh.Use(Paint.Body, Part.Head).Ellipsoid(At(0, 0.72f, 0), At(0.38f, 0.35f, 0.34f), 12);
        mesh.Patch(At(0, 0.52f, 0.20f), At(0.22f, 0.13f, 0.22f));
        mesh.Detail(Paint.White, Part.Head)
            .Cone(At(0.09f, 0.57f, 0.33f), At(0.09f, 0.49f, 0.35f), 0.028f, 4)
            .Cone(At(-0.09f, 0.57f, 0.33f), At(-0.09f, 0.49f, 0.35f), 0.028f, 4);
        foreach (float side in Sides)
        {
            Part wing = side < 0 ? Part.LeftWing : Part.RightWing;
            // The function measures how far a point lies beyond the wing's root: 0 at X = 0.30,
            // and 0.76 at the tip, where X is 1.06. Move the root and the 0.3 must follow.
            mesh.Use(Paint.Accent, wing, static at => MathF.Max(0, MathF.Abs(at.X) - 0.3f)).Membrane(
                [At(side * 0.30f, 0.74f, -0.10f), At(side * 0.62f, 1.08f, -0.16f), At(side * 1.06f, 0.94f, -0.24f), At(side * 0.94f, 0.66f, -0.24f), At(side * 0.74f, 0.74f, -0.20f), At(side * 0.66f, 0.48f, -0.18f), At(side * 0.48f, 0.62f, -0.14f)], 0.016f);
            mesh.Use(Paint.Body, Part.Head).Blade(At(side * 0.22f, 0.96f, -0.02f), At(side * 0.46f, 1.34f, -0.06f), 0.13f, Vector3.UnitX, 0, 7);
            // Here the variant changes only the paint of the small horns, not their shape.
            mesh.Use(variant % 2 == 0 ? Paint.Bone : Paint.Accent, Part.Head)
                .Cone(At(side * 0.10f, 1.02f, 0.10f), At(side * 0.14f, 1.22f, 0.10f), 0.05f, 5);
            mesh.Use(Paint.Body, side < 0 ? Part.LeftLeg : Part.RightLeg).Ellipsoid(At(side * 0.14f, 0.34f, 0.02f), At(0.07f, 0.10f, 0.09f), 6);
        }
        return Finish(mesh, At(0, 0.74f, 0), 1.0f, At(0, 0.6f, 0), 1.05f, shoulder: At(0.30f, 0.74f, -0.1f));
    }

    private static Mesh Beetle(MeshBuilder mesh, int variant)
    {
        mesh.Use(Paint.Body).Ellipsoid(At(0, 0.44f, -0.16f), At(0.46f, 0.38f, 0.50f), 12);
        mesh.Detail(Paint.Dark).Tube([At(0, 0.82f, 0.08f), At(0, 0.84f, -0.18f), At(0, 0.66f, -0.56f)], [0.018f, 0.024f, 0.01f], 5);
        // Two rows of two spots. The remainder picks the side and the whole-number division the
        // row: i = 3 gives X = 0.24, Y = 0.60 and Z = -0.38.
        for (int i = 0; i < 4; i++)
            mesh.Detail(Paint.Accent)
                .Ellipsoid(At((i % 2 * 2 - 1) * 0.24f, 0.68f - i / 2 * 0.08f, -0.08f - i / 2 * 0.30f), At(0.10f, 0.08f, 0.11f), 7);
        mesh.Use(Paint.Belly, Part.Head).Ellipsoid(At(0, 0.42f, 0.36f), At(0.30f, 0.27f, 0.24f), 10);
        foreach (float side in Sides)
        {
            Part leg = side < 0 ? Part.LeftLeg : Part.RightLeg;
            // All three legs of a side share one part and swing as one. The feet step back by 0.34
            // and the hips by 0.30, so the legs fan out: feet at Z = 0.22, -0.12 and -0.46.
            for (int i = 0; i < 3; i++)
                mesh.Use(Paint.Dark, leg)
                    .Tube(
                        [
                            At(side * 0.34f, 0.24f, 0.18f - i * 0.30f), At(side * 0.54f, 0.20f, 0.20f - i * 0.32f),
                            At(side * 0.58f, 0.02f, 0.22f - i * 0.34f),
                        ],
                        [0.06f, 0.05f, 0.03f],
                        5);
            // Odd variants get a pair of pincers, one per pass of this loop. The single horn of
            // the even ones stands in the middle and so is added after the loop.
            if (variant % 2 == 1)
                mesh.Use(Paint.Bone, Part.Head)
                    .Tube(
                        [At(side * 0.12f, 0.34f, 0.56f), At(side * 0.26f, 0.36f, 0.80f), At(side * 0.08f, 0.40f, 0.96f)],
                        [0.06f, 0.05f, 0.004f],
                        6);
        }
        if (variant % 2 == 0)
            mesh.Use(Paint.Bone, Part.Head).Tube([At(0, 0.60f, 0.46f), At(0, 0.86f, 0.62f), At(0, 1.12f, 0.60f)], [0.10f, 0.07f, 0.004f], 7);
        return Finish(mesh, At(0, 0.42f, 0.34f), 0.80f, At(0, 0.36f, 0.2f), 0.9f);
    }

    private static Mesh Wisp(MeshBuilder mesh)
    {
        mesh.Use(Paint.Body, Part.Head, light: 1.1f).Ellipsoid(At(0, 0.74f, 0), At(0.36f, 0.36f, 0.34f), 12);
        // The tube starts at Y = 0.58, inside the head, which hides the seam when the tail sways.
        // The function is 0 there and grows to 0.53 at the tip.
        mesh.Use(Paint.Body, Part.Tail, static at => MathF.Max(0, 0.55f - at.Y), 1.1f)
            .Tube([At(0, 0.58f, -0.04f), At(0, 0.34f, -0.12f), At(0, 0.16f, -0.10f), At(0, 0.02f, -0.24f)], [0.32f, 0.22f, 0.12f, 0.004f], 10);
        mesh.Use(Paint.Accent, Part.Head, light: 1.3f)
            .Tube([At(0, 0.96f, 0), At(0.05f, 1.18f, -0.04f), At(-0.03f, 1.42f, -0.10f)], [0.20f, 0.13f, 0.004f], 8);
        foreach (float side in Sides)
            mesh.Use(Paint.Belly, Part.Head, light: 1.2f)
                .Tube([At(side * 0.28f, 0.86f, -0.04f), At(side * 0.44f, 1.04f, -0.08f), At(side * 0.42f, 1.22f, -0.12f)], [0.12f, 0.08f, 0.004f], 7)
                .Ellipsoid(At(side * 0.40f, 0.58f, 0.12f), At(0.09f, 0.08f, 0.10f), 7);
        return Finish(mesh, At(0, 0.74f, 0.01f), 0.98f, At(0, 0.5f, 0), 1.1f);
    }

    /// <summary>An eye as large as a house, with splinters of the sky around it.</summary>
    private static Mesh Watcher(MeshBuilder mesh)
    {
        // The eye, its lids and the splinters are placed from this point, but wings, tails, neck
        // and shoulder have fixed places. Whoever moves it must move those as well.
        Vector3 middle = At(0, 0.80f, 0);
        mesh.Use(Paint.Belly, Part.Head).Ellipsoid(middle, At(0.52f, 0.52f, 0.52f), 18);
        // Two shells, one shifted up and one down, leave a gap for the eyeball. Its front reaches
        // Z = 0.52, theirs only 0.48 and 0.44.
        mesh.Use(Paint.Body, Part.Head)
            .Ellipsoid(middle + At(0, 0.14f, -0.07f), At(0.57f, 0.50f, 0.55f), 16)
            .Ellipsoid(middle + At(0, -0.17f, -0.09f), At(0.56f, 0.45f, 0.53f), 16);
        // The discs of the iris and the slit reach further forward one after the other, to Z =
        // 0.54, 0.56, 0.575 and 0.60. Without these steps one would vanish inside another.
        mesh.Detail(Paint.Dark, Part.Eye).Ellipsoid(middle + At(0, 0, 0.40f), At(0.30f, 0.30f, 0.14f), 16);
        mesh.Detail(Paint.Accent, Part.Eye, light: 1.1f).Ellipsoid(middle + At(0, 0, 0.43f), At(0.265f, 0.265f, 0.13f), 16);
        mesh.Detail(Paint.Accent, Part.Eye, light: 1.5f).Ellipsoid(middle + At(0, -0.05f, 0.455f), At(0.17f, 0.17f, 0.12f), 14);
        mesh.Detail(Paint.Dark, Part.Eye).Ellipsoid(middle + At(0, 0, 0.48f), At(0.062f, 0.21f, 0.12f), 12);
        mesh.Detail(Paint.White, Part.Eye, light: 1.3f).Ellipsoid(middle + At(-0.11f, 0.12f, 0.53f), At(0.062f, 0.072f, 0.05f), 8);
        // Five splinters fan out over the top. The sine goes to X and the cosine to Y, so i = 2
        // points straight up and the others lean 0.42 radians further each; even ones are longer.
        for (int i = 0; i < 5; i++)
        {
            (float x, float y) = MathF.SinCos((i - 2) * 0.42f);
            mesh.Use(i % 2 == 0 ? Paint.Accent : Paint.Bone, Part.Head, light: 1.2f)
                .Cone(middle + At(x * 0.52f, y * 0.58f, -0.08f), middle + At(x * 0.86f, y * (i % 2 == 0 ? 0.98f : 0.84f), -0.14f), 0.085f, 5);
        }
        foreach (float side in Sides)
        {
            // The root points lie at X = 0.46 and 0.48, where the function still gives 0, so the
            // wing stays fixed to the body.
            mesh.Use(Paint.Body, side < 0 ? Part.LeftWing : Part.RightWing, static at => MathF.Max(0, MathF.Abs(at.X) - 0.5f), 1.15f).Membrane(
                [
                    At(side * 0.46f, 0.98f, -0.12f), At(side * 0.86f, 1.40f, -0.18f), At(side * 0.84f, 1.08f, -0.20f), At(side * 1.26f, 1.06f, -0.26f),
                    At(side * 0.96f, 0.82f, -0.22f), At(side * 1.12f, 0.46f, -0.22f), At(side * 0.48f, 0.62f, -0.12f),
                ], 0.03f);
            // Both trailing tubes belong to the one tail part and sway together, more towards
            // their tips.
            mesh.Use(Paint.Body, Part.Tail, static at => MathF.Max(0, 0.5f - at.Y))
                .Tube([At(side * 0.16f, 0.40f, -0.06f), At(side * 0.26f, 0.20f, -0.10f), At(side * 0.12f, 0.02f, -0.16f)], [0.10f, 0.06f, 0.004f], 7);
        }
        // There is no face to take the eye from, so its joint is set by hand in front of the
        // middle. The eye height of 0.30 equals the radius of the dark disc.
        return mesh.Build(
            new Joints(At(0, 0.5f, 0), At(0.50f, 0.84f, -0.12f), default, middle + At(0, 0, 0.45f)) { EyeHeight = 0.30f }, 1.35f);
    }

    /// <summary>
    /// Last step of a body: it puts the face on and closes the mesh, so all other shapes must be in
    /// the builder before. The default shoulder, the zero point, is for bodies without wing parts.
    /// </summary>
    internal static Mesh Finish(
        MeshBuilder mesh, Vector3 head, float scale, Vector3 neck, float height, Vector3 shoulder = default,
        bool hasCheeks = true)
    {
        var face = new FaceSculptor(mesh, head, scale);
        face.AddEyes();
        if (hasCheeks) face.AddCheeks();
        // The eye height grows with the face: a scale of 0.80 gives 0.10.
        return mesh.Build(new Joints(neck, shoulder, default, face.Eye) { EyeHeight = 0.125f * scale }, height);
    }
}
