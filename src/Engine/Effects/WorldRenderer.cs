/*
 * Draws the world for one camera at a time, and figures for interface views. Prepare comes first
 * in a frame: it readies newcomers and gathers the models and pictures that each camera's Draw
 * then filters by layer. Draw collects and uploads figures, shadows, props and quads before it
 * sets the viewport, then paints from the sky forward. The figure renderer is shared with the
 * shadow and ground renderers, so the order of its Begin, Add and Upload calls matters.
 */
using System.Numerics;
using ROzuredura.Engine.Desktop;
using ROzuredura.Engine.Painting;
using ROzuredura.Engine.Scenery;

namespace ROzuredura.Engine.Effects;

/// <summary>Draws what a camera sees of the world.</summary>
internal sealed class WorldRenderer
{
    private readonly IGpu _gpu;
    private readonly QuadRenderer _quads;
    private readonly FigureRenderer _figures;
    private readonly ShadowRenderer _shadows;
    private readonly GroundRenderer _grounds;
    private readonly WorldQuads _pictures;
    private readonly WorldContents _contents = new();

    public WorldRenderer(IGpu gpu, Atlas atlas, QuadRenderer quads, PictureRenderer pictures)
    {
        _gpu = gpu;
        _quads = quads;
        _figures = new FigureRenderer(gpu, atlas.IsPatient);
        _shadows = new ShadowRenderer(gpu, _figures, pictures);
        _grounds = new GroundRenderer(gpu, _figures, pictures, atlas.IsPatient);
        _pictures = new WorldQuads(atlas);
    }

    /// <summary>A figure that stands in an interface is still being sculpted.</summary>
    public bool HasGaps { get; private set; }

    public void Prepare(Display display)
    {
        // Both flags only gather true values while drawing, so they are reset here.
        HasGaps = display.IsPlaceMissing = false;
        if (display.Expected.Count > 0) _grounds.Prepare(display.Expected);
        if (display.Newcomers.Count > 0) _figures.Prepare(display.Newcomers);
        _contents.Gather(display);
    }

    /// <param name="scale">How large the picture is beside the window's.</param>
    public void Draw(Stage stage, Camera camera, in RenderTarget picture, float scale = 1)
    {
        Display display = stage.Display;
        Vector2 min = camera.ViewportMin * display.Size * scale, size = (camera.ViewportMax - camera.ViewportMin) * display.Size * scale;
        Ground? ground = FindGround(display, camera);
        // GoesOnAside asks about all cameras of the display, so a broad camera without ground of
        // its own also gets the margin when another one has it.
        int margin = IsBroad(camera) && GoesOnAside(display) ? picture.Margin : 0;
        Vector2 broad = size with { X = size.X + margin * 2 };
        // The view is widened by the same share as the viewport: a size of 960 with a margin of
        // 120 gives 1200 and a factor of 1.25.
        CameraView view = CameraView.Of(camera, broad, broad.X / size.X) with { Reduction = scale };
        if (ground != null) view = view.Over(ground.Node.Position.Y, ground.Horizon);
        // The camera's own floor wins over the ground's height; NaN stands for no floor and turns
        // shadows off.
        float floor = camera.ShadowFloor ?? ground?.Node.Position.Y ?? float.NaN;

        _figures.Begin();
        foreach ((Model model, int layer) in _contents.Models)
            if (camera.Sees(layer)) _figures.Add(model, view);
        _figures.Upload();
        // The order counts: Catch needs the corners that FindFloor hands out, and is not run when
        // no floor is found.
        bool hasShadows = !float.IsNaN(floor)
            && view.FindFloor(floor, out Vector2 low, out Vector2 high)
            && _shadows.Catch(low, high, floor, display.Light.Sun, picture);
        if (ground != null) _grounds.PlaceProps(ground, view, margin > 0);
        // A second upload, because PlaceProps runs after the first one and the ground renderer
        // works with the same figures.
        _figures.Upload();
        _pictures.Begin(camera.Node);
        // Ground pictures go in first, so this count splits the quads: those before it lie on the
        // ground, the rest are above.
        int onGround = AddPictures(_contents.OnGround, camera);
        AddPictures(_contents.Above, camera);
        if (ground == null && _figures.IsEmpty && _pictures.Count == 0) return;
        _quads.Upload(_pictures.Vertices);

        _gpu.SetViewport((int)min.X - margin, (int)min.Y, (int)broad.X, (int)broad.Y);
        if (ground != null) _grounds.DrawSky(ground, view, stage.Time.Game);
        _gpu.BeginDepth();
        if (ground != null) _grounds.Draw(ground, view, margin > 0);
        display.IsPlaceMissing |= ground != null && !_grounds.IsPainted(ground.Look);
        if (hasShadows) _shadows.Draw(view, display.Light);
        // Marks on the ground are painted without a depth test, after ground and shadows but
        // before the figures. The pictures above come after the figures and are tested against
        // their depth.
        DrawPictures(view, 0, onGround, DepthUse.None);
        _figures.Draw(view, display.Light);
        DrawPictures(view, onGround, _pictures.Count, DepthUse.Test);
        _gpu.EndDepth();
    }

    /// <summary>A broad window shows more of the world beside the picture, but only where there is ground.</summary>
    public static bool GoesOnAside(Display display)
    {
        foreach (Camera camera in display.Cameras)
            if (FillsPicture(display, camera)) return true;
        return false;
    }

    public static bool FillsPicture(Display display, Camera camera) => IsBroad(camera) && FindGround(display, camera) != null;

    /// <summary>A figure in an interface. The rectangles count pixels from the lower left corner.</summary>
    public void Draw(IPaintedView view, Vector4 area, Vector4 clip, WorldLight light)
    {
        _gpu.SetViewport((int)area.X, (int)area.Y, (int)area.Z, (int)area.W);
        _gpu.SetClip((int)clip.X, (int)clip.Y, (int)clip.Z, (int)clip.W);
        _gpu.BeginDepth();
        // The operator |= does not short-circuit, so the view is drawn even when a gap is already
        // known.
        HasGaps |= !view.Draw(_figures, new(area.Z, area.W), light);
        _gpu.EndDepth();
    }

    private static bool IsBroad(Camera camera) => camera.ViewportMin.X <= 0 && camera.ViewportMax.X >= 1;

    /// <summary>
    /// The first ground in the display's order whose layer the camera sees wins; null if there is
    /// none.
    /// </summary>
    private static Ground? FindGround(Display display, Camera camera)
    {
        foreach (Ground ground in display.Grounds)
            if (camera.Sees(ground.Node.Layer)) return ground;
        return null;
    }

    private int AddPictures(List<(IWorldPicture, int)> pictures, Camera camera)
    {
        foreach ((IWorldPicture picture, int layer) in pictures)
            if (camera.Sees(layer)) picture.Draw(_pictures);
        return _pictures.Count;
    }

    private void DrawPictures(in CameraView view, int first, int end, DepthUse depth)
    {
        if (first == end) return;
        _gpu.SetState(Blending.Premultiplied, depth, Culling.None);
        _quads.Begin(view.Matrix);
        foreach (ref readonly PaintStep step in _pictures.Steps)
        {
            (int from, int to) = (Math.Max(first, step.First), Math.Min(end, step.First + step.Count));
            // A step may reach across the split, so only its overlap with the wanted range is
            // drawn: with the split at 7, a step of quads 4 to 9 gives 4 to 6 in the first pass
            // and 7 to 9 in the second.
            if (from < to) _quads.Draw(step.Page, from, to - from);
        }
    }
}
