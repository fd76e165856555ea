namespace ROzuredura;

/// <summary>A connection to a chat service. Whatever happens there reaches the listener while the client is serviced.</summary>
public interface IChatClient
{
    ChatState State { get; }

    bool IsOnline { get; set; }

    void Connect(string appId, string appVersion, string userId);

    void Service();

    /// <param name="historyCount">How many earlier messages come first; -1 leaves that to the service.</param>
    void Subscribe(IReadOnlyList<string> channels, int historyCount);

    /// <summary>False when it could not be sent.</summary>
    bool PublishMessage(string channelName, string message);

    void Disconnect();
}
