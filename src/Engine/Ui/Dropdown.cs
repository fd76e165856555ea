using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>Shows the chosen one of several names, and all of them below it when pressed.</summary>
public class Dropdown : Control, IPointerClick, ISubmit
{
    private Node? _list;

    /// <summary>Shows the chosen option.</summary>
    public Text? caption { get; set { field = value; ShowCaption(); } }

    /// <summary>Makes the panel that the options stand in; it needs a list.</summary>
    public required Func<Node> panel { get; init; }

    /// <summary>Makes one row of the panel; its first text gets the option's name, its first control chooses it.</summary>
    public required Func<Node> row { get; init; }

    public List<string> options { get; init; } = [];

    /// <summary>So much of the window's lower edge is covered by something else.</summary>
    public float coveredBelow { get; init; }

    public ConfiguredEvent<int> onValueChanged { get; } = new();

    public bool IsOpen => _list.Exists();

    public int value
    {
        get;
        set
        {
            value = Math.Clamp(value, 0, Math.Max(0, options.Count - 1));
            bool isChange = field != value;
            field = value;
            ShowCaption();
            if (isChange) onValueChanged.Invoke(value);
        }
    }

    public void OnPointerClick(PointerEvent e) => OnSubmit();

    public void OnSubmit()
    {
        if (!interactable) return;
        TellUsed();
        Open();
    }

    public virtual void Open()
    {
        if (IsOpen || Node.GetInParents<Canvas>() is not { } canvas) return;
        Node open = panel();
        for (int i = 0; i < options.Count; i++) open.Add(Row(i));
        var closer = new Button();
        closer.onClick.Add(Close);
        _list = new Node("Dropdown", RectShape.Fill(), layer: Node.Layer)
        {
            new Canvas { order = canvas.order + 1, camera = canvas.camera },
            new Node("Closer", RectShape.Fill()) { closer },
            open,
        };
        canvas.Node.Add(_list);
        Place(open);
    }

    public virtual void Close()
    {
        _list?.Destroy();
        _list = null;
    }

    protected override bool Shrinks => true;

    protected internal override void WhenDisabled()
    {
        if (IsOpen) Close();
    }

    protected internal override void WhenFirstFrame() => ShowCaption();

    /// <summary>The back key closes the list before anything else.</summary>
    protected internal override void EachFrame()
    {
        if (!IsOpen || !Node.Stage.Input.Keys.WasPressed(Key.Escape)) return;
        Node.Stage.Input.Keys.IsBackSpent = true;
        Close();
    }

    private Node Row(int index)
    {
        Node made = row();
        made.GetInChildren<Text>(inactive: true)?.text = options[index];
        if (made.GetInChildren<Button>(inactive: true) is { } button) button.onClick.Add(() => Choose(index));
        return made;
    }

    /// <summary>Below the control, else above it, and where it is too long for both as low as it can be seen whole.</summary>
    private void Place(Node open)
    {
        open.SettleLayout();
        RectShape own = Node.Rect!, shape = open.Rect!, window = _list!.Rect!;
        Vector3 corner = _list.ToLocal(Node.ToWorld(new(own.Min, 0)));
        float height = shape.Size.Y, lowest = window.Min.Y + coveredBelow + height, above = corner.Y + own.Size.Y + height;
        shape.AnchorMin = shape.AnchorMax = new(0.5f);
        shape.Pivot = new(0, 1);
        open.LocalPosition = new(corner.X, corner.Y >= lowest ? corner.Y : above <= window.Min.Y + window.Size.Y ? above : lowest, 0);
    }

    private void Choose(int index)
    {
        Close();
        value = index;
    }

    private void ShowCaption() => caption?.text = value < options.Count ? options[value] : "";
}
