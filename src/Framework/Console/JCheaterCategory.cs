/*
 * Keeps a titled grid of console buttons sorted by priority. Each button is held twice, as an item
 * in item_List and as a child of the grid node. Create builds the nodes, Add puts a button at the
 * same index in both places, and Remove takes it out of both by its label.
 */
namespace ROzuredura;

/// <summary>The buttons of one name, the lowest priority first.</summary>
public sealed class JCheaterCategory : Component
{
    public readonly List<JCheaterItem> item_List = [];

    private readonly Node _itemParent = new("Items", RectShape.Of(0, 0))
    {
        new GridList { cellSize = new(206, 58), spacing = new(6, 6), fitsContent = true },
    };

    public static JCheaterCategory Create(string p_Name)
    {
        var category = new JCheaterCategory();
        _ = new Node(p_Name, RectShape.Of(0, 0))
        {
            category, new VerticalList { spacing = 6, fillsAcross = true, fitsContent = true },
            Kit.Label("Name", RectShape.Of(0, 30), p_Name, Kit.LabelStyle with { Size = 23, AlignX = 0, Color = Color.Of(0xFFE6A8) }),
            category._itemParent,
        };
        return category;
    }

    /// <summary>Equal priorities keep the order in which they came.</summary>
    public void Add(JCheaterItem p_Item)
    {
        // With priorities 1, 2, 2, 5 a new 2 finds index 2 and goes to 3. If all are greater,
        // FindLastIndex gives -1 and the place is 0.
        int place = item_List.FindLastIndex(item => item.priority <= p_Item.priority) + 1;
        item_List.Insert(place, p_Item);
        _itemParent.Add(p_Item.Node);
        p_Item.Node.SiblingIndex = place;
    }

    public void Remove(string p_Label)
    {
        foreach (JCheaterItem item in item_List)
            if (item.label == p_Label) item.Node.Destroy();
        // The list shrinks only after the loop, since removing from it inside the foreach would
        // throw.
        item_List.RemoveAll(item => item.label == p_Label);
    }
}
