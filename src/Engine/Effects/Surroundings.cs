using System.Numerics;
using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine.Effects;

/// <summary>What a broad window shows beside a screen that covers the world: the place where the player was, far away and at dusk.</summary>
internal sealed class Surroundings
{
    /// <summary>So few pixels are all that remains of something out of focus.</summary>
    private const int Width = 96, Height = 60;

    private readonly IGpu _gpu;
    private readonly uint _soften, _show, _mesh;
    private readonly int _softenStep, _showStep;
    private RenderTarget _caught;

    public Surroundings(IGpu gpu)
    {
        _gpu = gpu;
        (_soften, _softenStep) = CreateShader("SOFTEN");
        (_show, _showStep) = CreateShader("");
        uint vertices = gpu.CreateBuffer();
        gpu.Fill<float>(vertices, [-1, 1, 1, 1, 1, -1, -1, -1]);
        _mesh = gpu.CreateMesh(vertices, [new(2)], 0, [], QuadIndices.CreateBuffer(gpu));
    }

    /// <summary>To be called while the target still holds the last picture of the world.</summary>
    public void Catch(in RenderTarget world)
    {
        if (_caught.Width == 0) _caught = _gpu.CreateTarget(Width, Height, 1, hasDepth: false);
        RenderTarget plain = _gpu.CreateTarget(world.Width, world.Height, 1, hasDepth: false);
        _gpu.Copy(world, plain);
        _gpu.BeginTarget(_caught);
        _gpu.SetViewport(0, 0, Width, Height);
        Draw(_soften, _softenStep, plain.Texture, new(0.25f / Width, 0.25f / Height, 0, 0));
        _gpu.DeleteTarget(plain);
    }

    /// <summary>Beside a picture of this size in the middle of the target that is being drawn.</summary>
    public void Draw(int width, int height, int margin)
    {
        if (_caught.Width == 0) return;
        float breadth = width + margin * 2;
        _gpu.SetViewport(-margin, 0, width + margin * 2, height);
        foreach (int left in (ReadOnlySpan<int>)[-margin, width])
        {
            _gpu.SetClip(left, 0, margin, height);
            Draw(_show, _showStep, _caught.Texture, new(1f / Width, 1f / Height, width / breadth / 2, 0));
        }
        _gpu.ClearClip();
    }

    private void Draw(uint shader, int step, uint texture, Vector4 value)
    {
        _gpu.SetState(Blending.None, DepthUse.None, Culling.None);
        _gpu.UseShader(shader);
        _gpu.Set(step, value);
        _gpu.BindTexture(0, texture);
        _gpu.DrawQuads(_mesh, 0, 1);
    }

    private (uint Shader, int Step) CreateShader(string define)
    {
        uint shader = _gpu.CreateShader(ShaderText.Read("Aside.vert"), ShaderText.Read("Aside.frag", define));
        return (shader, _gpu.FindUniform(shader, "uStep"));
    }
}
