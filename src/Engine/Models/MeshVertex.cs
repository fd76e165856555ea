using System.Numerics;
using System.Runtime.InteropServices;

namespace ROzuredura.Engine.Models;

/// <summary>Which colour of the figure a surface takes.</summary>
internal enum Paint { Body, Belly, Accent, Bone, Dark, White, Blush, Iris, Metal, Mouth, Shell, Skin }

/// <summary>What moves with what. The shader knows how.</summary>
internal enum Part { Trunk, Head, LeftWing, RightWing, Tail, LeftLeg, RightLeg, Eye, Jaw, Aloft, Wheel }

/// <summary>
/// `Swing` says how far out on its part a vertex lies: what is farther out follows later. On a neck it tells how little
/// of the head's movement arrives; a wheel turns about the middle line at that height.
/// `Tone` mixes in the belly's colour, on bodies with a sharp border; `Along` is the place between tail and head.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
internal struct MeshVertex
{
    public Vector3 Position, Normal;
    public float Paint, Part, Swing, Light, Tone, Along;
}
