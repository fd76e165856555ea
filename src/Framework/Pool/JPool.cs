/*
 * Keeps one pool for each poolName and hands out spawns from it by name. Both Create_Pool
 * overloads end in Create_Pool_Internal, which first has the pools of nested creators made, then
 * tops up the pool of that name or builds a new one, and labels it. Spawn finds a pool by name and
 * leaves the rest to it; Despawn goes the other way, from a spawn id to the object and from its
 * poolName to the pool. The singleton must exist first: Create_Pool checks this and logs, while
 * the other static calls go straight to Instance.
 */
namespace ROzuredura;

/// <summary>
/// Ready, inactive copies of object templates, so that nothing is built while a
/// battle runs. Pools carry labels and are thrown away by them.
/// </summary>
public sealed partial class JPool : JCoreSingleton<JPool>
{
    public const string Label_Previous = "Previous";
    public const string Label_Current = "Current";
    public const string Label_Static = "Static";

    /// <summary>
    /// Keyed by poolName, so templates that bear the same name share the pool that the first of
    /// them made.
    /// </summary>
    private readonly OrderedDictionary<string, Pool> _pool_Dic = [];
    /// <summary>
    /// Filled only once a load has succeeded, so a path that failed is tried again on the next
    /// call.
    /// </summary>
    private readonly Dictionary<string, Pool> _poolPathAndPool_Dic = [];
    private readonly Dictionary<long, JPoolObject> _spawned_Dic = [];
    private readonly Node _defaultPoolContainer_Tr = new("PoolContainer");
    /// <summary>
    /// The next spawn id. It counts up from 0, which leaves -1 free to mean "no spawn".
    /// </summary>
    private long _totalSpawnedCount;

    [Template("JPool_Prefab")]
    private static Node Template() => new("JPool") { new JPool() };

    protected override void OnCreated()
    {
        Node.Add(_defaultPoolContainer_Tr);
        RulesLog.Info($"{TextUtil.RichText("JPool", p_Bold: true)}  Init Complete");
    }

    /// <summary>Makes sure that the template has a pool of at least that many objects, under the label.</summary>
    public static void Create_Pool(JPoolObject? p_JPoolObject, int p_InitialCount, Node? p_Parent = null, string p_Label = "")
    {
        if (!IsReady()) return;
        if (p_JPoolObject == null) RulesLog.Error("JPoolObject가 null입니다.");
        else Instance.Create_Pool_Internal(p_JPoolObject, p_InitialCount, p_Parent, Or_Current(p_Label));
    }

    public static void Create_Pool(string p_JPoolObjectPath, int p_InitialCount, Node? p_Parent = null, string p_Label = "")
    {
        if (!IsReady()) return;
        if (string.IsNullOrEmpty(p_JPoolObjectPath))
        {
            RulesLog.Error("Path가 유효하지 않습니다.");
            return;
        }
        // A known path needs no second load: the pool's own mother object stands in for the
        // template, and only the count and the label of this call matter.
        if (Instance._poolPathAndPool_Dic.TryGetValue(p_JPoolObjectPath, out Pool? known))
        {
            Instance.Create_Pool_Internal(known.motherJPoolObject, p_InitialCount, p_Parent, Or_Current(p_Label));
            return;
        }
        if (JResources.Load(p_JPoolObjectPath) is not { } template)
        {
            RulesLog.Error($"Load Fail! Path : {p_JPoolObjectPath}");
            return;
        }
        if (template.Prototype.Get<JPoolObject>() is not { } mother)
        {
            RulesLog.Error($"JPoolObject 컴포넌트가 없습니다. Path : {p_JPoolObjectPath}");
            return;
        }
        Pool pool = Instance.Create_Pool_Internal(mother, p_InitialCount, p_Parent, Or_Current(p_Label));
        // The pool may be an older one with the same poolName, made from another path or straight
        // from a template. Several paths can then lead to one pool, and resourcePath holds the one
        // loaded last.
        pool.resourcePath = p_JPoolObjectPath;
        Instance._poolPathAndPool_Dic[p_JPoolObjectPath] = pool;
    }

    /// <summary>The object stays under its pool's container. None when there is no such pool.</summary>
    public static JPoolObject? Spawn(string p_PoolName, Vector3 p_Position, Quaternion p_Rotation, Vector3 p_Scale, bool p_IsLocalRotation = false)
    {
        if (Instance._pool_Dic.TryGetValue(p_PoolName, out Pool? pool)) return pool.Spawn(p_Position, p_Rotation, p_Scale, p_IsLocalRotation);
        RulesLog.Error($"JPool : [Error] No JPool exists! <b>{p_PoolName}</b>\n");
        return null;
    }

    public static JPoolObject? Spawn(
        JPoolObject p_JPoolObject, Vector3 p_Position, Quaternion p_Rotation, Vector3 p_Scale,
        bool p_IsLocalRotation = false)
    {
        // A template without a pool gets one here with a single object, under the label Current,
        // so this overload may build in the middle of a battle and warns of it.
        if (!IsPoolExists(p_JPoolObject.poolName))
        {
            RulesLog.Warning($"해당 풀이 존재하지 않아 생성합니다. PoolName : {p_JPoolObject.poolName}");
            Create_Pool(p_JPoolObject, 1);
        }
        return Spawn(p_JPoolObject.poolName, p_Position, p_Rotation, p_Scale, p_IsLocalRotation);
    }

    /// <summary>An id names one spawn. When that is over, the id does nothing.</summary>
    public static void Despawn(long p_CompJPoolObject_Id)
    {
        // A resting object carries -1, so a caller may pass on the id of an object that is not
        // out.
        if (p_CompJPoolObject_Id == -1) return;
        if (!Instance._spawned_Dic.TryGetValue(p_CompJPoolObject_Id, out JPoolObject? spawned)) return;
        if (Instance._pool_Dic.TryGetValue(spawned.poolName, out Pool? pool)) pool.Despawn(spawned);
    }

    /// <summary>Adds one object to a pool that has fewer. False when it has enough, or cannot have them.</summary>
    public static bool Grow(string p_PoolName, int p_Count)
    {
        if (!Instance._pool_Dic.TryGetValue(p_PoolName, out Pool? pool) || pool.PoolObjectCount >= p_Count) return false;
        // The result comes from counting again, not from the request, so a pool that added nothing
        // gives false. With 3 objects and p_Count 5, two calls that add give true (4, then 5) and
        // the third gives false, which lets a caller spread the building over several calls.
        int count = pool.PoolObjectCount;
        pool.Add_PoolCount(1);
        return pool.PoolObjectCount > count;
    }

    public static bool IsPoolExists(string p_Name) => Instance._pool_Dic.ContainsKey(p_Name);

    public static int Get_TotalPoolCount() => Instance._pool_Dic.Count;

    public static int Get_TotalPoolObjectCount() => Instance._pool_Dic.Values.Sum(static pool => pool.PoolObjectCount);

    internal static long Take_SpawnId() => Instance._totalSpawnedCount++;

    private Pool Create_Pool_Internal(JPoolObject p_JPoolObject, int p_InitialCount, Node? p_Parent, string p_Label)
    {
        // This comes before the lookup, so it runs for existing pools too. A creator may call
        // Create_Pool and so come back here for its own templates; the chain must not lead back to
        // a template already in it, as nothing here would end it.
        Create_InnerPools(p_JPoolObject.Node);
        if (_pool_Dic.TryGetValue(p_JPoolObject.poolName, out Pool? pool))
        {
            // Requests are measured against initialCount and not summed: with an initialCount of
            // 5, a request for 8 adds 3, and a request for 3 gives -2 and adds nothing.
            int missing = p_InitialCount - pool.initialCount;
            if (missing > 0)
            {
                pool.Add_PoolCount(missing);
                RulesLog.Warning($"*Pool Added (On Created) : {missing}");
            }
            // An existing pool gains the label beside those it has, and stays under its old
            // parent: p_Parent counts only for a new pool.
            if (!pool.Contains_Label(p_Label)) pool.Add_Label(p_Label);
            return pool;
        }
        pool = new Pool(p_JPoolObject, p_InitialCount, p_Parent ?? _defaultPoolContainer_Tr);
        pool.Add_Label(p_Label);
        _pool_Dic.Add(p_JPoolObject.poolName, pool);
        return pool;
    }

    /// <summary>What an object will spawn must be ready before the object is.</summary>
    internal static void Create_InnerPools(Node p_Template)
    {
        List<IJPoolCreator> creators = [];
        p_Template.GetAllInChildren(creators);
        foreach (IJPoolCreator creator in creators) creator.Create_Pool();
    }

    private static bool IsReady()
    {
        if (!IsNull) return true;
        RulesLog.Error("JPool : 먼저 Init를 하세요!");
        return false;
    }

    private static string Or_Current(string p_Label) => string.IsNullOrEmpty(p_Label) ? Label_Current : p_Label;
}
