using System.Numerics;

namespace ROzuredura.Engine.Effects;

/// <summary>A place on a ribbon and how far it reaches to its right side.</summary>
internal readonly record struct RibbonEnd(Vector3 Place, Vector3 Across, Color Color)
{
    /// <summary>What lies between two parts of its width, counted from 0 at the left to 1.</summary>
    public RibbonEnd Strip(float left, float right) => new(Place + Across * (left + right - 1), Across * (right - left), Color);
}
