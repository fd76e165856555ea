using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>A smallest and a largest value; each particle gets one between them.</summary>
public readonly record struct Between(float Least, float Most)
{
    public static implicit operator Between(float value) => new(value, value);

    public static implicit operator Between((float Least, float Most) values) => new(values.Least, values.Most);

    /// <summary>The value at a part of the way, from 0 to 1.</summary>
    public float At(float part) => Least + (Most - Least) * part;
}

/// <summary>What a particle system sends out. Lengths are units of its node: world units, or canvas units in an interface.</summary>
public sealed record ParticleLook
{
    public string Sprite { get; init; } = "Ember";

    /// <summary>Particles in a second while it emits.</summary>
    public float Rate { get; init; }

    /// <summary>Particles at once when it starts.</summary>
    public int Burst { get; init; }

    /// <summary>Seconds after which it stops emitting by itself; 0 for never.</summary>
    public float Duration { get; init; }

    public Between Life { get; init; } = (0.4f, 0.8f);
    public Between Speed { get; init; } = (0.5f, 1.5f);
    public Between Size { get; init; } = (0.08f, 0.16f);

    /// <summary>What the size is multiplied with at the end of a life.</summary>
    public float EndSize { get; init; }

    /// <summary>Colours that a particle goes through in its life.</summary>
    public Color[] Colors { get; init; } = [Color.White, Color.Clear];

    public Vector3 Direction { get; init; } = Vector3.UnitY;

    /// <summary>Degrees by which a particle may leave the direction; 180 for everywhere.</summary>
    public float Spread { get; init; } = 180;

    /// <summary>How far from its node particles may begin, along each axis.</summary>
    public Vector3 Area { get; init; }

    public float Gravity { get; init; }

    /// <summary>The part of its speed that a particle loses in a second.</summary>
    public float Drag { get; init; }

    /// <summary>Turns in a second.</summary>
    public Between Spin { get; init; }

    /// <summary>Particles point where they fly and are this many times as long as wide.</summary>
    public float Stretch { get; init; }

    public bool Glows { get; init; } = true;

    /// <summary>Particles move with their node instead of staying behind.</summary>
    public bool IsAttached { get; init; }
}
