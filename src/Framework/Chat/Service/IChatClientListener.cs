/*
 * Receives what happens in a chat client: state changes, subscriptions and messages.
 */
namespace ROzuredura;

public interface IChatClientListener
{
    /// <summary>What the service itself has to say.</summary>
    void DebugReturn(string level, string message);

    void OnDisconnected();

    void OnConnected();

    void OnChatStateChange(ChatState state);

    /// <summary>
    /// Senders and messages go in pairs by index. A message is a string from LocalChatClient or a
    /// NetDataGuildTalk from GuildChatClient.
    /// </summary>
    void OnGetMessages(string channelName, IReadOnlyList<string> senders, IReadOnlyList<object> messages);

    void OnPrivateMessage(string sender, object message, string channelName);

    void OnSubscribed(IReadOnlyList<string> channels, IReadOnlyList<bool> results);

    void OnUnsubscribed(IReadOnlyList<string> channels);

    void OnStatusUpdate(string user, int status, bool gotMessage, object? message);
}
