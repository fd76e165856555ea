/*
 * Each update turns normalized time into an alpha through the inherited curve; the base class also
 * applies time 0 on enabling and on Stop.
 */
namespace ROzuredura;

/// <summary>Fades a part of the interface.</summary>
public sealed class JUI_CanvasGroupAlphaAnimation : JValueAnimation
{
    public float start, end = 1;
    public UiGroup? canvasGroup;

    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        canvasGroup ??= Node.Get<UiGroup>();
    }

    /// <summary>
    /// The clamp keeps a curve that overshoots 0 to 1 from taking alpha past start or end.
    /// </summary>
    protected override void DoUpdate_Main(float p_NormalizedTime) =>
        canvasGroup!.alpha = float.Lerp(start, end, Math.Clamp(curve.Evaluate(p_NormalizedTime), 0, 1));
}
