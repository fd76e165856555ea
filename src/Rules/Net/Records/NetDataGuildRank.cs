namespace ROzuredura;

public sealed class NetDataGuildRank
{
    public long[] uidArray = [];

    /// <summary>The score of the guild at the same place of <see cref="uidArray"/>.</summary>
    public long[] scoreArray = [];

    /// <summary>Compressed <see cref="NetDataGuild"/> records.</summary>
    public List<byte[]> netDataGuildBinaryList = [];
}
