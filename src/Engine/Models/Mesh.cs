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

    /// <summary>Wings beat too fast to be aimed at, and halos are air.</summary>
    public bool IsMetBy(Vector3 eye, Vector3 direction)
    {
        for (int i = 0; i < SilhouetteCount; i += 3)
        {
            ref readonly MeshVertex first = ref Vertices[Indices[i]];
            if ((Part)first.Part is Part.LeftWing or Part.RightWing or Part.Aloft) continue;
            Vector3 side = Vertices[Indices[i + 1]].Position - first.Position, other = Vertices[Indices[i + 2]].Position - first.Position;
            Vector3 across = Vector3.Cross(direction, other), way = eye - first.Position;
            float area = Vector3.Dot(side, across), u = Vector3.Dot(way, across) / area;
            float v = Vector3.Dot(direction, Vector3.Cross(way, side)) / area;
            if (u >= 0 && v >= 0 && u + v <= 1) return true;
        }
        return false;
    }
}
