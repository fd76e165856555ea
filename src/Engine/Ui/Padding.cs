using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>A free border; a plain number is a border of that width on all sides.</summary>
public readonly record struct Padding(float Left, float Top, float Right, float Bottom)
{
    public Vector2 Size => new(Left + Right, Top + Bottom);

    public static implicit operator Padding(float all) => new(all, all, all, all);
}
