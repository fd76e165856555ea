using System.Numerics;
using ROzuredura.Engine.Desktop;
using ROzuredura.Engine.Painting;

namespace ROzuredura.Engine.Effects;

/// <summary>Draws what the cameras see and what the canvases paint, in their order.</summary>
internal sealed class DisplayRenderer : IDisposable
{
    private static readonly Color Behind = Color.Of(0x1A1233);

    /// <summary>Figures in an interface look the same wherever the battle is.</summary>
    private static readonly WorldLight IndoorLight = new();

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
        _world = new WorldRenderer(gpu, _atlas, _quads);
    }

    public void Draw(Stage stage)
    {
        Display display = stage.Display;
        Vector2 size = display.Size;
        BeginPicture((int)size.X, (int)size.Y, display.Margin);
        _world.BeginPicture();
        _atlas.MakeRoom();
        display.Sort();
        _world.Prepare(display);
        int canvas = 0;
        for (int i = 0; i < display.Cameras.Count; i++)
        {
            Camera camera = display.Cameras[i];
            if (PaintCanvases(display, ref canvas, camera.Order)) DrawPainted(size);
            _world.Draw(stage, camera, _target);
        }
        if (PaintCanvases(display, ref canvas, int.MaxValue)) DrawPainted(size);
        if (!HasTarget(display.Margin)) return;
        _gpu.BeginTarget(default);
        _gpu.Clear(Behind);
        _gpu.CopyToWindow(_target);
    }

    public void Dispose()
    {
        DropTarget();
        _atlas.Dispose();
    }

    /// <summary>A camera is drawn before the canvases of its own order.</summary>
    private bool PaintCanvases(Display display, ref int next, int end)
    {
        int first = next;
        for (; next < display.Canvases.Count && display.Canvases[next].Order < end; next++) display.Canvases[next].Paint(_painter);
        return next > first;
    }

    /// <summary>Beside the picture the world stays as it was last seen while a screen covers it; a window alone would forget it.</summary>
    private bool HasTarget(int margin) => _samples > 1 || margin > 0;

    private void BeginPicture(int width, int height, int margin)
    {
        if (HasTarget(margin)) FitTarget(width + margin * 2, height, margin);
        else DropTarget();
        _gpu.BeginTarget(_target);
        _gpu.SetViewport(0, 0, width, height);
        if (margin > 0) _gpu.SetClip(0, 0, width, height);
        else _gpu.ClearClip();
        _gpu.Clear(Behind);
        _gpu.ClearClip();
    }

    private void FitTarget(int width, int height, int margin)
    {
        if ((_target.Width, _target.Height, _target.Margin) == (width, height, margin)) return;
        DropTarget();
        _target = _gpu.CreateTarget(width, height, _samples, hasDepth: true) with { Margin = margin };
        _gpu.BeginTarget(_target);
        _gpu.ClearClip();
        _gpu.Clear(Behind);
    }

    private void DropTarget()
    {
        if (_target.Width > 0) _gpu.DeleteTarget(_target);
        _target = default;
    }

    private void DrawPainted(Vector2 size)
    {
        _quads.Upload(_painter.Batch.Vertices);
        bool isReady = false;
        foreach (ref readonly PaintStep step in _painter.Batch.Steps)
        {
            if (step.View is { } view)
            {
                _world.Draw(view, step.Area, step.Clip, IndoorLight);
                isReady = false;
                continue;
            }
            if (!isReady) BeginQuads(size);
            isReady = true;
            _gpu.SetClip((int)step.Clip.X, (int)step.Clip.Y, (int)step.Clip.Z, (int)step.Clip.W);
            _quads.SetMask(step.Mask.MovedBy(_target.Margin));
            _quads.Draw(step.First, step.Count);
        }
        _gpu.ClearClip();
        _painter.Batch.Clear();
    }

    private void BeginQuads(Vector2 size)
    {
        _gpu.SetViewport(0, 0, (int)size.X, (int)size.Y);
        _gpu.SetState(Blending.Premultiplied, DepthUse.None, Culling.None);
        _quads.Begin(Matrix4x4.CreateOrthographicOffCenter(0, size.X, 0, size.Y, -1, 1));
    }
}
