/*
 * Lends copies made from named templates and takes them back for reuse. Spawn pops a waiting copy
 * or creates one, moves it to the borrower and notes its pool id; Despawn uses that note to put it
 * back on the right stack. A copy is therefore either on a stack or among the spawned, and must
 * come back through Despawn to be lent again.
 */
namespace ROzuredura;

/// <summary>Keeps copies of a few templates and lends them to any parent.</summary>
public sealed class CompLocalPool : Component
{
    /// <summary>The name of a template is the id of its pool.</summary>
    public Dictionary<string, Func<Node>> templates = [];

    /// <summary>Where copies wait. What comes back stays active there until it is lent again.</summary>
    public Node? container;

    private readonly Dictionary<string, Stack<Node>> _pool_Dic = [];
    private readonly Dictionary<Node, string> _spawnedPool_Dic = [];

    private Node Container => container ?? Node;

    public Node? Spawn(string p_Id, Node p_Parent, bool p_WorldPosiionStays)
    {
        if (!templates.TryGetValue(p_Id, out Func<Node>? template))
        {
            RulesLog.Error($"poolDic에 해당 키가 존재하지 않습니다. key : {p_Id}");
            return null;
        }
        Node item = Get_Pool(p_Id).TryPop(out Node? waiting) ? waiting : Create(template);
        // The parent is set before the copy is switched on, so a new one first becomes active in
        // its borrower's place.
        item.SetParent(p_Parent, p_WorldPosiionStays);
        _spawnedPool_Dic.Add(item, p_Id);
        item.SetActive(true);
        return item;
    }

    public T? Spawn<T>(string p_Id, Node p_Parent, bool p_WorldPosiionStays) where T : class => Spawn(p_Id, p_Parent, p_WorldPosiionStays)?.Get<T>();

    public void Despawn(Node p_PoolItem)
    {
        // Removing the note also guards against a second return: the same copy would otherwise lie
        // on the stack twice and be lent to two borrowers.
        if (!_spawnedPool_Dic.Remove(p_PoolItem, out string? id))
        {
            RulesLog.Error($"해당 풀에서 Spawn된 오브젝트가 아닙니다. ObjectName : {p_PoolItem.Name}");
            return;
        }
        p_PoolItem.SetParent(Container, worldPositionStays: true);
        Get_Pool(id).Push(p_PoolItem);
    }

    public void DespawnAll()
    {
        // Walks a copy of the keys, because Despawn removes entries from the dictionary itself.
        foreach (Node item in _spawnedPool_Dic.Keys.ToArray()) Despawn(item);
    }

    private Node Create(Func<Node> p_Template)
    {
        Node item = p_Template();
        item.SetActive(false);
        Container.Add(item);
        return item;
    }

    /// <summary>
    /// The first request for an id stores an empty stack, which later calls share.
    /// </summary>
    private Stack<Node> Get_Pool(string p_Id) => _pool_Dic.TryGetValue(p_Id, out Stack<Node>? pool) ? pool : _pool_Dic[p_Id] = [];
}
