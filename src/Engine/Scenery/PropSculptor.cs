/*
 * Builds the meshes of scenery props from simple solids. Build opens a MeshBuilder, the switch
 * hands it to the method for the kind, and that method adds tubes, ellipsoids and boxes before
 * Build closes the mesh. The builder is the state they share: a paint chosen with Use or Detail
 * stays in force for the solids that follow, so the order of calls decides the colours. The ground
 * lies at y = 0 and stems start a little below it, so that no gap shows at the foot. Fronts look
 * towards -z.
 */
using System.Numerics;
using ROzuredura.Engine.Models;

namespace ROzuredura.Engine;

/// <summary>Trees, stones and what else stands beside a path. All are about one unit and a half high.</summary>
internal static partial class PropSculptor
{
    public static Mesh Build(PropKind kind, float detail)
    {
        var mesh = new MeshBuilder(detail);
        // A new PropKind needs its own case here. There is no default, so a value without a case
        // raises no error and leaves the builder empty.
        switch (kind)
        {
            case PropKind.Pine: Pine(mesh); break;
            case PropKind.Tree: Tree(mesh); break;
            case PropKind.Palm: Palm(mesh); break;
            case PropKind.DeadTree: DeadTree(mesh); break;
            case PropKind.Mushroom: Mushroom(mesh); break;
            case PropKind.Rock: Rock(mesh); break;
            case PropKind.Crystal: Crystal(mesh); break;
            case PropKind.Column: Column(mesh); break;
            case PropKind.Banner: Banner(mesh); break;
            case PropKind.Coral: Coral(mesh); break;
            case PropKind.Spire: Spire(mesh); break;
            case PropKind.Lantern: Lantern(mesh); break;
            case PropKind.Bush: Bush(mesh); break;
            case PropKind.Totem: Totem(mesh); break;
            case PropKind.Stand: Stand(mesh); break;
            case PropKind.Floodlight: Floodlight(mesh); break;
            case PropKind.Rib: Rib(mesh); break;
        }
        return mesh.Build(default, 1.5f);
    }

    private static Vector3 At(float x, float y, float z) => new(x, y, z);

    private static void Pine(MeshBuilder mesh)
    {
        // A tube takes one radius for each point, so both lists have to keep the same length.
        mesh.Use(Paint.Bone).Tube([At(0, -0.1f, 0), At(0, 0.5f, 0)], [0.13f, 0.10f], 6);
        // Three skirts are stacked. Each opens quickly from a narrow underside to its rim, here
        // 0.12 to 0.62, and then closes upwards. The next one starts below the end of the last,
        // 0.80 against 1.0 and 1.24 against 1.45, which keeps the stem between them hidden.
        mesh.Use(Paint.Body).Tube([At(0, 0.30f, 0), At(0, 0.42f, 0), At(0, 1.0f, 0)], [0.12f, 0.62f, 0.05f], 9);
        mesh.Use(Paint.Body, light: 1.1f).Tube([At(0, 0.80f, 0), At(0, 0.90f, 0), At(0, 1.45f, 0)], [0.10f, 0.50f, 0.04f], 9);
        mesh.Use(Paint.Belly, light: 1.1f).Tube([At(0, 1.24f, 0), At(0, 1.34f, 0), At(0, 1.95f, 0)], [0.08f, 0.36f, 0.004f], 9);
    }

    private static void Tree(MeshBuilder mesh)
    {
        mesh.Use(Paint.Bone).Tube([At(0, -0.1f, 0), At(0.04f, 0.45f, 0), At(0, 0.85f, 0)], [0.17f, 0.11f, 0.09f], 7);
        // The lowest reach of this ellipsoid is 1.05 - 0.38 = 0.67, below the trunk's end at 0.85,
        // so the open end of the trunk stays buried in the crown.
        mesh.Use(Paint.Body).Ellipsoid(At(-0.28f, 1.05f, 0.05f), At(0.42f, 0.38f, 0.40f), 9)
            .Ellipsoid(At(0.32f, 1.10f, -0.06f), At(0.40f, 0.36f, 0.38f), 9);
        mesh.Use(Paint.Belly, light: 1.05f).Ellipsoid(At(0.02f, 1.42f, 0), At(0.42f, 0.36f, 0.40f), 9);
        // The fruits sit at negative z, half sunk into the front of the crown, where the path can
        // see them.
        mesh.Detail(Paint.Accent)
            .Ellipsoid(At(-0.42f, 1.08f, -0.34f), At(0.07f, 0.07f, 0.07f), 6)
            .Ellipsoid(At(0.28f, 1.20f, -0.42f), At(0.07f, 0.07f, 0.07f), 6)
            .Ellipsoid(At(0.04f, 1.50f, -0.38f), At(0.07f, 0.07f, 0.07f), 6);
    }

    private static void Palm(MeshBuilder mesh)
    {
        // The trunk bends to its end at (0.34, 1.42), which the leaves below repeat as their foot.
        // Both have to move together.
        mesh.Use(Paint.Bone).Tube([At(0, -0.1f, 0), At(0.10f, 0.5f, 0), At(0.28f, 1.0f, 0), At(0.34f, 1.42f, 0)], [0.14f, 0.10f, 0.085f, 0.08f], 7);
        for (int i = 0; i < 7; i++)
        {
            (float z, float x) = MathF.SinCos(i * MathF.Tau / 7);
            // Odd leaves hang lower, 0.30 under the foot instead of 0.18. As seven is odd, leaves
            // 6 and 0 are neighbours of the same height and colour.
            Vector3 foot = At(0.34f, 1.42f, 0), tip = foot + At(x * 0.85f, -0.18f - i % 2 * 0.12f, z * 0.85f);
            // The middle point is lifted by 0.26, so a leaf first rises and then droops: for an
            // even one 0.45 * -0.18 + 0.26 puts it about 0.18 above the foot. The vector (-z, 0,
            // x) is level and at right angles to the leaf's direction (x, 0, z).
            mesh.Use(i % 2 == 0 ? Paint.Body : Paint.Belly)
                .Tube([foot, Vector3.Lerp(foot, tip, 0.45f) + At(0, 0.26f, 0), tip], [0.05f, 0.17f, 0.004f], 6, 0.18f, At(-z, 0, x));
        }
        mesh.Use(Paint.Accent)
            .Ellipsoid(At(0.26f, 1.34f, -0.10f), At(0.09f, 0.10f, 0.09f), 7)
            .Ellipsoid(At(0.44f, 1.33f, -0.06f), At(0.08f, 0.09f, 0.08f), 7);
    }

    private static void DeadTree(MeshBuilder mesh)
    {
        mesh.Use(Paint.Body).Tube([At(0, -0.1f, 0), At(-0.05f, 0.5f, 0), At(0.08f, 1.0f, 0.03f), At(0, 1.55f, 0)], [0.19f, 0.12f, 0.08f, 0.004f], 7);
        // Both branches keep the paint chosen for the trunk and start inside it, so their joints
        // are covered.
        mesh.Tube([At(-0.02f, 0.62f, 0), At(-0.36f, 0.95f, 0.05f), At(-0.42f, 1.30f, 0)], [0.07f, 0.05f, 0.004f], 5);
        mesh.Tube([At(0.06f, 0.90f, 0), At(0.36f, 1.12f, -0.06f), At(0.58f, 1.42f, -0.02f)], [0.06f, 0.04f, 0.004f], 5);
        // Each bud sits 0.03 above the tip of its branch and must follow when the branch changes.
        mesh.Use(Paint.Accent, light: 1.2f)
            .Ellipsoid(At(-0.42f, 1.33f, 0), At(0.06f, 0.08f, 0.06f), 6)
            .Ellipsoid(At(0.58f, 1.45f, -0.02f), At(0.06f, 0.08f, 0.06f), 6);
    }

    private static void Mushroom(MeshBuilder mesh)
    {
        Grow(At(0, 0, 0), 1);
        Grow(At(0.42f, 0, 0.18f), 0.55f);
        Grow(At(-0.36f, 0, -0.12f), 0.42f);

        // Offsets and radii are multiplied by size, so a small mushroom keeps the proportions of
        // the large one. At size 0.42 the rim of the cap is 0.54 * 0.42 = 0.23 wide from the axis,
        // at a height of 0.86 * 0.42 = 0.36. The radius of the cap's top, 0.01, is the exception
        // and stays fixed.
        void Grow(Vector3 foot, float size)
        {
            mesh.Use(Paint.Bone).Tube(
                [foot, foot + At(0.02f, 0.5f, 0) * size, foot + At(0, 0.92f, 0) * size],
                [0.17f * size, 0.12f * size, 0.14f * size],
                8);
            // The cap begins at 0.80 while the stem goes on to 0.92, so the stem ends inside it.
            mesh.Use(Paint.Body).Tube(
                [foot + At(0, 0.80f, 0) * size, foot + At(0, 0.86f, 0) * size, foot + At(0, 1.10f, 0) * size, foot + At(0, 1.28f, 0) * size],
                [0.30f * size, 0.54f * size, 0.42f * size, 0.01f],
                10);
            // A step of 1.26 is close to a fifth of a full turn, which spreads the five spots
            // evenly.
            for (int i = 0; i < 5; i++)
            {
                (float z, float x) = MathF.SinCos(i * 1.26f + 0.5f);
                mesh.Detail(Paint.Belly, light: 1.1f).Ellipsoid(foot + At(x * 0.36f, 1.05f, z * 0.36f) * size, At(0.085f, 0.06f, 0.085f) * size, 6);
            }
        }
    }

    private static void Rock(MeshBuilder mesh)
    {
        // Sizes count from the centre outwards: 0.18 - 0.34 puts the underside at -0.16, so the
        // stone is sunk into the ground. The smaller stone reaches down to -0.11.
        mesh.Use(Paint.Body).Ellipsoid(At(0, 0.18f, 0), At(0.42f, 0.34f, 0.34f), 7, down: 4);
        mesh.Use(Paint.Belly).Ellipsoid(At(0.34f, 0.08f, 0.16f), At(0.22f, 0.19f, 0.2f), 6, down: 4);
        // A flat cover whose top at 0.54 is just above the stone's own top at 0.52, so it shows as
        // a layer on it.
        mesh.Use(Paint.Accent).Ellipsoid(At(-0.04f, 0.42f, -0.02f), At(0.30f, 0.12f, 0.25f), 8, down: 4);
    }

    private static void Crystal(MeshBuilder mesh)
    {
        // Each shard is widest at its middle point and then closes almost to a point. The two side
        // shards lean away from this one.
        mesh.Use(Paint.Body, light: 1.15f).Tube([At(0, -0.05f, 0), At(0, 0.7f, 0), At(0.03f, 1.05f, 0)], [0.16f, 0.2f, 0.004f], 5);
        mesh.Use(Paint.Belly, light: 1.15f)
            .Tube([At(0.16f, -0.05f, 0.08f), At(0.30f, 0.42f, 0.12f), At(0.38f, 0.64f, 0.14f)], [0.10f, 0.13f, 0.004f], 5);
        mesh.Use(Paint.Accent, light: 1.15f)
            .Tube([At(-0.15f, -0.05f, 0.05f), At(-0.26f, 0.32f, 0.10f), At(-0.34f, 0.52f, 0.12f)], [0.09f, 0.11f, 0.004f], 5);
    }

    private static void Column(MeshBuilder mesh)
    {
        mesh.Use(Paint.Belly).Box(At(0, 0.08f, 0), At(0.32f, 0.10f, 0.32f));
        // The shaft starts at 0.16 inside the base, which ends at 0.18, and stops at 1.35 inside
        // the capital, whose underside is near 1.33. Changing one height without the others opens
        // a gap.
        mesh.Use(Paint.Body).Tube([At(0, 0.16f, 0), At(0, 0.75f, 0), At(0.01f, 1.35f, 0)], [0.23f, 0.20f, 0.21f], 10);
        mesh.Use(Paint.Belly).Box(At(0.01f, 1.42f, 0), At(0.30f, 0.09f, 0.30f), Quaternion.CreateFromYawPitchRoll(0.1f, 0, 0.05f));
        mesh.Use(Paint.Accent)
            .Ellipsoid(At(-0.10f, 1.50f, -0.05f), At(0.24f, 0.07f, 0.22f), 8)
            .Blade(At(-0.22f, 1.46f, -0.26f), At(-0.24f, 0.85f, -0.24f), 0.08f, Vector3.UnitX);
    }

    private static void Banner(MeshBuilder mesh)
    {
        mesh.Use(Paint.Bone).Tube([At(0, -0.1f, 0), At(0, 1.95f, 0)], [0.05f, 0.045f], 6)
            .Tube([At(-0.36f, 1.82f, 0), At(0.36f, 1.82f, 0)], [0.03f, 0.03f], 5);
        mesh.Use(Paint.Metal).Ellipsoid(At(0, 2.0f, 0), At(0.08f, 0.10f, 0.08f), 7);
        // The corners run around the cloth in order. The fourth lies at 0.92 between two at 0.72
        // and so cuts the notch into the lower edge.
        mesh.Use(Paint.Body).Membrane(
            [At(-0.32f, 1.8f, -0.04f), At(0.32f, 1.8f, -0.04f), At(0.32f, 0.72f, -0.09f), At(0, 0.92f, -0.07f), At(-0.32f, 0.72f, -0.09f)],
            0.015f);
        mesh.Detail(Paint.Accent).Ellipsoid(At(0, 1.38f, -0.07f), At(0.14f, 0.16f, 0.03f), 8);
    }

    private static void Coral(MeshBuilder mesh)
    {
        // The x of a tip must not be zero if its fork is to lean sideways, because the sign of x
        // chooses the side below.
        ReadOnlySpan<(Vector3, float, Paint)> branches =
        [
            (At(-0.10f, 1.2f, 0), 1, Paint.Body), (At(0.38f, 0.95f, 0.05f), 0.8f, Paint.Belly), (At(-0.46f, 0.80f, 0.08f), 0.7f, Paint.Accent),
        ];
        foreach ((Vector3 tip, float size, Paint paint) in branches)
        {
            // Foot and knee are taken from the tip, so moving a tip bends its whole branch. For x
            // = 0.38 the foot is at 0.076 and the knee at 0.266, which brings the three feet
            // together near the middle.
            mesh.Use(paint).Tube(
                [At(tip.X * 0.2f, -0.05f, 0), At(tip.X * 0.7f, tip.Y * 0.45f, tip.Z), tip],
                [0.14f * size, 0.10f * size, 0.09f * size],
                7)
                .Ellipsoid(tip, At(0.10f, 0.10f, 0.10f) * size, 7);
            // The first point repeats the knee from above, so that the fork starts on the branch
            // and not beside it.
            Vector3 fork = Vector3.Lerp(At(tip.X * 0.7f, tip.Y * 0.45f, tip.Z), tip, 0.3f);
            Vector3 end = fork + At(0.26f * MathF.Sign(tip.X), 0.26f, 0.04f) * size;
            // No paint is chosen here, so the fork takes that of its branch.
            mesh.Tube([fork, end], [0.075f * size, 0.06f * size], 6).Ellipsoid(end, At(0.07f, 0.07f, 0.07f) * size, 6);
        }
    }

    private static void Spire(MeshBuilder mesh)
    {
        mesh.Use(Paint.Body).Tube(
            [At(0, -0.1f, 0), At(0.05f, 0.6f, 0), At(-0.03f, 1.2f, 0.02f), At(0.12f, 1.75f, 0)],
            [0.42f, 0.27f, 0.17f, 0.004f],
            6);
        mesh.Tube([At(0.38f, -0.1f, 0.06f), At(0.46f, 0.45f, 0.08f), At(0.62f, 0.80f, 0.10f)], [0.22f, 0.15f, 0.004f], 5);
        // The vein follows the front of the spire as it narrows: at a height of 0.45 the spire's
        // radius is about 0.30 and the vein lies at z = -0.30. It has to be moved along with those
        // radii.
        mesh.Detail(Paint.Accent, light: 1.4f)
            .Tube([At(-0.10f, 0.05f, -0.33f), At(0.02f, 0.45f, -0.30f), At(-0.07f, 0.85f, -0.23f)], [0.05f, 0.035f, 0.004f], 5);
    }

    private static void Lantern(MeshBuilder mesh)
    {
        mesh.Use(Paint.Bone).Tube([At(0, -0.1f, 0), At(0, 0.95f, 0)], [0.075f, 0.06f], 6)
            .Tube([At(0, 0.93f, 0), At(0.28f, 1.05f, 0)], [0.04f, 0.03f], 5);
        // Lid, base and light hang at x = 0.28, where the arm ends.
        mesh.Use(Paint.Metal)
            .Tube([At(0.28f, 0.94f, 0), At(0.28f, 1.02f, 0)], [0.15f, 0.03f], 7)
            .Tube([At(0.28f, 0.62f, 0), At(0.28f, 0.66f, 0)], [0.11f, 0.12f], 7);
        // The light spans 0.80 - 0.14 to 0.80 + 0.14, which just fills the space from the base at
        // 0.66 to the lid at 0.94.
        mesh.Use(Paint.Accent, light: 1.6f).Ellipsoid(At(0.28f, 0.80f, 0), At(0.12f, 0.14f, 0.12f), 8);
    }

    private static void Bush(MeshBuilder mesh)
    {
        mesh.Use(Paint.Body).Ellipsoid(At(-0.22f, 0.20f, 0), At(0.32f, 0.28f, 0.30f), 8)
            .Ellipsoid(At(0.24f, 0.18f, 0.05f), At(0.30f, 0.25f, 0.28f), 8);
        mesh.Use(Paint.Belly, light: 1.05f).Ellipsoid(At(0.02f, 0.36f, 0.02f), At(0.28f, 0.24f, 0.26f), 8);
        // The remainders of i break up the row: heights alternate between 0.28 and 0.42, while
        // depth repeats after three.
        for (int i = 0; i < 5; i++)
            mesh.Detail(Paint.Accent, light: 1.1f)
                .Ellipsoid(At(-0.36f + i * 0.18f, 0.28f + i % 2 * 0.14f, -0.26f + i % 3 * 0.02f), At(0.055f, 0.055f, 0.045f), 5);
    }

    private static void Totem(MeshBuilder mesh)
    {
        // The blocks overlap to close the joints: the lower one ends at 0.77 and the ledge starts
        // at 0.74, the upper one ends at 1.27 and its ledge starts at 1.25.
        mesh.Use(Paint.Body).Box(At(0, 0.35f, 0), At(0.28f, 0.42f, 0.24f))
            .Box(At(0, 1.02f, 0), At(0.23f, 0.25f, 0.20f), Quaternion.CreateFromYawPitchRoll(0.12f, 0, 0));
        mesh.Use(Paint.Belly).Box(At(0, 0.79f, 0), At(0.33f, 0.05f, 0.29f)).Box(At(0, 1.30f, 0), At(0.28f, 0.05f, 0.25f));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            // One pass makes an eye on each of the two blocks, set at the depth of their fronts,
            // -0.24 and -0.20, and then a horn. Paint is chosen anew for each, as the pass before
            // ended on the horn's.
            mesh.Detail(Paint.Accent, light: 1.5f)
                .Ellipsoid(At(side * 0.12f, 0.47f, -0.24f), At(0.06f, 0.08f, 0.03f), 6)
                .Ellipsoid(At(side * 0.09f, 1.06f, -0.21f), At(0.045f, 0.06f, 0.03f), 6);
            mesh.Use(Paint.Bone).Tube(
                [At(side * 0.22f, 1.33f, 0), At(side * 0.36f, 1.50f, 0), At(side * 0.32f, 1.70f, 0)],
                [0.06f, 0.05f, 0.004f],
                5);
        }
    }
}
