namespace ROzuredura;

/// <summary>Lets a picture appear along a curve. Until it is played it is not seen.</summary>
public sealed class JGuiCurveAlpha : Component
{
    public required Graphic i_Graphic;

    /// <summary>With one, it fades instead, and the picture keeps its colour.</summary>
    public UiGroup? i_CanvasRenderer;
    public Curve i_SpeedCurve = Curve.Linear();
    public float i_Duration = 1;
    public bool i_UnscaledTime;

    private bool _isUpdate;
    private double _startTime;
    private float _inverseDuration;

    private double Now => i_UnscaledTime ? Node.Stage.Time.Real : Node.Stage.Time.Game;

    protected override void WhenEnabled() => Set_Alpha(0);

    protected override void EachFrame()
    {
        if (!_isUpdate) return;
        float part = (float)(Now - _startTime) * _inverseDuration;
        _isUpdate = part < 1;
        Set_Alpha(_isUpdate ? i_SpeedCurve.Evaluate(part) : i_SpeedCurve.Keys[^1].Value);
    }

    protected override void WhenDisabled()
    {
        _isUpdate = false;
        Set_Alpha(0);
    }

    /// <summary>Without a duration the one it was last played with still holds.</summary>
    public void Play()
    {
        Set_Alpha(0);
        if (i_Duration == 0) RulesLog.Error("i_Duration 값이 0입니다.");
        else _inverseDuration = 1 / i_Duration;
        _startTime = Now;
        _isUpdate = true;
    }

    public void Stop() => _isUpdate = false;

    public void Set_Alpha(float p_Alpha)
    {
        if (i_CanvasRenderer != null) i_CanvasRenderer.alpha = p_Alpha;
        else i_Graphic.color = i_Graphic.color.WithAlpha(p_Alpha);
    }
}
