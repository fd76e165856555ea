using System.Numerics;
using ROzuredura.Engine.Effects;

namespace ROzuredura.Engine.Painting;

/// <summary>Figures in the middle of an interface, drawn between what lies below and above them.</summary>
internal interface IPaintedView
{
    /// <summary>False while there is nothing to draw yet.</summary>
    bool Draw(FigureRenderer figures, Vector2 pixels, WorldLight light);
}
