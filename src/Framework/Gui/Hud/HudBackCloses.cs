namespace ROzuredura;

/// <summary>For a panel as large as a screen: while it is open, the way back leads out of it.</summary>
public sealed class HudBackCloses : Component
{
    protected override void WhenEnabled() => CompGUIHUD.Instance.Add_BackButtonEvent(Close);

    protected override void WhenDisabled() => CompGUIHUD.Instance.Remove_BackButtonEvent(Close);

    private void Close() => Node.SetActive(false);
}
