namespace ROzuredura.Engine;

/// <summary>What a sequence yields. Nothing (the default) waits for the next frame.</summary>
public readonly struct Wait
{
    internal readonly WaitKind Kind;
    internal readonly double Seconds;
    internal readonly object? What;

    private Wait(WaitKind kind, double seconds = 0, object? what = null) => (Kind, Seconds, What) = (kind, seconds, what);

    public static Wait NextFrame => default;

    /// <summary>After the picture of this frame was drawn.</summary>
    public static Wait EndOfFrame => new(WaitKind.EndOfFrame);

    /// <summary>Stands still while game time does.</summary>
    public static Wait GameSeconds(double seconds) => new(WaitKind.GameTime, seconds);

    public static Wait RealSeconds(double seconds) => new(WaitKind.RealTime, seconds);

    /// <summary>Runs the steps as part of this sequence.</summary>
    public static Wait For(IEnumerator<Wait> steps) => new(WaitKind.Steps, 0, steps);

    public static Wait For(Sequence sequence) => new(WaitKind.Sequence, 0, sequence);

    /// <summary>Asked at once and then every frame.</summary>
    public static Wait Until(Func<bool> test) => new(WaitKind.Test, 0, test);
}

internal enum WaitKind { Frame, EndOfFrame, GameTime, RealTime, Steps, Sequence, Test }
