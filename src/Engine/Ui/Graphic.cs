using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>Something seen in the rectangle of its object. One that draws nothing still catches touches.</summary>
public abstract class Graphic : Component
{
    public virtual Color color { get; set; } = Color.White;
    public bool catchesTouches { get; set; } = true;

    /// <summary>
    /// Units are the object's own and `min` is the rectangle's lower left
    /// corner. The tint is what everything above does to colours.
    /// </summary>
    protected internal virtual void Draw(Painter painter, Vector2 min, Vector2 size, Color tint) { }
}
