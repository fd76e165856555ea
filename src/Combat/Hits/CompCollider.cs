namespace ROzuredura;

/// <summary>A sphere that shots can touch.</summary>
public class CompCollider : Component
{
    /// <summary>The middle of the sphere; its own object unless a template says otherwise.</summary>
    public Node targetTransform = null!;
    public float radius = 0.5f;

    /// <summary>The part of the radius at which hits show their effects.</summary>
    public float innerRadius = 0.5f;

    /// <summary>Where shots and parts meet, and how large the sphere is there.</summary>
    public Vector3 Position { get; protected set; }

    public float convertedRadius { get; protected set; }

    public virtual bool IsInValidArea => true;

    protected override void WhenAuthored() => targetTransform ??= Node;

    public virtual void ManaualUpdate() => (Position, convertedRadius) = (targetTransform.Position, radius);
}
