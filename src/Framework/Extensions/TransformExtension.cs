/*
 * Helpers that place a node ahead of another, climb to the top of a tree, turn a node away from a
 * point and carry a position into another node's space.
 */
namespace ROzuredura;

public static class TransformExtension
{
    /// <summary>
    /// Only the position changes, not the rotation; a negative distance lands behind the other
    /// node.
    /// </summary>
    public static void TranslateTargetForward(this Node p_Transform, Node p_LookAtTransform, float p_Distance) =>
        p_Transform.Position = p_LookAtTransform.Position + p_LookAtTransform.Forward * p_Distance;

    /// <summary>
    /// A node without a parent is its own root.
    /// </summary>
    public static Node Get_Root(this Node p_Transform)
    {
        while (p_Transform.Parent is { } parent) p_Transform = parent;
        return p_Transform;
    }

    /// <summary>Turns its back on the point.</summary>
    public static void LookAtReverse(this Node p_Transform, Vector3 p_LookAtPosition)
    {
        // Runs from the point to the node, so forward leads away from the point. If both coincide
        // there is no direction, and the rotation stays.
        Vector3 forward = p_Transform.Position - p_LookAtPosition;
        if (forward != Vector3.Zero) p_Transform.Rotation = Turn.Look(forward);
    }

    /// <summary>Where the one stands, as a local position for the other.</summary>
    public static Vector3 LocalToLocalPosition(this Node p_From, Node p_To) =>
        p_To.Parent == null ? p_To.Position : p_To.Parent.ToLocal(p_From.Position);
}
