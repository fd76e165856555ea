/*
 * Gathers the figures of one view into batches of instances, so that many models of one shape are
 * drawn by one call. Begin empties the batches, each Add puts one instance into the solid or the
 * fading batch of its figure, and Upload hands on what has been added by then; it therefore comes
 * after the last Add and before DrawShadows and Draw. The batches belong to the Figure objects,
 * while _figures only remembers which of them are in use.
 */
using System.Numerics;
using ROzuredura.Engine.Desktop;
using ROzuredura.Engine.Models;

namespace ROzuredura.Engine.Effects;

/// <summary>Draws all figures of a view, those of one shape together: faces, outlines, and their flat silhouettes for shadows.</summary>
internal sealed class FigureRenderer
{
    private const float OutlineWidth = 1.7f;

    private readonly IGpu _gpu;
    private readonly FigureStore _store;
    private readonly FigureShader _fading, _outline, _shadow;
    /// <summary>
    /// Indexed by the number of a FigureSurface, so its values must run from 0 without gaps. The
    /// name of each value in capitals goes to its shader, so renaming one changes what the shader
    /// is given.
    /// </summary>
    private readonly FigureShader[] _surfaces;
    private readonly int _screen, _shadowView, _shadowSun;
    /// <summary>
    /// Holds each figure that has an instance in either batch, and holds it once.
    /// </summary>
    private readonly List<Figure> _figures = [];

    public FigureRenderer(IGpu gpu, bool isPatient)
    {
        _gpu = gpu;
        _store = new FigureStore(gpu, isPatient);
        _surfaces = [.. Enum.GetNames<FigureSurface>().Select(name => new FigureShader(gpu, "Figure.vert", "Figure.frag", name.ToUpperInvariant()))];
        _fading = new FigureShader(gpu, "Figure.vert", "Figure.frag", "FADING");
        _outline = new FigureShader(gpu, "Outline.vert", "Outline.frag");
        _shadow = new FigureShader(gpu, "Shadow.vert", "Shadow.frag");
        _screen = gpu.FindUniform(_outline.Handle, "uScreen");
        _shadowView = gpu.FindUniform(_shadow.Handle, "uView");
        _shadowSun = gpu.FindUniform(_shadow.Handle, "uSun");
    }

    public bool IsEmpty => _figures.Count == 0;

    public void Begin()
    {
        // The batches must be emptied before the list is. A figure that kept instances would look
        // enlisted to Add and would never come back into the list.
        foreach (Figure figure in _figures)
        {
            figure.Solid.Clear();
            figure.Fading.Clear();
        }
        _figures.Clear();
    }

    public void Add(Model model, in CameraView view)
    {
        if (model.Alpha <= 0 || model.Dissolve >= 1) return;
        // Detail follows the height in pixels: at 100 pixels per unit, a scale of 1.5 and a size
        // of 1 it is chosen for 150.
        FigureDetail detail = FigureStore.DetailFor(view.PixelsPerUnit(model.Node.Position) * model.Node.LossyScale.Y * model.Look.Size);
        // Without a figure from the store the model is left out of this view.
        if (_store.Find(model, detail) is not { } figure) return;
        // Anything short of fully opaque and whole goes to the fading batch, even an alpha of
        // 0.99.
        ref FigureInstance instance = ref Add(figure, isFading: model.Alpha < 1 || model.Dissolve > 0);
        model.Describe(ref instance);
        // Set after Describe, which is given the whole instance and might write over it.
        instance.Face.W = OutlineOf(detail);
    }

    /// <summary>Small figures would drown in a full line.</summary>
    private static float OutlineOf(FigureDetail detail) => detail switch { FigureDetail.Small => 0.62f, FigureDetail.Middle => 0.82f, _ => 1 };

    /// <summary>Things that stand still.</summary>
    public void Add(Figure figure, ModelLook look, in Matrix4x4 place)
    {
        ref FigureInstance instance = ref Add(figure, isFading: false);
        // Whatever the lines below leave untouched is zero.
        instance = default;
        instance.SetPlace(place);
        instance.SetColors(look, Vector3.One);
        instance.Face = new(1, 0, 0, 0.8f);
        instance.Light = new(0, look.Glow, 0, 1);
    }

    /// <summary>
    /// Returns the new slot itself, which the caller has to fill.
    /// </summary>
    public ref FigureInstance Add(Figure figure, bool isFading)
    {
        // Asked before the slot is added: only then do two empty batches mean that the figure is
        // not in the list yet.
        if (figure.Solid.Count + figure.Fading.Count == 0) _figures.Add(figure);
        return ref (isFading ? figure.Fading : figure.Solid).Add();
    }

    public void Prepare(HashSet<ModelLook> newcomers) => _store.Prepare(newcomers);

    public Figure? Find(ModelLook look, FigureDetail detail) => _store.Find(look, detail);

    public void Upload()
    {
        foreach (Figure figure in _figures)
        {
            figure.Solid.Upload();
            figure.Fading.Upload();
        }
    }

    /// <summary>Flattens everything on the ground along the light.</summary>
    public void DrawShadows(in Matrix4x4 view, Vector3 sun, float ground)
    {
        // No blending or depth state is chosen here, so the caller sets it beforehand. Solid and
        // fading instances both cast shadows.
        _gpu.UseShader(_shadow.Handle);
        _gpu.Set(_shadowView, view);
        _gpu.Set(_shadowSun, new Vector4(sun, ground));
        foreach (Figure figure in _figures)
        {
            _shadow.Take(figure);
            if (figure.Solid.Count > 0) figure.Solid.DrawShadow();
            if (figure.Fading.Count > 0) figure.Fading.DrawShadow();
        }
    }

    public void Draw(in CameraView view, WorldLight light)
    {
        _gpu.SetState(Blending.None, DepthUse.TestAndWrite, Culling.Back);
        for (int i = 0; i < _surfaces.Length; i++) DrawSolid((FigureSurface)i, view, light);
        // With front faces culled, only the far side of each silhouette is drawn, and the depth
        // left by the surfaces hides it wherever they lie before it.
        _gpu.SetState(Blending.None, DepthUse.TestAndWrite, Culling.Front);
        BeginOutlines(view, light);
        foreach (Figure figure in _figures) DrawSolid(_outline, figure, figure.Shape.SilhouetteCount);
        // Comes last, because see-through figures blend with the colours already there.
        DrawFading(view, light);
    }

    /// <summary>What is see-through first leaves only its depth, so that nobody looks into it.</summary>
    private void DrawFading(in CameraView view, WorldLight light)
    {
        if (!_figures.Exists(static figure => figure.Fading.Count > 0)) return;
        _fading.Light.Set(view, light);
        // Without this pass an arm before a chest would show the chest through it. With the
        // nearest depth in place, the second pass blends only what lies foremost.
        _gpu.SetState(Blending.None, DepthUse.TestAndWrite, Culling.Back, writesColor: false);
        DrawFaded(_fading, onlySilhouette: false);
        _gpu.SetState(Blending.Premultiplied, DepthUse.Test, Culling.Back);
        DrawFaded(_fading, onlySilhouette: false);
        _gpu.SetState(Blending.Premultiplied, DepthUse.TestAndWrite, Culling.Front);
        BeginOutlines(view, light);
        DrawFaded(_outline, onlySilhouette: true);
    }

    private void BeginOutlines(in CameraView view, WorldLight light)
    {
        _outline.Light.Set(view, light);
        // Lines grow with the picture but never fall below its Reduction: 1.7 pixels at a height
        // of 1280, 3.4 at 2560, still 1.7 at 640 with a Reduction of 1, and 1.275 at 960 with one
        // of 0.75.
        _gpu.Set(_screen, new Vector4(view.Pixels, OutlineWidth * Math.Max(view.Reduction, view.Pixels.Y / 1280), 0));
    }

    private void DrawSolid(FigureSurface surface, in CameraView view, WorldLight light)
    {
        FigureShader shader = _surfaces[(int)surface];
        bool isReady = false;
        foreach (Figure figure in _figures)
        {
            if (figure.Surface != surface || figure.Solid.Count == 0) continue;
            // Light is set at the first figure of this surface, so a surface that nobody wears
            // costs nothing but the search.
            if (!isReady) shader.Light.Set(view, light);
            isReady = true;
            DrawSolid(shader, figure, figure.Shape.Indices.Length);
        }
    }

    private static void DrawSolid(FigureShader shader, Figure figure, int indexCount)
    {
        // The outline pass comes here with all figures, also those whose instances are all fading.
        if (figure.Solid.Count == 0) return;
        shader.Take(figure);
        figure.Solid.Draw(indexCount);
    }

    private void DrawFaded(FigureShader shader, bool onlySilhouette)
    {
        foreach (Figure figure in _figures)
        {
            if (figure.Fading.Count == 0) continue;
            shader.Take(figure);
            figure.Fading.Draw(onlySilhouette ? figure.Shape.SilhouetteCount : figure.Shape.Indices.Length);
        }
    }
}
