namespace ROzuredura;

/// <summary>Something that was said in a guild.</summary>
public sealed class NetDataGuildTalk
{
    public DateTime time;
    public long uid;
    public string name = "";
    public int level;
    public GuildRoleType roleType;
    public string text = "";

    public override string ToString() => text;
}
