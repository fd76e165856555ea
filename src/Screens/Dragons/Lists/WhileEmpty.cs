namespace ROzuredura;

/// <summary>Shows something else while a group has no elements.</summary>
internal sealed class WhileEmpty(CompElementGroup p_Group, Node p_Other) : Component
{
    protected override void EachLateFrame() => p_Other.SetActive(p_Group.IsEmpty);
}
