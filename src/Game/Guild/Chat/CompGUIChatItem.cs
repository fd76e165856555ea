/*
 * Fills one line of the chat and colours it by whether the player wrote it.
 */
namespace ROzuredura;

public sealed class CompGUIChatItem : Component
{
    public required Image emblemImage;
    public required Text senderText, messageText;
    public required CompGUIStateGroup chatColorState;

    public void Init(string p_Sender, string p_Message)
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        emblemImage.sprite = ResourceManager.GetSprite_ChallengeGradeIcon(player.Get_SubPlayerData<SubPlayerData_Basic>().ChallengeGrade);
        senderText.text = $"{p_Sender} : ";
        messageText.text = p_Message;
        // The sender may also carry the form that Get_OwnerName makes of the nickname, so both are
        // compared.
        bool isMe = p_Sender == player.nickname || p_Sender == CompGUIChat.Get_OwnerName(player.nickname);
        chatColorState.Apply(isMe ? "Me" : "Normal");
    }
}
