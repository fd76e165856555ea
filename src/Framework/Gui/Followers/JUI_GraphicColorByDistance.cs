/*
 * Writes a colour into each listed graphic when DoUpdate runs: the start colour nearer than
 * startDistance, the end colour beyond endDistance, and between them a mix by the part that
 * DistanceBlend works out.
 */
namespace ROzuredura;

/// <summary>Colours parts of the interface by how far a target is from its own object.</summary>
public sealed class JUI_GraphicColorByDistance : JPlayUpdateMono
{
    public List<GraphicInfo> graphicInfo_List = [];

    public sealed record GraphicInfo(Graphic ui, Node target, float startDistance, Color startColor, float endDistance, Color endColor)
        : DistanceBlend<Color>(target, startDistance, startColor, endDistance, endColor)
    {
        protected override void Apply(Color p_Value) => ui.color = p_Value;

        protected override Color Mix(float p_Part) => Color.Lerp(startColor, endColor, p_Part);
    }

    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        // Reversed distances are reported here, not swapped: the entry keeps them as they are.
        if (graphicInfo_List.Exists(static info => info.IsStartLargerThanEnd)) RulesLog.Error("start가 end보다 클수 없습니다.");
    }

    public override void DoUpdate()
    {
        foreach (GraphicInfo info in graphicInfo_List) info.Apply(Node.Position);
    }
}
