namespace ROzuredura;

/// <summary>Something that was said in a guild.</summary>
public sealed class NetDataGuildTalk
{
    public DateTime time;
    public long uid;
    public string name = "";

    /// <summary>Older lines were kept without it.</summary>
    public int level = 1;

    public GuildRoleType roleType;
    public string text = "";

    public override string ToString() => text;
}
