using System.Numerics;
using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine.Effects;

/// <summary>Catches the silhouettes of all figures in a small picture and darkens the ground with it.</summary>
internal sealed class ShadowRenderer
{
    /// <summary>Caught twice as large as it is shown, which smooths it for less than several samples would cost.</summary>
    private const int Size = 256, CaughtSize = Size * 2;

    private readonly IGpu _gpu;
    private readonly FigureRenderer _figures;
    private readonly PictureRenderer _pictures;
    private readonly RenderTarget _caught, _soft;
    private readonly uint _shader, _vertices, _mesh;
    private readonly LightUniforms _light;
    private readonly int _tint;

    public ShadowRenderer(IGpu gpu, FigureRenderer figures, PictureRenderer pictures)
    {
        _gpu = gpu;
        _figures = figures;
        _pictures = pictures;
        _caught = gpu.CreateTarget(CaughtSize, CaughtSize, 1, hasDepth: false);
        _soft = gpu.CreateTarget(Size, Size, 1, hasDepth: false);
        _shader = gpu.CreateShader(ShaderText.Read("ShadowFloor.vert"), ShaderText.Read("ShadowFloor.frag"));
        _light = new LightUniforms(gpu, _shader);
        _tint = gpu.FindUniform(_shader, "uTint");
        _vertices = gpu.CreateBuffer();
        _mesh = gpu.CreateMesh(_vertices, [new(3), new(2)], 0, [], QuadIndices.CreateBuffer(gpu));
    }

    /// <summary>To be called before the picture itself is begun. The corners are the ground that the camera sees.</summary>
    public bool Catch(Vector2 min, Vector2 max, float ground, Vector3 sun, in RenderTarget picture)
    {
        if (_figures.IsEmpty) return false;
        _gpu.BeginTarget(_caught);
        _gpu.SetViewport(0, 0, CaughtSize, CaughtSize);
        _gpu.Clear(new Color(0, 0, 0, 0));
        _gpu.SetState(Blending.None, DepthUse.None, Culling.Back);
        Vector2 scale = new Vector2(2) / (max - min), shift = -(max + min) / (max - min);
        _figures.DrawShadows(new Matrix4x4(scale.X, 0, 0, 0, 0, 0, 0, 0, 0, scale.Y, 0, 0, shift.X, shift.Y, 0, 1), sun, ground);
        _gpu.BeginTarget(_soft);
        _gpu.SetViewport(0, 0, Size, Size);
        _pictures.Draw(_caught.Texture, new(0, 0, 1, 1), new(0, 0, 1, 1), Blending.None);
        _gpu.BeginTarget(picture);
        float height = ground + 0.004f;
        _gpu.Fill<float>(_vertices, [min.X, height, max.Y, 0, 1, max.X, height, max.Y, 1, 1, max.X, height, min.Y, 1, 0, min.X, height, min.Y, 0, 0]);
        return true;
    }

    public void Draw(in CameraView view, WorldLight light)
    {
        _gpu.SetState(Blending.Multiply, DepthUse.None, Culling.None);
        _light.Set(view, light);
        _gpu.Set(_tint, new Vector4(light.Shadow.Rgb, light.Shadow.A));
        _gpu.BindTexture(0, _soft.Texture);
        _gpu.DrawQuads(_mesh, 0, 1);
    }
}
