/*
 * Holds the body proportions of dragons and picks or mixes the right ones for a look. Of is the
 * way in: a Ball gets the single stance Round with its head scaled by girth, while other builds
 * look up a young and a grown stance in Known and have DragonStance.Mix combine them by the look's
 * age. The joints listed here have the form Backbone expects, from the tail tip to the head, with
 * the radius as the fourth number. TailJoint and NeckJoint are indices into these lists, so they
 * and the lists must be changed together.
 */
using static ROzuredura.Engine.DragonBuild;

namespace ROzuredura.Engine.Models;

/// <summary>Each kind of body as a hatchling and full-grown. What lies between is a mix of both.</summary>
internal static class DragonAnatomy
{
    /// <summary>Joints of a backbone: the tail begins at the first, the neck at the second.</summary>
    public const int TailJoint = 4, NeckJoint = 7;

    /// <summary>
    /// Each stance lists nine joints. Index 4 starts the tail and index 7 the neck, so joints 0 to
    /// 3 sway and joint 8 lies beyond the neck; Backbone divides by the joints left after the neck,
    /// so a list ending at index 7 would divide by zero. Limbs follow as pairs of points with
    /// radii, given for positive X only. Those marked true end above the ground, as the upright
    /// hatchling's at 0.29, and the others end at height 0. Young and grown have equal numbers of
    /// joints and limbs in the same order; keep it so, because the two are mixed.
    /// </summary>
    private static readonly Dictionary<DragonBuild, (DragonStance Young, DragonStance Grown)> Known = new()
    {
        [Upright] = (
            new(new(0, 0.74f, 0.07f), 1.10f, new(0.10f, 0.44f, -0.14f),
                [
                    new(0, 0.26f, -0.50f, 0.012f), new(0, 0.17f, -0.42f, 0.05f), new(0, 0.13f, -0.33f, 0.085f), new(0, 0.15f, -0.22f, 0.13f),
                    new(0, 0.19f, -0.08f, 0.19f), new(0, 0.28f, 0, 0.225f), new(0, 0.40f, 0.01f, 0.20f), new(0, 0.50f, 0.01f, 0.16f),
                    new(0, 0.58f, 0.03f, 0.14f),
                ],
                [new(new(0.13f, 0.17f, 0.02f, 0.10f), new(0.15f, 0, 0.10f, 0.085f)), new(new(0.17f, 0.40f, 0.07f, 0.06f), new(0.20f, 0.29f, 0.19f, 0.055f), true)]),
            new(new(0, 1.24f, 0.18f), 0.99f, new(0.13f, 0.86f, -0.15f),
                [
                    new(0.12f, 0.62f, -1.14f, 0.010f), new(0.02f, 0.32f, -1.04f, 0.055f), new(-0.07f, 0.17f, -0.80f, 0.11f), new(0, 0.23f, -0.50f, 0.19f),
                    new(0, 0.38f, -0.20f, 0.28f), new(0, 0.56f, 0.02f, 0.305f), new(0, 0.78f, 0.04f, 0.25f), new(0, 0.95f, -0.01f, 0.18f),
                    new(0, 1.10f, 0.07f, 0.155f),
                ],
                [new(new(0.23f, 0.32f, -0.04f, 0.185f), new(0.26f, 0, 0.14f, 0.12f)), new(new(0.21f, 0.76f, 0.12f, 0.085f), new(0.28f, 0.58f, 0.32f, 0.07f), true)])),
        [Crawler] = (
            new(new(0, 0.62f, 0.24f), 1.06f, new(0.10f, 0.42f, -0.02f),
                [
                    new(0, 0.40f, -0.60f, 0.012f), new(0, 0.29f, -0.54f, 0.045f), new(0, 0.23f, -0.44f, 0.08f), new(0, 0.23f, -0.33f, 0.13f),
                    new(0, 0.26f, -0.19f, 0.19f), new(0, 0.27f, -0.03f, 0.215f), new(0, 0.31f, 0.10f, 0.205f), new(0, 0.40f, 0.17f, 0.17f),
                    new(0, 0.47f, 0.20f, 0.15f),
                ],
                [new(new(0.13f, 0.22f, 0.12f, 0.085f), new(0.15f, 0, 0.17f, 0.08f)), new(new(0.13f, 0.21f, -0.18f, 0.10f), new(0.16f, 0, -0.15f, 0.085f))]),
            new(new(0, 1.10f, 0.62f), 0.97f, new(0.13f, 0.80f, 0.08f),
                [
                    new(0.12f, 0.84f, -1.20f, 0.012f), new(0.04f, 0.54f, -1.12f, 0.055f), new(-0.04f, 0.40f, -0.88f, 0.10f), new(0, 0.46f, -0.62f, 0.165f),
                    new(0, 0.55f, -0.36f, 0.25f), new(0, 0.55f, -0.06f, 0.275f), new(0, 0.61f, 0.22f, 0.265f), new(0, 0.79f, 0.40f, 0.185f),
                    new(0, 0.95f, 0.50f, 0.145f),
                ],
                [new(new(0.20f, 0.50f, 0.24f, 0.135f), new(0.21f, 0, 0.28f, 0.10f)), new(new(0.20f, 0.50f, -0.36f, 0.165f), new(0.23f, 0, -0.36f, 0.105f))])),
        [Serpent] = (
            new(new(0, 0.74f, 0.06f), 1.04f, new(0.09f, 0.44f, -0.11f),
                [
                    new(0.26f, 0.24f, -0.46f, 0.012f), new(0.26f, 0.11f, -0.36f, 0.045f), new(0.12f, 0.09f, -0.30f, 0.075f), new(-0.06f, 0.11f, -0.28f, 0.11f),
                    new(-0.10f, 0.14f, -0.14f, 0.14f), new(-0.03f, 0.20f, -0.01f, 0.17f), new(0, 0.35f, 0.02f, 0.185f), new(0, 0.48f, 0.01f, 0.155f),
                    new(0, 0.58f, 0.03f, 0.135f),
                ],
                [new(new(0.14f, 0.39f, 0.08f, 0.05f), new(0.18f, 0.29f, 0.18f, 0.05f), true)]),
            new(new(0, 1.36f, 0.24f), 0.94f, new(0.10f, 0.94f, -0.06f),
                [
                    new(0.46f, 0.60f, -1.16f, 0.012f), new(0.40f, 0.28f, -1.10f, 0.055f), new(0.16f, 0.14f, -0.92f, 0.105f), new(-0.20f, 0.15f, -0.74f, 0.155f),
                    new(-0.30f, 0.18f, -0.40f, 0.19f), new(0.02f, 0.26f, -0.14f, 0.21f), new(0.12f, 0.58f, -0.06f, 0.20f), new(0.02f, 0.92f, 0.03f, 0.165f),
                    new(0, 1.18f, 0.10f, 0.13f),
                ],
                [new(new(0.13f, 0.82f, 0.08f, 0.065f), new(0.25f, 0.66f, 0.27f, 0.06f), true)])),
        [Wyvern] = (
            new(new(0, 0.73f, 0.10f), 1.05f, new(0.11f, 0.44f, -0.08f),
                [
                    new(0, 0.34f, -0.52f, 0.012f), new(0, 0.27f, -0.44f, 0.04f), new(0, 0.23f, -0.34f, 0.075f), new(0, 0.23f, -0.22f, 0.13f),
                    new(0, 0.26f, -0.08f, 0.185f), new(0, 0.32f, 0.02f, 0.205f), new(0, 0.42f, 0.06f, 0.185f), new(0, 0.50f, 0.06f, 0.15f),
                    new(0, 0.58f, 0.07f, 0.13f),
                ],
                [new(new(0.13f, 0.22f, 0, 0.09f), new(0.15f, 0, 0.09f, 0.085f))]),
            new(new(0, 1.32f, 0.52f), 0.93f, new(0.13f, 0.86f, 0.04f),
                [
                    new(0.10f, 0.94f, -1.24f, 0.010f), new(0.03f, 0.66f, -1.08f, 0.05f), new(-0.04f, 0.50f, -0.82f, 0.095f), new(0, 0.49f, -0.52f, 0.16f),
                    new(0, 0.54f, -0.25f, 0.235f), new(0, 0.62f, 0, 0.265f), new(0, 0.78f, 0.20f, 0.225f), new(0, 0.97f, 0.30f, 0.145f),
                    new(0, 1.15f, 0.38f, 0.125f),
                ],
                [new(new(0.20f, 0.48f, -0.16f, 0.185f), new(0.23f, 0, 0.06f, 0.115f))])),
        [Bulwark] = (
            new(new(0, 0.58f, 0.24f), 1.04f, new(0.12f, 0.40f, -0.02f),
                [
                    new(0, 0.30f, -0.52f, 0.02f), new(0, 0.25f, -0.47f, 0.05f), new(0, 0.22f, -0.40f, 0.085f), new(0, 0.23f, -0.31f, 0.14f),
                    new(0, 0.26f, -0.19f, 0.205f), new(0, 0.27f, -0.04f, 0.235f), new(0, 0.29f, 0.09f, 0.215f), new(0, 0.36f, 0.17f, 0.17f),
                    new(0, 0.43f, 0.20f, 0.15f),
                ],
                [new(new(0.15f, 0.20f, 0.12f, 0.095f), new(0.17f, 0, 0.17f, 0.09f)), new(new(0.15f, 0.20f, -0.19f, 0.105f), new(0.18f, 0, -0.17f, 0.095f))]),
            new(new(0, 0.90f, 0.78f), 0.98f, new(0.20f, 0.82f, 0.06f),
                [
                    new(0.08f, 0.52f, -1.16f, 0.03f), new(0.02f, 0.34f, -1.08f, 0.07f), new(-0.03f, 0.30f, -0.90f, 0.12f), new(0, 0.40f, -0.66f, 0.20f),
                    new(0, 0.50f, -0.38f, 0.30f), new(0, 0.52f, -0.04f, 0.33f), new(0, 0.54f, 0.28f, 0.29f), new(0, 0.64f, 0.50f, 0.20f),
                    new(0, 0.74f, 0.62f, 0.165f),
                ],
                [new(new(0.27f, 0.42f, 0.30f, 0.165f), new(0.30f, 0, 0.36f, 0.135f)), new(new(0.27f, 0.42f, -0.36f, 0.175f), new(0.31f, 0, -0.38f, 0.14f))])),
        [Bloom] = (
            new(new(0, 0.72f, 0.05f), 1.06f, new(0.10f, 0.44f, -0.12f),
                [
                    new(0.06f, 0.40f, -0.44f, 0.012f), new(0, 0.28f, -0.46f, 0.03f), new(0, 0.17f, -0.38f, 0.045f), new(0, 0.13f, -0.26f, 0.08f),
                    new(0, 0.17f, -0.10f, 0.18f), new(0, 0.26f, 0, 0.245f), new(0, 0.40f, 0.01f, 0.19f), new(0, 0.49f, 0.01f, 0.13f),
                    new(0, 0.57f, 0.02f, 0.11f),
                ],
                [new(new(0.12f, 0.15f, 0.03f, 0.08f), new(0.14f, 0, 0.09f, 0.08f)), new(new(0.16f, 0.38f, 0.07f, 0.045f), new(0.23f, 0.30f, 0.16f, 0.05f), true)]),
            new(new(0, 1.32f, 0.14f), 0.96f, new(0.10f, 0.90f, -0.12f),
                [
                    new(0.26f, 1.02f, -0.58f, 0.012f), new(0.08f, 1.06f, -0.80f, 0.035f), new(-0.06f, 0.72f, -0.86f, 0.05f), new(0, 0.34f, -0.64f, 0.075f),
                    new(0, 0.26f, -0.24f, 0.22f), new(0, 0.44f, 0, 0.335f), new(0, 0.74f, 0.01f, 0.235f), new(0, 0.98f, 0, 0.125f),
                    new(0, 1.17f, 0.05f, 0.10f),
                ],
                [new(new(0.20f, 0.22f, 0.04f, 0.13f), new(0.23f, 0, 0.12f, 0.115f)), new(new(0.18f, 0.78f, 0.08f, 0.05f), new(0.34f, 0.66f, 0.26f, 0.06f), true)])),
    };

    /// <summary>
    /// The one stance of a Ball, which has no young and grown pair and so looks the same at every
    /// age. It keeps the nine joints of the other stances, so the tail and neck indices hold here
    /// too: the tail runs from the tip at Z -0.80 up to the joint at -0.34. The whole line lies
    /// behind the middle, ending at Z -0.04 and height 0.54, close to the stance's first point at
    /// 0.55. The last three joints share the radius 0.17, so the line no longer widens towards its
    /// end. The second limb is marked true and ends at height 0.34, off the ground.
    /// </summary>
    private static readonly DragonStance Round = new(
        new(0, 0.55f, 0), 1.24f, new(0.30f, 0.56f, -0.26f),
        [
            new(0, 0.46f, -0.80f, 0.012f), new(0, 0.34f, -0.72f, 0.045f), new(0, 0.28f, -0.60f, 0.075f), new(0, 0.28f, -0.48f, 0.11f),
            new(0, 0.32f, -0.34f, 0.14f), new(0, 0.38f, -0.24f, 0.16f), new(0, 0.44f, -0.14f, 0.17f), new(0, 0.50f, -0.08f, 0.17f),
            new(0, 0.54f, -0.04f, 0.17f),
        ],
        [new(new(0.20f, 0.16f, 0.02f, 0.10f), new(0.21f, 0, 0.09f, 0.10f)), new(new(0.36f, 0.42f, 0.10f, 0.065f), new(0.45f, 0.34f, 0.18f, 0.06f), true)]);

    /// <summary>
    /// Ball is tested first because Known has no entry for it. Any other build without an entry
    /// makes the lookup throw, so a new DragonBuild value needs a young and a grown stance above
    /// before a look may use it. Girth is applied here for a Ball only, and to its head scale
    /// rather than to joints or limbs; for the other builds this method leaves girth aside. The
    /// with expression makes a changed copy, so Round itself keeps its scale and one dragon's girth
    /// cannot add up with the next one's. Age matters only on the second path.
    /// </summary>
    public static DragonStance Of(DragonLook look) =>
        look.Build == Ball
            ? Round with { HeadScale = Round.HeadScale * look.Girth }
            : DragonStance.Mix(Known[look.Build].Young, Known[look.Build].Grown, look.Age);
}
