namespace ROzuredura.Engine;

public sealed class StageTime
{
    /// <summary>Seconds since the stage was made; never scaled, never stopped.</summary>
    public double Real { get; private set; }

    public double Game { get; private set; }
    public float RealDelta { get; private set; }
    public float Delta { get; private set; }
    public int Frame { get; private set; }

    public float Scale { get; set => field = Math.Max(0, value); } = 1;

    /// <summary>How many frames a second a window aims at.</summary>
    public int TargetRate { get; set; } = 60;

    /// <summary>What passes of game time in one frame at most, however long the frame took.</summary>
    public double LongestStep { get; set; } = double.PositiveInfinity;

    internal void Advance(double seconds)
    {
        double step = Math.Min(seconds, LongestStep) * Scale;
        Frame++;
        RealDelta = (float)seconds;
        Delta = (float)step;
        Real += seconds;
        Game += step;
    }
}
