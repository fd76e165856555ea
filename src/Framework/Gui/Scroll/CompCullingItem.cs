namespace ROzuredura;

/// <summary>An element that is emptied while it is out of sight. It keeps its place and its size.</summary>
public sealed class CompCullingItem : Component
{
    public required CompScrollRectCulling compScrollRectCulling;

    /// <summary>Orders the groups of a list that consists of several.</summary>
    public Node? orderTransform;

    protected override void WhenEnabled() => compScrollRectCulling.AddItem(this);

    protected override void WhenDisabled() => compScrollRectCulling.RemoveItem(this);

    public int GetOrder() => orderTransform?.SiblingIndex ?? 0;

    public void SetActiveChild(bool p_IsActive)
    {
        foreach (Node child in Node.Children) child.SetActive(p_IsActive);
    }
}
