namespace ROzuredura;

/// <summary>One shot of a burst.</summary>
public sealed class ShootInfo
{
    /// <summary>Degrees away from where the weapon points.</summary>
    public Vector3 angleOffsets;

    /// <summary>Seconds after the burst began.</summary>
    public float delay;
    public bool isShooted;
    public double shootTime;
}
