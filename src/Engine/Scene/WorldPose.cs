using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>Where an object stands in the world, with all that is above it.</summary>
internal sealed class WorldPose
{
    public Vector3 Position, Scale;
    public Quaternion Rotation;
    public bool IsKnown;

    public void Set(Vector3 position, Quaternion rotation, Vector3 scale) => (Position, Rotation, Scale, IsKnown) = (position, rotation, scale, true);

    public void Set(WorldPose above, Vector3 position, Quaternion rotation, Vector3 scale) =>
        Set(above.ToWorld(position), above.Rotation * rotation, above.Scale * scale);

    public Vector3 ToWorld(Vector3 local) => Position + Vector3.Transform(local * Scale, Rotation);

    public Vector3 ToLocal(Vector3 world) => Divide(Vector3.Transform(world - Position, Quaternion.Inverse(Rotation)), Scale);

    /// <summary>What has been flattened has no inner places: they are all 0.</summary>
    public static Vector3 Divide(Vector3 value, Vector3 by) => new(Divide(value.X, by.X), Divide(value.Y, by.Y), Divide(value.Z, by.Z));

    private static float Divide(float value, float by) => by == 0 ? 0 : value / by;
}
