/*
 * Holds one independent flag for each axis and, as a record, compares by value.
 */
namespace ROzuredura;

/// <summary>A choice of axes.</summary>
public record struct BoolVector3(bool x, bool y, bool z)
{
    public static BoolVector3 True => new(true, true, true);
    public static BoolVector3 False => default;
}
