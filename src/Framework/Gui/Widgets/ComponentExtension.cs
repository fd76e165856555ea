namespace ROzuredura;

public static class ComponentExtension
{
    /// <summary>On the own object or the nearest one above that has it.</summary>
    public static T? GetComponentInParent<T>(this Component p_Component, bool p_IncludeInactive = false) where T : class
    {
        for (Node? node = p_Component.Node; node != null; node = node.Parent)
            if ((p_IncludeInactive || node.IsActive) && node.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>So many levels down; the own object is not searched.</summary>
    public static List<T> GetComponentsInChildren<T>(this Component p_Component, int p_Depth) where T : class
    {
        List<T> found = [];
        Collect(p_Component.Node, p_Depth, found);
        return found;
    }

    /// <summary>All below and on the own object but the first one there.</summary>
    public static List<T> GetComponentsInChildren_ExceptTopComponent<T>(this Component p_Component, bool p_IncludeInactive) where T : class
    {
        List<T> found = [];
        p_Component.Node.GetAllInChildren(found, p_IncludeInactive);
        if (p_Component.Node.Get<T>() is { } top) found.Remove(top);
        return found;
    }

    private static void Collect<T>(Node p_Node, int p_Depth, List<T> p_Found) where T : class
    {
        if (p_Depth <= 0) return;
        foreach (Node child in p_Node.Children)
        {
            foreach (T component in child.All<T>()) p_Found.Add(component);
            Collect(child, p_Depth - 1, p_Found);
        }
    }
}
