/*
 * Holds the dialog's controls and fills them from one request; texts that are null are skipped.
 */
namespace ROzuredura;

/// <summary>The parts of the text dialog.</summary>
public sealed class JPopInputItem : Component
{
    public Animator? animator;
    public Text? titleText, messageText, confirmButtonText;
    public required Button confirmButton, closeButton;
    public required InputField inputField;
    public required Text inputFieldIndicateText;

    public void Show(JPopInput.PopInputItemInfo p_Info)
    {
        // The same item serves one question after another, so the last answer has to be cleared
        // here.
        inputField.text = "";
        inputFieldIndicateText.text = p_Info.inputFieldIndicateText;
        confirmButtonText?.text = p_Info.confirmButtonText;
        titleText?.text = p_Info.title;
        messageText?.text = p_Info.message;
        Node.SetActive(true);
        animator?.Play("Show");
    }
}
