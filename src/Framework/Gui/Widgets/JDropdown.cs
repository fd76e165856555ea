namespace ROzuredura;

/// <summary>A drop-down that tells when its list comes and goes.</summary>
public sealed class JDropdown : Dropdown
{
    public readonly ConfiguredEvent onShow = new(), onHide = new();

    public override void Open()
    {
        onShow.Invoke();
        base.Open();
    }

    public override void Close()
    {
        onHide.Invoke();
        base.Close();
    }
}
