/*
 * Builds one console button and ties its click to two handlers, the given action and a report to
 * JCheater. Create makes the button, the item and the node that carries both.
 */
namespace ROzuredura;

/// <summary>One button of the console.</summary>
public sealed class JCheaterItem : Component
{
    private static readonly TextStyle _words =
        Kit.LabelStyle with { Size = 18, LineHeight = 1.05f, SmallestSize = 11, OutlineColor = Color.Of(0x2A2140), HasTags = false };

    public required string label;
    public required int priority;
    public required Key keyCode;
    public required Action action;
    public required Button button;

    public static JCheaterItem Create(string p_Label, string p_Name, Action p_Action, Color p_Color, int p_Priority, Sprite? p_Sprite, Key p_KeyCode)
    {
        var button = new Button();
        var item = new JCheaterItem { label = p_Label, priority = p_Priority, keyCode = p_KeyCode, action = p_Action, button = button };
        button.onClick.Add(p_Action);
        button.onClick.Add(item.Remember);
        // With a sprite the label starts at 48 instead of 8, which leaves room for the icon of 40
        // that is added afterwards.
        var node = new Node(p_Name, RectShape.Of(0, 0))
        {
            new Image { spriteName = "Button_Grey", color = p_Color }, button, item,
            Kit.Label("Name", RectShape.Fill(p_Sprite == null ? 8 : 48, 4, 8, 11), p_Name, _words),
        };
        if (p_Sprite != null) node.Add(new Node("Icon", RectShape.At(0, 0.5f, 6, 3, 40, 40)) { new Image { sprite = p_Sprite, catchesTouches = false } });
        return item;
    }

    private void Remember()
    {
        // Without a JCheater the click still has its action; only the report is left out.
        if (!JCheater.IsNull) JCheater.Instance.OnCheatClicked(this);
    }
}
