/*
 * Sets the alpha of each listed group at each DoUpdate from the distance between this node and the
 * entry's target, with DistanceBlend choosing the near end, the far end or a mix.
 */
namespace ROzuredura;

/// <summary>Fades parts of the interface by how far a target is from its own object.</summary>
public sealed class JUI_CanvasGroupAlphaByDistance : JPlayUpdateMono
{
    public List<CanvasGroupInfo> canvasGroupInfo_List = [];

    public sealed record CanvasGroupInfo(UiGroup ui, Node target, float startDistance, float startAlpha, float endDistance, float endAlpha)
        : DistanceBlend<float>(target, startDistance, startAlpha, endDistance, endAlpha)
    {
        protected override void Apply(float p_Value) => ui.alpha = p_Value;

        /// <summary>
        /// With distances 2 to 6, a target 3 away gives the part 0.25.
        /// </summary>
        protected override float Mix(float p_Part) => float.Lerp(startAlpha, endAlpha, p_Part);
    }

    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        if (canvasGroupInfo_List.Exists(static info => info.IsStartLargerThanEnd)) RulesLog.Error("start가 end보다 클수 없습니다.");
    }

    public override void DoUpdate()
    {
        foreach (CanvasGroupInfo info in canvasGroupInfo_List) info.Apply(Node.Position);
    }
}
