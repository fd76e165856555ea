namespace ROzuredura;

/// <summary>Where the dragons of a team stand in the interface.</summary>
public sealed class GUIFormationData(string p_Name, params Vector3[] p_PositionArray)
{
    public readonly string name = p_Name;
    public Vector3[] positionArray = p_PositionArray;

    public int SlotCount => positionArray.Length;
}
