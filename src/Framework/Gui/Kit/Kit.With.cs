namespace ROzuredura;

public static partial class Kit
{
    /// <summary>Adds to a part that another function made, where a template lists it.</summary>
    public static Node With(this Node node, params ReadOnlySpan<Component> components)
    {
        foreach (Component component in components) node.Add(component);
        return node;
    }

    /// <inheritdoc cref="With(Node, ReadOnlySpan{Component})"/>
    public static Node With(this Node node, params ReadOnlySpan<Node> children)
    {
        foreach (Node child in children) node.Add(child);
        return node;
    }
}
