/*
 * Copies position and rotation of a target in the late frame, axis by axis; Pick keeps the node's
 * own value on an axis that is not chosen.
 */
namespace ROzuredura;

/// <summary>Takes the place and the turn of another object, on chosen axes.</summary>
public sealed class CompSyncTransform : Component
{
    public Node? target;
    public BoolVector3 syncPosition, syncRotation;

    protected override void EachLateFrame()
    {
        if (!target.Exists()) return;
        Node.Position = Pick(syncPosition, target.Position, Node.Position);
        // Without a chosen axis the rotation is spared the way through degrees and back.
        if (syncRotation != BoolVector3.False)
            Node.Rotation = Turn.FromDegrees(Pick(syncRotation, Turn.ToDegrees(target.Rotation), Turn.ToDegrees(Node.Rotation)));
    }

    private static Vector3 Pick(BoolVector3 p_Axes, Vector3 p_Target, Vector3 p_Own) =>
        new(p_Axes.x ? p_Target.X : p_Own.X, p_Axes.y ? p_Target.Y : p_Own.Y, p_Axes.z ? p_Target.Z : p_Own.Z);
}
