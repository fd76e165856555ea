/*
 * Sets the local scale to axis times the curve's value, replacing whatever scale the node had: a
 * value of 2 with an axis of (1, -1, 1) gives (2, -2, 2).
 */
namespace ROzuredura;

public sealed class JTrans_Scale : JTransNormalTime
{
    /// <summary>What the curve is multiplied with on each axis; -1 mirrors.</summary>
    public Vector3 axis = Vector3.One;
    public Curve scaleCurve = new(new CurveKey(0, 1), new CurveKey(1, 1));

    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        AnimationCurveUtil.Check_NormalizedCurve(Node.Get_Root().Name, scaleCurve, this);
    }

    protected override void DoUpdate_Main(float p_NormalizedTime) => Node.LocalScale = axis * scaleCurve.Evaluate(p_NormalizedTime);
}
