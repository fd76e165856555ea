/*
 * Keeps the chat connected to the room of the player's guild. ChatCheckGuild is the centre: it
 * works out the room and user names, then lets GuildChatConnect make a client unless one is busy
 * or the wait in _nextTry still runs. The client reports back through the listener methods, where
 * OnConnected enters the room and OnDisconnected sets the next wait and calls ChatCheckGuild
 * again. The names must therefore be set before connecting.
 */
namespace ROzuredura;

public sealed partial class CompGUIChat : IChatClientListener
{
    public Func<IChatClientListener, IChatClient> chatService = static listener => new GuildChatClient(listener);

    private const double LongestPause = 300, SteadySeconds = 60;

    private IChatClient? _chatClient;
    private string _chatUserName = "", _chatChannelName = "";

    private double _connectedTime, _nextTry;
    private int _lossCount;

    private double Now => Node.Stage.Time.Real;
    /// <summary>
    /// False without a client too, as null matches neither state.
    /// </summary>
    private bool IsBusy => _chatClient?.State is ChatState.Connecting or ChatState.Connected;

    /// <summary>Enters the room of the player's guild, or leaves when there is none any more.</summary>
    public void ChatCheckGuild()
    {
        if (IsStopped)
        {
            Leave();
            AllOffChatGo();
            return;
        }
        SubPlayerData_Guild guild = Guild;
        if (guild.emblem != null) guildEmblem.Init(guild.emblem);
        titleText.text = JTableManager.Get_StringFormat(Str_UI_Guild_GuildChatTitle, guild.name);
        if (!guild.IsJoinGuild)
        {
            if (IsBusy) Disconnect();
            return;
        }
        // Members meet only if they build the same string: uid 42 on server 3 gives
        // Guild_42_3_Android, and the _Test added in the editor makes that a room apart.
        _chatChannelName = $"Guild_{guild.uid}_{Player.createdServerCode}_Android{(Node.Stage.App.IsEditor ? "_Test" : "")}";
        _chatUserName = guild.roleType == GuildRoleType.Owner ? Get_OwnerName(Player.nickname) : Player.nickname;
        // No timer is set here: during a wait the call only refreshes title and names, and a later
        // call has to connect.
        if (!IsBusy && Now >= _nextTry) GuildChatConnect(guild.uid);
    }

    /// <summary>After a new name or another guild.</summary>
    public void Reconnect()
    {
        Leave();
        _nextTry = 0;
        ChatCheckGuild();
    }

    public void Disconnect()
    {
        AllOffChatGo();
        Leave();
        // With the client dropped, OnPauseApp finds no state to match and does not reconnect when
        // the app returns.
        if (!IsStopped) _chatClient = null;
    }

    void IChatClientListener.OnConnected()
    {
        _connectedTime = Now;
        _chatClient!.Subscribe([_chatChannelName], -1);
        _chatClient.IsOnline = true;
        _chatClient.Service();
    }

    /// <summary>The first time it comes back at once. A service that goes on failing is asked less and less often.</summary>
    void IChatClientListener.OnDisconnected()
    {
        if (Now - _connectedTime > SteadySeconds) _lossCount = 0;
        // Connections that each drop soon after opening wait 0, 2, 4, 8 seconds and so on; the
        // ninth loss in a row waits 256 and the tenth 300.
        _nextTry = Now + (_lossCount == 0 ? 0 : Math.Min(LongestPause, Math.Pow(2, _lossCount)));
        _lossCount++;
        ChatCheckGuild();
    }

    void IChatClientListener.DebugReturn(string level, string message) =>
        RulesLog.Warning($"{nameof(CompGUIChat)}.{nameof(IChatClientListener.DebugReturn)} {level} {message}");

    void IChatClientListener.OnChatStateChange(ChatState state) => Log($"{nameof(IChatClientListener.OnChatStateChange)} {state}");

    void IChatClientListener.OnSubscribed(IReadOnlyList<string> channels, IReadOnlyList<bool> results) =>
        Log($"{nameof(IChatClientListener.OnSubscribed)} {string.Join(", ", channels.Zip(results))}");

    void IChatClientListener.OnUnsubscribed(IReadOnlyList<string> channels) =>
        Log($"{nameof(IChatClientListener.OnUnsubscribed)} {string.Join(", ", channels)}");

    /// <summary>A guild has no whispers and no friends' lists, so nobody is shown them.</summary>
    void IChatClientListener.OnPrivateMessage(string sender, object message, string channelName) =>
        Log($"{nameof(IChatClientListener.OnPrivateMessage)} {sender} {channelName}");

    void IChatClientListener.OnStatusUpdate(string user, int status, bool gotMessage, object? message) =>
        Log($"{nameof(IChatClientListener.OnStatusUpdate)} {user} {status}");

    /// <summary>Rooms are shared out among the services that the server names.</summary>
    private void GuildChatConnect(long p_GuildUid)
    {
        if (JWWW.Instance.LastCommonResponse?.chatServerAppId_Array is not { Count: > 0 } appIds) return;
        Hide_Lines();
        _nextTry = 0;
        // The remainder sends a whole guild to the same service, as long as its members get the
        // same list: uid 10 with three ids takes index 1.
        string appId = appIds[(int)(p_GuildUid % appIds.Count)];
        // Stored before Connect, because OnConnected uses the field without a null check.
        _chatClient = chatService(this);
        _chatClient.Connect(appId, "1.0", _chatUserName);
        Log($"{nameof(GuildChatConnect)} {appId} {_chatUserName} {_chatChannelName}");
    }

    private void Leave() => _chatClient?.Disconnect();

    private void OnPauseApp(bool p_IsPause)
    {
        if (!p_IsPause && _chatClient?.State is ChatState.Disconnecting or ChatState.Disconnected) ChatCheckGuild();
    }

    private static void Log(string p_Text) => RulesLog.Info($"{nameof(CompGUIChat)}.{p_Text}");
}
