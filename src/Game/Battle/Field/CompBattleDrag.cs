namespace ROzuredura;

/// <summary>Lets the player pick up dragons on the field.</summary>
public sealed partial class CompBattleDrag : Component
{
    /// <summary>Only common dragons can be picked up.</summary>
    public bool blockDragUncommon;

    public long SelectedUid { get; private set; } = -1;

    public void Clear_Selected() => SelectedUid = -1;
}
