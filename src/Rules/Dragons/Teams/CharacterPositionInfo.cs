namespace ROzuredura;

/// <summary>Where a dragon stands on the field, in tenths.</summary>
public sealed class CharacterPositionInfo
{
    public int x;
    public int z;
    public string characterId = "";
}
