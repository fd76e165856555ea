namespace ROzuredura;

/// <summary>Leads a picture or a text from one colour to another. Stopped, it goes back to the first.</summary>
public sealed class JUI_ColorAnimation : JTransNormalTime
{
    public Color start = Color.White, end = Color.White;
    public Curve curve = Curve.Smooth();
    public Graphic? graphic;

    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        graphic ??= Node.Get<Graphic>();
    }

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        DoUpdate_Main(0);
    }

    public override void Stop()
    {
        base.Stop();
        DoUpdate_Main(0);
    }

    protected override void DoUpdate_Main(float p_NormalizedTime) => graphic!.color = Color.Lerp(start, end, curve.Evaluate(p_NormalizedTime));
}
