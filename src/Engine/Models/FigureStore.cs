using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine.Models;

/// <summary>How large a figure is seen, which decides how many triangles it deserves.</summary>
internal enum FigureDetail { Small, Middle, Large }

/// <summary>One figure for all models of the same shape, whatever their colours are.</summary>
internal sealed class FigureStore(IGpu gpu)
{
    private readonly Dictionary<(ModelLook, FigureDetail), Figure> _byLook = [], _byShape = [];

    /// <summary>For so many pixels a unit.</summary>
    public static FigureDetail DetailFor(float pixels) => pixels < 66 ? FigureDetail.Small : pixels < 170 ? FigureDetail.Middle : FigureDetail.Large;

    public Figure Find(Model model, FigureDetail detail)
    {
        if (model.Figure is { } known && model.FigureKey.Look == (object)model.Look && model.FigureKey.Detail == detail) return known;
        model.FigureKey = (model.Look, detail);
        return model.Figure = Find(model.Look, detail);
    }

    public Figure Find(ModelLook look, FigureDetail detail)
    {
        if (_byLook.TryGetValue((look, detail), out Figure? known)) return known;
        (ModelLook, FigureDetail) shape = (look with { Body = default, Belly = default, Accent = default, Size = 1, Glow = 0 }, detail);
        if (!_byShape.TryGetValue(shape, out Figure? figure))
            _byShape[shape] = figure = new Figure(gpu, look, detail, coarse: detail == FigureDetail.Small ? null : Find(look, FigureDetail.Small));
        return _byLook[(look, detail)] = figure;
    }
}
