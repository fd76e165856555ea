using System.Numerics;
using System.Runtime.InteropServices;

namespace ROzuredura.Engine.Models;

/// <summary>Which colour of the figure a surface takes.</summary>
internal enum Paint { Body, Belly, Accent, Bone, Dark, White, Blush, Iris, Metal }

/// <summary>What moves with what. The shader knows how.</summary>
internal enum Part { Trunk, Head, LeftWing, RightWing, Tail, LeftLeg, RightLeg, Eye }

/// <summary>`Swing` says how far out on its part a vertex lies: what is farther out follows later.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct MeshVertex
{
    public Vector3 Position, Normal;
    public float Paint, Part, Swing, Light;
}
