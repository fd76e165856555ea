namespace ROzuredura;

/// <summary>Lets a picture flare up and fade.</summary>
public sealed class CompGUIGlow : JTransNormalTime
{
    public required Image image;
    public float peak = 0.8f;

    /// <summary>Also where its screen was left meanwhile.</summary>
    public override void Stop()
    {
        base.Stop();
        DoUpdate_Main(1);
    }

    protected override void DoUpdate_Main(float p_NormalizedTime) => image.color = image.color.WithAlpha(peak * (1 - p_NormalizedTime));
}
