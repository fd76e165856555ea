using ROzuredura.Engine.Models;

namespace ROzuredura.Engine;

/// <summary>Three colours and a set of parts: enough for hundreds of dragons that nobody mistakes for each other.</summary>
public sealed partial record DragonLook : ModelLook
{
    public DragonBuild Build { get; init; }
    public DragonHorns Horns { get; init; } = DragonHorns.Nubs;
    public DragonEars Ears { get; init; } = DragonEars.Fins;
    public DragonCrest Crest { get; init; } = DragonCrest.Spikes;
    public DragonWings Wings { get; init; } = DragonWings.Bat;
    public DragonTail Tail { get; init; } = DragonTail.Spade;
    public DragonMuzzle Muzzle { get; init; }
    public DragonSkin Skin { get; init; } = DragonSkin.Pearl;

    /// <summary>From a hatchling, all head and eyes, at 0 to a full-grown dragon at 1.</summary>
    public float Age { get; init; } = 0.6f;

    /// <summary>These count from 1, the measure of a middling dragon.</summary>
    public float Wingspan { get; init; } = 1;

    public float HornLength { get; init; } = 1;
    public float Girth { get; init; } = 1;

    /// <summary>What hovers about the greatest: 1 a jewel on the brow, 2 shards of light, 3 a halo, 4 a wheel of rays.</summary>
    public int Splendour { get; init; }

    /// <summary>Wears a piece of its egg.</summary>
    public bool HasShell { get; init; }

    /// <summary>Bosses and the highest grades wear plates on shoulders and brow.</summary>
    public bool IsArmoured { get; init; }

    /// <summary>From the ground to the top of the head, at size 1.</summary>
    public float Height => DragonAnatomy.Of(this).Height;

    internal override Mesh Sculpt(float detail) => DragonSculptor.Build(this, detail);
}
