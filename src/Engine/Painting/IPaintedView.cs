using System.Numerics;
using ROzuredura.Engine.Effects;

namespace ROzuredura.Engine.Painting;

/// <summary>Figures in the middle of an interface, drawn between what lies below and above them.</summary>
internal interface IPaintedView
{
    void Draw(FigureRenderer figures, Vector2 pixels, WorldLight light);
}
