namespace ROzuredura;

public sealed class NetDataServant
{
    public string characterId = "";
    public int level;
    public Stat stat = new();

    /// <summary>The stat stays shared with the original.</summary>
    public NetDataServant Clone() => new() { characterId = characterId, level = level, stat = stat };
}
