namespace ROzuredura;

/// <summary>Turns its target about the upright axis while the player drags.</summary>
public sealed partial class JUI_DragRotateYAxis : Component
{
    public Node? target;
}
