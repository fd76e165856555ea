namespace ROzuredura;

/// <summary>Builds the elements of a list. A screen asks for as many as it has records and hands each element its record.</summary>
public sealed class CompElementGroup : Component
{
    public Func<Node>? template;

    /// <summary>New elements stand among the group's children where their index says, before whatever else is there.</summary>
    public bool isSiblingFirst;

    private readonly List<Node> _element_List = [];

    /// <summary>Elements that the template already holds come first.</summary>
    public IEnumerable<Node> elements { init => _element_List.AddRange(value); }

    public int ElementCount => _element_List.Count;

    /// <summary>No element is shown.</summary>
    public bool IsEmpty => !_element_List.Exists(static element => element.ActiveSelf);

    public Node? Add()
    {
        if (template == null) return null;
        Node element = template();
        Node.Add(element);
        element.SetActive(true);
        foreach (IIndexer indexer in element.All<IIndexer>()) indexer.Index = _element_List.Count;
        if (isSiblingFirst) element.SiblingIndex = _element_List.Count;
        _element_List.Add(element);
        return element;
    }

    /// <summary>Answers the elements that it had to add; none without a template.</summary>
    public List<Node>? CreateIfNotEnough(int p_Count, bool p_CheckValid = true)
    {
        if (template == null)
        {
            if (p_CheckValid) RulesLog.Error("Template이 설정되어 있지 않습니다.");
            return null;
        }
        List<Node> added = [];
        while (_element_List.Count < p_Count) added.Add(Add()!);
        return added;
    }

    public Node Get_Element(int p_Index) => _element_List[p_Index];

    public List<Node> Get_Element_List(bool p_IncludeDeactive) =>
        p_IncludeDeactive ? [.. _element_List] : _element_List.FindAll(static element => element.ActiveSelf);

    /// <summary>So many active elements, in order. Those left over are hidden, or destroyed.</summary>
    public List<Node> Get_Element_List(int p_NeedCount, bool p_UseDestroy = false)
    {
        CreateIfNotEnough(p_NeedCount, false);
        int count = Math.Min(p_NeedCount, _element_List.Count);
        for (int i = 0; i < _element_List.Count; i++)
        {
            if (i >= count && p_UseDestroy) _element_List[i].Destroy();
            else _element_List[i].SetActive(i < count);
        }
        if (p_UseDestroy) _element_List.RemoveRange(count, _element_List.Count - count);
        return _element_List.GetRange(0, count);
    }

    /// <summary>One element for each record, which the call hands over.</summary>
    public void Fill<T>(IReadOnlyList<T> p_Records, Action<Node, T> p_Set)
    {
        List<Node> elements = Get_Element_List(p_Records.Count);
        for (int i = 0; i < elements.Count; i++) p_Set(elements[i], p_Records[i]);
    }

    public List<T> Get_Element_List<T>(bool p_IncludeDeactive) where T : class => Get<T>(Get_Element_List(p_IncludeDeactive));

    public List<T> Get_Element_List<T>(int p_NeedCount, bool p_UseDestroy = false) where T : class =>
        Get<T>(Get_Element_List(p_NeedCount, p_UseDestroy));

    public void Clear()
    {
        foreach (Node element in _element_List) element.DestroyNow();
        _element_List.Clear();
    }

    private static List<T> Get<T>(List<Node> p_Elements) where T : class
    {
        List<T> found = [];
        foreach (Node element in p_Elements)
            if (element.Get<T>() is { } component) found.Add(component);
        return found;
    }
}
