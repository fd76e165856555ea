/*
 * Offers the chat button to members of a guild. Contract_Chat has the membership checked again
 * after server responses are applied, so that joining or leaving shows without reopening the menu.
 */
namespace ROzuredura;

/// <summary>The way to the guild's talk, for who has a guild.</summary>
public sealed partial class CompBattleUIMenu
{
    public required Node chatButtonGo;

    private void FromGUI_ChatButton_OnClick() => CompGUIChat.Instance?.ToggleSetActiveChatGo(true);

    private void Contract_Chat() => Contract(
        () => JWWW.RequestExecutorOnResponse.Add_OnResponseAfterApplyAction(Refresh_ChatCheckGuild),
        () =>
        {
            // The network object may already be gone when the contract ends, and then there is
            // nothing left to unsubscribe from.
            if (!JWWW.IsNull) JWWW.RequestExecutorOnResponse.Remove_OnResponseAfterApplyAction(Refresh_ChatCheckGuild);
        });

    private void Refresh_ChatCheckGuild() => chatButtonGo.SetActive(Player.Get_SubPlayerData<SubPlayerData_Guild>().IsJoinGuild);

    /// <summary>
    /// Starts hidden, and Refresh_ChatCheckGuild brings it up for a member.
    /// </summary>
    private static Node ChatButton(out Button o_Button) => new("ChatButton", RectShape.At(0, 1, 12, -400, 60, 60), active: false)
    {
        new Image { spriteName = "Button_Violet" }, (o_Button = new Button()),
        Kit.Icon("Sign", RectShape.At(0.5f, 0.5f, 0, 3, 40, 40), "icon/chat-bubble/Sky"),
    };
}
