using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine.Models;

/// <summary>One figure for all models of the same shape, whatever their colours are.</summary>
internal sealed class FigureStore(IGpu gpu)
{
    /// <summary>Figures larger than this fill enough of the screen to deserve more triangles.</summary>
    private const float LargeSize = 1.4f;

    private readonly Dictionary<(ModelLook, float Detail), Figure> _figures = [];

    public Figure Find(Model model, float detail)
    {
        if (model.Figure is { } known && model.FigureLook == (object)model.Look) return known;
        model.FigureLook = model.Look;
        return model.Figure = Find(model.Look, model.Look.Size >= LargeSize ? Math.Max(detail, 1.5f) : detail);
    }

    public Figure Find(ModelLook look, float detail)
    {
        (ModelLook, float) shape = (look with { Body = default, Belly = default, Accent = default, Size = 1, Glow = 0 }, detail);
        if (_figures.TryGetValue(shape, out Figure? known)) return known;
        return _figures[shape] = new Figure(gpu, look.Sculpt(detail), look.Pattern);
    }
}
