/*
 * Evaluates the curve once in each step and hands the same value to the colour and number entries,
 * so they change together. WhenAuthored has the entries take their start first.
 */
namespace ROzuredura;

/// <summary>Leads colours and numbers of materials, all along one curve. A curve beyond 1 overshoots.</summary>
public sealed class JMaterial_ColorAnimation : JValueAnimation
{
    public List<MaterialColorInfo> materialColorInfo_List = [];
    public List<MaterialFloatInfo> materialFloatInfo_List = [];

    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        // Entries added to the lists after this has run get no Take_Start from here.
        foreach (MaterialColorInfo info in materialColorInfo_List) info.Take_Start();
        foreach (MaterialFloatInfo info in materialFloatInfo_List) info.Take_Start();
    }

    protected override void DoUpdate_Main(float p_NormalizedTime)
    {
        float part = curve.Evaluate(p_NormalizedTime);
        foreach (MaterialColorInfo info in materialColorInfo_List) info.Set(part);
        foreach (MaterialFloatInfo info in materialFloatInfo_List) info.Set(part);
    }
}
