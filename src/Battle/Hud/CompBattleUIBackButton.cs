namespace ROzuredura;

/// <summary>Gives up a battle that was entered from the campaign.</summary>
public sealed partial class CompBattleUIBackButton : BattleWidget
{
    public Button? backButton;

    public event Action? OnBackButtonClicked;

    protected override void WhenCreated() => backButton?.onClick.Add(FromGUI_OnBackButtonClicked);

    public void FromGUI_OnBackButtonClicked() => OnBackButtonClicked?.Invoke();
}
