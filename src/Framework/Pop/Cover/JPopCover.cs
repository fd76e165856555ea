namespace ROzuredura;

/// <summary>Fades over the whole screen on real time and tells when it stands. Shows are not counted: the last one and one close decide.</summary>
public abstract class JPopCover : JPopPart
{
    public const float TRANSITION_DURATION = 0.15f;

    public required UiGroup nestedCanvasGroup;

    protected float _bgAlphaEnd;
    private bool _isClosing;

    /// <summary>Until the cover has faded away.</summary>
    public bool IsShow { get; private set; }

    protected override void WhenCreated() => Hide();

    /// <summary>Lets go of touches at once, before the cover has faded away.</summary>
    public void Close(bool p_CloseImmediate = false)
    {
        Hold_Touches(false);
        if (!IsShow) return;
        if (p_CloseImmediate)
        {
            StopSequences();
            Hide();
        }
        else if (!_isClosing)
        {
            _isClosing = true;
            StartSequence(CR_Close());
        }
    }

    protected abstract int FramesBeforeComplete { get; }

    protected abstract void Hold_Touches(bool p_Bool);

    /// <summary>0 is away, 1 is as shown as it was asked to be.</summary>
    protected abstract void Set_Shown(float p_Part);

    /// <summary>Over a shown cover the new one stands at once, and the former callback is dropped.</summary>
    protected void Begin(Action? p_RunOnDarkEffectComplete, float p_BgAlpha, bool p_Immediately)
    {
        Hold_Touches(true);
        bool isAtOnce = IsShow || p_Immediately;
        if (isAtOnce)
        {
            RulesLog.Info("기본에 보여지는 Loading화면을 종료하고, 새로운 Loading화면을 띄웁니다.");
            StopSequences();
        }
        _isClosing = false;
        _bgAlphaEnd = p_BgAlpha;
        IsShow = true;
        StartSequence(CR_Show(isAtOnce ? 0 : TRANSITION_DURATION, p_RunOnDarkEffectComplete));
    }

    private IEnumerator<Wait> CR_Show(float p_Duration, Action? p_OnDarkEffectComplete)
    {
        nestedCanvasGroup.Node.SetActive(true);
        yield return Wait.For(CR_Fade(0, 1, p_Duration));
        for (int i = 0; i < FramesBeforeComplete; i++) yield return Wait.NextFrame;
        p_OnDarkEffectComplete?.Invoke();
    }

    private IEnumerator<Wait> CR_Close()
    {
        yield return Wait.For(CR_Fade(1, 0, TRANSITION_DURATION));
        Hide();
    }

    private IEnumerator<Wait> CR_Fade(float p_From, float p_To, float p_Duration)
    {
        StageTime time = Stage.Current.Time;
        for (double start = time.Real; time.Real < start + p_Duration;)
        {
            Set_Shown(float.Lerp(p_From, p_To, (float)(time.Real - start) / p_Duration));
            yield return Wait.NextFrame;
        }
        Set_Shown(p_To);
    }

    private void Hide()
    {
        Set_Shown(0);
        nestedCanvasGroup.Node.SetActive(false);
        IsShow = _isClosing = false;
    }
}
