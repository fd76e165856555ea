/*
 * Builds the goddess, or one of her dresses on a stand, out of tubes, ellipsoids and blades that
 * all go into one MeshBuilder. Build lets the wardrobe add dress and hat for the look's variant,
 * adds body, head and wings itself, and leaves the face to GoddessFace, which gets the same head
 * ellipsoid that the skin is made from. Places are absolute: the ground is near height 0, +Z is
 * her front, and paired parts are mirrored by a side of -1 or 1. Moving a part therefore means
 * checking those that touch it.
 */
using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>The goddess who watches over the nests. Her dress and hair change with what she wears.</summary>
internal static class GoddessSculptor
{
    private static readonly float[] Sides = [-1, 1];
    /// <summary>
    /// The face places eyes, brows and mouth by this ellipsoid, and the fringe is measured from it,
    /// so a change here moves them along with the skin.
    /// </summary>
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
        // The joints are neck, shoulder, tail and eye in this order. The eye's place and height
        // come from GoddessFace, so that the lid fits the eye that was really built.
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
        // A dress has no parts that turn about a joint here. The default value also skips the
        // initializer of EyeHeight, which is then 0 and not 0.125.
        return mesh.Build(default, 1.04f);
    }

    private static void AddBody(MeshBuilder mesh)
    {
        mesh.Use(Paint.Skin).Tube([At(0, 0.80f, 0), At(0, 0.96f, 0)], [0.072f, 0.066f], 10);
        // Each arm goes out to the elbow at 0.285 and comes back in front of her, where the hand
        // reaches inwards to 0.040. The orb below has a radius of 0.080, so the hands overlap it
        // and seem to hold it.
        foreach (float side in Sides)
        {
            mesh.Use(Paint.Skin).Tube(
                [
                    At(side * 0.235f, 0.72f, 0.03f), At(side * 0.285f, 0.60f, 0.11f), At(side * 0.20f, 0.525f, 0.21f),
                    At(side * 0.115f, 0.515f, 0.265f),
                ],
                [0.052f, 0.048f, 0.042f, 0.036f], 9)
                .Ellipsoid(At(side * 0.090f, 0.515f, 0.285f), At(0.050f, 0.040f, 0.046f), 9);
            mesh.Detail(Paint.Skin).Ellipsoid(At(side * 0.070f, 0.555f, 0.300f), At(0.018f, 0.034f, 0.020f), 7);
        }
        mesh.Use(Paint.Accent, light: 1.4f).Ellipsoid(At(0, 0.575f, 0.325f), At(0.080f, 0.080f, 0.080f), 12);
    }

    private static void AddHead(MeshBuilder mesh, int variant)
    {
        mesh.Use(Paint.Skin, Part.Head, light: 0.9f).Facing(At(0, 0.40f, 0.55f)).Ellipsoid(_head, _headRadius, 18);
        // The hair is larger than the skull but lies 0.10 further back: its front ends at z 0.17
        // and the face reaches 0.28, so the face stays free.
        mesh.Use(Paint.Belly, Part.Head).Ellipsoid(At(0, 1.225f, -0.10f), At(0.345f, 0.305f, 0.27f), 16);
        AddFringe(mesh);
        AddLocks(mesh);
        foreach (float side in Sides)
        {
            // Variants with remainder 1 wear short tails. Since 3 divides 6, these are always the
            // same two outfits of the wardrobe, Harbour and Midnight.
            float end = variant % 3 == 1 ? 0.82f : 0.34f;
            for (int strand = 0; strand < 3; strand++)
            {
                // Later strands begin lower and end higher. Long tails have their tips at 0.34,
                // 0.475 and 0.61, which gives a stepped end.
                float apart = strand * 0.045f, top = 1.15f - apart, tip = end + apart * 3;
                // The function is 0 from height 1.1 upwards and grows towards the tip, to 0.38 at
                // height 0.34, so the tail's root stays apart from what affects its end.
                mesh.Use(Paint.Belly, Part.Tail, static at => MathF.Max(0, 1.1f - at.Y) * 0.5f).Fade(1.02f - strand * 0.07f, 0.86f - strand * 0.05f)
                    .Tube(
                        [
                            At(side * 0.29f, 1.30f, -0.07f), At(side * (0.42f + apart * 0.6f), top, -0.06f - apart),
                            At(side * (0.38f + apart), float.Lerp(top, tip, 0.46f), -0.10f - apart * 2),
                            At(side * (0.46f - apart), float.Lerp(top, tip, 0.80f), -0.08f - apart * 2),
                            At(side * (0.36f + apart * 2.2f), tip, -0.02f - apart * 3),
                        ],
                        [0.06f, 0.100f - strand * 0.018f, 0.088f - strand * 0.018f, 0.062f - strand * 0.010f, 0.004f],
                        9, 0.8f, Vector3.UnitX);
            }
            mesh.Use(Paint.Metal, Part.Head).Ellipsoid(At(side * 0.315f, 1.285f, -0.05f), At(0.062f, 0.062f, 0.062f), 10);
            mesh.Use(Paint.White, Part.Head)
                .Blade(At(side * 0.30f, 1.30f, 0.00f), At(side * 0.47f, 1.50f, -0.10f), 0.062f, Vector3.UnitY, 0, 8)
                .Blade(At(side * 0.31f, 1.29f, 0.01f), At(side * 0.53f, 1.39f, -0.09f), 0.050f, Vector3.UnitY, 0, 8);
        }
        // Nineteen points for eighteen steps: the last falls on the first and closes the ring.
        Span<Vector3> halo = stackalloc Vector3[19];
        Span<float> radii = stackalloc float[19];
        for (int i = 0; i < halo.Length; i++)
        {
            (float z, float x) = MathF.SinCos(i * MathF.Tau / 18);
            // The height follows the depth, so the halo is tilted: 1.71 in front and 1.61 behind.
            halo[i] = At(x * 0.27f, 1.66f + z * 0.05f, z * 0.25f - 0.06f);
            radii[i] = 0.026f;
        }
        mesh.Use(Paint.Metal, Part.Head, light: 1.3f).Tube(halo, radii, 6);
    }

    /// <summary>Parted above one eye and swept to both sides; the outermost locks frame her cheeks.</summary>
    private static void AddFringe(MeshBuilder mesh)
    {
        // Turn is the angle around the head with 0 in front, Tip the height at which a lock ends.
        // The inner tips stay near the upper rim of the eyes, while the outer two reach down to
        // about 1.
        ReadOnlySpan<(float Turn, float Tip, float Width)> locks =
        [
            (-1.20f, 1.00f, 0.070f), (-0.80f, 1.185f, 0.074f), (-0.46f, 1.262f, 0.078f), (-0.12f, 1.220f, 0.072f), (0.20f, 1.270f, 0.070f),
            (0.52f, 1.258f, 0.080f), (0.84f, 1.175f, 0.074f), (1.22f, 0.98f, 0.070f),
        ];
        for (int i = 0; i < locks.Length; i++)
        {
            (float turn, float tip, float width) = locks[i];
            // This makes the parting: the lock at -0.12 bends on to -0.22, its neighbour at 0.20
            // to 0.30, so the tips part between them.
            float sweep = turn + (turn > -0.1f ? 0.10f : -0.10f);
            mesh.Use(Paint.Belly, Part.Head).Fade(1.04f, i % 2 == 0 ? 0.98f : 0.90f)
                .Tube(
                    [
                        On(turn * 0.35f - 0.03f, 1.475f, -0.035f), On(turn * 0.78f - 0.02f, 1.405f, 0.030f),
                        On(turn, 1.405f + (tip - 1.405f) * 0.42f, 0.036f), On(sweep, tip, 0.026f),
                    ],
                    [0.030f, width, width * 0.86f, 0.004f], 9, 0.36f, new Vector3(MathF.Cos(turn), 0, -MathF.Sin(turn)));
        }

        static Vector3 On(float turn, float height, float before)
        {
            // The locks lie on an ellipsoid slightly larger than the head and 0.03 higher. At
            // height 1.475 `up` is 0.90 and `level` 0.43. The lower limit of 0.02 keeps the root
            // real for heights above the crown at 1.505.
            float up = (height - _head.Y - 0.03f) / (_headRadius.Y + 0.035f), level = MathF.Sqrt(MathF.Max(0.02f, 1 - up * up));
            return At((0.315f * level + before) * MathF.Sin(turn), height, (0.285f * level + before) * MathF.Cos(turn));
        }
    }

    /// <summary>Down her back to the waist, tied with a bow: in the battle she is mostly seen from behind.</summary>
    private static void AddLocks(MeshBuilder mesh)
    {
        for (int i = -3; i <= 3; i++)
        {
            // `inner` is 1 for the middle lock and 0 for the outermost, so the tips run from 0.38
            // in the middle to 0.46 at the sides and the hair ends in a point.
            float x = i * 0.068f, inner = 1 - MathF.Abs(i) / 3f;
            // The function is 0 down to height 1.15 and reaches 1 at about 0.70, so the hair
            // changes gradually from the head to the loose ends.
            mesh.Use(Paint.Belly, Part.Head, static at => Math.Clamp((1.15f - at.Y) * 2.2f, 0, 1), i % 2 == 0 ? 1.04f : 0.88f)
                .Tube(
                    [
                        At(x * 0.25f, 1.505f, -0.06f), At(x * 1.15f, 1.36f, -0.335f + MathF.Abs(x) * 0.3f),
                        At(x * 1.35f, 1.12f, -0.375f + MathF.Abs(x) * 0.35f),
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
            // From the first feather to the last, t runs from 0 to 1. The lowest goes from height
            // 0.76 down to 0.44, the highest from 1.00 up to 1.24, and its tip lies 1.02 to the
            // side: together they open like a fan.
            Vector3 foot = At(side * (0.12f + t * 0.26f), 0.76f + t * 0.24f, -0.20f - t * 0.02f), tip = At(side * (0.36f + t * 0.66f), 0.44f + t * 0.80f, -0.34f);
            // The function measures how far a point lies beyond 0.1 to the side, where the
            // shoulder joint is too, so it is 0 at the root and largest at the tips.
            mesh.Use(
                i % 3 == 1 ? Paint.Accent : Paint.White, side < 0 ? Part.LeftWing : Part.RightWing,
                static at => MathF.Max(0, MathF.Abs(at.X) - 0.1f))
                .Blade(foot, tip, 0.115f - t * 0.02f, Vector3.Normalize(new(side * -0.7f, 1, 0)), 0.03f, 5);
        }
    }
}
