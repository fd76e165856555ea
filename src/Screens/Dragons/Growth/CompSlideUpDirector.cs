namespace ROzuredura;

/// <summary>
/// Lets a gauge from 0 to 1 rise. One that runs over stands full for a
/// moment and begins anew. It goes on while the game stands still.
/// </summary>
public sealed class CompSlideUpDirector : Component
{
    /// <summary>Seconds that a rise takes; while the player keeps pressing they become fewer.</summary>
    public float startFillTime = 0.5f, endFillTime = 0.25f;
    public float fillSpeedUpDelay = 1, durationToEndFillTime = 1;
    public float showDurationForExpMax = 0.1f;
    public bool isSpeedUp;

    public readonly ConfiguredEvent<float> onValueChanged = new();

    /// <summary>The gauge ran over.</summary>
    public readonly ConfiguredEvent onUp = new();

    private Phase _phase;
    private float _startValue, _addValue;
    private double _startedTime, _waitStartedTime;

    private enum Phase { None, Fill, Wait }

    /// <summary>Since when the player keeps pressing.</summary>
    public double SpeedUpStartedTime { get; set; }

    private double Now => Node.Stage.Time.Real;
    private bool IsRunningOver => _startValue + _addValue >= 1;
    private float EndValue => IsRunningOver ? (_startValue + _addValue) % 1 : _startValue + _addValue;

    /// <summary>An interrupted rise that would have run over is told at once.</summary>
    public void Play(float p_StartValue, float p_AddValue)
    {
        if (_phase == Phase.Fill && IsRunningOver) onUp.Invoke();
        (_startValue, _addValue, _startedTime, _phase) = (p_StartValue, p_AddValue, Now, Phase.Fill);
    }

    /// <summary>The gauge stays where it is.</summary>
    public void Stop() => _phase = Phase.None;

    protected override void EachFrame()
    {
        switch (_phase)
        {
            case Phase.Fill: Fill(); break;
            case Phase.Wait when Now > _waitStartedTime + showDurationForExpMax: End(); break;
            case Phase.Wait: onValueChanged.Invoke(1); break;
        }
    }

    private void Fill()
    {
        float part = (float)(Now - _startedTime) / Get_FillTime();
        if (part <= 1)
        {
            onValueChanged.Invoke((_addValue * part + _startValue) % 1);
        }
        else if (IsRunningOver)
        {
            (_phase, _waitStartedTime) = (Phase.Wait, Now);
            onValueChanged.Invoke(1);
            onUp.Invoke();
        }
        else
        {
            End();
        }
    }

    private void End()
    {
        _phase = Phase.None;
        onValueChanged.Invoke(EndValue);
    }

    private float Get_FillTime()
    {
        if (!isSpeedUp || Now <= SpeedUpStartedTime + fillSpeedUpDelay) return startFillTime;
        return float.Lerp(startFillTime, endFillTime, Math.Min(1, (float)(Now - SpeedUpStartedTime) / durationToEndFillTime));
    }
}
