/*
 * Scrolls the shop tab to an item group that it finds by id; an unknown id is logged and moves
 * nothing.
 */
namespace ROzuredura;

public sealed partial class CompGUITab_Shop : Component
{
    public required CompScrollSlider compScrollSlider;

    private readonly Dictionary<string, Node> _shopItemGroup_Dic = [];

    public void Set_AutoScroll(string p_ShopItemGroupId)
    {
        if (!_shopItemGroup_Dic.TryGetValue(p_ShopItemGroupId, out Node? group))
        {
            RulesLog.Error($"해당 키를 찾을 수 없습니다. shopItemGroupId : {p_ShopItemGroupId}");
            return;
        }
        // MoveToTarget takes no argument, so the target has to be set first.
        compScrollSlider.TargetRt = group;
        compScrollSlider.MoveToTarget();
    }
}
