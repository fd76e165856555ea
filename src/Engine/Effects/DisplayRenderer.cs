using System.Numerics;
using ROzuredura.Engine.Desktop;
using ROzuredura.Engine.Painting;

namespace ROzuredura.Engine.Effects;

/// <summary>Draws what the cameras see and what the canvases paint, in their order.</summary>
internal sealed class DisplayRenderer : IDisposable
{
    private static readonly Color Behind = Color.Of(0x1A1233);

    private readonly IGpu _gpu;
    private readonly Atlas _atlas = new();
    private readonly Painter _painter;
    private readonly QuadRenderer _quads;
    private readonly WorldRenderer _world;
    private readonly int _samples;
    private RenderTarget _target;

    public DisplayRenderer(IGpu gpu, int samples)
    {
        _gpu = gpu;
        _samples = samples;
        _painter = new Painter(_atlas);
        _quads = new QuadRenderer(gpu, _atlas);
        _world = new WorldRenderer(gpu);
    }

    public void Draw(Display display)
    {
        (int width, int height) = ((int)display.Size.X, (int)display.Size.Y);
        BeginPicture(width, height);
        _atlas.MakeRoom();
        foreach (Camera camera in display.Cameras) _world.Draw(display, camera);
        _gpu.SetViewport(0, 0, width, height);
        foreach (ICanvasPainter canvas in display.Canvases) canvas.Paint(_painter);
        DrawPainted(width, height);
        if (_samples > 1) _gpu.CopyToWindow(_target);
    }

    public void Dispose()
    {
        if (_samples > 1 && _target.Width > 0) _gpu.DeleteTarget(_target);
        _atlas.Dispose();
    }

    private void BeginPicture(int width, int height)
    {
        if (_samples > 1 && (_target.Width, _target.Height) != (width, height))
        {
            if (_target.Width > 0) _gpu.DeleteTarget(_target);
            _target = _gpu.CreateTarget(width, height, _samples, hasDepth: true);
        }
        _gpu.BeginTarget(_target);
        _gpu.ClearClip();
        _gpu.SetViewport(0, 0, width, height);
        _gpu.Clear(Behind);
    }

    private void DrawPainted(int width, int height)
    {
        _quads.Upload(_painter.Batch.Vertices);
        _gpu.SetState(Blending.Premultiplied, DepthUse.None, Culling.None);
        _quads.Begin(Matrix4x4.CreateOrthographicOffCenter(0, width, 0, height, -1, 1));
        foreach (ref readonly PaintStep step in _painter.Batch.Steps)
        {
            _gpu.SetClip((int)step.Clip.X, (int)step.Clip.Y, (int)step.Clip.Z, (int)step.Clip.W);
            _quads.Draw(step.First, step.Count);
        }
        _gpu.ClearClip();
        _painter.Batch.Clear();
    }
}
