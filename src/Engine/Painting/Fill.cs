namespace ROzuredura.Engine;

public enum FillKind { Whole, Horizontal, Vertical, Radial }

/// <summary>
/// How much of a picture shows, from 0 to 1. It grows from the left, from below, or clockwise from the top; reversed from the other side.
/// </summary>
public readonly record struct Fill(FillKind Kind, float Amount, bool IsReversed = false)
{
    public static Fill Whole => default;

    public bool IsWhole => Kind == FillKind.Whole || Amount >= 1;
}
