/*
 * Callbacks through which a chat client reports its connection, its state, its subscriptions and
 * incoming messages.
 */
namespace ROzuredura;

public interface IChatClientListener
{
    void OnDisconnected();

    void OnConnected();

    void OnChatStateChange(ChatState state);

    void OnGetMessages(string channelName, IReadOnlyList<string> senders, IReadOnlyList<object> messages);

    void OnSubscribed(IReadOnlyList<string> channels, IReadOnlyList<bool> results);
}
