namespace ROzuredura;

/// <summary>Shows somebody else while a group has no elements.</summary>
internal sealed class EmptyHill(CompElementGroup p_Group, Node p_Other) : Component
{
    protected override void EachLateFrame() => p_Other.SetActive(p_Group.IsEmpty);
}
