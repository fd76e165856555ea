/*
 * Fills a page with one shadowed shape for each icon name and fits them to the space there is. The
 * first frame builds the shapes through the element group; after that each frame compares the room
 * with the last one seen and works out the cell size again only when it has changed.
 */
namespace ROzuredura;

/// <summary>The shapes of what the player has yet to find, for a page that is still empty. They get smaller until all have room.</summary>
public sealed class CompGUIStrangers : Component
{
    private const float Spacing = 12;

    private static readonly Color _shadow = Color.Of(0x3A2A4E);

    public required CompElementGroup shapeGroup;
    public required GridList grid;
    public required float largest;
    public required Func<Table, IEnumerable<string>> iconNames;

    private Vector2 _room;

    protected override void WhenFirstFrame() => shapeGroup.Fill(
        [.. iconNames(JTableManager.RootTable!)], static (shape, icon) => shape.Get<Image>()!.sprite = ResourceManager.Get_Sprite(icon));

    protected override void EachFrame()
    {
        if (Node.Rect!.Size == _room) return;
        _room = Node.Rect.Size;
        // Starts from the largest size at each change, so shapes grow back when the room does. It
        // shrinks by 1 until all fit, and stops at 1 or below even if they don't.
        float size = largest;
        while (size > 1 && Get_Capacity(size) < shapeGroup.ElementCount) size--;
        grid.cellSize = new(size);
    }

    /// <summary>
    /// Columns times rows. A row of n cells has n - 1 gaps, so one spacing is added to the room:
    /// 300 by 200 with cells of 88 gives 312 / 100 = 3 columns and 212 / 100 = 2 rows, so 6.
    /// </summary>
    private int Get_Capacity(float p_Size) =>
        (int)((_room.X + Spacing) / (p_Size + Spacing)) * (int)((_room.Y + Spacing) / (p_Size + Spacing));

    internal static Node Create(RectShape p_Rect, float p_Size, Func<Table, IEnumerable<string>> p_IconNames)
    {
        var shapes = new CompElementGroup
        {
            template = () => new("Shape", RectShape.Of(p_Size, p_Size)) { new Image { color = _shadow, keepsShape = true, catchesTouches = false } },
        };
        var grid = new GridList { cellSize = new(p_Size), spacing = new(Spacing), align = Align.Upper };
        return new("Strangers", p_Rect)
        {
            grid, shapes, new CompGUIStrangers { shapeGroup = shapes, grid = grid, largest = p_Size, iconNames = p_IconNames },
        };
    }
}
