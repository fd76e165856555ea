using System.Numerics;

namespace ROzuredura.Engine.Effects;

/// <summary>A place on a ribbon, how far it reaches to its right side, and how far its texture has run there.</summary>
internal readonly record struct RibbonEnd(Vector3 Place, Vector3 Across, Color Color, float Run)
{
    public static RibbonEnd Lerp(in RibbonEnd from, in RibbonEnd to, float t) => new(
        Vector3.Lerp(from.Place, to.Place, t), Vector3.Lerp(from.Across, to.Across, t), Color.Lerp(from.Color, to.Color, t),
        float.Lerp(from.Run, to.Run, t));

    /// <summary>What lies between two parts of its width, counted from 0 at the left to 1.</summary>
    public RibbonEnd Strip(float left, float right) => this with { Place = Place + Across * (left + right - 1), Across = Across * (right - left) };
}
