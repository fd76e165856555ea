using System.Numerics;

namespace ROzuredura.Engine;

public enum Align { UpperLeft, Upper, UpperRight, Left, Center, Right, LowerLeft, Lower, LowerRight }

internal static class AlignExtensions
{
    /// <summary>0 is left or below, 1 is right or above.</summary>
    public static Vector2 ToFraction(this Align align) => new((int)align % 3 / 2f, 1 - (int)align / 3 / 2f);
}
