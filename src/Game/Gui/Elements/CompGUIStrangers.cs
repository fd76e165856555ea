/*
 * Fills a grid with icons drawn in one dark colour. Create builds the node with its grid, and the
 * component fills it on its first frame, asking iconNames for the names only then.
 */
namespace ROzuredura;

/// <summary>The shapes of what the player has yet to find, for a page that is still empty.</summary>
public sealed class CompGUIStrangers : Component
{
    private static readonly Color _shadow = Color.Of(0x3A2A4E);

    public required CompElementGroup shapeGroup;
    public required Func<Table, IEnumerable<string>> iconNames;

    /// <summary>
    /// RootTable must be set by the first frame. The names are gathered into a list before Fill,
    /// which gives each shape the sprite of its icon.
    /// </summary>
    protected override void WhenFirstFrame() => shapeGroup.Fill(
        [.. iconNames(JTableManager.RootTable!)], static (shape, icon) => shape.Get<Image>()!.sprite = ResourceManager.Get_Sprite(icon));

    internal static Node Create(RectShape p_Rect, float p_Size, Func<Table, IEnumerable<string>> p_IconNames)
    {
        // Made ahead of the node because it is used twice: as a component of the node and as the
        // shapeGroup that gets filled.
        var shapes = new CompElementGroup
        {
            template = () => new("Shape", RectShape.Of(p_Size, p_Size)) { new Image { color = _shadow, keepsShape = true, catchesTouches = false } },
        };
        return new("Strangers", p_Rect)
        {
            new UiClip(), new GridList { cellSize = new(p_Size), spacing = new(12), align = Align.Upper }, shapes,
            new CompGUIStrangers { shapeGroup = shapes, iconNames = p_IconNames },
        };
    }
}
