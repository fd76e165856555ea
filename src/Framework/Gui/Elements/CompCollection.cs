namespace ROzuredura;

/// <summary>Objects that name themselves while they are enabled.</summary>
public sealed class CompCollection : Component
{
    public readonly ConfiguredEvent onAdd = new(), onRemove = new();

    private readonly List<Node> _gameObject_List = [];

    public void Add(Node p_GameObject)
    {
        _gameObject_List.Add(p_GameObject);
        onAdd.Invoke();
    }

    public void Remove(Node p_GameObject)
    {
        _gameObject_List.Remove(p_GameObject);
        onRemove.Invoke();
    }

    public List<Node> Get_List() => [.. _gameObject_List];

    /// <summary>None stands for an object without such a component.</summary>
    public List<T?> Get_List<T>() where T : class => _gameObject_List.ConvertAll(static go => go.Get<T>());
}

/// <summary>Keeps its object in a collection while it is enabled.</summary>
public sealed class CompCollectionRegister : Component
{
    public required CompCollection compCollection;

    protected override void WhenEnabled() => compCollection.Add(Node);

    protected override void WhenDisabled() => compCollection.Remove(Node);
}
