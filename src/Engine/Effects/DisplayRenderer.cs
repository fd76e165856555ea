using System.Numerics;
using ROzuredura.Engine.Desktop;
using ROzuredura.Engine.Painting;

namespace ROzuredura.Engine.Effects;

/// <summary>Draws what the cameras see and what the canvases paint, in their order.</summary>
internal sealed class DisplayRenderer : IDisposable
{
    /// <summary>
    /// The world of a thrifty picture has so many pixels from top to bottom, or this part of the window's. Brought to size smoothly it looks
    /// the same, softer at its edges. The interface keeps all its pixels.
    /// </summary>
    private const float EnoughHeight = 960, SmallestWorld = 0.75f;

    /// <summary>So many pixels away smoothed edges look for neighbours.</summary>
    private const int SmoothReach = 4;

    /// <summary>Seconds after a touch in which nobody misses an answer.</summary>
    private const double LongestHold = 0.12;

    private static readonly Color Behind = Color.Of(0x1A1233);

    /// <summary>Figures in an interface look the same wherever the battle is.</summary>
    private static readonly WorldLight IndoorLight = new();

    private readonly IGpu _gpu;
    private readonly Atlas _atlas;
    private readonly Painter _painter;
    private readonly PictureRenderer _flat, _smooth;
    private readonly QuadRenderer _quads;
    private readonly WorldRenderer _world;
    private readonly Surroundings _surroundings;
    private readonly Forethought _forethought = new();
    private readonly bool _isThrifty;
    private EngineLog? _log;
    private float _worldScale = 1;
    private RenderTarget _target, _smaller, _sheet;
    private bool _hasWorldAside, _isSmaller;
    private double _holdEnd;

    /// <param name="isThrifty">Saves pixels where no graphics card draws them.</param>
    /// <param name="isPatient">Waits for whatever is still being painted.</param>
    public DisplayRenderer(IGpu gpu, bool isThrifty = false, bool isPatient = false)
    {
        _gpu = gpu;
        _isThrifty = isThrifty;
        _atlas = new Atlas { IsPatient = isPatient, Failed = fault => _log?.Exception(nameof(Atlas), fault) };
        _painter = new Painter(_atlas);
        _flat = new PictureRenderer(gpu);
        _smooth = new PictureRenderer(gpu, "Smooth.frag");
        _quads = new QuadRenderer(gpu, _atlas);
        _world = new WorldRenderer(gpu, _atlas, _quads, _flat);
        _surroundings = new Surroundings(gpu);
    }

    /// <summary>The last picture lacks parts of a new screen, which are about to come.</summary>
    public bool IsHeldBack { get; private set; }

    /// <summary>Parts of the last picture are still being painted or sculpted.</summary>
    public bool HasGaps => _atlas.HasGaps || _world.HasGaps;

    /// <summary>All that somebody expects to see soon is painted.</summary>
    public bool IsPrepared => _forethought.IsDone;

    public void Draw(Stage stage)
    {
        _log = stage.Log;
        Display display = stage.Display;
        Vector2 size = display.Size;
        BeginPicture((int)size.X, (int)size.Y, display.Margin, display.Margin > 0 && WorldRenderer.GoesOnAside(display));
        _atlas.MakeRoom();
        _forethought.Advance(display.ExpectedPictures, stage.Canvases.PixelsPerUnit);
        display.Sort();
        _world.Prepare(display);
        int canvas = 0;
        for (int i = 0; i < display.Cameras.Count; i++)
        {
            Camera camera = display.Cameras[i];
            if (PaintCanvases(display, ref canvas, camera.Order)) DrawPainted(size, display.Margin);
            if (_worldScale < 1 && !_isSmaller && WorldRenderer.FillsPicture(display, camera)) BeginSmaller();
            _world.Draw(stage, camera, _isSmaller ? _smaller : _target, _isSmaller ? _worldScale : 1);
        }
        if (PaintCanvases(display, ref canvas, int.MaxValue)) DrawPainted(size, display.Margin);
        EndSmaller();
        ShowInWindow();
        if (display.IsNewScreen) _holdEnd = stage.Time.Real + LongestHold;
        display.IsNewScreen = false;
        IsHeldBack = HasGaps && stage.Time.Real < _holdEnd;
        if (!IsHeldBack) _holdEnd = 0;
    }

    public void Dispose()
    {
        Drop(_target);
        Drop(_smaller);
        Drop(_sheet);
        _atlas.Dispose();
    }

    /// <summary>A camera is drawn before the canvases of its own order.</summary>
    private bool PaintCanvases(Display display, ref int next, int end)
    {
        int first = next;
        for (; next < display.Canvases.Count && display.Canvases[next].Order < end; next++) display.Canvases[next].Paint(_painter);
        return next > first;
    }

    /// <summary>From a camera with ground, which covers whatever was there, until something of the interface comes.</summary>
    private void BeginSmaller()
    {
        _isSmaller = true;
        FitTarget(ref _smaller, Scaled(_target.Width), Scaled(_target.Height), Scaled(_target.Margin));
        _gpu.BeginTarget(_smaller);
        _gpu.Clear(Behind);

        int Scaled(int pixels) => (int)MathF.Round(pixels * _worldScale);
    }

    private void EndSmaller()
    {
        if (!_isSmaller) return;
        _isSmaller = false;
        _gpu.BeginTarget(_target);
        _gpu.SetViewport(-_target.Margin, 0, _target.Width, _target.Height);
        _flat.Draw(_smaller.Texture, new(0, 0, 1, 1), new(0, 0, 1, 1), Blending.None);
    }

    private void BeginPicture(int width, int height, int margin, bool hasWorldAside)
    {
        if (FitTarget(ref _target, width + margin * 2, height, margin)) _hasWorldAside = false;
        if (_isThrifty) _worldScale = Math.Clamp(EnoughHeight / height, SmallestWorld, 1);
        if (_hasWorldAside && !hasWorldAside && margin > 0) _surroundings.Catch(_target);
        _hasWorldAside = hasWorldAside;
        _gpu.BeginTarget(_target);
        _gpu.ClearClip();
        _gpu.Clear(Behind);
        if (margin > 0 && !hasWorldAside) _surroundings.Draw(width, height, margin);
        _gpu.SetViewport(0, 0, width, height);
    }

    /// <summary>Software renderers draw a picture much faster than they copy one that they must turn upside down for a window.</summary>
    private void ShowInWindow()
    {
        if (_target.Texture == 0)
        {
            _gpu.CopyToWindow(_target);
            return;
        }
        _gpu.BeginTarget(default);
        _gpu.SetViewport(-_target.Margin, 0, _target.Width, _target.Height);
        _flat.Draw(_target.Texture, new(0, 0, 1, 1), new(0, 0, 1, 1), Blending.None);
    }

    /// <summary>True if it had to be made anew.</summary>
    private bool FitTarget(ref RenderTarget target, int width, int height, int margin)
    {
        if ((target.Width, target.Height, target.Margin) == (width, height, margin)) return false;
        Drop(target);
        target = _gpu.CreateTarget(width, height, _isThrifty ? 1 : 4, hasDepth: true) with { Margin = margin };
        return true;
    }

    private void Drop(in RenderTarget target)
    {
        if (target.Width > 0) _gpu.DeleteTarget(target);
    }

    private void DrawPainted(Vector2 size, int margin)
    {
        EndSmaller();
        _quads.Upload(_painter.Batch.Vertices);
        bool isReady = false;
        foreach (ref readonly PaintStep step in _painter.Batch.Steps)
        {
            if (step.View is { } view)
            {
                DrawFigure(view, step.Area, step.Clip);
                isReady = false;
                continue;
            }
            if (!isReady) BeginQuads(size, margin);
            isReady = true;
            _gpu.SetClip((int)step.Clip.X, (int)step.Clip.Y, (int)step.Clip.Z, (int)step.Clip.W);
            _quads.SetMask(step.Mask.MovedBy(_target.Margin));
            _quads.Draw(step.Page, step.First, step.Count);
        }
        _gpu.ClearClip();
        _painter.Batch.Clear();
    }

    /// <summary>Whoever stands in an interface is looked at closely, so he gets smooth edges also in a thrifty picture.</summary>
    private void DrawFigure(IPaintedView view, Vector4 area, Vector4 clip)
    {
        if (!_isThrifty)
        {
            _world.Draw(view, area, clip, IndoorLight);
            return;
        }
        FitTarget(ref _sheet, _target.Width, _target.Height, _target.Margin);
        _gpu.BeginTarget(_sheet);
        Vector2 low = Vector2.Max(new(area.X, area.Y), new(clip.X, clip.Y));
        Vector2 size = Vector2.Min(new(area.X + area.Z, area.Y + area.W), new(clip.X + clip.Z, clip.Y + clip.W)) - low;
        _gpu.SetClip((int)low.X - SmoothReach, (int)low.Y - SmoothReach, (int)size.X + SmoothReach * 2, (int)size.Y + SmoothReach * 2);
        _gpu.Clear(default);
        _world.Draw(view, area, new(low, size.X, size.Y), IndoorLight);
        _gpu.BeginTarget(_target);
        _gpu.SetViewport(-_target.Margin, 0, _target.Width, _target.Height);
        _smooth.Draw(_sheet.Texture, new(0, 0, 1, 1), new(0, 0, 1, 1), Blending.Premultiplied);
    }

    private void BeginQuads(Vector2 size, int margin)
    {
        _gpu.SetViewport(-margin, 0, (int)size.X + margin * 2, (int)size.Y);
        _gpu.SetState(Blending.Premultiplied, DepthUse.None, Culling.None);
        _quads.Begin(Matrix4x4.CreateOrthographicOffCenter(-margin, size.X + margin, 0, size.Y, -1, 1));
    }
}
