/*
 * Joins a LocalChatClient, which gives the state, the subscription and the echo of the player's
 * own words, with requests to the game server for the guild's talk. Service and PublishMessage
 * both call Ask, and its answer goes through Hear to the listener. One time, _nextQuestion, paces
 * the questions, and _since marks how far the talk has been heard.
 */
namespace ROzuredura;

/// <summary>
/// The guild's room. Its other members live on the game server: what is said here goes there, and now and then it is asked for news.
/// </summary>
public sealed class GuildChatClient(IChatClientListener listener) : IChatClient
{
    private const double SecondsBetweenQuestions = 20, MostSecondsToWait = 60;

    private readonly LocalChatClient _room = new(listener);
    private string _channel = "";
    private DateTime _since;
    private double _nextQuestion;

    public ChatState State => _room.State;
    public bool IsOnline { get => _room.IsOnline; set => _room.IsOnline = value; }

    public void Connect(string appId, string appVersion, string userId) => _room.Connect(appId, appVersion, userId);

    public void Service()
    {
        _room.Service();
        if (State == ChatState.Connected && _channel.Length > 0 && Stage.Current.Time.Real >= _nextQuestion) Ask("");
    }

    public void Subscribe(IReadOnlyList<string> channels, int historyCount)
    {
        _room.Subscribe(channels, historyCount);
        // Only the first channel is remembered, and the regular questions begin once it is set.
        _channel = channels[0];
    }

    public bool PublishMessage(string channelName, string message)
    {
        if (!_room.PublishMessage(channelName, message)) return false;
        Ask(message);
        return true;
    }

    public void Disconnect()
    {
        _room.Disconnect();
        _channel = "";
    }

    private void Ask(string words)
    {
        // Holds back the next regular question for 60 seconds in case no answer comes; Hear
        // changes that to 20 seconds from the answer.
        _nextQuestion = Stage.Current.Time.Real + MostSecondsToWait;
        string channel = _channel;
        _ = new JWWW.RequestExecutor_GuildTalk(new() { since = _since, text = words, time = JTimer.Get_UTCNow() }, answer => Hear(channel, answer));
    }

    private void Hear(string channel, GuildTalkResponse answer)
    {
        _nextQuestion = Stage.Current.Time.Real + SecondsBetweenQuestions;
        // An answer may arrive after the player has left or changed rooms, so it must match the
        // channel its question was asked for.
        if (State != ChatState.Connected || channel != _channel) return;
        List<NetDataGuildTalk> news = answer.talk_List.FindAll(line => line.time > _since);
        if (answer.until > _since) _since = answer.until;
        if (news.Count == 0) return;
        listener.OnGetMessages(
            channel, [.. news.Select(static line => line.roleType == GuildRoleType.Owner ? CompGUIChat.Get_OwnerName(line.name) : line.name)], news);
    }
}
