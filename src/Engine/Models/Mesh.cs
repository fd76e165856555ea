using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>The points about which the parts of a figure turn. Those of wings and eyes are the right ones; the left ones mirror them.</summary>
internal readonly record struct Joints(Vector3 Neck, Vector3 Shoulder, Vector3 Tail, Vector3 Eye)
{
    /// <summary>How far forward the hinge of the mouth lies.</summary>
    public float Jaw { get; init; }

    /// <summary>From the middle of an open eye to its lid.</summary>
    public float EyeHeight { get; init; } = 0.125f;
}

/// <summary>What lies within this ellipsoid of a body's surface shows the belly's colour: a border that no triangle can break.</summary>
internal readonly record struct BellyPatch(Vector3 Middle, Vector3 Radius);

/// <summary>Triangles in left-handed space. The first indices make the silhouette: outlines and shadows need only those.</summary>
internal sealed record Mesh(MeshVertex[] Vertices, ushort[] Indices, int SilhouetteCount, Joints Joints)
{
    /// <summary>From the ground to the top of the head, horns left out.</summary>
    public float Height { get; init; } = 1;

    /// <summary>Two at most.</summary>
    public BellyPatch[] Patches { get; init; } = [];

    /// <summary>Without wings and tail.</summary>
    public float Width { get; init; } = 1;
}
