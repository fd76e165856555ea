/*
 * Each update sets the image's fill to the curve's value at the normalized time, times a factor.
 */
namespace ROzuredura;

/// <summary>Fills a picture. Stopped, it stays as full as it is.</summary>
public sealed class JUI_FillAmountAnimation : JTransNormalTime
{
    public required Image image;
    /// <summary>
    /// Both default keys hold 0, so the fill begins and ends empty, whatever multiply is, until
    /// another curve is given.
    /// </summary>
    public Curve fillAmountCurve = new(new CurveKey(0, 0), new CurveKey(1, 0));
    public float multiply = 1;

    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        AnimationCurveUtil.Check_NormalizedCurve(Node.Get_Root().Name, fillAmountCurve, this);
    }

    protected override void DoUpdate_Main(float p_NormalizedTime) => image.fillAmount = fillAmountCurve.Evaluate(p_NormalizedTime) * multiply;
}
