using System.Numerics;
using System.Runtime.InteropServices;

namespace ROzuredura.Engine.Painting;

/// <summary>Texture coordinates count u, v and the atlas page; the colour is premultiplied.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct QuadVertex(Vector3 position, Vector2 uv, float page, uint color)
{
    public Vector3 Position = position;
    public Vector2 Uv = uv;
    public float Page = page;
    public uint Color = color;
}
