namespace ROzuredura;

/// <summary>Puts copies of a template into its object, at a place and size of its own choice.</summary>
public sealed class CompGUIPrefabInstantiator : Component
{
    public required Func<Node> prefab;
    public Vector2 localAnchoredPosition;
    public Vector2? size;

    public Node Instantiate()
    {
        Node made = prefab();
        Node.Add(made);
        made.Rect!.Position = localAnchoredPosition;
        if (size is { } wanted) made.Rect.SetSize(wanted);
        return made;
    }

    public T? Instantiate<T>() where T : class => Instantiate().Get<T>();
}
