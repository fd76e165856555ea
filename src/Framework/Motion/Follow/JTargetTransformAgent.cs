namespace ROzuredura;

/// <summary>The pose of a target as its followers see it. It outlives the target and then stays as it was.</summary>
public sealed class JTargetTransformAgent(JTargetTransform p_JTargetTransform)
{
    public JTargetTransform? JTargetTransform { get; set; } = p_JTargetTransform;
    public Vector3 Position { get; set; }
    public Quaternion Rotation { get; set; } = Quaternion.Identity;
    public Quaternion LocalRotation { get; set; } = Quaternion.Identity;

    /// <summary>How many hold it: a target goes on refreshing it while anybody does.</summary>
    internal int UserCount { get; set; }

    public void Refresh_JTargetTransform() => JTargetTransform?.Refresh();
}
