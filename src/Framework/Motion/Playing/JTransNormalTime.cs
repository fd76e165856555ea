/*
 * Play notes the start, calls OnPlay and makes the first step at once. DoUpdate then gets the
 * progress as clock plus offset minus start, divided by duration, bends it by the speed curve if
 * asked, and hands it to the early, main and late steps in that order. Pause keeps a clock reading
 * that Resume needs to move the start, so Resume belongs after Pause. At the end OnArrive and
 * onArrive are called, and the movement stops or goes into its next loop.
 */
namespace ROzuredura;

/// <summary>
/// Runs over a fixed duration and hands its steps the time from 0 to 1. The time comes from the clock and is never summed,
/// so that a movement is at the same place whatever the frame rate.
/// </summary>
public abstract class JTransNormalTime : JPlayUpdateMono
{
    public bool loop;
    public bool playAtRandomTime;
    public float duration = 1;
    public bool disableDuration;
    public bool useSpeedCurve;
    public Curve speedCurve = Curve.Smooth();
    public Action? onArrive;

    private float _previousDuration, _currentNormalizedTime;
    private double _startedTime, _offsetTime, _pausedTime;

    public bool IsFirstUpdate { get; private set; }

    /// <summary>Where it was paused or frozen.</summary>
    public float PausedNormalizedTime { get; private set; }

    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        AnimationCurveUtil.Check_NormalizedCurve(Node.Get_Root().Name, speedCurve, this, 0, 1);
    }

    public override void Play() => PlayAt_TimeOffset(playAtRandomTime ? duration * Fraction(Node.Stage.Random.NextSingle()) : 0);

    public void PlayAt_TimeOffset(float p_TimeOffset)
    {
        _offsetTime = p_TimeOffset;
        _startedTime = CurrentTime;
        IsPlaying = true;
        IsFirstUpdate = true;
        // OnPlay comes before the step, because subclasses note there the base their steps work
        // from.
        OnPlay();
        DoUpdate();
    }

    /// <summary>
    /// Whole parts are cut off: 1.25 starts at 0.25, and 1 starts at 0.
    /// </summary>
    public void PlayAt_NormalizedTime(float p_NormalizedTime) => PlayAt_TimeOffset(Fraction(p_NormalizedTime) * duration);

    /// <summary>Shows the movement at that time and stays there.</summary>
    public void StopAt_NormalizedTime(float p_NormalizedTime)
    {
        _offsetTime = Fraction(p_NormalizedTime) * duration;
        _startedTime = CurrentTime;
        OnPlay();
        DoUpdate();
        IsPlaying = false;
        PausedNormalizedTime = p_NormalizedTime;
    }

    public void MoveToTime(float p_NormalizedTime)
    {
        if (!IsPlaying) return;
        _offsetTime = 0;
        _pausedTime = 0;
        // Dating the start back gives the wanted progress at the next step: 0.25 of 4 seconds puts
        // it 1 second before now.
        _startedTime = CurrentTime - Fraction(p_NormalizedTime) * duration;
    }

    public virtual void Resume()
    {
        // The time spent paused drops out: started at 10, paused at 13 and resumed at 20, the
        // start becomes 20 - (13 - 10) = 17, and 3 seconds are again behind.
        _startedTime = CurrentTime + _offsetTime - (_pausedTime - _startedTime);
        _pausedTime = 0;
        IsPlaying = true;
    }

    public virtual void Pause()
    {
        IsPlaying = false;
        _pausedTime = CurrentTime + _offsetTime;
        PausedNormalizedTime = _currentNormalizedTime;
    }

    public override void Stop()
    {
        IsPlaying = false;
        PausedNormalizedTime = 0;
        _offsetTime = 0;
    }

    public override void DoUpdate()
    {
        double now = CurrentTime + _offsetTime, end = _startedTime + duration;
        if (now >= end)
        {
            if (loop)
            {
                // The next loop starts at the exact end, not at now, so the overshoot is kept:
                // with a duration of 1 and a start of 10, a step at 11.2 goes on at 0.2.
                _startedTime = end;
            }
            else
            {
                IsPlaying = false;
                // Cut to the end, so that the last steps below get 1 and not more.
                now = end;
            }
            // Arrival is told before the steps below place the object for this update, and at the
            // end of a loop as well.
            OnArrive();
            onArrive?.Invoke();
        }
        _currentNormalizedTime = (float)((now - _startedTime) / duration);
        float time = useSpeedCurve ? speedCurve.Evaluate(_currentNormalizedTime) : _currentNormalizedTime;
        DoUpdate_Early(time);
        DoUpdate_Main(time);
        DoUpdate_Late(time);
        // If one of the steps above changed duration, the start moves so that the progress holds:
        // at 0.25 with a new duration of 8 it is set 2 seconds before now. Without this the object
        // would jump.
        if (!IsFirstUpdate && duration != _previousDuration) _startedTime = now - duration * _currentNormalizedTime;
        _previousDuration = duration;
        IsFirstUpdate = false;
    }

    protected virtual void DoUpdate_Early(float p_NormalizedTime) { }

    protected abstract void DoUpdate_Main(float p_NormalizedTime);

    protected virtual void DoUpdate_Late(float p_NormalizedTime) { }

    protected virtual void OnPlay() { }

    protected virtual void OnArrive() { }

    /// <summary>What is left after cutting toward zero.</summary>
    protected static float Fraction(float p_Value) => p_Value - MathF.Truncate(p_Value);
}
