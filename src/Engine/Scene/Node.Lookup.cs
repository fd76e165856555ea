/*
 * Looks for components by a type test, so a base class or an interface finds them too. The upward
 * search begins with the node itself and takes no notice of activity. The downward ones skip a
 * child whose ActiveSelf is off, with all below it, unless inactive is set; the node they start
 * from is searched either way.
 */
namespace ROzuredura.Engine;

public sealed partial class Node
{
    public T? Get<T>() where T : class
    {
        foreach (Component component in OwnComponents)
            if (component is T found) return found;
        return null;
    }

    public T? GetInParents<T>() where T : class
    {
        for (Node? node = this; node != null; node = node.Parent)
            if (node.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>Own components first, then the children depth-first.</summary>
    public T? GetInChildren<T>(bool inactive = false) where T : class
    {
        if (Get<T>() is { } own) return own;
        foreach (Node child in _children)
            if ((inactive || child.ActiveSelf) && child.GetInChildren<T>(inactive) is { } found) return found;
        return null;
    }

    /// <summary>
    /// Appends in the same order as GetInChildren searches, and leaves what the list already holds.
    /// </summary>
    public void GetAllInChildren<T>(List<T> found, bool inactive = false) where T : class
    {
        foreach (Component component in OwnComponents)
            if (component is T match) found.Add(match);
        foreach (Node child in _children)
            if (inactive || child.ActiveSelf) child.GetAllInChildren(found, inactive);
    }

    /// <summary>The object's own components of a type, while they may change, without allocation.</summary>
    public ComponentWalk<T> All<T>() where T : class => new(this);
}

public struct ComponentWalk<T>(Node node) where T : class
{
    private int _next;

    public T Current { get; private set; } = null!;

    public readonly ComponentWalk<T> GetEnumerator() => this;

    public bool MoveNext()
    {
        // The span is fetched anew at each step, so a component added during the walk is still
        // reached, even when the array has been replaced.
        while (_next < node.OwnComponents.Length)
        {
            if (node.OwnComponents[_next++] is not T match) continue;
            Current = match;
            return true;
        }
        return false;
    }
}
