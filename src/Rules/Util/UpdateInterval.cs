namespace ROzuredura;

/// <summary>A gate that opens at most once an interval. Late calls do not shift the later openings.</summary>
public class UpdateInterval(float p_Interval)
{
    public float interval = p_Interval;

    public double CurrentTime { get; private set; }
    public double NextTime { get; private set; }
    public double PreviousOnTime { get; private set; }

    public bool IsOnTime(double p_Time)
    {
        CurrentTime = p_Time;
        if (NextTime > p_Time) return false;
        double lateness = p_Time - NextTime;
        if (lateness > interval) lateness %= interval;
        NextTime = interval + p_Time - lateness;
        PreviousOnTime = p_Time;
        return true;
    }
}
