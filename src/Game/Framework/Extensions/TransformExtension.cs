namespace ROzuredura;

public static class TransformExtension
{
    private const float Degree = MathF.PI / 180;

    /// <summary>From degrees about x, y and z; the turn about z comes first, the one about y last.</summary>
    public static Quaternion ToQuaternion(this Vector3 p_EulerAngles) =>
        Quaternion.CreateFromYawPitchRoll(p_EulerAngles.Y * Degree, p_EulerAngles.X * Degree, p_EulerAngles.Z * Degree);

    public static void TranslateTargetForward(this Node p_Transform, Node p_LookAtTransform, float p_Distance) =>
        p_Transform.Position = p_LookAtTransform.Position + p_LookAtTransform.Forward * p_Distance;

    /// <summary>Turns its back on the point.</summary>
    public static void LookAtReverse(this Node p_Transform, Vector3 p_LookAtPosition)
    {
        Vector3 forward = p_Transform.Position - p_LookAtPosition;
        if (forward == Vector3.Zero) return;
        forward = Vector3.Normalize(forward);
        float yaw = MathF.Atan2(forward.X, forward.Z), pitch = -MathF.Asin(Math.Clamp(forward.Y, -1, 1));
        p_Transform.Rotation = Quaternion.CreateFromYawPitchRoll(yaw, pitch, 0);
    }

    /// <summary>Where the one stands, as a local position for the other.</summary>
    public static Vector3 LocalToLocalPosition(this Node p_From, Node p_To) => p_To.Parent == null ? p_To.Position : p_To.Parent.ToLocal(p_From.Position);
}
