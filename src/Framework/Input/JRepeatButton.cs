namespace ROzuredura;

/// <summary>Clicks again and again while it is held, faster and faster. A short tap is an ordinary click.</summary>
public sealed class JRepeatButton : Button
{
    public float repeatStartDelay = 0.5f, repeatStartInterval = 0.5f, repeatEndInterval = 0.1f, durationToRepeatEndInterval = 1;

    /// <summary>A breath after every so many clicks, for values that grow in steps.</summary>
    public bool useWaitPerCount;
    public int waitPerCount = 1;
    public float waitStartTime = 0.5f, waitEndTime = 0.1f, durationToWaitEndTime = 1;

    private double _pressStartedTime, _nextInvokeTime;
    private int _repeatCount;
    private bool _isPressStarted, _isRepeatStarted;

    public event Action? OnRepeatStarted, OnRepeatEnded;

    /// <summary>From the first click of a press that is held until the pointer is let go.</summary>
    public bool IsRepeating => _isRepeatStarted;

    /// <summary>What the clicks of the next press are counted from.</summary>
    public int StartRepeatCount { get; set; }

    /// <summary>Real time, as all times here.</summary>
    public double PressStartedTime => _pressStartedTime;
    public double RepeatStartedTime => _pressStartedTime + repeatStartDelay;
    public double PressUnscaledElapsedTime => Now - PressStartedTime;
    public double RepeatUnscaledElapsedTime => Now - RepeatStartedTime;

    private double Now => Node.Stage.Time.Real;

    public override void OnPointerClick(PointerEvent e)
    {
        if (!End_Repeat()) base.OnPointerClick(e);
    }

    protected override void EachFrame()
    {
        // A press that is let go elsewhere has no click that could end the repeat.
        if (!Node.Stage.Input.Pointer.IsDown) End_Repeat();
        bool isFirstFrame = !_isPressStarted;
        _isPressStarted = IsPressed;
        if (!_isPressStarted) return;
        if (isFirstFrame)
        {
            _pressStartedTime = Now;
            _nextInvokeTime = RepeatStartedTime;
            _repeatCount = StartRepeatCount;
        }
        if (Now <= _nextInvokeTime) return;
        if (!_isRepeatStarted)
        {
            _isRepeatStarted = true;
            OnRepeatStarted?.Invoke();
        }
        onClick.Invoke();
        _repeatCount++;
        _nextInvokeTime += Get_Interval();
    }

    private float Get_Interval()
    {
        float interval = Blend(repeatStartInterval, repeatEndInterval, durationToRepeatEndInterval);
        int rest = waitPerCount == 0 ? _repeatCount : _repeatCount % waitPerCount;
        return useWaitPerCount && rest == 0 ? interval + Blend(waitStartTime, waitEndTime, durationToWaitEndTime) : interval;
    }

    private float Blend(float p_Start, float p_End, float p_Duration) =>
        float.Lerp(p_Start, p_End, Math.Clamp((float)RepeatUnscaledElapsedTime / p_Duration, 0, 1));

    private bool End_Repeat()
    {
        if (!_isRepeatStarted) return false;
        _isRepeatStarted = false;
        OnRepeatEnded?.Invoke();
        return true;
    }
}
