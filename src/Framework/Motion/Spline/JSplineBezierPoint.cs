namespace ROzuredura;

/// <summary>A point of a drawing with its handles beside it. Without a right handle the way goes on as it came.</summary>
public sealed class JSplineBezierPoint(Vector3 p_Position, Vector3 p_LeftHandle, Vector3? p_RightHandle = null, float p_Twist = 0)
{
    public enum HandleType { Connected, Broken }

    public HandleType PointHandleType => p_RightHandle == null ? HandleType.Connected : HandleType.Broken;

    public Vector3 Position { get; } = p_Position;
    public Vector3 LeftHandlePosition => Position + p_LeftHandle;
    public Vector3 RightHandlePosition => Position + (p_RightHandle ?? -p_LeftHandle);

    /// <summary>Degrees of roll about the way.</summary>
    public float Twist { get; } = p_Twist;

    internal float distanceToNextPoint;

    /// <summary>Which part of the length to the next point lies behind, at even steps of the curve's parameter.</summary>
    internal float[] distanceNormalizedSegment = [];

    internal JSplineBezierPoint Copy(Vector3 p_Shift = default) => new(Position + p_Shift, p_LeftHandle, p_RightHandle, Twist);

    /// <summary>Place and handles at that height.</summary>
    internal JSplineBezierPoint Flattened(float p_Y) =>
        new(Position with { Y = p_Y }, p_LeftHandle with { Y = p_Y }, p_RightHandle is { } right ? right with { Y = p_Y } : null, Twist);

    /// <summary>Seen from the other side of the way.</summary>
    internal JSplineBezierPoint Mirrored() =>
        new(Mirror(Position), Mirror(p_LeftHandle), p_RightHandle is { } right ? Mirror(right) : null, -Twist);

    private static Vector3 Mirror(Vector3 p_Place) => p_Place with { X = -p_Place.X };
}
