/*
 * Plays a list of entries as a timed sequence, each entry naming a pool, a wait and a place.
 * Create_Pool must run first, or Set_PoolCreatedDone if the pools were made elsewhere, because
 * spawning goes by the poolName stored in the entry. Play starts CR_Spawn, which waits and calls
 * Spawn for each entry in order; Spawn and SpawnAll can also be called directly and leave
 * isSpawning alone. Listeners hear of each successful spawn and of the end.
 */
namespace ROzuredura;

/// <summary>Spawns a fixed list of pooled objects one after the other, on game time.</summary>
public sealed class JPoolSpawner : JPlayableMono, IJPoolCreator
{
    public float startDelay;
    public bool useCreatePool;
    public bool onEndSpawnEventWhenStop;
    public List<SpawnInfo> spawnInfo_List = [];

    /// <summary>Hears of every object of the list.</summary>
    public readonly ConfiguredEvent<JPoolObject> onCommonSpawned = new();
    public readonly ConfiguredEvent<JPoolSpawner> onEndSpawn = new();

    public bool isSpawning { get; private set; }
    public bool isPoolCreatedDone { get; private set; }

    public sealed class SpawnInfo
    {
        public TemplateRef<JPoolObject>? jPoolObject;
        public string poolName = "";

        /// <summary>Seconds before this entry.</summary>
        public float waitTime;

        /// <summary>None spawns at the spawner itself.</summary>
        public Node? spawnOrigin;
        public readonly ConfiguredEvent<JPoolObject> onSpawned = new();
    }

    protected override void WhenDisabled()
    {
        // Listeners last only until the spawner is disabled, so one that is used again does not
        // call those of its former use. Whoever needs the events must subscribe anew.
        onCommonSpawned.ClearListeners();
        onEndSpawn.ClearListeners();
        foreach (SpawnInfo info in spawnInfo_List) info.onSpawned.ClearListeners();
        isSpawning = false;
    }

    public void Create_Pool()
    {
        if (!useCreatePool || spawnInfo_List.Count == 0) return;
        for (int i = 0; i < spawnInfo_List.Count; i++)
        {
            SpawnInfo info = spawnInfo_List[i];
            if (info.jPoolObject == null)
            {
                RulesLog.Error($"JPoolObject가 없습니다. 오브젝트 이름 : {Node.Name}, index : {i}");
                // The entry keeps the poolName it had and the others still get their pools; the
                // spawner counts as prepared all the same.
                continue;
            }
            JPoolObject template = info.jPoolObject.Prototype;
            // One object for each entry is enough to ask for, as JPool compares the request with
            // the pool's count and does not add it on top.
            JPool.Create_Pool(template, 1);
            info.poolName = template.poolName;
        }
        isPoolCreatedDone = true;
    }

    public override void Play()
    {
        base.Play();
        // This only reports. The sequence starts anyway, and an entry whose pool is not found is
        // logged by JPool and passed over.
        if (!isPoolCreatedDone) RulesLog.Error($"풀이 생성되지 않았습니다. 오브젝트 이름 : {Node.Name}");
        isSpawning = true;
        StartSequence(CR_Spawn());
    }

    public override void Stop()
    {
        base.Stop();
        isSpawning = false;
        StopSequences();
        // A natural end invokes onEndSpawn by itself, so with this flag a Stop after the end makes
        // listeners hear it a second time.
        if (onEndSpawnEventWhenStop) onEndSpawn.Invoke(this);
    }

    /// <summary>The pools of the list exist already.</summary>
    public void Set_PoolCreatedDone() => isPoolCreatedDone = true;

    public void Spawn(int p_Index = 0)
    {
        // The index is not checked, so it must lie within the list.
        SpawnInfo info = spawnInfo_List[p_Index];
        if (JPool.IsNull)
        {
            RulesLog.Error("JPool 인스턴스가 존재하지 않습니다.");
            return;
        }
        Node origin = info.spawnOrigin ?? Node;
        // When no object comes back, neither event is raised, so listeners always receive a real
        // object. The common event goes before the entry's own.
        if (JPool.Spawn(info.poolName, origin.Position, origin.Rotation, origin.LossyScale) is not { } spawned) return;
        onCommonSpawned.Invoke(spawned);
        info.onSpawned.Invoke(spawned);
    }

    /// <summary>At once, without the waits.</summary>
    public void SpawnAll()
    {
        for (int i = 0; i < spawnInfo_List.Count; i++) Spawn(i);
    }

    public void Set_SpawnInterval(float p_SpawnInterval)
    {
        // The first entry follows startDelay directly. With 0.5 and three entries the waits are 0,
        // 0.5 and 0.5, so they come 0, 0.5 and 1 second after the delay.
        for (int i = 0; i < spawnInfo_List.Count; i++) spawnInfo_List[i].waitTime = i == 0 ? 0 : p_SpawnInterval;
    }

    private IEnumerator<Wait> CR_Spawn()
    {
        if (startDelay > 0) yield return Wait.GameSeconds(startDelay);
        for (int i = 0; i < spawnInfo_List.Count; i++)
        {
            // Waits add up from one entry to the next. An entry without a wait does not yield, so
            // it spawns in the same step as the one before it.
            if (spawnInfo_List[i].waitTime > 0) yield return Wait.GameSeconds(spawnInfo_List[i].waitTime);
            Spawn(i);
        }
        // Cleared before the event, so that a listener already finds the spawner at rest and its
        // own Play is not overwritten.
        isSpawning = false;
        onEndSpawn.Invoke(this);
    }
}
