/*
 * Sets the alpha of a UiGroup between start and end, following a curve over normalized time.
 */
namespace ROzuredura;

/// <summary>Fades a part of the interface. Stopped, it goes back to its start.</summary>
public sealed class JUI_CanvasGroupAlphaAnimation : JTransNormalTime
{
    public float start, end = 1;
    public Curve curve = Curve.Smooth();
    public UiGroup? canvasGroup;

    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        // A group assigned beforehand is kept; otherwise the one on this node is taken.
        // DoUpdate_Main needs one of the two.
        canvasGroup ??= Node.Get<UiGroup>();
    }

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        // Written after the base call, so the first value seen is that of time 0.
        DoUpdate_Main(0);
    }

    public override void Stop()
    {
        base.Stop();
        DoUpdate_Main(0);
    }

    /// <summary>
    /// The clamp keeps a curve that overshoots 0 or 1 from pushing alpha past start or end.
    /// </summary>
    protected override void DoUpdate_Main(float p_NormalizedTime) => canvasGroup!.alpha = float.Lerp(start, end, Math.Clamp(curve.Evaluate(p_NormalizedTime), 0, 1));
}
