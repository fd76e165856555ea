using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine.Models;

/// <summary>How large a figure is seen, which decides how many triangles it deserves.</summary>
internal enum FigureDetail { Small, Middle, Large }

/// <summary>One figure for all models of the same shape, whatever their colours are.</summary>
internal sealed class FigureStore(IGpu gpu)
{
    private static readonly float[] Fineness = [0.65f, 1, 2];

    private readonly Dictionary<(ModelLook, FigureDetail), Figure> _byLook = [], _byShape = [];
    private readonly Dictionary<(ModelLook, FigureDetail), Task<Mesh>> _sculpting = [];

    /// <summary>For so many pixels a unit.</summary>
    public static FigureDetail DetailFor(float pixels) => pixels < 66 ? FigureDetail.Small : pixels < 170 ? FigureDetail.Middle : FigureDetail.Large;

    /// <summary>Sculpts on all processors whoever has just come, in the sizes of a battlefield: most are drawn some frames later.</summary>
    public void Prepare(HashSet<ModelLook> newcomers)
    {
        foreach (ModelLook look in newcomers)
        {
            Begin(look, FigureDetail.Small);
            Begin(look, FigureDetail.Middle);
        }
        newcomers.Clear();
    }

    public Figure Find(Model model, FigureDetail detail)
    {
        if (model.Figure is { } known && model.FigureKey.Look == (object)model.Look && model.FigureKey.Detail == detail) return known;
        model.FigureKey = (model.Look, detail);
        return model.Figure = Find(model.Look, detail);
    }

    public Figure Find(ModelLook look, FigureDetail detail)
    {
        if (_byLook.TryGetValue((look, detail), out Figure? known)) return known;
        (ModelLook, FigureDetail) shape = (ShapeOf(look), detail);
        if (!_byShape.TryGetValue(shape, out Figure? figure))
        {
            Mesh mesh = _sculpting.Remove(shape, out Task<Mesh>? sculpting) ? sculpting.GetAwaiter().GetResult() : Sculpt(look, detail);
            _byShape[shape] = figure = new Figure(gpu, look, detail, mesh, coarse: detail == FigureDetail.Small ? null : Find(look, FigureDetail.Small));
        }
        return _byLook[(look, detail)] = figure;
    }

    private void Begin(ModelLook look, FigureDetail detail)
    {
        if (_byLook.ContainsKey((look, detail))) return;
        (ModelLook, FigureDetail) shape = (ShapeOf(look), detail);
        if (!_byShape.ContainsKey(shape) && !_sculpting.ContainsKey(shape)) _sculpting[shape] = Task.Run(() => Sculpt(look, detail));
    }

    private static Mesh Sculpt(ModelLook look, FigureDetail detail) => look.Sculpt(Fineness[(int)detail]);

    private static ModelLook ShapeOf(ModelLook look) => look with { Body = default, Belly = default, Accent = default, Size = 1, Glow = 0 };
}
