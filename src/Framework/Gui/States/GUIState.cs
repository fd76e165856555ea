using System.Collections;

namespace ROzuredura;

/// <summary>
/// One prepared look: what is shown, how it is painted, what can be pressed and what works.
/// Templates list it: `new() { { cover, false }, { icon, "Icon_Lock" }, { button, true } }`.
/// </summary>
public sealed class GUIState : IEnumerable
{
    private readonly List<GameObjectGUIStateItem> _gameObjectStateItems = [];
    private readonly List<GraphicGUIStateItem> _graphicStateItems = [];
    private readonly List<SelectableGUIStateItem> _selectableStateItems = [];
    private readonly List<ComponentGUIStateItem> _componentStateItems = [];

    public void Add(Node? go, bool isActive) => _gameObjectStateItems.Add(new(go, isActive));

    public void Add(Graphic? graphic, Color color, Sprite? sprite = null, float? fontSize = null) =>
        _graphicStateItems.Add(new(graphic, color, sprite, fontSize));

    public void Add(Image? image, string spriteName) => Add(image, Color.White, SpriteCatalog.Find(spriteName));

    public void Add(Control? selectable, bool interactable) => _selectableStateItems.Add(new(selectable, interactable));

    public void Add(Component? component, bool enabled) => _componentStateItems.Add(new(component, enabled));

    /// <summary>Objects are switched on before their graphics and controls are set.</summary>
    public void Apply()
    {
        foreach (GameObjectGUIStateItem item in _gameObjectStateItems) item.Apply();
        foreach (GraphicGUIStateItem item in _graphicStateItems) item.Apply();
        foreach (SelectableGUIStateItem item in _selectableStateItems) item.Apply();
        foreach (ComponentGUIStateItem item in _componentStateItems) item.Apply();
    }

    IEnumerator IEnumerable.GetEnumerator() =>
        _gameObjectStateItems.Cast<GUIStateItem>()
            .Concat(_graphicStateItems)
            .Concat(_selectableStateItems)
            .Concat(_componentStateItems)
            .GetEnumerator();
}
