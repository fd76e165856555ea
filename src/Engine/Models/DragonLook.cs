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

    /// <summary>These count from 1, the measure of a middling dragon.</summary>
    public float HeadSize { get; init; } = 1;

    public float Wingspan { get; init; } = 1;
    public float HornLength { get; init; } = 1;
    public float Girth { get; init; } = 1;

    /// <summary>How far the head rises above the shoulders.</summary>
    public float Neck { get; init; }

    /// <summary>Bosses and the highest grades wear plates on shoulders and brow.</summary>
    public bool IsArmoured { get; init; }

    internal override Mesh Sculpt(float detail) => DragonSculptor.Build(this, detail);
}
