namespace ROzuredura;

/// <summary>Leads colours and numbers of what is drawn in the world, all along one curve. A curve beyond 1 overshoots.</summary>
public sealed class JMaterial_ColorAnimation : JValueAnimation
{
    public List<MaterialColorInfo> materialColorInfo_List = [];
    public List<MaterialFloatInfo> materialFloatInfo_List = [];

    /// <param name="apply">As `color => model.Tint = color`.</param>
    public sealed record MaterialColorInfo(Action<Color> apply, Color start, Color end);

    /// <param name="apply">As `part => model.Dissolve = part`.</param>
    public sealed record MaterialFloatInfo(Action<float> apply, float start, float end);

    protected override void DoUpdate_Main(float p_NormalizedTime)
    {
        float part = curve.Evaluate(p_NormalizedTime);
        foreach (MaterialColorInfo info in materialColorInfo_List) info.apply(Color.Lerp(info.start, info.end, part));
        foreach (MaterialFloatInfo info in materialFloatInfo_List) info.apply(float.Lerp(info.start, info.end, part));
    }
}
