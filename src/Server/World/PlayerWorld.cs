namespace ROzuredura.Server;

/// <summary>What changes in a world because of the one player in it. Everybody else follows from the calendar.</summary>
public sealed class PlayerWorld
{
    public LeagueRecord league = new();
    public GuildRecord guild = new();

    /// <summary>The local day on which places in rankings were paid last.</summary>
    public DateTime rankDay;

    /// <summary>The local day on which a parcel was sent last, by its tag.</summary>
    public SerializableDictionary<string, DateTime> giftDay_Dic = [];
}
