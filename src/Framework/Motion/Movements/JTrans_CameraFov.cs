namespace ROzuredura;

/// <summary>Punches the picture by widening and narrowing the view.</summary>
public sealed class JTrans_CameraFov : JTransNormalTime
{
    public float baseFov = 60;

    /// <summary>What the angle of view is multiplied with.</summary>
    public Curve fovMultiplyCurve = new(new CurveKey(0, 1), new CurveKey(1, 1));

    /// <summary>How much of that is seen.</summary>
    public float multiply = 1;
    public Camera? myCamera;

    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        myCamera ??= Node.Get<Camera>();
    }

    protected override void OnPlay() => myCamera!.FieldOfView = baseFov;

    protected override void DoUpdate_Main(float p_NormalizedTime) =>
        myCamera!.FieldOfView = baseFov + multiply * baseFov * (fovMultiplyCurve.Evaluate(p_NormalizedTime) - 1);
}
