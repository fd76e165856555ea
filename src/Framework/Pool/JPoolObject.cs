namespace ROzuredura;

/// <summary>Stands on the root of every pooled template and tells the object's other components of its spawns.</summary>
public sealed class JPoolObject : Component
{
    public enum LifeTimeType { Const, Random }

    public string poolName = "";
    public bool hasLifeTime;
    public LifeTimeType lifeTimeType;
    public float lifeTime, lifeTimeMin, lifeTimeMax;
    public bool useMinimumLiveFrameCount;
    public int minimumLiveFrameCount;
    public bool playJAudioOnSpawn;
    public JAudio_ClipHolder? jAudio_ClipHolder;
    public bool useJAudioName;
    public string jAudioName = "";

    /// <summary>One for each particle system, in the order of the template, if the pool gave it any.</summary>
    public bool useInstanceParticleMaterial;
    public List<ParticleMaterial> instancedParticleMaterial_List = [];

    /// <summary>Names one spawn, never the object; -1 while it rests in its pool.</summary>
    public long id = -1;
    public bool isSpawned;
    public string stringTag = "";

    /// <summary>Back in its pool, but still seen where it was, until it is spawned anew or sent away.</summary>
    public bool IsLingering { get; private set; }

    private readonly List<IJPoolObjectEvent> _events = [];
    private readonly List<IJPoolObjectEventAfterEnable> _eventsAfterEnable = [];
    private readonly List<IJPoolObjectEventOnLifeTimeEnd> _eventsOnLifeTimeEnd = [];
    private double _toBeDespawnTime;
    private int _searchedTreeVersion = -1;
    private int _startedFrameCount;
    private bool _isLifeTimeOver;

    /// <summary>An object placed into a scene by hand has no pool and still lives as if it had been spawned.</summary>
    protected override void WhenFirstFrame()
    {
        JCoreSingleton<JPool>.Create();
        if (isSpawned || JPool.IsPoolExists(poolName)) return;
        RulesLog.Error($"!!!!!!! {Node.Name}");
        id = JPool.Take_SpawnId();
        OnSpawn();
    }

    protected override void EachFrame()
    {
        if (!hasLifeTime || !isSpawned || _isLifeTimeOver) return;
        StageTime time = Stage.Current.Time;
        if (useMinimumLiveFrameCount && time.Frame <= _startedFrameCount + minimumLiveFrameCount) return;
        if (time.Game < _toBeDespawnTime) return;

        long spawnId = id;
        _isLifeTimeOver = true;
        _eventsOnLifeTimeEnd.Clear();
        Node.GetAllInChildren(_eventsOnLifeTimeEnd, inactive: true);
        for (int i = 0; i < _eventsOnLifeTimeEnd.Count; i++) _eventsOnLifeTimeEnd[i].OnLifeTimeEnd();
        JPool.Despawn(spawnId);
        if (isSpawned && id == spawnId) Node.SetActive(false);
    }

    public void OnSpawn(bool p_ActiveOnSpawn = true)
    {
        if (isSpawned)
        {
            RulesLog.Error("이미 스폰된 JPoolObject 입니다.");
            return;
        }
        Send_Away();
        StageTime time = Stage.Current.Time;
        DueSteps = hasLifeTime ? FrameSteps.All : FrameSteps.None;
        isSpawned = true;
        _isLifeTimeOver = false;
        _startedFrameCount = time.Frame;
        _toBeDespawnTime = time.Game + (
            lifeTimeType == LifeTimeType.Const ? lifeTime : float.Lerp(lifeTimeMin, lifeTimeMax, Stage.Current.Random.NextSingle()));

        Find_Hearers();
        for (int i = 0; i < _events.Count; i++) _events[i].OnSpawnedBeforeEnable();
        if (playJAudioOnSpawn && jAudio_ClipHolder != null)
        {
            if (useJAudioName) jAudio_ClipHolder.Play(jAudioName);
            else jAudio_ClipHolder.Play();
        }
        if (!p_ActiveOnSpawn) return;
        Node.SetActive(true);
        Find_Hearers();
        for (int i = 0; i < _eventsAfterEnable.Count; i++)
        {
            Node hearer = ((Component)_eventsAfterEnable[i]).Node;
            if (hearer == Node || hearer.IsActive) _eventsAfterEnable[i].OnSpawnedAfterEnable();
        }
    }

    /// <summary>Gives this spawn and later ones so many seconds from now; -1 takes the end away.</summary>
    public void Set_LifeTime(float p_LifeTime)
    {
        (hasLifeTime, lifeTimeType, lifeTime) = (p_LifeTime != -1, LifeTimeType.Const, p_LifeTime);
        DueSteps = hasLifeTime ? FrameSteps.All : FrameSteps.None;
        _toBeDespawnTime = Stage.Current.Time.Game + p_LifeTime;
    }

    /// <summary>Copies are tinted together with the first one of their pool.</summary>
    internal void Share_ParticleMaterials(JPoolObject? p_First)
    {
        if (!useInstanceParticleMaterial) return;
        List<ParticleSystem> systems = [];
        Node.GetAllInChildren(systems, inactive: true);
        if (p_First == null)
        {
            instancedParticleMaterial_List = [.. systems.Select(static system => new ParticleMaterial(system))];
            return;
        }
        instancedParticleMaterial_List = p_First.instancedParticleMaterial_List;
        for (int i = 0; i < systems.Count; i++) instancedParticleMaterial_List[i].Add(systems[i]);
    }

    /// <summary>False for an object that was not out.</summary>
    public bool OnDespawn(bool p_Lingers = false)
    {
        if (!isSpawned)
        {
            RulesLog.Error("스폰 되지 않은 JPoolObject입니다.");
            return false;
        }
        isSpawned = false;
        IsLingering = p_Lingers;
        if (!p_Lingers) Node.SetActive(false);
        Find_Hearers();
        for (int i = 0; i < _events.Count; i++) _events[i].OnDespawned();
        return true;
    }

    public void Send_Away()
    {
        if (!IsLingering) return;
        IsLingering = false;
        Node.SetActive(false);
    }

    private void Find_Hearers()
    {
        if (_searchedTreeVersion == Node.TreeVersion) return;
        _searchedTreeVersion = Node.TreeVersion;
        _events.Clear();
        Node.GetAllInChildren(_events, inactive: true);
        _eventsAfterEnable.Clear();
        Node.GetAllInChildren(_eventsAfterEnable, inactive: true);
    }
}
