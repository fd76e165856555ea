using System.Numerics;
using System.Runtime.InteropServices;
using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine.Models;

/// <summary>What the shader is told about one figure.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct FigureInstance
{
    public static readonly VertexField[] Fields = [.. Enumerable.Repeat(new VertexField(4), 10)];

    public Vector4 RowX, RowY, RowZ, Wings, Limbs, Face, Light, Body, Belly, Accent;

    public void SetPlace(in Matrix4x4 place)
    {
        RowX = new(place.M11, place.M21, place.M31, place.M41);
        RowY = new(place.M12, place.M22, place.M32, place.M42);
        RowZ = new(place.M13, place.M23, place.M33, place.M43);
    }

    /// <param name="mouth">How far it is open.</param>
    /// <param name="arch">Closed eyes that smile are arched.</param>
    /// <param name="hover">Where what hovers about the figure has come to.</param>
    public void SetLife(float mouth, float arch, float hover) => (Body.W, Belly.W, Accent.W) = (mouth, arch, hover);

    public void SetColors(ModelLook look, Vector3 tint) => SetColors(look, tint, tint, tint);

    /// <param name="body">Tints the look's own colour, as the others do.</param>
    public void SetColors(ModelLook look, Vector3 body, Vector3 belly, Vector3 accent)
    {
        Body = new(look.Body.Rgb * body, Body.W);
        Belly = new(look.Belly.Rgb * belly, Belly.W);
        Accent = new(look.Accent.Rgb * accent, Accent.W);
    }
}
