using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>Where on a body its parts begin. The spine's places each have the direction in which spikes grow.</summary>
internal sealed record DragonAnatomy(
    Vector3 Head, Vector3 Neck, Vector3 Shoulder, Vector3 TailRoot, (Vector3 Place, Vector3 Outward)[] Spine,
    Vector3[] TailPath)
{
    private static readonly Vector3[] RaisedTail =
    [
        new(0, 0, 0), new(0, -0.06f, -0.24f), new(0, -0.03f, -0.48f), new(0, 0.12f, -0.68f), new(0, 0.30f, -0.76f),
    ];
    private static readonly Vector3[] TrailingTail =
    [
        new(0, 0, 0), new(0.05f, -0.04f, -0.22f), new(-0.04f, -0.04f, -0.44f), new(0, 0.05f, -0.62f),
        new(0, 0.24f, -0.70f),
    ];

    private static readonly DragonAnatomy
        Upright = new(new(0, 0.99f, 0.10f), new(0, 0.75f, 0.02f), new(0.13f, 0.66f, -0.22f), new(0, 0.30f, -0.18f),
            [
                (new(0, 0.70f, -0.24f), new(0, 0.23f, -0.18f)), (new(0, 0.52f, -0.33f), new(0, 0.16f, -0.21f)),
                (new(0, 0.36f, -0.36f), new(0, 0.10f, -0.18f)),
            ],
            RaisedTail),
        Crawler = new(new(0, 0.88f, 0.40f), new(0, 0.66f, 0.22f), new(0.13f, 0.66f, -0.04f), new(0, 0.44f, -0.40f),
            [
                (new(0, 0.70f, 0.02f), new(0, 0.24f, -0.10f)), (new(0, 0.71f, -0.18f), new(0, 0.20f, -0.12f)),
                (new(0, 0.64f, -0.36f), new(0, 0.15f, -0.14f)),
            ],
            RaisedTail),
        Serpent = new(new(0, 1.02f, 0.14f), new(0, 0.80f, 0.05f), new(0.10f, 0.70f, -0.14f), new(0, 0.16f, -0.30f),
            [
                (new(0, 0.76f, -0.12f), new(0, 0.12f, -0.22f)), (new(0, 0.56f, -0.17f), new(0, 0.08f, -0.21f)),
                (new(0, 0.36f, -0.21f), new(0, 0.07f, -0.18f)),
            ],
            TrailingTail),
        Ball = new(new(0, 0.55f, 0), new(0, 0.15f, 0), new(0.30f, 0.56f, -0.26f), new(0, 0.34f, -0.32f),
            [(new(0, 0.90f, -0.24f), new(0, 0.17f, -0.12f)), (new(0, 0.74f, -0.40f), new(0, 0.11f, -0.16f)), (new(0, 0.54f, -0.46f), new(0, 0.05f, -0.16f))], [.. RaisedTail.Select(static at => at * 0.7f)]);

    public static DragonAnatomy Of(DragonLook look)
    {
        DragonAnatomy plain = look.Build switch
        {
            DragonBuild.Crawler => Crawler,
            DragonBuild.Serpent => Serpent,
            DragonBuild.Ball => Ball,
            _ => Upright,
        };
        return look.Build == DragonBuild.Ball ? plain : plain with
        {
            Head = plain.Head + new Vector3(0, look.Neck, look.Neck * 0.15f),
            Neck = plain.Neck + new Vector3(0, look.Neck * 0.6f, 0),
        };
    }
}
