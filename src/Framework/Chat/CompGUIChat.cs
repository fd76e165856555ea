/*
 * Builds the chat window from its prefab, keeps it through scene loads and ties its buttons,
 * settings, pause and quit events to the chat. ChatCheckGuild runs at creation, after an applied
 * response, when a planned retry is due and when a message could not be sent. Each frame services
 * the chat client, which is when queued chat events reach their listener. What WhenCreated
 * subscribes to outside the window, WhenDestroyed must take back, so the two change together.
 */
namespace ROzuredura;

/// <summary>The talk of the guild, in a full view and in a few lines over the battle. It follows the player from guild to guild.</summary>
public sealed partial class CompGUIChat : Component
{
    private static readonly HostStatic<CompGUIChat?> _instance = new(static () => null);

    public required CompGUIGuildEmblemViewGroup guildEmblem;
    public required Text titleText;
    public required InputField chatInputMessage;
    public required Button sendButton, closeButton, isActiveMiniViewButton;

    /// <summary>
    /// Also null once the component has ceased to exist, so callers never get a stale reference.
    /// </summary>
    public static CompGUIChat? Instance => _instance.Value.Exists() ? _instance.Value : null;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_Guild Guild => Player.Get_SubPlayerData<SubPlayerData_Guild>();
    private static bool IsStopped => Player.controlSymbolList.Contains("STOP_CHAT");

    public static void Create()
    {
        _instance.Value = JResources.Load("GUI/Prefab/GUIChat_Prefab")!.Create().Get<CompGUIChat>();
        JKernel.DontDestroyOnLoad(Instance!.Node);
        RulesLog.Info($"{nameof(CompGUIChat)}.{nameof(Create)}");
    }

    protected override void WhenCreated()
    {
        sendButton.onClick.Add(Send_Input);
        closeButton.onClick.Add(ToggleSetDeactiveChatGo);
        chatInputMessage.onSubmit.Add(_ => Send_Input());
        isActiveMiniViewButton.onClick.Add(FromGUI_MiniViewButton_OnClick);
        UserSettings.useGuildMiniChat.OnValueChanged += OnUseGuildMiniChatChanged;
        JPop.PopScreenSaverEventAdd(OnScreenSaverShow);
        JWWW.RequestExecutorOnResponse.Add_OnResponseAfterApplyAction(ChatCheckGuild);
        JKernel.OnPauseApp += OnPauseApp;
        Stage.Current.App.Quitting += Leave;
        ChatCheckGuild();
    }

    protected override void EachFrame()
    {
        _chatClient?.Service();
        if (miniChatGo.IsActive) Place_MiniView();
        // Zero means that no retry is planned. It is put back to zero before the check, so that a
        // time set during the check is kept.
        if (_nextTry == 0 || Now < _nextTry) return;
        _nextTry = 0;
        ChatCheckGuild();
    }

    /// <summary>Managers may have gone before it.</summary>
    protected override void WhenDestroyed()
    {
        UserSettings.useGuildMiniChat.OnValueChanged -= OnUseGuildMiniChatChanged;
        if (!JPop.IsNull) JPop.PopScreenSaverEventRemove(OnScreenSaverShow);
        if (!JWWW.IsNull) JWWW.RequestExecutorOnResponse.Remove_OnResponseAfterApplyAction(ChatCheckGuild);
        if (JKernel.Instance != null) JKernel.OnPauseApp -= OnPauseApp;
        Stage.Current.App.Quitting -= Leave;
    }

    /// <summary>Nothing is sent when there is nothing but space.</summary>
    public void SendChatMessage(string p_Text)
    {
        if (string.IsNullOrWhiteSpace(p_Text)) return;
        // No client and a refused message are treated alike: neither gives true, and both lead to
        // a new guild check.
        if (_chatClient?.PublishMessage(_chatChannelName, p_Text) != true) ChatCheckGuild();
    }

    /// <summary>
    /// CompGUIChatItem compares senders with this same form to find the player's own lines, so both
    /// uses must keep to it.
    /// </summary>
    internal static string Get_OwnerName(string p_Nickname) => $"[{JTableManager.Get_String(Str_UI_Guild_GuildMaster)}]{p_Nickname}";

    private void Send_Input()
    {
        SendChatMessage(chatInputMessage.text);
        chatInputMessage.text = "";
    }
}
