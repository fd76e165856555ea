namespace ROzuredura;

public static class GameObjectExtension
{
    public static LayerType Get_LayerType(this Node p_Go) => (LayerType)p_Go.Layer;

    public static void Set_Layer(this Node p_Go, LayerType p_LayerType) => p_Go.Layer = (int)p_LayerType;

    public static void Set_LayerRecursively(this Node p_Go, LayerType p_LayerType)
    {
        p_Go.Set_Layer(p_LayerType);
        foreach (Node child in p_Go.Children) child.Set_LayerRecursively(p_LayerType);
    }

    /// <summary>The object's component of that type, added if there is none.</summary>
    public static TComp AddComponentOnly<TComp>(this Node p_Go)
        where TComp : Component, new()
    {
        if (p_Go.Get<TComp>() is { } known) return known;
        var added = new TComp();
        p_Go.Add(added);
        return added;
    }

    /// <summary>The first such component of an active object with that name, the object itself included.</summary>
    public static TComp? GetComponentInChildren<TComp>(this Node p_Go, string p_Name)
        where TComp : Component
    {
        if (p_Go.Name == p_Name && p_Go.Get<TComp>() is { } own) return own;
        foreach (Node child in p_Go.Children)
            if (child.ActiveSelf && child.GetComponentInChildren<TComp>(p_Name) is { } found) return found;
        return null;
    }

    /// <summary>Hands data to the views of the object itself.</summary>
    public static void Set<T>(this Node p_Go, T p_T)
    {
        foreach (ISet<T> view in p_Go.All<ISet<T>>()) view.Set(p_T);
    }
}
