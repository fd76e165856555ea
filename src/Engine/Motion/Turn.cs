using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>Rotations as game code thinks of them: where to look, how far to turn, degrees about the axes.</summary>
public static class Turn
{
    private const float Degree = MathF.PI / 180;

    /// <summary>Looks along a direction with the head up. Without a direction nothing is turned.</summary>
    public static Quaternion Look(Vector3 forward) => Look(forward, Vector3.UnitY);

    public static Quaternion Look(Vector3 forward, Vector3 up)
    {
        if (forward.LengthSquared() < 1e-14f) return Quaternion.Identity;
        forward = Vector3.Normalize(forward);
        Vector3 right = Vector3.Cross(up, forward);
        right = right.LengthSquared() < 1e-10f ? Vector3.UnitX : Vector3.Normalize(right);
        up = Vector3.Cross(forward, right);
        return Quaternion.CreateFromRotationMatrix(new(
            right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, forward.X, forward.Y, forward.Z, 0, 0, 0, 0, 1));
    }

    /// <summary>Turns from one rotation to another, but no further than some degrees.</summary>
    public static Quaternion Toward(Quaternion from, Quaternion to, float maxDegrees)
    {
        float angle = Angle(from, to);
        return angle <= maxDegrees ? to : Quaternion.Slerp(from, to, maxDegrees / angle);
    }

    /// <summary>Turns a direction toward another one, but no further than some radians. It keeps its length.</summary>
    /// <param name="beyond">Turns on when it has passed the other one.</param>
    public static Vector3 Toward(Vector3 from, Vector3 to, float maxRadians, bool beyond = false)
    {
        Vector3 axis = Vector3.Cross(from, to);
        float angle = MathF.Atan2(axis.Length(), Vector3.Dot(from, to));
        if (angle < 1e-6f) return from;
        if (axis.LengthSquared() < 1e-12f) axis = Vector3.Cross(from, MathF.Abs(from.Y) < MathF.Abs(from.X) ? Vector3.UnitY : Vector3.UnitX);
        return Vector3.Transform(from, Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), beyond ? maxRadians : Math.Min(angle, maxRadians)));
    }

    /// <summary>The degrees between two rotations.</summary>
    public static float Angle(Quaternion from, Quaternion to) =>
        2 * MathF.Acos(Math.Min(1, MathF.Abs(Quaternion.Dot(from, to)))) / Degree;

    /// <summary>Degrees about x, y and z; the turn about z comes first, the one about y last.</summary>
    public static Quaternion FromDegrees(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * Degree, degrees.X * Degree, degrees.Z * Degree);

    public static Vector3 ToDegrees(Quaternion rotation)
    {
        Vector3 forward = Vector3.Transform(Vector3.UnitZ, rotation);
        float pitch = MathF.Asin(Math.Clamp(-forward.Y, -1, 1));
        float yaw = MathF.Abs(forward.Y) > 0.99999f ? 0 : MathF.Atan2(forward.X, forward.Z);
        Quaternion rest = Quaternion.Inverse(Quaternion.CreateFromYawPitchRoll(yaw, pitch, 0)) * rotation;
        return new Vector3(pitch, yaw, 2 * MathF.Atan2(rest.Z, rest.W)) / Degree;
    }
}
