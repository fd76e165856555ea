namespace ROzuredura;

/// <summary>A dragon of another player.</summary>
public sealed class NetDataCharacter
{
    public string characterId = "";
    public int level = 1;
    public int awakeningLevel;
    public Stat stat = new();

    /// <summary>One entry for each servant slot; none in an empty slot.</summary>
    public NetDataServant?[] netDataServant_Array = [];

    /// <summary>The stat stays shared with the original.</summary>
    public NetDataCharacter Clone() => new()
    {
        characterId = characterId,
        level = level,
        awakeningLevel = awakeningLevel,
        stat = stat,
        netDataServant_Array = Array.ConvertAll(netDataServant_Array, static servant => servant?.Clone()),
    };
}
