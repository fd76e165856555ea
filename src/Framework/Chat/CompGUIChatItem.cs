/*
 * Shows one chat line: grade icon, sender, words and a colour that sets the player's own lines
 * apart. Init fills it, and Fit shortens the words again whenever they or lineWidth change.
 */
namespace ROzuredura;

public sealed class CompGUIChatItem : Component
{
    public required Image emblemImage;
    public required Text senderText, messageText;
    public required CompGUIStateGroup chatColorState;

    /// <summary>Room for sender and words on one line; without it they may take several.</summary>
    public float? lineWidth
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Fit();
        }
    }

    private string _message = "";

    /// <param name="p_Message">Plain words come from a room that only the player himself is in.</param>
    public void Init(string p_Sender, object p_Message)
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        int level = p_Message is NetDataGuildTalk line ? line.level : player.Get_SubPlayerData<SubPlayerData_Basic>().Level;
        emblemImage.sprite = ResourceManager.GetSprite_ChallengeGradeIcon(CompGUIUserRankItem.Data.Get_ChallengeGrade(level));
        senderText.text = $"{p_Sender} : ";
        _message = $"{p_Message}";
        Fit();
        // A guild owner's name arrives in the decorated form, so both forms are compared.
        bool isMe = p_Sender == player.nickname || p_Sender == CompGUIChat.Get_OwnerName(player.nickname);
        chatColorState.Apply(isMe ? "Me" : "Normal");
    }

    private void Fit()
    {
        messageText.text = _message;
        float room = (lineWidth ?? float.MaxValue) - senderText.PreferredSize.X;
        // Cuts one more word from the end until the rest fits. "one two three" becomes "one
        // two...", then "one..."; with no space left to cut at, the last try stays even if it is
        // too wide.
        for (int end = _message.Length; messageText.PreferredSize.X > room && (end = _message.LastIndexOf(' ', end - 1)) > 0;)
            messageText.text = $"{_message[..end].TrimEnd('.', ',')}...";
    }
}
