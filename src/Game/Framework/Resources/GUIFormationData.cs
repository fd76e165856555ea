namespace ROzuredura;

/// <summary>Where the dragons of a team stand in the interface.</summary>
public sealed record GUIFormationData(string name, params Vector3[] positionArray)
{
    public int SlotCount => positionArray.Length;
}
