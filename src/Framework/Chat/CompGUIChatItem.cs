namespace ROzuredura;

public sealed class CompGUIChatItem : Component
{
    public required Image emblemImage;
    public required Text senderText, messageText;
    public required CompGUIStateGroup chatColorState;

    /// <summary>Room for sender and words on one line; without it they may take several.</summary>
    public float? lineWidth;

    /// <param name="p_Message">Plain words come from a room that only the player himself is in.</param>
    public void Init(string p_Sender, object p_Message)
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        int level = p_Message is NetDataGuildTalk line ? line.level : player.Get_SubPlayerData<SubPlayerData_Basic>().Level;
        emblemImage.sprite = ResourceManager.GetSprite_ChallengeGradeIcon(CompGUIUserRankItem.Data.Get_ChallengeGrade(level));
        senderText.text = $"{p_Sender} : ";
        messageText.text = $"{p_Message}";
        if (lineWidth is { } width) Shorten(messageText.text, width - senderText.PreferredSize.X);
        bool isMe = p_Sender == player.nickname || p_Sender == CompGUIChat.Get_OwnerName(player.nickname);
        chatColorState.Apply(isMe ? "Me" : "Normal");
    }

    private void Shorten(string p_Message, float p_Width)
    {
        for (int end = p_Message.Length; messageText.PreferredSize.X > p_Width && (end = p_Message.LastIndexOf(' ', end - 1)) > 0;)
            messageText.text = $"{p_Message[..end].TrimEnd('.', ',')}...";
    }
}
