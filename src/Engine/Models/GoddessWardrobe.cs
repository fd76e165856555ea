/*
 * Adds one of six dresses and the hat that belongs to it to the goddess's mesh. AddDress and
 * AddHat each reduce the variant to its remainder by 6 and call one method per outfit, so the two
 * switches have to stay in step. The dresses share Bodice for the upper body and Fringe for rows
 * of blades, except Morning, which shapes its own. Places are absolute and fit the body from
 * GoddessSculptor: the neck starts at height 0.80 and hats sit on a head whose skin ends at 1.44.
 */
using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>Each of her clothes has a silhouette of its own; colours alone would not be told apart from afar.</summary>
internal static class GoddessWardrobe
{
    private static readonly float[] Sides = [-1, 1];

    public static void AddDress(MeshBuilder mesh, int variant)
    {
        // Variant 7 wears the same as 1. Multiples of 6 and negative remainders end in the
        // default, so there is a dress for any number.
        switch (variant % 6)
        {
            case 1: Harbour(mesh); break;
            case 2: Orchard(mesh); break;
            case 3: Greenwood(mesh); break;
            case 4: Midnight(mesh); break;
            case 5: Emberdance(mesh); break;
            default: Morning(mesh); break;
        }
    }

    public static void AddHat(MeshBuilder mesh, int variant)
    {
        // There is no default here: whoever wears Morning goes without a hat and shows her hair.
        switch (variant % 6)
        {
            case 1: SailorHat(mesh); break;
            case 2: StrawHat(mesh); break;
            case 3: LeafCrown(mesh); break;
            case 4: Crescent(mesh); break;
            case 5: Blossom(mesh); break;
        }
    }

    private static Vector3 At(float x, float y, float z) => new(x, y, z);

    /// <summary>A point on a ring around her, and the way along that ring. Angle 0 is in front.</summary>
    private static (Vector3 Place, Vector3 Along) Around(float angle, float radius, float height)
    {
        (float sin, float cos) = MathF.SinCos(angle);
        // The second vector has length 1 and points the way the angle grows: at angle 0 the place
        // is straight ahead and the way is +X.
        return (At(sin * radius, height, cos * radius), At(cos, 0, -sin));
    }

    /// <summary>Leaves, flames or frills that hang all around, or only behind her.</summary>
    private static void Fringe(
        MeshBuilder mesh, int count, Paint[] paints, (float Radius, float Height) from, (float Radius, float Height) to, float width,
        float open = 0, float light = 1)
    {
        for (int i = 0; i < count; i++)
        {
            // `open` is half the gap in front, in radians. A closed ring divides by count, so that
            // the last blade does not fall on the first. An open one divides by count - 1, so that
            // both edges get a blade: 12 blades with 0.62 run from 0.62 to 5.66. It needs at least
            // two blades, as one would give 0 / 0.
            float angle = open + (MathF.Tau - 2 * open) * (open > 0 ? i / (count - 1f) : i / (float)count);
            (Vector3 foot, Vector3 along) = Around(angle, from.Radius, from.Height);
            // Foot and tip share their angle, and the blade's width lies along the ring, so its
            // flat side faces outwards. The paints take turns.
            mesh.Use(paints[i % paints.Length], light: light).Blade(foot, Around(angle, to.Radius, to.Height).Place, width, along, -0.02f, 7);
        }
    }

    /// <summary>
    /// Covers the upper end of a skirt. Skirts end between 0.58 and 0.60, the bodice starts at
    /// 0.56, and the belt bulges out from 0.55 to 0.63 over the seam. The ellipsoids at the sides
    /// cover the beginnings of the arms.
    /// </summary>
    private static void Bodice(MeshBuilder mesh, Paint paint, Paint belt)
    {
        mesh.Use(paint).Tube([At(0, 0.56f, 0), At(0, 0.72f, 0), At(0, 0.86f, 0)], [0.19f, 0.185f, 0.10f], 16);
        mesh.Use(belt).Tube([At(0, 0.55f, 0), At(0, 0.59f, 0), At(0, 0.63f, 0)], [0.19f, 0.215f, 0.19f], 14);
        foreach (float side in Sides) mesh.Use(paint).Ellipsoid(At(side * 0.20f, 0.76f, 0.01f), At(0.10f, 0.09f, 0.10f), 8);
    }

    /// <summary>A lily: two layers of petals in soft folds, each with a golden edge, and sleeves like buds.</summary>
    private static void Morning(MeshBuilder mesh)
    {
        Petals([(0.035f, 0.455f), (0.07f, 0.46f), (0.16f, 0.41f), (0.30f, 0.33f), (0.46f, 0.235f), (0.58f, 0.18f)], 8, 0.055f, 0);
        // At its hem this layer has a radius of 0.385 where the lower one has 0.33, so it lies
        // outside. Seven folds against eight, and the turn, keep the folds of both layers from
        // lining up.
        Petals([(0.30f, 0.385f), (0.33f, 0.38f), (0.40f, 0.325f), (0.50f, 0.235f), (0.60f, 0.185f)], 7, 0.08f, 0.45f);
        mesh.Use(Paint.Body).Tube(
            [At(0, 0.57f, 0), At(0, 0.64f, 0), At(0, 0.74f, 0), At(0, 0.81f, 0), At(0, 0.87f, 0)], [0.165f, 0.16f, 0.185f, 0.15f, 0.075f], 16);
        mesh.Use(Paint.Accent).Tube([At(0, 0.575f, 0), At(0, 0.605f, 0), At(0, 0.635f, 0)], [0.165f, 0.188f, 0.165f], 16)
            .Tube([At(0, 0.845f, 0), At(0, 0.868f, 0), At(0, 0.89f, 0)], [0.085f, 0.105f, 0.08f], 14);
        mesh.Use(Paint.Metal, light: 1.15f).Ellipsoid(At(0, 0.835f, 0.115f), At(0.038f, 0.042f, 0.024f), 8);
        foreach (float side in Sides)
        {
            mesh.Use(Paint.Body).Ellipsoid(At(side * 0.205f, 0.755f, 0.01f), At(0.105f, 0.095f, 0.105f), 12);
            mesh.Use(Paint.Accent).Tube([At(side * 0.235f, 0.70f, 0.03f), At(side * 0.252f, 0.665f, 0.045f)], [0.072f, 0.068f], 10);
        }

        // The rings go from the hem upwards, and at least two are needed, because the golden edge
        // is derived from the first two.
        void Petals((float Height, float Radius)[] rings, int folds, float depth, float turn)
        {
            ((float Height, float Radius) hem, (float Height, float Radius) edge) = (rings[0], rings[1]);
            mesh.Use(Paint.Body).Fade(1, 0.94f).Skirt(rings, folds, depth, turn);
            // The edge stands slightly off the cloth: the lower layer gives the rings 0.469, 0.470
            // and 0.456, the last one close to the cloth again. Folds, depth and turn must equal
            // those of the skirt, or the edge would cut through its waves.
            mesh.Use(Paint.Accent).Skirt(
                [(hem.Height - 0.010f, hem.Radius + 0.014f), (edge.Height, edge.Radius + 0.010f), (edge.Height + 0.012f, edge.Radius - 0.004f)],
                folds, depth, turn);
        }
    }

    /// <summary>A short coat with two rows of buttons, a broad white collar, and boots.</summary>
    private static void Harbour(MeshBuilder mesh)
    {
        foreach (float side in Sides)
        {
            // The leg begins at 0.14 inside the boot, which reaches 0.20, and ends at 0.34 above
            // the hem at 0.22, so both of its ends are covered.
            mesh.Use(Paint.Skin).Tube([At(side * 0.11f, 0.14f, 0), At(side * 0.11f, 0.34f, 0)], [0.062f, 0.065f], 8);
            mesh.Use(Paint.Accent)
                .Tube([At(side * 0.11f, 0.02f, 0), At(side * 0.11f, 0.10f, 0), At(side * 0.11f, 0.20f, 0)], [0.075f, 0.082f, 0.088f], 9)
                .Ellipsoid(At(side * 0.115f, 0.05f, 0.06f), At(0.078f, 0.052f, 0.12f), 9);
        }
        // The white hem begins 0.05 below the coat and is a little narrower, so it shows as a
        // strip beneath it.
        mesh.Use(Paint.White).Tube([At(0, 0.22f, 0), At(0, 0.25f, 0), At(0, 0.34f, 0)], [0.33f, 0.375f, 0.32f], 18);
        mesh.Use(Paint.Body).Tube([At(0, 0.27f, 0), At(0, 0.30f, 0), At(0, 0.42f, 0), At(0, 0.60f, 0)], [0.35f, 0.385f, 0.30f, 0.19f], 18);
        Bodice(mesh, Paint.Body, Paint.Accent);
        mesh.Use(Paint.White).Tube([At(0, 0.74f, 0), At(0, 0.78f, 0), At(0, 0.89f, 0)], [0.24f, 0.25f, 0.10f], 16);
        mesh.Use(Paint.Accent).Blade(At(0, 0.82f, 0.13f), At(-0.07f, 0.66f, 0.22f), 0.05f, Vector3.UnitX)
            .Blade(At(0, 0.82f, 0.13f), At(0.07f, 0.66f, 0.22f), 0.05f, Vector3.UnitX);
        // The depths follow the coat's radius at each height. At 0.42 the coat measures 0.30 and
        // the button's middle lies 0.29 from the axis, so its front half stands out. Whoever
        // reshapes the coat has to move the buttons too.
        foreach (float side in Sides)
            foreach ((float height, float depth) in (ReadOnlySpan<(float, float)>)[(0.51f, 0.225f), (0.42f, 0.28f), (0.34f, 0.345f)])
                mesh.Detail(Paint.Metal, light: 1.2f).Ellipsoid(At(side * 0.085f, height, depth), At(0.026f, 0.026f, 0.02f), 7);
    }

    /// <summary>A round skirt, and an apron with apples in its pocket.</summary>
    private static void Orchard(MeshBuilder mesh)
    {
        mesh.Use(Paint.Body).Tube(
            [At(0, 0.05f, 0), At(0, 0.12f, 0), At(0, 0.32f, 0), At(0, 0.48f, 0), At(0, 0.58f, 0)],
            [0.38f, 0.47f, 0.46f, 0.32f, 0.19f],
            18);
        Bodice(mesh, Paint.Body, Paint.White);
        // The second shape is the apron. It is a whole ellipsoid, but its back lies hidden in the
        // skirt; only its front, which reaches 0.495, comes out.
        mesh.Use(Paint.White).Tube([At(0, 0.03f, 0), At(0, 0.06f, 0), At(0, 0.12f, 0)], [0.38f, 0.43f, 0.42f], 18)
            .Ellipsoid(At(0, 0.335f, 0.15f), At(0.27f, 0.235f, 0.345f), 14);
        mesh.Use(Paint.Accent).Ellipsoid(At(0, 0.26f, 0.40f), At(0.15f, 0.10f, 0.10f), 10);
        // The pocket's top is at 0.36 and the apples' middles at 0.355, so about half of each
        // looks out.
        foreach (float x in (ReadOnlySpan<float>)[-0.07f, 0.01f, 0.08f])
            mesh.Detail(Paint.Metal, light: 1.1f).Ellipsoid(At(x, 0.355f, 0.43f), At(0.048f, 0.048f, 0.04f), 8);
        foreach (float side in Sides)
            mesh.Use(Paint.White).Blade(At(0, 0.60f, -0.18f), At(side * 0.26f, 0.68f, -0.30f), 0.09f, Vector3.UnitY)
                .Blade(At(0, 0.60f, -0.18f), At(side * 0.15f, 0.34f, -0.42f), 0.07f, Vector3.UnitX);
    }

    /// <summary>A cloak of long leaves that leaves the front open.</summary>
    private static void Greenwood(MeshBuilder mesh)
    {
        mesh.Use(Paint.Belly).Tube([At(0, 0.03f, 0), At(0, 0.08f, 0), At(0, 0.34f, 0), At(0, 0.58f, 0)], [0.30f, 0.33f, 0.26f, 0.19f], 16);
        Bodice(mesh, Paint.Body, Paint.Metal);
        Fringe(mesh, 12, [Paint.Accent, Paint.Body], (0.13f, 0.84f), (0.56f, 0.05f), 0.135f, open: 0.62f);
        // The upper row is shorter and opens wider, 0.75 against 0.62, so the edges of the long
        // leaves still show in front. The paints are in the opposite order.
        Fringe(mesh, 9, [Paint.Body, Paint.Accent], (0.15f, 0.88f), (0.40f, 0.58f), 0.115f, open: 0.75f, light: 1.12f);
        foreach (float side in Sides) mesh.Use(Paint.Metal).Ellipsoid(At(side * 0.11f, 0.83f, 0.13f), At(0.035f, 0.035f, 0.025f), 7);
    }

    /// <summary>Narrow down to the knees, then a pool of night with stars in it.</summary>
    private static void Midnight(MeshBuilder mesh)
    {
        // The two lists belong together, entry by entry, and the heights must rise: the skirt is
        // built from them, and the stars look up their distance in them.
        ReadOnlySpan<float> heights = [0.02f, 0.05f, 0.13f, 0.26f, 0.42f, 0.58f], radii = [0.45f, 0.50f, 0.36f, 0.23f, 0.225f, 0.18f];
        var spine = new Vector3[heights.Length];
        for (int i = 0; i < spine.Length; i++) spine[i] = At(0, heights[i], 0);
        mesh.Use(Paint.Body).Tube(spine, radii, 20).Ellipsoid(At(0, 0.035f, -0.34f), At(0.40f, 0.05f, 0.40f), 14);
        mesh.Use(Paint.Accent).Tube([At(0, 0.015f, 0), At(0, 0.04f, 0), At(0, 0.065f, 0)], [0.47f, 0.52f, 0.47f], 20);
        Bodice(mesh, Paint.Body, Paint.Accent);
        // The stars climb in a spiral, 2.4 radians further each time, which scatters them around
        // the skirt. Their heights run from 0.09 to 0.5415 and must stay below the last ring at
        // 0.58, or the search for the ring above would leave the array.
        for (int i = 0; i < 22; i++)
        {
            float height = 0.09f + i * 0.0215f;
            int above = 1;
            while (heights[above] < height) above++;
            // The share of the way between two rings. Star 10 is at height 0.305, between 0.26 and
            // 0.42, so the share is 0.28 and the radius 0.2286; another 0.004 lifts it off the
            // cloth.
            float part = (height - heights[above - 1]) / (heights[above] - heights[above - 1]);
            (Vector3 place, _) = Around(i * 2.4f, float.Lerp(radii[above - 1], radii[above], part) + 0.004f, height);
            // Multiplication and remainder go from left to right, so the sizes repeat in steps of
            // four: 0.012, 0.017, 0.022, 0.027.
            float size = 0.012f + i * 5 % 4 * 0.005f;
            mesh.Detail(i % 3 == 0 ? Paint.White : Paint.Accent, light: 1.5f).Ellipsoid(place, At(size, size, size), 5);
        }
        // With a gap of 1.7 to either side, only her back gets blades. They rise from 0.84 to 1.12
        // and form a standing collar.
        Fringe(mesh, 7, [Paint.Body], (0.10f, 0.84f), (0.34f, 1.12f), 0.085f, open: 1.7f);
    }

    /// <summary>Three rows of flames.</summary>
    private static void Emberdance(MeshBuilder mesh)
    {
        // A darker skirt beneath the flames, so that no gap between them shows through to nothing.
        mesh.Use(Paint.Body, light: 0.75f).Tube([At(0, 0.06f, 0), At(0, 0.30f, 0), At(0, 0.58f, 0)], [0.34f, 0.27f, 0.18f], 16);
        Bodice(mesh, Paint.Body, Paint.Accent);
        // The rows go from bottom to top, and each hangs over the feet of the one below: the
        // second ends at 0.18 where the first begins at 0.30, the third at 0.37 where the second
        // begins at 0.46.
        Fringe(mesh, 15, [Paint.Accent, Paint.Body], (0.27f, 0.30f), (0.56f, 0.03f), 0.095f, light: 1.1f);
        Fringe(mesh, 13, [Paint.Body, Paint.Accent], (0.21f, 0.46f), (0.46f, 0.18f), 0.09f);
        Fringe(mesh, 11, [Paint.Accent, Paint.Body], (0.17f, 0.60f), (0.35f, 0.37f), 0.075f, light: 1.15f);
        foreach (float side in Sides)
            for (int i = 0; i < 3; i++)
                mesh.Use(i == 1 ? Paint.Accent : Paint.Body, light: 1.1f)
                    .Blade(At(side * 0.16f, 0.80f, 0.05f - i * 0.05f), At(side * (0.40f - i * 0.03f), 0.80f + i * 0.08f, 0.03f - i * 0.08f), 0.06f,
                        Vector3.UnitY);
    }

    private static void SailorHat(MeshBuilder mesh)
    {
        mesh.Use(Paint.Accent, Part.Head).Tube([At(0.03f, 1.44f, -0.02f), At(0.04f, 1.50f, -0.03f)], [0.235f, 0.225f], 16);
        // The small turn lowers the side of +X, to which the hat is also shifted, so it sits
        // askew.
        mesh.Use(Paint.White, Part.Head).Ellipsoid(At(0.05f, 1.54f, -0.04f), At(0.29f, 0.075f, 0.28f), 16,
            Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -0.12f));
        mesh.Use(Paint.Metal, Part.Head, light: 1.2f).Ellipsoid(At(0.03f, 1.47f, 0.215f), At(0.045f, 0.045f, 0.02f), 8);
    }

    private static void StrawHat(MeshBuilder mesh)
    {
        // The negative turn about X lifts the front of the brim by about 0.19 and clears the face.
        // Brim, crown and band all need the same turn to stay together.
        Quaternion back = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -0.42f);
        mesh.Use(Paint.Metal, Part.Head).Ellipsoid(At(0, 1.40f, -0.12f), At(0.50f, 0.028f, 0.47f), 18, back)
            .Ellipsoid(At(0, 1.46f, -0.15f), At(0.26f, 0.17f, 0.25f), 12, back);
        mesh.Use(Paint.Accent, Part.Head).Ellipsoid(At(0, 1.435f, -0.14f), At(0.275f, 0.05f, 0.265f), 14, back);
        // Five petals around one middle; the heart that follows lies 0.02 further forward, so they
        // don't cover it.
        for (int i = 0; i < 5; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 5);
            mesh.Use(Paint.White, Part.Head).Ellipsoid(At(0.22f + cos * 0.045f, 1.50f + sin * 0.045f, 0.06f), At(0.036f, 0.036f, 0.02f), 7);
        }
        mesh.Detail(Paint.Accent, Part.Head).Ellipsoid(At(0.22f, 1.50f, 0.08f), At(0.026f, 0.026f, 0.02f), 6);
    }

    private static void LeafCrown(MeshBuilder mesh)
    {
        for (int i = 0; i < 9; i++)
        {
            (Vector3 foot, Vector3 along) = Around(-1.8f + i * 0.45f, 0.26f, 1.40f);
            mesh.Use(i % 2 == 0 ? Paint.Accent : Paint.Body, Part.Head, light: 1.1f)
                .Blade(foot, Around(-1.8f + i * 0.45f, 0.36f, 1.53f + i % 2 * 0.05f).Place, 0.055f, along);
        }
        // The outer flowers lie 0.03 further back than the middle one, following the curve of the
        // brow.
        foreach (float x in (ReadOnlySpan<float>)[-0.13f, 0, 0.13f])
            mesh.Use(Paint.White, Part.Head).Ellipsoid(At(x, 1.43f, 0.27f - MathF.Abs(x) * 0.25f), At(0.036f, 0.036f, 0.025f), 7);
    }

    private static void Crescent(MeshBuilder mesh)
    {
        Span<Vector3> arc = stackalloc Vector3[9];
        Span<float> radii = stackalloc float[9];
        for (int i = 0; i < arc.Length; i++)
        {
            (float sin, float cos) = MathF.SinCos(-2.1f + i * 0.525f);
            // The arc runs from -2.1 to 2.1 radians with angle 0 at the bottom, so the moon opens
            // upwards.
            arc[i] = At(sin * 0.10f, 1.51f - cos * 0.10f, 0.21f);
            // The sine makes both ends 0.004 thin and the middle 0.038 thick. The 8 here and the
            // step of 0.525 go with nine points and change together with them.
            radii[i] = 0.004f + 0.034f * MathF.Sin(i * MathF.PI / 8);
        }
        mesh.Use(Paint.Accent, Part.Head, light: 1.35f).Tube(arc, radii, 7);
    }

    private static void Blossom(MeshBuilder mesh)
    {
        for (int i = 0; i < 6; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 6);
            mesh.Use(i % 2 == 0 ? Paint.Body : Paint.Accent, Part.Head, light: 1.1f)
                .Ellipsoid(At(-0.24f + cos * 0.065f, 1.40f + sin * 0.065f, 0.17f), At(0.055f, 0.055f, 0.03f), 8);
        }
        // The heart lies 0.03 before the six petals, so it stays visible in their middle.
        mesh.Detail(Paint.Metal, Part.Head, light: 1.3f).Ellipsoid(At(-0.24f, 1.40f, 0.20f), At(0.04f, 0.04f, 0.025f), 7);
    }
}
