using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>The light of a place. A ground brings its own.</summary>
public sealed record WorldLight
{
    /// <summary>Where the light comes from.</summary>
    public Vector3 Sun { get; init; } = Vector3.Normalize(new(0.46f, 0.76f, -0.46f));

    public Color SunColor { get; init; } = new(1.06f, 1.02f, 0.94f);

    /// <summary>What colours keep on the side that lies in the dark.</summary>
    public Color Shade { get; init; } = new(0.46f, 0.37f, 0.64f);

    public Color Sky { get; init; } = new(0.26f, 0.34f, 0.46f);

    /// <summary>Its alpha says how much of the farthest things the haze takes.</summary>
    public Color Haze { get; init; } = new(1, 0.87f, 0.78f, 0.5f);

    /// <summary>What the ground is multiplied with where a shadow falls.</summary>
    public Color Shadow { get; init; } = new(0.42f, 0.40f, 0.66f, 0.9f);
}
