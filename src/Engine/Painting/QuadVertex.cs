/*
 * Lays out one corner of a quad in 24 bytes: position at 0, Uv at 12, colour at 20.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace ROzuredura.Engine.Painting;

/// <summary>The colour is premultiplied.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct QuadVertex(Vector3 position, Vector2 uv, uint color)
{
    public Vector3 Position = position;
    public Vector2 Uv = uv;
    public uint Color = color;
}
