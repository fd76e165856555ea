using System.Numerics;
using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine.Effects;

/// <summary>Lays pictures flat on the screen, as they are.</summary>
internal sealed class PictureRenderer
{
    private readonly IGpu _gpu;
    private readonly uint _shader, _mesh;
    private readonly int _area, _part;

    public PictureRenderer(IGpu gpu, string look = "Picture.frag")
    {
        _gpu = gpu;
        _shader = gpu.CreateShader(ShaderText.Read("Picture.vert"), ShaderText.Read(look));
        (_area, _part) = (gpu.FindUniform(_shader, "uArea"), gpu.FindUniform(_shader, "uPart"));
        uint vertices = gpu.CreateBuffer();
        gpu.Fill<float>(vertices, [0, 1, 1, 1, 1, 0, 0, 0]);
        _mesh = gpu.CreateMesh(vertices, [new(2)], 0, [], QuadIndices.CreateBuffer(gpu));
    }

    /// <summary>Both rectangles are left, lower edge, width and height: of the viewport that is filled, and of the picture that is seen there.</summary>
    public void Draw(uint picture, Vector4 area, Vector4 part, Blending blending)
    {
        _gpu.SetState(blending, DepthUse.None, Culling.None);
        _gpu.UseShader(_shader);
        _gpu.Set(_area, area);
        _gpu.Set(_part, part);
        _gpu.BindTexture(0, picture);
        _gpu.DrawQuads(_mesh, 0, 1);
    }
}
