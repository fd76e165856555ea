using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine.Models;

/// <summary>How large a figure is seen, which decides how many triangles it deserves.</summary>
internal enum FigureDetail { Small, Middle, Large }

/// <summary>One figure for all models of the same shape, whatever their colours are. They are sculpted beside the game, on all processors.</summary>
/// <param name="isPatient">Waits for whatever is still being sculpted.</param>
internal sealed class FigureStore(IGpu gpu, bool isPatient)
{
    private static readonly float[] Fineness = [0.5f, 1, 2];

    private readonly Dictionary<(ModelLook, FigureDetail), Figure> _byLook = [], _byShape = [];
    private readonly Dictionary<(ModelLook, FigureDetail), Task<Mesh>> _sculpting = [];

    /// <summary>For so many pixels a unit.</summary>
    public static FigureDetail DetailFor(float pixels) => pixels < 66 ? FigureDetail.Small : pixels < 170 ? FigureDetail.Middle : FigureDetail.Large;

    /// <summary>Begins whoever has just come, in the sizes of a battlefield: most are drawn some frames later.</summary>
    public void Prepare(HashSet<ModelLook> newcomers)
    {
        foreach (ModelLook look in newcomers)
        {
            Begin(look, FigureDetail.Small);
            Begin(look, FigureDetail.Middle);
        }
        newcomers.Clear();
    }

    public Figure? Find(Model model, FigureDetail detail)
    {
        if (model.Figure is { } known && model.FigureKey.Look == (object)model.Look && model.FigureKey.Detail == detail) return known;
        Figure? figure = Find(model.Look, detail);
        if (figure?.Detail == detail) (model.Figure, model.FigureKey) = (figure, (model.Look, detail));
        return figure;
    }

    /// <summary>While it is being sculpted another size of it stands in, or nobody.</summary>
    public Figure? Find(ModelLook look, FigureDetail detail)
    {
        if (FindReady(look, detail) is { } ready) return ready;
        for (FigureDetail other = FigureDetail.Small; other <= FigureDetail.Large; other++)
            if (_byShape.TryGetValue((ShapeOf(look), other), out Figure? known)) return known;
        return null;
    }

    private Figure? FindReady(ModelLook look, FigureDetail detail)
    {
        if (_byLook.TryGetValue((look, detail), out Figure? known)) return known;
        (ModelLook, FigureDetail) shape = (ShapeOf(look), detail);
        if (!_byShape.TryGetValue(shape, out Figure? figure))
        {
            Begin(look, detail);
            Figure? coarse = detail == FigureDetail.Small ? null : FindReady(look, FigureDetail.Small);
            Task<Mesh> sculpting = _sculpting[shape];
            if (!isPatient && (!sculpting.IsCompleted || (coarse == null && detail != FigureDetail.Small))) return null;
            _sculpting.Remove(shape);
            _byShape[shape] = figure = new Figure(gpu, look, detail, sculpting.GetAwaiter().GetResult(), coarse);
        }
        return _byLook[(look, detail)] = figure;
    }

    private void Begin(ModelLook look, FigureDetail detail)
    {
        if (_byLook.ContainsKey((look, detail))) return;
        (ModelLook, FigureDetail) shape = (ShapeOf(look), detail);
        if (!_byShape.ContainsKey(shape) && !_sculpting.ContainsKey(shape)) _sculpting[shape] = Task.Run(() => look.Sculpt(Fineness[(int)detail]));
    }

    private static ModelLook ShapeOf(ModelLook look) => look with { Body = default, Belly = default, Accent = default, Size = 1, Glow = 0 };
}
