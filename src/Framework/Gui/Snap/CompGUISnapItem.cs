namespace ROzuredura;

/// <summary>An element that a snapping list can bring onto its dock.</summary>
public sealed class CompGUISnapItem : Component
{
    private readonly List<Graphic> _graphics = [];

    /// <summary>What the list paints by the distance from its dock.</summary>
    public IReadOnlyList<Graphic> GraphicArray => _graphics;

    protected override void WhenAuthored() => Node.GetAllInChildren(_graphics, inactive: true);
}
