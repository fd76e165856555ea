namespace ROzuredura;

/// <summary>Leads a picture or a text from one colour to another.</summary>
public sealed class JUI_ColorAnimation : JValueAnimation
{
    public Color start = Color.White, end = Color.White;
    public Graphic? graphic;

    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        graphic ??= Node.Get<Graphic>();
    }

    protected override void DoUpdate_Main(float p_NormalizedTime) =>
        graphic!.color = Color.Lerp(start, end, Math.Clamp(curve.Evaluate(p_NormalizedTime), 0, 1));
}
