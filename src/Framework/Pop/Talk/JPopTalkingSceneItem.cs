/*
 * Puts one message into a dialogue box and shows or hides the parts that depend on it, skipping
 * those the box lacks.
 */
namespace ROzuredura;

/// <summary>The parts of one dialogue box. A box may lack any of them.</summary>
public sealed class JPopTalkingSceneItem : Component
{
    public Animator? animator;
    public Text? titleText, messageText, subText, confirmButtonText, subButtonText;
    public Image? subIcon;
    public Node? subGameObject, arrow;
    public Button? confirmButton, subButton, closeButton;

    /// <summary>With an entry the message ends in a choice.</summary>
    public void Show(JPopTalkingScene.MessageInfo p_Message, JPopTalkingScene.PopTalkingSceneItemInfo? p_Choice)
    {
        messageText?.text = p_Message.message;
        // Hidden for each new message; the talking scene shows it again once input is allowed.
        arrow?.SetActive(false);
        subText?.text = p_Message.subText;
        subText?.Node.SetActive(p_Message.subText.Length > 0);
        subIcon?.sprite = p_Message.subIcon;
        subIcon?.Node.SetActive(p_Message.subIcon != null);
        // Either part is enough: an icon without text shows the group with only the text node
        // hidden.
        subGameObject?.SetActive(p_Message.subText.Length > 0 || p_Message.subIcon != null);
        confirmButton?.Node.SetActive(p_Choice != null);
        subButton?.Node.SetActive(p_Choice != null);
        // The button texts can stay as they were, since both buttons are hidden now.
        if (p_Choice == null) return;
        confirmButtonText?.text = p_Choice.confirmButtonText;
        subButtonText?.text = p_Choice.subButtonText;
    }
}
