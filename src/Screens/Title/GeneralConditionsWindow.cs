namespace ROzuredura;

/// <summary>The buttons of a panel with the terms, for whoever makes one.</summary>
public sealed class GeneralConditionsWindow : Component
{
    public Button? confirmButton, dimButton, viewButton, dozaTransferButton;
}
