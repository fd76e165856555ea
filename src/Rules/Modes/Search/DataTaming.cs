namespace ROzuredura;

/// <summary>A wild dragon that a search has found.</summary>
public sealed class DataTaming
{
    public string characterId = "";
    /// <summary>One of the two finds a new player starts with, which are easier to tame.</summary>
    public bool isFirst;
    public int remainTamingCount;
    public bool isTamed;
}
