/*
 * Lets GuildTalk run, passes it the player's text unless that is blank, and returns the guild's
 * lines since the last request, oldest first. Without a guild only the time is returned.
 */
namespace ROzuredura.Server;

/// <summary>The chat of the player's guild. Its other members live here.</summary>
internal sealed class Page_GuildTalk : Page<GuildTalkRequest, GuildTalkResponse>
{
    public override PageKind Kind => PageKind.Query;

    protected override GuildTalkResponse Answer(Session p_Session, GuildTalkRequest p_Request)
    {
        DateTime now = p_Session.World.UtcNow, since = p_Request.since;
        if (p_Session.PlayerWorld.guild.guild == null) return new() { until = now };
        var talk = new GuildTalk(p_Session);
        talk.Run();
        if (!string.IsNullOrWhiteSpace(p_Request.text)) talk.Hear(p_Request.text, p_Request.time);
        // The start is exclusive and the end inclusive, so a client that sends until back as since
        // gets no line twice. The player's own lines are included only when since is default.
        return new()
        {
            until = now,
            talk_List =
            [
                .. p_Session.PlayerWorld.guild.talk_List
                    .Where(line => line.time > since && line.time <= now && (line.uid != p_Session.Account.Uid || since == default))
                    .OrderBy(static line => line.time),
            ],
        };
    }
}
