/*
 * Keeps the copies of one template so that they can be used again instead of being created and
 * destroyed. The list holds every copy the pool owns, the stack those free to be spawned, and
 * _spawnCount how many are out. Spawn takes from the stack, growing the pool when it is empty, and
 * Despawn puts the object back. Spawned objects are also entered by id in JPool's shared
 * _spawned_Dic, so both methods must keep it in step with the pool's own state.
 */
namespace ROzuredura;

public sealed partial class JPool
{
    /// <summary>All copies of one template.</summary>
    public sealed partial class Pool
    {
        public readonly Node poolObjectContainer;
        public readonly JPoolObject motherJPoolObject;
        public string resourcePath = "";
        /// <summary>
        /// Starts at 1 for the constructor's first copy and rises with Add_PoolCount, including the
        /// growth that Spawn causes.
        /// </summary>
        public int initialCount = 1;

        private readonly Stack<JPoolObject> _available_PoolObject_Stack = [];
        private readonly List<JPoolObject> _poolObject_List = [];
        private int _spawnCount;

        public Pool(JPoolObject p_JPoolObject, int p_InitialCount, Node p_Parent)
        {
            PoolName = p_JPoolObject.poolName;
            motherJPoolObject = p_JPoolObject;
            // The container gets a filling rectangle only when the template has one itself.
            poolObjectContainer = new Node(PoolName, p_JPoolObject.Node.Rect == null ? null : RectShape.Fill());
            p_Parent.Add(poolObjectContainer);
            // The first copy is made directly because Add_PoolCount refuses an empty list. An
            // initial count of 5 gives 1 + 4; 0 or 1 both give one copy.
            Add_Copy();
            if (p_InitialCount > 1) Add_PoolCount(p_InitialCount - 1);
            Refresh_PoolObjectContainerName();
        }

        public string PoolName { get; }
        public int PoolObjectCount => _poolObject_List.Count;

        public static string Create_PoolObjectName(string p_PoolName) => $"[JPO]{p_PoolName}";

        public void Add_PoolCount(int p_AddCount)
        {
            if (_poolObject_List.Count == 0)
            {
                RulesLog.Error($"복사할 객체가 존재하지 않습니다. poolName : {PoolName}");
                return;
            }
            initialCount += p_AddCount;
            for (int i = 0; i < p_AddCount; i++)
            {
                // Looks at the newest copy. If it was destroyed from outside, growing stops.
                if (!_poolObject_List[^1].Exists())
                {
                    RulesLog.Error($"JPoolObject가 삭제되었습니다. poolName : {PoolName}");
                    break;
                }
                Add_Copy();
            }
            Refresh_PoolObjectContainerName();
        }

        /// <summary>A pool that runs empty grows by one. None when it cannot.</summary>
        public JPoolObject? Spawn(
            Vector3 p_Position, Quaternion p_Rotation, Vector3 p_Scale, bool p_IsLocalRotation = false,
            bool p_ActiveOnSpawn = true)
        {
            if (_available_PoolObject_Stack.Count == 0) Add_PoolCount(1);
            // Fails when growing brought nothing, or when the object on top was destroyed
            // meanwhile; that one is then off the stack. Callers have to expect null.
            if (!_available_PoolObject_Stack.TryPop(out JPoolObject? spawned) || !spawned.Exists())
            {
                RulesLog.Error($"JPool null! poolName : {PoolName}, objectCount : {PoolObjectCount}");
                return null;
            }
            // Counted before OnSpawn runs, because Despawn refuses to work while the count is 0.
            _spawnCount++;
            spawned.id = Take_SpawnId();
            Node node = spawned.Node;
            // The position is a world position even when the rotation is local; the flag concerns
            // the rotation alone.
            node.Position = p_Position;
            if (p_IsLocalRotation) node.LocalRotation = p_Rotation;
            else node.Rotation = p_Rotation;
            node.LocalScale = p_Scale;
            // Clears the tag of the previous use, so DespawnByTag can't hit the object by an old
            // one. A new tag has to be set after Spawn returns.
            spawned.stringTag = "";
            spawned.OnSpawn(p_ActiveOnSpawn);
            // Entered only if the object is still spawned after OnSpawn; otherwise the dictionary
            // would hold an object that is not in use.
            if (spawned.isSpawned) Instance._spawned_Dic[spawned.id] = spawned;
            return spawned;
        }

        public void Despawn(JPoolObject p_JPoolObject, bool p_Lingers = false)
        {
            if (_spawnCount <= 0)
            {
                RulesLog.Error($"Spawn된 객체가 없는데 Despawn 시도되었습니다. poolName : {PoolName}");
                return;
            }
            // Ownership is judged by pool name, so an object of a differently named pool is turned
            // away before any state changes.
            if (!p_JPoolObject.Exists() || p_JPoolObject.poolName != PoolName)
            {
                RulesLog.Error($"objectName : {PoolName}");
                return;
            }
            // When OnDespawn declines, nothing is counted or stacked, which keeps an object from
            // being on the stack twice.
            if (!p_JPoolObject.OnDespawn(p_Lingers)) return;
            if (!Instance._spawned_Dic.Remove(p_JPoolObject.id)) RulesLog.Warning("JPOOL : no id");
            // Must follow the removal above, which needs the old id.
            p_JPoolObject.id = -1;
            _spawnCount--;
            // Last in, first out: the object returned last is the next to be spawned. A lingering
            // one is stacked too, so it can be spawned again while still visible.
            _available_PoolObject_Stack.Push(p_JPoolObject);
        }

        public void DespawnAll(bool p_Lingers = false)
        {
            // Walks by index, so a copy added while an object is being despawned does not break
            // the loop.
            for (int i = 0; i < _poolObject_List.Count; i++)
            {
                JPoolObject pooled = _poolObject_List[i];
                if (pooled.isSpawned) Despawn(pooled, p_Lingers);
                else if (pooled.Node.ActiveSelf && !pooled.IsLingering) RulesLog.Warning($"Non spawned but enabled. {pooled.Node.Name}");
            }
        }

        public void Send_Away()
        {
            foreach (JPoolObject pooled in _poolObject_List) pooled.Send_Away();
        }

        public void DespawnByTag(string p_Tag)
        {
            for (int i = 0; i < _poolObject_List.Count; i++)
            {
                JPoolObject pooled = _poolObject_List[i];
                if (pooled.isSpawned && pooled.stringTag == p_Tag) Despawn(pooled);
                else if (!pooled.isSpawned && pooled.Node.ActiveSelf) RulesLog.Info($"Non spawned but enabled.{pooled.Node.Name}");
            }
        }

        /// <summary>Keeps the objects made first. One always stays.</summary>
        public void DespawnAll_And_DestroyToCount(int p_FinalCount = 1)
        {
            DespawnAll();
            // With fewer objects than asked for, nothing is destroyed; the pool is not filled up
            // to the count either.
            if (_poolObject_List.Count < p_FinalCount) return;
            int kept = Math.Max(1, p_FinalCount);
            // From the end, so removals don't shift what is still to be visited. Five objects and
            // a count of 2 destroy indexes 4 and 3 and keep 0 and 1.
            for (int i = _poolObject_List.Count - 1; i >= kept; i--)
            {
                _poolObject_List[i].Node.Destroy();
                _poolObject_List.RemoveAt(i);
            }
            // The stack may still hold destroyed copies, so it is rebuilt from the list. That
            // needs every kept object to be back, which is why DespawnAll comes first.
            _available_PoolObject_Stack.Clear();
            foreach (JPoolObject pooled in _poolObject_List) _available_PoolObject_Stack.Push(pooled);
        }

        public void DestroyAll()
        {
            foreach (JPoolObject pooled in _poolObject_List)
            {
                // For an object that is not spawned there is no such entry, and Remove simply does
                // nothing.
                Instance._spawned_Dic.Remove(pooled.id);
                if (pooled.Exists()) pooled.Node.Destroy();
            }
            // The list and stack are not emptied, so the pool is not to be used after this.
            poolObjectContainer.Destroy();
        }

        private void Add_Copy()
        {
            // Copies come from the template's Source, not from an object in use, so changes made
            // to a spawned copy don't spread. The source must exist and carry a JPoolObject.
            JPoolObject copy = motherJPoolObject.Node.Source!.Create(poolObjectContainer).Get<JPoolObject>()!;
            copy.Node.Name = Create_PoolObjectName(PoolName);
            // Runs before the copy joins the list: the first copy gets null, and later ones are
            // given the first copy to share with.
            copy.Share_ParticleMaterials(_poolObject_List.FirstOrDefault());
            copy.Node.SetActive(false);
            _poolObject_List.Add(copy);
            _available_PoolObject_Stack.Push(copy);
        }
    }
}
