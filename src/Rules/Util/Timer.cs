namespace ROzuredura;

/// <summary>On time for one frame after the delay, then once an interval.</summary>
public struct Timer(float p_Delay, float p_Interval)
{
    public float delay = p_Delay;
    public float interval = p_Interval;
    public bool isOnTime;

    private float _time;

    public void Init()
    {
        _time = interval - delay;
        Check_OnTime();
    }

    public void Update(float p_DeltaTime)
    {
        _time += p_DeltaTime;
        Check_OnTime();
    }

    private void Check_OnTime()
    {
        isOnTime = _time >= interval;
        if (isOnTime) _time -= interval;
    }
}
