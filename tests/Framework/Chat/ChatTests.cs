/*
 * Checks the guild chat window from typed words to the room it joins. The constructor logs in,
 * puts the player into a guild, creates the window and connects it through a factory that wraps
 * each local chat client in a ListeningClient. The tests then drive the window by keys, clicks or
 * direct calls to its listener interface, and read the visible lines and the recorded clients.
 * Connecting and delivery take frames, so the tests let some pass before they look.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Framework.Chat;

public sealed class ChatTests : GameTest
{
    /// <summary>
    /// One entry for each client the window asked for, the newest last; its count therefore tells
    /// how often the window has connected.
    /// </summary>
    private readonly List<ListeningClient> _clients = [];
    private readonly SubPlayerData_Guild _guild;

    /// <summary>
    /// The order matters: the guild, the server ids and the factory must be in place before
    /// Reconnect, which uses them to choose a room. The frames at the end let the client connect
    /// and subscribe.
    /// </summary>
    public ChatTests()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        _guild = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>();
        (_guild.uid, _guild.name, Game.PlayerData.createdServerCode) = (7, "Emberfolk", "KR");
        JWWW.Instance.LastCommonResponse = new CommonResponse { chatServerAppId_Array = ["a", "b", "c"] };
        CompGUIChat.Create();
        Chat.chatService = listener =>
        {
            _clients.Add(new(new LocalChatClient(listener)));
            return _clients[^1];
        };
        Chat.Reconnect();
        Chat.ToggleSetActiveChatGo(true);
        Game.Frames(3);
    }

    private static CompGUIChat Chat => CompGUIChat.Instance!;

    private static string[] FullLines => LinesOf(Chat.fullChatListTf);

    [Fact]
    public void Typed_words_come_back_and_spaces_are_not_said()
    {
        Type("Hello <b>there");
        Game.Click("GUIChat/Send");
        Game.Frame();
        Type("  ");
        Game.Press(Key.Return);
        // Words of nothing but spaces are cleared from the input but not sent; the list below has
        // no line for them.
        Assert.Equal("", Chat.chatInputMessage.text);
        Type("By the fire");
        Game.Press(Key.Return);
        Type("Only a thought");
        // Losing the focus ends the editing but is no Return, so the thought stays in the input
        // and is not said.
        Game.Stage.Input.Events.Focus = null;
        Game.Frame();

        Assert.Equal([$"{Game.PlayerData.nickname} : Hello <b>there", $"{Game.PlayerData.nickname} : By the fire"], FullLines);
        Assert.Equal("Only a thought", Chat.chatInputMessage.text);
    }

    [Fact]
    public void Full_lists_use_their_oldest_line_again()
    {
        // One message more than the full list holds: 0 to 100 are 101.
        string[] words = [.. Enumerable.Range(0, 101).Select(static i => $"{i}")];
        ((IChatClientListener)Chat).OnGetMessages("", [.. words.Select(static _ => "Maro")], words);

        // The list keeps 100 lines, so the message 0 has gone and 1 is the oldest; the small list
        // keeps the last three.
        Assert.Equal((100, "Maro : 1", "Maro : 100"), (FullLines.Length, FullLines[0], FullLines[^1]));
        Assert.Equal(["Maro : 98", "Maro : 99", "Maro : 100"], LinesOf(Chat.miniChatListTf));
    }

    [Fact]
    public void Every_line_shows_how_far_its_speaker_has_come()
    {
        ((IChatClientListener)Chat).OnGetMessages("", ["Maro", "Tilia"], [new NetDataGuildTalk { text = "Hm." }, new NetDataGuildTalk { text = "Ha!", level = 60 }]);
        Assert.Equal(["Maro : Hm.", "Tilia : Ha!"], FullLines);
        // The first message names no level and gets the same emblem as level 1; the second shows
        // the one for 60.
        Assert.Equal(
            new[] { 1, 60 }.Select(static level => ResourceManager.GetSprite_ChallengeGradeIcon(CompGUIUserRankItem.Data.Get_ChallengeGrade(level))),
            Chat.fullChatListTf.Children.Select(static line => line.Get<CompGUIChatItem>()!.emblemImage.sprite));
    }

    [Fact]
    public void The_room_changes_with_the_guild_and_its_owner_is_known()
    {
        // The guild's number picks one of the three server ids: 7 leaves 1 when divided by 3,
        // which is "b", and 9 leaves 0, which is "a".
        Assert.Equal(("b", Game.PlayerData.nickname), (_clients[^1].AppId, _clients[^1].UserId));
        Assert.Equal(["Guild_7_KR_Android"], _clients[^1].Channels);
        Type("Old news");
        Game.Press(Key.Return);
        (_guild.uid, _guild.roleType) = (9, GuildRoleType.Owner);
        Chat.Reconnect();
        Game.Frames(3);
        // Lines of the former guild must not be seen in the new room.
        Assert.Empty(FullLines);
        // The owner's rank travels in the user id as a prefix, and the change of guild has made a
        // second client.
        Assert.Equal((2, "a", $"[Master]{Game.PlayerData.nickname}"), (_clients.Count, _clients[^1].AppId, _clients[^1].UserId));

        Type("Mine");
        Game.Press(Key.Return);
        Game.Frame();
        // Despite the prefix, the player's own line is known as such. Lines kept for later use are
        // inactive and are skipped.
        Assert.Equal("Me", Chat.fullChatListTf.Children.Last(static line => line.ActiveSelf).Get<CompGUIChatItem>()!.chatColorState.SelectedId);

        Game.Stage.App.IsEditor = true;
        Chat.Reconnect();
        Game.Frames(3);
        // In the editor the channel gets an ending of its own, which keeps its talk apart from
        // that of players.
        Assert.Equal(["Guild_9_KR_Android_Test"], _clients[^1].Channels);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_may_not_talk_is_let_out_at_the_next_answer(bool isStopped)
    {
        // Either reason is enough: the stop symbol for this player, or a guild number of 0, which
        // means no guild.
        if (isStopped) Game.PlayerData.controlSymbolList.Add("STOP_CHAT");
        else _guild.uid = 0;
        JWWW.RequestExecutorOnResponse.Run_OnResponseAfterApplyAction();
        Game.Frames(3);
        // Opening the window and coming back from a pause are ways in which chat could start
        // again; neither may do so now.
        Chat.ToggleSetActiveChatGo(true);
        Game.Stage.App.SetPaused(true);
        Game.Stage.App.SetPaused(false);
        Game.Frames(3);

        // Still the one client from the constructor, so no new connection was even tried.
        Assert.Single(_clients);
        Assert.NotEqual(ChatState.Connected, _clients[0].State);
        Assert.False(Chat.fullChatGo.ActiveSelf || Chat.miniChatGo.ActiveSelf);
    }

    [Fact]
    public void A_lost_connection_comes_back()
    {
        _clients[0].Disconnect();
        Game.Frames(4);
        // The window notices the loss by itself during the frames and asks the factory for a
        // second client.
        Assert.Equal((2, ChatState.Connected), (_clients.Count, _clients[^1].State));
    }

    [Fact]
    public void The_back_key_leaves_a_few_lines_that_the_settings_can_hide()
    {
        Game.Press(Key.Escape);
        Assert.False(Chat.fullChatGo.ActiveSelf);
        Assert.True(Chat.miniChatGo.ActiveSelf);
        Game.Click("Mini/Fold");
        Assert.False(Chat.isActive_miniView);
        // Folding hides the lines only; the setting below hides the whole small view.
        Assert.False(Chat.miniChatListTf.IsActive);
        UserSettings.useGuildMiniChat.Value = false;
        Assert.False(Chat.miniChatGo.ActiveSelf);
        UserSettings.useGuildMiniChat.Value = true;
        // Turning the setting on again also unfolds the view, although it was folded before.
        Assert.True(Chat.miniChatGo.ActiveSelf && Chat.isActive_miniView);
    }

    [Fact]
    public void The_few_lines_stay_until_the_player_folds_them()
    {
        Game.Press(Key.Escape);
        // Time alone must not fold the lines, however long the player stays idle here.
        Game.Wait(31);
        Assert.Equal((true, "On"), (Chat.miniChatListTf.IsActive, Chat.isActiveMiniViewState.SelectedId));
        Game.Click("Mini/Fold");
        Assert.Equal((false, "Off"), (Chat.miniChatListTf.IsActive, Chat.isActiveMiniViewState.SelectedId));
        Game.Click("Mini/Fold");
        Assert.Equal((true, "On"), (Chat.miniChatListTf.IsActive, Chat.isActiveMiniViewState.SelectedId));
    }

    /// <summary>
    /// Focuses the field and sets its text directly, without key events. The focus is needed for a
    /// Return that follows to reach the field.
    /// </summary>
    private static void Type(string words)
    {
        Chat.chatInputMessage.Focus();
        Chat.chatInputMessage.text = words;
    }

    /// <summary>
    /// Reads the lines as the player sees them, speaker and words joined, in the order of the
    /// nodes. Inactive lines wait for reuse and are left out.
    /// </summary>
    private static string[] LinesOf(Node list) =>
    [
        .. list.Children.Where(static line => line.ActiveSelf).Select(static line => line.Get<CompGUIChatItem>()!)
            .Select(static item => item.senderText.text + item.messageText.text),
    ];

    /// <summary>Remembers how it was called.</summary>
    private sealed class ListeningClient(IChatClient client) : IChatClient
    {
        public string AppId { get; private set; } = "";
        public string UserId { get; private set; } = "";
        public List<string> Channels { get; } = [];
        public ChatState State => client.State;
        public bool IsOnline { get => client.IsOnline; set => client.IsOnline = value; }

        public void Connect(string appId, string appVersion, string userId)
        {
            (AppId, UserId) = (appId, userId);
            client.Connect(appId, appVersion, userId);
        }

        public void Service() => client.Service();

        public void Subscribe(IReadOnlyList<string> channels, int historyCount)
        {
            // Channels add up over several calls and are not cleared by Disconnect; a test sees a
            // single room because each connection has its own client.
            Channels.AddRange(channels);
            client.Subscribe(channels, historyCount);
        }

        public bool PublishMessage(string channelName, string message) => client.PublishMessage(channelName, message);

        public void Disconnect() => client.Disconnect();
    }
}
