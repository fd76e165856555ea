/*
 * Builds the choice list's node tree: a cover, a panel with a scrolling content node, a confirm
 * button and a title. Rows are not built here but by Item, which the list calls through
 * compItemTemplate whenever it needs another one.
 */
namespace ROzuredura;

public sealed partial class JPopSelectionList
{
    internal static JPopSelectionList Create(Node p_Root)
    {
        Node canvas = JPop.Add_Canvas(p_Root, nameof(JPopSelectionList), JCamera.JUICameraType.UITop, 3, out Canvas component);
        var content = new Node("Content", RectShape.At(0.5f, 1, 0, 0, 520, 100))
        {
            new VerticalList { spacing = 10, fitsContent = true, padding = 8 },
        };
        var scroll = new ScrollView { content = content };
        var slider = new CompScrollSlider { scrollRect = scroll };
        // The confirm button's handler and the row template capture this variable before the list
        // exists. Both read it only when called, by which time it has been assigned below.
        JPopSelectionList list = null!;
        canvas.Add(Kit.Cover(out _));
        canvas.Add(new Node("Panel", RectShape.Of(628, 760))
        {
            new Image { spriteName = "Panel_Cream" },
            new Node("List", RectShape.Fill(50, 72, 50, 146))
            {
                new Image { spriteName = "Panel_Inset" }, scroll, slider,
                new Node("Window", RectShape.Fill(4)) { new UiClip(), content },
            },
            Kit.Button(
                "Confirm", RectShape.At(0.5f, 0, 0, 40, 300, 88), () => list.OnConfirmButtonClicked(),
                JTableManager.Get_String(Str_System_Confirm)),
            Kit.Header(out Text title),
        });
        list = new JPopSelectionList
        {
            canvas = component, titleText = title, compItemContainer = content, compScrollSlider = slider,
            compItemTemplate = () => Item(list),
        };
        // The list component gets a node of its own beside the canvas, because the list switches
        // the canvas node off while it is hidden.
        p_Root.Add(new Node(nameof(JPopSelectionList)) { list });
        return list;
    }

    private static JPopSelectionItem Item(JPopSelectionList p_List)
    {
        // The mark fills the whole row above the button's node, so it must let touches through.
        var mark = new Image { spriteName = "Button_Gold", catchesTouches = false };
        var button = new Button();
        Node row = new("Item", RectShape.Of(504, 74))
        {
            new Image { spriteName = "Panel_Row" }, button,
            new Node("Mark", RectShape.Fill()) { mark },
            Kit.Label("Name", RectShape.Fill(20, 4, 20, 10), out Text name, Kit.BodyStyle),
        };
        // Mark sets the "IsSelect" flag on this animator, whose blend drives the alpha of the gold
        // image: 0 is invisible, 1 is full.
        var item = new JPopSelectionItem
        {
            nameText = name,
            animator = new Animator { UsesRealTime = true }.AddBlend("IsSelect", 0.12f, part => mark.color = Color.White.WithAlpha(part)),
        };
        row.Add(item);
        row.Add(item.animator);
        button.onClick.Add(() => p_List.OnSelectionItemClicked(item));
        return item;
    }
}
