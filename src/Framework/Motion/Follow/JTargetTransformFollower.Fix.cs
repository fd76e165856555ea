/*
 * Pins chosen axes of the follower's position and rotation to fixed values after it has followed
 * its target; the other axes keep what following gave them. Play and ManualUpdate pin both at once
 * through Fix(), while the two frame steps call Fix(p_IsLate), and each pinning acts in the step
 * that its LateUpdate flag names.
 */
namespace ROzuredura;

public sealed partial class JTargetTransformFollower
{
    public bool use_FixPosition;
    public bool use_FixPosition_ByLocal;
    public bool fixXPosition, fixYPosition, fixZPosition;
    public float fixXPositionValue, fixYPositionValue, fixZPositionValue;
    public bool use_FixPosition_LateUpdate;

    public bool use_FixRotation;
    public bool fixXRotation, fixYRotation, fixZRotation;
    public float fixXRotationValue, fixYRotationValue, fixZRotationValue;
    public bool use_FixRotation_LateUpdate;

    private void Fix()
    {
        if (use_FixPosition) Fix_Position();
        if (use_FixRotation) Fix_Rotation();
    }

    private void Fix(bool p_IsLate)
    {
        if (use_FixPosition && use_FixPosition_LateUpdate == p_IsLate) Fix_Position();
        if (use_FixRotation && use_FixRotation_LateUpdate == p_IsLate) Fix_Rotation();
    }

    private void Fix_Position()
    {
        // By local, the values count from the parent, otherwise from the world.
        if (use_FixPosition_ByLocal) Node.LocalPosition = Fixed(Node.LocalPosition);
        else Node.Position = Fixed(Node.Position);
    }

    private Vector3 Fixed(Vector3 p_Position) => new(
        fixXPosition ? fixXPositionValue : p_Position.X,
        fixYPosition ? fixYPositionValue : p_Position.Y,
        fixZPosition ? fixZPositionValue : p_Position.Z);

    /// <summary>
    /// Works on the world rotation in degrees, even when the follower turns by localRotation.
    /// </summary>
    private void Fix_Rotation()
    {
        Vector3 degrees = Turn.ToDegrees(Node.Rotation);
        Node.Rotation = Turn.FromDegrees(new(
            fixXRotation ? fixXRotationValue : degrees.X,
            fixYRotation ? fixYRotationValue : degrees.Y,
            fixZRotation ? fixZRotationValue : degrees.Z));
    }
}
