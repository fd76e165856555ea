namespace ROzuredura;

/// <summary>One thing that a state changes. An item without a target does nothing.</summary>
public abstract record GUIStateItem
{
    public abstract void Apply();
}

public sealed record GameObjectGUIStateItem(Node? go, bool isActive) : GUIStateItem
{
    public override void Apply() => go?.SetActive(isActive);
}

/// <summary>Without a sprite or a size of its own only the colour changes.</summary>
public sealed record GraphicGUIStateItem(Graphic? graphic, Color color, Sprite? sprite, float? fontSize) : GUIStateItem
{
    public override void Apply()
    {
        graphic?.color = color;
        if (graphic is Image image && sprite != null) image.sprite = sprite;
        if (graphic is Text text && fontSize is { } size) text.fontSize = size;
    }
}

public sealed record SelectableGUIStateItem(Control? selectable, bool interactable) : GUIStateItem
{
    public override void Apply() => selectable?.interactable = interactable;
}

public sealed record ComponentGUIStateItem(Component? component, bool enabled) : GUIStateItem
{
    public override void Apply() => component?.Enabled = enabled;
}
