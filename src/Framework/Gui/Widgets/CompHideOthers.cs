namespace ROzuredura;

/// <summary>What would be seen twice is away as long as this is there.</summary>
public sealed class CompHideOthers : Component
{
    public Node[] others = [];

    protected override void WhenEnabled() => Set_Others(false);

    protected override void WhenDisabled() => Set_Others(true);

    private void Set_Others(bool p_IsActive)
    {
        foreach (Node other in others) other.SetActive(p_IsActive);
    }
}
