namespace ROzuredura;

/// <summary>Who a player is to others.</summary>
public sealed class NetDataUserBasic
{
    public long uid;
    public DateTime createdDateTime;
    public int level;
    public string nickname = "";
    public string goddessClothId = "";

    /// <summary>0 without a guild.</summary>
    public long guildUid;

    public string guildName = "";
    public DataGuildEmblem? guildEmblem;
    public int guildContributionLevel;
}
