/*
 * Plays a chat service inside the client. Connect, Subscribe, PublishMessage and Disconnect queue
 * what the listener is to hear, and Service delivers it later, so the listener is not called from
 * within those calls. Messages need a connected state and a subscribed channel.
 */
namespace ROzuredura;

/// <summary>A room of one's own: nothing leaves the client, so one hears only oneself.</summary>
public sealed class LocalChatClient(IChatClientListener listener) : IChatClient
{
    private readonly Queue<Action> _events = new();
    private readonly HashSet<string> _channels = [];
    private string _userId = "";

    public ChatState State { get; private set; }
    public bool IsOnline { get; set; }

    public void Connect(string appId, string appVersion, string userId)
    {
        _userId = userId;
        State = ChatState.Connecting;
        _events.Enqueue(() =>
        {
            Enter(ChatState.Connected);
            listener.OnConnected();
        });
    }

    public void Service()
    {
        // The count is taken first, so events queued by a handler cannot keep the loop going
        // without end. TryDequeue stops it early when a handler's Disconnect has emptied the
        // queue.
        for (int due = _events.Count; due > 0 && _events.TryDequeue(out Action? happening); due--) happening();
    }

    public void Subscribe(IReadOnlyList<string> channels, int historyCount)
    {
        _channels.UnionWith(channels);
        _events.Enqueue(() => listener.OnSubscribed(channels, [.. channels.Select(static _ => true)]));
    }

    public bool PublishMessage(string channelName, string message)
    {
        if (State != ChatState.Connected || !_channels.Contains(channelName)) return false;
        _events.Enqueue(() => listener.OnGetMessages(channelName, [_userId], [message]));
        return true;
    }

    public void Disconnect()
    {
        if (State is not (ChatState.Connecting or ChatState.Connected)) return;
        // What was still waiting is dropped, so a Connect not yet delivered cannot set Connected
        // after this.
        _events.Clear();
        _channels.Clear();
        State = ChatState.Disconnecting;
        _events.Enqueue(() =>
        {
            Enter(ChatState.Disconnected);
            listener.OnDisconnected();
        });
    }

    private void Enter(ChatState state)
    {
        State = state;
        listener.OnChatStateChange(state);
    }
}
