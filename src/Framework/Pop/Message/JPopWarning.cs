/*
 * Shows a single text on a panel that is switched on by Show and off by the close button.
 */
namespace ROzuredura;

/// <summary>One plain text until the player closes it.</summary>
public sealed partial class JPopWarning : Component
{
    public required Text errorLogText;
    public required UiGroup nestedCanvasGroup;
    public required Button closeButton;

    protected override void WhenCreated()
    {
        closeButton.onClick.AddListener(Close);
        // The template leaves the panel switched on, so it has to be hidden at the start.
        Close();
    }

    public void Show(string p_Text)
    {
        errorLogText.text = p_Text;
        nestedCanvasGroup.Node.SetActive(true);
    }

    public void Close() => nestedCanvasGroup.Node.SetActive(false);
}
